using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>The ways of a board, cut into its plate.</summary>
internal static class Rails
{
    /// <summary>Grooved bars between sockets. Ways that lead one way only have an arrowhead.</summary>
    /// <param name="width">Of a groove.</param>
    public static void Ways(this Painter p, WayMap map, Material metal, float width = 18, float socket = 30) => p.Sculpt((c, plan) =>
    {
        var (bar, ways) = ((width / 2 + 9) / plan.Unit, map.Ways.Where(way => way.From < way.To || IsOneWay(map, way)).ToList());
        foreach (var (i, place) in map.Places.Index())      // all one body, or it couldn't be carved
            c.Ball(metal, plan.At(place.X, place.Y, 1.8f), new Vector3((socket + 6) / plan.Unit, (socket + 6) / plan.Unit, 1.9f), i == 0 ? 0 : 0.3f);
        foreach (var (from, to) in ways)
            c.Rod(metal.Lit(-0.08f), bar, bar, 0.3f, plan.At(map.Places[from].X, map.Places[from].Y, 1.2f), plan.At(map.Places[to].X, map.Places[to].Y, 1.2f));
        foreach (var (from, to) in ways)
            c.Groove(Makings.Dark, width / 2 / plan.Unit, plan.At(map.Places[from].X, map.Places[from].Y, 2.6f), plan.At(map.Places[to].X, map.Places[to].Y, 2.6f));
        foreach (var (x, y) in map.Places.Select(place => (place.X, place.Y)))
            c.Ball(Makings.Dark, plan.At(x, y, 4.2f), new Vector3(socket * 0.86f / plan.Unit, socket * 0.86f / plan.Unit, 2.4f), cut: true);
        foreach (var (from, to) in ways.Where(way => IsOneWay(map, way)))
            Arrow(c, plan, map.Places[from], map.Places[to], width);
    });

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

    private static void Arrow(Clay c, Elevation plan, SKPoint from, SKPoint to, float size)
    {
        using var place = plan.From(c, (from.X + to.X) / 2, (from.Y + to.Y) / 2, 3, roll: MathF.Atan2(to.Y - from.Y, to.X - from.X) * 180 / MathF.PI, scale: size / plan.Unit);
        c.Cut(Makings.Brass.Lit(0.2f), "M1.1 0L-0.8 -1.1L-0.8 1.1Z", 0.5f, 0.16f);
    }
}
