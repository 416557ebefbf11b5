/*
 * Shapes instruments, machines for sound and film, and ornaments as sculptures held by static
 * properties of the partial class Finds. Their lambdas add solids to the clay they are given, and
 * placements nest, so a part inside an inner At also follows the lean around it. Two helpers add
 * to the caller's clay under whatever placement is open and return nothing: Neck serves Banjo and
 * Guitar, and Reel is called twice by Projector. The callers draw the bridge and the support arms
 * themselves, so those must stay in line with the numbers passed to the helpers.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Kit;

/// <summary>Things to search for that ring, sound or stand on a mantelpiece.</summary>
public static partial class Finds
{
    public static Sculpture Bell { get; } = new(c =>
    {
        using var leaning = c.At(0, -1.6f, 0, 0, 0, 8);
        c.Turned(Brass, "M0 -1.6L8.2 -1.2L9.4 -0.4L9 -1.8C6.6 -4.4 6.8 -9 5 -12.4C3.8 -14 2 -14.4 0 -14.4Z", 0.35f);
        c.Hoop(Brass.Lit(0.12f), -3, 7.6f, 0.4f);
        c.Hoop(Brass.Lit(0.12f), -10.6f, 5.9f, 0.3f);
        // The clapper hangs 0.6 off the axis, as if caught in mid swing. Its radius of 1.9 carries
        // it below the underside, which closes at -1.6 on the axis, so it shows under the lip.
        c.Ball(Brass.Lit(-0.25f), new(0.6f, -0.2f, 0), 1.9f);
        c.Turned(Walnut, "M0 -14.4L1.6 -14.4L0.9 -16.4C2.6 -19 2.4 -22.6 1.4 -24L0 -24.4Z", 0.4f);
        c.Bow(Cloth(Teal), new(0, -15.6f, 1.6f), 3.8f);
    });

    public static Sculpture Telephone { get; } = new(c =>
    {
        var body = Glaze(Teal);
        // The outline is the telephone seen from the side. The quarter turn makes its depth of 16
        // the width of the body and brings the long slope, drawn at negative x, round to the front
        // under the dial.
        using (c.At(0, 0, 0, 90))
            c.Cut(body, "M-7.6 -0.4L7.6 -0.4L5 -8.6L2.4 -10L-1.4 -9.6L-7.4 -2.6Z", 16, 0.9f);
        using (c.At(0, -6, 5.2f, 0, -40))
        {
            // A turned shape stands on the vertical axis, so a pitch of 90 lays it facing forward
            // as the dial plate.
            using (c.At(0, 0, 0, 0, 90))
                c.Turned(White, "M0 -0.9L4.4 -0.9L4.4 0.4L0 0.4Z", 0.3f);
            // Ten finger holes in steps of 0.56 radians. Angle 0 is the top, since height uses
            // minus cos, and they run from -2.2 to 2.84. That leaves a gap of about 1.24 radians
            // near the bottom, over twice a normal step.
            for (var i = 0; i < 10; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 0.56f - 2.2f);
                c.Ball(Dark, new(sin * 3.3f, -cos * 3.3f, 1.1f), new Vector3(0.62f, 0.62f, 0.3f));
            }
            c.Ball(Brass, new(0, 0, 1.1f), new Vector3(1.6f, 1.6f, 0.5f));
        }
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(Brass, 0.7f, 0.7f, 0, new(side * 4.6f, -9.4f, 0), new(side * 4.8f, -11.6f, 1.6f), new(side * 4.8f, -13, 2));
        }
        c.Bend(body, 1.6f, 1.6f, 0, new(-9.4f, -11.6f, 0), new(-7.4f, -14.6f, 0), new(0, -15.2f, 0), new(7.4f, -14.6f, 0),
            new(9.4f, -11.6f, 0));
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 9.4f, -10, 0, 0, 0, side * -8))
            {
                c.Turned(body, "M0 0L3 0L2.4 -2.6L0 -2.8Z", 0.4f);
                c.Hoop(Brass, 0, 3.1f, 0.4f);
            }
        // The coiled cord is a circle of radius 0.9 dragged along a path, with about seven points
        // to a coil. The path drops 0.28 a step until Min holds it at 7.4, from the 28th point on.
        // After that it keeps its height and goes on drifting left and forward, as cord lying on
        // the ground.
        c.Rod(Dark, 0.5f, 0.5f, 0,
            [.. Enumerable.Range(0, 70)
            .Select(i => new Vector3(-10 - i * 0.1f + MathF.Sin(i * 0.9f) * 0.9f,
            -9 + MathF.Min(i * 0.28f, 7.4f) + MathF.Cos(i * 0.9f) * 0.9f, i * 0.09f))]);
    });

    public static Sculpture Radio { get; } = new(c =>
    {
        c.Cut(Walnut, "M-11 -0.8L11 -0.8L11 -11C11 -15.6 8 -16.4 5 -16.4L-5 -16.4C-8 -16.4 -11 -15.6 -11 -11Z", 8, 0.8f);
        c.Cut(new(new(226, 186, 112), Grain.Cloth), "M-9.2 -5.6L2 -5.6L2 -14.4L-5 -14.4C-8 -14.4 -9.2 -13 -9.2 -10.6Z", 9.4f,
            0.3f);
        // The top bar starts at -8 instead of -9 because the cloth's upper left corner is rounded,
        // and a full bar at -12.8 would stick out past the curve.
        for (var i = 0; i < 4; i++)
            c.Rod(Walnut.Lit(0.1f), 0.5f, 0.5f, 0, new(-9 + (i == 3 ? 1 : 0), -6.8f - i * 2, 4.8f), new(2, -6.8f - i * 2, 4.8f));
        c.Dial(new(6.6f, -10.6f, 4.4f), 3.1f, Brass, 0.8f, 0.9f);
        // The test on the size of x picks the outer pair, at 7 and -7, for the large teal knobs;
        // the inner pair gets the small cream ones.
        foreach (var x in new[] { -7f, -2.4f, 2.4f, 7 })
            using (c.At(x, -3, 4.4f, 0, 90))
                c.Turned(MathF.Abs(x) > 5 ? Glaze(Teal) : Glaze(Cream), MathF.Abs(x) > 5 ? "M0 -1.6L1.3 -1.6L1.5 0L0 0Z"
                    : "M0 -1L0.8 -1L0.8 0L0 0Z", 0.2f);
        foreach (var x in new[] { -8, 8 })
            c.Ball(Brass, new(x, -0.4f, 1), new Vector3(1.4f, 0.8f, 3));
        c.Rod(Steel, 0.5f, 0.5f, 0, new(7, -16, -1), new(11, -27, -1));         // the aerial is a fork
        c.Block(Steel, new(11.2f, -27.6f, -1), new(3.6f, 1.2f, 0.8f), 0.3f);
        // The prongs start 1.3 apart and end 1.4 apart, so they spread slightly as they taper.
        for (var i = 0; i < 3; i++)
            c.Rod(Steel, 0.4f, 0.25f, 0, new(9.9f + i * 1.3f, -28, -1), new(10.4f + i * 1.4f, -32, -1));
    });

    public static Sculpture Harp { get; } = new(c =>
    {
        var gilt = new Material(new(222, 168, 78), Grain.Metal, 1, 0.4f, 0.5f);
        c.Block(Walnut, new(-1, -1, 0), new(15, 2, 8), 0.7f);
        c.Bend(gilt, 1.2f, 1.4f, 0, new(-8, -1.6f, 0), new(-8.6f, -14, 0), new(-8.4f, -27, 0), new(-9.4f, -33, 0));
        c.Ball(gilt, new(-9.6f, -34, 0), 2);
        c.Bend(gilt, 1.5f, 1.4f, 0, new(-9, -31, 0), new(-4, -33, 0), new(1, -27, 0), new(7, -25.4f, 0), new(11, -28.4f, 0),
            new(13.6f, -26, 0), new(12, -23.6f, 0));
        c.Rod(Walnut.Lit(0.1f), 1.9f, 1.2f, 0, new(0, -2, 0), new(10.6f, -25.4f, 0));
        // The strings end on the curved neck above and the slanted board below. The Min in top
        // stops the rise at 6.4, from the seventh string on, where the neck levels out. Below, the
        // first four strings stop at -2 on the base; the rest follow the board, which climbs about
        // 2.2 for each 1 of x, so the last, at x 6.9, ends at -17.58. Moving the board means
        // changing that 2.2.
        for (var i = 0; i < 8; i++)
        {
            var top = -32.4f + MathF.Min(i * 1.15f, 6.4f);
            c.Rod(i % 3 == 0 ? Glaze(Teal) : Glaze(Cream), 0.24f, 0.24f, 0, new(-6.4f + i * 1.9f, top, 0.6f),
                new(-6.4f + i * 1.9f, MathF.Min(-2, -2.4f - (i * 1.9f - 6.4f) * 2.2f), 0.8f));
        }
        c.Blossom(Glaze(Sky), Glaze(Mustard), new(-8.4f, -20, 1.6f), 2.6f);
    });

    /// <summary>
    /// Adds fingerboard, frets, headstock, pegs and four strings to the instrument the caller is
    /// building. Heights are negative upwards, so from must be the greater number: from less to is
    /// the board's length, as -14 and -24 give 10. The bridge value sets just where the strings
    /// begin; the caller adds the bridge block at the same height.
    /// </summary>
    private static void Neck(Clay c, Material wood, float from, float to, float bridge)
    {
        c.Block(Walnut.Lit(-0.2f), new(0, (from + to) / 2, 1), new(2.9f, from - to, 1.8f), 0.4f);
        // Dividing by 5.4 and not 5 keeps the fifth fret short of the top. On the banjo's board of
        // 10 the frets run from -15.6 to about -23, with the end at -24.
        for (var i = 0; i < 5; i++)
            c.Block(Brass, new(0, from - 1.6f - i * (from - to) / 5.4f, 1.9f), new(2.9f, 0.4f, 0.4f), 0.1f);
        // The headstock is drawn from the top of the board upwards: with to at -24 its shoulders
        // are at -29 and its tip at -30.
        c.Cut(wood, $"M-1.4 {to}L1.4 {to}L2.4 {to - 5}L0 {to - 6}L-2.4 {to - 5}Z", 1.6f, 0.4f);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 2; i++)
            {
                c.Rod(Steel, 0.3f, 0.3f, 0, new(side * 1.6f, to - 1.7f - i * 2.3f, 0), new(side * 3.6f, to - 1.7f - i * 2.3f, 0));
                c.Ball(White, new(side * 4, to - 1.7f - i * 2.3f, 0), new Vector3(0.8f, 0.7f, 0.5f));
            }
        // The strings close up from 0.6 apart at the bridge to 0.53 at the top, and come down from
        // z 2.8 to 2.1 to meet the frets.
        for (var i = 0; i < 4; i++)
            c.Rod(White, 0.12f, 0.12f, 0, new(-0.9f + i * 0.6f, bridge, 2.8f), new(-0.8f + i * 0.53f, to, 2.1f));
    }

    public static Sculpture Banjo { get; } = new(c =>
    {
        using var leaning = c.At(0, -0.6f, 0, 0, 0, 24);
        using (c.At(0, -8.4f, 0, 0, 90))
        {
            c.Turned(Walnut, "M0 -1.4L8 -1.4L8 1.6L0 1.6Z", 0.4f);
            c.Turned(Glaze(new(240, 228, 200)), "M0 -2L7.2 -2L7.2 -1L0 -1Z", 0.15f);
        }
        c.Ring(Steel.Lit(0.15f), new(0, -8.4f, 1.8f), 7.8f, 0.8f);
        // Circle gives points on a level ring, so its Z is used as height here to stand the ring
        // up round the drum. At 8.5 the studs sit just outside the rim's 8.
        foreach (var at in Circle(12, 8.5f, 0))
            c.Ball(Brass, new(at.X, -8.4f + at.Z, 0.8f), 0.7f);
        Neck(c, Walnut, -14, -24, -5);
        c.Block(Walnut, new(0, -5, 2.4f), new(4.8f, 1.1f, 0.9f), 0.2f);
        using (c.At(-4, -6.4f, 2, 0, 0, -18))            // played too hard
        {
            c.Block(Glaze(Sky), default, new(3.6f, 3.6f, 0.5f), 0.2f);
            c.Stitches(Dark, 3, new(-1.8f, -2, 0.2f), new(1.8f, -2, 0.2f));
            c.Stitches(Dark, 3, new(-1.8f, 2, 0.2f), new(1.8f, 2, 0.2f));
        }
    });

    public static Sculpture Guitar { get; } = new(c =>
    {
        var wood = new Material(new(222, 146, 74), Grain.Wood, 1, 0.6f, 0.3f);
        using var leaning = c.At(0, -0.6f, 0, 0, 0, -14);
        c.Cut(Walnut, "M0 0C-10 0 -10.6 -9 -6.4 -12C-4.4 -13.6 -8 -15 -6.8 -19C-5.4 -22.4 5.4 -22.4 6.8 -19C8 -15 4.4 -13.6 " +
            "6.4 -12C10.6 -9 10 0 0 0Z", 3.4f, 0.6f);
        // The same outline again, smaller and thicker, so the walnut behind shows as an edging. At
        // 0.93 scale the front loses about 1.5 of its height from the top, and the shift of -0.7
        // shares that between top and bottom. Reshaping the body means changing both outlines.
        using (c.At(0, -0.7f, 0, scale: 0.93f))
            c.Cut(wood, "M0 0C-10 0 -10.6 -9 -6.4 -12C-4.4 -13.6 -8 -15 -6.8 -19C-5.4 -22.4 5.4 -22.4 6.8 -19C8 -15 4.4 -13.6 " +
                "6.4 -12C10.6 -9 10 0 0 0Z", 4.2f, 0.3f);
        c.Ball(Dark, new(0, -11.6f, 1.8f), new Vector3(2.5f, 2.5f, 0.4f));
        c.Ring(Glaze(Teal), new(0, -11.6f, 2), 2.8f, 0.35f);
        // Brings the neck forward, since this body's front stands at about z 1.95.
        using (c.At(0, 0, 0.9f))
            Neck(c, wood, -15, -27, -5);
        c.Block(Walnut, new(0, -5, 2.4f), new(6, 1.2f, 1.2f), 0.3f);
        c.Blossom(Glaze(Cream), Glaze(Mustard), new(4.6f, -4.4f, 2.1f), 1.8f);
    });

    public static Sculpture Headphones { get; } = new(c =>
    {
        c.Bend(Dark, 1, 1, 0, new(-8.4f, -6, 0), new(-8.6f, -13, 0), new(-5, -18.4f, 0), new(0, -20, 0), new(5, -18.4f, 0),
            new(8.6f, -13, 0), new(8.4f, -6, 0));
        c.Bend(Glaze(Mustard), 1.6f, 1.6f, 0, new(-5, -18.4f, 0), new(0, -20.2f, 0), new(5, -18.4f, 0));
        // The cups are turned 66 degrees and not a full 90, so their outer faces and steel rings
        // can still be seen from the front. Local z points outwards: the dark pad is at -1.2, on
        // the side of the head.
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 8, -6, 0, side * 66, 0, 0))
            {
                c.Ball(Dark, new(0, 0, -1.2f), new Vector3(4.8f, 5.4f, 2));
                c.Ball(Glaze(Mustard), new(0, 0, 0.6f), new Vector3(4, 4.6f, 1.9f));
                c.Ring(Steel, new(0, 0, 2), 2, 0.35f);
            }
        c.Bend(Dark, 0.4f, 0.4f, 0, new(8.6f, -1.4f, 1), new(9, -0.5f, 4), new(4, -0.5f, 7), new(-2, -0.5f, 5),
            new(-7, -0.5f, 8), new(-12, -0.5f, 7));
        c.Rod(Brass, 0.8f, 0.5f, 0, new(-12, -0.8f, 7), new(-15, -0.8f, 7));
    });

    /// <summary>
    /// Adds a reel centred at x, y in the caller's placement; its own placement ends on return, so
    /// the next call isn't shifted by it.
    /// </summary>
    private static void Reel(Clay c, float x, float y, float radius)
    {
        using var there = c.At(x, y, 0);
        // The film disc is laid facing forward, set back behind the ring. The :0 format rounds its
        // radius to a whole number: 5.4 times 0.72 is 3.888 and becomes 4, while 4.4 gives 3.168
        // and becomes 3.
        using (c.At(0, 0, -0.6f, 0, 90))
            c.Turned(Dark, $"M0 -0.4L{radius * 0.72f:0} -0.4L{radius * 0.72f:0} 0.4L0 0.4Z", 0.2f);
        c.Ring(Steel, default, radius, 0.7f);
        for (var i = 0; i < 5; i++)
            using (c.At(0, 0, 0, 0, 0, i * 72))
                c.Rod(Steel, 0.9f, 0.6f, 0, default, new(0, -radius, 0));
        c.Ball(Brass, new(0, 0, 0.6f), new Vector3(1.6f, 1.6f, 1));
    }

    public static Sculpture Projector { get; } = new(c =>
    {
        var body = Glaze(new(104, 122, 150));
        c.Block(Dark, new(0, -0.9f, 0), new(17, 1.8f, 10), 0.6f);
        c.Block(body, new(1, -7.4f, 0), new(13, 11.4f, 8), 1.3f);
        // Rolled over to point left, so heights in this block become distance out from the body.
        // It starts at x -5, half a unit inside the body's side at -5.5, which hides the joint.
        using (c.At(-5, -8.4f, 0, roll: -90))
        {
            c.Turned(Steel, "M0 0L2.6 0L2.6 -3L3.2 -3.4L3.2 -5.6L0 -5.6Z", 0.3f);
            c.Ball(Glass(new(252, 226, 150)), new(0, -5.8f, 0), new Vector3(2.6f, 0.8f, 2.6f));
        }
        Reel(c, -5, -18.6f, 5.4f);
        Reel(c, 8, -17.4f, 4.4f);
        // Each arm ends at the x and y of its reel's centre but at z -1.4, so it passes behind.
        // Move a reel and its arm must be moved too.
        c.Rod(Steel, 0.9f, 0.9f, 0, new(0, -13, -1.4f), new(-5, -18.6f, -1.4f));
        c.Rod(Steel, 0.9f, 0.9f, 0, new(4, -13, -1.4f), new(8, -17.4f, -1.4f));
        c.Ball(Brass, new(3.6f, -6, 4), new Vector3(1.8f, 1.8f, 0.8f));
        for (var i = 0; i < 4; i++)
            c.Rod(Dark, 0.35f, 0.35f, 0, new(-2.4f, -5 - i * 1.5f, 4), new(0.4f, -5 - i * 1.5f, 4));
        c.Bend(Dark, 0.5f, 0.5f, 0, new(12.2f, -17, 0), new(12.6f, -10, 1), new(10.6f, -3, 3), new(14, -0.6f, 4),
            new(17, -2.4f, 3), new(18, -0.6f, 5));
    });

    public static Sculpture CrystalBall { get; } = new(c =>
    {
        var glass = Glass(new(142, 122, 196));
        c.Ball(glass, new(0, -12, 0), 7.6f);
        c.Blush(glass, new(240, 206, 240, 210), new(-2, -13, 7), 5);
        c.Blush(glass, new(92, 196, 206, 200), new(4, -8, 6), 5);
        // The stand's top is a shallow cup, -5 in the middle and -6.6 near the rim. The ball's
        // lowest point is at -4.4, so it sinks slightly into the brass and doesn't hover.
        c.Turned(Brass, "M0 0L6.8 0L6.2 -1.4L3 -2.4L3.6 -4.6L5.6 -6L5 -6.6L0 -5Z", 0.35f);
        foreach (var at in Circle(5, 6.6f, -0.6f))
            c.Ball(Brass, at, new Vector3(1.4f, 0.9f, 1.4f));
        // x and y are a direction from the ball's centre, not a place: Skin turns them into a
        // point on the glass. Times 50 they serve roughly as degrees to turn the star outwards, so
        // (0.36, -0.1) turns it 18 and pitches it -5. Size is divided by 1.6 so that the first
        // star keeps full scale.
        foreach (var (x, y, size) in new[] { (-0.3f, -0.35f, 1.6f), (0.36f, -0.1f, 1.1f), (0.1f, 0.4f, 0.8f),
            (-0.5f, 0.22f, 0.7f) })
        {
            var at = c.Skin(new(0, -12, 0), new(x, y, 1));
            using (c.At(at.X, at.Y, at.Z, x * 50, y * 50, x * 40, size / 1.6f))
                c.Cut(Glaze(new(250, 214, 110)), Cog(5, 0.8f, 2, 0.05f), 0.5f, 0.1f);
        }
    });

    public static Sculpture Urn { get; } = new(c =>
    {
        var glaze = Glaze(new(74, 92, 128));
        c.Turned(glaze, "M0 0L4.6 0L4 -1.4L1.8 -2.6C6.6 -5 8.6 -10 7 -15L5 -17L0 -17Z", 0.35f);
        c.Turned(glaze.Lit(0.1f), "M0 -17.4L5.6 -17.4C4.6 -19.6 2 -20.4 0 -20.6Z", 0.35f);
        c.Turned(Brass, "M0 -20.4L0.8 -20.4C2 -22 1.4 -23.6 0 -24.4Z", 0.3f);
        c.Hoop(Brass, -17.2f, 5.9f, 0.5f);
        c.Hoop(Brass, -2.6f, 2.2f, 0.5f);
        foreach (var side in new[] { -1, 1 })
            c.Bend(Brass, 0.7f, 0.7f, 0, new(side * 6, -16, 0), new(side * 10, -17, 0), new(side * 10.8f, -12.4f, 0),
                new(side * 7.6f, -10, 0));
        // Two mirrored sprays of five leaves form a wreath that is open at the top. Plus cos
        // starts each spray at the bottom: the first leaf is near x 1.3, height -7.7, and the last
        // near 2.3 and -13.3. The roll steps from 70 to -74 so the leaves turn along the curve,
        // and Skin brings each one out to the urn's rounded front.
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 5; i++)
            {
                var (sin, cos) = MathF.SinCos(0.4f + i * 0.5f);
                c.Leaf(Brass, c.Skin(new(side * sin * 3.4f, -10.8f + cos * 3.4f, 0), new(side * sin * 0.2f, 0, 1)), 2.4f, 0, 0,
                    side * (70 - i * 36));
            }
    });

    public static Sculpture Picture { get; } = new(c =>
    {
        using var leaning = c.At(0, -0.8f, 0, 0, -8, -4);
        var gilt = new Material(new(214, 162, 78), Grain.Wood, 1, 0.5f, 0.4f);
        c.Block(Glaze(new(244, 196, 130)), new(0, -9, 0), new(20, 14, 1), 0.1f);
        // The sea's front is at z 0.8 and its top edge at -8, so it hides the lower part of the
        // sun, which reaches down to -6, and makes it look half set.
        c.Block(Glaze(new(64, 128, 140)), new(0, -5.2f, 0.3f), new(20, 5.6f, 1), 0.1f);
        c.Ball(Glaze(new(250, 226, 150)), new(4, -8.4f, 0.3f), new Vector3(2.4f, 2.4f, 0.5f));
        c.Cut(Glaze(Cream), "M-3.4 -6.4L-3.4 -13L1 -6.4Z", 2.4f, 0.1f);
        c.Cut(Glaze(Apricot), "M-4 -6.4L-4 -11.4L-7 -6.4Z", 2.4f, 0.1f);
        c.Cut(Walnut, "M-7.6 -6L1.6 -6L0 -3.8L-6 -3.8Z", 2.8f, 0.2f);
        for (var i = 0; i < 3; i++)
            c.Bend(Glaze(Sky), 0.25f, 0.25f, 0, new(2 + i, -5.4f + i * 1.2f, 1), new(4 + i, -5.8f + i * 1.2f, 1),
                new(6 + i, -5.4f + i * 1.2f, 1));
        // One loop makes both pairs of bars: side moves the uprights in x and the rails in height.
        // The rails land at -16.6 and -1.4, the same heights the corner knobs use, so those
        // numbers belong together.
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(gilt, new(side * 10.4f, -9, 0.6f), new(3, 18.4f, 2.4f), 0.8f);
            c.Block(gilt, new(0, -9 + side * 7.6f, 0.6f), new(23.6f, 3, 2.4f), 0.8f);
            foreach (var y in new[] { -16.6f, -1.4f })
                c.Ball(gilt.Lit(0.15f), new(side * 10.4f, y, 1.6f), new Vector3(1.9f, 1.9f, 0.9f));
        }
    });

    public static Sculpture Owl { get; } = new(c =>
    {
        var (glaze, belly) = (Glaze(new(146, 98, 74)), Glaze(new(236, 206, 158)));
        c.Ball(glaze, new(0, -7.6f, 0), new Vector3(6.6f, 7.6f, 5.6f));
        c.Ball(glaze, new(0, -14, 0), new Vector3(6.2f, 5, 5), join: 2.4f);
        // Taken right after the head is joined to the body and before the loop adds ears, wings
        // and eyes, since the belly feathers further down need this shape to lie on.
        var body = c.Last;
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(glaze, 1.9f, 0.4f, 0.8f, new(side * 4, -16.6f, 0), new(side * 6, -21, 0));
            using (c.At(side * 6, -8.4f, 0.6f, side * 30, 0, side * -8))
                c.Ball(glaze.Lit(-0.2f), default, new Vector3(1.7f, 5.4f, 3.6f));
            c.Ball(belly, new(side * 2.5f, -14.4f, 3.4f), new Vector3(2.9f, 2.9f, 1.7f));
            c.Ring(Brass, new(side * 2.5f, -14.4f, 4.9f), 1.8f, 0.32f);
            c.Ball(Dark, new(side * 2.3f, -14.4f, 4.8f), new Vector3(1.2f, 1.2f, 0.6f));
            // The glint is 0.4 to the right of the pupil in both eyes. It isn't mirrored, so the
            // light seems to come from one side.
            c.Ball(White, new(side * 2.3f + 0.4f, -14.9f, 5.3f), 0.32f);
            c.Ball(Glaze(Mustard), new(side * 2.2f, -0.6f, 3.8f), new Vector3(1.7f, 0.8f, 2));
        }
        c.Rod(Glaze(Mustard), 0.9f, 0.2f, 0, new(0, -13.2f, 4.8f), new(0, -11.4f, 5.8f));
        // Fourteen feathers in rows of 4, 3, 4 and 3. For i from 0 to 3 the row is 0 and the
        // places are -1.5 to 1.5; for 4 to 6 the row is 1 and the places are -1 to 1, half a step
        // across, so the rows interlock like tiles. Then i / 7 adds two rows and it repeats. Odd
        // rows are a little darker.
        foreach (var (row, place) in Enumerable.Range(0, 14).Select(i => (i / 7 * 2 + i % 7 / 4, i % 7 < 4 ? i % 7 - 1.5f : i % 7 - 5)))
            c.Ball(belly.Lit(row % 2 * -0.08f), c.Skin(new(place * 1.9f, -9.4f + row * 1.8f, 0), Vector3.UnitZ, on: body),
                new Vector3(1.1f, 1.4f, 0.5f));
        c.Block(Dark, new(0, -18.9f, 0), new(4.6f, 0.8f, 0.9f), 0.1f);         // a money box
        // The coin's centre is at -20 with radius 2, so its lower edge at -18 is sunk in the head,
        // whose top is at -19, and it looks caught in the slot.
        using (c.At(0.4f, -20, 0))
        {
            c.Ball(Brass, default, new Vector3(2, 2, 0.4f));
            c.Ring(Brass.Lit(0.15f), default, 1.8f, 0.4f);
        }
    });
}
