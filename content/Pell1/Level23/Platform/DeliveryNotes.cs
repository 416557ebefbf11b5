/*
 * Wires two close-ups on the platform and paints them. Opening the delivery notes tells the script
 * that the clue for the goods chest was seen; the shelf gives the grease. The notes themselves are
 * modelled in PlatformClay, so that the far and the near picture can show the same board.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>Each Midsummer the same cake. It doesn't get older.</summary>
    private void AtDeliveryNotes() =>
        ZoomShot(39, platform.Area(PlatformRoom.Notes), DeliveryNotesView.Ground).Greets(Line(58)).Opened.Calls(script.BG7NumberClueViewed);

    private void AtGreaseShelf()
    {
        // The same text serves the empty shelf in the room and the oil can close up, which can be
        // touched but not taken.
        Afterwards(platform, PlatformRoom.Shelf.Area, "Pell_L23_Shelf_Done");
        var shelf = ZoomShot(42, platform.Area(PlatformRoom.Shelf), GreaseShelf.Ground);
        var far = platform.Part(PlatformRoom.Grease);
        shelf.Area(GreaseShelf.OilCan).Says("Pell_L23_Shelf_Done");
        // The near tin and the one in the room are two pictures, so collecting the first has to
        // hide the second.
        shelf.Collectable(Grease, GreaseShelf.Grease).Hides(far);
    }
}

/// <summary>Seven summers on one board, from butter yellow to white.</summary>
internal sealed class DeliveryNotesView() : PlatformNear(680, 500, centimetre: 14, above: 0)
{
    private static readonly DeliveryNotesView View = new();
    public static Painting Ground { get; } = View.Background("delivery-notes-near");

    protected override void Build(Set set)
    {
        set.Wall(PlatformClay.Wall.Lit(0.04f), 0, 44, -4, 120, 90, 8);
        set.Put(PlatformClay.Notes, 0, -3, 0);
    }
}

/// <summary>Who oils what: a can for the small wheels, a brush for the large one.</summary>
internal sealed class GreaseShelf() : PlatformNear(890, 560, centimetre: 15, above: 8)
{
    private static readonly GreaseShelf View = new();
    public static Painting Ground { get; } = View.Background("grease-shelf-near");
    public static Painting Grease { get; } = View.Part("grease-near");
    /// <summary>
    /// The can isn't set apart as the grease is: it is painted into the background, and this only
    /// names the sculpture. Build must go on putting that same one on the shelf.
    /// </summary>
    public static Painting OilCan { get; } = View.Detail("oil-can", Finds.OilCan);

    protected override void Build(Set set)
    {
        set.Wall(PlatformClay.Wall.Lit(0.04f), 0, 40, -13, 110, 84, 6);
        set.Shape(c =>
        {
            // The board is 4 thick around 14, so its top is at 12, the height at which the things
            // below stand.
            c.Block(PlatformClay.Post.Lit(0.3f), new(0, 14, 0), new(76, 4, 26), 1);
            foreach (var side in AnimalParts.Sides)
                c.Bend(PlatformClay.Iron, 1.4f, 1.4f, 0, new(side * 26, 16, 9), new(side * 26, 22, 0), new(side * 26, 30, -11));
        });
        set.Put(Finds.OilCan, -20, 12, 0, 20, scale: 1.3f);
        set.Put(Finds.Gear, 26, 12, 2, -20, scale: 1.1f);
        set.Put(Finds.NutAndBolt, 0, 12, 9, 30, scale: 0.8f);
        set.Apart("grease-near", PlatformFinds.Grease, 7, 12, 0, 10, scale: 1.7f);
    }
}
