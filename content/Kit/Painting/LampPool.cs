using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>What one small lamp makes of a bright room: warm air around it, shadows in the corners. Lay it over the lit background.</summary>
public static class LampPool
{
    private static readonly SKColor Shadow = new(12, 13, 44), Glow = new(255, 172, 84);

    /// <param name="lamp">Where the flame is in the picture.</param>
    public static Painting Around(string name, SKPoint lamp) => new(name, 1920, 1080, scale => Paint(scale, lamp)) { IsTransparent = true };

    private static SKImage Paint(float scale, SKPoint lamp)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(1920 * scale), (int)MathF.Ceiling(1080 * scale)));
        var canvas = surface.Canvas;
        canvas.Scale(scale);
        Ring(canvas, lamp, 1180, [Shadow.Fade(0), Shadow.Fade(0), Shadow.Fade(0.4f), Shadow.Fade(0.76f)], [0, 0.26f, 0.62f, 1]);
        Ring(canvas, lamp, 460, [Glow.Fade(0.2f), Glow.Fade(0.07f), Glow.Fade(0)], [0, 0.45f, 1]);
        return surface.Snapshot();
    }

    private static void Ring(SKCanvas canvas, SKPoint middle, float radius, SKColor[] colors, float[] stops)
    {
        using var paint = new SKPaint { Shader = SKShader.CreateRadialGradient(middle, radius, colors, stops, SKShaderTileMode.Clamp) };
        canvas.DrawPaint(paint);
    }
}
