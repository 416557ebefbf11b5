using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>The ways of a board, cut into its plate.</summary>
internal static class Rails
{
    /// <summary>Grooves between sockets. Ways that lead one way only have an arrowhead.</summary>
    /// <param name="metal">Of the sockets and arrowheads.</param>
    public static void Ways(this Painter p, WayMap map, Material metal, float width = 18, float socket = 30)
    {
        foreach (var (from, to) in map.Ways.Where(way => way.From < way.To || IsOneWay(map, way)))
            Groove(p, map.Places[from], map.Places[to], width);
        foreach (var (from, to) in map.Ways.Where(way => IsOneWay(map, way)))
            Arrow(p, map.Places[from], map.Places[to], metal, width);
        foreach (var (x, y) in map.Places.Select(place => (place.X, place.Y)))
        {
            using var rim = Paths.Circle(x, y, socket);
            p.Shadow(rim, 4, 0.6f);
            p.Ball(x, y, socket, metal);
            p.Raise(rim, 3);
            using var hole = Paths.Circle(x, y, socket * 0.72f);
            p.Fill(hole, Tone.Shade);
            p.Sink(hole, 3);
        }
    }

    /// <summary>Corridors in which a whole piece can go.</summary>
    public static void Corridors(this Painter p, WayMap map, Material floor, float width)
    {
        using var all = Paths.Make(b =>
        {
            foreach (var (from, to) in map.Ways.Select(way => (map.Places[way.From], map.Places[way.To])))
                b.AddRoundRect(new SKRoundRect(SKRect.Create(MathF.Min(from.X, to.X), MathF.Min(from.Y, to.Y), MathF.Abs(to.X - from.X), MathF.Abs(to.Y - from.Y)).Shrink(-width / 2), width * 0.2f));
        });
        using var path = all.Simplify();
        p.Shape(path, floor);
        p.Hollow(path, width * 0.16f);
    }

    /// <summary>The same in clay: cuts them out of the lump before.</summary>
    /// <param name="width">In pixels.</param>
    /// <param name="z">How near their floor is.</param>
    public static void Channels(this Elevation plan, Clay c, Material sides, WayMap map, float width, float z)
    {
        foreach (var (from, to) in map.Runs())
            plan.Slab(c, sides, new SKRect(from.X, from.Y, to.X, to.Y).Shrink(-width / 2), z, z + 20, width * 0.02f, cut: true);
    }

    /// <summary>Ways that go straight on, joined: from left to right, and from above to below.</summary>
    private static IEnumerable<(SKPoint From, SKPoint To)> Runs(this WayMap map)
    {
        var ways = map.Ways.Select(way => way.From < way.To ? way : (From: way.To, To: way.From)).ToHashSet();
        foreach (var isLevel in new[] { true, false })
        {
            var next = ways.Where(way => map.Places[way.From].Y == map.Places[way.To].Y == isLevel).ToDictionary(way => way.From, way => way.To);
            foreach (var first in next.Keys.Except(next.Values))
            {
                var last = first;
                while (next.TryGetValue(last, out var on))
                    last = on;
                yield return (map.Places[first], map.Places[last]);
            }
        }
    }

    private static bool IsOneWay(WayMap map, (int From, int To) way) => !map.Ways.Contains((way.To, way.From));

    private static void Groove(Painter p, SKPoint from, SKPoint to, float width)
    {
        using (p.At(1, 2))
            p.Line(from.X, from.Y, to.X, to.Y, Material.Brass.Color.Lit(0.3f).Fade(0.35f), width + 2);
        p.Line(from.X, from.Y, to.X, to.Y, Tone.Shade.Fade(0.85f), width);
    }

    private static void Arrow(Painter p, SKPoint from, SKPoint to, Material metal, float size)
    {
        using var place = p.At((from.X + to.X) / 2, (from.Y + to.Y) / 2, MathF.Atan2(to.Y - from.Y, to.X - from.X) * 180 / MathF.PI);
        using var head = Paths.Polygon(new(size, 0), new(-size * 0.7f, -size), new(-size * 0.7f, size));
        p.Shadow(head, 3, 0.7f);
        p.Shape(head, metal);
        p.Raise(head, 2);
    }
}
