using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>What stands in a doctor's rooms.</summary>
public static class Surgeries
{
    private static readonly Material Chrome = Material.Steel.Lit(0.3f) with { Gloss = 0.9f };

    /// <summary>Three frames of cloth that keep off looks.</summary>
    public static Figure FoldingScreen(Material cloth) => new(new SKRect(-126, -300, 126, 0), p =>
    {
        for (var i = 0; i < 3; i++)
        {
            var (left, lean) = (-122 + i * 82f, i % 2 == 0 ? 12f : -12);
            using var frame = Paths.Polygon(new(left, -292 - lean / 2), new(left + 80, -292 + lean / 2), new(left + 80, -10 - lean / 2), new(left, -10 + lean / 2));
            p.Shadow(frame, 6);
            p.Shape(frame, cloth.Lit(i % 2 == 0 ? 0.04f : -0.1f));
            using (p.Inside(frame))
                for (var x = left + 14; x < left + 76; x += 13)
                    using (var fold = Paths.Parse($"M{x} -290C{x + 3} -190 {x - 3} -100 {x} 0"))
                        p.SoftLine(fold, cloth.Color.Lit(-0.5f).Fade(0.4f), 5, 2.4f);
            p.Line(frame, Chrome.Color.Lit(-0.5f), 9);
            p.Line(frame, Chrome.Color.Lit(0.1f), 6);
        }
        foreach (var x in new[] { -118f, -40, 40, 118 })
            p.Ball(x, -5, 6, Chrome);
    });
}
