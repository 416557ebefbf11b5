using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>What is heard in a city of tins.</summary>
internal static class TinSounds
{
    public static readonly Effect
        // It coughs twice, then it lifts whatever there is.
        Motor = new("fork-lift-motor", 5.2, -18, new(4200, 5400, 50, 1800), () => new Wave(5.4).Add(Cough(0.3), 0.1).Add(Cough(0.34), 0.6)
            .Add(Wave.Saw(4, t => 52 + 26 * Math.Min(1, t / 1.6)).LowPass(420).Shape(t => Math.Min(1, t * 3) * Math.Min(1, (4 - t) * 1.6) * (0.75 + 0.25 * Math.Sin(Math.Tau * 13 * t))), 1.2)
            .Add(Wave.From(2.9, t => Math.Sin(Math.Tau * (230 + 60 * t) * t)).Shape(t => 0.12 * Math.Min(1, t * 3) * Math.Min(1, (2.9 - t) * 3)), 2).Cut(0, 5.4).Fade(0, 0.3)),
        // Chain over a cog, and something heavy at its end.
        Chain = new("big-tin-comes-down", 2.99, -18, new(2400, 3000, 150, 4200), () => new Wave(3).Scatter(34, 232, (random, _) => Resonator.Iron.Strike(random.Between(700, 1500), 0.08, 0.5, random.Next()).Gain(-random.Between(6, 14)))
            .Add(Resonator.Iron.Strike(130, 0.8, 0.8, 233), 2.3, 1.6).Cut(0, 3).Fade(0, 0.3));

    private static Wave Cough(double length) => Hiss.White(length, 231).Add(Wave.Saw(length, _ => 46)).LowPass(360).Shape(t => Math.Min(1, t * 30) * Math.Max(0, 1 - t / length));

    /// <summary>Four hundred tins settle, one after the other.</summary>
    public static readonly Ambience Settling = new("tins-settle", 12, -33, 60, 4000, length => new Wave(length, loops: true)
        .Add(Hiss.White(length, 234, wide: true, loops: true).LowPass(300).Gain(-30))
        .Scatter(7, 235, (random, _) => Resonator.Iron.Strike(random.Between(500, 1300), 0.14, 0.35, random.Next()).With(Reverb.Hall, 0.3).Gain(-random.Between(22, 32))));
}
