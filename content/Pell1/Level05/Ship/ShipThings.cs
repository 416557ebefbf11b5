using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>What can be carried on the Patience.</summary>
internal static class ShipThings
{
    private static readonly Material Brass = Material.Brass, Copper = ShipLight.Copper, Iron = Material.Iron.Lit(0.14f),
        Red = new(new(182, 52, 46), Grain.None, Gloss: 0.4f), Black = new(new(48, 48, 64), Grain.None, Gloss: 0.4f);
    private static readonly Material Paper = Material.Parchment.Of(new(238, 230, 210));

    /// <summary>Colours of the four honeys, of their glasses and of the wheels: yellow, red, pink, green.</summary>
    public static readonly SKColor[] Honeys = [new(248, 190, 60), new(206, 64, 44), new(236, 128, 152), new(134, 182, 78)];

    private static readonly string[] Beads = ["drop", "plain-square", "circle", "beveled-star"];

    public static readonly string[] GaugeSigns =
        ["game-icons:flame", "game-icons:feather", "game-icons:drop", "game-icons:snail"];

    public static Prop Rag { get; } = new Figure(new SKRect(0, 0, 170, 150), p =>
    {
        var cloth = Material.Linen.Of(new(176, 84, 74));
        p.Drape("M16 30C50 4 110 20 150 12C164 50 140 90 160 134C110 150 60 128 14 144C4 100 26 70 16 30Z", cloth, 16,
            "M50 20C44 60 66 90 48 136", "M104 18C116 60 96 96 112 140");
        for (var i = 0; i < 4; i++)
        {
            p.Line(26 + i * 34, 22, 22 + i * 36, 138, new SKColor(236, 214, 190).Fade(0.5f), 6);
            p.Line(16, 40 + i * 28, 152, 34 + i * 28, new SKColor(236, 214, 190).Fade(0.5f), 6);
        }
    });

    public static Prop Lever { get; } = new Figure(new SKRect(0, 0, 60, 230), p =>
    {
        p.Form("M24 70L36 70L36 196L24 196Z", Material.Steel, 3, 4, upright: true);
        p.Form("M16 10C16 0 44 0 44 10L42 84L18 84Z", Red, 5, 5, upright: true);
        p.Form(Paths.Rect(12, 190, 36, 34), Iron, 5);
        p.Fill(Paths.Rect(23, 200, 14, 14), Tone.Shade, 1);
    });

    public static Prop CabinKey { get; } = new Figure(new SKRect(0, 0, 220, 130), p =>
    {
        p.Put(Keys.Old(Material.Steel.Lit(0.3f)), 120, 112, 74, Footing.Lying);
        p.Strand("M32 70C20 40 30 20 46 14", new(196, 168, 120), 4);
        p.Form("M36 6L84 0L88 34L40 40Z", new(new(88, 152, 96), Grain.Paper), 3, 4);
    });

    public static Prop Chip { get; } = new(new Figure(new SKRect(-50, -50, 50, 50), p =>
    {
        p.Ball(0, 0, 47, Brass);
        using (var ring = Paths.Circle(0, 0, 36))
            p.Sink(ring, 3);
        p.Ball(0, 0, 15, Brass.Lit(-0.4f));
        p.Fill(Paths.Circle(0, 0, 10), Tone.Shade);
    })) { Relief = 0.3f };

    public static Prop Brush { get; } = new Figure(new SKRect(0, 0, 250, 90), p =>
    {
        for (var x = 20; x < 150; x += 5)
            p.Line(x, 50, x - 4 + x % 3 * 3, 86, new(36, 34, 44), 4);
        p.Form("M10 30C10 20 20 16 30 16L146 16C176 18 200 26 240 24C250 26 250 42 240 44C200 46 176 50 146 54L24 54"
            + "C12 54 10 44 10 30Z",
            Material.Oak, 5, 5);
    });

    /// <summary>A tin with a slot in its lid.</summary>
    public static Prop CoinTin { get; } = new Figure(new SKRect(0, 0, 180, 140), p =>
    {
        p.Form(Paths.Rect(8, 34, 164, 102), ShipLight.Petrol.Lit(0.16f), 12);
        p.Form(Paths.Rect(2, 14, 176, 34), ShipLight.Petrol.Lit(0.3f), 8);
        p.Fill(Paths.Rect(60, 26, 60, 8), Tone.Shade, 3);
        p.Engrave("game-icons:coins", 90, 92, 52, Brass.Color, 0, 1);
    });

    public static Prop BoltCutter { get; } = new Figure(new SKRect(0, 0, 110, 300), p =>
    {
        foreach (var way in new[] { 1, -1 })
            using (p.In(SKMatrix.CreateScale(way, 1, 55, 0)))
            {
                p.Form("M50 96L62 96L88 210L82 292C80 300 68 300 66 292L68 212Z", Red, 5, 4, upright: true);
                p.Form("M54 100L56 20C62 4 74 10 78 24L82 64L68 100Z", Material.Steel, 3, 4, upright: true);
            }
        p.Ball(55, 96, 12, Iron);
    });

    /// <summary>A cord with four strands, a bead on each, and knots below.</summary>
    public static Prop Cord { get; } = new Figure(new SKRect(0, 0, 200, 230), p => Knots(p, 100, 12, 0.42f));

    /// <summary>Knots below the beads drop, square, ring and star: 2, 5, 1, 4.</summary>
    public static void Knots(Painter p, float x, float y, float scale)
    {
        using var place = p.At(x, y, 0, scale);
        var cord = new SKColor(196, 160, 104);
        p.Strand("M-200 30C-100 0 100 0 200 30", cord, 18);
        int[] knots = [2, 5, 1, 4];
        for (var i = 0; i < 4; i++)
        {
            var at = -165 + i * 110f;
            p.Strand($"M{at} 20C{at + 8} 200 {at - 8} 340 {at} 500", cord.Lit(i % 2 * 0.1f), 14);
            Bead(p, i, at, 100, 40);
            for (var knot = 0; knot < knots[i]; knot++)
                p.Ball(at, 186 + knot * 58, 21, new(cord.Lit(-0.1f), Grain.Cloth));
        }
    }

    /// <summary>Drop, square, ring and star.</summary>
    public static void Bead(Painter p, int number, float x, float y, float radius)
    {
        p.Ball(x, y, radius,
            new(new[] { new SKColor(84, 132, 176), new(186, 70, 56), new(222, 170, 74), new(96, 150, 96) }[number],
                Grain.None, Gloss: 0.5f));
        p.Print($"game-icons:{Beads[number]}", x, y, radius * 1.15f, new(250, 240, 220));
    }

    /// <summary>A relay: a small box with four loose wires.</summary>
    public static Prop Relay { get; } = new Figure(new SKRect(0, 0, 190, 150), p =>
    {
        var i = 0;
        foreach (var color in new[] { new SKColor(198, 62, 52), new(66, 110, 190), new(92, 160, 88), new(92, 196, 200) })
            p.Strand($"M130 {46 + i * 18}C160 {40 + i * 16} 166 {70 + i * 10} {176 + i % 2 * 8} {30 + i++ * 30}", color, 7);
        p.Form(Paths.Rect(6, 22, 136, 106), ShipLight.Petrol.Lit(0.24f), 10);
        p.Plate(Paths.Rect(26, 42, 92, 64), Brass, 6, 2);
        p.Engrave("game-icons:power-lightning", 72, 74, 44, new(74, 38, 38), 0, 1);
    });

    public static Prop Crank { get; } = new Figure(new SKRect(0, 0, 230, 150), p =>
    {
        p.Form(Paths.Rect(20, 16, 26, 120), Iron, 6, upright: true);
        p.Form(Paths.Rect(26, 16, 150, 22), Iron.Lit(0.1f), 8);
        p.Form(Paths.Rect(150, 4, 76, 44), Material.Oak, 16);
        p.Form(Paths.Rect(8, 116, 50, 28), Iron.Lit(0.1f), 4);
    });

    public static Prop Card { get; } = new(new Figure(new SKRect(0, 0, 220, 140), p =>
    {
        p.Form(Paths.Rect(2, 2, 216, 136), new(new(54, 88, 104), Grain.Paper, 1, 0.3f, 0.2f), 12);
        p.Fill(Paths.Rect(2, 100, 216, 18), Brass.Color);
        p.Engrave("game-icons:ship-wheel", 52, 52, 60, Brass.Color.Lit(0.2f), 0, 1);
        for (var i = 0; i < 3; i++)
            p.Line(100, 34 + i * 20, 196 - i * 20, 34 + i * 20, new SKColor(236, 226, 196).Fade(0.7f), 7);
    })) { Relief = 0.2f };

    public static Prop LetterOpener { get; } = new Figure(new SKRect(0, 0, 280, 50), p =>
    {
        p.Form("M96 16L262 21L278 26L262 30L96 36Z", Material.Steel.Lit(0.1f), 2, 4);
        p.Form("M6 14C30 6 70 10 100 14L100 38C70 42 30 44 6 38C0 30 0 22 6 14Z", Brass, 4, 4);
        p.Swallow(52, 26, 26, new(90, 56, 36), 1);
    });

    /// <summary>Black paper in a frame: four shadows in a row.</summary>
    public static Prop ShadowSlide { get; } = new(new Figure(new SKRect(0, 0, 240, 110), p =>
    {
        p.Form(Paths.Rect(2, 2, 236, 106), Copper, 6);
        p.Fill(Paths.Rect(14, 14, 212, 82), new(250, 232, 190), 2);
        Shadows(p, 120, 55, 46);
    })) { Relief = 0.2f };

    /// <summary>The signs of the centre door as they have to stand.</summary>
    public static void Shadows(Painter p, float x, float y, float size)
    {
        for (var i = 0; i < 4; i++)
            Shadow(p, i, x + (i - 1.5f) * size * 1.12f, y, size);
    }

    public static void Shadow(Painter p, int number, float x, float y, float size) =>
        ShipFittings.DoorSign(p, number, x, y, size, SignsBoard.Answers[number] * 45, new(34, 28, 44));

    public static Prop GlassBall { get; } = new Figure(new SKRect(-50, -50, 50, 50), p => Ball(p, false));

    public static Prop GlowingBall { get; } = new Figure(new SKRect(-50, -50, 50, 50), p => Ball(p, true));

    private static void Ball(Painter p, bool glows)
    {
        using var glass = Paths.Circle(0, 0, 46);
        p.Shadow(glass, 5, 0.5f);
        p.Blend(glass, new SKPoint(-20, -40), new SKPoint(20, 46), glows ? new(255, 250, 214) : new(188, 208, 214),
            glows ? new(255, 196, 96) : new(96, 118, 136));
        p.Hollow(glass, 10, 0.4f);
        using (p.Inside(glass))
            p.SoftLine(Paths.Parse("M-28 -6C-24 -26 -10 -32 4 -32"), SKColors.White.Fade(0.9f), 8, 3);
        if (!glows)
            return;
        p.Shining(glass);
        p.Later(q => q.Glow(0, 0, 50, new(255, 200, 100), 0.4f));
    }

    public static Prop Screw { get; } = new Figure(new SKRect(0, 0, 90, 210), p =>
    {
        p.Form("M28 50L62 50L56 190L45 206L34 190Z", Material.Steel, 3, 4, upright: true);
        for (var y = 64; y < 186; y += 14)
            p.Line(28, y, 62, y + 8, Tone.Shade.Fade(0.55f), 4);
        p.Form(Paths.Rect(6, 6, 78, 48), Material.Steel.Lit(0.1f), 16);
        p.Fill(Paths.Rect(14, 24, 62, 10), Tone.Shade, 3);
    });

    public static Prop Tape { get; } = Spares.Tape(new(186, 194, 204));

    public static Prop TinyKey { get; } = Keys.Old(Brass.Lit(0.1f));

    public static Prop HoneySlide { get; } = new(new Figure(new SKRect(0, 0, 240, 80), p =>
    {
        using var glass = Paths.Box(new SKRect(2, 2, 238, 78), 5);
        p.Shadow(glass, 4, 0.4f);
        p.Fill(glass, new SKColor(210, 232, 240).Fade(0.75f));
        p.Line(glass, SKColors.White.Fade(0.8f), 3);
        p.Ball(120, 40, 28, new(new(244, 178, 56), Grain.None, Gloss: 0.6f));
    })) { Relief = 0.2f };

    public static Prop Eyepiece { get; } = new Figure(new SKRect(0, 0, 110, 130), p =>
    {
        p.Form(Paths.Rect(22, 40, 66, 86), Brass, 8, upright: true);
        p.Form(Paths.Rect(6, 6, 98, 42), Black, 12);
        p.Fill(Paths.Oval(new SKRect(22, 10, 88, 26)), new(150, 190, 206));
    });

    /// <summary>A flask of honey. It sits where a spoon would be crossed out.</summary>
    public static Prop Honey(int number) => new Figure(new SKRect(0, 0, 110, 180), p =>
    {
        var honey = new Material(Honeys[number], Grain.None, Gloss: 0.7f);
        p.Form("M38 40L72 40L72 74C98 84 106 108 106 134C106 164 88 176 55 176C22 176 4 164 4 134C4 108 12 84 38 74Z", honey,
            5, 5);
        p.Form(Paths.Rect(30, 8, 50, 38), Material.Oak.Lit(0.1f), 8);
        using var shine = Paths.Parse("M22 120C22 104 30 94 42 90");
        p.SoftLine(shine, SKColors.White.Fade(0.85f), 7, 2);
    });

    public static Prop Laptop { get; } = new Figure(new SKRect(0, 0, 240, 180), p =>
    {
        p.Form("M30 6L210 6L214 122L26 122Z", Iron.Lit(0.2f), 5, 5);
        p.Fill(Paths.Rect(42, 18, 156, 92), new(34, 60, 78), 4);
        p.Form("M16 122L224 122L238 170L2 170Z", Iron.Lit(0.3f), 5, 5);
        for (var i = 0; i < 30; i++)
            p.Fill(Paths.Rect(40 + i % 10 * 16, 130 + i / 10 * 10, 12, 7), new(60, 62, 80), 1);
    });

    public static Prop PenDrive { get; } = new Figure(new SKRect(0, 0, 210, 80), p => Drive(p, new(90, 70, 70)));

    public static Prop Answer { get; } = new Figure(new SKRect(0, 0, 210, 80), p => Drive(p, new(110, 240, 130)));

    private static void Drive(Painter p, SKColor lamp)
    {
        p.Form(Paths.Rect(140, 20, 64, 40), Material.Steel, 3);
        p.Fill(Paths.Rect(168, 28, 12, 8), Tone.Shade);
        p.Fill(Paths.Rect(168, 44, 12, 8), Tone.Shade);
        p.Form(Paths.Rect(4, 8, 142, 64), new(new(54, 92, 112), Grain.None, Gloss: 0.4f), 14);
        p.Ball(34, 40, 11, new(lamp, Grain.None, Gloss: 0.5f));
        p.Later(q => q.Glow(34, 40, 26, lamp, lamp.Green > 200 ? 0.8f : 0));
    }

    public static Prop SmallKey { get; } = Keys.Flat(Material.Steel);

    public static Prop FireAxe { get; } = new Figure(new SKRect(0, 0, 130, 260), p =>
    {
        p.Form("M52 10L68 10L74 248L50 248Z", Material.Oak, 5, 5, upright: true);
        p.Form("M66 16L112 0C124 30 124 62 112 92L66 72L50 72L22 58L22 34L50 18Z", Red, 4, 6);
        p.Line(Paths.Parse("M112 2C123 32 123 60 112 90"), Material.Steel.Color.Lit(0.4f), 7);
    });

    public static Prop Log { get; } = new Figure(new SKRect(0, 0, 230, 160), p =>
    {
        p.Form(Paths.Rect(10, 14, 212, 138), Paper, 5);
        p.Form(Paths.Rect(2, 6, 212, 138), new(new(52, 84, 142), Grain.Cloth), 10);
        p.Engrave("game-icons:open-book", 108, 74, 70, Brass.Color, 0, 1);
        p.Form(Paths.Rect(2, 6, 26, 138), new(new(40, 66, 116), Grain.Cloth), 6, upright: true);
    });

    public static Prop Ladder { get; } =
        new Figure(new SKRect(0, 0, 110, 300), p => p.Ladder(new SKRect(8, 4, 102, 296), Material.Oak.Lit(0.06f)));

    // ---- tools in the bag

    public static Prop Drill { get; } = new Figure(new SKRect(0, 0, 240, 150), p =>
    {
        p.Form(Paths.Rect(90, 62, 140, 16), Material.Steel, 4);
        p.Wheel(86, 66, 44, Iron, 5);
        p.Form(Paths.Rect(2, 50, 48, 36), Material.Oak, 12);
        p.Line(86, 66, 104, 124, Iron.Color, 9);
        p.Ball(106, 130, 13, Material.Oak);
    });

    public static Prop Stapler { get; } = new Figure(new SKRect(0, 0, 220, 110), p =>
    {
        p.Form("M6 84L214 84L214 104L6 104Z", Iron, 4, 4);
        p.Form("M14 60L206 26L212 50L16 78Z", Red, 8, 5);
        p.Ball(24, 74, 11, Iron.Lit(0.2f));
    });

    public static Prop Clay { get; } = new Figure(new SKRect(0, 0, 170, 110),
        p => p.Form("M10 80C0 50 30 16 74 14C110 2 150 24 160 60C168 88 140 104 90 104C50 108 20 100 10 80Z",
            new(new(176, 116, 84), Grain.Stone, 0.6f), 8, 6));

    public static Prop SprayCan { get; } = new Figure(new SKRect(0, 0, 90, 220), p =>
    {
        p.Form(Paths.Rect(6, 54, 78, 162), Red, 12, upright: true);
        p.Form("M14 54C20 36 34 32 45 32C56 32 70 36 76 54Z", Material.Steel, 3);
        p.Form(Paths.Rect(32, 6, 26, 28), Paper, 5);
        p.Fill(Paths.Rect(12, 100, 66, 60), new(246, 236, 214), 4);
    });

    public static Prop GlueGun { get; } = new Figure(new SKRect(0, 0, 210, 170), p =>
    {
        p.Form("M120 60L156 60L150 160L112 160Z", Black, 8, 5);
        p.Form("M40 22L176 18L186 70L46 66Z", new(new(222, 130, 56), Grain.None, Gloss: 0.4f), 10, 5);
        p.Form("M8 36L46 28L46 58L8 50Z", Material.Steel, 3);
        p.Form(Paths.Rect(174, 34, 34, 14), Paper, 6);
    });

    public static Prop SolderingIron { get; } = new Figure(new SKRect(0, 0, 270, 80), p =>
    {
        p.Strand("M220 44C250 40 262 56 266 72", Black.Color, 8);
        p.Form("M4 38L70 34L70 48L4 42Z", Copper, 2, 3);
        p.Form(Paths.Rect(66, 28, 64, 26), Material.Steel, 5);
        p.Form("M126 20C160 12 200 18 228 26L228 56C200 64 160 70 126 62Z", new(new(176, 92, 60), Grain.Wood), 7, 5);
    });
}
