using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>A place of the radio room, seen from near, and the room behind it, out of focus.</summary>
internal abstract class RadioView(float x, float y, float centimetre, float above = 8, float far = 180, Mood? mood = null) : SmallSet(mood ?? ScreenRoom.Near, centimetre, above, far)
{
    protected override void Behind(Painter p) => ScreenRoom.Behind(p, x, y);
}
