/*
 * Models sports, camping, clothing and household things as static get-only properties, each given
 * one Sculpture during the class's static initialisation. Each lambda lays down the large bodies
 * first and then adds trim, using negative y for up and positive z for the front. A slab from
 * c.Cut extends half its thickness either way, so detail on a face is placed just beyond that
 * half, or is cut as a thicker slab that shows on both sides. Mirrored parts come from loops over
 * side, -1 and 1, and c.At frames keep parts that tilt together in one set of coordinates.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Kit;

/// <summary>Things to search for from sports ground, camp and toy shelf.</summary>
public static partial class Finds
{
    public static Sculpture Kimono { get; } = new(c =>
    {
        var (silk, trim) = (Glaze(new(102, 146, 160)), Glaze(new(240, 220, 190)));
        c.Rod(Oak, 0.8f, 0.8f, 0, new(-17, -31, 0), new(17, -31, 0));
        c.Cut(silk, "M-4 -31.6L4 -31.6L15.6 -30.6L15.6 -17L8 -18.4L8 -1L-8 -1L-8 -18.4L-15.6 -17L-15.6 -30.6Z", 3, 0.8f);
        // Each lapel starts on its own side at x 3 and ends at 1.2 on the other, so the two cross
        // near y -22.5. They stop at y -19, right where the sash begins, which hides their ends.
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(trim, new(side * 15.6f, -24, 0), new(1.4f, 14, 3.8f), 0.5f);
            c.Rod(trim, 1.1f, 1.1f, 0, new(side * 3, -31.4f, 1.6f), new(side * -1.2f, -19, 2));
        }
        // The sash is 4.6 deep, so its front is at z 2.3, ahead of the lapels' ends at 2. The cord
        // across it sits at 2.5 for the same reason.
        c.Block(Glaze(Plum), new(0, -16.4f, 0), new(17.4f, 5.4f, 4.6f), 0.9f);
        c.Rod(Glaze(Mustard), 0.5f, 0.5f, 0, new(-8.4f, -16.4f, 2.5f), new(8.4f, -16.4f, 2.5f));
        foreach (var (x, y, size) in new[] { (-4.4f, -7f, 3f), (4, -4.4f, 2.4f), (4.4f, -10.4f, 2), (11.4f, -22, 2.4f),
            (-11.6f, -25, 2.4f), (-5, -2.6f, 1.7f) })
            c.Blossom(Glaze(Cream), Glaze(Pink), new(x, y, 1.8f), size, 5);
    });

    public static Sculpture Jeans { get; } = new(c =>
    {
        var denim = Glaze(new(78, 110, 156));
        c.Cut(denim, "M-7 -27L7 -27L9 -1L1.4 -1L0 -16L-1.4 -1L-9 -1Z", 4, 1);
        c.Block(denim.Lit(-0.15f), new(0, -26.8f, 0), new(16, 2.6f, 5), 0.9f);
        // The trousers are 4 deep with their front at z 2, so pocket seams at 2.1 lie just proud
        // of the cloth. A thicker cut would swallow the stitching unless these values rise too.
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(denim.Lit(0.3f), new(side * 5.4f, -1.6f, 0), new(8.8f, 3, 5), 0.9f);
            c.Bend(Glaze(Apricot), 0.18f, 0.18f, 0, new(side * 3, -25, 2.1f), new(side * 4, -21.4f, 2.1f),
                new(side * 7.4f, -20.6f, 2));
        }
        c.Ball(Brass, new(0, -26.8f, 2.6f), new Vector3(1, 1, 0.5f));
        c.Rod(Glaze(Apricot), 0.18f, 0.18f, 0, new(0.8f, -25, 2.1f), new(0.8f, -19, 2.1f));
        // Patch and heart share this frame, so the heart keeps its place and slant on the patch
        // when either is moved.
        using (c.At(-4.6f, -10, 2.1f, 0, 0, -10))
        {
            c.Block(Glaze(Mustard), default, new(5, 5, 0.7f), 0.3f);
            c.Heart(Glaze(Plum), new(0, 0, 0.3f), 1.4f);
        }
    });

    public static Sculpture Dress { get; } = new(c =>
    {
        var cloth = new Material(new(74, 142, 196), Grain.Cloth, 1, 0.5f, 0.15f);
        // Each entry is a centre with a half width and half depth, listed from the neckline down.
        // The waist at y -17 is the narrowest at 4 by 2.8, and the skirt opens to 13 by 7 at the
        // hem.
        c.Garment(cloth, 1.6f, 0, (new(0, -27, 0), 5, 2.6f), (new(0, -22, 0), 5.4f, 3.2f), (new(0, -17, 0), 4, 2.8f),
            (new(0, -9, 0), 9, 5.4f), (new(0, -1, 0), 13, 7));
        // The belt is wider and deeper than the waist it surrounds, 4.7 by 3.4 against 4 by 2.8,
        // so it shows outside the cloth.
        c.Garment(Glaze(Cream), 0, 0, (new(0, -18.2f, 0), 4.7f, 3.4f), (new(0, -16, 0), 4.8f, 3.5f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Garment(cloth.Lit(0.06f), 1.4f, 0, (new(side * 5, -27.4f, 0), 1.8f, 2.4f), (new(side * 6.2f, -22, 0), 3.4f, 3));
            c.Rod(cloth, 0.7f, 0.7f, 0, new(side * 3.4f, -27, 0), new(side * 2.4f, -31, 0));
        }
        c.Rod(Oak, 0.7f, 0.7f, 0, new(-5, -30, -0.4f), new(0, -32, -0.4f), new(5, -30, -0.4f));
        c.Bend(Steel, 0.5f, 0.5f, 0, new(0, -32, -0.4f), new(0.2f, -34, -0.4f), new(2, -35.6f, -0.4f), new(0.8f, -37.6f, -0.4f),
            new(-1.2f, -36.8f, -0.4f));
        // Seventeen points at an eighth of pi close the neckline, the last falling on the first.
        // Only the front half has a positive sine, so only there is y pushed down, by up to 2: the
        // collar dips to -24.8 in front and stays at -26.8 behind.
        c.Bend(Glaze(Cream), 0.8f, 0.8f, 0, [.. Enumerable.Range(0, 17).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 8);
            return new Vector3(cos * 4.8f, -26.8f + MathF.Max(0, sin) * 2, sin * 2.9f);
        })]);
        c.Bow(Glaze(Cream), new(0, -17, 3.6f), 4);
        // Dots cycle through four heights, -12.4 to -2.8, while their direction swings round by
        // 0.5 radians each time. Adding 1.1 to the cosine keeps z above zero for any angle, so no
        // dot lands on the back of the skirt.
        for (var i = 0; i < 12; i++)
            c.Ball(Glaze(Cream), c.Skin(new(0, -12.4f + i % 4 * 3.2f, 0),
                new(MathF.Sin(i * 0.5f - 2.6f), 0, MathF.Cos(i * 0.5f - 2.6f) + 1.1f)), 0.7f);
    });

    public static Sculpture Bookmark { get; } = new(c =>
    {
        using var leaning = c.At(0, -0.6f, 0, 0, -8, 12);
        c.Cut(Glaze(Plum), "M-3.4 0L3.4 0L3.4 -17L0 -19.6L-3.4 -17Z", 0.9f, 0.3f);
        foreach (var side in new[] { -1, 1 })
            c.Stitches(Glaze(Mustard), 9, new(side * 2.7f, -1, 0.45f), new(side * 2.7f, -16.4f, 0.45f), 0.22f);
        // The origin moves to the strip's front, half of its 0.9 thickness plus a little, so the
        // cat's parts can be given around its own middle.
        using (c.At(0, -8, 0.5f))
        {
            c.Ball(Glaze(Apricot), default, new Vector3(2, 1.7f, 0.5f));                 // bookcat
            foreach (var side in new[] { -1, 1 })
            {
                c.Rod(Glaze(Apricot), 0.8f, 0.2f, 0, new(side * 1.2f, -1, 0), new(side * 1.7f, -2.8f, 0));
                c.Ball(Dark, new(side * 0.8f, -0.1f, 0.5f), 0.28f);
            }
        }
        c.Ring(Brass, new(0, -17, 0.4f), 0.8f, 0.3f);
        // The cord begins at the eyelet's centre and ends by the knot at (6.2, -19, 1). The five
        // threads below all leave from that knot and spread from x 4.6 to 8.2, alternating in z.
        // Moving the tassel means changing all three places.
        c.Bend(Glaze(Mustard), 0.4f, 0.4f, 0, new(0, -17, 0.6f), new(0.6f, -21, 0.6f), new(3.6f, -22.6f, 0.8f), new(6, -20, 1));
        c.Ball(Glaze(Mustard), new(6.2f, -19, 1), 1.1f);
        for (var i = 0; i < 5; i++)
            c.Rod(Glaze(Mustard), 0.5f, 0.4f, 0, new(6.2f, -18.6f, 1), new(4.6f + i * 0.9f, -13.4f, 1 + i % 2 * 0.5f));
    });

    public static Sculpture Boomerang { get; } = new(c =>
    {
        using var leaning = c.At(0, -7, 0, 0, -10, 12);
        var wood = new Material(new(206, 132, 72), Grain.Wood, 1, 0.5f, 0.2f);
        // The outline is one path split over two literals. The space at the end of the first is
        // part of the data: without it, -8.4 and 7 would run together as -8.47 and spoil the
        // curve.
        c.Cut(wood, "M-12 6.4C-11 1 -6 -7 0 -8.4C6 -7 11 1 12 6.4C10 8 8.4 7 7.6 5C5 0 2 -2.6 0 -2.8C-2 -2.6 -5 0 -7.6 5C-8.4 " +
            "7 -10 8 -12 6.4Z", 1.8f, 0.6f);
        // Three bands cross each wing, with the middle one in cream. They lie at z 1.2, beyond the
        // wood's half thickness of 0.9.
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 3; i++)
                c.Rod(Glaze(i == 1 ? Cream : Teal), 0.55f, 0.55f, 0, new(side * (5 + i * 1.5f), -3.6f + i * 2.2f, 1.2f),
                    new(side * (3.2f + i * 1.6f), -1.4f + i * 2.4f, 1.2f));
        for (var i = 0; i < 8; i++)
            c.Ball(Glaze(Cream), new(MathF.Sin(i * MathF.Tau / 8) * 1.6f, -5.6f + MathF.Cos(i * MathF.Tau / 8) * 1.6f, 1.2f),
                0.4f);
    });

    public static Sculpture Recorder { get; } = new(c =>
    {
        using var leaning = c.At(-7, -1.4f, 0, 0, 0, 48);
        var wood = new Material(new(214, 150, 84), Grain.Wood, 1, 0.5f, 0.3f);
        // The three turned pieces meet at y -3 and y -19, so those heights appear in two outlines
        // each and must change together. The hoops at -3.4 and -18.8 cover the joints.
        c.Turned(wood, "M0 1L2.6 1L2 -3L0 -3Z", 0.3f);
        c.Turned(wood, "M0 -3L1.9 -3L2.1 -19L0 -19Z", 0.3f);
        c.Turned(wood, "M0 -19L2.7 -19L2.2 -25L1.2 -28L0 -28Z", 0.3f);
        foreach (var (y, size) in new[] { (0.6f, 2.8f), (-3.4f, 2.3f), (-18.8f, 2.9f) })
            c.Hoop(Glaze(Cream), y, size, 0.55f);
        // Six holes run from y -5 to -16 at a fixed z of 2.1, which fits because the middle piece
        // only widens from 1.9 to 2.1 over its length.
        for (var i = 0; i < 6; i++)
            c.Ball(Dark, new(0, -5 - i * 2.2f, 2.1f), new Vector3(0.65f, 0.65f, 0.4f));
        c.Block(Dark, new(0, -22.4f, 2.4f), new(1.8f, 1.3f, 0.8f), 0.15f);
    });

    public static Sculpture Tent { get; } = new(c =>
    {
        var (cloth, inside) = (new Material(new(230, 164, 78), Grain.None, 1, 0, 0.15f), Dark.Of(new(70, 62, 84)));
        using (c.At(0, 0, 0, -8))
        {
            // The front is layered by thickness alone: cloth 18, dark opening 19.6, flaps 20.6.
            // Each thicker slab stands out past the one before at both ends of the tent, so the
            // opening hides the cloth and the flaps frame the opening. Keep that order when
            // resizing.
            c.Cut(cloth, "M-10 -0.4L10 -0.4L0 -16Z", 18, 0.7f);
            c.Cut(inside, "M-4 -0.4L4 -0.4L0 -12Z", 19.6f, 0.2f);
            // side does two jobs here. For the ridge ropes it picks front or back, at z 9 and -9,
            // and for the flaps, corner ropes and pegs it picks left or right.
            foreach (var side in new[] { -1, 1 })
            {
                c.Cut(cloth.Lit(0.14f), side < 0 ? "M-4.4 -0.4L-7 -0.4L-0.4 -13Z" : "M4.4 -0.4L7 -0.4L0.4 -13Z", 20.6f, 0.4f);
                c.Rod(Glaze(Cream), 0.25f, 0.25f, 0, new(0, -16, side * 9), new(0, -0.6f, side * 15));
                c.Rod(Glaze(Cream), 0.25f, 0.25f, 0, new(side * 7, -6, 8.6f), new(side * 13, -0.6f, 10));
                c.Rod(Oak, 0.5f, 0.5f, 0, new(side * 13.4f, 0, 10.4f), new(side * 13, -2, 10));
            }
            c.Rod(Oak, 0.7f, 0.7f, 0, new(0, -15, 9.4f), new(0, -19, 9.4f));
            c.Cut(Glaze(Teal), "M0 -19L4.4 -17.6L0 -16.2Z", 19.4f, 0.1f);
            // Each x gives one sole with four toes in a row above it, from x - 0.9 to x + 0.9. At
            // z 11.4 they stand ahead of the flaps, whose front is at 10.3.
            foreach (var x in new[] { -1.7f, 1.7f })                 // sleeping in
            {
                c.Ball(Glaze(new(236, 186, 150)), new(x, -1.7f, 11.4f), new Vector3(1.1f, 1.7f, 0.9f));
                for (var i = 0; i < 4; i++)
                    c.Ball(Glaze(new(236, 186, 150)), new(x - 0.9f + i * 0.6f, -3.5f, 11.5f), 0.42f);
            }
        }
    });

    public static Sculpture Shield { get; } = new(c =>
    {
        using var leaning = c.At(0, -0.6f, 0, 0, -10, -5);
        // The same outline serves the steel rim and the coloured field, so an edit here changes
        // both and the border stays even.
        const string outline = "M0 0C-8 -4 -10 -10 -10 -20L-5 -19L0 -21L5 -19L10 -20C10 -10 8 -4 0 0Z";
        c.Cut(Steel.Lit(0.12f), outline, 2.2f, 0.6f);
        // Scaling works from the bottom tip at y 0 and shortens the height from 21 to 17.6.
        // Raising the field by 1.7 shares the difference, leaving a rim of about 1.7 at both top
        // and bottom. The 0.6 in z brings it out in front of the steel.
        using (c.At(0, -1.7f, 0.6f, scale: 0.84f))
            c.Cut(Glaze(Teal), outline, 2.6f, 0.3f);
        c.Cut(Glaze(Mustard), "M-2 -2L-2 -18.4L0 -19L2 -18.4L2 -2L0 -1.4Z", 4, 0.2f);
        c.Cut(Glaze(Mustard), "M-8.2 -11L8.2 -11L8 -14.6L-8 -14.6Z", 4, 0.2f);
        c.Ball(Brass, new(0, -12.8f, 2), new Vector3(3, 3, 1.6f));
        foreach (var (x, y) in new[] { (-8.9f, -17.6f), (8.9f, -17.6f), (-7.6f, -7), (7.6f, -7) })
            c.Ball(Brass, new(x, y, 1.3f), 0.75f);
    });

    public static Sculpture LongBow { get; } = new(c =>
    {
        using var leaning = c.At(-2, -1, 0, 0, 0, 14);
        c.Bend(Oak.Lit(0.05f), 0.7f, 0.7f, 0, new(0, 0, 0), new(1.4f, -1.4f, 0), new(6, -8, 0), new(7.4f, -15, 0),
            new(6, -22, 0), new(1.4f, -28.6f, 0), new(0, -30, 0));
        c.Rod(Glaze(Teal), 1.2f, 1.2f, 0, new(7.3f, -13, 0), new(7.3f, -17, 0));
        // The string is tied near both tips of the bow and pulled back to x -4 at y -15, the
        // height of the arrow. The arrow's tail at -5 lies just behind that corner, so string and
        // arrow have to be moved as a pair.
        c.Rod(Glaze(Cream), 0.22f, 0.22f, 0, new(0.4f, -0.6f, 0), new(-4, -15, 0), new(0.4f, -29.4f, 0));
        c.Rod(Oak.Lit(0.25f), 0.5f, 0.5f, 0, new(-5, -15, 0.6f), new(13, -15, 0.6f));
        c.Ball(Glaze(Apricot), new(14, -15, 0.6f), new Vector3(2.2f, 1.7f, 1.7f));                  // a rubber tip
        // The two feathers mirror each other about the arrow's line at y -15, reaching 2.6 above
        // and below it. Each path is written out because the outline is text and cannot be
        // multiplied by side.
        foreach (var side in new[] { -1, 1 })
            c.Cut(Glaze(Mustard), side < 0 ? "M-5 -15L-8 -17.6L-4.4 -17.6L-1 -15Z"
                : "M-5 -15L-8 -12.4L-4.4 -12.4L-1 -15Z", 1.4f, 0.2f);
    });

    public static Sculpture Skis { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            // The roll has the sign of side, so the skis open outward towards their tips. The
            // poles below roll the opposite way and start further out, so they lean in and pass in
            // front of the skis near the top.
            using (c.At(side * 3, -0.4f, 0, 0, 0, side * 7))
            {
                c.Cut(Glaze(Teal), "M-1.7 0L1.7 0L1.9 -27C1.7 -30 0.7 -31 0 -31C-0.7 -31 -1.7 -30 -1.9 -27Z", 1.1f, 0.35f);
                foreach (var y in new[] { -23, -20.6f })
                    c.Block(Glaze(Cream), new(0, y, 0.2f), new(4.2f, 1.1f, 1.5f), 0.3f);
                c.Block(Dark, new(0, -11, 1.2f), new(3, 6, 1.6f), 0.5f);
                c.Block(Glaze(Mustard), new(0, -12, 2), new(3.6f, 1.3f, 1.4f), 0.4f);
            }
            using (c.At(side * 9.4f, -0.4f, 1, 0, 0, side * -9))
            {
                c.Rod(Steel.Lit(0.2f), 0.45f, 0.45f, 0, new(0, 0, 0), new(0, -22, 0));
                c.Rod(Dark, 0.9f, 0.9f, 0, new(0, -20, 0), new(0, -23.4f, 0));
                c.Hoop(Glaze(Mustard), -2.4f, 1.7f, 0.4f);
                c.Rod(Glaze(Mustard), 0.25f, 0.25f, 0, new(-1.7f, -2.4f, 0), new(1.7f, -2.4f, 0));
            }
        }
    });

    public static Sculpture Shuttlecock { get; } = new(c =>
    {
        using var leaning = c.At(0, -3, 0, 0, 16, 28);
        c.Ball(Cork.Lit(0.25f), default, 2.8f);
        c.Hoop(Glaze(Teal), -1.2f, 2.7f, 0.6f);
        // The frame's y axis points down and slightly inward, so a feather drawn towards negative
        // y rises and fans out. It starts 2 from the middle and moves out 0.36 for each unit it
        // rises.
        foreach (var (i, at) in Circle(12, 1, 0).Index())
            using (c.Along(new(at.X * 2, -1.6f, at.Z * 2), new(at.X * -0.36f, 1, at.Z * -0.36f), at))
            {
                c.Cut(Glaze(i % 2 == 0 ? new(244, 238, 226) : new(228, 222, 210)),
                    "M-0.5 -3L0.5 -3L1.9 -10C1.6 -12.4 -1.6 -12.4 -1.9 -10Z", 0.6f, 0.2f);
                c.Rod(Glaze(Cream), 0.3f, 0.2f, 0, new(0, 0, 0), new(0, -10, 0.3f));
            }
        // The radii are worked out from the feathers' slope: at y -4.6 a feather has risen 3 and
        // stands about 3.1 out, and at -6.4 about 3.7. A new slope above needs new radii here.
        foreach (var (y, radius) in new[] { (-4.6f, 3.1f), (-6.4f, 3.8f) })
            c.Hoop(Glaze(Teal), y, radius, 0.22f);
    });

    public static Sculpture TableTennis { get; } = new(c =>
    {
        using (c.At(0, -0.6f, 0, 0, -8, 24))
        {
            c.Cut(Oak.Lit(0.2f), "M-1.4 0L1.4 0L1.6 -7C8 -9 8.6 -21 0 -21.6C-8.6 -21 -8 -9 -1.6 -7Z", 1.2f, 0.4f);
            // The rubber is 2.4 thick against the wood's 1.2, so this single slab shows on both
            // faces of the bat, while its smaller outline leaves a wooden edge.
            c.Cut(Glaze(new(206, 84, 84)), "M-4.4 -9.2L4.4 -9.2C8 -12 7.6 -20.6 0 -21C-7.6 -20.6 -8 -12 -4.4 -9.2Z", 2.4f, 0.4f);
            c.Rod(Glaze(Teal), 1.5f, 1.3f, 0, new(0, -1, 0), new(0, -6, 0));
        }
        c.Ball(Glaze(new(250, 246, 234)), new(-4.6f, -2.6f, 4), 2.6f);
        // Three balls shrinking from 0.6 to 0.3 trail away from the large one at the same z of 4
        // and suggest its path.
        foreach (var (x, y, size) in new[] { (-8.4f, -5f, 0.6f), (-10.4f, -7.4f, 0.45f), (-12.4f, -6, 0.3f) })
            c.Ball(Glaze(new(250, 246, 234)), new(x, y, 4), size);
    });

    public static Sculpture Joystick { get; } = new(c =>
    {
        c.Block(Dark, new(0, -2.4f, 0), new(16, 4.8f, 14), 1.3f);
        c.Block(Steel, new(0, -5, 0), new(13, 0.8f, 11), 0.3f);
        c.Ball(Dark, new(-1.4f, -5.4f, 0), new Vector3(3.4f, 2, 3.4f));
        // The stick starts inside the dark ball at its foot and ends inside the knob, so neither
        // end is seen. Leaning it differently means moving the knob as well.
        c.Rod(Steel, 0.9f, 0.9f, 0, new(-1.4f, -6, 0), new(0.6f, -14, 0));
        c.Ball(Glaze(Apricot), new(1, -16, 0), 3.3f);
        foreach (var (z, tint) in new[] { (2.8f, Teal), (-1.4f, Mustard) })
            c.Ball(Glaze(tint), new(5, -5.7f, z), new Vector3(1.5f, 1, 1.5f));
        c.Bend(Dark, 0.5f, 0.5f, 0, new(-7, -2, -4), new(-11, -0.6f, -2), new(-12, -0.6f, 3), new(-16, -0.6f, 5));
    });

    public static Sculpture Clover { get; } = new(c =>
    {
        c.Turned(Glaze(Sky), "M0 0L3 0L4 -5L4.4 -5L4.4 -6.4L0 -6.4Z", 0.3f);
        c.Bend(Green, 0.7f, 0.6f, 0, new(0, -6, 0), new(0.8f, -9.4f, 0.2f), new(0, -16, 0.4f));
        // Starting at 45 degrees puts the four leaves on the diagonals. The pale arc on each lies
        // at z 0.6, just above the leaf's half thickness of 0.55.
        for (var i = 0; i < 4; i++)
            using (c.At(0, -16, 1, 0, -10, 45 + i * 90))
            {
                c.Cut(Green.Lit(i % 2 * 0.12f),
                    "M0 -0.6C-1.6 -2 -4 -4.4 -3.3 -7C-2.4 -8.8 -0.8 -8.4 0 -6.8C0.8 -8.4 2.4 -8.8 3.3 -7C4 -4.4 1.6 -2 0 -0.6Z",
                    1.1f, 0.35f);
                c.Bend(Green.Lit(0.5f), 0.3f, 0.3f, 0, new(-1.9f, -4.2f, 0.6f), new(0, -5.2f, 0.6f), new(1.9f, -4.2f, 0.6f));
            }
        c.Ball(Green.Lit(-0.15f), new(0, -16, 1.4f), 0.9f);
    });

    public static Sculpture Timer { get; } = new(c =>
    {
        var shell = Glaze(new(244, 176, 76));
        c.Turned(shell, "M0 0L4 0C6.4 -1 7.4 -3.4 7.4 -5.4L0 -5.4Z", 0.3f);                   // a chicken that counts
        c.Hoop(White, -5.8f, 7.2f, 0.55f);
        // Twenty-four marks stand around the base, and each fourth one is twice as tall, which
        // gives six long marks.
        foreach (var (i, at) in Circle(24, 7.5f, -4.4f).Index())
            c.Block(Dark, at, new(0.4f, i % 4 == 0 ? 1.6f : 0.8f, 0.5f), 0.1f);
        // The upper shell starts at y -6.4 and the base ends at -5.4. The white hoop at -5.8 fills
        // the gap between them and makes the seam the timer turns on.
        c.Turned(shell.Lit(0.1f), "M0 -6.4L7.2 -6.4C7 -10.6 4.6 -13 0 -13.4Z", 0.3f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Dark, c.Skin(new(side * 2.2f, -9.8f, 0), Vector3.UnitZ), new Vector3(0.65f, 0.8f, 0.4f));
            using (c.At(side * 6.6f, -8.6f, 0, 0, 0, side * -24))
                c.Ball(shell, default, new Vector3(1.2f, 2.6f, 2.4f));
        }
        // Both ends of the beak come from the same surface point, the tip being 2.4 further out
        // and 0.4 lower. It therefore stays attached if the head's outline changes.
        c.Rod(Glaze(new(224, 104, 52)), 1.1f, 0.2f, 0, c.Skin(new(0, -8.8f, 0), Vector3.UnitZ),
            c.Skin(new(0, -8.8f, 0), Vector3.UnitZ) + new Vector3(0, 0.4f, 2.4f));
        foreach (var (z, high) in new[] { (1.8f, -14.2f), (0, -15), (-1.8f, -14.2f) })
            c.Ball(Glaze(new(214, 84, 66)), new(0, high, z), new Vector3(1, 1.5f, 1.3f));
    });

    public static Sculpture Battery { get; } = new(c =>
    {
        using var leaning = c.At(0, -0.4f, 0, 0, 0, 10);
        c.Turned(Steel, "M0 0L3.4 0L3.4 -14L0 -14Z", 0.3f);
        // The coloured sleeves have radius 3.6 over a steel core of 3.4. They meet at y -9.6 and
        // stop short of the core's ends, leaving a steel rim at top and bottom.
        c.Turned(Glaze(new(52, 62, 84)), "M0 -0.8L3.6 -0.8L3.6 -9.6L0 -9.6Z", 0.2f);
        c.Turned(Brass, "M0 -9.6L3.6 -9.6L3.6 -13.4L0 -13.4Z", 0.2f);
        c.Turned(Steel.Lit(0.2f), "M0 -14L1.4 -14L1.4 -15.6L0 -15.6Z", 0.25f);
        // At 8 thick the bolt is deeper than the battery's width of 7.2, so it breaks through the
        // curved side in front and behind. The plus sign, made of two rods at z 3.8, is on the
        // front only.
        c.Cut(Glaze(Mustard), "M0.8 -9L-2 -4.8L-0.3 -4.8L-0.9 -1.6L2 -5.8L0.3 -5.8Z", 8, 0.1f);
        c.Rod(Dark, 0.35f, 0.35f, 0, new(-1, -11.6f, 3.8f), new(1, -11.6f, 3.8f));
        c.Rod(Dark, 0.35f, 0.35f, 0, new(0, -12.6f, 3.8f), new(0, -10.6f, 3.8f));
    });

    public static Sculpture Plug { get; } = new(c =>
    {
        using (c.At(4, -4, 0, -20, 0, 74))
        {
            c.Turned(Glaze(Cream), "M0 3L1.4 3L3.6 -0.4L3.8 -5L0 -5Z", 0.4f);
            c.Hoop(Glaze(Teal), -3.6f, 4.1f, 0.5f);
            foreach (var side in new[] { -1, 1 })
                c.Rod(Brass, 0.75f, 0.7f, 0, new(side * 1.8f, -5, 0), new(side * 1.8f, -10, 0));
        }
        // The cord is drawn outside the plug's frame, so it lies in plain coordinates. Its first
        // point is where the plug's rear, local y 3, ends up after the tilt, about (1.3, -3.2, 1).
        // If the plug is moved or turned, that point must be found again.
        c.Bend(Dark, 0.75f, 0.75f, 0, new(1.4f, -3.2f, 0), new(-3, -1.4f, 0), new(-7, -1, 3), new(-10, -4, 3), new(-8, -8, 1),
            new(-5, -5, -1), new(-8, -1, -2), new(-14, -0.8f, 0));
    });

    public static Sculpture WasteBasket { get; } = new(c =>
    {
        var wire = Steel.Lit(0.1f);
        // The outline climbs the outside and comes back down the inside, 0.6 further in, to a
        // floor 0.8 thick. That makes the basket hollow and lets the paper sit inside.
        c.Turned(Glaze(new(96, 110, 128)), "M0 0L6 0L7.8 -15L7.2 -15L5.4 -0.8L0 -0.8Z", 0.2f);
        // Each of 16 points on the foot sends up two wires, one turned 2.4 sixteenths (54 degrees)
        // each way, so the 32 wires cross as a lattice. They start at radius 6.4 and end at 8.2,
        // just outside the basket and near its hoops.
        foreach (var (i, at) in Circle(16, 1, 0).Index())
            foreach (var lean in new[] { -1, 1 })
            {
                var (sin, cos) = MathF.SinCos((i + lean * 2.4f) * MathF.Tau / 16);
                c.Rod(wire, 0.28f, 0.28f, 0, at * 6.4f, new(sin * 8.2f, -15, cos * 8.2f));
            }
        c.Hoop(wire, -15.2f, 8, 0.6f);
        c.Hoop(wire, -0.4f, 6.4f, 0.6f);
        // Missed.
        foreach (var (x, y, z, size) in new[] { (-3f, -15f, 1.4f, 3.3f), (3, -15.4f, 2, 3), (0.4f, -17.4f, -2, 3.2f),
            (10.4f, -2, 5, 2.3f) })
            for (var i = 0; i < 7; i++)
                using (c.At(x, y, z, i * 67, i * 43, i * 31))
                    c.Block(Glaze(i % 2 == 0 ? new(240, 232, 214) : new(228, 218, 200)), default,
                        new Vector3(1.7f, 1.3f, 1.5f) * size * 0.72f, 0.25f);
    });

    public static Sculpture Bus { get; } = new(c =>
    {
        var paint = Glaze(new(92, 146, 150));
        // Body, roof and stripe are 9, 8.6 and 9.4 deep, so the stripe stands out and the roof
        // steps in. The windows at 9.5 run right through the bus, and one block makes a pair.
        c.Block(paint, new(0, -7.4f, 0), new(24, 10.4f, 9), 1.9f);
        c.Block(Glaze(Cream), new(0, -12.4f, 0), new(23, 3, 8.6f), 1.3f);
        c.Block(Glaze(Mustard), new(0, -6, 0), new(24.4f, 0.9f, 9.4f), 0.4f);
        for (var i = 0; i < 4; i++)
            c.Block(Glass(new(250, 226, 150)), new(-8 + i * 4.6f, -9.2f, 0), new(3.7f, 3.4f, 9.5f), 0.6f);
        c.Block(Glass(new(206, 226, 230)), new(11.4f, -9, 0), new(1.8f, 4, 7), 0.6f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Glass(new(252, 232, 160)), new(12, -4.4f, side * 3), new Vector3(0.7f, 1.1f, 1.1f));
            // The pitch of 90 degrees turns the wheel's axis to point sideways, with local
            // negative y facing positive z. Multiplying the hub's -1.2 by side therefore puts it
            // on the outer face on both sides of the bus.
            foreach (var x in new[] { -7, 7 })
                using (c.At(x, -2.7f, side * 4.2f, 0, 90))
                {
                    c.Turned(Dark, "M0 -0.9L2.2 -0.9L2.2 0.9L0 0.9Z", 0.4f);
                    c.Ball(Brass, new(0, side * -1.2f, 0), new Vector3(1.1f, 0.5f, 1.1f));
                }
        }
        // Off to the sea: a suitcase with straps, and a swimming ring.
        c.Block(Hide, new(-4.6f, -15.4f, 0), new(6, 3.4f, 5), 0.5f);
        // The straps are 0.2 taller and deeper than the suitcase, so they show all round it.
        foreach (var x in new[] { -6.4f, -2.8f })
            c.Block(Glaze(Mustard), new(x, -15.4f, 0), new(0.6f, 3.6f, 5.2f), 0.2f);
        c.Bend(Dark, 0.26f, 0.26f, 0, new(-5.5f, -17, 0), new(-5.3f, -17.9f, 0), new(-3.9f, -17.9f, 0), new(-3.7f, -17, 0));
        c.Ring(White, new(2.4f, -16.2f, 0), 2, 0.66f);
        // Each stripe follows the ring's own centre and radius for 0.42 of a fifth of the circle,
        // leaving white between. Its tube of 0.7 is slightly thicker than the ring's 0.66, so red
        // covers white.
        for (var i = 0; i < 5; i++)
            c.Bend(Glaze(Red), 0.7f, 0.7f, 0, [.. Enumerable.Range(0, 4).Select(at => MathF.SinCos((i + at * 0.14f) * MathF.Tau / 5)).Select(at => new Vector3(2.4f + at.Sin * 2, -16.2f + at.Cos * 2, 0))]);
    });

    public static Sculpture PetRock { get; } = new(c =>
    {
        var stone = new Material(new(150, 150, 158), Grain.Stone, 1, 0.8f);
        c.Ball(stone, new(0, -4.6f, 0), new Vector3(8, 5.2f, 5.6f));
        // The join of 2 blends this ball into the first, giving one uneven stone rather than two
        // touching balls.
        c.Ball(stone, new(3, -5.4f, -1), new Vector3(5.4f, 5.4f, 5), join: 2);
        foreach (var side in new[] { -1, 1 })
        {
            // Eyes are found on the finished stone, so both balls have to be drawn first. Both
            // pupils get the same offset, and so look the same way.
            var eye = c.Skin(new(side * 2 - 0.6f, -6, 0), new(0, -0.1f, 1));
            c.Ball(White, eye, new Vector3(1.6f, 1.6f, 0.8f));
            c.Ball(Dark, eye + new Vector3(0.3f, 0.4f, 0.6f), new Vector3(0.85f, 0.85f, 0.4f));
        }
        // The mouth is four surface points whose height changes with the square of x: -2.6 in the
        // middle, -3.08 at x -2 and -2.72 at x 1. Since negative is up, the ends rise into a
        // lopsided smile.
        c.Bend(Dark, 0.25f, 0.25f, 0,
            [.. new[] { -2f, -1, 0, 1 }.Select(x => c.Skin(new(x, -2.6f - x * x * 0.12f, 0), Vector3.UnitZ))]);
        c.Leaf(Green, new(1.4f, -10.4f, 0), 3.4f, 0, 0, 34);
        c.Leaf(Green, new(1.2f, -10.4f, 0), 2.8f, 0, 0, -30);
    });
}
