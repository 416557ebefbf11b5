using System.Numerics;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_9_Solving_2;

/// <summary>The lock of the front door: four prints, to be pressed as somebody walks. Each right one pushes a rod on by a notch.</summary>
public sealed class ClickOrderSolving : OrderBoard
{
    private const float moveDuration = 0.3f;

    private Vector2 start;
    private Tween? motion;

    public SceneObject centerRod = null!;

    /// <summary>From one notch to the next.</summary>
    public Vector2 Notch;

    protected override void Created()
    {
        start = centerRod.LocalPosition;
        Refused.Calls(Return);
        base.Created();
    }

    protected override void Changed() => Push(IsWon ? Order.Count : Count);

    private void Return() => Push(0);

    private void Push(int notches)
    {
        motion?.Kill();
        motion = centerRod.MoveLocalTo(start + notches * Notch, moveDuration).With(Ease.InOutSine);
    }
}
