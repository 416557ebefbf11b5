using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>Draws a tinted picture with objects that are made once.</summary>
internal sealed class PicturePaint
{
    private const int DrawingsToRest = 4;

    private static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear, SKMipmapMode.None);
    private readonly SKPaint paint = new() { IsAntialias = false };
    private Colour tint = Colour.White;
    private PictureFit fit;
    private int drawings;

    /// <summary>Draws a picture that the store may still have to decode: then nothing is seen of it yet.</summary>
    /// <param name="inWholePixels">It may lie up to a pixel off.</param>
    public void Draw(SKCanvas canvas, PictureStore pictures, Picture picture, SKRect target, Colour colour, float opacity, bool inWholePixels = false)
    {
        var view = canvas.TotalMatrix;
        var corner = new SKPoint(MathF.Floor(view.TransX), MathF.Floor(view.TransY));
        (view.TransX, view.TransY) = inWholePixels ? (0, 0) : (view.TransX - corner.X, view.TransY - corner.Y);
        var wanted = new PictureFit(view, target, colour.WithOpacity(1));
        drawings = wanted == fit ? drawings + 1 : 0;
        fit = wanted;
        // A graphics card fits pictures for nothing.
        if (drawings >= DrawingsToRest && canvas.Context is null && pictures.GetFitted(picture, fit) is { } fitted)
        {
            Mix(Colour.White, opacity);
            canvas.Save();
            canvas.ResetMatrix();
            canvas.DrawImage(fitted, corner.X + fit.Pixels.Left, corner.Y + fit.Pixels.Top, SKSamplingOptions.Default, paint);
            canvas.Restore();
        }
        else if (pictures.Get(picture, fit.PixelWidth) is { } image)
        {
            Draw(canvas, image, target, colour, opacity);
        }
    }

    public void Draw(SKCanvas canvas, SKImage image, SKRect target, Colour colour, float opacity)
    {
        Mix(colour, opacity);
        canvas.DrawImage(image, target, smooth, paint);
    }

    private void Mix(Colour colour, float opacity)
    {
        var tone = colour.WithOpacity(1);
        if (tone != tint)
        {
            tint = tone;
            paint.ColorFilter?.Dispose();
            paint.ColorFilter = PictureFit.FilterFor(tone);
        }
        paint.ColorF = new SKColorF(0, 0, 0, opacity);
    }
}
