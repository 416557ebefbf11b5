/*
 * Models the buildings, furniture and plants of the square as sculptures made of blocks, rods,
 * turned outlines and balls. Most stand with their foot at y = 0, with up being negative and +Z
 * towards the viewer. Things that can change, such as the kitchen's door, the dish's rod and ring
 * or the shelf's antenna, are sculptures of their own that share the origin of what they belong
 * to, so a scene can place both at one spot. `Boarded` and `Bush` add to a sculpture that is
 * already being made, and the materials at the top are shared with the scene.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>What stands in the square.</summary>
internal static class SquareClay
{
    public static readonly Material
        Brick = new(new(214, 122, 104), Grain.Stone, 1, 0.7f), Blue = new(new(84, 142, 204), Grain.Wood, 1, 0.5f, 0.2f), Mint = new(new(150, 214, 190), Grain.Wood, 1, 0.5f, 0.2f),
        Cream = Makings.Glaze(new(240, 226, 200)), Stone = new(new(210, 196, 196), Grain.Stone, 1, 0.7f), Dark = new(new(66, 50, 92), Grain.None), Slate = new(new(92, 112, 160), Grain.None),
        Leaf = new(new(74, 142, 112), Grain.Cloth, 1, 1.4f), Pool = new(new(96, 196, 206), Grain.None, 1, 0, 0.8f) { Clear = 0.42f }, Pine = new(new(52, 112, 104), Grain.Cloth, 1, 1.4f);

    private static readonly Material Roof = new(new(122, 92, 158), Grain.Stone, 1, 0.7f), Warm = new(new(255, 206, 132), Grain.None, 1, 0, 0.2f);

    /// <summary>The feed kitchen. The middle of its foot is below its door.</summary>
    public static Sculpture Kitchen { get; } = new(c =>
    {
        // Three blocks leave the doorway free: the left one ends at x = -51, the right one begins
        // at 51, and the lintel's underside is at y = -211. Their front is at z = 0, where the
        // bricks are laid.
        foreach (var (x, y, wide, high) in new[] { (-104f, -116f, 106f, 232f), (65, -116, 28, 232), (0, -222, 104, 22) })
            c.Block(Brick, new(x, y, -50), new(wide, high, 100), 2);
        for (var row = 0; row < 21; row++)
            for (var i = -7; i < 6; i++)
            {
                var (x, y) = (i * 22f + row % 2 * 11, -6 - row * 11f);
                // Bricks are left out at the doorway, past the right edge and where `Window` goes,
                // so moving the window means moving this gap too. The remainder also drops a third
                // of them: in row 0, i = -5 gives 45 and is skipped, i = -4 gives 50 and is laid.
                if ((MathF.Abs(x) > 61 || y < -214) && x < 74 && (row * 7 + i * 5 + 70) % 3 != 0 && !(x < -66 && x > -136 && y < -84 && y > -186))
                    c.Block(Brick.Lit((row * 5 + i * 3 + 40) % 5 * 0.05f - 0.1f), new(x, y, 0.6f), new(20.6f, 9.4f, 3), 1);
            }
        // The room behind the door: warm, with ladles.
        c.Block(Warm, new(0, -106, -44), new(100, 212, 4), 1);
        // Four tiles to a row, and the whole-number division picks the row: i = 5 is column 1 of
        // row 1, at x = -12.5, y = -94.
        for (var i = 0; i < 28; i++)
            c.Block(Warm.Lit(i * 5 % 4 * 0.05f - 0.1f), new(i % 4 * 25 - 37.5f, -74 - i / 4 * 20, -41), new(23.6f, 18.6f, 2), 1);
        c.Block(Blue.Lit(0.1f), new(0, -32, -34), new(100, 60, 14), 2);
        c.Block(Cream, new(0, -64, -32), new(104, 5, 20), 1);
        // The worktop is 5 thick around y = -64, so its top is at -66.5, and things stand a hair
        // above that.
        foreach (var (thing, x, size) in new[] { (Finds.Pot, -26f, 1.3f), (Finds.Carrot, 4, 1.2f), (Finds.Milk, 26, 1) })
            using (c.At(x, -66.6f, -30, scale: size))
                c.Put(thing);
        // Ladles hang down from y = -206. The remainder gives handles of 34, 41, 37, 44 and 40,
        // and the bowl must use the same term to stay at the handle's end.
        for (var i = 0; i < 5; i++)
            using (c.At(i * 17 - 34, -206, -20 - i % 2 * 8, scale: 1.2f))
            {
                c.Rod(Makings.Steel, 0.8f, 0.8f, 0, default, new(0, 34 + i * 7 % 11, 0));
                c.Ball(Makings.Steel, new(0, 38 + i * 7 % 11, 0), new Vector3(6, 5, 5));
            }
        foreach (var side in AnimalParts.Sides)
            c.Block(Cream, new(side * 54, -106, 2), new(10, 214, 8), 1.4f);
        c.Block(Cream, new(0, -214, 2), new(122, 11, 10), 1.6f);
        c.Block(Stone, new(0, -2, 16), new(130, 6, 36), 2);
        Window(c, -101, -134);
        // Tiles like scales, and a chimney with a tin hat.
        for (var row = 0; row < 5; row++)
            for (var i = 0; i < 13; i++)
                c.Ball(Roof.Lit((row * 3 + i * 7) % 5 * 0.06f - 0.1f), new(-166 + i * 20 + row % 2 * 10, -230 - row * 11, 14 - row * 16), new Vector3(12, 9, 5), i == 0 ? 0 : 0.6f);
        c.Block(Brick.Lit(-0.08f), new(-90, -304, -50), new(30, 70, 26), 2);
        c.Steam(new(new(244, 214, 222), Grain.Cloth), new(-90, -344, -50), 12, 6, 12);
        // What is cooked here.
        using (c.At(0, -244, 16))
        {
            c.Block(Cream, default, new(84, 26, 5), 5);
            c.Raise(Makings.Glaze(new(206, 78, 78)), "BREAKFAST", new(0, 2, 2.6f), 12.6f);
        }
    });

    /// <summary>
    /// Takes the middle of the pane. Each layer lies further forward than the one before, so that
    /// the bars show on the light and the flower box stands out below.
    /// </summary>
    private static void Window(Clay c, float x, float y)
    {
        c.Block(Cream, new(x, y, 1), new(70, 88, 8), 2);
        c.Block(Warm, new(x, y, 3), new(58, 76, 6), 1);
        c.Block(Cream, new(x, y, 6), new(4, 76, 4), 1);
        c.Block(Cream, new(x, y, 6), new(58, 4, 4), 1);
        c.Block(Blue, new(x, y + 50, 10), new(82, 16, 18), 2);
        for (var i = 0; i < 7; i++)
            c.Blossom(Makings.Glaze(i % 2 == 0 ? new(250, 126, 138) : new(252, 206, 120)), Cream, new(x - 33 + i * 11, y + 36 - i % 2 * 5, 16), 6);
    }

    /// <summary>Shut: two wires' worth of brass birds can be seen from afar.</summary>
    public static Sculpture KitchenDoor { get; } = new(c =>
    {
        // The planks reach from -48.7 to 48.7, which just fits between the kitchen's door posts,
        // whose inner edges are at 49.
        for (var i = 0; i < 5; i++)
            c.Block(Blue.Lit(i % 2 * 0.07f), new(i * 19.6f - 39.2f, -104, 0), new(19, 206, 5), 1.2f);
        foreach (var y in new[] { -24f, -186 })
            c.Block(Blue.Lit(-0.12f), new(0, y, 2.6f), new(96, 12, 4), 1.2f);
        c.Block(Makings.Oak, new(0, -129, 2.4f), new(88, 73, 3), 2);
        for (var row = 0; row < 5; row++)
        {
            // Rows are counted from the bottom but the colours from the top: row 0 takes `Sky[4]`,
            // row 4 takes `Sky[0]`. At least five colours are needed.
            c.Block(Makings.Glaze(WiresBoard.Sky[4 - row]) with { Gloss = 0.1f }, new(0, -103 - row * 13, 2.8f), new(81, 12.8f, 3), 0.4f);
            c.Rod(Makings.Steel, 0.6f, 0.6f, 0, new(-38, -100 - row * 13, 5), new(38, -100 - row * 13, 5));
            // The first bird's place is 0, 3, 1, 4 or 2, and the others sit one and four places
            // on. Row 1 has 3, 4 and 7, at x = -8, 0 and 24; the furthest place, 8, is x = 32,
            // still on the wire.
            foreach (var i in new[] { row * 3 % 5, row * 3 % 5 + 1, row * 3 % 5 + 4 })
                c.Ball(Sparrow.Gold, new(-32 + i * 8, -103.6f - row * 13, 6), new Vector3(3.4f, 3.6f, 3.2f));
        }
        c.Ball(Material.Brass, new(38, -74, 6), 4.6f);
    });

    /// <summary>The house of somebody who fears the dark: a glass gable, and nothing lit.</summary>
    public static Sculpture GlassGable { get; } = new(c =>
    {
        // The same curve is repeated as points in the front rim and in the roof's hoops below.
        // Whoever changes one has to change all three.
        const string arch = "M-78 0L-78 -150C-78 -214 -40 -262 0 -270C40 -262 78 -214 78 -150L78 0Z";
        c.Cut(new(new(116, 92, 158), Grain.None, 1, 0, 0.9f), arch, 8, 2);
        Material iron = new(new(104, 186, 160), Grain.Metal, 1, 0.3f, 0.4f), rose = new(new(246, 164, 178), Grain.None, 1, 0, 0.9f), plum = new(new(92, 78, 142), Grain.None, 1, 0, 0.9f);
        // The top row has only its two middle panes, because the arch narrows there. The share of
        // rose falls to the right and away from row 3: 0.58 at row 3, i = 0, while row 0, i = 3
        // would be -0.06 and is held at 0.
        for (var row = 0; row < 6; row++)
            for (var i = 0; i < 4; i++)
                if (row < 5 || i is 1 or 2)
                    c.Block(plum.Of(plum.Color.Mix(rose.Color, MathF.Max(0, 0.72f - i * 0.16f - row % 2 * 0.14f - MathF.Abs(row - 3) * 0.1f))), new(i * 37 - 55.5f, -22 - row * 40, 4), new(33, 36, 3), 1.6f);
        // Leaves that lean on the glass from inside.
        foreach (var (x, y, roll) in new[] { (-56f, -60f, -14f), (-40, -80, 12), (58, -66, 10), (44, -92, -16), (-62, -112, 22) })
            using (c.At(x, y, 5, 0, 0, roll))
                c.Ball(Leaf.Lit(-0.1f), default, new Vector3(8, 32, 1.6f));
        // The outer posts stop where the arch begins to curve, the inner ones go on up into it.
        foreach (var x in new[] { -78f, -37, 37, 78 })
            c.Rod(iron, 3, 3, 0, new(x, 0, 6), new(x, MathF.Abs(x) > 50 ? -152 : -228, 6));
        foreach (var y in new[] { -2f, -82, -152 })
            c.Rod(iron, 2.6f, 2.6f, 0, new(-78, y, 6), new(78, y, 6));
        c.Bend(iron, 5, 5, 0, new(-78, -148, 6), new(-68, -204, 6), new(-40, -248, 6), new(0, -270, 6), new(40, -248, 6), new(68, -204, 6), new(78, -148, 6));
        c.Ball(Material.Brass, new(0, -278, 6), 7);
        for (var i = 0; i < 5; i++)       // its roof, away from the viewer
            c.Bend(iron, 4, 4, 0, new(-78, -148, -i * 70), new(-68, -204, -i * 70), new(-40, -248, -i * 70), new(0, -270, -i * 70), new(40, -248, -i * 70), new(68, -204, -i * 70), new(78, -148, -i * 70));
        c.Block(iron.Lit(-0.4f), new(0, -74, 7), new(70, 148, 4), 3);
        c.Block(plum.Lit(-0.3f), new(0, -78, 8.4f), new(58, 132, 4), 3);
        c.Ball(Material.Brass, new(23, -70, 12), 3.4f);
        // Stays in force to the end of the sculpture, so all that follows is measured from the
        // middle of the sign.
        using var sign = c.At(0, -176, 12, scale: 1.3f);
        c.Ball(Cream, default, new Vector3(21, 21, 3));
        c.Ball(Dark, new(0, -2, 3), new Vector3(10, 11, 2));
        // Joined to the ball just before it, so nothing may come between these two calls.
        c.Ball(Dark, new(0, 6, 3), new Vector3(13, 8, 2), join: 3);
        c.Ball(new(new(206, 176, 190), Grain.None), new(0, 4, 4.4f), new Vector3(8, 6, 1.6f));
        foreach (var side in AnimalParts.Sides)
            c.Ball(Cream, new(side * 4, -4, 5), new Vector3(2, 2.4f, 1));
    });

    /// <summary>Where the keeper keeps what nobody has asked for. Its front is open.</summary>
    public static Sculpture Hut { get; } = new(c =>
    {
        for (var i = 0; i < 9; i++)
            c.Block(Mint.Lit(i % 2 * 0.07f - 0.14f), new(i * 18 - 72, -94, -64), new(17.4f, 188, 5), 1);
        foreach (var side in AnimalParts.Sides)
        {
            for (var i = 0; i < 4; i++)
                c.Block(Mint.Lit(i % 2 * 0.07f), new(side * 82, -94, -56 + i * 16), new(5, 188, 15.4f), 1);
            c.Block(Cream, new(side * 82, -96, 2), new(10, 192, 10), 1.6f);
        }
        // The floor's top is at y = -4.5. What stands in the hut is placed about 5 above the
        // ground to match.
        c.Boarded(Makings.Oak.Lit(0.1f), new(0, -2, -30), new(166, 5, 72), 5);
        for (var i = 0; i < 9; i++)
        {
            var stripe = i % 2 == 0 ? Makings.Cloth(new(246, 132, 128)) : Makings.Cloth(new(248, 232, 206));
            // The strips slope towards the viewer. Each is 108 deep, so its rounded end sits at z
            // = 54, half of that, and tilts along with it.
            using (c.At(i * 21.6f - 86.4f, -196, -24, 0, 17))
            {
                c.Block(stripe, default, new(21.2f, 4, 108), 1.4f);
                c.Ball(stripe, new(0, 3, 54), new Vector3(10.6f, 9, 2.4f));
            }
        }
        c.Block(Cream, new(0, -174, 2), new(160, 20, 5), 4);
        c.Raise(Makings.Glaze(new(84, 122, 152)), "LOST PROPERTY", new(0, -174, 5), 12.5f);
    });

    /// <summary>
    /// Splits the depth of a block into boards, with a gap of 0.4 between them. A depth of 72 in 5
    /// boards gives middles at -28.8, -14.4, 0, 14.4 and 28.8, each board 14 deep. With zero boards
    /// nothing is added.
    /// </summary>
    public static void Boarded(this Clay c, Material wood, Vector3 at, Vector3 size, int boards)
    {
        for (var i = 0; i < boards; i++)
            c.Block(wood.Lit(i % 2 * 0.05f), at + new Vector3(0, 0, size.Z * ((i + 0.5f) / boards - 0.5f)), size with { Z = size.Z / boards - 0.4f }, 0.8f);
    }

    /// <summary>Three boards deep, and none of them is empty.</summary>
    public static Sculpture Shelf { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
            c.Block(Makings.Oak.Lit(0.1f), new(side * 37, -70, 0), new(5, 142, 26), 1);
        // Each board is 4 thick, so its top is 2 above the number here. The things below use those
        // tops: -6, -50, -94 and -140.
        foreach (var y in new[] { -4f, -48, -92, -138 })
            c.Block(Makings.Oak.Lit(0.16f), new(0, y, 0), new(74, 4, 26), 1);
        foreach (var (thing, x, y, size) in new (Sculpture, float, float, float)[]
        {
            (Finds.Teddy, -22, -6, 1.5f), (Finds.Boot, 2, -6, 1), (Finds.Drum, 23, -6, 1), (Finds.Globe, -22, -50, 1), (Finds.Trumpet, 1, -50, 1), (Finds.Binoculars, 23, -50, 1.3f),
            (Finds.Bowler, -20, -94, 1.1f), (Finds.WavingCat, 4, -94, 1.2f), (Finds.Radio, 23, -94, 0.9f), (Finds.Suitcase, -15, -140, 0.8f), (Finds.Football, 18, -140, 1),
        })
            using (c.At(x, y, 3, scale: size))
                c.Put(thing);
    });

    /// <summary>Its top sticks out, as long as it is there.</summary>
    public static Sculpture ShelfAntenna { get; } = new(c =>
    {
        // Measured from the shelf's own origin, at the height of the top board, so it must be
        // placed exactly where the shelf is.
        using (c.At(31, -140, 0, roll: 12, scale: 1.1f))
            c.Put(SquareThings.Antenna);
    });

    /// <summary>A lattice mast. Its lamp and its dish stand apart.</summary>
    public static Sculpture Mast { get; } = new(c =>
    {
        Material paint = new(new(236, 228, 224), Grain.Metal, 1, 0.3f, 0.4f), red = new(new(226, 96, 100), Grain.Metal, 1, 0.3f, 0.4f);
        const int floors = 8;
        // A point on one of the two legs, at any storey. The half width shrinks from 24 at the
        // ground to 4 at storey 8, which is 304 up. Struts and crossbars take their ends from here
        // as well, so they keep meeting the legs when the taper changes.
        Vector3 Leg(int side, float floor) => new(side * (24 - floor * 2.5f), -floor * 38, 0);
        for (var floor = 0; floor < floors; floor++)
        {
            var m = floor % 2 == 0 ? paint : red;
            foreach (var side in AnimalParts.Sides)
            {
                c.Rod(m, 2.6f, 2.4f, 0, Leg(side, floor), Leg(side, floor + 1));
                c.Rod(m, 1.3f, 1.3f, 0, Leg(side, floor), Leg(-side, floor + 1));
            }
            c.Rod(m, 1.5f, 1.5f, 0, Leg(-1, floor + 1), Leg(1, floor + 1));
        }
        c.Block(Stone, new(0, -4, 0), new(74, 10, 40), 3);
        c.Bend(Dark, 1.2f, 1.2f, 0, new(3, -300, 2), new(-3, -200, 4), new(6, -100, 4), new(-4, -6, 8), new(-60, -2, 30));
    });

    /// <summary>Like a parasol that somebody has hung up to dry.</summary>
    /// <param name="isWhole">With its rod, and a ring round it.</param>
    public static Sculpture Dish(bool isWhole) => new(c =>
    {
        // The stem is added before the dish is turned, so it keeps its direction when `Facing`
        // changes.
        c.Rod(Makings.Steel, 3, 3, 0, new(0, 14, -22), new(0, -6, -8));
        var rib = Makings.Glaze(new(242, 132, 128));
        using (Facing(c))
        {
            // A turned outline spins round the upright axis; the tilt of 90 lays that axis along
            // the way the dish looks.
            using (c.At(0, 0, 0, 0, 90))
            {
                c.Turned(Cream, "M0 4C24 3 38 -6 44 -14L40 -16C30 -8 18 -2 0 -2Z", 0.6f);
                c.Hoop(rib, -15, 42, 1.8f);
            }
            for (var i = 0; i < 8; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
                c.Bend(rib, 0.9f, 0.9f, 0, new(sin * 5, cos * 5, 2.4f), new(sin * 24, cos * 24, 5.6f), new(sin * 41, cos * 41, 14));
            }
            // A thread for something long, and three claws for something round.
            using (c.At(0, 0, 2, 0, 90))
                c.Turned(Makings.Steel, "M0 0L4.4 0L4.4 -3L2.8 -3L2.8 -6L0 -6Z", 0.3f);
            // Three claws, 120 degrees apart. They widen from 12 to 12.6 and close to 10.4 at the
            // tips, which makes them look as if they grip.
            for (var i = 0; i < 3; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 3);
                c.Bend(Makings.Steel, 1, 0.8f, 0, new(sin * 12, cos * 12, 2), new(sin * 12.6f, cos * 12.6f, 11), new(sin * 10.4f, cos * 10.4f, 13));
            }
        }
        if (!isWhole)
            return;
        // Rod and ring turn themselves with `Facing`, so they are put only after the scope above
        // has closed. Inside it they would be turned twice.
        c.Put(DishRod);
        c.Put(DishRing);
    });

    public static Sculpture DishRod { get; } = new(c =>
    {
        using (Facing(c))
        using (c.At(0, 0, 5, 0, 90))
            c.Put(SquareThings.Antenna);
    });

    public static Sculpture DishRing { get; } = new(c =>
    {
        using (Facing(c))
        using (c.At(0, 12, 8, scale: 1.34f))
            c.Put(SquareThings.MetalRing);
    });

    /// <summary>
    /// The one place for the dish's direction, shared by the dish, its rod and its ring so that
    /// they fit when shown separately. The caller has to dispose the result, or whatever is added
    /// next is turned as well.
    /// </summary>
    private static Clay.Restore Facing(Clay c) => c.At(0, -8, 0, -18, 12);

    public static Sculpture MastLamp(SKColor light) => new(c =>
    {
        c.Turned(Makings.Steel, "M0 0L7 0L6 -4L0 -4Z", 0.4f);
        c.Ball(new(light, Grain.None, 1, 0, 0.5f) { Glow = 0.9f }, new(0, -10, 0), new Vector3(7, 8, 7));
        c.Turned(Makings.Steel, "M0 -17L5 -17L2 -21L0 -21Z", 0.4f);
    });

    /// <summary>Round, and one elephant deep.</summary>
    public static Sculpture Basin { get; } = new(c =>
    {
        c.Turned(new(new(84, 160, 186), Grain.Plaster), "M0 0L80 0L80 -2L0 -2Z", 0.5f);
        // Twenty stones on a circle of radius 84 have 26.4 each, and they are 27 wide, so no gap
        // is left. The turn of 18 degrees a stone keeps pace with the angle.
        for (var i = 0; i < 20; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 20);
            using (c.At(sin * 84, -9, cos * 84, i * 18))
                c.Block(Stone.Lit(i % 3 * 0.07f - 0.04f), default, new(27, 20, 17), 5);
        }
    });

    public static Sculpture Barrow { get; } = new(c =>
    {
        Material tin = Makings.Glaze(new(246, 150, 118));
        c.Cut(tin, "M-36 -52L36 -52L24 -24L-22 -24Z", 44, 4);
        Material shell = new(new(246, 208, 118), Grain.Cloth);
        // A step of 2.4 radians with the square root of the index spreads the nuts evenly without
        // rows. The first lies in the middle at -67.5, the last 24.7 out at about -55, which makes
        // a heap.
        for (var i = 0; i < 15; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var far = MathF.Sqrt(i) * 6.6f;
            using var nut = c.At(sin * far, -54 - (27 - far) * 0.5f, cos * far * 0.6f, i * 47 % 50 - 25, 0, i * 53 % 90 - 45);
            c.Ball(shell, new(-6.2f, 0, 0), new Vector3(5.8f, 4.8f, 4.8f));
            c.Ball(shell, new(6, 0, 0), new Vector3(5.2f, 4.2f, 4.2f), join: 2.4f);
            // Taken after both halves are joined and before any ridge is added, so that each ridge
            // is laid on the whole shell.
            var whole = c.Last;
            // Points beyond 6 start at 6 and lean outwards instead, to run round the rounded ends:
            // -10 starts at -6 with a lean of -1.6, while 0 starts at 0 with none.
            foreach (var turn in new[] { -1.2f, -0.6f, 0, 0.6f })        // the ridges of its shell
                c.Bend(shell.Lit(-0.24f), 0.35f, 0.35f, 0, [.. new[] { -10f, -6, 0, 6, 9.4f }.Select(x => (All: x, In: Math.Clamp(x, -6, 6)))
                    .Select(x => c.Skin(new(x.In, 0, 0), new((x.All - x.In) * 0.4f, MathF.Sin(turn), MathF.Cos(turn)), whole))]);
        }
        foreach (var (x, roll) in new[] { (-20f, -20f), (-8, -6), (8, 6), (24, 20) })        // and carrots, for their leaves
            using (c.At(x, -48, -13, 0, 0, roll - 40, 1.7f))
                c.Put(Finds.Carrot);
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(Makings.Oak.Lit(0.2f), 2.4f, 2.4f, 0, new(-40, -18, side * 9), new(20, -26, side * 20), new(70, -46, side * 24));
            c.Rod(Makings.Oak.Lit(0.2f), 2.2f, 2.2f, 0, new(26, -26, side * 20), new(32, 0, side * 20));
        }
        using var wheel = c.At(-42, -14, 0);
        c.Ring(Dark, default, 12, 2.6f);
        // Each rod crosses the whole wheel, so four of them make eight spokes.
        for (var i = 0; i < 4; i++)
            using (c.At(0, 0, 0, roll: i * 45))
                c.Rod(Makings.Steel, 0.8f, 0.8f, 0, new(0, -12, 0), new(0, 12, 0));
    });

    public static Sculpture Water { get; } = new(c =>
    {
        // The radius of 77 goes a little under the stones, whose inner faces are at 75.5, so no
        // rim of floor shows. The rings lie at -14.2, just above the surface at -14.
        c.Turned(Pool, "M0 -3L77 -3L77 -14L0 -14Z", 0.4f);
        foreach (var (x, z, r) in new[] { (0f, 0f, 38f), (2, 2, 52), (-46, 34, 12) })
            c.Hoop(Cream.Of(new(214, 244, 244)), -14.2f, r, 0.5f, x, z);
    });

    /// <summary>With the small elephant's friend on it.</summary>
    public static Sculpture BirdBath { get; } = new(c =>
    {
        c.Turned(Stone, "M0 0L22 0L20 -5L11 -8L8 -16L8 -42L13 -50L0 -50Z", 1.4f);
        c.Turned(Stone.Lit(0.06f), "M0 -46L12 -47C26 -50 33 -56 35 -64L30 -64C28 -59 20 -55 0 -55Z", 0.8f);
        c.Turned(Pool with { Clear = 0.3f }, "M0 -55L24 -56L28 -60L0 -60Z", 0.4f);
    });

    /// <summary>An arm with a lamp, bent by somebody with a long neck.</summary>
    public static Sculpture LampPost { get; } = new(c =>
    {
        Material paint = new(new(92, 150, 156), Grain.Metal, 1, 0.3f, 0.4f);
        c.Turned(paint, "M0 0L14 0L12 -8L6 -14L5 -40L0 -40Z", 1);
        c.Bend(paint, 4.4f, 3, 0, new(0, -36, 0), new(0, -160, 0), new(0, -236, 0), new(8, -262, 0), new(24, -266, 0), new(32, -254, 0));
        // The shade is 18 high, so its top is at -254, where the arm ends.
        using var lamp = c.At(32, -236, 0);
        c.Turned(paint, "M0 -18L3 -18L15 -4L15 -1L0 -1Z", 0.8f);
        c.Ball(new(new(255, 226, 168), Grain.None) { Glow = 0.6f }, new(0, 4, 0), new Vector3(9, 8, 9));
    });

    public static Sculpture Fence { get; } = new(c =>
    {
        for (var i = -3; i <= 3; i++)
        {
            // A remainder keeps its sign in C#, so the posts on the left come out shorter: 81 high
            // at i = -3, 84 in the middle and 87 at i = 3.
            c.Rod(Makings.Oak.Lit(0.16f), 4.4f, 4, 0, new(i * 36, 0, 0), new(i * 36, -84 - i * 5 % 4, 0));
            c.Ball(Makings.Oak.Lit(0.24f), new(i * 36, -86, 0), new Vector3(5, 4, 5));
        }
        // Rails are 44 long on posts 36 apart, so neighbours overlap by 8 at each post.
        foreach (var y in new[] { -34f, -68 })
            for (var i = -3; i < 3; i++)
                c.Rod(Makings.Oak.Lit(0.2f), 3.4f, 3.4f, 0, new(i * 36 - 4, y, 4), new(i * 36 + 40, y, 4));
    });

    /// <summary>Paper, round, and each has another colour.</summary>
    public static Sculpture PaperLantern(SKColor colour) => new(c =>
    {
        // The origin is the point on the wire, and the lantern hangs below it, towards positive y.
        c.Rod(Dark, 0.6f, 0.6f, 0, default, new(0, 7, 0));
        c.Ball(new(colour, Grain.None) { Glow = 0.72f }, new(0, 22, 0), new Vector3(16, 15, 16));
        // The root follows the ball's outline: at i = 2 the hoop is 10.8 from the middle and 11.1
        // in radius, as the paper is there. A third hoop each way would make the root's argument
        // negative and the radius NaN.
        for (var i = -2; i <= 2; i++)
            c.Hoop(new(colour.Lit(-0.16f), Grain.None) { Glow = 0.3f }, 22 + i * 5.4f, 15.9f * MathF.Sqrt(1 - i * i * 0.128f), 0.45f);
        foreach (var y in new[] { 7.6f, 36.4f })
            c.Hoop(Material.Brass, y, 5, 1.2f);
        c.Garment(Makings.Cloth(colour.Lit(-0.1f)), 0.6f, 0, (new(0, 37, 0), 1, 1), (new(0, 48, 0), 2.4f, 2.4f));
    });

    /// <summary>A bush or a tree out of round cushions.</summary>
    public static void Bush(this Clay c, Material m, Vector3 foot, float wide, float high, int number)
    {
        // A dark core fills the bush from its foot to 0.92 of its height, so no gaps show between
        // the cushions.
        c.Ball(m.Lit(-0.16f), foot + new Vector3(0, -high * 0.46f, 0), new Vector3(wide * 0.42f, high * 0.46f, wide * 0.34f));
        for (var i = 0; i < 34; i++)
        {
            // The number turns the whole arrangement, so neighbouring bushes with different
            // numbers don't look alike.
            var (sin, cos) = MathF.SinCos(i * 2.4f + number);
            // `up` climbs from -0.75 to 0.9, and `round` is the radius of a unit ball at that
            // height, so the cushions follow a ball's surface.
            var (up, round) = (i / 34f * 1.7f - 0.75f, MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow(i / 34f * 1.7f - 0.75f, 2))));
            // The absolute cosine puts all cushions on the side of the viewer. Higher ones are
            // lighter. The first isn't joined, which keeps the cushions apart from the core in
            // front of which they lie.
            c.Ball(m.Lit((i * 7 + number) % 5 * 0.05f + up * 0.16f - 0.1f), foot + new Vector3(sin * wide * 0.4f * round, -high * (0.46f + 0.42f * up), MathF.Abs(cos) * wide * 0.32f * round),
                new Vector3(wide * 0.125f, wide * 0.11f, wide * 0.12f), i == 0 ? 0 : 1.2f);
        }
    }
}
