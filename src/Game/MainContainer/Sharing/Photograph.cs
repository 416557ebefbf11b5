using BrindleCove.Engine;
using SkiaSharp;

namespace Orvel_Kestrin;

/// <summary>A picture that was taken while the game runs. It goes with its object.</summary>
public sealed class Photograph : CanvasElement
{
    private static readonly SKSamplingOptions fine = new(SKFilterMode.Linear, SKMipmapMode.Linear);
    private readonly SKPaint paint = new();

    /// <summary>It covers its box, instead of lying whole in it.</summary>
    public bool Covers { get; set; }

    [Runtime]
    public SKImage? Image
    {
        get;
        set
        {
            field?.Dispose();
            field = value;
            Host.PictureChanged();
        }
    }

    protected override void Draw(SKCanvas canvas, float opacity)
    {
        if (Image is null)
            return;
        var (min, max) = Bounds;
        var box = new SKRect(min.X, -max.Y, max.X, -min.Y);
        var area = Covers ? box.AspectFill(Image.Info.Size) : box.AspectFit(Image.Info.Size);
        paint.ColorF = new(0, 0, 0, opacity);
        canvas.DrawImage(Image, area, fine, paint);
    }

    protected override void Destroyed() => Image?.Dispose();
}
