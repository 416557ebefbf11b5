using System.Globalization;
using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>What finds are made of, and the parts that many of them have.</summary>
internal static class Makings
{
    public static readonly SKColor
        Cream = new(238, 228, 204), Red = new(186, 54, 48), Teal = new(54, 118, 112), Mustard = new(220, 160, 58), Navy = new(58, 78, 128), Plum = new(128, 66, 104),
        Sky = new(126, 174, 180), Ink = new(46, 42, 54);

    public static readonly Material
        Brass = Material.Brass, Steel = Material.Steel, Oak = Material.Oak, Walnut = Material.Walnut, Paper = Material.Parchment,
        White = Glaze(Cream), Dark = new(Ink, Grain.Leather, 1, 0.5f, 0.25f), Hide = new(new(150, 88, 52), Grain.Leather, 1, 0.6f, 0.2f), Cork = new(new(206, 158, 104), Grain.Stone, 1, 0.8f);

    /// <summary>Paint, enamel or glaze.</summary>
    public static Material Glaze(SKColor color) => new(color, Grain.None, 1, 0, 0.55f);

    public static Material Glass(SKColor color) => new(color, Grain.None, 1, 0, 1);

    public static Material Cloth(SKColor color) => new(color, Grain.Cloth);

    /// <summary>Places on a level circle; the first is in front.</summary>
    public static IEnumerable<Vector3> Circle(int count, float radius, float y) =>
        Enumerable.Range(0, count).Select(i => MathF.SinCos(i * MathF.Tau / count)).Select(at => new Vector3(at.Sin * radius, y, at.Cos * radius));

    /// <summary>A level ring.</summary>
    public static void Hoop(this Clay c, Material m, float y, float radius, float thick, float x = 0, float z = 0)
    {
        using (c.At(x, y, z, 0, 90))
            c.Ring(m, default, radius, thick);
    }

    public static void Stitches(this Clay c, Material m, int count, Vector3 from, Vector3 to, float thick = 0.14f)
    {
        for (var i = 0; i < count; i++)
            c.Rod(m, thick, thick, 0, Vector3.Lerp(from, to, (i + 0.2f) / count), Vector3.Lerp(from, to, (i + 0.75f) / count));
    }

    /// <summary>A clock face with its hands; hours and minutes are turns from 0 to 1.</summary>
    public static void Dial(this Clay c, Vector3 at, float radius, Material rim, float hour, float minute)
    {
        using var scaled = c.At(at.X, at.Y, at.Z, scale: radius / 6);
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(White, "M0 -0.4L5.6 -0.4L5.6 0.6L0 0.6Z", 0.1f);
        c.Ring(rim, default, 6, 0.75f);
        for (var i = 0; i < 12; i++)
            c.Ball(Dark, Hand(i / 12f, 4.5f, 0.5f), i % 3 == 0 ? 0.55f : 0.3f);
        c.Rod(Dark, 0.55f, 0.3f, 0, new(0, 0, 1), Hand(hour, 2.4f, 1));
        c.Rod(Dark, 0.4f, 0.2f, 0, new(0, 0, 1.2f), Hand(minute, 3.9f, 1.2f));
        c.Ball(rim, new(0, 0, 1.2f), 0.7f);
    }

    private static Vector3 Hand(float turn, float length, float z) => new(MathF.Sin(turn * MathF.Tau) * length, -MathF.Cos(turn * MathF.Tau) * length, z);

    /// <summary>The outline of a cogwheel, or of a blossom when <paramref name="flat"/> is small.</summary>
    public static string Cog(int teeth, float inner, float outer, float flat = 0.24f) => "M" + string.Join('L', Enumerable.Range(0, teeth).SelectMany(i =>
        new[] { (-0.5f + flat * 0.5f, inner), (-flat, outer), (flat, outer), (0.5f - flat * 0.5f, inner) }.Select(corner =>
        {
            var (sin, cos) = MathF.SinCos((i + corner.Item1) * MathF.Tau / teeth);
            return string.Create(CultureInfo.InvariantCulture, $"{sin * corner.Item2:0.00} {-cos * corner.Item2:0.00}");
        }))) + "Z";

    /// <summary>A tied ribbon.</summary>
    /// <param name="size">From the knot to the end of a loop.</param>
    public static void Bow(this Clay c, Material m, Vector3 at, float size, float roll = 0, float turn = 0)
    {
        using var there = c.At(at.X, at.Y, at.Z, turn, 0, roll, size / 4);
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(m, side < 0 ? "M0 -0.4L-3.4 -2C-4.4 -1.6 -4.4 1.6 -3.4 2L0 0.4Z" : "M0 -0.4L3.4 -2C4.4 -1.6 4.4 1.6 3.4 2L0 0.4Z", 1.4f, 0.5f);
            c.Cut(m.Lit(-0.12f), side < 0 ? "M0 0L-2.8 4.6L-1.8 4.4L-1 5.2Z" : "M0 0L2.8 4.6L1.8 4.4L1 5.2Z", 0.7f, 0.25f);
        }
        c.Ball(m.Lit(0.08f), new(0, 0, 0.4f), new Vector3(1, 1.1f, 0.9f));
    }

    /// <param name="size">Half of its width.</param>
    public static void Heart(this Clay c, Material m, Vector3 at, float size)
    {
        using (c.At(at.X, at.Y, at.Z, scale: size / 2))
            c.Cut(m, "M0 2C-1.4 0.9 -2.2 0 -2.2 -0.9C-2.2 -2 -0.7 -2.5 0 -1.2C0.7 -2.5 2.2 -2 2.2 -0.9C2.2 0 1.4 0.9 0 2Z", 0.9f, 0.2f);
    }

    /// <param name="size">Radius of a link.</param>
    public static void Chain(this Clay c, Material m, float size, params Vector3[] points)
    {
        var (last, links) = (points[0], 0);
        foreach (var point in points.Skip(1))
            for (var left = (point - last).Length(); left > size * 1.5f; left = (point - last).Length())
            {
                var next = last + (point - last) / left * size * 1.5f;
                using (c.Along((last + next) / 2, next - last, links++ % 2 == 0 ? new(0.3f, 0, 1) : new(1, 0.1f, -0.3f)))
                    c.Ring(m, default, size, size * 0.34f);
                last = next;
            }
    }

    /// <summary>Spots where paint came off, or where some was spilled.</summary>
    /// <param name="middle">Somewhere inside the thing.</param>
    /// <param name="ways">From there to each spot.</param>
    public static void Chips(this Clay c, Material under, float size, Vector3 middle, params Vector3[] ways)
    {
        foreach (var (i, way) in ways.Index())
            c.Ball(under, c.Skin(middle, way) - Vector3.Normalize(way) * size * 0.84f, size * (1 - i % 3 * 0.06f));
    }
}
