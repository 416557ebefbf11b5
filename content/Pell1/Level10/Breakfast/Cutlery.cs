/*
 * Lets the player look into the cutlery drawer and take a spoon that lies beside a bed of forks.
 * AtCutlery sets up the touch areas in the room and the close-up, where the spoon can be taken at
 * once. Cutlery sculpts the drawer, puts one shared Fork into it five times, and keeps the spoon
 * apart under the name its painting asks for.
 */
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtCutlery()
    {
        // The rectangles come from BreakfastRoom, next to each other and without overlap, so the
        // answers follow the drawers in its picture.
        breakfast.Area("forks", BreakfastRoom.CutleryDrawer).Says("Pell_L10_Forks");
        breakfast.Area("tablecloths", BreakfastRoom.LinenDrawers).Says("Pell_L10_Tablecloths");
        var cutlery = ZoomShot(6, breakfast.Area("cutlery", BreakfastRoom.CutleryDrawer), Cutlery.Ground);
        cutlery.Area("forks under blankets", 250, 170, 560, 460).Says("Pell_L10_Forks");
        cutlery.Collectable(Spoon, Cutlery.Spoon);
    }
}

/// <summary>Forks asleep in a row, and one spoon awake.</summary>
internal sealed class Cutlery() : SmallSet(PensionLight.Breakfast, centimetre: 14, above: 64, far: 130)
{
    private static readonly Cutlery View = new();
    public static Painting Ground { get; } = View.Background("cutlery");
    public static Painting Spoon { get; } = View.Part("cutlery-spoon");

    /// <summary>
    /// Assigned after View, Ground and Spoon, so Build has to run later than their initialisers to
    /// find a fork here.
    /// </summary>
    private static readonly Sculpture Fork = new(c =>
    {
        var silver = Steel.Lit(0.2f);
        c.Bend(silver, 0.9f, 1.1f, 0, new(0, -14, 0), new(0, -8, -0.2f), new(0, 2, 0));
        c.Cut(silver, "M-0.9 -2L0.9 -2L1.7 8C1.7 10.6 -1.7 10.6 -1.7 8Z", 1, 0.4f, join: 0.3f);
        c.Groove(silver.Lit(-0.4f), 0.3f, new(0, 4, 0.5f), new(0, 8, 0.5f));
        c.Block(silver, new(0, -16, 0.1f), new(5.4f, 4, 1.1f), 0.5f, 1);
        // Four prongs at -2.4, -0.8, 0.8 and 2.4. They start at -17, inside the head that ends at
        // -18, so no gap shows, and grow thinner towards the tip.
        for (var i = 0; i < 4; i++)
            c.Rod(silver, 0.5f, 0.32f, 0.3f, new(i * 1.6f - 2.4f, -17, 0.1f), new(i * 1.6f - 2.4f, -23, 0.5f));
    });

    protected override void Behind(Painter p) => p.Shape(Whole, PensionLight.Navy.Lit(-0.3f));

    protected override void Build(Set set)
    {
        set.Box(PensionLight.Navy.Lit(0.1f), 0, 8, 0, 78, 44, 12, 2.6f, Cloth(new(206, 152, 66)));
        set.Shape(c =>
        {
            c.Block(PensionLight.Navy.Lit(0.2f), new(0, 2, 27), new(94, 18, 3.4f), 1.4f);
            c.Ball(Brass, new(0, 2, 30), 2.6f);
        });
        // One bed for all: a bolster for their heads, and a quilt from which the ends of their handles look out.
        const float middle = -10.4f;
        set.Shape(c =>
        {
            // The turn of -88 lays the forks almost flat, heads to the back. They are 10.8 apart,
            // from -32 to 11.2, and lean by -2 and 2 in turn so that the row looks less stiff.
            for (var i = 0; i < 5; i++)
                using (c.At(middle + (i - 2) * 10.8f, 5.6f, 7, 0, -88, i % 2 * 4 - 2))
                    c.Put(Fork);
            c.Block(Cloth(new(116, 158, 160)), new(middle, 7.4f, -11), new(56, 2, 6), 1);
            // Ten patches in two colours, which change with i + row like a chessboard. Each is 0.1
            // larger than its distance to the next, so no gaps open. The quilt ends at z = 12.25,
            // short of the handles.
            for (var i = 0; i < 5; i++)
                for (var row = 0; row < 2; row++)
                    c.Block(Cloth((i + row) % 2 == 0 ? new(80, 116, 182) : new(196, 82, 76)), new(middle + (i - 2) * 10.8f, 5.4f, 2.6f + row * 6.4f), new(10.9f, 4, 6.5f), 1.2f, i + row == 0 ? 0 : 0.8f);
            c.Block(Cloth(new(236, 228, 212)), new(middle, 5, -2), new(55, 4.4f, 3.4f), 1.4f);
        });
        // At x = 29 it lies in the free strip to the right of the quilt, which ends near 16.7.
        // Being apart, it can vanish from the drawer when taken.
        set.Apart("cutlery-spoon", Set.Lying(PensionThings.Spoon, 12), 29, 7, 0, scale: 1.5f);
    }
}
