using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>Draws a tinted picture with objects that are made once.</summary>
/// <param name="isLight">Draws the light of a <see cref="Sheen"/> on it, which appears once it is made.</param>
internal sealed class PicturePaint(bool isLight = false)
{
    private const int DrawingsToRest = 4;

    /// <summary>A tint that changes all the time is mixed anew in each drawing.</summary>
    private const int DrawingsToStay = 2;

    /// <summary>Parts of a pixel, and of a size, that nobody sees: what comes back to its place lies there as before.</summary>
    private const float PartsOfPixel = 1024, PartsOfSize = 65536;

    private readonly SKPaint paint = new() { IsAntialias = false };
    private Colour tint = Colour.White;
    private PictureFit fit;
    private int drawings, tonedDrawings;

    /// <summary>Draws a picture that the store may still have to decode: then nothing is seen of it yet.</summary>
    /// <param name="inWholePixels">It may lie up to a pixel off.</param>
    public void Draw(SKCanvas canvas, PictureStore pictures, Picture picture, SKRect target, Colour colour, float opacity, bool inWholePixels = false)
    {
        var view = canvas.TotalMatrix;
        (view.ScaleX, view.ScaleY) = (Round(view.ScaleX, PartsOfSize), Round(view.ScaleY, PartsOfSize));
        (view.SkewX, view.SkewY) = (Round(view.SkewX, PartsOfSize), Round(view.SkewY, PartsOfSize));
        (view.TransX, view.TransY) = (Round(view.TransX, PartsOfPixel), Round(view.TransY, PartsOfPixel));
        var corner = new SKPoint(MathF.Floor(view.TransX), MathF.Floor(view.TransY));
        (view.TransX, view.TransY) = inWholePixels ? (0, 0) : (view.TransX - corner.X, view.TransY - corner.Y);
        var wanted = new PictureFit(view, target, colour.WithOpacity(1), isLight);
        if (pictures.IsOutOfFocus)          // it will lie on the screen as before
        {
            if (!isLight && pictures.Get(picture, wanted.PixelWidth) is { } small)
                Draw(canvas, small, target, colour, opacity);
            return;
        }
        drawings = wanted == fit ? drawings + 1 : 0;
        tonedDrawings = wanted.Tint == fit.Tint ? tonedDrawings + 1 : 0;
        fit = wanted;
        // A graphics card fits pictures for nothing.
        if (canvas.Context is null && pictures.GetFitted(picture, fit, rests: drawings >= DrawingsToRest) is { } fitted)
        {
            Mix(Colour.White, opacity);
            canvas.Save();
            canvas.ResetMatrix();
            canvas.DrawImage(fitted, corner.X + fit.Pixels.Left, corner.Y + fit.Pixels.Top, SKSamplingOptions.Default, paint);
            canvas.Restore();
        }
        else if (!fit.IsPlain && (isLight || tonedDrawings >= DrawingsToStay && canvas.Context is null) && pictures.GetToned(picture, fit) is { } toned)
        {
            Draw(canvas, pictures, picture, toned, target, Colour.White, opacity);
        }
        else if (!isLight && pictures.Get(picture, fit.PixelWidth) is { } image)
        {
            Draw(canvas, pictures, picture, image, target, colour, opacity);
        }
    }

    private void Draw(SKCanvas canvas, PictureStore pictures, Picture picture, SKImage image, SKRect target, Colour colour, float opacity)
    {
        Mix(colour, opacity);
        if (!pictures.Turned.Draw(canvas, image, target, paint))
            canvas.DrawImage(image, target, canvas.Context is null ? pictures.SamplingOf(picture, image, fit.PixelWidth) : PictureStore.Smooth, paint);
    }

    public void Draw(SKCanvas canvas, SKImage image, SKRect target, Colour colour, float opacity)
    {
        Mix(colour, opacity);
        canvas.DrawImage(image, target, PictureStore.Smooth, paint);
    }

    private static float Round(float value, float parts) => MathF.Round(value * parts) / parts;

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
