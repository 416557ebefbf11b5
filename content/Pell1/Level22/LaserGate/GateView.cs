using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>A close-up at the laser gate: butter yellow from the soup cupboard, and a breath of signal red.</summary>
/// <param name="x">With <paramref name="y"/>: where it lies in the yard, which is seen behind it.</param>
internal abstract class GateView(float x, float y, float centimetre, float above, float far) : SmallSet(Evening, centimetre, above, far)
{
    public static readonly Mood Evening = new(new(164, 150, 196), new(146, 122, 164), new(255, 214, 140), new(48, 26, 86), 0.95f);

    protected override void Behind(Painter p) => p.BlurredAround(LaserYard.Ground, x, y);
}
