using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>The last step, as in a darkroom: contrast, a tint in the shadows, darker corners, fine grain, and a soft halo around what is bright.</summary>
/// <param name="Shadows">The tint that the darkest parts take.</param>
/// <param name="Contrast">0 leaves the light as it is, 1 is harsh.</param>
/// <param name="Bloom">Strength of the halo.</param>
/// <param name="Corners">How much darker the corners are, 0 to 1.</param>
/// <param name="Grain">How many of 255 steps a pixel may be off. It hides the steps of dark walls, and makes the finished file larger.</param>
public sealed record Finish(SKColor Shadows, float Contrast = 0.3f, float Bloom = 0.5f, float Corners = 0.5f, float Grain = 3.5f)
{
    /// <summary>Develops a picture, or a thing cut out of it.</summary>
    /// <param name="place">Where the pixels lie in the picture, in units.</param>
    /// <param name="picture">Size of the whole picture, in units.</param>
    internal void Develop(SKBitmap bitmap, SKRectI place, SKSizeI picture)
    {
        DarkenCorners(bitmap, place, picture);
        var development = new Development(this);
        var pixels = bitmap.GetPixelSpan();
        var (width, stride) = (bitmap.Width, bitmap.RowBytes);
        for (var y = 0; y * stride < pixels.Length; y++)
            development.Apply(pixels.Slice(y * stride, width * 4), place.Left * width / place.Width, place.Top * width / place.Width + y);
    }

    private void DarkenCorners(SKBitmap bitmap, SKRectI place, SKSizeI picture)
    {
        var size = Upscaled.SizeFor(bitmap.Width, bitmap.Height);
        using var small = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(small))
        using (var paint = new SKPaint())
        {
            canvas.Scale(size.Width / (float)place.Width, size.Height / (float)place.Height);
            canvas.Translate(-place.Left, -place.Top);
            var round = SKMatrix.CreateScaleTranslation(picture.Width / 2f, picture.Height / 2f, picture.Width / 2f, picture.Height / 2f);
            paint.Shader = SKShader.CreateRadialGradient(SKPoint.Empty, 1.42f,
                [SKColors.White, SKColors.White, Grey(1 - Corners * 0.45f), Grey(1 - Corners)], [0, 0.44f, 0.75f, 1], SKShaderTileMode.Clamp, round);
            canvas.DrawPaint(paint);
        }
        Upscaled.Multiply(bitmap, small);
    }

    private static SKColor Grey(float light) => new((byte)(255 * light), (byte)(255 * light), (byte)(255 * light));

    /// <summary>Lays the halo over an opaque picture.</summary>
    internal void AddHalo(SKBitmap bitmap)
    {
        var size = Upscaled.SizeFor(bitmap.Width, bitmap.Height);
        using var halo = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(halo))
        using (var raw = SKImage.FromPixels(bitmap.PeekPixels()))
        using (var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(12, 12, SKImageFilter.CreateColorFilter(BrightParts())) })
        {
            canvas.SaveLayer(soft);
            canvas.DrawImage(raw, SKRect.Create(size.Width, size.Height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest));
            canvas.Restore();
        }
        Upscaled.Add(bitmap, halo);
    }

    private SKColorFilter BrightParts()
    {
        byte[] same = [.. Enumerable.Range(0, 256).Select(i => (byte)i)];
        byte[] bright = [.. Enumerable.Range(0, 256).Select(i => (byte)(MathF.Max(0, i / 255f - 0.55f) / 0.45f * Bloom * 255))];
        return SKColorFilter.CreateTable(same, bright, bright, bright);
    }
}
