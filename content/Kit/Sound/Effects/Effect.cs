/*
 * Renders one finite sound: runs its recipe, compares the audible length with the declared one,
 * then cuts, fades and sets the peak loudness.
 */
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Kit.Sound.Effects;

/// <summary>A short sound by recipe. Loudness is that of its strongest moment, in LUFS.</summary>
public sealed class Effect(string name, double seconds, double loudness, Profile profile, Func<Wave> play)
    : SoundRecipe(name, seconds, loops: false)
{
    private const double Tolerance = 0.02;

    protected override int Kilobits => 64;

    protected override Wave Play()
    {
        var wave = play().HighPass(25);
        // Measured before Resize, which would hide a wrong length. With 0.9 declared, 0.91 passes
        // and 0.93 throws.
        var end = Measure.End(wave);
        if (end > Seconds + Tolerance || end < Seconds - Tolerance)
            throw new InvalidDataException($"The sound '{Name}' can be heard for {end:0.00} s, but its recipe says {Seconds:0.00}.");
        return wave.Resize(Wave.Samples(Seconds)).Fade(0, 0.01).MasterPeak(loudness);
    }

    protected override IEnumerable<string> Problems(Wave heard) => profile.Problems(heard);
}
