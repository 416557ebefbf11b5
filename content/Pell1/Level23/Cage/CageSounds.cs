/*
 * Synthesises what the bear is heard to do, a hum, a round of scratching and a looping breath,
 * each as a name and a length beside a function that shapes a wave to fit that length.
 */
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
            // Strokes start 0.29 apart and last 0.26, so the fifth runs from 1.18 to 1.44, the
            // length declared above.
            for (var i = 0; i < 5; i++)
                strokes.Add(Hiss.White(0.26, 2350 + i).Sweep(t => 900 + 2600 * t + i % 2 * 500, 1.1).Shape(t => Math.Sin(Math.PI * t / 0.26)), 0.02 + i * 0.29, 0.8 + i % 2 * 0.2);
            return strokes.Fade(0.01, 0.06);
        });

    /// <summary>Somebody large is asleep, or pretends to be.</summary>
    public static readonly Ambience Breath = new("bear-breathes", 12, -30, 60, 2500, length =>
    {
        var air = Hiss.White(length, 2360, wide: true, loops: true).LowPass(260).Gain(-13);
        // Four swells, each 1.9 long; the last ends at 10.4, well before the loop closes at 12.
        foreach (var (at, low) in new[] { (0.4, 260.0), (2.5, 170), (6.4, 260), (8.5, 170) })
            air.Add(Hiss.White(1.9, 2361 + (int)at, wide: true).Sweep(t => low + 240 * Math.Sin(Math.PI * t / 1.9), 1.2).Shape(t => Math.Pow(Math.Sin(Math.PI * t / 1.9), 2)), at, low > 200 ? 0.8 : 1.1);
        return air;
    });
}
