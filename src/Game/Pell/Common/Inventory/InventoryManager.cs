using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>The bar at the left edge. What is new comes last, so that nothing moves that the player knows the place of.</summary>
public sealed partial class InventoryManager : LevelComponent
{
    private const float ShiftSeconds = 0.25f, SlideSeconds = 0.5f;

    private static readonly Vector2 OutOfSight = new(-200, 0);

    private readonly List<InventorySlot> slots = [];

    /// <summary>The cells from top to bottom.</summary>
    public List<SceneObject> InventoryUI = [];

    public InventorySlot? InventorySlotPrefab;
    public InventoryItem? InventoryItemPrefab;
    /// <summary>Where slots and pieces wait outside the bar, and where the flight of a new piece begins.</summary>
    public SceneObject? initialPosition;

    /// <summary>The whole bar, which slides away for the bag.</summary>
    public SceneObject? InventoryPanel;

    public float InventoryMoveAnimationSpeed = 0.5f;

    /// <summary>The piece that the player drags, also while it flies back.</summary>
    public InventoryItem? CurrentInventoryItem { get; private set; }

    public InventorySlot InstantiateInventorySlot(InventoryObjects thing)
    {
        var slot = InventorySlotPrefab!.Object.Copy(initialPosition!).Require<InventorySlot>();
        slot.SetUp(this, thing);
        return slot;
    }

    public InventoryItem InstantiateInventoryItem(InventoryObjectCollectable piece, InventorySlot slot)
    {
        var item = InventoryItemPrefab!.Object.Copy(initialPosition!).Require<InventoryItem>();
        item.SetUp(slot, piece);
        return item;
    }

    // ---- slots

    /// <summary>Brings a slot into view, at once or gliding there; one that is not in the bar enters below the others.</summary>
    public void SetInventorySlotInUI(InventorySlot slot, bool CanMove)
    {
        if (slot.CurrentSlotIndex == -1)
        {
            slots.Add(slot);
            Arrange(animate: false);
        }
        Reveal(slot.CurrentSlotIndex, CanMove ? ScrollSeconds : 0);
    }

    private void RemoveSlot(InventorySlot slot, bool animate)
    {
        slots.Remove(slot);
        slot.CurrentSlotIndex = -1;
        slot.Object.SetParent(initialPosition, keepPlace: false);
        Arrange(animate);
    }

    /// <summary>Gives each slot the cell of its place in the list; those that were in the bar may glide there.</summary>
    private void Arrange(bool animate)
    {
        FitCells();
        for (var i = 0; i < slots.Count; i++)
        {
            var slot = slots[i];
            if (slot.CurrentSlotIndex == i)
                continue;
            var glides = animate && slot.CurrentSlotIndex != -1;
            slot.CurrentSlotIndex = i;
            slot.Object.KillTweens();
            // Things that the bar has no room for lie under each other in the last cell.
            slot.Object.SetParent(InventoryUI[Math.Min(i, InventoryUI.Count - 1)], keepPlace: glides);
            if (glides)
                slot.Object.MoveLocalTo(Vector2.Zero, ShiftSeconds).With(Ease.InFlash);
            else
                slot.Object.LocalPosition = Vector2.Zero;
        }
    }

    // ---- pieces

    /// <summary>Lays a piece into its slot.</summary>
    public void AddInventoryItemToSlot(InventoryItem item)
    {
        item.Rest();
        item.Slot.Items.AddOnce(item);
        item.Slot.ShowContents();
    }

    /// <summary>Takes a piece out of its slot; an empty slot leaves the bar, unless its piece comes back.</summary>
    public void TakeOut(InventoryItem item, bool animate, bool comesBack = false)
    {
        if (CurrentInventoryItem == item)
            CurrentInventoryItem = null;
        item.StopFlight();
        item.Object.Hide();
        item.Slot.Items.Remove(item);
        item.Slot.ShowContents();
        if (!comesBack)
            RemoveIfEmpty(item.Slot, animate);
    }

    public void RemoveIfEmpty(InventorySlot slot, bool animate)
    {
        if (slot is { Items.Count: 0, CurrentSlotIndex: not -1 })
            RemoveSlot(slot, animate);
    }

    // ---- dragging

    /// <summary>The player takes the oldest piece out of a slot. Another one that still flies back is back at once.</summary>
    public void PickUp(InventorySlot slot)
    {
        Hub.HideHintMarker();
        if (CurrentInventoryItem is { IsWaiting: true })
            return;
        if (CurrentInventoryItem is not null)
            PutBack();
        CurrentInventoryItem = slot.Items[0];
        slot.ShowContents();
    }

    /// <summary>The piece from this slot, if it is the one that is dragged, flies back unless somebody still has a use for it.</summary>
    public void LetGo(InventorySlot slot)
    {
        if (CurrentInventoryItem is { IsWaiting: false } item && item.Slot == slot)
            item.FlyBack(PutBack);
    }

    private void PutBack()
    {
        var item = CurrentInventoryItem!;
        CurrentInventoryItem = null;
        item.Rest();
        item.Slot.ShowContents();
    }

    // ---- the whole bar

    public void ShowInventoryUI() => Slide(Vector2.Zero);
    public void HideInventoryUI() => Slide(OutOfSight);

    private void Slide(Vector2 place)
    {
        Cancel(EndSlide);
        Hub.Block(this, LevelCover.None);
        InventoryPanel?.KillTweens();
        InventoryPanel?.SlideTo(place, SlideSeconds).With(Ease.InFlash);
        After(SlideSeconds, EndSlide);
    }

    private void EndSlide() => Hub.Free(this, LevelCover.None);
}
