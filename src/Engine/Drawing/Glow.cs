using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>A glow around the sprite or image of its object. Switch it on and off with <see cref="Component.IsOn"/>.</summary>
public sealed class Glow : Drawable
{
    private readonly PicturePaint paint = new();
    private SKImage? halo;
    private (Picture, float)? haloOf;

    /// <summary>How far it reaches, in pixels of the picture.</summary>
    public float Reach { get; set; } = 24;

    public override (Vector2 Min, Vector2 Max) Bounds
    {
        get
        {
            var (min, max) = Source?.Bounds ?? default;
            var margin = Picture is { } picture ? Reach * (max - min) / new Vector2(picture.Width, picture.Height) : default;
            return (min - margin, max + margin);
        }
    }

    internal override bool LiesBehind => true;

    protected internal override void Draw(SKCanvas canvas, float opacity)
    {
        if (Picture is not { } picture || Host.Pictures.Get(picture) is not { } image)
            return;
        if (haloOf != (picture, Reach))
        {
            halo?.Dispose();
            halo = MakeHalo(image, Reach * image.Width / picture.Width);
            haloOf = (picture, Reach);
        }
        var (min, max) = Bounds;
        paint.Draw(canvas, halo!, new SKRect(min.X, -max.Y, max.X, -min.Y), Colour, opacity);
    }

    protected override void Destroyed() => halo?.Dispose();

    private Drawable? Source => Get<Sprite>() ?? (Drawable?)Get<Image>();

    private Picture? Picture => Get<Sprite>()?.Picture ?? Get<Image>()?.Picture;

    /// <summary>The white shape of a picture, blurred, with room for the blur around it.</summary>
    private static SKImage MakeHalo(SKImage image, float reach)
    {
        using var surface = SKSurface.Create(new SKImageInfo(image.Width + (int)(2 * reach), image.Height + (int)(2 * reach)));
        using var white = SKColorFilter.CreateBlendMode(SKColors.White, SKBlendMode.SrcIn);
        using var blur = SKImageFilter.CreateBlur(reach / 3, reach / 3);
        using var soft = new SKPaint { ColorFilter = white, ImageFilter = blur };
        surface.Canvas.Clear();
        // Twice, or the thin edge of a blurred shape would hardly be seen.
        surface.Canvas.DrawImage(image, reach, reach, SKSamplingOptions.Default, soft);
        surface.Canvas.DrawImage(image, reach, reach, SKSamplingOptions.Default, soft);
        return surface.Snapshot();
    }
}
