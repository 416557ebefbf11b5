namespace BrindleCove.Content.Kit.Sound.Effects;

/// <summary>Curves over the time in seconds, for loudness and pitch.</summary>
public static class Curve
{
    /// <summary>From 1 down by 60 dB.</summary>
    public static double Decay(double t, double seconds) => Math.Pow(10, -3 * t / seconds);

    /// <summary>From 0 to 1 and back.</summary>
    public static double Hump(double t, double middle, double width) => Math.Exp(-Math.Pow((t - middle) / width, 2));

    public static double Between(this Random random, double low, double high) => low + (high - low) * random.NextDouble();
}
