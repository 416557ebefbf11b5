/*
 * Builds six short sounds for touching, turning and marking cards, three for paper and three for
 * cloth. Three builders mix wooden strikes with noise, and an effect holds a function that makes
 * its wave. The cloth set uses the same builders, with lower numbers or a low-pass.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Toys.PostcardPairs;

/// <summary>Fingers, paper and cloth.</summary>
internal static class CardSounds
{
    public static readonly Effect
        FingerOnPaper = new("finger-on-paper", 0.07, -23, new(20, 60, 300, 4000), () => Tap(420, 1800)),
        CardTurns = new("card-turns", 0.16, -20, new(120, 160, 1200, 7000), () => Flick(2600, 4200)),
        Postmark = new("postmark", 0.13, -17, new(30, 160, 120, 1500), Stamp),
        FingerOnCloth = new("finger-on-cloth", 0.06, -24, new(20, 80, 150, 1500), () => Tap(210, 600)),
        VelvetTurns = new("velvet-turns", 0.16, -21, new(130, 190, 350, 2600), () => Flick(900, 1300)),
        Seal = new("wax-seal", 0.13, -18, new(30, 160, 90, 900), () => Stamp().LowPass(900));

    private static Wave Tap(double body, double skin) => Resonator.Wood.Strike(body, softness: 2.4, damping: 0.35)
        .Add(Hiss.Burst(skin, 0.03, 71), gain: 0.35);

    // A sheet bends, snaps over and lands.
    private static Wave Flick(double low, double high) => Hiss.White(0.2, 72).Sweep(t => low + (high - low) * Curve.Hump(t, 0.07, 0.05), 1.1)
        .Shape(t => 0.8 * Curve.Hump(t, 0.065, 0.03) + 0.5 * Curve.Hump(t, 0.13, 0.012)).Fade(0.003, 0.04);

    /// <summary>
    /// 330 is twice 165, so the second strike rings an octave higher. The wax seal filters this
    /// wave at 900, so changes here alter both marks.
    /// </summary>
    private static Wave Stamp() => Resonator.Wood.Strike(165, softness: 1.6, damping: 0.9)
        .Add(Resonator.Wood.Strike(330, softness: 1, damping: 0.6), gain: 0.5)
        .Add(Hiss.Burst(1400, 0.05, 73), gain: 0.4);
}
