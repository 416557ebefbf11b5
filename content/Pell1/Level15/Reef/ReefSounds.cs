/*
 * Builds the sounds of the reef from noise, struck resonators and two small voices of its own,
 * Suck and Bubble. An effect carries its name, some figures and a recipe that makes its wave; the
 * recipe layers parts with Add at a given second, then cuts and fades the result. Noise and
 * scattered parts get fixed seeds, so a recipe gives the same sound each time. Water is a loop
 * instead, and its recipe works from the length it is handed.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>What is heard under water: little, and all of it round.</summary>
internal static class ReefSounds
{
    /// <summary>
    /// A shape gives a volume over time, a sweep a moving pitch. In Ink the noise falls from 1500
    /// to 400 in half a second, while its volume climbs to 1 within 0.06 seconds and then dies
    /// away. EightHands folds four notes into an empty wave, 0.62 seconds apart, each with a
    /// fainter one 12 steps higher and 0.02 seconds later, which makes eight strikes. In Rises a
    /// larger at means a higher bubble.
    /// </summary>
    public static readonly Effect
        Reach = new("arm-reaches", 0.84, -23, new(800, 900, 80, 1400), () => Hiss.White(0.9, 151)
            .Sweep(t => 240 + 520 * Curve.Hump(t, 0.4, 0.24), 0.9).LowPass(1200).Shape(t => Curve.Hump(t, 0.38, 0.2)).Add(Bubble(420, 0.12), 0.5, 0.2).Cut(0, 0.9).Fade(0.04, 0.2)),
        Shake = new("arm-is-shaken", 0.57, -19, new(700, 900, 150, 2600), () => Suck(300, 0).Add(Suck(350, 1), 0.24, 0.9).Add(Suck(420, 2), 0.48, 0.8).Cut(0, 0.8).Fade(0, 0.1)),
        Ink = new("ink", 1.05, -18, new(900, 1200, 80, 2400), () => Hiss.White(1.2, 152)
            .Sweep(t => 1500 - 1100 * Math.Min(1, t * 2), 0.8).Shape(t => t < 0.06 ? t / 0.06 : Math.Exp(-5 * (t - 0.06))).Add(Suck(150, 3), 0.3, 1.4).Add(Bubble(300, 0.2), 0.5, 0.4).Cut(0, 1.2).Fade(0, 0.3)),
        Pop = new("knot-let-go", 0.09, -22, new(90, 200, 200, 2600), () => Suck(380, 8).Cut(0, 0.12)),
        Sorry = new("ink-hits-the-glass", 0.16, -19, new(300, 700, 100, 2400), () => Suck(190, 5).Add(Suck(240, 6), 0.06).Add(Hiss.Burst(500, 0.2, 160, 0.6), 0.02, 0.7).Cut(0, 0.5).Fade(0, 0.15)),
        EightHands = new("eight-hands", 3.78, -18, new(3500, 4500, 300, 4000), () => new[] { 69, 74, 76, 77 }
            .Select((pitch, i) => (pitch, i)).Aggregate(new Wave(4.4), (song, note) => song
                .Add(Orchestra.Strike(Instrument.Celesta, note.pitch, 0.4, 0.7, ring: 1.6), note.i * 0.62).Add(Orchestra.Strike(Instrument.Celesta, note.pitch + 12, 0.4, 0.5, ring: 1.4), note.i * 0.62 + 0.02, 0.4))
            .With(Reverb.Hall, 0.3).Cut(0, 4.4).Fade(0, 0.8)),
        Pipes = new("coral-pipes", 2.3, -21, new(1800, 2600, 100, 1800), () => Orchestra.Strike(Instrument.Celesta, 57, 1.4, 0.5, ring: 1.6).Add(Orchestra.Strike(Instrument.Celesta, 62, 1.2, 0.5, ring: 1.6), 0.3)
            .Add(Hiss.White(1.8, 159).BandPass(300, 0.5).Shape(t => Curve.Hump(t, 0.6, 0.5)), 0, 0.5).With(Reverb.Hall, 0.5).Cut(0, 2.4).Fade(0, 0.5)),
        Rises = new("bubbles-rise", 0.94, -21, new(700, 900, 250, 2600), () => new Wave(0.9).Scatter(12, 153, (random, at) => Bubble(380 + 700 * at + random.Between(0, 260), random.Between(0.05, 0.12)).Gain(-random.Between(3, 12))).Fade(0, 0.1)),
        Scuttle = new("crab-moves-house", 1, -20, new(800, 1000, 500, 6000), () => new Wave(1)
            .Scatter(26, 154, (random, _) => Resonator.Wood.Strike(random.Between(900, 1700), 0.2, 0.2, random.Next()).Gain(-random.Between(8, 18)))
            .Add(Resonator.Glass.Strike(1500, 0.2), 0.72, 0.5).Cut(0, 1).Fade(0, 0.12)),
        Twang = new("bow-is-shot", 0.71, -18, new(10, 900, 80, 1600), () => Resonator.Wood.Strike(130, 0.8, 0.7)
            .Add(Wave.Saw(0.6, t => 92 + 12 * Math.Exp(-9 * t)).LowPass(700).Shape(t => Math.Exp(-7 * t)), 0.01, 0.5)
            .Add(Hiss.White(0.7, 155).Sweep(t => 900 - 700 * t, 0.9).Shape(t => Math.Exp(-5 * t)), 0.03, 0.6).Cut(0, 0.9).Fade(0, 0.2));

    /// <summary>One's own breath, bubbles, and very far away a bell.</summary>
    public static readonly Ambience Water = new("reef-loop", 16, -29, 60, 1600, length => Hiss.White(length, 156, wide: true, loops: true).LowPass(210).Gain(-6)
        .Add(Hiss.White(length, 157, wide: true, loops: true).BandPass(520, 0.8).Shape(t => 0.2 * Math.Pow(Math.Max(0, Math.Sin(Math.Tau * t / length * 4)), 3)))
        .Scatter(30, 158, (random, _) => Bubble(random.Between(300, 900), random.Between(0.05, 0.14)).Gain(-random.Between(16, 28)))
        .Scatter(3, 159, (random, _) => Resonator.Brass.Strike(random.Between(390, 420), 0.9, 1.6, random.Next()).LowPass(700).Gain(-random.Between(22, 27))));

    /// <summary>A sucker lets go.</summary>
    private static Wave Suck(double hertz, int seed)
    {
        // The phase is summed sample by sample, because the pitch moves: it climbs from hertz to
        // 2.26 times hertz in 0.09 seconds, so 300 ends near 678. The samples must therefore be
        // asked for once each and in order. The variable is local, so every call starts at phase
        // 0.
        var turn = 0.0;
        return Wave.From(0.09, t => Math.Sin(turn += Math.Tau * hertz * (1 + 14 * t) / Wave.Rate) * Math.Exp(-34 * t)).Fade(0.003, 0.01)
            .Add(Hiss.Burst(1300, 0.02, seed, 0.8), 0.004, 0.3);
    }

    private static Wave Bubble(double hertz, double seconds)
    {
        var turn = 0.0;
        // The pitch rises to 2.6 times hertz whatever the length, since t is divided by seconds;
        // 420 ends at 1092.
        return Wave.From(seconds, t => Math.Sin(turn += Math.Tau * hertz * (1 + 1.6 * t / seconds) / Wave.Rate) * Curve.Decay(t, seconds)).Fade(0.004, 0.01);
    }
}
