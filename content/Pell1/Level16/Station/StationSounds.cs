using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>What is heard at the end of the world: wind, a halyard, a boiler, and spoons.</summary>
internal static class StationSounds
{
    public static readonly Effect
        Spoons = new("station-spoons", 0.81, -19, new(400, 900, 900, 8000), () => Resonator.Glass.Strike(2300, 0.05, 0.4)
            .Add(Resonator.Glass.Strike(2750, 0.05, 0.4), 0.14, 0.8).Add(Resonator.Brass.Strike(2050, 0.1, 0.4), 0.3, 0.9).Add(Resonator.Glass.Strike(2500, 0.05, 0.5), 0.46, 0.7).Cut(0, 1).Fade(0, 0.3)),
        IceBreaks = new("ice-breaks", 0.65, -16, new(200, 900, 500, 9000), () => Resonator.Glass.Strike(760, 0.05, 0.5)
            .Add(Hiss.White(0.5, 161).HighPass(1800).Shape(t => Math.Exp(-14 * t)), 0, 0.7)
            .Scatter(16, 162, (random, _) => Resonator.Glass.Strike(random.Between(1300, 3600), 0.05, 0.25, random.Next()).Gain(-random.Between(6, 16))).Cut(0, 1).Fade(0, 0.3)),
        WoodHisses = new("wet-wood-hisses", 1.69, -19, new(900, 1700, 900, 9000), () => Hiss.White(1.8, 163)
            .Sweep(t => 2600 + 1500 * Math.Exp(-2 * t), 0.7).Shape(t => Math.Min(1, t * 6) * Math.Exp(-1.4 * t)).Add(Resonator.Wood.Strike(170, 0.8), 0, 1.4).Cut(0, 1.7).Fade(0, 0.5)),
        Scrape = new("ice-scraper", 0.84, -19, new(700, 900, 900, 9000), () => Hiss.White(0.9, 164)
            .Sweep(t => 2100 + 900 * Math.Sin(t * 14), 1.2).Shape(t => Math.Pow(Math.Sin(Math.PI * Math.Min(1, t / 0.42 % 1)), 0.6)).Cut(0, 0.84).Fade(0.02, 0.05)),
        ShipHorn = new("ship-horn", 3.1, -17, new(1600, 3000, 60, 900), () => Wave.Saw(3, _ => 87).Add(Wave.Saw(3, _ => 110.4), 0, 0.8)
            .LowPass(520).Shape(t => Math.Min(1, t * 4) * Math.Min(1, (3 - t) * 1.6)).With(Reverb.Hall, 0.3).Cut(0, 3.1).Fade(0, 0.4)),
        Pedals = new("pedals", 1.8, -19, new(1800, 1800, 200, 5000), () => Ticks().Cut(0, 1.8).Fade(0.02, 0.2));

    /// <summary>Wind over ice, and a line that knocks at a flagpole.</summary>
    public static readonly Ambience IceWind = new("ice-wind", 14, -31, 200, 4000, length => Hiss.White(length, 165, wide: true, loops: true)
        .Sweep(t => 520 + 240 * Math.Sin(Math.Tau * t / length * 2), 1.1).Gain(-20)
        .Scatter(9, 166, (random, _) => Resonator.Brass.Strike(random.Between(1150, 1260), 0.2, 0.5, random.Next()).Gain(-random.Between(22, 30))));

    /// <summary>A boiler that thinks.</summary>
    public static readonly Ambience Boiler = new("boiler-hum", 12, -30, 50, 1500, length => Hiss.White(length, 167, wide: true, loops: true)
        .LowPass(210).Gain(-6)
        .Scatter(7, 168, (random, _) => Resonator.Iron.Strike(random.Between(120, 210), 1, 0.5, random.Next()).Gain(-random.Between(12, 20)))
        .Scatter(14, 169, (random, _) => Hiss.White(0.2, random.Next()).BandPass(random.Between(700, 1600), 1).Shape(t => Math.Exp(-30 * t)).Gain(-random.Between(14, 24))));

    private static Wave Ticks()
    {
        var ticks = new Wave(2);
        for (var at = 0.0; at < 1.8; at += 0.16 - 0.05 * at)
            ticks.Add(Resonator.Brass.Strike(1700 + at * 500, 0.05, 0.2), at, 0.8);
        return ticks.Add(Hiss.White(1.9, 170).Sweep(t => 300 + 300 * t, 1.4), 0, 0.35);
    }
}
