using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>
/// Lies over the level while something moves. Players don't wait for that: they reach the bar through it, and what they drop comes to
/// its place as soon as that lies open.
/// </summary>
public sealed class BusyCover : LevelComponent, IDragHandler, IDropHandler
{
    public void DragBegan(PointerEvent pointer)
    {
        if (Host.Pointer.ElementsAt(pointer.PressPosition).FirstOrDefault(static element => element.Object.GetAbove<BusyCover>() is null)?.Object.GetAbove<InventorySlot>() is { } slot)
            Host.Pointer.Carry(slot.Object);
    }

    public void Dragged(PointerEvent pointer) { }

    public void Dropped(PointerEvent pointer)
    {
        if (pointer.Dragged?.Get<ICarrier>()?.Carried is { } thing)
            Hub.DropRules!.DropLater(thing, pointer.Position);
    }
}
