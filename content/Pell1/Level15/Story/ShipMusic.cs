using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>Plucked strings that tiptoe over a deck; and below the sea a celesta that holds out a hand.</summary>
internal static class ShipMusic
{
    public static readonly Piece
        OnTiptoe = new("ship-on-tiptoe", 64 / 84.0 * 60, loops: true, hall: 1.6, loudness: -25,
            () => new Score(tempo: 84, beatsPerBar: 4, sharps: -1, """
            Dm    Gm    Dm    A     Dm    Gm    A     Dm
            F     C     Gm    Dm    Gm    Dm    A     Dm
            """)
            .Melody(Plucked, """
                a4 . d5 . | . g4 a# . | a4 . f . | e . c#5 . | d5 . a4 . | . d g . | a . c#5 . | d5:2 .:2 |
                c5 . a4 . | . e g . | a# . g . | a:2 .:2 | d5 . a#4 . | . a4 f . | e . a . | d:2 .:2
                """, level: -25, pan: -0.15, room: 0.5)
            .Broken(Plucked, "0 . 2 .", lowest: 38, level: -29, pan: 0.25)
            .Bass(Celli, lowest: 36, level: -37)),
        HeldOutHands = new("held-out-hands", 48 / 66.0 * 60, loops: true, hall: 2.6, loudness: -22,
            () => new Score(tempo: 66, beatsPerBar: 3, sharps: -1, """
            F     Dm    Gm    C     F     Dm    Gm    C
            Dm    Gm    C     F     Gm    Dm    C     F
            """)
            .Melody(Celesta, """
                a4 d5 e | f:3 | d5 a#4 g | g:3 | a4 d5 e | f:2 a | g:2 d | e:3 |
                f5 e d | a#4:2 d5 | c:2 e | a4:3 | g a# d5 | a4 d5 e | e:2 c | c:3
                """, level: -24, pan: -0.1, room: 0.6)
            .Broken(Harp, "0 2 3", lowest: 38, level: -28, pan: 0.25));
}
