/*
 * Holds one looping piece for clarinet and vibraphone, written out in text as chords and notes.
 */
using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>For a line that nobody has closed properly: a low clarinet, and somebody who touches glass.</summary>
internal static class LineMusic
{
    /// <summary>
    /// The length in seconds is beats over tempo: 16 bars of 4 are 64 beats, at 66 a minute about
    /// 58.2. It must follow when bars or tempo change.
    /// </summary>
    public static readonly Piece LastStop = new("last-stop", 64 / 66.0 * 60, loops: true, hall: 2.8, loudness: -24, () => new Score(tempo: 66, beatsPerBar: 4, sharps: -1, """
        Dm    Dm    Bb    Bb    Gm    Gm    A     A
        Dm    Dm    Bb    F     Gm    A     Dm    Dm
        """)
        .Melody(Clarinet, """
            d4:2 f:2 | a:3 . | f:2 d:2 | d:3 . | d:2 g:2 | a#:3 . | a:2 e:2 | c#:3 . |
            d:2 f:2 | a:3 . | f:2 a#:2 | a:3 . | g:2 d:2 | e:2 c#:2 | d:4 | . . . .
            """, level: -24, pan: -0.1, room: 0.6)
        .Broken(Vibraphone, "0 2 3 2", lowest: 65, level: -31, pan: 0.2));
}
