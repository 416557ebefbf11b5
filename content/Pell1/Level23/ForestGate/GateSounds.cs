/*
 * Builds the gate's sounds from plain waves. Air starts as low noise with crickets scattered over
 * it, and Polka then adds its notes to that same wave and returns it; Shutter is two knocks on
 * wood for the owl's window.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>Crickets, paper that rustles, and behind the gate a polka, as if under a blanket.</summary>
internal static class GateSounds
{
    public static readonly Ambience Air = new("forest-gate-air", 16, -31, 60, 6000, length => Polka(Hiss.White(length, 2311, wide: true, loops: true).LowPass(300).Gain(-14)
        .Scatter(30, 2312, (random, _) => Cricket(random.Between(3700, 4300)).Gain(-random.Between(24, 36)))));

    public static readonly Effect Shutter = new("owl-shuts", 0.15, -18, new(500, 500, 90, 4000), () => Resonator.Wood.Strike(210, 1, 0.9).Add(Resonator.Wood.Strike(330, 0.6, 0.6), 0.07, 0.5).Cut(0, 0.4).Fade(0, 0.08));

    /// <summary>Bass, chord, bass, chord; F, F, C, F.</summary>
    private static Wave Polka(Wave air)
    {
        const double beat = 0.5;
        double[] roots = [87.3, 87.3, 65.4, 87.3];
        for (var i = 0; i < 31; i++)
        {
            // Each root lasts eight beats, or four seconds. The second bass of a bar drops by a
            // fourth: 87.3 becomes about 65.4.
            var root = roots[i / 8 % 4] * (i % 4 == 2 ? 0.749 : 1);
            if (i % 2 == 0)
                air = air.Add(Blown(root, 0.34), i * beat, 0.5);
            else
                foreach (var part in new[] { 4, 5.04, 5.99 })
                    air = air.Add(Blown(roots[i / 8 % 4] * part, 0.2), i * beat, 0.13);
        }
        return air;
    }

    private static Wave Blown(double hertz, double seconds) => Wave.Saw(seconds, _ => hertz).LowPass(420).Shape(t => Math.Sin(Math.PI * t / seconds)).Fade(0.02, 0.05);

    /// <summary>
    /// Fifteen pulses a second; Max cuts off the negative halves, which leaves eight chirps in half
    /// a second.
    /// </summary>
    private static Wave Cricket(double hertz) => Wave.From(0.5, t => Math.Sin(Math.Tau * hertz * t) * Math.Pow(Math.Max(0, Math.Sin(Math.Tau * 15 * t)), 3) * Math.Sin(Math.PI * t / 0.5));
}
