namespace BrindleCove.Content.Kit.Sound.Waves;

public static class Resampler
{
    private const int Reach = 16;

    /// <summary>Plays one side faster and higher (above 1) or slower and lower.</summary>
    public static float[] Speed(float[] side, double factor)
    {
        var result = new float[(int)(side.Length / factor)];
        var band = Math.Min(1, 1 / factor); // narrower when the sound gets faster, or high notes would fold back
        Parallel.For(0, result.Length, i => result[i] = (float)Between(side, i * factor, band));
        return result;
    }

    // A sinc of 32 points under a cosine window.
    private static double Between(float[] side, double at, double band)
    {
        var sum = 0.0;
        for (var k = Math.Max(0, (int)at - Reach + 1); k <= Math.Min(side.Length - 1, (int)at + Reach); k++)
        {
            var x = at - k;
            if (Math.Abs(x) >= Reach)
                continue;
            var angle = Math.PI * x * band;
            var sinc = Math.Abs(angle) < 1e-9 ? 1 : Math.Sin(angle) / angle;
            sum += side[k] * sinc * band * (0.5 + 0.5 * Math.Cos(Math.PI * x / Reach));
        }
        return sum;
    }
}
