using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Kit.Sound;

/// <summary>
/// The game's music. Its tune goes up a fourth, then two steps (a d e f), and is written in letters without sharps or flats, so
/// the key decides: one flat makes it dark, two sharps make the same letters bright. The dark and the warm house both rest on
/// D: fade from one to the other in 2 s when the light comes on.
/// </summary>
public static class Music
{
    internal const string
        Question = "a4 d5 e | f:2 e | d:2 f | c:3 | d g a | b:2 a | g f e | e:3",
        Answer = "a4 d5 e | f:2 g | a:2 f | d:2 e | f e d | e:2 c# | d:3 | _:2 .",
        Farewell = "a4 d5 e | f:2 e | d:2 f | c:2 d | b4:2 d5 | e:2 c# | d:3 | _:2 .";

    // A loop lasts as long as its beats: their number / tempo * 60.
    public static readonly Piece
        Title = new("title", 96 / 80.0 * 60, loops: true, hall: 2.8, loudness: -20, HarbourAtNight),
        DarkHouse = new("dark-house", 72 / 63.0 * 60, loops: true, hall: 3.6, loudness: -21, HouseInTheDark),
        WarmHouse = new("warm-house", 96 / 92.0 * 60, loops: true, hall: 2.0, loudness: -20, HouseWithLight),
        CutScene = new("cut-scene", 3, loops: false, hall: 2.4, loudness: -18, SomethingHappens);

    private static Instrument[] Strings => [Violas, Violins2, Violins];

    // Waves in the harp, the theme in the celesta, and the lighthouse as a clarinet in the middle.
    private static Score HarbourAtNight() => new Score(tempo: 80, beatsPerBar: 3, sharps: -1, """
            Dm    Dm/C  Bbmaj7 F/A    Gm    Gm/F  Dm/A  A
            Dm    Dm/C  Bbmaj7 Gm/Bb  Gm7   A7/G  Dm/F  Dm
            F     C/E   Dm     Am/C   Bb    F     Gm/Bb A
            Dm    Dm/C  Bbmaj7 F/A    Gm    A7/G  Dm/F  Dm
            """)
        .Melody(Celesta, Question, level: -22, pan: 0.1, room: 0.45)
        .Melody(Celesta, Answer, level: -22, pan: 0.1, room: 0.45, fromBar: 9)
        .Melody(Clarinet, "c5 f g | a:2 g | f:2 a | e:3 | d f b | c6:2 a5 | b a g | a:2 .", level: -23, pan: -0.2, room: 0.45, fromBar: 17)
        .Melody(Celesta, Farewell, level: -23, pan: 0.1, room: 0.5, fromBar: 25)
        .Melody(MusicBox, ". . . | . . a5 | . . . | . . f5 | . . . | . . . | . a5 d6 | a6:2 .", level: -32, pan: 0.4, room: 0.7, fromBar: 25)
        .Broken(Harp, "0 1 2 3 2 1", lowest: 38, level: -27, pan: -0.25)
        .Pad(Strings, lowest: 55, highest: 70, level: -34, room: 0.5, fromBar: 9)
        .Bass(Celli, lowest: 36, level: -31)
        .Bass(Basses, lowest: 29, level: -33, fromBar: 17);

    // The theme comes in pieces, over one low note and chords from outside the key.
    private static Score HouseInTheDark() => new Score(tempo: 63, beatsPerBar: 3, sharps: -1, """
            Dm    Dm    Bbmaj7/D Bbmaj7/D Gm/D  Gm/D  A7/C# A/C#
            Dm/C  Dm/C  Bm7b5    Bbmaj7   Gm7   Gm/Bb A7sus4 A
            Dm    Dm    Ebmaj7   Ebmaj7   Gm6   A     Dm     Dm
            """)
        .Melody(Piano, """
            .:3 | a4 d5 e | f:3 | _:2 . | d g a | b:3 | a:2 e | _:3 |
            .:3 | a4 d5 f | a:3 | _:2 . | f5 d b4 | d5:3 | d5:2 e | _:3 |
            .:3 | a4 d5 e | g:3 | _:2 . | b4 d5 e | c#:3 | d:3 | _:2 .
            """, level: -23, room: 0.6)
        .Melody(MusicBox, """
            .:3 | .:3 | .:3 | . a5 d6 | .:3 | .:3 | .:3 | . a5 e6 |
            .:3 | .:3 | .:3 | . f5 d6 | .:3 | .:3 | .:3 | . a5 c#6 |
            .:3 | .:3 | .:3 | . g5 b5 | .:3 | .:3 | .:3 | . a5 d6
            """, level: -32, pan: 0.45, room: 0.9)
        .Pad([Violas, Violins2], lowest: 53, highest: 70, level: -33, room: 0.6)
        .Bass(Celli, lowest: 36, level: -30)
        .Broken(Harp, "0 . . 1 . .", lowest: 36, level: -33, pan: -0.3, room: 0.5);

    // The same letters with the lights on: two sharps, a moving harp, clarinet and full strings.
    private static Score HouseWithLight() => new Score(tempo: 92, beatsPerBar: 3, sharps: 2, """
            D     F#m/C# Bm7   A     G     D/F#  Em7   A
            D     D/F#   Bm7   G/B   Gmaj7 A7/G  D/F#  D
            G     D/F#   Em7   Bm/D  G     D/F#  Em7   A
            D     F#m/C# Bm7   A     G     A7/G  D/F#  D
            """)
        .Melody(Clarinet, Question, level: -22, pan: -0.1, room: 0.35)
        .Melody(Clarinet, Answer, level: -22, pan: -0.1, room: 0.35, fromBar: 9)
        .Melody(Celesta, "d5 g a | a:2 f | g:2 b | f:3 | d g b | d6:2 a5 | b a g | e:3", level: -22, pan: 0.2, room: 0.4, fromBar: 17)
        .Melody(Clarinet, Farewell, level: -22, pan: -0.1, room: 0.35, fromBar: 25)
        .Melody(Celesta, Farewell, level: -28, pan: 0.2, room: 0.4, fromBar: 25, shift: 12)
        .Broken(Harp, "0 1 2 3 2 1", lowest: 38, level: -26, pan: -0.25)
        .Pad(Strings, lowest: 55, highest: 70, level: -32)
        .Bass(Celli, lowest: 36, level: -29)
        .Bass(Basses, lowest: 29, level: -32, fromBar: 9);

    // The call from below, left open on a chord that asks for more.
    private static Score SomethingHappens() => new Score(tempo: 120, beatsPerBar: 3, sharps: -1, "Dm Bbmaj7/D Bbmaj7/D")
        .Melody(Piano, "a3:0.5 d4:0.5 e:0.5 f:1.5 | a:3 | _:3", level: -21, room: 0.5)
        .Melody(Celesta, ".:3 | . . d6 | a:3", level: -29, pan: 0.3, room: 0.7)
        .Pad([Tremolo, Tremolo, Tremolo], lowest: 53, highest: 72, level: -27, room: 0.5)
        .Bass(Timpani, lowest: 38, level: -26)
        .Bass(Basses, lowest: 38, level: -25);
}
