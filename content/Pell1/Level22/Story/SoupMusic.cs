using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>Thirty guards try to be quiet, and one stomach isn't. Once there is soup, the same tune is allowed to dance.</summary>
internal static class SoupMusic
{
    private const string Watch = """
        d4 . f a | g . e . | f . d . | a3:2 . . | d4 . f a | b:2 a . | g f e . | d:3 . |
        """;

    private static readonly Instrument Bassoon = new("bassoon", 0, 70, 34, 74, 5000, Ahead: 0.02, Breathes: true);

    public static readonly Piece
        NightWatch = new("night-watch", 64 / 88.0 * 60, loops: true, hall: 1.8, loudness: -23, () => new Score(tempo: 88, beatsPerBar: 4, sharps: -1, """
            Dm    C     Dm    A     Dm    Gm    C     Dm
            Dm    C     Dm    A     Dm    Gm    C     Dm
            """)
            .Melody(Bassoon, $"{Watch} {Watch.Trim().TrimEnd('|')}", level: -22, pan: -0.1, room: 0.4)
            .Broken(Plucked, "0 . 2 .", lowest: 38, level: -28, pan: 0.2)),
        SoupIsServed = new("soup-is-served", 64 / 112.0 * 60, loops: true, hall: 1.6, loudness: -23, () => new Score(tempo: 112, beatsPerBar: 4, sharps: -1, """
            F     C     F     C     F     Bb    C     F
            F     C     F     C     F     Bb    C     F
            """)
            .Melody(Clarinet, """
                f4 . a c5 | g4 . e . | a . f . | c5:2 . . | f4 . a c5 | d:2 c . | b4 a g . | f:3 . |
                f4 . a c5 | g4 . e . | a . f . | c5:2 . . | f4 . a c5 | d:2 c . | b4 a g . | f:3 .
                """, level: -23, pan: -0.1, room: 0.4)
            .Broken(Plucked, "0 2 1 2", lowest: 38, level: -28, pan: 0.2));
}
