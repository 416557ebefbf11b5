/*
 * Makes the washroom's sounds by calculation instead of from recordings: filtered noise for water,
 * steam and rolling, struck resonators for iron and wood. Each effect holds a function that builds
 * its wave, shapes the loudness over time, cuts it to length and fades the ends.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>What is heard in the washroom.</summary>
internal static class WashroomSounds
{
    /// <summary>
    /// The products of Math.Min are envelopes. In Pours, t * 5 reaches full loudness after 0.2 s
    /// and (1.9 - t) * 4 takes it away over the last 0.25 s, while the sine sways between 0.4 and
    /// 1. The length stands in several places and has to be changed in all of them.
    /// </summary>
    public static readonly Effect
        Nut = new("nut-is-tightened", 1.17, -20, new(700, 1400, 200, 5000), () => new Wave(1.3)
            .Add(Resonator.Iron.Strike(420, 0.2, 0.5), 0.3).Add(Resonator.Iron.Strike(470, 0.2, 0.5), 0.8).Add(Hiss.White(0.4, 1911).BandPass(1500, 2).Shape(t => Curve.Hump(t, 0.2, 0.1)), 0.4, 0.5).Cut(0, 1.2).Fade(0, 0.2)),
        Pours = new("water-is-poured", 1.9, -20, new(1500, 2000, 200, 6000), () => Hiss.White(1.9, 1912).Sweep(t => 700 + 420 * t, 1.2).Shape(t => Math.Min(1, t * 5) * Math.Min(1, (1.9 - t) * 4) * (0.7 + 0.3 * Math.Sin(t * 60))).Cut(0, 1.9).Fade(0.02, 0.2)),
        Fills = new("bath-fills", 4.18, -20, new(3000, 4300, 100, 5000), () => Hiss.White(4.2, 1913).Sweep(t => 420 + 190 * t, 1).Shape(t => Math.Min(1, t * 3) * Math.Min(1, (4.2 - t) * 1.4) * (0.75 + 0.25 * Math.Sin(t * 47))).Cut(0, 4.2).Fade(0.05, 0.6)),
        // Somebody hot breathes out.
        Breath = new("steam-breathes", 1.37, -22, new(900, 1800, 800, 9000), () => Hiss.White(1.6, 1914).HighPass(1200).LowPass(5200).Shape(t => Curve.Hump(t, 0.6, 0.3)).Cut(0, 1.6).Fade(0.05, 0.3)),
        Rolls = new("laundry-rolls", 2.58, -19, new(2600, 3200, 60, 3000), () => Hiss.White(2.6, 1915).BandPass(300, 0.9).Shape(t => Math.Min(1, t * 2) * Math.Min(1, (2.6 - t) * 2) * (0.6 + 0.4 * Math.Sin(t * 90)))
            .Add(Resonator.Wood.Strike(150, 0.4, 0.6), 2.5, 1.4).Cut(0, 3).Fade(0.05, 0.2));
}
