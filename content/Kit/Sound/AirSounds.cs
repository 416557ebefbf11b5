/*
 * Builds endless background sounds whose end must run into their beginning. Ambience hands each
 * recipe its length in seconds and sets the loudness of the wave it gets back. Recipes build on
 * looping noise from Wide or on struck and computed tones, and use Turns for slow changes. The
 * seeds are fixed, so a recipe draws the same noise each time.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;
using static BrindleCove.Content.Kit.Sound.Effects.Resonator;

namespace BrindleCove.Content.Kit.Sound;

/// <summary>The air of a place. Every slow movement runs a whole number of times through its loop.</summary>
public static class AirSounds
{
    public static readonly Ambience
        Wind = new("wind-loop", 14, -27, 150, 900, Blow),
        Rain = new("rain-loop", 10, -26, 1200, 6500, Pour),
        Sea = new("sea-loop", 18, -26, 200, 1800, ThreeWaves),
        Fire = new("fire-loop", 11, -26, 200, 3500, Burn),
        Clock = new("clock-loop", 4, -27, 600, 4500, Tick),
        Hum = new("hum-loop", 4, -30, 90, 500, Drone);

    /// <summary>
    /// A whole number of times brings the sine back to its first value at t = length, so the seam
    /// has no step. Start is a share of a turn: 0.3 begins 108 degrees in.
    /// </summary>
    private static double Turns(double t, double length, int times, double start = 0) => Math.Sin(Math.Tau * (t / length * times + start));

    private static Wave Wide(double length, int seed) => Hiss.White(length, seed, wide: true, loops: true);

    /// <summary>
    /// The power of 2 moves pitch in octaves: the first band stays within 1.05 octaves of 420 Hz,
    /// about 203 to 870.
    /// </summary>
    private static Wave Blow(double length) => new Wave(length, loops: true)
        .Add(Wide(length, 71).Sweep(t => 420 * Math.Pow(2, 0.7 * Turns(t, length, 2) + 0.35 * Turns(t, length, 5, 0.3)), 3)
            .Shape(t => 0.6 + 0.3 * Turns(t, length, 2) + 0.1 * Turns(t, length, 7)))
        .Add(Wide(length, 72).Sweep(t => 760 * Math.Pow(2, 0.5 * Turns(t, length, 3, 0.6)), 6)
            .Shape(t => 0.22 + 0.2 * Turns(t, length, 3, 0.6)))
        .Add(Wide(length, 73).LowPass(220).Shape(t => 0.35 + 0.1 * Turns(t, length, 1)));

    private static Wave Pour(double length) => Wide(length, 74).HighPass(500).LowPass(5200, 0.5).Gain(-24)
        .Scatter(2600, 75, (random, _) => Hiss.Burst(random.Between(1400, 6400), random.Between(0.004, 0.01), random.Next(), 1.4)
            .Gain(-random.Between(13, 29)))
        .Scatter(60, 76, (random, _) => Wood.Strike(random.Between(520, 1220), 0.6, 0.3, random.Next()).Gain(-random.Between(25, 34)));

    // Each wave comes near as a low rush and runs out as foam.
    private static Wave ThreeWaves(double length)
    {
        var sea = Wide(length, 77).LowPass(350).Gain(-14);
        foreach (var (at, loud) in new[] { (0.0, 1.0), (6.4, 0.7), (12.2, 0.9) })
        {
            // The rise reaches 1 at 2.6 s, where the decay starts from 1, so the two join without
            // a jump. The last factor brings the wave to zero from 6 to 8 s.
            var wave = Hiss.White(8, 78 + (int)at, wide: true).Sweep(t => 260 + 800 * Curve.Hump(t, 3, 1.6) + 110 * t, 0.7).LowPass(3000, 0.5)
                .Shape(t => (t < 2.6 ? Curve.Hump(t, 2.6, 1.1) : Math.Exp(-0.8 * (t - 2.6))) * Math.Min(1, (8 - t) / 2));
            sea.Add(wave.Fade(0.5, 1), at, 0.4 * loud, 0.3 * Math.Sin(at));
        }
        return sea;
    }

    /// <summary>
    /// The square root keeps loud crackles rare: a draw of 0.25 already gives -14, so three in four
    /// lie below that.
    /// </summary>
    private static Wave Burn(double length) => new Wave(length, loops: true)
        .Add(Wide(length, 82).LowPass(170)
            .Shape(t => 0.2 + 0.05 * Turns(t, length, 13) + 0.04 * Turns(t, length, 29, 0.4) + 0.04 * Turns(t, length, 47, 0.7)))
        .Add(Wide(length, 83).BandPass(1300, 0.5)
            .Shape(t => 0.07 + 0.025 * Turns(t, length, 9) + 0.02 * Turns(t, length, 23, 0.2)))
        .Scatter(190, 84, (random, _) => Hiss.Burst(random.Between(1200, 5000), random.Between(0.003, 0.015), random.Next(), 0.9)
            .Gain(-2 - 24 * Math.Sqrt(random.NextDouble())), 0.5)
        .Scatter(14, 85, (random, _) => Wood.Strike(random.Between(500, 1100), 0.15, 0.25, random.Next()).Gain(-random.Between(9, 19)), 0.4);

    private static Wave Tick(double length)
    {
        var clock = new Wave(length, loops: true);
        // High and low strikes alternate by second, so the length must be even, or two high ones
        // would meet at the seam.
        for (var i = 0; i < length; i++)
            clock.Add(Wood.Strike(i % 2 == 0 ? 980 : 810, 0.2, 0.6, i % 2), i + 0.25, 0.8)
                .Add(Brass.Strike(i % 2 == 0 ? 2700 : 2350, 0.08, 0.1, i % 2), i + 0.25, 0.35)
                .Add(Wood.Strike(1500, 0.2, 0.25), i + 0.215, 0.12);
        return clock.With(new Reverb(0.5, 0.8, seed: 86), 0.12);
    }

    /// <summary>
    /// 50 Hz over 4 s makes 200 whole cycles, so the tones close the loop. Even partials weigh
    /// more: 100 Hz gets 0.5, 50 Hz only 0.35.
    /// </summary>
    private static Wave Drone(double length) => new Wave(length, loops: true)
        .Add(Wave.From(length, t => Enumerable.Range(1, 8).Sum(n => Math.Sin(Math.Tau * 50 * n * t + n) * (n % 2 == 0 ? 1 : 0.35) / n))
            .Shape(t => 1 + 0.06 * Turns(t, length, 3)))
        .Add(Wide(length, 87).BandPass(2400, 0.7), gain: 0.01);
}
