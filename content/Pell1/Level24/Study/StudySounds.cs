using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>What is heard below the dome.</summary>
internal static class StudySounds
{
    public static readonly Effect
        OilDrips = new("oil-on-an-axle", 0.9, -20, new(900, 1000, 200, 5000), () => new Wave(1).Add(Drip(620), 0.1).Add(Drip(540), 0.42, 0.9).Add(Drip(700), 0.74, 0.7).Cut(0, 1).Fade(0, 0.1)),
        // Small wheels, which haven't moved for seven years, and then a music box of a sky.
        PlanetsTurn = new("planets-turn", 3.6, -20, new(2600, 3600, 150, 6000), () => new Wave(3.6)
            .Add(Wave.Saw(0.7, t => 320 + 200 * t).BandPass(1500, 2).Shape(t => Math.Sin(Math.PI * t / 0.7) * 0.5))
            .Scatter(26, 2431, (random, _) => Resonator.Iron.Strike(random.Between(1500, 3100), 0.09, 0.4, random.Next()).Gain(-random.Between(8, 18))).Cut(0, 3.6).Fade(0.02, 0.6)),
        LetterKey = new("porcelain-key", 0.2, -20, new(150, 200, 400, 8000), () => Resonator.Iron.Strike(1450, 0.05, 0.4, 2432).Add(Resonator.Wood.Strike(520, 0.05, 0.5, 2433), 0.02).Cut(0, 0.2).Fade(0, 0.05)),
        MirrorSits = new("mirror-sits", 0.47, -20, new(300, 500, 500, 8000), () => Resonator.Gong.Strike(1318, 0.4, 0.4, 2434).Add(Resonator.Iron.Strike(2640, 0.06, 0.4, 2435), 0.03, 0.6).Cut(0, 0.55).Fade(0, 0.2));

    private static Wave Drip(double pitch) => Wave.From(0.16, t => Math.Sin(Math.Tau * (pitch + 1500 * t) * t) * Math.Exp(-26 * t));

    /// <summary>A clockwork that follows one light, and the wind in the slit.</summary>
    public static readonly Ambience Air = new("study-air", 12, -35, 60, 5000, length => Hiss.White(length, 2436, wide: true, loops: true).BandPass(300, 0.6).Gain(-10)
        .Scatter(12, 2437, (random, _) => Resonator.Wood.Strike(random.Between(700, 760), 0.04, 0.4, random.Next()).Gain(-random.Between(20, 24))));
}
