/*
 * Holds two looping pieces, each a clarinet tune over broken chords and a bass. The score is
 * written inside a lambda, so it is put together when the piece asks for it, not when the class
 * loads.
 */
using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>A clarinet that would rather lie in the shade; and, once forty doors are open, a march for whoever walks home.</summary>
internal static class CatcherMusic
{
    /// <summary>
    /// The length in seconds is beats / tempo * 60: 16 bars of 3 at 72 make 40, and 16 of 4 at 104
    /// about 36.9. The ".0" matters, as 48 / 72 in whole numbers is 0. Adding a bar means changing
    /// chords, melody and this sum.
    /// </summary>
    public static readonly Piece
        Siesta = new("catchers-siesta", 48 / 72.0 * 60, loops: true, hall: 2, loudness: -22,
            () => new Score(tempo: 72, beatsPerBar: 3, sharps: 1, """
            G     C     G     D     Em    C     D     G
            G     C     Am    D     G     C     D     G
            """)
            .Melody(Clarinet, """
                d5:2 b4 | c5:2 e | d:3 | f#4:2 a | g:2 b | e5:2 c | a4:2 f# | g:3 |
                .:3 | e5:2 g | c5:2 e | d:3 | b4:2 d5 | e:2 c | a4 d5 f#4 | g:3
                """, level: -24, pan: -0.1, room: 0.6)
            .Broken(Plucked, "0 . 2", lowest: 38, level: -28, pan: 0.25)
            .Bass(Celli, lowest: 36, level: -34)),
        HomeByFive = new("home-by-five", 64 / 104.0 * 60, loops: true, hall: 1.8, loudness: -20,
            () => new Score(tempo: 104, beatsPerBar: 4, sharps: 1, """
            G     D     Em    C     G     C     D     G
            G     D     Em    C     Am    D     G     G
            """)
            .Melody(Clarinet, """
                g4 a b d5 | f#4:2 d:2 | b4 a b g | e5:2 c:2 | d5 c b4 a | c5 e d c | b4 c5 a4 f# | g4:4 |
                g4 a b d5 | f#4:2 d:2 | b4 a b g | e5:2 c:2 | c5 a4 e5 c | d5 a4 f# a | b4:2 d5:2 | b4:4
                """, level: -23, pan: -0.1, room: 0.5)
            .Broken(Plucked, "0 2 3 2", lowest: 40, level: -27, pan: 0.25)
            .Bass(Celli, lowest: 36, level: -32));
}
