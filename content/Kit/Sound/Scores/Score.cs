using System.Globalization;

namespace BrindleCove.Content.Kit.Sound.Scores;

/// <summary>A piece as written: time, key and one chord a bar, and the parts built on them. Sharps below 0 are flats.</summary>
public sealed class Score(double tempo, int beatsPerBar, int sharps, string chords)
{
    private const int BassRange = 17;

    /// <summary>Beats a minute.</summary>
    public double Tempo => tempo;

    public int BeatsPerBar => beatsPerBar;

    public List<Part> Parts { get; } = [];

    public List<Chord> Chords { get; } = [.. chords.Split([' ', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries).Select(Chord.Parse)];

    public double Seconds => Chords.Count * beatsPerBar * 60 / tempo;

    /// <summary>A line in letters, see <see cref="Scores.Melody"/>. Shift moves it up by half tones.</summary>
    public Score Melody(Instrument instrument, string notes, double level, double pan = 0, double room = 0.3, int fromBar = 1, int shift = 0)
    {
        var line = Scores.Melody.Read(notes, beatsPerBar, sharps, fromBar);
        return Add(new(instrument, [.. line.Select(note => note with { Pitch = note.Pitch + shift })], level, pan, room));
    }

    /// <summary>Broken chords: 0 is the bass, 1 and up are the open chord above it, "." rests. The steps fill the bar evenly.</summary>
    public Score Broken(Instrument instrument, string steps, int lowest, double level, double pan = 0, double room = 0.3)
    {
        var pattern = steps.Split(' ');
        var length = (double)beatsPerBar / pattern.Length;
        var bass = VoiceLeading.Bass(Chords, lowest, lowest + BassRange);
        var notes = from bar in Bars(1)
                    let chord = Chords[bar].Open(bass[bar])
                    from i in Enumerable.Range(0, pattern.Length)
                    where pattern[i] != "."
                    let pitch = chord[int.Parse(pattern[i], CultureInfo.InvariantCulture)]
                    select new Note(bar * beatsPerBar + i * length, length, pitch, i == 0 ? 0.6 : 0.46);
        return Add(new(instrument, [.. notes], level, pan, room, IsTexture: true));
    }

    /// <summary>The chords' bass notes, one a bar; a repeated one is held.</summary>
    public Score Bass(Instrument instrument, int lowest, double level, int fromBar = 1)
    {
        var bass = VoiceLeading.Bass(Chords, lowest, lowest + BassRange);
        return Add(new(instrument, Held(Bars(fromBar).Select(bar => (bar, bass[bar]))), level, Room: 0.2));
    }

    /// <summary>
    /// Held chords above the bass, one part for each instrument from low to high, led as smoothly as the chords allow.
    /// Write the melodies first: the chords keep clear of them.
    /// </summary>
    public Score Pad(Instrument[] instruments, int lowest, int highest, double level, double room = 0.4, int fromBar = 1)
    {
        var bars = Bars(fromBar).ToList();
        var voicings = VoiceLeading.Lead([.. bars.Select(bar => Chords[bar])], [.. bars.Select(MovesInto)], instruments.Length, lowest, highest);
        var middle = (instruments.Length - 1) / 2.0;
        for (var voice = 0; voice < instruments.Length; voice++)
            Add(new(instruments[voice], Held(bars.Select((bar, i) => (bar, voicings[i][voice]))), level, 0.35 * (middle - voice), room));
        return this;
    }

    private Score Add(Part part)
    {
        Parts.Add(part);
        return this;
    }

    private IEnumerable<int> Bars(int first) => Enumerable.Range(first - 1, Chords.Count - first + 1);

    // How the voices written so far, and the bass, step into a bar.
    private List<Move> MovesInto(int bar)
    {
        if (bar == 0)
            return [];
        var beat = bar * beatsPerBar;
        return [new(Chords[bar - 1].Bass, Chords[bar].Bass),
            .. from part in Parts
               where !part.IsTexture
               let last = part.Notes.Find(note => note.End == beat)
               let next = part.Notes.Find(note => note.Beat == beat)
               where last != null && next != null
               select new Move(last.Pitch, next.Pitch)];
    }

    // A pitch that stays is held for up to four bars.
    private List<Note> Held(IEnumerable<(int Bar, int Pitch)> pitches)
    {
        var notes = new List<Note>();
        foreach (var (bar, pitch) in pitches)
        {
            if (notes.Count > 0 && notes[^1].Pitch == pitch && notes[^1].Beats < 4 * beatsPerBar)
                notes[^1] = notes[^1] with { Beats = notes[^1].Beats + beatsPerBar };
            else
                notes.Add(new(bar * beatsPerBar, beatsPerBar, pitch, 0.5));
        }
        return notes;
    }
}
