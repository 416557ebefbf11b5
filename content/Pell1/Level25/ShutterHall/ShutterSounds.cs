/*
 * Describes the sounds of the shutter hall as recipes. Each Effect carries a function that builds
 * its wave from struck resonators or filtered noise, then trims it and fades it.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>What is heard before the last shutter.</summary>
internal static class ShutterSounds
{
    public static readonly Effect
        PlateTurns = new("enamel-plate-turns", 0.4, -20, new(400, 400, 60, 8000), () => Resonator.Iron.Strike(420, 0.14, 0.4).Add(Resonator.Glass.Strike(1240, 0.1, 0.3), 0.09, 0.5).With(Reverb.Study, 0.1).Cut(0, 0.4).Fade(0, 0.06)),
        PaneTurns = new("shadow-slides", 0.3, -20, new(300, 300, 60, 8000), () => Hiss.White(0.16, 2501).BandPass(1500, 2).Shape(t => Math.Min(1, t * 16)).Gain(-12).Add(Resonator.Glass.Strike(900, 0.1, 0.4), 0.12).Cut(0, 0.3).Fade(0, 0.05)),
        LeverFalls = new("shutter-lever", 0.73, -17, new(800, 800, 60, 6000), () => Resonator.Iron.Strike(240, 0.2, 0.5).Add(Resonator.Wood.Strike(170, 0.2, 0.8), 0.22).Add(Resonator.Iron.Strike(360, 0.16, 0.4), 0.26, 0.7).With(Reverb.Study, 0.25).Cut(0, 0.8).Fade(0, 0.1)),
        // As high as a house, and it takes its time.
        ShutterRises = new("last-shutter-rises", 5.2, -17, new(4900, 4900, 80, 6000), () =>
        {
            var wave = new Wave(5.2);
            // 46 strikes of iron, 0.104 apart: the first at 0.1, the last at 0.1 + 45 * 0.104 =
            // 4.78, so that the wood at 4.9 ends the row before the cut at 5.2. The pitch climbs
            // in threes: 300, 346, 392, then 318.
            for (var i = 0; i < 46; i++)
                wave.Add(Resonator.Iron.Strike(300 + i * 6 + i % 3 * 40, 0.14, 0.2, i), 0.1 + i * 0.104, 0.42 + i % 2 * 0.16);
            return wave.Add(Resonator.Wood.Strike(150, 0.2, 0.9), 4.9).With(Reverb.Study, 0.35).Cut(0, 5.2).Fade(0, 0.2);
        });
}
