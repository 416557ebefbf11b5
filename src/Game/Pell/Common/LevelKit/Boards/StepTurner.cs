using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>A board whose pieces turn by whole steps, as far as nothing is in their way.</summary>
public abstract class StepTurner : Board
{
    protected abstract bool CanTurn(TurnPiece piece, int steps);

    /// <summary>Turns a piece with a sound. One that can't turn jolts against what holds it.</summary>
    protected void Turn(TurnPiece piece, int steps, int clip)
    {
        if (!CanTurn(piece, steps))
        {
            piece.Jolt(steps);
            return;
        }
        Play(clip);
        Move(piece, piece.At + steps, piece.Seconds);
    }
}

/// <summary>Turned by so many steps from upright. A step forward is clockwise.</summary>
public abstract class TurnPiece : Piece
{
    private const float JoltDegrees = 3, JoltSeconds = 0.09f;

    public float StepDegrees = 30, Seconds = 0.25f;

    private float Angle => -At * StepDegrees;

    internal void Jolt(int way) => Jolt(() => Object.TurnBy(-way * JoltDegrees, JoltSeconds).BackAndForth(2));

    protected override void Stand() => Object.LocalAngle = Angle;

    protected override Tween Travel(float seconds) => Object.TurnBy(Angles.Between(Object.LocalAngle, Angle), seconds).With(Ease.InOutSine);
}
