/*
 * Holds the level's three looping pieces as note text, with a score that is built by a function
 * when the piece is wanted. The three are sixteen bars of four beats: the leading voice plays
 * eight bars twice, and a second voice joins for the repeat.
 */
using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>On tiptoe through an observatory. Whoever asks for something does so in the same tune, only slower.</summary>
internal static class NightMusic
{
    /// <summary>
    /// Eight bars, divided by strokes. A number after a colon is a length in beats, so a:3 and a
    /// dot fill one bar.
    /// </summary>
    private const string Tune = """
        d4 . a . | f . d . | g . a# . | a:3 . | d5 . c . | a4 . f . | e . c# . | d:3 .
        """;

    /// <summary>His, with an answer to each.</summary>
    private const string FourNotes = "a4 d5 e f | f:2 d:2 | c:2 a4:2 | g:2 e:2 | a d5 e f | f:2 d:2 | e:2 c:2 | f:4";

    /// <summary>
    /// One chord for each of the sixteen bars. Two pieces share them, so a change here is heard in
    /// both.
    /// </summary>
    private const string Chords = """
        Dm    Dm    Gm    A     Bb    F     A     Dm
        Dm    Dm    Gm    A     Bb    F     A     Dm
        """;

    /// <summary>
    /// The length is 64 beats over the tempo, in seconds: 64 / 84.0 * 60 is about 45.7. It has to
    /// follow the tempo given to Score, or the loop closes at the wrong place. The .0 matters,
    /// since 64 / 84 in whole numbers is 0.
    /// </summary>
    public static readonly Piece
        OnTiptoe = new("on-tiptoe", 64 / 84.0 * 60, loops: true, hall: 2.4, loudness: -24, () => new Score(tempo: 84, beatsPerBar: 4, sharps: -1, Chords)
            .Melody(Plucked, $"{Tune.Trim()} | {Tune.Trim()}", level: -23, pan: -0.1, room: 0.5)
            .Melody(Clarinet, "d4:2 f:2 | a:3 . | g:2 d:2 | e:3 . | f:2 d:2 | c:3 . | c#:2 e:2 | d:3 .", level: -26, pan: 0.15, room: 0.6, fromBar: 9)
            .Broken(Vibraphone, "0 . 2 .", lowest: 62, level: -32, pan: 0.25)),
        ThreeApologies = new("three-apologies", 64 / 58.0 * 60, loops: true, hall: 3.2, loudness: -25, () => new Score(tempo: 58, beatsPerBar: 4, sharps: -1, Chords)
            .Melody(Celli, "d3:2 a:2 | f:3 . | g:2 a#:2 | a:3 . | d4:2 a#3:2 | a:3 . | e:2 c#:2 | d:3 .", level: -24, pan: -0.15, room: 0.6)
            .Melody(MusicBox, "d4:2 f:2 | a:3 . | g:2 d:2 | e:3 . | f:2 d:2 | c:3 . | c#:2 e:2 | d:3 .", level: -28, pan: 0.15, room: 0.6, fromBar: 9)
            .Broken(Harp, "0 1 2 3", lowest: 50, level: -31, pan: 0.2)),
        TheKitchenAnswers = new("kitchen-answers", 64 / 66.0 * 60, loops: true, hall: 3, loudness: -25, () => new Score(tempo: 66, beatsPerBar: 4, sharps: -1, """
            Dm    Bb    F     C     Dm    Bb    C     F
            Dm    Bb    F     C     Dm    Bb    C     F
            """)
            .Melody(MusicBox, $"{FourNotes} | {FourNotes}", level: -25, pan: 0.1, room: 0.6)
            .Melody(Clarinet, "f4:2 a:2 | a#:3 . | a:2 f:2 | e:3 . | f:2 a:2 | a#:3 . | g:2 e:2 | f:3 .", level: -28, pan: -0.15, room: 0.6, fromBar: 9)
            .Broken(Harp, "0 1 2 1", lowest: 50, level: -31, pan: -0.2));
}
