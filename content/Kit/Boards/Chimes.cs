/*
 * Builds a short celesta sound for each pitch in a rising row of seven and offers them in that
 * order, so a higher index in Notes plays a higher note.
 */
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Kit;

/// <summary>The notes of Father's games: a line sings as it grows.</summary>
internal static class Chimes
{
    /// <summary>
    /// The order counts: a pitch's position is its index in Notes.
    /// </summary>
    private static readonly int[] Scale = [74, 76, 78, 81, 83, 86, 88];

    public static SoundRecipe[] Notes { get; } = [.. Scale.Select((pitch, i) => new Effect($"chime-{i}", 1, -19, new(60, 900, 500, 4000), () => Chime(pitch)))];

    private static Wave Chime(int pitch) => Orchestra.Strike(Instrument.Celesta, pitch, 0.3, 0.7, ring: 0.9).With(Reverb.Study, 0.2).Cut(0, 1).Fade(0, 0.15);
}
