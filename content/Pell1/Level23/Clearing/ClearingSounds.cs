/*
 * Synthesises the clearing's one-shot effects and its looping background air out of noise, saw
 * waves, sines and struck wood. Small private builders each return one short wave; the effects
 * layer several of them at set offsets and levels, then cut and fade the sum. The argument of a
 * builder moves its pitch, so one recipe serves several layers.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>Fire, crickets, a brook, and a hen who doesn't mind.</summary>
internal static class ClearingSounds
{
    public static readonly Effect
        IntoTheSoup = new("into-the-soup", 0.62, -18, new(700, 900, 80, 4500), () => Bubble(210).Add(Hiss.White(0.4, 2301).Sweep(t => 1600 - 1100 * Math.Min(1, t * 2), 0.8).Shape(t => Math.Min(1, t * 40) * Math.Exp(-10 * t)), 0.01, 0.5)
            .Add(Bubble(300), 0.26, 0.6).Add(Bubble(390), 0.42, 0.4).Cut(0, 0.7).Fade(0, 0.1)),
        Cluck = new("hen-minds-her-own", 0.57, -20, new(700, 700, 300, 5000), () => Gock(0).Add(Gock(1), 0.17, 0.8).Add(Gock(3), 0.36, 1).Cut(0, 0.62).Fade(0.01, 0.06)),
        RopeTurns = new("rope-turns", 1.65, -19, new(1900, 1900, 80, 5000), () => Turn(0).Add(Turn(1), 0.42, 0.9).Add(Turn(2), 0.84, 1).Add(Turn(3), 1.26, 0.9).Cut(0, 1.9).Fade(0.01, 0.15));

    public static readonly Ambience Air = new("clearing-air", 16, -31, 70, 8000, length => Hiss.White(length, 2302, wide: true, loops: true).LowPass(420).Gain(-11)
        .Scatter(70, 2303, (random, _) => Resonator.Wood.Strike(random.Between(700, 2400), 0.1, 0.5, random.Next()).Gain(-random.Between(18, 34)))      // the fire
        .Scatter(26, 2304, (random, _) => Cricket(random.Between(3900, 4500)).Gain(-random.Between(24, 36)))
        .Scatter(20, 2305, (random, _) => Bubble(random.Between(220, 520)).Gain(-random.Between(22, 34))));

    /// <summary>
    /// The pitch climbs because the frequency grows inside the phase: what is heard is hertz * (1 +
    /// 8t), so Bubble(210) goes from 210 to 546 Hz in 0.2 s. The half sine brings both ends to
    /// zero, which avoids a click.
    /// </summary>
    private static Wave Bubble(double hertz) => Wave.From(0.2, t => Math.Sin(Math.Tau * (hertz + hertz * 4 * t) * t) * Math.Sin(Math.PI * t / 0.2));

    private static Wave Gock(int i) => Wave.Saw(0.15 + i * 0.02, t => 420 + i * 60 - 700 * t).BandPass(1150, 1.3).Shape(t => Math.Sin(Math.PI * Math.Min(1, t / (0.15 + i * 0.02)))).Fade(0.01, 0.03);

    private static Wave Turn(int i) => Wave.Saw(0.4, t => 120 + i * 14 + 60 * Math.Sin(t * 16)).BandPass(560, 1.6).Shape(t => Math.Sin(Math.PI * t / 0.4)).Add(Resonator.Wood.Strike(260 + i * 20, 0.5, 0.5), 0.1, 0.7).Fade(0.01, 0.05);

    /// <summary>
    /// Max drops the negative half of the 17 Hz sine, leaving silence between chirps, and the cube
    /// makes each chirp narrower.
    /// </summary>
    private static Wave Cricket(double hertz) => Wave.From(0.5, t => Math.Sin(Math.Tau * hertz * t) * Math.Pow(Math.Max(0, Math.Sin(Math.Tau * 17 * t)), 3) * Math.Sin(Math.PI * t / 0.5));
}
