using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>What is heard below deck: somebody who says "shh", and somebody who snores a little too evenly.</summary>
internal static class QuietSounds
{
    public static readonly Effect Shh = new("somebody-says-shh", 0.92, -23, new(450, 800, 1800, 9000), () => Hiss.White(1, 171)
        .BandPass(4200, 0.9).Shape(t => Curve.Hump(t, 0.4, 0.2)).Cut(0, 1).Fade(0.03, 0.1));

    /// <summary>Chrrr, two, three, four. Between them drops fall into a towel.</summary>
    public static readonly Ambience Snoring = new("snoring-in-four-beats", 8, -30, 80, 2200, length => new Wave(length, loops: true)
        .Add(Snore(), 0.3, 0.8).Add(Snore(), 4.3, 0.8)
        .Scatter(5, 172, (random, _) => Resonator.Wood.Strike(random.Between(240, 340), 0.4, 0.3, random.Next()).Gain(-random.Between(12, 18))));

    private static Wave Snore() => Wave.Saw(1.5, t => 62 + 10 * Math.Sin(3 * t)).BandPass(380, 0.8).Shape(t => Curve.Hump(t, 0.8, 0.4) * (0.6 + 0.4 * Math.Sin(150 * t)))
        .Add(Hiss.White(1.1, 173).BandPass(900, 0.8).Shape(t => 0.3 * Curve.Hump(t, 0.5, 0.25)), 1.9);
}
