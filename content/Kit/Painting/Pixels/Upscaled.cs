using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// Stretches a small picture smoothly over a large one while it is multiplied or added. The drawing library can do the same,
/// but takes ten times as long, and each layer of a room goes through it.
/// </summary>
internal static class Upscaled
{
    /// <summary>Pixels of the large picture for each of the small one, in both directions.</summary>
    public const int Step = 4;

    /// <summary>How much of the right neighbour each of four pixels takes, in parts of 256; once for each colour.</summary>
    private static readonly Vector256<ushort> ToTheRight = Vector256.Create((ushort)32, 32, 32, 32, 96, 96, 96, 96, 160, 160, 160, 160, 224, 224, 224, 224);

    /// <summary>Size of the small picture that covers a large one.</summary>
    public static SKSizeI SizeFor(int width, int height) => new((width + Step - 1) / Step, (height + Step - 1) / Step);

    public static void Multiply(SKBitmap target, SKBitmap small) => Run(target, small, isLight: true);

    public static void Add(SKBitmap target, SKBitmap small) => Run(target, small, isLight: false);

    private static void Run(SKBitmap target, SKBitmap small, bool isLight)
    {
        // The pixels lie half a step off the small ones, so each row starts with a copy of the first and ends with one of the last.
        var row = new ulong[small.Width + 2];
        var padded = new byte[row.Length * Step * 4];
        var (width, height, stride) = (target.Width, target.Height, target.RowBytes);
        var pixels = target.GetPixelSpan();
        var smallPixels = MemoryMarshal.Cast<byte, uint>(small.GetPixelSpan());
        for (var y = 0; y < height; y++)
        {
            Mix(smallPixels, y, row);
            var line = pixels.Slice(y * stride, width * 4);
            line.CopyTo(padded.AsSpan(Step / 2 * 4));
            for (var i = 0; i + 1 < row.Length; i++)
            {
                var here = Vector256.Create(row[i]).AsUInt16();
                var next = Vector256.Create(row[i + 1]).AsUInt16();
                var value = (here * (Vector256.Create((ushort)256) - ToTheRight) + next * ToTheRight) >>> 8;
                var four = padded.AsSpan(i * Step * 4, 16);
                var bytes = Vector128.Create<byte>(four);
                var colors = Vector256.Create(Vector128.WidenLower(bytes), Vector128.WidenUpper(bytes));
                var result = isLight
                    ? (colors * (value + (value >>> 7))) >>> 8
                    : Vector256.Min(colors + value, Vector256.Create((ushort)255));
                Vector128.Narrow(result.GetLower(), result.GetUpper()).CopyTo(four);
            }
            padded.AsSpan(Step / 2 * 4, line.Length).CopyTo(line);
        }
    }

    /// <summary>The small picture's row for a line of the large one: four colours of 16 bits for each pixel.</summary>
    private static void Mix(ReadOnlySpan<uint> small, int y, ulong[] row)
    {
        var width = row.Length - 2;
        var height = small.Length / width;
        var place = Math.Clamp((y + 0.5f) / Step - 0.5f, 0, height - 1);
        var (above, part) = ((int)place, (uint)((place - (int)place) * 256));
        var upper = small.Slice(above * width, width);
        var lower = small.Slice(Math.Min(above + 1, height - 1) * width, width);
        for (var x = 0; x < width; x++)
            row[x + 1] = ((Spread(upper[x], 256 - part) + Spread(lower[x], part)) >> 8) & 0x00ff_00ff_00ff_00ff;
        row[0] = row[1];
        row[^1] = row[^2];
    }

    /// <summary>Four bytes, multiplied by up to 256, side by side in 16 bits each.</summary>
    private static ulong Spread(uint pixel, uint times) =>
        ((pixel & 0xff) | ((ulong)(pixel & 0xff00) << 8) | ((ulong)(pixel & 0xff0000) << 16) | ((ulong)(pixel & 0xff000000) << 24)) * times;
}
