using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>
/// What can be collected in a level, and what was. A piece counts as collected, with all that follows from it, the moment it is
/// taken; then it is shown and flies into the bar, one piece after the other.
/// </summary>
public class InventoryObjectManager : LevelComponent
{
    private const float BannerSeconds = 1;

    private readonly Queue<InventoryObjectCollectable> arriving = new();
    private readonly List<InventoryItem> unwanted = [];
    private InventoryObjectCollectable? current;

    public List<InventoryObjects> InventoryObject = [];
    public CollectableItemFrame CollectableItemFrame = new();

    /// <summary>Played without the level's sound manager: a piece that flies, one that is taken.</summary>
    public AudioManager? InventoryObjectsAudioManager;

    /// <summary>Pieces are shown to the player before they go to the bar. Set again once none is on its way.</summary>
    public bool CanShowCollectedItemFrame { get; private set; } = true;

    /// <summary>Pieces fly into their slots. Set again once none is on its way.</summary>
    public bool CanMoveItemToSlot { get; private set; } = true;

    public bool IsCollecting => current is not null;

    private InventoryManager Bar => Hub.InventoryManager ?? throw new InvalidOperationException(
        $"The level '{Hub.CurrentLevelName}' has things to collect but no bar. Add an InventoryManager to its scene.");

    public InventoryObjects? FindInventoryObject(int UniqueID) => InventoryObject.Find(thing => thing.UniqueID == UniqueID);

    public InventoryObjectCollectable? FindInventoryObjectCollectable(int InventoryObjectUniqueID, int CollectableUniqueID) =>
        FindInventoryObject(InventoryObjectUniqueID)?.Collectables.Find(piece => piece.UniqueID == CollectableUniqueID);

    /// <summary>A piece by its id; the first one, if none is named, whatever number a level counts from.</summary>
    public InventoryObjectCollectable? FindPiece(int thing, int? id = null) =>
        FindInventoryObject(thing)?.Collectables.Find(piece => id is null || piece.UniqueID == id);

    public void SetUpInventoryObjectManager()
    {
        foreach (var thing in InventoryObject)
        {
            thing.InventorySlot = Bar.InstantiateInventorySlot(thing);
            foreach (var piece in thing.Collectables)
                SetUp(piece, thing);
        }
    }

    private void SetUp(InventoryObjectCollectable piece, InventoryObjects thing)
    {
        piece.InventoryObjectUniqueID = thing.UniqueID;
        piece.Sprite ??= thing.Sprite;
        if (piece.LocalizationText.Length == 0)
            piece.LocalizationText = thing.LocalizationText;
        piece.TriggerButton?.Clicked.Add(() => PieceClicked(piece));
        piece.TriggerButton?.Object.GetOrAdd<PulledButton>();
        piece.InventoryItem = Bar.InstantiateInventoryItem(piece, thing.InventorySlot!);
        if (piece.IsCollected)
            SaveCollected(piece);
    }

    // ---- collecting

    private void PieceClicked(InventoryObjectCollectable piece)
    {
        if (!piece.CanClick)
            return;
        Hub.ProgressManager!.SetProgressPercent();
        Collect(piece);
    }

    /// <summary>The player goes on with it there and then: it lies in the bar at once.</summary>
    internal void TakeAtOnce(InventoryObjectCollectable piece)
    {
        CanShowCollectedItemFrame = CanMoveItemToSlot = false;
        piece.TriggerButton!.Press();
    }

    /// <summary>Collects a piece as a click does, but counts no progress.</summary>
    public void CollectInventoryObject(int inventoryID, int collectableID) =>
        Collect(FindInventoryObjectCollectable(inventoryID, collectableID));

    /// <summary>Collects a piece that flies into the bar without being shown before.</summary>
    public void MoveInventoryObjectToSlot(int inventoryID, int collectableID) =>
        MoveInventoryObjectToSlot(FindInventoryObjectCollectable(inventoryID, collectableID));

    public void MoveInventoryObjectToSlot(InventoryObjectCollectable? piece)
    {
        CanShowCollectedItemFrame &= piece is null;
        Collect(piece);
    }

    /// <summary>Collects a piece that lies in the bar at once.</summary>
    public void AddInventoryObjectToSlot(int inventoryID, int collectableID) =>
        AddInventoryObjectToSlot(FindInventoryObjectCollectable(inventoryID, collectableID));

    public void AddInventoryObjectToSlot(InventoryObjectCollectable? piece)
    {
        CanMoveItemToSlot &= piece is null;
        MoveInventoryObjectToSlot(piece);
    }

    // A script may collect a piece again after its use.
    private void Collect(InventoryObjectCollectable? piece)
    {
        if (piece is null)
            return;
        Hub.Answer();
        var isNew = !piece.IsCollected;
        SaveCollected(piece);
        if (!isNew)
            SaveUses(piece);
        piece.OnCollected.Raise();
        MarkCollected(piece);
        var thing = FindInventoryObject(piece.InventoryObjectUniqueID)!;
        if (thing.CurrentCount == thing.TotalCount)
            thing.OnAllCollected.Raise();
        if (isNew)
            TakeFromCloseUp(piece, goesOn: true);
        arriving.Enqueue(piece);
        BringNext();
    }

    private void MarkCollected(InventoryObjectCollectable piece)
    {
        piece.TriggerButton?.Object.Hide();
        piece.IsCollected = true;
        if (piece.IsChangeVisual)
            piece.InteractionState.SetInteractionState();
        var thing = FindInventoryObject(piece.InventoryObjectUniqueID)!;
        thing.CurrentCount++;
        thing.IsAllCollected |= thing.CurrentCount == thing.TotalCount;
    }

    private void TakeFromCloseUp(InventoryObjectCollectable piece, bool goesOn)
    {
        if (piece.ZoomShotIndex != -1)
            Hub.ZoomShotManager!.OnZoomShotProcessed(piece.ZoomShotIndex, goesOn);
        else if (piece.InnerPanelIndex != -1)
            Hub.InnerPanelManager!.OnInnerPanelProcessed(piece.InnerPanelIndex, goesOn);
    }

    // ---- into the bar

    private void BringNext()
    {
        if (IsCollecting)
            return;
        if (!arriving.TryDequeue(out current))
        {
            CanShowCollectedItemFrame = CanMoveItemToSlot = true;
            Bar.EndNews();
            return;
        }
        Hub.Block(this, LevelCover.None);
        var slot = current.InventoryItem!.Slot;
        if (slot.CurrentSlotIndex == -1)
            SaveAsLast(current.InventoryObjectUniqueID);
        Bar.LeaveView();
        // What is shown before it flies leaves time for the bar to glide.
        Bar.SetInventorySlotInUI(slot, CanShowCollectedItemFrame);
        if (CanShowCollectedItemFrame)
            Present(current);
        else
            SendToSlot(InventoryItem.FlyingSize);
    }

    /// <summary>Shows a piece that was just collected.</summary>
    protected virtual void Present(InventoryObjectCollectable piece)
    {
        PellAudioManager.Play(static sounds => sounds.PlayInventoryObjectClickSound(), InventoryObjectsAudioManager, 1);
        CollectableItemFrame.Show(piece);
        After(BannerSeconds, EndBanner);
    }

    private void EndBanner()
    {
        CollectableItemFrame.Hide();
        if (CollectableItemFrame.collectedItemImage is { } shown)
            current!.InventoryItem!.Object.Position = shown.Object.Position;
        SendToSlot(CollectableItemFrame.PictureSize);
    }

    private void SendToSlot(float fromSize)
    {
        if (!CanMoveItemToSlot)
        {
            Land();
            return;
        }
        PellAudioManager.Play(static sounds => sounds.PlayInventoryObjectMoveSound(), InventoryObjectsAudioManager, 0);
        current!.InventoryItem!.FlyHome(Bar.InventoryMoveAnimationSpeed, EndFlight, fromSize);
    }

    private void EndFlight()
    {
        if (current!.HasEndText)
            Hub.ShowAlphaText(current.OnendLocalizationText);
        Land();
    }

    private void Land()
    {
        var item = current!.InventoryItem!;
        if (unwanted.Remove(item))
            TakeAway(item, canMove: true);
        else
            Bar.AddInventoryItemToSlot(item);
        current = null;
        Hub.Free(this, LevelCover.None);
        BringNext();
    }

    /// <summary>From now on a thing has another picture: it was filled, or mended.</summary>
    public void ChangeLook(int inventoryID, Picture look)
    {
        var thing = FindInventoryObject(inventoryID)!;
        thing.Sprite = look;
        foreach (var piece in thing.Collectables)
        {
            piece.Sprite = look;
            piece.InventoryItem?.InventoryImage?.Picture = look;
        }
        thing.InventorySlot?.ShowContents();
    }

    // ---- out of the bar

    /// <summary>Takes a piece of a thing out of the bar, the oldest one.</summary>
    public void RemoveInventoryObject(int inventoryID) => RemoveInventoryObject(inventoryID, false);

    /// <summary>The same; the slots below an emptied one can glide up.</summary>
    public void RemoveInventoryObject(int inventoryID, bool CanMove)
    {
        if (FindInventoryObject(inventoryID) is { } thing)
            RemoveInventoryObject(thing.InventorySlot!.Items.FirstOrDefault()?.Piece ?? thing.Collectables.Find(IsOnItsWay), CanMove);
    }

    public void RemoveInventoryObject(int inventoryID, int collectableID, bool CanMove) =>
        RemoveInventoryObject(FindInventoryObjectCollectable(inventoryID, collectableID), CanMove);

    /// <summary>Takes a piece out of the bar. One that is still on its way there goes as soon as it has arrived.</summary>
    public void RemoveInventoryObject(InventoryObjectCollectable? piece, bool CanMove)
    {
        if (piece?.InventoryItem is not { } item || !item.IsHeld && !IsOnItsWay(piece))
            return;
        CountUse(piece);
        if (item.IsHeld)
            TakeAway(item, CanMove);
        else if (IsOnItsWay(piece))
            unwanted.AddOnce(item);
    }

    private void TakeAway(InventoryItem item, bool canMove)
    {
        Bar.TakeOut(item, canMove);
        item.Rest();
    }

    private bool IsOnItsWay(InventoryObjectCollectable piece) =>
        piece == current || arriving.Contains(piece) || piece is { InventoryItem.IsInUse: true, ObjectLifeTime: >= 1 };

    /// <summary>A piece was used or taken away.</summary>
    public void CountUse(InventoryObjectCollectable piece)
    {
        piece.ObjectLifeTime--;
        SaveUses(piece);
    }

    /// <summary>A piece that can be used again flies back into the bar.</summary>
    public void Return(InventoryObjectCollectable piece)
    {
        CanShowCollectedItemFrame = false;
        arriving.Enqueue(piece);
        BringNext();
    }

    // ---- saves

    private void SaveCollected(InventoryObjectCollectable piece)
    {
        if (SaveManager.LevelData.JSONCollectedInventoryID.AddOnce(piece.InventoryObjectUniqueID, piece.UniqueID))
            Hub.Save();
    }

    /// <summary>Things come back in the order in which they have entered the bar.</summary>
    private void SaveAsLast(int thing)
    {
        var collected = SaveManager.LevelData.JSONCollectedInventoryID;
        if (collected[^1].key == thing)
            return;
        var entry = collected.Of(thing);
        collected.Remove(entry);
        collected.Add(entry);
        Hub.Save();
    }

    private void SaveUses(InventoryObjectCollectable piece)
    {
        SaveManager.LevelData.JSONCollectableObjectLifeTime.Set(piece.InventoryObjectUniqueID, piece.UniqueID, piece.ObjectLifeTime);
        Hub.Save();
    }

    /// <summary>Puts all back as it was, without a sound or a word.</summary>
    public void LoadInventoryObjectSaveData()
    {
        var data = SaveManager.LevelData;
        foreach (var thing in data.JSONCollectableObjectLifeTime)
        {
            foreach (var uses in thing.listValues)
                FindInventoryObjectCollectable(thing.key, uses.key)?.ObjectLifeTime = uses.value;
        }
        foreach (var collected in data.JSONCollectedInventoryID)
        {
            foreach (var id in collected.values)
                Restore(FindInventoryObjectCollectable(collected.key, id));
            if (FindInventoryObject(collected.key)?.InventorySlot is { Items.Count: > 0 } slot)
                Bar.SetInventorySlotInUI(slot, false);
        }
    }

    private void Restore(InventoryObjectCollectable? piece)
    {
        if (piece is null)
            return;
        MarkCollected(piece);
        TakeFromCloseUp(piece, goesOn: false);
        if (piece.ObjectLifeTime >= 1)
            Bar.AddInventoryItemToSlot(piece.InventoryItem!);
    }
}
