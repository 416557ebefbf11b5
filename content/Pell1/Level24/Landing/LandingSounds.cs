using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>What is heard on the landing: wind on a wire, sugar on tin, ice.</summary>
internal static class LandingSounds
{
    public static readonly Effect
        DropMoves = new("cough-drop-moves", 0.1, -21, new(160, 200, 400, 7000), () => Resonator.Wood.Strike(880, 0.06, 0.5, 2401).Add(Resonator.Wood.Strike(1180, 0.05, 0.4, 2402), 0.05, 0.7).Cut(0, 0.2).Fade(0, 0.05)),
        DropTaken = new("cough-drop-taken", 0.06, -23, new(100, 120, 500, 8000), () => Resonator.Wood.Strike(1320, 0.04, 0.4, 2403).Cut(0, 0.12).Fade(0, 0.03)),
        DropStays = new("cough-drop-stays", 0.17, -22, new(200, 250, 150, 4000), () => Resonator.Wood.Strike(300, 0.09, 0.5, 2404).Add(Resonator.Wood.Strike(250, 0.09, 0.5, 2405), 0.1, 0.8).Cut(0, 0.25).Fade(0, 0.05)),
        // Thin ice over something sweet.
        IceCracks = new("thin-ice-cracks", 0.5, -19, new(400, 500, 800, 9000), () => new Wave(0.5).Add(Hiss.White(0.09, 2406).BandPass(3400, 1).Shape(t => Math.Exp(-50 * t)), 0, 1.4)
            .Scatter(9, 2407, (random, _) => Resonator.Iron.Strike(random.Between(2300, 5200), 0.05, 0.4, random.Next()).Gain(-random.Between(4, 14))).Cut(0, 0.5).Fade(0, 0.15)),
        ClockHand = new("crate-clock-hand", 0.24, -20, new(200, 250, 200, 6000), () => Resonator.Iron.Strike(920, 0.05, 0.4, 2408).Add(Resonator.Wood.Strike(420, 0.06, 0.5, 2409), 0.04, 0.8).Cut(0, 0.24).Fade(0, 0.05)),
        // The front of a crate comes down on stone.
        CrateFalls = new("crate-opens", 0.38, -18, new(500, 800, 80, 4000), () => Resonator.Wood.Strike(160, 0.3, 0.8, 2410).Add(Resonator.Wood.Strike(230, 0.2, 0.6, 2411), 0.09, 0.6).Add(Resonator.Wood.Strike(140, 0.3, 0.7, 2412), 0.3, 0.9).Cut(0, 0.8).Fade(0, 0.2)),
        // A rat of brass. It means "sorry".
        RatBell = new("rat-bell", 0.81, -20, new(500, 1000, 900, 8000), () => Resonator.Gong.Strike(2093, 0.5, 0.5, 2413).Add(Resonator.Gong.Strike(1760, 0.6, 0.5, 2414), 0.17, 0.9).Cut(0, 1).Fade(0, 0.3));

    /// <summary>Wind over a ledge, and a cable that hums in it.</summary>
    public static readonly Ambience Air = new("landing-air", 14, -33, 60, 5000, length => Hiss.White(length, 2415, wide: true, loops: true).BandPass(420, 0.6).Gain(-8)
        .Scatter(5, 2416, (random, _) => Resonator.Iron.Strike(random.Between(150, 190), 1.6, 0.5, random.Next()).Gain(-random.Between(24, 30))));
}
