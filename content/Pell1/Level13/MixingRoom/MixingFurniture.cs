using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>What stands in the mixing room. The same pieces are in the room and in its close-ups.</summary>
internal static class MixingFurniture
{
    public static readonly Material
        Copper = new(new(214, 122, 82), Grain.Metal, 1, 0.35f, 0.9f), Teal = Glaze(new(46, 120, 126)),
        Enamel = Glaze(new(224, 226, 220)), Iron = Material.Iron.Of(new(88, 104, 124)), Wood = new(new(96, 132, 134), Grain.Wood, 1, 0.4f),
        WallPaint = new(new(44, 98, 110), Grain.Plaster, 1, 0.5f), FloorTile = new(new(104, 138, 148), Grain.Plaster, 1, 0.3f, 0.3f),
        Green = Glaze(new(76, 150, 66));

    private static readonly Material Wire = Steel.Of(new(196, 206, 214)), Red = Glaze(new(206, 48, 52));

    // ---- the still

    /// <summary>Where the still takes what is put into it, from its foot.</summary>
    public static readonly Vector3 Burner = new(0, -7, 26), Basket = new(-27, -66, 53), Hook = new(66, -52, 10);

    /// <summary>What goes up from the still, like a tree. What it bears hangs at its tips.</summary>
    public static Sculpture Tree { get; } = new(c =>
    {
        c.Bend(Copper, 10.6f, 6.4f, 0, new(0, -150, 0), new(-2, -168, 0), new(2, -196, 0));
        for (var i = 0; i < Fruits; i++)
        {
            var (way, up) = (Bough(i), -172 - i * 5f);
            c.Bend(Copper.Lit(i % 3 * 0.06f - 0.06f), 3.4f, 1.7f, 0, new(0, up + 22, 0), new(way.X * 0.32f, up - 10, way.Z * 0.4f), way, way + new Vector3(MathF.Sign(way.X) * 11, 0, 1), Tip(i));
        }
        for (var i = 0; i < 3; i++)
            c.Bend(Copper.Lit(-0.08f), 3, 2.6f, 0, new(i * 4 - 4, -182, 0), new(i * 9 - 9, -226, -4), new(i * 16 - 16, -262, -8), new(i * 15 - 15, -306, -8));
        c.Turned(Brass, "M0 -136L14.6 -136L14.6 -142L11 -145L0 -145Z", 0.8f);
        c.Hoop(Brass, -166, 10, 1.5f);
    });

    /// <summary>How many glass fruits the tree bears.</summary>
    public const int Fruits = 9;

    public static Sense SenseOf(int fruit) => Senses.All[fruit % 5];

    /// <summary>One of them, in its place.</summary>
    public static Sculpture Fruit(int number) => new(c =>
    {
        var (at, size) = (Tip(number), 6.4f + number % 3 * 1.4f);
        using var there = c.At(at.X, at.Y, at.Z);
        c.Turned(Brass, "M0 0L2.4 0L2.4 4L0 4Z");
        c.Ball(new(SenseOf(number).Colour().Lit(0.1f), Grain.None, 1, 0, 1) { Glow = 0.24f }, new(0, size + 2, 0), new Vector3(size, size * 1.1f, size));
        c.Ball(Enamel, new(-size * 0.36f, size * 0.8f + 1, size * 0.84f), size * 0.16f);
    });

    private static Vector3 Bough(int number) => new((number % 2 * 2 - 1) * (30 + number * 37 % 58), -216 - number * 23 % 52, number * 29 % 40 - 14);

    private static Vector3 Tip(int number) => Bough(number) + new Vector3((number % 2 * 2 - 1) * 13, 15, 2);

    private static void Turned(this Clay c, Vector3 at, Material m, string outline)
    {
        using (c.At(at.X, at.Y, at.Z))
            c.Turned(m, outline);
    }

    /// <summary>The still: a fat pot on three legs, with a burner below, a basket before it, and a coil of glass at its side.</summary>
    public static Sculpture Pot { get; } = new(c =>
    {
        c.Turned(Enamel.Lit(-0.06f), "M0 0L50 0L50 -6L0 -6Z", 1.4f);
        c.Hoop(Brass, -3, 50, 1);
        for (var i = 0; i < 3; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 3);
            c.Bend(Iron, 3.4f, 3, 0, new(sin * 30, -50, cos * 30), new(sin * 44, -30, cos * 44), new(sin * 40, -7, cos * 40));
        }
        c.Turned(Copper, "M0 -40L20 -40C48 -44 56 -66 50 -88C44 -108 24 -114 15 -124L13 -138L0 -138Z", 1);
        var belly = c.Last;
        foreach (var (y, out_, thick) in new[] { (-88f, 51, 1.7f), (-126f, 14.8f, 1.7f), (-137f, 13.4f, 1.8f) })
            c.Hoop(Brass, y, out_, thick);
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 26);
            c.Ball(Brass.Lit(0.1f), new(sin * 52.4f, -88, cos * 52.4f), 1.2f);
        }
        // Two gauges that never agreed, and a valve between them: it looks about.
        foreach (var side in new[] { -1, 1 })
        {
            var at = c.Skin(new(0, -96, 0), new(side * 0.4f, 0, 1), on: belly);
            using (c.At(at.X, at.Y, at.Z, side * 20, -26))
                c.Dial(new(0, 0, 1.6f), 8.4f, Brass, side < 0 ? 0.1f : 0.62f, side < 0 ? 0.84f : 0.3f);
        }
        using (c.At(0, -88, 51.6f))
        {
            c.Rod(Brass, 1.8f, 1.8f, 0, new(0, 0, -2), new(0, 0, 4));
            for (var i = 0; i < 5; i++)
                using (c.At(0, 0, 4.4f, roll: i * 72))
                    c.Rod(Red, 0.9f, 0.9f, 0, default, new(0, -5, 0));
            c.Ring(Red, new(0, 0, 4.4f), 5.4f, 1.1f);
        }
        c.Put(EmptyBurner);
        // The basket.
        using (c.At(Basket.X, Basket.Y, Basket.Z))
        {
            c.Hoop(Wire, 0, 10.6f, 0.7f);
            c.Hoop(Wire, 6, 9.8f, 0.4f);
            c.Hoop(Wire, 11, 7.4f, 0.4f);
            for (var i = 0; i < 14; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
                c.Bend(Wire, 0.36f, 0.36f, 0, new(sin * 10.6f, 0, cos * 10.6f), new(sin * 9.8f, 7, cos * 9.8f), new(sin * 5, 12.6f, cos * 5), new(0, 13.4f, 0));
            }
            c.Rod(Wire, 0.9f, 0.9f, 0, new(0, 0, -10.6f), new(2, -5, -14));
            using var sign = c.At(0, 6, 11.4f);
            c.Ball(Enamel, default, new Vector3(5.2f, 5.2f, 0.8f));
            c.Ring(Brass, default, 5.2f, 0.7f);
            c.Pod(new(0, 0, 0.8f), 3.6f);
        }
        // The coil, and a hook where it drips.
        c.Bend(Copper.Lit(-0.06f), 3.6f, 2.6f, 0, new(40, -100, 4), new(58, -108, 8), new(68, -100, 10), new(Hook.X, -92, 10));
        c.Put(Coil(new(new(206, 232, 236), Grain.None, 1, 0, 1) { Clear = 0.3f }, 1.7f));
        c.Bend(Brass, 1.6f, 1.3f, 0, new(46, -60, 8), new(60, -64, -2), new(76, -60, 4), new(Hook.X + 8, Hook.Y - 4, 10));
        c.Hoop(Brass, Hook.Y - 3, 3.4f, 0.8f, Hook.X, Hook.Z);
        c.Badge(Sense.Tongue, new(80, -57, 13), 5);
    });

    /// <summary>A spiral of glass from the neck of the still down to its hook.</summary>
    public static Sculpture Coil(Material m, float thick) => new(c =>
    {
        var way = Enumerable.Range(0, 49).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            return new Vector3(Hook.X + sin * 7.4f, -91 + i * 0.58f, Hook.Z + cos * 7.4f);
        });
        c.Rod(m, thick, thick, 0, [new(Hook.X, -93, 10), .. way, new(Hook.X, -60, 10), new(Hook.X, -57.4f, 10)]);
    });

    /// <summary>A lamp for spirit. It is dry.</summary>
    public static Sculpture EmptyBurner { get; } = new(c => SpiritLamp(c, null));

    public static Sculpture FullBurner { get; } = new(c => SpiritLamp(c, Glaze(new(138, 86, 200))));

    private static void SpiritLamp(Clay c, Material? spirit)
    {
        using var there = c.At(Burner.X, Burner.Y, Burner.Z);
        if (spirit is not null)
            c.Turned(spirit, "M0 -1.4L9.6 -1.4C11.6 -4 11 -9 8 -11L0 -11Z", 0.4f);
        c.Turned(LabGlass.Clear, "M0 0L11 0C14 -5 12.6 -12 5 -15L0 -15Z", 0.6f);
        c.Turned(Brass, "M0 -14L5.4 -14L4.4 -17.4L2.4 -17.4L2.4 -20L0 -20Z", 0.4f);
        c.Rod(Glaze(new(236, 230, 214)), 1.3f, 1.2f, 0, new(0, -19, 0), new(0.3f, -22.6f, 0));
    }

    /// <summary>It is drawn on whatever wants chillies.</summary>
    public static void Pod(this Clay c, Vector3 at, float size)
    {
        using var there = c.At(at.X, at.Y, at.Z, roll: 24, scale: size);
        c.Bend(Red, 0.34f, 0.08f, 0, new(0, -0.5f, 0), new(0.1f, 0.1f, 0), new(-0.3f, 0.9f, 0));
        c.Ball(Glaze(new(72, 142, 66)), new(0, -0.62f, 0), new Vector3(0.38f, 0.2f, 0.3f));
        c.Bend(Glaze(new(72, 142, 66)), 0.1f, 0.08f, 0, new(0, -0.7f, 0), new(0.2f, -1, 0));
    }

    // ---- the salt organ

    /// <summary>Four pipes of glass, each with its salt, and one spout for all. From its foot.</summary>
    public static Sculpture Organ { get; } = new(c =>
    {
        c.Block(Wood.Lit(-0.08f), new(0, -64, -6), new(112, 128, 16), 3);
        c.Cut(Wood.Lit(0.1f), "M-60 -122C-60 -146 -30 -138 0 -152C30 -138 60 -146 60 -122Z", 20, 2);
        c.Block(Wood.Lit(0.1f), new(0, -7, 0), new(122, 14, 32), 2.6f);
        foreach (var side in new[] { -1, 1 })
            c.Block(Wood.Lit(0.06f), new(side * 56, -64, 0), new(8, 118, 24), 2.4f);
        c.Block(Wood.Lit(-0.28f), new(0, -68, 2.4f), new(102, 104, 2), 1);
        using (c.At(0, -133, 10.6f))
            c.Ball(Brass, default, new Vector3(7, 7, 1.4f));
        c.Bend(Glaze(new(60, 44, 52)), 0.8f, 0.8f, 0, new(2, -137, 12), new(2, -131, 12), new(0, -129.4f, 12));      // a note, more or less
        c.Ball(Glaze(new(60, 44, 52)), new(-0.8f, -129.4f, 12), new Vector3(1.8f, 1.4f, 0.8f));
        foreach (var (i, salt) in Enum.GetValues<Salt>().Index())
        {
            var (x, top) = (i * 25.4f - 38.1f, new[] { -112f, -98, -104, -116 }[i]);
            using (c.At(x, 0, 9))
            {
                c.Turned(Crystals(salt), FormattableString.Invariant($"M0 -46L7.4 -46L7.4 {top + 12 + i * 3}L0 {top + 9 + i * 3}Z"), 0.6f);
                c.Turned(LabGlass.Clear with { Clear = 0.8f }, FormattableString.Invariant($"M0 -45L8.6 -45L8.6 {top}L0 {top}Z"), 0.8f);
                c.Turned(Brass, FormattableString.Invariant($"M0 {top + 2}L9.4 {top + 2}L9.4 {top - 1}L6 {top - 4}L0 {top - 6}Z"), 0.6f);
                c.Turned(Brass, "M0 -48L9.4 -48L9.4 -44L0 -44Z", 0.6f);
                c.Turned(Brass.Lit(-0.06f), "M0 -30L2.4 -30L7.6 -47L0 -47Z", 0.5f);
                c.Rod(Enamel, 0.7f, 0.5f, 0, new(-6, -52, 6.4f), new(-6, top + 8, 6.4f));
            }
            c.Bend(Brass.Lit(-0.06f), 2.4f, 2.4f, 0, new(x, -31, 9), new(x * 0.92f, -25, 11), new(x * 0.4f, -21, 12), new(0, -19.6f, 12));
            using (c.At(x, -35.6f, 17))
            {
                c.Ball(Enamel, default, new Vector3(6.6f, 6.6f, 1));
                c.Ring(Brass, default, 6.6f, 0.9f);
                c.Leaf(salt, new(0, 0, 1), 5);
            }
        }
        c.Turned(new(0, 0, 14), Brass, "M0 -9L3 -9L4.6 -18L6 -24L0 -24Z");
        c.Turned(new(0, 0, 22), Brass.Lit(0.1f), "M0 1L11 1L11 -1.2L0 -1.2Z");
    });

    /// <summary>The end of a pipe, with its leaf.</summary>
    public static Sculpture ShortPipe(Salt salt) => new(c =>
    {
        c.Turned(Crystals(salt), "M0 -2L6.4 -2L6.4 -18L0 -19Z", 0.5f);
        c.Turned(LabGlass.Clear with { Clear = 0.8f }, "M0 -1L7.4 -1L7.4 -23L0 -23Z", 0.6f);
        c.Turned(Brass, "M0 0L8.2 0L8.2 -3L0 -3Z", 0.5f);
        c.Turned(Brass, "M0 -21L8.2 -21L8.2 -24L0 -24Z", 0.5f);
        c.Ball(Enamel, new(0, -6.4f, 8), new Vector3(5.6f, 5.6f, 1));
        c.Ring(Brass, new(0, -6.4f, 8), 5.6f, 0.8f);
        c.Leaf(salt, new(0, -6.4f, 9), 4.2f);
    });

    private static Material Crystals(Salt salt) => new(salt.Colour(), Grain.Stone, 0.6f, 1);

    /// <summary>Lavender, lemon, mint or pine.</summary>
    public static void Leaf(this Clay c, Salt salt, Vector3 at, float size)
    {
        using var there = c.At(at.X, at.Y, at.Z, scale: size);
        var (green, own) = (Glaze(new(64, 128, 70)), Glaze(salt.Colour()));
        switch (salt)
        {
            case Salt.Lavender:
                c.Rod(green, 0.07f, 0.07f, 0, new(0, 0.9f, 0), new(0, -0.7f, 0));
                for (var i = 0; i < 9; i++)
                    c.Ball(own.Lit(-0.1f), new(i == 8 ? 0 : i % 2 * 0.36f - 0.18f, 0.2f - i / 2 * 0.26f, 0.08f), new Vector3(0.18f, 0.17f, 0.14f));
                break;
            case Salt.Lemon:
                c.Ball(own, new(0, 0.12f, 0), new Vector3(0.76f, 0.56f, 0.2f));
                c.Ball(own, new(0.74f, 0.12f, 0), new Vector3(0.18f, 0.15f, 0.12f), join: 0.1f);
                c.Ball(green, new(-0.3f, -0.6f, 0.04f), new Vector3(0.44f, 0.17f, 0.1f));
                break;
            case Salt.Mint:
                foreach (var (x, y, turn) in new[] { (-0.3f, 0.2f, -58f), (0.3f, 0.2f, 58), (0, -0.1f, 0) })
                    using (c.At(x * 0.3f, 0.5f, x == 0 ? 0.1f : 0, roll: turn))
                    {
                        c.Ball(own.Lit(-0.2f), new(0, -0.58f, 0), new Vector3(0.34f, 0.58f, 0.1f));
                        c.Rod(green, 0.05f, 0.03f, 0, new(0, 0, 0.1f), new(0, -1, 0.1f));
                    }
                break;
            default:
                for (var i = 0; i < 3; i++)
                    c.Cut(own.Lit(0.04f * i), FormattableString.Invariant($"M0 {-1 + i * 0.36f}L{0.42f + i * 0.16f} {-0.16f + i * 0.4f}L{-0.42f - i * 0.16f} {-0.16f + i * 0.4f}Z"), 0.16f + i * 0.05f, 0.04f);
                c.Rod(Cork.Lit(-0.3f), 0.1f, 0.1f, 0, new(0, 0.6f, 0), new(0, 0.94f, 0));
                break;
        }
    }

    // ---- the bench, and what stands on it

    /// <summary>The top of the bench in a close-up, with its brass edge.</summary>
    public static void BenchTop(this Set set, float y) => set.Shape(c =>
    {
        c.Block(Enamel.Lit(-0.1f), new(0, y + 2, -4), new(150, 4, 54), 0.8f);
        c.Block(Brass, new(0, y + 2, 23.6f), new(150, 1.8f, 1.4f), 0.4f);
        c.Block(Wood, new(0, y + 20, 16), new(150, 32, 10), 0.6f);
    });

    /// <summary>White tiles on teal doors. It is as long as the room.</summary>
    public static Sculpture Bench { get; } = new(c =>
    {
        const int doors = 9;
        c.Block(Wood.Lit(-0.2f), new(0, -42, 0), new(440, 80, 50), 2);
        c.Block(Enamel.Lit(-0.05f), new(0, -87, 0), new(452, 6, 58), 1.6f);
        c.Block(Brass.Lit(-0.1f), new(0, -83.4f, 28.6f), new(452, 1.6f, 1.6f), 0.5f);
        for (var i = 0; i < doors; i++)
        {
            var x = (i - (doors - 1) / 2f) * 48.6f;
            c.Block(Wood.Lit(i % 3 * 0.03f), new(x, -42, 25.6f), new(45, 68, 2.6f), 1.4f);
            c.Block(Wood.Lit(-0.14f), new(x, -42, 27), new(35, 56, 1.2f), 0.8f);
            c.Ball(Brass, new(x + (i % 2 * 2 - 1) * 18, -46, 29), 2);
        }
    });

    /// <summary>Glass rods, kept as others keep flowers.</summary>
    public static Sculpture RodVase(int rods) => new(c =>
    {
        for (var i = 0; i < rods; i++)
            using (c.At(i * 2.3f % 5 - 2.4f, -4, i * 3.1f % 4 - 2, i * 67, 0, i * 47 % 44 - 22))
            {
                c.Rod(new(new(196, 226, 232), Grain.None, 1, 0, 1) { Clear = 0.3f }, 0.55f, 0.55f, 0, default, new(0, -27 - i % 3 * 2, 0));
                c.Ball(Glaze(new[] { new SKColor(246, 200, 80), new(106, 176, 214), new(150, 126, 200), new(120, 196, 150) }[i % 4]), new(0, -28 - i % 3 * 2, 0), 1.9f);
            }
        c.Turned(Teal.Lit(0.1f), "M0 0L5 0C9 -4 9.4 -11 6 -15C5 -17 5.6 -18 7 -19L0 -19Z", 0.5f);
        c.Turned(Teal.Lit(-0.3f), "M0 -14L4.4 -14C4.4 -16.6 5 -17.6 6 -20L0 -20Z", 0.2f, cut: true);
        for (var i = 0; i < 7; i++)
            c.Ball(Enamel, c.Skin(new(0, -8, 0), new(MathF.Sin(i * 0.5f - 1.5f), i % 2 * 0.2f, MathF.Cos(i * 0.5f - 1.5f))), 0.8f);
    });

    /// <summary>A brass plate over a tea light.</summary>
    public static Sculpture Warmer { get; } = new(c =>
    {
        c.Turned(Iron, "M0 0L13 0L12 -2.4L0 -2.4Z", 0.6f);
        for (var i = 0; i < 3; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 3);
            c.Bend(Iron.Lit(0.06f), 1, 0.9f, 0, new(sin * 11, -2, cos * 11), new(sin * 13.6f, -8, cos * 13.6f), new(sin * 10.4f, -14.6f, cos * 10.4f));
        }
        c.Turned(Brass, "M0 -14L13 -14L14.4 -16.6L13 -16.2L0 -15.6Z", 0.4f);
        c.Put(TeaLight);
    });

    public static Sculpture TeaLight { get; } = new(c =>
    {
        c.Turned(LabThings.Silver, "M0 -2.4L4.6 -2.4L4.6 -5.4L0 -5.4Z", 0.3f);
        c.Turned(Glaze(new(238, 230, 210)), "M0 -3L4.1 -3L4.1 -5.8L0 -5.6Z", 0.3f);
        c.Rod(Dark, 0.24f, 0.2f, 0, new(0, -5.4f, 0), new(0.2f, -7, 0));
    });

    public static Sculpture Flame(float size = 1) => new(c =>
    {
        using var there = c.At(0, 0, 0, scale: size);
        c.Turned(new(new(255, 158, 60), Grain.None) { Glow = 1 }, "M0 0C2 -0.6 2 -3 0 -7Z", 0.3f);
        c.Turned(new(new(255, 236, 170), Grain.None) { Glow = 1 }, "M0 0.2C1.3 -0.4 1.2 -2 0 -4Z", 0.2f);
    });

    /// <summary>Where the popcorn stand takes what it needs, from its foot.</summary>
    public static readonly Vector3 Ring = new(0, -47, 2), Dish = new(0, -36, 3), CrankAxle = new(27, -44, 4);

    /// <summary>A red frame with stripes, and a ring in it that lacks its glass. It runs on one drop.</summary>
    public static Sculpture PopcornStand { get; } = new(c =>
    {
        var cream = Glaze(new(238, 226, 204));
        c.Block(Red, new(0, -12, 0), new(50, 18, 32), 2.4f);
        c.Block(cream, new(0, -12, 15.4f), new(40, 11, 1.8f), 1);
        c.Block(Red.Lit(0.06f), new(0, -22, 0), new(56, 3.4f, 37), 1.2f);
        for (var i = 0; i < 7; i++)                                     // popcorn, for those who can't read
            LabThings.Popped(c, new(i * 5 - 15, -12 + i % 2 * 1.6f, 17), 1.7f);
        foreach (var side in new[] { -1, 1 })
            foreach (var z in new[] { -13, 13 })
                c.Rod(Red, 1.5f, 1.5f, 0, new(side * 25, -22, z), new(side * 25, -78, z));
        for (var i = 0; i < 8; i++)
        {
            var x = (i - 3.5f) * 7.6f;
            c.Block(i % 2 == 0 ? Red : cream, new(x, -82, 0), new(7.6f, 5, 38), 1.4f);
            using (c.At(x, -80, 19))
                c.Cut(i % 2 == 0 ? Red : cream, "M-3.8 -2L3.8 -2L3.8 3C2 7.4 -2 7.4 -3.8 3Z", 1.6f, 0.5f);
        }
        c.Turned(Red, "M0 -84L27 -84C22 -93 9 -96 0 -97Z", 1);
        c.Ball(Brass, new(0, -98.6f, 0), 3);
        // The ring, held by an arm, and the dish below it.
        c.Rod(Brass, 1.2f, 1.2f, 0, new(-25, Ring.Y, -13), new(-10, Ring.Y, -6), new(-6.6f, Ring.Y, 0));
        c.Hoop(Brass, Ring.Y, 6.4f, 1, Ring.X, Ring.Z);
        c.Turned(Dish, Brass.Lit(0.06f), "M0 3L2 3L2 1.4L7 -0.6L7.6 -2.4L0 -1Z");
        c.Rod(Brass, 1, 1, 0, new(0, -33, 3), new(0, -24, 3));
        c.Badge(Sense.Tongue, new(0, -29, 8.6f), 4.4f);
        c.Block(Brass, CrankAxle - new Vector3(1, 0, 0), new(3.4f, 8, 8), 1);
        c.Rod(Brass.Lit(-0.2f), 1.1f, 1.1f, 0, CrankAxle - new Vector3(9, 0, 0), CrankAxle + new Vector3(2, 0, 0));
    });

    /// <summary>The handle of the stand, turned so far.</summary>
    public static Sculpture Crank(float turn) => new(c =>
    {
        using var there = c.At(CrankAxle.X + 2.4f, CrankAxle.Y, CrankAxle.Z, 0, turn);
        c.Rod(Brass.Lit(0.1f), 1.1f, 1.1f, 0, default, new(1, 0, 0), new(1.6f, 9, 2));
        c.Rod(Red, 1.9f, 1.7f, 0, new(2, 9, 2), new(8.6f, 9, 2));
    });

    /// <summary>Inspector drinks from silver. He has two sizes of thirst.</summary>
    public static Sculpture CupShelf { get; } = new(c =>
    {
        c.Block(Wood.Lit(0.1f), new(0, 1.4f, 0), new(62, 2.8f, 18), 0.9f);
        foreach (var side in new[] { -1, 1 })
            c.Bend(Brass, 1, 0.8f, 0, new(side * 22, 3, 6), new(side * 22, 9, 2), new(side * 22, 13, -8));
        c.Block(Wood, new(0, -14, -8.4f), new(58, 32, 1.8f), 1);
    });

    /// <summary>Chillies in raspberry light. They think it is always summer.</summary>
    public static Sculpture ChilliPlant(bool isCut = false) => new(c =>
    {
        var green = new Material(new(70, 146, 80), Grain.None, 1, 0, 0.3f);
        c.Turned(Teal, "M0 0L11 0L15 -19L0 -19Z", 0.6f);
        c.Turned(Teal.Lit(0.1f), "M0 -18L16.4 -18L16.4 -22L0 -22Z", 0.6f);
        c.Turned(Cocoa(), "M0 -19L14.6 -19L14 -23L0 -24Z", 0.5f);
        c.Badge(Sense.Tongue, new(0, -10, 14), 5);
        c.Bend(Stalk, 1.7f, 1, 0, new(0, -22, 0), new(1.4f, -38, 0), new(-1, -58, 0));
        for (var i = 0; i < 13; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var (from, far) = (new Vector3(0.6f, -31 - i * 2.3f, 0), 17 - i * 0.5f);
            var to = from + new Vector3(sin * far, -8 - i % 3 * 2, cos * far * 0.8f);
            c.Bend(Stalk, 0.7f, 0.5f, 0, from, (from + to) / 2 + new Vector3(0, 1.4f, 0), to);
            for (var leaf = 0; leaf < 3; leaf++)
                c.Feather(green.Lit((i + leaf) % 3 * 0.07f - 0.05f), to, to + new Vector3(sin * 7 + (leaf - 1) * 6, 4 - leaf * 2.4f, cos * 6 + (leaf - 1) * 3), new(0, -0.5f, 1), 3.1f);
            if (i % 3 != 2 && (i != 4 || !isCut))
                HangingPod(c, to + new Vector3(0, 1, 1.4f), i);
        }
    });

    private static Material Cocoa() => new(Makings.Cocoa, Grain.Stone, 1, 0.8f);

    public static void HangingPod(Clay c, Vector3 at, int number, float size = 1)
    {
        using var there = c.At(at.X, at.Y, at.Z, 0, 0, number * 23 % 30 - 15, size);
        c.Ball(Glaze(new(76, 150, 66)), new(0, 0.6f, 0), new Vector3(1.5f, 1, 1.5f));
        c.Bend(Glaze(number % 5 == 3 ? new(240, 150, 50) : new(222, 34, 44)), 1.7f, 0.4f, 0, new(0, 1, 0), new(0.4f, 5.4f, 0), new(-0.8f, 10.6f, 0));
    }

    /// <summary>A small round table that never wobbles. Its feet are on four different books.</summary>
    public static Sculpture PlantTable { get; } = new(c =>
    {
        c.Turned(Enamel, "M0 -56L22 -56L22 -60L0 -60Z", 1);
        c.Hoop(Brass, -58, 22, 0.9f);
        c.Bend(Iron.Lit(0.1f), 3.2f, 3, 0, new(0, -56, 0), new(0, -20, 0));
        for (var i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 4);
            c.Bend(Iron.Lit(0.1f), 2.2f, 1.7f, 0, new(0, -22, 0), new(sin * 12, -19, cos * 12), new(sin * 18, -4, cos * 18));
            c.Block(Glaze(new[] { new SKColor(176, 66, 78), new(222, 170, 76), new(86, 116, 170), new(96, 150, 112) }[i]), new(sin * 18, -1.6f, cos * 18), new(11, 3.2f, 9), 0.5f);
        }
    });

    // ---- on the floor

    /// <summary>Clean, as far as one knows.</summary>
    public static Sculpture PanTower { get; } = new(c =>
    {
        var (y, pans) = (0f, new[] { (19f, 13f, Copper), (16.4f, 11f, Teal), (14f, 10f, Copper.Lit(0.06f)), (11.6f, 9f, Red), (9.4f, 7f, Glaze(Mustard)) });
        foreach (var (i, (wide, high, m)) in pans.Index())
        {
            using (c.At(i * 3 % 4 - 1.4f, y, 0, i * 50 - 40, 0, i % 2 * 3 - 1.4f))
            {
                c.Turned(m, FormattableString.Invariant($"M0 0L{wide - 1.6f} 0L{wide} {-high}L0 {-high}Z"), 0.9f);
                c.Turned(m.Lit(-0.3f), FormattableString.Invariant($"M0 -2L{wide - 2.6f} -2L{wide - 1.2f} {-high - 1}L0 {-high - 1}Z"), 0.3f, cut: true);
                c.Hoop(m.Lit(0.1f), -high, wide - 0.4f, 0.7f);
                c.Bend(Iron, 1.3f, 1.5f, 0, new(wide, -high + 2, 0), new(wide + 8, -high + 1, 0), new(wide + 17, -high - 1, 0));
            }
            y -= high - 2.4f;
        }
    });

    /// <summary>How high the tower is: there lies a lid.</summary>
    public const float PanTop = -39;

    /// <summary>He was here before the laboratory.</summary>
    public static Sculpture Bear { get; } = new(c =>
    {
        var (fur, pale) = (new Material(new(186, 134, 84), Grain.Cloth, 1.2f, 1.3f), new Material(new(228, 196, 150), Grain.Cloth, 1.2f));
        c.Ball(fur, new(0, -17, 0), new Vector3(14, 16, 12));
        c.Ball(pale, new(0, -16, 6), new Vector3(9.4f, 11, 7.4f), join: 1);
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(fur, 5.4f, 5, 0, new(side * 9, -7, 4), new(side * 15, -5.4f, 14), new(side * 17, -5.4f, 21));
            c.Ball(pale, new(side * 17.6f, -6, 24.4f), new Vector3(4.8f, 5.6f, 2.2f));
            c.Bend(fur, 4.4f, 4, 0, new(side * 11, -27, 2), new(side * 19, -19, 7), new(side * 15, -11, 12));
        }
        c.Patch(new(new(96, 156, 160), Grain.Cloth, 1.2f), Dark, new(-5, -10, 13.4f), 4);
        using (c.At(0, -42, 2, 0, 0, 5))
        {
            c.Ball(fur, default, new Vector3(13, 12, 11.4f));
            foreach (var side in new[] { -1, 1 })
            {
                c.Ball(fur, new(side * 10, -10, -1), new Vector3(5, 5, 2.8f), join: 1);
                c.Ball(pale, new(side * 10, -9.6f, 1.4f), new Vector3(3, 3, 1.2f));
            }
            c.Ball(pale, new(0, 4, 9.4f), new Vector3(6, 4.8f, 4.4f), join: 1);
            c.Ball(Dark, new(0, 1.4f, 13.4f), new Vector3(2.2f, 1.5f, 1.2f));
            c.Bend(Dark, 0.36f, 0.36f, 0, new(-2.6f, 5.4f, 13), new(0, 6.6f, 13.6f), new(2.6f, 5.4f, 13));
            c.Ball(Dark, new(-4.8f, -2.4f, 10), 1.6f);
            c.Ball(Glaze(new(206, 60, 62)), new(5, -2.4f, 9.6f), new Vector3(2.2f, 2.2f, 0.9f));      // the other eye is a button
            foreach (var x in new[] { 4.3f, 5.7f })
                c.Ball(Dark, new(x, -2.4f, 10.5f), 0.36f);
        }
    });

    /// <summary>Where he wears it.</summary>
    public static Sculpture BearsTie { get; } = new(c =>
    {
        using (c.At(0, -26.4f, 12.6f, 0, -10, 0, 0.9f))
            c.Put(LabThings.BowTie);
    });

    /// <summary>An ice bucket. What is in it doesn't melt: it is glass.</summary>
    public static Sculpture IceBucket { get; } = new(c =>
    {
        c.Turned(LabThings.Silver, "M0 0L12 0L17 -23L0 -23Z", 0.8f);
        c.Turned(LabThings.Silver.Lit(-0.4f), "M0 -8L13 -8L16 -24L0 -24Z", 0.3f, cut: true);
        c.Hoop(LabThings.Silver.Lit(0.06f), -23, 16.6f, 0.9f);
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 17, -17, 0, 90))
                c.Ring(Brass, default, 3.6f, 0.7f);
        for (var i = 0; i < 24; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var far = MathF.Sqrt(i / 24f) * 12.4f;
            using (c.At(sin * far, -21 - i * 7 % 4, cos * far, i * 37, i * 53 % 60, i * 29 % 50))
                c.Block(new(new(196, 226, 240), Grain.None, 1, 0, 1), default, new(5.4f, 5.4f, 5.4f), 0.8f);
        }
    });

    /// <summary>For tea, between two explosions.</summary>
    public static Sculpture Kettle { get; } = new(c =>
    {
        c.Turned(Copper, "M0 0L13 0C17 -5 16 -14 8 -19L0 -20Z", 1);
        c.Bend(Copper, 3, 1.7f, 1, new(-12, -7, 0), new(-19, -10, 0), new(-21, -18, 0));
        c.Turned(Copper.Lit(0.08f), "M0 -18L7 -18L5 -21L0 -22Z", 0.4f);
        c.Ball(Dark, new(0, -23.4f, 0), 1.9f);
        c.Bend(Dark, 1.2f, 1.2f, 0, new(-9, -18, 0), new(-8, -30, 0), new(8, -30, 0), new(9, -18, 0));
    });

    // ---- on the wall

    /// <summary>One for each spring. All are crossed out.</summary>
    public static Sculpture SpringBottle(int year) => new(c =>
    {
        var glass = Glass(new[] { new SKColor(120, 196, 206), new(196, 120, 160), new(236, 190, 90), new(126, 186, 120), new(150, 140, 214), new(226, 140, 100), new(206, 214, 214) }[year % 7]);
        var high = 16 + year * 5 % 7;
        c.Turned(glass, FormattableString.Invariant($"M0 0L4.4 0L4.6 {-high * 0.6f}L1.8 {-high * 0.78f}L1.8 {-high}L0 {-high}Z"), 0.5f);
        c.Turned(Cork, FormattableString.Invariant($"M0 {-high + 1}L1.5 {-high + 1}L2 {-high - 2.6f}L0 {-high - 2.6f}Z"), 0.3f);
        c.Block(Paper.Lit(0.1f), new(0, -5.4f, 4.3f), new(6, 6, 1), 0.3f);
        foreach (var side in new[] { -1, 1 })
            c.Rod(Red, 0.5f, 0.5f, 0, new(side * -2.2f, -7.4f, 5), new(side * 2.2f, -3.4f, 5));
    });

    /// <summary>The middle of the clock's face, and how far from it the hours lie.</summary>
    public const float ClockMiddle = -49, HourRing = 18.6f;

    /// <summary>The laboratory's clock without its hours.</summary>
    public static Sculpture ClockCase { get; } = new(c =>
    {
        c.Block(Wood.Lit(-0.05f), new(0, -15, -3), new(34, 30, 12), 3);
        c.Block(Wood.Lit(-0.4f), new(0, -14, 0), new(25, 22, 12), 1.4f, cut: true);
        c.Block(Wood.Lit(-0.5f), new(0, -14, -5.4f), new(25, 22, 0.8f), 0.2f);
        c.Rod(Brass, 0.8f, 0.8f, 0, new(0, -30, -3), new(0, -12, -3));
        c.Ball(Brass.Lit(0.08f), new(0, -10, -3), new Vector3(5, 5, 1.4f));
        using (c.At(0, ClockMiddle, 0, 0, 90))
            c.Turned(Brass.Lit(-0.04f), "M0 7L24 7L27 3L27 -4L24.6 -6L24.6 -3L0 -3Z", 0.8f);
    });

    /// <summary>It says six, and means it. Its small door is open.</summary>
    public static Sculpture ClockAtSix { get; } = new(c =>
    {
        c.Hours(Enumerable.Range(0, 12).Select(i => i == 0 ? 12 : i));
        c.Hands(0.5f, 0);
        using var door = c.At(-13, -14, 4, -104);
        c.ClockDoor();
    });

    /// <summary>As it was found: shut, and all at sixes and sevens.</summary>
    public static Sculpture ClockMuddled { get; } = new(c =>
    {
        using (c.At(-13, -14, 4))
            c.ClockDoor();
        c.Hours(HoursBoard.Start);
    });

    public static Sculpture ClockHands { get; } = new(c => c.Hands(0.36f, 0.62f));

    /// <summary>Hung at its left edge.</summary>
    private static void ClockDoor(this Clay c)
    {
        c.Block(Wood.Lit(0.1f), new(13, 0, 0), new(27, 24, 1.8f), 0.8f);
        c.Ring(Brass, new(13, 1, 1), 7, 1);
        c.Ball(new(new(52, 70, 84), Grain.None, 1, 0, 1), new(13, 1, 0.6f), new Vector3(6.6f, 6.6f, 0.7f));
        c.Ball(Brass, new(24, 0, 1.6f), 1.3f);
    }

    /// <summary>A white face with an hour at each of its twelve places, clockwise from the top.</summary>
    private static void Hours(this Clay c, IEnumerable<int> hours)
    {
        using var middle = c.At(0, ClockMiddle, 3);
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(Enamel.Lit(-0.08f), "M0 0.5L23.4 0.5L23.4 -1L0 -1Z", 0.4f);
        foreach (var (place, hour) in hours.Index())
        {
            var (sin, cos) = MathF.SinCos(place * MathF.Tau / 12);
            using (c.At(sin * HourRing, -cos * HourRing, 1.2f))
                c.Hour(hour);
        }
    }

    /// <summary>One hour, which can be moved.</summary>
    public static void Hour(this Clay c, int hour)
    {
        c.Ball(hour % 3 == 0 ? Glaze(LabThings.Raspberry) : Teal.Lit(0.06f), default, new Vector3(4.5f, 4.5f, 1));
        c.Ring(Brass.Lit(0.06f), new(0, 0, 0.2f), 4.4f, 0.6f);
        c.Raise(Enamel, $"{hour}", new(0, 0, 1), hour > 9 ? 4.6f : 5.6f);
    }

    /// <summary>Two arrows that go round each other.</summary>
    public static void Swap(this Clay c, Vector3 at, float size)
    {
        foreach (var turn in new[] { 0, 180 })
            using (c.At(at.X, at.Y, at.Z, roll: turn, scale: size))
            {
                c.Bend(Dark, 0.13f, 0.13f, 0, new(-0.8f, -0.2f, 0), new(-0.4f, -0.62f, 0), new(0.2f, -0.66f, 0), new(0.6f, -0.4f, 0));
                c.Cut(Dark, "M0.3 -0.24L0.9 -0.72L0.94 0Z", 0.16f, 0.03f);
            }
    }

    private static void Hands(this Clay c, float hour, float minute)
    {
        using var middle = c.At(0, ClockMiddle, 6);
        foreach (var (turn, length, wide) in new[] { (hour, 9.6f, 1.3f), (minute, 14.4f, 0.9f) })
            using (c.At(0, 0, wide, roll: turn * 360))
            {
                c.Rod(Dark, wide, wide * 0.6f, 0, new(0, 2.4f, 0), new(0, -length, 0));
                c.Ring(Dark, new(0, -length - 1.4f, 0), 1.4f, wide * 0.5f);
            }
        c.Ball(Brass, new(0, 0, 1.6f), 1.9f);
    }

    /// <summary>Knitted for a teapot, and worn by the clock.</summary>
    public static Sculpture Cosy { get; } = new(c =>
    {
        Material[] wool = [.. new SKColor[] { new(226, 84, 110), new(240, 206, 120), new(74, 156, 156), new(238, 226, 206) }.Select(colour => new Material(colour, Grain.Cloth, 1.6f, 1.4f))];
        for (var row = 0; row < 16; row++)
        {
            var wide = 29 * MathF.Sqrt(1 - MathF.Pow(row / 16f, 4.4f));
            c.Rod(wool[row / 2 % 4], 4.4f, 4.4f, row == 0 ? 0 : 1.1f, new(-wide, -4 - row * 3.5f, 0), new(0, -4 - row * 3.5f, 5), new(wide, -4 - row * 3.5f, 0));
        }
        foreach (var side in new[] { -1, 1 })                   // the slits for handle and spout
            c.Bend(Dark, 0.9f, 0.9f, 0, new(side * 25, -14, 4.4f), new(side * 24, -24, 5), new(side * 23, -34, 4.4f));
        for (var i = 0; i < 22; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var up = 1 - i / 11f;
            var far = MathF.Sqrt(1 - up * up) * 5;
            c.Ball(wool[i % 4], new(sin * far, -66 - up * 5, cos * far), 2.5f, join: i == 0 ? 0 : 0.3f);
        }
    });

    /// <summary>No handle, no lock: only the time.</summary>
    public static Sculpture IronDoor { get; } = new(c =>
    {
        c.Put(DoorFrame);
        using var leaf = c.At(42, 0, 4);
        Leaf(c);
    });

    /// <summary>The same at six.</summary>
    public static Sculpture IronDoorOpen { get; } = new(c =>
    {
        c.Put(DoorFrame);
        using var leaf = c.At(42, 0, 4, 74);
        Leaf(c);
    });

    private static Sculpture DoorFrame { get; } = new(c =>
    {
        c.Block(Iron.Lit(-0.1f), new(0, -104, 0), new(100, 208, 12), 2);
        c.Block(Iron, new(0, -100, 0), new(84, 204, 40), 1, cut: true);
        for (var i = 0; i < 28; i++)
            c.Ball(Iron.Lit(0.2f), new(i % 2 * 92 - 46, -196 + i / 2 * 14.4f, 6), new Vector3(1.7f, 1.7f, 1));
    });

    private static void Leaf(Clay c)
    {
        var door = Iron.Lit(0.18f);
        c.Block(door, new(-42, -100, 0), new(84, 198, 7), 3);
        foreach (var y in new[] { -172f, -30 })
        {
            c.Block(door.Lit(-0.12f), new(-42, y, 3.6f), new(84, 13, 2), 0.6f);
            for (var i = 0; i < 6; i++)
                c.Ball(door.Lit(0.2f), new(-7 - i * 14, y, 5), new Vector3(2, 2, 1.2f));
            c.Rod(Brass.Lit(-0.1f), 2.4f, 2.4f, 0, new(0, y - 9, 4), new(0, y + 9, 4));
        }
        c.Ball(door.Lit(-0.16f), new(-42, -128, 3), new Vector3(19, 19, 2.4f));
        c.Dial(new(-42, -128, 6), 14, Brass, 0.5f, 0);
        c.Cut(door.Lit(-0.1f), "M-60 -92L-24 -92L-24 -52L-60 -52Z", 9, 0.6f);
    }
}
