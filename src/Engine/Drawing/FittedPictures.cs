using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>
/// How a picture lies on the pixels of the screen, and in which tint. Whole pixels of its way are left out: there it looks the same.
/// </summary>
internal readonly record struct PictureFit(SKMatrix View, SKRect Target, Colour Tint)
{
    public float PixelWidth => Target.Width * MathF.Sqrt(View.ScaleX * View.ScaleX + View.SkewY * View.SkewY);

    /// <summary>The pixels that it touches.</summary>
    public SKRectI Pixels => SKRectI.Ceiling(View.MapRect(Target), outwards: true);

    public SKImage Make(SKImage picture)
    {
        var pixels = Pixels;
        using var surface = SKSurface.Create(new SKImageInfo(pixels.Width, pixels.Height));
        surface.Canvas.Translate(-pixels.Left, -pixels.Top);
        surface.Canvas.Concat(View);
        using var filter = FilterFor(Tint);
        using var paint = new SKPaint { ColorFilter = filter };
        surface.Canvas.DrawImage(picture, Target, new SKSamplingOptions(SKFilterMode.Linear), paint);
        return surface.Snapshot();
    }

    public static SKColorFilter? FilterFor(Colour tint) =>
        tint == Colour.White ? null : SKColorFilter.CreateBlendMode(tint, SKBlendMode.Modulate);
}

/// <summary>
/// One picture in the pixels of the screen. Most of a room stays where it is, and a processor copies pixels ten times as fast as it
/// fits a picture anew.
/// </summary>
internal sealed class FittedPictures
{
    private const int Most = 4;

    private sealed record Fitted(PictureFit Fit, Task<SKImage> Image, long Bytes)
    {
        public long LastDrawing;
    }

    private readonly List<Fitted> known = [];

    /// <summary>Ends when none is being made.</summary>
    public Task Made => Task.WhenAll(known.Select(fitted => fitted.Image));

    /// <summary>Whether the picture lies so already, or will soon.</summary>
    public bool Has(PictureFit fit, long drawing)
    {
        foreach (var fitted in known)
        {
            if (fitted.Fit != fit)
                continue;
            fitted.LastDrawing = drawing;
            return true;
        }
        return false;
    }

    /// <summary>None while it is being made.</summary>
    public SKImage? Find(PictureFit fit)
    {
        foreach (var fitted in known)
        {
            if (fitted.Fit == fit)
                return fitted.Image.IsCompletedSuccessfully ? fitted.Image.Result : null;
        }
        return null;
    }

    /// <summary>Makes one more, unless it would have too many pixels or the picture lies in too many places at once.</summary>
    /// <returns>The bytes that it takes more than before.</returns>
    public long Add(PictureFit fit, SKImage picture, long drawing, long mostPixels, bool isBeside)
    {
        var pixels = fit.Pixels.Size;
        if (pixels.Width < 1 || pixels.Height < 1 || (long)pixels.Width * pixels.Height > mostPixels)
            return 0;
        var before = 0L;
        if (known.Count == Most)
        {
            if (Unused(drawing) is not { } unused)
                return 0;
            before = unused.Bytes;
            unused.Image.Result.Dispose();
            known.Remove(unused);
        }
        var made = new Fitted(fit, isBeside ? Task.Run(() => fit.Make(picture)) : Task.FromResult(fit.Make(picture)), 4L * pixels.Width * pixels.Height)
        {
            LastDrawing = drawing,
        };
        known.Add(made);
        return made.Bytes - before;
    }

    public void Free() => known.ForEach(fitted => fitted.Image.Result.Dispose());

    private Fitted? Unused(long drawing)
    {
        foreach (var fitted in known)
        {
            if (fitted.LastDrawing < drawing - 1 && fitted.Image.IsCompletedSuccessfully)
                return fitted;
        }
        return null;
    }
}
