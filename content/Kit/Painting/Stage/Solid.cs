using System.Numerics;
using System.Runtime.CompilerServices;

namespace BrindleCove.Content.Kit;

/// <summary>A box of the room that throws shadows: <paramref name="Low"/> has the smallest x, y and z, <paramref name="High"/> the largest.</summary>
public readonly record struct Solid(Vector3 Low, Vector3 High)
{
    public bool Contains(Vector3 point) =>
        Vector3.Min(point, Low) == Low && Vector3.Max(point, High) == High;

    /// <summary>Whether two boxes have some space in common.</summary>
    public bool Meets(Solid other) =>
        Low.X < other.High.X && other.Low.X < High.X && Low.Y < other.High.Y && other.Low.Y < High.Y && Low.Z < other.High.Z && other.Low.Z < High.Z;

    public float DistanceTo(Vector3 point) => (point - Vector3.Clamp(point, Low, High)).Length();

    /// <summary>Whether the box stands between two points. It is asked a million times for each picture.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public bool Blocks(Vector3 from, Vector3 to)
    {
        var step = to - from;
        var one = (Low - from) / step;
        var two = (High - from) / step;
        var enter = Vector3.Min(one, two);
        var leave = Vector3.Max(one, two);
        var first = MathF.Max(MathF.Max(enter.X, enter.Y), enter.Z);
        var last = MathF.Min(MathF.Min(leave.X, leave.Y), leave.Z);
        return first < last && first < 1 && last > 0;
    }

    public IEnumerable<Vector3> Corners()
    {
        for (var i = 0; i < 8; i++)
            yield return new Vector3((i & 1) == 0 ? Low.X : High.X, (i & 2) == 0 ? Low.Y : High.Y, (i & 4) == 0 ? Low.Z : High.Z);
    }
}
