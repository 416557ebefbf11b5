using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>What is heard between the towers: threads of light that hum, a kettle, a bell for thirty hungry men.</summary>
internal static class GateSounds
{
    public static readonly Effect
        // One clear a, as everybody here knows it.
        Bell = new("soup-bell", 2.58, -17, new(400, 2600, 600, 3200), () => new Wave(3.4).Add(Toll()).Add(Toll(), 0.68, 0.8).Add(Toll(), 1.36, 0.6).With(Reverb.Hall, 0.3).Cut(0, 3.2).Fade(0, 0.8)),
        // Light that finds a bowl, a loaf, a tap.
        Ping = new("beam-finds-something", 0.46, -21, new(120, 700, 900, 6000), () => Resonator.Glass.Strike(1760, 0.4, 0.6, 221).Add(Resonator.Glass.Strike(2640, 0.3, 0.4, 222), 0.05, 0.5).Cut(0, 0.6).Fade(0, 0.2)),
        // It has waited for this.
        Slurp = new("guard-slurps", 1.2, -20, new(900, 1000, 300, 4000), () => Hiss.White(1.2, 223).BandPass(1200, 1.4).Shape(t => Math.Pow(Math.Max(0, Math.Sin(Math.Tau * 17 * t)), 0.6) * Math.Min(1, t * 3) * Math.Min(1, (1.2 - t) * 6))
            .Add(Wave.Saw(1.2, t => 240 + 420 * t).BandPass(900, 1).Shape(t => 0.4 * Math.Min(1, t * 3) * Math.Min(1, (1.2 - t) * 6))).Cut(0, 1.2).Fade(0.02, 0.1)),
        // A whistle that has not made up its mind.
        Kettle = new("kettle-begins-to-sing", 2, -22, new(1900, 1200, 500, 6000), () => Hiss.White(2, 224).BandPass(2400, 0.8).Shape(t => 0.5 * Math.Min(1, t) * Math.Min(1, (2 - t) * 3))
            .Add(Wave.From(2, t => Math.Sin(Math.Tau * (900 * t + 160 * t * t)) * Math.Min(1, t * 0.7) * Math.Min(1, (2 - t) * 3)), 0, 0.5).Cut(0, 2).Fade(0.05, 0.2)),
        // A van that smells of peas and takes corners seriously.
        Van = new("soup-van-races-in", 4.16, -18, new(4200, 3000, 60, 2600), Race);

    private static Wave Toll() => Resonator.Brass.Strike(880, 1.5, 0.5, 225).Add(Resonator.Brass.Strike(1760, 0.8, 0.3, 226), 0, 0.4);

    private static Wave Race() => new Wave(4.5)
        .Add(Wave.Saw(3.4, t => 70 + 60 * Math.Min(1, t / 1.6) + 8 * Math.Sin(t * 9)).LowPass(900).Shape(t => Math.Min(1, t / 1.8) * Math.Min(1, (3.4 - t) * 3)))
        .Add(Wave.Saw(1.1, t => 820 - 190 * t + 40 * Math.Sin(t * 60)).BandPass(1500, 1.2).Shape(t => 0.7 * Math.Min(1, t * 9) * Math.Min(1, (1.1 - t) * 5)), 2.3)
        .Add(Resonator.Iron.Strike(300, 0.3, 0.6, 227), 3.5, 0.7).Add(Resonator.Iron.Strike(420, 0.3, 0.5, 228), 3.7, 0.5).Cut(0, 4.4).Fade(0.05, 0.3);

    /// <summary>Five threads of red, each with a note that one feels in the teeth.</summary>
    public static readonly Ambience Beams = new("five-beams-hum", 12, -33, 80, 3000, length => new Wave(length, loops: true)
        .Add(Wave.From(length, t => Math.Sin(Math.Tau * 110 * t) + 0.6 * Math.Sin(Math.Tau * 220 * t) * (1 + 0.3 * Math.Sin(Math.Tau * t / length * 5)) + 0.2 * Math.Sin(Math.Tau * 660 * t)).Gain(-20))
        .Add(Hiss.White(length, 229, wide: true, loops: true).LowPass(600).Gain(-36)));

    /// <summary>Thirty spoons.</summary>
    public static readonly Ambience Spoons = new("thirty-spoons", 12, -31, 300, 7000, length => new Wave(length, loops: true)
        .Add(Hiss.White(length, 230, wide: true, loops: true).LowPass(500).Gain(-34))
        .Scatter(40, 231, (random, _) => Resonator.Glass.Strike(random.Between(1300, 2900), 0.12, 0.5, random.Next()).Gain(-random.Between(12, 26))));
}
