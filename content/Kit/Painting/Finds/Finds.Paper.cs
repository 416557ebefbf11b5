/*
 * Builds the pencils, papers and desk things of the search as sculptures, one to a static
 * property. A property is set once, when the class's static state is initialised, with a lambda
 * that is handed the clay and adds coloured solids to it. A placement opened with At moves, turns
 * and scales what is added until it is disposed, so a using var covers the rest of a lambda and a
 * using block just its own parts. Heights grow negative going up from a base near zero, and
 * positive z is the side that shows. Wire is the one helper here and works out the bent path of a
 * rod.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Kit;

/// <summary>Things to search for that write, draw and are read.</summary>
public static partial class Finds
{
    /// <summary>
    /// Stands point down: the tip is at height 0 and the eraser ends at -26.2, so the tilt swings
    /// the pencil about its point. Neighbouring profiles overlap, such as the wood reaching -7 and
    /// the barrel starting at -6.6, which leaves no gap where the colour changes.
    /// </summary>
    public static Sculpture Pencil { get; } = new(c =>
    {
        using var leaning = c.At(0, -0.4f, 0, 0, 0, 34);
        c.Turned(Dark, "M0 0L1.1 -2.6L0 -2.6Z", 0.15f);
        c.Turned(Oak.Lit(0.45f), "M0 -2.2L1.1 -2.4L2.9 -7L0 -7Z", 0.2f);
        c.Turned(Glaze(Mustard), "M0 -6.6L3 -6.6L3 -20L0 -20Z", 0.2f);
        // Three raised lines, 40 degrees apart, run along the front. Their centres lie 3.1 from
        // the axis against a barrel radius of 3, so they are partly sunk and still show.
        foreach (var turn in new[] { -52, -12, 28 })
            using (c.At(0, 0, 0, turn))
                c.Rod(Glaze(Mustard).Lit(0.25f), 0.22f, 0.22f, 0, new(0, -7.4f, 3.1f), new(0, -19.6f, 3.1f));
        c.Turned(Brass, "M0 -19.6L3.3 -19.6L3.3 -22.6L0 -22.6Z", 0.15f);
        foreach (var y in new[] { -20.2f, -21.2f, -22.2f })
            c.Hoop(Brass.Lit(-0.15f), y, 3.4f, 0.28f);
        c.Turned(Glaze(Pink), "M0 -22.6L2.9 -22.6L2.5 -26L0 -26.2Z", 0.5f);
        // Spots of bare wood. Skin takes a point on the axis and a direction and gives the place
        // for the spot, so the x values only spread the marks round the front and are not final
        // positions.
        foreach (var (y, x) in new[] { (-17.2f, -0.5f), (-15.6f, 0.5f), (-18.4f, 0.3f) })       // thinking
            c.Ball(Oak.Lit(0.3f), c.Skin(new(0, y, 0), new(x, 0, 1)), new Vector3(0.9f, 0.5f, 0.4f));
    });

    public static Sculpture OpenBook { get; } = new(c =>
    {
        using (c.At(0, -1, 0, 0, -46))
        {
            // One pass per page, with x and the turn multiplied by side to mirror it about the
            // spine. Each cover reaches 0.1 past the middle (6.6 less half of 13.4), so the two
            // overlap and leave no slit.
            foreach (var side in new[] { -1, 1 })
                using (c.At(0, -7, 0, side * -14))
                {
                    c.Block(Glaze(Plum), new(side * 6.6f, 0, -1.6f), new(13.4f, 15.6f, 0.9f), 0.3f);
                    c.Block(Paper.Lit(0.2f), new(side * 6.2f, 0, -0.2f), new(12, 14.2f, 2.2f), 0.5f);
                    // Six lines of text from -4.6 down to 4.9. At z 0.95 they sit just proud of
                    // the paper, whose front is at 0.9 (-0.2 plus half of 2.2). The last line
                    // stops at 6 instead of 2.4, like the end of a paragraph.
                    for (var i = 0; i < 6; i++)
                        c.Rod(Dark, 0.25f, 0.25f, 0, new(side * 10.4f, -4.6f + i * 1.9f, 0.95f),
                            new(side * (i == 5 ? 6 : 2.4f), -4.6f + i * 1.9f, 0.95f));
                }
            c.Bend(Glaze(Mustard), 0.5f, 0.5f, 0, new(0, -13, 0.4f), new(0.4f, -6, 0.8f), new(0, 0.6f, 0.8f), new(1, 2, 2));
        }
        // This placement follows the book's tilted one and is not nested in it, so the whale stays
        // upright whatever pitch the book has.
        using (c.At(0, -7, -3, 10, 0, 0, 1.45f))                // a whale lives on page seven
        {
            c.Cut(Glaze(new(72, 136, 170)),
                "M-4.6 0.6C-4.4 -4 1.4 -4.6 3 -1.4L4 -4L2.6 -6L4.6 -5.4L6.4 -6.6L5.6 -3.4C5.4 -0.6 4 0.6 2.6 0.6Z", 1.6f, 0.4f);
            // The belly is 2 deep against the body's 1.6, so it stands out on both faces instead
            // of vanishing inside the blue.
            c.Cut(White, "M-4.2 0.4C-3.4 -1.2 0 -1 1.6 0.4Z", 2, 0.3f);
            c.Ball(Dark, new(-2.8f, -1.8f, 1), 0.42f);
            // Both spouts leave one point and curl apart. They mirror about x -1.4, so side scales
            // the offset from there and not x itself.
            foreach (var side in new[] { -1, 1 })
                c.Bend(White, 0.4f, 0.5f, 0, new(-1.4f, -3.4f, 0), new(-1.4f + side * 0.3f, -6, 0),
                    new(-1.4f + side * 1.8f, -6.8f, 0), new(-1.4f + side * 2.5f, -5.4f, 0));
        }
    });

    public static Sculpture Paperclip { get; } = new(c =>
    {
        using var leaning = c.At(0, -0.8f, 0, 0, -6, 14);
        c.Rod(new(new(70, 146, 168), Grain.None, 1, 0, 0.8f), 0.75f, 0.75f, 0, [.. Wire()]);
        // The card's front is at z -0.1, while the wire's lowest arc is centred at 0.7 with a
        // radius of 0.75, so the clip lies against the card instead of sinking through it.
        c.Block(White, new(0.6f, -3.4f, -0.3f), new(11, 7.6f, 0.4f), 0.1f);
        c.Heart(Glaze(Apricot), new(4.2f, -3, 0), 1.2f);
    });

    /// <summary>
    /// Yields the centreline from one free end to the other, 35 points in all: a start, three arcs
    /// of 11 and an end. Paperclip spreads them into a single rod, so their order is the path of
    /// the wire.
    /// </summary>
    private static IEnumerable<Vector3> Wire()
    {
        // Three turns, each narrower than the one before it, with straight ways between them.
        yield return new(-3.4f, -14, 0.6f);
        // Each arc ends at the x where the next begins, which keeps the joining runs upright: -3.4
        // to 3.4, then 3.4 to -2, then -2 to 2. The second centre is 0.7 because 3.4 less 2.7 is
        // 0.7, so changing a radius means moving a centre too. The first tuple is written in
        // floats, which gives the array its type and lets the whole numbers after it convert.
        foreach (var (x, y, radius, up) in new[] { (0f, -4.4f, 3.4f, false), (0.7f, -17, 2.7f, true), (0, -8, 2, false) })
            for (var i = 0; i <= 10; i++)
            {
                // Eleven samples cover half a circle, both ends included. With up false the arc
                // dips from left to right, as the first does from (-3.4, -4.4) through (0, -1) to
                // (3.4, -4.4). With up true both signs flip and it runs right to left over the
                // top.
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 10);
                // Of the three radii just 2.7 passes this test, so the top arc lies back at z 0.2
                // while the other two lie at 0.7. The wire changes depth along the straight runs.
                yield return new(x + (up ? cos : -cos) * radius, y + (up ? -sin : sin) * radius, radius < 3 && radius > 2.2f
                    ? 0.2f : 0.7f);
            }
        yield return new(2, -13.4f, 0.7f);
    }

    public static Sculpture Magnifier { get; } = new(c =>
    {
        using var leaning = c.At(-5, -1.6f, 0, 0, 0, 34);
        c.Turned(Walnut, "M0 1L1.4 0.6C2.6 -2 1.8 -7 1.3 -10L0 -10Z", 0.4f);
        c.Turned(Brass, "M0 -10L1.7 -10L1.2 -13L0 -13Z", 0.25f);
        c.Ring(Brass, new(0, -20, 0), 7, 1);
        // The glass reaches 6.6, short of the ring's 7, so its edge is buried in the brass.
        c.Ball(Glass(new(190, 222, 226)), new(0, -20, 0), new Vector3(6.6f, 6.6f, 1.2f));
        // The origin is now the lens centre, a little forward, at 0.66 scale. The insect lies
        // along x with its head at 3.2; its antenna tips, about 6.1 out, shrink to about 4 and
        // stay inside the lens.
        using (c.At(0, -20, 1.2f, 0, 0, -50, 0.66f))           // a very small case
        {
            c.Ball(Glaze(new(214, 96, 62)), default, new Vector3(3.2f, 2.7f, 1));
            c.Ball(Dark, new(3.2f, 0, 0), new Vector3(1.5f, 1.7f, 0.9f));
            c.Rod(Dark, 0.25f, 0.25f, 0, new(-3, 0, 0.9f), new(2.6f, 0, 1));
            foreach (var side in new[] { -1, 1 })
            {
                foreach (var x in new[] { -1.4f, 0.8f })
                    c.Ball(Dark, new(x, side * 1.3f, 0.8f), new Vector3(0.6f, 0.6f, 0.3f));
                foreach (var x in new[] { -1.8f, 0.2f, 2 })
                    c.Rod(Dark, 0.25f, 0.2f, 0, new(x, side * 2.2f, 0), new(x + 0.4f, side * 3.8f, 0));
                c.Bend(Dark, 0.22f, 0.3f, 0, new(4.2f, side * 0.6f, 0), new(5.2f, side * 1, 0), new(5.8f, side * 1.9f, 0));
            }
        }
    });

    public static Sculpture TreasureMap { get; } = new(c =>
    {
        using var leaning = c.At(0, -1.6f, 0, 0, -12, -4);
        // The flat layers share one middle plane and stack by depth alone: sheet 0.9, sea 1.3 and
        // land 1.9 put their fronts at 0.45, 0.65 and 0.95. A layer no deeper than the one it
        // covers would be lost inside it.
        c.Cut(Paper, "M-12 0L-4 -0.8L4 0.4L12 -0.4L12 -15L5 -14.4L-3 -15.6L-12 -14.8Z", 0.9f, 0.2f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(Paper.Lit(-0.08f), 1.7f, 1.7f, 0, new(side * 12.4f, 0.2f, 0.6f), new(side * 12.4f, -15.4f, 0.6f));
            c.Rod(Paper.Lit(-0.4f), 0.8f, 0.8f, 0, new(side * 12.4f, -15.6f, 0.6f), new(side * 12.4f, -17.2f, 0.6f));
        }
        c.Cut(Glaze(new(108, 168, 172)), "M-10.4 -1.4L10.4 -1.4L10.4 -13.6L-10.4 -13.6Z", 1.3f, 0.15f);
        c.Cut(Glaze(Moss), "M-8.6 -4C-10 -8 -6 -9.6 -5.6 -12C-2.6 -13.4 0.4 -11 -1 -8.6C-0.6 -6 -4 -6.6 -4.6 -3.4C-6 -2 -8 " +
            "-2.4 -8.6 -4Z", 1.9f, 0.25f);
        c.Cut(Glaze(Mustard), "M2.4 -3C1.4 -6 3.6 -6.4 4.4 -9C6.6 -11 9.4 -9.6 9 -6C9.4 -3 5 -1.8 2.4 -3Z", 1.9f, 0.25f);
        // The trail ends at x 5.4, one short of the middle of the cross, and runs at z 1.1 to
        // clear the land.
        c.Stitches(White, 6, new(-3.4f, -8.6f, 1.1f), new(5.4f, -5.6f, 1.1f), 0.3f);
        foreach (var roll in new[] { 45, -45 })
            using (c.At(6.4f, -5.6f, 1.2f, 0, 0, roll))
                c.Rod(Glaze(new(186, 62, 56)), 0.5f, 0.5f, 0, new(0, -1.9f, 0), new(0, 1.9f, 0));
    });

    public static Sculpture Paintbrush { get; } = new(c =>
    {
        // The puddle and its drop come before the tilt is opened, so they stay flat on the ground.
        // Moved below it, they would lean 26 degrees with the brush.
        c.Ball(Glaze(Teal), new(-1, -0.4f, 1), new Vector3(5, 0.7f, 3));
        c.Ball(Glaze(Teal), new(4.4f, -0.4f, 2.6f), new Vector3(1.6f, 0.5f, 1.2f));
        using var leaning = c.At(0, -0.6f, 0, 0, 0, 26);
        c.Turned(new(new(206, 160, 98), Grain.Wood, 1, 1), "M0 -3L2.6 -4C3.2 -7 2.6 -9 2.2 -10L0 -10Z", 0.3f);
        c.Turned(Glaze(Teal), "M0 0.6C2 -1 3.2 -3 3 -5.4L0 -5.4Z", 0.3f);
        c.Turned(Steel, "M0 -9.6L2.5 -9.6L1.6 -14.6L0 -14.6Z", 0.25f);
        c.Hoop(Steel, -11, 2.5f, 0.25f);
        c.Turned(Glaze(Mustard), "M0 -14.4L1.5 -14.4C2.6 -18 1.4 -24 0.8 -30L0 -30.6Z", 0.3f);
        c.Turned(Glaze(Cream), "M0 -27.4L1.3 -27.4L1 -30.6L0 -31Z", 0.25f);
        c.Chips(Glaze(Sky), 0.8f, new(0, -18, 0), new(0.3f, 0.2f, 1), new(-0.4f, -0.6f, 1), new(0.1f, -0.9f, 1));
    });

    public static Sculpture Envelope { get; } = new(c =>
    {
        using var leaning = c.At(0, -0.6f, 0, 0, -12, -6);
        var paper = Glaze(new(240, 226, 194));
        c.Block(paper, new(0, -6.4f, 0), new(19, 12.6f, 1.2f), 0.3f);
        // Half depths of 0.6, 0.85 and 1.1 for the envelope, this lower fold and the flap make the
        // flap close over the fold, with the seal on top.
        c.Cut(paper.Lit(-0.06f), "M-9 -0.6L0 -7L9 -0.6Z", 1.7f, 0.25f);
        c.Cut(paper.Lit(0.08f), "M-9.2 -12.4L9.2 -12.4L0.8 -5L-0.8 -5Z", 2.2f, 0.3f);
        c.Ball(Glaze(Plum), new(0, -5.8f, 1), new Vector3(2.4f, 2.3f, 0.9f));
        c.Ball(Glaze(Plum), new(1.5f, -4.4f, 1), new Vector3(1.2f, 1.2f, 0.6f), join: 0.4f);
        c.Heart(Glaze(Plum).Lit(0.2f), new(0, -5.7f, 1.7f), 1.2f);
        // Three feathers a side, fanned at 38, 62 and 86 degrees. Half-lengths shrink from 4.6 to
        // 3.9 to 3.2 and the centres move in to match, from -5 to -4.2 to -3.4, so the inner ends
        // stay within 0.4 of the hinge.
        foreach (var side in new[] { -1, 1 })             // express
            for (var i = 0; i < 3; i++)
                using (c.At(side * 9, -8.4f, -0.6f, 0, 0, side * (38 + i * 24)))
                    c.Ball(White, new(0, -5 + i * 0.8f, 0), new Vector3(1.4f, 4.6f - i * 0.7f, 0.6f));
    });

    public static Sculpture Tag { get; } = new(c =>
    {
        using var leaning = c.At(0, -0.8f, 0, 0, -8, 14);
        c.Cut(Glaze(new(226, 176, 104)), "M-5 0L5 0L5 -13L2.4 -16.4L-2.4 -16.4L-5 -13Z", 1, 0.3f);
        // The eyelet is a ring round a dark disc, not a hole. The string starts in front of it at
        // z 0.8 and returns to the same x and y at z 0, so it seems to pass through. Move the
        // eyelet and both string ends must follow.
        c.Ring(Brass, new(0, -13.6f, 0.4f), 1.2f, 0.5f);
        c.Ball(Dark, new(0, -13.6f, 0.4f), new Vector3(1, 1, 0.3f));
        c.Bend(Glaze(Cream), 0.4f, 0.4f, 0, new(0, -13.6f, 0.8f), new(0.8f, -18, 1), new(4, -20.6f, 0.4f), new(5.4f, -24, 0),
            new(2, -25, 0), new(1, -21, 0), new(-0.4f, -17, 0.6f), new(0, -13.6f, 0));
        c.Ball(Glaze(Navy), new(0, -4.6f, 0.5f), new Vector3(2, 1.6f, 0.5f));            // belongs to the dog
        foreach (var (x, y) in new[] { (-2.5f, -6.8f), (-0.9f, -8), (0.9f, -8), (2.5f, -6.8f) })
            c.Ball(Glaze(Navy), new(x, y, 0.5f), new Vector3(0.75f, 0.95f, 0.45f));
        c.Stitches(Glaze(Cream), 6, new(-4, -0.9f, 0.5f), new(4, -0.9f, 0.5f), 0.2f);
    });

    public static Sculpture Crayons { get; } = new(c =>
    {
        foreach (var (x, z, roll, tint) in new[] { (-3.6f, 0f, -16f, Teal), (0, 1.2f, 3, Mustard), (3.6f, 0, 20, Lilac) })
            using (c.At(x, -0.4f, z, 0, 0, roll))
            {
                c.Turned(Glaze(tint), "M0 0L2 0L2 -13L1.4 -14L0.6 -17L0 -17Z", 0.25f);
                // The wrapper's radius of 2.15 clears the stick's 2, and the bands at 2.25 clear
                // the wrapper, each set 1 in from its end.
                c.Turned(Glaze(tint).Lit(0.35f), "M0 -1.4L2.15 -1.4L2.15 -11.6L0 -11.6Z", 0.2f);
                foreach (var y in new[] { -2.4f, -10.6f })
                    c.Hoop(Dark, y, 2.25f, 0.22f);
                c.Bend(Dark, 0.22f, 0.22f, 0, new(-1, -6, 2.3f), new(-0.3f, -7, 2.4f), new(0.3f, -5.6f, 2.4f),
                    new(1, -6.6f, 2.3f));
            }
    });

    public static Sculpture Ruler { get; } = new(c =>
    {
        var wood = new Material(new(236, 190, 116), Grain.Wood, 1, 0.5f, 0.2f);
        using var leaning = c.At(-8, -1, 0, 0, -6, 56);
        c.Block(wood, new(0, -12, 0), new(5.6f, 25, 1.2f), 0.3f);
        // Bites carved from the edge opposite the marks. A ball centred at x 3.6 with radius 1.5
        // reaches in to 2.1, which takes 0.7 off the edge at 2.8.
        foreach (var y in new[] { -19.2f, -17, -15.4f })
            c.Ball(wood, new(3.6f, y, 0), 1.5f, join: 0.1f, cut: true);         // hungry
        // Each fifth mark is long. The centre shifts with the width so that both kinds start at
        // the edge, x -2.8: -2.1 less half of 1.4, or -1.6 less half of 2.4.
        for (var i = 0; i < 15; i++)
            c.Block(Dark, new(i % 5 == 0 ? -1.6f : -2.1f, -1.6f - i * 1.5f, 0.6f), new(i % 5 == 0 ? 2.4f : 1.4f, 0.36f, 0.3f),
                0.1f);
        c.Ball(Dark, new(0, -22.8f, 0.5f), new Vector3(0.9f, 0.9f, 0.3f));
    });

    public static Sculpture Calendar { get; } = new(c =>
    {
        using var leaning = c.At(0, -0.6f, 0, 0, -12, 3);
        c.Block(Paper, new(0, -8, -0.6f), new(16.4f, 16.4f, 1.2f), 0.3f);
        c.Block(White, new(0, -8, 0), new(16, 16, 1), 0.3f);
        c.Block(Glaze(Teal), new(0, -14, 0.2f), new(16.4f, 4.6f, 1.6f), 0.4f);
        // Columns and rows count from zero. With steps of 2.7 by 2.5 about (0, -6), tile (3, 2) is
        // centred at (2.7, -4.75), which is where the red ring below goes. Choosing another day
        // means moving both.
        c.Tiles(5, 4, new(0, -6, 0.5f), new(2.7f, 2.5f, 0.5f), (column, row) =>
            (column, row) is (3, 2) ? Glaze(Mustard) : Glaze(new(190, 206, 204)), 0.8f, 0.15f);
        c.Ring(Glaze(new(196, 70, 66)), new(2.7f, -4.8f, 1), 1.8f, 0.3f);
        // A quarter turn shows each ring edge on, and centring it on the page's top edge at -16
        // leaves half of it above the paper.
        foreach (var x in new[] { -5, 0, 5 })
            using (c.At(x, -16, 0, 90))
                c.Ring(Steel, default, 1.5f, 0.4f);
        c.Blossom(Glaze(Cream), Glaze(Mustard), new(0, -13.6f, 1.2f), 2);
    });

    public static Sculpture Newspaper { get; } = new(c =>
    {
        using var leaning = c.At(0, -0.8f, 0, 0, -14, -5);
        var paper = Glaze(new(236, 228, 208));
        c.Block(paper.Lit(-0.12f), new(0.8f, -9.4f, -0.9f), new(15, 18, 0.9f), 0.3f);
        c.Block(paper, new(0, -9, 0), new(15, 18, 1), 0.3f);
        c.Rod(paper, 0.9f, 0.9f, 0, new(-7.2f, -0.6f, -0.4f), new(-7.2f, -17.6f, -0.4f));
        // Index pairs each width with its position. The words stand 2 apart and none is wider than
        // 1.7, so gaps remain between them.
        foreach (var (i, size) in new[] { 1.7f, 1.1f, 1.5f, 0.9f, 1.6f, 1.2f }.Index())
            c.Block(Dark, new(-5 + i * 2, -15.6f, 0.5f), new(size, 2, 0.5f), 0.15f);
        c.Rod(Dark, 0.16f, 0.16f, 0, new(-6, -13.6f, 0.55f), new(6, -13.6f, 0.55f));
        c.Block(Glaze(Sky), new(-2.8f, -9.4f, 0.5f), new(6.6f, 6.4f, 0.5f), 0.15f);
        c.Ball(Glaze(Mustard), new(-3.2f, -8, 0.7f), new Vector3(2.1f, 1.4f, 0.4f));            // duck wins again
        c.Ball(Glaze(Mustard), new(-1.8f, -10, 0.7f), new Vector3(1.2f, 1.2f, 0.4f));
        c.Ball(Glaze(Apricot), new(-0.4f, -9.8f, 0.8f), new Vector3(0.6f, 0.35f, 0.3f));
        for (var i = 0; i < 8; i++)
        {
            c.Rod(Glaze(new(130, 124, 122)), 0.2f, 0.2f, 0, new(1.6f, -12.2f + i * 1.4f, 0.55f),
                new(i == 7 ? 4 : 6, -12.2f + i * 1.4f, 0.55f));
            // The left column starts at the sixth line, height -5.2, because the picture above it
            // reaches down to -6.2 and the fifth line, at -6.6, would cross it.
            if (i > 4)
                c.Rod(Glaze(new(130, 124, 122)), 0.2f, 0.2f, 0, new(-6, -12.2f + i * 1.4f, 0.55f),
                    new(0.4f, -12.2f + i * 1.4f, 0.55f));
        }
    });

    public static Sculpture TicketPunch { get; } = new(c =>
    {
        var ticket = Glaze(new(250, 214, 122));
        using (c.At(-4.6f, -17.6f, -0.4f, 0, 0, -10))
        {
            c.Cut(ticket, "M-12 -6.4L12 -6.4L12 -2.2C9.6 -2 9.6 2 12 2.2L12 6.4L-12 6.4L-12 2.2C-9.6 2 -9.6 -2 -12 -2.2Z", 1,
                0.3f);
            c.Stitches(Glaze(Navy), 6, new(-7.4f, -5.8f, 0.5f), new(-7.4f, 5.8f, 0.5f), 0.28f);
            // The holes are dark shapes laid on the ticket's front. They use the same Cog outline
            // as the loose chips at the end, so the chips match the holes.
            foreach (var (x, y) in new[] { (-3.4f, -2.6f), (2, -3), (-2.6f, 2.8f) })
                using (c.At(x, y, 0.5f))
                    c.Cut(Dark, Cog(5, 0.8f, 2, 0.05f), 0.3f, 0.1f);
        }
        using (c.At(1, -14, 1.4f, 0, 0, -48))
        {
            // The two arms cross like scissors: the jaw that starts at side 1 ends at x -2.6,
            // where the handle of the other side begins. The small z of 0.4 times side keeps the
            // arms from running through each other near the pivot.
            foreach (var side in new[] { -1, 1 })
            {
                c.Bend(Steel, 1.5f, 1.4f, 0, new(side * 1.2f, -5, 0), new(side * 2.2f, -2, 0),
                    new(side * -0.6f, 1.4f, side * 0.4f), new(side * -2.6f, 5, 0));
                c.Bend(Glaze(Plum), 1.6f, 1.9f, 0, new(side * 2.6f, 5, 0), new(side * 3.8f, 10, 0), new(side * 3, 17, 0));
            }
            c.Block(Steel, new(0, -5.4f, 0.4f), new(6.4f, 4.6f, 3.4f), 1);
            c.Ball(Brass, new(0, 1.2f, 1.4f), new Vector3(1.7f, 1.7f, 0.9f));
        }
        // The chips are tipped 60 degrees, and each takes its turn from its own x, as -9 gives
        // -72, so they don't lie alike.
        foreach (var (x, z) in new[] { (-9f, 3f), (-5.4f, 5), (-12.4f, 1), (-1.4f, 3.4f) })
            using (c.At(x, -0.4f, z, x * 8, -60))
                c.Cut(ticket, Cog(5, 0.8f, 2, 0.05f), 0.4f, 0.1f);
    });
}
