using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Takes things from the bag.</summary>
public sealed class HiddenObjectItemPlayAnimation : DropTarget
{
    protected override IDroppedThing? Taken(PointerEvent pointer) => HiddenObjectItem.TakenBy(pointer);
}
