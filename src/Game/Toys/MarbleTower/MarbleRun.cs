using System.Numerics;

namespace BrindleCove.Game.Toys.MarbleTower;

/// <summary>A marble on its way.</summary>
public sealed class Marble(int glass)
{
    /// <summary>The number of the glass that has its colour.</summary>
    public int Glass => glass;

    public Vector2 Place;
    public Vector2 Velocity;

    /// <summary>It has been thrown, and has come nowhere yet.</summary>
    public bool IsRolling;

    /// <summary>It lies in a glass, or on the ground.</summary>
    public bool HasLanded;

    /// <summary>Not on the ground beside them.</summary>
    public bool IsInGlass;

    /// <summary>How far it has turned, in degrees.</summary>
    public float Turn;
}

/// <summary>A strip of felt that marbles roll on. Lips turn about their first end.</summary>
public sealed class Felt(Vector2 from, Vector2 to)
{
    private readonly Vector2 shut = to - from;

    public Vector2 From { get; private set; } = from;

    public Vector2 Way { get; private set; } = to - from;

    /// <summary>Degrees a second, against the clock.</summary>
    public float Spin;

    /// <summary>To the right, in a second.</summary>
    public float Drift;

    public void Glide(float right) => From += new Vector2(right, 0);

    public void Turn(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        Way = new(shut.X * cos - shut.Y * sin, shut.X * sin + shut.Y * cos);
    }
}

/// <summary>Marbles among strips of felt, in steps that are always equally long: the same moves end the same way on every computer.</summary>
public sealed class MarbleRun(List<Felt> felts, List<Marble> marbles)
{
    public const float StepSeconds = 1 / 240f, Radius = 0.23f;

    /// <summary>What is left of its speed in a step between two strips, where it comes to rest.</summary>
    private const float Wedged = 0.7f;

    private const float Gravity = 9, Bounce = 0.1f, HalfFelt = 0.03f, Reach = Radius + HalfFelt, Close = 0.004f;

    /// <summary>On felt a marble keeps a seventh of its speed in a second.</summary>
    private static readonly float slowing = MathF.Pow(1 / 7f, StepSeconds);

    public void Step()
    {
        foreach (var marble in marbles)
        {
            if (!marble.IsRolling)
                continue;
            marble.Velocity.Y -= Gravity * StepSeconds;
            marble.Place += marble.Velocity * StepSeconds;
            marble.Turn -= marble.Velocity.X * StepSeconds / Radius * 180 / MathF.PI;
            var (left, right, drift) = (2f, -2f, default(Vector2));
            foreach (var felt in felts)
                if (Meet(marble, felt) is { } push)
                    (left, right, drift) = (MathF.Min(left, push), MathF.Max(right, push), new(felt.Drift, 0));
            if (left <= right)
                marble.Velocity = drift + (marble.Velocity - drift) * (left < 0 && right > 0 ? Wedged : slowing);
        }
        for (var i = 0; i < marbles.Count; i++)
            for (var other = i + 1; other < marbles.Count; other++)
                if (marbles[i].IsRolling && marbles[other].IsRolling)
                    Meet(marbles[i], marbles[other]);
    }

    /// <returns>How much the felt pushes it to the right; null if they don't touch.</returns>
    private static float? Meet(Marble marble, Felt felt)
    {
        var off = marble.Place - felt.From;
        var nearest = felt.Way * Math.Clamp(Vector2.Dot(off, felt.Way) / felt.Way.LengthSquared(), 0, 1);
        var away = off - nearest;
        var distance = away.Length();
        if (distance is >= Reach + Close or 0)
            return null;
        away /= distance;
        if (distance >= Reach)
            return away.X;
        marble.Place += away * (Reach - distance);
        var spin = felt.Spin * MathF.PI / 180;
        var speed = Vector2.Dot(marble.Velocity - new Vector2(felt.Drift - nearest.Y * spin, nearest.X * spin), away);
        if (speed < 0)
            marble.Velocity -= away * speed * (1 + Bounce);
        return away.X;
    }

    private static void Meet(Marble one, Marble other)
    {
        var away = other.Place - one.Place;
        var distance = away.Length();
        if (distance is >= 2 * Radius or 0)
            return;
        away /= distance;
        var push = away * (Radius - distance / 2);
        (one.Place, other.Place) = (one.Place - push, other.Place + push);
        var speed = Vector2.Dot(other.Velocity - one.Velocity, away);
        if (speed >= 0)
            return;
        var hit = away * speed * (1 + Bounce) / 2;
        (one.Velocity, other.Velocity) = (one.Velocity + hit, other.Velocity - hit);
    }
}
