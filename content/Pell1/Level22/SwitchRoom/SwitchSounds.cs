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

    /// <summary>What the levers play, from the lowest on.</summary>
    public static readonly Effect[] Pipes = [.. new[] { 48, 50, 52, 53, 55, 57, 59, 60, 62, 64, 65, 67, 69, 71, 72, 74 }.Select(pitch => new Effect($"organ-pipe-{pitch}", 1, -21, new(1000, 1000, 40, 4000), () => Pipe(440 * Math.Pow(2, (pitch - 69) / 12.0))))];

    /// <summary>It coughs a little first: steam for soup, wind for music.</summary>
    private static Wave Pipe(double hertz) => Wave.From(1, t => (Math.Sin(Math.Tau * hertz * t) + 0.42 * Math.Sin(Math.Tau * 2 * hertz * t) + 0.2 * Math.Sin(Math.Tau * 3 * hertz * t) + 0.1 * Math.Sin(Math.Tau * 4 * hertz * t)) * Math.Min(1, t * 22))
        .Add(Hiss.White(0.08, 223).BandPass(hertz * 3, 1).Gain(-14)).With(Reverb.Hall, 0.2).Cut(0, 1).Fade(0.01, 0.15);
}
