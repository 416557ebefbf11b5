/*
 * Sets one tune twice as looping music, slowly for music box, vibraphone and harp, and faster for
 * clarinet, celli and plucked strings.
 */
using BrindleCove.Content.Kit.Sound.Scores;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>The tune of the title page for one small bowl, and a boat song for a boat that hangs.</summary>
internal static class HarbourMusic
{
    /// <summary>
    /// Eight bars of three beats, while the chords run for sixteen, so a voice with fromBar: 9
    /// takes the second half.
    /// </summary>
    private const string Tune = "a4 d5 e | f:2 e | d:2 f | c:3 | d g a | b:2 a | g f e | d:3";

    /// <summary>
    /// Length in seconds: 16 bars of 3 beats are 48, which at tempo 80 last 36. Without the .0 the
    /// division would give 0.
    /// </summary>
    public static readonly Piece
        Moonlight = new("small-bowl", 48 / 60.0 * 60, loops: true, hall: 3.2, loudness: -24, () => new Score(tempo: 60, beatsPerBar: 3, sharps: -1, "Dm F Bb F Gm Gm A Dm Dm F Bb F Gm Gm A Dm")
            .Melody(MusicBox, Tune, level: -24, pan: 0.1, room: 0.5)
            .Melody(Vibraphone, Tune, level: -29, pan: -0.2, room: 0.5, fromBar: 9)
            .Broken(Harp, "0 1 2", lowest: 38, level: -31, pan: -0.25)),
        Barcarole = new("barcarole-in-a-dry-dock", 48 / 80.0 * 60, loops: true, hall: 2.6, loudness: -23, () => new Score(tempo: 80, beatsPerBar: 3, sharps: -1, "Dm F Bb F Gm Gm A Dm Dm F Bb F Gm Gm A Dm")
            .Melody(Clarinet, Tune, level: -23, pan: 0.1, room: 0.4, fromBar: 9)
            .Melody(Celli, Tune, level: -25, pan: -0.2, room: 0.5, shift: -12)
            .Broken(Plucked, "0 2 1", lowest: 38, level: -29, pan: 0.2));
}
