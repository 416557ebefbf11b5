using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>What glasses do that have been woken in the wrong order.</summary>
internal static class LabSounds
{
    public static readonly Effect Snores = new("five-small-snores", 1.5, -20, new(900, 1300, 200, 3000), Snore);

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
