using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>What is heard where no train stops.</summary>
internal static class PlatformSounds
{
    public static readonly Effect
        Flutter = new("moth-flutters", 2.13, -22, new(2200, 2200, 60, 6000), () => Hiss.White(2.2, 301).BandPass(900, 0.7).Shape(t => Math.Pow(Math.Max(0, Math.Sin(Math.Tau * 11 * t)), 2) * Math.Sin(Math.PI * t / 2.2)).Fade(0.05, 0.2)),
        // It thinks, it rattles, and something soft falls.
        Rattles = new("drinks-machine-rattles", 1.6, -18, new(1900, 1900, 60, 5000), () => new Wave(1.4).Scatter(26, 302, (random, _) => Resonator.Iron.Strike(random.Between(240, 620), 0.1, 0.3, random.Next()).Gain(-random.Between(8, 18)))
            .Add(Wave.Saw(1.5, t => 62 + 8 * Math.Sin(t * 30)).LowPass(300).Shape(t => Math.Sin(Math.PI * t / 1.5)), 0, 0.5).Add(Resonator.Wood.Strike(130, 0.8, 0.8), 1.5).Cut(0, 1.9).Fade(0.02, 0.1)),
        SmallTrain = new("small-train", 0.16, -20, new(200, 300, 200, 3000), () => Resonator.Wood.Strike(420, 0.3, 0.3).Add(Resonator.Wood.Strike(380, 0.3, 0.3), 0.12).Cut(0, 0.3).Fade(0, 0.05)),
        // Paper that has waited forty years.
        Prints = new("roster-prints", 1.5, -19, new(1500, 1500, 300, 7000), () => new Wave(1.4).Scatter(34, 303, (random, _) => Resonator.Wood.Strike(760, 0.2, 0.4, random.Next()).Gain(-random.Between(6, 14)))
            .Add(Hiss.White(1.5, 304).BandPass(2400, 0.8).Shape(t => 0.5 + 0.5 * Math.Sin(t * 90)), 0, 0.2).Cut(0, 1.5).Fade(0.02, 0.1)),
        // Something very large is very glad.
        TrainLeaves = new("train-leaves", 4.8, -18, new(4800, 4800, 60, 2500), () => new Wave(0.1)
            .Add(Horn(220), 0.6).Add(Horn(277), 0.6).Add(Horn(220), 1).Add(Horn(330), 1)
            .Add(Wave.Saw(3.4, t => 54 + 40 * t).LowPass(420).Shape(t => Math.Min(1, t * 2) * Math.Exp(-0.7 * t)), 1.4, 0.8).Add(Hiss.White(3.4, 305).LowPass(700).Shape(t => Math.Min(1, t * 2) * Math.Exp(-0.9 * t)), 1.4, 0.5)
            .With(Reverb.Hall, 0.3).Cut(0, 4.8).Fade(0, 0.6));

    public static readonly Effect
        TokenFalls = new("token-falls", 0.58, -19, new(900, 900, 600, 7000), () => new Wave(0.1).Add(Resonator.Brass.Strike(1700, 0.1, 0.3)).Add(Resonator.Brass.Strike(1500, 0.1, 0.3), 0.2, 0.7).Add(Resonator.Brass.Strike(1250, 0.2, 0.4), 0.42, 0.8).Cut(0, 0.9).Fade(0, 0.1)),
        // He tries whether it still works.
        Peep = new("one-peep", 0.22, -21, new(220, 220, 1500, 5000), () => Trill(0.22, 2).Fade(0.01, 0.05)),
        Whistle = new("conductors-whistle", 0.9, -18, new(900, 900, 1500, 5000), () => Trill(0.9, 22).Fade(0.02, 0.12)),
        // A key turns in his back, for the first time in forty years.
        WindsUp = new("conductor-winds-up", 1.09, -20, new(1400, 1400, 200, 5000), () => new Wave(1).Scatter(20, 306, (random, _) => Resonator.Iron.Strike(random.Between(700, 1100), 0.05, 0.1, random.Next()).Gain(-random.Between(6, 10)))
            .Add(Wave.Saw(0.5, t => 300 + 500 * t).BandPass(900, 2).Shape(t => Math.Sin(Math.PI * t / 0.5)), 0.6, 0.3).Cut(0, 1.4).Fade(0.02, 0.1));

    /// <summary>A drop, a machine that hums to itself, and far away something that might be a train.</summary>
    public static readonly Ambience Air = new("platform-air", 12, -32, 60, 3000, length => new Wave(length, loops: true)
        .Add(Wave.From(length, t => Math.Sin(Math.Tau * 100 * t) + 0.4 * Math.Sin(Math.Tau * 200 * t) + 0.2 * Math.Sin(Math.Tau * 300 * t)).Gain(-24))
        .Add(Hiss.White(length, 307, wide: true, loops: true).LowPass(300).Gain(-20))
        .Scatter(8, 308, (random, _) => Wave.From(0.16, t => Math.Sin(Math.Tau * (900 + 3000 * t) * t) * Math.Exp(-26 * t)).With(Reverb.Hall, 0.4).Gain(-random.Between(14, 24))));

    private static Wave Trill(double seconds, double beats) => Wave.From(seconds, t => Math.Sin(Math.Tau * 2500 * t + 9 * Math.Sin(Math.Tau * beats * t)) * (0.75 + 0.25 * Math.Sin(Math.Tau * beats * t)));

    private static Wave Horn(double hertz) => Wave.Saw(0.36, _ => hertz).LowPass(1400).Shape(t => Math.Min(1, t * 40) * Math.Min(1, (0.36 - t) * 14));
}
