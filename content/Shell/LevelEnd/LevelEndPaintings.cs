using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Shell;

internal static class LevelEndPaintings
{
    private const int Beams = 14, Reach = 480, Breadth = 48;

    /// <summary>Light that breaks out behind the stars, half as large as it is shown.</summary>
    public static Painting Rays { get; } = Cutout.Of("rays", 2 * Reach, 2 * Reach, p =>
    {
        using var light = new SKPaint { IsAntialias = true };
        light.Shader = SKShader.CreateRadialGradient(default, Reach, [Warm.Fade(0.4f), Warm.Fade(0.14f), Warm.Fade(0)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
        p.Canvas.Save();
        p.Canvas.Translate(Reach, Reach);
        using var beam = Paths.Parse($"M0 0L{-Breadth} {-Reach}L{Breadth} {-Reach}Z");
        for (var i = 0; i < Beams; i++)
        {
            p.Canvas.DrawPath(beam, light);
            p.Canvas.RotateDegrees(360f / Beams);
        }
        p.Canvas.Restore();
    }, brightness: 1);

    private static readonly SKColor Warm = new(255, 208, 128);
}
