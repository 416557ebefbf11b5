using System.Runtime.Intrinsics;

namespace BrindleCove.Content.Kit;

/// <summary>Bends the brightness of a row of pixels and sprinkles grain over it.</summary>
internal sealed class Development
{
    private const int GrainLength = 4096;

    private static readonly float[] Grain = MakeGrain();

    /// <summary>The curve as a polynomial: its parts for 1, v, v² and v³ in the order red, green, blue, alpha.</summary>
    private readonly Vector128<float>[] curve;

    private readonly float grain;

    public Development(Finish finish)
    {
        // v + contrast (3v² - 2v³ - v) + tint (1 - v)²; alpha is left as it is.
        var c = finish.Contrast;
        var tint = Vector128.Create((float)finish.Shadows.Red, finish.Shadows.Green, finish.Shadows.Blue, 0) / 255 * 0.12f;
        var bends = Vector128.Create(c, c, c, 0f);
        grain = finish.Grain;
        curve = [tint, Vector128.Create(1f) - bends - 2 * tint, 3 * bends + tint, -2 * bends];
    }

    /// <param name="line">Pixels of four bytes, their colours multiplied with their alpha.</param>
    /// <param name="left">Where the line begins in the whole picture, so that a thing cut out has the grain of its place.</param>
    /// <param name="row">Its row in the whole picture.</param>
    public void Apply(Span<byte> line, int left, int row)
    {
        var start = (int)(((uint)row * 2654435761) >> 8) + left;
        for (var x = 0; x < line.Length; x += 4)
        {
            var alpha = line[x + 3];
            if (alpha == 0)
                continue;
            var cover = alpha / 255f;
            var v = Vector128.Create((float)line[x], line[x + 1], line[x + 2], alpha) / alpha;
            v = ((curve[3] * v + curve[2]) * v + curve[1]) * v + curve[0];
            v += Vector128.Create(grain * Grain[(start + (x >> 2)) & (GrainLength - 1)]);
            v = Vector128.Min(Vector128.Max(v, Vector128<float>.Zero), Vector128.Create(1f)) * (255 * cover) + Vector128.Create(0.5f);
            var bytes = Vector128.ConvertToInt32(v);
            (line[x], line[x + 1], line[x + 2]) = ((byte)bytes[0], (byte)bytes[1], (byte)bytes[2]);
        }
    }

    private static float[] MakeGrain()
    {
        var dice = new Dice(default, 1);
        return [.. Enumerable.Range(0, GrainLength).Select(_ => dice.Between(-1, 1) / 255)];
    }
}
