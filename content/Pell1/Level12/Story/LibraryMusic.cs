/*
 * Holds one looping piece in D minor, a harp melody over broken plucked chords, both following the
 * same written bars.
 */
using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>Music that doesn't want to disturb: plucked strings, and long pauses in which a page could be turned.</summary>
internal static class LibraryMusic
{
    /// <summary>
    /// The length is 24 bars of 3 beats, 72 beats at 66 a minute, about 65.5 seconds. It must
    /// change with the bars, or the loop no longer fits them. 66.0 keeps the fraction, since 72 /
    /// 66 in whole numbers is 1.
    /// </summary>
    public static readonly Piece QuietPlease = new("quiet-please", 72 / 66.0 * 60, loops: true, hall: 2.2, loudness: -23,
        () => new Score(tempo: 66, beatsPerBar: 3, sharps: -1, """
            Dm    Dm    Gm    Gm    Bb    C7    Dm    A7
            Dm    Dm    Gm    C7    F     Gm    A7    Dm
            Bb    Bb    F     F     Gm    A7    Dm    Dm
            """)
        .Melody(Harp, """
            a4:2 d5 | f:3 | g:2 d | b4:3 | d5:2 f | e:3 | d:2 a4 | c#5:3 |
            a4:2 d5 | f:3 | g:2 b | g:3 | a:2 f | d:3 | e:2 c# | d:3 |
            f:2 d | b4:3 | c5:2 a4 | c5:3 | d:2 g | e:3 | d:3 | .:3
            """, level: -23, pan: 0.1, room: 0.5)
        .Broken(Plucked, "0 2 3", lowest: 38, level: -28, pan: -0.2));
}
