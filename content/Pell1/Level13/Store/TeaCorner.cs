/*
 * Builds the close-up of the tea things and hooks it into the scene. AtTeaCorner opens it from an
 * area of the store, gives its things their lines and offers matches and strainer for collecting.
 * TeaCorner supplies the paintings, taking both finds as parts by the names used in Build. Laid is
 * shared with StoreRoom, which sets the same sculpture on its tea chest, so a change shows in both
 * views.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtTeaCorner()
    {
        var tea = ZoomShot(3, store.Area("tea corner", 350, 640, 130, 210), TeaCorner.Ground);
        tea.Rest("tea things").Says("Pell_L13_TeaThings");
        tea.Area("kettle", 428, 141, 490, 467).Says("Pell_L13_Kettle");
        // Index numbers the places, giving the areas "breakfast 0" to "breakfast 3" different
        // names though they share one line.
        foreach (var (i, (x, y, width, height)) in new[] { (241, 286, 187, 224), (503, 610, 244, 190), (925, 430, 205, 120), (920, 256, 100, 170) }.Index())
            tea.Area($"breakfast {i}", x, y, width, height).Says("Pell_L13_Breakfast");
        store.FromAfar(322, 634, width: 185, tea.Collectable(Matches, TeaCorner.Matches, uses: 2), tea.Collectable(Strainer, TeaCorner.Strainer));
    }
}

/// <summary>The only part of the laboratory where nothing has ever gone off.</summary>
internal sealed class TeaCorner() : SmallSet(LabLight.Store, centimetre: 17, above: 32, far: 120)
{
    private static readonly TeaCorner View = new();
    public static Painting Ground { get; } = View.Background("tea-corner");
    public static Painting Matches { get; } = View.Part("matches-by-the-kettle");
    public static Painting Strainer { get; } = View.Part("strainer-by-the-kettle");

    /// <summary>What always lies there, on yellow boards.</summary>
    public static Sculpture Laid { get; } = new(c =>
    {
        var wood = Makings.Glaze(Makings.Mustard) with { Grain = Grain.Wood, Strength = 0.4f };
        // Boards 9 wide at steps of 9.2 leave narrow joints, and -18.4 to 18.4 centres the five.
        // With y downwards, a middle at 1.5 and a thickness of 3 put their top at 0, where the
        // things stand.
        for (var i = 0; i < 5; i++)
            c.Block(wood.Lit(i % 2 * 0.05f), new(0, 1.5f, i * 9.2f - 18.4f), new(66, 3, 9), 0.6f);
        foreach (var (thing, x, z, turn, scale) in new[] { (StoreFurniture.Kettle, 0f, -9f, -12f, 1f), (Finds.Mug, -21, -12, 20, 0.8f), (LabThings.TeaGlass, 18, -13, 0, 1),
            (Finds.Lemon, 27, -8, 10, 0.5f), (Finds.Croissant, 0, 13, -12, 0.62f), (Set.Lying(Finds.Spoon, 30), -26, 0, 0, 0.6f) })
            using (c.At(x, 0, z, turn, scale: scale))
                c.Put(thing);
    });

    protected override void Behind(Painter p) => p.Blurred(StoreRoom.Ground, -4770, -3289, 4);

    protected override void Build(Set set)
    {
        set.Put(Laid, 0, 12, 0);
        // Both finds carry the same 12 as Laid above, so they have to move along with it.
        set.Apart("matches-by-the-kettle", LabThings.Matches, -18, 12, 9, turn: 16);
        set.Apart("strainer-by-the-kettle", LabThings.Strainer, 17, 12, 9, turn: -18);
    }
}
