/*
 * Builds its sounds by calculation, from filtered hiss, struck iron and saw waves. A field holds a
 * name, some numbers and a function that makes the wave, so Horn, Ratchet and Engine do their work
 * only when that function is called. A typical chain takes a source, moves its filter, shapes its
 * loudness over time, then cuts and fades it. Yard has to repeat as well: its filter makes two
 * whole swings over the length, so the end meets the beginning.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>What is heard on the road to the gorge: an old car, a limousine that sits down, a goat's bell.</summary>
internal static class DesertSounds
{
    /// <summary>
    /// In Hoot the second horn starts at 0.42, when the first, 0.34 long, is already silent, and it
    /// ends at 0.42 + 0.44 = 0.86.
    /// </summary>
    public static readonly Effect
        Hoot = new("car-hoots", 0.86, -18, new(800, 900, 200, 2500), () => Horn(0.34).Add(Horn(0.44), 0.42)
            .Cut(0, 0.9).Fade(0, 0.05)),
        Purr = new("car-purrs", 2.4, -19, new(2000, 2400, 60, 1200), Engine),
        Sigh = new("limousine-sighs", 1.46, -18, new(500, 1500, 200, 4000), () => Hiss.White(1.6, 61)
            .Sweep(t => 2200 * Math.Exp(-1.3 * t) + 260, 1.1).Shape(t => Curve.Hump(t, 0.24, 0.2) + 0.5 * Math.Exp(-2.4 * t))
            .Cut(0, 1.5).Fade(0.02, 0.3)),
        Bang = new("car-bangs", 0.7, -16, new(60, 600, 80, 2500), () => Hiss.White(0.7, 62)
            .Sweep(t => 1800 * Math.Exp(-14 * t) + 160, 0.8).Shape(t => Math.Exp(-9 * t)).With(Reverb.Hall, 0.2)
            .Cut(0, 0.7).Fade(0, 0.2)),
        GoatBell = new("goat-bell", 0.87, -20, new(300, 900, 600, 6000), () => Resonator.Iron.Strike(1250, 0.2)
            .Add(Resonator.Iron.Strike(1240, 0.3), 0.19, 0.7).Cut(0, 0.9).Fade(0, 0.3)),
        Splash = new("river-splash", 0.96, -17, new(300, 1100, 300, 6000), () => Hiss.White(1.2, 63)
            .Sweep(t => 900 + 2400 * Curve.Hump(t, 0.12, 0.12), 0.7).Shape(t => Curve.Hump(t, 0.1, 0.07) + 0.4 * Math.Exp(-5 * t))
            .Cut(0, 1.1).Fade(0.01, 0.3)),
        Oar = new("boat-turns", 0.3, -24, new(200, 400, 300, 5000), () => Hiss.White(0.4, 64).Sweep(t => 700 + 900 * t, 1)
            .Shape(t => Curve.Hump(t, 0.12, 0.07)).Cut(0, 0.3).Fade(0.01, 0.08)),
        Winch = new("winch-runs", 2.2, -20, new(2000, 1600, 200, 9000), () => Ratchet(2.2, 9, 26)),
        Rolling = new("boat-rolls", 1.7, -19, new(1700, 1500, 60, 2500), () => Hiss.White(1.8, 69).Sweep(t => 160 + 260 * t, 0.9)
            .Shape(t => Math.Min(1, t * 2) * (0.55 + 0.45 * Math.Sin(t * t * 60))).Cut(0, 1.7).Fade(0.1, 0.06)),
        Pump = new("petrol-runs", 2.2, -20, new(1500, 2300, 150, 4000), () => Hiss.White(2.3, 65)
            .Sweep(t => 520 + 160 * Math.Sin(t * 30), 1.6).Shape(t => Math.Min(1, t * 4) * (0.7 + 0.3 * Math.Sin(t * 60)))
            .Cut(0, 2.2).Fade(0.03, 0.3)),
        Hubcaps = new("hubcaps-ring", 1.12, -21, new(300, 1200, 500, 7000), () => Resonator.Iron.Strike(880, 0.3)
            .Add(Resonator.Iron.Strike(1180, 0.3), 0.16, 0.7).Add(Resonator.Iron.Strike(990, 0.4), 0.37, 0.5)
            .Cut(0, 1.2).Fade(0, 0.3));

    /// <summary>Hubcaps in the wind, now and then.</summary>
    public static readonly Ambience Yard =
        new("scrapyard-air", 12, -30, 150, 5000, length => Hiss.White(length, 66, wide: true, loops: true)
        .Sweep(t => 420 * Math.Pow(2, 0.6 * Math.Sin(Math.Tau * t / length * 2)), 2.4).Gain(-16)
        .Scatter(9, 67,
            (random, _) => Resonator.Iron.Strike(random.Between(760, 1500), 0.5, 0.6, random.Next())
                .Gain(-random.Between(27, 38))));

    /// <summary>Teeth of a wheel, faster and faster.</summary>
    private static Wave Ratchet(double seconds, double from, double to)
    {
        // This strike is the tooth at time zero, so the loop starts one step later.
        var wave = Resonator.Iron.Strike(1900, 0.05, 0.5);
        // The step is one over the present rate. From 9 to 26 in 2.2 seconds, the first gap is 1/9
        // = 0.111, the next 1/9.86 = 0.101, and near the end about 0.04.
        for (var t = 1 / from; t < seconds; t += 1 / (from + (to - from) * t / seconds))
            wave = wave.Add(Resonator.Iron.Strike(1900, 0.05, 0.5), t, 0.8);
        // The last tooth may ring past the end, so the wave is cut first and faded after.
        return wave.Cut(0, seconds).Fade(0, 0.05);
    }

    /// <summary>
    /// 466 over 370 is about 1.26, a major third.
    /// </summary>
    private static Wave Horn(double seconds) => Wave.Saw(seconds, _ => 370).Add(Wave.Saw(seconds, _ => 466))
        .LowPass(1900).Fade(0.02, 0.05);

    private static Wave Engine()
    {
        // Captured by the function below, so each new wave starts from zero.
        var turn = 0.0;
        return Wave.From(2.5, t =>
        {
            // Adds up turns sample by sample, which keeps the wave unbroken while the pitch climbs
            // from 64 to 76 in the first second. The samples must therefore be asked for once each
            // and in order.
            turn += (64 + 12 * Math.Min(1, t)) / Wave.Rate;
            return Math.Sin(Math.Tau * turn) + 0.7 * Math.Sin(Math.Tau * turn * 2.5) + 0.5 * Math.Sin(Math.Tau * turn * 4);
        }).Add(Hiss.White(2.5, 68).LowPass(500), gain: 0.5)
            .Shape(t => Math.Min(1, t * 2) * (0.8 + 0.2 * Math.Sin(t * 50))).Cut(0, 2.4).Fade(0.05, 0.5);
    }
}
