using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Outside it is slow, high and thin. Indoors somebody hums a small waltz, and Father's music box knows it, too.</summary>
internal static class StationMusic
{
    private const string Chords = """
        D     D     A7    A7    A7    A7    D     D
        G     G     D     D     Em    A7    D     D
        Bm    Bm    A7    A7    Bm    Bm    Em    Em
        G     A7    D     Bm    Em    A7    D     D
        """;

    private const string Tune = """
        f#4 a d5 | f#:2 d | e:2 c# | a4:3 | e a c#5 | e:2 c# | d:2 a4 | f#:3 |
        b4:2 d5 | g:2 f# | f#:2 d | a4:3 | g b e5 | g:2 c# | d:3 | .:3 |
        b4 d5 f# | b:2 f# | a:2 e | c#:3 | d f# b | d6:2 b5 | g:2 e | b4:3 |
        d5:2 g | a:2 c#6 | d:2 a5 | f#:2 d | e:2 g | e:2 c# | d:3 | .:3
        """;

    public static readonly Piece
        Midnight = new("midnight-sun", 64 / 63.0 * 60, loops: true, hall: 3, loudness: -24, () => new Score(tempo: 63, beatsPerBar: 4, sharps: 1, """
            Em    C     G     D     Em    C     Am    B7
            Em    C     G     D     Am    C     B7    Em
            """)
            .Melody(Violins, """
                e5:4 | g:3 e | d:4 | a:3 f# | e:4 | g:2 c6:2 | a5:4 | f#:2 d#:2 |
                e:3 f# | g:4 | b:3 a | f#:4 | e:2 c:2 | e:2 g:2 | f#:3 d# | e:4
                """, level: -28, pan: -0.15, room: 0.8)
            .Melody(Celesta, """
                .:2 b5 . | .:4 | .:2 d6 g | .:4 | .:2 b5 e6 | .:4 | .:2 c6 e | .:4 |
                .:2 b5 . | .:2 e6 g | .:4 | .:2 a5 d6 | .:4 | .:4 | .:2 b5 f#6 | e:2 .:2
                """, level: -29, pan: 0.3, room: 0.7)
            .Broken(Harp, "0 . 2 .", lowest: 45, level: -32, pan: 0.1)),
        Waltz = new("station-waltz", 96 / 120.0 * 60, loops: true, hall: 1.8, loudness: -23, () => new Score(tempo: 120, beatsPerBar: 3, sharps: 2, Chords)
            .Melody(Clarinet, Tune, level: -25, pan: -0.1, room: 0.5)
            .Broken(Plucked, "0 2 3", lowest: 41, level: -28, pan: 0.2)),
        MusicBoxWaltz = new("music-box-waltz", 96 / 96.0 * 60, loops: true, hall: 1.6, loudness: -24, () => new Score(tempo: 96, beatsPerBar: 3, sharps: 2, Chords)
            .Melody(MusicBox, Tune, level: -24, pan: 0, room: 0.3));
}
