using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>A board whose pieces move step by step between two ends, each by itself.</summary>
public abstract class UnitStepMover : Board
{
    /// <summary>Length and direction of a step.</summary>
    public Vector2 Step = new(0, 55);

    public float StepSeconds = 0.5f;

    /// <summary>False if it stands at the end or is still on its way.</summary>
    internal bool TryStep(StepPiece piece, int steps)
    {
        var to = piece.At + steps;
        if (!IsReady || piece.IsMoving || to < piece.Lowest || to > piece.Highest)
            return false;
        Play(0);
        Move(piece, to, StepSeconds);
        return true;
    }
}

/// <summary>Stands so many steps from the middle of its parent.</summary>
public abstract class StepPiece : Piece
{
    public int Lowest, Highest;

    private UnitStepMover Mover => (UnitStepMover)Board;

    protected bool TryStep(int steps) => Mover.TryStep(this, steps);

    protected override void Stand() => Object.LocalPosition = At * Mover.Step;

    protected override Tween Travel(float seconds) => Object.MoveLocalTo(At * Mover.Step, seconds).With(Ease.InOutSine);
}
