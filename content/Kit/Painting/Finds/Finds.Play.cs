/*
 * Models toys and instruments as sculptures, each held in a static property and described by a
 * lambda that adds solids to the c it receives. The recipes stand apart: none uses another's
 * result. Height runs towards negative y from a ground near y 0, and fronts look to +z. A
 * placement from c.At holds until its using scope ends, and placements nest; after the position
 * come a turn about y, a tilt about x and a roll about z. Order counts within a recipe where a cut
 * hollows earlier solids or Skin looks for a surface already built.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Kit;

/// <summary>Things to search for from nursery and music room.</summary>
public static partial class Finds
{
    public static Sculpture Drum { get; } = new(c =>
    {
        c.Turned(Glaze(Teal), "M0 -1L9 -1L9 -13L0 -13Z", 0.3f);
        c.Turned(Cloth(Cream), "M0 -13L8.6 -13L8.6 -14L0 -14Z", 0.3f);
        // The :0 format rounds the path's heights to whole numbers, so no decimal separator can
        // slip in from the current culture. For -1.4 the band runs from -2 to 0, for -13 from -14
        // to -12, which covers both edges of the shell.
        foreach (var y in new[] { -1.4f, -13 })
            c.Turned(Glaze(Red), $"M8.6 {y - 1:0}L9.8 {y - 1:0}L9.8 {y + 1:0}L8.6 {y + 1:0}Z", 0.3f);
        Vector3[] low = [.. Circle(10, 10, -2)], high = [.. Circle(10, 10, -12.6f)];
        for (var i = 0; i < 10; i++)
        {
            // A plain midpoint of two neighbours, 36 degrees apart at radius 10, would lie only
            // about 9.5 out. Dropping y, normalising and scaling puts it at 9.8 instead, and the
            // cord then zigzags from one high point down to it and up to the next. The modulo
            // joins the tenth back to the first.
            var middle = Vector3.Normalize((low[i] + low[(i + 1) % 10]) * new Vector3(1, 0, 1)) * 9.8f;
            c.Rod(White, 0.35f, 0.35f, 0, high[i], new(middle.X, -2, middle.Z));
            c.Rod(White, 0.35f, 0.35f, 0, new(middle.X, -2, middle.Z), high[(i + 1) % 10]);
            c.Ball(Brass, high[i], 0.7f);
        }
        // The far end is at -x + turn, so the sticks cross: one goes from -6 to 9, the other from
        // 6 to -11.
        foreach (var (x, turn) in new[] { (-6, 3), (6, -5) })
        {
            c.Rod(Oak, 0.5f, 0.6f, 0, new(x, -14.8f, 5), new(-x + turn, -15.4f, -6));
            c.Ball(Cloth(Red), new(x, -14.8f, 5), new Vector3(1.2f, 1, 1.3f));
        }
    });

    public static Sculpture Accordion { get; } = new(c =>
    {
        // Lifts the whole instrument; being a using declaration, it lasts to the end of the
        // lambda.
        using var up = c.At(0, -9.4f, 0);
        // The eleven folds fan out around i = 5, from a roll of -12 to 12 degrees, rising 0.6 at
        // the outer ends. Even folds are the taller and deeper ridges, and as 0 and 10 are both
        // even, the bellows end in a ridge on either side.
        for (var i = 0; i < 11; i++)
            using (c.At((i - 5) * 1.75f, MathF.Abs(i - 5) * -0.12f, 0, roll: (i - 5) * 2.4f))
                c.Block(i % 2 == 0 ? Cloth(Cream) : Cloth(Plum), default, new(1.7f, i % 2 == 0 ? 17 : 14.6f, i % 2 == 0 ? 9 : 7),
                    0.5f);
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 12, -0.7f, 0, roll: side * 13))
            {
                c.Block(Glaze(Red), default, new(5, 17.6f, 10), 0.9f);
                // The minus sign puts the brass strip on the inner face of each end box, next to
                // the bellows.
                c.Block(Brass, new(-side * 2.3f, 0, 0), new(0.8f, 18, 10.4f), 0.3f);
                // Keys go on the +x box, with 1, 4 and 7 short and dark. The other box gets ten
                // buttons: i % 2 picks the column and the integer division i / 2 the row, so 6 and
                // 7 share the fourth row.
                if (side > 0)
                    for (var i = 0; i < 8; i++)
                        c.Block(i % 3 == 1 ? Dark : White, new(1, -7 + i * 2, 5.3f), new(i % 3 == 1 ? 2.4f : 3.8f, 1.7f, 1),
                            0.25f);
                else
                    for (var i = 0; i < 10; i++)
                        c.Ball(White, new(-1.2f + i % 2 * 2, -6.4f + i / 2 * 3, 5), 0.75f);
            }
        c.Bend(Hide, 0.7f, 0.7f, 0, new(-13, -9, 0), new(-8, -13.4f, 2), new(8, -13.4f, 2), new(13, -9, 0));
    });

    public static Sculpture Kite { get; } = new(c =>
    {
        using var up = c.At(0, -22, 0, roll: 14);
        // Listed clockwise from the upper left, so that alternating by index gives neighbouring
        // quarters different colours. Another order could put two of the same colour side by side.
        string[] quarters = ["M0 -16L0 0L-12 0Z", "M0 -16L12 0L0 0Z", "M0 0L12 0L0 20Z", "M-12 0L0 0L0 20Z"];
        foreach (var (i, half) in quarters.Index())
            c.Cut(Cloth(i % 2 == 0 ? Red : Mustard), half, 0.7f, 0.2f);
        // The spars lie at z -0.6, behind cloth that is 0.7 thick around z 0, while the stitches
        // and the patch go in front.
        c.Rod(Oak, 0.5f, 0.5f, 0, new(0, -17, -0.6f), new(0, 20.6f, -0.6f));
        c.Rod(Oak, 0.5f, 0.5f, 0, new(-13, 0, -0.6f), new(13, 0, -0.6f));
        c.Stitches(Cloth(Cream), 12, new(0, -15, 0.5f), new(0, 19, 0.5f), 0.2f);
        using (c.At(5, 4, 0.4f, roll: 20))           // mended with a piece of an old shirt
            c.Block(Cloth(Sky), default, new(4, 4, 0.5f), 0.2f);
        Vector3[] tail = [new(0, 20, 0), new(5, 23, 1), new(10, 18, 2), new(15, 21, 2), new(20, 16, 1), new(24, 18, 1)];
        c.Bend(Cloth(Cream), 0.25f, 0.25f, 0, tail);
        // The first tail point is the kite's own lower tip, so it is skipped. The index restarts
        // at 0 after the slice, and the five bows turn from 30 down to -50 degrees.
        foreach (var (i, at) in tail[1..].Index())
            c.Bow(Cloth(i % 2 == 0 ? Teal : Red), at, 1.9f, 30 - i * 20);
    });

    public static Sculpture Marbles { get; } = new(c =>
    {
        var bag = Cloth(Navy);
        // Each station is a centre with two radii. The neck is narrowest at y -11.4, where the
        // hoop below ties it and the cord starts, so all three have to move together.
        c.Garment(bag, 0.9f, 0, (new(0, -14, 0), 3.6f, 3.6f), (new(0, -11.4f, 0), 1.8f, 1.8f), (new(0, -8, 0), 4.8f, 4.6f),
            (new(0, -4, 0), 6.4f, 6), (new(0, 0, 0), 5.4f, 5.2f));
        c.Hoop(Cloth(Mustard), -11.4f, 2, 0.5f);
        c.Bend(Cloth(Mustard), 0.4f, 0.4f, 0, new(1.4f, -11.4f, 1.6f), new(4, -10, 4), new(4.6f, -6, 6), new(3.4f, -5, 6.6f));
        foreach (var (color, x, z, size) in new[] { (Red, 7.6f, 4f, 1.5f), (Mustard, 10.4f, 1.6f, 1.3f), (Teal, 5, 7.6f, 1.4f),
            (Sky, -7, 5.4f, 2), (Plum, -3, 8, 1.2f), (Cream, 12, 5, 1.3f) })
        {
            // Setting y to -size makes a marble of any size rest on the ground.
            c.Ball(Glass(color), new(x, -size, z), size);
            // The roll depends on x, so the bands do not all lean alike. A radius of 0.08 less
            // than the glass lets the band just break the surface.
            using (c.At(x, -size, z, 20, 30, x * 20))
                c.Ring(Glaze(Cream), default, size - 0.08f, 0.2f);
        }
    });

    public static Sculpture Top { get; } = new(c =>
    {
        // The pivot is on the ground under the steel tip, so the top leans without its tip
        // wandering off.
        using var leaning = c.At(0, 0, 0, roll: 16);
        c.Rod(Steel, 0.4f, 0.7f, 0, new(0, -0.4f, 0), new(0, -2.4f, 0));
        c.Turned(Glaze(Red), "M0 -1.8L1 -1.8C3 -3 6.6 -5 7.4 -7L0 -7Z", 0.2f);
        c.Turned(Glaze(Mustard), "M0 -7L7.6 -7L7.6 -8.4L0 -8.4Z", 0.3f);
        c.Turned(Glaze(Teal), "M0 -8.4L7.2 -8.4C5 -10.4 2 -10.6 1.2 -12L0 -12Z", 0.2f);
        c.Rod(Oak, 0.6f, 0.6f, 0, new(0, -11, 0), new(0, -16, 0));
        c.Ball(Oak, new(0, -16.4f, 0), new Vector3(1.6f, 1, 1.6f));
        // The dots sit at -7.7, halfway up the mustard band that runs from -7 to -8.4.
        foreach (var at in Circle(10, 7.9f, -7.7f))
            c.Ball(White, at, 0.65f);
    });

    public static Sculpture MusicBox { get; } = new(c =>
    {
        c.Block(Walnut, new(0, -3.4f, 0), new(15, 6.8f, 11), 0.5f);
        // The hollow spans y -7.5 to -4.5 and so breaks through the box's top at -6.8. The red
        // lining comes after it because it reaches up into the carved space.
        c.Block(Cloth(Plum), new(0, -6, 0), new(13, 3, 9), 0.3f, cut: true);
        c.Block(Cloth(Red), new(0, -4.6f, 0), new(13, 0.6f, 9), 0.2f);
        // The origin is the upper back edge of the box, which makes it the hinge: the lid is drawn
        // upwards from there, and the tilt alone sets how far it opens.
        using (c.At(0, -6.8f, -5.4f, 0, -18))
        {
            c.Block(Walnut, new(0, -5.4f, 0), new(15, 10.6f, 1.4f), 0.4f);
            c.Block(Glass(new(170, 204, 214)), new(0, -5.4f, 0.7f), new(11, 7, 0.4f), 0.15f);
        }
        using (c.At(0, -6, -1.4f, roll: 90))
        {
            c.Turned(Brass, "M0 -5L1.8 -5L1.8 5L0 5Z", 0.2f);
            // Each pin goes 2.4 radians, about 137.5 degrees, further round and 0.36 along, which
            // scatters them in place of rows. They run from -4.6 to 4.4, inside the cylinder's
            // ends at -5 and 5.
            for (var i = 0; i < 26; i++)
                c.Ball(Brass, new(MathF.Sin(i * 2.4f) * 2, -4.6f + i * 0.36f, MathF.Cos(i * 2.4f) * 2), 0.3f);
        }
        c.Rod(Steel, 0.4f, 0.4f, 0, new(7, -4, 0), new(9.4f, -4, 0), new(9.4f, -7, 0), new(11, -7, 0));
        c.Ball(Glaze(Red), new(11.4f, -7, 0), 1);
        // The dancer is a bird.
        c.Bend(Steel, 0.2f, 0.2f, 0, new(3, -5, 3), new(3.4f, -7, 3), new(2.8f, -8.4f, 3), new(3, -10, 3));
        c.Ball(Glaze(Mustard), new(3, -11.4f, 3), new Vector3(2, 1.8f, 1.7f));
        c.Ball(Glaze(Mustard), new(2, -13.2f, 3.2f), 1.3f, join: 0.5f);
        using (c.At(0.7f, -13.2f, 3.4f, roll: -90))
            c.Turned(Glaze(Red), "M0 -1L0.45 0L0 0Z", 0.1f);
        c.Ball(Dark, new(1.6f, -13.6f, 4.3f), 0.25f);
        c.Ball(Cloth(Cream), new(3, -10.4f, 3), new Vector3(2.8f, 0.5f, 2.6f));
    });

    public static Sculpture ToyCar { get; } = new(c =>
    {
        var tin = Glaze(Red);
        c.Cut(tin, "M-10 -3L-10 -6C-9 -8 -7 -8 -5 -8C-4 -11.6 2 -12.4 3.4 -8L9 -7.4C10.8 -7 11 -5 11 -3Z", 8, 1.2f);
        // At 8.4 thick against the body's 8, the pane stands 0.2 proud on both sides, so one piece
        // serves as both windows.
        c.Cut(Glass(new(150, 196, 214)), "M-3.6 -8L-2.8 -10C-1 -11.2 1 -11 1.8 -8Z", 8.4f, 0.2f);
        c.Rod(White, 0.45f, 0.45f, 0, new(-9.6f, -5.4f, 4.1f), new(10.4f, -5.4f, 4.1f));
        // The tilt of 90 lays the turning axis along z, so one solid makes the wheels of both
        // sides. The smaller the radius, the longer the piece (4.8, 5.4, 5.8 each way), so hub and
        // cap show beyond the tyre.
        foreach (var x in new[] { -6, 6.4f })
            using (c.At(x, -2.7f, 0, 0, 90))
            {
                c.Turned(Dark, "M0 -4.8L2.3 -4.8L2.3 4.8L0 4.8Z", 0.4f);
                c.Turned(White, "M0 -5.4L1.3 -5.4L1.3 5.4L0 5.4Z", 0.1f);
                c.Turned(Brass, "M0 -5.8L0.5 -5.8L0.5 5.8L0 5.8Z", 0.1f);
            }
        foreach (var z in new[] { -2.6f, 2.6f })
            c.Ball(Glass(new(255, 226, 140)), new(11, -5.8f, z), new Vector3(0.8f, 1.1f, 1.1f));
        c.Rod(Brass, 0.4f, 0.4f, 0, new(-10, -6.4f, 0), new(-13, -7, 0));
        foreach (var y in new[] { -9, -5.2f })
            c.Ring(Brass, new(-14, y, 0), 1.5f, 0.5f);
        c.Chips(Steel, 0.45f, new(5, -5, 0), new(0.6f, -0.3f, 1), new(-0.5f, 0.2f, 1), new(-1.6f, -0.3f, 1));
    });

    public static Sculpture Sword { get; } = new(c =>
    {
        c.Cut(Oak.Lit(0.12f), "M-2 -11L2 -11L2 -38L0 -43L-2 -38L-2 -32L-1.2 -30.6L-2 -29.6Z", 1.2f, 0.4f);
        c.Block(Walnut, new(0, -10.4f, 0), new(13, 2.4f, 2.2f), 0.6f);
        c.Rod(Oak, 1.1f, 1.1f, 0, new(0, -10, 0), new(0, -2, 0));
        // Every fourth turn is cream, at i = 3 and 7. The radius of 1.2 lets the binding stand out
        // from the 1.1 grip.
        for (var i = 0; i < 8; i++)
            c.Hoop(Cloth(i % 4 == 3 ? Cream : Red), -8.6f + i * 0.85f, 1.2f, 0.5f);
        c.Ball(Glaze(Mustard), new(0, -1.2f, 0), 1.7f);
        c.Ball(Glaze(Teal), new(0, -10.4f, 1.2f), new Vector3(1, 1, 0.5f));
        for (var i = 0; i < 3; i++)
            c.Rod(Cloth(Cream), 0.4f, 0.4f, 0, new(-2.3f, -20 - i * 0.9f, 0.8f), new(2.3f, -20.6f - i * 0.9f, 0.8f));
    });

    public static Sculpture Skate { get; } = new(c =>
    {
        var boot = new Material(new(236, 226, 206), Grain.Leather, 1, 0.4f, 0.2f);
        c.Rod(boot, 5, 4.2f, 0, new(-5, -22, 0), new(-5, -12, 0));
        c.Ball(boot, new(0, -8.6f, 0), new Vector3(9, 4, 4), join: 3);
        c.Ball(boot, new(6, -8, 0), new Vector3(5, 3.6f, 4.2f), join: 2);
        // Carves the opening down to y -21.6. It follows the boot's solids because it takes
        // material from them; the dark red ball at the end then fills the bottom of the opening as
        // a lining.
        c.Ball(boot, new(-5, -29, 0), new Vector3(4.2f, 7.4f, 4.2f), join: 0.5f, cut: true);
        using (c.At(-5, -23, 0, 0, 90))
            c.Ring(Cloth(Red), default, 4.6f, 1.1f);
        c.Block(Hide, new(1, -4.8f, 0), new(21, 1.2f, 7.4f), 0.5f);
        // Both posts run from y -5 to -1, sinking into the sole above and the blade below, so no
        // gap shows.
        c.Block(Steel, new(-5, -3, 0), new(1.6f, 4, 1.6f), 0.3f);
        c.Block(Steel, new(6, -3, 0), new(1.6f, 4, 1.6f), 0.3f);
        c.Cut(Steel, "M-12 -1.4L11 -1.4C13 -1.6 14 -3 14 -4.4C15.4 -2 14 0 11 0L-11 0Z", 0.8f, 0.15f);
        for (var i = 0; i < 5; i++)
        {
            // Skin is given a point within the boot and a direction, and yields the place on the
            // surface for the lace. The boot must therefore be shaped first. Each lace climbs 2 as
            // it crosses from z 1.6 to -1.6, and each pair starts 2.2 higher.
            var (near, far) = (c.Skin(new(-5, -11 - i * 2.2f, 1.6f), new(1, -0.3f, 0)),
                c.Skin(new(-5, -13 - i * 2.2f, -1.6f), new(1, -0.3f, 0)));
            c.Rod(Cloth(Red), 0.35f, 0.35f, 0, near, far);
            c.Ball(Brass, near, 0.5f);
        }
        c.Bow(Cloth(Red), c.Skin(new(-5, -21, 1), new(1, 0, 0.2f)), 2.2f, 90, 60);
        c.Ball(Cloth(Red).Lit(-0.5f), new(-5, -22.6f, 0), new Vector3(3.9f, 0.9f, 3.9f));
    });

    public static Sculpture PostHorn { get; } = new(c =>
    {
        using var up = c.At(0, -8.6f, 0);
        // Thirty-eight points 0.34 radians apart make almost exactly two rounds. The depth grows
        // by 0.05 a point, so the second round lies about 0.9 in front of the first and the tube
        // does not run into itself.
        var coil = Enumerable.Range(0, 38).Select(i => (Turn: 1.9f + i * 0.34f, Deep: -0.6f + i * 0.05f))
            .Select(at => new Vector3(MathF.Cos(at.Turn) * 6.6f, MathF.Sin(at.Turn) * 6.6f, at.Deep));
        c.Rod(Brass, 0.6f, 1.3f, 0, [new(-13, 3.4f, -0.8f), new(-7, 5.4f, -0.8f), .. coil]);
        var end = coil.Last();
        using (c.At(15.6f, 5.6f, 1.4f, roll: -84))
            c.Turned(Brass, "M3.8 1L4.6 1C3.4 -2 2 -4 1.3 -14L0.7 -14C1.4 -4 2.4 -1 3.8 1Z", 0.2f);
        // Shares its position with the first point of the tube above; move one and the other must
        // follow.
        using (c.At(-13, 3.4f, -0.8f, roll: 72))
            c.Turned(Steel, "M0 -1L0.7 -1L1.4 2L0 2Z", 0.2f);
        c.Bend(Cloth(Red), 0.5f, 0.5f, 0, new(-4, -5.6f, 1), new(-1, -1, 2.4f), new(3, -1, 2.4f), new(5, -4.6f, 1));
        c.Garment(Cloth(Mustard), 0.5f, 0, (new(1, -0.4f, 2.6f), 0.8f, 0.8f), (new(1, 1, 2.6f), 0.7f, 0.7f),
            (new(1, 5, 2.6f), 1.6f, 1.4f));
    });

    public static Sculpture YoYo { get; } = new(c =>
    {
        using var up = c.At(0, -4, 0, 30);
        using (c.At(0, 0, 0, 0, 90))
            foreach (var side in new[] { 0, 180 })
                using (c.At(0, 0, 0, roll: side))
                {
                    c.Turned(Glaze(Red), "M0 -0.6L1 -0.6C3 -0.8 3.8 -1.2 3.8 -2C3.6 -3 2 -3.2 0 -3.2Z", 0.2f);
                    c.Turned(Glaze(Mustard), "M0 -3.2L1.9 -3.2L1.7 -3.6L0 -3.6Z", 0.15f);
                }
        c.Bend(White, 0.25f, 0.25f, 0, new(0.6f, -1, 0), new(3, -5, 0), new(8, -2, 1), new(9, 3.4f, 2), new(13, 3.7f, 1));
        // The centre at 14.3 less the radius of 1.3 gives 13, where the string ends.
        c.Ring(White, new(14.3f, 3.3f, 1), 1.3f, 0.25f);
    });

    public static Sculpture Teddy { get; } = new(c =>
    {
        var (fur, pale) = (Cloth(new(190, 128, 68)), Cloth(new(232, 194, 140)));
        c.Ball(fur, new(0, -8, 0), new Vector3(6.2f, 7, 5.4f));
        // Reaches z 5.8, against 5.4 for the fur, so the pale belly shows as a shallow patch. The
        // muzzle, inner ears and soles stand out in the same way.
        c.Ball(pale, new(0, -7.4f, 2.6f), new Vector3(4.2f, 4.8f, 3.2f));
        c.Ball(fur, new(0, -18.4f, 0.6f), new Vector3(5.8f, 5.2f, 5));
        c.Ball(pale, new(0, -17, 4.8f), new Vector3(2.6f, 2.1f, 1.8f));
        c.Ball(Dark, new(0, -18, 6.4f), new Vector3(1, 0.7f, 0.5f));
        // Multiplying x by side mirrors ears, arms and legs, so a change here alters both sides
        // alike.
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(fur, new(side * 4.8f, -22.4f, 0), new Vector3(2.4f, 2.4f, 1.5f));
            c.Ball(pale, new(side * 4.8f, -22.2f, 1.1f), new Vector3(1.4f, 1.4f, 0.7f));
            c.Rod(fur, 2.2f, 2, 0, new(side * 5.4f, -12, 0.6f), new(side * 8.4f, -6.6f, 3.4f));
            c.Rod(fur, 2.5f, 2.5f, 0, new(side * 3.6f, -3, 2), new(side * 5.4f, -2.6f, 8));
            c.Ball(pale, new(side * 5.6f, -2.8f, 9.8f), new Vector3(1.9f, 1.9f, 0.9f));
        }
        c.Ball(Dark, new(-2.2f, -19.6f, 5.2f), 0.75f);
        // One eye was a button of Grandfather's coat.
        c.Ball(Glaze(Sky), new(2.2f, -19.6f, 5.1f), new Vector3(1.1f, 1.1f, 0.5f));
        c.Stitches(Cloth(Cream), 4, new(-1.6f, -11.2f, 5.3f), new(1.8f, -7, 6), 0.22f);
        c.Bow(Cloth(Red), new(0, -13.6f, 5), 2.6f);
    });
}
