using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>A place of the store from near. Behind it, the city of tins.</summary>
/// <param name="x">With <paramref name="y"/>: what the room shows there.</param>
internal abstract class StoreView(float x, float y, float centimetre, float above, float far = 180) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(166, 174, 196), new(134, 142, 168), new(255, 226, 182), new(30, 40, 70), 0.9f);

    protected override void Behind(Painter p) => p.BlurredAround(TinCity.Ground, x, y, 3);
}
