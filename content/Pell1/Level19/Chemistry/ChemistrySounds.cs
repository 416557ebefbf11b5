/*
 * Computes the sounds of the chemistry room from waves and noise instead of playing recordings.
 * Each effect carries a recipe that makes a raw tone, in most cases filters and shapes it over
 * time, then cuts and fades it. Times are in seconds, and the sines take radians.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>What is heard in the chemistry room.</summary>
internal static class ChemistrySounds
{
    /// <summary>
    /// In Honk the two Min terms are attack and release: full after 0.025 s, falling from about
    /// 0.28 s to nothing at 0.36 s. HingeSpeaks swells and dies some 24 times a second, since 150
    /// radians make 23.9 turns. The strikes of ThreeNotes come at 0, 0.5, 1 and 1.5 s.
    /// </summary>
    public static readonly Effect
        Honk = new("bony-goose", 0.36, -18, new(300, 500, 300, 2800), () => Wave.Saw(0.36, t => 330 - 120 * t + 20 * Math.Sin(t * 260)).BandPass(900, 1.4)
            .Shape(t => Math.Min(1, t * 40) * Math.Min(1, (0.36 - t) * 12)).Cut(0, 0.5).Fade(0, 0.05)),
        // An elephant made of tin turns over.
        Snore = new("hood-snores", 1.5, -20, new(900, 1700, 60, 1600), () => Wave.Saw(1.5, t => 58 + 12 * Math.Sin(Math.PI * t / 1.5)).LowPass(520)
            .Add(Hiss.White(1.5, 1901).BandPass(700, 1.1).Gain(-6)).Shape(t => Math.Sin(Math.PI * t / 1.5) * (0.6 + 0.4 * Math.Sin(t * 120))).Cut(0, 1.5).Fade(0.05, 0.2)),
        Squelch = new("sponge", 0.5, -20, new(300, 700, 200, 4000), () => Hiss.White(0.6, 1902).Sweep(t => 1400 - 1500 * t, 2.2).Shape(t => Curve.Hump(t, 0.2, 0.12)).Cut(0, 0.6).Fade(0.01, 0.1)),
        HingeSpeaks = new("hinge-speaks", 1.1, -20, new(800, 1300, 200, 4000), () => Wave.Saw(1.1, t => 210 + 260 * t + 30 * Math.Sin(t * 38)).BandPass(1300, 2.4)
            .Shape(t => Math.Min(1, t * 9) * Math.Min(1, (1.1 - t) * 7) * (0.5 + 0.5 * Math.Sin(t * 150))).Cut(0, 1.2).Fade(0.02, 0.1)),
        // A, d, e, and one that is cracked.
        ThreeNotes = new("three-glasses", 1.56, -19, new(1550, 2600, 400, 5000), () => new Wave(2.6)
            .Add(Resonator.Glass.Strike(440, 0.5, 0.5), 0).Add(Resonator.Glass.Strike(587.3, 0.5, 0.5), 0.5).Add(Resonator.Glass.Strike(659.3, 0.5, 0.5), 1).Add(Resonator.Wood.Strike(310, 0.2, 0.4), 1.5, 0.8).Cut(0, 2.4).Fade(0, 0.4));
}
