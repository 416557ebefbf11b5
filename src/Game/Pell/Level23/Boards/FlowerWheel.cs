using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_23;

/// <summary>A code of flowers. Their wheel turns until the one that was touched is on top.</summary>
public sealed class BG4Solving_23 : CodeBoard
{
    private const float TurnSeconds = 0.3f, StepDegrees = 30;

    public SceneObject Wheel = null!;

    /// <summary>The flower on top.</summary>
    private int top;

    protected override void Frame()
    {
        base.Frame();
        var last = Pieces.FindLast(window => window.At != 0)?.At - 1 ?? 0;
        if (last == top)
            return;
        top = last;
        Wheel.TurnBy(Angles.Between(Wheel.LocalAngle, -top * StepDegrees), TurnSeconds).With(Ease.InOutSine);
    }
}
