using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Kit.Sound;

/// <summary>Stands in for a voice that is missing: the line stays up as long as it would be spoken.</summary>
public sealed class Silence(string name, double seconds) : SoundRecipe(name, seconds, loops: false)
{
    protected override int Kilobits => 6;

    protected override Wave Play() => new(Seconds);

    protected override IEnumerable<string> Problems(Wave heard) => heard.Peak() > 0 ? ["it can be heard"] : [];
}
