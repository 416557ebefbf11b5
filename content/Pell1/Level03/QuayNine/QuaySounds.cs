/*
 * Builds the sounds of the quay by synthesis, from piano strikes, saw waves and filtered noise.
 * Every Effect is given a function that makes its wave, and the private methods below are those
 * functions or parts of them. Times are in seconds. Waves are layered with Add at an offset and a
 * gain, then cut and faded, so a change of offset or length has to be checked against the final
 * Cut.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>What is heard at Quay 9: a piano in the air, two watchmen who can't stop laughing, and a post tube.</summary>
internal static class QuaySounds
{
    /// <summary>
    /// The gull's second cry starts 0.5 s after the first, at 0.7 of its strength; calling Cry
    /// twice gives each its own phase.
    /// </summary>
    public static readonly Effect
        PianoRises = new("piano-rises", 2.72, -17, new(100, 2000, 100, 1200), () => Chord(0, 50, 57, 62, 65, 69)),
        PianoSetDown = new("piano-set-down", 2.33, -17, new(60, 1500, 80, 900), () => Thud()
            .Add(Chord(0.01, 33, 40, 45), 0.05, 0.7).Cut(0, 2.4).Fade(0, 0.3)),
        PianoHangs = new("piano-hangs", 1.93, -19, new(60, 1500, 80, 900),
            () => Orchestra.Strike(Instrument.Piano, 33, 0.5, 0.7, ring: 1.6)
            .With(Reverb.Hall, 0.3).Cut(0, 2.2).Fade(0, 0.3)),
        Giggle = new("watchmen-giggle", 1.57, -19, new(600, 1400, 250, 1800), Laugh),
        Gull = new("gull-cries", 1.5, -20, new(300, 1100, 800, 3500), () => Cry().Add(Cry(), 0.5, 0.7)
            .With(Reverb.Hall, 0.2).Cut(0, 1.5).Fade(0, 0.2)),
        Burp = new("shredder-burps", 1.04, -18, new(300, 800, 80, 1500), Belch),
        Printer = new("slip-printer", 1.3, -20, new(900, 1100, 900, 7000), Needles),
        CapsuleFlies = new("capsule-flies", 4.2, -18, new(3900, 450, 100, 2500), Roar),
        Whoosh = new("feather-flies", 0.38, -21, new(200, 450, 600, 6000), () => Hiss.White(0.5, 91)
            .Sweep(t => 900 + 2600 * Curve.Hump(t, 0.18, 0.1), 1.2).Shape(t => Curve.Hump(t, 0.16, 0.09)));

    /// <summary>
    /// Note i starts at i * spread: 0 strikes all notes together, 0.01 starts three notes at 0,
    /// 0.01 and 0.02.
    /// </summary>
    private static Wave Chord(double spread, params int[] pitches)
    {
        var chord = new Wave(0.1);
        for (var i = 0; i < pitches.Length; i++)
            chord.Add(Orchestra.Strike(Instrument.Piano, pitches[i], 1.6, 0.8, ring: 1.8), i * spread);
        return chord.With(Reverb.Hall, 0.3).Cut(0, 3.5).Fade(0, 0.5);
    }

    /// <summary>
    /// The decay leaves about a ninth of the strength after 0.1 s.
    /// </summary>
    private static Wave Thud() => Hiss.White(0.3, 92).LowPass(300).Shape(t => Math.Exp(-t * 22));

    /// <summary>Two men who try not to be heard: short breaths that jump up and sink.</summary>
    private static Wave Laugh()
    {
        var laugh = new Wave(1.6);
        // The ninth breath starts at 1.25 and lasts 0.13, so it ends within the 1.6 s. Its gain is
        // 0.36; from a fourteenth breath on, the gain would be negative.
        for (var i = 0; i < 9; i++)
        {
            // Low and high alternate while both sink by 2.5 percent a breath: 196, 255, 186 and so
            // on.
            var pitch = (i % 2 == 0 ? 196 : 262) * (1 - i * 0.025);
            laugh.Add(Ha(pitch, i), 0.05 + i * 0.15, 1 - i * 0.08);
        }
        return laugh.With(Reverb.Study, 0.3).Cut(0, 1.6).Fade(0, 0.2);
    }

    /// <summary>
    /// Within a breath the pitch drops from 1.25 to about 1.04 times the given one. The seed
    /// differs per breath, so the noise does too.
    /// </summary>
    private static Wave Ha(double pitch, int seed) => Wave.Saw(0.13, t => pitch * (1.25 - 1.6 * t))
        .Add(Hiss.White(0.13, 100 + seed), gain: 0.4).Sweep(t => 650 + 500 * Curve.Hump(t, 0.05, 0.04), 1.4)
        .Shape(t => Curve.Hump(t, 0.05, 0.035));

    private static Wave Cry()
    {
        var turn = 0.0;
        return Wave.From(0.5, t =>
        {
            // The phase is summed sample by sample because the frequency changes; multiplying the
            // current frequency by t would bend the pitch wrongly. This relies on samples being
            // asked for in order.
            turn += Math.Tau * (1150 + 650 * Curve.Hump(t, 0.12, 0.1) - 300 * t) / Wave.Rate;
            return Math.Sin(turn) + 0.5 * Math.Sin(2 * turn) + 0.25 * Math.Sin(3 * turn);
        }).Shape(t => Curve.Hump(t, 0.16, 0.12)).Fade(0.01, 0.05);
    }

    /// <summary>
    /// The puff of hiss starts at 0.65, just after the voice ends at 0.6.
    /// </summary>
    private static Wave Belch() => Wave.Saw(0.6, t => 70 + 22 * Math.Sin(38 * t) + 40 * t)
        .Sweep(t => 300 + 500 * Curve.Hump(t, 0.3, 0.16), 1.4).Shape(t => Curve.Hump(t, 0.3, 0.2))
        .Add(Hiss.White(0.4, 93).HighPass(1500).Shape(t => Math.Exp(-t * 9)), 0.65, 0.35).Cut(0, 1.1).Fade(0.01, 0.1);

    private static Wave Needles() => new Wave(1.3)
        .Scatter(70, 94, (random, _) => Hiss.Burst(random.Between(2200, 3600), 0.012, random.Next(), 2), 0.1).Fade(0.02, 0.1);

    /// <summary>It roars off, is far away in the house, and comes back.</summary>
    private static Wave Roar() => Hiss.White(4.2, 95)
        .Sweep(t => 260 + 900 * Curve.Hump(t, 0.4, 0.35) + 800 * Curve.Hump(t, 3.7, 0.35), 1.6)
        .Shape(t => Curve.Hump(t, 0.4, 0.4) + 0.12 + Curve.Hump(t, 3.7, 0.35))
        .Add(Resonator.Brass.Strike(330, 0.2), 3.85, 0.8).Cut(0, 4.2).Fade(0.05, 0.2);
}
