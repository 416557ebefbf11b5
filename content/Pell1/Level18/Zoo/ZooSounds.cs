/*
 * Builds the single sounds and the looping backgrounds of the zoo from saw waves, hiss and struck
 * resonators, which are then filtered, shaped and scattered. Effect and Ambience get their recipe
 * as a lambda, and an Ambience hands its recipe the length to fill. Slow movements in the
 * backgrounds make whole turns over that length, two in Pool and three in Breath, so that the end
 * of the loop meets its beginning. Crow and Bark are the syllables of Cock and SeaLion. The
 * numbers 181 to 191 seed noise and scattering, a different one at each use.
 */
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>What is heard in a zoo that should be asleep.</summary>
internal static class ZooSounds
{
    /// <summary>
    /// Starting times and curves are fitted to the lengths. In Cock the first crows last 0.16, 0.2
    /// and 0.3 seconds and the next begins 0.06 after each, at 0.22, 0.48 and 0.84; the last ends
    /// at 1.94, before the cut at 2.2. Elephant climbs from 330 to 570 hertz in a third of a
    /// second, holds, and sinks from 0.9 on to 480. Leaves rustles in periods of 0.42 seconds, so
    /// the cut at 0.84 leaves two.
    /// </summary>
    public static readonly Effect
        Cock = new("zoo-cock", 2.2, -17, new(1400, 2000, 500, 3500), () => new Wave(2.3)
            .Add(Crow(0.16, 560, 640)).Add(Crow(0.2, 640, 760), 0.22).Add(Crow(0.3, 800, 940), 0.48).Add(Crow(1.1, 900, 560), 0.84).With(Reverb.Hall, 0.2).Cut(0, 2.2).Fade(0, 0.4)),
        Elephant = new("zoo-elephant", 1.89, -17, new(1300, 1700, 300, 2600), () => Wave.Saw(1.5, t => 330 + 240 * Math.Min(1, t * 3) - 150 * Math.Max(0, t - 0.9) + 9 * Math.Sin(t * 160))
            .BandPass(1050, 0.7).Shape(t => Math.Min(1, t * 9) * Math.Min(1, (1.5 - t) * 3)).With(Reverb.Hall, 0.25).Cut(0, 1.9).Fade(0, 0.4)),
        SeaLion = new("zoo-sea-lion", 1.79, -18, new(1500, 1700, 200, 1600), () => new Wave(1.7)
            .Add(Bark(250)).Add(Bark(262), 0.36).Add(Bark(240), 0.72).Add(Bark(270), 1.08).With(Reverb.Hall, 0.2).Cut(0, 1.8).Fade(0, 0.4)),
        Quack = new("zoo-quack", 0.23, -20, new(200, 400, 500, 2600), () => Wave.Saw(0.24, t => 270 - 260 * t).BandPass(1250, 1.6).Shape(t => Math.Min(1, t * 40) * Math.Min(1, (0.24 - t) * 12)).Cut(0, 0.5).Fade(0, 0.1)),
        Coins = new("zoo-coins", 1, -19, new(700, 900, 900, 9000), () => new Wave(1)
            .Scatter(11, 181, (random, _) => Resonator.Brass.Strike(random.Between(1900, 3200), 0.05, 0.5, random.Next()).Gain(-random.Between(2, 12))).Cut(0, 1).Fade(0, 0.3)),
        Leaves = new("zoo-dry-leaves", 0.83, -21, new(700, 800, 1500, 9000), () => Hiss.White(0.9, 182).HighPass(1900)
            .Shape(t => Math.Pow(Math.Sin(Math.PI * Math.Min(1, t / 0.42 % 1)), 1.4) * (0.6 + 0.4 * Math.Sin(t * 190))).Cut(0, 0.84).Fade(0.02, 0.06)),
        PrintsTicket = new("zoo-ticket", 1.2, -19, new(1000, 1100, 300, 6000), () => new Wave(1.2)
            .Scatter(24, 183, (random, _) => Resonator.Wood.Strike(700, 0.2, 0.4, random.Next()).Gain(-random.Between(6, 12))).Add(Resonator.Brass.Strike(1046, 0.4, 0.6), 0.86, 0.8).Cut(0, 1.2).Fade(0, 0.2)),
        BulbOn = new("zoo-bulb", 0.22, -21, new(40, 400, 500, 6000), () => Resonator.Glass.Strike(1320, 0.3, 0.3).Add(Resonator.Wood.Strike(500, 0.2), 0, 0.5).Cut(0, 0.4).Fade(0, 0.1)),
        BusLeaves = new("zoo-bus", 4, -21, new(3000, 4000, 40, 900), () => Hiss.White(4.2, 184).LowPass(420)
            .Add(Wave.Saw(4.2, t => 52 + 22 * Math.Min(1, t * 0.6) - 12 * Math.Max(0, t - 2)).LowPass(400), 0, 0.5).Shape(t => Math.Min(1, t * 2) * Math.Exp(-0.5 * t)).Cut(0, 4.1).Fade(0.1, 1));

    /// <summary>Crickets, and a road far away.</summary>
    public static readonly Ambience Crickets = new("zoo-crickets", 12, -32, 300, 6000, length => Hiss.White(length, 185, wide: true, loops: true).LowPass(300).Gain(-14)
        .Scatter(34, 186, (random, _) => Wave.From(0.5, t => Math.Sin(Math.Tau * 4100 * t) * Math.Pow(Math.Max(0, Math.Sin(t * 125)), 2)).Shape(t => Math.Sin(Math.PI * t / 0.5)).Gain(-random.Between(22, 32))));

    /// <summary>Wind in a wire, and a pool in which somebody small stands.</summary>
    public static readonly Ambience Pool = new("zoo-pool", 12, -31, 200, 4000, length => Hiss.White(length, 187, wide: true, loops: true).Sweep(t => 480 + 160 * Math.Sin(Math.Tau * t / length * 2), 1.4).Gain(-22)
        .Scatter(26, 188, (random, _) => Resonator.Wood.Strike(random.Between(520, 980), 1.4, 0.5, random.Next()).Gain(-random.Between(20, 30))));

    /// <summary>An aquarium, and a fridge that hums to itself.</summary>
    public static readonly Ambience Kitchen = new("zoo-kitchen", 10, -31, 60, 2500, length => new Wave(length, loops: true)
        .Add(Wave.From(length, t => Math.Sin(Math.Tau * 100 * t) + 0.4 * Math.Sin(Math.Tau * 200 * t)).Gain(-22))
        .Scatter(60, 189, (random, _) => Wave.From(0.09, t => Math.Sin(Math.Tau * (500 + 5200 * t) * t) * Math.Exp(-40 * t)).Gain(-random.Between(14, 24))));

    /// <summary>Large leaves, and behind them somebody who breathes slowly.</summary>
    public static readonly Ambience Breath = new("zoo-breath", 12, -31, 80, 2500, length => new Wave(length, loops: true)
        .Add(Hiss.White(length, 190, wide: true, loops: true).BandPass(330, 0.8).Shape(t => 0.5 * Math.Pow(Math.Max(0, Math.Sin(Math.Tau * t / length * 3)), 2) + 0.24 * Math.Pow(Math.Max(0, -Math.Sin(Math.Tau * t / length * 3)), 2)))
        .Scatter(9, 191, (random, _) => Hiss.White(0.8, random.Next()).HighPass(1500).Shape(t => Curve.Hump(t, 0.4, 0.16)).Gain(-random.Between(26, 34))));

    /// <summary>
    /// The pitch slides evenly between the two ends with a tremble of 14 hertz. Loudness is full
    /// after 1/30 second and falls to zero over the last 1/12, so syllables join without a click.
    /// The length divides, so it must be above zero.
    /// </summary>
    private static Wave Crow(double seconds, double from, double to) => Wave.Saw(seconds, t => from + (to - from) * t / seconds + 14 * Math.Sin(t * 130))
        .BandPass(1500, 0.8).Shape(t => Math.Min(1, t * 30) * Math.Min(1, (seconds - t) * 12));

    /// <summary>
    /// The pitch arches up by 70 hertz and back: 250, then 320 at 0.13 seconds, then 250. The
    /// length 0.26 stands in the saw, the arch and the fall, and these must change together.
    /// </summary>
    private static Wave Bark(double hertz) => Wave.Saw(0.26, t => hertz + 70 * Math.Sin(Math.PI * t / 0.26)).BandPass(620, 0.8).Shape(t => Math.Min(1, t * 30) * Math.Min(1, (0.26 - t) * 10));
}
