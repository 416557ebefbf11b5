using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>A sheet in the box of a canvas object. Its lower right corner can be lifted, and shows what is on the other side.</summary>
public sealed class Sheet : CanvasElement
{
    private const float FoldAngle = 40, ShadowAway = 5;

    private static readonly SKPaint shadow = new() { IsAntialias = true, Color = new(10, 6, 24, 84) };

    private readonly PicturePaint front = new(), flap = new();

    public Picture? Picture { get; set => Set(ref field, value); }

    /// <summary>What is on the other side.</summary>
    public Picture? Under { get; set => Set(ref field, value); }

    /// <summary>How far the fold lies from the corner, as a share of the sheet's width.</summary>
    public float Lift { get; set => Set(ref field, value); }

    protected internal override void Draw(SKCanvas canvas, float opacity)
    {
        if (Picture is null)
            return;
        var (min, max) = Bounds;
        var box = new SKRect(min.X, -max.Y, max.X, -min.Y);
        if (Lift <= 0)
        {
            front.Draw(canvas, Host.Pictures, Picture, box, Colour, opacity);
            return;
        }
        // Here x runs from the corner into the sheet, across the fold.
        var fromCorner = SKMatrix.CreateRotationDegrees(180 + FoldAngle).PostConcat(SKMatrix.CreateTranslation(box.Right, box.Bottom));
        var toCorner = fromCorner.Invert();
        var (fold, far) = (Lift * box.Width, 2 * box.Height);
        canvas.Save();
        canvas.Concat(fromCorner);
        canvas.ClipRect(new(fold, -far, far, far), antialias: true);
        canvas.Save();
        canvas.Concat(toCorner);
        front.Draw(canvas, Host.Pictures, Picture, box, Colour, opacity);
        canvas.ClipRect(box);
        canvas.Concat(fromCorner);
        FoldOver(canvas, fold + ShadowAway / 2, toCorner);
        canvas.DrawRect(box, shadow);
        canvas.Restore();
        if (Under is not null)
        {
            FoldOver(canvas, fold, toCorner);
            canvas.Concat(SKMatrix.CreateScale(-1, 1, box.MidX, 0));      // seen from behind
            flap.Draw(canvas, Host.Pictures, Under, box, Colour, opacity);
        }
        canvas.Restore();
    }

    /// <summary>What is drawn from now on lies mirrored on the other side of the fold.</summary>
    private static void FoldOver(SKCanvas canvas, float fold, SKMatrix toCorner)
    {
        canvas.Concat(SKMatrix.CreateScale(-1, 1, fold, 0));
        canvas.Concat(toCorner);
    }

    private void Set<T>(ref T field, T value)
    {
        field = value;
        Changed();
    }
}
