/*
 * Builds the sound effects of the story from noise, struck wood and iron, and whistled notes. Each
 * Effect gets a function that makes its wave, and the private helpers supply the pieces: Note and
 * Dust for the record, Tick for its last groove, Wheels with Clack for the carriage.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>A record, and a room that was never a room.</summary>
internal static class StorySounds
{
    /// <summary>
    /// OtherTrain swells and fades with half a sine, loudest at 1.5 of its 3 s, while its tone
    /// falls from 96 to 60, as if it went past.
    /// </summary>
    public static readonly Effect
        // The four notes once more, with dust on them.
        Gramophone = new("gramophone-whistles", 2.4, -19, new(2400, 2600, 350, 4000), () => new Wave(0.1).Add(Note(69), 0).Add(Note(74), 0.5).Add(Note(76), 1).Add(Note(77), 1.5).Add(Dust(2.4), 0, 0.5).Cut(0, 2.4).Fade(0.05, 0.2)),
        // And then only the groove.
        LastGroove = new("last-groove", 3, -22, new(3000, 3000, 300, 7000), () => Dust(3).Add(Tick(), 0.3).Add(Tick(), 1.1).Add(Tick(), 1.9).Add(Tick(), 2.7).Cut(0, 3).Fade(0.05, 0.1)),
        BlindFlies = new("blind-flies-up", 0.59, -18, new(800, 800, 200, 6000), () => Hiss.White(0.35, 2081).Sweep(t => 500 + 5000 * t, 1).Shape(t => Math.Min(1, t * 8)).Add(Resonator.Wood.Strike(260, 0.4, 0.4), 0.34, 1).Add(Resonator.Wood.Strike(300, 0.4, 0.3), 0.46, 0.6).Add(Resonator.Wood.Strike(320, 0.4, 0.3), 0.56, 0.4).Cut(0, 0.8).Fade(0, 0.1)),
        OtherTrain = new("crates-go-the-other-way", 3, -20, new(3000, 3000, 80, 4000), () => Hiss.White(3, 2082).BandPass(500, 0.6).Shape(t => Math.Sin(Math.PI * t / 3)).Add(Wave.Saw(3, t => 96 - 12 * t).LowPass(500).Shape(t => Math.Sin(Math.PI * t / 3)), 0, 0.7).Cut(0, 3).Fade(0.1, 0.2)),
        // Two wheels, a gap, two wheels: slowly, and then not slowly at all.
        Rolls = new("carriage-rolls", 9.6, -18, new(9600, 9600, 60, 3000), () => Wheels().Cut(0, 9.6).Fade(0.3, 0.6));

    private static Wave Note(int pitch) => Orchestra.Strike(new("whistle", 0, 78, 60, 96, 4000, Ahead: 0.03), pitch, 0.45, 0.7, ring: 0.4).BandPass(1200, 0.5);

    /// <summary>
    /// The number of crackles follows the length, 16 a second, so 2.4 s get 38 and 3 s get 48.
    /// </summary>
    private static Wave Dust(double seconds) => Hiss.White(seconds, 2083).HighPass(1800).Gain(-26).Scatter((int)(seconds * 16), 2084, (random, _) => Resonator.Wood.Strike(random.Between(1500, 3600), 0.05, 0.06, random.Next()).Gain(-random.Between(8, 20)));

    private static Wave Tick() => Resonator.Wood.Strike(420, 0.4, 0.25);

    private static Wave Wheels()
    {
        var wave = new Wave(9.8);
        // Pairs of wheels come closer together: gaps of 1.3, 1.12, 0.96 s and so on, each 0.86 of
        // the last, until the eighth step reaches the floor of 0.42. The second wheel follows
        // after a fifth of the gap.
        for (var (at, gap) = (0.3, 1.3); at < 9.2; at += gap, gap = Math.Max(0.42, gap * 0.86))
            wave.Add(Clack(1), at).Add(Clack(2), at + gap * 0.2, 0.8);
        return wave.Add(Wave.Saw(9.8, t => 46 + 7 * t).LowPass(420).Shape(t => 0.5 * Math.Min(1, t / 3)), 0, 0.7).Add(Hiss.White(9.8, 2085).LowPass(500).Shape(t => 0.6 * Math.Min(1, t / 5)));
    }

    private static Wave Clack(int seed) => Resonator.Iron.Strike(210 + seed * 20, 0.8, 0.25, seed).Add(Resonator.Wood.Strike(150, 1.4, 0.6, seed), 0, 1);
}
