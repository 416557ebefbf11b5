using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>What is heard among catchers: a truck without a driver, a spring that throws nets, and a bell that speaks with a spoon.</summary>
internal static class CatcherSounds
{
    public static readonly Effect
        TruckRolls = new("truck-rolls", 3.1, -18, new(2140, 2400, 60, 1600), () => Kit.Sound.Effects.Hiss.White(3.2, 141)
            .Sweep(t => 160 + 90 * t, 0.8).Shape(t => Math.Min(1, t * 1.4) * (0.7 + 0.3 * Math.Sin(t * 30)))
            .Scatter(26, 142, (random, _) => Resonator.Iron.Strike(random.Between(210, 420), 0.2, 0.5, random.Next()).Gain(-random.Between(12, 22)))
            .Cut(0, 3.1).Fade(0.1, 0.9)),
        NetFlies = new("net-flies", 0.68, -18, new(40, 700, 200, 5000), () => Resonator.Iron.Strike(620, 0.16, 0.4)
            .Add(Kit.Sound.Effects.Hiss.White(0.8, 143).Sweep(t => 2600 - 2200 * t, 0.9).Shape(t => Curve.Hump(t, 0.22, 0.18)), 0.04, 0.9)
            .Cut(0, 0.9).Fade(0, 0.2)),
        SpoonBell = new("spoon-in-the-bell", 0.79, -18, new(5, 900, 700, 4500), () => Resonator.Brass.Strike(1046, 0.5, 0.3)
            .Add(Resonator.Glass.Strike(2093, 0.1), 0, 0.3).Cut(0, 1.2).Fade(0, 0.3).With(Reverb.Study, 0.15));

    /// <summary>Canvas in hardly any wind, and one fly.</summary>
    public static readonly Ambience Canvas = new("canvas-loop", 12, -31, 120, 4000, length => Kit.Sound.Effects.Hiss.White(length, 144, wide: true, loops: true)
        .BandPass(420, 0.5).Gain(-34)
        .Scatter(10, 145, (random, _) => Kit.Sound.Effects.Hiss.White(0.7, random.Next()).BandPass(random.Between(260, 560), 0.7).Shape(t => Curve.Hump(t, 0.26, 0.13)).Gain(-random.Between(9, 17)))
        .Add(Wave.Saw(length, t => 206 + 24 * Math.Sin(t * 2.1) + 12 * Math.Sin(t * 5.3)).BandPass(620, 0.8)
            .Shape(t => Math.Pow(Math.Sin(Math.PI * t / length), 4) * (0.6 + 0.4 * Math.Sin(t * 2.6))), 0, 0.05));
}
