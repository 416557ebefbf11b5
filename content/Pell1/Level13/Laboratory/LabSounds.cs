using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>What is heard of the five senses: snores, a cockcrow, and somebody who drinks light.</summary>
internal static class LabSounds
{
    public static readonly Effect
        Snores = new("five-small-snores", 1.46, -20, new(900, 1300, 200, 3000), Snore),
        CockCrow = new("cockcrow", 2.12, -18, new(1700, 2100, 500, 4500), Crow),
        DrinksLight = new("drinks-light", 3.17, -20, new(2500, 3000, 500, 6000), Drink);

    // Four syllables out of a horn of tin. The third is the one that he is proud of.
    private static Wave Crow()
    {
        var wave = new Wave(2.2);
        foreach (var (at, seconds, from, to) in new[] { (0.1, 0.17, 620.0, 760.0), (0.32, 0.2, 700, 900), (0.56, 0.66, 820, 1080), (1.26, 0.6, 940, 480) })
        {
            var turn = 0.0;
            wave.Add(Wave.From(seconds, t =>
            {
                turn += Math.Tau * (from + (to - from) * t / seconds + 16 * Math.Sin(t * 60)) / Wave.Rate;
                return Math.Sin(turn) + 0.6 * Math.Sin(2 * turn) + 0.4 * Math.Sin(3 * turn) + 0.2 * Math.Sin(5 * turn);
            }).Shape(t => Math.Pow(Math.Sin(Math.PI * Math.Min(1, t / seconds)), 0.4)).Fade(0.01, 0.04), at);
        }
        return wave.BandPass(1300, 0.6).With(Reverb.Study, 0.15).Cut(0, 2.2).Fade(0, 0.2);
    }

    private static Wave Drink()
    {
        var wave = new Wave(3.2);
        for (var i = 0; i < 14; i++)
            wave.Add(Resonator.Glass.Strike(520 * Math.Pow(2, i / 7.0), 0.05, 0.3, i), 0.3 + i * 0.16, 0.4 + i * 0.03);
        return wave.With(Reverb.Hall, 0.3).Cut(0, 3.2).Fade(0, 0.4);
    }

    // In, and out through the lips; the smallest comes last.
    private static Wave Snore()
    {
        var wave = new Wave(1.5);
        for (var i = 0; i < 5; i++)
        {
            var pitch = 240 + i * 90;
            wave.Add(Hiss.White(0.36, 140 + i).Sweep(t => pitch * (1 + t), 0.6).Shape(t => Curve.Hump(t, 0.16, 0.09) * (0.6 + 0.4 * Math.Sin(t * 190))), 0.06 + i * 0.23, 1 - i * 0.1);
        }
        return wave.With(Reverb.Study, 0.15).Cut(0, 1.5).Fade(0.02, 0.2);
    }
}
