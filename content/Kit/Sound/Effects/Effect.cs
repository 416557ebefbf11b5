using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Kit.Sound.Effects;

/// <summary>
/// A short sound by recipe. Loudness is that of its strongest moment, in LUFS; Seconds must hold all that can be heard.
/// </summary>
public sealed class Effect(string name, double seconds, double loudness, Profile profile, Func<Wave> play)
    : SoundRecipe(name, seconds, loops: false)
{
    protected override int Kilobits => 64;

    protected override Wave Play() =>
        play().HighPass(25).Resize(Wave.Samples(Seconds)).Fade(0, 0.01).MasterPeak(loudness);

    protected override IEnumerable<string> Problems(Wave heard) => profile.Problems(heard);
}
