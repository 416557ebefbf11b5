using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>What is heard about the villa: above all a goose.</summary>
internal static class VillaSounds
{
    public static readonly Effect
        Honk = new("goose-honks", 0.88, -17, new(160, 600, 300, 3500), () => Call(1)
            .Add(Call(0.94), 0.34, 0.8).With(Reverb.Study, 0.15)),
        Content = new("goose-content", 1, -21, new(260, 700, 200, 2600), () => Murmur(0.8).Add(Murmur(0.72), 0.2, 0.8)
            .Add(Murmur(0.76), 0.44, 0.9).With(Reverb.Study, 0.12)),
        Alarm = new("goose-alarm", 3.9, -16, new(1500, 3600, 300, 3500), Alarmed),
        Hiss = new("goose-hisses", 0.9, -20, new(450, 900, 1500, 9000), () => Kit.Sound.Effects.Hiss.White(1, 91)
            .Sweep(_ => 3600, 0.9).Shape(t => Curve.Hump(t, 0.4, 0.34)).Cut(0, 0.9).Fade(0.04, 0.1)),
        Water = new("pond-turns", 0.56, -22, new(300, 560, 250, 4000), () => Kit.Sound.Effects.Hiss.White(0.6, 92)
            .Sweep(t => 600 + 900 * t, 1.1).Shape(t => Curve.Hump(t, 0.22, 0.16)).Cut(0, 0.56).Fade(0.01, 0.1)),
        Leaves = new("leaves-rustle", 0.7, -21, new(300, 700, 1200, 9000), () => Kit.Sound.Effects.Hiss.White(0.8, 93)
            .Sweep(t => 3000 + 900 * Math.Sin(t * 40), 0.7).Shape(t => Curve.Hump(t, 0.28, 0.2) * (0.6 + 0.4 * Math.Sin(t * 70)))
            .Cut(0, 0.7).Fade(0.02, 0.1)),
        Sawing = new("saw-in-wood", 1.5, -19, new(900, 1500, 300, 5000), () => Kit.Sound.Effects.Hiss.White(1.6, 94)
            .Sweep(t => 900 + 700 * Math.Abs(Math.Sin(t * 9)), 1.2).Shape(t => 0.25 + Math.Abs(Math.Sin(t * 9)))
            .Cut(0, 1.5).Fade(0.03, 0.1)),
        Branch = new("branch-falls", 0.86, -16, new(40, 900, 100, 4000), () => Resonator.Wood.Strike(210, 0.6)
            .Add(Kit.Sound.Effects.Hiss.White(0.8, 95).Sweep(t => 2600 - 1500 * t, 0.8)
                .Shape(t => Curve.Hump(t, 0.16, 0.14) + 0.2 * Math.Exp(-4 * t)),
                0.1, 0.7)
            .Cut(0, 0.95).Fade(0, 0.2)),
        Current = new("light-runs", 1.4, -19, new(800, 1500, 100, 6000), () => Wave.Saw(1.5, t => 110 + 40 * t).LowPass(1400)
            .Shape(t => Math.Min(1, t * 2)).Add(Resonator.Glass.Strike(1320, 0.4), 0.2, 0.5)
            .Add(Resonator.Glass.Strike(1760, 0.4), 0.6, 0.5).Cut(0, 1.4).Fade(0.05, 0.3)),
        Shutter = new("shutter-runs", 1.3, -20, new(700, 1500, 100, 5000), Slats);

    /// <summary>A small iron wheel in the wind, and the lamps that live from it.</summary>
    public static readonly Ambience WindWheel =
        new("wind-wheel-loop", 6, -31, 100, 5000, length => Kit.Sound.Effects.Hiss.White(length, 96, wide: true, loops: true)
        .Sweep(t => 500 * Math.Pow(2, 0.3 * Math.Sin(Math.Tau * t / length * 6)), 2).Gain(-12)
        .Scatter(12, 97,
            (random, _) => Resonator.Iron.Strike(random.Between(620, 700), 0.3, 0.5, random.Next())
                .Gain(-random.Between(24, 32))));

    /// <summary>Through a narrow throat, and through the nose.</summary>
    private static Wave Call(double pitch)
    {
        var turn = 0.0;
        return Wave.From(0.3, t =>
        {
            turn += pitch * (420 + 130 * Curve.Hump(t, 0.09, 0.06) - 160 * t) / Wave.Rate;
            return 2 * (turn % 1) - 1 + 0.5 * Math.Sign(Math.Sin(Math.Tau * turn * 0.5));
        })
            .Sweep(t => 950 + 600 * Curve.Hump(t, 0.12, 0.08), 1.3)
            .Shape(t => Curve.Hump(t, 0.13, 0.1));
    }

    private static Wave Murmur(double pitch)
    {
        var turn = 0.0;
        return Wave.From(0.26, t =>
        {
            turn += pitch * (250 + 60 * Curve.Hump(t, 0.1, 0.07)) / Wave.Rate;
            return 2 * (turn % 1) - 1;
        })
            .LowPass(900).Shape(t => Curve.Hump(t, 0.12, 0.08) * (0.75 + 0.25 * Math.Sin(t * 160)));
    }

    private static Wave Alarmed()
    {
        var alarm = new Wave(3.8);
        for (var i = 0; i < 10; i++)
            alarm = alarm.Add(Call(i % 2 == 0 ? 1.06 : 0.97), i * 0.36, 0.9);
        return alarm.With(Reverb.Hall, 0.12).Cut(0, 3.9).Fade(0, 0.3);
    }

    private static Wave Slats()
    {
        var run = Resonator.Wood.Strike(300, 0.3);
        for (var t = 0.06; t < 1.2; t += 0.07)
            run = run.Add(Resonator.Wood.Strike(280 + 120 * t, 0.3), t, 0.7);
        return run.Cut(0, 1.3).Fade(0, 0.1);
    }
}
