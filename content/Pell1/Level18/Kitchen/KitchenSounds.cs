/*
 * Calculates the kitchen's sounds: each Effect holds a function that mixes noise, struck metal or
 * wood and the small generators at the end of the class, then mostly trims and fades the sum. Add
 * lays a wave in at a given second and changes the wave it is called on, which is why the loops
 * can drop its result. The times of the mixer's sounds follow the clips in AtMixer and its pouring
 * helpers, so sound and picture have to be moved together.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>Breakfast, as it sounds: plops, an allergy, and a ship that puts to sea.</summary>
internal static class KitchenSounds
{
    public static readonly Effect
        Whirr = new("mixer-tries-its-whisk", 0.99, -20, new(1000, 1400, 200, 5000), () => Engine(0.8, 30, 0.6, 210).Gain(-3).Cut(0, 1.5).Fade(0.01, 0.1)
            .Add(Resonator.Brass.Strike(1180, 0.1, 0.3), 0.86, 0.5)),
        BowlRings = new("bowl-rings", 1.26, -19, new(600, 1500, 400, 6000), () => new Wave(2)
            .Add(Hiss.White(0.5, 301).BandPass(2400, 1.2).Shape(t => 0.3 * Curve.Hump(t, 0.3, 0.14)))
            .Add(Resonator.Gong.Strike(620, 0.06, 0.4), 0.52).Add(Resonator.Brass.Strike(940, 0.1, 0.5, 2), 0.82, 0.5).Add(Resonator.Brass.Strike(940, 0.1, 0.5, 3), 0.98, 0.34)
            .Add(Resonator.Brass.Strike(940, 0.1, 0.5, 4), 1.1, 0.2).Cut(0, 2).Fade(0, 0.3)),
        // Four, a pause, and one.
        Plops = new("fruit-plops", 3.19, -18, new(3000, 3200, 150, 3000), () =>
        {
            var wave = new Wave(3.3);
            // These are the landings in PourFruit, give or take 0.02 s: pocket i lands at 0.8 + i
            // * 0.26 + 0.36, so the first at 1.16, and the fifth at 2.86. The pitch climbs by 34
            // from plop to plop, 210 up to 346.
            foreach (var (i, at) in new[] { 1.14, 1.4, 1.66, 1.92, 2.86 }.Index())
                wave.Add(Plop(210 + i * 34), at, i == 4 ? 1.2 : 0.9);
            // The squeak fills 2.1 to 2.5, just while the fifth pocket slides back in PourFruit.
            return wave.Add(Squeak(0.4), 2.1, 0.3).With(Reverb.Study, 0.15).Cut(0, 3.2).Fade(0, 0.1);
        }),
        OatsAndSneeze = new("oats-and-a-sneeze", 4.09, -18, new(3300, 4000, 100, 6000), () =>
        {
            var wave = new Wave(4.2).Add(Hiss.White(1.3, 302).HighPass(2100).Shape(t => 0.4 * Math.Min(1, t * 6) * Math.Min(1, (1.3 - t) * 6) * (0.7 + 0.3 * Math.Sin(t * 70))), 0.66);
            // Two breaths, the second longer and louder, go with the hull's two heaves in
            // PourOats; the horn and the hiss at 2.88 are the sneeze itself.
            wave.Add(Breath(0.24, 190, 260), 2.1, 0.4).Add(Breath(0.34, 200, 330), 2.5, 0.55);
            return wave.Add(Horn(0.5, t => 330 - 240 * t), 2.88, 1.1).Add(Hiss.White(0.6, 303).BandPass(2600, 0.7).Shape(t => Math.Exp(-7 * t)), 2.88, 0.9)
                .With(Reverb.Hall, 0.18).Cut(0, 4.1).Fade(0, 0.3);
        }),
        // And one more drop, for politeness.
        Glugs = new("water-glugs", 3.37, -18, new(2600, 3300, 120, 3500), () =>
        {
            var wave = new Wave(3.6);
            for (var i = 0; i < 6; i++)
                wave.Add(Plop(150 + i * 22), 0.74 + i * 0.18, 0.8);
            // Falls together with the last drop, which PourWater lets land at 2.95.
            return wave.Add(Plop(760), 2.95, 0.5).With(Reverb.Study, 0.2).Cut(0, 3.5).Fade(0, 0.2);
        }),
        // Two bells, a horn, an engine, several splashes, and a bell: land.
        FullSpeed = new("mixer-at-full-speed", 7.9, -16, new(6500, 7900, 60, 5000), () =>
        {
            var wave = new Wave(8.2);
            foreach (var at in new[] { 0.1, 0.36 })
                wave.Add(Resonator.Brass.Strike(1480, 0.06, 0.7), at, 0.8);
            // The engine runs from 1.2 to 6.3, as long as AtMixer shakes the hull. Its weight of
            // 0.5 lets the loudness swing between half and full, and its pitch climbs from 62 to
            // about 78 in the first second.
            wave.Add(Horn(1.3, t => 116 + 2 * Math.Sin(t * 30)), 0.85, 1.2).Add(Engine(5.1, 9, 0.5), 1.2, 0.9);
            // The fixed seed gives the same splashes at each making. Pitch and loudness are drawn
            // in turn, so one more draw in the loop changes all the splashes after it.
            var random = new Random(304);
            for (var i = 0; i < 16; i++)
                wave.Add(Plop(random.Between(120, 420)), 1.7 + i * 0.28, random.Between(0.5, 1)).Add(Hiss.White(0.12, i).BandPass(1500, 0.7).Shape(t => Math.Exp(-30 * t)), 1.9 + i * 0.28, 0.5);
            // One thud for each splat in Splash, which start at 2.5 + i * 1.15.
            foreach (var at in new[] { 2.5, 3.65, 4.8 })
                wave.Add(Hiss.White(0.2, 305).LowPass(900).Shape(t => Math.Exp(-22 * t)), at, 2);
            return wave.Add(Resonator.Brass.Strike(1480, 0.06, 1), 6.4).Add(Horn(0.24, _ => 232), 6.9, 0.5).With(Reverb.Hall, 0.16).Cut(0, 8).Fade(0, 0.5);
        }),
        Bow = new("apron-bow", 0.48, -22, new(300, 480, 250, 2600), () => Hiss.White(0.5, 306).BandPass(900, 0.8).Shape(t => Curve.Hump(t, 0.16, 0.08) + 0.7 * Curve.Hump(t, 0.34, 0.06)).Fade(0.01, 0.05)),
        CapOff = new("crown-cap", 0.78, -19, new(300, 1000, 400, 7000), () => Hiss.White(0.5, 307).BandPass(3600, 0.8).Shape(t => Math.Exp(-9 * t))
            .Add(Resonator.Wood.Strike(700, 0.2, 0.3), 0, 0.9).Add(Resonator.Brass.Strike(2900, 0.05, 0.2), 0.5, 0.4).Add(Resonator.Brass.Strike(2700, 0.05, 0.2), 0.62, 0.3).Add(Resonator.Brass.Strike(2900, 0.05, 0.3), 0.7, 0.2).Cut(0, 1.2).Fade(0, 0.2)),
        Knock = new("egg-knocks", 0.19, -22, new(150, 450, 500, 4000), () => Resonator.Wood.Strike(1300, 0.1, 0.2).Add(Resonator.Wood.Strike(1340, 0.1, 0.2), 0.16, 0.8).Cut(0, 0.5).Fade(0, 0.1)),
        Beep = new("computer-beeps", 0.38, -21, new(300, 480, 500, 4000), () => Wave.From(0.16, t => Math.Sign(Math.Sin(Math.Tau * 880 * t)) * 0.4).Add(Wave.From(0.2, t => Math.Sign(Math.Sin(Math.Tau * 1174 * t)) * 0.4), 0.18).LowPass(2600).Cut(0, 0.45).Fade(0.005, 0.05));

    private static Wave Plop(double hertz)
    {
        // The pitch doubles within the 0.2 s, so the phase is summed step by step. This needs the
        // function to be called once a sample and in order.
        var turn = 0.0;
        return Wave.From(0.2, t => Math.Sin(turn += Math.Tau * hertz * (1 + 5 * t) / Wave.Rate) * Math.Min(1, t * 200) * Math.Exp(-16 * t)).Fade(0.001, 0.02);
    }

    private static Wave Squeak(double seconds) => Wave.From(seconds, t => Math.Sin(Math.Tau * (620 + 140 * Math.Sin(t * 20)) * t) * Math.Sin(Math.PI * t / seconds));

    private static Wave Breath(double seconds, double from, double to) => Wave.Saw(seconds, t => from + (to - from) * t / seconds).BandPass(700, 0.8).Shape(t => Math.Sin(Math.PI * t / seconds));

    /// <summary>
    /// A second saw a fifth higher, at half loudness, gives the horn its body. It swells in 1/14 s
    /// and dies in the last 1/9 s, so very short horns hardly reach full loudness.
    /// </summary>
    private static Wave Horn(double seconds, Func<double, double> hertz) => Wave.Saw(seconds, hertz).Add(Wave.Saw(seconds, t => hertz(t) * 1.5), 0, 0.5).LowPass(1100).Shape(t => Math.Min(1, t * 14) * Math.Min(1, (seconds - t) * 9));

    /// <param name="beats">A second.</param>
    private static Wave Engine(double seconds, double beats, double weight, double hertz = 62) => Wave.Saw(seconds, t => hertz * (1 + 0.26 * Math.Min(1, t))).LowPass(hertz * 11)
        .Shape(t => (1 - weight + weight * Math.Pow(Math.Abs(Math.Sin(Math.PI * beats * t / 2)), 2)) * Math.Min(1, t * 8) * Math.Min(1, (seconds - t) * 8));
}
