namespace Pell_Common;

/// <summary>Takes things from the bag.</summary>
public sealed class HiddenObjectItemPlayAnimation : DropTarget
{
    public override bool Takes(CarriedThing thing) => thing is HiddenObjectItem;
}
