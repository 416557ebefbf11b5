/*
 * Wires and paints the close-up of the kitchen shelf. AtKitchenShelf opens it from a hidden spot
 * in the moonlit kitchen, gives its things their lines and offers three of them for taking.
 * KitchenShelf models the shelf in Build and hands out the results as static paintings, which the
 * scene uses both as pictures and as places to click. The two halves meet in the name strings: a
 * name asked of Part or Detail has to be one that Build sets up.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private ZoomShot AtKitchenShelf()
    {
        // The spot starts hidden because the cupboard is still shut; WallCupboard shows the
        // returned shot once the mask is in place.
        var shelf = ZoomShot(2, kitchen.ByMoon.Area("shelf", 710, 240, 180, 230).Hidden(), KitchenShelf.Ground);
        shelf.Opened.Calls(script.BG1ShelfHasopened);
        shelf.Trigger.SaysAfterwards("Pell_L1_Jars");
        shelf.Area("jars", 60, 60, 1140, 400).Says("Pell_L1_Jars");
        // Jars are put into the set without a name, so no painting can supply their place and the
        // rectangle is typed by hand. Moving a jar in Build means moving this too.
        shelf.Area("white jar", 280, 560, 170, 240).Says("Pell_L1_WhiteJar");
        shelf.Area(KitchenShelf.Mug).Says("Pell_L1_HiddenCocoa");
        shelf.Area(KitchenShelf.Teapot).Says("Pell_L1_GoodTeapot");
        shelf.Area(KitchenShelf.Salt).Says("Pell_L1_Salt");
        shelf.Area(KitchenShelf.Garlic).Says("Pell_L1_Garlic");
        shelf.Area(KitchenShelf.Plates).Says("Pell_L1_Inter_43");
        shelf.Collectable(Screwdriver, KitchenShelf.Screwdriver);
        shelf.Collectable(OilCan, KitchenShelf.OilCan);
        shelf.Collectable(Battery, KitchenShelf.Battery);
        return shelf;
    }
}

/// <summary>The shelf behind the right shutter: jars, and three things to take.</summary>
internal sealed class KitchenShelf() : SmallSet(HouseLight.Moonlight, centimetre: 15, above: 9, far: 130)
{
    private static readonly Material Wood = HouseMaterials.KitchenWood.Lit(0.1f);

    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stand above the paintings that
    /// are drawn from it; below them it would still be null when they ask.
    /// </summary>
    private static readonly KitchenShelf View = new();
    public static Painting Ground { get; } = View.Background("kitchen-shelf");
    public static Painting Screwdriver { get; } = View.Part("kitchen-shelf-screwdriver");
    public static Painting OilCan { get; } = View.Part("kitchen-shelf-oil-can");
    public static Painting Battery { get; } = View.Part("kitchen-shelf-battery");
    public static Painting Teapot { get; } = View.Detail("kitchen-shelf-teapot");
    public static Painting Salt { get; } = View.Detail("kitchen-shelf-salt");
    public static Painting Garlic { get; } = View.Detail("kitchen-shelf-garlic");
    public static Painting Mug { get; } = View.Detail("kitchen-shelf-mug");
    public static Painting Plates { get; } = View.Detail("kitchen-shelf-plates");

    protected override void Build(Set set)
    {
        set.Wall(Wood.Lit(-0.2f), 0, 40, -14, 110, 90, 9);
        // The two boards lie at heights -2 and 24, and everything put on the shelf below uses one
        // of these as its second number.
        set.Boards(Wood, 0, -2, -4, 110, 22, boards: 2);
        set.Boards(Wood, 0, 24, -4, 110, 22, boards: 2);
        foreach (var x in new[] { -41f, 41 })
            set.Shape(c => c.Block(Wood, new(x, 0, -4), new(3, 90, 22), 0.7f));
        set.Put(HouseFinds.Jar(new(178, 66, 50), 0.8f), -33, -2, -7);
        set.Put(HouseFinds.Jar(new(226, 190, 120), 0.6f), -21, -2, -3, turn: 14);
        set.Named("kitchen-shelf-teapot", Finds.Teapot, 0, -2, -5, turn: -18, scale: 0.8f);
        set.Put(HouseFinds.Jar(new(104, 66, 44), 0.9f), 22, -2, -6);
        set.Named("kitchen-shelf-salt", Finds.Salt, 33, -2, -3, turn: -10, scale: 0.8f);
        set.Put(HouseFinds.Jar(new(232, 222, 200), 0.4f), -18, 24, -8);
        set.Named("kitchen-shelf-plates", HouseFinds.Plates, 15, 24, -5);
        set.Named("kitchen-shelf-mug", Finds.Mug, 33, 24, -7, turn: 30, scale: 0.7f);
        set.Named("kitchen-shelf-garlic", Finds.Garlic, 30, 24, 2, turn: 40, scale: 0.5f);
        // The three things that can be taken are set apart and fetched with Part, so the
        // background can do without them; the named ones above are fetched with Detail.
        set.Apart("kitchen-shelf-screwdriver", Finds.Screwdriver, -32, 24, -5, roll: 14);
        set.Apart("kitchen-shelf-oil-can", Finds.OilCan, -3, 24, -2, scale: 0.72f);
        set.Apart("kitchen-shelf-battery", Finds.Battery, 24, 24, 2, turn: -16, scale: 0.8f);
    }
}
