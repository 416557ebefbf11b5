using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>The theme in the morning: it floats, and nothing below it hurries.</summary>
internal static class ShipMusic
{
    public static readonly Piece Sunrise = new("sunrise", 72 / 76.0 * 60, loops: true, hall: 2.8, loudness: -21,
        () => new Score(tempo: 76, beatsPerBar: 3, sharps: 2, """
            D     D     Gmaj7 Gmaj7 Em7   A7    D     A7sus4
            D     F#m   G     Em7   Bm    Em    A7    D
            G     G     D/F#  D/F#  Em7   A7    D     A7
            """)
        .Melody(Vibraphone, """
            a4 d5 e | f#:3 | b4:2 d5 | f#:3 | g:2 e | c#:3 | d:3 | _:2 . |
            a4 d5 e | f#:2 a | b:2 a | g:3 | d:2 f# | g:2 e | c#:2 e | d:3 |
            b4:2 d5 | g:3 | a:2 f# | d:3 | e:2 g | c#:2 e | d:3 | .:3
            """, level: -23, pan: 0.1, room: 0.6)
        .Broken(Harp, "0 2 3 4 3 2", lowest: 50, level: -29, pan: -0.25)
        .Pad([Violas, Violins2, Violins], lowest: 57, highest: 74, level: -34, room: 0.6)
        .Bass(Celli, lowest: 38, level: -32));
}
