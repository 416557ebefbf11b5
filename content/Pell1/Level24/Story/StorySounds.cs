using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level24;

internal static class StorySounds
{
    public static readonly Effect
        // A collar opens: small, dry, and the best news in seven years.
        Click = new("collar-opens", 0.34, -18, new(60, 400, 800, 7000), () => new Wave(0.4).Add(Resonator.Iron.Strike(1650, 0.05, 0.12), 0.01).Add(Resonator.Iron.Strike(2480, 0.05, 0.1), 0.07, 0.7).With(Reverb.Study, 0.2).Cut(0, 0.4).Fade(0, 0.1)),
        // Rollers on a steel rope, and wind.
        Cable = new("cabin-on-its-cable", 5.98, -22, new(5600, 6000, 80, 5000), () => Hiss.White(6, 2411).Sweep(t => 340 + 180 * Math.Sin(t * 1.3), 1.2).Shape(t => 0.5 * Math.Min(1, t * 0.6) * Math.Min(1, (6 - t) * 1.4))
            .Add(Hiss.White(6, 2412).BandPass(900, 2).Shape(t => Math.Min(1, t * 0.3) * Math.Min(1, (6 - t) * 1.4) * Math.Pow(0.5 + 0.5 * Math.Sin(t * 21), 3))).Cut(0, 6).Fade(0.05, 0.3));
}
