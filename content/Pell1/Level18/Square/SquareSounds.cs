/*
 * Synthesises the sounds of the square, each effect holding a lambda that builds its wave. Birds
 * turns every step into a pitch and lets Call sing it; WiresBoard loads the ten results behind
 * Wings, as many as there are crested birds on its five wires. Steps has to stay above Birds,
 * because static initialisers run from top to bottom and Birds reads it at once.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>What is heard in the square: a small elephant, wings of brass, and ten birds that find their peace one by one.</summary>
internal static class SquareSounds
{
    /// <summary>In semitones above the first: whatever comes together fits.</summary>
    private static readonly int[] Steps = [0, 2, 4, 7, 9, 12, 14, 16, 19, 21];

    /// <summary>
    /// The toot climbs from 520 to 850 hertz in 0.2 seconds and sinks after 0.4; its shape reaches
    /// zero at 0.66, where the wave ends.
    /// </summary>
    public static readonly Effect
        Toot = new("small-elephant", 0.8, -18, new(600, 900, 400, 3500), () => Wave.Saw(0.66, t => 520 + 330 * Math.Min(1, t * 5) - 190 * Math.Max(0, t - 0.4) + 12 * Math.Sin(t * 170))
            .BandPass(1500, 0.7).Shape(t => Math.Min(1, t * 14) * Math.Min(1, (0.66 - t) * 7)).With(Reverb.Study, 0.2).Cut(0, 0.8).Fade(0, 0.1)),
        Munch = new("porridge-is-eaten", 0.6, -20, new(500, 600, 200, 3500), () => Hiss.White(0.3, 201).Sweep(t => 500 + 1700 * t, 2.4).Shape(t => Curve.Hump(t, 0.14, 0.07))
            .Add(Resonator.Wood.Strike(240, 0.4, 0.4), 0.2, 0.9).Add(Hiss.White(0.25, 202).Sweep(t => 900 - 1200 * t, 2.4).Shape(t => Curve.Hump(t, 0.1, 0.06)), 0.3).Cut(0, 0.6).Fade(0.01, 0.05)),
        Splash = new("small-splash", 0.7, -20, new(500, 700, 300, 8000), () => Hiss.White(0.8, 203).Sweep(t => 2300 - 1800 * Math.Min(1, t), 0.8).Shape(t => Math.Min(1, t * 30) * Math.Exp(-6 * t))
            .Add(Resonator.Wood.Strike(620, 1, 0.4), 0.12, 0.6).Cut(0, 0.7).Fade(0.005, 0.2)),
        Hum = new("giraffe-hums", 0.9, -21, new(700, 900, 90, 900), () => Wave.Saw(0.8, t => 150 + 26 * Math.Sin(Math.PI * t / 0.8)).LowPass(520).Shape(t => Curve.Hump(t, 0.4, 0.2)).Cut(0, 0.9).Fade(0.05, 0.1)),
        Wings = new("brass-wings", 0.26, -21, new(200, 300, 600, 8000), () => Resonator.Brass.Strike(1250, 0.05, 0.3)
            .Add(Resonator.Brass.Strike(1420, 0.05, 0.3), 0.06, 0.8).Add(Resonator.Brass.Strike(1330, 0.05, 0.3), 0.12, 0.6).Cut(0, 0.26).Fade(0, 0.08));

    /// <summary>One more of them is content: the tenth sings highest.</summary>
    public static Effect[] Birds { get; } = [.. Steps.Select((step, i) => new Effect($"content-bird-{i}", 0.42, -20, new(200, 450, 800, 6000), () => Call(1174.7 * Math.Pow(2, step / 12.0))))];

    /// <summary>
    /// The given pitch is where the call settles: it starts 22 percent higher, and after 0.05
    /// seconds less than 2 percent of that is left.
    /// </summary>
    private static Wave Call(double hertz)
    {
        // Since the pitch glides, the phase is summed from sample to sample, which needs the
        // samples to be asked for in order.
        var turn = 0.0;
        return Wave.From(0.4, t => Math.Sin(turn += Math.Tau * hertz * (1 + 0.22 * Math.Exp(-50 * t)) / Wave.Rate)).Shape(t => Math.Min(1, t * 60) * Math.Exp(-9 * t))
            .With(Reverb.Study, 0.2).Cut(0, 0.42).Fade(0, 0.08);
    }
}
