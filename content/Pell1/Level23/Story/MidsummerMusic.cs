/*
 * Writes one looping polka in seven settings, one for each room. Polka lays the shared tune over
 * the shared chords with the players it is given, and always adds a plucked accompaniment; the
 * story pairs the pieces with rooms by position.
 */
using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>One polka. From room to room it grows slower and softer, and at the cable car only its bass is left.</summary>
internal static class MidsummerMusic
{
    private const string Tune = """
        g4 a b d5 | d:2 b4:2 | c5 b4 a c5 | b4:2 g:2 | g a b d5 | e:2 c:2 | a4 d5 a4 f | g:3 . |
        b4 b d5 d | a4:2 d5:2 | a4 a c5 c | b4:2 g:2 | g a b d5 | e:2 c:2 | a4 d5 a4 f | g:3 .
        """, Chords = """
        G     G     D     G     G     C     D     G
        G     D     D     G     G     C     D     G
        """;

    /// <summary>
    /// Must stay above FromRoomToRoom, because static fields are set in this order and the pieces
    /// take both instruments.
    /// </summary>
    private static readonly Instrument Accordion = new("accordion", 0, 21, 53, 89, 5500, Breathes: true), Bassoon = new("bassoon", 0, 70, 34, 74, 5000, Ahead: 0.02, Breathes: true);

    /// <summary>In the order of the rooms.</summary>
    public static readonly Piece[] FromRoomToRoom =
    [
        Polka("polka-from-above", 132, -23, (Clarinet, 0, -24, 0.5)),
        Polka("polka-in-the-clearing", 122, -24, (Flute, 12, -25, 0.6)),
        Polka("polka-for-a-bear", 104, -25, (Bassoon, -12, -23, 0.5)),
        Polka("polka-behind-the-gate", 112, -26, (Accordion, 0, -27, 0.9)),
        Polka("polka-at-the-wheel", 116, -22, (Accordion, 0, -22, 0.3), (Clarinet, 0, -28, 0.4)),
        Polka("polka-through-a-wall", 88, -26, (MusicBox, 12, -26, 0.6)),
        Polka("polka-without-a-tune", 66, -27),
    ];

    /// <summary>
    /// Sixteen bars of four beats make 64 beats: about 29 seconds at tempo 132 and 58 at 66. Tune
    /// and Chords must both keep to sixteen bars, or the loop no longer fits. Writing 64.0 avoids
    /// whole-number division, which would give 0.
    /// </summary>
    private static Piece Polka(string name, int tempo, double loudness, params (Instrument Who, int Shift, double Level, double Room)[] tunes) =>
        new(name, 64.0 / tempo * 60, loops: true, hall: 2, loudness: loudness, () =>
        {
            var score = new Score(tempo, beatsPerBar: 4, sharps: 1, Chords);
            foreach (var (who, shift, level, room) in tunes)
                score = score.Melody(who, Tune, level: level, pan: -0.1, room: room, shift: shift);
            // Without a melody the accompaniment plays only every other beat.
            return score.Broken(Plucked, tunes.Length == 0 ? "0 . 0 ." : "0 2 1 2", lowest: 38, level: -28, pan: 0.15);
        });
}
