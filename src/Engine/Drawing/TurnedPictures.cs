using System.Runtime.Intrinsics;
using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>
/// Draws pictures that don't stand upright: wheels, swings, whoever waves. A canvas on a processor takes five times as long for them.
/// Tile by tile they are turned into pixels of the screen, and these are laid on as they are.
/// </summary>
internal sealed unsafe class TurnedPictures : IDisposable
{
    private const int TileWidth = 512, TileHeight = 128;

    /// <summary>Places in a picture are counted in such parts of its pixels.</summary>
    private const int Shift = 16, One = 1 << Shift;

    /// <summary>Where a pixel is looked up.</summary>
    private const float Middle = 0.5f;

    /// <summary>For two neighbours, each with four channels: how much of both a place has, in 256 parts, by its way from the first one.</summary>
    private static readonly Vector128<ushort>[] shares =
        [.. Enumerable.Range(0, 256).Select(part => Vector128.Create(Vector64.Create((ushort)(256 - part)), Vector64.Create((ushort)part)))];

    private readonly uint[] pixels = GC.AllocateUninitializedArray<uint>(TileWidth * TileHeight, pinned: true);
    private readonly SKPixmap picture = new();
    private readonly SKImage tile;

    public TurnedPictures()
    {
        fixed (uint* first = pixels)
            tile = SKImage.FromPixels(new SKImageInfo(TileWidth, TileHeight), (nint)first);
    }

    /// <returns>False if the canvas does as well by itself, or must do it.</returns>
    public bool Draw(SKCanvas canvas, SKImage image, SKRect target, SKPaint paint)
    {
        if (canvas.Context is not null || !IsTurned(canvas.TotalMatrix, image) || !image.PeekPixels(picture))
            return false;
        var toScreen = ToScreen(canvas.TotalMatrix, image, target);
        var area = SKRectI.Ceiling(toScreen.MapRect(SKRect.Create(image.Width, image.Height)), outwards: true);
        area.Intersect(canvas.DeviceClipBounds);
        if (area.IsEmpty || !toScreen.TryInvert(out var toPicture))
            return true;
        canvas.Save();
        canvas.ResetMatrix();
        for (var top = area.Top; top < area.Bottom; top += TileHeight)
        {
            for (var left = area.Left; left < area.Right; left += TileWidth)
            {
                var part = new SKRectI(left, top, Math.Min(left + TileWidth, area.Right), Math.Min(top + TileHeight, area.Bottom));
                if (Turn(picture, toPicture, part, pixels, TileWidth))
                    canvas.DrawImage(tile, SKRect.Create(part.Width, part.Height), part, SKSamplingOptions.Default, paint);
            }
        }
        canvas.Restore();
        return true;
    }

    /// <summary>Paints the whole of an empty surface.</summary>
    /// <returns>False as above.</returns>
    public static bool Fill(SKSurface surface, SKImage image, SKRect target)
    {
        var toScreen = ToScreen(surface.Canvas.TotalMatrix, image, target);
        if (!IsTurned(toScreen, image) || !toScreen.TryInvert(out var toPicture))
            return false;
        using var from = image.PeekPixels();
        using var to = surface.PeekPixels();
        Turn(from, toPicture, to.Rect, to.GetPixelSpan<uint>(), to.RowBytes / sizeof(uint));
        return true;
    }

    public void Dispose()
    {
        tile.Dispose();
        picture.Dispose();
    }

    private static bool IsTurned(SKMatrix view, SKImage image) =>
        (view.SkewX != 0 || view.SkewY != 0) && image is { Width: > 1, Height: > 1 } && image.ColorType == SKImageInfo.PlatformColorType;

    private static SKMatrix ToScreen(SKMatrix view, SKImage image, SKRect target) =>
        view.PreConcat(SKMatrix.CreateScaleTranslation(target.Width / image.Width, target.Height / image.Height, target.Left, target.Top));

    /// <summary>Finds what a picture has at a part of the screen.</summary>
    /// <param name="width">Pixels from one row to the next.</param>
    /// <returns>False if that is nothing.</returns>
    private static bool Turn(SKPixmap picture, SKMatrix toPicture, SKRectI part, Span<uint> pixels, int width)
    {
        var isSeen = false;
        for (var y = part.Top; y < part.Bottom; y++)
        {
            var row = pixels.Slice((y - part.Top) * width, part.Width);
            var left = toPicture.MapPoint(part.Left + Middle, y + Middle);
            var (from, to) = (0f, (float)part.Width);
            Cut(left.X, toPicture.ScaleX, picture.Width, ref from, ref to);
            Cut(left.Y, toPicture.SkewY, picture.Height, ref from, ref to);
            var (first, end) = ((int)MathF.Ceiling(from), (int)MathF.Ceiling(to));
            if (first >= end)
            {
                row.Clear();
                continue;
            }
            row[..first].Clear();
            row[end..].Clear();
            isSeen |= Turn(picture, row[first..end], left + new SKPoint(first * toPicture.ScaleX, first * toPicture.SkewY), toPicture.ScaleX, toPicture.SkewY);
        }
        return isSeen;
    }

    /// <summary>Leaves of a row what lies within the picture.</summary>
    private static void Cut(float place, float step, int size, ref float from, ref float to)
    {
        if (step == 0)
        {
            if (place < 0 || place >= size)
                to = from;
            return;
        }
        var (one, other) = (-place / step, (size - place) / step);
        (from, to) = (Math.Max(from, Math.Min(one, other)), Math.Min(to, Math.Max(one, other)));
    }

    private static bool Turn(SKPixmap picture, Span<uint> row, SKPoint place, float stepRight, float stepDown)
    {
        var first = (uint*)picture.GetPixels();
        var width = picture.RowBytes / sizeof(uint);
        var (x, y) = ((int)((place.X - Middle) * One), (int)((place.Y - Middle) * One));
        var (right, down) = ((int)MathF.Round(stepRight * One), (int)MathF.Round(stepDown * One));
        var (lastX, lastY) = ((picture.Width - 1) * One - 1, (picture.Height - 1) * One - 1);
        var half = Vector128.Create((ushort)128);
        var all = 0UL;
        foreach (ref var pixel in row)
        {
            var (atX, atY) = (Math.Clamp(x, 0, lastX), Math.Clamp(y, 0, lastY));
            (x, y) = (x + right, y + down);
            var corner = first + (atY >> Shift) * width + (atX >> Shift);
            var (above, below) = (*(ulong*)corner, *(ulong*)(corner + width));
            all |= above | below;
            if ((above | below) == 0)
            {
                pixel = 0;
                continue;
            }
            var share = (ushort)(atY >> 8 & 255);
            var column = Channels(above) * (ushort)(256 - share) + Channels(below) * share + half >>> 8;
            var sides = column * shares[atX >> 8 & 255];
            var mixed = sides + Vector128.Create(sides.GetUpper(), sides.GetLower()) + half >>> 8;
            pixel = Vector128.Narrow(mixed, mixed).AsUInt32().ToScalar();
        }
        return all != 0;
    }

    private static Vector128<ushort> Channels(ulong neighbours) => Vector128.WidenLower(Vector128.CreateScalarUnsafe(neighbours).AsByte());
}
