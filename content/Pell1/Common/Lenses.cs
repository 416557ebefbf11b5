using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>The lens that can read the dark. It belongs to the Museum of Time, and is borrowed.</summary>
internal static class Lenses
{
    private static readonly Material Silver = Material.Steel.Of(new(232, 238, 248));

    /// <summary>Thick clear glass in a silver rim, seen from the front.</summary>
    /// <param name="hasLabel">The museum's number still hangs on it.</param>
    public static Figure Borrowed(bool hasLabel = true) => new(new SKRect(-100, -100, hasLabel ? 136 : 100, hasLabel ? 128 : 100), p =>
    {
        p.MetalRing(0, 0, 98, 78, Silver);
        for (var i = 0; i < 24; i++)
            using (p.At(0, 0, i * 15))
                p.Line(0, -96, 0, -91, Silver.Color.Lit(-0.5f), 3);
        using (var glass = Paths.Circle(0, 0, 79))
        {
            using (var body = new SKPaint { IsAntialias = true })
            {
                body.Shader = SKShader.CreateRadialGradient(new(-16, -20), 96,
                    [new(236, 248, 255, 90), new(196, 224, 246, 120), new(110, 148, 206, 190), new(214, 232, 255, 235)], [0, 0.55f, 0.86f, 1], SKShaderTileMode.Clamp);
                p.Canvas.DrawPath(glass, body);
            }
            using (p.Inside(glass))
            {
                p.SoftLine(Paths.Parse("M-58 -14C-52 -44 -28 -60 4 -62"), SKColors.White.Fade(0.95f), 15, 4);
                p.SoftLine(Paths.Parse("M56 18C50 42 34 56 12 62"), new SKColor(255, 226, 178).Fade(0.7f), 8, 4);
                p.Ball(-32, 26, 5, new(new(255, 255, 255, 200), Grain.None));
            }
            p.Line(glass, new SKColor(250, 254, 255).Fade(0.8f), 3);
        }
        if (!hasLabel)
            return;
        p.Line(Paths.Parse("M68 66C84 74 92 78 98 86"), new(176, 52, 50), 4);
        using (p.At(104, 102, 194))
        {
            p.Form("M-30 -18L22 -18L32 0L22 18L-30 18Z", Material.Parchment.Of(new(244, 232, 204)), 2, 3);
            p.Ball(20, 0, 4, Material.Brass);
            p.Line(-22, -6, 8, -6, new(96, 72, 84), 4);
            p.Line(-22, 6, 0, 6, new(96, 72, 84), 4);
        }
    });
}
