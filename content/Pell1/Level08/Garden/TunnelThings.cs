using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>What is found before the tunnel. Each is drawn once, for room, close-up and bar.</summary>
internal static class TunnelThings
{
    /// <summary>Hemp, coiled.</summary>
    public static Figure Rope { get; } = new(new SKRect(-106, -84, 106, 88), p => Coil(p));

    public static void Coil(Painter p)
    {
        for (var i = 0; i < 6; i++)
        {
            var (width, height, down) = (98 - i * 4f, 66 - i * 3f, (i % 3 - 1) * 8f);
            p.Strand($"M{-width} {down}C{-width} {down - height * 1.3f} {width} {down - height * 1.3f} {width} {down}"
                + $"C{width} {down + height * 1.3f} {-width} {down + height * 1.3f} {-width} {down}",
                Hemp.Color.Lit(i * 0.03f - 0.06f), 13);
        }
        foreach (var x in new[] { -60f, 64 })
            for (var i = 0; i < 4; i++)
                p.Strand($"M{x + i * 7} 30C{x + i * 7 + 4} 46 {x + i * 7 + 4} 66 {x + i * 7 - 2} 78", Hemp.Color.Lit(0.14f), 7);
    }

    /// <summary>Rusty; a snail sits on its bow.</summary>
    public static Figure ShedKey { get; } = new(new SKRect(-112, -62, 104, 46), p =>
    {
        p.Put(new Prop(Keys.Old(Rust)), 0, 42, 84, Footing.Lying);
        Snail(p, -66, -12, 0.8f);
    });

    public static void Snail(Painter p, float x, float y, float scale)
    {
        using var place = p.At(x, y, 0, scale);
        p.Form("M-42 8C-50 -4 -44 -16 -34 -14L-26 0L24 -2C40 0 48 8 50 10L-36 12Z",
            new(new(206, 176, 140), Grain.None, Gloss: 0.2f), 2, 2);
        p.Strand("M-40 -12L-48 -32M-34 -12L-36 -34", new(206, 176, 140), 4);
        p.Ball(4, -20, 26, new(new(190, 120, 78), Grain.None));
        using var spiral = Paths.Parse("M4 -20C10 -26 -4 -32 -6 -20C-6 -6 18 -4 20 -20C20 -38 -4 -42 -14 -30");
        p.Line(spiral, new(112, 64, 48), 4);
    }

    /// <summary>Red grips, and jaws like a crab's.</summary>
    public static Figure Pincers { get; } = new(new SKRect(-66, -10, 66, 262), p =>
    {
        var red = Enamel(new(206, 58, 50));
        foreach (var side in new[] { -1, 1 })
            using (var grip =
                Paths.Parse("M2 98C22 112 44 150 48 196C50 226 46 250 34 258C22 260 18 248 22 224C24 184 12 146 -12 118Z",
                0, 0, side, 1))
                p.Form(grip, red, 4, 5);
        foreach (var side in new[] { -1, 1 })
            using (var jaw =
                Paths.Parse("M-4 112C14 106 40 92 54 62C60 36 40 4 2 -6L2 12C20 20 28 38 22 56C16 72 4 80 -6 86Z", 0, 0, side, 1))
                p.Form(jaw, Material.Steel.Lit(0.1f), 3, 4);
        p.Ball(0, 98, 13, Chrome);
    });

    /// <summary>Brown jute, frayed.</summary>
    public static Figure Rags { get; } = new(new SKRect(-122, -74, 122, 78), p =>
    {
        var jute = Hemp.Of(new(176, 132, 84));
        foreach (var (x, y, turn, light) in new[] { (-16f, -6f, -13f, -0.16f), (12, 4, 9, 0.08f) })
            using (p.At(x, y, turn))
            {
                for (var i = 0; i < 13; i++)
                    p.Line(-82 + i * 13.5f, 34, -84 + i * 13.5f + i % 3 * 3, 56 + i % 2 * 7, jute.Color.Lit(light + 0.2f), 3.5f);
                p.Drape("M-78 -56C-50 -70 -20 -46 14 -60C40 -70 62 -52 84 -62C78 -30 100 0 86 38C60 52 40 30 12 42"
                    + "C-16 54 -50 32 -86 44C-100 10 -74 -20 -78 -56Z",
                    jute.Lit(light), 8,
                    "M-44 -54C-60 -20 -40 10 -54 36", "M0 -52C-10 -10 14 10 0 38", "M46 -58C36 -20 60 0 48 34");
            }
    });

    /// <summary>Dented, without a handle. With a horn's ball, rags and a match it becomes a smoker.</summary>
    public static Figure Teapot(bool hasLid = true, bool hasBall = false, bool smokes = false) =>
        new(new SKRect(hasBall ? -200 : -132, smokes ? -246 : -176, 148, 2), p =>
    {
        p.Form("M74 -62C106 -64 102 -116 132 -136L146 -126C128 -104 128 -46 74 -34Z", Tin.Lit(0.05f), 3, 3);
        if (hasBall)
        {
            p.Form(Paths.Rect(-112, -82, 34, 26), Material.Brass, 5);
            p.Ball(-148, -70, 48, Rubber);
            p.SoftLine(Paths.Parse("M-176 -90Q-164 -108 -142 -108"), SKColors.White.Fade(0.3f), 8, 3);
        }
        else
        {
            foreach (var y in new[] { -104f, -40 })
                p.Form(Paths.Rect(-108, y - 9, 30, 18), Tin.Lit(-0.2f), 5);
            foreach (var y in new[] { -104f, -40 })
                p.Fill(Paths.Oval(Paths.Rect(-112, y - 9, 10, 18)), Tone.Shade.Fade(0.8f));
        }
        p.Form("M-78 -112C-104 -84 -104 -26 -70 -4C-40 2 40 2 70 -4C104 -26 104 -84 78 -112C40 -126 -40 -126 -78 -112Z", Tin,
            5, 5);
        using (var dent = Paths.Oval(Paths.Rect(10, -74, 50, 36)))
        {
            p.SoftFill(dent, Tone.Shade.Fade(0.35f), 6);
            p.SoftLine(Paths.Parse("M18 -40Q40 -30 58 -48"), SKColors.White.Fade(0.5f), 4, 2);
        }
        p.Line(Paths.Parse("M-88 -30Q0 -16 88 -30"), Tin.Color.Lit(-0.4f).Fade(0.6f), 4);
        using (var mouth = Paths.Oval(Paths.Rect(-58, -128, 116, 26)))
        {
            p.Fill(mouth, Tone.Shade);
            p.Raise(mouth, 4);
        }
        if (hasLid)
        {
            p.Form("M-62 -116C-50 -148 50 -148 62 -116C40 -104 -40 -104 -62 -116Z", Tin.Lit(0.1f), 4, 3);
            p.Ball(0, -152, 17, new(new(60, 52, 58), Grain.None, Gloss: 0.4f));
        }
        if (smokes)
            for (var i = 0; i < 6; i++)
                using (var puff = Paths.Circle(134 - i * i * 4, -142 - i * 17, 10 + i * 4))
                    p.SoftFill(puff, new SKColor(236, 240, 244).Fade(0.75f - i * 0.08f), 5 + i);
    });

    /// <summary>The teapot's lid by itself.</summary>
    public static Figure Lid { get; } = new(new SKRect(-66, -62, 66, 4), p =>
    {
        p.Form("M-62 -8C-50 -40 50 -40 62 -8C40 4 -40 4 -62 -8Z", Tin.Lit(0.1f), 4, 3);
        p.Ball(0, -44, 17, new(new(60, 52, 58), Grain.None, Gloss: 0.4f));
    });

    public static Figure SparkPlug { get; } = new(new SKRect(-28, -206, 28, 0), p =>
    {
        p.Form(Paths.Rect(-7, -206, 14, 26), Chrome, 4, upright: true);
        using (var china = Paths.Mirrored("M0 -184L14 -184L17 -110L0 -108Z"))
            p.Form(china, new(new(244, 242, 234), Grain.None, Gloss: 0.4f), 3, 3, upright: true);
        foreach (var y in new[] { -168f, -152, -136 })
            p.Line(-14, y, 14, y, new SKColor(120, 128, 140).Fade(0.6f), 2.4f);
        p.Form("M-28 -112L28 -112L28 -82L20 -74L-20 -74L-28 -82Z", Material.Steel.Lit(0.1f), 3, 3, upright: true);
        for (var y = -72; y < -18; y += 9)
            p.Form(Paths.Rect(-17, y, 34, 8), Material.Steel, 3, upright: true);
        p.Line(Paths.Parse("M0 -18L0 -8M12 -18L12 0L-4 0"), Material.Steel.Color.Lit(0.2f), 6);
    });

    public static Prop Spanner { get; } = Tools.Spanner();

    /// <summary>A steel tube with a lever.</summary>
    public static Figure GreaseGun(bool hasCap = true) => new(new SKRect(-128, -84, 158, 44), p =>
    {
        p.Strand("M84 -14L112 -14C128 -14 130 -28 150 -34", Material.Steel.Color, 11);
        p.Strand("M66 -34C30 -78 -20 -78 -66 -70", Material.Steel.Color.Lit(0.1f), 13);
        p.Form(Paths.Rect(-84, -80, 54, 20), Enamel(new(206, 58, 50)), 9);
        p.Form(Paths.Rect(-92, -38, 176, 56), Material.Steel.Of(new(96, 130, 150)), 10);
        p.Form(Paths.Rect(52, -44, 38, 68), Material.Steel.Lit(0.1f), 7);
        if (hasCap)
        {
            p.Form(Paths.Rect(-122, -46, 40, 72), Material.Steel.Lit(-0.1f), 8);
            for (var y = -36; y < 22; y += 10)
                p.Line(-118, y, -86, y, Tone.Shade.Fade(0.5f), 3);
        }
        else
        {
            using var mouth = Paths.Oval(Paths.Rect(-102, -36, 20, 52));
            p.Fill(mouth, new(226, 158, 56));
            p.Sink(mouth, 3);
        }
    });

    /// <summary>On a red tag.</summary>
    public static Figure MotorKey { get; } = new(new SKRect(-128, -44, 90, 92), p =>
    {
        p.Strand("M-60 -2C-96 0 -92 30 -84 42", Material.Steel.Color.Lit(0.2f), 5);
        using (p.At(-82, 62, -14))
        {
            p.Form("M-38 -20L22 -20L40 0L22 20L-38 20Z", Enamel(new(206, 50, 48)), 3, 4);
            p.Fill(Paths.Circle(22, 0, 5), Tone.Shade);
        }
        p.Put(new Prop(Keys.Flat(Material.Steel)), 0, 34, 70, Footing.Lying);
    });

    public static Figure Hammer { get; } = new(new SKRect(-66, -212, 70, 0), p =>
    {
        p.Form("M-13 -172L13 -172L16 -60C20 -30 18 0 0 0C-18 0 -20 -30 -16 -60Z", Ash, 3, 4, upright: true);
        p.Form("M-62 -208L-34 -208L-26 -202L28 -202C48 -202 62 -192 70 -172C54 -182 40 -176 28 -168L-26 -168L-34 -162"
            + "L-62 -162Z",
            Material.Steel.Lit(-0.1f), 3, 5);
    });

    /// <summary>Black rubber, as large as a fist.</summary>
    public static Figure HornBall { get; } = new(new SKRect(-58, -132, 58, 2), p =>
    {
        p.Form("M-18 -128L18 -128L22 -96L-22 -96Z", Material.Brass, 3, 2);
        p.Form("M-22 -104C-66 -92 -70 0 0 0C70 0 66 -92 22 -104Z", Rubber, 3, 3);
        p.SoftLine(Paths.Parse("M-40 -44C-38 -66 -24 -80 -8 -84"), SKColors.White.Fade(0.42f), 9, 4);
    });

    /// <summary>Spokes and a fat tyre.</summary>
    public static Figure FrontWheel { get; } = new(new SKRect(-104, -104, 104, 104), p =>
    {
        using var tyre = Paths.Make(b =>
        {
            b.AddCircle(0, 0, 104);
            b.AddCircle(0, 0, 74);
        }, SKPathFillType.EvenOdd);
        p.Form(tyre, Rubber, 5, 3);
        for (var i = 0; i < 30; i++)
            using (p.At(0, 0, i * 12))
                p.Line(97, -4, 103, 4, Tone.Shade.Fade(0.8f), 3);
        for (var i = 0; i < 14; i++)
            using (p.At(0, 0, i * 360f / 14))
                p.Line(6, 14, 74, 0, Material.Steel.Color.Lit(0.45f), 2.6f);
        p.MetalRing(0, 0, 77, 68, Chrome);
        p.Ball(0, 0, 20, Chrome);
        p.Nut(0, 0, 11, Material.Steel);
    });

    /// <summary>Chrome, with a dent.</summary>
    public static Figure ExhaustPipe { get; } = new(new SKRect(-158, -58, 158, 46), p =>
    {
        p.Strand("M-150 -46C-120 -48 -112 -2 -80 0L-60 0", Chrome.Color, 17);
        p.Form("M-70 -14L-40 -30L112 -34L154 -22L154 18L112 34L-40 26L-70 12Z", Chrome, 4, 5);
        using (var dent = Paths.Oval(Paths.Rect(10, -14, 52, 24)))
            p.SoftFill(dent, Tone.Shade.Fade(0.45f), 5);
        using (var mouth = Paths.Oval(Paths.Rect(144, -20, 14, 36)))
            p.Fill(mouth, Tone.Shade);
        p.Line(-32, -30, -32, 26, Tone.Shade.Fade(0.4f), 3);
    });

    /// <summary>Wild vine, coiled.</summary>
    public static Figure Vine { get; } = new(new SKRect(-112, -92, 112, 92), p =>
    {
        for (var i = 0; i < 4; i++)
            p.Strand($"M{-84 + i * 5} {i * 4}C{-84 + i * 5} {-92 + i * 6} {86 - i * 6} {-88 + i * 6} {84 - i * 5} {i * 3}"
                + $"C{82 - i * 5} {88 - i * 5} {-80 + i * 6} {90 - i * 6} {-84 + i * 5} {i * 4}",
                new SKColor(128, 104, 66).Lit(i * 0.06f), 11);
        for (var i = 0; i < 15; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 15);
            p.Leaf(cos * 74, sin * 64, 31, i * 24 + (i % 2 == 0 ? 50 : -40), Fern.Lit(i % 3 * 0.12f));
        }
    });

    /// <summary>Off a red coat.</summary>
    public static Figure CoatButton { get; } =
        new(new SKRect(-52, -52, 52, 52), p => p.Button(0, 0, 50, Enamel(new(178, 48, 54))));
}
