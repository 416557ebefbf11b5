/*
 * Makes a dog's voice from tones whose pitch moves while they sound. Both recipes add up the phase
 * sample by sample in a captured variable, then shape loudness with Curve.Hump; the effects add
 * the room.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Kit.Sound;

/// <summary>What Biscuit has to say.</summary>
public static class DogSounds
{
    public static readonly Effect
        HappyBark = new("happy-bark", 0.82, -17, new(100, 500, 300, 2400), () => Bark(1).Add(Bark(1.12), 0.34, 0.8).With(Reverb.Study, 0.2)),
        Whine = new("whine", 1.21, -20, new(300, 1100, 500, 3000), () => Whimper().With(Reverb.Study, 0.2));

    /// <summary>A throat that opens and closes: the pitch jumps up and falls, and the mouth colours it.</summary>
    private static Wave Bark(double pitch)
    {
        var turn = 0.0;
        return Wave.From(0.22, t =>
        {
            // Turn counts cycles, so its fraction gives a sawtooth. Samples must be asked for in
            // order. At pitch 1 it peaks near 565 Hz at 0.05 s and ends near 220.
            turn += pitch * (330 + 260 * Curve.Hump(t, 0.05, 0.035) - 500 * t) / Wave.Rate;
            return 2 * (turn % 1) - 1;
        })
            .Add(Hiss.White(0.22, 71), gain: 0.25)
            .Sweep(t => 700 + 900 * Curve.Hump(t, 0.07, 0.05), 1.6)
            .Shape(t => Curve.Hump(t, 0.07, 0.055));
    }

    private static Wave Whimper()
    {
        var turn = 0.0;
        return Wave.From(1, t =>
        {
            // Here turn is in radians, so its multiples give exact overtones.
            turn += Math.Tau * (880 + 240 * Curve.Hump(t, 0.2, 0.16) + 160 * Curve.Hump(t, 0.72, 0.14) + 14 * Math.Sin(50 * t)) / Wave.Rate;
            return Math.Sin(turn) + 0.3 * Math.Sin(2 * turn) + 0.12 * Math.Sin(3 * turn);
        })
            .Shape(t => Curve.Hump(t, 0.22, 0.16) + 0.7 * Curve.Hump(t, 0.72, 0.14)).Fade(0.01, 0.05);
    }
}
