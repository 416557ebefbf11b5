using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>What is heard in the dark: most of it is he.</summary>
internal static class NightSounds
{
    public static readonly Effect
        // Three bowls, and then the smallest one for a long time.
        Tins = new("night-tins", 1.9, -16, new(1300, 1900, 500, 7000), () => new Wave(2.2)
            .Scatter(15, 201, (random, _) => Resonator.Iron.Strike(random.Between(420, 1500), 0.08, 0.5, random.Next()).Gain(-random.Between(0, 10)))
            .Add(Resonator.Iron.Strike(1180, 0.1, 0.5), 1.2, 0.5).Add(Resonator.Iron.Strike(1180, 0.1, 0.4), 1.38, 0.4).Add(Resonator.Iron.Strike(1180, 0.1, 0.4), 1.5, 0.3).Cut(0, 1.9).Fade(0, 0.4)),
        // It was only air.
        CloudGoes = new("night-cloud", 1, -24, new(500, 1000, 300, 3500), () => Hiss.White(1.1, 202).Sweep(t => 500 + 1500 * t, 1).Shape(t => Math.Sin(Math.PI * Math.Min(1, t))).Cut(0, 1).Fade(0, 0.1)),
        Step = new("night-step", 0.23, -21, new(50, 260, 40, 500), () => Resonator.Wood.Strike(84, 3, 1.6).Add(Resonator.Wood.Strike(190, 1, 0.6), 0, 0.3).Cut(0, 0.25).Fade(0, 0.06)),
        // A very large cat would say it like this.
        Hum = new("night-hum", 1.2, -19, new(900, 1200, 60, 700), () => Wave.Saw(1.25, t => 118 + 26 * Math.Sin(Math.PI * t / 1.2)).LowPass(420).Shape(t => Math.Sin(Math.PI * Math.Min(1, t / 1.2)) * (0.75 + 0.25 * Math.Sin(t * 44))).Cut(0, 1.2).Fade(0, 0.1)),
        Yawn = new("night-yawn", 1.7, -20, new(1200, 1700, 80, 1800), () => Wave.Saw(1.8, t => 150 + 120 * Math.Sin(Math.PI * Math.Min(1, t / 1.1)) - 40 * t).BandPass(620, 0.7)
            .Add(Hiss.White(1.8, 203).BandPass(900, 0.8), 0, 0.25).Shape(t => Math.Pow(Math.Sin(Math.PI * Math.Min(1, t / 1.7)), 0.8)).Cut(0, 1.7).Fade(0, 0.2));
}
