using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>
/// Something on a board that changes in play. Where it stands is a whole number: of steps, of turns, of a place, of a look. The board
/// counts it, and what is seen only follows.
/// </summary>
public abstract class Piece : Component
{
    private Tween? motion;

    /// <summary>Where it stands at first, and in the solution.</summary>
    public int Home, Answer;

    public int At { get; private set; }

    /// <summary>Shines while it waits for the player to say where to.</summary>
    public Drawable? PickGlow;

    public bool IsMoving => motion is { IsRunning: true };

    protected Board Board => Object.GetAbove<Board>() ?? throw new InvalidOperationException($"{this} lies on no board.");

    /// <summary>Stands there at once.</summary>
    internal void Put(int at)
    {
        motion?.Kill();
        At = at;
        Stand();
    }

    /// <summary>Counts there from now on, and is seen on its way.</summary>
    internal Tween Lead(int at, float seconds)
    {
        motion?.Kill();
        At = at;
        return motion = Travel(seconds).Then(Stand);
    }

    /// <summary>Shows it where it stands.</summary>
    protected abstract void Stand();

    /// <summary>Leads what is seen to where it stands.</summary>
    protected abstract Tween Travel(float seconds);
}

/// <summary>A spot of a board where pieces can stand, numbered in their order.</summary>
public class Node : Component
{
    /// <summary>Numbers of the nodes to which pieces can go from here, where the board has ways.</summary>
    public List<int> Ways = [];
}

/// <summary>A piece that stands on one of the board's nodes, which lie beside it in the tree.</summary>
public class Token : Piece
{
    protected override void Stand() => Object.LocalPosition = Board.Nodes[At].Object.LocalPosition;

    protected override Tween Travel(float seconds) => Object.MoveLocalTo(Board.Nodes[At].Object.LocalPosition, seconds).With(Ease.InOutSine);
}
