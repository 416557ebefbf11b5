/*
 * Models the furniture and creatures of the stacks as clay sculptures, for the room and for its
 * close-ups. Up is negative and the floor lies at 0, so a thing stands where its origin is put.
 * Fixed things are properties made once, while those with two states are methods that take a flag
 * and make a new sculpture at each call. The close-ups place some of them at a larger scale and
 * add pictures of their own on top, so sizes and positions here are tied to numbers there.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>What stands in the gorge of books, in clay.</summary>
internal static class StacksClay
{
    /// <summary>
    /// Left and right: multiplying x by the side mirrors a part, so pairs are written once.
    /// </summary>
    private static readonly int[] Sides = [-1, 1];

    private static readonly Material Brass = Material.Brass, Walnut = Material.Walnut.Lit(0.1f), Oak = Material.Oak.Lit(0.06f), Mahogany = Material.Mahogany.Lit(0.16f),
        Stone = (Material.Granite with { Strength = 0.5f }).Of(new(150, 112, 106));

    /// <summary>A brass owl that likes to play.</summary>
    public static Sculpture Owl { get; } = new(c =>
    {
        var brass = new Material(new(212, 152, 74), Grain.Metal, 1, 0.4f, 0.5f);
        foreach (var side in Sides)
            for (var toe = -1; toe <= 1; toe++)
                c.Bend(Material.Copper, 1.2f, 0.9f, 0, new(side * 5, -3, 5), new(side * 5 + toe * 2.4f, -1.6f, 9), new(side * 5 + toe * 2.8f, -0.8f, 11));
        c.Ball(brass, new(0, -15, 0), new Vector3(11.6f, 14, 9.6f));
        c.Ball(brass, new(0, -29, 0.6f), new Vector3(12, 9.4f, 9), join: 3);
        // Must be read right after the head has been joined to the body, before another shape is
        // added, as the feathers below are laid on this one.
        var body = c.Last;
        // Rows of six and seven feathers take turns. The offset keeps both centred, from -0.675 to
        // 0.675 and from -0.81 to 0.81, so a row sits in the gaps of the one above. Skin finds the
        // point on the body, which keeps the feathers on its curve.
        for (var row = 0; row < 5; row++)
            for (var i = 0; i < 6 + row % 2; i++)
            {
                var at = c.Skin(new(0, -21 + row * 3.8f, 0), new((i - (5 + row % 2) / 2f) * 0.27f, 0, 1), on: body);
                c.Ball(brass.Lit(row % 2 * 0.1f - 0.04f), at, new Vector3(2.1f, 2.3f, 0.9f));
            }
        foreach (var side in Sides)
        {
            using (c.At(side * 8.4f, -36.4f, 0.6f, roll: side * 22))
                c.Cut(brass.Lit(0.06f), "M-3.6 2.6L0 -7L3.6 2.6Z", 4, 1);
            c.Ball(brass.Lit(-0.12f), new(side * 11.2f, -15.4f, -0.6f), new Vector3(3, 10.4f, 7.4f));
            for (var i = 0; i < 3; i++)
                c.Rod(brass.Lit(-0.3f), 0.4f, 0.3f, 0, new(side * 13.9f, -19 + i * 2, i * 2.6f - 2), new(side * 13.2f, -8 + i, i * 2.2f - 2.4f));
            c.Ball(Makings.Glaze(new(70, 168, 146)), new(side * 5, -29.4f, 7.6f), new Vector3(3.9f, 3.9f, 2));
            c.Ring(brass.Lit(0.14f), new(side * 5, -29.4f, 8.4f), 4.3f, 0.9f);
            // Pupils sit a little nearer the beak than the eyes do. The white glint is shifted by
            // -0.7 on both sides, not mirrored, so the light seems to come from one direction.
            c.Ball(Makings.Dark, new(side * 4.8f, -29.4f, 9.4f), new Vector3(1.9f, 1.9f, 0.8f));
            c.Ball(Makings.White, new(side * 4.8f - 0.7f, -30.3f, 10), 0.6f);
        }
        using (c.At(0, -25.4f, 9.6f, nod: 10))
            c.Cut(Material.Copper.Lit(0.1f), "M-2 -1.8L2 -1.8L0 3.6Z", 2.4f, 0.7f);
    });

    /// <summary>One foot, three toes.</summary>
    public static Sculpture Table { get; } = new(c =>
    {
        foreach (var turn in new[] { 0f, 120, 240 })
            using (c.At(0, 0, 0, turn))
                c.Bend(Walnut.Lit(-0.1f), 3, 2.4f, 0, new(0, -18, 0), new(0, -9, 12), new(0, -2.4f, 29));
        // Profiles like this one give half an outline, with the distance from the axis first and
        // the height second. The brass hoop below uses 48 and -67, the widest point of the table
        // top.
        c.Turned(Walnut, "M0 -12L4 -14L5 -22L3 -30L3.4 -52L6 -60L9 -64L0 -64Z", 0.8f);
        c.Turned(Walnut.Lit(0.12f), "M0 -64L46 -64L48 -67L46 -70L0 -70Z", 0.9f);
        c.Hoop(Brass, -67, 48, 0.8f);
    });

    /// <summary>Beads of two colours under glass. Somebody is to play.</summary>
    /// <param name="isOver">All green ones are taken, and most of the others.</param>
    public static Sculpture Beads(bool isOver) => new(c =>
    {
        c.Block(Brass, new(0, -1.4f, 0), new(43, 2.8f, 24), 0.9f);
        c.Block(Makings.Glaze(new(240, 214, 166)), new(0, -2.6f, 0), new(39, 1.6f, 20), 0.4f);
        for (var row = 0; row < 4; row++)
            for (var i = 0; i < 7; i++)
            {
                // Within a row, i * 5 runs through the seven remainders once, so there are four
                // green beads and three blue ones in each row, and row * 3 shifts the pattern.
                var isGreen = (i * 5 + row * 3) % 7 < 4;
                c.Hoop(Makings.Glaze(new(190, 152, 108)), -3.3f, 1.7f, 0.3f, i * 5.2f - 15.6f, row * 4.6f - 6.9f);
                // The hollows are drawn in either case. When the game is over, blue beads in
                // columns 0, 3 and 6 stay, which leaves 4 of 12: two in row 1, one in row 2 and
                // one in row 3.
                if (!isOver || (!isGreen && i % 3 == 0))
                    c.Ball(Makings.Glaze(isGreen ? new(96, 190, 110) : new(70, 120, 200)), new(i * 5.2f - 15.6f, -4.4f, row * 4.6f - 6.9f), 1.8f);
            }
    });

    /// <summary>Cards of all readers. One drawer stands open.</summary>
    public static Sculpture CardDrawers { get; } = new(c =>
    {
        c.Block(Walnut.Lit(-0.1f), new(0, -3, 0), new(88, 6, 40), 1.2f);
        c.Block(Walnut, new(0, -55, 0), new(82, 100, 36), 1.6f);
        c.Block(Walnut.Lit(0.14f), new(0, -106, 0), new(90, 5, 42), 1.6f);
        for (var i = 0; i < 24; i++)
        {
            // Four columns by six rows. The division is done on whole numbers before the factor,
            // so drawers 8 to 11 share a height. Drawer 10 is in column 2, row 2, at x 9.5 and y
            // -62.9.
            var (x, y) = (i % 4 * 19 - 28.5f, i / 4 * 15.8f - 94.5f);
            // The one open drawer. Its front, label and knob are moved forward by the same 13,
            // while the box and its cards are added just for it.
            var out1 = i == 10 ? 13f : 0;
            if (out1 > 0)
            {
                c.Block(Oak.Lit(-0.2f), new(x, y + 1, 22), new(16, 10, 20), 0.5f);
                c.Block(Makings.Dark, new(x, y - 3, 22), new(14, 9, 18), 0.3f, cut: true);
                for (var k = 0; k < 6; k++)
                    c.Block(Material.Parchment.Lit(k * 0.04f - 0.1f), new(x, y - 5 - k % 2, 16 + k * 2.2f), new(13, 11, 0.8f), 0.2f);
            }
            c.Block(Oak.Lit(i * 5 % 3 * 0.04f - 0.04f), new(x, y, 18.4f + out1), new(17.4f, 14, 2.4f), 0.9f);
            c.Block(Brass, new(x, y - 2, 19.9f + out1), new(9.4f, 4.6f, 0.8f), 0.3f);
            c.Block(Material.Parchment, new(x, y - 2, 20.3f + out1), new(7.4f, 2.8f, 0.6f), 0.1f);
            c.Ball(Brass, new(x, y + 3.6f, 20.6f + out1), 1.2f);
        }
    });

    /// <summary>Narrow, and as high as a man with a hat.</summary>
    public static Sculpture Cupboard(bool isOpen) => new(c =>
    {
        c.Case(Mahogany, new(0, -88, 0), new(62, 170, 38), 4);
        c.Block(Mahogany.Lit(-0.1f), new(0, -4, 1), new(67, 8, 42), 1.4f);
        c.Block(Mahogany.Lit(0.12f), new(0, -174, 1), new(70, 7, 44), 2);
        c.Block(Mahogany.Lit(0.05f), new(0, -180, 0), new(56, 6, 34), 2);
        // A closed cupboard ends here, so its shelves and their contents are not modelled. The
        // door is given the same hinge and size in both states, so it does not jump when it opens.
        if (!isOpen)
        {
            c.Door(Mahogany.Lit(0.08f), new(-28, -9, 18), -1, 56, 160, 0, panels: 2);
            c.Block(Brass, new(21, -84, 21), new(6, 13, 1.4f), 0.8f);
            c.Block(Makings.Dark, new(21, -83, 21.8f), new(1.4f, 5, 1), 0.3f);
            return;
        }
        c.Door(Mahogany.Lit(0.08f), new(-28, -9, 18), -1, 56, 160, open: 1.1f, panels: 2);
        foreach (var y in new[] { -45f, -84, -127 })
            c.Block(Mahogany.Lit(-0.05f), new(0, y, 0), new(55, 3, 32), 0.6f);
        // Shelves are 3 thick, so their top is 1.5 above the middle: -45 gives -46.5 for the
        // books, and -84 gives -85.5 for the inkwell. Move a shelf and what stands on it must
        // follow.
        using (c.At(-10, -46.5f, 0, 12))
            c.Put(Finds.Books);
        using (c.At(8, -85.5f, 0, scale: 1.1f))
            c.Put(Finds.Inkwell);
    });

    /// <summary>It hangs on a rail, and rolls on two wheels, or limps on one.</summary>
    public static Sculpture Ladder(bool hasWheel) => new(c =>
    {
        c.Rod(Brass, 1.8f, 1.8f, 0, new(-36, -204, -8), new(40, -204, -8));
        foreach (var side in Sides)
        {
            c.Bend(Brass, 1.6f, 1.6f, 0, new(side * 34, -204, -8), new(side * 36, -204, -16), new(side * 36, -204, -44));       // it is held by the shelf
            c.Rod(Oak, 3, 3, 0, new(side * 20, -7, 8), new(side * 20, -212, -4));
            c.Bend(Brass, 1.2f, 1.2f, 0, new(side * 20, -206, -4), new(side * 20, -211, -8), new(side * 20, -205, -11));
            c.Rod(Material.Steel, 1.4f, 1.4f, 0, new(side * 20, -7.4f, 4), new(side * 20, -7.4f, 14));
            // The left wheel is there in both states; the right one depends on the flag, and its
            // steel axle stays bare without it.
            if (side < 0 || hasWheel)
                using (c.At(side * 20, 0, 14, scale: 0.9f))
                    c.Put(LibraryFinds.BrassWheel);
        }
        // The rungs go back by 1.2 with each step of 21, close to the slope of the side rails,
        // which lean from 8 to -4.
        for (var i = 0; i < 9; i++)
            c.Rod(Oak.Lit(0.1f), 2.1f, 2.1f, 0, new(-20, -28 - i * 21, 7 - i * 1.2f), new(20, -28 - i * 21, 7 - i * 1.2f));
        c.Bend(Material.Iron.Lit(0.2f), 1.1f, 1.1f, 0, new(20, -145, 0), new(30, -146, 4), new(35, -143, 6), new(35, -138, 6));
        // The lantern hangs by its handle: the top at -41, scaled by 0.92, comes to about -38, and
        // -100 - 38 meets the end of the hook at -138.
        using (c.At(35, -100, 6, scale: 0.92f))        // it is lit
        {
            c.Turned(Brass, "M0 0L9 0L9.6 -5L5 -8L0 -8Z", 0.7f);
            c.Turned(new(new(255, 206, 120), Grain.None) { Glow = 0.9f }, "M0 -8L5 -8C9 -12 9 -17 5 -23L0 -23Z", 0.4f);
            c.Turned(Brass, "M0 -22L6 -22L7 -25L4 -27L3.4 -31L5 -32L0 -34Z", 0.6f);
            foreach (var side in Sides)
                c.Bend(Brass, 0.9f, 0.9f, 0, new(side * 8, -4, 0), new(side * 11, -12, 0), new(side * 10, -22, 0), new(side * 4, -27, 0));
            c.Bend(Material.Steel, 0.7f, 0.7f, 0, new(-9, -24, 0), new(-7, -37, 0), new(0, -41, 0), new(7, -37, 0), new(9, -24, 0));
        }
    });

    /// <summary>Where it rolls: one wheel, and one bare axle.</summary>
    public static Sculpture LadderFoot { get; } = new(c =>
    {
        c.Block(Brass, new(0, 1.4f, 5), new(130, 2.8f, 5), 1.2f);
        // Both axles are bare here. The close-up adds the left wheel to its background and the
        // right one as a picture of its own, and both rely on the 20 used here.
        foreach (var side in Sides)
        {
            c.Rod(Oak, 3.6f, 3.6f, 0, new(side * 20, -8, 0), new(side * 20, -90, 0));
            c.Hoop(Brass, -11, 3.8f, 0.7f, side * 20);
            c.Rod(Material.Steel, 1.5f, 1.5f, 0, new(side * 20, -8.6f, 0), new(side * 20, -8.6f, 8));
            c.Ball(Material.Steel.Lit(0.1f), new(side * 20, -8.6f, 8.4f), 2);
        }
        for (var i = 0; i < 3; i++)
            c.Rod(Oak.Lit(0.1f), 2.5f, 2.5f, 0, new(-20, -24 - i * 22, 0), new(20, -24 - i * 22, 0));
    });

    /// <summary>A pillar with the foot and the ring of a globe.</summary>
    public static Sculpture GlobePillar { get; } = new(c =>
    {
        c.Turned(Stone, "M0 0L20 0L20 -6L16 -9L13 -14L11 -96L14 -101L20 -104L20 -110L0 -110Z", 0.8f);
        c.Turned(Walnut, "M0 -110L12 -110L11 -114L4 -117L0 -117Z", 0.7f);
        c.Turned(Brass, "M0 -116L3 -116L2 -124L0 -124Z", 0.5f);
        // Half a ring of radius 26 about the height -149, in 21 points from top to bottom. The
        // sine is not negative over this range, so it bulges to the right: point 10 lies at 26,
        // -149. The globe is not part of the pillar, so it can spin by itself.
        c.Rod(Brass, 1.5f, 1.5f, 0, [.. Enumerable.Range(0, 21).Select(i => MathF.SinCos(i * MathF.PI / 20)).Select(at => new Vector3(at.Sin * 26, -149 - at.Cos * 26, 0))]);
        foreach (var side in Sides)
            c.Ball(Brass, new(0, -149 + side * 26, 0), 2.4f);
    });

    /// <summary>Steps to the round door, each a block of stone.</summary>
    public static Sculpture Steps { get; } = new(c =>
    {
        // Block 0 is the highest, at 136, and the later ones are lower by 34, wider by 24 and
        // further forward. A middle at half the height keeps each on the floor: block 3 is 34 high
        // with its middle at -17. A depth of 16 on a step of 15 closes the joints.
        for (var i = 0; i < 4; i++)
            c.Block(Stone.Lit(0.06f - i * 0.02f), new(0, (i * 34 - 136) / 2f, i * 15 + 8), new(100 + i * 24, 136 - i * 34, 16), 1.6f);
    });

    /// <summary>A slot for cards, a pad for stamps.</summary>
    public static Sculpture ReadersDesk { get; } = new(c =>
    {
        c.Turned(Material.Copper, "M0 0L13 0L12 -4L6 -7L5 -38L0 -40Z", 0.7f);
        // Holds to the end of the sculpture, so the plate, the slot and the pad tilt together by
        // 30; the foot is made before it and stays upright.
        using var top = c.At(0, -42, 2, nod: 30);
        c.Block(Brass, default, new(44, 4, 26), 1.4f);
        c.Block(Makings.Dark, new(-9, -2, -1), new(15, 1, 2.4f), 0.3f);
        c.Block(Makings.Cloth(new(160, 44, 56)), new(11, -2, 0), new(14, 2, 14), 0.8f);
    });

    /// <summary>Its eyes are shut. It is long past page ninety.</summary>
    public static Sculpture SnoringBook { get; } = new(c =>
    {
        Material green = new(new(82, 146, 92), Grain.Leather, 1, 0.5f, 0.2f), ink = Makings.Glaze(new(30, 50, 42));
        // Placed before the first shape so that the whole book leans, face included.
        using var lean = c.At(0, 0, 0, roll: -19);                                              // like its neighbours on the shelf
        c.Block(green, new(0, -15, 4), new(10.4f, 30, 8), 1.2f);
        foreach (var y in new[] { -4f, -26 })
            c.Block(Brass, new(0, y, 4), new(10.9f, 1.4f, 8.6f), 0.5f);
        // The middle point of the curve lies lower than its ends, -17.8 against -19, which makes
        // the lid of a shut eye.
        foreach (var side in Sides)
            c.Bend(ink, 0.5f, 0.5f, 0, new(side * 3 - 1.8f, -19, 8.3f), new(side * 3, -17.8f, 8.5f), new(side * 3 + 1.8f, -19, 8.3f));
        c.Ball(ink, new(0, -12, 8), new Vector3(1.5f, 2, 0.7f));
        c.Ball(green.Lit(0.1f), new(0, -15.4f, 8.4f), new Vector3(1.1f, 0.9f, 0.9f));
    });
}
