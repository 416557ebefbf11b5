/*
 * Writes three looping pieces as text: a chord for each bar, and tunes with their bars parted by
 * strokes. Each Piece gets a function that builds its Score, so the Score isn't made along with
 * the field. Length, chords and tunes are given separately and have to agree in their number of
 * bars.
 */
using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>The tune of the title page, played backwards. On the shore it begins at its beginning.</summary>
internal static class FortMusic
{
    private const string Backwards = """
        e5:4 | e f g . | a b:2 . | a g d . | c:4 | f d:2 . | e f:2 . | e d a4:2 |
        """;

    private static readonly Instrument Bassoon = new("bassoon", 0, 70, 34, 74, 5000, Ahead: 0.02, Breathes: true), Spoons = new("spoons", 0, 115, 40, 96, 7000);

    /// <summary>
    /// 64 beats are 16 bars of 4, about 45.7 seconds at 84. The tune has eight bars and is given
    /// twice; the second copy loses its last stroke, so that the text ends with a note.
    /// </summary>
    public static readonly Piece
        SoupMarch = new("soup-march", 64 / 84.0 * 60, loops: true, hall: 1.8, loudness: -23, () => new Score(tempo: 84, beatsPerBar: 4, sharps: -1, """
            A     C     Gm    Gm    F     Bb    Dm    Dm
            A     C     Gm    Gm    F     Bb    A     Dm
            """)
            .Melody(Bassoon, $"{Backwards} {Backwards.Trim().TrimEnd('|')}", level: -22, pan: -0.1, room: 0.4, shift: -24)
            .Melody(Spoons, Spooned(16), level: -31, pan: 0.3, room: 0.3)
            .Broken(Plucked, "0 2 1 2", lowest: 38, level: -29, pan: 0.15)),
        ShoreBackwards = Strings("shore-backwards", "A     C     Gm    Gm    F     Bb    Dm    Dm", "e5:3 | e f g | a b:2 | a g d | c:3 | f d:2 | e f:2 | e d a4"),
        ShoreForwards = Strings("shore-forwards", "Dm    F     Bb    F     Gm    Gm    A     Dm", "a4 d5 e | f:2 e | d:2 f | c:3 | d g a | b:2 a | g f e | d:3");

    private static string Spooned(int bars) => string.Join(" | ", Enumerable.Range(0, bars).Select(bar => bar % 4 == 3 ? "c5 c . c" : "c5 . c ."));

    /// <summary>
    /// Expects eight chords and eight bars of tune: the doubled chords make 16 bars of 3, so 48
    /// beats or 40 seconds. The violins have the tune first, and the celli repeat it from bar 9, an
    /// octave lower.
    /// </summary>
    private static Piece Strings(string name, string chords, string tune) => new(name, 48 / 72.0 * 60, loops: true, hall: 3, loudness: -23, () => new Score(tempo: 72, beatsPerBar: 3, sharps: -1, $"{chords} {chords}")
        .Melody(Violins, tune, level: -23, pan: 0.1, room: 0.5)
        .Melody(Celli, tune, level: -27, pan: -0.2, room: 0.5, fromBar: 9, shift: -12)
        .Broken(Harp, "0 1 2", lowest: 38, level: -31, pan: -0.25));
}
