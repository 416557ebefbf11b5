/*
 * Makes the sounds of the test room out of struck resonators, noise and sine waves. Each Effect
 * has a name, figures and a builder: short ones are written in place, the longer ones are Print,
 * Pour and Shine, and Pop makes one boot for OutOfTheBoots. The builders follow one order: add the
 * parts at their times, then reverb, then the cut, then the fade.
 */
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;
using static BrindleCove.Content.Pell1.Level13.MixingSounds;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>What is heard in the test room: a printer, a bell for somebody very small, and a stamp that is larger than he is.</summary>
internal static class TestSounds
{
    /// <summary>
    /// Reverb goes before Cut, so its tail is cut too, and Fade comes last so that the cut end
    /// doesn't click. Except for Awake, the second figure of an entry equals the length in its Cut:
    /// change both.
    /// </summary>
    public static readonly Effect
        Printing = new("recipe-is-printed", 1.8, -20, new(1700, 1800, 600, 7000), Print),
        TastingBell = new("tasting-bell", 0.72, -19, new(300, 900, 1500, 7000), () => new Wave(1.6).Add(Resonator.Brass.Strike(2100, 0.05, 0.5)).Add(Resonator.Brass.Strike(2100, 0.05, 0.5, 2), 0.24, 0.8)
            .Add(Resonator.Brass.Strike(2100, 0.05, 0.5, 3), 0.48, 0.6).With(Reverb.Study, 0.2).Cut(0, 0.72).Fade(0, 0.1)),
        Hop = new("small-hop", 0.5, -20, new(400, 500, 200, 3000), () => new Wave(0.5).Add(Squeak(0.12, t => 1500 + 4000 * t), 0, 0.4).Add(Resonator.Wood.Strike(460, 0.2, 0.4), 0.32)
            .With(Reverb.Study, 0.12).Cut(0, 0.5).Fade(0, 0.05)),
        Pours = new("base-is-poured", 1.4, -21, new(900, 1300, 300, 3000), Pour),
        Slurp = new("slurp", 0.7, -20, new(500, 600, 300, 5000), () => Hiss.White(0.6, 141).Sweep(t => 700 + 2600 * t * t, 3).Shape(t => Curve.Hump(t, 0.4, 0.2)).Fade(0.05, 0.05)
            .With(Reverb.Study, 0.1).Cut(0, 0.7).Fade(0, 0.05)),
        Sniff = new("one-sniff", 0.4, -21, new(200, 350, 1500, 7000), () => Hiss.White(0.3, 142).BandPass(3400, 1.2).Shape(t => Curve.Hump(t, 0.14, 0.06)).With(Reverb.Study, 0.1).Cut(0, 0.4).Fade(0, 0.05)),
        Squeal = new("small-squeal", 0.5, -20, new(200, 400, 1200, 4000), () => Squeak(0.34, t => 1500 + 1900 * Math.Sin(Math.PI * t / 0.34)).With(Reverb.Study, 0.15).Cut(0, 0.5).Fade(0, 0.05)),
        Awake = new("all-awake", 2.04, -19, new(1500, 2600, 800, 7000), Shine),
        Stamped = new("stamped", 0.34, -16, new(60, 350, 100, 1500), () => new Wave(0.7).Add(Resonator.Wood.Strike(150, 1.2, 0.8)).Add(Resonator.Wood.Strike(320, 0.6, 0.6, 2), 0.004, 0.8)
            .With(Reverb.Study, 0.18).Cut(0, 0.34).Fade(0, 0.05)),
        DownTheStep = new("down-the-step", 0.94, -17, new(700, 800, 120, 3000), () => new Wave(1.1).Add(Resonator.Wood.Strike(140, 1.2, 0.8)).Add(Resonator.Glass.Strike(1500, 0.06, 0.4), 0.24, 0.5)
            .Add(Resonator.Glass.Strike(1900, 0.06, 0.4, 2), 0.36, 0.4).Add(Resonator.Iron.Strike(420, 0.1, 0.3), 0.6, 0.4).With(Reverb.Study, 0.2).Cut(0, 0.94).Fade(0, 0.05)),
        OutOfTheBoots = new("out-of-the-boots", 0.94, -18, new(800, 700, 150, 3000), () => new Wave(1).Add(Pop(0)).Add(Pop(1), 0.42).With(Reverb.Study, 0.12).Cut(0, 0.94).Fade(0, 0.1)),
        OnTheGlass = new("paw-on-the-glass", 1.02, -17, new(120, 950, 150, 3000), () => new Wave(1.1).Add(Resonator.Glass.Strike(620, 0.1, 0.4)).Add(Hiss.Burst(900, 0.09, 143, 0.8), 0, 1.2)
            .Add(Squeak(0.5, t => 700 - 500 * t), 0.4, 0.25).With(Reverb.Study, 0.12).Cut(0, 1.02).Fade(0, 0.1));

    /// <summary>A foot leaves what has held it since yesterday.</summary>
    private static Wave Pop(int foot)
    {
        // The phase is summed sample by sample because the pitch moves; a sine of pitch times time
        // would run wrong. For foot 0 it climbs from 180 to 596 at 0.2 seconds and 1584 at 0.3.
        // Foot 1 starts 40 higher. The samples must be asked for once each and in order.
        var turn = 0.0;
        return Wave.From(0.3, t => Math.Sin(turn += Math.Tau * (180 + foot * 40 + 2600 * t * t * t * 20) / Wave.Rate)).Shape(t => Curve.Hump(t, 0.2, 0.1)).Add(Resonator.Wood.Strike(520 + foot * 90, 0.3, 0.3), 0.27, 1.2);
    }

    private static Wave Print()
    {
        var wave = new Wave(1.8);
        // Nine strokes make a line. The division i / 9 is in whole numbers, so it adds a pause of
        // 0.08 only after each ninth: stroke 8 falls at 0.44 and stroke 9 at 0.575. The last, 25,
        // falls at 1.535, just before the brass at 1.6.
        for (var i = 0; i < 26; i++)
            wave.Add(Hiss.Burst(i % 9 == 8 ? 1400 : 2600 + i % 4 * 300, 0.03, i, 0.9), i * 0.055 + i / 9 * 0.08, 0.6);
        return wave.Add(Resonator.Brass.Strike(1900, 0.05, 0.3), 1.6, 0.5).With(Reverb.Study, 0.1).Cut(0, 1.8).Fade(0, 0.1);
    }

    private static Wave Pour()
    {
        // The fixed seed makes every pour the same. Pitch and loudness are drawn in turn from one
        // Random, so an extra draw would change all the drops after it.
        var (wave, random) = (new Wave(1.5), new Random(144));
        for (var i = 0; i < 34; i++)
        {
            var (at, turn) = (0.2 + i * 0.03, 0.0);
            // Rises by 18 with each drop, from about 420 to 1014, as in a vessel that fills. Drops
            // last 0.09 and start 0.03 apart, so they overlap.
            var hertz = 420 + i * 18 + random.Between(-80, 80);
            wave.Add(Wave.From(0.09, t => Math.Sin(turn += Math.Tau * hertz * (1 + 6 * t) / Wave.Rate) * Curve.Decay(t, 0.09)).Fade(0.004, 0.02), at, random.Between(0.3, 0.9));
        }
        return wave.With(Reverb.Study, 0.12).Cut(0, 1.4).Fade(0.02, 0.1);
    }

    // One chime for each sense, from the lowest up, and all of them together.
    private static Wave Shine()
    {
        var wave = new Wave(3);
        // The glass notes enter 0.12 apart, the last at 0.48. The brass, an octave higher and half
        // as loud, waits until 0.8 for all five, so it sounds as one chord.
        foreach (var (i, hertz) in new[] { 698.0, 880, 1047, 1397, 1760 }.Index())
            wave.Add(Resonator.Glass.Strike(hertz, 0.06, 1.1, i), i * 0.12, 0.7).Add(Resonator.Brass.Strike(hertz * 2, 0.04, 0.8, i), 0.8, 0.35);
        return wave.With(Reverb.Hall, 0.3).Cut(0, 3).Fade(0, 0.6);
    }
}
