using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>Finds the pictures that are nothing but light: whose neighbouring pixels hardly differ.</summary>
internal static class SoftPictures
{
    /// <summary>Seen side by side, such a step of a colour isn't noticed. Packing a picture makes some larger ones.</summary>
    private const int MostStep = 4;

    private const float MostLarger = 0.005f;

    /// <summary>Looks at one row of so many.</summary>
    private const int Rows = 8;

    /// <summary>Below that, filtering costs nothing.</summary>
    private const int Smallest = 1 << 14;

    public static bool Has(SKImage image)
    {
        using var pixels = image.PeekPixels();
        if (pixels is null || image.AlphaType == SKAlphaType.Opaque || image.Width * image.Height < Smallest)
            return false;
        var all = pixels.GetPixelSpan();
        var width = image.Width * pixels.BytesPerPixel;
        var left = (int)(MostLarger * 2 * width * (image.Height / Rows));
        for (var y = 0; y + 1 < image.Height && left >= 0; y += Rows)
        {
            var row = all.Slice(y * pixels.RowBytes, width);
            left -= LargerSteps(row, row[pixels.BytesPerPixel..]) + LargerSteps(row, all.Slice((y + 1) * pixels.RowBytes, width));
        }
        return left >= 0;
    }

    private static int LargerSteps(ReadOnlySpan<byte> one, ReadOnlySpan<byte> other)
    {
        var larger = 0;
        for (var i = 0; i < other.Length; i++)
            larger += Math.Abs(one[i] - other[i]) > MostStep ? 1 : 0;
        return larger;
    }
}
