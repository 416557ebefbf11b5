using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// A named picture of a fixed size that can be painted at any time, on any thread. The same painting always gives the same
/// bytes. Size and place are in units of the game's canvas, 1920 × 1080.
/// </summary>
public sealed class Painting(string name, int width, int height, Func<float, SKImage> paint)
{
    /// <summary>Unique among the paintings of its level, in lower case with dashes: <c>key-on-rug</c>.</summary>
    public string Name => name;

    public int Width => width;

    public int Height => height;

    /// <summary>Where its upper left corner belongs on the background it was painted for; (0, 0) if it has no fixed place.</summary>
    public SKPointI Place { get; init; }

    /// <summary>What it covers there.</summary>
    public SKRectI Area => SKRectI.Create(Place.X, Place.Y, width, height);

    /// <summary>Whether it has transparent parts: things cut out of a room, icons. A background has none.</summary>
    public bool IsTransparent { get; init; }

    /// <summary>Paints the picture with <paramref name="scale"/> pixels a unit. The caller disposes it.</summary>
    public SKImage Render(float scale = 1)
    {
        var image = paint(scale);
        var size = PixelSize(scale);
        if (image.Width != size.Width || image.Height != size.Height)
            throw new InvalidOperationException(
                $"The painting '{name}' should be {size.Width} × {size.Height} pixels but came out as {image.Width} × {image.Height}.");
        return image;
    }

    /// <summary>Size in pixels of what <see cref="Render"/> gives.</summary>
    public SKSizeI PixelSize(float scale) => new((int)MathF.Ceiling(width * scale), (int)MathF.Ceiling(height * scale));
}
