namespace Pell_Common;

/// <summary>The place of one loose thing. Its steps leave the rest of the level alone.</summary>
public sealed class HiddenObjectItemDropArea : DropTarget
{
    /// <summary>The thing that belongs here.</summary>
    public HiddenObjectItemDrag? HiddenObjectItemDrag;

    protected override bool LeadsLevel => false;

    public override bool Takes(CarriedThing thing) => thing is HiddenObjectItemDrag;

    protected override bool Fits(AnimationType step, CarriedThing dropped) => dropped == HiddenObjectItemDrag;
}
