using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>Insects, drops, fire, and wings of tin.</summary>
internal static class RuinSounds
{
    public static readonly Effect
        Kindle = new("sun-kindles", 2.4, -18, new(1700, 2400, 100, 7000), () => Hiss.White(2.5, 171)
            .Sweep(t => 500 + 900 * t, 0.8).Shape(t => t < 1.5 ? 0.1 * t : Math.Exp(-2.4 * (t - 1.5)))
            .Scatter(22, 172, (random, _) => Resonator.Wood.Strike(random.Between(700, 2200), 0.05, 0.2, random.Next()).Gain(-random.Between(10, 20))).Cut(0, 2.4).Fade(0, 0.3)),
        FireCatches = new("bowl-catches-fire", 1.87, -17, new(500, 1900, 60, 4000), () => Hiss.White(2, 173)
            .Sweep(t => 240 + 700 * Math.Exp(-3 * t), 0.7).Shape(t => Math.Min(1, t * 9) * Math.Exp(-1.5 * t))
            .Add(Resonator.Wood.Strike(92, 1.2), 0, 0.8).Cut(0, 1.9).Fade(0, 0.5)),
        Saws = new("saw-in-green-wood", 2.1, -17, new(1700, 2100, 200, 7000), () => Hiss.White(2.2, 174)
            .Sweep(t => 1100 + 700 * Math.Sin(t * 18), 1.1).Shape(t => 0.25 + 0.75 * Math.Abs(Math.Sin(t * 9))).Cut(0, 2.1).Fade(0.02, 0.2)),
        StoneMoves = new("stone-moves", 1.8, -17, new(1700, 1800, 40, 2000), () => Hiss.White(1.9, 175)
            .Sweep(t => 170 + 60 * Math.Sin(t * 23), 0.9).Shape(t => Math.Min(1, t * 5)).Add(Resonator.Iron.Strike(58, 1.1), 1.5, 0.8).Cut(0, 1.8).Fade(0.05, 0.2)),
        BowSings = new("bow-sings", 1.18, -16, new(300, 1800, 60, 5000), () => Resonator.Wood.Strike(130, 1.1)
            .Add(Hiss.White(1.2, 176).Sweep(t => 2600 * Math.Exp(-2.4 * t) + 300, 1.4).Shape(t => Math.Exp(-3 * t)), 0.02, 0.7).Cut(0, 1.8).Fade(0, 0.6)),
        TinWings = new("tin-wings", 6.4, -19, new(4000, 6400, 300, 9000), () => new Wave(6.5)
            .Scatter(70, 177, (random, _) => Resonator.Brass.Strike(random.Between(1500, 3600), 0.06, 0.3, random.Next()).Gain(-random.Between(8, 20)))
            .Add(Hiss.White(6.4, 178).Sweep(t => 500 + 260 * Math.Sin(t * 21), 1.4), 0, 0.3).Cut(0, 6.4).Fade(0.2, 1.2)),
        Splash = new("turtle-dives", 0.87, -17, new(200, 900, 200, 6000), () => Hiss.White(0.9, 179)
            .Sweep(t => 1800 * Math.Exp(-4 * t) + 300, 0.8).Shape(t => Math.Exp(-5 * t)).Cut(0, 0.9).Fade(0, 0.2)),
        Shell = new("step-on-a-shell", 0.16, -18, new(60, 400, 100, 3000), () => Resonator.Wood.Strike(330, 0.35).Add(Resonator.Wood.Strike(490, 0.2), 0.02, 0.5).Cut(0, 0.4).Fade(0, 0.1));

    /// <summary>Insects at noon, and somewhere water.</summary>
    public static readonly Ambience Jungle = new("jungle-at-noon", 14, -31, 200, 9000, length => Hiss.White(length, 180, wide: true, loops: true)
        .BandPass(900, 0.6).Gain(-12)
        .Scatter(90, 181, (random, _) => Resonator.Glass.Strike(random.Between(3900, 4300), 0.03, 0.2, random.Next()).Gain(-random.Between(18, 28)))
        .Scatter(8, 182, (random, _) => Resonator.Wood.Strike(random.Between(500, 900), 0.2, 0.3, random.Next()).Gain(-random.Between(14, 24))));

    /// <summary>One drop a second, and a room that is much larger than it looks.</summary>
    public static readonly Ambience Drops = new("drops-in-the-hall", 12, -30, 60, 5000, length => Hiss.White(length, 183, wide: true, loops: true)
        .LowPass(160).Gain(-10)
        .Scatter(12, 184, (random, _) => Resonator.Glass.Strike(random.Between(900, 1500), 0.1, 0.25, random.Next()).With(Reverb.Hall, 0.5).Gain(-random.Between(8, 16))));
}
