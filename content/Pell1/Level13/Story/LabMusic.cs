/*
 * Holds the laboratory's waltz as scores: an accompaniment, five melodies that join it, and a
 * faster dance with everything together. Beat lays the broken chords, Joining turns each entry of
 * parts into a loop of its own, and Dance folds all entries onto one accompaniment. Chords, parts
 * and lengths have to agree at 32 bars of three beats, or the loops drift apart.
 */
using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>
/// A waltz for plucked strings. Each glass that is finished brings an instrument: they have played along all the time, only nobody
/// could hear them. All together they are Inspector's dance.
/// </summary>
internal static class LabMusic
{
    /// <summary>
    /// 32 bars of 3 beats are 96 beats, which at 138 a minute last about 41.7 seconds. Another
    /// number of bars needs a new 96 here and in Dance.
    /// </summary>
    private const double Tempo = 138, Seconds = 96 / Tempo * 60;

    /// <summary>
    /// One chord to a bar, eight to a row.
    /// </summary>
    private const string Chords = """
        F     F     Gm    C7    C7    C7    F     F
        F     F     Bb    Bb    F/C   C7    F     F
        Dm    Dm    Gm    Gm    C7    C7    F     A7
        Dm    Dm    Gm    Gm    Bb    C7    F     F
        """;

    /// <summary>
    /// Every bar has to fill three beats: "c6:2 a5" is 2 + 1, and ".:3" is silent throughout.
    /// Joining keeps this order, and since it reads the array at once, parts must stay above it.
    /// </summary>
    private static readonly (Instrument Plays, string Notes, double Level, double Pan)[] parts =
    [
        (Flute, """
            c5 f a | c6:2 a5 | b:2 g | e:3 | c5 e g | b:2 g | a:2 f | c:3 |
            c5 f a | c6:2 f | d:2 b5 | f:3 | a c6 a5 | g:2 e | f:3 | .:3 |
            d6:2 a5 | f:2 a | b:2 g | d:3 | c6:2 g5 | e:2 g | a:2 f | e:3 |
            d6:2 a5 | f a d6 | b5:2 g | d6:3 | f d b5 | c6 g5 e | f:3 | .:3
            """, -23, 0.2),
        (Glockenspiel, """
            .:3 | . . c7 | .:3 | . . c7 | .:3 | . . c7 | .:3 | . a6 c7 |
            .:3 | . . c7 | .:3 | . . d7 | .:3 | . . c7 | .:3 | a6 c7 f |
            .:3 | . . d7 | .:3 | . . d7 | .:3 | . . c7 | .:3 | . . e7 |
            .:3 | . . d7 | .:3 | . . d7 | .:3 | . . c7 | .:3 | a6 c7 f
            """, -31, -0.4),
        (Celesta, """
            .:3 | .:3 | .:3 | . g5 c6 | .:3 | .:3 | .:3 | f6 c a5 |
            .:3 | .:3 | .:3 | . b5 d6 | .:3 | .:3 | . a5 c6 | f c a5 |
            .:3 | .:3 | .:3 | . g5 b | .:3 | .:3 | .:3 | . a5 c#6 |
            .:3 | .:3 | .:3 | . g5 b | .:3 | .:3 | . a5 c6 | f:2 .
            """, -25, 0.4),
        (MutedTrumpet, """
            .:3 | .:3 | .:3 | .:3 | .:3 | .:3 | . c4 f | a:2 . |
            .:3 | .:3 | .:3 | .:3 | .:3 | .:3 | . c5 a4 | f:2 . |
            . f4 f | a:2 . | . g4 g | b:2 . | . g4 g | b:2 . | . a4 a | c#5:2 . |
            . f4 f | a:2 . | . g4 g | b:2 . | .:3 | .:3 | . c5 a4 | f:2 .
            """, -26, -0.15),
        (Clarinet, """
            a4:3 | f:3 | d:3 | g:3 | e:3 | c5:3 | a4:3 | f:3 |
            a4:3 | f:3 | b:3 | d5:3 | c:3 | b4:3 | a:3 | c5:2 . |
            f4:3 | d:3 | b:3 | g:3 | e:3 | c5:3 | c:3 | c#:3 |
            d5:3 | a4:3 | b:3 | g:3 | f:3 | e:3 | a:3 | c5:2 .
            """, -26, -0.3),
    ];

    /// <summary>
    /// Shares tempo, length and looping with the pieces in Joining, so they fit when started
    /// together.
    /// </summary>
    public static readonly Piece Waltz = new("cellar-waltz", Seconds, loops: true, hall: 1.8, loudness: -23, Beat);

    /// <summary>Nose, hand, eye, tongue and ear.</summary>
    public static readonly Piece[] Joining = [.. parts.Select(part => new Piece($"cellar-{part.Plays.Name.Replace(' ', '-')}", Seconds, loops: true, hall: 1.8,
        loudness: part.Level, () => new Score(Tempo, beatsPerBar: 3, sharps: -1, Chords).Melody(part.Plays, part.Notes, part.Level, part.Pan, room: 0.4)))];

    /// <summary>All of it, a little faster, for a very small rat.</summary>
    public static readonly Piece Dance = new("inspectors-dance", 96 / 152.0 * 60, loops: true, hall: 1.8, loudness: -19, () =>
        parts.Aggregate(Beat(152), (score, part) => score.Melody(part.Plays, part.Notes, part.Level, part.Pan, room: 0.3)));

    /// <summary>
    /// Without a parameter, so that Waltz can pass it on as it is.
    /// </summary>
    private static Score Beat() => Beat(Tempo);

    /// <summary>
    /// Makes a new score at each call, so the melodies Dance adds stay out of the waltz.
    /// </summary>
    private static Score Beat(double tempo) => new Score(tempo, beatsPerBar: 3, sharps: -1, Chords)
        .Broken(Plucked, "0 2 3", lowest: 41, level: -25, pan: 0.1);
}
