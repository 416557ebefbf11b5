using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>
/// Sets off by itself as soon as the ducts of its board lead anywhere, and goes as far as they do. What is moved below or behind it sends
/// it back. At its goal it stays, whatever is moved later: 0 is on its way, 1 is there.
/// </summary>
public sealed class Traveller : Piece
{
    private const int There = 1;
    private const float BackSeconds = 0.25f, ArrivalSeconds = 0.4f;

    /// <summary>What it has come through since it set off. On the last one it goes, or waits.</summary>
    private readonly List<(int Place, Compass Out)> passed = [];

    /// <summary>As far as the ducts lead, and to which of the board's changes that belongs.</summary>
    private List<(int Place, Compass Out)> way = [];
    private int seen = -1;

    /// <summary>How far it has come to the last one.</summary>
    private float share;

    public float StepSeconds = 0.22f;

    /// <summary>The place that it enters first, at its left, and the one from which it comes to its goal, at its right.</summary>
    public int First, Last;

    public Vector2 Start, Goal;

    /// <summary>It is longer than wide, and lies along its way.</summary>
    public bool Turns;

    /// <summary>Shines once it is there.</summary>
    public Drawable? Light;

    /// <summary>Clip 0 when it sets off, clip 1 when it is there.</summary>
    public AudioManager? Sounds;

    public Traveller() => Answer = There;

    internal bool IsThere => At == There;

    private IDuctBoard Field => (IDuctBoard)Board;

    private Group Look => Object.GetOrAdd<Group>();

    private bool IsBeforeGoal => passed is [.., (var place, Compass.East)] && place == Last;

    protected override void Frame()
    {
        if (IsThere || IsMoving || !Board.IsReady)
            return;
        if (seen != Board.Changes)
        {
            (seen, way) = (Board.Changes, Way());
            if (!passed.SequenceEqual(way.Take(passed.Count)))
            {
                Lead(0, BackSeconds);
                return;
            }
        }
        share += Clock.Delta / StepSeconds;
        while (share >= 1 && passed.Count < way.Count)
        {
            if (passed.Count == 0)
                Sounds?.StartPlayingAudio(0);
            passed.Add(way[passed.Count]);
            share -= 1;
        }
        share = MathF.Min(share, 1);
        var (from, to) = (PlaceOf(passed.Count - 2), PlaceOf(passed.Count - 1));
        Object.LocalPosition = Vector2.Lerp(from, to, share);
        if (Turns && from != to)
            Object.LocalAngle = Angles.Of(to - from);
        if (share < 1 || !IsBeforeGoal)
            return;
        Sounds?.StartPlayingAudio(1);
        Lead(There, ArrivalSeconds).Then(Board.Check);
        Board.Tell();       // it makes way for the others
    }

    /// <summary>Where two would meet, neither sets off.</summary>
    private List<(int Place, Compass Out)> Way()
    {
        var open = Field.Way(First);
        return open is [.., (var last, Compass.West)] && Board.Pieces.OfType<Traveller>().Any(other => !other.IsThere && other.First == last) ? [] : open;
    }

    private Vector2 PlaceOf(int step) => step < 0 ? Start : Field.PlaceOf(passed[step].Place);

    protected override void Stand()
    {
        passed.Clear();
        share = 1;
        Object.LocalPosition = IsThere ? Goal : Start;
        if (Turns)
            Object.LocalAngle = 0;
        Look.Opacity = 1;
        Light?.Opacity = At;
    }

    /// <summary>It rolls in. Else it is gone, and stands there again.</summary>
    protected override Tween Travel(float seconds)
    {
        var change = Object.Sequence();
        if (IsThere && IsBeforeGoal)
            change.Along(Object.MoveLocalTo(Goal, seconds));
        else
            change.Next(Look.FadeTo(0, seconds / 2)).Call(() => Object.LocalPosition = IsThere ? Goal : Start).Next(Look.FadeTo(1, seconds / 2));
        if (Light is not null)
            change.Along(Light.FadeTo(At, seconds / 2));
        return change;
    }
}
