/*
 * Synthesises the airship's sounds from filtered noise, struck resonators and a saw tone. Each
 * Effect pairs a name and its settings with a function that returns the finished Wave; short
 * sounds are lambdas in the table, and those that need a loop are the methods below it. The
 * methods start from a short Wave, mix pieces into it at offsets in seconds, then trim and fade
 * the whole.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>What is heard on an airship: sand, canvas, an engine that clears its throat, and a door that listens.</summary>
internal static class ShipSounds
{
    /// <summary>
    /// Offsets put the parts of a sound on one time line: the door rolls under a hump and the iron
    /// strikes at 1.55. In the landing the hiss swells for a twelfth of a second while Exp lets it
    /// die away.
    /// </summary>
    public static readonly Effect
        SandRuns = new("sand-runs", 2.6, -20, new(1200, 1500, 1200, 7000), () => Hiss.White(2.6, 131)
            .Sweep(t => 2600 - 500 * t, 0.7).Shape(t => Curve.Hump(t, 1.1, 0.7))),
        RoofOpens = new("roof-opens", 2.3, -18, new(1500, 1300, 150, 2500),
            () => Clicks(2.2, 18, 132)
                .Add(Hiss.White(2.3, 133).Sweep(t => 500 + 300 * t, 0.9).Shape(t => 0.5 * Curve.Hump(t, 1.3, 0.6)))),
        ScarfPulled = new("scarf-pulled", 2.1, -21, new(900, 1690, 300, 2500), Tugs),
        EngineStarts = new("engine-starts", 3, -17, new(1700, 1300, 50, 900), Cough),
        BedFolds = new("bed-folds", 1.12, -18, new(900, 600, 80, 1500), () => Clicks(1, 9, 134)
            .Add(Resonator.Wood.Strike(150, 1.4), 1, 1.2).Cut(0, 1.5).Fade(0, 0.2)),
        BoardsSplit = new("boards-split", 0.64, -17, new(90, 500, 150, 2500), () => Resonator.Wood.Strike(190, 0.5)
            .Add(Resonator.Wood.Strike(420, 0.2, 0.7, 135), 0.09).Add(Resonator.Wood.Strike(260, 0.4, 0.8, 136), 0.24)
            .With(Reverb.Study, 0.2).Cut(0, 0.9).Fade(0, 0.15)),
        PortWhispers = new("port-whispers", 1.5, -23, new(1150, 900, 900, 5000), Whisper),
        ShutterFalls = new("shutter-falls", 1.37, -17, new(750, 700, 100, 2500), () => Clicks(0.7, 14, 137)
            .Add(Resonator.Iron.Strike(210, 0.2), 0.7, 1.2).Cut(0, 1.4).Fade(0, 0.3)),
        DoorRolls = new("door-rolls", 1.9, -18, new(1600, 1000, 60, 900), () => Hiss.White(1.7, 138, wide: true).LowPass(260)
            .Shape(t => Curve.Hump(t, 0.8, 0.5)).Add(Resonator.Iron.Strike(150, 0.3, 0.6), 1.55, 0.5).Cut(0, 1.9).Fade(0, 0.25)),
        Landing = new("ship-lands", 2.2, -17, new(300, 1500, 50, 1200), () => Hiss.White(2.2, 139, wide: true).LowPass(700)
            .Shape(t => Math.Exp(-t * 2.2) * Math.Min(1, t * 12)).Add(Resonator.Wood.Strike(80, 2), 0.05, 1.4));

    /// <summary>The pawl of a winch.</summary>
    private static Wave Clicks(double seconds, int count, int seed)
    {
        var clicks = new Wave(0.1);
        // With 18 clicks in 2.2 seconds they start 0.122 apart, the last at 2.08. The result of
        // Add is dropped, so the loop relies on Add changing clicks itself.
        for (var i = 0; i < count; i++)
            clicks.Add(Resonator.Iron.Strike(620 + i % 3 * 70, 0.05, 0.4, seed + i).Cut(0, 0.12).Fade(0, 0.06),
                i * seconds / count, 0.7);
        return clicks;
    }

    private static Wave Tugs()
    {
        var tugs = new Wave(0.1);
        // Tugs start at 0.1, 0.6, 1.1 and 1.6, and the last ends at 2.1, inside the cut.
        for (var i = 0; i < 4; i++)
            tugs.Add(Hiss.White(0.5, 140 + i).Sweep(t => 500 + 900 * t * 2, 0.8).Shape(t => Curve.Hump(t, 0.22, 0.12)),
                0.1 + i * 0.5);
        return tugs.Cut(0, 2.6);
    }

    /// <summary>Cough, cough, hum.</summary>
    private static Wave Cough()
    {
        var engine = new Wave(0.1);
        // Each cough is four puffs falling to 0.4 of its loudness; the second begins its last puff
        // at 0.92.
        foreach (var (at, loud) in new[] { (0.05, 0.8), (0.65, 1) })
            for (var i = 0; i < 4; i++)
                engine.Add(Hiss.White(0.16, 150 + i, wide: true).LowPass(420).Shape(t => Math.Exp(-t * 26)),
                    at + i * 0.09, loud * (1 - i * 0.2));
        // The hum enters at 1.3 and lasts 1.7, so it ends with the cut at 3.
        return engine.Add(Wave.Saw(1.7, t => 42 + 16 * Math.Min(1, t)).LowPass(380).Shape(t => Math.Min(1, t * 3)), 1.3, 0.6)
            .Cut(0, 3).Fade(0, 0.6);
    }

    private static Wave Whisper()
    {
        var words = new Wave(0.1);
        // The lambda captures the loop's one i, so Sweep has to call it before i moves on. The
        // last word ends at 1.39, leaving the reverb 0.11 before the cut.
        for (var i = 0; i < 7; i++)
            words.Add(Hiss.White(0.2, 160 + i).Sweep(t => 1300 + i % 3 * 900 + 2000 * t, 0.6)
                .Shape(t => Curve.Hump(t, 0.08, 0.05)),
                0.05 + i * 0.19);
        return words.With(Reverb.Study, 0.3).Cut(0, 1.5).Fade(0, 0.2);
    }
}
