using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>
/// The bar at the left edge. The newest slot enters at the top and pushes the others down. Dragging along the bar scrolls it,
/// dragging to the right pulls a piece out.
/// </summary>
public sealed class InventoryManager : LevelComponent
{
    private const float ShiftSeconds = 0.25f, SlideSeconds = 0.5f;

    /// <summary>World units to the right of its slot from which on a piece is out of the bar.</summary>
    private const float PullDistance = 2;

    private static readonly Vector2 OutOfSight = new(-200, 0);

    private readonly List<InventorySlot> slots = [];
    private bool isPulledOut;

    /// <summary>The cells from top to bottom.</summary>
    public List<SceneObject> InventoryUI = [];

    public InventorySlot? InventorySlotPrefab;
    public InventoryItem? InventoryItemPrefab;
    public ScrollView? ScrollRect;

    /// <summary>Where slots and pieces wait outside the bar, and where the flight of a new piece begins.</summary>
    public SceneObject? initialPosition;

    /// <summary>The whole bar, which slides away for the bag.</summary>
    public SceneObject? InventoryPanel;

    public float InventoryMoveAnimationSpeed = 0.5f;

    /// <summary>The piece that the player drags, also while it flies back.</summary>
    public InventoryItem? CurrentInventoryItem { get; private set; }

    /// <summary>The same once it is out of the bar: only then it can be dropped on something.</summary>
    public InventoryItem? DraggedItem => isPulledOut ? CurrentInventoryItem : null;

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

    /// <summary>Brings a slot into view; one that is not in the bar enters at the top.</summary>
    public void SetInventorySlotInUI(InventorySlot slot, bool CanMove)
    {
        if (slot.CurrentSlotIndex == -1)
        {
            slots.Insert(0, slot);
            Arrange(CanMove);
        }
        ScrollTo(slot.CurrentSlotIndex);
    }

    /// <summary>Scrolls the bar until a cell is in view, and no cell is cut.</summary>
    public void ScrollTo(int index)
    {
        var steps = MathF.Round(HiddenCells);
        if (steps > 0)
            ScrollRect!.Position = new(0, 1 - MathF.Round(steps * index / GetTotalInventoryUI()) / steps);
    }

    private float HiddenCells => ScrollRect is { Object.Box: { } view, Content.Box: { } cells } ? (1 - view.Height / cells.Height) * InventoryUI.Count : 0;

    /// <summary>The number of the last cell.</summary>
    public int GetTotalInventoryUI() => InventoryUI.Count - 1;

    private void RemoveSlot(InventorySlot slot, bool animate)
    {
        slots.Remove(slot);
        slot.CurrentSlotIndex = -1;
        slot.Object.SetParent(initialPosition, keepPlace: false);
        Arrange(animate);
        ScrollTo(0);
    }

    /// <summary>Gives each slot the cell of its place in the list; those that were in the bar may glide there.</summary>
    private void Arrange(bool animate)
    {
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

    /// <summary>Takes a piece out of its slot; an empty slot leaves the bar.</summary>
    public void TakeOut(InventoryItem item, bool animate)
    {
        if (CurrentInventoryItem == item)
            EndPull();
        item.StopFlight();
        item.Object.Hide();
        item.Slot.Items.Remove(item);
        item.Slot.ShowContents();
        if (item.Slot.Items.Count == 0)
            RemoveSlot(item.Slot, animate);
    }

    // ---- dragging

    /// <summary>A drag begins on a slot. One piece is dragged at a time: while another still flies back, the bar only scrolls.</summary>
    public void BeginDrag(InventorySlot slot, PointerEvent pointer)
    {
        Hub.HideHintMarker();
        ScrollRect?.DragBegan(pointer);
        if (CurrentInventoryItem?.Slot == slot)
            PutBack();
        CurrentInventoryItem ??= slot.Items[0];
    }

    public void Drag(InventorySlot slot, PointerEvent pointer)
    {
        if (CurrentInventoryItem is not { } item || item.Slot != slot)
        {
            ScrollRect?.Dragged(pointer);
            return;
        }
        var isFar = pointer.World.X - slot.Object.Position.X >= PullDistance;
        if (isPulledOut != (isFar && !slot.InventoryObject.HasInnerPanel))
            SwitchPull(item, pointer);
        if (isPulledOut)
            item.Follow(pointer);
        else
            ScrollRect?.Dragged(pointer);
    }

    public void EndDrag(InventorySlot slot, PointerEvent pointer)
    {
        ScrollRect?.DragEnded(pointer);
        if (CurrentInventoryItem?.Slot != slot)
            return;
        if (isPulledOut)
            CurrentInventoryItem.FlyBack(PutBack);
        else
            CurrentInventoryItem = null;
    }

    private void SwitchPull(InventoryItem item, PointerEvent pointer)
    {
        isPulledOut = !isPulledOut;
        if (isPulledOut)
        {
            ScrollRect?.DragEnded(pointer);
            ScrollRect?.Stop();
        }
        else
        {
            item.Rest();
            ScrollRect?.DragBegan(pointer);
        }
        item.Slot.ShowContents();
    }

    private void PutBack()
    {
        var item = CurrentInventoryItem!;
        EndPull();
        item.Rest();
        item.Slot.ShowContents();
    }

    private void EndPull() => (CurrentInventoryItem, isPulledOut) = (null, false);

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
