/*
 * Models three small sculptures: a barred window, an open door and a gate that can be raised. The
 * first two are made once and shared, while Gate makes a new one for each call. They borrow
 * materials and whole pieces from CellFurniture, so a change there shows here too.
 */
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>What stands on the telephone: tasks, and how they look when they are done.</summary>
internal static class StoryThings
{
    /// <summary>The mountain, behind bars.</summary>
    public static Sculpture BarredWindow { get; } = new(c =>
    {
        c.Block(CellFurniture.Sand, new(0, -44, 0), new(104, 88, 10), 4);
        c.Block(Glaze(new(132, 190, 222)), new(0, -44, 3), new(84, 68, 8), 1);
        // 7.4 lies just before the front of the glass, 3 + 8 / 2 = 7, and well behind the bars at
        // 14.
        using (c.At(4, -14, 7.4f))
            Watercolours.Relief(c, 66, 44, PeaMountain.Noon, thick: 2);
        foreach (var x in new[] { -21f, 0, 21 })
            c.Rod(CellFurniture.Iron, 2.6f, 2.6f, 0, new(x, -78, 14), new(x, -10, 14));
        foreach (var y in new[] { -33f, -55 })
            c.Rod(CellFurniture.Iron, 2.6f, 2.6f, 0, new(-42, y, 14), new(42, y, 14));
    });

    public static Sculpture OpenDoor { get; } = new(c =>
    {
        c.Put(CellFurniture.Passage);
        using (c.At(0, 0, 20))
            c.Put(CellFurniture.Portal);
        using (c.At(0, 0, 30))
            CellFurniture.LeafAt(c, 66);
    });

    /// <param name="up">How far it has been raised, in centimetres.</param>
    public static Sculpture Gate(float up) => new(c =>
    {
        c.Cut(new(new(132, 190, 222), Grain.None) { Glow = 0.2f }, "M-44 0L-44 -60C-44 -112 44 -112 44 -60L44 0Z", 4, 0.6f);
        foreach (var x in new[] { -36f, -18, 0, 18, 36 })
            c.Rod(CellFurniture.Iron, 3, 3, 0, new(x, -92, 5), new(x, -4 - up, 5));
        // Crossbars sit at -18, -36, -54 and -72. The lowest go as the gate rises, so none hangs
        // below the uprights: with up at 30 those end at -34, and only -54 and -72 remain.
        for (var y = -18f; y > -90; y -= 18)
            if (y < -up - 8)
                c.Rod(CellFurniture.Iron, 2.6f, 2.6f, 0, new(-42, y, 5), new(42, y, 5));
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 4; i++)
                c.Block(CellFurniture.Sand.Lit(i % 2 * 0.08f), new(side * 52, -12 - i * 23, 6), new(20, 22, 22), 3);
        for (var i = 0; i < 7; i++)
            using (c.At(0, -64, 6, roll: (i - 3) * 27))
                c.Block(CellFurniture.Sand.Lit(i % 2 * 0.08f), new(0, -48, 0), new(25, 20, 22), 3);
    });
}
