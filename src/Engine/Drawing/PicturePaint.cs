using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>Draws a tinted picture with objects that are made once.</summary>
internal sealed class PicturePaint
{
    private static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear, SKMipmapMode.None);
    private readonly SKPaint paint = new() { IsAntialias = false };
    private Colour tint = Colour.White;

    /// <summary>Draws a picture that the store may still have to decode: then nothing is seen of it yet.</summary>
    public void Draw(SKCanvas canvas, PictureStore pictures, Picture picture, SKRect target, Colour colour, float opacity)
    {
        var view = canvas.TotalMatrix;
        if (pictures.Get(picture, target.Width * MathF.Sqrt(view.ScaleX * view.ScaleX + view.SkewY * view.SkewY)) is { } image)
            Draw(canvas, image, target, colour, opacity);
    }

    public void Draw(SKCanvas canvas, SKImage image, SKRect target, Colour colour, float opacity)
    {
        var tone = colour.WithOpacity(1);
        if (tone != tint)
        {
            tint = tone;
            paint.ColorFilter?.Dispose();
            paint.ColorFilter = tone == Colour.White ? null : SKColorFilter.CreateBlendMode(tone, SKBlendMode.Modulate);
        }
        paint.ColorF = new SKColorF(0, 0, 0, opacity);
        canvas.DrawImage(image, target, smooth, paint);
    }
}
