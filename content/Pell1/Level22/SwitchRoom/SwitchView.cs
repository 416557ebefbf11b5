using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>A place of the switch room from near, below a ladle that shines. The room lies behind it.</summary>
/// <param name="x">With <paramref name="y"/>: what the room shows there.</param>
internal abstract class SwitchView(float x, float y, float centimetre, float above, float far = 180) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(168, 178, 166), new(136, 148, 144), new(255, 214, 144), new(20, 44, 48), 0.92f);

    protected override void Behind(Painter p) => p.BlurredAround(SwitchVault.Ground, x, y, 3);
}
