using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>A place of the waggon from near, in the light of eleven bulbs. The room lies behind it.</summary>
/// <param name="x">With <paramref name="y"/>: what the room shows there.</param>
internal abstract class WaggonView(float x, float y, float centimetre, float above, float far = 180) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(196, 172, 180), new(154, 130, 146), new(255, 216, 158), new(64, 22, 62), 0.94f);

    protected override void Behind(Painter p) => p.BlurredAround(WaggonRoom.Ground, x, y, 3);
}
