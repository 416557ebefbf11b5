using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>A place in the library, seen from near; behind it lies the room, out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class LibraryView(float x, float y, float centimetre, float above, float far = 150) : SmallSet(ShipLight.Library, centimetre, above, far)
{
    protected virtual Painting Room => LibraryRoom.Ground;

    protected override void Behind(Painter p) => p.BlurredAround(Room, x, y);
}
