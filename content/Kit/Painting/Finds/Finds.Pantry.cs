/*
 * Models food, tableware and drinks, again as one Sculpture per property whose delegate adds parts
 * to a Clay, with up as negative y. Most layers are solids set inside one another: the inner or
 * upper one is made slightly thicker or wider where it has to show, so sizes in neighbouring calls
 * depend on each other. Hollows are cut first and filled afterwards, because a later cut would
 * take the filling too. Parts that tip together, such as a lid and its knob, share one frame.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Kit;

/// <summary>Things to search for that are eaten, or eaten with.</summary>
public static partial class Finds
{
    /// <summary>
    /// Outline of a slice of bread, standing on y 0 and rising to -11. Loaf uses it for crust and
    /// crumb alike, so both keep the same shape.
    /// </summary>
    private const string Slice = "M-5 0L5 0L5 -6C7.6 -8 6.4 -11 3 -11L-3 -11C-6.4 -11 -7.6 -8 -5 -6Z";

    public static Sculpture Tin { get; } = new(c =>
    {
        c.Turned(Steel, "M0 0L4.2 0L4.2 -10L0 -10Z", 0.25f);
        // The label's radius is 0.2 more than the tin's, and it stops 1.2 short of both ends, so
        // that bare steel shows above and below.
        c.Turned(Glaze(Teal), "M0 -1.2L4.4 -1.2L4.4 -8.8L0 -8.8Z", 0.2f);
        foreach (var y in new[] { -0.2f, -10 })
            c.Hoop(Steel, y, 4.3f, 0.4f);
        c.Ball(Glaze(new(68, 96, 116)), new(0, -10.2f, 0), new Vector3(4, 0.5f, 4));
        using (c.At(0, -10.4f, -4.4f, 0, -72))
        {
            c.Turned(Steel.Lit(0.1f), "M0 -0.2L4 -0.2L4 0.2L0 0.2Z", 0.15f);
            c.Hoop(Steel, 0, 3, 0.25f);
        }
        // The fish is flat but the label curves away behind it, from z 4.4 in the middle to 3.2 at
        // x 3. A depth of 1.9 round 3.9 covers 2.95 to 4.85, so nose and tail still reach the
        // label. The eye lies just on the front, at 4.9.
        using (c.At(0, 0, 3.9f))
            c.Cut(Glaze(Apricot), "M-3 -3.4L-1.4 -4.8C0 -7.2 2.2 -6.4 3 -5C2.2 -3.4 0 -2.6 -1.4 -5L-3 -6.6Z", 1.9f, 0.25f);
        c.Ball(Dark, new(1.7f, -5.4f, 4.9f), 0.4f);
        using (c.At(0.4f, -10, 0.6f, 16, 0, 12))        // one has second thoughts
        {
            c.Rod(Glaze(Sky), 1.7f, 0.8f, 0, new(0, 0, 0), new(0, -4, 0));
            c.Cut(Glaze(Sky), "M0 -3L-3 -7.4L0 -6.4L3 -7.4Z", 1, 0.35f, join: 0.5f);
        }
    });

    public static Sculpture Loaf { get; } = new(c =>
    {
        using (c.At(-3, -0.5f, -2, 52))
        {
            c.Cut(Crust, Slice, 17, 0.6f);
            // The crumb is scaled to 0.88, which also shortens it: 19.6 * 0.88 = 17.25, just over
            // the crust's 17, so it shows at both ends. The lift of 0.7 leaves crust under it, and
            // about 0.6 remains above.
            using (c.At(0, -0.7f, 0, scale: 0.88f))
                c.Cut(Crumb, Slice, 19.6f, 0.1f);
        }
        using (c.At(8, -0.6f, 8, 24, -24))
        {
            c.Cut(Crust, Slice, 1.8f, 0.5f);
            // The same sum for the single slice: 2.4 * 0.88 = 2.11 against 1.8. Its face is thus
            // at about z 1.06, where the heart is set.
            using (c.At(0, -0.7f, 0, scale: 0.88f))
                c.Cut(Crumb, Slice, 2.4f, 0.1f);
            c.Heart(Glaze(new(150, 62, 92)), new(0, -5.6f, 1.1f), 2.8f);
        }
    });

    public static Sculpture Baguette { get; } = new(c =>
    {
        using var leaning = c.At(0, -0.6f, 0, 0, 0, 32);
        // Two tapering rods meet at -14 with radius 3.3, which makes the loaf thickest there. The
        // second blends into the first, so the joint does not show.
        c.Rod(Crust, 2.4f, 3.3f, 0, new(0, -2, 0), new(0, -14, 0));
        c.Rod(Crust, 3.3f, 2.2f, 0.6f, new(0, -14, 0), new(0, -31, 0));
        // Each slash joins two surface points, from the left to 2 units higher on the right, and
        // the next begins 4 units up. Both ends come from Skin, so the crust has to exist first.
        for (var i = 0; i < 5; i++)
            c.Rod(Crumb, 0.6f, 0.9f, 0, c.Skin(new(0, -13.6f - i * 4, 0), new(-0.9f, 0.3f, 1)),
                c.Skin(new(0, -15.6f - i * 4, 0), new(0.9f, -0.3f, 1)));
        c.Turned(Glaze(Sky), "M0 0L4 0L4.2 -11L0 -11Z", 0.3f);
        c.Cut(Glaze(Sky), "M-4.2 -10L-4.2 -12.6L-2.4 -11.4L-0.8 -12.8L0.8 -11.4L2.4 -12.8L4.2 -11.6L4.2 -10Z", 7.4f, 0.2f);
        foreach (var y in new[] { -2, -8.6f })
            c.Hoop(White, y, 4.4f, 0.35f);
        c.Heart(White, new(0, -5.4f, 4.4f), 1.8f);
    });

    public static Sculpture Cheese { get; } = new(c =>
    {
        var cheese = new Material(new(244, 192, 74), Grain.None, 1, 0, 0.3f);
        (float X, float Y, float Z, float Size)[] holes = [(-4, -5.4f, 5.4f, 1.7f), (3.4f, -2.8f, 5.8f, 1.6f),
            (7, -6, 5.8f, 1.2f), (-8, -2.4f, 5.2f, 0.9f), (-1, -2, 5.6f, 0.8f),
            (7, -8.6f, -2.6f, 1.3f), (-4, -8.6f, 2.4f, 1.1f), (5.4f, -8.6f, 3.4f, 0.8f)];
        using (c.At(0, -4.4f, 0, 0, 90))
            c.Cut(cheese, "M-11 -5.4L9 -5.4L9 6Z", 8, 0.5f);
        // All holes are cut before any is lined, so no cut can take away a lining already placed.
        foreach (var (x, y, z, size) in holes)
            c.Ball(cheese, new(x, y, z), new Vector3(size, size, size), cut: true);
        // Lines each hole with a darker, flattened ball pushed inwards by 0.75 of its size: back
        // along z for a front hole, down along y for a top one. The first hole, size 1.7 at z 5.4,
        // gets its lining at z 4.125, and the hole of size 1.3 in the top gets it at y -7.625.
        foreach (var (x, y, z, size) in holes)
            c.Ball(cheese.Lit(-0.28f), new(x, y + (y < -8 ? size * 0.75f : 0), z - (y < -8 ? 0 : size * 0.75f)),
                new Vector3(size * 1.02f, y < -8 ? size * 0.4f : size * 1.02f, y < -8 ? size * 1.02f : size * 0.4f));
        var mouse = Glaze(new(150, 142, 150));
        // The mouse is not in a frame of its own; x 2.4 is its middle line and is repeated in each
        // part, so moving it means changing all of them.
        c.Ball(mouse, new(2.4f, -10, 0.4f), new Vector3(2.1f, 2.1f, 2));       // the tenant
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(mouse, new(2.4f + side * 2.1f, -12.2f, 0), new Vector3(1.5f, 1.5f, 0.5f));
            c.Ball(Glaze(Pink), new(2.4f + side * 2.1f, -12.2f, 0.35f), new Vector3(0.9f, 0.9f, 0.4f));
            c.Ball(Dark, new(2.4f + side * 0.85f, -10.6f, 2.1f), 0.35f);
        }
        c.Ball(Glaze(Pink), new(2.4f, -9.7f, 2.5f), 0.5f);
    });

    public static Sculpture Sandwich { get; } = new(c =>
    {
        // Adds one flat, three-cornered layer with its middle at height y. The frame's scale would
        // also change the thickness, so that is divided by size first: 0.9 / 1.04 scaled by 1.04
        // is 0.9 again. The nod of 90 turns the long edge to the front, at about z 3.6.
        void Layer(Material m, float y, float thick, float size, float round = 0.5f)
        {
            using (c.At(0, y, 0, 0, 90, 0, size))
                c.Cut(m, "M-9.4 -3.6L9.4 -3.6L0 7Z", thick / size, round);
        }
        Layer(Crumb, -1.3f, 2.2f, 1);
        Layer(Glaze(new(246, 196, 84)), -3, 0.9f, 1.04f, 0.2f);
        foreach (var x in new[] { -5.4f, 0, 5.4f })
            c.Ball(Glaze(new(214, 82, 62)), new(x, -4, 2.6f), new Vector3(2.5f, 0.7f, 2));
        // Lettuce runs along the front edge from x -8.8 to 8.8, with heights alternating between
        // -5 and -4.5 for a ruffle. The first piece passes 0 so that only the later ones blend.
        for (var i = 0; i < 12; i++)
            c.Ball(Green, new(-8.8f + i * 1.6f, -5 + i % 2 * 0.5f, 3.6f), new Vector3(1.3f, 0.5f, 1.5f), i == 0 ? 0 : 0.3f);
        Layer(Crumb, -6.4f, 2.2f, 1);
        Layer(Crust, -7.2f, 0.9f, 1.01f);
        c.Rod(Oak.Lit(0.2f), 0.25f, 0.25f, 0, new(0, -7, 0), new(0, -15, 0));
        c.Ball(Glaze(Moss).Lit(-0.1f), new(0, -9.4f, 0), new Vector3(1.5f, 1.7f, 1.5f));
        c.Cut(Glaze(Navy), "M0 -15L5 -13.6L0 -12.2Z", 0.4f, 0.1f);
    });

    public static Sculpture BiscuitJar { get; } = new(c =>
    {
        c.Turned(new(new(186, 212, 212), Grain.None, 1, 0, 0.9f), "M0 0L5.4 0C6.4 -1 6.4 -10 5.6 -11.4L4.4 -12.6L0 -12.6Z", 0.3f);
        // The biscuits' middles lie about 5.7 from the axis, and half their thickness is 0.9, so
        // they reach about 6.6 and stand out of the jar, whose wall is about 6.2 at its widest.
        foreach (var (x, y, z, size) in new[] { (-3.2f, -3f, 4.7f, 2.2f), (1.6f, -2.8f, 5.4f, 2.2f), (-1, -6.6f, 5.6f, 2.2f),
            (3.6f, -6.2f, 4.3f, 2.1f), (-4.6f, -7, 3.4f, 1.9f), (5.4f, -3, 2.6f, 1.8f) })
            using (c.Along(new(x, y, z), Vector3.UnitY, new(x, 0, z)))
            {
                c.Ball(Crust, default, new Vector3(size, size, 0.9f));
                foreach (var (dx, dy) in new[] { (-0.8f, -0.6f), (0.7f, -0.9f), (0.2f, 0.7f) })
                    c.Ball(Glaze(Cocoa), new(dx, dy, 0.8f), 0.36f);
            }
        c.Turned(Cork, "M0 -12.4L4.6 -12.4L5 -15L0 -15Z", 0.3f);
        c.Ball(Glaze(Teal), new(0, -16.2f, 0), 1.4f);
        c.Hoop(Cloth(Teal), -12.6f, 4.9f, 0.4f);
        c.Bow(Cloth(Teal), new(1.4f, -12.2f, 5.2f), 2.2f);
    });

    public static Sculpture Egg { get; } = new(c =>
    {
        var shell = Glaze(new(160, 204, 204));
        c.Turned(shell, "M0 0C4.4 0 5.8 -2.6 5.4 -5.4L0 -5.4Z", 0.2f);
        c.Turned(Glaze(new(250, 206, 92)), "M0 -5L4.6 -5C4.8 -7 4.2 -9 3 -10L0 -10Z", 0.2f);
        // Eleven teeth stand on the broken edge, and 32.7 degrees is a full turn divided by
        // eleven, so each one faces outwards from its own place.
        foreach (var (i, at) in Circle(11, 5.1f, -5.2f).Index())
            using (c.At(at.X, at.Y, at.Z, i * 32.7f, 4))
                c.Cut(shell, "M-1.5 0.4L1.5 0.4L0 -1Z", 0.5f, 0.15f);
        // The cap and its teeth share this frame, so they tilt as one piece on the chick's head.
        using (c.At(0.4f, -9.6f, -0.6f, 0, -12, 10))
        {
            c.Turned(shell, "M0 0L4.2 0C3.8 -3 2 -4.8 0 -5.2Z", 0.2f);
            foreach (var (i, at) in Circle(9, 4, 0).Index())
                using (c.At(at.X, at.Y, at.Z, i * 40 + 20))
                    c.Cut(shell, "M-1.4 -0.4L1.4 -0.4L0 0.9Z", 0.5f, 0.15f);
        }
        foreach (var side in new[] { -1, 1 })              // is it spring?
        {
            c.Ball(Dark, new(side * 1.7f, -7.9f, 4), new Vector3(0.75f, 0.9f, 0.5f));
            c.Ball(White, new(side * 1.7f + 0.25f, -8.2f, 4.45f), 0.24f);
        }
        c.Rod(Glaze(new(232, 120, 52)), 0.95f, 0.15f, 0, new(0, -7, 4.2f), new(0, -6.7f, 6.2f));
        // Even specks start inside the lower shell at -2.6, odd ones inside the cap at -11.6, and
        // Skin carries them out to the surface. Both shells have to be in place by then.
        for (var i = 0; i < 16; i++)
            c.Ball(Glaze(new(116, 92, 74)), c.Skin(new(0, i % 2 == 0 ? -2.6f : -11.6f, 0),
                new(MathF.Sin(i * 2.4f), i % 2 * -0.4f + i % 3 * 0.2f, MathF.Cos(i * 2.4f))), 0.2f + i % 3 * 0.1f);
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // Adding (cos, -sin) to a point at (sin, cos) moves it at right angles to the radius,
            // so each straw lies along the nest's rim. It starts 5 from the axis and, being 3.4
            // long, ends about 6 from it.
            c.Rod(Glaze(Straw), 0.5f, 0.35f, 0, new(sin * 5, -0.5f - i % 3 * 0.7f, cos * 5),
                new(sin * 5 + cos * 3.4f, -0.9f - i % 4 * 0.5f, cos * 5 - sin * 3.4f));
        }
    });

    public static Sculpture Spoon { get; } = new(c =>
    {
        using var leaning = c.At(0, -0.4f, 0, 0, 0, 24);
        var silver = Steel.Lit(0.18f);
        c.Ball(silver, new(0, -18.6f, 0), new Vector3(4.2f, 5.4f, 1.4f));
        c.Bend(silver, 0.9f, 1.1f, 1.2f, new(0, -13.4f, 0), new(0, -10, -0.4f), new(0, -4, 0), new(0, -1.6f, 0.2f));
        c.Ball(silver, new(0, -2.4f, 0.2f), new Vector3(1.9f, 2.4f, 0.9f), join: 0.8f);
        // Hollows the bowl from the front: the cut covers z 0.5 to 2.9 and leaves the silver
        // behind it. The honey is added after this, or it would be carved away as well.
        c.Ball(silver, new(0, -19, 1.7f), new Vector3(3.5f, 4.6f, 1.2f), join: 0.2f, cut: true);
        c.Ball(Glass(new(236, 160, 48)), new(0, -18, 1), new Vector3(3.2f, 3.9f, 0.9f));
        c.Rod(Glass(new(236, 160, 48)), 0.5f, 0.95f, 0, new(1.8f, -15.4f, 1.3f), new(2.8f, -13, 1.4f), new(3.6f, -9.4f, 1.2f));
        c.Heart(Brass, new(0, -2.6f, 1.3f), 1.1f);
    });

    public static Sculpture Cutlery { get; } = new(c =>
    {
        // Fork and knife start 3.6 to either side and lean 17 degrees inwards, so they cross close
        // to the bow at -10.8. The knife lies 1.4 further forward, which keeps the two from
        // running into each other.
        using (c.At(3.6f, -0.6f, 0, 0, 0, -17))
        {
            c.Bend(Steel, 0.9f, 0.5f, 0, new(0, -1, 0), new(0, -8, 0), new(0, -15, 0));
            c.Cut(Steel, "M-0.4 -13.4L0.4 -13.4C0.8 -14.8 2.1 -15 2.1 -17.4L-2.1 -17.4C-2.1 -15 -0.8 -14.8 -0.4 -13.4Z", 0.8f, 0.2f, join: 0.3f);
            // Four prongs at -1.74, -0.58, 0.58 and 1.74, evenly spaced about the middle.
            for (var i = 0; i < 4; i++)
                c.Rod(Steel, 0.36f, 0.26f, 0, new(i * 1.16f - 1.74f, -17, 0), new(i * 1.16f - 1.74f, -23.8f, 0));
        }
        using (c.At(-3.6f, -0.6f, 1.4f, 0, 0, 17))
        {
            c.Rod(Steel, 0.95f, 0.7f, 0, new(0, -1, 0), new(0, -10.6f, 0));
            c.Cut(Steel, "M-1 -10.4L1 -10.4L1.4 -13L1.6 -20C1.4 -22.4 0 -23.4 -1 -23.4Z", 0.7f, 0.2f);
        }
        c.Bow(Cloth(Mustard), new(0, -10.8f, 2.6f), 4.2f);
    });

    public static Sculpture Mug { get; } = new(c =>
    {
        var glaze = Glaze(Navy);
        c.Turned(glaze, "M0 0L4.2 0C5 -1 5 -8 4.8 -9.6L0 -9.6Z", 0.4f);
        // Both ends of the handle start at the mug's wall, and the blend of 0.7 melts them into
        // it.
        c.Bend(glaze, 0.9f, 0.9f, 0.7f, new(4.6f, -8, 0), new(8.6f, -8.4f, 0), new(8.8f, -3, 0), new(4.8f, -2.4f, 0));
        c.Hoop(White, -9.7f, 4.9f, 0.45f);
        foreach (var (i, at) in Circle(9, 5.1f, -5).Index())
            c.Ball(White, at + new Vector3(0, i % 2 * 1.6f - 0.8f, 0), new Vector3(0.8f, 0.8f, 0.8f));
        c.Ball(Glaze(Cocoa), new(0, -9.7f, 0), new Vector3(4.6f, 0.7f, 4.6f));
        // The cream is a stack of shrinking rings with radii 2.6, 1.7 and 0.8, each 1.2 above the
        // last. They are thick enough to overlap, and the ball at -13.6 closes the tip.
        for (var i = 0; i < 3; i++)
            c.Hoop(Glaze(Cream), -10.4f - i * 1.2f, 2.6f - i * 0.9f, 1.1f - i * 0.15f);
        c.Ball(Glaze(Cream), new(0, -13.6f, 0), new Vector3(0.8f, 1.3f, 0.8f));
        foreach (var (x, z, tint) in new[] { (-3.4f, 2f, Pink), (2.8f, 3, Mint), (3.6f, -1.6f, Pink) })
            using (c.At(x, -10.6f, z, 20, 10, 12))
                c.Turned(Glaze(tint), "M0 -0.7L0.9 -0.7L0.9 0.7L0 0.7Z", 0.35f);
        c.Rod(Walnut.Lit(0.1f), 0.7f, 0.7f, 0, new(-2, -10, -2), new(-5, -17, -2.4f));
    });

    public static Sculpture Pot { get; } = new(c =>
    {
        var enamel = Glaze(new(96, 148, 150));
        c.Turned(enamel, "M0 0L8 0C9.4 -1 9.6 -9 9.4 -10.4L0 -10.4Z", 0.4f);
        c.Hoop(Dark, -10.6f, 9.5f, 0.45f);
        c.Ball(Glaze(new(222, 150, 66)), new(0, -10.6f, 0), new Vector3(9, 0.6f, 9));
        foreach (var side in new[] { -1, 1 })
            c.Bend(enamel, 0.8f, 0.8f, 0.5f, new(side * 9.2f, -8.4f, -2.2f), new(side * 12.8f, -8.8f, -1.6f),
                new(side * 12.8f, -8.8f, 1.6f), new(side * 9.2f, -8.4f, 2.2f));
        // The dumplings reach -12.9, just under the lid's frame at -13, so their height and the
        // lid's have to change together.
        foreach (var (x, z) in new[] { (-4.4f, 4f), (0, 5.4f), (4.6f, 4) })
            c.Ball(Glaze(Straw), new(x, -11, z), new Vector3(2.4f, 1.9f, 2.2f));        // dumplings lift the lid
        // Lid, rim and knob tilt together in this frame: nodded back by 14 degrees and rolled by
        // 5, so the pot stands open at the front.
        using (c.At(0, -13, -1, 0, -14, 5))
        {
            c.Turned(enamel, "M0 0L9.2 0C8.6 -2.6 4 -4.2 0 -4.4Z", 0.35f);
            c.Hoop(Dark, 0.1f, 9.4f, 0.4f);
            c.Ball(Oak, new(0, -5.8f, 0), new Vector3(1.9f, 1.4f, 1.9f));
        }
        c.Blossom(Glaze(Cream), Glaze(Mustard), new(0, -5, 9.8f), 3);
    });

    public static Sculpture Chocolate { get; } = new(c =>
    {
        using var leaning = c.At(0, -0.6f, 0, 0, -14, 6);
        var dark = new Material(Cocoa, Grain.None, 1, 0, 0.35f);
        c.Block(dark, new(0, -9, 0), new(11, 17, 1.2f), 0.3f);
        // Bites are cut from the slab before its squares are laid on. The foil and sleeve come
        // later still and stay whole.
        c.Ball(dark, new(5.6f, -17.6f, 0), 3.2f, cut: true);
        c.Ball(dark, new(2.4f, -18.8f, 0), 2, cut: true);
        c.Tiles(3, 4, new(0, -9.4f, 0.9f), new(3.5f, 3.8f, 1.2f), (_, _) => dark.Lit(0.06f), 0.5f, 0.4f);
        // Repeats the large bite at the squares' depth, because they were added after the first
        // cut and would otherwise bridge it.
        c.Ball(dark, new(5.6f, -17.6f, 0.9f), 3.2f, cut: true);
        // Foil and sleeve are nested boxes, each a little wider and deeper than the one inside.
        // Their fronts are at z 1.5 and 1.7, and the flower sits just before the sleeve at 1.8.
        c.Block(Steel.Lit(0.25f), new(0, -5, 0.2f), new(12, 10, 2.6f), 0.4f);
        c.Cut(Steel.Lit(0.25f), "M-6 -8L-6 -11.4L-4 -10L-2 -11.6L0 -10L2 -11.4L4 -10L6 -11.2L6 -8Z", 2.8f, 0.15f);
        c.Block(Glaze(Lilac), new(0, -4, 0.2f), new(12.4f, 7, 3), 0.4f);
        c.Blossom(Glaze(Cream), Glaze(Mustard), new(0, -4, 1.8f), 2.6f);
    });

    public static Sculpture Pretzel { get; } = new(c =>
    {
        using var up = c.At(0, -8, 0);
        // One strand runs through all the points, from one end round the loop to the other. Where
        // it crosses itself the first pass lies at z 1.8 and the second at 0.2, so one visibly
        // goes over the other; both ends rest forward at 1.4.
        c.Bend(new(new(176, 96, 44), Grain.None, 1, 0, 0.5f), 1.5f, 1.5f, 0, new(-4.4f, 6, 1.4f), new(-1, 1.4f, 1.8f),
            new(3, -2, 1), new(7.6f, -5.4f, 0), new(9.6f, -1, 0), new(6, 4.8f, 0),
            new(0, 6.4f, 0), new(-6, 4.8f, 0), new(-9.6f, -1, 0), new(-7.6f, -5.4f, 0), new(-3, -2, -0.4f), new(1, 1.4f, 0.2f),
            new(4.4f, 6, 1.4f));
        // The order of the list matters: the first eleven grains lie at z 1.5, the strand's own
        // radius, and those after index 10 at 2.6, because they sit on the raised stretches. A new
        // grain goes before or after that point to suit.
        foreach (var (i, (x, y)) in new[] { (8f, -5f), (9.6f, -2), (9, 1.2f), (7, 3.8f), (2, 6.3f), (-2, 6.3f), (-7, 3.8f),
            (-9, 1.2f), (-9.6f, -2), (-8, -5), (-5, -3.6f), (5, -3.6f), (2, -1.2f),
            (-0.6f, 1.2f), (-2.6f, 3.6f), (3, 4.2f) }.Index())
            using (c.At(x, y, i > 10 ? 2.6f : 1.5f, 0, 0, i * 37))
                c.Block(White, default, new(1, 0.8f, 0.8f), 0.2f);
    });

    public static Sculpture Pizza { get; } = new(c =>
    {
        using var leaning = c.At(0, -1, 0, 0, -20, 0);
        c.Cut(Crust, "M-8 -15.6L8 -15.6L0 0Z", 1.4f, 0.5f);
        // The cheese is 2.2 thick round the same middle as the 1.4 of the crust, so it stands 0.4
        // proud, and its smaller outline leaves a border of crust.
        c.Cut(Glaze(new(246, 200, 96)), "M-6.8 -15L6.8 -15L0 -1.4Z", 2.2f, 0.5f);
        c.Bend(Crust.Lit(0.05f), 1.7f, 1.7f, 0, new(-8.6f, -15, 0), new(-4, -17.2f, 0.2f), new(4, -17.2f, 0.2f),
            new(8.6f, -15, 0));
        foreach (var (x, y) in new[] { (-3f, -12f), (3, -11), (0, -6.4f) })
            c.Ball(Glaze(new(206, 84, 62)), new(x, y, 1), new Vector3(1.7f, 1.7f, 0.7f));
        foreach (var (x, y, roll) in new[] { (0.4f, -9.4f, 50f), (-5, -14, -30), (4.4f, -13.6f, 100) })
            c.Leaf(Green, new(x, y, 1.4f), 2.6f, roll: roll);
        c.Rod(Glaze(new(246, 200, 96)), 0.7f, 0.9f, 0, new(-2, -4.4f, 0.8f), new(-2.3f, -2, 1), new(-2.2f, -0.6f, 1));
    });

    public static Sculpture Goblet { get; } = new(c =>
    {
        c.Turned(Glass(new(186, 212, 216)), "M0 0L4.4 0L4 -0.5L0.7 -1.2L0.6 -8L0 -8Z", 0.2f);
        c.Turned(Glass(new(128, 42, 80)), "M0 -8C3.4 -8.4 4.8 -11 4.8 -13.6L0 -13.6Z", 0.2f);
        // The empty part of the glass is only a thin wall, since its profile stays away from the
        // axis. It starts at -13.4, 0.2 below the top of the wine, so no gap shows between them.
        c.Turned(Glass(new(186, 212, 216)), "M4.6 -13.4L4.9 -13.4L4.3 -18L4 -18Z", 0.2f);
        c.Ball(Glass(new(150, 56, 96)), new(0, -13.7f, 0), new Vector3(4.6f, 0.3f, 4.6f));
        // The lemon slice is a ring with a flat ball filling it; both take the middle of this
        // frame, which hangs it on the rim.
        using (c.At(3.9f, -18.4f, 1.4f, 24, 0, 20))
        {
            c.Ring(Glaze(Mustard), default, 1.7f, 0.45f);
            c.Ball(Glaze(Straw), default, new Vector3(1.6f, 1.6f, 0.35f));
        }
    });

    public static Sculpture Lemonade { get; } = new(c =>
    {
        c.Turned(Glass(new(246, 206, 112)), "M0 0L3.4 0L4.4 -11L0 -11Z", 0.3f);
        c.Turned(Glass(new(196, 220, 222)), "M4 -10.8L4.5 -10.8L4.8 -13.4L4.3 -13.4Z", 0.2f);
        foreach (var (x, z, turn) in new[] { (-1.6f, 1.6f, 20f), (1.8f, 0.6f, -30) })
            using (c.At(x, -11.4f, z, turn, 14, 12))
                c.Block(Glass(new(222, 238, 240)), default, new(2.4f, 2.2f, 2.4f), 0.4f);
        // The straw is nine short rods in alternating colours. Each moves on by 0.45 and 1.1 but
        // covers only 0.4 and 1, and the rods' thickness hides the small gap. The last ends at
        // (3.4, -19.8), where the bent top piece takes over.
        for (var i = 0; i < 9; i++)
            c.Rod(i % 2 == 0 ? White : Glaze(Teal), 0.55f, 0.55f, 0, new(-0.6f + i * 0.45f, -10 - i * 1.1f, -1),
                new(-0.2f + i * 0.45f, -11 - i * 1.1f, -1));
        c.Rod(Glaze(Teal), 0.55f, 0.55f, 0, new(3.4f, -20, -1), new(7, -21.4f, -1));
        using (c.At(-4.6f, -13.4f, 1.4f, -20, 0, -10))
        {
            c.Ring(Glaze(Mustard), default, 2.3f, 0.5f);
            c.Ball(Glaze(Straw), default, new Vector3(2.2f, 2.2f, 0.4f));
            // Each line crosses the whole slice, so three of them, 60 degrees apart, mark six
            // segments.
            for (var i = 0; i < 3; i++)
                using (c.At(0, 0, 0.3f, 0, 0, i * 60))
                    c.Rod(White, 0.16f, 0.16f, 0, new(0, -1.9f, 0), new(0, 1.9f, 0));
        }
    });
}
