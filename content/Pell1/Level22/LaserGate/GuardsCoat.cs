using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    private void AtCoat()
    {
        var coat = ZoomShot(15, gate.Area("guard's coat", LaserYard.CoatAt), CoatView.Ground);
        coat.Area(CoatView.Tickler).Says("Pell_L22_Tickler");
        coat.Collectable(DutySheet, CoatView.Sheet);
    }
}

/// <summary>Its buttons are soup spoons, and something looks out of its pocket.</summary>
internal sealed class CoatView() : GateView(750, 450, centimetre: 14, above: 4, far: 190)
{
    private static readonly CoatView View = new();
    public static Painting Ground { get; } = View.Background("coat-near");
    public static Painting Tickler { get; } = View.Detail("tickler-off-duty");
    public static Painting Sheet { get; } = View.Part("duty-sheet-in-the-pocket");

    /// <summary>On its nail, which is the place given. 108 long.</summary>
    public static Sculpture Coat { get; } = new(c =>
    {
        var cloth = GateClay.Uniform;
        c.Rod(GateClay.Metal, 1.2f, 1.2f, 0, new(0, 0, -4), new(0, -1.4f, 6));
        c.Bend(cloth.Lit(-0.2f), 0.9f, 0.9f, 0, new(-3, 6, 2), new(0, -1, 3), new(3, 6, 2));
        c.Garment(cloth, 2.2f, 0, (new(0, 4, 2), 6, 4), (new(0, 12, 2), 20, 8), (new(0, 42, 3), 20, 9), (new(0, 100, 4), 26, 11));
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(cloth.Lit(0.04f), 6, 4.8f, 0, new(side * 17, 16, 3), new(side * 25, 38, 5), new(side * 24, 66, 7));
            using (c.At(side * 24, 65, 7, nod: -40))
            {
                c.Turned(cloth.Lit(-0.14f), "M0 -2L5.6 -2L6.4 5L0 5Z", 0.5f);
                c.Turned(Makings.Dark, "M0 4.6L5 4.6L5 5.8L0 5.8Z", 0.2f);                                 // nobody is in it
            }
            c.Leaf(cloth.Lit(0.2f), new(side * 2, 8, 8), 13, 0, -10, side * 130);
        }
        c.Rod(cloth.Lit(-0.3f), 0.6f, 0.6f, 0, [.. new[] { 20f, 40, 60, 80, 98 }.Select(y => c.Skin(new(0.4f, y, 3), Vector3.UnitZ))]);
        for (var i = 0; i < 4; i++)
        {
            var at = c.Skin(new(4, 24 + i * 13, 3), Vector3.UnitZ);
            c.Ball(GateFinds.Blade, at, new Vector3(1.9f, 2.6f, 1));
            c.Rod(GateFinds.Blade, 0.5f, 0.4f, 0, at + new Vector3(0, 2, 0.3f), at + new Vector3(0.4f, 7, 0.3f));
        }
        var pocket = c.Skin(new(11, 66, 3), Vector3.UnitZ);
        c.Block(cloth.Lit(0.1f), pocket + new Vector3(0, 1, 0), new(16, 15, 2.6f), 1);
        c.Stitches(White, 7, pocket + new Vector3(-7, 7, 1.5f), pocket + new Vector3(7, 7, 1.5f), 0.24f);
        foreach (var (x, y, size) in new[] { (-15f, 74f, 3.4f), (-10, 78, 2), (-17, 80, 1.5f) })        // pea soup, again
            c.Blush(cloth, new(116, 132, 40, 220), c.Skin(new(x, y, 3), Vector3.UnitZ), size);
    });

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            for (var row = 0; row < 7; row++)
                for (var i = -3; i < 4; i++)
                    c.Block(GateClay.Brick.Lit((row * 5 + i * 3 + 12) % 7 * 0.03f - 0.06f), new(i * 26 + row % 2 * 13, -42 + row * 13, -16), new(25.2f, 12.2f, 6), 1.4f);
        });
        set.Put(Coat, -12, -60, -9);
        set.Put(CentreDoorView.Helmet, 31, -11, -4, 20, -12);
        set.Named("tickler-off-duty", Guards.Tickler, 37, 29, -6, 0, 0, 64, 0.8f);
        set.Apart("duty-sheet-in-the-pocket", GateFinds.DutySheet, -1, 4.6f, 1.4f, 13, 0, 9, 0.86f);
    }
}
