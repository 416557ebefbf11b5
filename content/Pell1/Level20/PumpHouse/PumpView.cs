using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>A place of the pump house, seen from near, and the room behind it, out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class PumpView(float x, float y, float centimetre, float above = 6, float far = 260, float nearer = 2.2f) : SmallSet(Light, centimetre, above, far)
{
    /// <summary>Morning that has gone through water.</summary>
    public static readonly Mood Light = new(new(158, 178, 186), new(130, 148, 156), new(236, 246, 208), new(14, 50, 70), 0.95f);

    protected override void Behind(Painter p) => p.BlurredAround(PumpRoom.Ground, x, y, nearer);
}
