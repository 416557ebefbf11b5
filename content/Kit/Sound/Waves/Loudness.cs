namespace BrindleCove.Content.Kit.Sound.Waves;

/// <summary>Loudness after ITU-R BS.1770, in LUFS.</summary>
public static class Loudness
{
    private const double Floor = -70;

    /// <summary>Of the whole wave; silent and much quieter stretches do not count.</summary>
    public static double Of(Wave wave)
    {
        var blocks = Blocks(wave, 0.4, 0.1).Where(power => Level(power) > Floor).ToList();
        if (blocks.Count == 0)
            return Floor;
        var gate = Level(blocks.Average()) - 10;
        return Level(blocks.Where(power => Level(power) > gate).Average());
    }

    /// <summary>Of the loudest tenth of a second: short sounds are judged by their strongest moment.</summary>
    public static double Strongest(Wave wave) => Level(Blocks(wave, 0.1, 0.02).Max());

    private static double Level(double power) => -0.691 + 10 * Math.Log10(power + 1e-12);

    // The powers of overlapping stretches, each as long as seconds says.
    private static List<double> Blocks(Wave wave, double seconds, double step)
    {
        var heard = AsHeard(wave);
        var (size, hop) = (Wave.Samples(seconds), Wave.Samples(step));
        var sums = new double[heard.Length / hop + 1];
        for (var i = 0; i < heard.Length; i++)
            sums[i / hop] += heard.Left[i] * heard.Left[i] + heard.Right[i] * heard.Right[i];
        var width = size / hop;
        return [.. Enumerable.Range(0, Math.Max(1, sums.Length - width)).Select(i => sums.Skip(i).Take(width).Sum() / size)];
    }

    // A rise of 4 dB for the head, then less bass; the figures are those of the norm for 48 kHz.
    private static Wave AsHeard(Wave wave) => wave.Copy()
        .Filter(new Biquad(1.53512485958697, -2.69169618940638, 1.19839281085285, 1, -1.69065929318241, 0.73248077421585))
        .Filter(new Biquad(1, -2, 1, 1, -1.99004745483398, 0.99007225036621));
}
