/*
 * Models trinkets as static Sculpture properties, each built by a lambda that puts balls, rods,
 * bends, lathe-turned outlines and flat cut-outs on a builder c. Height runs towards negative y,
 * so things stand near y 0 and their tops lie far below zero. c.At and c.Lying open a local frame
 * that lasts until its using ends, and frames nest. Order matters inside a lambda: join blends a
 * shape into what is already there, and c.Skin finds a point on the surface built so far, so
 * bodies come before their details. The sculptures do not refer to one another.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Kit;

/// <summary>Things to search for from fair, flea market and glass cabinet.</summary>
public static partial class Finds
{
    /// <summary>
    /// Stands ahead of the sculptures because static initialisers run in textual order within one
    /// part of a class; a lambda that ran during construction would otherwise read a default
    /// material. C# leaves the order between the parts of a partial class undefined, so take care
    /// before using this field from another part.
    /// </summary>
    private static readonly Material China = Glaze(new(234, 226, 212));

    public static Sculpture Swan { get; } = new(c =>
    {
        c.Ball(China, new(-1, -5, 0), new Vector3(8.6f, 4.8f, 5));
        c.Rod(China, 2.6f, 0.5f, 2, new(-7, -6, 0), new(-12, -10, 0));
        c.Bend(China, 2.5f, 1.6f, 1.4f, new(5, -6, 0), new(9, -9, 0), new(8, -14, 0), new(4.6f, -18, 0), new(6.4f, -22, 0),
            new(9.4f, -21.6f, 0));
        c.Ball(China, new(9.4f, -21.4f, 0), new Vector3(2.4f, 2, 1.9f), join: 0.6f);
        c.Rod(Glaze(Apricot), 1.3f, 0.5f, 0, new(11, -20.8f, 0), new(14.6f, -19.6f, 0));
        c.Ball(Dark, new(11.2f, -21.8f, 0), new Vector3(1, 0.8f, 1.3f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Dark, new(9.8f, -22, side * 1.7f), 0.4f);
            // Four overlapping feathers a side, each further back, higher, closer to the body and
            // rolled 9 degrees more than the last. For i = 3 that is x -1.8, y -7.5, z 3.8 from
            // the middle, roll -81 and a half-length of 4.4. Multiplying both z and the nod by
            // side mirrors the wing, and the 0.08 change of shade on odd feathers keeps their
            // edges apart.
            for (var i = 0; i < 4; i++)
                using (c.At(2.4f - i * 1.4f, -6.6f - i * 0.3f, side * (4.4f - i * 0.2f), 0, side * 14, -54 - i * 9))
                    c.Ball(China.Lit(i % 2 * -0.08f), new(0, -5, 0), new Vector3(1.9f, 5.6f - i * 0.4f, 0.9f));
        }
        foreach (var (x, z) in new[] { (-5f, 6f), (3, 6.6f), (9, 4) })
            c.Ball(Glass(new(134, 190, 206)), new(x, -0.3f, z), new Vector3(5, 0.5f, 1.6f));
    });

    public static Sculpture RubberDuck { get; } = new(c =>
    {
        var duck = Glaze(new(250, 206, 68));
        c.Ball(duck, new(-1, -5, 0), new Vector3(7.6f, 5, 5.8f));
        c.Rod(duck, 2.6f, 0.7f, 2, new(-6, -6, 0), new(-9.6f, -10.4f, 0));
        c.Ball(duck, new(3, -12.6f, 0), 4.6f, join: 1.4f);
        c.Ball(Glaze(new(236, 128, 56)), new(7.6f, -12, 0), new Vector3(2.4f, 0.9f, 2));
        c.Ball(Glaze(new(236, 128, 56)), new(7.2f, -11, 0), new Vector3(1.8f, 0.7f, 1.7f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Dark, new(5.6f, -14, side * 3.3f), new Vector3(0.7f, 0.9f, 0.7f));
            using (c.At(-2.4f, -6, side * 5, 0, side * 16, -20))
                c.Ball(duck.Lit(-0.1f), default, new Vector3(4, 2.4f, 1.3f));
        }
        // The cap is modelled upright about its own origin, since Turned and Hoop work around the
        // local y axis, and the frame then tilts the whole of it. The head's top is at -12.6 - 4.6
        // = -17.2, so a base at -16.4 sinks 0.8 into it and leaves no gap.
        using (c.At(2.4f, -16.4f, 0, 0, 0, -10))                 // captain
        {
            c.Turned(China, "M0 0L3.2 0L4.2 -2.6L0 -2.8Z", 0.4f);
            c.Hoop(Glaze(Navy), -0.2f, 3.3f, 0.6f);
            c.Ball(Brass, new(2.6f, -1.4f, 2.4f), 0.8f);
        }
    });

    public static Sculpture Peacock { get; } = new(c =>
    {
        var body = Glaze(new(52, 116, 158));
        // Fifteen feathers in steps of 13 degrees run from -91 to -91 + 14 * 13 = 91, with i = 7
        // upright. Another count needs a step of 182 / (count - 1) to keep the half circle. Odd
        // feathers stand 0.7 further back at 0.92 of the size, so neighbours overlap instead of
        // sharing a plane.
        for (var i = 0; i < 15; i++)
            using (c.At(0, -6, -1 - i % 2 * 0.7f, 0, 0, -91 + i * 13, i % 2 == 0 ? 1 : 0.92f))
            {
                c.Cut(Glaze(i % 2 == 0 ? new(70, 138, 106) : new(92, 158, 112)),
                    "M-0.5 0L0.5 0L2.4 -14C2.6 -18.6 -2.6 -18.6 -2.4 -14Z", 0.8f, 0.25f);
                c.Ball(Glaze(Mustard), new(0, -14.6f, 0.5f), new Vector3(1.6f, 1.9f, 0.4f));
                c.Ball(body, new(0, -14.2f, 0.8f), new Vector3(0.95f, 1.1f, 0.4f));
            }
        c.Ball(body, new(0, -6.4f, 2), new Vector3(3.8f, 4.8f, 3.4f));
        c.Rod(body, 2.6f, 1.5f, 1.4f, new(0, -8, 2.6f), new(0, -15, 3));
        c.Ball(body, new(0, -15.8f, 3.2f), 2.1f, join: 0.5f);
        c.Rod(Glaze(Apricot), 0.6f, 0.15f, 0, new(0, -15.4f, 5), new(0, -15, 6.8f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(China, new(side * 1, -16.2f, 4.7f), 0.65f);
            c.Ball(Dark, new(side * 1, -16.2f, 5.2f), 0.36f);
            c.Rod(Glaze(Apricot), 0.4f, 0.5f, 0, new(side * 1.3f, -3, 2.4f), new(side * 1.5f, -0.5f, 3));
            c.Ball(Glaze(Apricot), new(side * 1.5f, -0.4f, 3.8f), new Vector3(1, 0.4f, 1.3f));
        }
        foreach (var x in new[] { -1.4f, 0, 1.4f })
        {
            c.Rod(body, 0.2f, 0.2f, 0, new(x * 0.3f, -17.4f, 3), new(x, -20, 3));
            c.Ball(Glaze(Mustard), new(x, -20.2f, 3), 0.6f);
        }
    });

    public static Sculpture FountainPen { get; } = new(c =>
    {
        // A using declaration lasts to the end of the lambda, so the whole pen leans as one. It is
        // drawn upright with its nib near the origin, which is the point the roll turns about; the
        // nib therefore stays near the ground at whatever angle is chosen.
        using var leaning = c.At(0, -0.4f, 0, 0, 0, 38);
        c.Cut(Brass, "M0 0.4L1.9 -4.6L1.3 -7L-1.3 -7L-1.9 -4.6Z", 0.9f, 0.2f);
        c.Rod(Dark, 0.2f, 0.2f, 0, new(0, -0.6f, 0.6f), new(0, -4, 0.7f));
        c.Ball(Dark, new(0, -4.2f, 0.6f), 0.5f);
        c.Turned(Dark, "M0 -6.4L1.6 -6.4L2.2 -10.4L0 -10.4Z", 0.25f);
        c.Turned(Glaze(Plum), "M0 -10.4L2.5 -10.4C3 -16 2.6 -22 1.6 -26L0 -26.4Z", 0.3f);
        // These radii are typed in to sit just outside the barrel, which starts 2.5 wide at y
        // -10.4 against a hoop of 2.6. They do not follow the outline above, so a change to the
        // barrel needs new radii here.
        foreach (var (y, radius) in new[] { (-10.4f, 2.6f), (-17.4f, 2.95f) })
            c.Hoop(Brass, y, radius, 0.45f);
        c.Rod(Brass, 0.5f, 0.4f, 0, new(0.4f, -25, 2.4f), new(0.4f, -18.6f, 3.6f));
        c.Ball(Brass, new(0.4f, -18.4f, 3.7f), 0.75f);
    });

    public static Sculpture Chair { get; } = new(c =>
    {
        var wood = Oak.Lit(0.08f);
        foreach (var x in new[] { -6, 6 })
        {
            c.Rod(wood, 0.9f, 1.2f, 0, new(x * 1.12f, -0.9f, 6), new(x, -13, 5));
            // Rear leg and back post are one bend: from the floor at z -6, past the seat at y -13,
            // up to y -31 at z -7.4. The x factors splay the feet and draw in the top, so x = 6
            // stands at 6.72 on the floor and ends at 5.64.
            c.Bend(wood, 0.9f, 1.1f, 0, new(x * 1.12f, -0.9f, -6), new(x, -13, -5), new(x, -22, -5.6f),
                new(x * 0.94f, -31, -7.4f));
            c.Ball(Glaze(Teal), new(x * 0.94f, -31.6f, -7.5f), 1.4f);
            c.Rod(wood, 0.7f, 0.7f, 0, new(x * 1.06f, -6, 5.4f), new(x * 1.06f, -6, -5.4f));
        }
        c.Rod(wood, 0.7f, 0.7f, 0, new(-6.2f, -7.6f, 5.4f), new(6.2f, -7.6f, 5.4f));
        c.Block(wood, new(0, -14, 0), new(15, 1.8f, 13), 0.7f);
        c.Block(Glaze(Mustard), new(0, -16, 0.4f), new(13, 2.8f, 11), 1.3f);
        c.Ball(Glaze(Teal), new(0, -17.3f, 0.4f), new Vector3(0.9f, 0.4f, 0.9f));
        // The z of each slat follows the backward slope of the posts, from -5.6 low down to -7
        // near the top. Its middle point lies 1.2 further back and 0.8 higher than its ends, which
        // curves the slat. Moving the posts means moving these pairs too.
        foreach (var (y, z) in new[] { (-20.6f, -5.6f), (-25, -6.2f), (-29.4f, -7) })
            c.Bend(wood.Lit(0.08f), 1.1f, 1.1f, 0, new(-6, y, z), new(0, y - 0.8f, z - 1.2f), new(6, y, z));
    });

    public static Sculpture TreasureChest { get; } = new(c =>
    {
        c.Block(Oak, new(0, -5.4f, 0), new(20, 10, 12), 0.6f);
        foreach (var x in new[] { -8.4f, 0, 8.4f })
            c.Block(Brass, new(x, -5.4f, 0), new(2, 10.4f, 12.6f), 0.3f);
        // The frame's origin is the hinge: the box top is at -5.4 - 5 = -10.4 and its back edge at
        // z -6, so the nod of -58 swings the lid open without parting it from the box. The inner
        // turn of 90 lays the outline's x along the chest's depth, hence its 12 units, and the
        // thickness of 20 along its width.
        using (c.At(0, -10.4f, -6, 0, -58))
        {
            using (c.At(0, 0, 0, 90))
                c.Cut(Oak, "M0 0L-12 0C-12 -6.6 0 -6.6 0 0Z", 20, 0.4f);
            foreach (var x in new[] { -8.4f, 0, 8.4f })
                using (c.At(x, 0, 0, 90))
                    c.Cut(Brass, "M0.3 0L-12.3 0C-12.3 -7 0.3 -7 0.3 0Z", 2, 0.3f);
        }
        c.Ball(Brass, new(0, -10, 0), new Vector3(9, 3, 5.4f));
        // A heap of coins. Each is 2.4 radians, about 137.5 degrees, round from the last, which
        // scatters them without visible spokes, and the square root spaces them evenly over the
        // area. off runs from 0 to sqrt(25) * 0.2 = 1, so x stays within 8.4 and z within 5,
        // inside the box, while y sinks from -13.2 in the middle to -11.2 at the rim. More coins
        // would push off past 1.
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var off = MathF.Sqrt(i) * 0.2f;
            using (c.At(sin * off * 8.4f, -13.2f + off * off * 2, cos * off * 5, i * 50, 60 + i % 4 * 20, i * 30))
                c.Turned(Brass.Lit(i % 3 * 0.08f), "M0 -0.2L1.4 -0.2L1.4 0.2L0 0.2Z", 0.15f);
        }
        c.Ball(Glass(new(90, 186, 180)), new(-4, -13, 3.4f), new Vector3(1.7f, 1.5f, 1.5f));
        c.Ball(Glass(Pink), new(4.6f, -12.6f, 3.8f), 1.3f);
        // The ring of beads is flattened into a swag on the front: z is fixed at 6.4 and the
        // ring's own z becomes sag instead. A bead with z 0 hangs at -11.4, one with z 3.4 at
        // -9.7, which is lower.
        foreach (var (i, at) in Circle(9, 3.4f, 0).Index())
            c.Ball(China, new(2 + at.X, -11.4f + MathF.Abs(at.Z) * 0.5f + i % 2 * 0.2f, 6.4f), 0.8f);
        c.Block(Brass, new(0, -7, 6.6f), new(3.6f, 4, 1), 0.5f);
        c.Ball(Dark, new(0, -7, 7.1f), 0.6f);
    });

    public static Sculpture Lighthouse { get; } = new(c =>
    {
        c.Ball(new(new(128, 124, 132), Grain.Stone, 1, 0.6f), new(0, -0.6f, 0), new Vector3(10, 2.6f, 7));
        c.Turned(China, "M0 -2L5.6 -2L3.8 -22L0 -22Z", 0.3f);
        // The bands follow the taper of the tower, which narrows from 5.6 at y -2 to 3.8 at y -22,
        // or 0.09 a unit. At y -12 that gives 5.6 - 0.9 = 4.7, the width listed; the extra 0.1
        // makes the band stand proud, and the 0.28 lost over its 3.2 of height matches the slope.
        // Invariant formatting is needed because a culture with decimal commas would write 4,8 and
        // spoil the path.
        foreach (var (y, wide) in new[] { (-5.6f, 5.3f), (-12, 4.7f), (-18.4f, 4.15f) })
            c.Turned(Glaze(Teal),
                FormattableString.Invariant($"M0 {y}L{wide + 0.1f} {y}L{wide - 0.18f} {y - 3.2f}L0 {y - 3.2f}Z"), 0.35f);
        c.Turned(Dark, "M0 -22L5.4 -22L5.4 -22.8L0 -22.8Z", 0.25f);
        foreach (var at in Circle(10, 5.2f, -24.6f))
            c.Rod(Dark, 0.2f, 0.2f, 0, at + new Vector3(0, 2, 0), at);
        c.Hoop(Dark, -24.8f, 5.2f, 0.28f);
        c.Turned(Glass(new(254, 226, 130)), "M0 -22.8L2.8 -22.8L2.8 -27L0 -27Z", 0.3f);
        c.Turned(Glaze(Apricot), "M0 -27L3.9 -27C3 -29 1.4 -30 0 -30.6Z", 0.35f);
        c.Ball(Brass, new(0, -31.4f, 0), 0.8f);
        // A thickness of 12 reaches z 6, past the tower's radius of 5.6 at the foot of the door,
        // so the door shows without being placed on the curve. It shows at the back as well.
        c.Cut(Glaze(Navy), "M-1.4 -2L1.4 -2L1.4 -5C1.4 -7 -1.4 -7 -1.4 -5Z", 12, 0.2f);
        // The heights fall midway between bands: -10.4 lies between the end of one at -8.8 and the
        // start of the next at -12. Skin measures the tower as built so far, so these windows have
        // to follow it.
        foreach (var y in new[] { -10.4f, -16.8f })
            c.Ball(Glaze(Navy), c.Skin(new(0, y, 0), Vector3.UnitZ), new Vector3(0.9f, 1.2f, 0.4f));
    });

    public static Sculpture Balloon { get; } = new(c =>
    {
        var rubber = new Material(new(238, 150, 74), Grain.None, 1, 0, 0.9f);
        c.Turned(rubber, "M0 -14L0.6 -14.4C7 -18 8.4 -23 7.4 -27C6 -31.4 2.6 -32.4 0 -32.4Z", 0.3f);
        c.Turned(rubber.Lit(-0.12f), "M0 -14.4L0.8 -14.4L1.9 -12.6L0 -12.8Z", 0.25f);
        // The string ends inside the block below, which spans y 0 to -3.2, so its loose end at y
        // -1 is hidden.
        c.Bend(Glaze(Cream), 0.3f, 0.3f, 0, new(0, -13, 0), new(1.6f, -10, 0.6f), new(-1.2f, -6.4f, 0), new(0.6f, -2.4f, 0),
            new(0, -1, 0));
        c.Block(Glaze(Teal), new(0, -1.6f, 0), new(5, 3.2f, 5), 0.4f);                // it must stay here
        c.Ring(Brass, new(0, -3.8f, 0), 0.9f, 0.3f);
        c.Bow(Glaze(Cream), new(0, -12.6f, 1.2f), 2.4f);
    });

    public static Sculpture Bone { get; } = new(c =>
    {
        using var leaning = c.At(0, -5, 0, 0, 0, -24);
        var bone = Glaze(new(240, 228, 200));
        c.Rod(bone, 1.9f, 1.9f, 0, new(-7, 0, 0), new(7, 0, 0));
        // Four knobs, two an end. A pair's centres are 3.8 apart with radii of 2.6, so they
        // overlap, and join melts them into each other and the shaft.
        foreach (var side in new[] { -1, 1 })
            foreach (var y in new[] { -1.9f, 1.9f })
                c.Ball(bone, new(side * 8.6f, y, 0), 2.6f, join: 0.9f);
        c.Bow(Glaze(Teal), new(0, 0, 2), 4.6f);                              // many happy returns, dog
    });

    public static Sculpture Megaphone { get; } = new(c =>
    {
        // A block rather than a using declaration, because the grip added after it must stay out
        // of the tilt. MegaphoneHorn and MegaphoneNeck repeat these numbers as separate pieces, so
        // a change of shape or colour here has to be made there too.
        using (c.At(2, -9, 0, -20, 0, 74))
        {
            // The outline runs up the outside to the rim at 8, steps in to 6.6 and returns to the
            // axis at y -6. That last slope is what hollows the bell.
            c.Turned(Glaze(Mustard), "M0 7L2.2 7L2.6 3C3.4 -3 5 -8 8 -11L6.6 -11L0 -6Z", 0.35f);
            c.Hoop(China, -11, 7.8f, 0.7f);
            c.Hoop(Glaze(Navy), 1.4f, 2.9f, 0.6f);
            c.Turned(Dark, "M0 7L1.6 7L2.4 9.4L0 9.4Z", 0.3f);
        }
        c.Bend(Dark, 1, 1, 0, new(-2, -7, 0), new(-2.6f, -3, 0), new(-3.4f, -1, 0));
        c.Rod(Dark, 1.2f, 1.2f, 0, new(-5.4f, -1.2f, 0), new(-1.4f, -1.2f, 0));
    });

    /// <summary>The horn of the megaphone, taken off.</summary>
    public static Sculpture MegaphoneHorn { get; } = new(c =>
    {
        // The same tilt as in Megaphone but with x 0 instead of 2, which centres the loose horn.
        // Its outline starts at y 3, where the whole one reaches a radius of 2.6.
        using var leaning = c.At(0, -9, 0, -20, 0, 74);
        c.Turned(Glaze(Mustard), "M0 3L2.6 3C3.4 -3 5 -8 8 -11L6.6 -11L0 -6Z", 0.35f);
        c.Hoop(China, -11, 7.8f, 0.7f);
    });

    /// <summary>The rest of it: collar, mouthpiece and grip.</summary>
    public static Sculpture MegaphoneNeck { get; } = new(c =>
    {
        using (c.At(2, -9, 0, -20, 0, 74))
        {
            // Stops at y 2, where the whole megaphone would flare, and slopes in to y 5 on the
            // axis, leaving an open socket. The frame is the one Megaphone uses, so the grip fits
            // unchanged.
            c.Turned(Glaze(Mustard), "M0 7L2.2 7L2.6 2L2 2L0 5Z", 0.35f);
            c.Hoop(Glaze(Navy), 2, 2.9f, 0.6f);
            c.Turned(Dark, "M0 7L1.6 7L2.4 9.4L0 9.4Z", 0.3f);
        }
        c.Bend(Dark, 1, 1, 0, new(-2, -7, 0), new(-2.6f, -3, 0), new(-3.4f, -1, 0));
        c.Rod(Dark, 1.2f, 1.2f, 0, new(-5.4f, -1.2f, 0), new(-1.4f, -1.2f, 0));
    });

    public static Sculpture Cards { get; } = new(c =>
    {
        using var hand = c.At(0, -1, 0, 0, -10);
        // The cards share a pivot at the bottom and fan out by roll. Each lies 0.7 in front of the
        // last while being 0.6 thick, so they clear each other by 0.1.
        foreach (var (i, (roll, tint)) in new[] { (-30f, Teal), (0f, Pink), (30f, Mustard) }.Index())
            using (c.At(0, 0, i * 0.7f, 0, 0, roll))
            {
                c.Block(China, new(0, -11, 0), new(10, 15, 0.6f), 0.25f);
                // Heart takes a position of its own, but Cut takes just a path and needs a frame
                // to be moved. In that branch i is 0 or 2, so i - 1 puts the diamond at x -1 and
                // the star at x 1.
                if (i == 1)
                    c.Heart(Glaze(tint), new(0, -12, 0.4f), 3);
                else
                    using (c.At(i - 1, -12, 0.4f))
                        c.Cut(Glaze(tint), i == 0 ? "M0 -3.6L2.6 0L0 3.6L-2.6 0Z" : Cog(5, 1.3f, 3.2f, 0.05f), 0.7f, 0.2f);
                // side drives x and y together, so the two small marks land in opposite corners:
                // (-3.8, -17) and (3.8, -5).
                foreach (var side in new[] { -1, 1 })
                    c.Ball(Glaze(tint), new(side * 3.8f, -11 + side * 6, 0.35f), new Vector3(0.6f, 0.6f, 0.2f));
            }
    });

    public static Sculpture WavingCat { get; } = new(c =>
    {
        c.Ball(China, new(0, -6, 0), new Vector3(6, 6.4f, 5.2f));
        c.Ball(China, new(0, -14.4f, 0.6f), new Vector3(6, 5, 4.8f), join: 1);
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(China, 2.1f, 0.5f, 0.8f, new(side * 3.6f, -17.4f, 0.4f), new(side * 5, -21.2f, 0.4f));
            c.Rod(Glaze(Pink), 1, 0.3f, 0, new(side * 3.8f, -17.6f, 2.2f), new(side * 4.6f, -19.8f, 1.2f));
            // Each eye is an arc through three points found on the face, with the middle one
            // higher, so the cat looks content. The head must be in place before Skin is asked.
            c.Bend(Dark, 0.3f, 0.3f, 0, c.Skin(new(side * 3.4f, -14.6f, 0), Vector3.UnitZ),
                c.Skin(new(side * 2.3f, -15.6f, 0), Vector3.UnitZ), c.Skin(new(side * 1.2f, -14.6f, 0), Vector3.UnitZ));
            // The last term spreads the whiskers: the one starting at -13 ends at -14.5 and the
            // one at -12 ends at -12.1, so a gap of 1 at the root becomes 2.4 at the tip.
            foreach (var y in new[] { -13f, -12 })
                c.Rod(Dark, 0.13f, 0.1f, 0, new(side * 3.2f, y, 4.6f), new(side * 6.4f, y - 0.8f + (y + 12.5f) * 1.4f, 4));
            c.Ball(China.Lit(-0.05f), new(side * 2.6f, -1.4f, 4.2f), new Vector3(2.1f, 1.4f, 2.2f));
            c.Bend(Dark, 0.2f, 0.2f, 0, new(0, -12.4f, 5.4f), new(side * 0.8f, -11.7f, 5.3f), new(side * 1.7f, -12.2f, 5));
        }
        c.Ball(Glaze(Pink), new(0, -13, 5.4f), new Vector3(0.8f, 0.55f, 0.4f));
        c.Hoop(Glaze(Teal), -10, 4.9f, 0.7f, 0, 0.4f);
        c.Ball(Brass, new(0, -9.2f, 5.4f), 1.3f);
        c.Bend(China, 1.9f, 1.7f, 0, new(5, -8, 1.4f), new(8.4f, -10, 2), new(8.6f, -16.4f, 2.4f));
        c.Ball(China, new(8.6f, -18, 2.6f), new Vector3(2.2f, 2.4f, 2), join: 0.6f);
        for (var i = 0; i < 3; i++)
            c.Ball(Glaze(Pink), new(7.4f + i * 1.2f, -19 + MathF.Abs(i - 1) * 0.4f, 4.4f), 0.42f);
        c.Ball(Glaze(Pink), new(8.6f, -17.4f, 4.5f), new Vector3(0.9f, 0.7f, 0.4f));
        c.Blush(China, new(226, 142, 66, 250), new(-4.6f, -18, 2), 3.6f);
    });

    public static Sculpture Bee { get; } = new(c =>
    {
        c.Blossom(Glaze(new(236, 150, 176)), Glaze(Mustard), new(0, -1.4f, 0), 9, 8, 0, -90);
        // Opened after the flower so that the tilt and the lift reach the bee alone and the
        // blossom stays on the ground.
        using var flying = c.At(0, -8.4f, 0, 0, 0, -10);
        var (yellow, black) = (Glaze(new(248, 196, 66)), Glaze(Ink));
        // Overlapping stripes of one body, thickest near the middle: the radius is 2.64 at i = 0,
        // 3.96 at i = 3 and 2.76 at i = 5. The first has no body to blend with and gets a join of
        // 0.
        for (var i = 0; i < 6; i++)
            c.Ball(i % 2 == 0 ? yellow : black, new(-5 + i * 1.9f, 0, 0),
                new Vector3(1.9f, 4.2f - MathF.Abs(i - 2.6f) * 0.6f, 4.2f - MathF.Abs(i - 2.6f) * 0.6f), i == 0 ? 0 : 0.2f);
        c.Rod(black, 0.9f, 0.1f, 0, new(-6.4f, 0, 0), new(-8.6f, 0.4f, 0));
        c.Ball(yellow, new(6.6f, -0.6f, 0), 3.1f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Dark, new(8.2f, -1.2f, side * 1.9f), new Vector3(0.9f, 1.2f, 0.8f));
            c.Bend(black, 0.3f, 0.3f, 0, new(7, -3.2f, side * 1), new(8, -6, side * 1.6f), new(9.8f, -6.8f, side * 2));
            c.Ball(black, new(10, -6.8f, side * 2), 0.65f);
            foreach (var (x, size, lean) in new[] { (1f, 1f, -16f), (-2, 0.75f, -44) })
                using (c.At(x, -3, side * 1.6f, 0, side * 38, lean, size))
                    c.Ball(Glass(new(214, 232, 238)), new(0, -5, 0), new Vector3(2.9f, 5, 0.6f));
        }
    });

    public static Sculpture WaterLily { get; } = new(c =>
    {
        using (c.Lying(0, -0.5f, 0))
            c.Cut(Green, "M0 0L3 12C16 10 16 -12 0 -12C-16 -12 -16 10 -3 12Z", 1, 0.4f);
        // Outer petals nod 62 degrees and inner ones 18, which closes the flower towards the
        // middle, and ring * 24 sets petals between those of the ring before. 360f keeps the
        // division in floating point. The colour casts wrap above 255 in an unchecked context:
        // ring 2 gives 226 and 232, but a ring 4 would turn 262 into 6.
        foreach (var (ring, count, nod, size) in new[] { (0, 8, 62f, 10f), (1, 8, 40f, 9.4f), (2, 6, 18f, 8f) })
            for (var i = 0; i < count; i++)
                using (c.At(0, -1.4f, 0, i * 360f / count + ring * 24, nod))
                    c.Ball(Glaze(new(250, (byte)(190 + ring * 18), (byte)(208 + ring * 12))), new(0, -size * 0.55f, 0.6f),
                        new Vector3(2.2f, size * 0.5f, 0.8f));
        foreach (var at in Circle(9, 1.3f, -5.6f))
            c.Rod(Glaze(Mustard), 0.4f, 0.55f, 0, new(at.X * 0.5f, -2, at.Z * 0.5f), at);
    });

    public static Sculpture Hibiscus { get; } = new(c =>
    {
        using var leaning = c.At(0, -8, 0, 0, -12);
        foreach (var roll in new[] { 118, -118, 180 })
            c.Leaf(Green, new(0, 0, -1.4f), 10, 0, 0, roll);
        for (var i = 0; i < 5; i++)
            using (c.At(0, 0, i % 2 * 0.5f, 0, -14, i * 72))
            {
                c.Cut(Glaze(new(238, 126, 96)).Lit(i % 2 * 0.08f),
                    "M0 0C-3 -2 -5.4 -6 -3.6 -9L-1.4 -8.6L0 -9.8L1.6 -8.8L3.6 -9C5.4 -6 3 -2 0 0Z", 1, 0.4f);
                c.Rod(Glaze(new(190, 62, 78)), 0.7f, 0.15f, 0, new(0, -0.4f, 0.5f), new(0, -6, 0.5f));
            }
        c.Bend(Glaze(Mustard), 0.6f, 0.5f, 0, new(0, 0, 0.6f), new(0.6f, -0.6f, 4), new(1.6f, -2, 7));
        for (var i = 0; i < 9; i++)
            c.Ball(Glaze(new(250, 214, 110)), new(1.2f + MathF.Sin(i * 2.4f) * 0.9f, -1.5f + MathF.Cos(i * 2.4f) * 0.9f,
                5.4f + i * 0.24f), 0.4f);
    });

    public static Sculpture Mobile { get; } = new(c =>
    {
        using var leaning = c.At(0, -0.6f, 0, 0, -8, 8);
        c.Block(Glaze(Navy), new(0, -10, 0), new(9, 20, 4), 1.5f);
        c.Rod(Dark, 1, 0.8f, 0, new(3, -19, -0.6f), new(3, -26, -0.6f));
        // Every layer has to end in front of the one behind or it vanishes: the case ends at z 2,
        // this surround at 2.3, the glass at 2.5, and the drawing on it is centred at 2.6.
        c.Block(Dark, new(0, -14.8f, 1.9f), new(7, 5.6f, 0.8f), 0.4f);
        c.Block(Glass(new(176, 206, 130)), new(0, -14.8f, 2.2f), new(6, 4.4f, 0.6f), 0.2f);
        // A snake.
        c.Rod(Dark, 0.25f, 0.25f, 0, new(-2.2f, -14.2f, 2.6f), new(0, -14.2f, 2.6f), new(0, -15.6f, 2.6f),
            new(1.8f, -15.6f, 2.6f));
        // The callback picks a material per key: in row 0, column 0 is Moss and column 2 is Pink,
        // and the others are China.
        c.Tiles(3, 4, new(0, -6, 2.1f), new(2.4f, 2.3f, 0.9f), (column, row) =>
            row == 0 && column != 1 ? Glaze(column == 0 ? Moss : Pink) : China, 0.7f, 0.4f);
    });

    public static Sculpture SafetyPin { get; } = new(c =>
    {
        using var leaning = c.At(0, -4, 0, 0, 0, -30);
        var wire = Steel.Lit(0.16f);
        // One wire drawn in a single stroke: along the top arm, round the coil and back along the
        // lower arm. z rises to 0.8 in the coil so that the loops pass in front of each other.
        // Both ends stop at x 9, inside the clasp, which starts at x 7.8.
        c.Bend(wire, 0.6f, 0.6f, 0, new(9, -2, 0), new(0, -2, 0), new(-8, -2, 0), new(-10.8f, -0.6f, 0), new(-10.4f, 1.8f, 0.4f),
            new(-8, 1.6f, 0.7f), new(-8.2f, -0.8f, 0.8f),
            new(-10, -0.4f, 0.6f), new(-9.4f, 2.4f, 0.2f), new(0, 3.4f, 0), new(9, 2.2f, 0));
        c.Block(Glaze(Apricot), new(10, 0, 0), new(4.4f, 6.6f, 2.4f), 1.1f);
        c.Heart(China, new(10, -0.1f, 1.2f), 1.2f);
    });

    public static Sculpture PushPin { get; } = new(c =>
    {
        using (c.At(0, -1, 0, 0, 0, 18))
        {
            c.Rod(Steel.Lit(0.2f), 0.15f, 0.5f, 0, new(0, 0, 0), new(0, -7, 0));
            c.Turned(Glaze(Teal), "M0 -6L4.4 -6L4.2 -7.4L2 -8.4L1.8 -12L3.6 -13.4L3.6 -15L0 -15Z", 0.4f);
        }
        using (c.Lying(0, -0.4f, 0, 12))
        {
            c.Block(Glaze(new(250, 220, 130)), default, new(13, 11, 0.5f), 0.15f);
            // In the lying frame z is the height above the note. The paper's face is at 0.25, so
            // strokes centred at 0.3 show above it; the last one stops at x 0 like the end of a
            // paragraph.
            for (var i = 0; i < 3; i++)
                c.Rod(Dark, 0.14f, 0.14f, 0, new(-4.6f, 0.6f + i * 1.9f, 0.3f), new(i == 2 ? 0 : 4.4f, 0.6f + i * 1.9f, 0.3f));
        }
    });
}
