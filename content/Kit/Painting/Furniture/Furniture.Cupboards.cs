using System.Numerics;
using SkiaSharp;
using static BrindleCove.Content.Kit.Carpentry;
using static BrindleCove.Content.Kit.Colours;

namespace BrindleCove.Content.Kit;

/// <summary>Desks, wardrobes, chests of drawers and shelves, in their true sizes.</summary>
public static partial class Furniture
{
    private static readonly SKColor[] Glass = [new(184, 60, 92), new(80, 160, 158), new(220, 160, 70), new(120, 90, 150),
        new(110, 156, 90), new(214, 120, 96)];

    /// <summary>On thin legs, for love letters. Somebody spilled the ink.</summary>
    public static Fitted WritingDesk { get; } = new(c =>
    {
        c.Legs(Walnut, 104, 52, 62, 3.4f, 1.7f, 1);
        c.Case(Walnut, new(0, -65, 0), new(102, 16, 52), 3);
        c.Block(Walnut.Lit(0.02f), new(0, -75, 0), new(112, 4, 58), 1.9f);
        c.Block(Felt, new(0, -77, 4), new(64, 1, 36), 0.4f);
        c.Case(Walnut.Lit(0.06f), new(0, -86, -19), new(104, 18, 17), 2.4f);
        for (var i = -1; i < 2; i++)
            c.Block(Walnut, new(i * 25, -86, -18), new(2.4f, 16, 15), 0.8f);
        foreach (var (x, turn) in new[] { (-38f, -12), (-34, 8), (12, 4) })
            using (c.At(x, -84, -13, 0, 0, turn))
                c.Block(Linen, default, new(13, 9, 0.8f), 0.3f);
        c.Turned(Ink, "M0 -77L4.4 -77L4.4 -82L2 -84L0 -84Z", 0.5f);
        c.Ball(Ink.Lit(-0.3f), new(10, -77.4f, 9), new Vector3(8, 0.6f, 5));
        c.Bend(Linen, 0.5f, 1.6f, 0, new(0, -82, 0), new(3, -92, 0), new(10, -101, 0));
    }, (c, open) => c.Drawer(Walnut.Lit(0.1f), new(0, -65, 25), 94, 12, 44, open, 2));

    private static void HerbDrawer(Clay c, int i, float open)
    {
        var at = new Vector3(i % 4 * 24 - 36, -98 + i / 4 * 19, 18);
        c.Drawer(Teal.Lit(0.08f + i * 7 % 5 * 0.04f), at, 22.6f, 17.4f, 28, open, 0);
        at.Z += 28 * 0.6f * open;
        c.Block(Cream, at + new Vector3(0, -3.2f, 2.4f), new(13, 5, 1.4f), 0.6f);
        c.Ball(Linen.Of(Glass[i * 5 % 6]), at + new Vector3(0, -3.2f, 3.2f), new Vector3(1.7f, 1.7f, 0.5f));
        c.Ball(Brass, at + new Vector3(0, 3.6f, 3.6f), 1.7f);
        if (open > 0)
            for (var n = 0; n < 5; n++)
                c.Bend(Felt.Lit(0.1f), 0.7f, 1.6f, 0, at + new Vector3(n * 4 - 8, -4, -6), at + new Vector3(n * 5 - 10, -12, -6),
                    at + new Vector3(n * 6.4f - 12, -17 - n % 2 * 4, -4));
    }

    /// <summary>Of somebody who has been everywhere. The lid holds the winds in.</summary>
    public static Fitted SeaChest { get; } = new(c =>
    {
        c.Block(Teal, new(0, -21, 0), new(92, 42, 50), 2);
        c.Block(Teal, new(0, -26, 0), new(84, 44, 42), 1, cut: true);
        c.Block(Teal.Lit(-0.5f), new(0, -12, 0), new(85, 20, 43), 0.6f);
        foreach (var x in new[] { -34, 34 })
            c.Block(Brass.Lit(-0.1f), new(x, -21, 25), new(7, 43, 2.4f), 0.9f);
        c.Block(Brass, new(0, -35, 25.4f), new(13, 14, 3), 1.2f);
        c.Block(Dark, new(0, -34, 27), new(2, 5, 1), 0.3f);
        using (c.At(-17, -17, 25.2f, 0, 90))
        {
            c.Turned(Linen, "M0 0L8 0L8 -0.8L0 -0.8Z", 0.2f);
            c.Turned(Linen.Of(Glass[0]), "M0 0L6.6 0L6.6 -1.2L0 -1.2Z", 0.2f);
        }
        using (c.At(-17, -17, 26.6f))
            c.Cut(Linen, "M0 -4.6L5 2.6L0.6 2.6L0.6 4.6L-0.6 4.6L-0.6 2.6L-5 2.6Z", 0.8f, 0.2f);
        foreach (var x in new[] { -34, 34 })
            foreach (var y in new[] { -38, -21, -5 })
                c.Screw(new(x, y, 26.4f), 1.3f);
        foreach (var side in new[] { -1, 1 })
            c.Bend(Linen, 1.8f, 1.8f, 0, new(side * 46, -30, -11), new(side * 52, -22, -6), new(side * 52, -22, 6),
                new(side * 46, -30, 11));
        c.Block(Linen.Of(Glass[0]), new(-22, -36, 4), new(30, 20, 26), 5);
        c.Block(Linen.Of(Glass[2]), new(-22, -46, 4), new(28, 7, 24), 3);
        Material red = new(new(196, 70, 74), Grain.Cloth, 1.2f), cream = new(new(240, 222, 190), Grain.Cloth, 1.2f);
        c.Block(cream, new(5, -43, 2), new(25, 14, 22), 4);
        c.Block(red, new(19, -47, 20), new(19, 4, 28), 1.6f);
        for (var i = 0; i < 5; i++)         // a scarf, flat and with a fringe
            c.Block(i % 2 == 0 ? red : cream, new(19, -44 + i * 5, 31), new(19, 5.4f, 7), 0.9f, i == 0 ? 0.6f : 0.2f);
        for (var i = 0; i < 8; i++)
            c.Rod(cream, 0.7f, 0.5f, 0, new(10.8f + i * 2.35f, -22, 33), new(10.6f + i * 2.4f, -14, 33));
        using (c.At(14, -40, -10, 10, 0, 20))
            c.Put(Finds.Trumpet);
    }, (c, open) =>
    {
        using (c.At(0, -42, -25, 0, -102 * open))
        {
            if (open > 0)
                Postcards(c);
            using (c.At(0, 0, 25, 90))
                c.Cut(Teal.Lit(0.06f), "M-25.6 0L-25.6 -5C-22 -21 22 -21 25.6 -5L25.6 0Z", 94, 1.2f);
            foreach (var x in new[] { -34, 34 })
                using (c.At(x, 0, 25, 90))
                    c.Cut(Brass.Lit(-0.1f), "M-26.6 0L-26.6 -5.4C-23 -22.2 23 -22.2 26.6 -5.4L26.6 0Z", 7, 0.9f);
        }
    });

    /// <summary>Glued to the inside of a lid: a sun, a palm tree, a whale.</summary>
    private static void Postcards(Clay c)
    {
        foreach (var (i, x, z, turn) in new[] { (0, -25f, 27f, -7f), (1, 6, 31, 5), (2, 30, 21, -4) })
            using (c.At(x, 0.4f, z, 0, 0, 180))
            using (c.At(0, 0, 0, turn, 0))
            {
                c.Block(Linen, default, new(25, 1.2f, 17), 0.4f);
                c.Block(Linen.Of(i == 1 ? new(244, 196, 120) : new(120, 180, 196)), new(0, -0.5f, 0), new(22, 1, 14), 0.3f);
                c.Ball(Linen.Of(Glass[i * 2]), new(i * 3 - 3, -1, i - 1), i == 2 ? new Vector3(7, 0.6f, 3.4f)
                    : new Vector3(4, 0.6f, 4));
            }
    }

    /// <summary>For a wall, with a white cross on green. Most of it is plasters.</summary>
    public static Fitted FirstAid { get; } = new(c =>
    {
        var white = Paint(236, 230, 216);
        c.Case(white, new(0, -24, 0), new(46, 46, 16), 2.6f, 4);
        c.Block(white, new(0, -25, 0), new(41, 2, 13), 0.6f);
        c.Jar(new(Glass[3], Grain.None, 1, 0, 0.9f), new(-13, -26, 1), 9, 11);
        c.Jar(new(Glass[4], Grain.None, 1, 0, 0.9f), new(-2, -26, 1), 8, 14, Brass);
        for (var i = 0; i < 3; i++)
            using (c.At(11, -30, 1 + i, 0, 0, i * 50))
                c.Rod(Linen.Of(new(226, 160, 120)), 1.6f, 1.6f, 0, new(-6, 0, 0), new(6, 0, 0));
        foreach (var (x, r) in new[] { (-12, 5f), (0, 6), (12, 4) })
            using (c.At(x, -3 - r, 1))
            {
                c.Ring(Linen, default, r * 0.64f, r * 0.4f);
                c.Rod(Linen, 0.8f, 0.8f, 0, new(r, 0, 1), new(r + 2, 4, 2));
            }
    }, (c, open) =>
    {
        using (c.At(22, -24, 9, 112 * open))
        {
            c.Block(Paint(236, 230, 216), new(-22, 0, 0), new(44, 44, 3.4f), 1.6f);
            c.FirstAidSign(new(-22, 0, 1.6f), 30);
            c.Ball(Brass, new(-41, 0, 3), 1.8f);
        }
    });

    /// <summary>An inn's bar. The last tap gives lemonade.</summary>
    public static Sculpture Bar { get; } = new(c =>
    {
        for (var i = 0; i < 11; i++)
            c.Block(Walnut.Lit(i * 7 % 4 * 0.05f), new(i * 17 - 85, -48, 0), new(16.6f, 90, 46), 2);
        c.Block(Walnut.Lit(-0.1f), new(0, -98, 4), new(202, 7, 62), 3.2f);
        c.Block(Brass, new(0, -91, 26), new(194, 4, 4), 1.4f);
        c.Block(Brass.Lit(-0.1f), new(-30, -111, 0), new(52, 6, 10), 2.4f);
        foreach (var (i, colour) in new[] { Berry, Teal, Butter }.Index())
        {
            c.Rod(Brass, 2, 2, 0, new(i * 17 - 47, -100, 0), new(i * 17 - 47, -112, 0));
            c.Bend(Brass, 1.4f, 1.2f, 0, new(i * 17 - 47, -111, 4), new(i * 17 - 47, -111, 11), new(i * 17 - 47, -106, 12));
            c.Rod(colour, 2.6f, 1.7f, 0, new(i * 17 - 47, -128, 3), new(i * 17 - 47, -115, 1));
        }
        foreach (var (i, x) in new[] { 36f, 50, 66 }.Index())
            using (c.At(x, -101, 8 - i * 3))
            {
                c.Turned(new(i == 1 ? new(240, 206, 110) : new(186, 214, 212), Grain.None, 1, 0, 1), "M0 0L4.4 0L5.2 -12L0 -12Z",
                    0.6f);
                if (i == 1)
                    c.Ball(Cream, new(0, -13, 0), new Vector3(5.6f, 2.6f, 5.6f));
            }
        c.Rod(Brass, 1.8f, 1.8f, 0, new(-90, -14, 31), new(90, -14, 31));
        foreach (var x in new[] { -84, 0, 84 })
            c.Rod(Brass, 1.4f, 1.4f, 0, new(x, -14, 31), new(x, -14, 21));
    });
}

file static class Colours
{
    public static readonly Material
        Walnut = Material.Walnut.Of(new(142, 88, 54)) with { Strength = 0.5f },
            Oak = Material.Oak.Of(new(186, 130, 78)) with { Strength = 0.5f }, Oxblood = Paint(134, 50, 52),
            Mint = Paint(140, 186, 164),
        Teal = Paint(44, 120, 124), Berry = Paint(178, 56, 84), Ink = Paint(62, 78, 126), Butter = Paint(228, 186, 96),
        Felt = new(new(70, 118, 84), Grain.Cloth), Linen = Material.Linen.Of(new(236, 224, 206));
}
