using BrindleCove.Content.Kit.Sound.Effects;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>What is heard in the court and in the store behind it.</summary>
internal static class CourtSounds
{
    /// <summary>A bath as large as a room runs out.</summary>
    public static readonly Effect Gurgle = new("pool-gurgles", 2.7, -18, new(900, 2600, 90, 2400), () => Hiss.White(2.8, 171)
        .Sweep(t => 520 + 260 * Math.Sin(t * 21) + 160 * t, 2.4).Shape(t => Math.Min(1, t * 5) * (0.5 + 0.5 * Math.Sin(t * (17 + 5 * t))) * Math.Min(1, (2.8 - t) * 2))
        .Add(Resonator.Wood.Strike(130, 0.6, 0.5), 0, 1.2).Cut(0, 2.7).Fade(0.02, 0.3));

    /// <summary>Wind over the rim of a wall, and leaves.</summary>
    public static readonly Ambience Noon = new("court-noon", 14, -32, 200, 5000, length => Hiss.White(length, 172, wide: true, loops: true)
        .Sweep(t => 900 + 380 * Math.Sin(Math.Tau * t / length * 2), 0.8).Gain(-16));

    /// <summary>Almost nothing: cool air, and now and then a jar that settles.</summary>
    public static readonly Ambience Cellar = new("store-silence", 14, -38, 60, 2400, length => Hiss.White(length, 173, wide: true, loops: true)
        .LowPass(260).Gain(-8).Scatter(4, 174, (random, _) => Resonator.Wood.Strike(random.Between(210, 330), 0.4, 0.4, random.Next()).Gain(-random.Between(14, 22))));
}
