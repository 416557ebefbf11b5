/*
 * Builds its sounds from noise, a saw wave and struck resonators. Each entry holds a function that
 * makes its wave, so nothing here is computed until the effect or ambience calls that function.
 * The effects fix their own lengths, while the two ambiences take theirs as an argument and lay
 * scattered small sounds over a looping bed of hiss.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>What is heard in a library: almost nothing, and then a bell.</summary>
internal static class LibrarySounds
{
    /// <summary>One tone, and hardly anything beside it.</summary>
    private static readonly Resonator Bell = new((1, 1, 4.2), (2.01, 0.3, 2.4), (3.9, 0.12, 0.9));

    /// <summary>
    /// The sweep of the pouring climbs with time, from 1200 at the start to 2550 after its 1.5
    /// seconds.
    /// </summary>
    public static readonly Effect
        DeskBell = new("desk-bell", 2.96, -17, new(120, 2900, 1000, 4000), () => Bell.Strike(1320, 0.06)
            .With(Reverb.Study, 0.15).Cut(0, 3).Fade(0, 0.4)),
        LiftStops = new("lift-stops", 1.73, -18, new(1700, 1500, 100, 2500), Lift),
        Pouring = new("pouring", 1.5, -20, new(800, 1000, 500, 5000), () => Hiss.White(1.5, 211).Sweep(t => 1200 + 900 * t, 1.2)
            .Shape(t => Curve.Hump(t, 0.7, 0.4)));

    /// <summary>
    /// The random gains are negated, so a page or drop is only ever turned down, by a different
    /// amount each time.
    /// </summary>
    public static readonly Ambience
        Pages = new("pages-loop", 12, -32, 700, 5000, length => Hiss.White(length, 212, wide: true, loops: true)
            .BandPass(1600, 0.6).Gain(-40)
            .Scatter(9, 213,
                (random, _) => Hiss.Burst(random.Between(1800, 4200), random.Between(0.05, 0.12), random.Next(), 0.8)
                    .Gain(-random.Between(4, 14)))),
        Drops =
        new("drops-loop", 9, -32, 400, 3500, length => Hiss.White(length, 214, wide: true, loops: true).LowPass(500).Gain(-44)
            .Scatter(6, 215, (random, _) => Resonator.Glass.Strike(random.Between(700, 1100), 0.3, 3, random.Next()).Cut(0, 0.4)
                .Fade(0, 0.2).Gain(-random.Between(2, 10))));

    /// <summary>A rope runs, squeals, and stops.</summary>
    private static Wave Lift()
    {
        // The rope swells to its full 0.5 within an eighth of a second, while the sine moves the
        // sweep between 350 and 650.
        var lift = Hiss.White(1.6, 216).Sweep(t => 500 + 150 * Math.Sin(t * 30), 0.8).Shape(t => 0.5 * Math.Min(1, t * 8));
        // The knock on wood comes in at 1.6, just as the rope's 1.6 seconds of hiss run out.
        return lift.Add(Wave.Saw(0.5, t => 900 + 500 * t).BandPass(1500, 2).Shape(t => Curve.Hump(t, 0.25, 0.12)), 1, 0.5)
            .Add(Resonator.Wood.Strike(160, 0.6), 1.6, 1.6).Cut(0, 2.2).Fade(0, 0.2);
    }
}
