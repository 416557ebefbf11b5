using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Shell.EarnedCoins;

/// <summary>A toy that Father never finished: ticking in brown paper and string, and a place where the stamp is missing.</summary>
internal static class CupboardParcel
{
    private static readonly Material paper = new(new(178, 130, 82), Grain.Paper, 1, 0.9f);

    public static Painting Painting { get; } = Cutout.Of("parcel", CupboardToys.Width, CupboardToys.Height, p =>
    {
        var (box, stamp, twine) = (new SKRect(82, 62, 298, 318), new SKRect(214, 82, 274, 148), new SKColor(226, 200, 150));
        p.Shadow(box, 9, 0.7f);
        p.Form(box, paper, 5);
        using (p.Inside(box))
        {
            foreach (var (x, y, toX, toY) in new[] { (0f, 0f, 0.22f, 0.2f), (1, 0, 0.8f, 0.24f), (0, 1, 0.16f, 0.78f), (1, 1, 0.86f, 0.72f) })
                p.Line(box.Left + box.Width * x, box.Top + box.Height * y, box.Left + box.Width * toX, box.Top + box.Height * toY, Tone.Shade.Fade(0.28f), 5);
            p.Strand("M190 62L190 318", twine, 9);
            p.Strand("M82 170L298 170", twine, 9);
            Hole(p, 136, 244);
        }
        using var gap = SKPathEffect.CreateDash([6, 5], 0);
        using var pencil = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 3, Color = new(92, 56, 34), PathEffect = gap };
        p.Canvas.DrawRect(stamp, pencil);
        p.Strand("M190 159C150 115 138 165 190 165", twine, 7);
    }, brightness: 1);

    /// <summary>Something behind it ticks.</summary>
    private static void Hole(Painter p, float x, float y)
    {
        using var hole = Paths.Parse("M-32 4L-20 -22L-2 -14L14 -30L22 -8L36 2L20 14L18 32L-4 22L-24 28Z", x, y);
        p.Fill(hole, new(24, 16, 26));
        using (p.Inside(hole))
        {
            p.Ball(x + 6, y + 8, 26, Material.Brass.Lit(-0.35f));
            p.Line(x + 6, y + 8, x - 4, y - 10, new(255, 236, 190), 4);
        }
        p.Hollow(hole, 6);
    }
}
