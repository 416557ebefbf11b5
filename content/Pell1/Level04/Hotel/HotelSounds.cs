/*
 * Builds the hotel's sounds by synthesis, from struck resonators, a saw wave and white noise. Each
 * Effect is handed a lambda that makes its Wave, so it is Effect that decides when the mixing
 * runs. The longer recipes have a helper that lays out the dry sound; the lambda then adds the
 * reverb and, for some, cuts and fades the tail.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>What is heard in the Grand Hotel: clockwork with manners, two needles, a gong that means dinner.</summary>
internal static class HotelSounds
{
    public static readonly Effect
        Gong = new("dinner-gong", 1.63, -17, new(40, 2600, 120, 1400), () => Resonator.Brass.Strike(196, 0.9)
            .Add(Resonator.Brass.Strike(147, 0.9), 0, 0.8).With(Reverb.Hall, 0.35).Cut(0, 3).Fade(0, 0.6)),
        Needles = new("knitting-needles", 1.17, -21, new(900, 1100, 900, 7000), () => Clicks().With(Reverb.Study, 0.15)),
        Winding = new("clockwork-wound", 1.61, -19, new(1300, 1300, 300, 5000), () => Ratchet().With(Reverb.Study, 0.15)),
        Gates = new("lift-gates-fold", 1.1, -19, new(1000, 1300, 300, 5000), () => Rattle().With(Reverb.Study, 0.1).Cut(0, 1.1).Fade(0, 0.1)),
        Whirr = new("dumb-waiter-runs", 1.66, -20, new(1200, 900, 90, 1400), () => Motor().With(Reverb.Study, 0.2)),
        Splash = new("director-moves", 2.07, -19, new(700, 900, 200, 2600), () => Gush().With(Reverb.Hall, 0.25)),
        Press = new("card-press", 0.62, -17, new(200, 500, 100, 2600), () => Resonator.Iron.Strike(240, 0.4, 0.6)
            .Add(Resonator.Wood.Strike(160, 0.8), 0.05, 1.2).With(Reverb.Study, 0.2).Cut(0, 0.7).Fade(0, 0.2));

    private static Wave Clicks()
    {
        var needles = new Wave(1.1);
        // Odd strikes are higher and 0.02 late, so the gaps alternate between 0.16 and 0.12, as
        // two hands would. The last one starts at 0.88, inside the 1.1 of the wave.
        for (var i = 0; i < 7; i++)
            needles.Add(Resonator.Brass.Strike(i % 2 == 0 ? 2300 : 2700, 0.08, 0.12), 0.04 + i * 0.14 + i % 2 * 0.02, 0.8);
        return needles.Fade(0, 0.1);
    }

    private static Wave Ratchet()
    {
        var spring = new Wave(1.5);
        // The pitch climbs with each tooth, from 900 to 1498, while the spring tightens; the last
        // starts at 1.295 of 1.5.
        for (var i = 0; i < 24; i++)
            spring.Add(Resonator.Brass.Strike(900 + i * 26, 0.1, 0.2), 0.03 + i * 0.055, 0.7);
        return spring.Fade(0, 0.08);
    }

    private static Wave Rattle()
    {
        var gate = new Wave(1.1);
        for (var i = 0; i < 15; i++)
            gate.Add(Resonator.Iron.Strike(620 + i % 3 * 90, 0.1, 0.25), 0.02 + i * 0.06, 0.5);
        // The folding bars stop at 0.86, and one lower, louder strike at 0.92 shuts the gate.
        return gate.Add(Resonator.Iron.Strike(390, 0.12), 0.92, 0.8);
    }

    /// <summary>
    /// Pitch and loudness follow the same hump, so the motor speeds up as it swells. Change both
    /// together.
    /// </summary>
    private static Wave Motor() => Wave.Saw(1.4, t => 96 + 26 * Curve.Hump(t, 0.7, 0.5)).LowPass(1100)
        .Shape(t => Curve.Hump(t, 0.7, 0.5)).Fade(0.05, 0.2);

    private static Wave Gush() => Hiss.White(1.2, 141).Sweep(t => 500 + 900 * Curve.Hump(t, 0.4, 0.25), 0.8)
        .Shape(t => Curve.Hump(t, 0.42, 0.3)).Fade(0.02, 0.2);
}
