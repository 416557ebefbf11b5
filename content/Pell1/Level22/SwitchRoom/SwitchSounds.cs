using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>What is heard where all cables meet.</summary>
internal static class SwitchSounds
{
    public static readonly Effect
        // Fourteen slats go round a drum, one after the other.
        DoorRolls = new("roller-door-rolls", 2.3, -18, new(1900, 2400, 70, 2400), () => Hiss.White(2.3, 221).BandPass(260, 0.6).Add(Wave.Saw(2.3, t => 58 + 12 * t).LowPass(280), 0, 0.7)
            .Shape(t => Math.Min(1, t * 5) * Math.Min(1, (2.3 - t) * 3) * (0.7 + 0.3 * Math.Sin(Math.Tau * 7 * t))).Scatter(14, 222, (random, _) => Resonator.Iron.Strike(random.Between(300, 520), 0.2, 0.5, random.Next()).Gain(-random.Between(10, 18))).Cut(0, 2.3).Fade(0.02, 0.3));
}
