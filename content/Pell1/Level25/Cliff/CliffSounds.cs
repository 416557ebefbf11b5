/*
 * Builds the sounds of the stick fight out of struck notes and shaped noise. Each effect holds a
 * recipe that makes a wave, lays others over it at an offset in seconds, and then cuts and fades
 * it. Notes plays the beginning of the one Tune, so the two unfinished versions and the whole one
 * agree note for note.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>Two sticks of willow, and a tune that grows with each hit.</summary>
internal static class CliffSounds
{
    /// <summary>The tune of the house: a, d, e, f.</summary>
    private static readonly int[] Tune = [69, 74, 76, 77];

    /// <summary>A high beat, and a low one. Whoever shuts his eyes can still count.</summary>
    public static readonly Effect[] Sticks = [.. new[] { ("stick-beats-high", 81, 1150.0, 0.35), ("stick-beats-low", 62, 420.0, 0.4) }.Select(beat => new Effect(beat.Item1, beat.Item4, -19, new(400, 900, 150, 4500), () =>
        Resonator.Wood.Strike(beat.Item3, 0.1, 0.3).Add(Orchestra.Strike(Instrument.Marimba, beat.Item2, 0.2, 0.8, ring: 0.3), 0, 0.8).With(Reverb.Study, 0.12).Cut(0, 0.4).Fade(0, 0.1)))];

    /// <summary>
    /// A swish swells as a squared sine, silent at 0 and at 0.3 seconds. The tape is noise times
    /// four factors: a rise within 0.05 seconds, a fall from about 0.72, a gate that opens and
    /// shuts some 67 times a second, and a growth from 0.5 to 1.3. Where there is reverb it comes
    /// before Cut, so its tail is trimmed and faded, too.
    /// </summary>
    public static readonly Effect
        Swish = new("stick-swishes", 0.3, -23, new(300, 400, 700, 6000), () => Hiss.White(0.3, 2501).BandPass(1900, 0.9).Shape(t => Math.Pow(Math.Sin(Math.PI * t / 0.3), 2)).Cut(0, 0.3).Fade(0.01, 0.04)),
        OnTheBun = new("stick-on-a-bun", 0.47, -20, new(400, 900, 120, 3500), () => Resonator.Wood.Strike(300, 0.1, 0.2).Add(Orchestra.Strike(Instrument.Plucked, 57, 0.2, 0.8, ring: 0.2), 0.02).Add(Orchestra.Strike(Instrument.Plucked, 51, 0.3, 0.7, ring: 0.3), 0.14).Cut(0, 0.5).Fade(0, 0.2)),
        Ouch = new("pin-on-the-rock", 0.23, -22, new(500, 900, 700, 8000), () => new Wave(0.1).Add(Resonator.Brass.Strike(2600, 0.08, 0.1)).Add(Resonator.Brass.Strike(3100, 0.08, 0.1), 0.12, 0.6).Add(Resonator.Brass.Strike(3300, 0.08, 0.1), 0.2, 0.4).Cut(0, 0.5).Fade(0, 0.2)),
        Rips = new("tape-comes-off", 0.8, -20, new(800, 800, 900, 7000), () => Hiss.White(0.8, 2503).BandPass(2400, 0.8).Shape(t => Math.Min(1, t * 20) * Math.Min(1, (0.8 - t) * 12) * (0.5 + 0.5 * Math.Sign(Math.Sin(t * 420))) * (0.5 + t)).Cut(0, 0.8).Fade(0.01, 0.05)),
        StrikesOnce = new("clock-strikes-once", 2.23, -18, new(400, 2600, 150, 2500), () => Resonator.Brass.Strike(523, 2.2, 0.6).Add(Orchestra.Strike(Instrument.Vibraphone, 60, 1, 0.8, ring: 2), 0, 0.8).With(Reverb.Hall, 0.3).Cut(0, 2.6).Fade(0, 0.8)),
        WholeTune = new("tune-is-whole", 4.39, -16, new(4000, 4600, 150, 3000), () =>
        {
            // The notes begin at 0, 0.3, 0.6 and 0.9 seconds. The chord enters with the last of
            // them, and its pitches are d, f and a in several octaves, which agree with that final
            // f.
            var all = Notes(4, 0.3, last: 3);
            foreach (var (voice, pitch, loud) in new[] { (Instrument.Celli, 50, 0.6), (Instrument.Violas, 57, 0.5), (Instrument.Violins, 65, 0.5), (Instrument.Violins, 69, 0.5), (Instrument.Harp, 38, 0.8), (Instrument.Harp, 62, 0.7), (Instrument.Glockenspiel, 89, 0.4) })
                all.Add(Orchestra.Strike(voice, pitch, 2.2, loud, ring: 1), 0.9, 0.5);
            return all.With(Reverb.Hall, 0.4).Cut(0, 4.6).Fade(0, 1.2);
        });

    /// <summary>Two notes, three.</summary>
    public static readonly Effect[] TuneSoFar = [.. new[] { 1.63, 1.95 }.Select((seconds, i) => new Effect($"tune-so-far-{i + 2}", seconds, -18, new(1900, 2400, 200, 4000), () =>
        Notes(i + 2, 0.3, last: 1.4).With(Reverb.Hall, 0.22).Cut(0, 1.7 + i * 0.3).Fade(0, 0.5)))];

    /// <summary>
    /// Add changes the wave in place, so its result needn't be kept. Count may be 4 at most, the
    /// length of Tune. Two instruments share each note, and only the final one rings for as long as
    /// last says.
    /// </summary>
    private static Wave Notes(int count, double between, double last)
    {
        var notes = new Wave(0.1);
        for (var i = 0; i < count; i++)
            foreach (var (voice, loud) in new[] { (Instrument.Vibraphone, 0.8), (Instrument.MusicBox, 0.6) })
                notes.Add(Orchestra.Strike(voice, Tune[i], 0.4, loud, ring: i == count - 1 ? last : 0.4), i * between);
        return notes;
    }
}
