using System.Globalization;
using System.Text.RegularExpressions;

namespace BrindleCove.Content.Kit.Sound.Scores;

/// <summary>
/// Reads notes in letters: "a4 d5 e | f:2 e | _:3 | .:3". The octave stays until another is named; ":2" lasts two beats; "_"
/// holds the last note, "." rests. The key sets sharps and flats; "#" or "b" after the letter, or "=", change them.
/// </summary>
public static partial class Melody
{
    private const string Letters = "c d ef g a b";
    private const string SharpOrder = "fcgdaeb";
    private const double Loudness = 0.62;

    /// <summary>Each bar must be full. Sharps below 0 are flats.</summary>
    public static List<Note> Read(string text, int beatsPerBar, int sharps, int fromBar)
    {
        var notes = new List<Note>();
        var (bar, octave) = (fromBar, 4);
        foreach (var barText in text.Split('|'))
        {
            var beat = (bar - 1.0) * beatsPerBar;
            foreach (Match match in NotePattern().Matches(barText))
            {
                var letter = match.Groups["letter"].Value[0];
                var beats = match.Groups["beats"].Success ? double.Parse(match.Groups["beats"].Value, CultureInfo.InvariantCulture) : 1;
                if (match.Groups["octave"].Success)
                    octave = int.Parse(match.Groups["octave"].Value, CultureInfo.InvariantCulture);
                if (letter == '_')
                    notes[^1] = notes[^1] with { Beats = notes[^1].Beats + beats };
                else if (letter != '.')
                    notes.Add(new(beat, beats, Pitch(letter, match.Groups["sign"].Value, octave, sharps), Loudness));
                beat += beats;
            }
            if (Math.Abs(beat - bar * beatsPerBar) > 1e-6)
                throw new FormatException($"Bar {bar} ends on beat {beat} instead of {bar * beatsPerBar}: '{barText.Trim()}'.");
            bar++;
        }
        return notes;
    }

    private static int Pitch(char letter, string sign, int octave, int sharps)
    {
        var place = SharpOrder.IndexOf(letter);
        var change = sign switch
        {
            "#" => 1,
            "b" => -1,
            "=" => 0,
            _ => place < sharps ? 1 : place >= 7 + sharps ? -1 : 0,
        };
        return 12 * (octave + 1) + Letters.IndexOf(letter) + change;
    }

    [GeneratedRegex(@"(?<letter>[a-g._])(?<sign>[#b=](?![a-z]))?(?<octave>\d)?(:(?<beats>[\d.]+))?")]
    private static partial Regex NotePattern();
}
