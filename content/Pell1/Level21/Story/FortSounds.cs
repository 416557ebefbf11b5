using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>What is heard in the fort: a guard who can't stop, one who has seen somebody, and a ladle against a pot.</summary>
internal static class FortSounds
{
    public static readonly Effect
        Giggle = new("guard-giggles", 1.54, -20, new(1200, 1500, 300, 3000), Laugh),
        Gasp = new("guard-gasps", 0.65, -20, new(700, 1500, 300, 3500), () => Wave.Saw(0.34, t => 240 + 700 * t).BandPass(1100, 0.8).Fade(0.05, 0.14).With(Reverb.Study, 0.15)),
        Ladle = new("ladle-on-a-pot", 2, -20, new(500, 1400, 350, 3500), () => Resonator.Iron.Strike(560, 0.1).Add(Resonator.Iron.Strike(560, 0.1), 0.34, 0.7).With(Reverb.Hall, 0.4));

    private static Wave Laugh()
    {
        var laugh = new Wave(1.5);
        for (var i = 0; i < 9; i++)
        {
            var pitch = 360 - i % 5 * 18 + i / 5 * 40;
            laugh.Add(Wave.Saw(0.08, t => pitch - 300 * t).BandPass(1000, 0.8).Fade(0.01, 0.04), 0.05 + i * 0.14, 1 - i * 0.07);
        }
        return laugh.With(Reverb.Study, 0.2);
    }
}
