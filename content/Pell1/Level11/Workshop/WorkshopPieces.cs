/*
 * Models the tall clock, the bench and the bench's drawer, which WorkshopRoom sets into the room.
 * Clock and bench stand on y = 0 and grow upwards into minus, piece on piece, so a changed height
 * has to be carried on to what rests above it. The clock has a fixed size, while the bench is
 * built to the width and height it is given.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Where Father's locks and everybody's clocks are mended.</summary>
internal static class WorkshopPieces
{
    private static readonly int[] Sides = [-1, 1];

    private static readonly Material Oak = Material.Oak.Lit(0.04f), Mahogany = Material.Mahogany.Lit(0.16f), Brass = Material.Brass, Iron = Material.Iron.Lit(0.1f);

    /// <summary>It ticks all the same, in a narrow case, and says one o'clock. What swings in it can be taken.</summary>
    public static Sculpture TallClock { get; } = new(c =>
    {
        c.Feet(Mahogany.Lit(-0.1f), 58, 34, 5);
        c.Block(Mahogany, new(0, -29, 0), new(54, 44, 30), 2);
        c.Block(Mahogany.Lit(0.12f), new(0, -29, 14), new(36, 28, 4), 2);
        c.Block(Mahogany.Lit(0.1f), new(0, -53, 0), new(60, 5, 35), 1.8f);
        c.Case(Mahogany, new(0, -74, 0), new(42, 40, 26), 4);
        c.Block(Mahogany.Lit(0.1f), new(0, -97, 0), new(60, 5, 35), 1.8f);
        c.Block(Mahogany, new(0, -122, 0), new(54, 46, 30), 2);
        // The head is 30 deep, so its front is at z 15 and the dial stands just before it. One
        // o'clock is 1 / 12 of a turn.
        c.Dial(new(0, -122, 16), 19, Brass, 1 / 12f, 0);
        foreach (var side in Sides)
            using (c.At(side * 25, 0, 15))
                c.Turned(Brass.Lit(-0.05f), "M0 -99L2.4 -99L1.6 -103L1.6 -139L2.4 -143L0 -143Z", 0.4f);
        c.Block(Mahogany.Lit(0.1f), new(0, -147, 0), new(62, 5, 36), 1.8f);
        c.Cut(Mahogany.Lit(0.05f), "M-29 -149L-29 -153C-18 -153 -14 -163 0 -163C14 -163 18 -153 29 -153L29 -149Z", 28, 1.4f);
        c.Ball(Brass, new(0, -166, 4), 3.4f);
    });

    /// <summary>Long, scarred, with a vice at its end and boxes below.</summary>
    public static Sculpture Bench(float wide, float high) => new(c =>
    {
        for (var i = 0; i < 3; i++)
            c.Block(Oak.Lit(0.1f - i * 0.04f), new(0, -high + 4, i * 18.4f - 18.4f), new(wide, 8, 18), 1.2f);
        foreach (var side in Sides)
        {
            // The top is 8 thick, so the legs are high - 8 long and centred at half of that, from
            // the floor to its underside.
            foreach (var z in new[] { -20f, 20 })
                c.Block(Oak.Lit(-0.08f), new(side * (wide / 2 - 9), -(high - 8) / 2, z), new(10, high - 8, 10), 1.4f);
            c.Block(Oak.Lit(-0.14f), new(side * (wide / 2 - 9), -16, 0), new(7, 8, 36), 1);
        }
        c.Block(Oak.Lit(-0.05f), new(0, -high + 12, 22), new(wide - 24, 9, 3), 0.8f);
        // Its upper side is at -16, the height at which the toolbox, the oil can and the books are
        // set.
        c.Block(Oak.Lit(-0.1f), new(0, -14, 0), new(wide - 26, 4, 44), 1);
        using (c.At(wide * 0.04f, -16, 2, -12))
            c.Put(Finds.Toolbox);
        using (c.At(wide * 0.2f, -16, 4, 20, scale: 1.2f))
            c.Put(Finds.OilCan);
        using (c.At(wide * 0.33f, -16, 0, -8, scale: 1.3f))
            c.Put(Finds.Books);
        // The sums scatter the marks the same way each time: x is -66, -13, 40, -47 and 6. They
        // don't follow wide, so a bench narrower than 132 would end before the first.
        for (var i = 0; i < 5; i++)        // what files have left
            c.Blush(Oak.Lit(0.1f - i % 3 * 0.04f), new(88, 62, 48, 110), new(i * 53 % 140 - 66, -high, i % 3 * 16 - 14), 7);
    });

    /// <summary>It hangs below the bench.</summary>
    public static Sculpture Drawer(bool isOpen) => new(c => c.Drawer(Oak.Lit(0.12f), new(0, -17, 0), 82, 32, 40, isOpen ? 0.4f : 0, knobs: 2));
}
