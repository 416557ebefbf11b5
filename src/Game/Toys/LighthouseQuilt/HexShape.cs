using System.Numerics;

namespace BrindleCove.Game.Toys.LighthouseQuilt;

/// <summary>Some hexagons as one shape, measured in sides of a hexagon with y up.</summary>
public sealed class HexShape
{
    private static readonly Vector2[] corners = [.. Enumerable.Range(0, 6).Select(i => new Vector2(MathF.Cos(i * MathF.PI / 3), MathF.Sin(i * MathF.PI / 3)))];

    public HexShape(IEnumerable<HexCell> cells)
    {
        Middles = [.. cells.Select(cell => cell.Middle)];
        (Min, Max) = (Middles.Aggregate(Vector2.Min) - Half, Middles.Aggregate(Vector2.Max) + Half);
        Outline = Trace();
    }

    public IReadOnlyList<Vector2> Middles { get; }

    public Vector2 Min { get; }

    public Vector2 Max { get; }

    public Vector2 Size => Max - Min;

    /// <summary>The corners along its edge, against the clock; a hole has an edge of its own.</summary>
    public IReadOnlyList<IReadOnlyList<Vector2>> Outline { get; }

    private static Vector2 Half => new(1, HexCell.Height / 2);

    /// <summary>The corners of one hexagon around its middle.</summary>
    public static IReadOnlyList<Vector2> Corners => corners;

    /// <summary>Draws an edge inwards.</summary>
    public static IEnumerable<Vector2> Inset(IReadOnlyList<Vector2> edge, float by)
    {
        for (var i = 0; i < edge.Count; i++)
        {
            var (before, here, after) = (edge[(i + edge.Count - 1) % edge.Count], edge[i], edge[(i + 1) % edge.Count]);
            var (first, second) = (Inwards(before, here), Inwards(here, after));
            yield return here + (first + second) * (by / (1 + Vector2.Dot(first, second)));
        }
    }

    /// <summary>Two hexagons run along a side they share in opposite ways: what is left runs around the whole.</summary>
    private List<List<Vector2>> Trace()
    {
        var sides = new Dictionary<(int, int), (Vector2 From, Vector2 To)>();
        var all = Middles.SelectMany(middle => corners.Select((corner, i) => (From: middle + corner, To: middle + corners[(i + 1) % 6]))).ToList();
        var known = all.Select(side => (Key(side.From), Key(side.To))).ToHashSet();
        foreach (var side in all)
            if (!known.Contains((Key(side.To), Key(side.From))))
                sides[Key(side.From)] = side;
        var loops = new List<List<Vector2>>();
        while (sides.Count > 0)
        {
            var loop = new List<Vector2>();
            for (var next = sides.Keys.First(); sides.Remove(next, out var side); next = Key(side.To))
                loop.Add(side.From);
            loops.Add(loop);
        }
        return loops;
    }

    /// <summary>The direction from a side into the shape.</summary>
    private static Vector2 Inwards(Vector2 from, Vector2 to) => Vector2.Normalize(new(from.Y - to.Y, to.X - from.X));

    private static (int, int) Key(Vector2 corner) => ((int)MathF.Round(corner.X * 2), (int)MathF.Round(corner.Y * 2 / HexCell.Height));
}
