using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>One slow waltz of the harbour at night. Behind the wall a clock goes along with it.</summary>
internal static class QuayMusic
{
    public static readonly Piece
        Waltz = new("quay-waltz", 72 / 88.0 * 60, loops: true, hall: 2.6, loudness: -21, () => Tune()),
        WaltzAndClock = new("quay-waltz-and-clock", 72 / 88.0 * 60, loops: true, hall: 1.8, loudness: -21,
            () => Tune().Broken(MusicBox, "1 3 2", lowest: 62, level: -33, pan: 0.35));

    private static Score Tune() => new Score(tempo: 88, beatsPerBar: 3, sharps: -1, """
            Dm    Gm/D  A7/C# Dm    Bbmaj7 F/A   Gm    A
            Dm    Gm/D  A7/C# Dm    Bbmaj7 Gm    A7    Dm
            F     C/E   Dm    Am    Bb     F/A   Gm    A
            """)
        .Melody(Clarinet, """
            a4 d5 e | f:2 g | e:3 | d:2 . | d5 f a | a:2 c6 | b5:2 g | c#5:3 |
            a4 d5 e | f:2 g | e:2 g | f:2 . | d5 f a | b4 d5 g | e:2 c# | d:3 |
            c5 f g | g:2 e | f a f | e:3 | b5 f d | c:2 f | d:2 g | e:2 .
            """, level: -23, pan: -0.1, room: 0.5)
        .Broken(Harp, "0 2 3", lowest: 38, level: -27, pan: -0.25)
        .Bass(Celli, lowest: 36, level: -31);
}
