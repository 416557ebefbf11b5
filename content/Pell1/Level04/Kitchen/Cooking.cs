/*
 * Models the kitchen's furniture and the food hung or laid about it, each piece as a Sculpture
 * built from blocks, rods, balls and turned profiles. Up is negative y, and most pieces stand on
 * or hang above y 0. Some fit together by shared coordinates, such as the tap behind the trough,
 * so moving one means checking the other. Braid and Buns shape details for the larger pieces, and
 * Dish makes its sculpture from a number.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The large things of a kitchen that feeds two hundred.</summary>
internal static class Cooking
{
    /// <summary>
    /// Set before the sculptures below, which use both materials in their shapes.
    /// </summary>
    private static readonly Material Iron = new(new(58, 56, 68), Grain.Metal, 1, 0.4f, 0.4f), Copper = Material.Copper.Lit(-0.12f) with { Gloss = 0.3f };

    /// <summary>It has three doors and never goes out.</summary>
    public static Sculpture Stove { get; } = new(c =>
    {
        c.Block(Iron, new(0, -44, 0), new(150, 80, 74), 3);
        c.Block(Iron.Lit(0.14f), new(0, -85, 0), new(158, 5, 82), 1.6f);
        c.Rod(Brass, 1.5f, 1.5f, 0, new(-76, -78, 44), new(76, -78, 44));
        foreach (var x in new[] { -49f, 0, 49 })
        {
            c.Block(Iron.Lit(0.1f), new(x, -46, 37), new(42, 44, 4), 2);
            c.Ball(Brass, new(x + 15, -46, 41), 2.6f);
            // Four glowing slits below each door, from 9 left to 9 right of its middle. At z 37.4
            // they stand just ahead of the stove's front at 37, or the iron would hide them.
            for (var i = 0; i < 4; i++)
                c.Block(new Material(new(255, 150, 60), Grain.None) { Glow = 0.5f }, new(x - 9 + i * 6, -16, 37.4f), new(3.4f, 7, 1), 0.5f);
        }
        // Three pots from one shape. The frame's origin is on the hot plate, whose top is at
        // -87.5, so scaling a pot leaves its bottom there.
        foreach (var (x, z, size) in new[] { (-50f, 4f, 1.3f), (-4, -8, 1), (42, 6, 1.5f) })
            using (c.At(x, -87.6f, z, scale: size))
            {
                c.Turned(Copper, "M0 0L15 0L15.6 -19L0 -19Z", 1);
                c.Turned(Copper.Lit(0.08f), "M0 -18.6L16.4 -18.6L15 -21.6L2 -23L2 -25L0 -25Z", 0.6f);
                foreach (var side in new[] { -1, 1 })
                    c.Bend(Brass, 1, 1, 0, new(side * 15, -13, -4), new(side * 20, -13, 0), new(side * 15, -13, 4));
            }
        // Starts at -86, inside the plate, so that no gap shows at the foot of the pipe.
        c.Rod(Iron, 9, 9, 0, new(60, -86, -26), new(60, -200, -26));
    });

    /// <summary>A trough of stone, older than the hotel.</summary>
    public static Sculpture Sink { get; } = new(c =>
    {
        // Rows shift by 2 left and right in turn, which keeps the joints from lining up, and the
        // remainder of 4 varies the shade without chance. The fourth row ends at -36.5, just
        // inside the trough, whose underside is at -36.
        for (var row = 0; row < 4; row++)
            for (var i = 0; i < 5; i++)
                c.Block(Material.Brick.Lit((i * 3 + row * 5) % 4 * 0.05f - 0.06f), new(i * 18.4f - 36.8f + row % 2 * 4 - 2, -4.6f - row * 9.2f, 0), new(17.6f, 8.6f, 36), 1);
        var stone = Material.Granite.Lit(0.26f);
        c.Block(stone, new(0, -52, 0), new(104, 32, 46), 3);
        // Has to follow the stone, because it cuts the hollow out of it. It reaches down to -46
        // and leaves a floor 10 thick and side walls of 6.
        c.Block(stone.Lit(-0.2f), new(0, -62, 1), new(92, 32, 34), 3, 1, cut: true);
    });

    /// <summary>It comes out of the wall, 25 behind the middle of the trough: a gutter for the water, and two wheels.</summary>
    public static Sculpture Tap { get; } = new(c =>
    {
        c.Rod(Copper, 1.8f, 1.8f, 0, new(-24, -88, -24), new(24, -88, -24));
        c.Block(Copper, new(-24, -89, -23), new(19, 12, 6), 1);
        c.Block(Copper, new(-24, -87, -13), new(16, 6, 20), 0.7f);
        // Cuts the channel in the gutter: from -86 down 4 units of copper remain out of 6... walls
        // of 2.5 stay at the sides. It runs on to z 0, past the gutter's end at -3, so the front
        // is open for the water.
        c.Block(Copper.Lit(-0.4f), new(-24, -89, -11), new(11, 6, 22), 0.4f, cut: true);
        foreach (var (x, enamel) in new[] { (6f, new SKColor(196, 70, 62)), (22, new(76, 128, 176)) })
        {
            c.Ring(Brass, new(x, -88, -20), 5, 1.2f);
            c.Rod(Brass, 0.9f, 0.9f, 0, new(x - 5, -88, -20), new(x + 5, -88, -20));
            c.Ball(Makings.Glaze(enamel), new(x, -88, -19), 2.2f);
        }
    });

    /// <summary>As it hangs by its handle, seen from behind the stove.</summary>
    public static Sculpture Pan { get; } = new(c =>
    {
        // Turned shapes rise round the upright axis; tipping the frame by 90 degrees makes the pan
        // hang flat against the wall.
        using (c.At(0, -9, 0, 0, 90))
        {
            c.Turned(Copper, "M0 1.6L9 1.6L9.6 -1.6L0 -1.6Z", 0.6f);
            c.Turned(Copper.Lit(-0.14f), "M0 2.4L7.4 2.4L7.4 1L0 1Z", 0.5f);
        }
        c.Rod(Iron.Lit(0.1f), 1, 0.8f, 0, new(0, -18, 0), new(0, -31, 0));
        c.Ring(Iron.Lit(0.1f), new(0, -32.6f, 0), 1.5f, 0.5f);
    });

    /// <summary>What food waits on: a plate, a board or a bowl.</summary>
    public static Sculpture Dish(int number) => new(c =>
    {
        // The number may go past 2, since the remainder repeats the three kinds: 0 and 3 are
        // plates, 1 and 4 boards, 2 and 5 bowls. Each call makes a new Sculpture, so keep the
        // result if it is needed again.
        switch (number % 3)
        {
            case 0:
                c.Turned(HotelMaterials.Enamel.Lit(-0.08f), "M0 0L7 0L12.4 -1.6L12.4 -2.4L7.4 -1L0 -1Z", 0.3f);
                c.Hoop(Makings.Glaze(new(168, 60, 62)), -2.1f, 11.6f, 0.3f);
                break;
            case 1:
                c.Block(Material.Oak.Lit(0.04f), new(0, -0.9f, 0), new(25, 1.8f, 17), 0.9f);
                c.Block(Material.Oak.Lit(0.04f), new(14, -0.9f, 0), new(6, 1.8f, 5), 0.9f);
                break;
            default:
                c.Turned(Copper.Lit(-0.06f), "M0 0L11 0L12.4 -2.6L11.8 -2.6L10.6 -0.8L0 -0.8Z", 0.3f);
                break;
        }
    });

    /// <summary>Two pans and the garlic, on the wall. Its foot is where the pans end.</summary>
    public static Sculpture Rail { get; } = new(c =>
    {
        c.Rod(Material.Iron, 0.9f, 0.9f, 0, new(-33, -64, 4), new(33, -64, 4));
        foreach (var x in new[] { -28f, 28 })
            c.Rod(Material.Iron, 0.9f, 1.5f, 0, new(x, -64, 4), new(x, -64, 0));
        // The origin of each pan is on the rail, so the smaller one shrinks towards its hook and
        // still hangs. Its middle is 33 * 0.8 = 26.4 below the rail, the other's 33.
        foreach (var (x, size) in new[] { (-20f, 1f), (21, 0.8f) })
            using (c.At(x, -64, 5, scale: size))
            {
                c.Ring(Material.Iron, new(0, 2.4f, 0), 1.8f, 0.5f);
                c.Rod(Material.Iron.Lit(0.1f), 1, 1.5f, 0, new(0, 4, 0), new(0, 21, 0));
                using (c.At(0, 33, 0, 0, 90))
                    c.Turned(Material.Copper, "M0 0L10 0L13 5L12 5L9.4 1.4L0 1.4Z", 0.5f);
            }
        Braid(c, 1, -63, 5, 7, new(236, 224, 212));
    });

    /// <summary>Garlic, onions and chillies, hung up by their tails.</summary>
    public static Sculpture Strings { get; } = new(c =>
    {
        Braid(c, -15, -62, 0, 8, new(236, 224, 212));
        Braid(c, 14, -66, -4, 7, new(206, 128, 66));
        // Chillies go left and right of the cord in turn, and every third is brighter. They start
        // at -46 and the last at -14.8, just above the cord's end at -14.
        for (var i = 0; i < 13; i++)
            c.Rod(Makings.Glaze(i % 3 == 0 ? new(226, 84, 54) : new(190, 44, 42)), 1.6f, 0.5f, 0, new(i % 2 * 2 - 1, -46 + i * 2.6f, 4),
                new((i % 2 * 2 - 1) * (6 - i * 0.1f), -39 + i * 2.7f, 6));
        c.Rod(Cloth(new(214, 176, 104)), 0.6f, 0.6f, 0, new(0, -66, 4), new(0, -14, 4));
    });

    /// <summary>Bulbs on both sides of a cord of straw.</summary>
    private static void Braid(Clay c, float x, float top, float z, int bulbs, SKColor skin)
    {
        // The cord grows by 4.6 for each bulb while the bulbs are 4.8 apart. With 8 it ends at
        // 46.8 and the last bulb sits at 46.6; from 10 on, the last bulb would hang below the
        // cord.
        c.Rod(Cloth(new(214, 176, 104)), 1, 0.8f, 0, new(x, top, z), new(x, top + 10 + bulbs * 4.6f, z));
        for (var i = 0; i < bulbs; i++)
        {
            var at = new Vector3(x + (i % 2 * 2 - 1) * 2.8f, top + 13 + i * 4.8f, z + 1.4f);
            c.Ball(Makings.Glaze(skin).Lit(i % 3 * 0.05f - 0.06f), at, new Vector3(4.2f, 4, 4));
            // The tail runs from the bulb back to the cord, 6 higher, and ties the two together.
            c.Rod(Makings.Glaze(skin), 1.7f, 0.6f, 1, at, new(x, at.Y - 6, z + 1));
        }
    }

    /// <summary>Five are rolled up. Of the sixth there is only a ring of flour: somebody was hungry.</summary>
    private static void Buns(Clay c)
    {
        c.Block(Material.Steel.Lit(-0.1f), new(-14, -0.6f, 5), new(44, 1.2f, 28), 0.5f);
        for (var i = 0; i < 5; i++)
        {
            const float turns = 2.3f;
            // Three to a row, two rows. Five buns leave the sixth place, at -0.6, 11.2, free for
            // the crumbs below.
            var (x, z) = (i % 3 * 13.4f - 27.4f, i / 3 * 12.6f - 1.4f);
            var dough = Glaze(new(226, 172, 104)).Lit(i % 3 * 0.05f - 0.04f);
            Vector3 Along(float t)
            {
                var (sin, cos) = MathF.SinCos(t * turns * MathF.Tau);
                // The spiral widens from 0.6 to 5.43 over 2.3 turns, while the height falls from
                // -4.4 in the middle to -3 at the rim, so the bun is domed.
                var far = 0.6f + t * turns * 2.1f;
                return new(x + cos * far, -3 - (1 - t) * 1.4f, z + sin * far);
            }
            c.Ball(Glaze(new(146, 84, 48)), new(x, -2, z), new Vector3(turns * 2, 1.4f, turns * 2));       // cinnamon
            // Dividing by 21 makes the 22 points run from 0 to 1 with both ends included.
            c.Bend(dough, 1.3f, 1.3f, 0, [.. Enumerable.Range(0, 22).Select(k => Along(k / 21f))]);
        }
        // The remainder scatters the crumbs without chance: i * 7 % 5 gives 0, 2, 4, 1, 3, so x
        // jumps about while z goes steadily forward.
        for (var i = 0; i < 5; i++)
            c.Ball(Glaze(new(226, 172, 104)), new(-1 + i * 7 % 5 * 1.1f, -1.4f, 8 + i * 1.9f), 0.5f);       // crumbs
    }

    /// <summary>The nearest board of all: dough, flour, and what goes into it. Its ground is the table top.</summary>
    public static Sculpture Table { get; } = new(c =>
    {
        Material[] boards = [Material.Oak.Lit(-0.24f), Material.Oak.Lit(-0.22f), Material.Oak.Lit(-0.2f)];
        // Boards are 22 apart and 21.7 deep, which leaves a thin joint. Their tops are at y 0, so
        // things put at height 0 stand on the table.
        foreach (var (i, board) in boards.Index())
            c.Block(board, new(60, 2, i * 22 - 22), new(350, 4, 21.7f), 0.8f);
        c.Block(Material.Oak.Lit(0.4f), new(60, 1.4f, -34), new(350, 5, 3), 0.8f);          // where the table ends and the floor begins
        c.Block(Material.Oak.Lit(-0.2f), new(60, 9, 30), new(342, 10, 3), 0.8f);
        Buns(c);
        using (c.At(12, 0, 6, -14))          // flour
        {
            c.Block(Material.Parchment.Of(new(232, 220, 196)), new(0, -8, 0), new(13, 16, 8), 1.6f);
            c.Block(Material.Parchment.Of(new(206, 190, 160)), new(0, -16.6f, 0), new(11, 2.4f, 5), 0.8f);
            c.Sign(Cloth(new(62, 112, 158)), "wheat", new(0, -8.4f, 4.2f), 8);
        }
        // Blush takes one material at a time and the boards differ in shade, so each patch is laid
        // on all three and can cross a joint.
        foreach (var (x, z, wide) in new[] { (20f, 12f, 9f), (28, 16, 8), (14, 19, 7), (36, 13, 5) })       // and what came out of it
            foreach (var board in boards)
                c.Blush(board, new(238, 230, 214, 190), new(x, 0, z), wide);
        // Place, turn and scale for each thing. The height stays 0, so scaling keeps it on the
        // table top.
        foreach (var (thing, x, z, turn, size) in new (Sculpture, float, float, float, float)[]
        {
            (Finds.Egg, 32, 2, 20, 0.5f), (Finds.Egg, 42, 8, -40, 0.5f), (Finds.Milk, -40, -14, 10, 1), (Finds.Colander, -62, -8, 12, 1),
            (Finds.Cabbage, -88, 0, 30, 1), (Finds.Carrot, -74, 18, 60, 0.8f), (Finds.CoffeeMill, 99, -6, -24, 1), (Finds.Onion, 66, 16, 12, 0.6f),
        })
            using (c.At(x, 0, z, turn, 0, 0, size))
                c.Put(thing);
    });
}
