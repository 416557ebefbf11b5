/*
 * Checks a written score by its notes alone, without rendering sound, and returns each finding as
 * a line of text. Every part is tested note by note against range and chord; only parts that are
 * no texture are then compared in pairs for clashes and parallels. Both the chord test and the
 * clash test spare notes that Passes accepts as passing. The result is lazy, so the score is
 * examined while the caller enumerates it.
 */
namespace BrindleCove.Content.Kit.Sound.Scores;

/// <summary>
/// Finds what an ear would stumble over: notes out of range, notes that hang beside the chord, clashes, parallel fifths and octaves.
/// </summary>
public sealed class ScoreCheck
{
    private readonly Score score;
    private readonly List<Part> voices;

    private ScoreCheck(Score score) => (this.score, voices) = (score, [.. score.Parts.Where(part => !part.IsTexture)]);

    public static IEnumerable<string> Problems(Score score)
    {
        var check = new ScoreCheck(score);
        return score.Parts.SelectMany(check.StrayNotes).Concat(check.Pairs().SelectMany(pair => check.Quarrels(pair.A, pair.B)));
    }

    private IEnumerable<string> StrayNotes(Part part)
    {
        foreach (var note in part.Notes)
        {
            var where = $"bar {Bar(note.Beat)}, {part.Instrument.Name} {Name(note.Pitch)}";
            // Only the chord under the note's start counts, even if the note is held into later
            // bars.
            var chord = score.Chords[Bar(note.Beat) - 1];
            if (note.Pitch < part.Instrument.Lowest || note.Pitch > part.Instrument.Highest)
                yield return $"{where}: out of range";
            if (!chord.Has(note.Pitch) && !Passes(part, note))
                yield return $"{where}: hangs beside {chord.Name}";
        }
    }

    private IEnumerable<(Part A, Part B)> Pairs() => voices.SelectMany((a, i) => voices.Skip(i + 1).Select(b => (a, b)));

    private IEnumerable<string> Quarrels(Part a, Part b)
    {
        var names = $"{a.Instrument.Name} and {b.Instrument.Name}";
        foreach (var (low, high, beat) in Meetings(a, b))
            if ((high.Pitch - low.Pitch) % 12 == 1 && !voices.Exists(part => Passes(part, low) || Passes(part, high)))
                yield return $"bar {Bar(beat)}: {Name(low.Pitch)} rubs against {Name(high.Pitch)} in {names}";
        if (!AreDoubled(a, b))
            foreach (var beat in Parallels(a, b))
                yield return $"bar {Bar(beat)}: parallels of {names}";
    }

    // A suspension that resolves downwards, a step between neighbours, or a short step off the beat.
    private bool Passes(Part part, Note note)
    {
        var i = part.Notes.IndexOf(note);
        if (i < 0 || note.Beats > 2)
            return false;
        // 99 stands for a missing neighbour: too far to count as a step.
        var before = i > 0 ? note.Pitch - part.Notes[i - 1].Pitch : 99;
        var after = i + 1 < part.Notes.Count ? part.Notes[i + 1].Pitch - note.Pitch : 99;
        var (comes, leaves) = (Math.Abs(before) <= 2, Math.Abs(after) <= 2);
        var isOffBeat = note.Beat % score.BeatsPerBar != 0 && note.Beats <= 1;
        // With e, then d, after is -2, so the e passes however it was reached; a repeated pitch
        // (0) does too.
        return leaves && after <= 0 || comes && leaves || isOffBeat && (comes || leaves);
    }

    private int Bar(double beat) => (int)(beat / score.BeatsPerBar) + 1;

    /// <summary>
    /// Two characters for each name: 61 gives index 2, "c#", and octave 61 / 12 - 1 = 4.
    /// </summary>
    private static string Name(int pitch) => "c c#d d#e f f#g g#a a#b ".Substring(pitch % 12 * 2, 2).Trim() + (pitch / 12 - 1);

    /// <summary>
    /// Notes that only touch, one ending as the other starts, do not meet.
    /// </summary>
    private static IEnumerable<(Note Low, Note High, double Beat)> Meetings(Part a, Part b) =>
        from x in a.Notes
        from y in b.Notes
        where x.Beat < y.End && y.Beat < x.End
        let beat = Math.Max(x.Beat, y.Beat)
        select x.Pitch < y.Pitch ? (x, y, beat) : (y, x, beat);

    // Two instruments on one line, at the same height or octaves apart.
    private static bool AreDoubled(Part a, Part b)
    {
        var pairs = (from x in a.Notes join y in b.Notes on x.Beat equals y.Beat select (x.Pitch - y.Pitch) % 12 == 0).ToList();
        // One differing pair in ten shared starts still counts as doubled.
        return pairs.Count > 0 && pairs.Count(isSame => isSame) >= 0.9 * pairs.Count;
    }

    private static IEnumerable<double> Parallels(Part a, Part b) =>
        from x in Steps(a)
        join y in Steps(b) on x.Beat equals y.Beat
        where VoiceLeading.AreParallel(x.Move, y.Move)
        select x.Beat;

    /// <summary>
    /// A rest between two notes breaks the line, so no step is counted across it.
    /// </summary>
    private static IEnumerable<(double Beat, Move Move)> Steps(Part part) =>
        from pair in part.Notes.Zip(part.Notes.Skip(1))
        where pair.First.End == pair.Second.Beat
        select (pair.Second.Beat, new Move(pair.First.Pitch, pair.Second.Pitch));
}
