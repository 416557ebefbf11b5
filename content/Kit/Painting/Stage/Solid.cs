using System.Numerics;

namespace BrindleCove.Content.Kit;

/// <summary>A box of the room that throws shadows: <paramref name="Low"/> has the smallest x, y and z, <paramref name="High"/> the largest.</summary>
public readonly record struct Solid(Vector3 Low, Vector3 High)
{
    public bool Contains(Vector3 point) =>
        Vector3.Min(point, Low) == Low && Vector3.Max(point, High) == High;

    public float DistanceTo(Vector3 point) => (point - Vector3.Clamp(point, Low, High)).Length();

    /// <summary>Whether the box stands between two points.</summary>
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
