using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The hotel as one looks up at it from the square. One unit is a hand's breadth; its front is z = 0.</summary>
internal static class GrandHotel
{
    private static readonly Material White = new(new(200, 184, 158), Grain.Plaster, 1, 0.3f), Trim = White.Lit(0.06f),
        Roof = new(new(92, 122, 134), Grain.Metal, 1, 0.3f, 0.25f), Gold = HotelMaterials.Gold, Curtain = Cloth(new(196, 70, 70)),
        Pane = Glass(new(108, 146, 182)), Lamp = Glaze(new(232, 184, 110));

    public static Sculpture Front { get; } = new(c =>
    {
        c.Block(White, new(0, -32, -12), new(160, 64, 24), 0.6f);
        c.Block(White.Lit(0.03f), new(0, -33, -9), new(44, 68, 24), 0.8f);                      // the middle stands forward
        foreach (var side in new[] { -1, 1 })
            c.Block(White.Lit(0.03f), new(side * 70, -33, -10), new(22, 66, 24), 0.8f);
        c.Block(new(new(176, 156, 140), Grain.Stone), new(0, -1.6f, -9), new(162, 3.2f, 25), 0.5f);
        c.Block(Trim, new(0, -26, -10.6f), new(162, 1.6f, 25), 0.5f);
        c.Block(Trim, new(0, -65, -9), new(166, 2.4f, 28), 0.8f);
        for (var i = -26; i <= 26; i++)
            c.Block(Trim.Lit(-0.08f), new(i * 3, -62.8f, i is > -8 and < 8 ? 3.4f : 0.6f), new(1.3f, 1.6f, 2), 0.3f);
        c.Cut(Roof, "M-80 -66L-74 -77L74 -77L80 -66Z", 18, 0.8f);
        foreach (var x in new[] { -62f, -44, -30, 30, 44, 62 })                                 // six that look out of the roof
        {
            c.Block(Trim, new(x, -70.6f, 7), new(6.4f, 7, 8), 0.6f);
            c.Cut(Roof.Lit(-0.1f), $"M{x - 4.4f} -73.6L{x} -77.4L{x + 4.4f} -73.6Z", 24, 0.4f);
            c.Block(Pane, new(x, -70.2f, 11), new(3.8f, 4.8f, 0.8f), 0.3f);
        }
        Dome(c);
        foreach (var x in new[] { -70f, -53, -40, -28, 28, 40, 53, 70 })
        {
            var front = MathF.Abs(x) > 60 ? 2f : 0;
            Window(c, new(x, -37, front), 6.6f, 12, (int)MathF.Abs(x) % 3, x is -70 or -40 or 40 or 70);
            Window(c, new(x, -54, front), 5.8f, 9, ((int)MathF.Abs(x) + 1) % 3, x is -53 or 53);
            Arch(c, new(x, -12, front), MathF.Abs(x) < 60);
        }
        foreach (var x in new[] { -12f, 0, 12 })
            Window(c, new(x, -53, 3), 7, 11, x == 0 ? 1 : 0, x == 0);
        Entrance(c);
        foreach (var x in new[] { -33.5f, 33.5f, -47, 47 })
            Laurel(c, new(x, 0, 9), (int)x);
    });

    private static void Dome(Clay c)
    {
        using var top = c.At(0, -66, -4);
        c.Turned(Trim, "M0 0L19 0L19 -3L17 -4L0 -4Z", 0.6f);
        c.Turned(Roof.Lit(0.06f), "M0 -3.6L16.6 -3.6C16 -11 9 -15 0 -15.4Z", 0.5f);
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.4f - 1.6f);
            c.Bend(Gold, 0.5f, 0.4f, 0, new(sin * 17, -3.6f, cos * 17), new(sin * 14.4f, -10, cos * 14.4f), new(sin * 1, -15.4f, cos));
        }
        c.Rod(Gold, 0.7f, 0.4f, 0, new(0, -15, 0), new(0, -19, 0));
        c.Ball(Gold, new(0, -16.4f, 0), 1.3f);
    }

    /// <param name="way">0 has its curtains open, 1 has a lamp lit, 2 has one leaf open and a towel over the sill.</param>
    private static void Window(Clay c, Vector3 at, float wide, float high, int way, bool hasBalcony)
    {
        using var here = c.At(at.X, at.Y, at.Z);
        c.Block(Trim, new(0, 0, 0.2f), new(wide + 2.6f, high + 2.4f, 1.4f), 0.5f);
        c.Block(Trim.Lit(0.02f), new(0, -high / 2 - 2, 0.8f), new(wide + 4.4f, 1.2f, 2.6f), 0.4f);
        c.Block(way == 1 ? Lamp : way == 2 ? Pane.Lit(-0.5f) : Pane, new(0, 0, 0.7f), new(wide, high, 0.9f), 0.2f);
        foreach (var side in new[] { -1, 1 })
            c.Garment(Curtain, 0.3f, 0, (new(side * wide * 0.36f, -high / 2, 1.1f), wide * 0.16f, 0.4f),
                (new(side * wide * 0.42f, 0, 1.1f), wide * 0.07f, 0.4f), (new(side * wide * 0.38f, high / 2, 1.1f), wide * 0.13f, 0.5f));
        c.Rod(Trim, 0.3f, 0.3f, 0, new(0, -high / 2, 1.4f), new(0, high / 2, 1.4f));
        c.Rod(Trim, 0.3f, 0.3f, 0, new(-wide / 2, -high * 0.16f, 1.4f), new(wide / 2, -high * 0.16f, 1.4f));
        if (way == 2)
        {
            using (c.At(-wide / 2, 0, 1.4f, -62))
                c.Block(Trim, new(wide * 0.25f, 0, 0), new(wide * 0.5f, high, 0.6f), 0.2f);
            if (!hasBalcony)
                c.Block(Cloth(new(226, 190, 110)), new(0.6f, high / 2 + 1.6f, 1.9f), new(2.6f, 4, 0.5f), 0.2f);
        }
        if (!hasBalcony)
        {
            c.Block(Trim, new(0, high / 2 + 1.2f, 1), new(wide + 3.4f, 0.9f, 2.6f), 0.3f);
            return;
        }
        var (low, half) = (high / 2 + 1.4f, wide / 2 + 2.6f);
        c.Block(Trim.Lit(-0.04f), new(0, low, 3), new(half * 2 + 1.4f, 1.3f, 6.4f), 0.4f);
        for (var i = 0; i < 8; i++)
            c.Rod(Gold.Lit(-0.3f), 0.28f, 0.28f, 0, new(half * (i / 3.5f - 1), low, 5.6f), new(half * (i / 3.5f - 1), low - 4.4f, 5.6f));
        c.Rod(Gold, 0.45f, 0.45f, 0, new(-half, low - 4.5f, 1), new(-half, low - 4.5f, 5.6f), new(half, low - 4.5f, 5.6f), new(half, low - 4.5f, 1));
        for (var i = 0; i < 7; i++)
            c.Ball(i % 3 == 1 ? Glaze(new(226, 92, 96)) : Green, new(half * (i / 3.4f - 0.9f), low - 3.9f - i % 2 * 0.7f, 6.3f), 1.15f);
    }

    /// <summary>The ground floor dines.</summary>
    private static void Arch(Clay c, Vector3 at, bool isLit)
    {
        using var here = c.At(at.X, at.Y, at.Z);
        c.Cut(Trim, "M-4.8 8.6L-4.8 -5C-4.8 -11 4.8 -11 4.8 -5L4.8 8.6Z", 2, 0.5f);
        c.Cut(isLit ? Lamp.Lit(-0.1f) : Pane, "M-3.5 7.6L-3.5 -4.6C-3.5 -9 3.5 -9 3.5 -4.6L3.5 7.6Z", 2.8f, 0.2f);
        c.Rod(Trim, 0.3f, 0.3f, 0, new(0, 7.6f, 1.5f), new(0, -8, 1.5f));
        c.Rod(Trim, 0.3f, 0.3f, 0, new(-3.5f, -3, 1.5f), new(3.5f, -3, 1.5f));
        c.Block(Trim, new(0, 8.6f, 1), new(10.4f, 1, 3), 0.3f);
    }

    private static void Entrance(Clay c)
    {
        c.Block(new(new(92, 40, 50), Grain.Wood), new(0, -12.6f, 3), new(26, 25.2f, 1), 0.3f);
        c.Block(new(new(150, 84, 62), Grain.None), new(0, -11.4f, 3.5f), new(21.6f, 22.6f, 0.6f), 0.2f);
        c.Cut(Lamp, "M-9 -21L9 -21L9 -16C4 -10 -4 -10 -9 -16Z", 8, 0.3f);
        foreach (var side in new[] { -1, 1 })
        {
            using (c.At(side * 15, 0, 5))                                                       // columns
            {
                c.Turned(Trim, "M0 0L2.4 0L2.4 -2L1.6 -3L1.5 -22L2.4 -23.4L2.4 -25L0 -25Z", 0.4f);
                c.Ball(Lamp, new(side * 5, -17, 1), 1.4f);
                c.Rod(Gold, 0.4f, 0.4f, 0, new(side * 5, -15.6f, 1), new(side * 5, -13, -1));
            }
            c.Rod(Gold, 0.6f, 0.6f, 0, new(side * 21, 0, 17), new(side * 21, -25.4f, 17));
            c.Ball(Gold, new(side * 21, -26.6f, 17), 1.1f);
        }
        for (var i = 0; i < 11; i++)                                                            // the awning
        {
            var cloth = i % 2 == 0 ? Cloth(new(190, 48, 56)) : Cloth(new(206, 194, 178));
            using (c.At(i * 4 - 20, -29.4f, 10.4f, 0, 24))
            {
                c.Block(cloth, default, new(4.05f, 0.8f, 15.4f), 0.3f);
                c.Ball(cloth, new(0, 0.6f, 7.6f), new Vector3(2, 2.2f, 0.6f));
            }
        }
        c.Block(HotelMaterials.Plush, new(0, -38.4f, 3.8f), new(43, 7.4f, 1.6f), 0.8f);          // the sign; its letters are painted
        c.Block(Gold, new(0, -38.4f, 3.4f), new(45, 9, 1.4f), 1);
    }

    private static void Laurel(Clay c, Vector3 at, int number)
    {
        using var here = c.At(at.X, at.Y, at.Z);
        c.Turned(Glaze(new(178, 92, 70)), "M0 0L2.8 0L3.8 -6L4.2 -6L4.2 -7.2L0 -7.2Z", 0.3f);
        c.Rod(Walnut, 0.6f, 0.5f, 0, new(0, -7, 0), new(0, -12, 0));
        for (var i = 0; i < 44; i++)
        {
            var (up, around) = (1 - i / 21.5f, i * 2.4f + number);
            var wide = MathF.Sqrt(MathF.Max(0, 1 - up * up));
            c.Ball(new(new((byte)(76 + i % 4 * 12), (byte)(132 + i % 3 * 14), 80), Grain.Cloth),
                new(MathF.Sin(around) * wide * 4.4f, -15 - up * 4.6f, MathF.Cos(around) * wide * 4.4f), 1.6f);
        }
    }
}
