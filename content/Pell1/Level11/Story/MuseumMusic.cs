/*
 * Holds one looping waltz as data: a chord chart, a plucked melody over it and a harp that breaks
 * the same chords.
 */
using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>A waltz on tiptoe. Nobody is to wake.</summary>
internal static class MuseumMusic
{
    /// <summary>
    /// The length is 72 beats at 104 a minute, about 41.5 seconds. Chart and melody each fill 24
    /// bars of three beats, so a bar added to one must also go into the other and into the 72.
    /// </summary>
    public static readonly Piece Tiptoe = new("tiptoe-waltz", 72 / 104.0 * 60, loops: true, hall: 1.8, loudness: -22,
        () => new Score(tempo: 104, beatsPerBar: 3, sharps: -1, """
            Dm    Dm    Gm/D  Dm    Bbmaj7 F/A   Gm    A
            Dm    Dm    Gm/D  Dm    Bbmaj7 Gm    A7    Dm
            F     C/E   Dm    Am    Bb     F/A   Gm    A
            """)
        .Melody(Plucked, """
            a4 d5 . | f:2 . | g . d | f:2 . | d . f | a:2 . | b . g | a:2 . |
            a4 d5 . | f:2 . | g . b | a:2 . | f . d | b4:2 . | e5 . c# | d:2 . |
            a5 . f | g:2 . | f . d | c:2 . | d . f | a:2 . | g . d | e:2 .
            """, level: -22, pan: 0.1, room: 0.4)
        .Broken(Harp, "0 2 3", lowest: 38, level: -29, pan: -0.25));
}
