/*
 * Defines two looping pieces, each a length in seconds with a function that builds its score from
 * chords, melody, broken chords and bass; Level06Scene.Music sets up both and has Evening take
 * over from Heat.
 */
using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>One slow piece for the heat, and a softer one once the sun is low.</summary>
internal static class DesertMusic
{
    /// <summary>
    /// Each piece has 16 bars of three beats, so 48 beats: 48 / 66.0 * 60 is about 43.6 seconds for
    /// Heat, and Evening takes 48. The .0 matters, since an integer division would give 0. Length,
    /// tempo and bars are written separately and have to change together.
    /// </summary>
    public static readonly Piece
        Heat = new("desert-heat", 48 / 66.0 * 60, loops: true, hall: 2.4, loudness: -21,
            () => new Score(tempo: 66, beatsPerBar: 3, sharps: -1, """
            Dm    Gm/D  Dm    A     Bbmaj7 F/A   Gm    A
            Dm    Gm/D  Dm    A     Bbmaj7 Gm    A     Dm
            """)
            .Melody(Clarinet, """
                d5:2 f | d:3 | a4:2 d5 | c#5:3 | d:2 f | c6:3 | g5:2 b | e:3 |
                d5:2 f | g:3 | f:2 d | e:3 | d:2 a | b4:3 | c#5:2 e | d:3
                """, level: -24, pan: -0.1, room: 0.6)
            .Broken(Plucked, "0 . 2", lowest: 38, level: -26, pan: -0.25)
            .Bass(Celli, lowest: 36, level: -33)),
        Evening = new("desert-evening", 48 / 60.0 * 60, loops: true, hall: 2.8, loudness: -22,
            () => new Score(tempo: 60, beatsPerBar: 3, sharps: -1, """
            F     C/E   Dm    Am    Bb     F/A   Gm    C
            F     C/E   Dm    Am    Bb     Gm    C     F
            """)
            .Melody(Celesta, """
                a5:2 c6 | g5:3 | f:2 a | c6:3 | d5:2 f | c:3 | d:2 g | e:3 |
                a5:2 c6 | g5:3 | f:2 a | c6:3 | d5:2 f | g:3 | e:2 g | f:3
                """, level: -25, pan: 0.15, room: 0.7)
            .Broken(Harp, "0 2 3", lowest: 36, level: -28, pan: -0.25)
            .Bass(Celli, lowest: 36, level: -33));
}
