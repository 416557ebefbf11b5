/*
 * Makes the five sounds of the quilt toy out of synthetic noise, struck wood and harp notes. Each
 * effect pairs its settings with a function that builds the wave; the three of moving cloth share
 * Rustle.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Toys.LighthouseQuilt;

/// <summary>Cloth and thread.</summary>
internal static class QuiltSounds
{
    public static readonly Effect
        Taken = new("cloth-taken", 0.11, -22, new(110, 160, 300, 4000), () => Rustle(0.15, 0.045, 0.025, 900, 1900, 91)),
        SewnOn = new("sewn-on", 0.33, -20, new(360, 400, 300, 6000), Stitches),
        Falls = new("cloth-falls", 0.22, -21, new(190, 260, 150, 2500), () => Rustle(0.25, 0.1, 0.05, 700, 450, 92)),
        Shaken = new("blanket-shaken", 0.37, -19, new(400, 420, 200, 3000), () =>
            Rustle(0.45, 0.08, 0.05, 600, 1100, 93).Add(Rustle(0.3, 0.08, 0.05, 800, 500, 94), 0.17, 0.9)),
        Finished = new("quilt-finished", 2.2, -18, new(700, 2300, 200, 3000), Chord);

    /// <summary>
    /// The pitch of the noise glides evenly from the first to the second: from 900 to 1900 in 0.15
    /// seconds, it is at 1400 halfway.
    /// </summary>
    private static Wave Rustle(double seconds, double middle, double width, double from, double to, int seed) => Hiss.White(seconds, seed)
        .Sweep(t => from + (to - from) * t / seconds, 0.8).Shape(t => Curve.Hump(t, middle, width)).Fade(0.003, 0.02);

    // The needle goes through, the thread follows: six times.
    private static Wave Stitches()
    {
        var wave = new Wave(0.4);
        // The last stitch starts at 0.03 + 5 * 0.052 = 0.29 seconds, which leaves it 0.11 of the
        // wave's 0.4 to die away.
        for (var i = 0; i < 6; i++)
            wave.Add(Resonator.Wood.Strike(620 + 46 * i, softness: 1, damping: 0.22).Add(Hiss.Burst(2600, 0.028, 95 + i), gain: 0.5), 0.03 + i * 0.052, 0.7 + 0.05 * i);
        return wave;
    }

    private static Wave Chord()
    {
        var wave = new Wave(2.2);
        foreach (var (i, pitch) in new[] { 50, 57, 62, 66, 69, 74 }.Index())
            wave.Add(Orchestra.Strike(Instrument.Harp, pitch, 1.2, 0.6, ring: 1), i * 0.05, 0.8);
        // Cut before the fade, so that the fade ends where the sound does, whatever tail the
        // reverb has added.
        return wave.With(Reverb.Study, 0.25).Cut(0, 2.2).Fade(0, 0.4);
    }
}
