using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>What another thing wants can be dropped here just as well.</summary>
public sealed class DropAlias : LevelComponent, IDropTarget
{
    public SceneObject? Goal;

    private IDropTarget Target => Goal!.Get<IDropTarget>()!;

    Animations? IDropTarget.Steps => Target.Steps;
    SequencePlayer IDropTarget.Player => Target.Player;

    public bool Takes(CarriedThing thing) => Target.Takes(thing) && Target.Steps is { } steps && Target.Player.StepFor(steps, thing) is not null;
}
