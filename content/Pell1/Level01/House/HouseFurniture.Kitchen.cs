/*
 * Shapes the kitchen furniture and what hangs there: the range, desk, sideboard, dresser, pan and
 * chandelier. The desk and the sideboard are Fitted, with a lambda for the fixed body and a second
 * that draws the doors from the open value; the others are plain Sculptures. Up is negative y and
 * the fronts face +z. Plates on the dresser come from the Plate helper, while cups, vases and the
 * mug are finished Sculptures put into scaled frames. Wood, China and Blue are shared, so
 * recolouring one reaches several pieces.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

internal static partial class HouseFurniture
{
    private static readonly Material Wood = Material.Oak.Of(new(146, 94, 60)) with { Carved = 2.7f },
        Copper = Material.Copper,
        China = new(new(224, 220, 206), Grain.None, 1, 0, 0.5f), Blue = new(new(76, 110, 156), Grain.None, 1, 0, 0.4f);

    /// <summary>
    /// Made anew at each use. The other parts of this class can read it without relying on the
    /// order of static fields across files.
    /// </summary>
    private static Material Iron => new(new(74, 78, 90), Grain.Stone, 0.5f, 0.4f, 0.4f);

    /// <summary>Black iron, and the copper pot that has its place on it.</summary>
    public static Sculpture Range { get; } = new(c =>
    {
        c.Feet(Iron, 72, 32, 4);
        c.Block(Iron, new(0, -42, 0), new(70, 70, 32), 2);
        for (var i = 0; i < 2; i++)
            using (c.At(i * 32 - 16, -30, 16))
            {
                c.Block(Iron.Lit(0.14f), default, new(29, 38, 3), 1.6f);
                c.Block(Iron.Lit(0.02f), new(0, 4, 1.2f), new(21, 22, 2), 1.2f);
                c.Rod(Material.Brass, 1, 1, 0, new(-8, -14, 3.6f), new(8, -14, 3.6f));
            }
        for (var i = 0; i < 4; i++)
            c.Ball(Material.Brass, new(i * 15.4f - 23, -63, 17), new Vector3(3, 3, 2.4f));
        c.Rod(Material.Brass, 1.2f, 1.2f, 0, new(-37, -54, 21), new(37, -54, 21));
        // The brackets begin at z 15, inside the body whose front is at 16, and end in the rail at
        // 21.
        foreach (var x in new[] { -34, 34 })
            c.Rod(Material.Brass, 1.1f, 1.1f, 0, new(x, -54, 15), new(x, -54, 21));
        c.Block(Iron.Lit(0.1f), new(0, -79, 1), new(76, 5, 37), 1.6f);
        foreach (var x in new[] { -19, 7 })
            using (c.At(x, -81, 1))
                c.Turned(Iron.Lit(-0.2f), "M0 0L12 0L12 -1.4L0 -1.4Z", 0.4f);
        // The pot stands on the right-hand plate at x 7. Its foot at -81.4 is a little below the
        // plate's face, so no gap shows.
        using (c.At(7.4f, -81.4f, 2))
        {
            c.Turned(Copper, "M0 0L13 0C16 -3 16 -8 16 -17L0 -17Z", 0.8f);
            // The hollow leaves a wall of 16 - 14.4 = 1.6 and a floor 4 thick. It runs to -18,
            // beyond the rim at -17, so that the pot is open.
            c.Turned(Copper.Lit(-0.3f), "M0 -4L14.4 -4L14.4 -18L0 -18Z", 0.4f, cut: true);
            c.Hoop(Copper.Lit(0.1f), -17, 15.6f, 0.9f);
            foreach (var side in new[] { -1, 1 })
                c.Bend(Material.Brass, 1, 1, 0, new(side * 15.6f, -13, 0), new(side * 21, -13, 0), new(side * 21, -7, 0), new(side * 15.6f, -7, 0));
        }
    });

    /// <summary>Its doors are a roof of slats, and behind that is what nobody has answered yet.</summary>
    public static Fitted LetterDesk { get; } = new(c =>
    {
        var wood = DeskWood;
        c.Block(wood.Lit(-0.16f), new(0, -3, 0), new(56, 6, 30), 1.2f);
        c.Block(wood, new(0, -38, 0), new(54, 68, 29), 1.8f);
        for (var i = 0; i < 3; i++)
            c.Drawer(wood.Lit(0.1f), new(0, -60 + i * 21.6f, 15), 47, 19, 0);
        c.Block(wood.Lit(0.16f), new(0, -74, 1), new(60, 4.4f, 34), 1.8f);
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 26, -76, 0, 90))
                c.Cut(wood.Lit(0.04f), "M-15 0L15 0L15 -32L4 -32C-6 -30 -13 -16 -15 0Z", 3.6f, 0.8f);
        c.Block(wood.Lit(-0.5f), new(0, -92, -12), new(50, 34, 2), 0.4f);
        c.Block(wood, new(0, -91, -8), new(50, 1.8f, 9), 0.5f);
        // Six papers stand on the shelf and six on the desk top, 8 apart from x -20 to 20.
        // Remainders choose the look: 1, 6 and 11 are red leather, 3 and 8 blue, the rest
        // parchment. Heights vary between 9 and 11.
        for (var i = 0; i < 12; i++)
            c.Block((i % 5) switch { 1 => new(new(150, 66, 56), Grain.Leather), 3 => new(new(62, 98, 122), Grain.Leather), _ => Material.Parchment },
                new(i % 6 * 8 - 20, (i < 6 ? -92 : -76.4f) - 5, -8), new(5.6f, 9 + i * 5 % 3, 6), 0.6f);
        c.Block(wood.Lit(0.16f), new(0, -109, -6), new(57, 3.4f, 20), 1.4f);
    }, (c, open) =>
    {
        // There is no halfway state: any opening above 0 removes the slats and the knob, and the
        // papers from the first lambda show.
        if (open > 0)
            return;
        for (var i = 0; i < 11; i++)
        {
            // The slats follow a quarter of an ellipse, from the top at y -106, z -5 down to the
            // front at about y -79, z 13. Dividing by 21 stops the last at 86 degrees, just above
            // the desk top, where the knob sits.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 21);
            c.Rod(DeskWood.Lit(0.06f + i % 2 * 0.1f), 2.4f, 2.4f, 0, new(-25, -77 - cos * 29, -5 + sin * 18), new(25, -77 - cos * 29, -5 + sin * 18));
        }
        c.Ball(Material.Brass, new(0, -79, 16), 2);
    });

    private static Material DeskWood => Wood with { Carved = 6 };

    /// <summary>For plates, sprigs and a sugar bowl that is locked.</summary>
    public static Fitted Sideboard { get; } = new(c =>
    {
        c.Block(Wood.Lit(-0.16f), new(0, -3, 0), new(102, 6, 28), 1.2f);
        c.Case(Wood, new(0, -47, 0), new(104, 84, 29), 3.6f, 1.6f);
        c.Rod(Material.Brass, 1, 1, 0, new(-48, -80, 2), new(48, -80, 2));
        c.Block(Wood.Lit(0.18f), new(0, -91, 1), new(114, 5.4f, 36), 2.2f);
        // The first three stand on the floor of the case. The cups share y -80 with the brass rod
        // above, so rod and cups must move together.
        foreach (var (x, y, thing, size) in new[] { (-2f, -6.6f, HouseFinds.Plates, 1.2f), (-30, -6.6f, Finds.Vase, 1.2f), (27, -6.6f, Finds.SugarBowl, 1.5f),
            (-13, -80, HouseFinds.HangingCup(China.Color), 1.3f), (5, -80, HouseFinds.HangingCup(Blue.Color), 1.3f), (23, -80, HouseFinds.HangingCup(China.Color), 1.3f) })
            using (c.At(x, y, 0, 24, scale: size))
                c.Put(thing);
    }, (c, open) =>
    {
        // Drawn at any opening, unlike the desk's slats. Hinges at 49 and doors 49 wide make the
        // pair meet in the middle when shut.
        foreach (var side in new[] { -1, 1 })
            c.Door(Wood.Lit(0.08f), new(side * 49, -7, 15), side, 49, 79, open, 2);
    });

    /// <summary>The best plates lean on their edges and look into the room.</summary>
    public static Sculpture Dresser { get; } = new(c =>
    {
        c.Block(Wood.Lit(-0.16f), new(0, -3, 4), new(106, 6, 34), 1.2f);
        c.Block(Wood, new(0, -45, 4), new(108, 80, 36), 1.8f);
        for (var i = -1; i < 2; i++)
        {
            c.Drawer(Wood.Lit(0.1f), new(i * 34, -74, 22), 32, 17, 0);
            // A door is placed by its hinge and a drawer by its middle, hence the 16, half of the
            // door's 32. The door ends at -63, below the drawer that starts at -65.5.
            c.Door(Wood.Lit(0.08f), new(i * 34 - 16, -8, 22), -1, 32, 55, 0);
        }
        c.Block(Wood.Lit(0.18f), new(0, -88, 4), new(116, 5.4f, 43), 2.2f);
        c.Block(Wood.Lit(-0.3f), new(0, -156, -12), new(104, 132, 3), 0.8f);
        foreach (var side in new[] { -1, 1 })
            c.Block(Wood, new(side * 52, -156, -5), new(4.4f, 134, 18), 1.4f);
        c.Block(Wood.Lit(0.18f), new(0, -225, -4), new(116, 6, 24), 2.4f);
        // The first height is the counter, which needs no board of its own. Its middle plate is
        // left out to make room for the mug, and its other plates are smaller, 13 against 15.4.
        foreach (var y in new[] { -91f, -136, -180 })
        {
            if (y < -91)
                c.Block(Wood.Lit(0.08f), new(0, y, -4), new(102, 3.4f, 17), 0.8f);
            c.Rod(Wood.Lit(0.14f), 0.9f, 0.9f, 0, new(-50, y - 12, 3), new(50, y - 12, 3));
            for (var i = 0; i < 3; i++)
                if (y < -91 || i != 1)
                    Plate(c, new(i * 33 - 33, y - 18, -3), y > -100 ? 13 : 15.4f);
        }
        using (c.At(0, -91, 6, 20, scale: 1.2f))
            c.Put(Finds.Mug);
    });

    /// <summary>
    /// The profile is drawn with a radius of 10, so radius / 10 scales plate and blue rings
    /// together: 15.4 gives 1.54. A tilt of 78 instead of 90 makes the plate lean back.
    /// </summary>
    private static void Plate(Clay c, Vector3 at, float radius)
    {
        using var _ = c.At(at.X, at.Y, at.Z, 0, 78, 0, radius / 10);
        c.Turned(China, "M0 0.6L5 0.6L10 -1L10 -1.8L6.4 -0.6L0 -0.4Z", 0.3f);
        c.Hoop(Blue, -1.5f, 8.6f, 0.5f);
        c.Hoop(Blue, -0.5f, 5.4f, 0.26f);
    }

    /// <summary>For a rail; the ground is the middle of the pan.</summary>
    public static Sculpture Pan { get; } = new(c =>
    {
        c.Bend(Iron, 1.3f, 1, 0, new(0, -12, 0), new(0, -26, 1), new(0, -32, 1.4f));
        c.Ring(Iron, new(0, -34, 1.4f), 2, 0.8f);
        // Opened after the handle and its ring, which are given upright. Only the pan itself is
        // turned to face the viewer.
        using var _ = c.At(0, 0, 0, 0, 90);
        c.Turned(Copper, "M0 2L12 2L14 -3.4L12.8 -3.4L11 0.4L0 0.4Z", 0.5f);
        c.Hoop(Copper.Lit(0.14f), -3.4f, 13.4f, 0.7f);
    });

    /// <summary>A cartwheel with candles. The ground is its hub.</summary>
    public static Sculpture Chandelier { get; } = new(c =>
    {
        c.Hoop(Wood.Lit(-0.1f), 0, 34, 2.6f);
        c.Hoop(Iron, 2, 34.6f, 1.4f);
        c.Ball(Wood.Lit(-0.1f), default, new Vector3(6, 4, 6));
        // A rod runs from rim to rim through the hub, so four of them make eight spokes.
        for (var i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4 + 0.2f);
            c.Rod(Wood.Lit(-0.06f), 1.6f, 1.6f, 0, new(sin * -33, 0, cos * -33), new(sin * 33, 0, cos * 33));
        }
        // Three chains meet at -30, and the single one above starts at -29, so that they overlap
        // by one.
        foreach (var at in Makings.Circle(3, 33, -2))
            c.Chain(Iron, 1.4f, at, new(0, -30, 0));
        c.Chain(Iron, 1.6f, new(0, -29, 0), new(0, -40, 0));
        foreach (var at in Makings.Circle(8, 34, 0))
            using (c.At(at.X, at.Y, at.Z))
            {
                // Cup, candle and flame stack along the axis. The candle starts at -3, inside the
                // cup, and the flame at -11, where the candle ends.
                c.Turned(Material.Brass, "M0 -2L4.4 -2L5 -3.6L0 -3.4Z", 0.4f);
                c.Turned(new(new(230, 206, 160), Grain.None) { Glow = 0.3f }, "M0 -3L1.8 -3L1.8 -11L0 -11Z", 0.4f);
                c.Turned(new(new(255, 200, 110), Grain.None) { Glow = 1 }, "M0 -11L1 -11.4C2 -13.6 1 -16 0 -18.4Z", 0.2f);
            }
    });
}
