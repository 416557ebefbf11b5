/*
 * Makes the level's short effects and looping backgrounds out of generated noise, tones and struck
 * resonators. An entry holds a function that builds its wave: private helpers supply cries,
 * buzzing, the motor and the ratchet, and the entry then shapes, cuts and fades the result. In the
 * backgrounds a moving filter swings a whole number of times within the length, once, twice or
 * three times, so it ends where it began and the loop closes without a jump.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>What is heard in the gorge: birds, water, a motor that has slept for years, and somebody with an opinion.</summary>
internal static class GardenSounds
{
    /// <summary>
    /// The length given after the name equals the end of the Cut, so change both together. Noise,
    /// motor, buzz and ratchet are made slightly longer than that, which leaves the Cut something
    /// to trim; cries end just on it, as in the bird's last one, 0.66 + 0.16 = 0.82. In the saw,
    /// sin(17t) and |sin(8.5t)| both repeat about every 0.37 seconds, so pitch and loudness move as
    /// one stroke. The coughing motor gets three bursts from sin(17t) before it runs evenly from
    /// 1.1 seconds.
    /// </summary>
    public static readonly Effect
        Chatter = new("monkey-chatters", 0.66, -19, new(420, 660, 400, 6000),
            () => Calls((0, 620, 900), (0.16, 760, 1040), (0.3, 700, 980), (0.5, 880, 640))
            .Cut(0, 0.66).Fade(0.01, 0.02)),
        Squeak = new("garden-squeak", 0.42, -20, new(300, 600, 600, 6000), () => Calls((0, 900, 1300), (0.26, 1040, 1480))
            .Cut(0, 0.42).Fade(0.01, 0.02)),
        Snip = new("garden-snip", 0.4, -20, new(140, 400, 600, 9000), () => Resonator.Iron.Strike(2100, 0.06)
            .Add(Resonator.Iron.Strike(1500, 0.08), 0.11, 0.9).Cut(0, 0.4).Fade(0, 0.1)),
        Sawing = new("garden-saw", 1.5, -20, new(1000, 1500, 300, 8000), () => Hiss.White(1.6, 81)
            .Sweep(t => 1300 + 700 * Math.Sin(t * 17), 1.3).Shape(t => 0.25 + 0.75 * Math.Abs(Math.Sin(t * 8.5)))
            .Cut(0, 1.5).Fade(0.03, 0.1)),
        MotorCoughs = new("garden-motor-coughs", 2.2, -18, new(2150, 2200, 50, 2000),
            () => Engine(2.3, t => t < 1.1 ? Math.Max(0, Math.Sin(t * 17)) : 1)
            .Cut(0, 2.2).Fade(0.02, 0.1)),
        MotorPulls =
        new("garden-motor-pulls", 2.4, -18, new(1800, 2400, 50, 2000), () => Engine(2.5, _ => 1).Cut(0, 2.4).Fade(0.02, 0.4)),
        StoneRolls = new("stone-rolls", 3.2, -18, new(2200, 3200, 50, 2000), () => Hiss.White(3.3, 84)
            .Sweep(t => 190 + 90 * Math.Sin(t * 2), 0.9)
            .Shape(t => Math.Min(1, t * 2) * (0.6 + 0.4 * Math.Sin(t * 31))).Cut(0, 3.2).Fade(0.1, 0.5)),
        Pulley = new("pulley-runs", 1.95, -21, new(1400, 2000, 300, 8000), () => Ratchet(2, 9).Cut(0, 1.95).Fade(0, 0.05)),
        Hum = new("bees-leave", 1.8, -20, new(1000, 1800, 120, 3000), () => Buzz(1.9, 210)
            .Shape(t => Math.Min(1, t * 3) * Math.Max(0, 1 - t / 1.9)).Cut(0, 1.8).Fade(0.05, 0.2)),
        RatThanks = new("rat-thanks", 0.58, -21, new(200, 700, 800, 8000),
            () => Calls((0, 1700, 2100), (0.2, 1900, 2300), (0.42, 2200, 1700))
            .Cut(0, 0.58).Fade(0.01, 0.02)),
        WaterTurns = new("water-turns", 1.6, -18, new(900, 1600, 250, 6000), () => Hiss.White(1.7, 86)
            .Sweep(t => 700 + 1500 * Math.Exp(-1.6 * t), 0.8).Shape(t => Math.Min(1, t * 5)).Cut(0, 1.6).Fade(0.03, 0.4)),
        Chirp = new("bird-calls", 0.82, -21, new(620, 820, 1200, 9000),
            () => Calls((0, 2600, 3200), (0.14, 3100, 2700), (0.5, 2500, 3300), (0.66, 3300, 2900))
            .Cut(0, 0.82).Fade(0.01, 0.02));

    /// <summary>Drops from wet slate, and a bird now and then.</summary>
    public static readonly Ambience
        Morning = new("gorge-morning", 12, -30, 200, 6000, length => Hiss.White(length, 90, wide: true, loops: true)
            .Sweep(t => 500 * Math.Pow(2, 0.4 * Math.Sin(Math.Tau * t / length)), 2.2).Gain(-18)
            .Scatter(16, 91,
                (random, _) => Resonator.Wood.Strike(random.Between(900, 1800), 0.05, 0.4, random.Next())
                    .Gain(-random.Between(26, 36)))),
        Birds = new("court-birds", 14, -30, 200, 7000, length => Hiss.White(length, 92, wide: true, loops: true)
            .Sweep(t => 640 * Math.Pow(2, 0.4 * Math.Sin(Math.Tau * t / length * 2)), 2.2).Gain(-20)
            .Scatter(9, 93,
                (random, _) =>
                    Calls((0, random.Between(2300, 3000), random.Between(2800, 3500)), (0.13, random.Between(2600, 3300), 2500))
                    .Gain(-random.Between(20, 30)))),
        Bees = new("orchard-bees", 10, -30, 150, 3000, length => Hiss.White(length, 94, wide: true, loops: true)
            .Sweep(_ => 560, 2).Gain(-22)
            .Scatter(12, 95, (random, _) => Buzz(0.9, random.Between(190, 260))
                .Shape(t => Math.Sin(Math.PI * Math.Min(1, t / 0.9))).Gain(-random.Between(18, 28)))),
        Fall = new("waterfall-loop", 9, -27, 250, 4500,
            length => Hiss.White(length, 96, wide: true, loops: true)
                .Sweep(t => 1100 * Math.Pow(2, 0.25 * Math.Sin(Math.Tau * t / length * 3)), 0.6)
            .Add(Hiss.White(length, 97, wide: true, loops: true).LowPass(420), gain: 0.8));

    /// <summary>Short cries that slide from one height to another.</summary>
    private static Wave Calls(params (double At, double From, double To)[] cries)
    {
        // Room for the latest cry in use, which ends at 0.82 seconds; a cry lasts 0.16, so one
        // that starts after 1.04 would not fit.
        var all = new Wave(1.2);
        foreach (var (at, from, to) in cries)
        {
            // Counted afresh for each cry, so that its tone starts from zero. The function below
            // changes it, and so must be asked for its samples once each and in order.
            var turn = 0.0;
            // The result of Add is not kept, so this relies on Add mixing into the wave itself.
            // The half sine over 0.16 seconds brings a cry in from silence and back to it, without
            // a click at either end.
            all.Add(Wave.From(0.16, t =>
            {
                // Adds up the turns sample by sample, which keeps the slide true: from 620 to 900
                // the pitch is 760 halfway. Multiplying the current pitch by the time instead
                // would end the slide at 1180.
                turn += (from + (to - from) * t / 0.16) / Wave.Rate;
                return (Math.Sin(Math.Tau * turn) + 0.35 * Math.Sin(Math.Tau * turn * 2) + 0.14 * Math.Sin(Math.Tau * turn * 3))
                    * Math.Sin(Math.PI * Math.Min(1, t / 0.16));
            }), at);
        }
        return all;
    }

    /// <summary>
    /// Two saws four percent apart beat against each other: at 210 the second lies around 218.4,
    /// some eight beats a second. Their wobbles run at different speeds, so the two don't drift in
    /// step.
    /// </summary>
    private static Wave Buzz(double seconds, double pitch) => Wave.Saw(seconds, t => pitch * (1 + 0.05 * Math.Sin(t * 21)))
        .Add(Wave.Saw(seconds, t => pitch * 1.04 * (1 + 0.04 * Math.Sin(t * 17)))).LowPass(1500);

    /// <summary>
    /// The strength shapes both the tone and the noise beneath it, so it is asked twice for the
    /// same moments and should depend on the time alone.
    /// </summary>
    private static Wave Engine(double seconds, Func<double, double> strength)
    {
        var turn = 0.0;
        return Wave.From(seconds, t =>
        {
            // The motor climbs from 52 to 68 turns a second within 1.4 seconds and then holds. The
            // part at 2.5 times the pitch makes the pattern repeat only every second turn, which
            // roughens it.
            turn += (52 + 16 * Math.Min(1, t / 1.4)) / Wave.Rate;
            return (Math.Sin(Math.Tau * turn) + 0.8 * Math.Sin(Math.Tau * turn * 2.5) + 0.6 * Math.Sin(Math.Tau * turn * 4))
                * strength(t);
        }).Add(Hiss.White(seconds, 88).LowPass(600).Shape(strength), gain: 0.5);
    }

    private static Wave Ratchet(double seconds, double beats)
    {
        // This is the strike at time zero, which is why the loop starts one beat later.
        var wave = Resonator.Wood.Strike(900, 0.06, 0.5);
        // The remainder picks the height of the strike. At nine beats a second t * 50 grows by
        // about 5.56 a step, so after the opening 900 come 760, 760, 900, 900, an uneven clatter
        // rather than a plain alternation.
        for (var t = 1 / beats; t < seconds; t += 1 / beats)
            wave = wave.Add(Resonator.Wood.Strike(t * 50 % 2 < 1 ? 900 : 760, 0.06, 0.5), t, 0.8);
        return wave;
    }
}
