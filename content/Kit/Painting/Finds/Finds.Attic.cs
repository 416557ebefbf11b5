/*
 * Builds small decorative objects out of simple solids, each held in a static property whose
 * Sculpture is given a delegate that works on the builder c. Heights are negative: an object
 * stands near y = 0 and grows towards smaller y, while larger z comes forward. A using on c.At
 * sets up a local place and tilt for the calls inside it, and its end returns to the surrounding
 * one. Order counts within a recipe, because cuts, joins and c.Skin depend on the solids put down
 * before them. Colours, ready materials and the Circle helper come from Makings.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Kit;

/// <summary>Things to search for that have no place of their own any more.</summary>
public static partial class Finds
{
    public static Sculpture Violin { get; } = new(c =>
    {
        var varnish = new Material(new(186, 92, 40), Grain.Wood, 1, 0.6f, 0.35f);
        // One closed outline serves twice, for the darker body and for the lighter plate on it, so
        // a change of shape reaches both.
        const string body =
            "M0 0C6 0 10 -3 10 -8C10 -12 7 -13 6.4 -16C6 -19 8.6 -21 8.6 -26C8.6 -31 5 -34 0 -34C-5 -34 -8.6 -31 -8.6 -26C-8.6 " +
            "-21 -6 -19 -6.4 -16C-7 -13 -10 -12 -10 -8C-10 -3 -6 0 0 0Z";
        c.Cut(varnish.Lit(-0.3f), body, 5, 0.9f);
        // Scaled by 0.93, the 34 high outline becomes 31.6 high. Lifted by 1.2 it runs from -1.2
        // to -32.8, which leaves a dark border of about 1.2 at foot and top.
        using (c.At(0, -1.2f, 1.2f, scale: 0.93f))
            c.Cut(varnish, body, 4, 0.9f);
        c.Block(Dark, new(0, -33, 3.8f), new(2.6f, 26, 1), 0.4f);
        c.Rod(varnish.Lit(-0.2f), 1.3f, 1.1f, 0, new(0, -32, 1.6f), new(0, -52, 2));
        c.Ring(varnish.Lit(-0.2f), new(0, -54, 2), 1.1f, 0.9f);
        c.Block(White, new(0, -14, 4), new(5, 2.4f, 0.8f), 0.3f);
        c.Cut(Dark, "M-1.2 -11L1.2 -11L2 -3L-2 -3Z", 8, 0.3f);
        // Multiplying x by side mirrors the sound holes and pegs. The two heights inside give two
        // pegs to a side, four together.
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(Dark, 0.4f, 0.4f, 0, new(side * 4.6f, -18.4f, 3.2f), new(side * 3.7f, -19, 3.2f), new(side * 4.6f, -14, 3.2f),
                new(side * 5.4f, -9.6f, 3.2f), new(side * 4.4f, -9.4f, 3.2f));
            foreach (var y in new[] { -48, -51.4f })
                c.Rod(Dark, 0.5f, 0.9f, 0, new(0, y, 2), new(side * 3.4f, y, 2));
        }
        // Three strings stand 0.6 apart and spread by 1.4 over the bridge, so -0.9 passes it at
        // -1.26. The next place in the row, 0.9, is left for the loose string below.
        foreach (var x in new[] { -0.9f, -0.3f, 0.3f })
            c.Rod(White, 0.13f, 0.13f, 0, new(x, -10, 4.6f), new(x * 1.4f, -14, 5.4f), new(x, -50, 3));
        // One string gave up.
        c.Bend(White, 0.15f, 0.15f, 0, new(0.9f, -50, 3), new(3, -46, 5), new(6, -46, 5), new(5.4f, -42, 5), new(8.4f, -40, 5));
    });

    public static Sculpture Saxophone { get; } = new(c =>
    {
        c.Bend(Brass, 0.7f, 2.4f, 0, new(-9, -38, 0), new(-5, -41, 0), new(-2, -38, 0), new(-1.4f, -24, 0), new(-0.6f, -9, 0),
            new(2, -3.4f, 0), new(7, -3.6f, 0), new(9.6f, -8, 0));
        // This profile keeps clear of x = 0, so turning it leaves an open bell instead of a solid
        // plug. It starts around the last point of the bent tube and takes over its width of 2.4.
        using (c.At(9.4f, -7.4f, 0, roll: 12))
            c.Turned(Brass, "M2 1L2.8 1C3 -5 3.6 -9 6.4 -12.4L5.8 -12.4C3 -9 2.2 -5 2 1Z", 0.25f);
        c.Rod(Dark, 1, 0.6f, 0, new(-8.6f, -38.4f, 0), new(-12.4f, -36.4f, 0));
        // The keys follow the tube, which drifts to the right as it comes down: from x -1.7 at
        // height -33 to x -0.8 at -13. The third one, i = 2, is the red one.
        for (var i = 0; i < 6; i++)
        {
            var at = new Vector3(-1.7f + i * 0.18f, -33 + i * 4, 1.4f + i * 0.16f);
            c.Ball(i == 2 ? Glaze(Red) : White, at + new Vector3(0, 0, 0.4f), new Vector3(1.3f, 1.3f, 0.6f));
            c.Ring(Brass, at, 1.3f, 0.3f);
        }
        c.Rod(Brass, 0.3f, 0.3f, 0, new(1, -34, 1), new(3, -11, 1.4f));
        // The blanket is 4.6 in radius and the bell's inner edge 5.8, so it lies within the mouth.
        // The ears and head that follow are placed by its height.
        c.Ball(Cloth(Mustard), new(9.8f, -19, 0), new Vector3(4.6f, 1.2f, 4.4f));
        foreach (var side in new[] { -1, 1 })            // a mouse sleeps where it is warm
            c.Ball(Steel.Of(new(170, 160, 164)), new(11 + side * 1.3f, -21.6f, 1), new Vector3(0.9f, 0.9f, 0.4f));
        c.Ball(new(new(158, 148, 154), Grain.Cloth), new(11, -20, 1), new Vector3(2, 1.7f, 2));
        c.Ball(Dark, new(11, -19.8f, 3), 0.35f);
    });

    public static Sculpture Maracas { get; } = new(c =>
    {
        // The sign of x also sets the depth, -1.2 for one and 1.2 for the other, which keeps the
        // leaning handles from sharing one plane.
        foreach (var (x, lean, color) in new[] { (-4f, -14f, Red), (4, 18, Teal) })
            using (c.At(x, 0, x * 0.3f, 0, 0, lean))
            {
                c.Turned(Oak, "M0 0L1.1 0L0.8 -3L0.8 -12L0 -12Z", 0.3f);
                c.Ball(Glaze(color), new(0, -16.4f, 0), new Vector3(4.4f, 5.4f, 4.4f));
                c.Hoop(Glaze(Mustard), -16.4f, 4.3f, 0.35f);
                // The dots sit 2.2 below and above the middle of the head. There an ellipsoid of
                // 4.4 by 5.4 has a radius of 4.4 * sqrt(1 - (2.2 / 5.4)^2), about 4.02, so centres
                // at 3.95 leave roughly half of each dot showing. Change the head and this radius
                // must follow.
                foreach (var at in Circle(9, 3.95f, -14.2f))
                    c.Ball(White, at, 0.6f);
                foreach (var at in Circle(9, 3.95f, -18.6f))
                    c.Ball(White, at, 0.6f);
            }
    });

    public static Sculpture Sailboat { get; } = new(c =>
    {
        var hull = Glaze(Red);
        c.Ball(hull, new(0, -6.4f, 0), new Vector3(13, 6.4f, 4.4f));
        // The box spans heights -18 to -6 and takes off the upper half of the ellipsoid, which
        // leaves a hull. Deck, mast and sails stand in that same space, so they have to come after
        // the cut.
        c.Block(hull, new(0, -12, 0), new(40, 12, 20), 0.1f, cut: true);
        c.Ball(Oak, new(0, -6, 0), new Vector3(12.2f, 0.7f, 3.8f));
        c.Rod(Oak, 0.6f, 0.4f, 0, new(0, -6, 0), new(0, -34, 0));
        c.Cut(Cloth(Cream), "M1 -32C6 -26 10 -16 11 -9L1 -9Z", 0.8f, 0.3f);
        c.Cut(Cloth(Sky), "M-1 -30C-4 -22 -8 -14 -10 -9L-1 -9Z", 0.8f, 0.3f);
        // Patch and stitches share one local frame, so they tilt together. The stitches run along
        // x = -2 and 2, the edges of the 4 wide patch, at a depth just in front of it.
        using (c.At(4.6f, -14, 0.5f, roll: 14))
        {
            c.Block(Cloth(Mustard), default, new(4, 4, 0.5f), 0.2f);
            foreach (var side in new[] { -1, 1 })
                c.Stitches(Cloth(Red), 4, new(side * 2, -2, 0.4f), new(side * 2, 2, 0.4f));
        }
        c.Cut(Glaze(Red), "M0 -34L5 -32.4L0 -30.8Z", 0.5f, 0.15f);
        c.Rod(White, 0.3f, 0.3f, 0, new(-11, -7, 3), new(0, -5.4f, 4.6f), new(11, -7, 3));
    });

    public static Sculpture Pawn { get; } = new(c =>
    {
        Material ivory = new(new(226, 204, 158), Grain.Wood, 0.5f, 0.5f, 0.4f);
        c.Turned(ivory, "M0 0L5 0L5 -1.4L4 -2L4 -2.8C2.2 -3.8 1.5 -5.6 1.3 -8.2L0 -8.2Z", 0.3f);
        c.Turned(ivory, "M0 -7.8L3.1 -8.2L3.1 -8.7L0 -9.2Z", 0.3f);
        // The ball's lowest point is -11 + 2.3 = -8.7, below the collar's top at -9.2, so head and
        // collar overlap without a gap.
        c.Ball(ivory, new(0, -11, 0), 2.3f);
        c.Hoop(Cloth(Teal), -0.2f, 5, 0.35f);
        c.Hoop(ivory.Lit(-0.4f), -2.4f, 4.2f, 0.2f);
    });

    public static Sculpture Abacus { get; } = new(c =>
    {
        // Here side serves two directions: it puts posts and feet left and right, and the rails at
        // heights -19 and -1.
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Walnut, new(side * 12, -10, 0), new(2, 20, 3), 0.5f);
            c.Block(Walnut, new(0, side * 9 - 10, 0), new(26, 2, 3.2f), 0.5f);
            c.Block(Walnut, new(side * 11, -0.4f, 0), new(3, 1.4f, 9), 0.5f);
        }
        // Index pairs each colour with its row number, and the rows come down in steps of 3 from
        // -16 to -4.
        foreach (var (row, color) in new[] { Red, Mustard, Teal, Cream, Navy }.Index())
        {
            var y = -16 + row * 3;
            c.Rod(Steel, 0.25f, 0.25f, 0, new(-12, y, 0), new(12, y, 0));
            // Beads from number 2 + row * 3 % 5 onwards are pushed right by 4.8. The rows
            // therefore keep 2, 5, 3, 6 and 4 beads on the left, no two alike. The last bead ends
            // at -9.6 + 13.8 + 4.8 + 1.1 = 10.1, short of the post's inner face at 11.
            for (var i = 0; i < 7; i++)
                c.Ball(Glaze(color), new(-9.6f + i * 2.3f + (i >= 2 + row * 3 % 5 ? 4.8f : 0), y, 0),
                    new Vector3(1.1f, 1.45f, 1.45f));
        }
    });

    public static Sculpture Yarn { get; } = new(c =>
    {
        var wool = Cloth(new(206, 98, 106));
        c.Ball(wool.Lit(-0.3f), new(0, -7, 0), 6.3f);
        // Thirty rings form six bundles of five: i / 5 turns the bundle, i % 5 spreads its
        // threads. A ring moved off the centre by d gets the radius sqrt(43 - d * d), so it stays
        // on one sphere of about 6.56, just over the core of 6.3. At d = 2.3 that gives 6.14.
        for (var i = 0; i < 30; i++)
            using (c.At(0, -7, 0, i / 5 * 62 + i % 5 * 7, i / 5 * 47 + i % 5 * 5))
                c.Ring(i % 2 == 0 ? wool : wool.Lit(0.1f), new(0, 0, (i % 5 - 2) * 1.15f),
                    MathF.Sqrt(43 - MathF.Pow((i % 5 - 2) * 1.15f, 2)), 0.55f);
        foreach (var (x, lean) in new[] { (2f, 34f), (-1, -26) })
            using (c.At(x, -7, -1, 0, 0, lean))
            {
                c.Rod(Oak.Lit(0.2f), 0.5f, 0.5f, 0, new(0, 8, 0), new(0, -15, 0));
                c.Ball(Glaze(Teal), new(0, -15.4f, 0), 1.2f);
            }
        c.Bend(wool, 0.55f, 0.55f, 0, new(5, -3, 3), new(8, -0.6f, 5), new(11, -0.6f, 2), new(14, -0.6f, 5), new(17, -0.6f, 3));
    });

    public static Sculpture Vase { get; } = new(c =>
    {
        var (clay, glaze) = (new Material(new(196, 104, 66), Grain.Plaster, 1, 0.6f, 0.15f), Glaze(new(44, 84, 104)));
        c.Turned(clay, "M0 0L4 0L3.6 -1.6C9.6 -6 10 -14 3.4 -19L3 -22L4.6 -24L3.8 -24L2 -22L0 -20Z", 0.3f);
        // The clay is widest at about 8.2 from the axis, so a band of 8.3 barely stands out from
        // it. Much less and it would sink into the belly.
        c.Turned(glaze, "M0 -9L8.3 -9L8.3 -12L0 -12Z", 0.3f);
        foreach (var at in Circle(12, 8.55f, -10.5f))
            c.Ball(clay.Lit(0.4f), at, new Vector3(0.8f, 0.8f, 0.8f));
        foreach (var side in new[] { -1, 1 })
            c.Bend(glaze, 0.9f, 0.9f, 0, new(side * 3.4f, -22, 0), new(side * 8, -22.4f, 0), new(side * 9.4f, -18, 0),
                new(side * 7.4f, -14, 0));
        // Both strips share a centre and differ in their lean alone, which makes them cross.
        foreach (var lean in new[] { -42, 42 })         // broken by nobody, says the dog
            using (c.At(2.6f, -5.4f, 6.4f, 18, 26, lean))
                c.Block(new(new(240, 196, 160), Grain.None), default, new(1.7f, 6, 0.8f), 0.35f);
    });

    public static Sculpture Basket { get; } = new(c =>
    {
        var straw = new Material(new(206, 154, 84), Grain.Wood, 1, 0.6f);
        c.Turned(straw.Lit(-0.5f), "M0 -0.4L8.4 -0.4L10.6 -11L0 -9Z", 0.2f);
        // Each of the eight rows is wider and higher than the last. Turning a piece by n * 360f /
        // 14 sets its flat side along the wall, and the parity of n + i swaps light and dark from
        // row to row. Fourteen is even, so the pattern also meets itself where the circle closes;
        // an odd count would put two alike side by side.
        for (var i = 0; i < 8; i++)
            foreach (var (n, at) in Circle(14, 8.9f + i * 0.32f, -0.9f - i * 1.45f).Index())
                using (c.At(at.X, at.Y, at.Z, n * 360f / 14))
                    c.Ball((n + i) % 2 == 0 ? straw : straw.Lit(-0.16f), default,
                        new Vector3(2.3f, 0.85f, (n + i) % 2 == 0 ? 1 : 0.6f));
        c.Hoop(straw.Lit(0.1f), -12.4f, 11.2f, 0.9f);
        // Each strand changes the sign of z from point to point, and the other starts with the
        // opposite sign, so the two wind around each other up and over the handle.
        foreach (var z in new[] { -0.7f, 0.7f })
            c.Bend(straw, 0.75f, 0.75f, 0, new(-11, -11, z), new(-11, -18, -z), new(-6, -25, z), new(0, -27, -z), new(6, -25, z),
                new(11, -18, -z), new(11, -11, z));
        foreach (var (x, z, color) in new[] { (-5f, 2f, Red), (0, 4.4f, Mustard), (5, 1, Red), (0, -3, new(134, 164, 72)) })
        {
            c.Ball(new(color, Grain.None, 1, 0, 0.4f), new(x, -12.4f, z), new Vector3(3.3f, 3.1f, 3.3f));
            c.Rod(Walnut, 0.25f, 0.3f, 0, new(x, -15, z), new(x + 0.5f, -16.8f, z));
        }
    });

    public static Sculpture Cactus { get; } = new(c =>
    {
        var (pot, green) = (new Material(new(198, 104, 66), Grain.Plaster, 1, 0.6f),
            new Material(new(82, 146, 92), Grain.None, 1, 0, 0.15f));
        c.Turned(pot, "M0 0L4.4 0L5.6 -7L0 -7Z", 0.3f);
        c.Turned(pot.Lit(0.08f), "M0 -6.4L6.2 -6.4L6.2 -8.6L5.2 -8.6L5 -7.4L0 -7.4Z", 0.3f);
        c.Rod(green, 3.3f, 3, 0, new(0, -8, 0), new(0, -19, 0));
        c.Bend(green, 1.6f, 1.6f, 0.7f, new(2.4f, -12, 0), new(6.4f, -12.4f, 0), new(7, -17, 0));
        c.Bend(green, 1.4f, 1.4f, 0.7f, new(-2.4f, -14.4f, 0), new(-6, -15, 0), new(-6.4f, -18.4f, 0));
        // A step of 2.4 radians, about 137.5 degrees, keeps neighbouring spines from lining up
        // while they climb from -9.4 to about -20.6. c.Skin supplies the point each spine starts
        // from, so trunk and arms must exist before this loop.
        for (var i = 0; i < 34; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var skin = c.Skin(new(0, -9.4f - i * 0.34f, 0), new(sin, -0.05f, cos));
            c.Rod(White, 0.16f, 0.05f, 0, skin, skin + new Vector3(sin, -0.3f, cos) * 1.1f);
        }
        foreach (var (i, at) in Circle(6, 1.4f, -22.4f).Index())
            c.Ball(Glaze(i % 2 == 0 ? new(236, 112, 130) : new(226, 92, 112)), at, new Vector3(1.1f, 0.8f, 1.1f));
        c.Ball(Glaze(Mustard), new(0, -23, 0), 0.9f);
        c.Bow(Cloth(Mustard), new(0, -5, 5.4f), 2.2f);
    });

    public static Sculpture Scissors { get; } = new(c =>
    {
        // The blades turn about the shared pivot at height -13, by 17 degrees either way. Their
        // depths of -0.45 and 0.45 let them pass each other.
        foreach (var side in new[] { -1, 1 })
            using (c.At(0, -13, side * 0.45f, 0, 0, side * 17))
            {
                c.Cut(Steel, side < 0 ? "M-1.1 1.4L1 1.4L0.8 -6L-0.9 -13Z" : "M1.1 1.4L-1 1.4L-0.8 -6L0.9 -13Z", 0.8f, 0.15f);
                c.Rod(Steel, 0.9f, 0.8f, 0, new(0, 1, 0), new(side * -0.4f, 5, 0));
                using (c.At(side * -1.2f, 9, 0))
                    c.Ring(Glaze(Red), default, 2.9f, 0.85f);
            }
        c.Ball(Brass, new(0, -13, 1), new Vector3(1, 1, 0.5f));
        c.Bend(Cloth(Mustard), 0.35f, 0.35f, 0, new(3.6f, -2, 0.6f), new(6.4f, -1.6f, 2), new(8.6f, -0.4f, 3), new(11, -0.4f, 1));
    });

    public static Sculpture Bucket { get; } = new(c =>
    {
        var tin = Steel.Lit(0.08f);
        // The profile goes up the outside, over the rim and down the inside to a floor 1 thick, so
        // the bucket is hollow.
        c.Turned(tin, "M0 0L7 0L9.6 -16L8.9 -16L6.6 -1L0 -1Z", 0.25f);
        c.Hoop(tin, -16, 9.5f, 0.6f);
        c.Hoop(tin, -5, 8, 0.4f);
        c.Hoop(tin, -0.4f, 7.2f, 0.5f);
        // At height -12 the wall reaches from about 8.29 to 8.95. A water disc of radius 8.4 ends
        // inside it, with no gap at the edge and nothing showing outside.
        c.Turned(new(new(106, 170, 190), Grain.None, 1, 0, 0.9f), "M0 -12L8.4 -12L8.4 -12.4L0 -12.4Z", 0.1f);
        c.Bend(tin, 0.45f, 0.45f, 0, new(-9.6f, -15, 0), new(-11, -9, 5), new(-6, -5.4f, 9.6f), new(0, -4.4f, 11),
            new(6, -5.4f, 9.6f), new(11, -9, 5), new(9.6f, -15, 0));
        c.Rod(Oak, 1, 1, 0, new(-2.6f, -4.6f, 11), new(2.6f, -4.6f, 11));
        c.Ball(Glaze(Mustard), new(1.6f, -13.6f, -2), new Vector3(3, 2.2f, 2.4f));       // bath day
        // The join blends the head into the body placed just before it; beak and eye come later
        // and keep their edges.
        c.Ball(Glaze(Mustard), new(-0.6f, -16.2f, -2), 1.9f, join: 0.6f);
        c.Ball(Glaze(Red), new(-2.7f, -16, -1.6f), new Vector3(1.1f, 0.5f, 0.9f));
        c.Ball(Dark, new(-1.4f, -16.8f, -0.4f), 0.32f);
    });
}
