using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Beehives like small towers.</summary>
public static class Hives
{
    /// <summary>A hive of boxes on four legs under a roof, about 200 high. The bees go in at its foot.</summary>
    public static Figure Tower(Material paint, int boxes = 3) => new(new SKRect(-58, -46 * boxes - 40, 58, 0), p =>
    {
        foreach (var x in new[] { -44f, 32 })
            p.Form(new SKRect(x, -26, x + 12, 0), paint.Lit(-0.4f), 1.6f, upright: true);
        for (var i = 0; i < boxes; i++)
        {
            var box = new SKRect(-48, -22 - 46 * (i + 1), 48, -22 - 46 * i);
            p.Shape(box, paint.Lit(i % 2 * -0.07f), 3);
            p.Raise(box, 2.4f, 3);
            p.Fill(new SKRect(-16, box.Top + 14, 16, box.Top + 21), Tone.Shade.Fade(0.55f), 3.5f);
        }
        p.Form(new SKRect(-54, -30, 54, -20), paint.Lit(0.1f), 3);
        p.Fill(new SKRect(-22, -38, 22, -30), Tone.Shade.Fade(0.9f), 3);
        using var roof = Paths.Parse("M-58 0L-50 -20L50 -20L58 0Z", 0, -20 - 46 * boxes);
        p.Form(roof, Material.Steel.Lit(0.3f) with { Gloss = 0.5f }, 2, 3);
    });
}
