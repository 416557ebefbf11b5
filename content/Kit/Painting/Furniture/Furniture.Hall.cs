using System.Numerics;
using static BrindleCove.Content.Kit.Carpentry;
using static BrindleCove.Content.Kit.Colours;

namespace BrindleCove.Content.Kit;

/// <summary>Lamps, clocks, mirrors, barrels and crates, in their true sizes. Lamps shine by themselves.</summary>
public static partial class Furniture
{
    /// <summary>With fringes, like somebody's aunt.</summary>
    public static Sculpture FringeLamp { get; } = new(c =>
    {
        c.Turned(Brass, "M0 0L17 0L16 -3L5 -6L2 -12L0 -12Z", 0.6f);
        c.Rod(Brass, 1.5f, 1.5f, 0, new(0, -8, 0), new(0, -136, 0));
        c.Ball(Brass, new(0, -64, 0), 3.4f);
        c.Garment(Rose, 1.8f, 0, (new(0, -166, 0), 9, 9), (new(0, -160, 0), 12, 12), (new(0, -146, 0), 22, 22),
            (new(0, -130, 0), 29, 29));
        for (var i = 0; i < 36; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 36);
            c.Rod(Mustard, 0.9f, 1.1f, 0, new(sin * 28.6f, -130, cos * 28.6f), new(sin * 29, -121 - i % 2 * 1.4f, cos * 29));
        }
        c.Ball(Brass, new(0, -169, 0), 2.6f);
        c.Rod(Brass, 0.5f, 0.5f, 0, new(9, -132, 14), new(9, -112, 14));
        c.Ball(Teal, new(9, -110, 14), 2);
    });

    /// <summary>A raspberry shade that hangs low over a table.</summary>
    public static Sculpture RaspberryLamp { get; } = Raspberry(shines: 0);

    /// <summary>Its light comes through the berries.</summary>
    public static Sculpture RaspberryLampAtNight { get; } = Raspberry(shines: 0.4f);

    private static Sculpture Raspberry(float shines) => new(c =>
    {
        c.Ball(Bulb, new(0, -5, 0), 5.4f);
        for (var row = 0; row < 5; row++)
            for (var i = 0; i < 16; i++)
            {
                var (sin, cos) = MathF.SinCos((i + row % 2 * 0.5f) * MathF.Tau / 16);
                var r = 25 - row * row * 1.2f;
                c.Ball(Rose.Lit(row * 0.03f) with { Grain = Grain.None, Gloss = 0.4f, Glow = shines }, new(sin * r, -6 - row * 6.4f, cos * r),
                    5.4f, join: row + i == 0 ? 0 : 0.4f);
            }
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            c.Bend(Teal, 2.4f, 1, 0, new(0, -38, 0), new(sin * 8, -39, cos * 8), new(sin * 15, -34, cos * 15));
        }
        c.Bend(Dark, 0.9f, 0.9f, 0, new(0, -38, 0), new(0.6f, -64, 0), new(0, -96, 0));
    });

    /// <summary>A cook had to see something, and a ladle was at hand.</summary>
    public static Sculpture LadleLamp { get; } = new(c =>
    {
        c.Ball(Bulb, new(0, -6, 0), new Vector3(5.4f, 6.4f, 5.4f));
        c.Turned(Steel.Lit(0.1f), "M15 -5L16.4 -5C16 -16 9 -21 0 -21.6L0 -20C8 -19.6 14.4 -15 15 -5Z", 0.5f);
        c.Bend(Steel.Lit(0.1f), 1.7f, 1.3f, 0, new(15, -7, 0), new(21, -24, 0), new(20, -54, 0), new(14, -62, 0), new(9, -57, 0));
        c.Bend(Dark, 0.9f, 0.9f, 0, new(0, -20, 0), new(-1, -44, 0), new(0, -90, 0));
        c.Rod(Red, 2.6f, 2.2f, 0, new(0, -20, 0), new(0, -26, 0));
    });

    /// <summary>Enamel, on a long cable. The ground is its bulb.</summary>
    public static Sculpture HangingLamp { get; } = new(c =>
    {
        c.Ball(Bulb, new(0, -6, 0), new Vector3(6, 6.4f, 6));
        c.Turned(Teal, "M21 -6L22.4 -6C21 -16 10 -20 5 -23L4 -29L0 -29L0 -26C8 -18 19 -14 21 -6Z", 0.7f);
        c.Turned(Cream, "M20.4 -5L23.8 -5L23.8 -7L20.4 -7Z", 0.4f);
        c.Rod(Brass, 3, 2, 0, new(0, -28, 0), new(0, -34, 0));
        c.Bend(Dark, 0.9f, 0.9f, 0, new(0, -33, 0), new(0.6f, -60, 0), new(0, -90, 0));
    });

    /// <summary>It bows to whatever lies on the desk.</summary>
    public static Sculpture JointedLamp { get; } = new(c =>
    {
        c.Turned(Red, "M0 0L11 0L10 -3L3 -5L0 -5Z", 0.7f);
        c.Rod(Steel, 1.1f, 1.1f, 0, new(0, -4, 0), new(-13, -26, 0));
        c.Rod(Steel, 1.1f, 1.1f, 0, new(-13, -26, 0), new(7, -47, 0));
        foreach (var (x, y) in new[] { (0f, -5f), (-13, -26), (7, -47) })
            c.Ball(Brass, new(x, y, 0), 2.1f);
        using (c.At(7, -47, 0, 0, 14, 0))
            using (c.At(0, 0, 0, 0, 0, -42))
            {
                c.Turned(Red, "M0 -4L4 -4L5 3L12 14L10.8 14L4 5L0 4Z", 0.6f);
                c.Ball(Bulb, new(0, 10, 0), 5);
            }
        c.Rod(Steel.Lit(0.2f), 0.6f, 0.6f, 0, new(-3, -8, 1.6f), new(-11, -21, 1.6f));
    });

    /// <summary>For a cellar, a ship or a night in the forest.</summary>
    public static Sculpture StormLantern { get; } = new(c =>
    {
        c.Turned(Red, "M0 0L9 0L9.6 -5L5 -8L0 -8Z", 0.7f);
        c.Turned(new(new(255, 206, 120), Grain.None, 1, 0, 1), "M0 -8L5 -8C9 -12 9 -17 5 -23L0 -23Z", 0.4f);
        c.Turned(Red, "M0 -22L6 -22L7 -25L4 -27L3.4 -31L5 -32L0 -34Z", 0.6f);
        foreach (var side in new[] { -1, 1 })
            c.Bend(Red.Lit(-0.1f), 0.9f, 0.9f, 0, new(side * 8, -4, 0), new(side * 11, -12, 0), new(side * 10, -22, 0),
                new(side * 4, -27, 0));
        c.Bend(Steel, 0.6f, 0.6f, 0, new(-9, -24, 0), new(-8, -38, 0), new(0, -43, 0), new(8, -38, 0), new(9, -24, 0));
    });

    /// <summary>A grandfather of a clock, with a moustache of hands. A mouse lives behind its pendulum.</summary>
    public static Fitted LongClock { get; } = new(c =>
    {
        c.Block(Walnut.Lit(0.06f), new(0, -17, 0), new(56, 34, 34), 2.6f);
        c.Case(Walnut, new(0, -82, 0), new(42, 104, 26), 3.4f);
        c.Block(Walnut.Lit(0.08f), new(0, -153, 1), new(56, 46, 32), 3);
        c.Cut(Walnut.Lit(0.14f),
            "M-31 -174L31 -174C30 -182 22 -180 18 -188C10 -200 -10 -200 -18 -188C-22 -180 -30 -182 -31 -174Z", 36, 1.2f);
        c.Gauge(Brass, Cream, new(0, -153, 17), 19);
        c.Bend(Dark, 1.2f, 0.6f, 0, new(0, -153, 20), new(-6, -150, 20), new(-11, -154, 20));
        c.Bend(Dark, 1.2f, 0.6f, 0, new(0, -153, 20), new(6, -150, 20), new(12, -154, 20));
        c.Rod(Brass, 0.9f, 0.9f, 0, new(2, -128, 4), new(7, -74, 4));
        c.Ball(Brass, new(7.6f, -70, 4), new Vector3(8, 8, 2));
        c.Ball(Steel, new(-8, -37, 5), new Vector3(7, 6, 6));
        foreach (var x in new[] { -12, -5 })
            c.Ball(Rose, new(x, -43, 7), new Vector3(3, 3, 1));
        c.Ball(Dark, new(-10, -38, 10.6f), 0.9f);
        c.Ball(Dark, new(-6, -38, 10.6f), 0.9f);
        c.Ball(Rose, new(-8, -35.6f, 11), 1);
    }, (c, open) => c.Door(Walnut.Lit(0.12f), new(-19, -32, 13), -1, 38, 98, open));

    /// <summary>Of a station. It's always right, and looks it.</summary>
    public static Sculpture StationClock { get; } = new(c =>
    {
        c.Dial(new(0, -24, 0), 24, Ink with { Grain = Grain.None }, 0.15f, 0.98f);
        foreach (var side in new[] { -1, 1 })
            c.Rod(Brass, 1.4f, 1.4f, 0, new(side * 10, -45, -1), new(side * 10, -66, -1));
        c.Block(Ink, new(0, -67, -1), new(34, 5, 10), 2);
    });

    /// <summary>It tips, and makes everybody thin.</summary>
    public static Sculpture TallMirror { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(Walnut, 2.3f, 1.9f, 0, new(side * 35, -6, 0), new(side * 35, -112, 0));
            c.Ball(Brass, new(side * 35, -116, 0), 3.3f);
            c.Bend(Walnut, 2.6f, 2.2f, 0, new(side * 35, -5, -22), new(side * 35, -10, 0), new(side * 35, -3, 22));
            c.Ball(Brass, new(side * 32, -84, 1), 2.4f);
        }
        c.Rod(Walnut, 1.6f, 1.6f, 0, new(-35, -14, 0), new(35, -14, 0));
        using (c.At(0, -84, 0, 0, -7))
        {
            c.Cut(Walnut.Lit(0.12f), "M-29 62C-32 20 -32 -30 -24 -54C-14 -74 14 -74 24 -54C32 -30 32 20 29 62Z", 4, 1.6f);
            c.Cut(Mirror, "M-23 56C-26 20 -26 -28 -19 -50C-10 -66 10 -66 19 -50C26 -28 26 20 23 56Z", 5.4f, 0.6f);
            foreach (var (x, y, high, thick) in new[] { (-19f, 16f, 62f, 4.6f), (-14, 32, 74, 2), (-6, 48, 50, 3.4f) })
                c.Rod(Mirror.Lit(0.24f), thick, thick, 0, new(x, y, 3.2f - thick), new(x + high * 0.42f, y - high, 3.2f - thick));
        }
        c.Striped(Rose, Mustard, 3.2f, new(-27, -100, 5), new(-31, -112, 4), new(-36, -120, 1), new(-41, -112, 3),
            new(-41, -102, 4), new(-40, -92, 4), new(-41, -82, 5), new(-40, -72, 5));
    });

    /// <summary>A sun for a wall.</summary>
    public static Sculpture SunMirror { get; } = new(c =>
    {
        for (var i = 0; i < 16; i++)
            using (c.At(0, -30, 0, 0, 0, i * 22.5f))
                c.Rod(Brass, 2.6f, 0.8f, 0, new(0, -16, 0), new(0, i % 2 == 0 ? -29 : -24, 0));
        c.Ring(Brass.Lit(0.1f), new(0, -30, 1), 17, 2.4f);
        using (c.At(0, -30, 1, 0, 90))
            c.Turned(Mirror, "M0 1L16 1L16 -1L0 -1Z", 0.3f);
        c.Rod(Mirror.Lit(0.5f), 1, 1, 0, new(-8, -28, 2.4f), new(0, -38, 2.4f));
    });

    /// <summary>It keeps its bird in, except on the hour.</summary>
    public static Fitted CuckooClock { get; } = new(c =>
    {
        c.Block(Teal with { Grain = Grain.Wood, Gloss = 0 }, new(0, -26, 0), new(30, 32, 16), 2);
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 11, -48, 1, 0, 0, side * 38))
                c.Block(Red with { Gloss = 0, Grain = Grain.Wood }, default, new(32, 3.6f, 24), 1.4f);
        c.Cut(Teal with { Grain = Grain.Wood, Gloss = 0 }, "M-14 -41L14 -41L0 -54Z", 14, 0.8f);
        c.Dial(new(0, -22, 9), 9.4f, Brass, 0.33f, 0);
        foreach (var (x, y) in new[] { (-7f, 26f), (7, 16) })
        {
            c.Rod(Brass, 0.4f, 0.4f, 0, new(x, -10, 2), new(x, y, 2));
            c.Ball(Walnut, new(x, y, 2), new Vector3(2.6f, 6, 2.6f));
        }
        c.Ball(Dark, new(0, -42, 7), new Vector3(5, 5, 1));
    }, (c, open) =>
    {
        using (c.At(-5, -42, 9, -114 * open))
            c.Block(Mustard with { Grain = Grain.Wood }, new(5, 0, 0), new(10, 10.6f, 1.6f), 0.7f);
        if (open <= 0)
            return;
        c.Rod(Steel, 0.6f, 0.6f, 0, new(0, -40, 6), new(0, -40, 17));
        c.Ball(Mustard, new(0, -42, 18), new Vector3(3.4f, 3.4f, 4.4f));
        c.Ball(Mustard, new(0, -46, 20.6f), 2.7f, join: 1);
        c.Rod(Red, 1, 0.3f, 0, new(0, -45.6f, 23), new(0, -45, 26));
        foreach (var side in new[] { -1, 1 })
            c.Ball(Dark, new(side * 1.5f, -46.8f, 22.6f), 0.6f);
    });

    /// <summary>It leaks a little; a cork helps a little.</summary>
    public static Sculpture Barrel { get; } = new(c =>
    {
        c.Turned(Oak, "M0 0L23 0C33 -24 33 -52 23 -76L0 -76Z", 0.7f);
        c.Turned(Oak, "M0 -72L20.6 -72L20.6 -90L0 -90Z", 0.5f, cut: true);
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
            c.Bend(Oak.Lit(-0.5f), 0.5f, 0.5f, 0, [.. new[] { (-1f, 23.6f), (-20, 29.5f), (-38, 31), (-56, 29.5f), (-75, 23.6f) }
                .Select(at => new Vector3(sin * at.Item2, at.Item1, cos * at.Item2))]);
        }
        for (var i = -1; i < 2; i++)
            c.Block(Oak.Lit(-0.4f), new(i * 10, -71.6f, 0), new(0.8f, 1, 36 - i * i * 6), 0.2f);
        foreach (var (y, r) in new[] { (-9f, 27.6f), (-24, 31.4f), (-53, 31.4f), (-68, 27.6f) })
            using (c.At(0, y, 0))
                c.Turned(Steel.Lit(-0.1f), $"M0 0L{r} 0L{r + 0.4f} 4L0 4Z", 0.5f);
        using (c.At(0, -18, 31, 0, 90))
            c.Turned(Brass, "M0 0L3 0L2 -7L0 -7Z", 0.5f);
        c.Rod(Brass, 1.2f, 1.2f, 0, new(0, -24, 36), new(0, -13, 36));
        c.Rod(Mustard, 2.2f, 2.6f, 0, new(10, -42, 28), new(11, -42.6f, 34));
    });

    /// <summary>Small, on a cradle, with a mug that waits.</summary>
    public static Sculpture Keg { get; } = new(c =>
    {
        foreach (var x in new[] { -13, 13 })
        {
            c.Rod(Walnut, 2.2f, 2.2f, 0, new(x - 13, -2, 17), new(x + 11, -20, -15));
            c.Rod(Walnut, 2.2f, 2.2f, 0, new(x + 13, -2, 17), new(x - 11, -20, -15));
        }
        c.Block(Walnut, new(0, -14, 0), new(48, 4, 34), 1.4f);
        using (c.At(0, -34, 0, 0, 90))
        {
            c.Turned(Oak, "M0 21L15 21C21 8 21 -8 15 -21L0 -21Z", 0.7f);
            c.Turned(Oak, "M0 -19L13 -19L13 -30L0 -30Z", 0.4f, cut: true);
            foreach (var (y, r) in new[] { (-17f, 17f), (-8, 19.4f), (6, 19.4f), (16, 17) })
                using (c.At(0, y, 0))
                    c.Turned(Brass.Lit(-0.1f), $"M0 0L{r} 0L{r} 3L0 3Z", 0.5f);
        }
        c.Rod(Brass, 1.7f, 1.7f, 0, new(0, -26, 18), new(0, -26, 28), new(0, -21, 29));
        c.Rod(Red, 1.5f, 1.5f, 0, new(0, -27, 26), new(0, -34, 26));
        using (c.At(0, 0, 32))
        {
            c.Turned(Teal, "M0 0L5 0L5.4 -12L4.4 -12L4 -1.4L0 -1.4Z", 0.5f);
            c.Bend(Teal, 0.9f, 0.9f, 0.5f, new(5, -10, 0), new(9, -6, 0), new(5, -2, 0));
        }
    });

    /// <summary>Blue, from a ship: apples against scurvy.</summary>
    public static Fitted LidBarrel { get; } = new(c =>
    {
        c.Turned(Ink, "M0 0L23 0L25 -6L23 -9L23 -34L25 -37L23 -40L23 -64L25 -70L0 -70Z", 1);
        c.Turned(Ink.Lit(-0.4f), "M0 -8L21 -8L21 -78L0 -78Z", 0.6f, cut: true);
        for (var i = 0; i < 7; i++)
            c.Ball(Red.Of(i % 2 == 0 ? new(206, 74, 58) : new(226, 176, 82)),
                new(MathF.Sin(i * 2.4f) * 12, -62, MathF.Cos(i * 2.4f) * 12), 7);
    }, (c, open) =>
    {
        using (c.At(open * 31, -71 + open * 43, open * 21, 0, open * 78, open * 8))
        {
            c.Turned(Ink.Lit(0.14f), "M0 1L27 1L27 -4L22 -6L0 -6Z", 0.9f);
            c.Bend(Brass, 1.4f, 1.4f, 0, new(-8, -5, 0), new(-7, -10, 0), new(7, -10, 0), new(8, -5, 0));
        }
    });

    /// <summary>"This way up", says an arrow. It lies.</summary>
    public static Fitted Crate { get; } = new(c =>
    {
        c.Block(Oak, new(0, -28, 0), new(74, 56, 52), 1.6f);
        c.Block(Oak.Lit(-0.35f), new(0, -33, 0), new(67, 56, 45), 0.8f, cut: true);
        for (var i = 0; i < 3; i++)
            c.Block(Oak.Lit(i * 0.05f), new(0, -10 - i * 18, 26), new(73, 16.6f, 2.6f), 1);
        foreach (var x in new[] { -32, 32 })
        {
            c.Block(Oak.Lit(0.16f), new(x, -28, 27.6f), new(9, 56, 3), 1.1f);
            foreach (var y in new[] { -50, -30, -8 })
                c.Ball(Steel, new(x, y, 29), new Vector3(1.2f, 1.2f, 0.7f));
        }
        using (c.At(0, -28, 27.6f, 0, 0, 180))
            c.Cut(Red with { Gloss = 0 }, "M0 -14L11 -1L4.4 -1L4.4 13L-4.4 13L-4.4 -1L-11 -1Z", 1.2f, 0.4f);
        for (var i = 0; i < 34; i++)
            c.Bend(Mustard, 0.9f, 0.7f, 0, new(i * 37 % 58 - 30, -45, i * 23 % 38 - 20),
                new(i * 37 % 58 - 28 + i % 3 * 3, -51 - i % 4, i * 23 % 38 - 18),
                new(i * 37 % 58 - 22, -47 - i % 3 * 2, i * 23 % 38 - 13));
    }, (c, open) =>
    {
        using (c.At(open * 47, -58 + open * 19, open * 4, 0, 0, open * 80))
        {
            for (var i = 0; i < 3; i++)
                c.Block(Oak.Lit(0.1f + i % 2 * 0.08f), new(i % 2, 0, i * 18 - 18), new(78, 3, 17), 1.1f);
            foreach (var x in new[] { -27, 27 })
                c.Block(Oak.Lit(0.22f), new(x, -2.4f, 0), new(8, 3, 52), 1.1f);
        }
    });

    /// <summary>Twelve bottles, eleven of them full.</summary>
    public static Sculpture BottleCrate { get; } = new(c =>
    {
        var paint = Red with { Grain = Grain.Wood, Gloss = 0, Strength = 0.3f };
        c.Block(paint, new(0, -14, 0), new(56, 28, 42), 1.4f);
        c.Block(paint, new(0, -20, 0), new(51, 30, 37), 0.6f, cut: true);
        foreach (var side in new[] { -1, 1 })
            c.Ball(Dark, new(side * 13, -19, 21), new Vector3(7, 2.6f, 0.8f));
        for (var i = 0; i < 12; i++)
        {
            using var _ = c.At(i % 4 * 12.6f - 19, -3, i / 4 * 12 - 12);
            c.Turned(new(i == 9 ? new(200, 222, 216) : new(70, 146, 100), Grain.None, 1, 0, 1),
                "M0 0L5 0L5 -18L2 -26L2 -33L0 -33Z", 0.5f);
            if (i != 9)
                c.Turned(Mustard with { Grain = Grain.None }, "M0 -32L2.4 -32L2.4 -35L0 -35Z", 0.3f);
        }
    });

    /// <summary>From far away, with tin corners and a leaf.</summary>
    public static Sculpture TeaChest { get; } = new(c =>
    {
        c.Block(Mustard with { Grain = Grain.Wood, Strength = 0.4f }, new(0, -25, 0), new(50, 50, 44), 1.6f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Steel.Lit(0.1f), new(side * 24, -25, 21), new(4, 51, 4), 1);
            c.Block(Steel.Lit(0.1f), new(0, -25 + side * 24, 21), new(51, 4, 4), 1);
        }
        using (c.At(0, -25, 22, 0, 0, 30))
            c.Cut(Teal with { Gloss = 0 }, "M0 -14C11 -6 10 8 0 14C-10 8 -11 -6 0 -14Z", 1.6f, 0.5f);
        using (c.At(0, -25, 23, 0, 0, 30))
            c.Rod(Cream, 0.7f, 0.7f, 0, new(0, -9, 0), new(0, 17, 0));
    });

    /// <summary>A boot for umbrellas: who lost it was large.</summary>
    public static Sculpture UmbrellaBoot { get; } = new(c =>
    {
        using (c.At(0, 0, 0, 24, 0, 0, 1.5f))
            c.Put(Finds.Boot);
        foreach (var (x, z, turn, cloth) in new[] { (-9f, 4f, -9f, Rose), (-5, -3, 7, Mustard),
            (-8, 8, -2, Teal with { Grain = Grain.Cloth, Gloss = 0 }) })
            using (c.At(x, -22, z, 0, 0, turn))
            {
                c.Garment(cloth, 0.8f, 0, (new(0, -52, 0), 1.8f, 1.8f), (new(0, -44, 0), 3.8f, 3.8f), (new(0, -10, 0), 2, 2));
                c.Bend(Oak, 1.1f, 1.2f, 0, new(0, -50, 0), new(0, -66, 0), new(4, -71, 0), new(9, -68, 0), new(9, -63, 0));
            }
    });

    /// <summary>A milk churn in its second career, with a butterfly net among the umbrellas.</summary>
    public static Sculpture UmbrellaChurn { get; } = new(c =>
    {
        c.Turned(Ink with { Grain = Grain.None, Gloss = 0.5f },
            "M0 0L15 0L16 -4L15 -34C15 -41 9 -42 9 -47L12 -52L10.4 -52L7 -46L0 -46Z", 0.7f);
        foreach (var side in new[] { -1, 1 })
            c.Bend(Steel, 1.3f, 1.3f, 0, new(side * 14, -36, 0), new(side * 20, -37, 0), new(side * 20, -28, 0),
                new(side * 15, -26, 0));
        foreach (var (x, turn, cloth) in new[] { (-3f, -11f, Rose), (3, 9, Mustard) })
            using (c.At(x, -36, 2, 0, 0, turn))
            {
                c.Garment(cloth, 0.8f, 0, (new(0, -50, 0), 1.8f, 1.8f), (new(0, -42, 0), 3.8f, 3.8f), (new(0, -8, 0), 2, 2));
                c.Bend(Oak, 1.1f, 1.2f, 0, new(0, -48, 0), new(0, -62, 0), new(4, -67, 0), new(9, -64, 0), new(9, -59, 0));
            }
        using (c.At(0, -36, -4, 0, 0, -2))
        {
            c.Rod(Oak, 1, 1, 0, new(0, 0, 0), new(0, -84, 0));
            c.Ring(Brass, new(0, -97, 0), 13, 0.9f);
            c.Garment(Cream with { Grain = Grain.Cloth }, 0.6f, 0, (new(0, -110, -2), 3, 2), (new(0, -104, -3), 10, 3),
                (new(0, -94, -3), 12, 3), (new(0, -85, -2), 5, 2));
        }
    });
}

file static class Colours
{
    public static readonly Material
        Oak = Material.Oak.Of(new(188, 132, 80)) with { Strength = 0.5f },
            Walnut = Material.Walnut.Of(new(134, 80, 52)) with { Strength = 0.5f },
            Rose = new(new(222, 92, 116), Grain.Cloth, 1.2f, 0.6f), Mustard = new(new(228, 176, 82), Grain.Cloth, 1.2f, 0.6f),
        Teal = new(new(52, 132, 132), Grain.None, 1, 0, 0.5f), Red = new(new(196, 66, 56), Grain.None, 1, 0, 0.5f),
        Ink = new(new(66, 84, 132), Grain.Wood, 1, 0.25f), Plaster = new(new(216, 204, 186), Grain.None),
        Leaf = new(new(96, 140, 92), Grain.None), Bulb = new(new(255, 236, 180), Grain.None, 1, 0, 0.6f) { Glow = 0.7f },
        Mirror = new(new(150, 190, 206), Grain.None, 1, 0, 0.3f);
}
