using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>What is heard below the wheel.</summary>
internal static class InnSounds
{
    public static readonly Effect
        // It wants to be played so much that it begins by itself.
        Squeeze = new("accordion-sighs", 0.9, -21, new(900, 900, 200, 4000), () => Wave.Saw(0.9, _ => 349).Add(Wave.Saw(0.9, _ => 440), 0, 0.8).Add(Wave.Saw(0.9, _ => 523), 0, 0.7).LowPass(1800).Shape(t => Math.Sin(Math.PI * Math.Pow(t / 0.9, 0.7))).Fade(0.02, 0.1)),
        // Red, blue, yellow: each begins a little higher.
        Pours = new("syrup-pours", 0.5, -21, new(500, 500, 300, 6000), () => new Wave(0.5).Scatter(16, 2311, (random, _) => Drop(500 + random.Between(0, 500)).Gain(-random.Between(2, 9)))
            .Add(Hiss.White(0.5, 2312).BandPass(1700, 1).Shape(t => Math.Sin(Math.PI * t / 0.5)), 0, 0.16).Cut(0, 0.5).Fade(0.01, 0.08)),
        // Six metres of iron remember what they are for.
        WheelTurns = new("great-wheel-turns", 3.6, -19, new(3600, 3600, 60, 3000), () =>
        {
            var wheel = Wave.Saw(3.6, t => 44 + 9 * t).LowPass(320).Shape(t => Math.Min(1, t * 0.8) * Math.Min(1, (3.6 - t) * 1.2));
            for (var i = 0; i < 12; i++)
                wheel.Add(Resonator.Iron.Strike(300 + i % 3 * 40, 0.15, 0.3), 0.3 + i * 0.26, 0.5);
            return wheel.With(Reverb.Hall, 0.2).Cut(0, 3.6).Fade(0.02, 0.3);
        });

    private static Wave Drop(double hertz) => Wave.From(0.07, t => Math.Sin(Math.Tau * (hertz + 2600 * t) * t) * Math.Exp(-40 * t));
}
