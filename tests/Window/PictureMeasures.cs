/*
 * Reduces pictures to single numbers, pixel by pixel, so that they can be held against a
 * threshold.
 */
using SkiaSharp;

namespace BrindleCove.Window;

internal static class PictureMeasures
{
    public static int CountColours(this SKBitmap picture) => picture.Pixels.Distinct().Count();

    /// <summary>The mean difference of a colour value, 0 to 255, within an area.</summary>
    public static double DifferenceTo(this SKBitmap picture, SKBitmap other, SKRectI area)
    {
        var sum = 0L;
        for (var y = area.Top; y < area.Bottom; y++)
        {
            for (var x = area.Left; x < area.Right; x++)
            {
                var (a, b) = (picture.GetPixel(x, y), other.GetPixel(x, y));
                sum += Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue);
            }
        }
        // Three channels share the sum, alpha is left out: one pixel that differs by 30 in red
        // alone gives 10. An empty area gives NaN.
        return sum / 3.0 / (area.Width * area.Height);
    }
}
