using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common;

/// <summary>Lets a wheel of the lock around it be turned by hand, not only by its buttons.</summary>
public sealed class NumberWheel : Component
{
    /// <summary>Among the wheels of the lock.</summary>
    public int Number;

    /// <summary>From one sign to the next.</summary>
    public float Step = 96;

    /// <summary>It turns about an upright axis: to the right is on.</summary>
    public bool IsUpright;

    /// <summary>The signs before and after the one that counts are seen, too.</summary>
    public bool ShowsNeighbours;

    protected override void Created() => StepGrip.Roll(Object, Turn, IsUpright ? new(Step, 0) : new(0, Step), showsNeighbours: ShowsNeighbours);

    private int Turn(int places)
    {
        Object.GetAbove<BaseNumberSolving>()!.TurnByHand(Number, places);
        return 0;
    }
}
