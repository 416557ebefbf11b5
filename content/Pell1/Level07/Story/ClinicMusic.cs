/*
 * Holds the clinic's night piece as a looping score, in which chords, celesta, strings and bass
 * share one count of 24 bars.
 */
using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>A slow celesta. It comes in only when the house is still.</summary>
internal static class ClinicMusic
{
    /// <summary>
    /// The length is 24 bars of 3 beats, 72 beats, at 60 beats a minute: 72 seconds. Chords and
    /// melody both fill three rows of eight bars. Whoever adds a bar or changes the tempo must
    /// change the length as well, or the loop no longer meets the end of the music.
    /// </summary>
    public static readonly Piece Night = new("clinic-at-night", 72 / 60.0 * 60, loops: true, hall: 3.4, loudness: -22,
        () => new Score(tempo: 60, beatsPerBar: 3, sharps: -1, """
            Dm    Dm    Bbmaj7 Bbmaj7 Gm    Gm    A7    A
            Dm/C  Dm/C  Bbmaj7 F/A    Gm7   Gm7   A7sus4 A
            Dm    F/C   Bbmaj7 Bb     Gm    A7    Dm    Dm
            """)
        .Melody(Celesta, """
            a4 d5 e | f:3 | d:2 f | a:3 | d5 g b | g:3 | e:2 c# | e:3 |
            a4 d5 f | a:3 | f5:2 d | c:3 | b4:2 d5 | f:3 | d:2 e | c#:3 |
            a4 d5 e | f:2 a | f:2 d | b4:3 | d5:2 g | e:2 c# | d:3 | _:2 .
            """, level: -23, pan: 0.1, room: 0.7)
        .Pad([Violas, Violins2], lowest: 53, highest: 70, level: -35, room: 0.7)
        .Bass(Celli, lowest: 36, level: -33));
}
