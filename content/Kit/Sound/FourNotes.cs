using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Kit.Sound;

/// <summary>The beginning of the game's theme. Father hummed it, and whatever he made or touched plays it: always in one voice, the last note ringing on.</summary>
public static class FourNotes
{
    private const double Between = 0.5;

    private static readonly int[] Pitches = [69, 74, 76, 77];

    public static readonly Effect Clock = new("four-notes-clock", 2.79, -18, new(1600, 2600, 350, 2600), () => Play(Instrument.MusicBox));

    /// <summary>An old telephone that rings in them.</summary>
    public static readonly Effect Telephone = new("four-notes-telephone", 2.85, -18, new(1600, 2600, 350, 2600), () => Play(Instrument.Celesta));

    /// <summary>Somebody whistles them on a long road.</summary>
    public static readonly Effect Whistled = new("four-notes-whistled", 2.34, -19, new(2400, 2600, 350, 2600), () => Play(Whistle));

    /// <summary>Somebody whistles three, and waits for the last one.</summary>
    public static readonly Effect OnlyThree = new("three-notes-whistled", 1.85, -19, new(1900, 2600, 350, 2600), () => Play(Whistle, count: 3).Cut(0, 2.1).Fade(0, 0.5));

    /// <summary>One by one, on glass.</summary>
    public static readonly Effect[] OnGlass =
        [.. new[] { 1.06, 1.03, 1.02, 1.03 }.Select((seconds, i) => new Effect($"glass-note-{i}", seconds, -19, new(80, 1200, 300, 3500), () => Orchestra.Strike(Instrument.Vibraphone, Pitches[i], 0.5, 0.7, ring: 1.2).With(Reverb.Study, 0.25).Cut(0, 1.4).Fade(0, 0.2)))];

    private static Instrument Whistle => new("whistle", 0, 78, 60, 96, 6000, Ahead: 0.03);

    private static Wave Play(Instrument voice, int count = 4)
    {
        var notes = new Wave(0.1);
        for (var i = 0; i < count; i++)
            notes.Add(Orchestra.Strike(voice, Pitches[i], 0.4, 0.7, ring: i == Pitches.Length - 1 ? 1.4 : 0.5), i * Between);
        return notes.With(Reverb.Study, 0.25).Cut(0, 3).Fade(0, 0.4);
    }
}
