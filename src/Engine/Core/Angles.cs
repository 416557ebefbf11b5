using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>Angles in degrees.</summary>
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

    /// <summary>Where a way leads, counted from the right against the clock.</summary>
    public static float Of(Vector2 way) => MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;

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
}
