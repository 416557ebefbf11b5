using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// What one small lamp makes of a bright room: warm air around it, shadows in the corners. Lay it over the whole lit background; all
/// of it is so soft that a few pixels are enough.
/// </summary>
public static class LampPool
{
    private static readonly SKColor Shadow = new(12, 13, 44), Glow = new(255, 172, 84);

    private const int Width = 1920 / Part, Height = 1080 / Part, Part = 4;

    /// <param name="lamp">Where the flame is in the picture.</param>
    public static Painting Around(string name, SKPoint lamp) => new(name, Width, Height, scale => Paint(scale, lamp));

    private static SKImage Paint(float scale, SKPoint lamp)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(Width * scale), (int)MathF.Ceiling(Height * scale)));
        var canvas = surface.Canvas;
        canvas.Scale(scale / Part);
        Ring(canvas, lamp, 1180, [Shadow.Fade(0), Shadow.Fade(0), Shadow.Fade(0.24f), Shadow.Fade(0.6f)], [0, 0.26f, 0.62f, 1]);
        Ring(canvas, lamp, 620, [Glow.Fade(0.24f), Glow.Fade(0.07f), Glow.Fade(0)], [0, 0.45f, 1]);
        return surface.Snapshot();
    }

    private static void Ring(SKCanvas canvas, SKPoint middle, float radius, SKColor[] colors, float[] stops)
    {
        using var paint = new SKPaint { Shader = SKShader.CreateRadialGradient(middle, radius, colors, stops, SKShaderTileMode.Clamp) };
        canvas.DrawPaint(paint);
    }
}
