/*
 * Makes the sounds of a car driving off and of a bicycle bell. The car is Starter with Engine
 * added after 0.7 seconds; the starter lasts 0.1 longer, so the two overlap and no gap is heard.
 * The bell is two strikes 0.16 seconds apart.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>Grandfather's old car, and his bicycle.</summary>
internal static class CarSounds
{
    private const double Starts = 0.7, Seconds = 5.5;

    public static readonly Effect DrivesOff =
        new("car-drives-off", Seconds, -20, new(1200, 4500, 60, 900), () => Starter().Add(Engine(), Starts));

    public static readonly Effect BicycleBell = new("bicycle-bell", 0.65, -20, new(20, 600, 1200, 6000),
        () => Resonator.Brass.Strike(2100, 0.1)
        .Add(Resonator.Brass.Strike(2100, 0.1, seed: 2), 0.16, 0.8).With(Reverb.Study, 0.2));

    /// <summary>Turns over four times before the engine comes to life.</summary>
    private static Wave Starter() => Hiss.White(Starts + 0.1, 81)
        .Sweep(t => 420 + 160 * Math.Sin(Math.Tau * 6 * t), 2.5)
        .Shape(t => 0.5 * (0.55 + 0.45 * Math.Sin(Math.Tau * 6 * t))).Fade(0.05, 0.08);

    /// <summary>Puffs that come faster and faster, and die away in the distance.</summary>
    private static Wave Engine()
    {
        // Kept between samples, so these must be asked for in order of time.
        var turn = 0.0;
        return Wave.From(Seconds - Starts, t =>
        {
            // Adds up the speed instead of multiplying it by t, which keeps the puffs even while
            // it changes. Without the hump it climbs from 26 turns a second to 65 at three
            // seconds, then holds.
            turn += (26 + 13 * Math.Min(t, 3) + 20 * Curve.Hump(t, 0.15, 0.15)) / Wave.Rate;
            var puff = Math.Exp(-5 * (turn % 1));
            var beat = 1 + 0.25 * Math.Sin(Math.Tau * turn / 4);
            return beat * puff * Math.Sin(Math.Tau * 3 * (turn % 1));
        })
            .Add(Hiss.White(Seconds - Starts, 82).LowPass(500), gain: 0.12)
            .LowPass(700).HighPass(45)
            .Shape(t => Math.Exp(-t * t / 9)).Fade(0.03, 0.6);
    }
}
