using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>What is heard of a bear.</summary>
internal static class CageSounds
{
    public static readonly Effect
        // One note, very low: he is being scratched, or remembers it.
        Hum = new("bear-hums", 1.9, -18, new(900, 1900, 50, 900), () => Wave.Saw(1.9, t => 78 + 3 * Math.Sin(t * 17)).LowPass(420).Shape(t => Math.Sin(Math.PI * Math.Pow(t / 1.9, 0.6)) * (0.85 + 0.15 * Math.Sin(t * 34))).Cut(0, 1.9).Fade(0.04, 0.3)),
        // Bamboo on fur.
        Scratch = new("bear-is-scratched", 1.44, -20, new(1500, 1500, 200, 6000), () =>
        {
            var strokes = new Wave(1.5);
            for (var i = 0; i < 5; i++)
                strokes.Add(Hiss.White(0.26, 2350 + i).Sweep(t => 900 + 2600 * t + i % 2 * 500, 1.1).Shape(t => Math.Sin(Math.PI * t / 0.26)), 0.02 + i * 0.29, 0.8 + i % 2 * 0.2);
            return strokes.Fade(0.01, 0.06);
        });
}
