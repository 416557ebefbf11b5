using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>Angles in degrees and motion by hand.</summary>
public static class Angles
{
    /// <summary>The same direction from 0 to under 360; quarter turns stay exact.</summary>
    public static float Wrap(float degrees)
    {
        var wrapped = degrees % 360;
        if (wrapped < 0)
            wrapped += 360;
        return wrapped >= 360 ? 0 : wrapped;
    }

    /// <summary>The shortest way from one direction to another, from -180 to 180.</summary>
    public static float Between(float from, float to)
    {
        var difference = Wrap(to - from);
        return difference > 180 ? difference - 360 : difference;
    }

    /// <summary>Sine and cosine, exact at quarter turns.</summary>
    public static (float Sin, float Cos) SinCos(float degrees) => Wrap(degrees) switch
    {
        0 => (0, 1),
        90 => (1, 0),
        180 => (0, -1),
        270 => (-1, 0),
        var other => MathF.SinCos(other * (MathF.PI / 180)),
    };

    /// <summary>Turns towards an angle by at most a step, landing exactly on it.</summary>
    public static float Towards(float from, float to, float step)
    {
        var way = Between(from, to);
        return MathF.Abs(way) <= step ? to : from + MathF.Sign(way) * step;
    }
}

/// <summary>Motion by hand: at most a step towards a target, and blends that stay between their ends.</summary>
public static class Motion
{
    public static float Towards(float from, float to, float step) =>
        MathF.Abs(to - from) <= step ? to : from + MathF.Sign(to - from) * step;

    public static Vector2 Towards(Vector2 from, Vector2 to, float step)
    {
        var way = to - from;
        var length = way.Length();
        return length <= step || length == 0 ? to : from + way / length * step;
    }

    public static float Blend(float from, float to, float t) => from + (to - from) * Math.Clamp(t, 0, 1);

    public static Vector2 Blend(Vector2 from, Vector2 to, float t) => Vector2.Lerp(from, to, Math.Clamp(t, 0, 1));

    /// <summary>A place within a ball of radius 1, as seen from the front: for hands that tremble and cameras that shake.</summary>
    public static Vector2 InBall(this Random random)
    {
        while (true)
        {
            var place = new Vector3(random.NextSingle(), random.NextSingle(), random.NextSingle()) * 2 - Vector3.One;
            if (place.LengthSquared() <= 1)
                return new(place.X, place.Y);
        }
    }
}
