/*
 * Builds the sounds of the house out of noise, struck resonators and saw waves, without any
 * recordings. Each effect pairs a name and its settings with a recipe that returns a finished
 * wave; the longer recipes are methods, and Patter serves both the soft steps and the fall. A
 * recipe lays its parts on one wave at given seconds, and only then cuts and fades the whole.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>What is heard in the Pension Aurora: a coffee machine, a toaster with temper, a waiter who falls softly.</summary>
internal static class PensionSounds
{
    /// <summary>Teeth of the new key, in hertz.</summary>
    private static readonly double[] Teeth = [294, 220, 392, 262];

    public static readonly Effect
        Bubbling = new("coffee-bubbles", 2.6, -20, new(1500, 2600, 150, 3000), Bubbles),
        Toast = new("toast-jumps", 0.77, -17, new(200, 800, 300, 6000), () => Resonator.Iron.Strike(520, 0.3)
            .Add(Resonator.Brass.Strike(1300, 0.3, 0.4), 0.05, 0.6).With(Reverb.Study, 0.15).Cut(0, 0.8).Fade(0, 0.3)),
        Bite = new("toast-bite", 0.4, -18, new(300, 3000, 300, 7000), () => new Wave(0.4)
            .Scatter(50, 177,
                (random, _) => Hiss.Burst(random.Between(900, 3600), random.Between(0.006, 0.02), random.Next(), 1.4)
                    .Gain(-random.Between(2, 14)))
            .Cut(0, 0.4).Fade(0.005, 0.08)),
        Snip = new("shears-snip", 0.5, -19, new(200, 500, 900, 9000), () => Resonator.Iron.Strike(2100, 0.08, 0.4)
            .Add(Resonator.Iron.Strike(2600, 0.1, 0.5), 0.14, 1).Cut(0, 0.5).Fade(0, 0.1)),
        Steps = new("soft-steps", 1.32, -22, new(1200, 1500, 80, 1200), () => Patter(9, 0.15)),
        Tumble = new("soft-fall", 1.44, -17, new(1200, 2100, 60, 2500), () => Patter(5, 0.11)
            .Add(Hiss.White(1, 171).Sweep(t => 700 * Math.Exp(-5 * t) + 140, 0.9).Shape(t => Math.Exp(-6 * t)), 0.6, 2)
            .Add(Resonator.Wood.Strike(170, 0.6), 0.62, 0.6).Cut(0, 2.1).Fade(0, 0.5)),
        Cutting = new("key-is-cut", 3.54, -19, new(3000, 3600, 150, 5000), Hum);

    /// <summary>
    /// Taps of glass over a wavering hiss. The pitch climbs by 37 hertz and wraps at 260: tap 7
    /// rings at 599, tap 8 at 376. The gaps run 0.11, 0.11, 0.05 seconds, so the taps don't tick
    /// like a clock, and the last starts at 2.37, before the cut at 2.6.
    /// </summary>
    private static Wave Bubbles()
    {
        var coffee = Hiss.White(2.6, 172).Sweep(t => 420 + 90 * Math.Sin(t * 21), 1.4).Shape(t => 0.3 * Math.Min(1, t * 3));
        for (var i = 0; i < 26; i++)
            coffee.Add(Resonator.Glass.Strike(340 + i * 37 % 260, 0.08, 0.2), 0.1 + i * 0.09 + i % 3 * 0.02, 0.5);
        return coffee.With(Reverb.Study, 0.1).Cut(0, 2.6).Fade(0.05, 0.4);
    }

    /// <summary>
    /// Each step is a little louder than the one before, from 0.6 up to just under 1. The length
    /// follows from the arguments: 5 steps 0.11 apart give 0.7 seconds, and the fall adds its thud
    /// at 0.6, after the last step at 0.44.
    /// </summary>
    private static Wave Patter(int steps, double apart)
    {
        var feet = new Wave(0.1);
        for (var i = 0; i < steps; i++)
            feet.Add(Hiss.White(0.12, 173 + i).LowPass(700).Shape(t => Math.Exp(-t * 40)), i * apart, 0.6 + 0.4 * i / steps);
        return feet.Cut(0, steps * apart + 0.15).Fade(0, 0.05);
    }

    /// <summary>A note for each tooth, as high as it is.</summary>
    private static Wave Hum()
    {
        // A tooth takes 0.85 seconds, so the fourth starts at 2.55 and its note ends at 3.3,
        // within the cut at 3.6. A fifth would run past it.
        var machine = new Wave(0.1);
        for (var i = 0; i < Teeth.Length; i++)
        {
            // The copy gives each lambda a pitch of its own; i is shared by the whole loop and
            // goes on changing. The notes rise and fall like the digits 3152 on KeyMachineAtWork.
            var hertz = Teeth[i];
            machine.Add(Wave.Saw(0.75, _ => hertz).LowPass(1800).Shape(t => Curve.Hump(t, 0.36, 0.3)), i * 0.85, 0.7)
                .Add(Hiss.White(0.6, 190 + i).Sweep(_ => 3200, 1.2).Shape(t => 0.3 * Curve.Hump(t, 0.3, 0.2)),
                    i * 0.85 + 0.05, 0.5);
        }
        return machine.With(Reverb.Study, 0.12).Cut(0, 3.6).Fade(0.02, 0.2);
    }
}
