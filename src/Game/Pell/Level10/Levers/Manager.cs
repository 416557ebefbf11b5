using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_10.Solving_01;

/// <summary>Levers, each with a way of its own to push one needle. It has to stop at a mark.</summary>
public sealed class Manager : Board
{
    private const float Seconds = 0.5f, Tolerance = 1, Farthest = 42;

    public SceneObject NeedleRotation = null!;

    /// <summary>Degrees clockwise from upright: at first, and at the mark.</summary>
    public float needStartingRotatetion, ansRotation;

    public Manager() => Delay = SkipDelay = 1;

    internal float Angle => needStartingRotatetion + Pieces.OfType<Button>().Sum(lever => lever.At * lever.RotatingAmount);

    /// <summary>A needle that has gone far enough can't be pushed on.</summary>
    internal void Press(Button lever)
    {
        if (!TakesTouch())
            return;
        var push = lever.At == 0 ? lever.RotatingAmount : -lever.RotatingAmount;
        if (MathF.Abs(Angle) > Farthest && push * Angle > 0)
        {
            lever.Refuse();
            return;
        }
        Play(0);
        Move(lever, 1 - lever.At, Seconds);
    }

    protected override bool IsSolved() => MathF.Abs(Angle - ansRotation) <= Tolerance;
}

/// <summary>A lever: up, or down.</summary>
public sealed class Button : Piece, IPressHandler
{
    /// <summary>Degrees by which it turns the needle when it goes down.</summary>
    public float RotatingAmount;

    /// <summary>How far down it goes.</summary>
    public float Travels = 70;

    private Manager Levers => (Manager)Board;

    private System.Numerics.Vector2 Place => new(0, -At * Travels);

    public void Pressed(PointerEvent pointer) => Levers.Press(this);

    protected override void Stand()
    {
        Object.LocalPosition = Place;
        Levers.NeedleRotation.LocalAngle = -Levers.Angle;
    }

    protected override Tween Travel(float seconds) => Object.Sequence().Along(Object.MoveLocalTo(Place, seconds).With(Ease.InOutSine))
        .Along(Levers.NeedleRotation.TurnBy(Angles.Between(Levers.NeedleRotation.LocalAngle, -Levers.Angle), seconds).With(Ease.InOutSine));
}
