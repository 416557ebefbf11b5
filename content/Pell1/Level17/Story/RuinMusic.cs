/*
 * Holds two looping versions of one tune that share chords and accompaniment and differ in the
 * flute part and slightly in loudness. Marimbas sets the given flute line over the chords, and
 * each piece keeps that call as a function.
 */
using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>A marimba, and a flute that always leaves out the last note of its phrase. In the end it plays it.</summary>
internal static class RuinMusic
{
    private const string Chords = """
        Dm    Dm    Bbmaj7 Bbmaj7 F     F     C     C
        Gm    Gm    Dm     Dm     Bbmaj7 C    Dm    Dm
        """;

    /// <summary>
    /// Sixteen bars of three beats are 48 beats, 40 seconds at tempo 72. Chords and flute lines
    /// must keep sixteen bars, and the length must follow if the tempo changes. The decimal in 72.0
    /// prevents whole-number division, which would give 0.
    /// </summary>
    public static readonly Piece
        ThreeNotes = new("three-notes-and-a-gap", 48 / 72.0 * 60, loops: true, hall: 2.8, loudness: -23, () => Marimbas("""
            a4 d5 e | .:3 | f4 a d5 | .:3 | a4 c5 f | .:3 | g4 c5 e | .:3 |
            b4 d5 g | .:3 | a4 d5 e | .:3 | f5 d b4 | g4 c5 e | .:3 | .:3
            """)),
        FourNotes = new("all-four-on-the-flute", 48 / 72.0 * 60, loops: true, hall: 2.8, loudness: -22, () => Marimbas("""
            a4 d5 e | f:3 | f4 a d5 | f:3 | a4 c5 f | a:3 | g4 c5 e | g:3 |
            b4 d5 g | b:3 | a4 d5 e | f:3 | f5 d b4 | g4 c5 e | d:3 | .:3
            """));

    private static Score Marimbas(string flute) => new Score(tempo: 72, beatsPerBar: 3, sharps: -1, Chords)
        .Melody(Flute, flute, level: -24, pan: 0.12, room: 0.6)
        .Broken(Marimba, "0 2 1", lowest: 45, level: -26, pan: -0.2)
        .Broken(Kalimba, ". 1 .", lowest: 60, level: -33, pan: 0.35, room: 0.6)
        .Bass(Basses, lowest: 29, level: -35);
}
