/*
 * Holds the garden's looping music, a flute melody over harp and celli.
 */
using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>A flute over water.</summary>
internal static class GardenMusic
{
    /// <summary>
    /// Sixteen bars of 3 beats make 48, which at 63 a minute last about 45.7 seconds. A change of
    /// tempo or bars needs a new length here. Writing 63.0 keeps the division from being
    /// whole-number.
    /// </summary>
    public static readonly Piece
        Mist = new("garden-mist", 48 / 63.0 * 60, loops: true, hall: 3, loudness: -21,
            () => new Score(tempo: 63, beatsPerBar: 3, sharps: 1, """
            G     D/F#  Em    C     G/B    Am    D     G
            Em    Bm/D  C     G/B   Am     D     G     G
            """)
            .Melody(Flute, """
                d5:2 g | a:3 | b:2 g | e:3 | d:2 g | c6:3 | a5:2 f# | g:3 |
                g:2 b | f#:3 | e:2 c | d:3 | c:2 e | f#:3 | g:3 | . . .
                """, level: -24, pan: -0.1, room: 0.7)
            .Broken(Harp, "0 2 3", lowest: 40, level: -27, pan: 0.2)
            .Bass(Celli, lowest: 36, level: -34));
}
