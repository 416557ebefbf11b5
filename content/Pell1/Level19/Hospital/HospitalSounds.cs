using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>What is heard below an animal hospital at night.</summary>
internal static class HospitalSounds
{
    public static readonly Effect
        // A collar with a small bell on it: somebody light goes by.
        Jingle = new("hospital-jingle", 0.53, -20, new(500, 900, 1500, 9000), () => new Wave(0.9)
            .Add(Small(2350)).Add(Small(2650), 0.11, 0.8).Add(Small(2350), 0.2, 0.6).Add(Small(2980), 0.33, 0.7).Cut(0, 0.9).Fade(0, 0.3)),
        // A teddy that has been hugged by a gorilla.
        Squeak = new("hospital-squeak", 0.32, -20, new(240, 320, 700, 4000), () => Wave.Saw(0.34, t => 900 + 700 * Math.Sin(Math.PI * t / 0.34)).BandPass(1700, 1.2).Shape(t => Math.Sin(Math.PI * t / 0.34)).Cut(0, 0.34).Fade(0.01, 0.05)),
        // A lift as large as a stage: it sighs, and sinks.
        Lift = new("hospital-lift", 4.18, -21, new(3200, 4200, 60, 1600), () => new Wave(4.2)
            .Add(Wave.Saw(4.2, t => 88 - 9 * t).LowPass(520).Shape(t => Math.Min(1, t * 2) * Math.Min(1, (4.2 - t) * 1.4)))
            .Add(Hiss.White(4.2, 191).BandPass(640, 0.7).Shape(t => 0.2 * Math.Min(1, t) * Math.Min(1, (4.2 - t) * 1.4)))
            .Scatter(9, 192, (random, _) => Resonator.Iron.Strike(random.Between(240, 420), 0.2, 0.5, random.Next()).Gain(-random.Between(12, 20))).Cut(0, 4.2).Fade(0.1, 0.5)),
        LiftArrives = new("hospital-lift-arrives", 1.02, -19, new(200, 1300, 500, 3500), () => Orchestra.Strike(Instrument.Vibraphone, 76, 0.5, 0.7, ring: 1).With(Reverb.Study, 0.2).Cut(0, 1.4).Fade(0, 0.4));

    /// <summary>A tube that hums, and pipes that answer.</summary>
    public static readonly Ambience Hum = new("hospital-hum", 12, -32, 60, 3000, length => new Wave(length, loops: true)
        .Add(Wave.From(length, t => Math.Sin(Math.Tau * 100 * t) + 0.5 * Math.Sin(Math.Tau * 200 * t) + 0.24 * Math.Sin(Math.Tau * 400 * t)).Gain(-20))
        .Scatter(7, 193, (random, _) => Resonator.Iron.Strike(random.Between(300, 620), 0.9, 0.4, random.Next()).Gain(-random.Between(24, 34))));

    /// <summary>A clock that knows who eats when.</summary>
    public static readonly Ambience Clock = new("hospital-clock", 12, -33, 300, 6000, length =>
    {
        var room = new Wave(length, loops: true).Add(Hiss.White(length, 195, wide: true, loops: true).LowPass(420).Gain(-34));
        for (var second = 0; second < length; second++)
            room.Add(Resonator.Wood.Strike(second % 2 == 0 ? 1240 : 980, 0.12, 0.4, 196 + second % 2), second, 0.2);
        return room;
    });

    /// <summary>A tap that has all night.</summary>
    public static readonly Ambience Drops = new("hospital-drops", 12, -32, 300, 6000, length => new Wave(length, loops: true)
        .Add(Hiss.White(length, 197, wide: true, loops: true).LowPass(500).Gain(-34))
        .Scatter(14, 198, (random, _) => Wave.From(0.16, t => Math.Sin(Math.Tau * (900 + 3000 * t) * t) * Math.Exp(-26 * t)).With(Reverb.Hall, 0.3).Gain(-random.Between(12, 22))));

    private static Wave Small(double hertz) => Resonator.Brass.Strike(hertz, 0.32, 0.5, (int)hertz);
}
