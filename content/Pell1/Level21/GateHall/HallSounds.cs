using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>What is heard between soap and iron.</summary>
internal static class HallSounds
{
    public static readonly Effect
        // Foam runs along a row of tiles.
        Foam = new("foam-runs", 1, -21, new(700, 900, 1200, 9000), () => Hiss.White(1, 2101).Sweep(t => 2600 + 2200 * t, 0.8).Shape(t => 0.4 * Curve.Hump(t, 0.5, 0.4))
            .Scatter(70, 2102, (random, _) => Hiss.Burst(random.Between(2200, 6000), 0.006, random.Next(), 1.2).Gain(-random.Between(8, 20))).Cut(0, 1).Fade(0.04, 0.2)),
        // A spring gun lets go of a feather.
        Pop = new("spring-gun", 0.3, -19, new(60, 300, 250, 4000), () => Wave.From(0.3, t => Math.Sin(Math.Tau * (300 + 900 * Math.Exp(-18 * t)) * t) * Math.Exp(-16 * t))
            .Add(Resonator.Brass.Strike(1300, 0.2, 0.3), 0.01, 0.5).Cut(0, 0.32).Fade(0, 0.05)),
        // A chain on its drum, tooth by tooth.
        Winch = new("winch", 2.7, -19, new(2400, 2600, 200, 4000), () =>
        {
            var winch = new Wave(2.7);
            for (var i = 0; i < 15; i++)
                winch.Add(Resonator.Iron.Strike(300 + i % 3 * 46, 0.3, 0.22, i), i * 0.165, 0.7).Add(Resonator.Wood.Strike(190, 0.8, 0.6, i), i * 0.165 + 0.03, 0.5);
            return winch.With(Reverb.Hall, 0.2).Cut(0, 2.7).Fade(0, 0.2);
        });

    /// <summary>Drops, and now and then a chain that remembers something.</summary>
    public static readonly Ambience Drops = new("gate-hall-drops", 14, -31, 300, 6000, length => new Wave(length, loops: true)
        .Add(Hiss.White(length, 2103, wide: true, loops: true).LowPass(420).Gain(-34))
        .Scatter(13, 2104, (random, _) => Wave.From(0.16, t => Math.Sin(Math.Tau * (900 + 400 * t) * t) * Math.Exp(-34 * t)).Gain(-random.Between(12, 22)))
        .Scatter(3, 2105, (random, _) => Resonator.Iron.Strike(random.Between(260, 420), 0.5, 0.6, random.Next()).Gain(-random.Between(20, 28)))
        .With(Reverb.Hall, 0.3));
}
