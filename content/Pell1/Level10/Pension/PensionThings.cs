using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>What can be carried about the house.</summary>
internal static class PensionThings
{
    private const string CarafeGlass = "M0 -196L26 -196L20 -184C16 -150 18 -132 32 -116C54 -96 60 -70 58 -42"
        + "C56 -14 44 0 30 0L0 0Z",
        PotGlass = "M0 -132L42 -132C44 -118 66 -96 68 -58C70 -20 56 0 40 0L0 0Z";

    private static readonly SKColor Brown = new(78, 40, 28), Plum = new(116, 32, 74);

    public static Prop Carafe { get; } = new Figure(new SKRect(-60, -200, 60, 0), p =>
    {
        Glass(p, CarafeGlass, -104, new(120, 186, 216), 0.55f);
        p.Engrave("game-icons:beveled-star", 0, -50, 52, new(236, 248, 252), 0, 1);
    });

    public static Prop Handkerchief { get; } = new Figure(new SKRect(0, 0, 180, 150), p =>
    {
        p.Drape("M12 34C50 18 120 22 166 12C176 50 166 100 174 134C120 146 60 132 10 144C2 110 18 70 12 34Z",
            PensionLight.Linen.Lit(0.3f), 12, "M60 24C52 60 66 100 56 138", "M120 18C128 60 112 96 122 138");
        p.Line(Paths.Parse("M24 46C60 32 120 34 154 26C162 56 154 96 160 122C120 132 60 120 24 130C18 104 28 74 24 46Z"),
            new(72, 108, 176), 5);
    });

    public static Prop Pot { get; } = CoffeePot(isFull: true);
    public static Prop EmptyPot { get; } = CoffeePot(isFull: false);

    private static Prop CoffeePot(bool isFull) => new Figure(new SKRect(-74, -156, 112, 0), p =>
    {
        using (var ear = Paths.Parse("M50 -112C106 -130 118 -40 62 -30"))
        {
            p.Line(ear, Tone.Shade, 17);
            p.Line(ear, new(58, 48, 62), 12);
        }
        Glass(p, PotGlass, isFull ? -92 : -4, Brown, isFull ? 0.96f : 0.3f);
        p.Form("M-46 -134L46 -134L40 -150L-40 -150Z", Material.Brass, 3);
        p.Form("M-46 -134L-70 -146L-44 -118Z", PensionLight.China, 2);
    });

    public static Prop CoffeeTin { get; } =
        new Figure(new SKRect(-58, -150, 58, 0), p => Tin(p, new(232, 182, 62), new(92, 46, 34), "game-icons:coffee-beans"));

    /// <summary>What the burglar keeps for himself.</summary>
    public static Prop GoodCoffee { get; } = new Figure(new SKRect(-58, -150, 58, 0), p =>
    {
        Tin(p, new(246, 200, 92), new(110, 34, 40), "game-icons:laurels", Material.Brass);
        Bowlers.Sign(p, 0, -54, 0.7f);
    });

    /// <summary>Red enamel with a dent: the burglar's own cup.</summary>
    public static Prop RedCup { get; } = Cup(isShining: false, content: null);
    public static Prop WashedCup { get; } = Cup(isShining: true, content: null);
    public static Prop CupOfWater { get; } = Cup(isShining: true, content: new(126, 178, 206));
    public static Prop FullCup { get; } = Cup(isShining: true, content: Brown);

    public static Prop Spoon { get; } = new(new Figure(new SKRect(-26, -210, 26, 0), p =>
    {
        var silver = Material.Steel.Lit(0.35f) with { Gloss = 1 };
        p.Form("M-6 -126L6 -126L10 -6C10 2 -10 2 -10 -6Z", silver, 2.4f, 3, upright: true);
        p.Form("M0 -208C22 -206 28 -160 8 -124L-8 -124C-28 -160 -22 -206 0 -208Z", silver, 3, 3);
        p.Hollow(Paths.Parse("M0 -202C17 -200 20 -162 5 -134L-5 -134C-20 -162 -17 -200 0 -202Z"), 7, 0.5f);
    })) { Relief = 0.4f };

    public static Prop JamJar { get; } = Jam(isOpen: false);
    public static Prop PlumJam { get; } = Jam(isOpen: true);

    /// <summary>It lives under a lid of rain.</summary>
    public static Prop Butter { get; } = new Figure(new SKRect(-96, -86, 96, 0), p =>
    {
        p.Form("M-94 -20L94 -20L76 0L-76 0Z", PensionLight.China, 4);
        p.Form("M-62 -20L-62 -66L-46 -80L66 -80L66 -34L50 -20Z", new(new(248, 214, 106), Grain.None, Gloss: 0.25f), 4);
        p.Fill(Paths.Parse("M-62 -66L-46 -80L66 -80L50 -66Z"), new(255, 234, 152));
        p.Line(-86, -13, 86, -13, new(72, 108, 176), 3);
    });

    public static Prop Bread { get; } = new Figure(new SKRect(-96, -116, 110, 0), p =>
    {
        foreach (var (x, y, shade) in new[] { (22f, -8f, -0.1f), (0, 0, 0.04f) })
            using (p.At(x, y))
            {
                const string slice = "M-72 0L-78 -64C-98 -74 -88 -108 -56 -106L52 -106C84 -108 94 -74 76 -64L70 0Z";
                p.Form(slice, new(new SKColor(172, 104, 52).Lit(shade), Grain.Stone, 0.4f), 4, 4);
                p.Form(Paths.Parse(slice, 0, -8, 0.86f),
                    new(new SKColor(244, 212, 150).Lit(shade), Grain.Stone, 0.3f, 0.8f), 1.5f);
            }
    });

    public static Prop PowerCable { get; } = new Figure(new SKRect(-90, -76, 110, 70), p =>
    {
        for (var i = 0; i < 3; i++)
            p.Strand($"M{-70 + i * 8} {i * 8 - 8}"
                + $"C{-66 + i * 6} {-66 + i * 12} {56 - i * 4} {-66 + i * 12} {60 - i * 6} {i * 6 - 6}"
                + $"C{60 - i * 6} {56 - i * 8} {-66 + i * 6} {56 - i * 8} {-70 + i * 8} {i * 8 - 8}",
                new(64, 66, 92), 12);
        p.Strand("M48 24C70 44 78 10 84 -16", new(64, 66, 92), 12);
        using var plug = p.At(88, -36, 14);
        foreach (var x in new[] { -9f, 9 })
            p.Form(Paths.Rect(x - 3, -40, 6, 26), Material.Brass, 2);
        p.Form(new SKRect(-20, -18, 20, 28), new(new(232, 226, 214), Grain.None, Gloss: 0.3f), 9);
    });

    public static Prop Sugar { get; } = new Figure(new SKRect(-50, -84, 56, 0), p =>
    {
        var white = new Material(new(250, 248, 244), Grain.Stone, 0.25f, 0.8f);
        p.Form("M-48 -58L22 -58L22 0L-48 0Z", white.Lit(-0.06f), 3);
        p.Form("M-48 -58L-20 -82L54 -82L22 -58Z", white, 2);
        p.Form("M22 -58L54 -82L54 -22L22 0Z", white.Lit(-0.24f), 2);
    });

    /// <summary>Two steps, and a seat for whoever is up there already.</summary>
    public static Prop StepStool { get; } = new Figure(new SKRect(-92, -172, 92, 0), p =>
    {
        var yellow = Material.Painted.Of(new(238, 186, 62));
        foreach (var side in new[] { -1, 1 })
        {
            p.Form(Paths.Parse("M44 -150L56 -150L70 -16L58 -16Z", scaleX: side, scaleY: 1), yellow.Lit(-0.4f), 3);
            p.Form(Paths.Parse("M50 -152L66 -152L90 0L74 0Z", scaleX: side, scaleY: 1), yellow, 4);
        }
        p.Form("M-74 -82L74 -82L82 -62L-82 -62Z", yellow.Lit(0.06f), 3);
        p.Form(new SKRect(-82, -62, 82, -50), yellow.Lit(-0.14f), 3);
        p.Form("M-58 -170L58 -170L70 -148L-70 -148Z", yellow.Lit(0.16f), 3);
        p.Form(new SKRect(-70, -148, 70, -134), yellow.Lit(-0.1f), 3);
    });

    public static Prop Screwdriver { get; } = Tools.Screwdriver(new(new(206, 52, 46), Grain.None, Gloss: 0.4f));

    public static Prop Laptop { get; } = new(new Figure(new SKRect(-116, -84, 116, 84), p =>
    {
        p.Form(new SKRect(-114, -82, 114, 82), new(new(142, 148, 164), Grain.Metal, 1, 0.3f, 0.3f), 14);
        p.Line(-106, 68, 106, 68, Tone.Shade.Fade(0.4f), 3);
        Bowlers.Sign(p, 0, 22, 1.25f);
    })) { Relief = 0.3f };

    public static Prop Battery { get; } = Spares.Battery(new(66, 108, 190));

    public static Prop Shears { get; } = new(new Figure(new SKRect(-62, -230, 62, 0), p =>
    {
        foreach (var way in new[] { 1, -1 })
            using (p.In(SKMatrix.CreateScale(way, 1)))
            {
                using var bow = Paths.Make(b =>
                {
                    b.AddOval(new SKRect(6, -78, 60, 0));
                    b.AddOval(new SKRect(18, -64, 48, -14));
                }, SKPathFillType.EvenOdd);
                p.Form(bow, Material.Iron.Lit(0.1f) with { Gloss = 0.6f }, 3);
                p.Form("M-12 -92L18 -66L32 -76L10 -108L24 -216C20 -230 2 -232 -6 -212Z", Material.Steel.Lit(0.16f), 2.6f,
                    3, upright: true);
            }
        p.Ball(0, -96, 9, Material.Brass);
    })) { Relief = 0.4f };

    public static Prop CameraDisc { get; } = new(new Figure(new SKRect(-60, -60, 60, 60), p =>
    {
        // It lies in a square case with a shutter.
        p.Form(new SKRect(-58, -58, 58, 58), new(new(70, 92, 150), Grain.None, Gloss: 0.4f), 8);
        using (var window = Paths.Circle(-4, 6, 38))
        {
            p.Fill(window, new(206, 216, 232));
            using (p.Inside(window))
                foreach (var (turn, color) in new[] { (20f, new SKColor(120, 226, 214)), (64, new(246, 226, 130)),
                    (108, new(240, 150, 206)), (200, new(120, 226, 214)), (244, new(246, 226, 130)), (288, new(240, 150, 206)) })
                    using (p.At(-4, 6, turn))
                        p.SoftFill(Paths.Parse("M0 0L-15 -60L15 -60Z"), color, 5);
            p.Sink(window, 3);
        }
        p.Ball(-4, 6, 10, Material.Steel.Lit(0.2f));
        p.Form(new SKRect(22, -50, 50, 34), Material.Steel.Lit(0.2f), 4);
        p.Form(new SKRect(-46, -52, 14, -38), new(new(246, 240, 222), Grain.Paper), 2);
    })) { Relief = 0.2f };

    public static Prop Broomstick { get; } = new(new Figure(new SKRect(-10, -420, 10, 0), p =>
    {
        p.Form(new SKRect(-9, -418, 9, 0), Material.Oak.Of(new(226, 178, 112)), 8, upright: true);
        p.Form(new SKRect(-9, -40, 9, -26), PensionLight.Enamel, 2);
    })) { Relief = 0.8f };

    public static Prop WashingLine { get; } = new Figure(new SKRect(-86, -70, 92, 66), p =>
    {
        for (var i = 0; i < 4; i++)
            p.Strand($"M{-74 + i * 7} {i * 7 - 10}"
                + $"C{-70 + i * 6} {-70 + i * 11} {66 - i * 4} {-70 + i * 11} {72 - i * 6} {i * 6 - 8}"
                + $"C{70 - i * 6} {60 - i * 8} {-70 + i * 6} {60 - i * 8} {-74 + i * 7} {i * 7 - 10}",
                new SKColor(222, 206, 168).Lit(i % 2 * 0.1f), 10);
        Peg(p, 52, 0, 18, new(206, 132, 74));
    });

    public static Prop ValveWheel { get; } = new Figure(new SKRect(-80, -80, 80, 80), p =>
    {
        p.Wheel(0, 0, 74, Material.Iron.Of(new(206, 62, 50)) with { Gloss = 0.4f });
        p.Fill(Paths.Rect(-9, -9, 18, 18), Tone.Shade, 2);
    });

    /// <summary>It cuts keys: a brass body, a crank, and teeth that can be set.</summary>
    public static Prop KeyMachine { get; } = Machine("");

    /// <summary>It knows how high the teeth are.</summary>
    public static Prop KeyMachineAtWork { get; } = Machine("3152");

    private static Prop Machine(string typed) => new Figure(new SKRect(-118, -146, 124, 0), p =>
    {
        p.Strand("M92 -60L116 -84", Material.Steel.Color, 11);
        p.Ball(116, -92, 13, new(new(176, 48, 54), Grain.None, Gloss: 0.5f));
        p.Form("M-110 0L-102 -96C-100 -112 84 -112 88 -96L98 0Z", Material.Brass, 6, 6);
        p.Fill(Paths.Rect(-78, -84, 96, 30), new(36, 52, 44), 6);
        for (var i = 0; i < 4; i++)
            if (typed.Length > 0)
                p.Text(typed[i..(i + 1)], -61 + i * 22, -60, 27, new(160, 240, 170));
            else
                p.Line(-66 + i * 22, -62, -56 + i * 22, -62, new(160, 240, 170), 4);
        for (var i = 0; i < 10; i++)
            p.Ball(-70 + i % 5 * 22, -38 + i / 5 * 20, 8, PensionLight.China);
        p.Cog(56, -48, 28, 12, Material.Steel.Lit(0.1f));
        p.Form(new SKRect(-90, -140, -10, -100), Material.Steel, 6);
        p.Line(-84, -120, -16, -120, Tone.Shade, 6);
    });

    public static Prop Tooth { get; } = new Figure(new SKRect(-34, -54, 34, 0), p =>
    {
        p.Form("M-32 0L-32 -18L-18 -22L-18 -50L18 -50L18 -22L32 -18L32 0Z", Material.Brass.Lit(0.1f), 4, 4);
        p.Line(-10, -42, -10, -24, SKColors.White.Fade(0.5f), 4);
    });

    /// <summary>The key of the iron door, in its leather case.</summary>
    public static Prop OldKey { get; } = new(new Figure(new SKRect(-120, -52, 120, 52), p =>
    {
        p.Form(new SKRect(-118, -50, 96, 50), Material.Leather.Of(new(140, 76, 48)), 20);
        p.Line(Paths.Box(new SKRect(-106, -38, 84, 38), 14), new(232, 186, 120), 3);
        p.Swallow(-30, 0, 44, new(74, 36, 28), 1.4f);
        p.MetalRing(92, 0, 26, 15, Material.Iron.Lit(0.1f));
    })) { Relief = 0.5f };

    public static void Peg(Painter p, float x, float y, float turn, SKColor color)
    {
        using var place = p.At(x, y, turn);
        p.Form("M-9 -30C-9 -38 9 -38 9 -30L7 30L2 30L0 -6L-2 30L-7 30Z", new(color, Grain.Wood), 2, 2, upright: true);
    }

    private static Prop Cup(bool isShining, SKColor? content) => new Figure(new SKRect(-60, -104, 92, 0), p =>
    {
        var enamel = isShining ? PensionLight.Enamel.Lit(0.06f) : PensionLight.Enamel.Lit(-0.16f) with { Gloss = 0.15f };
        using (var ear = Paths.Parse("M48 -84C96 -88 92 -22 46 -28"))
        {
            p.Line(ear, enamel.Color.Lit(-0.6f), 17);
            p.Line(ear, enamel.Color, 12);
        }
        p.Form("M-56 -92L56 -92L50 -8C48 0 -48 0 -50 -8Z", enamel, 4, 5, upright: true);
        using (var mouth = Paths.Oval(new SKRect(-56, -104, 56, -80)))
        {
            p.Fill(mouth, content ?? new SKColor(236, 226, 214));
            p.Hollow(mouth, 8, 0.5f);
            p.Line(mouth, new(34, 30, 52), 5);
        }
        // The dent.
        using (var dent = Paths.Oval(new SKRect(-40, -48, -12, -18)))
            p.SoftFill(dent, Tone.Shade.Fade(0.45f), 5);
        p.SoftLine(Paths.Parse("M-36 -20C-28 -12 -18 -14 -12 -24"), new(255, 190, 170, 170), 4, 1.4f);
        if (isShining)
        {
            p.SoftLine(Paths.Parse("M30 -74L27 -22"), SKColors.White.Fade(0.75f), 8, 2);
            p.Star(-34, -72, 11, SKColors.White);
        }
        else
        {
            foreach (var (x, y, size) in new[] { (10f, -60f, 9f), (30, -36, 6), (4, -24, 5) })
                p.SoftFill(Paths.Circle(x, y, size), new SKColor(92, 52, 34).Fade(0.8f), 2);
        }
    });

    private static Prop Jam(bool isOpen) => new Figure(new SKRect(-62, isOpen ? -136 : -160, 62, 0), p =>
    {
        Glass(p, "M0 -130L44 -130L44 -122C58 -116 60 -106 60 -96L60 -10C60 -2 54 0 46 0L0 0Z", -112, Plum, 0.96f);
        p.Form(new SKRect(-40, -84, 40, -30), Material.Parchment.Lit(0.2f), 5);
        p.Ball(-8, -56, 15, new(new(122, 60, 134), Grain.None, Gloss: 0.4f));
        p.Leaf(-4, -70, 28, -20, new(96, 150, 84));
        if (!isOpen)
        {
            p.Form(new SKRect(-52, -158, 52, -126), Material.Iron.Of(new(168, 104, 66)), 8);
            for (var x = -44; x < 50; x += 11)
                p.Line(x, -152, x, -131, Tone.Shade.Fade(0.35f), 3);
        }
    });

    private static void Tin(Painter p, SKColor color, SKColor ink, string sign, Material? metal = null)
    {
        p.Drum(new SKRect(-56, -138, 56, 0), 12, metal ?? new(color, Grain.Paper, 0.6f, 0.4f, 0.35f), Material.Brass);
        p.Form(new SKRect(-58, -140, 58, -116), Material.Brass, 6);
        p.Print(sign, 0, -62, 76, ink);
        p.Line(-54, -104, 54, -104, ink.Fade(0.7f), 4);
    }

    /// <summary>An even glass, from its right half, filled up to a level.</summary>
    private static void Glass(Painter p, string rightHalf, float level, SKColor liquid, float strength)
    {
        using var glass = Paths.Mirrored(rightHalf);
        p.Blend(glass, new SKPoint(-60, 0), new SKPoint(60, 0), new(150, 176, 192, 190),
            new(214, 230, 236, 120), new(104, 126, 146, 200));
        using (p.Inside(glass))
        {
            p.Blend(new SKRect(-80, level, 80, 0), liquid.Lit(0.14f).Fade(strength), liquid.Lit(-0.2f).Fade(strength));
            using var top = Paths.Oval(new SKRect(-64, level - 7, 64, level + 7));
            p.Fill(top, liquid.Lit(0.36f).Fade(0.9f));
        }
        p.Line(glass, new(226, 238, 244, 200), 3.4f);
        p.SoftLine(Paths.Parse("M-42 -66L-42 -22"), SKColors.White.Fade(0.7f), 7, 2);
    }
}
