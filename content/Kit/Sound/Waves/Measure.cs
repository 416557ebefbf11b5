using System.Numerics;

namespace BrindleCove.Content.Kit.Sound.Waves;

/// <summary>Measures what ears would judge.</summary>
public static class Measure
{
    private const double Step = 0.002;
    private const int LongestSpectrum = 1 << 19;

    /// <summary>Milliseconds to the strongest moment, and from there until the sound stays 20 dB below it.</summary>
    public static (double Attack, double Decay) Times(Wave wave)
    {
        var levels = wave.Left.Zip(wave.Right, (left, right) => Math.Max(Math.Abs(left), Math.Abs(right)))
            .Chunk(Wave.Samples(Step)).Select(chunk => chunk.Max()).ToList();
        var top = levels.IndexOf(levels.Max());
        return (top * Step * 1000, (levels.FindLastIndex(level => level > levels[top] / 10) - top) * Step * 1000);
    }

    /// <summary>Seconds until the sound has sunk 60 dB below its peak for good.</summary>
    public static double End(Wave wave)
    {
        var silence = wave.Peak() / 1000;
        var end = Math.Max(Array.FindLastIndex(wave.Left, IsHeard), Array.FindLastIndex(wave.Right, IsHeard)) + 1;
        return (double)end / Wave.Rate;

        bool IsHeard(float sample) => Math.Abs(sample) > silence;
    }

    /// <summary>The frequency with as much energy above as below.</summary>
    public static double Middle(Wave wave)
    {
        var size = (int)BitOperations.RoundUpToPowerOf2((uint)Math.Min(wave.Length, LongestSpectrum));
        var data = new Complex[size];
        for (var i = 0; i < Math.Min(size, wave.Length); i++)
            data[i] = wave.Left[i] + wave.Right[i];
        Fourier.Transform(data);

        var powers = data.Take(size / 2).Select(value => value.Magnitude * value.Magnitude).ToList();
        var half = powers.Sum() / 2;
        var bin = 0;
        for (var sum = 0.0; sum < half; bin++)
            sum += powers[bin];
        return (double)bin * Wave.Rate / size;
    }

    /// <summary>How much sharper the step over a loop's seam is than the steps around it; 1 is the same.</summary>
    public static double Seam(Wave wave)
    {
        var around = Enumerable.Range(-2000, 4000).Where(i => i is < 0 or > 2).Max(Bend);
        return Enumerable.Range(0, 3).Max(Bend) / (around + 0.0005); // bends of -66 dB are never heard

        double Bend(int i) => Math.Abs(At(i) - 2 * At(i - 1) + At(i - 2));
        double At(int i) => wave.Left[(i + wave.Length) % wave.Length];
    }

    /// <summary>The distance of the wave's middle from zero.</summary>
    public static double Offset(Wave wave) => Math.Max(Math.Abs(wave.Left.Average()), Math.Abs(wave.Right.Average()));
}
