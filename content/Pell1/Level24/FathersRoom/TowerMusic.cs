using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>The tune of the house in its bright key, for as few instruments as there are people awake.</summary>
internal static class TowerMusic
{
    private const string Tune = "a4 d5 e | f:2 e | d:2 f | c:3 | d g a | b:2 a | g f e | d:3";

    public static readonly Piece SheAnswers = new("she-answers", 48 / 58.0 * 60, loops: true, hall: 3.2, loudness: -25, () => new Score(tempo: 58, beatsPerBar: 3, sharps: 2, "D D/F# Bm A G G/B A7 D D D/F# Bm A G G/B A7 D")
        .Melody(Piano, Tune, level: -24, pan: -0.1, room: 0.5)
        .Melody(Celesta, Tune, level: -29, pan: 0.2, room: 0.6, fromBar: 9, shift: 12)
        .Melody(Clarinet, Tune, level: -27, pan: -0.2, room: 0.5, fromBar: 9, shift: -12)
        .Broken(Harp, "0 1 2", lowest: 38, level: -32, pan: -0.25));
}
