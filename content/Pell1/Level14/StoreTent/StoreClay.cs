using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Common.MachineParts;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>What stands in the catchers' store tent, in centimetres. Room and close-ups show the same things.</summary>
internal static class StoreClay
{
    public static readonly Material
        Stripe = new(new(238, 216, 172), Grain.Cloth, 1.6f, 0.7f), Faded = new(new(206, 92, 66), Grain.Cloth, 1.6f, 0.7f),
        Olive = new(new(112, 124, 74), Grain.Wood, 1, 0.7f), Timber = Oak.Lit(0.06f), Rope = Straw.Lit(-0.06f),
        Iron = Material.Iron.Lit(0.2f), Ink = new(new(62, 46, 50), Grain.None);

    /// <summary>Half of the way round, for that is all one sees. Its crown is above the pole.</summary>
    public static Sculpture Canvas { get; } = new(c =>
    {
        const int stripes = 34;
        const float far = 330, eaves = -168, crown = -282;
        var half = far * MathF.Tan(MathF.PI / stripes) + 0.6f;
        var (slant, lean) = (MathF.Sqrt(far * far + (crown - eaves) * (crown - eaves)), MathF.Atan2(far, eaves - crown) * 180 / MathF.PI);
        for (var i = -12; i <= 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / stripes);
            var cloth = i % 2 == 0 ? Faded : Stripe;
            using (c.At(sin * far, 0, -cos * far, -i * 360f / stripes))
            {
                c.Block(cloth, new(0, eaves / 2, -1), new(half * 2, -eaves + 10, 3), 1);
                using (c.At(0, eaves, 0, nod: lean))
                    c.Cut(cloth, FormattableString.Invariant($"M{-half} 2L{half} 2L1 {-slant}L-1 {-slant}Z"), 3, 1);
                // A frill where the roof begins, and a rope at each seam.
                c.Ball(cloth.Lit(0.05f), new(0, eaves + 4, 3), new Vector3(half * 0.94f, 15, 3));
                c.Rod(Rope, 1.4f, 1.2f, 0, new(half, 0, 3), new(half, eaves, 3), new(half * 0.5f, (eaves + crown) / 2, far / 2 + 3));
            }
        }
    });

    /// <summary>It was a tree, and still behaves like one.</summary>
    public static Sculpture Pole { get; } = new(c =>
    {
        c.Bend(Timber, 11, 7.4f, 0, new(0, 2, 0), new(2, -60, 0), new(-2, -130, 0), new(0, -196, 0), new(1, -284, 0));
        foreach (var (x, z, turn) in new[] { (11f, 5f, 0f), (-12, 4, 1), (4, 13, 2), (-5, 12, 3) })
            c.Bend(Timber.Lit(-0.06f), 5.4f, 1.6f, 4, new(x * 0.3f, -5, z * 0.4f), new(x, -3.4f, z), new(x * 2.1f, 0, z * 1.7f));
        foreach (var (side, low, reach, high) in new[] { (-1f, -178f, 118f, -250f), (1, -192, 128, -247), (-1, -216, 62, -266), (1, -228, 58, -268) })
            c.Bend(Timber.Lit(0.04f), 5.4f, 3, 4, new(0, low, 0), new(side * reach * 0.42f, low - 17, 2), new(side * reach * 0.8f, high + 16, 4), new(side * reach, high, 5));
        c.Ball(Timber.Lit(-0.34f), c.Skin(new(0, -88, 0), new(0.3f, 0, 1)), new Vector3(3, 4.4f, 1));
        for (var i = 0; i < 5; i++)                                     // a rope around it, for whatever hangs here
            c.Hoop(Rope, -146 - i * 2.1f, 9.4f, 1.3f);
        c.Bend(Iron, 1.1f, 1.1f, 0, new(-8, -150, 4), new(-20, -152, 8), new(-25, -146, 9), new(-22, -141, 9));
    });

    /// <summary>Eight hooks, and a ham that is only painted.</summary>
    public static Sculpture Rail(int hooks) => new(c =>
    {
        foreach (var side in Sides)
        {
            foreach (var lean in Sides)
                c.Rod(Timber, 3, 3.2f, 0, new(side * 62, -170, 0), new(side * 66, 0, lean * 30));
            c.Rod(Timber, 2, 2, 0, new(side * 64, -44, -22), new(side * 64, -44, 22));
        }
        c.Rod(Timber.Lit(0.1f), 3, 3, 0, new(-74, -168, 0), new(74, -168, 0));
        for (var i = 0; i < 8; i++)
            if (i < hooks || i > 5)
                HamHook(c, i * 15 - 52.5f, -168, i * 40);
        using (c.At(0, -186, 0, roll: -3))                              // HAM, says the board above
        {
            c.Block(Olive.Lit(0.16f), default, new(58, 20, 3), 1.4f);
            c.Raise(Stripe, "HAM", new(0, 5, 2), 13);
        }
    });

    /// <summary>An S of steel over a rail.</summary>
    public static void HamHook(Clay c, float x, float y, float turn = 0)
    {
        using var _ = c.At(x, y, 0, turn * 0.2f);
        c.Bend(Steel, 0.9f, 0.9f, 0, new(0, 1, -4.4f), new(0, -4.4f, -2), new(0, -4, 3.6f), new(0, 6, 4.4f), new(0, 17, 3), new(0, 22, 0),
            new(0, 20, -5), new(0, 15, -6));
    }

    /// <summary>It has seen many onions.</summary>
    public static Sculpture ChoppingBlock { get; } = new(c =>
    {
        c.Turned(Timber.Lit(-0.2f), "M0 0L27 0L25.4 -12L26 -46L0 -46Z", 1.6f);
        c.Turned(Timber.Lit(0.2f), "M0 -45L24 -45L24 -47L0 -47Z", 0.6f);
        for (var i = 0; i < 3; i++)
            c.Hoop(Timber.Lit(0.02f), -47.2f, 6 + i * 6.2f, 0.34f);
        foreach (var (x, z, turn) in new[] { (-12f, 8f, 20f), (6, 14, -34), (-4, -10, 70) })
            using (c.At(x, -47.2f, z, turn))
                c.Block(Timber.Lit(-0.4f), default, new(12, 0.7f, 0.7f), 0.2f);
    });

    /// <summary>A crate of the catchers: olive, with a paw on it.</summary>
    public static Sculpture PawCrate { get; } = new(c =>
    {
        c.Block(Olive.Lit(-0.2f), new(0, -24, 0), new(62, 44, 44), 1);
        for (var i = 0; i < 4; i++)
            c.Block(Olive.Lit(i % 2 * 0.08f), new(0, -6.6f - i * 11.6f, 22), new(66, 11, 3), 0.9f);
        for (var i = 0; i < 4; i++)
            c.Block(Olive.Lit(i % 2 * 0.07f + 0.1f), new(0, -48, -18 + i * 12), new(66, 3, 11.6f), 0.9f);
        foreach (var side in Sides)
            c.Block(Olive.Lit(0.12f), new(side * 29, -24, 24), new(8, 48, 3), 1);
        Paw(c, Stripe, new(0, -22, 24), 9);
    });

    public static void Paw(Clay c, Material m, Vector3 at, float size)
    {
        using var _ = c.At(at.X, at.Y, at.Z, scale: size / 10);
        c.Ball(m, new(0, 4, 0), new Vector3(7, 5.6f, 1.4f));
        foreach (var (x, y) in new[] { (-8.4f, -3f), (-3, -7.4f), (3, -7.4f), (8.4f, -3) })
            c.Ball(m, new(x, y, 0), new Vector3(2.6f, 3.4f, 1.3f));
    }

    /// <summary>A strong man on paper. He has a moustache and no trousers to speak of.</summary>
    public static Sculpture Poster { get; } = new(c =>
    {
        c.Block(Paper, new(0, -34, 0), new(46, 66, 0.8f), 0.3f);
        c.Block(Faded, new(0, -34, 0.2f), new(41, 61, 0.8f), 0.3f);
        c.Block(Stripe, new(0, -35, 0.5f), new(38, 58, 0.8f), 0.3f);
        var skin = new Material(new(222, 150, 108), Grain.None);
        c.Cut(skin, "M-9 -34C-9 -30 -5 -24 -5 -20L-6 -8L-1 -8L0 -16L1 -8L6 -8L5 -20C5 -24 9 -30 9 -34Z", 1.4f, 0.3f);
        foreach (var side in Sides)
            c.Bend(skin, 2.2f, 1.8f, 0, new(side * 8, -33, 1.2f), new(side * 14, -36, 1.2f), new(side * 13, -43, 1.2f), new(side * 12, -49, 1.2f));
        c.Ball(skin, new(0, -39, 1.4f), new Vector3(4, 4.6f, 1));
        c.Bend(Ink, 0.4f, 0.4f, 0, new(-4.4f, -39.4f, 2.5f), new(-2, -37.6f, 2.5f), new(0, -38.6f, 2.6f), new(2, -37.6f, 2.5f), new(4.4f, -39.4f, 2.5f));
        c.Cut(Olive.Of(new(66, 84, 132)), "M-5.6 -22L5.6 -22L5 -16L0 -17L-5 -16Z", 2, 0.3f);
        c.Rod(Ink, 0.9f, 0.9f, 0, new(-17, -50, 1.6f), new(17, -50, 1.6f));
        foreach (var side in Sides)
            c.Ball(Ink, new(side * 15.4f, -50, 1.6f), new Vector3(3.4f, 4.2f, 1.2f));
        c.Ball(Brass, new(0, -66, 0.6f), 1);
    });

    public static Sculpture Mat { get; } = new(c =>
    {
        for (var i = 0; i < 9; i++)
            c.Block(i % 2 == 0 ? new(new(72, 104, 142), Grain.Cloth) : new(new(92, 126, 160), Grain.Cloth), new(i * 13 - 52, -1.4f, 0), new(13, 3, 58), 1.2f);
        c.Rod(new(new(72, 104, 142), Grain.Cloth), 5, 5, 0, new(62, -4, -28), new(62, -4, 28));
    });

    /// <summary>On its lid lies a desert of inlaid wood.</summary>
    public static Sculpture GunCase(bool isOpen = false) => new(c =>
    {
        var leather = Material.Leather.Lit(0.04f);
        c.Block(leather, new(0, -13, 0), new(112, 22, 42), 3);
        foreach (var side in Sides)
        {
            c.Block(Brass, new(side * 53, -13, 19), new(8, 20, 6), 1.4f);
            c.Block(Brass, new(side * 24, -19, 21.4f), new(7, 9, 2), 0.8f);
        }
        c.Bend(Material.Leather.Lit(-0.3f), 1.5f, 1.5f, 0, new(-11, -13, 21), new(-9, -9, 25), new(9, -9, 25), new(11, -13, 21));
        if (isOpen)
        {
            c.Block(Material.Velvet, new(0, -25, 0), new(104, 3, 35), 1);
            using (c.At(0, -25, -21, nod: -14))
            {
                c.Block(leather, new(0, -20, 0), new(112, 40, 5), 2);
                c.Block(Material.Velvet, new(0, -20, 2), new(102, 31, 3), 1);
            }
            return;
        }
        c.Block(leather.Lit(0.08f), new(0, -26, 0), new(113, 6, 43), 2.6f);
        c.Block(Straw, new(0, -28.6f, 0), new(100, 2, 34), 0.5f);
        for (var i = 0; i < 18; i++)
            c.Block(i % 2 == i / 6 % 2 ? Straw.Of(new(226, 176, 104)) : Straw.Of(new(196, 132, 76)),
                new(i % 6 * 15.4f - 38.5f, -29, i / 6 * 10.4f - 10.4f), new(15, 2.2f, 10), 0.2f);
    });

    /// <summary>A table for false post.</summary>
    public static Sculpture PostTable { get; } = new(c =>
    {
        foreach (var side in Sides)
        {
            c.Rod(Timber, 2.3f, 2.4f, 0, new(side * 40, -62, -14), new(side * 32, 0, 20));
            c.Rod(Timber, 2.3f, 2.4f, 0, new(side * 40, -62, 14), new(side * 32, 0, -20));
        }
        for (var i = 0; i < 4; i++)
            c.Block(Olive.Lit(0.14f + i % 2 * 0.07f), new(0, -65, i * 11.6f - 17.4f), new(100, 4, 11.3f), 1);
    });

    /// <summary>Two poles and a line between them. Socks.</summary>
    public static Sculpture WashingLine(int things) => new(c =>
    {
        foreach (var side in Sides)
            c.Rod(Timber, 2.6f, 3, 0, new(side * 78, -186, 0), new(side * 80, 0, 0));
        c.Bend(Rope, 0.8f, 0.8f, 0, new(-78, -180, 0), new(-30, -173, 0), new(30, -173, 0), new(78, -180, 0));
        for (var i = 0; i < things; i++)
            Sock(c, i * 17 - 62, -175 + MathF.Abs(i - 2) * 0.6f, i % 3 == 0 ? Makings.Teal : i % 3 == 1 ? Makings.Mustard : Makings.Plum, i % 2 == 0);
    });

    public static void Sock(Clay c, float x, float y, SKColor colour, bool hasHole)
    {
        using var _ = c.At(x, y, 1.4f, roll: x % 7 - 3);
        Material wool = new(colour, Grain.Cloth, 1, 1), other = new(Makings.Cream, Grain.Cloth, 1, 1);
        c.Rod(other, 4, 4, 0, new(0, 1, 0), new(0, 5, 0));
        c.Rod(wool, 4.2f, 4, 0.6f, new(0, 6, 0), new(0, 20, 0));
        c.Rod(other, 4, 3.6f, 0.6f, new(0, 22, 0), new(7, 25, 1));
        if (hasHole)
            c.Ball(Makings.Glaze(new(232, 168, 128)), new(7.4f, 25, 4), new Vector3(2, 2, 1.4f));
        c.Block(Timber.Lit(0.2f), new(0, -1, 3), new(1.6f, 7, 1.6f), 0.4f);
    }
}
