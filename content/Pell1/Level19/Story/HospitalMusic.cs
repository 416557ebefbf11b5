/*
 * Holds two looping tunes as written scores, each with sixteen bars of chords, a melody and a
 * broken accompaniment. The score itself is made by a function handed to the piece, while its
 * length is given beforehand.
 */
using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>Somebody walks on soft feet through a house that is asleep; and a slow tune for things that are made for somebody.</summary>
internal static class HospitalMusic
{
    /// <summary>
    /// Length in seconds is beats / tempo * 60: 64 beats at 92 last about 41.7, and 48 at 72 last
    /// 40. The decimal point matters, since whole numbers would divide to zero. A new tempo or bar
    /// count must be entered in both places. Each accompaniment pattern has as many numbers as its
    /// bar has beats, four and three.
    /// </summary>
    public static readonly Piece
        SoftPaws = new("soft-paws", 64 / 92.0 * 60, loops: true, hall: 2, loudness: -23, () => new Score(tempo: 92, beatsPerBar: 4, sharps: 0, """
            Am    Am    Dm    Am    F     C     Dm    E
            Am    Am    Dm    Am    F     C     E     Am
            """)
            .Melody(Clarinet, """
                a4 . e5 . | c:2 a4:2 | d5 . f . | e:3 . | a4 . c5 . | g:2 e:2 | f e d:2 | e:3 . |
                a4 . e5 . | c:2 a4:2 | d5 . f . | e:3 . | a5:2 f:2 | g:2 e:2 | d c b4:2 | a:3 .
                """, level: -25, pan: -0.1, room: 0.5)
            .Broken(Plucked, "0 2 3 2", lowest: 38, level: -28, pan: 0.2)),
        ForSomebody = new("for-somebody", 48 / 72.0 * 60, loops: true, hall: 2.6, loudness: -24, () => new Score(tempo: 72, beatsPerBar: 3, sharps: -1, """
            Dm    Bb    F     C     Dm    Gm    A     A
            Dm    Bb    F     C     Gm    Dm    A     Dm
            """)
            .Melody(Celesta, """
                d5:2 f | f:2 d | c:2 a4 | g:3 | a4 d5 f | g:2 a# | a:3 | e:3 |
                d:2 f | f:2 d | c:2 a4 | g:3 | a#4:2 d5 | f:2 e | c#:2 e | d:3
                """, level: -24, pan: -0.05, room: 0.5)
            .Broken(Harp, "0 2 3", lowest: 38, level: -30, pan: 0.2));
}
