using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>A place of the corridor from near, below its one bulb.</summary>
/// <param name="x">With <paramref name="y"/>: what the corridor shows there.</param>
internal abstract class CorridorView(float x, float y, float centimetre, float above, float far = 200) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(186, 178, 176), new(150, 142, 156), new(255, 214, 150), new(24, 26, 78), 0.9f);

    protected override void Behind(Painter p) => p.BlurredAround(CorridorRoom.Ground, x, y, 2.8f);
}
