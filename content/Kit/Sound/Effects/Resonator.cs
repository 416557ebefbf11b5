using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Kit.Sound.Effects;

/// <summary>
/// How a thing rings when something hits it: its partials as multiples of the lowest, with strength and the seconds until each
/// has sunk by 60 dB. Wood is short and harmonic enough to seem hollow, metal and glass are long and odd.
/// </summary>
public sealed record Resonator(params (double Ratio, double Strength, double Seconds)[] Partials)
{
    public static readonly Resonator
        Wood = new((1, 1, 0.16), (1.83, 0.6, 0.11), (2.71, 0.35, 0.08), (4.12, 0.2, 0.05), (6.3, 0.1, 0.03)),
        Brass = new((1, 0.7, 0.5), (1.51, 0.5, 0.42), (2.76, 1, 0.3), (4.07, 0.5, 0.2), (5.4, 0.4, 0.15), (8.93, 0.2, 0.08)),
        Iron = new((1, 1, 1.1), (1.59, 0.7, 0.9), (2.14, 0.5, 0.8), (2.92, 0.6, 0.6), (4.15, 0.4, 0.45), (5.43, 0.3, 0.3), (6.8, 0.2, 0.2)),
        Glass = new((1, 0.8, 0.9), (2.32, 1, 0.7), (4.25, 0.5, 0.4), (6.63, 0.25, 0.2), (9.38, 0.1, 0.1)),
        Gong = new((1, 1, 1.6), (2.02, 0.4, 1.1), (2.41, 0.6, 1.2), (3.93, 0.4, 0.7), (5.6, 0.25, 0.4));

    /// <summary>Softness is the contact in milliseconds: a fingertip has 2 to 5, a hammer 0.05. Damping below 1 shortens the ring.</summary>
    public Wave Strike(double hertz, double softness = 0.1, double damping = 1, int seed = 0)
    {
        var random = new Random(seed);
        var wave = new Wave(Partials.Max(partial => partial.Seconds) * damping + 0.01);
        foreach (var (ratio, strength, full) in Partials)
        {
            var pitch = hertz * ratio * (1 + 0.01 * (random.NextDouble() - 0.5));
            var reach = pitch * softness / 1000;
            var gain = strength / (1 + reach * reach * 10);
            var seconds = full * damping;
            wave.Add(Wave.From(seconds, t => gain * Math.Sin(Math.Tau * pitch * t) * Curve.Decay(t, seconds)));
        }
        var touch = Hiss.White(0.002 + softness / 500, seed).LowPass(Math.Min(12000, 1200 / softness));
        return wave.Add(touch.Fade(0, touch.Seconds), gain: 0.4).Fade(0.0002, 0.01);
    }
}
