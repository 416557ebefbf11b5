/*
 * Describes the laboratory's sounds as effects, each with a function that computes its wave from
 * hiss, gliding tones, bubbles or struck glass. Tone and Bubble supply the pitched parts. The
 * noise and the random numbers start from fixed seeds, so a wave can be computed again alike.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>What is heard in the laboratory: a match, a kettle that apologises while it whistles, and a stamp that isn't used.</summary>
internal static class LabSounds
{
    public static readonly Effect
        Match = new("match-for-the-kettle", 0.78, -21, new(300, 700, 1500, 9000), () => Hiss.White(0.8, 2401).Sweep(t => 3200 + 2600 * Math.Exp(-6 * t), 0.8)
            .Shape(t => Curve.Hump(t, 0.12, 0.07) + 0.35 * Math.Exp(-5 * t)).Fade(0.01, 0.2)),
        // It begins politely.
        Whistle = new("kettle-whistles", 1.7, -22, new(700, 1700, 900, 4000), () => Tone(1.7, t => 1180 + 420 * Math.Min(1, t * 1.4) + 14 * Math.Sin(t * 40)).Add(Hiss.White(1.7, 2402).BandPass(1700, 0.8).Gain(-16)).Shape(t => Math.Sin(Math.PI * Math.Pow(t / 1.7, 0.7))).Fade(0.03, 0.3)),
        Pours = new("tea-is-poured", 1.4, -21, new(800, 1400, 300, 5000), () =>
        {
            var (wave, random) = (new Wave(1.4), new Random(2403));
            for (var i = 0; i < 50; i++)
            {
                // Later bubbles are higher, as in a cup that fills: 490 hertz at the start, 1065
                // at 1.17 seconds, plus up to 260 by chance. The order of the three draws matters,
                // since another order gives another sound.
                var at = 0.02 + 1.15 * random.NextDouble();
                wave.Add(Bubble(480 + 500 * at + random.Between(0, 260)), at, random.Between(0.3, 0.9));
            }
            return wave.With(Reverb.Study, 0.12).Cut(0, 1.4).Fade(0.02, 0.2);
        }),
        Salt = new("salt-runs-in", 0.84, -21, new(400, 850, 1500, 9500), () => Hiss.White(0.9, 2404).BandPass(5200, 0.9).Shape(t => Curve.Hump(t, 0.36, 0.2)).Fade(0.02, 0.2)),
        Stirs = new("glass-rod-stirs", 1.43, -21, new(1200, 1600, 900, 8000), () =>
        {
            var wave = new Wave(1.6);
            for (var i = 0; i < 6; i++)
                wave.Add(Resonator.Glass.Strike(i % 2 == 0 ? 2093 : 2349, 0.05, 0.3, i), 0.04 + i * 0.22, 0.5);
            return wave.With(Reverb.Study, 0.2).Cut(0, 1.6).Fade(0, 0.3);
        }),
        // One voice, and then none.
        GoesCloudy = new("flask-goes-cloudy", 2.5, -20, new(900, 2400, 150, 2500), () => Tone(2.5, t => 587 - 190 * Math.Min(1, t * 0.7)).Add(Tone(2.5, t => 880 - 340 * Math.Min(1, t * 0.7)).Gain(-7)).Shape(t => Math.Exp(-1.1 * t)).With(Reverb.Hall, 0.3).Cut(0, 2.5).Fade(0.02, 0.4));

    /// <summary>
    /// Adds up the turn sample by sample, so the pitch can glide without a jump in the wave. This
    /// needs samples asked for once each, in order.
    /// </summary>
    private static Wave Tone(double seconds, Func<double, double> hertz)
    {
        var turn = 0.0;
        return Wave.From(seconds, t => Math.Sin(turn += Math.Tau * hertz(t) / Wave.Rate));
    }

    /// <summary>
    /// Within its tenth of a second the pitch rises to 1.8 times hertz, from 500 to 900 for
    /// example.
    /// </summary>
    private static Wave Bubble(double hertz)
    {
        var turn = 0.0;
        return Wave.From(0.1, t => Math.Sin(turn += Math.Tau * hertz * (1 + 8 * t) / Wave.Rate) * Curve.Decay(t, 0.1)).Fade(0.004, 0.02);
    }
}
