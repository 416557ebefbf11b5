using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>What is heard between two red walls.</summary>
internal static class GorgeSounds
{
    public static readonly Effect
        Steam = new("gorge-steam", 1.5, -21, new(1200, 1500, 900, 9000), () => Hiss.White(1.6, 141)
            .Sweep(t => 1400 + 2600 * Math.Min(1, t * 1.6), 0.8).Shape(t => t < 0.7 ? 0.3 * t / 0.7 : Math.Exp(-3.2 * (t - 0.7))).Cut(0, 1.5).Fade(0.02, 0.2)),
        Stone = new("gorge-stone", 0.43, -18, new(200, 900, 100, 2500), () => Resonator.Wood.Strike(190, 0.5)
            .Add(Hiss.White(0.5, 142).LowPass(900).Shape(t => Math.Exp(-12 * t)), 0, 0.6).Add(Resonator.Wood.Strike(240, 0.4), 0.3, 0.4).Cut(0, 0.62).Fade(0, 0.1)),
        Tickled = new("gorge-tickled", 0.79, -18, new(900, 900, 500, 3500), Laugh),
        Jump = new("gorge-jump", 0.16, -26, new(700, 900, 200, 5000), () => Hiss.White(0.2, 143).Sweep(t => 700 + 3600 * t, 0.9).Shape(t => Curve.Hump(t, 0.07, 0.05)).Cut(0, 0.16).Fade(0.01, 0.03)),
        Creak = new("gorge-creak", 0.5, -20, new(500, 900, 150, 4000), () => Wave.Saw(0.5, t => 95 + 40 * t + 25 * Math.Sin(t * 70)).BandPass(700, 1.4)
            .Add(Hiss.White(0.5, 144).BandPass(2300, 1.2).Shape(t => Math.Exp(-14 * (t % 0.1))), 0, 0.3).Cut(0, 0.5).Fade(0.02, 0.05)),
        Whistle = new("marmot-whistle", 0.4, -20, new(2300, 2600, 1200, 5000), () => Chirp().Add(Chirp(), 0.2).Cut(0, 0.4).Fade(0.01, 0.03));

    /// <summary>Steam here and there, and a rope that has carried a lot.</summary>
    public static readonly Ambience Walls = new("gorge-loop", 12, -31, 300, 6000, length => Hiss.White(length, 146, wide: true, loops: true)
        .Sweep(t => 2400 + 900 * Math.Sin(Math.Tau * t / length * 3), 0.7).Gain(-26)
        .Scatter(5, 147, (random, _) => Hiss.White(1.4, random.Next()).BandPass(random.Between(2600, 4200), 0.7).Shape(t => Curve.Hump(t, 0.6, 0.3)).Gain(-random.Between(12, 18)))
        .Scatter(4, 148, (random, _) => Wave.Saw(0.5, t => 300 + random.Between(0, 4) + 160 * t).BandPass(760, 2).Shape(t => Curve.Hump(t, 0.25, 0.1)).Gain(-random.Between(14, 20))));

    /// <summary>A marmot has seen somebody.</summary>
    private static Wave Chirp() => Wave.From(0.2, t => Math.Sin(Math.Tau * (2100 * t + 1500 * t * t))).Shape(t => Curve.Hump(t, 0.08, 0.06));

    /// <summary>Somebody tries not to.</summary>
    private static Wave Laugh()
    {
        var laugh = Wave.Saw(0.09, t => 620 - 400 * t);
        for (var i = 1; i < 6; i++)
        {
            var pitch = 640 + i % 2 * 90 - i * 16;
            laugh = laugh.Add(Wave.Saw(0.09, t => pitch - 400 * t), i * 0.14, 1 - i * 0.1);
        }
        return laugh.BandPass(1100, 0.9).Fade(0.01, 0.05).Cut(0, 0.9);
    }
}
