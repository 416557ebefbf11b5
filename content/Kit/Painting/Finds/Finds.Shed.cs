/*
 * Models tools and finds from yard and quay as sculptures, each a static property whose lambda
 * adds solids to the c it receives. Most recipes stand alone, but Spokes draws the wheels of both
 * Wheel and Bicycle, Rope ties Firewood and makes Knot, and PedalWithArm places the finished Pedal
 * inside its own recipe. Up is negative y and the ground lies near 0. Many recipes open with a
 * using declaration on c.At, which leans or lifts all that follows; its numbers are position, turn
 * about y, tilt about x, roll about z and, last, a scale.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Kit;

/// <summary>Things to search for from shed, cellar and harbour.</summary>
public static partial class Finds
{
    /// <summary>
    /// Static initialisers run in the order written within a file, so this one is set before the
    /// sculptures below that use it. Keep it above them.
    /// </summary>
    private static readonly Material Rope = new(new(222, 188, 128), Grain.Wood, 1, 0.6f);

    public static Sculpture Ladder { get; } = new(c =>
    {
        using var leaning = c.At(0, -0.6f, 0, 0, -10, 9);
        var wood = Oak.Lit(0.15f);
        foreach (var side in new[] { -1, 1 })
        {
            // The rails close in from 8.4 to 6 on the way up, and the rungs shorten by 0.8 a step
            // to match.
            c.Bend(wood, 1.8f, 1.6f, 0, new(side * 8.4f, -1, 0), new(side * 7.6f, -12, 0), new(side * 7, -22, 0),
                new(side * 6, -34, 0));
            c.Ball(Glaze(Teal), new(side * 6, -34.4f, 0), 2.2f);
        }
        // Rung 2 is left out. It would have sat at y -18.2, and the cream bar below takes that
        // place, so the two belong together.
        for (var i = 0; i < 5; i++)
            if (i != 2)
                c.Rod(wood.Lit(i % 2 * 0.1f), 1.4f, 1.4f, 0, new(-8 + i * 0.4f, -5 - i * 6.6f, 0),
                    new(8 - i * 0.4f, -5.3f - i * 6.6f, 0));
        c.Rod(Glaze(Cream), 1.2f, 1.2f, 0, new(-6.4f, -18, 0.6f), new(6.4f, -18.6f, 0.6f));        // the dog helped
        // Two balls at each end, 1.6 above and below the bar's middle height, give it the knobs of
        // a bone.
        foreach (var side in new[] { -1, 1 })
            foreach (var y in new[] { -1.6f, 1.6f })
                c.Ball(Glaze(Cream), new(side * 7.6f, -18.3f + y, 1.2f), 2);
        c.Chips(Glaze(Sky), 1.2f, new(-7.6f, -10, 0), new(0.2f, 0.3f, 1), new(-0.1f, -1.2f, 1));
    });

    public static Sculpture NutAndBolt { get; } = new(c =>
    {
        using (c.At(-3, -2.6f, 0, 0, 0, 30))
        {
            // Hexagon is an outline in the xy plane; the tilt of 90 lays it flat across the shank,
            // and the last number doubles its size.
            using (c.At(0, 0, 0, 0, 90, 0, 2))
                c.Cut(Steel, Hexagon, 1.7f, 0.15f);
            c.Turned(Steel, "M0 -1L2.3 -1L2.3 -18L1.6 -19L0 -19Z", 0.2f);
            // Tilting by 94 and not 90 degrees slants each ring by 4, so that separate rings pass
            // for a winding thread. At radius 2.4 they stand just clear of the 2.3 shank.
            for (var i = 0; i < 11; i++)
                using (c.At(0, -6.4f - i * 1.1f, 0, 0, 94))
                    c.Ring(Steel.Lit(0.1f), default, 2.4f, 0.4f);
            using (c.At(0, -10.4f, 0, 20, 90, 0, 1.9f))
                c.Cut(Brass, Hexagon, 2, 0.2f);
        }
        // The loose nut needs a hole, which is a second closed outline joined to the hexagon's
        // path. The nut on the bolt does without, as the shank fills its middle.
        using (c.At(7, -3, 4, 24, 22, 0, 1.5f))
            c.Cut(Brass, Hexagon + "M-1.1 0C-1.1 -1.5 1.1 -1.5 1.1 0C1.1 1.5 -1.1 1.5 -1.1 0Z", 1.8f, 0.15f);
    });

    public static Sculpture OilDrum { get; } = new(c =>
    {
        var paint = Glaze(new(70, 108, 140));
        c.Turned(paint, "M0 0L8.4 0L8.4 -24L0 -24Z", 0.4f);
        // The hoops have a radius of 8.7 on a shell of 8.4, and so stand out as ribs. The outer
        // two sit at the shell's ends and cover its edges.
        foreach (var y in new[] { -0.4f, -8, -16, -24.2f })
            c.Hoop(paint.Lit(0.12f), y, 8.7f, 0.7f);
        c.Turned(Glaze(Mustard), "M0 -9.4L8.7 -9.4L8.7 -14.6L0 -14.6Z", 0.2f);
        using (c.At(0, -11.6f, 8.7f))
            c.Cut(Dark, "M0 -2.6C1.2 -0.8 1.9 0 1.9 0.9C1.9 3 -1.9 3 -1.9 0.9C-1.9 0 -1.2 -0.8 0 -2.6Z", 0.8f, 0.15f);
        c.Ball(Brass, new(3.4f, -24.8f, 2), new Vector3(1.8f, 0.9f, 1.8f));
        // The drip has to follow the curved wall: at x -3.6 and z 8 it is about 8.8 from the axis,
        // just outside the ribs. The flat ball after it is the puddle on the ground.
        c.Bend(Dark.Of(new(40, 36, 52)), 0.9f, 0.7f, 0, new(-3.6f, -24.4f, 8), new(-3.6f, -20, 8.4f), new(-3.4f, -17.4f, 8.6f));
        c.Ball(Glaze(new(40, 36, 52)), new(-4, -0.3f, 10.4f), new Vector3(4.4f, 0.5f, 2.4f));
        c.Chips(Material.Copper, 1.2f, new(0, -4, 0), new(1, 0.1f, 1.6f), new(0.7f, -0.1f, 1.6f));
    });

    public static Sculpture Hook { get; } = new(c =>
    {
        c.Bend(Steel, 1.7f, 2.2f, 0, new(0, -17, 0), new(0, -13.4f, 0), new(3, -11.4f, 0), new(6, -8.4f, 0), new(5.4f, -4, 0),
            new(1, -2, 0), new(-4, -3.4f, 0), new(-6.2f, -7.6f, 0));
        // Starts at the last point of the bend, nearly as thick as the bend ends, and tapers to
        // the tip. Both points must stay equal or the hook comes apart; the cork below is placed
        // over the tip at y -11.4.
        c.Rod(Steel, 2.1f, 1.1f, 0.4f, new(-6.2f, -7.6f, 0), new(-5.8f, -11.4f, 0));
        c.Ball(Steel, new(1.6f, -14.2f, 0), 1.6f, join: 1);
        c.Ring(Steel, new(0, -19.8f, 0), 2.9f, 1.2f);
        c.Chain(Steel.Lit(0.1f), 1.7f, new(0, -20.4f, 0), new(0.4f, -27, 0), new(0, -33, 0));
        using (c.At(-5.7f, -11, 0, 0, 0, 6))                // safety first
            c.Turned(Cork, "M0 0L2 0L2.5 -4.4L0 -4.4Z", 0.3f);
    });

    public static Sculpture Broom { get; } = new(c =>
    {
        using var leaning = c.At(0, -0.4f, 0, 0, 0, 14);
        var straw = new Material(new(232, 184, 92), Grain.Wood, 1, 1);
        // Each straw starts 2.4 radians, about 137.5 degrees, on from the last, so neighbours in
        // the loop lie far apart round the head. The remainders by 5, 3 and 4 vary spread, shade
        // and length out of step: spread goes from 0.45 to 1.05, and the lower ends stop between y
        // -0.8 and -2.
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var spread = 0.45f + i % 5 * 0.15f;
            c.Bend(i % 3 == 0 ? straw.Lit(0.12f) : i % 3 == 1 ? straw : straw.Lit(-0.14f), 1, 1.1f, i == 0 ? 0
                : 0.1f, new(sin * 1.8f, -15, cos * 1.3f),
                new(sin * 6 * spread + sin, -9, cos * 2.4f * spread),
                new(sin * 9 * spread + sin * 2, -0.8f - i % 4 * 0.4f, cos * 3.6f * spread));
        }
        // Nine points on eight steps make the last equal the first, which closes the band. The
        // width follows the flare of the straw: 4 at y -14 and 5.2 at -11.6.
        foreach (var y in new[] { -14, -11.6f })
            c.Bend(Glaze(Plum), 0.75f, 0.75f, 0, [.. Enumerable.Range(0, 9).Select(i => MathF.SinCos(i * MathF.Tau / 8))
                .Select(at => new Vector3(at.Sin * (4 + (y + 14) * 0.5f), y, at.Cos * 3))]);
        c.Turned(Glaze(Sky), "M0 -13L1 -13L1 -35L0 -35Z", 0.15f);
        c.Bend(Cloth(Cream), 0.35f, 0.35f, 0, new(0, -33.6f, 1), new(-2, -36.6f, 0.4f), new(0, -39.4f, 0), new(2, -36.6f, 0.4f), new(0, -33.6f, 1));
    });

    public static Sculpture MouseTrap { get; } = new(c =>
    {
        using var leaning = c.At(0, -1, 0, 0, -42);
        c.Block(Oak.Lit(0.15f), new(0, -9, 0), new(12, 19, 1.8f), 0.5f);
        // The roll turns the hoops' axis along x. Five coils on one side and four on the other
        // leave the middle free from -1.4 to 1.4, where the brass rod passes.
        using (c.At(0, -9, 1.6f, 0, 0, 90))
            for (var i = 0; i < 9; i++)
                c.Hoop(Steel, i < 5 ? -5 + i * 0.9f : 1.4f + (i - 5) * 0.9f, 1.1f, 0.34f);
        c.Rod(Steel, 0.45f, 0.45f, 0, new(-5, -9, 1.6f), new(-5, -16.6f, 3), new(5, -16.6f, 3), new(5, -9, 1.6f));
        c.Block(Brass, new(0, -5, 1.2f), new(4.4f, 4, 0.6f), 0.2f);
        // This tilt of 42 undoes the board's -42, so the cheese stands level. Change the two
        // together.
        using (c.At(0, -4.6f, 3, 0, 42, 0))
        {
            var cheese = Glaze(new(248, 198, 78));
            c.Cut(cheese, "M-3 1L3 1L3 -3.6Z", 3.4f, 0.4f);
            // The balls are centred at z 1.9, a little outside the cheese's face at 1.7, and so
            // scoop shallow dents. They have to follow the cheese they cut.
            foreach (var (x, y) in new[] { (1.6f, -0.6f), (-0.4f, 0.4f) })
                c.Ball(cheese, new(x, y, 1.9f), 0.65f, cut: true);
        }
        c.Rod(Brass, 0.3f, 0.3f, 0, new(0, -18, 1.4f), new(0, -6, 1.9f));
    });

    public static Sculpture Firewood { get; } = new(c =>
    {
        var (bark, wood) = (new Material(new(116, 80, 56), Grain.Wood, 1, 1), Glaze(new(232, 186, 124)));
        // Two logs lie side by side with the third in the dip between them. The tilt of 90 lays
        // them along z, and the small turns keep them from being quite parallel.
        foreach (var (x, y, turn) in new[] { (-4f, -3.8f, 4f), (4, -3.8f, -3), (0, -10.4f, 2) })
            using (c.At(x, y, 0, turn, 90))
            {
                c.Turned(bark, "M0 -9L3.6 -9L3.4 9L0 9Z", 0.3f);
                c.Turned(wood, "M0 -9.6L3.1 -9.6L3.1 -9L0 -9Z", 0.15f);
                // Growth rings of radius 2.6, 1.65 and 0.7, set 0.1 beyond the sawn end so that
                // they are not buried in it.
                for (var i = 0; i < 3; i++)
                    c.Hoop(wood.Lit(-0.22f), -9.7f, 2.6f - i * 0.95f, 0.16f);
            }
        // Ends on its first point, so the rope closes round the stack; the bow then covers the
        // join.
        c.Bend(Rope, 0.7f, 0.7f, 0, new(0, -14.6f, 4), new(4, -12.6f, 4), new(8, -5, 4), new(6.4f, -0.6f, 4), new(0, -0.5f, 4),
            new(-6.4f, -0.6f, 4), new(-8, -5, 4), new(-4, -12.6f, 4), new(0, -14.6f, 4));
        c.Bow(Rope, new(0, -14.8f, 4.6f), 3.2f);
        c.Bend(Green, 0.35f, 0.3f, 0, new(7, -5.6f, 1), new(9, -7, 1), new(9.6f, -9.4f, 1));         // it has other plans
        c.Leaf(Green, new(9.6f, -9, 1), 3.4f, 0, 0, 40);
        c.Leaf(Green, new(9.6f, -9, 1), 2.8f, 0, 0, -30);
    });

    /// <summary>
    /// Draws the spokes from the current origin outwards in the xy plane, so the caller must place
    /// c at the hub first. The float 360f keeps the angle exact enough for counts that do not
    /// divide 360; eight spokes stand 45 degrees apart. Each thins to 0.8 of its thickness at the
    /// rim, and a count of 0 draws nothing.
    /// </summary>
    private static void Spokes(Clay c, Material m, int count, float radius, float thick)
    {
        for (var i = 0; i < count; i++)
            using (c.At(0, 0, 0, 0, 0, i * 360f / count))
                c.Rod(m, thick, thick * 0.8f, 0, default, new(0, -radius, 0));
    }

    public static Sculpture Wheel { get; } = new(c =>
    {
        using var up = c.At(0, -11.4f, 0);
        c.Ring(Oak, default, 9.4f, 1.5f);
        c.Ring(Material.Iron, default, 10.6f, 0.9f);
        Spokes(c, Oak.Lit(0.1f), 8, 9.4f, 0.95f);
        using (c.At(0, 0, 0, 0, 90))
        {
            c.Turned(Walnut, "M0 -2.6L1.8 -2.6L2.8 -1.4L2.8 1.4L0 1.4Z", 0.4f);
            c.Hoop(Brass, -2, 2.5f, 0.4f);
        }
        // The point 6.7 across and 6.7 up is about 9.5 from the hub, so it lies on the wooden rim.
        // The roll of 45 sets x along the rim, and the inner turn of 90 makes each ring wrap round
        // it.
        using (c.At(6.7f, -6.7f, 1, 0, 0, 45))             // mended
            for (var i = 0; i < 4; i++)
                using (c.At(-1.6f + i * 1.1f, 0, -1, 90))
                    c.Ring(Cloth(Teal), default, 2, 0.5f);
    });

    public static Sculpture Bicycle { get; } = new(c =>
    {
        var frame = Glaze(Teal);
        // Radius 6.6 plus the tyre's thickness just reaches the ground from a hub at -7.4. The
        // frame and fork below repeat these hub positions as plain numbers, so moving a wheel
        // means changing them too.
        foreach (var x in new[] { -11, 11 })
            using (c.At(x, -7.4f, 0))
            {
                c.Ring(Dark, default, 6.6f, 0.85f);
                Spokes(c, Steel, 10, 6.4f, 0.18f);
                c.Ball(Steel, default, new Vector3(1, 1, 1.2f));
            }
        // The path returns to the rear hub to close the frame. The point (-1, -7) is the crank's
        // centre, shared with the seat tube, the chainring and the pedal arm.
        c.Rod(frame, 0.8f, 0.8f, 0, new(-11, -7.4f, 0), new(-1, -7, 0), new(7.6f, -17, 0), new(-4, -16.4f, 0),
            new(-11, -7.4f, 0));
        c.Rod(frame, 0.8f, 0.8f, 0, new(-1, -7, 0), new(-5, -19, 0));
        c.Rod(frame, 0.8f, 0.8f, 0, new(11, -7.4f, 0), new(7, -20.6f, 0));
        c.Ball(Hide, new(-5.4f, -19.8f, 0), new Vector3(3, 1.1f, 1.9f));
        c.Bend(Steel, 0.55f, 0.55f, 0, new(4.6f, -21.6f, 5), new(7, -22, 3), new(7, -20.8f, 0), new(7, -22, -3),
            new(4.6f, -21.6f, -5));
        c.Ring(Brass, new(-1, -7, 0.8f), 1.9f, 0.5f);
        c.Rod(Steel, 0.4f, 0.4f, 0, new(-1, -7, 1.4f), new(0.6f, -3.4f, 1.6f));
        c.Block(Dark, new(0.6f, -3.2f, 2.6f), new(2.4f, 0.9f, 2), 0.3f);
        using (c.At(12, -15.4f, 0))
        {
            c.Turned(new(new(214, 162, 90), Grain.Cloth, 1, 1), "M0 0L2.8 0L3.6 -4.4L0 -4.4Z", 0.3f);
            foreach (var (x, tint) in new[] { (-1.8f, Pink), (0.4f, Cream), (2.2f, Lilac) })
                c.Blossom(Glaze(tint), Glaze(Mustard), new(x, -6, 0.8f), 2);
        }
    });

    public static Sculpture WindChime { get; } = new(c =>
    {
        c.Ring(Brass, new(0, -37, 0), 1.4f, 0.4f);
        foreach (var at in Circle(3, 4, -29))
            c.Rod(Glaze(Cream), 0.25f, 0.25f, 0, new(0, -35.8f, 0), at);
        c.Turned(Oak, "M0 -28L5.6 -28L5.6 -29.6L0 -29.6Z", 0.4f);
        foreach (var (i, at) in Circle(6, 4.6f, 0).Index())
        {
            // Multiplying by 5 and taking the remainder by 6 shuffles the steps to 0, 5, 4, 3, 2,
            // 1. The tubes are thus 11, 18.5, 17, 15.5, 14 and 12.5 long; they hang from one
            // height, so only their lower ends differ.
            var length = 11 + i * 5 % 6 * 1.5f;
            c.Rod(Glaze(Cream), 0.2f, 0.2f, 0, at + new Vector3(0, -28, 0), at + new Vector3(0, -25, 0));
            c.Rod(i % 2 == 0 ? Brass : Steel.Lit(0.15f), 1, 1, 0, at + new Vector3(0, -25, 0),
                at + new Vector3(0, -25 + length, 0));
        }
        // One cord runs through the disc to y -6, carrying the clapper at -16 and ending inside
        // the sail.
        c.Rod(Glaze(Cream), 0.25f, 0.25f, 0, new(0, -28, 0), new(0, -6, 0));
        c.Ball(Oak, new(0, -16, 0), new Vector3(2.2f, 1, 2.2f));
        c.Cut(Glaze(Sky), "M0 -7.4C3 -5.4 2.6 -3 0.8 -1.8L2.6 0L-2.6 0L-0.8 -1.8C-2.6 -3 -3 -5.4 0 -7.4Z", 1.2f, 0.4f);
        c.Ball(Dark, new(0.9f, -5, 0.8f), 0.4f);
    });

    public static Sculpture Knot { get; } = new(c =>
    {
        // Points on a trefoil knot, whose z swings with three times the angle so that the strands
        // pass over and under each other. The 49 points cover 48 of 60 steps, or 288 degrees, from
        // -2.5 radians; the part left out gives the rope its two loose ends.
        var loop = Enumerable.Range(0, 49).Select(i => i * MathF.Tau / 60 - 2.5f)
            .Select(t => new Vector3((MathF.Sin(t) + 2 * MathF.Sin(2 * t)) * 3,
            -11 - (MathF.Cos(t) - 2 * MathF.Cos(2 * t)) * 2.7f, -MathF.Sin(3 * t) * 2.2f)).ToArray();
        var (first, last) = (loop[0], loop[^1]);
        c.Rod(Rope, 1.8f, 1.8f, 0, [.. loop]);
        // Sign sends each tail outwards on its own side: the first end lies near x 4 and goes
        // right, the last near -4 and goes left. An end at x 0 would give side 0 and a tail
        // without any sideways reach, so keep that in mind when changing the start angle.
        foreach (var (end, side) in new[] { (first, MathF.Sign(first.X)), (last, MathF.Sign(last.X)) })
        {
            c.Bend(Rope, 1.8f, 1.8f, 0.2f, end, end + new Vector3(side * 0.6f, 2.6f, 0), end + new Vector3(side * 4, 4.6f, 0),
                end + new Vector3(side * 10, 4.8f, 1));
            using (c.At(end.X + side * 9, end.Y + 4.8f, 0.9f, 0, 0, 90))
                c.Turned(Glaze(Teal), "M0 -1L2 -1L2 1L0 1Z", 0.2f);
            // Five thin strands fray from the rope's end, spreading in height by 0.6 each and
            // alternating in depth.
            for (var i = 0; i < 5; i++)
                c.Rod(Rope.Lit(0.1f), 0.6f, 0.4f, 0, end + new Vector3(side * 10.6f, 4.8f, 1),
                    end + new Vector3(side * 13.6f, 3.4f + i * 0.6f, i % 2 * 1.6f));
        }
    });

    public static Sculpture Shovel { get; } = new(c =>
    {
        using var leaning = c.At(0, -1, 0, 0, 0, -12);
        c.Cut(Steel, "M0 1C-4 -1 -6 -5 -5.8 -12L5.8 -12C6 -5 4 -1 0 1Z", 1.4f, 0.5f);
        c.Rod(Steel, 1.1f, 1.6f, 0.5f, new(0, -5, 0.5f), new(0, -15, 0.3f));
        c.Bend(Oak.Lit(0.1f), 1.4f, 1.4f, 0, new(0, -14, 0), new(0.4f, -21, 0), new(0, -28, 0));
        // Starts and ends at y -27, within the shaft's upper end at -28, so the grip closes on the
        // wood.
        c.Bend(Glaze(Mustard), 1.2f, 1.2f, 0, new(0, -27, 0), new(-3.6f, -29.4f, 0), new(-3.8f, -33, 0), new(3.8f, -33, 0),
            new(3.6f, -29.4f, 0), new(0, -27, 0));
        c.Ball(new(new(98, 70, 52), Grain.Stone, 1, 1), new(0.6f, -2.8f, 1), new Vector3(3.8f, 2.8f, 1.8f));
        c.Rod(Green, 0.4f, 0.4f, 0, new(0.6f, -4.6f, 2.2f), new(0.8f, -8, 2.6f));
        foreach (var roll in new[] { -52, 50 })                // dug up and sorry
            c.Leaf(Green.Lit(0.1f), new(0.8f, -7.6f, 2.7f), 4, 0, 0, roll);
    });

    public static Sculpture Spanner { get; } = new(c =>
    {
        using var leaning = c.At(0, -0.6f, 0, 0, 0, 28);
        c.Block(Steel, new(0, -12, 0), new(3, 15, 1.6f), 0.6f);
        c.Ball(Steel, new(0, -21, 0), new Vector3(4.4f, 4.4f, 1.3f), join: 0.8f);
        c.Ball(Steel, new(0, -3.6f, 0), new Vector3(3.4f, 3.4f, 1.2f), join: 0.8f);
        // The notch is 5 deep, more than the head's 2.6, and reaches past its top, so the jaw is
        // cut right through and open above. The roll of 14 sets it askew to the handle.
        using (c.At(0, -22.4f, 0, 0, 0, 14))
            c.Block(Steel, new(0, -2, 0), new(3.8f, 7, 5), 0.2f, cut: true);
        // Also deeper than the metal, so the hexagon goes right through the lower end. The grip is
        // added after both cuts.
        using (c.At(0, -3.6f, 0, 0, 0, 0))
            c.Cut(Steel, Hexagon, 5, 0.1f, cut: true);
        c.Block(Glaze(Apricot), new(0, -12, 0), new(3.4f, 8, 2), 0.7f);
    });

    public static Sculpture WeatherCock { get; } = new(c =>
    {
        c.Turned(Walnut, "M0 0L5 0L3.6 -2.4L0 -2.4Z", 0.4f);
        c.Rod(Material.Iron, 0.8f, 0.6f, 0, new(0, -2, 0), new(0, -20, 0));
        c.Rod(Material.Iron, 0.6f, 0.6f, 0, new(-11, -12, 0), new(11, -12, 0));
        c.Cut(Brass, "M10 -15L15 -12L10 -9Z", 1.2f, 0.3f);
        c.Cut(Brass, "M-14 -14.6L-9.4 -14.6L-11 -12L-9.4 -9.4L-14 -9.4L-12.4 -12Z", 1.2f, 0.3f);
        var copper = Material.Copper;
        c.Cut(copper, "M-1 -17.4C-6 -18 -7.4 -22 -7 -24L-11 -21C-13 -27 -10 -32 -5 -32C-7 -30 -6 -27.4 -3 -26C0 -25 2 -27 2.4 " +
            "-31C2.8 -34.6 7 -35 8 -31.6L10.6 -30L8 -29C8 -23 5 -18 1 -17.4Z", 2.4f, 0.7f);
        c.Cut(Glaze(new(206, 84, 62)), "M3 -33.4L2.6 -37L4.6 -35.6L5.6 -38L6.8 -35.4L8.6 -36L7.8 -32.6Z", 1.8f, 0.5f);
        c.Ball(Glaze(new(206, 84, 62)), new(8.4f, -27.4f, 0), new Vector3(1, 1.7f, 0.8f));
        c.Ball(Dark, new(6, -31.4f, 1.4f), 0.6f);
        // At 3.6 thick the wing stands out from both faces of the 2.4 body.
        c.Cut(copper.Lit(-0.2f), "M-4 -23C-2 -25 2 -24.4 3.6 -22C1.6 -19.4 -2 -19.4 -4 -23Z", 3.6f, 0.5f);
        // The strokes lie at z 1.3, just in front of the body's face at 1.2.
        foreach (var (x, y) in new[] { (-8.6f, -27f), (-7.6f, -25) })
            c.Bend(Material.Copper.Of(new(104, 164, 146)), 0.4f, 0.3f, 0, new(x, y, 1.3f), new(x + 0.4f, y - 2.6f, 1.3f),
                new(x + 2.6f, y - 4, 1.3f));
    });

    public static Sculpture Chisel { get; } = new(c =>
    {
        // This placement closes before the chisel's begins, so the wood's turn does not carry over
        // to the tool.
        using (c.At(-3, -3.4f, 0, 10))
        {
            c.Block(Oak.Lit(0.2f), default, new(22, 6.8f, 9), 0.5f);
            // At 12 deep it passes clean through the 9 of the block and leaves a slot open at both
            // sides. The paler slab after it becomes the slot's floor.
            c.Block(Oak, new(3.4f, -3.4f, 0), new(6, 3, 12), 0.3f, cut: true);
            c.Block(Oak.Lit(0.42f), new(3.4f, -1.8f, 0), new(5.6f, 0.4f, 8.6f), 0.1f);
        }
        // A shaving with positive x lies near the ground at -1.4, the others on top of the block
        // at -8. The size goes in as the scale of the placement.
        foreach (var (x, z, size) in new[] { (-6f, 2f, 1f), (-9, 0, 0.7f), (11, 6, 0.9f) })
            using (c.At(x, x > 0 ? -1.4f : -8, z, 30, 0, 0, size))
                c.Bend(Oak.Lit(0.42f), 0.55f, 0.45f, 0, new(2.4f, 1, 0), new(0, 1.4f, 0), new(-1.8f, -0.4f, 0.6f),
                    new(0, -2, 0.8f), new(1.4f, -0.6f, 1.2f), new(0, 0.4f, 1.6f));
        // Declared only here because it holds to the end of the lambda; any earlier and it would
        // tip the wood and shavings too. The pivot is the cutting edge, and y -5.4 is the top of
        // the slot's pale floor.
        using var leaning = c.At(0, -5.4f, 1, 0, 0, 38);
        c.Cut(Steel, "M-2.6 0L2.6 0L2.6 -10L1 -12.4L-1 -12.4L-2.6 -10Z", 1.2f, 0.2f);
        c.Rod(Steel, 0.9f, 0.9f, 0, new(0, -12, 0), new(0, -14.6f, 0));
        c.Turned(Brass, "M0 -14L1.8 -14L2.2 -16L0 -16Z", 0.25f);
        c.Turned(Glaze(Mustard), "M0 -16L1.9 -16C3.2 -19 2.8 -22.4 2.4 -25L0 -25Z", 0.5f);
        c.Turned(Brass, "M0 -24.4L2.9 -24.4L2.8 -26L0 -26.2Z", 0.3f);
    });

    /// <summary>Of a bicycle, with a reflector. 17 wide.</summary>
    public static Sculpture Pedal { get; } = new(c =>
    {
        var rubber = Glaze(new(62, 70, 88));
        foreach (var z in new[] { -4.6f, 4.6f })
        {
            c.Block(rubber, new(0, -5, z), new(17, 5, 3.4f), 1);
            // Sign(z) moves the ribs to the outer face of either pad: for z 4.6 they reach 6.7,
            // while the pad stops at 6.3.
            for (var i = -2; i <= 2; i++)
                c.Block(rubber.Lit(0.3f), new(i * 3, -5, z + MathF.Sign(z) * 1.4f), new(1, 5.4f, 1.4f), 0.3f);
        }
        foreach (var x in new[] { -8.6f, 8.6f })
            c.Block(Steel, new(x, -5, 0), new(1.6f, 6, 13), 0.6f);
        // Runs on to x 15, well past the frame; PedalWithArm fits its thicker rod over this end.
        c.Rod(Steel.Lit(0.1f), 2, 1.5f, 0, new(-9, -5, 0), new(15, -5, 0));
        // The with expression copies the glaze and changes only its glow. Reaching z 7.7, the
        // reflector stands clear of the ribs.
        c.Block(Glaze(new(246, 132, 40)) with { Glow = 0.25f }, new(0, -5, 7), new(8, 3.4f, 1.4f), 0.5f);
    });

    /// <summary>Its tread, from above, and the crank that it has brought along.</summary>
    public static Sculpture PedalWithArm { get; } = new(c =>
    {
        // Must come before Put, so that the pedal and the arm are tilted as one.
        using var tilted = c.At(0, 0, 0, 20, 48);
        c.Put(Pedal);
        // Begins at x 14, inside the pedal's axle that ends at 15, and being thicker it hides the
        // join.
        c.Rod(Steel.Lit(0.2f), 2.6f, 2.6f, 0, new(14, -5, 0), new(21, -5, 0));
        c.Bend(Steel.Lit(0.1f), 2.6f, 2.2f, 0, new(20, -5, 1), new(21, -5, -14), new(20, -5, -30));
        c.Ball(Steel.Lit(0.2f), new(20, -5, -31), new Vector3(2.6f, 4, 4));
    });
}
