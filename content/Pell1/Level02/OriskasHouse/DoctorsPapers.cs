using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>Paper and film: notes, charts, pictures, books.</summary>
internal static class DoctorsPapers
{
    public static readonly SKColor Ink = new(92, 66, 140);

    private static readonly Material Paper = new(new(248, 240, 224), Grain.Paper, 1, 0.4f);

    /// <summary>Oriska's writing: one long wave a line.</summary>
    public static void Wave(this Painter p, float left, float right, float y, float height, float width)
    {
        var dice = p.Dice(new SKRect(left, y, right, y + height));
        using var line = Paths.Make(b =>
        {
            b.MoveTo(left, y);
            for (var x = left; x < right - height * 0.4f; x += height * 0.9f)
                b.CubicTo(x + height * 0.2f, y - height * dice.Between(0.3f, 1), x + height * 0.5f,
                    y + height * dice.Between(0.1f, 0.5f), x + height * 0.9f, y + dice.Between(-0.1f, 0.1f) * height);
        });
        p.Line(line, Ink.Fade(0.85f), width);
    }

    /// <summary>An open eye, cut into what it stands on.</summary>
    public static void Eye(this Painter p, float x, float y, float size, SKColor color, float depth = 0)
    {
        using var eye = Paths.Make(path =>
        {
            foreach (var scale in new[] { 1, 0.8f })
                using (var lids = Paths.Parse("M-50 0C-26 -36 26 -36 50 0C26 36 -26 36 -50 0Z", scaleX: scale))
                    path.AddPath(lids);
            path.AddCircle(0, 0, 17);
            path.AddCircle(6, -6, 5);
        }, SKPathFillType.EvenOdd);
        p.Engrave(eye, x, y, size / 100, color, depth: depth);
    }

    /// <summary>The envelope of clay, upright. Where a stamp should be, the paper is a shade paler.</summary>
    public static Sculpture Letter { get; } = new(c =>
    {
        var paper = new Material(new(226, 204, 160), Grain.Paper, 1, 0.5f);
        c.Block(paper, new(0, -8.4f, 0), new(26, 16.8f, 1), 0.4f);
        c.Cut(paper.Lit(0.07f), "M-12.6 -16.4L12.6 -16.4L1 -7.2C0.4 -6.8 -0.4 -6.8 -1 -7.2Z", 1.5f, 0.3f);
        c.Block(paper.Lit(0.24f), new(9.4f, -3.4f, 0.4f), new(4.4f, 4.8f, 0.4f), 0.1f);
        for (var line = 0; line < 2; line++)
            c.Bend(Makings.Glaze(Ink), 0.16f, 0.16f, 0, [.. Enumerable.Range(0, 18 - line * 6)
                .Select(i =>
                    new Vector3(-9.6f + i * 0.8f, -4.6f + line * 2 + (i % 2 == 0 ? -0.5f : 0.3f + i * 5 % 3 * 0.1f), 0.6f))]);
    });

    /// <summary>A yellow sheet with three waves and a teacup.</summary>
    public static Figure Note() => new(new SKRect(-72, -90, 72, 90), p =>
    {
        p.Form("M-70 -88L70 -88L72 66L48 90L-72 88Z", new Material(new(252, 230, 150), Grain.Paper, 1, 0.4f), 2, 2);
        p.Form("M72 66L48 90L46 62Z", new Material(new(226, 196, 110), Grain.Paper), 1.6f, 1);
        for (var i = 0; i < 3; i++)
            p.Wave(-54, 54 - i * 14, -52 + i * 34, 20, 4);
        p.Engrave("game-icons:coffee-cup", -28, 56, 42, Ink, depth: 0);
        p.Form(new SKRect(-12, -98, 12, -76), SurgeryMaterials.PinkEnamel, 8);
    });

    /// <summary>An envelope. Where a stamp should be, the paper is a shade paler.</summary>
    public static Figure Envelope() => new(new SKRect(-110, -72, 110, 72), p =>
    {
        var paper = Material.Parchment;
        p.Form(new SKRect(-110, -72, 110, 72), paper, 5);
        using (var flap = Paths.Parse("M-110 -70L-12 14C-4 20 4 20 12 14L110 -70"))
            p.Line(flap, Tone.Shade.Fade(0.28f), 2.6f);
        p.Fill(new SKRect(66, -60, 98, -22), new SKColor(255, 250, 236).Fade(0.6f), 2);
        p.Wave(-64, 40, 42, 20, 4);
    });
}
