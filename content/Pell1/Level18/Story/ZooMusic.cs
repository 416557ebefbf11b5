using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>A soft waltz for an evening after closing; and a lullaby that begins as Father's tune does.</summary>
internal static class ZooMusic
{
    public static readonly Piece
        AfterClosing = new("after-closing", 96 / 100.0 * 60, loops: true, hall: 2.2, loudness: -23, () => new Score(tempo: 100, beatsPerBar: 3, sharps: -1, """
            F     F     Dm    Dm    Gm    C     F     F
            Dm    Dm    Gm    Gm    C     C     F     C
            Bb    Bb    F     F     Gm    C     Dm    Dm
            Gm    Gm    F     F     Gm    C     F     F
            """)
            .Melody(Clarinet, """
                c5:2 a4 | f:3 | a:2 d5 | f:3 | d:2 a#4 | g:2 c5 | a4:3 | .:3 |
                d5:2 f | a:2 f | g:2 d | a#4:3 | g:2 c5 | e:2 g | f:3 | e:3 |
                f:2 d | a#4:3 | a:2 c5 | f:3 | d:2 g | e:2 c | d:3 | a4:3 |
                a#:2 d5 | g:2 d | c:2 a4 | f:3 | g:2 a# | c5:2 e | f:3 | .:3
                """, level: -25, pan: -0.1, room: 0.6)
            .Broken(Plucked, "0 2 3", lowest: 41, level: -29, pan: 0.2)),
        LightAtNight = new("light-at-night", 48 / 66.0 * 60, loops: true, hall: 2.8, loudness: -24, () => new Score(tempo: 66, beatsPerBar: 3, sharps: -1, """
            Dm    Dm    Gm    A     Dm    Dm    A     Dm
            F     C     Gm    Dm    Gm    Dm    A     Dm
            """)
            .Melody(MusicBox, """
                a4 d5 e | f:3 | d5 a#4 g | a:3 | a4 d5 e | f:2 a | e:2 c# | d:3 |
                c:2 a4 | g:2 c5 | d:2 a#4 | a:3 | g:2 a# | a:2 f | e:3 | d5:3
                """, level: -24, pan: -0.05, room: 0.5)
            .Broken(Harp, "0 2 3", lowest: 38, level: -30, pan: 0.2));
}
