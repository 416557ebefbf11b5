using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>What is heard in the animal house.</summary>
internal static class WinterSounds
{
    public static readonly Effect
        // Click. Click. Click. And eight more.
        Clicks = new("eleven-collars-open", 3.4, -17, new(3400, 3400, 60, 8000), () =>
        {
            var clicks = new Wave(3.6);
            for (var i = 0; i < 11; i++)
                clicks.Add(Resonator.Brass.Strike(i < 3 ? 520 + i * 130 : 1040 + i % 2 * 80, 0.12, 0.4), i < 3 ? 0.1 + i * 0.6 : 2 + (i - 3) * 0.12);
            return clicks.With(Reverb.Hall, 0.2).Cut(0, 3.4).Fade(0, 0.2);
        }),
        GateRolls = new("round-gate-rolls", 2.4, -18, new(2400, 2400, 60, 8000), () => Hiss.White(2.4, 2411).Sweep(t => 240 + 60 * Math.Sin(t * 9), 1.2).Shape(t => Math.Min(1, t * 4) * Math.Min(1, (2.4 - t) * 2))
            .Add(Resonator.Iron.Strike(180, 0.4, 0.6), 2, 0.8).With(Reverb.Hall, 0.2).Cut(0, 2.4).Fade(0.02, 0.1)),
        // Out of a jug, until it tastes of home.
        Pours = new("sea-into-a-tub", 2.2, -19, new(2200, 2200, 60, 8000), () => Hiss.White(2.2, 2412).BandPass(900, 0.7).Shape(t => Math.Min(1, t * 5) * Math.Min(1, (2.2 - t) * 1.6) * (0.7 + 0.3 * Math.Sin(t * 41)))
            .Add(Resonator.Glass.Strike(620, 0.1, 0.2), 0.3, 0.4).Add(Resonator.Glass.Strike(540, 0.1, 0.2), 1.1, 0.4).With(Reverb.Study, 0.15).Cut(0, 2.2).Fade(0.02, 0.2));
}
