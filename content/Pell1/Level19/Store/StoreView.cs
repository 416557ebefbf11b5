using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>A place of the store from near, between a green lamp and a yellow fridge. The room lies behind it.</summary>
/// <param name="x">With <paramref name="y"/>: what the room shows there.</param>
internal abstract class StoreView(float x, float y, float centimetre, float above, float far = 180) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(172, 170, 168), new(140, 138, 150), new(255, 214, 138), new(30, 44, 66), 0.92f);

    protected override void Behind(Painter p) => StoreRoom.Behind(p, x, y, 3);
}
