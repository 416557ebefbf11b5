using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Kit.Sound.Effects;

/// <summary>
/// The air of a place: a sound without an end, as loud as a whole as loudness says, in LUFS. The recipe gets the length, and
/// every slow movement must run through it a whole number of times.
/// </summary>
public sealed class Ambience(string name, double seconds, double loudness, double lowest, double highest, Func<double, Wave> play)
    : SoundRecipe(name, seconds, loops: true)
{
    protected override int Kilobits => 64;

    protected override Wave Play() => play(Seconds).Master(loudness);

    protected override IEnumerable<string> Problems(Wave heard) => Profile.Endless(lowest, highest).Problems(heard);
}
