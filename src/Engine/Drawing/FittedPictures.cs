using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>
/// How a picture lies on the pixels of the screen, and in which tint. Whole pixels of its way are left out: there it looks the same.
/// </summary>
/// <param name="IsLight">Not the picture, but the light of a <see cref="Sheen"/> on it.</param>
internal readonly record struct PictureFit(SKMatrix View, SKRect Target, Colour Tint, bool IsLight = false)
{
    public float PixelWidth => Target.Width * MathF.Sqrt(View.ScaleX * View.ScaleX + View.SkewY * View.SkewY);

    /// <summary>The pixels that it touches.</summary>
    public SKRectI Pixels => SKRectI.Ceiling(View.MapRect(Target), outwards: true);

    /// <summary>Laid on as it is, it costs a processor a seventh of what it would with a filter.</summary>
    public bool IsPlain => Tint == Colour.White && !IsLight;

    /// <summary>The same look of a picture in its own pixels.</summary>
    public PictureFit LookOf(SKImage picture) => new(SKMatrix.Identity, SKRect.Create(picture.Width, picture.Height), Tint, IsLight);

    public SKImage Make(SKImage picture)
    {
        var pixels = Pixels;
        using var surface = SKSurface.Create(new SKImageInfo(pixels.Width, pixels.Height));
        surface.Canvas.Translate(-pixels.Left, -pixels.Top);
        surface.Canvas.Concat(View);
        if (TurnedPictures.Fill(surface, picture, Target))
        {
            surface.Canvas.DrawColor(Tint, SKBlendMode.Modulate);
        }
        else
        {
            using var filter = FilterFor(Tint);
            using var paint = new SKPaint { ColorFilter = filter };
            surface.Canvas.DrawImage(picture, Target, new SKSamplingOptions(SKFilterMode.Linear), paint);
        }
        if (IsLight)
        {
            using var map = surface.PeekPixels();
            Sheen.TurnToLight(map.GetPixelSpan());
        }
        return surface.Snapshot();
    }

    public static SKColorFilter? FilterFor(Colour tint) =>
        tint == Colour.White ? null : SKColorFilter.CreateBlendMode(tint, SKBlendMode.Modulate);
}

/// <summary>
/// One picture in the pixels of the screen. Most of a room stays where it is, and a processor copies pixels ten times as fast as it
/// fits a picture anew.
/// </summary>
/// <param name="most">So many at once.</param>
internal sealed class FittedPictures(int most)
{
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
    /// <param name="made">Called when it is made beside the game, for what can't be seen before.</param>
    /// <returns>The bytes that it takes more than before.</returns>
    public long Add(PictureFit fit, SKImage picture, long drawing, long mostPixels, bool isBeside, Action? made = null)
    {
        var pixels = fit.Pixels.Size;
        if (pixels.Width < 1 || pixels.Height < 1 || (long)pixels.Width * pixels.Height > mostPixels)
            return 0;
        var before = 0L;
        if (known.Count == most)
        {
            if (Unused(drawing) is not { } unused)
                return 0;
            before = unused.Bytes;
            unused.Image.Result.Dispose();
            known.Remove(unused);
        }
        var image = isBeside ? MakeBeside(fit, picture, made) : Task.FromResult(fit.Make(picture));
        known.Add(new(fit, image, 4L * pixels.Width * pixels.Height) { LastDrawing = drawing });
        return known[^1].Bytes - before;
    }

    // Apart from Add, which would otherwise allocate in each drawing for what this captures.
    private static Task<SKImage> MakeBeside(PictureFit fit, SKImage picture, Action? made)
    {
        var image = Task.Run(() => fit.Make(picture));
        if (made is not null)
            image.ContinueWith(_ => made(), TaskScheduler.Default);
        return image;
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
