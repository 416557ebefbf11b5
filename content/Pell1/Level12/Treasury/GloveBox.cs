/*
 * Sets up the box of white gloves, from which the cloth can be taken.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtGloveBox()
    {
        // Two pictures of the box share the room. Hiding the one with the cloth leaves the gloves
        // alone, so the first must stay visible.
        treasury.Part(TreasuryRoom.Gloves);
        var withCloth = treasury.Part(TreasuryRoom.GlovesWithCloth);
        var box = ZoomShot(12, treasury.Area("glove box", 240, 770, 180, 124), GloveBox.Ground);
        box.Area("gloves", 180, 280, 580, 350).Says("Pell_L12_Gloves");
        box.Collectable(Cloth, GloveBox.ClothBetweenTheGloves).Hides(withCloth);
    }
}

/// <summary>White gloves in pairs, for those who touch old things. Between them a cloth.</summary>
internal sealed class GloveBox() : SmallSet(LibraryLight.Treasury, centimetre: 17, above: 52, far: 110)
{
    /// <summary>
    /// Comes first because the paintings below are made from it.
    /// </summary>
    private static readonly GloveBox View = new();
    public static Painting Ground { get; } = View.Background("glove-box");
    public static Painting ClothBetweenTheGloves { get; } = View.Part("cloth-between-the-gloves");

    protected override void Behind(Painter p) => p.Blurred(TreasuryRoom.Ground, -400, -1600, 2.4f);

    protected override void Build(Set set)
    {
        // Floor and box share the height 10, so the box stands on the ground. Change both or it
        // will float or sink.
        set.VaultFloor(10);
        set.Put(LibraryFurniture.GloveBox, 0, 10, 0, turn: -5, scale: 1.1f);
        set.Apart("cloth-between-the-gloves", LibraryFinds.Cloth, 15, 6, 3, turn: 14);
    }
}
