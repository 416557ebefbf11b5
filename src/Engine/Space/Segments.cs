/*
 * Works out where two segments come nearest and how far a ray runs, for Outline to apply to its
 * sides and circles. Cross products find the crossings; they are zero for parallel lines and sides
 * of no length, which are handled apart.
 */
using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>Geometry of straight lines between two places.</summary>
internal static class Segments
{
    /// <summary>The place on each of two segments where they are nearest to each other; the crossing if they cross.</summary>
    public static (Vector2 OnA, Vector2 OnB) Closest(Vector2 a1, Vector2 a2, Vector2 b1, Vector2 b2)
    {
        var (a, b) = (a2 - a1, b2 - b1);
        var cross = Cross(a, b);
        if (cross != 0)
        {
            var (t, u) = (Cross(b1 - a1, b) / cross, Cross(b1 - a1, a) / cross);
            if (t is >= 0 and <= 1 && u is >= 0 and <= 1)
                return (a1 + a * t, a1 + a * t);
        }
        // Segments that don't cross are nearest at an end of one of them, so trying all four ends
        // is enough.
        var best = (a1, OnSegment(a1, b1, b2));
        best = Nearer(best, (a2, OnSegment(a2, b1, b2)));
        best = Nearer(best, (OnSegment(b1, a1, a2), b1));
        return Nearer(best, (OnSegment(b2, a1, a2), b2));
    }

    /// <summary>How far a ray runs to a segment, endless if it misses it. The direction has length 1.</summary>
    public static float RayToSegment(Vector2 origin, Vector2 direction, Vector2 from, Vector2 to)
    {
        var side = to - from;
        var cross = Cross(direction, side);
        if (cross == 0)
            return float.PositiveInfinity;
        // From (0, 0) to the right, a side from (3, -1) to (3, 3) gives cross 4, distance 12 / 4 =
        // 3 and share 1 / 4.
        var distance = Cross(from - origin, side) / cross;
        var share = Cross(from - origin, direction) / cross;
        return distance >= 0 && share is >= 0 and <= 1 ? distance : float.PositiveInfinity;
    }

    /// <summary>
    /// Needs a direction of length 1 and an origin outside the circle.
    /// </summary>
    public static float RayToCircle(Vector2 origin, Vector2 direction, Vector2 centre, float radius)
    {
        var toCentre = centre - origin;
        var along = Vector2.Dot(toCentre, direction);
        // This is still squared. With radius 5, centre (5, 3) and a ray from (0, 0) to the right
        // it is 25 - 9 = 16, so the distance is 5 - 4 = 1.
        var halfChord = radius * radius - (toCentre.LengthSquared() - along * along);
        return along < 0 || halfChord < 0 ? float.PositiveInfinity : along - MathF.Sqrt(halfChord);
    }

    private static Vector2 OnSegment(Vector2 point, Vector2 from, Vector2 to)
    {
        var side = to - from;
        var length = side.LengthSquared();
        // Clamping keeps the place between the ends; a circle's centre arrives as a side of length
        // 0.
        return length == 0 ? from : from + side * Math.Clamp(Vector2.Dot(point - from, side) / length, 0, 1);
    }

    private static (Vector2, Vector2) Nearer((Vector2 A, Vector2 B) one, (Vector2 A, Vector2 B) other) =>
        Vector2.DistanceSquared(other.A, other.B) < Vector2.DistanceSquared(one.A, one.B) ? other : one;

    private static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
