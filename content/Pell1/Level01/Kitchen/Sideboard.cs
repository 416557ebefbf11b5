/*
 * Builds the close view of the sideboard: where it is reached from, what is said about the things
 * in it, and the two finds that can be taken. The set below is modelled once and yields the
 * background, the outlines for things that are talked about, and separate pictures for the finds.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtSideboard()
    {
        // The open doors in the kitchen's own picture start hidden and are tied to the close view
        // by Shows.
        var open = kitchen.ByLight.Part(KitchenRoom.SideboardOpen).Hidden();
        var sideboard = ZoomShot(3, kitchen.ByLight.Area("sideboard", 560, 640, 260, 230), Sideboard.Ground).Shows(open);
        sideboard.Trigger.SaysAfterwards("Pell_L1_Sugar");
        sideboard.Area(Sideboard.Vase).Says("Pell_L1_Vase");
        sideboard.Area(Sideboard.Cups).Says("Pell_L1_Cups");
        sideboard.Area(Sideboard.SugarBowl).Says("Pell_L1_Sugar");
        // The ants have no picture of their own here, so their area is given by plain numbers and
        // must be moved by hand if the set changes.
        sideboard.Area("ants", 964, 690, 110, 100).Says("Pell_L1_Ants");
        // The first name is the item that goes to the player, the second the picture of it in this
        // view.
        sideboard.Collectable(Hawthorn, Sideboard.Hawthorn);
        sideboard.Collectable(Fuse, Sideboard.Fuse);
    }
}

/// <summary>The sideboard with both doors open: a vase at the left, the sugar bowl at the right, locked like everything here.</summary>
internal sealed class Sideboard() : SmallSet(HouseLight.Kitchen, centimetre: 12.5f, above: 10, far: 150)
{
    private static readonly Material Wood = HouseMaterials.KitchenWood.Lit(0.12f);

    /// <summary>
    /// Has to come before the paintings, which are made from it in the order of the text.
    /// </summary>
    private static readonly Sideboard View = new();
    public static Painting Ground { get; } = View.Background("sideboard");
    /// <summary>It has a padlock.</summary>
    public static Painting SugarBowl { get; } = View.Detail("sideboard-sugar-bowl");
    /// <summary>Three on their hooks, the middle one blue.</summary>
    public static Painting Cups { get; } = View.Detail("sideboard-cups");
    public static Painting Vase { get; } = View.Detail("sideboard-vase");
    /// <summary>A sprig in the vase.</summary>
    public static Painting Hawthorn { get; } = View.Part("sideboard-hawthorn");
    /// <summary>A fuse before the sugar bowl.</summary>
    public static Painting Fuse { get; } = View.Part("sideboard-fuse");

    protected override void Behind(Painter p) => p.Blurred(KitchenRoom.Ground, -1100, -1500, 2.4f);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // Heights grow downwards. The case is 64 high around zero with walls of 3, so its
            // inner floor lies at 32 - 3 = 29, the height at which vase, plates, bowl and fuse are
            // set down.
            c.Case(Wood, new(0, 0, -10), new(80, 64, 26), wall: 3);
            c.Block(Wood.Lit(0.06f), new(0, -33, -8), new(86, 4, 32), 1.2f);
            c.Door(Wood, new(-40, 31, 3), -1, 38, 60, 0.8f);
            c.Door(Wood, new(40, 31, 3), 1, 38, 60, 0.8f);
            c.Rod(Material.Brass, 0.7f, 0.7f, 0, new(-36, -24, -6), new(36, -24, -6));
        });
        set.Named("sideboard-cups", new(c =>
        {
            // The group is placed at the height and depth of the brass rod, -24 and -6, so the
            // cups hang from it at x -10, 4 and 18. Index 1 is the blue one.
            foreach (var (i, x) in new[] { -14f, 0, 14 }.Index())
                c.Put(HouseFinds.HangingCup(i == 1 ? new(128, 164, 184) : new(214, 222, 218)), x, 0, 0, 24);
        }), 4, -24, -6);
        set.Named("sideboard-vase", Finds.Vase, -24, 29, -8, scale: 0.9f);
        set.Put(HouseFinds.Plates, -2, 29, -7);
        set.Named("sideboard-sugar-bowl", Finds.SugarBowl, 20, 29, -6, scale: 1.15f);
        set.Put(Finds.Padlock, 20, 24.6f, 4, scale: 0.7f);
        // Shares x and depth with the vase but is kept apart, so it can be taken while the vase
        // stays.
        set.Apart("sideboard-hawthorn", HouseFinds.Hawthorn, -24, 8, -8, roll: 8, scale: 1.2f);
        set.Apart("sideboard-fuse", HouseFinds.Fuse, 4, 29, 1, turn: 24, scale: 0.7f);
    }
}
