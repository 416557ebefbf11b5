using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Toys.Kit;

/// <summary>One piece for all toys: the tune of the game over a music box. Each toy plays it on an instrument of its own.</summary>
internal static class ToyTune
{
    private const int Bars = 16, Usual = 96;

    /// <param name="shift">Half tones up, for instruments that sound high.</param>
    public static Piece On(Instrument lead, int shift = 0, int tempo = Usual) =>
        new($"toy-tune-{lead.Name.Replace(' ', '-')}{(tempo == Usual ? "" : $"-{tempo}")}", Bars * 3 * 60.0 / tempo, loops: true, hall: 1.4, loudness: -23, () => Write(lead, shift, tempo));

    private static Score Write(Instrument lead, int shift, int tempo) => new Score(tempo, beatsPerBar: 3, sharps: 2, """
            D     F#m/C# Bm7   A     G     D/F#  Em7   A
            D     D/F#   Bm7   G/B   Gmaj7 A7/G  D/F#  D
            """)
        .Melody(lead, Music.Question, level: -22, pan: -0.1, room: 0.3, shift: shift)
        .Melody(lead, Music.Answer, level: -22, pan: -0.1, room: 0.3, fromBar: 9, shift: shift)
        .Broken(MusicBox, "0 2 3", lowest: 62, level: -30, pan: 0.3);
}
