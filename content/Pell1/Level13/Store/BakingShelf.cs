/*
 * Shows the baking shelf from near, where soda and vinegar can be taken; AtBakingShelf sets up the
 * shot and BakingShelf models it.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtBakingShelf()
    {
        var baking = ZoomShot(4, store.Area("baking shelf", 1086, 288, 230, 74), BakingShelf.Ground);
        baking.Rest("things for baking").Says("Pell_L13_Baking");
        // Both things are handed to the store itself, with a place and a width, so they need no
        // parts of their own there that would have to be hidden.
        store.FromAfar(1079, 236, width: 242, baking.Collectable(Soda, BakingShelf.Soda), baking.Collectable(Vinegar, BakingShelf.Vinegar));
    }
}

/// <summary>Chemistry that can be eaten.</summary>
internal sealed class BakingShelf() : SmallSet(LabLight.Store, centimetre: 12, above: 4, far: 170)
{
    private static readonly BakingShelf View = new();
    public static Painting Ground { get; } = View.Background("baking-shelf");
    public static Painting Soda { get; } = View.Part("baking-soda");
    public static Painting Vinegar { get; } = View.Part("vinegar");

    protected override void Behind(Painter p) => p.Blurred(StoreRoom.Ground, -2200, -360, 2.4f);

    protected override void Build(Set set)
    {
        StoreFurniture.Board(set, StoreFurniture.BakingThings, kinds: 0);
        // Set apart from the rest of the shelf, because each must be able to go while the others
        // stay.
        set.Apart("baking-soda", LabThings.Soda, -22, 16, 5, turn: 8, scale: 1.1f);
        set.Apart("vinegar", LabThings.Vinegar, 28, 16, 4, turn: -8, scale: 1.1f);
    }
}
