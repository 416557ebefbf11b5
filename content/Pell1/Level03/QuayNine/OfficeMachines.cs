using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The machines of the office. Each is drawn once, for its room and for its close-up.</summary>
internal static class OfficeMachines
{
    private static readonly Material Red = new(new(168, 52, 46), Grain.None, Gloss: 0.5f),
        Black = new(new(46, 44, 58), Grain.None, Gloss: 0.45f);

    /// <summary>A hand press of iron: a bed with paper on it, a plate, a screw and a long lever.</summary>
    public static Figure HandPress { get; } = new(new SKRect(0, 0, 320, 300), p =>
    {
        var iron = Material.Iron.Of(new(70, 74, 88));
        p.Form(Paths.Rect(36, 268, 248, 28), iron.Lit(-0.1f), 5);
        using (var frame = Paths.Make(b =>
        {
            b.AddPath(Paths.Parse("M44 268L52 60C56 16 120 8 160 8C200 8 264 16 268 60L276 268Z"));
            b.AddPath(Paths.Parse("M82 268L86 96C90 60 124 56 160 56C196 56 230 60 234 96L238 268Z"));
        }, SKPathFillType.EvenOdd))
            p.Form(frame, iron, 3, 5, upright: true);
        p.Engrave("game-icons:anchor", 160, 34, 30, Material.Brass.Color, depth: 1);
        p.Form(Paths.Rect(147, 54, 26, 116), Material.Steel, 3, upright: true);
        for (var y = 100f; y < 166; y += 9)
            p.Line(147, y, 173, y + 5, Tone.Shade.Fade(0.5f), 2.4f);
        p.Form("M156 74L312 46L314 56L160 92Z", Material.Steel.Lit(0.05f), 2, 3);
        p.Ball(310, 50, 13, Material.Mahogany);
        p.Ball(160, 84, 20, Material.Brass);
        p.Form(Paths.Rect(96, 168, 128, 22), iron.Lit(0.12f), 4);
        p.Form(Paths.Rect(8, 228, 304, 18), Material.Oak.Lit(-0.1f), 3);
        p.Shape(Paths.Rect(60, 220, 200, 8), Material.Parchment.Of(new(236, 226, 204)), 2);
        p.Form(Paths.Rect(8, 244, 304, 10), Material.Brass.Lit(-0.2f), 3);
    });

    /// <summary>A paper shredder as high as a table: rollers on top, a bin with a window full of strips below.</summary>
    public static Figure Shredder { get; } = new(new SKRect(0, 0, 220, 320), p =>
    {
        p.Form(Paths.Rect(14, 96, 192, 220), Material.Painted.Of(new(104, 112, 118)), 8);
        p.Form("M6 100L18 40C20 28 30 22 42 22L178 22C190 22 200 28 202 40L214 100Z", Black, 3, 5);
        p.Fill(Paths.Rect(44, 50, 132, 12), Tone.Shade, 5);
        foreach (var x in new[] { 58f, 80, 102, 124, 146 })
            p.Form(Paths.Rect(x, 52, 14, 8), Material.Steel, 2, upright: true);
        p.Ball(186, 82, 6, Red);
        var window = Paths.Rect(38, 140, 144, 128);
        p.Plate(window.Shrink(-8), Material.Steel.Lit(-0.2f), 8, 3);
        p.Fill(window, new(46, 42, 58), 5);
        using (p.Inside(window))
            Shreds(p, new SKRect(window.Left, window.Top + 34, window.Right, window.Bottom), 90);
        p.Hollow(window, 8);
        p.Handle(110, 294, 60, Material.Steel);
    });

    /// <summary>The window of the shredder with nothing behind it.</summary>
    public static Figure EmptyBin { get; } = new(new SKRect(0, 0, 144, 128), p =>
    {
        var window = Paths.Rect(0, 0, 144, 128);
        p.Fill(window, new(46, 42, 58), 5);
        p.Hollow(window, 12);
    });

    /// <summary>Paper that has been cut into strips.</summary>
    public static void Shreds(Painter p, SKRect r, int count)
    {
        var dice = p.Dice(r);
        for (var i = 0; i < count * 2; i++)
        {
            var (x, y, bend) = (dice.Between(r.Left, r.Right), dice.Between(r.Top + r.Height * 0.3f, r.Bottom),
                dice.Between(-0.5f, 0.5f) * r.Width * 0.3f);
            var (half, length) = (r.Width * 0.008f, r.Height * dice.Between(0.3f, 0.55f));
            using var strip = Paths.Parse($"M{x - half} {y}C{x - half + bend * 0.2f} {y - length * 0.5f} {x - half + bend} {y - length * 0.5f} {x - half + bend} {y - length}L{x + half + bend} {y - length}C{x + half + bend} {y - length * 0.5f} {x + half + bend * 0.2f} {y - length * 0.5f} {x + half} {y}Z");
            p.Shadow(strip, half * 0.7f, 0.5f);
            p.Fill(strip,
                dice.Pick(new SKColor[] { new(236, 228, 208), new(216, 206, 188), new(244, 238, 222), new(206, 120, 96) }));
        }
    }

    /// <summary>A glass ball on a red foot, made for chewing gum, and sold out.</summary>
    public static Figure GumMachine { get; } = new(new SKRect(0, 0, 140, 270), p =>
    {
        p.Form("M46 160L94 160L88 236L112 262L28 262L52 236Z", Red, 3, 4, upright: true);
        p.Form("M30 118L110 118L116 170L24 170Z", Red.Lit(0.06f), 4, 4);
        p.Plate(Paths.Rect(54, 128, 32, 30), Material.Brass, 5, 2);
        p.Fill(Paths.Rect(66, 134, 6, 16), Tone.Shade, 2);
        using (var glass = Paths.Circle(70, 66, 58))
        {
            p.Shadow(glass, 6, 0.5f);
            p.Fill(glass, new SKColor(176, 206, 220).Fade(0.34f));
            p.Hollow(glass, 9, 0.5f);
            p.Line(glass, new SKColor(226, 240, 246).Fade(0.6f), 2.4f);
            using (p.Inside(glass))
            {
                p.SoftLine(Paths.Parse("M30 46C36 26 52 18 66 18"), SKColors.White.Fade(0.75f), 8, 3);
                p.SoftLine(Paths.Parse("M108 88C102 104 90 112 80 114"), SKColors.White.Fade(0.35f), 6, 4);
            }
        }
        p.Form("M50 10L90 10C88 2 80 -2 70 -2C60 -2 52 2 50 10Z", Red, 2);
        p.Ball(70, 0, 6, Material.Brass);
    });

    /// <summary>A wall telephone of black enamel, with a flap for coins that fell through.</summary>
    public static Figure WallTelephone { get; } = new(new SKRect(0, 0, 150, 220), p =>
    {
        p.Form(Paths.Rect(16, 10, 118, 200), Black, 14);
        p.Plate(Paths.Rect(34, 26, 82, 14), Material.Brass, 4, 2);
        p.Fill(Paths.Rect(62, 31, 26, 4), Tone.Shade, 2);
        p.Ball(75, 102, 42, Material.Steel.Lit(0.1f));
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.56f - 0.9f);
            p.Fill(Paths.Rect(75 + cos * 30 - 6, 102 + sin * 30 - 6, 12, 12), new SKColor(28, 26, 38), 6);
        }
        p.Ball(75, 102, 14, Black.Lit(0.1f));
        p.Plate(Paths.Rect(50, 164, 50, 32), Material.Brass.Lit(-0.1f), 5, 3);
        p.Form("M4 34C-6 60 -6 140 4 168C14 176 26 168 26 156L24 128C18 118 18 84 24 74L26 46C26 32 12 26 4 34Z",
            Black.Lit(0.12f), 3, 5, upright: true);
    });

    /// <summary>A machine that gives cards to those who light its eight lamps.</summary>
    public static Figure CardMachine { get; } = new(new SKRect(0, 0, 300, 340), p =>
    {
        var plum = Material.Painted.Of(new(146, 96, 132));
        p.Form("M16 60C16 24 60 8 150 8C240 8 284 24 284 60L284 332L16 332Z", plum, 5, 6);
        p.Form(Paths.Rect(6, 320, 288, 18), Material.Brass.Lit(-0.2f), 4);
        p.Ball(150, 124, 96, Material.Brass);
        using (var field = Paths.Circle(150, 124, 84))
        {
            p.Fill(field, new(38, 34, 52));
            p.Hollow(field, 12);
        }
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
            p.Ball(150 + sin * 64, 124 - cos * 64, 13, Material.Brass.Lit(-0.2f));
            p.Ball(150 + sin * 64, 124 - cos * 64, 9, new Material(new(110, 84, 60), Grain.None, Gloss: 0.5f));
        }
        p.Form("M144 124L156 124L153 74L147 74Z", Material.Steel, 1, 3, upright: true);
        p.Ball(150, 124, 13, Material.Brass);
        var tray = Paths.Rect(70, 250, 160, 46);
        p.Plate(tray, Material.Brass, 6, 3);
        p.Fill(tray.Shrink(12, 14), Tone.Shade, 4);
    });

    /// <summary>The mouth of the post tube that runs round the whole house, with its lever.</summary>
    public static void PostTube(Painter p, SKRect r, Material brass)
    {
        var (x, unit) = (r.MidX, r.Width / 100);
        p.Pipe(x, r.Top - 40, x, r.Bottom - unit * 60, unit * 46, brass);
        foreach (var y in new[] { r.Top + r.Height * 0.12f, r.Top + r.Height * 0.46f })
            p.Form(Paths.Rect(x - unit * 30, y, unit * 60, unit * 14), brass.Lit(0.06f), 4);
        var mouth = Paths.Rect(x - unit * 44, r.Bottom - unit * 130, unit * 88, unit * 110);
        p.Plate(mouth, brass.Lit(-0.06f), unit * 12, 4);
        using (var hole = Paths.Circle(mouth.MidX, mouth.MidY - unit * 6, unit * 28))
        {
            p.Fill(hole, Tone.Shade);
            p.Hollow(hole, unit * 8);
            p.Line(hole, brass.Color.Lit(0.2f), unit * 5);
        }
        p.Form(Paths.Rect(mouth.Left - unit * 6, mouth.Bottom - unit * 4, mouth.Width + unit * 12, unit * 14),
            Material.Mahogany, 3);
    }
}
