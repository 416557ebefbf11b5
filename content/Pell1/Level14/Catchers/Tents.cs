using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>Pointed tents, each of many widths of cloth that run from the top to the pegs.</summary>
internal static class Tents
{
    public static readonly Material
        Cream = new(new(232, 212, 176), Grain.Cloth, 1.3f), Red = new(new(196, 74, 58), Grain.Cloth, 1.3f), Olive = new(new(122, 128, 70), Grain.Cloth, 1.3f),
        Lace = new(new(244, 236, 214), Grain.Cloth);

    /// <summary>Cream and red, with a way in.</summary>
    public static Sculpture Store { get; } = new(c =>
    {
        Cone(c, Striped, wide: 112, high: 250, from: 1, count: 18);
        c.Bend(Lace, 2, 2, 0, new(-22, -150, 62), new(-30, -80, 88), new(-38, -8, 108));
        c.Bend(Lace, 2, 2, 0, new(22, -150, 62), new(30, -80, 88), new(38, -8, 108));
        Top(c, 250, Red);
    });

    /// <summary>Its front: laced up, and tied with a bow.</summary>
    public static Sculpture StoreFront { get; } = new(c =>
    {
        Cone(c, Striped, wide: 112, high: 250, from: -1, count: 2);
        for (var i = 0; i < 6; i++)
        {
            var (y, z) = (-40 - i * 24f, 113 - i * 10.6f);
            foreach (var side in new[] { -1, 1 })
                c.Rod(Lace, 1.8f, 1.8f, 0, new(side * 8, y, z), new(side * -8, y - 20, z - 8));
        }
        c.Bow(Lace, new(0, -46, 118), 34);
    });

    private static Material Striped(int width) => width % 2 == 0 ? Cream : Red;

    /// <summary>Olive, and open like a yawn: three beds in the dark.</summary>
    public static Sculpture Sleeping { get; } = new(c =>
    {
        Cone(c, i => Olive.Lit(i % 2 * 0.1f - 0.04f), wide: 122, high: 240, from: 0, count: Widths);
        c.Ball(Olive.Lit(-0.62f), new(0, -30, 46), new Vector3(52, 102, 108), join: 3, cut: true);
        foreach (var side in new[] { -1, 1 })        // two flaps, turned back like collars
            using (c.At(side * 50, -54, 102, side * -34, 4, side * 12))
                c.Cut(Olive.Lit(0.2f), side < 0 ? "M14 -76C2 -40 -8 0 -30 54L8 54C14 10 18 -30 14 -76Z" : "M-14 -76C-2 -40 8 0 30 54L-8 54C-14 10 -18 -30 -14 -76Z", 5, 2);
        Top(c, 240, Olive.Lit(0.1f));
    });

    /// <summary>All three lie below it, and it is tied with a bow.</summary>
    public static Sculpture Net { get; } = new(c =>
    {
        Vector3 At(float turn, float down)
        {
            var (sin, cos) = MathF.SinCos(turn);
            var wide = 12 + 122 * MathF.Pow(down, 1.1f);
            return new(sin * wide, -246 + 240 * down, cos * wide);
        }
        foreach (var way in new[] { -1, 1 })
            for (var i = 0; i < 18; i++)
                c.Bend(CatcherFinds.Twine, 1.5f, 1.5f, 0, [.. Enumerable.Range(0, 7).Select(step => At(i * MathF.Tau / 18 + way * step * 0.17f, step / 6f))]);
        for (var i = 0; i < 9; i++)
        {
            var at = At(i * MathF.Tau / 9 + 0.2f, 1);
            c.Ball(Material.Iron.Lit(0.2f), at, 8);
        }
        c.Bow(Tents.Lace, new(0, -222, 34), 30);
    });

    private const int Widths = 20;

    private static void Cone(Clay c, Func<int, Material> cloth, float wide, float high, int from, int count)
    {
        for (var i = from; i < from + count; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / Widths);
            c.Bend(cloth(i), 3, wide * 0.178f, i == from ? 0 : 2.4f, new(sin * 3, -high, cos * 3), new(sin * wide * 0.36f, -high * 0.58f, cos * wide * 0.36f),
                new(sin * wide * 0.72f, -high * 0.24f, cos * wide * 0.72f), new(sin * wide, -4, cos * wide));
        }
    }

    private static void Top(Clay c, float high, Material pennant)
    {
        c.Rod(Material.Oak.Lit(0.1f), 3, 2.4f, 0, new(0, 4 - high, 0), new(0, -high - 34, 0));
        c.Ball(Material.Brass, new(0, -high - 36, 0), 4.4f);
        c.Cut(pennant, FormattableString.Invariant($"M2 {-high - 30}L44 {-high - 20}L2 {-high - 8}Z"), 2.4f, 0.8f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(CatcherFinds.Hemp, 1.1f, 1.1f, 0, new(side * 4, 6 - high, 2), new(side * 148, -2, 40));
            c.Rod(Material.Oak, 2.8f, 2, 0, new(side * 145, -14, 40), new(side * 150, 2, 40));
        }
    }
}
