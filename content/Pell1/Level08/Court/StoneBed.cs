using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>
/// A white stone bed on wheels. A stone girl with plaits sleeps in it. Only the ribbon in her plait is cloth, and somebody must
/// bind it anew each year.
/// </summary>
internal static class StoneBed
{
    private static readonly Material White = new(new(202, 203, 196), Grain.Plaster, 1, 0.4f),
        Cool = new(new(176, 182, 184), Grain.Plaster, 1, 0.5f),
        Hair = new(new(188, 180, 170), Grain.Plaster, 1, 0.4f), Ribbon = Makings.Cloth(new(236, 184, 56));

    public static Sculpture Asleep { get; } = new Sculpture(c =>
    {
        foreach (var x in new[] { -56f, 56 })
            using (c.At(x, -9, 22, nod: 90))
            {
                c.Turned(Cool.Lit(-0.2f), "M0 -3L9 -3L9 3L0 3Z", 0.8f);
                c.Ball(Material.Iron, default, new Vector3(3.4f, 4, 3.4f));
            }
        // The head of the bed: a cloud, and the moon on it.
        using (c.At(54, -30, -22))
        {
            c.Cut(Cool, "M-32 0L-32 -34C-44 -42 -38 -62 -24 -60C-22 -82 8 -86 14 -68C30 -74 42 -50 32 -36L32 0Z", 7, 2.4f);
            using (c.At(-17, -50, 3.6f, roll: -14, scale: 0.6f))
                c.Cut(White.Lit(0.1f), "M4 -14C-12 -14 -17 8 -2 13C4 15 11 12 14 7C4 8 -5 0 4 -14Z", 3, 0.6f);
        }
        c.Block(White, new(0, -30, 0), new(166, 25, 56), 1.6f);
        for (var i = 0; i < 5; i++)
        {
            c.Block(Cool, new(i * 31.4f - 63, -30, 28), new(27, 17, 1), 0.5f);
            using (c.At(i * 31.4f - 63, -30, 28.4f))
                c.Cut(White.Lit(0.1f), Makings.Cog(5, 3, 7, 0.02f), 1.6f, 0.4f);
        }
        c.Block(Cool, new(-80, -43, 0), new(8, 34, 54), 3.4f);
        // A pillow with its corners.
        c.Block(Cool.Lit(0.12f), new(55, -47, 0), new(46, 13, 44), 5);
        foreach (var side in new[] { -1, 1 })
            c.Rod(Cool.Lit(0.12f), 4, 1, 3, new(55 + side * 19, -47, 18), new(55 + side * 27, -50, 25));
        // A thin blanket, flat as a child is, with two small knees and the toes below it.
        c.Block(White, new(-24, -45, 0), new(106, 10, 51), 4.6f);
        c.Ball(White, new(20, -48, 0), new Vector3(24, 9, 20), join: 7);
        c.Ball(White, new(-14, -47, 0), new Vector3(30, 8, 20), join: 7);
        c.Ball(White, new(-26, -51, 9), new Vector3(8, 8, 8), join: 7);
        c.Ball(White, new(-37, -53, -6), new Vector3(8, 8.6f, 8), join: 7);
        c.Ball(White, new(-68, -50, 1), new Vector3(5, 8, 11), join: 6);
        foreach (var (x, lean) in new[] { (-58f, 3f), (-40, -2), (-15, 3), (4, -3), (24, 2) })
            c.Bend(White, 1.1f, 1.8f, 4, new(x, -51, 16), new(x + lean, -49, 22), new(x - lean, -40.6f, 25.6f));
        // Its edge is turned down, and a bear sleeps with her.
        c.Bend(Cool.Lit(0.16f), 2.8f, 2.8f, 0, new(31, -41, 26), new(32, -52, 22), new(31, -57.4f, 8), new(30, -57.4f, -8));
        Girl(c);
        Bear(c);
        // Real blossoms have fallen on her.
        foreach (var (i, at) in new[] { new Vector3(-52, -51, 18), new(-4, -54, 18), new(-22, -46, 26), new(60, -79, 11) }.Index())
            c.Blossom(new(new SKColor(248, 206, 212).Lit(i % 2 * 0.05f), Grain.Paper, 1, 0.3f, 0.16f), Makings.Glaze(new(236, 184, 96)), at, 4.4f, 5, i * 7 - 10, -42);
        c.Ring(Material.Iron, new(-87, -28, 2), 5, 1.3f);
        foreach (var at in new[] { new Vector3(-60, -20, 28), new(34, -19, 28), new(76, -42, 24), new(-10, -42, 28) })
            c.Blush(White, new(112, 140, 84, 150), at, 13);
    }).Seen(0, 12);

    private static void Bear(Clay c)
    {
        using var there = c.At(16, -65, 17, turn: 10, roll: 10);
        c.Ball(Hair, new(0, 6, 0), new Vector3(5.4f, 6, 4.6f));
        c.Ball(Hair, new(0, -3.4f, 1), new Vector3(5.4f, 5, 4.8f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Hair.Lit(-0.06f), new(side * 4.2f, -7.4f, 0), 2.1f);
            c.Ball(new(new(96, 88, 88), Grain.None), new(side * 2, -4, 5.4f), 0.6f);
        }
        c.Ball(White.Lit(0.06f), new(0, -2, 5), new Vector3(2.3f, 1.8f, 1.6f));
        c.Ball(new(new(96, 88, 88), Grain.None), new(0, -2.8f, 6.6f), 0.8f);
    }

    /// <summary>She smiles in her sleep, between two plaits.</summary>
    private static void Girl(Clay c)
    {
        c.Ball(White.Lit(-0.04f), new(46, -52, 4), new Vector3(15, 9, 13));
        c.Ball(Hair, new(52, -68, 2), new Vector3(14.6f, 14.4f, 12.6f));
        c.Ball(White.Lit(0.06f), new(52, -64.6f, 8), new Vector3(11.4f, 11.4f, 9.6f));
        var face = c.Last;
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = 0; i < 4; i++)
                c.Bend(Hair.Lit(i % 2 * 0.1f - 0.04f), 1.8f, 1.5f, 0.5f, new(52 + side * 0.8f, -81 + i * 1.2f, 8 + i * 1.4f),
                    new(52 + side * (8 - i * 0.5f), -78 + i * 1.2f, 10 + i * 0.8f), new(52 + side * 13.4f, -67 + i, 6));
            Line(1.4f, (side * 6.4f, -1.4f), (side * 4.4f, 0.4f), (side * 2.2f, -1.2f));
            c.Blush(White.Lit(0.06f), new(226, 146, 134, 180), On(side * 6, 3.4f), 2.8f);
        }
        c.Ball(White.Lit(0.06f), On(0, 1.6f), 1.3f);
        Line(1.3f, (-4, 4), (0, 6.8f), (4, 4));
        // One arm lies round the bear.
        c.Bend(White.Lit(0.05f), 3.4f, 2.4f, 0, new(39, -53, 17), new(32, -55, 24), new(24, -56, 25.4f), new(18, -58, 24.4f));
        c.Ball(White.Lit(0.09f), new(15.6f, -58.8f, 24), new Vector3(3.2f, 2.7f, 2.2f), join: 1.4f);
        for (var i = -1; i <= 1; i++)
            c.Rod(White.Lit(0.09f), 1, 0.8f, 0.5f, new(14, -58.8f + i * 1.6f, 24), new(11, -59.4f + i * 1.8f, 22.6f));
        foreach (var (x, z, lean, drop, links) in new[] { (41f, 18f, -0.4f, 4.4f, 9), (64, 17, 1.7f, 2.6f, 7) })
            for (var i = 0; i < links; i++)
                foreach (var side in new[] { -1, 1 })
                    c.Ball(Hair.Lit(side * 0.05f),
                        new(x + i * lean + side * 2.1f, -57 + i * drop, z + MathF.Min(i, 4) * 2.6f), new Vector3(3.7f, 3, 3));

        Vector3 On(float x, float y) => c.Skin(new(52 + x, -64.6f + y, 8), Vector3.UnitZ, face);

        void Line(float thick, params (float X, float Y)[] places) =>
            c.Bend(new(new(96, 88, 88), Grain.None), thick / 2, thick / 2, 0, [.. places.Select(at => On(at.X, at.Y))]);

        // Only the ribbon is cloth.
        c.Bow(Ribbon, new(37.4f, -18, 31), 7);
        foreach (var side in new[] { -1, 1 })
            c.Bend(Ribbon, 1.2f, 1.1f, 0, new(37.4f, -18, 31), new(37.4f + side * 3, -12, 32), new(37.4f + side * 2, -7, 31.6f));
    }
}
