using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// The dark of a room whose lamps are out, to be laid over its lit background. Some places stay readable, as if the moon
/// touched them. Fade it out, and the light comes on.
/// </summary>
public static class Veil
{
    private static readonly SKColor Night = new(9, 12, 40);

    /// <param name="darkness">0 leaves all light, 1 none.</param>
    /// <param name="readable">Places to find in the dark, in units of the picture.</param>
    public static Painting Over(string name, float darkness, params SKRect[] readable) =>
        new(name, 1920, 1080, scale => Paint(scale, darkness, readable)) { IsTransparent = true };

    /// <summary>The shadows that one hanging lamp leaves in a room: clear around it, dark in the corners.</summary>
    public static Painting Pool(string name, SKPoint lamp) =>
        new(name, 1920, 1080, scale => PaintPool(scale, lamp)) { IsTransparent = true };

    private static SKImage PaintPool(float scale, SKPoint lamp)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(1920 * scale), (int)MathF.Ceiling(1080 * scale)));
        var canvas = surface.Canvas;
        canvas.Scale(scale);
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateRadialGradient(lamp, 1150, [Night.Fade(0), Night.Fade(0), Night.Fade(0.34f), Night.Fade(0.7f)], [0, 0.3f, 0.65f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
        return surface.Snapshot();
    }

    private static SKImage Paint(float scale, float darkness, SKRect[] readable)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(1920 * scale), (int)MathF.Ceiling(1080 * scale)));
        var canvas = surface.Canvas;
        canvas.Scale(scale);
        canvas.Clear(Night.Fade(darkness));
        foreach (var place in readable)
        {
            // An oval half as large again, so that the whole place is clear and the rim soft.
            using var moonlight = new SKPaint { BlendMode = SKBlendMode.DstOut };
            moonlight.Shader = SKShader.CreateRadialGradient(SKPoint.Empty, 1, [SKColors.Black.Fade(0.62f), SKColors.Black.Fade(0.5f), SKColors.Black.Fade(0)],
                [0, 0.5f, 1], SKShaderTileMode.Clamp, SKMatrix.CreateScaleTranslation(place.Width * 0.9f, place.Height * 0.9f, place.MidX, place.MidY));
            canvas.DrawPaint(moonlight);
        }
        return surface.Snapshot();
    }
}
