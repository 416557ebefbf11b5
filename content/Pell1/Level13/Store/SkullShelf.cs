/*
 * Opens the close view of the bottles with skulls, and models it. StoreFurniture.Board supplies
 * the shelf and the painted bottles, while the syrup is set apart to be taken.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtSkullShelf()
    {
        var shelf = ZoomShot(28, store.Area("skull shelf", 1330, 356, 220, 80).Says(Line(30)).Until(script.Errands), SkullShelf.Ground);
        shelf.Rest("bottles with skulls").Says("Pell_L13_Skulls");
        store.FromAfar(1321, 310, width: 242, shelf.Collectable(Syrup, SkullShelf.Syrup));
    }
}

/// <summary>One of them is only syrup.</summary>
internal sealed class SkullShelf() : SmallSet(LabLight.Store, centimetre: 12, above: 4, far: 170)
{
    private static readonly SkullShelf View = new();
    public static Painting Ground { get; } = View.Background("skull-shelf");
    public static Painting Syrup { get; } = View.Part("raspberry-syrup");

    protected override void Behind(Painter p) => p.Blurred(StoreRoom.Ground, -2800, -500, 2.4f);

    protected override void Build(Set set)
    {
        StoreFurniture.Board(set, StoreFurniture.SkullBottles, kinds: 5);
        // Stands on the board's upper side at 16, in the gap that SkullBottles leaves between x
        // -15 and 15.
        set.Apart("raspberry-syrup", LabThings.Syrup, 0, 16, 5, scale: 1.08f);
    }
}
