using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>What is heard at the lower end of the cable.</summary>
internal static class PlatformSounds
{
    public static readonly Effect
        // A match, and a flame that settles.
        Match = new("match-for-a-candle", 0.42, -22, new(400, 500, 900, 9000), () => Hiss.White(0.42, 2301).Sweep(t => 5200 - 7000 * t, 1.1).Shape(t => Math.Min(1, t * 60) * Math.Exp(-9 * t)).Fade(0, 0.05)),
        // He says nothing. That is how good it is.
        Sip = new("quorl-sips", 0.9, -21, new(900, 900, 100, 7000), () => Hiss.White(0.5, 2302).Sweep(t => 900 + 3400 * t, 2.4).Shape(t => Math.Sin(Math.PI * t / 0.5) * (0.7 + 0.3 * Math.Sin(t * 120)))
            .Add(Wave.Saw(0.4, t => 190 - 90 * t).LowPass(600).Shape(t => Math.Sin(Math.PI * t / 0.4)), 0.5, 0.4).Cut(0, 0.9).Fade(0, 0.05));
}
