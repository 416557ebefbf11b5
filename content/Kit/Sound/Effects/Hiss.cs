using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Kit.Sound.Effects;

/// <summary>Noise, and what can be formed from it.</summary>
public static class Hiss
{
    /// <summary>All pitches alike; different on both sides when it is wide.</summary>
    public static Wave White(double seconds, int seed, bool wide = false, bool loops = false)
    {
        var random = new Random(seed);
        var wave = new Wave(seconds, loops);
        for (var i = 0; i < wave.Length; i++)
        {
            wave.Left[i] = (float)(random.NextDouble() * 2 - 1);
            wave.Right[i] = wide ? (float)(random.NextDouble() * 2 - 1) : wave.Left[i];
        }
        return wave;
    }

    /// <summary>A short burst around one pitch.</summary>
    public static Wave Burst(double hertz, double seconds, int seed, double q = 1) =>
        White(seconds, seed).BandPass(hertz, q).Shape(t => Curve.Decay(t, seconds)).Fade(0.0003, seconds / 4);

    /// <summary>A band of noise whose middle moves: wind, whooshes, friction.</summary>
    public static Wave Sweep(this Wave wave, Func<double, double> hertz, double q)
    {
        Sweep(wave.Left, wave.Loops, hertz, q);
        Sweep(wave.Right, wave.Loops, hertz, q);
        return wave;
    }

    /// <summary>Many small sounds at random places: rain, crackling, paper. Each gets a random source and its time.</summary>
    public static Wave Scatter(this Wave wave, int count, int seed, Func<Random, double, Wave> grain, double width = 0.8)
    {
        var random = new Random(seed);
        var seconds = wave.Seconds; // the last grains make the wave longer
        for (var i = 0; i < count; i++)
        {
            var at = random.NextDouble() * seconds;
            wave.Add(grain(random, at), at, pan: width * (2 * random.NextDouble() - 1));
        }
        return wave;
    }

    // A state-variable filter, which stays calm while its pitch moves. A loop runs in for a second.
    private static void Sweep(float[] side, bool loops, Func<double, double> hertz, double q)
    {
        var (low, band) = (0.0, 0.0);
        for (var i = loops ? -Wave.Rate : 0; i < side.Length; i++)
        {
            var at = (i + side.Length) % side.Length;
            var g = Math.Tan(Math.PI * Math.Min(hertz((double)at / Wave.Rate), 18000) / Wave.Rate);
            var high = (side[at] - (1 / q + g) * band - low) / (1 + g / q + g * g);
            var middle = band + g * high;
            (band, low) = (middle + g * high, low + 2 * g * middle);
            if (i >= 0)
                side[at] = (float)(middle / q);
        }
    }
}
