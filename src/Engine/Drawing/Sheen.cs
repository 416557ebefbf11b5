using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>
/// A soft light on its object, by its opacity: on the very shape of its sprite or image, or on whatever is painted below the middle of
/// its box.
/// </summary>
public sealed class Sheen : Drawable
{
    /// <summary>How much brighter the picture gets. What is light already gets less: a white thing keeps its folds.</summary>
    private const float OnPicture = 0.32f;

    /// <summary>How far the light reaches beyond a box, as a share of it.</summary>
    private const float Beyond = 0.12f;

    /// <summary>
    /// Above this share of the screen the light on a box is a plain one: a processor needs 25 ms for a soft one on all of it.
    /// </summary>
    private const float LargestSoft = 0.1f;

    private const float PlainStrength = 0.16f;
    private const int PlainSize = 128;

    private static readonly Colour lamp = Colour.Hex("#ECE4D2"), unlit = Colour.Hex("#808080");
    private static readonly float[] shares = [1, 0.8f, 0.3f, 0], places = [0, 0.4f, 0.75f, 1];
    private static readonly Lazy<SKImage> plain = new(PaintPlain);

    private readonly SKPaint paint = new();
    private readonly PicturePaint light = new(isLight: true);

    public override (Vector2 Min, Vector2 Max) Bounds => Source?.Bounds ?? default;

    private Drawable? Source => Get<Sprite>() ?? (Drawable?)Get<Image>();

    protected internal override void Draw(SKCanvas canvas, float opacity)
    {
        var (min, max) = Bounds;
        var area = new SKRect(min.X, -max.Y, max.X, -min.Y);
        if (area.Width <= 0 || area.Height <= 0)
            return;
        if (Source is Sprite sprite)
            sprite.Draw(canvas, opacity * sprite.Opacity, light);
        else if (Source is Image { Picture: not null } image)
            image.Draw(canvas, opacity * image.Opacity, light);
        else
            Shine(canvas, area, opacity);
    }

    /// <summary>
    /// Makes of a picture what brightens it once it lies over it. That could be added to it just as well, but a processor would take
    /// seven times as long. It covers no more than it must, or half-transparent edges and shadows would get darker.
    /// </summary>
    /// <param name="pixels">Four bytes each, the opacity last.</param>
    internal static void TurnToLight(Span<byte> pixels)
    {
        for (; pixels.Length > 0; pixels = pixels[4..])
        {
            var brightest = Math.Max(pixels[0], Math.Max(pixels[1], pixels[2]));
            var room = pixels[3] == 0 ? 0 : 1 - (float)brightest / pixels[3];
            var more = OnPicture * Math.Min(1, 2 * room);
            var cover = room == 0 ? 0 : Math.Min(1, more * (1 - room) / room);
            var opacity = MathF.Round(cover * pixels[3]);
            for (var i = 0; i < 3; i++)
                pixels[i] = (byte)Math.Min(opacity, MathF.Round(pixels[i] * (cover + more)));
            pixels[3] = (byte)opacity;
        }
    }

    private void Shine(SKCanvas canvas, SKRect area, float opacity)
    {
        var reach = SKRect.Inflate(area, area.Width * Beyond, area.Height * Beyond);
        if (canvas.Context is null && ShareOfScreen(canvas.TotalMatrix.MapRect(reach)) > LargestSoft)
        {
            (paint.Shader, paint.BlendMode, paint.ColorF) = (null, SKBlendMode.SrcOver, new(0, 0, 0, opacity));
            canvas.DrawImage(plain.Value, reach, new SKSamplingOptions(SKFilterMode.Linear), paint);
            return;
        }
        // What is painted keeps its shadows, as under a lamp, and what is white already doesn't burn out.
        using var round = Round(reach, share => Colour.Blend(unlit, lamp, share * opacity));
        (paint.Shader, paint.BlendMode, paint.ColorF) = (round, SKBlendMode.SoftLight, new(0, 0, 0, 1));
        canvas.DrawRect(reach, paint);
    }

    private float ShareOfScreen(SKRect pixels) =>
        pixels.Width * pixels.Height / (Host.Screen.PixelWidth * Host.Screen.PixelHeight * Host.DrawnPart * Host.DrawnPart);

    private static SKShader Round(SKRect area, Func<float, SKColor> light) =>
        SKShader.CreateRadialGradient(default, 1, [.. shares.Select(light)], places, SKShaderTileMode.Clamp,
            SKMatrix.CreateScaleTranslation(area.Width / 2, area.Height / 2, area.MidX, area.MidY));

    private static SKImage PaintPlain()
    {
        var area = SKRect.Create(PlainSize, PlainSize);
        using var surface = SKSurface.Create(new SKImageInfo(PlainSize, PlainSize));
        using var light = Round(area, share => lamp.WithOpacity(share * PlainStrength));
        using var paint = new SKPaint { Shader = light };
        surface.Canvas.Clear();
        surface.Canvas.DrawRect(area, paint);
        return surface.Snapshot();
    }
}
