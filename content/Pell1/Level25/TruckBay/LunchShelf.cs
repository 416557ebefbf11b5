/*
 * Sets up the close-up of the lunch shelf and models its boxes, spoons and bottle of oil.
 * AtLunchShelf also keeps the oil in two fields, the one to take and the one seen from the room;
 * taking the first hides the second. LunchShelf gives it the paintings and the click areas.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    private Thing oil = null!, oilAfar = null!;

    private void AtLunchShelf()
    {
        oilAfar = bay.Part(BayRoom.Oil);
        var shelf = ZoomShot(0, bay.Area("lunch shelf", BayRoom.LunchShelfAt), LunchShelf.Ground).Greets("Pell_L25_Bay_Lunch");
        // The left edge makes the names differ, "tins at 55" and "tins at 855", so no two may
        // share one.
        foreach (var tins in LunchShelf.TinsAt)
            shelf.Area($"tins at {tins.Left}", tins).Says("Pell_L25_Bay_Tins").Sounds(InterfaceSounds.SmallClick);
        shelf.Area("spoons", LunchShelf.SpoonsAt).Says("Pell_L25_Bay_Spoons").Sounds(HouseSounds.GlassClink);
        oil = shelf.Collectable(Oil, LunchShelf.Oil).Hides(oilAfar);
        shelf.Trigger.SaysAfterwards("Pell_L25_Bay_Lunch_Done");
    }
}

/// <summary>Twelve lunches. Eleven of them are soup.</summary>
internal sealed class LunchShelf() : BayView(1676, 470, centimetre: 10.6f, above: 9, far: 240)
{
    /// <summary>
    /// The height things stand at, counted downward: adding to it goes below the shelf, subtracting
    /// goes above.
    /// </summary>
    private const float Shelf = 13;

    private static readonly LunchShelf View = new();
    public static Painting Ground { get; } = View.Background("lunch-shelf");
    public static Painting Oil { get; } = View.Part("salad-oil-on-the-shelf");

    public static readonly SKRectI[] TinsAt = [SKRectI.Create(55, 150, 600, 415), SKRectI.Create(855, 175, 390, 390)];
    public static readonly SKRectI SpoonsAt = SKRectI.Create(230, 635, 370, 200);

    protected override void Build(Set set)
    {
        Plates(set, -15, 40);
        set.Boards(BayClay.Bench, 0, Shelf, 0, 132, 26, 4, 3);
        set.Shape(c =>
        {
            foreach (var side in AnimalParts.Sides)
                c.Bend(BayClay.Steel, 1.6f, 1.6f, 0, new(side * 47, Shelf + 5, 8), new(side * 47, Shelf + 20, -10), new(side * 47, Shelf + 26, -13));
            // They hang at x -34, -25, -16 and -7, below the shelf, as their y is larger than
            // Shelf.
            for (var i = 0; i < 4; i++)          // four spoons for twelve
            {
                c.Bend(Material.Brass, 0.5f, 0.5f, 0, new(i * 9 - 34, Shelf + 4, 11), new(i * 9 - 34, Shelf + 7, 12), new(i * 9 - 32.6f, Shelf + 6, 12));
                c.Rod(BayClay.Steel, 0.6f, 0.8f, 0, new(i * 9 - 34, Shelf + 6, 12), new(i * 9 - 34, Shelf + 17, 12));
                c.Ball(BayClay.Steel, new(i * 9 - 34, Shelf + 19.6f, 12), new System.Numerics.Vector3(1.9f, 2.9f, 0.9f));
            }
        });
        // Each is place, layer and turn; a layer is 12 high, so the third stands at 13 - 24 = -11.
        // The index chooses the box, so a new order changes which box stands where. The bottom
        // layer is empty between -7 and 30, where the oil stands at 13.
        foreach (var (i, (x, up, turn)) in new[] { (-45f, 0, 4f), (-26, 0, -5), (-7, 0, 3), (30, 0, -6), (48, 0, 5), (-44, 1, -7), (-25, 1, 6), (31, 1, 8), (47, 1, -4), (-35, 2, 3), (-8, 1, -3), (40, 2, -5) }.Index())
            set.Put(BayClay.LunchBox(i), x, Shelf - up * 12, 0, turn);
        set.Apart("salad-oil-on-the-shelf", BayFinds.Oil(isOpen: false), 13, Shelf, 4, 6, scale: 1.2f);
    }
}
