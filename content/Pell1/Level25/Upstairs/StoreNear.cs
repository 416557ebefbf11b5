using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>A place of the expedition store from near, in pink light from above.</summary>
/// <param name="x">With <paramref name="y"/>: what the store shows there.</param>
internal abstract class StoreNear(float x, float y, float centimetre, float above, float far = 200) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(178, 146, 168), new(138, 112, 128), new(255, 202, 172), new(70, 32, 78), 1);

    protected override void Behind(Painter p) => p.BlurredAround(StoreRoom.Ground, x, y, 2.6f);
}

/// <summary>A place of the control room from near, by the light of the small town.</summary>
/// <inheritdoc cref="StoreNear"/>
internal abstract class ControlNear(float x, float y, float centimetre, float above, float far = 200) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(132, 136, 186), new(112, 104, 146), new(255, 200, 130), new(16, 20, 62), 1);

    protected override void Behind(Painter p) => p.BlurredAround(ControlRoom.Ground, x, y, 2.6f);
}
