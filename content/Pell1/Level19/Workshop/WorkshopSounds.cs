using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>Leather, small bells, and a machine with an appetite.</summary>
internal static class WorkshopSounds
{
    public static readonly Effect
        Chain = new("cage-chain", 1.5, -20, new(1500, 1500, 500, 9000), () => new Wave(1.5).Scatter(26, 191, (random, _) => Resonator.Brass.Strike(random.Between(1400, 2600), 0.06, 0.2, random.Next()).Gain(-random.Between(4, 14))).Cut(0, 1.5).Fade(0, 0.1)),
        Signal = new("red-eye-turns-green", 1.4, -20, new(1400, 1400, 300, 5000), () => new Wave(0.1).Add(Orchestra.Strike(Instrument.Kalimba, 71, 0.1, 0.6, ring: 0.2), 0.6).Add(Orchestra.Strike(Instrument.Kalimba, 78, 0.3, 0.7, ring: 0.4), 0.8).Cut(0, 1.4).Fade(0, 0.1)),
        Drilling = new("hand-drill", 1.8, -20, new(1800, 1800, 90, 5000), () => Hiss.White(1.8, 192).BandPass(1700, 0.9).Shape(t => 0.4 + 0.6 * Math.Pow(Math.Sin(Math.PI * t * 5), 2)).Add(Wave.Saw(1.8, t => 96 + 24 * Math.Sin(t * 31)).LowPass(900), 0, 0.5).Fade(0.1, 0.1)),
        Squeak = new("rubber-bone", 0.5, -18, new(500, 500, 500, 3500), () => Wave.From(0.5, t => Math.Sin(Math.Tau * (900 + 500 * Math.Sin(t * 12)) * t) * Math.Sin(Math.PI * t / 0.5)).Fade(0.01, 0.05)),
        // An old motor takes a breath, and a hundred collars begin to ride.
        RailStarts = new("rail-starts", 3.4, -20, new(3400, 3400, 60, 5000), () => Wave.Saw(3.4, t => 40 + 44 * Math.Min(1, t)).LowPass(620).Add(Hiss.White(3.4, 193).BandPass(900, 0.7), 0, 0.14)
            .Scatter(60, 194, (random, _) => Resonator.Brass.Strike(random.Between(1800, 3600), 0.05, 0.3, random.Next()).Gain(-random.Between(8, 18))).Cut(0, 3.4).Fade(0.3, 0.4)),
        // The rail bends.
        Heavy = new("heavy-collar", 2.36, -18, new(2600, 2600, 60, 2500), () => Resonator.Gong.Strike(92, 2, 0.9).Add(Resonator.Wood.Strike(150, 1.4, 1.2), 0, 1.4)
            .Add(Wave.Saw(1.6, t => 150 - 30 * Math.Sin(t * 2) + 12 * Math.Sin(t * 60)).BandPass(420, 2).Shape(t => Math.Sin(Math.PI * t / 1.6)), 0.4, 0.5).Add(Resonator.Gong.Strike(88, 2, 0.7), 1.5, 0.5).Cut(0, 2.6).Fade(0, 0.3)),
        RailStops = new("rail-stops", 1.53, -21, new(1600, 1600, 50, 3500), () => Wave.Saw(1.5, t => 84 - 46 * t).LowPass(520).Shape(t => 1 - t / 1.6).Add(Resonator.Iron.Strike(240, 0.6, 0.4), 1.1, 0.5).Cut(0, 1.6).Fade(0.1, 0.2)),
        Munch = new("machine-munches", 1.18, -19, new(1300, 1300, 100, 3500), () => new Wave(0.1).Add(Bite(230), 0.1).Add(Bite(200), 0.44).Add(Bite(240), 0.78).Add(Resonator.Brass.Strike(1300, 0.1, 0.4), 1.02, 0.4).Cut(0, 1.3).Fade(0, 0.1)),
        Hot = new("solder-hisses", 1.6, -21, new(1600, 1600, 900, 14000), () => Hiss.White(1.6, 195).HighPass(2200).Shape(t => Math.Min(1, t * 30) * Math.Exp(-2 * t)).Fade(0, 0.2)),
        Pours = new("tin-pours", 2.26, -20, new(2400, 2400, 300, 9000), () => Hiss.White(2.4, 196).Sweep(t => 900 + 700 * t, 0.8).Shape(t => Math.Sin(Math.PI * Math.Min(1, t / 1.3)) + 0.5 * Math.Exp(-9 * Math.Abs(t - 1.6))).Fade(0.1, 0.3)),
        Punched = new("number-punched", 0.78, -17, new(900, 900, 300, 4500), () => Resonator.Iron.Strike(760, 0.1, 0.3).Add(Resonator.Iron.Strike(800, 0.1, 0.4), 0.42).Cut(0, 0.9).Fade(0, 0.2)),
        Sews = new("machine-sews", 2.82, -19, new(3000, 3000, 80, 4500), () => Stitching().Cut(0, 3).Fade(0.05, 0.2)),
        // Steel on felt: the round door goes up.
        DoorRises = new("round-door-rises", 1.6, -19, new(1600, 1600, 50, 2500), () => Hiss.White(1.6, 197).LowPass(700).Shape(t => Math.Sin(Math.PI * t / 1.6)).Add(Wave.Saw(1.6, t => 70 + 20 * t).LowPass(300), 0, 0.6).Fade(0.1, 0.2));

    /// <summary>Eight small collars pass, each a note higher. Nobody plays the ninth.</summary>
    public static readonly Effect[] Eight = [.. new[] { 67, 69, 71, 72, 74, 76, 78, 79 }.Select((pitch, i) => Note($"small-collar-{i}", pitch, 1))];

    public static readonly Effect
        Thin = Note("thin-collar", 91, 1.2), Last = Note("guests-collar", 62, 1.1);

    /// <summary>Straps that creak on their hooks, and now and then a bell that dreams.</summary>
    public static readonly Ambience Air = new("collar-workshop-air", 12, -32, 60, 6000, length => Hiss.White(length, 199, wide: true, loops: true).LowPass(240).Gain(-12)
        .Scatter(12, 200, (random, _) => Resonator.Brass.Strike(random.Between(1900, 3100), 0.3, 0.7, random.Next()).Gain(-random.Between(22, 32)))
        .Scatter(7, 201, (random, _) => Wave.Saw(0.5, t => 170 + 30 * Math.Sin(t * 40)).BandPass(600, 2).Shape(t => Math.Sin(Math.PI * t / 0.5)).Gain(-random.Between(24, 32))));

    private static Effect Note(string name, int pitch, double seconds) => new(name, seconds, -18, new(1000, 2000, 200, 6000), () =>
        Orchestra.Strike(Instrument.Celesta, pitch, 0.5, 0.7, ring: seconds).Add(Resonator.Brass.Strike(2600, 0.06, 0.3, pitch), 0, 0.14).Cut(0, seconds).Fade(0, 0.06));

    private static Wave Bite(double hertz) => Resonator.Wood.Strike(hertz, 1.4, 1.2).Add(Hiss.White(0.16, (int)hertz).BandPass(800, 0.8).Shape(t => Math.Exp(-20 * t)), 0, 0.6);

    private static Wave Stitching()
    {
        var wave = new Wave(3.1);
        for (var (at, i) = (0.05, 0); at < 2.8; at += 0.2 - 0.1 * Math.Sin(Math.PI * at / 2.8), i++)
            wave.Add(Resonator.Wood.Strike(i % 2 == 0 ? 310 : 250, 0.4, 0.5), at, 0.9).Add(Resonator.Brass.Strike(1700, 0.08, 0.1), at, 0.25);
        return wave;
    }
}
