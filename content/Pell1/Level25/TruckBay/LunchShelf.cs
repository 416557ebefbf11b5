using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    private Thing oil = null!, oilAfar = null!;

    private void AtLunchShelf()
    {
        oilAfar = bay.Part(BayRoom.Oil);
        var shelf = ZoomShot(0, bay.Area("lunch shelf", BayRoom.LunchShelfAt), LunchShelf.Ground).Greets("Pell_L25_Bay_Lunch");
        oil = shelf.Collectable(Oil, LunchShelf.Oil).Hides(oilAfar);
        shelf.Trigger.SaysAfterwards("Pell_L25_Bay_Lunch_Done");
    }
}

/// <summary>Twelve lunches. Eleven of them are soup.</summary>
internal sealed class LunchShelf() : BayView(1700, 470, centimetre: 10.6f, above: 9, far: 240)
{
    private const float Shelf = 13;

    private static readonly LunchShelf View = new();
    public static Painting Ground { get; } = View.Background("lunch-shelf");
    public static Painting Oil { get; } = View.Part("salad-oil-on-the-shelf");

    protected override void Build(Set set)
    {
        Plates(set, -15, 40);
        set.Boards(BayClay.Bench, 0, Shelf, 0, 132, 26, 4, 3);
        set.Shape(c =>
        {
            foreach (var side in AnimalParts.Sides)
                c.Bend(BayClay.Steel, 1.6f, 1.6f, 0, new(side * 47, Shelf + 5, 8), new(side * 47, Shelf + 20, -10), new(side * 47, Shelf + 26, -13));
            for (var i = 0; i < 4; i++)          // four spoons for twelve
            {
                c.Bend(Material.Brass, 0.5f, 0.5f, 0, new(i * 9 - 34, Shelf + 4, 11), new(i * 9 - 34, Shelf + 7, 12), new(i * 9 - 32.6f, Shelf + 6, 12));
                c.Rod(BayClay.Steel, 0.6f, 0.8f, 0, new(i * 9 - 34, Shelf + 6, 12), new(i * 9 - 34, Shelf + 17, 12));
                c.Ball(BayClay.Steel, new(i * 9 - 34, Shelf + 19.6f, 12), new System.Numerics.Vector3(1.9f, 2.9f, 0.9f));
            }
        });
        foreach (var (i, (x, up, turn)) in new[] { (-45f, 0, 4f), (-26, 0, -5), (-7, 0, 3), (30, 0, -6), (48, 0, 5), (-44, 1, -7), (-25, 1, 6), (31, 1, 8), (47, 1, -4), (-35, 2, 3), (-8, 1, -3), (40, 2, -5) }.Index())
            set.Put(BayClay.LunchBox(i), x, Shelf - up * 12, 0, turn);
        set.Apart("salad-oil-on-the-shelf", BayFinds.Oil(isOpen: false), 13, Shelf, 4, 6, scale: 1.2f);
    }
}
