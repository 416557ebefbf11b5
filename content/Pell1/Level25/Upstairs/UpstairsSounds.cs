using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>A winch, a desk that wakes, and steel that goes up for the first time in seven years.</summary>
internal static class UpstairsSounds
{
    /// <summary>The tune of the house: a, d, e, f.</summary>
    private static readonly int[] Tune = [69, 74, 76, 77];

    public static readonly Effect
        BrakeLifts = new("brake-of-the-winch", 0.83, -19, new(300, 900, 120, 3000), () => Resonator.Iron.Strike(320, 0.4, 0.5).Add(Resonator.Brass.Strike(900, 0.2, 0.3), 0.18, 0.6).Add(Resonator.Iron.Strike(240, 0.4, 0.4), 0.5, 0.7).Cut(0, 0.9).Fade(0, 0.3)),
        WinchRuns = new("winch-runs", 3.4, -20, new(3000, 3300, 60, 2400), () => Hiss.White(3.4, 2501).BandPass(240, 1.6).Shape(t => Math.Min(1, t * 2) * (0.7 + 0.3 * Math.Sin(t * 34)))
            .Scatter(26, 2502, (random, _) => Resonator.Iron.Strike(random.Between(360, 520), 0.1, 0.14, random.Next()).Gain(-random.Between(10, 18))).Cut(0, 3.4).Fade(0.05, 0.5)),
        TowerSighs = new("tower-of-trunks-sighs", 1.17, -21, new(900, 1250, 80, 2600), () => new Wave(0.1).Scatter(9, 2503, (random, i) => Resonator.Wood.Strike(random.Between(170, 300), 0.16, 0.3, random.Next()).Gain(-random.Between(4, 12)))
            .Add(Hiss.White(1, 2504).BandPass(520, 1.2).Shape(t => Math.Sin(Math.PI * t) * 0.5), 0.2, 0.7).Cut(0, 1.3).Fade(0.02, 0.3)),
        // The four notes with a gap between them, and the last one stays.
        DeskWakes = new("desk-says-good-morning", 3.43, -18, new(3000, 3500, 150, 4000), () =>
        {
            var wave = new Wave(0.1);
            foreach (var (i, pitch) in Tune.Index())
                wave = wave.Add(Orchestra.Strike(Instrument.Celesta, pitch + 12, 0.5, 0.7, ring: i < 3 ? 1 : 2.4), 0.5 + i * 0.42, 0.8).Add(Orchestra.Strike(Instrument.Vibraphone, pitch, 0.5, 0.6, ring: i < 3 ? 1 : 2.4), 0.5 + i * 0.42, 0.6);
            return wave.With(Reverb.Hall, 0.5).Cut(0, 3.6).Fade(0, 1);
        }),
        Reads = new("glass-reads-a-thumb", 0.7, -22, new(500, 800, 300, 3000), () => Wave.From(0.7, t => Math.Sin(Math.Tau * (480 + 420 * t) * t) * Math.Min(1, t * 12) * Math.Min(1, (0.7 - t) * 8)).LowPass(1800).Cut(0, 0.8).Fade(0, 0.1)),
        // Steel, and below it a chord that opens.
        SkyOpens = new("shutters-rise", 4.86, -17, new(5200, 5900, 50, 3000), () =>
        {
            var wave = Hiss.White(3.6, 2511).BandPass(190, 1.4).Shape(t => Math.Min(1, t * 1.4) * Math.Min(1, (3.6 - t) * 2) * (0.6 + 0.4 * Math.Sin(t * 21))).Gain(-6);
            foreach (var (i, pitch) in new[] { 45, 57, 62, 64, 69, 74, 76, 77 }.Index())
                wave = wave.Add(Orchestra.Strike(Instrument.Vibraphone, pitch, 0.5, 0.7, ring: 3), 1 + i * 0.24, 0.7);
            return wave.With(Reverb.Hall, 0.6).Cut(0, 6).Fade(0.05, 1.6);
        });
}
