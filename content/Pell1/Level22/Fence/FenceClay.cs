using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>What stands before the sea fort: rust, wire, and somebody's careful bicycle.</summary>
internal static class FenceClay
{
    public static readonly Material
        Fort = new(new(92, 98, 146), Grain.Stone), Wire = Steel.Of(new(206, 186, 170)), Rust = new(new(186, 96, 58), Grain.Stone, 0.6f, 0.5f, 0.2f),
        Ground = new(new(142, 126, 136), Grain.Stone) { IsMatt = true }, Orange = Glaze(new(244, 142, 58)), Petrol = Glaze(new(48, 122, 140)), Box = Glaze(new(112, 130, 152)),
        Board = Glaze(new(230, 228, 220)), Sodium = new(new(255, 176, 84), Grain.None) { Glow = 1 }, Window = new(new(255, 200, 104), Grain.None) { Glow = 0.9f };

    /// <summary>A keep as round as a pot, with a lid and two handles. Its cooks are at work.</summary>
    public static Sculpture Keep { get; } = new(c =>
    {
        c.Turned(Fort, "M0 0L150 0L142 -330L150 -340L150 -362L0 -362Z", 4);
        for (var i = 0; i < 5; i++)
            c.Hoop(Fort.Lit(-0.16f), -60 - i * 60, 148 - i * 1.6f, 2.4f);
        c.Turned(Petrol.Lit(-0.1f), "M0 -362L156 -362L150 -376C120 -404 60 -424 0 -428Z", 3);
        c.Hoop(Window, -356, 151, 3.4f);             // it boils: light comes out below the lid
        c.Ball(Petrol.Lit(0.1f), new(0, -440, 0), new Vector3(17, 14, 17));
        for (var i = -3; i <= 3; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.36f);
            using (c.At(sin * 146, -316, cos * 146, i * 20.6f))
            {
                c.Ball(Window, default, new Vector3(9, 9, 4));
                c.Ring(Petrol, new(0, 0, 2), 10, 2.6f);
            }
        }
        foreach (var side in AnimalParts.Sides)
            c.Bend(Fort.Lit(0.06f), 12, 12, 0, new(side * 140, -318, 20), new(side * 184, -316, 20), new(side * 196, -282, 20), new(side * 180, -250, 20), new(side * 140, -248, 20));
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos((i % 3 - 1) * 0.62f);
            using (c.At(sin * 145, -110 - i / 3 * 78, cos * 145, (i % 3 - 1) * 36))
                c.Block(i is 1 or 4 or 6 ? Window : Fort.Lit(-0.5f), default, new(11, 34, 6), 3);
        }
    });

    /// <summary>The wall, with windows as narrow as letter boxes.</summary>
    public static void Wall(Clay c, float from, float to, float high)
    {
        for (var (x, i) = (from, 0); x < to; x += 120, i++)
        {
            c.Block(Fort.Lit(i * 5 % 4 * 0.03f - 0.05f), new(x + 60, -high / 2, 0), new(121, high, 50), 2);
            c.Block(Fort.Lit(0.04f), new(x + 30, -high - 14, 6), new(60, 32, 54), 3);
            c.Block(i % 3 != 2 ? Window : Fort.Lit(-0.5f), new(x + 62, -high * 0.66f, 25), new(9, 38, 4), 2);
            for (var stone = 0; stone < 3; stone++)
                c.Block(Fort.Lit(0.08f), new(x + 20 + (i * 37 + stone * 53) % 84, -24 - stone * high * 0.3f, 25), new(30, 14, 3), 2);
        }
    }

    /// <summary>Six metres of steel, a lamp, and a gull that has given up on the dark.</summary>
    public static Sculpture Mast { get; } = new(c =>
    {
        c.Turned(Rust, "M0 0L16 0L13 -18L0 -18Z", 1.4f);
        c.Rod(Rust.Lit(0.06f), 6, 4.4f, 0, new(0, -10, 0), new(0, -352, 0));
        c.Bend(Rust.Lit(0.06f), 4.4f, 3.4f, 0, new(0, -346, 0), new(0, -366, 6), new(0, -372, 34), new(0, -366, 60));
        for (var i = 0; i < 11; i++)
            c.Rod(Rust.Lit(0.14f), 1.3f, 1.3f, 0, new(i % 2 * 22 - 11, -60 - i * 26, 1), new(0, -60 - i * 26, 1));
        using (c.At(0, -352, 62, nod: 12))
        {
            c.Turned(Petrol, "M0 -24L8 -24L12 -14L34 2L34 7L0 7Z", 1.4f);
            c.Ball(Sodium, new(0, 8, 0), new Vector3(24, 13, 24));
        }
    });

    /// <summary>A pane of wire mesh, in diamonds.</summary>
    /// <param name="lines">Gets the two ends of each wire.</param>
    public static void Diamonds(SKRect pane, float wide, float high, Action<Vector2, Vector2> lines)
    {
        var slope = high / wide;
        foreach (var way in AnimalParts.Sides)
            for (var start = pane.Left - pane.Height / slope; start < pane.Right + pane.Height / slope; start += wide)
            {
                var (x1, x2) = (start, start + way * pane.Height / slope);
                var (t1, t2) = (0f, 1f);
                foreach (var edge in new[] { pane.Left, pane.Right })
                {
                    var t = (edge - x1) / (x2 - x1);
                    if (t is <= 0 or >= 1)
                        continue;
                    if (x1 < edge == (edge == pane.Left))
                        t1 = MathF.Max(t1, t);
                    else
                        t2 = MathF.Min(t2, t);
                }
                var isInside = (x1 + x2) / 2 > pane.Left - pane.Height && x1 + (x2 - x1) * (t1 + t2) / 2 is var middle && middle > pane.Left && middle < pane.Right;
                if (isInside && t2 - t1 > 0.04f)
                    lines(new(x1 + (x2 - x1) * t1, pane.Top + pane.Height * t1), new(x1 + (x2 - x1) * t2, pane.Top + pane.Height * t2));
            }
    }

    public static Sculpture Post { get; } = new(c =>
    {
        c.Rod(Rust, 5, 5, 0, new(0, 0, 0), new(0, -236, 0));
        c.Rod(Rust, 4, 3.4f, 0, new(0, -236, 0), new(0, -258, 22));
        c.Ball(Rust.Lit(0.1f), new(0, -237, 0), 6.4f);
    });

    /// <summary>A case with a light of its own, for what matters most.</summary>
    public static Sculpture NoticeCase { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
            c.Rod(Rust, 3.6f, 3.6f, 0, new(side * 46, 0, -4), new(side * 46, -200, -4));
        using (c.At(0, -156, 1))
            c.Put(NoticeBoard.Case);
    });

    /// <summary>Its front wheel isn't there: it is locked up, so that nobody steals the bicycle.</summary>
    public static Sculpture Bicycle { get; } = new(c =>
    {
        var paint = Glaze(new(232, 82, 74));
        using (c.At(-52, 0, 0))
            c.Put(FenceFinds.Wheel);
        c.Rod(paint, 2.3f, 2.3f, 0, new(-52, -34, 4), new(-6, -30, 0), new(32, -76, 0), new(-18, -76, 0), new(-52, -34, 4));
        c.Rod(paint, 2.3f, 2.3f, 0, new(-6, -30, 0), new(-23, -90, 0));
        c.Ball(Hide, new(-25, -93, 0), new Vector3(14, 4.6f, 8.4f));
        c.Rod(paint.Lit(0.1f), 2.3f, 2.1f, 0, new(28, -92, 0), new(42, -56, 0));
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(Steel.Lit(0.2f), 1.6f, 1.4f, 0, new(42, -57, 0), new(45, -52, side * 4.6f), new(54, -34, side * 4.6f));
            c.Bend(Steel.Lit(0.2f), 1.5f, 1.5f, 0, new(28, -93, 0), new(30, -99, side * 8), new(24, -100, side * 22), new(13, -97, side * 26));
            c.Rod(Dark, 2.2f, 2.2f, 0, new(17, -98, side * 25), new(9, -96, side * 27));
        }
        c.Ring(Brass, new(-6, -30, 4), 8, 1.3f);
        c.Rod(Steel, 1.2f, 1.2f, 0, new(-6, -30, 6), new(2, -16, 8));
        c.Block(Dark, new(3, -15, 12), new(10, 3, 7), 1);
        using (c.At(-58, -76, 0))
        {
            c.Rod(Steel, 1, 1, 0, new(-12, 3, 0), new(38, 3, 0));
            c.Turned(new(new(224, 168, 92), Grain.Cloth), "M0 2L13 2L16 -18L0 -18Z", 1.2f);
            c.Put(new(loaf =>
            {
                using (loaf.At(0, -14, 0, 20, 0, 62, 0.8f))
                    loaf.Put(Finds.Baguette);
            }));
        }
        c.Ball(new(new(255, 236, 176), Grain.None, 1, 0, 1) { Glow = 0.3f }, new(40, -82, 0), 6);
    });

    /// <summary>Four little wheels, and room for a large one.</summary>
    public static Sculpture WheelBox { get; } = new(c =>
    {
        c.Block(Box, new(0, -18, 0), new(84, 34, 40), 3);
        c.Block(Box.Lit(0.14f), new(0, -36, 0), new(88, 5, 44), 2);
        c.Block(Brass, new(0, -19, 20.6f), new(52, 16, 2), 1.4f);
        for (var i = 0; i < 4; i++)
            c.Block(White, new(i * 11.6f - 17.4f, -19, 22), new(8, 11, 2), 1.2f);
    });

    /// <summary>As it stands once the wheel is out.</summary>
    public static Sculpture WheelBoxLid { get; } = new(c =>
    {
        c.Block(Makings.Dark, new(0, -38.6f, 1), new(76, 1, 34), 0.4f);
        using var hinge = c.At(0, -38, -20, nod: -12);
        c.Block(Box.Lit(0.14f), new(0, -21, 0), new(88, 42, 4), 2);
        c.Block(Cloth(new(76, 84, 176)), new(0, -21, 2.2f), new(76, 32, 1.6f), 1);
        c.Heart(Glaze(new(236, 96, 84)), new(0, -20, 3.4f), 7);
    });

    /// <summary>Who fishes here has gone to see about the soup.</summary>
    public static Sculpture FishingStool { get; } = new(c =>
    {
        foreach (var z in new[] { -15f, 15 })
            foreach (var side in AnimalParts.Sides)
                c.Rod(Oak.Lit(0.1f), 1.8f, 1.8f, 0, new(side * 22, 0, z), new(side * -19, -42, z));
        c.Garment(Cloth(new(236, 148, 70)), 0, 0, (new(0, -43, 0), 23, 19), (new(0, -41, 0), 23, 19));
        using (c.At(9, -44, -2, 40, scale: 1.1f))
            c.Put(StoolNear.Bait);
        c.Bend(Oak.Lit(0.2f), 1.3f, 0.6f, 0, new(24, -2, 14), new(34, -44, 8), new(52, -96, 0), new(84, -128, -4));
        c.Bend(White, 0.35f, 0.35f, 0, new(84, -128, -4), new(88, -90, 0), new(89, -62, 0));
        c.Ball(Glaze(Red), new(89, -60, 0), new Vector3(3, 4, 3));
        using (c.At(-36, 0, 6, 30, scale: 1.2f))
            c.Put(Finds.Bucket);
    });

    /// <summary>Keel up. The cat has had the better idea.</summary>
    public static Sculpture RowingBoat { get; } = new(c =>
    {
        c.Put(Hull!);
        using (c.At(-16, -38, 0, 20, scale: 1.05f))
            c.Put(Critter.GreyCat.SittingAnd(14, asleep: true));
    });

    /// <summary>180 long, its bottom to the sky.</summary>
    public static Sculpture Hull { get; } = new(c =>
    {
        var paint = Glaze(new(64, 146, 160));
        c.Ball(paint, new(0, 0, 0), new Vector3(96, 38, 38));
        c.Block(paint, new(0, 30, 0), new(220, 60, 90), 0.5f, join: 0.4f, cut: true);
        c.Bend(White, 2.6f, 2.6f, 0, [.. Enumerable.Range(0, 13).Select(i => new Vector3(-95 + i * 15.8f, -1.8f, MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow((-95 + i * 15.8f) / 96, 2))) * 38))]);
        c.Bend(Oak, 2.4f, 2.4f, 0, new(-92, -10, 0), new(-60, -31, 0), new(0, -39, 0), new(60, -31, 0), new(92, -10, 0));
        foreach (var (i, letter) in "LADLE".Index())       // her name
        {
            var x = i * 12.6f - 25;
            var high = MathF.Sqrt(1 - x * x / 9216);
            using (c.At(x, -16.4f * high, 34.4f * high, x * 0.24f, -25))
                c.Raise(White, $"{letter}", default, 13, 1.2f);
        }
        foreach (var up in new[] { 0.16f, 0.8f })
            c.Bend(paint.Lit(-0.24f), 0.7f, 0.7f, 0, [.. Enumerable.Range(0, 11).Select(i =>
            {
                var x = -80 + i * 16f;
                var high = MathF.Sqrt(MathF.Max(0, 1 - x * x / 9216));
                return new Vector3(x, -38.2f * high * MathF.Sin(up), 38.2f * high * MathF.Cos(up));
            })]);
    });

    /// <summary>A pump for boats. Its handle isn't there.</summary>
    public static Sculpture Pump { get; } = new(c =>
    {
        c.Block(Ground.Lit(-0.1f), new(0, -6, 4), new(96, 14, 70), 2);
        c.Block(Orange, new(0, -84, 0), new(54, 146, 40), 8);
        c.Block(Board, new(0, -52, 2), new(56, 50, 41), 7);
        c.Gauge(Steel, White, new(0, -128, 21), 16);
        c.Rod(Glaze(Red), 1.1f, 0.8f, 0, new(0, -128, 25), new(-9, -120, 25));
        c.Ball(White with { Glow = 0.12f }, new(0, -174, 0), new Vector3(22, 18, 14));
        c.Sign(Glaze(new(226, 150, 24)), "drop", new(0, -174, 14), 22, 1);
        c.Turned(Steel, "M0 -154L14 -154L11 -160L0 -160Z", 0.6f);
        using (c.At(28, -104, 6, 90))
        {
            using (c.At(0, 0, 0, nod: 90))
                c.Turned(Steel, "M0 0L9 0L8 -6L0 -6Z", 0.7f);
            c.Block(Steel.Lit(0.2f), new(0, 0, 8), new(6, 6, 10), 0.7f);
        }
        using (c.At(-30, -64, 8))
        {
            c.Rod(Brass, 4, 4, 0, new(4, 0, 0), new(-9, 0, 0), new(-9, 8, 0));
            c.Hoop(Brass.Lit(0.1f), 8, 4, 1.2f, -9);
        }
        c.Block(Rust, new(0, -20, 30), new(44, 5, 20), 1);
        c.Sign(Petrol, "anchor", new(0, -52, 23), 30, 1);
    });

    /// <summary>A little house of stone for one iron door.</summary>
    public static Sculpture DoorHouse { get; } = new(c =>
    {
        c.Block(Fort.Lit(0.1f), new(-60, -130, 0), new(36, 260, 60), 3);
        c.Block(Fort.Lit(0.1f), new(64, -130, 0), new(46, 260, 60), 3);
        c.Block(Fort.Lit(0.16f), new(0, -246, 2), new(172, 36, 66), 4);
        c.Block(Fort.Lit(-0.6f), new(0, -112, -20), new(90, 226, 10), 1);
        using (c.At(0, -6, -14))        // somebody has left a lamp on
            c.Glimpse(88, 218, new(56, 112, 108), new(72, 90, 110), glow: 0.14f);
        c.Block(Ground.Lit(0.1f), new(0, -4, 16), new(104, 10, 50), 2);
        for (var i = 0; i < 4; i++)
        {
            c.Block(Fort.Lit(0.2f), new(-60 + i % 2 * 5, -34 - i * 54, 30), new(24, 22, 3), 2);
            c.Block(Fort.Lit(0.2f), new(60 - i % 2 * 5, -62 - i * 48, 30), new(30, 20, 3), 2);
        }
    });

    /// <summary>Rivets on this side, the handle on the other.</summary>
    public static Sculpture IronDoor { get; } = new(c =>
    {
        var iron = Glaze(new(92, 146, 128));
        c.Block(iron, new(0, -112, 0), new(86, 210, 8), 2);
        foreach (var y in new[] { -190f, -112, -34 })
            c.Block(iron.Lit(0.14f), new(0, y, 5), new(84, 14, 4), 1.4f);
        for (var i = 0; i < 12; i++)
            c.Ball(iron.Lit(0.34f), new(-34 + i % 4 * 22.6f, -190 + i / 4 * 78, 7), 2.6f);
        c.Ball(Dark, new(32, -134, 5), new Vector3(3.4f, 3.4f, 1.6f));
        c.Ball(Dark, new(32, -92, 5), new Vector3(2.2f, 2.2f, 1.6f));
    });

    /// <summary>Open: a green lamp, hoses, and the way round to everywhere.</summary>
    public static Sculpture OpenDoor { get; } = new(c =>
    {
        using (c.At(0, -6, -8.4f))
            c.Glimpse(88, 212, new(74, 150, 136), new(84, 104, 124));
        c.Bend(Glaze(Red), 3.4f, 3.4f, 0, new(20, -212, -6), new(24, -160, -5), new(18, -110, -5), new(22, -74, -5));
        c.Rod(Brass, 4.6f, 4.6f, 0, new(22, -76, -5), new(22.4f, -68, -5));
        c.Rod(Brass, 3.6f, 2.2f, 0, new(22.4f, -68, -5), new(23, -46, -5));
        using (c.At(-44, 0, 0, -74))
        using (c.At(44, 0, 0))
            c.Put(IronDoor);
    });

    public static Sculpture SoupBowl { get; } = new(c =>
    {
        c.Turned(White, "M0 0L5 0L10 -8L0 -8Z", 0.8f);
        c.Turned(Glaze(new(240, 140, 50)), "M0 -7L8.8 -7L9 -8.4L0 -8.4Z", 0.2f);
    });
}
