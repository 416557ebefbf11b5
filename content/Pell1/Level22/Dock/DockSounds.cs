using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>What is heard at the dock.</summary>
internal static class DockSounds
{
    public static readonly Effect
        // Four knocks: she floats.
        BilgePump = new("bilge-pump-knocks", 1.96, -19, new(2000, 2000, 80, 4000), () =>
        {
            var pump = new Wave(2.4);
            for (var i = 0; i < 4; i++)
                pump.Add(Resonator.Wood.Strike(230, 0.2, 0.7), 0.05 + i * 0.5).Add(Resonator.Iron.Strike(410, 0.2, 0.3), 0.05 + i * 0.5, 0.3);
            return pump.With(Reverb.Study, 0.25).Cut(0, 2.4).Fade(0, 0.2);
        }),
        Whoosh = new("kettle-swings", 1.66, -20, new(1200, 1800, 100, 5000), () => Hiss.White(1.7, 2204).Sweep(t => 400 + 900 * Math.Sin(Math.PI * t / 1.7), 1.6).Shape(t => Math.Pow(Math.Sin(Math.PI * t / 1.7), 2)).Cut(0, 1.7).Fade(0.05, 0.1)),
        // The sea comes in, from far to near.
        Flood = new("sea-comes-in", 5.46, -20, new(4000, 5500, 60, 6000), () => Hiss.White(5.5, 2201).Sweep(t => 300 + 190 * t, 0.9).Shape(t => Math.Min(1, t * 0.7) * Math.Min(1, (5.5 - t) * 0.5) * (0.75 + 0.25 * Math.Sin(t * 9)))
            .Add(Hiss.White(5.5, 2202).LowPass(260).Shape(t => 0.8 * Math.Min(1, t) * Math.Min(1, (5.5 - t) * 0.5))).Cut(0, 5.5).Fade(0.05, 0.5)),
        // A ratchet that has all the time in the world.
        WinchRuns = new("winch-runs", 2.57, -20, new(2600, 2600, 100, 6000), () =>
        {
            var winch = new Wave(2.6);
            for (var i = 0; i < 19; i++)
                winch.Add(Resonator.Iron.Strike(520 + i % 3 * 60, 0.12, 0.16), 0.02 + i * 0.125, 0.6 + i % 2 * 0.3);
            return winch.With(Reverb.Study, 0.2).Cut(0, 2.6).Fade(0, 0.2);
        }),
        // How a boat sits down after a long day.
        Sigh = new("boat-sighs", 1.6, -20, new(700, 1300, 60, 3000), () => Wave.Saw(1.6, t => 150 - 44 * t).LowPass(480).Add(Hiss.White(1.6, 2203).BandPass(500, 1).Gain(-8)).Shape(t => Math.Sin(Math.PI * Math.Pow(t / 1.6, 0.6))).Cut(0, 1.6).Fade(0.03, 0.3));
}
