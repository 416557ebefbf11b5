/*
 * Computes filter coefficients and runs samples through them one at a time. Step carries z1 and z2
 * from one sample to the next, so each channel needs its own instance and its samples in order.
 */
namespace BrindleCove.Content.Kit.Sound.Waves;

/// <summary>A filter of second order, after the well-known cookbook formulas.</summary>
public struct Biquad
{
    private readonly double b0, b1, b2, a1, a2;
    private double z1, z2;

    public Biquad(double b0, double b1, double b2, double a0, double a1, double a2) =>
        (this.b0, this.b1, this.b2, this.a1, this.a2) = (b0 / a0, b1 / a0, b2 / a0, a1 / a0, a2 / a0);

    public static Biquad LowPass(double hertz, double q)
    {
        var (cos, alpha) = Angle(hertz, q);
        return new((1 - cos) / 2, 1 - cos, (1 - cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static Biquad HighPass(double hertz, double q)
    {
        var (cos, alpha) = Angle(hertz, q);
        return new((1 + cos) / 2, -1 - cos, (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static Biquad BandPass(double hertz, double q)
    {
        var (cos, alpha) = Angle(hertz, q);
        return new(alpha, 0, -alpha, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public double Step(double x)
    {
        var y = b0 * x + z1;
        // This takes the old z2, so it must come before z2 is replaced.
        z1 = b1 * x - a1 * y + z2;
        z2 = b2 * x - a2 * y;
        return y;
    }

    private static (double Cos, double Alpha) Angle(double hertz, double q)
    {
        // The cap below half the rate keeps the sine, and with it alpha, above zero; without
        // damping the filter would ring on.
        var w = Math.Tau * Math.Min(hertz, Wave.Rate * 0.49) / Wave.Rate;
        return (Math.Cos(w), Math.Sin(w) / (2 * q));
    }
}
