using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>
/// A soft light on its object, by its opacity: on the very shape of its sprite or image, or on whatever is painted below the middle of
/// its box.
/// </summary>
public sealed class Sheen : Drawable
{
    /// <summary>How much brighter the picture gets.</summary>
    private const float OnPicture = 0.32f;

    /// <summary>How far the light reaches beyond a box, as a share of it.</summary>
    private const float Beyond = 0.12f;

    private static readonly Colour lamp = Colour.Hex("#ECE4D2"), unlit = Colour.Hex("#808080");

    private readonly SKPaint paint = new();

    public override (Vector2 Min, Vector2 Max) Bounds => Source?.Bounds ?? default;

    private Drawable? Source => Get<Sprite>() ?? (Drawable?)Get<Image>();

    protected internal override void Draw(SKCanvas canvas, float opacity)
    {
        var (min, max) = Bounds;
        var area = new SKRect(min.X, -max.Y, max.X, -min.Y);
        if (area.Width <= 0 || area.Height <= 0)
            return;
        if (Source is Sprite or Image { Picture: not null })
            Lighten(canvas, area, opacity);
        else
            Shine(canvas, area, opacity);
    }

    private void Lighten(SKCanvas canvas, SKRect area, float opacity)
    {
        (paint.Shader, paint.BlendMode, paint.ColorF) = (null, SKBlendMode.Plus, new(0, 0, 0, opacity * OnPicture));
        canvas.SaveLayer(area, paint);
        Source!.Draw(canvas, Source.Opacity);
        canvas.Restore();
    }

    // What is painted keeps its shadows, as under a lamp, and what is white already doesn't burn out.
    private void Shine(SKCanvas canvas, SKRect area, float opacity)
    {
        var reach = SKRect.Inflate(area, area.Width * Beyond, area.Height * Beyond);
        using var round = SKShader.CreateRadialGradient(default, 1, [Dimmed(1), Dimmed(0.8f), Dimmed(0.3f), Dimmed(0)], [0, 0.4f, 0.75f, 1],
            SKShaderTileMode.Clamp, SKMatrix.CreateScaleTranslation(reach.Width / 2, reach.Height / 2, reach.MidX, reach.MidY));
        (paint.Shader, paint.BlendMode, paint.ColorF) = (round, SKBlendMode.SoftLight, new(0, 0, 0, 1));
        canvas.DrawRect(reach, paint);

        SKColor Dimmed(float share) => Colour.Blend(unlit, lamp, share * opacity);
    }
}
