using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>A place of the vault, seen from near, and the room behind it, out of focus.</summary>
internal abstract class VaultView(float x, float y, float centimetre, float above = 6, float far = 200) : SmallSet(VaultRoom.Near, centimetre, above, far)
{
    protected override void Behind(Painter p) => VaultRoom.Behind(p, x, y);
}
