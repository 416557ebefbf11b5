/*
 * Makes the ship's sounds by calculation, from noise, saw waves and a struck resonator, with no
 * recordings. Each entry holds a function that builds its wave: a source is filtered, shaped over
 * time, cut and faded. Storm is made to loop: its filter swings through three whole turns in the
 * given length, so it ends where it began, and gusts and creaks are scattered over it.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>What is heard aboard a ship that whispers: the sea, ropes, a spring. Nobody human.</summary>
internal static class ShipSounds
{
    /// <summary>
    /// Most shapes are falling exponentials, and a larger factor dies sooner: with -14 a quarter is
    /// left after 0.1 seconds, with -1.7 still 0.84. FarThunder's second factor stays between 0.4
    /// and 1, so it rolls without falling silent. In Splash the filter sinks from 2600 to 1100
    /// within a second, and Min holds it there.
    /// </summary>
    public static readonly Effect
        Spring = new("ship-spring", 0.26, -20, new(500, 1800, 200, 5000), () => Resonator.Wood.Strike(620, 0.3)
            .Add(Wave.Saw(0.24, t => 300 + 190 * Math.Sin(52 * t)).LowPass(1500).Shape(t => Math.Exp(-14 * t)), 0.02, 0.4).Cut(0, 0.34).Fade(0, 0.08)),
        FarThunder = new("ship-far-thunder", 2.66, -22, new(96, 960, 30, 900), () => Hiss.White(2.8, 151).LowPass(190)
            .Shape(t => Math.Exp(-1.7 * t) * (0.7 + 0.3 * Math.Sin(9 * t))).Cut(0, 2.8).Fade(0.05, 0.6)),
        RocketClimbs = new("ship-rocket", 3.5, -15, new(900, 3500, 300, 9000), () => Hiss.White(3.6, 152)
            .Sweep(t => 900 + 1500 * t, 0.9).Shape(t => t < 0.15 ? t / 0.15 : Math.Exp(-0.7 * t)).Cut(0, 3.5).Fade(0.02, 0.8)),
        RocketBursts = new("ship-rocket-bursts", 1.35, -17, new(200, 2500, 60, 7000), () => Hiss.White(2, 153).LowPass(700).Shape(t => Math.Exp(-6 * t))
            .Add(Hiss.White(2, 154).BandPass(4200, 0.7).Shape(t => 0.3 * Curve.Hump(t, 0.5, 0.3)), 0.1, 0.7).Cut(0, 2).Fade(0.005, 0.5)),
        Splash = new("ship-splash", 1.43, -17, new(700, 2600, 150, 8000), () => Hiss.White(1.5, 155)
            .Sweep(t => 2600 - 1500 * Math.Min(1, t), 0.7).Shape(t => Math.Exp(-3.6 * t)).Cut(0, 1.5).Fade(0.01, 0.4));

    /// <summary>Waves against the side, rain on planks, and a rope that creaks into its woollen sleeve.</summary>
    public static readonly Ambience Storm = new("ship-storm-loop", 14, -27, 150, 5000, length => Hiss.White(length, 156, wide: true, loops: true)
        .Sweep(t => 520 + 260 * Math.Sin(Math.Tau * t / length * 3), 0.6).Gain(-12)
        .Scatter(5, 157, (random, _) => Hiss.White(2.4, random.Next()).BandPass(random.Between(500, 1400), 0.6).Shape(t => Curve.Hump(t, 1, 0.5)).Gain(-random.Between(4, 10)))
        .Scatter(4, 158, (random, _) => Wave.Saw(0.7, t => 150 + random.Between(0, 3) + 60 * t).BandPass(420, 3).Shape(t => Curve.Hump(t, 0.35, 0.16)).Gain(-random.Between(14, 20))));
}
