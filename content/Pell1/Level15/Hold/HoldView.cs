using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>A place in the hold, seen from near; behind it lies the room, out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class HoldView(float x, float y, float centimetre, float above, float far = 150) : SmallSet(ShipLight.Hold, centimetre, above, far)
{
    protected static readonly Material Boards = Material.Oak.Of(new(128, 110, 88));

    protected override void Behind(Painter p) => p.BlurredAround(HoldRoom.Ground, x, y);
}
