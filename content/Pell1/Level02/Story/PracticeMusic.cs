using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>What a waiting room plays while nobody comes: the game's four notes as a polite bossa nova.</summary>
internal static class PracticeMusic
{
    public static readonly Piece WaitingRoom =
        new("waiting-room", 96 / 108.0 * 60, loops: true, hall: 1.4, loudness: -21, PleaseTakeASeat);

    private static Score PleaseTakeASeat() => new Score(tempo: 108, beatsPerBar: 4, sharps: 2, """
            Dmaj7 Bm7   Em7 A7 Dmaj7 Bm7   Em7 A7
            Gmaj7 F#m7  Em7 A7 Gmaj7 F#m7  Em7 A7sus4
            Dmaj7 Bm7   Em7 A7 D     Bm7   Em7 A7
            """)
        .Melody(Vibraphone, """
            a4:1.5 d5:0.5 e f | f:2 . d | e:1.5 g:0.5 b:2 | a:3 . | a4:1.5 d5:0.5 e f | a:2 . f | g:1.5 e:0.5 d b4 | c5:3 . |
            .:4 | .:4 | .:4 | .:4 | .:4 | .:4 | .:4 | .:4 |
            a4:1.5 d5:0.5 e f | f:2 . d | e:1.5 g:0.5 b:2 | a:2 g e | f:1.5 d:0.5 a4 d5 | b4:2 . d5 | e:1.5 d:0.5 b4 d5 | c:3 .
            """, level: -22, pan: 0.15, room: 0.35)
        .Melody(Clarinet, """
            b5:1.5 a:0.5 g b | a:2 . f | g:1.5 f:0.5 e g | e:3 . | b:1.5 a:0.5 g d | a:2 . f | g:1.5 b:0.5 g e | d:3 .
            """, level: -23, pan: -0.15, room: 0.35, fromBar: 9)
        .Broken(Piano, ". 2 . 3 . 2 3 .", lowest: 43, level: -30, pan: -0.3, room: 0.3)
        .Broken(Plucked, "0 . . 0 0 . . 0", lowest: 36, level: -27, room: 0.2)
        .Pad([Violas, Violins2, Violins], lowest: 55, highest: 70, level: -36);
}
