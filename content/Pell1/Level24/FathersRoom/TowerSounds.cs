using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>A man who hums, a cord with four notes in it, and as little else as possible.</summary>
internal static class TowerSounds
{
    /// <summary>The tune of the house: a, d, e, f.</summary>
    private static readonly int[] Tune = [69, 74, 76, 77];

    public static readonly Effect
        Curtain = new("half-a-curtain-opens", 1.2, -23, new(1200, 1200, 400, 6000), () => Hiss.White(1.2, 2401).BandPass(1500, 0.7).Shape(t => Math.Sin(Math.PI * t / 1.2)).Scatter(9, 2402, (random, _) => Resonator.Brass.Strike(random.Between(1500, 2300), 0.1, 0.1, random.Next()).Gain(-random.Between(14, 22))).Cut(0, 1.2).Fade(0.02, 0.1)),
        CupClinks = new("cup-on-its-hook", 0.23, -20, new(300, 600, 700, 6000), () => Resonator.Glass.Strike(1180, 0.14, 0.3).Add(Resonator.Iron.Strike(1900, 0.1, 0.12), 0.05, 0.4).Cut(0, 0.6).Fade(0, 0.1)),
        Scans = new("scanner-reads", 2.4, -21, new(2400, 2400, 300, 6000), () => Wave.From(1.5, t => Math.Sin(Math.Tau * (520 + 160 * t) * t) * 0.5 * (0.7 + 0.3 * Math.Sin(t * 90)) * Math.Min(1, t * 9) * Math.Min(1, (1.5 - t) * 9)).LowPass(2200).Scatter(14, 2403, (random, _) => Resonator.Wood.Strike(random.Between(1300, 1900), 0.1, 0.14, random.Next()).Gain(-random.Between(10, 16)))
            .Add(Hiss.White(0.8, 2404).BandPass(3400, 0.8).Shape(t => Math.Sin(Math.PI * t / 0.8)), 1.6, 0.7).Cut(0, 2.4).Fade(0.02, 0.1)),
        // He has hummed it at this window every night. The last note is missing.
        HumsThree = new("father-hums-three", 2.35, -21, new(2200, 2400, 80, 1600), () => new Wave(0.1).Add(Hum(0, 0.62), 0).Add(Hum(1, 0.62), 0.62).Add(Hum(2, 0.92), 1.24).With(Reverb.Study, 0.3).Cut(0, 2.4).Fade(0, 0.2)),
        // Somebody else knows it.
        TheFourth = new("she-hums-the-fourth", 1.76, -21, new(1600, 1800, 80, 2400), () => Hum(3, 1.5, isHers: true).With(Reverb.Study, 0.3).Cut(0, 1.8).Fade(0, 0.2)),
        // As the kitchen answers, blink by blink. For the last one there are two of them.
        HumsAlong = new("both-hum-along", 4.55, -23, new(4400, 4600, 80, 2400), () => new Wave(0.1).Add(Hum(0, 0.8), 0).Add(Hum(1, 0.8), 0.9).Add(Hum(2, 0.8), 1.8).Add(Hum(3, 1.6), 2.7).Add(Hum(3, 1.6, isHers: true), 2.7, 0.8).With(Reverb.Study, 0.3).Cut(0, 4.6).Fade(0, 0.3));

    /// <summary>Each pull is one note; the last one rings on.</summary>
    public static readonly Effect[] Pulls = [.. new[] { 1.26, 1.19, 1.14, 1.72 }.Select((seconds, i) => new Effect($"lamp-note-{i}", seconds, -19, new(900, 2600, 200, 4000), () =>
        Resonator.Brass.Strike(1700, 0.06, 0.1).Gain(-14).Add(Orchestra.Strike(Instrument.MusicBox, Tune[i], 0.5, 0.8, ring: i < 3 ? 1.4 : 3), 0.03).Add(Orchestra.Strike(Instrument.Vibraphone, Tune[i], 0.5, 0.6, ring: i < 3 ? 1.4 : 3), 0.03, 0.5)
            .With(Reverb.Hall, i < 3 ? 0.22 : 0.8).Cut(0, i < 3 ? 1.4 : 3).Fade(0, i < 3 ? 0.7 : 1.5)))];

    /// <summary>A bird on each height, from below the wires up: a b c d e f.</summary>
    public static readonly Effect[] Wires = [.. new[] { 69, 71, 72, 74, 76, 77 }.Select((pitch, i) => new Effect($"bird-on-wire-{i}", 0.96, -22, new(1000, 1200, 250, 4500), () =>
        Orchestra.Strike(Instrument.Kalimba, pitch, 0.5, 0.7, ring: 0.9).With(Reverb.Study, 0.2).Cut(0, 1).Fade(0, 0.3)))];

    /// <summary>Behind closed lips, an octave below the music box.</summary>
    private static Wave Hum(int note, double seconds, bool isHers = false)
    {
        var hertz = 440 * Math.Pow(2, (Tune[note] - 12 - 69) / 12.0);
        var bright = isHers ? 0.2 : 0.5;
        return Wave.From(seconds, t =>
        {
            var turn = Math.Tau * (hertz * t - 0.006 * hertz / 5.2 / Math.Tau * Math.Cos(Math.Tau * 5.2 * t) * Math.Min(1, t * 2));
            return (Math.Sin(turn) + bright * Math.Sin(2 * turn) + bright * 0.5 * Math.Sin(3 * turn) + 0.1 * Math.Sin(4 * turn)) * Math.Min(1, t * 9) * Math.Min(1, (seconds - t) * 5);
        }).LowPass(isHers ? 1500 : 900);
    }
}
