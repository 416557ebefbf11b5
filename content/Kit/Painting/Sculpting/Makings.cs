using System.Globalization;
using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>What things of clay are made of, and the parts that many of them have.</summary>
internal static class Makings
{
    public static readonly SKColor
        Cream = new(238, 228, 204), Red = new(186, 54, 48), Teal = new(54, 118, 112), Mustard = new(220, 160, 58),
            Navy = new(58, 78, 128), Plum = new(128, 66, 104),
        Sky = new(126, 174, 180), Ink = new(46, 42, 54), Moss = new(112, 150, 76), Apricot = new(236, 152, 78),
        Pink = new(224, 132, 146),
        Lilac = new(150, 126, 186), Mint = new(146, 198, 172), Straw = new(236, 204, 128), Cocoa = new(98, 58, 42);

    public static readonly Material
        Brass = Material.Brass, Steel = Material.Steel, Oak = Material.Oak, Walnut = Material.Walnut, Paper = Material.Parchment,
        White = Glaze(Cream), Dark = new(Ink, Grain.Leather, 1, 0.5f, 0.25f),
        Hide = new(new(150, 88, 52), Grain.Leather, 1, 0.6f, 0.2f), Cork = new(new(206, 158, 104), Grain.Stone, 1, 0.8f),
        Crust = new(new(198, 126, 62), Grain.Stone, 1, 0.6f), Crumb = new(new(246, 222, 172), Grain.Stone, 1, 0.5f),
        Green = Glaze(Moss), Stalk = Glaze(new(104, 84, 50));

    /// <summary>The outline of nuts and the heads of bolts.</summary>
    public const string Hexagon = "M-2.4 0L-1.2 -2.08L1.2 -2.08L2.4 0L1.2 2.08L-1.2 2.08Z";

    /// <summary>Paint, enamel or glaze.</summary>
    public static Material Glaze(SKColor color) => new(color, Grain.None, 1, 0, 0.55f);

    public static Material Glass(SKColor color) => new(color, Grain.None, 1, 0, 1);

    public static Material Cloth(SKColor color) => new(color, Grain.Cloth);

    /// <summary>Places on a level circle; the first is in front.</summary>
    public static IEnumerable<Vector3> Circle(int count, float radius, float y) =>
        Enumerable.Range(0, count).Select(i => MathF.SinCos(i * MathF.Tau / count))
        .Select(at => new Vector3(at.Sin * radius, y, at.Cos * radius));

    /// <summary>A level ring.</summary>
    public static void Hoop(this Clay c, Material m, float y, float radius, float thick, float x = 0, float z = 0)
    {
        using (c.At(x, y, z, 0, 90))
            c.Ring(m, default, radius, thick);
    }

    /// <summary>For plasters and bandages: a white cross on green. The red one belongs to others.</summary>
    /// <param name="at">The middle of its back.</param>
    public static void FirstAidSign(this Clay c, Vector3 at, float size)
    {
        c.Block(Glaze(new(44, 138, 96)), at, new(size, size, size * 0.09f), size * 0.04f);
        foreach (var (wide, high) in new[] { (0.7f, 0.23f), (0.23f, 0.7f) })
            c.Block(White.Lit(0.06f), at + new Vector3(0, 0, size * 0.04f), new(size * wide, size * high, size * 0.1f), size * 0.03f);
    }

    public static void Stitches(this Clay c, Material m, int count, Vector3 from, Vector3 to, float thick = 0.14f)
    {
        for (var i = 0; i < count; i++)
            c.Rod(m, thick, thick, 0, Vector3.Lerp(from, to, (i + 0.2f) / count), Vector3.Lerp(from, to, (i + 0.75f) / count));
    }

    /// <summary>
    /// The next room, seen through an open door: the sill is (0, 0). It is as flat as a board, and needs no hole in the wall. What stands in that
    /// room is put before it, about a third as large.
    /// </summary>
    /// <param name="aside">Where its back wall lies, from -1 at the left to 1.</param>
    public static void Glimpse(this Clay c, float wide, float high, SKColor wall, SKColor floor, float aside = 0.3f, float glow = 0.22f)
    {
        var (half, middle, deep) = (wide / 2, wide * 0.16f * aside, wide * 0.3f);
        var (left, right, top, foot) = (middle - deep, middle + deep, -high * 0.8f, -high * 0.2f);
        Part(wall, 0.16f, (left, top), (right, top), (right, foot), (left, foot));
        Part(wall, aside > 0 ? -0.06f : -0.2f, (-half, -high), (left, top), (left, foot), (-half, 0));
        Part(wall, aside > 0 ? -0.2f : -0.06f, (half, -high), (right, top), (right, foot), (half, 0));
        Part(wall, -0.3f, (-half, -high), (half, -high), (right, top), (left, top));
        Part(floor, 0, (-half, 0), (left, foot), (right, foot), (half, 0));
        c.Rod(Dark, 0.4f, 0.4f, 0, new(middle, top - high * 0.06f, 1.4f), new(middle, top + high * 0.1f, 1.4f));
        c.Ball(new(new(255, 232, 170), Grain.None) { Glow = 0.8f }, new(middle, top + high * 0.12f, 1.4f), wide * 0.045f);

        void Part(SKColor color, float light, params (float X, float Y)[] corners) => c.Cut(new(color.Lit(light), Grain.None) { Glow = glow, IsMatt = true },
            "M" + string.Join('L', corners.Select(corner => FormattableString.Invariant($"{corner.X:0.0} {corner.Y:0.0}"))) + "Z", 2, 0.2f);
    }

    /// <summary>What joins an open lid to the upper edge of its box, seen from within.</summary>
    /// <param name="at">The middle of that edge.</param>
    /// <param name="apart">From the middle to a hinge.</param>
    /// <param name="nod">Of the lid.</param>
    public static void Hinges(this Clay c, Material m, Vector3 at, float apart, float nod, float size = 1)
    {
        foreach (var side in new[] { -1, 1 })
            using (c.At(at.X + side * apart, at.Y, at.Z, scale: size))
            {
                c.Block(m, new(0, 2.4f, 0.6f), new(5, 4, 0.7f), 0.25f);
                c.Rod(m.Lit(0.12f), 0.9f, 0.9f, 0, new(-2.5f, 0, 0), new(2.5f, 0, 0));
                using (c.At(0, 0, 0, 0, nod))
                    c.Block(m, new(0, -2.6f, 0.6f), new(5, 4.6f, 0.7f), 0.25f);
                foreach (var x in new[] { -1.4f, 1.4f })
                    c.Ball(m.Lit(-0.3f), new(x, 2.6f, 1), 0.4f);
            }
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

    private static Vector3 Hand(float turn, float length, float z) =>
        new(MathF.Sin(turn * MathF.Tau) * length, -MathF.Cos(turn * MathF.Tau) * length, z);

    /// <summary>The outline of a cogwheel, or of a blossom when <paramref name="flat"/> is small.</summary>
    public static string Cog(int teeth, float inner, float outer, float flat = 0.24f) =>
        "M" + string.Join('L', Enumerable.Range(0, teeth).SelectMany(i =>
        new[] { (-0.5f + flat * 0.5f, inner), (-flat, outer), (flat, outer), (0.5f - flat * 0.5f, inner) }.Select(corner =>
        {
            var (sin, cos) = MathF.SinCos((i + corner.Item1) * MathF.Tau / teeth);
            return string.Create(CultureInfo.InvariantCulture, $"{sin * corner.Item2:0.00} {-cos * corner.Item2:0.00}");
        }))) + "Z";

    /// <summary>A knitted sock, 26 long, as flat as it lies: cuff, heel and toe are of another wool.</summary>
    public static void Sock(this Clay c, Material wool, Material ends)
    {
        c.Cut(wool, "M-6.2 -23L0.6 -23L0.8 -11C1 -8.6 2.6 -7.6 5.4 -7.2L9.6 -6.8C12.4 -6.4 13 -5 13 -3.4C13 -1.2 12 0 9.8 0L-3 0C-5.8 0 -6.8 -1.8 -6.6 -4.8Z", 3, 1);
        foreach (var y in new[] { -18.6f, -15 })
            c.Cut(ends, FormattableString.Invariant($"M-6.2 {y}L0.7 {y}L0.7 {y + 1.6f}L-6.2 {y + 1.6f}Z"), 3.3f, 1.1f);
        c.Cut(ends, "M-6.5 -7.6C-3.2 -6.8 -1 -4 -1.6 0L-3 0C-5.8 0 -6.8 -1.8 -6.5 -7.6Z", 3.6f, 1.1f);
        c.Cut(ends, "M8.6 -6.9L9.6 -6.8C12.4 -6.4 13 -5 13 -3.4C13 -1.2 12 0 9.8 0L8.2 0C9 -2 9.2 -4.6 8.6 -6.9Z", 3.4f, 1.1f);
        for (var i = 0; i < 6; i++)
            c.Rod(ends.Lit(i % 2 * 0.08f), 1.5f, 1.5f, i == 0 ? 0 : 0.15f, new(-6.4f + i * 1.45f, -25.4f, 0), new(-6.2f + i * 1.4f, -21.6f, 0));
    }

    /// <summary>A tied ribbon.</summary>
    /// <param name="size">From the knot to the end of a loop.</param>
    public static void Bow(this Clay c, Material m, Vector3 at, float size, float roll = 0, float turn = 0)
    {
        using var there = c.At(at.X, at.Y, at.Z, turn, 0, roll, size / 4);
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(m, side < 0 ? "M0 -0.4L-3.4 -2C-4.4 -1.6 -4.4 1.6 -3.4 2L0 0.4Z"
                : "M0 -0.4L3.4 -2C4.4 -1.6 4.4 1.6 3.4 2L0 0.4Z", 1.4f, 0.5f);
            c.Cut(m.Lit(-0.12f), side < 0 ? "M0 0L-2.8 4.6L-1.8 4.4L-1 5.2Z" : "M0 0L2.8 4.6L1.8 4.4L1 5.2Z", 0.7f, 0.25f);
        }
        c.Ball(m.Lit(0.08f), new(0, 0, 0.4f), new Vector3(1, 1.1f, 0.9f));
    }

    /// <param name="size">Half of its width.</param>
    public static void Heart(this Clay c, Material m, Vector3 at, float size)
    {
        using (c.At(at.X, at.Y, at.Z, scale: size / 2))
            c.Cut(m, "M0 2C-1.4 0.9 -2.2 0 -2.2 -0.9C-2.2 -2 -0.7 -2.5 0 -1.2C0.7 -2.5 2.2 -2 2.2 -0.9C2.2 0 1.4 0.9 0 2Z", 0.9f,
                0.2f);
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

    /// <summary>A leaf that grows upwards from its stalk.</summary>
    public static void Leaf(this Clay c, Material m, Vector3 at, float size, float turn = 0, float nod = 0, float roll = 0)
    {
        using var there = c.At(at.X, at.Y, at.Z, turn, nod, roll, size / 6);
        c.Cut(m, "M0 0.4C-2.8 -1.2 -2.6 -4 0 -6C2.6 -4 2.8 -1.2 0 0.4Z", 0.9f, 0.3f);
        c.Rod(m.Lit(-0.22f), 0.25f, 0.15f, 0, new(0, 0.6f, 0.4f), new(0, -4.6f, 0.4f));
    }

    /// <summary>A blossom that faces the viewer.</summary>
    public static void Blossom(this Clay c, Material petals, Material heart, Vector3 at, float size, int count = 6,
        float turn = 0, float nod = 0)
    {
        using var there = c.At(at.X, at.Y, at.Z, turn, nod, 0, size / 5);
        for (var i = 0; i < count; i++)
            using (c.At(0, 0, i % 2 * 0.3f, 0, 0, i * 360f / count))
                c.Ball(i % 2 == 0 ? petals : petals.Lit(0.08f), new(0, -3.3f, 0), new Vector3(7.4f / count + 0.2f, 2, 0.7f));
        c.Ball(heart, new(0, 0, 0.4f), new Vector3(1.9f, 1.9f, 1.1f));
    }

    /// <summary>A board that lies on the ground, its upper end away from the viewer.</summary>
    public static Clay.Restore Lying(this Clay c, float x, float y, float z, float turn = 0) => c.At(x, y, z, turn, -90);

    /// <summary>The sole of a shoe whose toe points to the right.</summary>
    public static void Sole(this Clay c, Material m, float y, float thick, float size)
    {
        using (c.At(1, y, 0, 0, 90, 0, size))
            c.Cut(m, "M-12 0C-12 -5.4 -6 -4.6 0 -3.8C6 -5.6 12.6 -5.4 12.6 0C12.6 5.4 6 5.6 0 3.8C-6 4.6 -12 5.4 -12 0Z", thick,
                0.4f);
    }

    /// <summary>A lace across an instep.</summary>
    /// <param name="inside">Somewhere inside the shoe.</param>
    /// <param name="way">From there to the middle of the lace.</param>
    public static void Lace(this Clay c, Material m, Vector3 inside, Vector3 way) =>
        c.Bend(m, 0.5f, 0.5f, 0, [.. new[] { -0.9f, -0.5f, 0, 0.5f, 0.9f }
        .Select(side => c.Skin(inside, way + new Vector3(0, 0, side)))]);

    /// <summary>A chequered or striped cloth, a keyboard, a floor: little blocks beside each other.</summary>
    public static void Tiles(this Clay c, int columns, int rows, Vector3 at, Vector3 size, Func<int, int, Material> of,
        float gap = 0.2f, float round = 0.2f)
    {
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
                c.Block(of(column, row), at + new Vector3((column - (columns - 1) / 2f) * size.X,
                    (row - (rows - 1) / 2f) * size.Y, 0), new(size.X - gap, size.Y - gap, size.Z), round);
    }

    /// <summary>Steam, smoke and foam are cotton wool.</summary>
    /// <param name="drift">Where the wind takes it.</param>
    public static void Steam(this Clay c, Material m, Vector3 from, float size, int puffs = 9, float drift = 0)
    {
        for (var i = 0; i < puffs; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.1f);
            var grown = size * (0.42f + i * 0.9f / puffs);
            c.Ball(m.Lit(i % 3 * 0.05f), from + new Vector3(sin * grown * 0.4f + drift * i * i * 0.05f * size, -i * size * 0.42f,
                cos * grown * 0.4f), grown, i == 0 ? 0 : size * 0.3f);
        }
    }

    /// <summary>Opens the end of the spout that was made last.</summary>
    /// <param name="roll">Where the opening looks: 0 is up, 90 to the right.</param>
    public static void Mouth(this Clay c, Material rim, Vector3 at, float radius, float roll)
    {
        using var end = c.At(at.X, at.Y, at.Z, 0, 26, roll);
        c.Block(Dark, new(0, -radius * 2, 0), new(radius * 6, radius * 4, radius * 6), 0.1f, cut: true);
        c.Hoop(rim, 0, radius, radius * 0.3f);
    }

    /// <summary>The print of a paw, which faces the viewer.</summary>
    /// <param name="size">From its middle to the outer edge of a toe.</param>
    public static void Paw(this Clay c, Material m, Vector3 at, float size)
    {
        using var there = c.At(at.X, at.Y, at.Z, scale: size);
        c.Ball(m, new(0, 0.32f, 0), new Vector3(0.56f, 0.46f, 0.16f));
        foreach (var (x, y) in new[] { (-0.7f, -0.2f), (-0.27f, -0.58f), (0.27f, -0.58f), (0.7f, -0.2f) })
            c.Ball(m, new(x, y, 0), new Vector3(0.22f, 0.29f, 0.14f));
    }

    /// <summary>A mended place that faces the viewer, with its stitches.</summary>
    public static void Patch(this Clay c, Material m, Material thread, Vector3 at, float size, float turn = 0, float nod = 0,
        float roll = 12)
    {
        using var there = c.At(at.X, at.Y, at.Z, turn, nod, roll, size / 9);
        c.Block(m, default, new(9, 9, 1.6f), 0.6f);
        for (var i = 0; i < 12; i++)
            using (c.At(0, 0, 0, roll: i / 3 * 90))
                c.Rod(thread, 0.4f, 0.4f, 0, new(-3 + i % 3 * 3, 3.4f, 0.8f), new(-3 + i % 3 * 3, 5.6f, 0.5f));
    }
}
