using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>Draws a tinted picture with objects that are made once.</summary>
internal sealed class PicturePaint
{
    private static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear, SKMipmapMode.None);
    private readonly SKPaint paint = new() { IsAntialias = false };
    private Colour tint = Colour.White;

    public void Draw(SKCanvas canvas, SKImage image, SKRect source, SKRect target, Colour colour, float opacity)
    {
        var tone = colour.WithOpacity(1);
        if (tone != tint)
        {
            tint = tone;
            paint.ColorFilter?.Dispose();
            paint.ColorFilter = tone == Colour.White ? null : SKColorFilter.CreateBlendMode(tone, SKBlendMode.Modulate);
        }
        paint.ColorF = new SKColorF(0, 0, 0, opacity);
        canvas.DrawImage(image, source, target, smooth, paint);
    }
}
