using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>
/// All that lies below, out of focus, as it looked when this came up. Nothing below is drawn any more once it covers the screen, so
/// a pop-up costs less than the page under it.
/// </summary>
public class Backdrop : CanvasElement
{
    /// <summary>What is out of focus needs only so much of its pixels.</summary>
    private const float Part = 0.125f;

    /// <summary>What is hardly seen yet can wait until it is enlarged.</summary>
    private const float Faint = 0.25f;

    private static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);
    private readonly SKPaint paint = new();
    private SKImage? picture;
    private Task<SKImage>? whole;
    private SKSizeI size;

    /// <summary>Something below was still being decoded when the picture was taken.</summary>
    private bool isIncomplete;

    public Backdrop() => TakesHits = true;

    /// <summary>How far it is out of focus, in interface units.</summary>
    public float Blur { get; set; } = 11;

    /// <summary>Darkens or colours the picture once it is taken.</summary>
    protected virtual void Finish(SKCanvas canvas, SKRect area) { }

    protected override void Enabled() => Forget();

    protected override void Disabled() => Forget();

    protected internal override void Draw(SKCanvas canvas, float opacity)
    {
        var screen = new SKSizeI(Host.Screen.PixelWidth, Host.Screen.PixelHeight);
        if (picture is null || isIncomplete || size != screen && Host.Screen.IsSettled)
        {
            Forget();
            size = screen;
            picture = Take();
        }
        if (whole is null && !isIncomplete && Host.DrawnPart == 1)
            EnlargeBeside(picture, size);
        if (opacity < Faint && whole is { IsCompleted: false })
        {
            Host.PictureChanged();
            return;
        }
        paint.ColorF = new SKColorF(0, 0, 0, opacity);
        canvas.Save();
        canvas.ResetMatrix();
        if (whole is { IsCompletedSuccessfully: true } && size == screen && Host.DrawnPart == 1)
            canvas.DrawImage(whole.Result, 0, 0, SKSamplingOptions.Default, paint);
        else
            canvas.DrawImage(picture, SKRect.Create(screen.Width * Host.DrawnPart, screen.Height * Host.DrawnPart), smooth, paint);
        canvas.Restore();
    }

    private SKImage Take()
    {
        var scale = Host.Screen.PixelsPerUnit * Part;
        using var small = SKSurface.Create(new SKImageInfo(Math.Max(1, (int)(size.Width * Part)), Math.Max(1, (int)(size.Height * Part))));
        var misses = Host.Pictures.Misses;
        Host.DrawBelow(small.Canvas, this, Part);
        isIncomplete = Host.Pictures.Misses != misses;
        using var image = small.Snapshot();
        using var blur = SKImageFilter.CreateBlur(Blur * scale, Blur * scale, SKShaderTileMode.Clamp);
        using var soft = new SKPaint { ImageFilter = blur };
        small.Canvas.DrawImage(image, 0, 0, smooth, soft);
        Finish(small.Canvas, SKRect.Create(size.Width * Part, size.Height * Part));
        return small.Snapshot();
    }

    // To do it in every frame would cost more than the page itself.
    private void EnlargeBeside(SKImage small, SKSizeI size) => whole = Host.Beside(() => Enlarge(small, size));

    private static SKImage Enlarge(SKImage small, SKSizeI size)
    {
        using var whole = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        whole.Canvas.DrawImage(small, SKRect.Create(size), smooth);
        return whole.Snapshot();
    }

    private void Forget()
    {
        var (small, enlarged) = (picture, whole);
        (picture, whole) = (null, null);
        if (enlarged is null)
            small?.Dispose();
        else
            enlarged.ContinueWith(done =>
            {
                small!.Dispose();
                done.Result.Dispose();
            }, TaskContinuationOptions.OnlyOnRanToCompletion);
    }
}
