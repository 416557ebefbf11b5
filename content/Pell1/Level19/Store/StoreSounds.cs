using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>What is heard in the store: a fridge, and a cat who has an opinion.</summary>
internal static class StoreSounds
{
    public static readonly Effect
        Purr = new("matron-purrs", 3.58, -20, new(3000, 3600, 40, 900), () => Hiss.White(3.6, 211).Add(Wave.Saw(3.6, _ => 52), 0, 0.9).LowPass(420)
            .Shape(t => Math.Pow(Math.Max(0, Math.Sin(Math.Tau * 25 * t)), 0.7) * (0.65 + 0.35 * Math.Sin(Math.Tau * t / 1.2)) * Math.Min(1, t * 4) * Math.Min(1, (3.6 - t) * 2)).Cut(0, 3.6).Fade(0.05, 0.3)),
        // A question with its answer.
        Chirp = new("matron-chirps", 0.42, -20, new(300, 500, 400, 3500), () => Wave.Saw(0.42, t => 430 + 900 * t - 700 * t * t + 24 * Math.Sin(t * 210)).BandPass(1250, 0.9)
            .Shape(t => (0.72 + 0.28 * Math.Sin(t * 210)) * Math.Min(1, t * 22) * Math.Min(1, (0.42 - t) * 9)).Cut(0, 0.42).Fade(0, 0.08)),
        // A dog of tin, who means it.
        Yap = new("tin-dog-barks", 0.95, -19, new(700, 900, 300, 4000), () => new Wave(1).Add(Bark(520)).Add(Bark(560), 0.36).Add(Bark(500), 0.72).Cut(0, 1).Fade(0, 0.1)),
        // Something heavy that runs on oil.
        DoorSlides = new("steel-door-slides", 1.8, -18, new(1500, 1900, 60, 2200), () => Hiss.White(1.8, 214).BandPass(300, 0.6).Add(Wave.Saw(1.8, t => 60 + 16 * t).LowPass(300), 0, 0.7)
            .Shape(t => Math.Min(1, t * 5) * Math.Min(1, (1.8 - t) * 3)).Add(Resonator.Iron.Strike(180, 0.5, 0.7, 215), 1.4, 0.8).Cut(0, 1.8).Fade(0.02, 0.2));

    private static Wave Bark(double hertz) => Wave.Saw(0.16, t => hertz + 260 * t - 1500 * t * t).BandPass(1300, 1.2).Shape(t => Math.Min(1, t * 60) * Math.Min(1, (0.16 - t) * 16)).Add(Resonator.Iron.Strike(1400, 0.1, 0.3, 217), 0, 0.2);

    /// <summary>It hums to itself, and now and then a jar answers.</summary>
    public static readonly Ambience Fridge = new("store-fridge", 12, -32, 40, 2500, length => new Wave(length, loops: true)
        .Add(Wave.From(length, t => (Math.Sin(Math.Tau * 50 * t) + 0.7 * Math.Sin(Math.Tau * 150 * t) + 0.3 * Math.Sin(Math.Tau * 250 * t)) * (1 + 0.2 * Math.Sin(Math.Tau * t / length * 3))).Gain(-18))
        .Scatter(5, 216, (random, _) => Resonator.Glass.Strike(random.Between(900, 1500), 0.2, 0.3, random.Next()).Gain(-random.Between(28, 36))));
}
