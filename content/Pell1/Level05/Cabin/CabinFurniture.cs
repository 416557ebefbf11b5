/*
 * Models the cabin's furniture as sculptures, which CabinRoom then sets into its scene. Each
 * builder shapes its piece round an origin of its own: x runs to the right, z towards the viewer
 * and y downwards, so heights are negative and a standing piece rests on y = 0. Strongbox and
 * Wardrobe are methods because the room needs them both shut and open. The pieces draw on the
 * shared materials at the top, and loops over side = -1 and 1 mirror left and right. Keyhole and
 * Chain add small parts to a piece that is being built.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>The furniture of the guest's cabin, in its true size.</summary>
internal static class CabinFurniture
{
    /// <summary>
    /// Static initialisers run from top to bottom, so these are set before the sculptures below are
    /// created, whenever their builders run.
    /// </summary>
    private static readonly Material
        Wood = Material.Mahogany.Of(new(146, 66, 46)) with { Strength = 0.6f },
            Violet = Material.Painted.Of(new(128, 90, 152)) with { Strength = 0.3f }, Brass = Material.Brass,
            Steel = Material.Steel.Of(new(138, 140, 162)),
        Rose = Material.Linen.Of(new(206, 108, 122)), Cream = Material.Linen.Of(new(238, 222, 198)),
        Green = new(new(66, 150, 96), Grain.None, 1, 0, 0.7f), Dark = new(new(50, 34, 50), Grain.Leather, 1, 0.4f);

    public static Sculpture Desk { get; } = new(c =>
    {
        // The upper side lies at -72 - 2.75 = -74.75. CabinRoom puts lamp, books and cord at a
        // height of 74.6, so a change here has to be carried over there.
        c.Block(Wood.Lit(0.1f), new(0, -72, 0), new(126, 5.5f, 62), 2.2f);
        c.Block(Wood.Lit(-0.3f), new(0, -42, -22), new(64, 54, 4));
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Wood, new(side * 43, -38, 0), new(33, 63, 54), 2);
            c.Block(Wood.Lit(-0.5f), new(side * 43, -39, 26.4f), new(29, 59, 2), 0.6f);
            for (var i = 0; i < 3; i++)
            {
                // Three drawers, 20 apart and 17 high, with their centres at -59.4, -39.4 and
                // -19.4. Their fronts end at z = 27.4 + 2 = 29.4.
                c.Block(Wood.Lit(0.18f), new(side * 43, -59.4f + i * 20, 27.4f), new(26.4f, 17, 4), 1.8f);
                // The top drawer on the left has a keyhole where the others have a knob. Its place
                // is written out in full and does not follow the drawer if that is moved.
                if (side < 0 && i == 0)
                    c.Keyhole(new(-43, -60, 29.4f), 1.5f);
                else
                    c.Ball(Brass, new(side * 43, -59.4f + i * 20, 31), 2.4f);
            }
            // Flat balls for feet: with a centre at -3.6 and a half height of 3.8 they just reach
            // the floor.
            foreach (var (x, z) in new[] { (-12, 22), (12, 22), (-12, -22), (12, -22) })
                c.Ball(Wood.Lit(-0.1f), new(side * 43 + x, -3.6f, z), new Vector3(4.4f, 3.8f, 4.4f));
        }
    });

    /// <summary>A chair that somebody has pushed back.</summary>
    public static Sculpture Chair { get; } = new(c =>
    {
        c.Block(Wood.Lit(0.06f), new(0, -43, 0), new(42, 4, 41), 1.9f);
        c.Block(Rose, new(0, -46.4f, 1), new(37, 6, 35), 2.9f);
        c.Ball(Brass, new(0, -49, 1), new Vector3(1.4f, 0.8f, 1.4f));
        foreach (var side in new[] { -1, 1 })
        {
            // The leg ends as far above the floor as it is thick there, 1.5, so its round end
            // touches the ground.
            c.Rod(Wood, 2.2f, 1.5f, 0, new(side * 17, -42, 17), new(side * 18.6f, -1.5f, 19));
            // One bend for the back leg and the post of the backrest: it starts at the floor,
            // passes the seat at -42 and leans back to -92.
            c.Bend(Wood, 1.6f, 2, 0, new(side * 19, -1.6f, -22), new(side * 17, -42, -18),
                new(side * 18, -70, -20), new(side * 15, -92, -26));
            c.Rod(Wood, 1, 1, 0, new(side * 18, -20, 18), new(side * 18, -20, -20));
        }
        // The top rail starts and ends where the two posts stop, and rises to -96 in the middle.
        // The spindles below end at -93, inside its curve.
        c.Bend(Wood.Lit(0.1f), 2.8f, 2.8f, 0, new(-15, -91, -26), new(0, -96, -28), new(15, -91, -26));
        for (var i = -1; i <= 1; i++)
            c.Rod(Wood.Lit(0.06f), 1.3f, 1.1f, 0, new(i * 7.4f, -44, -17), new(i * 7, -93, -27));
        c.Rod(Wood, 1, 1, 0, new(-18, -24, 18), new(18, -24, 18));
    });

    /// <summary>The lamp of the desk; its light is painted.</summary>
    public static Sculpture Lamp { get; } = new(c =>
    {
        // A profile for the lathe: x is the distance from the axis and y the height. It begins and
        // ends at x = 0, so the foot is solid.
        c.Turned(Brass, "M0 0L9 0L9 -1.6C5 -2.4 2 -3 1.4 -5L0 -5Z", 0.4f);
        c.Bend(Brass, 0.9f, 0.9f, 0, new(0, -4, 0), new(0, -20, 0), new(0, -34, 0));
        // The path runs down the outside to 17 and back up the inside from 15.6, which leaves a
        // thin shade that is open below.
        c.Turned(Green, "M0 -40C8 -40 15 -36 17 -27L15.6 -27C13 -34 8 -37.6 0 -38Z", 0.6f);
        c.Ball(Brass, new(0, -41.6f, 0), 1.8f);
        // The pull cord hangs about 8.6 from the axis, well inside the shade, and starts one unit
        // above its rim, so its upper end stays out of sight.
        c.Rod(Brass, 0.25f, 0.25f, 0, new(7, -28, 5), new(7, -19, 5));
        c.Ball(Brass, new(7, -18.4f, 5), 0.9f);
    });

    /// <summary>The spare-everything cupboard. Its lock has four beads, and not all went in.</summary>
    public static Sculpture Wardrobe(bool isOpen) => new(c =>
    {
        // Both states use the same box, so the open cupboard covers the closed one exactly when it
        // is laid over it.
        if (isOpen)
            c.Case(Violet, new(0, -108, 0), new(84, 200, 46));
        else
            c.Block(Violet, new(0, -108, 0), new(84, 200, 46), 2.4f);
        c.Block(Violet.Lit(0.1f), new(0, -209, 1), new(94, 7, 54), 3);
        c.Block(Violet.Lit(-0.1f), new(0, -10, 1), new(88, 9, 50), 2.4f);
        // The open state ends here: it gets the shelves and their load, but neither doors, feet
        // nor lock.
        if (isOpen)
        {
            Spares(c);
            return;
        }
        // Each leaf is 39 wide round 20.4 and so begins at 0.9, which leaves a slit of 1.8 between
        // the two.
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Violet.Lit(0.12f), new(side * 20.4f, -110, 23.4f), new(39, 184, 4), 1.6f);
            // The upper panel ends at -138 and the lower begins at -118. The brass plate of the
            // lock lies across the strip between them.
            foreach (var (y, high) in new[] { (-166f, 56f), (-72f, 92f) })
            {
                c.Block(Violet.Lit(-0.16f), new(side * 20.4f, y, 25), new(27, high, 2), 0.8f);
                c.Block(Violet.Lit(0.2f), new(side * 20.4f, y, 25.6f), new(22, high - 5, 3), 1.4f);
            }
            foreach (var y in new[] { -186f, -34 })
                c.Rod(Brass, 1.5f, 1.5f, 0, new(side * 40.6f, y - 5, 25), new(side * 40.6f, y + 5, 25));
            c.Ball(Violet.Lit(-0.2f), new(side * 34, -3.4f, 16), new Vector3(5, 3.6f, 5));
            c.Ball(Brass, new(side * 4.6f, -108, 28), 2.3f);
        }
        c.Block(Brass, new(0, -124, 26.4f), new(30, 13, 3), 1.4f);
        // Four beads, 6.6 apart and centred on the plate: -9.9, -3.3, 3.3 and 9.9.
        foreach (var (i, colour) in new SKColor[] { new(84, 132, 176), new(186, 70, 56),
            new(222, 170, 74), new(96, 150, 96) }.Index())
            c.Ball(new(colour, Grain.None, 1, 0, 0.5f), new(i * 6.6f - 9.9f, -124, 28), 2.6f);
    });

    /// <summary>Three boards and a floor full of them.</summary>
    private static void Spares(Clay c)
    {
        foreach (var y in new[] { -76f, -104, -154 })
            c.Block(Violet, new(0, y, 0), new(78, 3.6f, 38), 0.8f);
        // Each y is the upper side of the board below, with a hair to spare: the board at -76 is
        // 3.6 thick and ends at -77.8, so its things stand at -78. The drum and the boot stand on
        // the plinth, which ends at -14.5. Moving a board means moving its things.
        foreach (var (x, y, size, thing) in new[] { (-23f, -156f, 1, Finds.Globe), (3, -156, 1, Finds.Radio), (28, -156, 1, Finds.Lantern),
            (-24, -78, 1, Finds.OilCan), (0, -78, 1, Finds.Binoculars), (24, -78, 1, Finds.Padlock), (-22f, -106f, 1.2f, Finds.AlarmClock), (8, -106, 1.1f, Finds.Camera), (26, -106, 1, Finds.Thread),
            (-20, -15, 1.5f, CupboardThings.Drum), (20, -15, 1.5f, CupboardThings.Boot) })
            using (c.At(x, y, 4, scale: size))
                c.Put(thing);
    }

    /// <summary>What found no room in the wardrobe.</summary>
    public static Sculpture Luggage { get; } = new(c =>
    {
        var leather = new Material(new(176, 112, 70), Grain.Leather, 1, 0.6f);
        c.Block(leather, new(10, -9, 0), new(54, 18, 36), 3.4f);
        foreach (var x in new[] { -6f, 26 })
            c.Block(Dark, new(x, -9, 0), new(4, 19, 37), 0.8f);
        c.Bend(Dark, 1.2f, 1.2f, 0, new(4, -11, 18), new(6, -7, 21), new(14, -7, 21), new(16, -11, 18));
        // The trumpet lies at -18, the upper side of the case.
        using (c.At(8, -18, 2, -24))
            c.Put(Finds.Trumpet);
    });

    /// <summary>
    /// The closed and the open box share body, feet and hinge pins. What differs is the hollow with
    /// its shelf, and the angle of the door.
    /// </summary>
    public static Sculpture Strongbox(bool isOpen) => new(c =>
    {
        c.Block(Steel.Lit(-0.1f), new(0, -29, 0), new(58, 50, 44), 3.4f);
        if (isOpen)
        {
            var felt = new Material(new(112, 74, 124), Grain.Cloth);
            // Cut out of the steel body. The block reaches from z = -6 to 34, past the front at
            // 22, so no skin of steel is left across the opening.
            c.Block(felt, new(0, -29, 14), new(47, 39, 40), 1.4f, cut: true);
            c.Block(Steel, new(8, -32, 6), new(30, 1.8f, 28), 0.4f);
            using (c.At(8, -33, 12, scale: 0.6f))
                c.Put(Finds.Books);
        }
        // The origin moves to the hinge at the left edge, and the door is built to the right of
        // it, from 0.5 to 49.5. A turn therefore swings the door about its edge and takes dials,
        // wheel and rivets along.
        using (isOpen ? c.At(-25, -29, 22, turn: -104) : c.At(-25, -29, 21.6f))
        {
            c.Block(Steel.Lit(0.14f), new(25, 0, 0), new(49, 41, 5), 2);
            // Four dials at 10.6, 20.2, 29.8 and 39.4, centred on the middle of the door at 25.
            for (var i = 0; i < 4; i++)
            {
                c.Ball(Brass, new(i * 9.6f + 10.6f, -6, 2.6f), new Vector3(4.2f, 4.2f, 1.6f));
                c.Ball(GaugeCabinet.Paper, new(i * 9.6f + 10.6f, -6, 3.6f), new Vector3(3.1f, 3.1f, 1));
            }
            using (c.At(25, 9, 4))
                GaugeLock.SafeWheel(c, 5.4f);
            foreach (var (x, y) in new[] { (5f, -16f), (45, -16), (5, 16), (45, 16) })
                c.Ball(Steel.Lit(0.2f), new(x, y, 2.4f), new Vector3(1.8f, 1.8f, 1));
        }
        foreach (var side in new[] { -1, 1 })
            c.Rod(Steel.Lit(-0.2f), 4, 3.4f, 0, new(side * 21, -6, 14), new(side * 21, -3.2f, 14));
        // The hinge pins are set outside the door's own space, so they stay in place when it
        // swings.
        c.Rod(Brass, 1.6f, 1.6f, 0, new(-25.6f, -42, 23), new(-25.6f, -36, 23));
        c.Rod(Brass, 1.6f, 1.6f, 0, new(-25.6f, -22, 23), new(-25.6f, -16, 23));
    });

    /// <summary>Low, with two doors.</summary>
    public static Sculpture Locker { get; } = new(c =>
    {
        c.Block(Wood, new(0, -36, 0), new(84, 66, 32), 2);
        c.Block(Wood.Lit(0.1f), new(0, -70, 1), new(92, 6, 40), 2.4f);
        foreach (var side in new[] { -1, 1 })
        {
            // The two leaves begin 1.1 from the middle, which leaves a seam of 2.2.
            c.Block(Wood.Lit(0.12f), new(side * 19.6f, -37, 16), new(37, 54, 4), 1.6f);
            c.Block(Wood.Lit(0.24f), new(side * 19.6f, -37, 18), new(25, 42, 2.6f), 1.2f);
            c.Ball(Brass, new(side * 4.4f, -38, 20), 2.2f);
            c.Ball(Wood.Lit(-0.1f), new(side * 34, -3.4f, 8), new Vector3(5, 3.6f, 5));
        }
    });

    /// <summary>Two boards, screwed on in a hurry.</summary>
    public static Sculpture Boards { get; } = new(c =>
    {
        // The measures are those of the locker: CabinRoom puts both at the same spot and depth. At
        // z = 22 the boards lie in front of its doors, and at 98 wide they stick out past its 84.
        var oak = Material.Oak.Lit(0.14f);
        foreach (var (y, turn) in new[] { (-49f, -7f), (-22, 6) })
            using (c.At(0, y, 22, 0, 0, turn))
            {
                c.Block(oak, default, new(98, 11.5f, 2.6f), 0.8f);
                foreach (var x in new[] { -44f, 44 })
                {
                    // A round head with a dark slot across it makes a screw.
                    c.Ball(Steel.Lit(0.1f), new(x, 0, 1.5f), new Vector3(2, 2, 0.9f));
                    c.Block(Dark, new(x, 0, 2.4f), new(2.8f, 0.5f, 0.6f), 0.1f);
                }
            }
    });

    public static Sculpture Bookshelf { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
            c.Cut(Wood, $"M{side * 44 - 2} 0L{side * 44 + 2} 0L{side * 44 + 2} -112L{side * 44 - 2} -112Z", 26, 1.6f);
        // The lower two boards are 4 thick, so their upper sides lie at -10 and -56, which are the
        // heights that the books below stand on.
        foreach (var y in new[] { -8f, -54, -104 })
            c.Block(Wood.Lit(0.08f), new(0, y, 0), new(86, 4, 25), 1.4f);
        SKColor[] spines =
            [new(150, 62, 54), new(58, 92, 124), new(196, 150, 78), new(84, 122, 96), new(122, 84, 140), new(214, 190, 150)];
        // Nine books below and eleven above. x is the left edge of the next book and moves on by
        // its width and a gap of 0.3; the rows end near 20 and 32, short of the right side at 42.
        foreach (var (shelf, y) in new[] { -10f, -56 }.Index())
            for (var (i, x) = (0, -38f); i < (shelf == 0 ? 9 : 11); i++)
            {
                // Remainders vary the sizes in a way that stays the same each time: widths run
                // from 4.8 to 7.6 and heights from 26 to 36.2. Book 1 below is 4.8 + 2 * 0.7 = 6.2
                // wide and 26 + 5 * 1.7 = 34.5 high. The tallest still fits under the board above,
                // which leaves 42.
                var (wide, high) = (4.8f + i * 7 % 5 * 0.7f, 26 + (i * 5 + shelf * 3) % 7 * 1.7f);
                // The last book of each row has no neighbour to its right, so it leans back
                // against the others.
                using (c.At(x + wide / 2, y, 0, roll: i == (shelf == 0 ? 8 : 10) ? -14 : 0))
                {
                    c.Block(new(spines[(i * 5 + shelf * 2 + i / 3) % 6], Grain.Leather, 1, 0.6f),
                        new(0, -high / 2, 1), new(wide, high, 18), 1);
                    // A little wider than the book and half a unit further forward, or the band
                    // would vanish inside the leather.
                    c.Block(Brass, new(0, -high * 0.78f, 2), new(wide + 0.2f, 1, 17), 0.3f);
                }
                x += wide + 0.3f;
            }
    });

    /// <summary>Of all the cloth that a ship can spare.</summary>
    private static readonly SKColor[] Quilt =
        [new(206, 108, 122), new(238, 214, 180), new(122, 94, 146), new(94, 142, 148), new(222, 160, 92)];

    /// <summary>It hangs from the wall at its right; the viewer looks at its foot.</summary>
    public static Sculpture Bed { get; } = new(c =>
    {
        // The frame is 92 wide, 15 thick and 194 long. BedUp uses the same three measures with
        // width and thickness exchanged.
        c.Block(Wood, new(0, -43, 0), new(92, 15, 194), 2.6f);
        c.Block(Wood.Lit(0.14f), new(-45, -43, 0), new(4, 9, 176), 1.6f);
        c.Block(Cream, new(1, -54, 0), new(84, 13, 186), 5);
        c.Ball(Cream.Lit(0.12f), new(0, -65, -74), new Vector3(33, 8, 18));
        for (var row = 0; row < 7; row++)
            for (var i = 0; i < 4; i++)
            {
                // From square to square the colour moves on by 3 + row: row 0 takes 0, 3, 1, 4 and
                // row 1 takes 2, 1, 0, 4, so the rows do not line up in stripes.
                var cloth = Material.Linen.Of(Quilt[(row * 2 + i * 3 + row * i) % 5]);
                c.Block(cloth, new(-31.5f + i * 21, -61, -40 + row * 21), new(21.4f, 6, 21.4f), 2.8f);
                // At the left edge the quilt hangs down over the side, a little longer or shorter
                // from row to row.
                if (i == 0)
                    c.Block(cloth.Lit(-0.06f), new(-43.4f, -52 + row % 2, -40 + row * 21), new(5, 20 + row % 3, 21.4f), 2.4f);
            }
        c.Rod(Cream, 4, 4, 0, new(-43, -62, -52), new(42, -62, -52));
        foreach (var z in new[] { -88f, 80 })
        {
            c.Ball(Brass, new(-47, -44, z), 3.4f);
            // The chain runs from the free edge on the left up to the wall on the right, once near
            // the head and once near the foot.
            c.Chain(new(-47, -47, z), new(45, -146, z));
            c.Ball(Brass, new(46, -148, z), new Vector3(2, 6, 6));
        }
    });

    /// <summary>The same, folded against its wall. The ground is the edge that it turns on.</summary>
    public static Sculpture BedUp { get; } = new(c =>
    {
        // The bed on its edge: its underside now faces left into the room, so straps and buckles
        // are put on that side.
        c.Block(Wood, new(-8, -47, 0), new(15, 92, 194), 2.6f);
        c.Block(Wood.Lit(0.16f), new(-15.4f, -47, 0), new(3, 74, 176), 1.4f);
        foreach (var z in new[] { -60f, 60 })
        {
            c.Block(Dark, new(-16.4f, -47, z), new(2.4f, 94, 7), 0.8f);
            c.Block(Brass, new(-17.4f, -60, z), new(2.4f, 9, 10), 0.9f);
        }
        c.Block(Cream, new(5, -50, 0), new(12, 94, 186), 4);          // mattress and quilt look out above
        // Height and centre grow together, so the upper edge stays level: -88 - 15, -85 - 18 and
        // -82 - 21 are all -103. The unevenness shows at the lower edge.
        for (var i = 0; i < 8; i++)
            c.Block(Material.Linen.Of(Quilt[i * 3 % 5]), new(-9, -88 + i % 3 * 3, -74 + i * 21), new(22, 30 + i % 3 * 6, 21.4f), 2.8f);
    });

    public static Sculpture Ladder { get; } = new(c =>
    {
        var oak = Material.Oak.Lit(0.16f);
        // The whole ladder is tilted at once, so rails and rungs can be given as if it stood
        // upright.
        using (c.At(0, 0, 0, nod: -5))
        {
            foreach (var side in new[] { -1, 1 })
                c.Rod(oak, 2.8f, 2.4f, 0, new(side * 20, -2, 0), new(side * 17, -232, 0));
            // Eight rungs, 27 apart, from -22 to -211. They are equally long although the rails
            // draw together, and their ends stay inside the wood of the rails. Odd rungs sit one
            // unit lower at the right.
            for (var i = 0; i < 8; i++)
                c.Rod(oak.Lit(i % 3 * 0.06f), 1.7f, 1.7f, 0, new(-19, -22 - i * 27, 0), new(19, -22 - i * 27 + i % 2, 0));
        }
    });

    public static Sculpture CordOnBooks { get; } = new(c =>
    {
        // Lifts the cord by 12 and tips it, since it lies over a pile of books and not flat on the
        // desk.
        using (c.At(0, -12, 4, 0, -16))
            c.Put(ShipThings.Cord.Sculpture!);
    });

    /// <summary>Before the wall at the head of the bed.</summary>
    public static Sculpture Curtain { get; } = new(c =>
    {
        c.Rod(Brass, 1.5f, 1.5f, 0, new(-50, -148, 0), new(50, -148, 0));
        foreach (var side in new[] { -1, 1 })
            c.Ball(Brass, new(side * 51, -148, 0), 3);
        for (var i = 0; i < 14; i++)
        {
            var x = i * 6.6f - 43;
            // Fourteen folds, 6.6 apart and thicker towards the hem. The first one begins the
            // cloth with a join of 0; the others melt into what is there by 2.4, which closes the
            // gaps between them near the rail.
            c.Bend(Rose.Lit(i % 2 * -0.08f), 2.6f, 4.6f, i == 0 ? 0 : 2.4f, new(x, -144, 0),
                new(x + MathF.Sin(i * 2) * 1.4f, -80, i % 2 * 2), new(x + MathF.Sin(i * 3) * 2, -4 - i % 3, i % 2 * 3));
        }
        // Rings come every 13.2, one for two folds.
        for (var i = 0; i < 7; i++)
            using (c.At(i * 13.2f - 40, -147, 0, 90))
                c.Ring(Brass, default, 2.6f, 0.6f);
    });

    public static Sculpture Coat { get; } = new(c =>
    {
        var wool = new Material(new(128, 128, 146), Grain.Cloth, 1.6f);
        // Cross-sections from the collar down to the hem, each with its centre, half width and
        // half depth.
        c.Garment(wool, 2.4f, 0, (new(0, -126, 0), 9, 6), (new(0, -116, 0), 21, 9),
            (new(0, -80, 0), 19, 9), (new(0, -4, 0), 27, 11));
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(wool.Lit(0.04f), 6.6f, 5.4f, 2, new(side * 17, -116, 0), new(side * 24, -92, 2), new(side * 26, -62, 4));
            c.Bend(wool.Lit(0.14f), 3, 2, 0, new(side * 3, -127, 4), new(side * 8, -118, 8), new(side * 2, -98, 10));
            c.Block(wool.Lit(0.12f), new(side * 13, -54, 10), new(12, 4, 3), 1.2f);
        }
        // Skin puts the buttons on the front of the cloth, so the garment has to be there first.
        for (var i = 0; i < 4; i++)
            c.Ball(Brass, c.Skin(new(0, -92 + i * 17, 0), Vector3.UnitZ), 1.6f);
        c.Bend(Brass, 1, 1.2f, 0, new(0, -130, -6), new(0, -136, -2), new(0, -132, 4));
        c.Ball(Brass, new(0, -134, 4), 2.4f);
    });

    /// <summary>A rug, braided from old flags.</summary>
    public static Sculpture Rug { get; } = new(c =>
    {
        SKColor[] flags = [new(196, 96, 104), new(232, 206, 168), new(106, 90, 146), new(84, 134, 140)];
        // Rings with radii from 4 to 71.2. They are 6 thick but only 5.6 apart, so they touch. The
        // whole division i / 2 gives two rings in a row the same flag.
        for (var i = 0; i < 13; i++)
            using (c.At(0, -0.6f, 0, 0, 90))
                c.Ring(Material.Linen.Of(flags[i / 2 % 4]), default, 4 + i * 5.6f, 3);
        // Takes away what lies below the floor. The rings reach down to 2.4 under it, and the cut
        // leaves a flat rug about 3.6 high.
        c.Block(Wood, new(0, 50, 0), new(400, 100, 400), 0, cut: true);
    });

    /// <summary>One of two. Captains wear them, too.</summary>
    public static Sculpture Slipper { get; } = new(c =>
    {
        var fur = Material.Linen.Of(new(244, 232, 222));
        c.Ball(Rose, new(0, -2, 0), new Vector3(7, 2.4f, 17));
        c.Ball(fur, new(0, -6, 7), new Vector3(7.6f, 7, 10));
        // Hollows out the opening for the foot at the back. The ears, eyes and nose that follow
        // sit on the fur in front.
        c.Ball(fur, new(0, -11, -7), new Vector3(5, 7, 11), join: 1, cut: true);
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(fur, 2, 2.6f, 1, new(side * 2.4f, -11, 6), new(side * 3.4f, -18, 4), new(side * 6, -23, 1));
            c.Ball(Rose, new(side * 5, -19.6f, 4.6f), new Vector3(1.2f, 3.4f, 0.8f));
            // Eyes and nose are set on the skin of the fur, each eye looking slightly outwards and
            // up, so they keep to the surface if the head is reshaped.
            c.Ball(Dark, c.Skin(new(side * 2.6f, -7, 10), new(side * 0.1f, -0.2f, 1)), 0.9f);
        }
        c.Ball(Rose, c.Skin(new(0, -5.6f, 10), Vector3.UnitZ), 1.3f);
    });

    /// <summary>
    /// Draws a brass plate with a round hole and a slit below it. The point is the middle of the
    /// plate, on the surface that carries it. Offsets and measures grow with size, and the dark
    /// parts stand a little in front of the plate, or the brass would hide them.
    /// </summary>
    public static void Keyhole(this Clay c, Vector3 at, float size)
    {
        c.Ball(Brass, at, new Vector3(2.2f, 2.8f, 0.8f) * size);
        c.Ball(Dark, at + new Vector3(0, -0.6f, 0.7f) * size, new Vector3(0.8f, 0.8f, 0.4f) * size);
        c.Block(Dark, at + new Vector3(0, 0.7f, 0.7f) * size, new Vector3(0.7f, 1.8f, 0.6f) * size, 0.2f);
    }

    /// <summary>
    /// Hangs links on a straight line between two points. The number is rounded down and the links
    /// are then spread over the full length: the bed's chains are about 135 long, which gives 17
    /// links, nearly 8 apart. A distance under 7.6 gives no link.
    /// </summary>
    private static void Chain(this Clay c, Vector3 from, Vector3 to)
    {
        var (way, links) = (to - from, (int)((to - from).Length() / 7.6f));
        // The added half centres each link in its share of the way. Every second link is turned by
        // a quarter, so that they seem to pass through one another.
        for (var i = 0; i < links; i++)
            using (c.Along(from + way * ((i + 0.5f) / links), way, i % 2 == 0 ? Vector3.UnitZ : Vector3.UnitY))
                c.Rod(Brass.Lit(-0.1f), 1.05f, 1.05f, 0, new(-2.7f, -2.4f, 0), new(-1.6f, -4.6f, 0), new(1.6f, -4.6f, 0),
                    new(2.7f, -2.4f, 0), new(2.7f, 2.4f, 0), new(1.6f, 4.6f, 0), new(-1.6f, 4.6f, 0),
                    new(-2.7f, 2.4f, 0), new(-2.7f, -2.4f, 0));
    }
}
