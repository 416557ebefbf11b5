namespace BrindleCove.Content.Kit.Sound.Waves;

/// <summary>The last steps of each sound: its loudness among the others, and no peak that would clip.</summary>
public static class Mastering
{
    private const double Ceiling = 0.84; // -1.5 dB: the compressed file may overshoot a little
    private const double CompressionStart = -24;
    private const double CompressionRatio = 1.6;

    /// <summary>Brings a sound to a loudness as a whole.</summary>
    public static Wave Master(this Wave wave, double loudness) => wave.Gain(loudness - Loudness.Of(wave)).Limit();

    /// <summary>Brings an effect to a loudness at its strongest moment.</summary>
    public static Wave MasterPeak(this Wave wave, double loudness) => wave.Gain(loudness - Loudness.Strongest(wave)).Limit();

    /// <summary>Evens out loud and quiet passages: above -24 dB, every 1.6 dB of rise become 1.</summary>
    public static Wave Compress(this Wave wave)
    {
        var power = 0.0;
        if (wave.Loops)
            for (var i = Math.Max(0, wave.Length - 3 * Wave.Rate); i < wave.Length; i++)
                Gain(i);
        for (var i = 0; i < wave.Length; i++)
        {
            var gain = (float)Gain(i);
            wave.Left[i] *= gain;
            wave.Right[i] *= gain;
        }
        return wave;

        // The power is followed fast upwards and slowly downwards.
        double Gain(int i)
        {
            var now = Math.Max(wave.Left[i] * wave.Left[i], wave.Right[i] * wave.Right[i]);
            power += (now - power) / (Wave.Rate * (now > power ? 0.03 : 0.4));
            var above = 10 * Math.Log10(power + 1e-12) - CompressionStart;
            return above <= 0 ? 1 : Math.Pow(10, -above * (1 - 1 / CompressionRatio) / 20);
        }
    }

    // Turns the volume down around each peak above the ceiling, 5 ms ahead of it.
    private static Wave Limit(this Wave wave)
    {
        var ahead = Wave.Samples(0.005);
        var gains = new float[wave.Length + 2 * ahead];
        Array.Fill(gains, 1);
        for (var i = 0; i < wave.Length; i++)
        {
            var peak = Math.Max(Math.Abs(wave.Left[i]), Math.Abs(wave.Right[i]));
            if (peak > Ceiling)
                for (var k = i; k <= i + 2 * ahead; k++)
                    gains[k] = Math.Min(gains[k], (float)(Ceiling / peak));
        }

        var sum = gains.Take(ahead).Sum(gain => (double)gain);
        for (var i = 0; i < wave.Length; i++)
        {
            sum += gains[i + ahead] - gains[i];
            wave.Left[i] *= (float)(sum / ahead);
            wave.Right[i] *= (float)(sum / ahead);
        }
        return wave;
    }
}
