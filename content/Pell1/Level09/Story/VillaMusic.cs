using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>A curious piece for the garden, and a thin one with long rests for a house in which somebody is missing.</summary>
internal static class VillaMusic
{
    public static readonly Piece
        Garden = new("villa-garden", 48 / 84.0 * 60, loops: true, hall: 2.2, loudness: -21,
            () => new Score(tempo: 84, beatsPerBar: 3, sharps: -1, """
            Dm    A     Dm    Gm    Bb    F     Gm    A
            Dm    A     Dm    Gm    Bb    Gm    A     Dm
            """)
            .Melody(Clarinet, """
                d5 f a | c#6:2 e5 | f:2 d | b4:3 | d5 f b | c6:2 a5 | g5:2 d | c#:3 |
                d5 f a | c#6:2 e5 | f:2 d | b4:3 | d5 f d | g5:2 b4 | c#5:2 e | d:3
                """, level: -24, pan: -0.15, room: 0.6)
            .Broken(Plucked, "0 2 3", lowest: 38, level: -27, pan: 0.25)
            .Bass(Celli, lowest: 36, level: -33)),
        House = new("villa-house", 48 / 56.0 * 60, loops: true, hall: 3, loudness: -23,
            () => new Score(tempo: 56, beatsPerBar: 3, sharps: -1, """
            Dm    Gm    A     Dm    Bb    F     Gm    A
            Dm    Gm    A     Dm    Bb    Gm    A     Dm
            """)
            .Melody(Celesta, """
                a5:2 f | d:3 | .:3 | f5:2 a | d6:3 | c:3 | .:3 | e5:3 |
                a5:2 f | d:3 | .:3 | a5:2 f | d:3 | .:3 | c#5:2 e | d:3
                """, level: -25, pan: 0.1, room: 0.8)
            .Broken(Harp, "0 . 2", lowest: 36, level: -30, pan: -0.25));
}
