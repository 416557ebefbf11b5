/*
 * Models things from voyages and luggage as recipes for Sculpture, placed through c with up as
 * negative y and the front as positive z. Round objects move the origin to their own centre first,
 * with a frame that lasts to the end of the recipe, so that their parts can be measured from the
 * middle. Mirrored parts come from a side of -1 and 1 that multiplies x. Arc supplies points on a
 * circle for the lifebelt, and the shell computes its whole spiral from one growing size.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Kit;

/// <summary>Things to search for from the sea and from journeys.</summary>
public static partial class Finds
{
    public static Sculpture Compass { get; } = new(c =>
    {
        // The rim reaches 5 + 0.7 from the centre, so a lift of 5.6 sets the case on the ground.
        using var up = c.At(0, -5.6f, 0);
        using (c.At(0, 0, 0, 0, 90))
        {
            c.Turned(Brass, "M0 -1L5 -1L5 1.4L0 1.4Z", 0.5f);
            c.Turned(White, "M0 -1.8L4.6 -1.8L4.6 -1.2L0 -1.2Z", 0.1f);
        }
        c.Ring(Brass, new(0, 0, 1.6f), 5, 0.7f);
        c.Cut(Glaze(Sky), "M0 -4.2L0.8 -0.8L4.2 0L0.8 0.8L0 4.2L-0.8 0.8L-4.2 0L-0.8 -0.8Z", 0.3f, 0.05f);
        // Layers towards the front: the white face ends at 1.8, the star at 2.05 and the needle at
        // 2.45. Both needle halves meet at the local origin, so the roll swings them about the
        // pivot.
        using (c.At(0, 0, 2.2f, roll: 32))
        {
            c.Cut(Glaze(Red), "M0 -4L1 0L-1 0Z", 0.5f, 0.15f);
            c.Cut(Dark, "M0 4L1 0L-1 0Z", 0.5f, 0.15f);
            c.Ball(Brass, new(0, 0, 0.3f), 0.7f);
        }
        using (c.At(0, 0, 1.9f))
            c.Cut(Glaze(Sky), "M0 -4.2L0.8 -0.8L4.2 0L0.8 0.8L0 4.2L-0.8 0.8L-4.2 0L-0.8 -0.8Z", 0.3f, 0.05f);
        c.Rod(Brass, 0.8f, 0.8f, 0, new(0, -5.6f, 0), new(0, -7, 0));
        c.Ring(Brass, new(0, -8.6f, 0), 1.7f, 0.4f);
    });

    public static Sculpture Anchor { get; } = new(c =>
    {
        var iron = Material.Iron.Lit(0.06f);
        c.Rod(iron, 1.3f, 1.7f, 0, new(0, -30, 0), new(0, -3, 0));
        foreach (var side in new[] { -1, 1 })
        {
            // Both arms start from the same point at the foot of the shank, and the flukes sit
            // near the arms' outer ends. Moving an end means moving its fluke.
            c.Bend(iron, 1.9f, 1, 0.8f, new(0, -2.2f, 0), new(side * 9.4f, -5.4f, 0), new(side * 12, -11, 0));
            using (c.At(side * 11.6f, -10, 0, roll: side * 24))
                c.Cut(iron, "M0 -5L3.4 1.6L0 0.6L-3.4 1.6Z", 1.8f, 0.4f, join: 0.4f);
        }
        c.Rod(Oak, 1.4f, 1.4f, 0, new(-8, -26, 0), new(8, -26, 0));
        c.Ring(iron, new(0, -32.4f, 0), 2.4f, 0.7f);
        // A coil of 13 points, each about a quarter turn (1.57) after the last: three turns, from
        // -20 down to -7.4. Its radius of 2.7 less the rope's 0.75 leaves 1.95, outside the
        // shank's 1.7.
        var rope = Enumerable.Range(0, 13).Select(i => (Turn: 0.8f + i * 1.57f, Y: -20 + i * 1.05f))
            .Select(at => new Vector3(MathF.Sin(at.Turn) * 2.7f, at.Y, MathF.Cos(at.Turn) * 2.7f));
        // The rope is one curve: through the ring, into the coil by the spread, then out along the
        // ground, where y = -0.8 fits its thickness of 0.75.
        c.Bend(Cloth(new(222, 186, 124)), 0.75f, 0.75f, 0, [new(0.4f, -33.8f, -1.4f), new(1, -34.4f, 1), new(4, -31, 2.4f),
            new(4.4f, -25, 3.4f), .. rope, new(5, -5, 4), new(8, -1, 5), new(13, -0.8f, 4), new(15, -0.8f, 6)]);
        c.Blush(iron, new(176, 92, 50, 200), new(-8, -5, 2), 6);
    });

    public static Sculpture Lifebelt { get; } = new(c =>
    {
        using var up = c.At(0, -15, 0);
        c.Ring(Cloth(Cream), default, 11.4f, 3.5f);
        for (var i = 0; i < 4; i++)
            using (c.At(0, 0, 0, roll: 45 + i * 90))
            {
                // A sleeve of 0.4 radians around each quarter, about 4.6 long. Its radius of 3.8
                // covers the ring's 3.5.
                c.Bend(Cloth(Red), 3.8f, 3.8f, 0, Arc(11.4f, -0.2f), Arc(11.4f, -0.07f), Arc(11.4f, 0.07f), Arc(11.4f, 0.2f));
                // The cord leaves this band at 0.1 and ends at 1.47, which is 0.1 short of the
                // next band a quarter turn on. At 15.2 it touches the bands' outer edge (11.4 +
                // 3.8), and between them it hangs free at 16.
                c.Bend(Cloth(new(212, 178, 120)), 0.6f, 0.6f, 0, Arc(15.2f, 0.1f), Arc(16, 0.5f), Arc(16, 1.07f),
                    Arc(15.2f, 1.47f));
            }
        using (c.At(-11.2f, 1, 3.4f, -8, 0, 14))            // mended after the swordfish
        {
            c.Ball(Cloth(Sky), default, new Vector3(2.2f, 2.6f, 0.8f));
            foreach (var x in new[] { -1.6f, 1.6f })
                c.Stitches(Cloth(Navy), 4, new(x, -2, 0.5f), new(x, 2, 0.5f), 0.2f);
        }
    });

    /// <summary>
    /// Turn is in radians from the top, as the minus sign puts 0 at negative y. Arc(11.4, 0.2)
    /// gives about (2.3, -11.2, 0), and a quarter turn gives (radius, 0, 0).
    /// </summary>
    private static Vector3 Arc(float radius, float turn) => new(MathF.Sin(turn) * radius, -MathF.Cos(turn) * radius, 0);

    public static Sculpture FishingRod { get; } = new(c =>
    {
        c.Rod(Cork, 1.5f, 1.7f, 0, new(0, 0, 0), new(0, -10, 0));
        c.Turned(Brass, "M0 0.2L1.8 0.2L1.8 -0.9L0 -0.9Z", 0.2f);
        c.Bend(Oak, 1, 0.45f, 0, new(0, -9, 0), new(0, -20, 0), new(1.4f, -29, 0), new(4.6f, -36, 0), new(9.4f, -40, 0),
            new(15, -41, 0));
        using (c.At(1.6f, -13, 3, 50, 90))
        {
            c.Turned(Glaze(Teal), "M0 -1.8L4 -1.8L4 -1.2L1.4 -1.2L1.4 1.2L4 1.2L4 1.8L0 1.8Z", 0.2f);
            // The thread fills the spool's waist, 1.1 to either side between flanges that begin at
            // 1.2, and stays below their edge: 3 against 4.
            c.Turned(Cloth(Cream), "M0 -1.1L3 -1.1L3 1.1L0 1.1Z", 0.1f);
            c.Rod(Brass, 0.5f, 0.5f, 0, new(0, -2.2f, 0), new(2.8f, -2.4f, 1.6f));
            c.Ball(Glaze(Red), new(2.8f, -3.4f, 1.6f), 1.1f);
        }
        c.Rod(White, 0.22f, 0.22f, 0, new(15, -41, 0), new(15, -23, 0));
        c.Ball(Glaze(Red), new(15, -23.4f, 0), new Vector3(2.5f, 2.6f, 2.5f));
        // The white half is a cup of 2.6 over the red ball of 2.5, so it hides the ball's lower
        // part. Line, float and hook share x = 15 with the rod's tip and must move with it.
        using (c.At(15, -21.6f, 0))
            c.Turned(White, "M0 -1.6L2.6 -1.6C2.4 1 1 1.8 0 2Z", 0.1f);
        c.Bend(Steel, 0.35f, 0.2f, 0, new(15, -20, 0), new(15, -14.6f, 0), new(13.2f, -12.4f, 0), new(11.4f, -14.6f, 0));
        // It must be a small one.
        c.Cut(Glaze(Sky), "M11.4 -12C13 -9.6 12.4 -6 11 -4L13 -1.4L9 -1.4L10.4 -4C9 -6 9.4 -10 11.4 -12Z", 1.2f, 0.4f);
        c.Ball(Dark, new(11.2f, -9.6f, 0.7f), 0.35f);
    });

    public static Sculpture BottlePost { get; } = new(c =>
    {
        var glass = Glass(new(88, 156, 118));
        // Nearly on its side, the bottle is lifted by 4.6, about its own greatest radius, so it
        // rests on the ground.
        using (c.At(0, -4.6f, 0, roll: 84))
        {
            c.Turned(glass, "M0 12L4 12C4.6 11 4.6 -1 4.2 -3C3.6 -6 1.6 -6 1.4 -9L1.4 -13L0 -13Z", 0.3f);
            c.Hoop(glass, -12.4f, 1.6f, 0.5f);
            c.Turned(Cork, "M0 -12L1.1 -12L1.5 -16L0 -16Z", 0.25f);
            // The letter's roll reaches 3.6 + 1.6 = 5.2 to the front, beyond the glass at 4.6 or
            // less, so part of it lies outside the bottle.
            using (c.At(0, 3.6f, 3.6f, roll: 4))
                c.Rod(Paper, 1.6f, 1.6f, 0, new(0, -4.4f, 0), new(0, 4.4f, 0));
            using (c.At(0, 3.6f, 3.6f))
                c.Hoop(Cloth(Red), 0, 1.7f, 0.35f);
        }
        using (c.At(-8, -8.8f, 1, 0, 64))
            c.Cut(new(new(226, 120, 60), Grain.Stone, 1, 1), Cog(5, 1.1f, 3, 0.1f), 0.9f, 0.4f);
    });

    public static Sculpture Suitcase { get; } = new(c =>
    {
        c.Block(Hide, new(0, -13, 0), new(40, 25, 12), 1.6f);
        c.Block(Hide.Lit(-0.3f), new(0, -13, 0), new(40.5f, 25.5f, 0.8f), 0.3f);
        foreach (var side in new[] { -1, 1 })
        {
            // Outer layers grow in small steps: the body is 25 high, the seam 25.5 and the strap
            // 25.8, so the strap runs over the seam.
            c.Block(Cloth(Teal), new(side * 11, -13, 0), new(2.8f, 25.8f, 12.8f), 0.6f);
            c.Block(Brass, new(side * 11, -19, 6.6f), new(4, 3.4f, 0.8f), 0.3f);
            foreach (var y in new[] { -2.4f, -23.4f })
                c.Ball(Brass.Lit(-0.1f), new(side * 18.2f, y, 4.4f), new Vector3(2.6f, 2.8f, 2.4f));
        }
        c.Bend(Hide.Lit(-0.3f), 1, 1, 0, new(-5, -25, 0), new(-4.4f, -29, 0), new(4.4f, -29, 0), new(5, -25, 0));
        using (c.At(0, -10, 6, roll: -12))
        {
            c.Block(Paper, default, new(9, 6, 0.5f), 0.2f);
            c.Cut(Glaze(Red), "M-2.6 1.6L0 -1.8L2.6 1.6Z", 1, 0.1f);
        }
        using (c.At(16, -6, 6, roll: 10, nod: 90))
            c.Turned(Glaze(Mustard), "M0 -0.4L2.6 -0.4L2.6 0L0 0Z", 0.1f);
        // Pieces of 1.9 follow each other every 1.8, overlapping by 0.1. Each moves 0.16 further
        // out from the case's side at x = 20.
        for (var i = 0; i < 5; i++)       // the end of a scarf, packed in a hurry
            c.Block(Cloth(i % 2 == 0 ? Red : Cream), new(20.8f + i * 0.16f, -12.4f + i * 1.8f, 1), new(0.8f, 1.9f, 6), 0.3f);
        c.Blush(Hide, new(206, 150, 104, 170), new(-16, -3, 6), 6);
        c.Blush(Hide, new(206, 150, 104, 150), new(14, -23, 6), 5);
    });

    public static Sculpture Telescope { get; } = new(c =>
    {
        using var lying = c.At(0, -5.4f, 0, roll: 78);
        c.Turned(Hide, "M0 -17L3.6 -17L3.4 -3L0 -3Z", 0.3f);
        c.Turned(Brass, "M0 -19L4 -19L4.2 -16.4L0 -16.4Z", 0.3f);
        c.Ball(Glass(new(74, 96, 160)), new(0, -19.2f, 0), new Vector3(3.4f, 1, 3.4f));
        c.Turned(Brass, "M0 -4L3.8 -4L3.8 -2.4L0 -2.4Z", 0.25f);
        // Each draw tube starts inside or against the wider one before it, with radii going from
        // 3.8 to 2.8 to 2, so the joints stay closed.
        c.Turned(Brass.Lit(0.1f), "M0 -3L2.8 -3L2.8 8L0 8Z", 0.2f);
        c.Hoop(Brass, 7.4f, 2.9f, 0.45f);
        c.Turned(Brass.Lit(0.1f), "M0 8L2 8L2 17L0 17Z", 0.2f);
        c.Turned(Dark, "M0 16.4L2.2 16.4L3 19L0 19Z", 0.25f);
        for (var i = 0; i < 10; i++)
            c.Rod(Cloth(Cream), 0.16f, 0.16f, 0, new(-0.5f, -5 - i * 1.1f, 3.9f), new(0.5f, -5.6f - i * 1.1f, 3.9f));
    });

    public static Sculpture Lantern { get; } = new(c =>
    {
        var paint = Glaze(Red);
        c.Turned(paint, "M0 0L6 0L6.4 -1L5.8 -4.4L3.6 -5.6L0 -5.6Z", 0.3f);
        c.Turned(Glass(new(255, 220, 136)), "M0 -5.6L3 -5.6C6 -8 5.6 -13 3.4 -15.4L0 -15.4Z", 0.2f);
        c.Turned(paint, "M0 -15.4L4.4 -15.4L3.6 -17L3 -17L3 -19L4 -19.6L1.6 -21.4L0 -21.4Z", 0.25f);
        foreach (var side in new[] { -1, 1 })
            c.Bend(paint, 0.8f, 0.8f, 0, new(side * 5.4f, -3, 0), new(side * 7.6f, -6, 0), new(side * 7.4f, -15, 0),
                new(side * 5, -18.4f, 0), new(side * 3, -18.4f, 0));
        // The glass bulges to about 5.2, so hoops of 5.5 and 0.25 thick pass just outside it.
        c.Hoop(Steel, -8, 5.5f, 0.25f);
        c.Hoop(Steel, -12, 5.5f, 0.25f);
        // The handle begins and ends at (7.4, -15) on either side, a point on the guard wires
        // above, so it hangs from them.
        c.Bend(Steel, 0.35f, 0.35f, 0, new(-7.4f, -15, 0), new(-8.4f, -19, 0), new(-7, -23.6f, 0), new(-3.8f, -26.6f, 0),
            new(0, -27.6f, 0), new(3.8f, -26.6f, 0), new(7, -23.6f, 0), new(8.4f, -19, 0), new(7.4f, -15, 0));
        c.Ball(Brass, new(3, -2.6f, 5), 1);
        c.Chips(Steel, 0.6f, new(0, -2.4f, 0), new(-0.5f, 0.2f, 1), new(0, -0.25f, 1), new(0.25f, 0.3f, 1));
    });

    public static Sculpture Shell { get; } = new(c =>
    {
        Material[] bands = [.. new SkiaSharp.SKColor[] { new(244, 218, 176), new(222, 132, 92), new(244, 218, 176),
            new(196, 150, 108) }.Select(color => new Material(color, Grain.None, 1, 0, 0.35f))];
        using var leaning = c.At(-9, -13.4f, 0, roll: -52);
        // A logarithmic spiral: position scales with size, while the angle grows with its
        // logarithm, making nearly five turns from 0.06 to 1. One turn multiplies size by about
        // 1.77, which leaves neighbouring whorls barely apart at a tube radius of 4. Size must
        // stay above zero.
        Vector3 Whorl(float size)
        {
            var (sin, cos) = MathF.SinCos(MathF.Log(size) * 11 + 0.5f);
            return new Vector3(sin * 0.86f, 3.5f, cos * 0.86f) * size * 4.1f;
        }
        const int steps = 96;
        // Each piece starts with the place and thickness where the last one ended. The colour
        // changes every 3 steps, and the first piece has nothing to join.
        for (var i = 0; i < steps; i++)
            c.Rod(bands[i / 3 % 4], 4 * Size(i), 4 * Size(i + 1), i == 0 ? 0 : 0.05f, Whorl(Size(i)), Whorl(Size(i + 1)));
        var mouth = Whorl(1);
        c.Ball(bands[0], mouth + new Vector3(0, 1.4f, 1), new Vector3(5, 6, 4.4f), join: 1);
        // This hollows the lip just added, so it must follow it. The dark lining comes after the
        // cut, so that the cut does not take it away.
        c.Ball(bands[0], mouth + new Vector3(0.4f, 1.8f, 4.6f), new Vector3(3.2f, 4.4f, 3.4f), join: 0.5f, cut: true);
        c.Ball(new(new(104, 62, 66), Grain.None), mouth + new Vector3(0.3f, 1.7f, 1.5f), new Vector3(4, 5, 1.3f));

        // Runs evenly from 0.06 to 1: Size(48) is 0.53. Multiplying before dividing keeps it in
        // fractions, as step / steps alone would be 0 until the end. Being static, it can read
        // steps only because that is a constant.
        static float Size(int step) => 0.06f + 0.94f * step / steps;
    });
}
