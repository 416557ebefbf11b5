/*
 * Describes the hall's sounds as waves computed by lambdas: three single effects and one looping
 * ambience, with Ribbit giving the frog his voice.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>Below a marsh one hears the wind, but only what the reeds tell of it.</summary>
internal static class HallSounds
{
    /// <summary>
    /// The second ribbit starts at 0.26, after the first has ended at 0.2. In Lattice the hiss has
    /// faded out by 1.7, and the iron blow at 1.74 closes the movement.
    /// </summary>
    public static readonly Effect
        // He has an opinion on timetables.
        Croak = new("frog-in-the-hall", 0.72, -19, new(500, 700, 150, 2600), () => new Wave(0.7).Add(Ribbit(0.2)).Add(Ribbit(0.3), 0.26).With(Reverb.Hall, 0.3).Cut(0, 0.72).Fade(0, 0.1)),
        Lattice = new("lattice-folds-up", 2.1, -17, new(1760, 2100, 250, 5000), () => new Wave(2.1)
            .Scatter(34, 2081, (random, _) => Resonator.Brass.Strike(random.Between(700, 1500), 0.1, 0.3, random.Next()).Gain(-random.Between(4, 14)))
            .Add(Hiss.White(1.7, 2082).BandPass(900, 0.8).Shape(t => 0.2 * Math.Min(1, t * 4) * Math.Min(1, (1.7 - t) * 4))).Add(Resonator.Iron.Strike(340, 0.3, 0.7), 1.74, 1.4).Cut(0, 2.1).Fade(0.02, 0.2)),
        Weighs = new("scales-make-up-their-mind", 1.25, -19, new(1100, 1250, 120, 4000), () => Resonator.Iron.Strike(180, 0.5, 0.7).Add(Wave.From(1.2, t => Math.Sin(Math.Tau * (300 + 30 * Math.Sin(t * 34)) * t) * Math.Exp(-3 * t)), 0.05, 0.5)
            .Add(Resonator.Brass.Strike(1320, 0.4, 0.5), 1.02, 0.8).Cut(0, 1.5).Fade(0.005, 0.2));

    /// <summary>
    /// The gusts go through 2 and 5 whole turns in one length, so their strength is the same at
    /// both ends and the loop has no step.
    /// </summary>
    public static readonly Ambience Reeds = new("reeds-overhead", 14, -32, 120, 5000, length => new Wave(length, loops: true)
        .Add(Hiss.White(length, 2083, wide: true, loops: true).BandPass(1500, 0.5).Shape(t => 0.5 + 0.5 * Math.Sin(Math.Tau * t * 2 / length) * Math.Sin(Math.Tau * t * 5 / length)).Gain(-20))
        .Add(Hiss.White(length, 2084, wide: true, loops: true).LowPass(300).Gain(-26))
        .Scatter(5, 2085, (random, _) => Wave.From(0.16, t => Math.Sin(Math.Tau * (800 + 2800 * t) * t) * Math.Exp(-26 * t)).With(Reverb.Hall, 0.4).Gain(-random.Between(16, 24))));

    /// <summary>
    /// The pitch climbs from 150 to 280 while a half sine opens and closes the sound at zero, so
    /// ribbits join without a click. The 42 Hz flutter swings between 0.1 and 1.
    /// </summary>
    private static Wave Ribbit(double seconds) => Wave.Saw(seconds, t => 150 + 130 * t / seconds).BandPass(700, 1.1).Shape(t => Math.Sin(Math.PI * t / seconds) * (0.55 + 0.45 * Math.Sin(Math.Tau * 42 * t)));
}
