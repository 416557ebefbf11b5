using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>A board whose pieces move step by step between two ends, each by itself.</summary>
public class UnitStepMover : Board
{
    /// <summary>Length and direction of a step.</summary>
    public Vector2 Step = new(0, 55);

    public float StepSeconds = 0.5f;

    /// <summary>Goes so many steps, or to the end. Returns what it will make up for once it rests.</summary>
    internal int Go(StepPiece piece, int steps)
    {
        if (!IsReady)
            return 0;
        if (piece.IsMoving)
            return steps;
        if (piece.GoesRound)
        {
            var (count, one) = (piece.Highest - piece.Lowest + 1, Math.Sign(steps));
            var next = piece.Lowest + (piece.At + one - piece.Lowest + count) % count;
            piece.Put(next - one);      // looks the same there
            Roll(piece, next);
            return steps - one;
        }
        var to = Math.Clamp(piece.At + steps, piece.Lowest, piece.Highest);
        if (to != piece.At)
            Roll(piece, to);
        return 0;
    }

    private void Roll(StepPiece piece, int to)
    {
        Play(0);
        Move(piece, to, StepSeconds);
    }
}

/// <summary>A reel, a slider, a drum: stands so many steps from the middle of its parent.</summary>
public class StepPiece : Piece
{
    public int Lowest, Highest;

    /// <summary>After the last comes the first. Its picture begins again at both ends.</summary>
    public bool GoesRound;

    private UnitStepMover Mover => (UnitStepMover)Board;

    // For buttons beside it.
    public void Up() => Mover.Go(this, 1);
    public void Down() => Mover.Go(this, -1);

    protected override void Created() => StepGrip.Roll(Object, steps => Mover.Go(this, steps), Mover.Step, frame: Object.Parent);

    protected override void Stand() => Object.LocalPosition = At * Mover.Step;

    protected override Tween Travel(float seconds) => Object.MoveLocalTo(At * Mover.Step, seconds).With(Ease.InOutSine);
}
