using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>What is heard in the waggon, and from behind its wall.</summary>
internal static class WaggonSounds
{
    public static readonly Effect
        // Four bulbs, one after the other, each a little higher.
        Bulbs = new("four-bulbs", 0.9, -20, new(2200, 2200, 200, 9000), () =>
        {
            var all = Wave.From(1.1, _ => 0);
            for (var i = 0; i < 4; i++)
                all = all.Add(Resonator.Glass.Strike(880 * Math.Pow(2, new[] { 0, 4, 7, 12 }[i] / 12.0), 0.6, 0.6, 231 + i), i * 0.09);
            return all.With(Reverb.Hall, 0.16).Cut(0, 0.9).Fade(0.002, 0.2);
        }),
        // Behind the wall they clap for somebody else. It does no harm.
        Applause = new("applause-through-a-wall", 2.4, -21, new(1900, 2400, 100, 6000), () => Hiss.White(2.4, 235).BandPass(900, 0.4).Gain(-26)
            .Scatter(110, 236, (random, _) => Hiss.White(0.03, random.Next()).BandPass(random.Between(700, 1500), 1.4).Fade(0.001, 0.02).Gain(-random.Between(4, 14))).Cut(0, 2.4).Fade(0.2, 1));
}
