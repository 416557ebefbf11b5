/*
 * Builds the lounge furniture as sculptures, each from simple shapes and finished finds put into a
 * local frame. The floor is y = 0 and height is negative, so a larger minus is higher up. Things
 * that belong together but are separate sculptures, such as the table and its net or the trolley
 * and its middle dome, share coordinates and must be moved together.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>What the guests of the fourth floor sit on, play at and are served from.</summary>
internal static class LoungeFurniture
{
    /// <summary>
    /// The table is measured from these three: Rail is the height its frame is built around, the
    /// others are half its width and depth. TableNet uses them too and follows when they change.
    /// </summary>
    private const float Rail = -80, HalfWide = 66, HalfDeep = 38;

    private static readonly Material Wood = HotelMaterials.Mahogany.Lit(0.24f) with { Gloss = 0.3f },
        Felt = new(new(46, 142, 106), Grain.Cloth, 1, 0.8f);

    /// <summary>Green cloth, three balls, and nobody who plays.</summary>
    public static Sculpture BilliardTable { get; } = new(c =>
    {
        foreach (var (x, z) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            using (c.At(x * (HalfWide - 10), 0, z * (HalfDeep - 9)))
            {
                // The legs end at -64, inside the block below the frame, which reaches from -74.5
                // to -57.5, so no gap shows.
                c.Turned(Wood, "M0 0L5 0L6 -5L4 -9C8 -16 9 -26 6 -34L4.4 -40L6.6 -44L6.6 -64L0 -64Z", 0.5f);
                c.Turned(HotelMaterials.Gold, "M0 -39L5.6 -39L5.6 -41.4L0 -41.4Z", 0.4f);
            }
        c.Block(Wood.Lit(-0.12f), new(0, Rail + 14, 0), new(HalfWide * 2 - 8, 17, HalfDeep * 2 - 8), 2);
        c.Block(HotelMaterials.Gold, new(0, Rail + 21, 0), new(HalfWide * 2 - 6, 1.4f, HalfDeep * 2 - 6), 0.6f);
        c.Block(Wood, new(0, Rail + 3, 0), new(HalfWide * 2, 7, HalfDeep * 2), 2.6f);
        // Sinks the playing field into the frame and leaves 9 of wood on each side. The hollow
        // ends at Rail + 2.5, and the cloth laid into it afterwards has its top at Rail + 2.
        c.Block(Felt, new(0, Rail - 2, 0), new(HalfWide * 2 - 18, 9, HalfDeep * 2 - 18), 0.8f, cut: true);
        foreach (var (x, z) in Pockets)
            c.Ball(Dark, new(x, Rail, z), new Vector3(5.4f, 9, 5.4f), 0.4f, cut: true);
        c.Block(Felt, new(0, Rail + 4, 0), new(HalfWide * 2 - 19, 4, HalfDeep * 2 - 19), 0.6f);
        foreach (var (x, z) in Pockets)
            c.Hoop(HotelMaterials.Gold, Rail - 0.4f, 5.2f, 0.8f, x, z);
        // The balls sit 0.4 deep in the cloth: their centre is at Rail - 1 and their radius 3.4,
        // so they end at Rail + 2.4.
        foreach (var (x, z, color) in new (float, float, SKColor)[] { (-26, 6, new(238, 228, 206)), (8, -12, new(206, 60, 56)), (31, 10, new(240, 196, 82)) })
            c.Ball(Glaze(color), new(x, Rail - 1, z), 3.4f);
        c.Block(Glaze(new(80, 126, 176)), new(-44, Rail - 1.6f, HalfDeep - 4), new(3.4f, 3, 3.4f), 0.6f);
    });

    /// <summary>
    /// Six pockets at x -58, 0 and 58. The middle ones lie 2 further out, at z 32 instead of 30.
    /// The cut and the gold hoops both read this list, so they stay on top of each other.
    /// </summary>
    private static IEnumerable<(float X, float Z)> Pockets =>
        from x in new[] { -1, 0, 1 } from z in new[] { -1, 1 } select (x * (HalfWide - 8), z * (HalfDeep - (x == 0 ? 6 : 8)));

    /// <summary>The one that is needed hangs at the left corner in front.</summary>
    public static Sculpture TableNet { get; } = new(c =>
    {
        // In the table's coordinates this is (-56, -58, 44), which is 6 in front of its edge.
        using (c.At(-HalfWide + 10, Rail + 22, HalfDeep + 6))
            c.Put(HotelItems.PocketNet.Sculpture!);
    });

    /// <summary>Silver domes. One of them is still warm.</summary>
    public static Sculpture ServingTrolley { get; } = new(c =>
    {
        c.ServingTrolley(HotelMaterials.Gold, Wood, high: 65);
        foreach (var (x, y, z, size) in new[] { (-28f, -65f, -4f, 0.92f), (29, -65, -4, 0.92f), (-14, -20.4f, 0, 1.2f) })
            using (c.At(x, y, z, scale: size))
                c.Put(DinnerDomes.Cover);
        // The plate stands without a cover here, because MiddleDome brings that one at the same
        // point as a sculpture of its own.
        using (c.At(0, -65, 5))
            c.Put(DinnerDomes.Plate);
        using (c.At(22, -20.4f, 2))
            c.Put(Finds.Champagne);
    });

    /// <summary>The one over the Director's dinner.</summary>
    public static Sculpture MiddleDome { get; } = new(c =>
    {
        using (c.At(0, -65, 5, scale: 1.1f))
            c.Put(DinnerDomes.DirectorsCover);
    });

    /// <summary>Oxblood leather, and the shape of somebody who has waited long.</summary>
    public static Sculpture Armchair { get; } = new(c =>
    {
        c.WingChair(new(new(176, 78, 58), Grain.Leather, 1, 0.5f, 0.25f));
        using (c.At(9, -50, 12, 20, -70, 14))
            c.Put(Finds.Newspaper);
    });

    /// <summary>Twenty years of catch books, and a shell between them.</summary>
    public static Sculpture Bookshelf { get; } = new(c =>
    {
        const float wide = 64, high = 234, deep = 28;
        c.Case(Wood, new(0, -high / 2, 0), new(wide, high, deep), 3.4f, 1.4f);
        c.Block(Wood.Lit(0.08f), new(0, -high - 1, 1), new(wide + 7, 5, deep + 6), 1.8f);
        c.Block(Wood.Lit(-0.1f), new(0, -5, 1), new(wide + 4, 10, deep + 4), 1.6f);
        SKColor[] leather = [new(150, 58, 50), new(52, 96, 116), new(186, 142, 70), new(74, 112, 78), new(112, 64, 98), new(206, 178, 128)];
        // Each row stands 44 above the last, from -10 up to -186. Row 0 has no board of its own,
        // since the base already ends at -10.
        for (var row = 0; row < 5; row++)
        {
            var foot = -10 - row * 44f;
            if (row > 0)
                c.Block(Wood, new(0, foot + 1.6f, 1), new(wide - 6, 3.2f, deep - 2), 0.8f);
            var x = -wide / 2 + 4f;
            // The width is tested before a book is placed, so the last one may stand out past the
            // limit. Row 0 starts at -28, sets nine books and ends at 24.8. Odd rows stop at 12
            // instead of 24 to leave room for the shell or the hourglass.
            for (var i = 0; x < wide / 2 - (row % 2 == 0 ? 8 : 20); i++)
            {
                // Remainders stand in for chance, so the shelf looks the same each time: thickness
                // runs from 4.4 to 7.7, height from 25 to 34.6.
                var (thick, tall) = (4.4f + (i * 5 + row * 3) % 4 * 1.1f, 25 + (i * 7 + row * 5) % 5 * 2.4f);
                // Three times i alone would switch between two colours only. The whole-number i /
                // 4 moves on after four books, so row 0 runs 0, 3, 0, 3, 1, 4, 1, 4, 2.
                var cover = new Material(leather[(i * 3 + row * 2 + i / 4) % leather.Length], Grain.Leather, 1, 0.4f);
                c.Block(cover, new(x + thick / 2, foot - tall / 2, 2), new(thick - 0.4f, tall, 18), 0.9f);
                c.Block(HotelMaterials.Gold, new(x + thick / 2, foot - tall * 0.76f, 2.3f), new(thick - 0.2f, 1.4f, 18), 0.3f);
                x += thick;
            }
            if (row % 2 == 1)
                using (c.At(wide / 2 - 12, foot, 5, scale: 0.9f))
                    c.Put(row == 1 ? Finds.Shell : Finds.Hourglass);
        }
    });

    /// <summary>Locked with four shields. A hook of brass says whose it is.</summary>
    public static Sculpture AnglersCabinet { get; } = new(c =>
    {
        c.Cupboard(Wood, 74, 172, 34, doors: 1, metal: HotelMaterials.Gold);
        c.Bend(HotelMaterials.Gold, 1.4f, 0.8f, 0, new(4, -150, 22), new(4, -128, 22), new(-3, -118, 22), new(-10, -124, 22), new(-9, -131, 22));
        c.Ring(HotelMaterials.Gold, new(4, -152, 22), 2.6f, 0.9f);
        c.Block(HotelMaterials.Gold, new(0, -91, 21), new(36, 19, 2.4f), 1.6f);
        // The shields are 6 wide and 8 apart, at x -12, -4, 4 and 12, which centres them on the
        // plate of 36.
        for (var i = 0; i < 4; i++)
            c.Block(Carpentry.Cream, new(i * 8 - 12, -91, 22), new(6, 12, 2), 0.8f);
    });

    /// <summary>The same with its door open: what anglers need when there is water outside the window.</summary>
    public static Sculpture AnglersCabinetOpen { get; } = new(c =>
    {
        c.Block(Wood.Lit(-0.14f), new(0, -89, 0), new(74, 166, 34), 2.4f);
        // Takes out the inside from z -9 forward through the front, so 8 of the back wall remains.
        // It comes before the contents, which stand in the hollow.
        c.Block(Wood.Lit(-0.3f), new(0, -92, 8), new(65, 146, 34), 1, cut: true);
        c.Block(Wood, new(0, -12, 1), new(80, 10, 39), 2.6f);
        c.Block(Wood.Lit(0.05f), new(0, -172, 1), new(84, 7, 42), 2.8f);
        // The rods lean back from z 6 at the foot to -5 at the tip, still in front of the back
        // wall at -9.
        foreach (var (x, colour) in new[] { (-24f, new SKColor(200, 150, 86)), (-15, new(92, 128, 112)), (25, new(176, 84, 64)) })
            c.Rod(new(colour, Grain.Wood, 1, 0.4f, 0.4f), 1.3f, 0.7f, 0, new(x, -20, 6), new(x + 2, -150, -5));
        // The top of this board is at -97.5, the height at which the bucket stands.
        c.Block(Wood, new(5, -96, 2), new(32, 3, 20), 0.8f);
        using (c.At(5, -97.5f, 2, 14, scale: 0.8f))
            c.Put(Finds.Bucket);
        using (c.At(5, -136, -7, nod: 74))
            c.Turned(new(new(226, 192, 124), Grain.Cloth, 0.8f, 0.8f), "M0 0L13 -1L13.4 -2L7 -2.6C7 -7 5 -8.6 0 -9Z", 0.5f);
        c.Door(Wood.Lit(0.08f), new(-34, -18, 18), -1, 67.6f, 148, 1, panels: 2, metal: HotelMaterials.Gold);
    });

    /// <summary>It hangs low over the green cloth.</summary>
    public static Sculpture BilliardLamp { get; } = new(c =>
    {
        c.Rod(HotelMaterials.Gold, 1.4f, 1.4f, 0, new(-40, -22, 0), new(40, -22, 0));
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(HotelMaterials.Gold, 0.7f, 0.7f, 0, new(side * 14, -22, 0), new(side * 14, -120, 0));
            c.Ball(HotelMaterials.Gold, new(side * 41, -22, 0), 2.4f);
            using (c.At(side * 26, 0, 0))
            {
                c.Ball(new(new(255, 226, 158), Grain.None) { Glow = 0.8f }, new(0, -4, 0), 6);
                // The outline runs up the outside and down the inside, which makes a thin shell
                // open below. The glowing ball ends at y 2 and hangs 4 out of its rim.
                c.Turned(Glaze(new(38, 128, 92)), "M18 -2L19.4 -2C18 -11 9 -14 4 -16L3 -21L0 -21L0 -18C7 -13 16 -10 18 -2Z", 0.6f);
            }
        }
    });
}
