using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>
/// Something on a board that changes in play. Where it stands is a whole number: of steps, of turns, of a place, of a look. The board
/// counts it, and what is seen only follows.
/// </summary>
public abstract class Piece : Component
{
    private const float RefusedWay = 8, RefusedSeconds = 0.25f, ShineSeconds = 0.2f;

    private Tween? motion, jolt, shining;
    private int? at;

    /// <summary>Where it stands at first, and in the solution.</summary>
    public int Home, Answer;

    /// <summary>The solution doesn't ask where it stands.</summary>
    public bool StandsAnywhere;

    /// <summary>Before the board was opened first, it is at home.</summary>
    public int At => at ?? Home;

    /// <summary>Shines while it waits for the player to say where to.</summary>
    public Drawable? PickGlow;

    /// <summary>Shines as long as it rests where it belongs.</summary>
    public Drawable? RightShine;

    /// <summary>It stands as the solution wants it.</summary>
    protected internal virtual bool IsRight => At == Answer;

    public bool IsMoving => motion is { IsRunning: true };

    protected Board Board => Object.GetAbove<Board>() ?? throw new InvalidOperationException($"{this} lies on no board.");

    /// <summary>Stands there at once.</summary>
    internal void Put(int at)
    {
        Rest();
        this.at = at;
        Stand();
        shining?.Kill();
        RightShine?.Opacity = IsRight ? 1 : 0;
    }

    /// <summary>Counts there from now on, and is seen on its way.</summary>
    internal Tween Lead(int at, float seconds)
    {
        Rest();
        this.at = at;
        Shine(false);
        return motion = Travel(seconds).Then(Stand).Then(() => Shine(IsRight));
    }

    /// <summary>Shakes its head: there it can't go.</summary>
    internal void Refuse() => Jolt(() => Object.Shake(new(RefusedWay, 0), RefusedSeconds));

    /// <summary>Shakes against what holds it.</summary>
    protected void Jolt(Func<Tween> shake)
    {
        if (!IsMoving && jolt is not { IsRunning: true })
            jolt = shake();
    }

    private void Shine(bool isRight)
    {
        shining?.Kill();
        shining = RightShine?.FadeTo(isRight ? 1 : 0, ShineSeconds);
    }

    private void Rest()
    {
        motion?.Kill();
        if (jolt is not { IsRunning: true })
            return;
        jolt.Restart();     // back to where it stood before it was shaken
        jolt.Kill();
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
public abstract class NodePiece : Piece
{
    protected virtual Vector2 Goal => Board.Nodes[At].Object.LocalPosition;
}

/// <summary>Goes straight from node to node, round a place, or by a corner.</summary>
public class Token : NodePiece
{
    private const float JoltLength = 9, JoltSeconds = 0.07f;

    private (Vector2 Middle, bool IsClockwise)? circle;
    private Vector2? corner;

    internal void Jolt(Vector2 way) => Jolt(() => Object.MoveLocalTo(Goal + Vector2.Normalize(way) * JoltLength, JoltSeconds).BackAndForth(2));

    /// <summary>Its next way is a part of a circle.</summary>
    internal void GoRound(Vector2 middle, bool isClockwise) => circle = (middle, isClockwise);

    /// <summary>Its next way turns off there.</summary>
    internal void GoBy(Vector2 place) => corner = place;

    protected override void Stand() => Object.LocalPosition = Goal;

    protected override Tween Travel(float seconds)
    {
        if (corner is { } turn)
        {
            corner = null;
            var first = Vector2.Distance(Object.LocalPosition, turn) / (Vector2.Distance(Object.LocalPosition, turn) + Vector2.Distance(turn, Goal));
            return Object.Sequence().Next(Object.MoveLocalTo(turn, seconds * first).With(Ease.Linear)).Next(Object.MoveLocalTo(Goal, seconds * (1 - first)).With(Ease.Linear));
        }
        if (circle is not var (middle, isClockwise))
            return Object.MoveLocalTo(Goal, seconds).With(Ease.InOutSine);
        circle = null;
        var start = Object.LocalPosition - middle;
        var degrees = Angles.Wrap(Angles.Of(Goal - middle) - Angles.Of(start)) - (isClockwise ? 360 : 0);
        return this.Change(0, 1, seconds, share => Object.LocalPosition = middle + Turned(start, share * degrees)).With(Ease.InOutSine);
    }

    private static Vector2 Turned(Vector2 way, float degrees)
    {
        var (sin, cos) = Angles.SinCos(degrees);
        return new(way.X * cos - way.Y * sin, way.X * sin + way.Y * cos);
    }
}
