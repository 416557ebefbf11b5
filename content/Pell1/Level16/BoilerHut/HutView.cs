using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>A place in the boiler hut, seen from near, with the hut behind it.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class HutView(float x, float y, float centimetre, float above, float far) : SmallSet(StationLight.BoilerHut, centimetre, above, far)
{
    protected override void Behind(Painter p) => BoilerHutRoom.Behind(p, x, y);
}
