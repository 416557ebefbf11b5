using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>The place of one loose thing. Its steps leave the rest of the level alone.</summary>
public sealed class HiddenObjectItemDropArea : DropTarget
{
    /// <summary>The thing that belongs here.</summary>
    public HiddenObjectItemDrag? HiddenObjectItemDrag;

    protected override bool LeadsLevel => false;

    protected override IDroppedThing? Taken(PointerEvent pointer) =>
        pointer.Dragged?.Get<HiddenObjectItemDrag>() is { CanDrag: true } thing ? thing : null;

    protected override bool Fits(AnimationType step, IDroppedThing dropped) => dropped == HiddenObjectItemDrag;
}
