/*
 * Models fruit, plants and a snail as static get-only properties, each filled once during the
 * class's static initialisation with a Sculpture built from a lambda. The lambda draws parts on a
 * builder, c, where height is negative y, so a part at y -16 stands above one at -4, and front
 * detail sits at positive z. Frames opened with c.At last until their using ends, and they nest.
 * c.Skin turns a starting point inside a body and a direction into a position for a detail, so it
 * is called after that body is drawn. Spiral serves the snail's shell alone.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Kit;

/// <summary>Things to search for that grew, and who eats them.</summary>
public static partial class Finds
{
    public static Sculpture Snail { get; } = new(c =>
    {
        var (body, shell) = (Glaze(new(214, 184, 128)), Glaze(new(190, 116, 66)));
        c.Bend(body, 1, 2, 0, new(-12, -1, 0), new(-6, -1.6f, 0), new(3, -2, 0), new(8, -3.4f, 0), new(10, -9, 0));
        c.Ball(body, new(10.4f, -10.4f, 0), new Vector3(2.8f, 2.5f, 2.4f), join: 0.8f);
        // Both eyestalks mirror in z through side, but the 0.7 added to the pupil's z is not
        // multiplied by it. The pupils land at z -1.3 and 2.7, so both look the same way, forward
        // and towards the front.
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(body, 0.6f, 0.5f, 0.5f, new(10.6f, -11.6f, side), new(12.2f, -16, side * 2));
            c.Ball(White, new(12.3f, -16.6f, side * 2), 1.3f);
            c.Ball(Dark, new(13, -16.7f, side * 2 + 0.7f), 0.7f);
        }
        c.Bend(Dark, 0.18f, 0.18f, 0, new(11, -9.6f, 2.2f), new(12, -9.2f, 2), new(12.9f, -9.8f, 1.4f));
        c.Ball(shell, new(-1.6f, -9, 0), new Vector3(7.6f, 7.6f, 3.4f));
        // Twelve bands in alternating shades make one unbroken coil. Band i covers steps i * 2.5
        // to i * 2.5 + 2.5, where the next begins, and its end thickness of 2.26 - i * 0.14 equals
        // the next band's start. Change one of these numbers and its partner must follow, or the
        // coil shows steps or gaps.
        for (var i = 0; i < 12; i++)
            c.Rod(i % 2 == 0 ? shell : shell.Lit(0.3f), 2.4f - i * 0.14f, 2.26f - i * 0.14f, i == 0 ? 0
                : 0.15f, [.. Enumerable.Range(0, 6).Select(step => Spiral(i * 2.5f + step * 0.5f))]);
        using (c.At(-2.4f, -17, 0, 0, 0, -8))             // a house has a chimney
        {
            c.Turned(Glaze(Teal), "M0 1L1.4 1L1.4 -2.4L0 -2.4Z", 0.2f);
            c.Hoop(Glaze(Teal).Lit(0.1f), -2.6f, 1.5f, 0.5f);
        }
    });

    /// <summary>
    /// Gives a point on a coil around (-1.6, -9), the centre of the shell ball. From step 0 to 30
    /// the angle runs from 1.2 to 15 radians, a little over two turns, while the radius shrinks
    /// from 6.2 to 0.2 and z climbs from 1.4 to 4.7. Past step 31 the radius turns negative and the
    /// coil would open again on the opposite side, so a thirteenth band does not fit.
    /// </summary>
    private static Vector3 Spiral(float step)
    {
        var (sin, cos) = MathF.SinCos(step * 0.46f + 1.2f);
        return new(-1.6f + cos * (6.2f - step * 0.2f), -9 + sin * (6.2f - step * 0.2f), 1.4f + step * 0.11f);
    }

    public static Sculpture Apple { get; } = new(c =>
    {
        var skin = Glaze(new(176, 190, 74));
        c.Turned(skin, "M0 -1L1.6 0C6 -0.6 7.4 -8 3.4 -10.4C1.8 -11 0.8 -10.6 0 -9Z", 0.3f);
        c.Blush(skin, new(214, 74, 56, 230), new(5, -6, 3.6f), 6.4f);
        c.Bend(Stalk, 0.4f, 0.5f, 0, new(0, -9, 0), new(0.2f, -11.6f, 0), new(1, -13, 0));
        c.Leaf(Green, new(0.4f, -11.4f, 0), 4.4f, -20, 10, 62);
        // The dark spot is found on the apple's surface, while the hole below is a fixed point in
        // nearly the same direction (-2.2 to 5, against -0.4 to 1). A new apple outline moves the
        // spot by itself, but hole has to be moved by hand.
        c.Ball(Dark.Of(Cocoa), c.Skin(new(0, -5.6f, 0), new(-0.4f, 0, 1)), new Vector3(1.3f, 1.3f, 0.5f));
        // The worm's body, eyes and hat are all offsets from this point, so moving it carries them
        // along. The body ends at hole + (-2.6, -4, 3), which is the head that the eyes and hat
        // are placed around.
        var hole = new Vector3(-2.2f, -5.6f, 5);
        c.Bend(Glaze(Pink), 0.9f, 0.95f, 0, hole, hole + new Vector3(-0.6f, 0.2f, 2.4f), hole + new Vector3(-2, -2.6f, 3),
            hole + new Vector3(-2.6f, -4, 3));
        foreach (var side in new[] { -1, 1 })
            c.Ball(Dark, hole + new Vector3(-2.6f + side * 0.4f, -4.2f, 3.8f), 0.22f);
        using (c.At(hole.X - 2.7f, hole.Y - 4.8f, hole.Z + 2.9f, 0, 0, -12))          // Sunday
        {
            c.Turned(Dark, "M0 0L1.3 0L1.3 -0.2L0 -0.2Z", 0.12f);
            c.Turned(Dark, "M0 0L0.7 0L0.8 -1.6L0 -1.6Z", 0.12f);
        }
    });

    public static Sculpture Pear { get; } = new(c =>
    {
        var skin = new Material(new(206, 196, 84), Grain.Stone, 0.6f, 0.35f, 0.3f);
        // A using declaration holds the frame until the lambda ends, so the stalk, leaf and blush
        // tilt by the same 5 degrees as the fruit.
        using var leaning = c.At(0, 0, 0, 0, 0, 5);
        c.Turned(skin, "M0 0L1.6 0C7.8 -1.4 6.6 -8 3.6 -10.6C2.4 -12.4 2.6 -15.2 0 -15.6Z", 0.3f);
        c.Blush(skin, new(222, 132, 62, 200), new(4.4f, -5, 3), 5);
        c.Bend(Stalk, 0.5f, 0.6f, 0, new(0, -15, 0), new(0.4f, -17.4f, 0), new(1.8f, -19, 0));
        c.Leaf(Green, new(0.4f, -16.8f, 0), 5, -10, 0, -64);
    });

    public static Sculpture Lemon { get; } = new(c =>
    {
        var peel = new Material(new(244, 202, 66), Grain.Stone, 0.6f, 0.3f, 0.35f);
        // The outline is drawn upright and the roll of 80 degrees lays the lemon almost flat. The
        // leaf stays outside this frame and is placed in plain coordinates, so it does not follow
        // if the lemon is moved.
        using (c.At(-3, -4.2f, -2, -14, 0, 80))
            c.Turned(peel, "M0 6.8L0.9 6.4C5.6 4 5.6 -4 1.2 -6L0.9 -7.4L0 -7.6Z", 0.3f);
        c.Leaf(Green, new(-9.4f, -4.6f, -1), 5, 0, 0, -36);
        using (c.At(5, -4, 4.4f, 14, 8))
        {
            // The pitch of 90 turns the half peel's axis from upright to front-facing, with its
            // dome behind. It closes before the pith and segments are drawn, because those are
            // already laid out flat in x and y.
            using (c.At(0, 0, 0, 0, 90))
                c.Turned(peel, "M0 3C3.4 2.4 4.2 1 4.2 0L0 0Z", 0.2f);
            c.Ball(White, new(0, 0, 0.1f), new Vector3(4, 4, 0.4f));
            // Eight segments at 45 degrees fill the circle. They reach from 0.8 to 3.2 out from
            // the middle, which leaves a white rim inside the disc of 4.
            for (var i = 0; i < 8; i++)
                using (c.At(0, 0, 0.5f, 0, 0, i * 45))
                    c.Cut(Glass(new(248, 214, 92)), "M0 -0.8L1 -2.8L0 -3.2L-1 -2.8Z", 0.6f, 0.2f);
        }
    });

    public static Sculpture Grapes { get; } = new(c =>
    {
        using var hanging = c.At(0, 0, 0, 0, 0, 6);
        // Rows hold 1, 2, 4, 6, 8 and 10 grapes from the bottom up, 31 in all, on circles growing
        // from 0 to 6.75. Math.Max gives the lowest row its single grape, since row * 2 is 0
        // there. Odd grapes hang 0.7 lower and depth is squeezed to 0.8, which breaks up the neat
        // rings.
        for (var row = 0; row < 6; row++)
            foreach (var (i, at) in Circle(Math.Max(1, row * 2), row * 1.35f, -2.2f - row * 2.5f).Index())
                c.Ball(new(i % 3 == 0 ? new(126, 82, 152) : i % 3 == 1 ? new(108, 66, 136)
                    : new(142, 92, 160), Grain.None, 1, 0, 0.6f), at * new Vector3(1, 1, 0.8f) + new Vector3(0, i % 2 * 0.7f, 0),
                    2.05f);
        c.Bend(Stalk, 0.6f, 0.8f, 0, new(0, -15, 0), new(0, -18.4f, 0), new(1.6f, -21, 0));
        foreach (var (x, roll) in new[] { (-1f, -72f), (-2.4f, -34), (0, -108) })
            c.Leaf(Green, new(x, -17.6f, 1.4f), 7, 0, 14, roll);
        c.Bend(Green, 0.3f, 0.2f, 0, new(0.6f, -18, 0.6f), new(4, -20, 1), new(6.4f, -18, 1), new(5, -16.4f, 1.4f),
            new(4.2f, -18, 1.6f), new(6, -19, 2), new(8.4f, -17.4f, 2));
    });

    public static Sculpture Coconut { get; } = new(c =>
    {
        var husk = new Material(new(116, 74, 46), Grain.Wood, 1, 1);
        c.Turned(husk, "M0 0C8.4 0 8.8 -7 7.6 -9.6L0 -9.6Z", 0.3f);
        c.Turned(Glaze(Cream), "M0 -9.4L7 -9.4L7 -10.2L0 -10.2Z", 0.4f);
        c.Ball(Glass(new(214, 226, 220)), new(0, -10.6f, 0), new Vector3(5.6f, 0.3f, 5.6f));
        // Each mark starts inside the husk at its own x and y and is pushed out along z to the
        // surface, so the three follow the curve of the shell.
        foreach (var (x, y) in new[] { (-1.6f, -5.6f), (1.6f, -5.6f), (0, -3.4f) })
            c.Ball(husk.Lit(-0.5f), c.Skin(new(x, y, 0), Vector3.UnitZ), new Vector3(0.8f, 0.8f, 0.4f));
        c.Rod(Glaze(Pink), 0.6f, 0.6f, 0, new(-2, -10, 0), new(-4.6f, -19, 0));
        // Starts exactly where the first piece ends, at (-4.6, -19, 0), so that the two straight
        // rods read as one straw with a kink.
        c.Rod(Glaze(Pink), 0.6f, 0.6f, 0, new(-4.6f, -19, 0), new(-8, -20.4f, 0));
        using (c.At(3, -10, 1, 0, 26, 14))                  // on holiday
        {
            c.Rod(Oak, 0.3f, 0.3f, 0, default, new(0, -12, 0));
            // Each panel is drawn pointing up, then pitched 112 degrees, 22 past level, so the
            // parasol droops. Its outer edge then reaches about 5.6 sideways, where an eighth of
            // the circle needs a half width of 2.3; the 2.6 used makes neighbours overlap rather
            // than leave slits.
            for (var i = 0; i < 8; i++)
                using (c.At(0, -12, 0, i * 45, 112))
                    c.Cut(Glaze(i % 2 == 0 ? Mustard : Cream), "M0 0L-2.6 -6L2.6 -6Z", 0.4f, 0.15f);
            c.Ball(Oak, new(0, -12.4f, 0), 0.5f);
        }
    });

    public static Sculpture Carrot { get; } = new(c =>
    {
        var orange = Glaze(new(232, 126, 48));
        using var leaning = c.At(-6, -1, 0, 0, 0, 40);
        c.Turned(orange, "M0 0C0.6 -4 3.6 -11 3.6 -16C3 -18.4 1.2 -18.6 0 -18.4Z", 0.3f);
        // Both ends of a crease are surface points, found with directions 0.5 to either side of
        // way. For way -0.5 they point to x -1 and x 0. The creases therefore shorten by
        // themselves as the carrot narrows to its tip.
        foreach (var (y, way) in new[] { (-15.4f, -0.5f), (-12.6f, 0.6f), (-9.6f, -0.3f), (-6.4f, 0.4f) })
            c.Rod(orange.Lit(-0.25f), 0.25f, 0.18f, 0, c.Skin(new(0, y, 0), new(way - 0.5f, 0, 1)),
                c.Skin(new(0, y + 0.2f, 0), new(way + 0.5f, 0, 1)));
        // Each frond fans out by lean, which also sets a slight pitch and z shift to keep the
        // fronds apart. Leaves climb the stem in steps of 0.18 of size, alternating at 44 and -44
        // degrees, and the fifth stands straight as the tip.
        foreach (var (lean, size) in new[] { (-40f, 7f), (-15, 9f), (12, 9.4f), (36, 7.4f) })
            using (c.At(0, -18, lean * 0.02f, 0, lean * 0.3f, lean))
                for (var i = 0; i < 5; i++)
                    c.Leaf(i % 2 == 0 ? Green : Green.Lit(0.14f), new(0, -size * i * 0.18f, 0), 4.4f, 0, 0, i == 4 ? 0
                        : i % 2 == 0 ? 44 : -44);
    });

    public static Sculpture Onion { get; } = new(c =>
    {
        var skin = Glaze(new(206, 134, 66));
        c.Turned(skin, "M0 -0.4L1.4 -0.4C7.6 -1.6 6.8 -7.6 2.4 -9.4C1.2 -10.4 1 -12 1.3 -14L0 -14Z", 0.3f);
        // Ten lines run from base to neck, 0.63 radians apart, which adds up to 6.3, about one
        // full turn. Each joins six surface points, so the heights listed must stay within the
        // onion's outline.
        for (var i = 0; i < 10; i++)
            c.Bend(skin.Lit(-0.2f), 0.14f, 0.14f, 0, [.. new[] { -1.6f, -3, -5, -7, -8.8f, -10.6f }
                .Select(y => c.Skin(new(0, y, 0), new(MathF.Sin(i * 0.63f), 0, MathF.Cos(i * 0.63f))))]);
        foreach (var (x, roll) in new[] { (-0.4f, -16f), (0.5f, 12) })
            c.Leaf(Green, new(x, -13, 0), 7, 0, 0, roll);
        // Made like a halved fruit: only the skin is pitched by 90 degrees to face front, while
        // the pale disc and its rings stay flat in the outer frame. The rings have radii 0.8, 1.8
        // and 2.8, inside the disc's 3.6.
        using (c.At(7, -4, 3.4f, 16, 6))                   // every layer a ring
        {
            using (c.At(0, 0, 0, 0, 90))
                c.Turned(skin, "M0 3C3 2.4 3.8 1 3.8 0L0 0Z", 0.2f);
            c.Ball(Glaze(Cream), default, new Vector3(3.6f, 3.6f, 0.4f));
            for (var i = 0; i < 3; i++)
                c.Ring(Glaze(new(190, 206, 140)), new(0, 0, 0.4f), 0.8f + i, 0.18f);
        }
    });

    public static Sculpture Toadstool { get; } = new(c =>
    {
        var cap = Glaze(new(214, 108, 62));
        c.Turned(Glaze(Cream), "M0 0L3.6 0C2.6 -3 2.4 -6 2.8 -9.4L0 -9.4Z", 0.4f);
        c.Turned(cap.Lit(0.4f), "M0 -8.6L7.4 -8.4L7 -9L0 -9.4Z", 0.3f);
        c.Turned(cap, "M0 -9L8 -8.8C8.4 -13 5 -16.4 0 -16.8Z", 0.5f);
        // x and y here are directions and not places: they are combined with z 1 and followed from
        // (0, -10, 0) to the cap's surface. A y of -2.6 points steeply up and lands near the
        // crown, and -0.5 lands low on the front.
        foreach (var (x, y, size) in new[] { (-0.6f, -0.9f, 1.4f), (0.6f, -0.6f, 1.2f), (0.1f, -1.8f, 1.3f), (1.4f, -0.8f, 0.9f),
            (-1.4f, -0.5f, 1), (0.8f, -2.4f, 0.8f), (-0.9f, -2.6f, 0.9f) })
            c.Ball(White, c.Skin(new(0, -10, 0), new(x, y, 1)), size);
        // The door is a slab 7 deep running through the stem, so its front stands near z 3.5,
        // ahead of the stem's widest radius of 3.3 or so at door height and just behind the knob
        // at 3.6.
        c.Cut(Glaze(Teal), "M-1.3 0L1.3 0L1.3 -3C1.3 -4.8 -1.3 -4.8 -1.3 -3Z", 7, 0.15f);      // to let
        c.Ball(Brass, new(0.8f, -1.8f, 3.6f), 0.3f);
        foreach (var x in new[] { -4.6f, 4.8f })
            c.Leaf(Green, new(x, 0, 1), 4, 0, 0, x * 4);
    });

    public static Sculpture Garlic { get; } = new(c =>
    {
        var skin = Glaze(new(242, 232, 222));
        // Eight cloves overlap in a ring. The first has a join of 0 because nothing has been drawn
        // yet for it to blend with; the others take 0.25 to melt into the bulb.
        foreach (var (i, at) in Circle(8, 3, -3.8f).Index())
            c.Ball(i % 2 == 0 ? skin : skin.Of(new(222, 196, 208)), at, new Vector3(2.4f, 3.8f, 2.4f), i == 0 ? 0 : 0.25f);
        c.Bend(skin, 3.4f, 0.7f, 1.4f, new(0, -5.6f, 0), new(0.2f, -8.4f, 0), new(-0.2f, -11, 0), new(1, -15, 0));
        // Multiplying the whole point by 2.2 pushes each root outward from the origin, from radius
        // 1.1 to 2.42, and lifts its end only from -0.2 to -0.44.
        foreach (var at in Circle(9, 1.1f, -0.2f))
            c.Rod(Crust, 0.25f, 0.1f, 0, at, at * 2.2f);
        foreach (var (x, z, roll) in new[] { (8f, 2f, 74f), (9, 5.4f, 96) })
            using (c.At(x, -1.5f, z, 30, 0, roll))
            {
                c.Ball(skin.Of(new(222, 196, 208)), default, new Vector3(1.5f, 2.6f, 1.7f));
                c.Rod(skin, 1, 0.2f, 0.5f, new(0, -1.6f, 0), new(0.4f, -4, 0));
            }
    });

    public static Sculpture PeaPod { get; } = new(c =>
    {
        using var lying = c.At(0, -3, 0, 0, -24, -10);
        c.Cut(Green, "M-12 -1C-8 5 8 5 12 -1C8 1.6 -8 1.6 -12 -1Z", 3.4f, 0.7f);
        c.Cut(Green.Lit(-0.1f), "M-12 -1C-8 -4 8 -4 12 -1C8 3 -8 3 -12 -1Z", 1, 0.4f);
        // Peas sit 3.6 apart from x -7.2 to 7.2, with smaller ones at the ends. The fourth is
        // raised by 1.4, and the eyes below are centred on its x of 3.6, so the two must move
        // together.
        for (var i = 0; i < 5; i++)
            c.Ball(Glaze(new(150, 196, 84)), new(-7.2f + i * 3.6f, -0.2f - (i == 3 ? 1.4f : 0), 1.2f), i is 0 or 4 ? 1.6f : 2);
        foreach (var side in new[] { -1, 1 })            // one is awake
            c.Ball(Dark, new(3.6f + side * 0.6f, -2, 3), 0.25f);
        c.Bend(Green, 0.6f, 0.4f, 0, new(-12, -1, 0), new(-14, -2.4f, 0), new(-15, -4.6f, 0));
        c.Leaf(Green, new(-12.4f, -1.4f, 0), 3.6f, 0, 0, 20);
    });

    public static Sculpture Cabbage { get; } = new(c =>
    {
        c.Ball(Glaze(new(190, 214, 138)), new(0, -7.6f, 0), 6.6f);
        // Turning 137.5 degrees per leaf, the golden angle, keeps leaves from lining up. The first
        // five are darkest, a tenth larger and tipped outward; the next three lean in by 10
        // degrees and the last two by 44, closing over the pale heart.
        for (var i = 0; i < 10; i++)
            using (c.At(0, -7, 0, i * 137.5f + 24, i < 5 ? 16 : i < 8 ? -10 : -44, 0, i < 5 ? 1.1f : 1))
            {
                var leaf = Glaze(i < 5 ? new(112, 160, 82) : i < 8 ? new(138, 182, 96) : new(166, 202, 116));
                c.Ball(leaf, new(0, 0.2f, 5.8f), new Vector3(5.4f, 6, 1.2f));
                // Seventeen points trace the leaf's upper rim, from -1.52 to 1.52 radians either
                // side of the top, just inside the leaf's own radii of 5.4 and 6. The sine of six
                // times the angle moves them 0.5 back and forth, which gives the rim about three
                // ruffles.
                c.Rod(leaf.Lit(0.22f), 0.5f, 0.5f, 0, [.. Enumerable.Range(0, 17).Select(edge => (edge - 8) * 0.19f)
                    .Select(turn => new Vector3(MathF.Sin(turn) * 5.3f, 0.2f - MathF.Cos(turn) * 5.9f,
                    5.9f + MathF.Sin(turn * 6) * 0.5f))]);
                c.Bend(leaf.Lit(0.45f), 0.6f, 0.25f, 0, new(0, 5, 6.3f), new(0, 1, 7), new(0, -4.4f, 6.7f));
                foreach (var (side, y) in new[] { (-1, 2f), (1, 2), (-1, -1), (1, -1) })
                    c.Rod(leaf.Lit(0.35f), 0.3f, 0.14f, 0, new(0, y, 6.9f), new(side * 3.4f, y - 2.4f, 6.3f));
            }
    });

    public static Sculpture Tulip { get; } = new(c =>
    {
        var petals = Glaze(new(236, 142, 92));
        c.Turned(Glaze(Sky), "M0 0L3.2 0C5 -3 4.2 -6 2.4 -8L2.8 -9.4L0 -9.4Z", 0.3f);
        c.Hoop(White, -4, 4.2f, 0.3f);
        c.Bend(Green, 0.7f, 0.7f, 0, new(0, -9, 0), new(0.5f, -14, 0), new(0, -20, 0));
        foreach (var (x, size, roll) in new[] { (0.8f, 1f, 17f), (-0.8f, 0.8f, -20) })
            using (c.At(x, -8.6f, 0.6f, roll, -6, roll, size))
            {
                c.Cut(Green, "M0 1C-2.6 -4 -2 -9 1 -13.6C2.4 -9 2.4 -4 0 1Z", 0.9f, 0.3f);
                c.Rod(Green.Lit(-0.2f), 0.25f, 0.12f, 0, new(0, 0, 0.4f), new(0.8f, -11.4f, 0.4f));
            }
        // Three darker petals stand 1.4 from the middle, and three more at 2.2 are turned by 60
        // degrees so that they cover the gaps. The rod narrowing from 2 to 0.3 draws each rounded
        // petal up to a point.
        foreach (var (turn, off, m) in new[] { (0f, 1.4f, petals.Lit(-0.1f)), (120, 1.4f, petals.Lit(-0.1f)),
            (240, 1.4f, petals.Lit(-0.1f)), (60, 2.2f, petals), (180, 2.2f, petals), (300, 2.2f, petals) })
            using (c.At(0, -19, 0, turn + 20, 5))
            {
                c.Ball(m, new(0, -3.6f, off), new Vector3(3.1f, 4.4f, 1.5f));
                c.Rod(m, 2, 0.3f, 1.6f, new(0, -5.6f, off), new(0, -10.4f, off + 0.2f));
            }
    });

    public static Sculpture Rose { get; } = new(c =>
    {
        var petals = Glaze(new(222, 112, 134));
        using var leaning = c.At(0, -0.6f, 0, 0, 0, 10);
        c.Bend(Green, 0.8f, 0.7f, 0, new(0, 0, 0), new(0.8f, -7, 0), new(0, -15, 0));
        foreach (var (y, roll) in new[] { (-5f, 58f), (-8.4f, -54) })
            c.Leaf(Green, new(0.5f, y, 0), 6.4f, 0, 0, roll);
        foreach (var (side, y) in new[] { (1, -3f), (-1, -6), (1, -11) })
            c.Rod(Green.Lit(-0.2f), 0.45f, 0.05f, 0, new(0.5f, y, 0), new(0.5f + side * 1.7f, y - 0.7f, 0));
        foreach (var turn in new[] { -60, 0, 60, 180 })
            c.Leaf(Green, new(0, -15.4f, 0), 4.4f, turn, 60);
        // This frame opens inside the leaning one, so everything drawn from here on is both tilted
        // with the stem and pitched forward. Stem parts have to come before it.
        using var flower = c.At(0, -18.6f, 0, 0, 34);               // it looks at you
        c.Ball(petals.Lit(-0.2f), default, new Vector3(4, 3.4f, 4));
        for (var i = 0; i < 12; i++)
        {
            // near is the ring a petal belongs to: five petals in ring 0, four in ring 1, three in
            // ring 2. Each ring inward sits 1.2 closer to the middle, 0.8 higher and slightly
            // smaller, so ring 2 is 1.6 out at height -2.4.
            var (near, tint) = (i < 5 ? 0 : i < 9 ? 1 : 2, i % 3 * 0.07f);
            using (c.At(0, 0, 0, i * 137.5f, -8 + near * 6))
                c.Ball(petals.Lit(tint), new(0, -0.8f - near * 0.8f, 4 - near * 1.2f),
                    new Vector3(3.2f - near * 0.5f, 3.2f - near * 0.2f, 0.75f));
        }
        // The curl is computed flat in x and y, and the pitch of 90 lays it on top of the bloom.
        // Its radius grows from 0 to 1.92 over 7.2 radians, just over one turn.
        using (c.At(0, -3.6f, 0, 0, 90))
            c.Bend(petals.Lit(0.24f), 0.5f, 0.6f, 0, [.. Enumerable.Range(0, 9)
                .Select(i => new Vector3(MathF.Sin(i * 0.9f) * i * 0.24f, MathF.Cos(i * 0.9f) * i * 0.24f, 0))]);
    });

    public static Sculpture Sunflower { get; } = new(c =>
    {
        c.Turned(new(new(196, 110, 70), Grain.Plaster, 1, 0.6f), "M0 0L3.6 0L4.6 -6L5 -6L5 -7.4L0 -7.4Z", 0.3f);
        c.Bend(Green, 0.9f, 0.8f, 0, new(0, -7, 0), new(-0.6f, -14, 0), new(0, -21, 0), new(0, -24, 0));
        c.Leaf(Green, new(0, -12, 0), 8, 0, 10, 58);
        c.Leaf(Green, new(0, -15, 0), 7, 0, 10, -58);
        using (c.At(0, -25, 1, 0, 10))
        {
            // 26 petals at 13.85 degrees come to 360.1, a closed circle. Odd ones sit 0.6 further
            // back in a second colour, so an even count is needed for the alternation to meet
            // cleanly.
            for (var i = 0; i < 26; i++)
                using (c.At(0, 0, i % 2 * -0.6f, 0, 0, i * 13.85f))
                    c.Cut(Glaze(i % 2 == 0 ? new(246, 192, 52) : Apricot),
                        "M-0.8 -3.6C-1.8 -6 -1 -7.4 0 -9C1 -7.4 1.8 -6 0.8 -3.6Z", 0.7f, 0.2f);
            c.Ball(Glaze(Cocoa), default, new Vector3(4.6f, 4.6f, 1.6f));
            // Seeds turn 2.4 radians each, close to the golden angle, and the square root in the
            // radius spreads them evenly over the disc. The last, i = 43, lies 4.2 out, still
            // inside the disc's 4.6, and z falls from 1.68 to 0.75 to follow the disc's bulge.
            for (var i = 1; i < 44; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                c.Ball(Glaze(new(150, 96, 58)), new(sin * MathF.Sqrt(i) * 0.64f, cos * MathF.Sqrt(i) * 0.64f, 1.7f - i * 0.022f),
                    0.36f);
            }
        }
    });

    public static Sculpture Acorn { get; } = new(c =>
    {
        using var leaning = c.At(0, -0.4f, 0, 0, 0, 16);
        c.Turned(new(new(196, 138, 66), Grain.Wood, 1, 0.4f, 0.45f), "M0 1L0.4 0C4.2 -1.6 4.4 -6 4 -8L0 -8Z", 0.25f);
        var cup = Glaze(new(128, 92, 54));
        c.Turned(cup, "M0 -7.4L4.6 -7.4C4.6 -10.4 2.4 -11.4 0 -11.6Z", 0.4f);
        // Scales come in rows of 14, 11, 8 and 5, each row turned 13 degrees further so that they
        // do not stack in columns. Starting points rise from -7.8 to -10.5 within the cup, and the
        // directions tilt upward with them, so the rows close in on the stalk.
        for (var row = 0; row < 4; row++)
            using (c.At(0, 0, 0, row * 13))
                foreach (var at in Circle(14 - row * 3, 1, 0))
                    c.Ball(cup.Lit(row % 2 * 0.1f + 0.06f), c.Skin(new(0, -7.8f - row * 0.9f, 0),
                        at + new Vector3(0, -row * 0.24f, 0)), 0.75f);
        c.Bend(cup, 0.6f, 0.8f, 0, new(0, -11.4f, 0), new(0.2f, -13.4f, 0), new(1.4f, -15, 0));
        c.Leaf(Glaze(Apricot), new(0.4f, -12.6f, 0), 6, 0, 0, -68);
    });
}
