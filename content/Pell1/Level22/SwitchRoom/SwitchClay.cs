using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>What stands in the switch room: an organ on which the whole fort is played, and the supper of whoever plays it.</summary>
internal static class SwitchClay
{
    public static readonly Material
        Enamel = Glaze(new(62, 142, 112)), Ivory = Glaze(new(226, 212, 178)), Tube = Material.Copper.Of(new(232, 158, 104)), Grey = Glaze(new(126, 138, 150)),
        Ink = new(new(44, 50, 56), Grain.None), Pilot = new(new(120, 246, 150), Grain.None) { Glow = 0.7f }, Wood = new(new(172, 116, 72), Grain.Wood, 1, 0.8f),
        Check = Cloth(new(206, 72, 62)), Linen = Cloth(new(236, 224, 198));

    private static readonly Material Shine = new(new(255, 214, 160), Grain.None) { Glow = 0.12f };

    /// <summary>Copper tubes for cables, as high as the vault lets them, and two manuals of levers. 380 wide, 300 high.</summary>
    public static Sculpture Organ { get; } = new(c =>
    {
        c.Block(Enamel.Lit(-0.3f), new(0, -98, -4), new(376, 196, 12), 3);
        for (var i = -12; i <= 12; i++)
        {
            var (x, high) = (i * 14.6f, 230 + (i is > -4 and < 4 ? 92 : 66) * MathF.Pow(MathF.Abs(MathF.Cos(i * MathF.PI / 8)), 1.3f));
            Material tube = Tube.Lit((i * 7 + 84) % 3 * 0.05f - 0.05f);
            c.Rod(tube, 6.2f, 6.2f, 0, new(x, -206, 6), new(x, 7 - high, 6));
            c.Rod(Shine, 0.9f, 0.9f, 0, new(x + 2.6f, -226, 11.2f), new(x + 2.6f, 30 - high, 11.2f));        // the lamp runs down on it
            c.Turned(x, -206, tube.Lit(0.1f), "M0 8L2.6 8L6.6 -1L0 -1Z");
            c.Block(Ink, new(x, -216, 11.6f), new(6.6f, 4.6f, 2), 0.8f);
            c.Turned(x, -high, Ivory, "M0 1.4L7 1.4L7 -2.4L0 -2.4Z");
            c.Block(Ink, new(x, 16 - high, 11.8f), new(4.4f, 13, 1.6f), 0.5f);         // where its voice comes out
        }
        c.Block(Enamel.Lit(0.12f), new(0, -197, 6), new(388, 10, 34), 3);
        c.Block(Enamel.Lit(0.06f), new(0, -242, 15), new(360, 5, 3), 1);
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(Enamel, new(side * 186, -100, 8), new(16, 200, 30), 3);
            c.Ball(Tube, new(side * 186, -208, 8), 9);
            Manual(c, side);
        }
    });

    private static void Turned(this Clay c, float x, float y, Material m, string outline)
    {
        using (c.At(x, y, 6))
            c.Turned(m, outline, 0.5f);
    }

    /// <summary>A desk with two rows of levers; a small green lamp says what each of them has done.</summary>
    private static void Manual(Clay c, int side)
    {
        using var desk = c.At(side * 114, 0, 30);
        c.Block(Enamel.Lit(-0.1f), new(0, -36, 0), new(122, 72, 40), 3);
        for (var i = 0; i < 3; i++)
            c.Block(Enamel.Lit(0.1f), new(i * 38 - 38, -36, 20), new(33, 54, 2.4f), 2);
        for (var row = 0; row < 2; row++)
        {
            var (y, z) = (-77f - row * 9, 12f - row * 17);
            c.Block(row == 0 ? Ivory : Ivory.Lit(-0.12f), new(0, y + 4, z), new(122, 9, 18), 1.6f);
            for (var i = 0; i < 8; i++)
            {
                var (x, isUp) = (i * 14.4f - 50.4f, (i * 5 + row * 3 + side) % 4 != 0);
                c.Block(Ink, new(x, y - 0.6f, z), new(4, 1, 13), 0.4f);
                c.Rod(Steel, 1.2f, 1.2f, 0, new(x, y, z), new(x, y - 13, z + (isUp ? -4 : 8)));
                c.Ball(i == 5 && row == 1 ? Glaze(Red) : row == 0 ? Ivory.Lit(0.1f) : Tube, new(x, y - 14, z + (isUp ? -4.4f : 8.6f)), 3.2f);
                c.Ball(isUp ? Pilot : Glaze(new(60, 96, 74)), new(x, y + 4, z + 9.2f), 1.5f);
            }
        }
    }

    /// <summary>Six glass fuses in a row, and a sign below each. 92 wide, 84 high; its middle is its place.</summary>
    public static Sculpture FuseCabinet { get; } = new(c =>
    {
        c.Block(Ivory, default, new(92, 84, 14), 3);
        c.Block(Enamel.Lit(-0.45f), new(0, -8, 5), new(80, 54, 10), 1.4f, cut: true);
        c.Block(Enamel.Lit(-0.4f), new(0, -8, 0.6f), new(80, 54, 1), 0.4f);
        foreach (var (i, sign) in FuseBoard.Signs.Index())
            using (c.At(i * 13 - 32.5f, 13, 3.6f, scale: 2.2f))
            {
                c.Put(SwitchFinds.FuseOf(FuseBoard.Colours[(i + 2) % 6]));
                c.Sign(Ink, sign, new(0, 5, 1.8f), 4.2f, 0.4f);
            }
        c.Bolts(Tube, new(0, 0, 7), 84, 76, 1.5f);
    });

    /// <summary>Grey, and all cables end in it. A paper seal with a noodle says that nobody has been here since supper. 92 wide, 150 high.</summary>
    public static Sculpture Junction { get; } = new(c =>
    {
        foreach (var (i, colour) in new[] { new SKColor(226, 78, 66), new(84, 146, 222), new(242, 198, 76), new(112, 186, 92) }.Index())
            c.Bend(Glaze(colour), 3, 3, 0, new(i * 17 - 25.5f, -148, 6), new(i * 17 - 25.5f, -160, 12), new(i * 19 - 28.5f, -178, 8), new(i * 22 - 33, -196, 2));
        c.Block(Grey.Lit(-0.14f), new(0, -74, 0), new(92, 150, 34), 5);
        c.Block(Grey.Lit(0.06f), new(0, -74, 17), new(82, 138, 4), 4);
        c.Bolts(Steel, new(0, -74, 19), 70, 126, 2.2f);
        using (c.At(0, -106, 19.4f))
            c.Cut(Glaze(new(246, 196, 66)), "M4 -22L-13 4L-2 4L-5 22L13 -5L2 -5L7 -22Z", 2, 0.6f);
        c.Block(Steel, new(0, -72, 20), new(34, 5, 4), 1.6f);
    });

    /// <summary>Of paper, across the edge of a lid. Somebody ate while he was sealing.</summary>
    public static void Seal(Clay c, Vector3 at, float size = 1)
    {
        using var there = c.At(at.X, at.Y, at.Z, 0, 0, -5, size);
        c.Block(Paper.Lit(0.1f), default, new(58, 15, 0.9f), 0.4f);
        c.Ball(Glaze(new(206, 62, 58)), new(0, 0, 0.6f), new Vector3(7, 7, 1.6f));
        c.Sign(Ivory, "bowl-of-rice", new(0, 0, 2), 8, 0.5f);
        c.Bend(Glaze(new(250, 222, 140)), 0.8f, 0.8f, 0, new(11, 4, 0.8f), new(16, 1, 1.2f), new(18, -4, 1), new(14, -5, 1.4f), new(15, 0, 1.8f), new(22, 2, 1.2f), new(27, -2, 1), new(31, 4, 1), new(30, 11, 1));
    }

    /// <summary>Five of them behind glass, in the order in which somebody has put them down. 96 wide, 76 high; its middle is its place.</summary>
    public static Sculpture TimerCase { get; } = new(c =>
    {
        c.Block(Wood, default, new(96, 76, 24), 2.4f);
        c.Block(Wood.Lit(-0.5f), new(0, 0, 6), new(86, 66, 20), 1, cut: true);
        c.Block(Enamel.Lit(-0.2f), new(0, 0, -3.4f), new(86, 66, 1), 0.4f);
        c.Block(Wood.Lit(0.1f), new(0, 1, 4), new(86, 2.4f, 16), 0.6f);
        foreach (var (i, timer) in KitchenTimer.All.Index())
            using (c.At(i < 3 ? i * 28 - 28 : i * 30 - 105, i < 3 ? 0 : 33, 5, scale: 1.36f))
                c.Put(timer.Look);
        c.Block(Material.Glass with { Clear = 0.93f }, new(0, 0, 12), new(87, 67, 0.8f), 0.3f);
    });

    /// <summary>A torch that has nothing to eat. 62 wide, 50 high; the place is the middle of its board.</summary>
    public static Sculpture Charger { get; } = new(c =>
    {
        c.Block(Enamel.Lit(-0.1f), new(0, -24, -8), new(60, 46, 6), 2);
        c.Block(Wood.Lit(0.06f), new(0, 1.5f, 4), new(64, 3, 28), 0.8f);
        c.Block(Ivory, new(-17, -12, 0), new(20, 22, 14), 2);
        c.Ball(Glaze(new(90, 60, 58)), new(-17, -18, 7), 1.8f);
        c.Bend(Ink, 0.9f, 0.9f, 0, new(-17, -2, 4), new(-6, -1, 8), new(2, -2, 8));
    });

    /// <summary>With scorched cuffs, on a hook. Its pocket is sewn up, and bulges. 62 wide, 150 high; the place is its hook.</summary>
    public static Sculpture Apron { get; } = new(c =>
    {
        c.Block(Wood, new(0, 0, 0), new(30, 10, 3), 1.4f);
        c.Bend(Tube, 1.5f, 1.5f, 0, new(0, 0, 1), new(0, 4, 7), new(0, -1, 9));
        c.Bend(Check, 1.3f, 1.3f, 0, new(-11, 34, 6), new(-3, 4, 7), new(3, 4, 7), new(11, 34, 6));
        c.Garment(Linen, 2.6f, 0, (new(0, 32, 5), 13, 3), (new(0, 58, 5), 16, 4), (new(0, 68, 5), 27, 6), (new(0, 138, 5), 31, 8));
        c.Bend(Check, 1.6f, 1.6f, 0, new(-27, 70, 8), new(0, 71, 12), new(27, 70, 8));
        c.Bend(Check, 1.4f, 1.4f, 0, new(-32, 135, 10), new(0, 137, 16), new(32, 135, 10));
        Pocket(c, new(0, 96, 12.4f), 1);
        c.Blush(Linen, new(118, 138, 44, 200), new(12, 50, 9), 6);
        c.Blush(Linen, new(118, 138, 44, 200), new(-24, 126, 8), 6);
    });

    /// <summary>Something crackles in it.</summary>
    public static void Pocket(Clay c, Vector3 at, float size)
    {
        using var there = c.At(at.X, at.Y, at.Z, scale: size);
        c.Block(Check, default, new(32, 27, 3), 2);
        c.Ball(Check, new(0, 2, 1), new Vector3(13, 10.6f, 4.4f), join: 3);
        c.Stitches(Ivory, 9, new(-14, -11.4f, 2.4f), new(14, -11.4f, 2.4f), 0.6f);
    }

    /// <summary>Below a tea towel, so that nobody sees what it is. 64 wide, 62 high.</summary>
    public static Sculpture Safe { get; } = new(c =>
    {
        c.Feet(Ink, 60, 46, 4);
        c.Block(Enamel.Lit(0.06f), new(0, -33, 0), new(64, 56, 48), 5);
        c.Block(Enamel.Lit(0.2f), new(0, -30, 23.4f), new(54, 44, 4), 4);
        for (var i = 0; i < 4; i++)
        {
            c.Block(Ivory, new(i * 11.4f - 17, -24, 26), new(9.4f, 15, 2), 1);
            c.Rod(Ink, 0.9f, 0.8f, 0, new(i * 11.4f - 18.6f + i, -22, 27), new(i * 11.4f - 18.6f + i, -29, 27));
            c.Ball(Ink, new(i * 11.4f - 17, -21, 27), new Vector3(2.7f, 2.2f, 0.7f));
        }
        c.Rod(Tube, 1.7f, 1.7f, 0, new(-9, -13, 28), new(9, -13, 28));
        TeaTowel(c, 72, 56, 26, new(0, -62, 0));
    });

    /// <summary>Checked, over the edge of a thing: its upper side, and what hangs down before it.</summary>
    public static void TeaTowel(Clay c, float wide, float deep, float hangs, Vector3 at)
    {
        using var there = c.At(at.X, at.Y, at.Z, 4);
        c.Block(Linen, new(0, 0, 0), new(wide, 2.2f, deep), 1);
        const int folds = 15;
        for (var i = 0; i < folds; i++)
        {
            var (x, drop) = ((i - folds / 2) * wide / folds, hangs + i * 5 % 4);
            c.Rod(Linen.Lit(i % 2 * 0.04f), wide / folds * 0.62f, wide / folds * 0.7f, i == 0 ? 0 : 1.6f, new(x, 2, deep / 2 - 1), new(x, drop, deep / 2 + i % 2 * 0.7f));
        }
        for (var i = 0; i < 3; i++)
        {
            var x = (i - 1) * wide / 3.4f;
            c.Block(Check, new(x, -0.4f, 0), new(4.4f, 2.4f, deep + 0.4f), 0.6f);
            c.Block(Check, new(x, hangs / 2 + 2, deep / 2 + 2.4f), new(4.4f, hangs - 2, 2.6f), 0.8f);
        }
        c.Block(Check, new(0, hangs - 5, deep / 2 + 2.8f), new(wide - 3, 3.4f, 2.4f), 0.8f);
        c.Block(Check, new(0, -0.5f, deep / 4), new(wide, 2.4f, 4), 0.6f);
    }

    /// <summary>A drum of cable is a fine table. The resistor on it was meant for something else.</summary>
    public static Sculpture Supper { get; } = new(c =>
    {
        foreach (var y in new[] { -4f, -50 })
            c.Turned(0, y, Wood.Lit(y < -20 ? 0.1f : -0.08f), "M0 3L43 3L43 -3L0 -3Z");
        for (var i = 0; i < 6; i++)
            c.Hoop(i == 3 ? Glaze(Red) : Tube.Lit(i % 2 * 0.08f), -12 - i * 6.2f, 30, 3.4f, z: 6);
        using (c.At(-8, -53, 6))
        {
            for (var i = 0; i < 4; i++)
                c.Hoop(new(new(255, 122, 60), Grain.None) { Glow = 0.5f }, -2, 3 + i * 3.4f, 1);
            using (c.At(0, -3, 0, scale: 1.5f))
                c.Put(Finds.Pot);
            c.Bend(Ink, 1, 1, 0, new(12, -1, 0), new(24, -1, 8), new(36, 2, 10), new(40, 26, 6), new(44, 52, 4));
        }
        using (c.At(26, -53, 16, 30, scale: 1.2f))
            c.Put(Finds.Mug);
        using (c.At(24, -53, -14, -30, scale: 1.2f))
            c.Put(Finds.Loaf);
    });

    /// <summary>A hole in the floor with a rim of steel, and what lies in it is dark. 96 wide, 46 deep.</summary>
    public static Sculpture Duct { get; } = new(c =>
    {
        c.Block(Steel.Lit(-0.05f), new(0, -0.6f, 0), new(100, 2.4f, 50), 1);
        c.Block(new(new(16, 22, 26), Grain.None) { IsMatt = true }, new(0, -1.4f, 0), new(86, 2, 37), 0.6f);
        for (var i = 0; i < 3; i++)
            c.Bend(Glaze(i == 0 ? new(120, 44, 44) : i == 1 ? new(36, 70, 62) : new(120, 84, 44)), 1.6f, 1.6f, 0, new(-43, -2.4f, i * 9 - 12), new(-14, -2.4f, i * 7 - 9), new(12, -2.4f, i * 9 - 6), new(43, -2.4f, i * 8 - 9));
        using (c.At(66, -3, -2, 16))                      // its lid leans nowhere: it lies
        {
            c.Block(Steel.Lit(0.12f), default, new(34, 3, 48), 1);
            for (var i = 0; i < 5; i++)
                c.Block(Steel.Lit(-0.3f), new(0, -1.6f, i * 8 - 16), new(25, 1, 2.4f), 0.4f);
        }
    });

    /// <summary>Around the roller door, and what is seen behind it: a city of tins. 124 wide, 222 high.</summary>
    public static Sculpture DoorFrame { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
            c.Block(Ivory.Lit(-0.1f), new(side * 61, -108, 0), new(12, 216, 20), 2.4f);
        c.Block(Enamel.Lit(0.1f), new(0, -222, 2), new(136, 26, 30), 6);
        c.Block(new(new(64, 82, 122), Grain.None), new(0, -105, -8), new(112, 210, 3), 1);
        c.Ball(new(new(236, 242, 255), Grain.None) { Glow = 0.8f }, new(-4, -52, -6), new Vector3(15, 15, 2));
        foreach (var (i, (x, high)) in new[] { (-46f, 150f), (-30, 104), (24, 122), (40, 176), (10, 64) }.Index())
            for (var y = 0f; y < high; y += 15)
            {
                c.Block(new(new(196, 78, 66), Grain.None, 1, 0, 0.4f), new(x, -8 - y, -5 + i % 2 * 2), new(14, 10, 3), 1.4f);
                c.Block(Steel, new(x, -1.4f - y, -5 + i % 2 * 2), new(14, 3, 3), 0.6f);
            }
    });

    /// <summary>The door itself, of slats.</summary>
    public static Sculpture RollerDoor { get; } = new(c =>
    {
        for (var i = 0; i < 14; i++)
            c.Block(i % 7 == 3 ? Glaze(new(236, 184, 70)) : Enamel.Lit(i % 2 * 0.05f + 0.1f), new(0, -7.6f - i * 15, 3), new(110, 14.6f, 6), 2.6f);
        c.Block(Ink, new(0, -3, 6), new(110, 6, 6), 2);
        c.Bend(Tube, 1.5f, 1.5f, 0, new(-12, -12, 7), new(-11, -18, 10), new(11, -18, 10), new(12, -12, 7));
        c.Raise(Ivory.Lit(0.1f), "STORE", new(0, -118, 6.6f), 27, 1);
    });
}
