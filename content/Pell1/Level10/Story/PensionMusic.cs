/*
 * Defines two looping pieces over one waltz: Tune writes chords and melody, and each piece adds
 * its own accompaniment to a fresh score.
 */
using BrindleCove.Content.Kit.Sound.Scores;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>A sleepy waltz. Once somebody walks on tiptoe, so does the tune.</summary>
internal static class PensionMusic
{
    /// <summary>
    /// Sixteen bars of three beats make 48, which at 84 a minute last about 34.3 seconds. Chords,
    /// melody and tempo in Tune must keep to this length, or the loop won't fit. Without the .0 the
    /// division would give zero.
    /// </summary>
    private const double Seconds = 48 / 84.0 * 60;

    public static readonly Piece
        Sleepy = new("sleepy-waltz", Seconds, loops: true, hall: 2.2, loudness: -22, () => Tune(Instrument.Clarinet, 0.5)
            .Broken(Instrument.Piano, "0 2 3", lowest: 41, level: -29, pan: -0.2)
            .Pad([Instrument.Violas, Instrument.Violins2, Instrument.Violins], lowest: 55, highest: 70, level: -37)),
        OnTiptoe = new("waltz-on-tiptoe", Seconds, loops: true, hall: 1.4, loudness: -22,
            () => Tune(Instrument.Plucked, 0.3).Broken(Instrument.Marimba, "0 2 3", lowest: 48, level: -29, pan: 0.2));

    private static Score Tune(Instrument voice, double room) => new Score(tempo: 84, beatsPerBar: 3, sharps: -1, """
        F     Dm    Gm    C7    F     Dm    Gm    C7
        F     Dm    Gm    C7    Bb    C7    F     F
        """)
        .Melody(voice, """
            c5:2 a4 | d5:3 | bb4 d5 g | e:3 | c:2 f | a:2 f | g d bb4 | c5:3 |
            c:2 a4 | d5:3 | bb4 d5 g | bb:2 g | f:2 d | e g e | f:3 | _:2 .
            """, level: -23, pan: 0.1, room: room);
}
