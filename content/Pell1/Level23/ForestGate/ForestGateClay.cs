/*
 * Shapes the props of the forest gate as sculptures: a function draws balls, rods, blocks and cut
 * outlines into a Clay, and a Sculpture wraps that function. Heights are negative because y grows
 * downwards, standing pieces have their feet near y = 0, and a larger z lies nearer the viewer.
 * c.At opens a moved, turned or scaled frame that lasts until its using ends. Properties hold one
 * shared sculpture, while Lantern, Tree and TurnstileAt make a new one from their arguments. Hand
 * ties the trees to the room's layout; Middle and Opening tie the gate's frame, halves and plate
 * together.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>Where the wood ends and the ball begins: a round gate, lanterns, and a ticket booth for birds.</summary>
internal static class ForestGateClay
{
    /// <summary>
    /// The room's floor, hedges and booth use these materials too, so a change of colour here shows
    /// there as well. Lit shifts a material lighter or darker by a small step; steps worked out
    /// from a loop counter keep neighbouring boards, leaves and stones apart.
    /// </summary>
    public static readonly Material
        Bark = new(new(142, 108, 92), Grain.Wood, 1, 0.7f), Oak = new(new(158, 112, 82), Grain.Wood), Plank = new(new(176, 92, 74), Grain.Wood, 1, 0.7f), Soil = new(new(196, 164, 142), Grain.Stone, 1, 0.7f) { IsMatt = true },
        Moss = new(new(96, 132, 88), Grain.Cloth, 1, 0.9f) { IsMatt = true }, Leafy = new(new(84, 146, 86), Grain.None, 1, 0, 0.12f), Shingle = new(new(112, 92, 122), Grain.Wood), Post = new(new(134, 100, 84), Grain.Wood),
        Tin = new(new(176, 190, 204), Grain.None, 1, 0, 0.5f), Berry = Glaze(new(222, 44, 52)), Card = new(new(238, 226, 198), Grain.Paper, 1, 0.3f), Window = new(new(255, 196, 104), Grain.None) { Glow = 0.26f }, Plaster = new(new(188, 160, 142), Grain.Stone, 1, 0.4f);

    /// <summary>
    /// The order decides a lantern's colour, and its tassel takes the next entry round: number 2
    /// has pale paper and a red tassel. The length 3 is also written into the remainders in Lantern
    /// and Red1, so a fourth colour would stay unused until those change.
    /// </summary>
    private static readonly SKColor[] Papers = [new(244, 74, 62), new(255, 150, 62), new(255, 226, 176)];

    /// <summary>Of paper, with a candle in it. It hangs from y = 0.</summary>
    /// <param name="glow">Less for one that is looked at from near.</param>
    public static Sculpture Lantern(int number, float size = 1, float glow = 0.62f) => new(c =>
    {
        // This scale holds until the lambda ends, so the measures below are for size 1 and grow
        // from the hanging point at y = 0.
        using var scaled = c.At(0, 0, 0, scale: size);
        // The number must not be negative: C# would then give a negative remainder, and the index
        // would fall outside Papers.
        var paper = new Material(Papers[number % 3], Grain.None) { Glow = glow };
        c.Rod(Dark, 0.5f, 0.5f, 0, default, new(0, 7, 0));
        // Even numbers hang tall, from y 7 to 27, and odd ones squat, from 8.6 to 25.4. With three
        // papers the look repeats after six numbers.
        c.Ball(paper, new(0, 17, 0), number % 2 == 0 ? new Vector3(9.4f, 10, 9.4f) : new Vector3(11, 8.4f, 11));
        // Two dark caps close the paper at top and bottom. Invariant formatting keeps a decimal
        // point in the path, where some cultures would write a comma.
        foreach (var y in new[] { 8.4f, 25.6f })
            c.Turned(Dark, FormattableString.Invariant($"M0 {y - 1.2f}L4 {y - 1.2f}L4 {y + 1.2f}L0 {y + 1.2f}Z"), 0.4f);
        c.Rod(Red1(number), 0.6f, 0.3f, 0, new(0, 27, 0), new(0, 33, 0));
    });

    private static Material Red1(int number) => Cloth(Papers[(number + 1) % 3]);

    /// <summary>An old oak that holds out an arm, 400 high. Its hand is at <see cref="Hand"/>.</summary>
    /// <param name="side">Where its friend stands: 1 at its right, -1 at its left.</param>
    /// <param name="wide">How far its crown reaches to the other side.</param>
    public static Sculpture Tree(int side, float wide = 1) => new(c =>
    {
        // Mirrors x alone, so one set of numbers grows both trees; side has to be 1 or -1, or the
        // tree is stretched as well. The bark ropes below go round this helper and are the same on
        // both trees.
        Vector3 At(float x, float y, float z) => new(x * side, y, z);
        c.Bend(Bark, 46, 30, 0, At(0, 10, 0), At(-6, -90, 0), At(4, -190, -4), At(-10, -320, -12));
        foreach (var (x, z, thick) in new[] { (-64f, 18f, 15f), (-30, 44, 16), (24, 46, 17), (66, 20, 15) })
            c.Bend(Bark, thick * 1.5f, thick * 0.4f, 12, At(x * 0.3f, -40, z * 0.4f), At(x * 0.7f, -8, z * 0.8f), At(x * 1.1f, 3, z * 1.1f));
        // The arm stops at Hand.X - 30, and the fingers start at Hand.X - 32, so they overlap by 2
        // and no gap shows at the wrist.
        c.Bend(Bark, 26, 11, 12, At(0, -190, 0), At(40, -266, 14), At(96, -312, 22), At(Hand.X - 30, Hand.Y, 24));
        // Only this far branch and the crown beyond x = -80 follow wide; the arm towards the
        // friend keeps its length, or the hands would no longer meet.
        c.Bend(Bark, 24, 9, 12, At(0, -220, 0), At(-60, -290, 4), At(-130 * wide, -320, 10), At(-190 * wide, -360, 6));
        for (var i = 0; i < 15; i++)            // bark runs upwards in ropes
        {
            // Angles run from -1.54 to 1.54 radians, nearly a quarter turn to either side of the
            // front, so the back of the trunk gets no ropes.
            var (sin, cos) = MathF.SinCos((i - 7) * 0.22f);
            c.Bend(Bark.Lit(i % 3 * 0.08f - 0.12f), 5, 2.4f, 2, new(sin * 47, -6, cos * 45), new(sin * 42 + i % 2 * 4 - 6, -70, cos * 41), new(sin * 36 - 2, -140, cos * 35), new(sin * 33 + 2, -196, cos * 28));
        }
        c.Ball(Bark.Lit(-0.5f), At(-8, -128, 38), new Vector3(9, 13, 10), 3, cut: true);
        for (var finger = 0; finger < 4; finger++)         // they lie between those of the friend
        {
            // Fingers lie 9 apart and the left-reaching tree's are lowered by half of that. One
            // hand has them at -319, -310, -301 and -292, the other at -314.5, -305.5, -296.5 and
            // -287.5, so they interlock.
            var y = Hand.Y - 13 + finger * 9 + (side < 0 ? 4.5f : 0);
            c.Bend(Bark.Lit(side < 0 ? 0.1f : 0), 5.4f, 2.6f, finger == 0 ? 3 : 2, At(Hand.X - 32, Hand.Y - 4 + finger * 3, 24), At(Hand.X - 12, y - 4, 34), At(Hand.X + 10, y, 35), At(Hand.X + 24, y + 4, 27));
        }
        // Clumps left of -80 are moved and narrowed together by wide: at 0.7 the first goes from x
        // -176 to -123.2 and from 110 to 77 across. Those in front of the trunk are lighter than
        // those behind.
        foreach (var (x, y, z, w, high) in new[] { (-176f, -382f, -10f, 110f, 56f), (-60, -400, -20, 116, 58), (66, -386, -30, 84, 42), (-110, -350, 40, 70, 34), (-210, -340, 30, 66, 34), (24, -364, 30, 56, 24) })
            c.Leaves(Leafy.Lit(z > 0 ? 0.08f : -0.1f), At(x < -80 ? x * wide : x, y, z), new(x < -80 ? w * wide : w, high, 44), 190, 12);
    });

    /// <summary>
    /// Measured from the tree's foot for side 1; for side -1 the x is mirrored to -176. Tree builds
    /// arm and fingers from it and the room spaces the trunks by it, so both follow a change here.
    /// </summary>
    public static readonly Vector3 Hand = new(176, -306, 24);

    /// <summary>A round frame of oak around a round hole. Its middle is 128 above the ground, its opening 122 in radius.</summary>
    public static Sculpture GateFrame { get; } = new(c =>
    {
        // Twenty-two blocks stand on a circle of radius 136, counted from the top. A block is 39.4
        // wide where its share of the circle is about 38.8, so joints close. Being 27 thick, it
        // reaches inwards to 122.5, just clear of the opening.
        for (var i = 0; i < 22; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 22);
            // Drops blocks 10 and 11, whose cosine is about -0.99, and leaves the foot of the ring
            // to the step below. Their neighbours, at about -0.91, stay.
            if (cos < -0.93f)
                continue;
            using (c.At(sin * 136, -Middle - cos * 136, 0, 0, 0, (i + 0.5f) * 360 / 22))
                c.Block(Oak.Lit(i * 5 % 7 * 0.04f - 0.12f), default, new(39.4f, 27, 34), 3);
        }
        c.Block(Soil.Lit(0.1f), new(0, -3, 14), new(170, 12, 56), 4);
    });

    /// <summary>
    /// The lowest point of the hole is 128 - 122 = 6 above the ground. Frame, halves and plate are
    /// placed from these numbers, but the frame's radius of 136 is written out and has to be
    /// changed along with Opening.
    /// </summary>
    public const float Middle = 128, Opening = 122;

    /// <summary>Both halves, shut. Over the gap sits Father's plate.</summary>
    public static Sculpture GateShut { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
            Half(c, side);
        Plate(c);
    });

    /// <summary>Both halves, swung back against the dark.</summary>
    public static Sculpture GateOpen { get; } = new(c =>
    {
        // The outer frame goes to the hinge, 117.12 from the middle, and turns there by 76
        // degrees; the inner one steps back by the same distance. Half can then draw from the
        // middle as usual and still swing about its edge. With the order reversed it would turn
        // about the gate's middle.
        foreach (var side in AnimalParts.Sides)
            using (c.At(side * Opening * 0.96f, 0, -6, side * 76))
            using (c.At(-side * Opening * 0.96f, 0, 0))
                Half(c, side);
    });

    /// <summary>
    /// Draws one leaf of the gate from the middle outwards, with side mirroring it. GateShut and
    /// GateOpen share it, so boards, bands and nails match in both states.
    /// </summary>
    private static void Half(Clay c, int side)
    {
        const int boards = 6;
        // Half the height of the round gate at a distance x from its middle: 122 at x = 0 and 0 at
        // x = 122. Max keeps a rounding error at the rim from giving the root of a negative
        // number.
        static float High(float x) => MathF.Sqrt(MathF.Max(0, Opening * Opening - x * x));
        for (var i = 0; i < boards; i++)
        {
            // A board is 122 / 6, about 20.3, wide, and its ends are sampled at five points so
            // that they follow the curve: 0, 5.1, 10.2, 15.3 and 20.3 for the first.
            var edge = Enumerable.Range(0, 5).Select(step => (i + step / 4f) * Opening / boards).ToList();
            // Runs along the top edge outwards and back along the bottom, which gives one closed
            // outline without crossings. AsEnumerable picks the LINQ Reverse, which yields a new
            // sequence; the list's own Reverse returns nothing and would turn edge round in place.
            var corners = edge.Select(x => (x, -High(x))).Concat(edge.AsEnumerable().Reverse().Select(x => (x, High(x))));
            c.Cut(Plank.Lit(i * 5 % 3 * 0.07f - 0.08f), "M" + string.Join('L', corners.Select(at => FormattableString.Invariant($"{side * at.x:0.0} {at.Item2 - Middle:0.0}"))) + "Z", 9, 1.4f);
        }
        // The iron bands reach from x 23 to 101. At 62 above or below the middle the gate is about
        // 105 wide on either side, so their ends stay within the wood.
        foreach (var y in new[] { -62f, 62 })
        {
            c.Block(Material.Iron.Lit(0.16f), new(side * 62, -Middle + y, 6), new(78, 9, 4), 2);
            for (var i = 0; i < 3; i++)
                c.Ball(Brass, new(side * (34 + i * 26), -Middle + y, 8.4f), new Vector3(2.8f, 2.8f, 1.6f));
        }
    }

    /// <summary>A brass lid as large as a tray, a swallow on it.</summary>
    public static void Plate(Clay c)
    {
        // Turned shapes are round about the upright axis, so a nod of 90 degrees tips this one to
        // show its flat face to the viewer. The other round discs here are laid the same way.
        using (c.At(0, -Middle, 7, nod: 90))
            c.Turned(Brass, "M0 2L36 2L36 -1L33 -3L0 -3Z", 1);
        using (c.At(2, -Middle, 10.4f, roll: 20, scale: 0.26f))
            c.Cut(Brass.Lit(-0.4f), Engraving.SwallowOutline, 6, 1);
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            c.Ball(Brass.Lit(0.2f), new(sin * 24, -Middle + cos * 24, 10.6f), new Vector3(2.4f, 2.4f, 1.2f));
        }
    }

    /// <summary>Far behind the gate: warm windows, a wheel over its door, and a chimney with opinions.</summary>
    public static Sculpture Inn { get; } = new(c =>
    {
        c.Block(Plaster, new(0, -80, 0), new(230, 160, 100), 3);
        foreach (var x in new[] { -112f, -40, 40, 112 })
            c.Block(Oak.Lit(-0.2f), new(x, -80, 51), new(9, 160, 5), 1);
        foreach (var y in new[] { -6f, -84, -156 })
            c.Block(Oak.Lit(-0.2f), new(0, y, 51), new(232, 9, 5), 1);
        c.Cut(Plaster.Lit(-0.06f), "M-114 -158L0 -262L114 -158Z", 98, 2);
        // A row goes 16.6 inwards and 15.2 up, a slope of about 42.5 degrees, and the tilt of 42.4
        // follows it. Change one of the three alone and the shingles no longer lie along the roof.
        foreach (var side in AnimalParts.Sides)
            for (var row = 0; row < 8; row++)
                using (c.At(side * (124 - row * 16.6f), -150 - row * 15.2f, 0, 0, 0, side * 42.4f))
                    c.Block(Shingle.Lit(row % 2 * 0.06f), new(0, -5, 0), new(24, 8, 122), 2);
        foreach (var (x, y, wide, high) in new[] { (-76f, -46f, 44f, 42f), (76, -46, 44, 42), (-76, -122, 40, 36), (76, -122, 40, 36), (0, -122, 46, 36) })
        {
            c.Block(Window, new(x, y, 50), new(wide, high, 4), 1);
            c.Block(Oak.Lit(-0.3f), new(x, y, 53), new(3, high, 3), 0.6f);
            c.Block(Oak.Lit(-0.3f), new(x, y, 53), new(wide, 3, 3), 0.6f);
        }
        // The door is 110 deep while the house is 100, so it shows through the plaster instead of
        // vanishing inside.
        c.Cut(Berry.Lit(-0.2f), "M-24 0L-24 -52C-24 -78 24 -78 24 -52L24 0Z", 110, 1);
        c.Ring(Brass, new(0, -206, 54), 24, 4);
        // A rod runs right across the hub, so four of them, 45 degrees apart, make eight spokes.
        for (var spoke = 0; spoke < 4; spoke++)
            using (c.At(0, -206, 54, 0, 0, spoke * 45))
                c.Rod(Brass, 2, 2, 0, new(-24, 0, 0), new(24, 0, 0));
        c.Block(Material.Brick, new(70, -250, -10), new(26, 60, 26), 2);
    });

    /// <summary>A waggon with a round roof, full of hats.</summary>
    public static Sculpture Waggon { get; } = new(c =>
    {
        var (red, gold) = (Glaze(new(196, 72, 88)), Glaze(new(240, 186, 84)));
        c.Block(red, new(0, -92, 0), new(130, 92, 80), 5);
        c.Cut(gold, "M-76 -134C-60 -176 60 -176 76 -134L70 -130L-70 -130Z", 96, 2);
        c.Block(gold, new(0, -48, 0), new(138, 8, 88), 2);
        foreach (var x in new[] { -42f, 42 })
        {
            c.Ring(gold, new(x, -26, 44), 22, 4);
            for (var spoke = 0; spoke < 4; spoke++)
                using (c.At(x, -26, 44, 0, 0, spoke * 45))
                    c.Rod(gold.Lit(-0.1f), 2.2f, 2.2f, 0, new(-22, 0, 0), new(22, 0, 0));
        }
        c.Block(Window, new(-30, -98, 40), new(38, 42, 4), 2);
        c.Block(gold, new(-30, -98, 43), new(3, 42, 3), 0.6f);
        c.Cut(red.Lit(-0.4f), "M14 -48L14 -106C14 -124 50 -124 50 -106L50 -48Z", 86, 1);
        // Nine bulbs follow the curve of the roof's edge: the outer ones are raised by about 0.5,
        // the fifth by the full 3.
        for (var i = 0; i < 9; i++)
            c.Ball(Window, new(-60 + i * 15, -130 - MathF.Sin((i + 0.5f) / 9 * MathF.PI) * 3, 49), 2.8f);
    });

    /// <summary>A nesting box for a giant, on a trunk: roof, round window, perch. 268 high; the window is at (0, -170, 30), 27 in radius.</summary>
    public static Sculpture Booth { get; } = new(c =>
    {
        c.Rod(Bark, 17, 15, 0, new(0, 8, 0), new(0, -112, 0));
        // Boards 16 wide at steps of 16.4 leave narrow dark seams; the row is centred, from -41 to
        // 41.
        for (var i = 0; i < 6; i++)
            c.Block(Plank.Lit(i % 3 * 0.07f - 0.06f), new(i * 16.4f - 41, -168, 26), new(16, 122, 6), 1.6f);
        foreach (var side in AnimalParts.Sides)
            c.Block(Plank.Lit(-0.2f), new(side * 47, -168, -4), new(6, 120, 58), 1.6f);
        c.Block(Plank.Lit(-0.4f), new(0, -168, -32), new(94, 118, 4), 1);
        c.Block(Oak, new(0, -108, 2), new(110, 8, 72), 2);
        // Steps of 17 inwards and 10.6 up make a slope of about 32 degrees, the same as the tilt.
        foreach (var side in AnimalParts.Sides)
            for (var row = 0; row < 4; row++)
                using (c.At(side * (56 - row * 17), -226 - row * 10.6f, 2, 0, 0, side * 32))
                    c.Block(Shingle.Lit(row % 2 * 0.08f), new(0, -4, 0), new(24, 7, 86), 2);
        c.Ball(Brass, new(0, -272, 30), 5);
    });

    /// <summary>A round hole with its rim; what sits in the box is seen through it.</summary>
    public static void BoothWindow(Clay c)
    {
        // The hole is a dark disc laid on the boards, not a cut. What is to be seen in the window
        // therefore has to stand in front of it, as the room does with the owl.
        using (c.At(0, -170, 28, nod: 90))
            c.Turned(Dark, "M0 3L27 3L27 -2.4L0 -2.4Z", 0.6f);
        c.Ring(Brass, new(0, -170, 31), 28, 3.4f);
        c.Rod(Oak, 3, 3, 0, new(0, -128, 28), new(0, -128, 52));
        // The top of this ledge is at -140, and the room sets the owl's feet at -139, so the two
        // heights belong together.
        c.Block(Oak.Lit(0.1f), new(0, -138, 36), new(62, 4, 20), 1);
    }

    /// <summary>Of tin, with two lenses that have seen every nose in this wood. 42 high.</summary>
    public static Sculpture TinOwl { get; } = new(c =>
    {
        c.Turned(Tin, "M0 0L13 0C16 -6 16.4 -18 14 -24L0 -24Z", 1);
        // Keeps hold of the body before the head is made, since Last moves on with the next shape.
        // The breast feathers further down are laid on this one.
        var body = c.Last;
        c.Turned(Tin.Lit(0.08f), "M0 -22L14.4 -22C17 -28 16 -36 12 -40C8 -42 3 -42 0 -42Z", 1);
        c.Hoop(Brass, -22.6f, 14.6f, 1);
        foreach (var side in AnimalParts.Sides)
        {
            c.Cut(Tin.Lit(-0.1f), side < 0 ? "M-13 -36L-17 -50L-6 -41Z" : "M13 -36L17 -50L6 -41Z", 4, 0.8f);
            using (c.At(side * 7, -31, 14.6f, side * 16))
            {
                c.Ring(Brass, new(0, 0, 1), 6.2f, 1.3f);
                c.Ball(new(new(255, 222, 120), Grain.None, 1, 0, 0.8f) { Glow = 0.25f }, new(0, 0, 0.4f), new Vector3(5.6f, 5.6f, 2));
                // Both pupils shift towards the beak, while the white glints below are moved the
                // same way in both eyes, as if lit from one side.
                c.Ball(Dark, new(-side * 0.8f, 0.4f, 2.4f), new Vector3(2.5f, 2.5f, 0.8f));
                c.Ball(White, new(-side * 0.8f + 0.9f, -0.6f, 3.1f), 0.6f);
            }
            using (c.At(side * 15, -14, 2, side * 24, 0, side * -8))
                c.Ball(Tin.Lit(-0.14f), default, new Vector3(3, 10, 8));
        }
        c.Rod(Brass, 2.4f, 0.7f, 0, new(0, -29, 16), new(0, -23.6f, 19.6f));
        // Rows of four, three and four feathers, centred by the halved count, so the middle row
        // sits in the gaps. Skin finds where a ray from inside the body comes out, which keeps
        // them on its curved front.
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 4 - row % 2; i++)
                c.Ball(Tin.Lit(-0.24f), c.Skin(new(0, -16 + row * 5, 0), new((i - (3 - row % 2) / 2f) * 0.36f, 0, 1), on: body), new Vector3(2.2f, 2.4f, 0.8f));
    });

    /// <summary>Three arms of brass around a post with a slot. 104 high; the hub is at -78.</summary>
    public static Sculpture TurnstilePost { get; } = new(c =>
    {
        c.Turned(Material.Iron.Lit(0.1f), "M0 2L22 2L20 -4L0 -4Z", 1);
        c.Block(Berry.Lit(-0.1f), new(0, -48, 0), new(27, 90, 27), 5);
        c.Turned(Brass, "M0 -92L15 -92L13 -97L0 -100Z", 1);
        c.Block(Brass, new(0, -66, 13.6f), new(19, 9, 2.4f), 1);
        c.Block(Dark, new(0, -66, 14.6f), new(14, 2.6f, 2), 0.4f);
        c.Sign(Brass, "owl", new(0, -40, 13.4f), 19, 1.4f);
    });

    /// <summary>
    /// One pair of hands is enough for both states: the room turns this same sculpture a quarter
    /// further round to show the way open.
    /// </summary>
    public static Sculpture TurnstileArms { get; } = TurnstileAt(0);

    /// <param name="turn">In degrees, about the slanting axle. After 120 another arm bars the way.</param>
    public static Sculpture TurnstileAt(float turn) => new(c =>
    {
        using var hub = c.At(-14, -78, 0);
        c.Ball(Brass, default, new Vector3(6, 8, 8));
        // The axle points along the sum of the three arms below, (-54.8, 4, 4), (-37.2, 26, -30)
        // and (-37.2, -26, -30), so new arms need a new axle. Normalize is needed because the
        // quaternion expects an axis of length 1, and the angle is turned from degrees into
        // radians.
        var round = Quaternion.CreateFromAxisAngle(Vector3.Normalize(new(-129, 4, -56)), turn * MathF.PI / 180);
        foreach (var (y, z) in new[] { (4f, 4f), (26, -30), (-26, -30) })
            c.Rod(Brass.Lit(0.06f), 2.6f, 2.4f, 0, default, Vector3.Transform(new(-58 + MathF.Abs(y) * 0.8f, y, z), round));
    });

    /// <summary>No noses tonight.</summary>
    public static Sculpture NoseSign { get; } = new(c =>
    {
        c.Rod(Post, 3.4f, 3, 0, new(0, 6, -2), new(0, -150, -2));
        using var sign = c.At(0, -152, 2);
        // NoNoses is declared further down and is still null while NoseSign is being initialised.
        // This works only if the lambda runs after that, which is what the exclamation mark
        // vouches for.
        c.Put(NoNoses!);
    });

    /// <summary>A face that is mostly nose, for nobody is to be seen with his. 54 across, its middle at 0.</summary>
    public static Sculpture NoNoses { get; } = new(c =>
    {
        using (c.At(0, 0, 0, nod: 90))
            c.Turned(Glaze(new(232, 226, 210)), "M0 2L26 2L26 -1L0 -1Z", 0.8f);
        using (c.At(0, 0, 3, nod: 90))
            c.Turned(Glaze(new(246, 202, 92)), "M0 1L17 1L17 -1.4L0 -1.4Z", 0.8f);
        foreach (var side in AnimalParts.Sides)
            c.Ball(Dark, new(side * 4.8f, -10.6f, 5), new Vector3(1.9f, 2.7f, 0.9f));
        c.Bend(Dark, 1, 1, 0, new(-7, 9.6f, 5), new(0, 12.6f, 5.2f), new(7, 9.6f, 5));
        c.Ball(Glaze(new(240, 140, 66)), new(0, 1, 5), new Vector3(7.6f, 6.8f, 4));
        c.Ring(Berry, new(0, 0, 2), 24, 3.4f);
        // The bar rises from z 6 to 9 in the middle to pass over the nose, whose tip is at 5 + 4 =
        // 9; a straight bar would sink into it.
        c.Rod(Berry, 1.9f, 1.9f, 0, new(-16, -16, 6), new(-6, -6, 9), new(6, 6, 9), new(16, 16, 6));
    });

    /// <summary>Who wears it finds everybody. At its left end a ribbon, at its right end nothing yet. It faces the viewer; 84 wide.</summary>
    public static Sculpture Wreath { get; } = new(c =>
    {
        const float radius = 30;
        // Takes t from 0 at the left end over the top to 1 at the right end. The 5 radians are
        // about 286 degrees, so the ring stays open at the bottom, and t = 0 is near (-18, 24).
        Vector3 At(float t) { var (sin, cos) = MathF.SinCos(-2.5f + t * 5); return new(sin * radius, -cos * radius, 0); }
        c.Bend(Oak, 2, 1.4f, 0, [.. Enumerable.Range(0, 11).Select(i => At(i / 10f))]);
        for (var i = 0; i < 60; i++)
        {
            var at = At((i + 0.5f) / 60);
            // The roll follows the ring by 4.8 degrees a leaf, and adding 50 or 130 swings the
            // leaves 40 degrees to either side of the branch in turn.
            c.Leaf(Leafy.Lit(i % 5 * 0.07f - 0.1f), at + new Vector3(0, 0, i % 3 - 1), 7, 0, i % 3 * 14 - 14, -143 + i * 4.8f + (i % 2 == 0 ? 50 : 130));
        }
        // The first four flowers sit at t 0.15, 0.385, 0.62 and 0.855; a fifth would land at 1.09,
        // past the right end. The entries are used as indexes in GateFlowers, so they have to lie
        // from 0 to 11.
        foreach (var (i, flower) in FlowerDial.Wreath.Index())
            using (c.At(At(0.15f + i * 0.235f).X, At(0.15f + i * 0.235f).Y, 4, scale: 0.98f))
                c.Put(GateFlowers.Of(flower));
        var start = At(0);
        c.Bow(Cloth(new(248, 204, 92)), start + new Vector3(0, 0, 3), 9, 20);
        c.Bend(Cloth(new(248, 204, 92)), 1.7f, 1.2f, 0, start + new Vector3(0, 0, 2), start + new Vector3(-3, 9, 3), start + new Vector3(1, 18, 3));
        c.Bend(Cloth(new(232, 180, 72)), 1.7f, 1.2f, 0, start + new Vector3(0, 0, 2), start + new Vector3(5, 8, 3), start + new Vector3(5, 15, 3));
    });

    /// <summary>Leaves in threes, close to the ground.</summary>
    public static Sculpture StrawberryLeaves { get; } = new(c =>
    {
        // Turning by 2.4 radians, about 137.5 degrees, while moving outwards spreads the stalks
        // without lining them up in rows. Heights vary from 11 to 19.
        for (var i = 0; i < 17; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var (x, z, high) = (sin * (6 + i * 1.5f), cos * (5 + i), 11 + i * 7 % 9);
            c.Bend(Leafy.Lit(-0.1f), 0.7f, 0.5f, 0, new(x * 0.3f, 0, z * 0.3f), new(x * 0.8f, -high * 0.7f, z * 0.8f), new(x, -high, z));
            for (var leaf = -1; leaf < 2; leaf++)
                c.Leaf(Leafy.Lit((i + leaf) % 4 * 0.07f - 0.06f), new(x, -high, z), 8.6f, leaf * 20, 24, leaf * 66 + sin * 20);
        }
    });

    /// <summary>Five on their stalks. 14 high.</summary>
    public static Sculpture Strawberries { get; } = new(c =>
    {
        foreach (var (i, (x, y, size)) in new[] { (-13f, -7f, 1f), (-5, -3.4f, 1.1f), (4, -6.4f, 1.2f), (12, -4, 1), (-1, -12, 0.9f) }.Index())
            using (c.At(x, y, i % 2 * 2, 0, 0, i * 23 % 40 - 20, size))
            {
                // The stalk's far end leans against the sign of x, towards the middle, so the five
                // look gathered into one bunch.
                c.Bend(Leafy, 0.4f, 0.4f, 0, new(0, -4.6f, 0), new(1.4f, -7, -1), new(-x * 0.12f, -9, -2));
                c.Turned(Berry, "M0 5C2.4 4 4.4 0 4 -2.4C3.6 -4.4 1.6 -4.8 0 -4.6Z", 0.8f);
                // Integer division makes three rows of three seeds, and the middle row is shifted
                // by 0.3 so that they do not stand in columns.
                for (var seed = 0; seed < 9; seed++)
                    c.Ball(Glaze(Straw), c.Skin(new(0, seed / 3 * 2 - 2, 0), new(seed % 3 * 0.8f - 0.8f + seed / 3 % 2 * 0.3f, 0, 1)), new Vector3(0.32f, 0.5f, 0.3f));
                for (var leaf = 0; leaf < 5; leaf++)
                    c.Leaf(Leafy.Lit(0.1f), new(0, -5.4f, 0), 4.4f, leaf * 72 + 20, 84);
            }
    });

    /// <summary>For one mask and whoever is behind it. It faces the viewer, 30 wide, 20 high.</summary>
    public static Sculpture GuestCard { get; } = new(c =>
    {
        // Lifts the middle by half the height, so the card stands on y = 0.
        using var up = c.At(0, -10, 0);
        c.Block(Card, default, new(30, 20, 0.9f), 0.4f);
        c.Block(Berry, new(0, 0, 0.12f), new(27.6f, 17.6f, 0.9f), 0.3f);
        c.Block(Card, new(0, 0, 0.24f), new(26.6f, 16.6f, 0.9f), 0.3f);
        c.Cut(Dark, "M-10 -4C-7 -6 -2 -5 0 -3C2 -5 7 -6 10 -4C11 0 7 4 4 3C2 2.4 1 1 0 1C-1 1 -2 2.4 -4 3C-7 4 -11 0 -10 -4Z", 1.8f, 0.2f);
        foreach (var side in AnimalParts.Sides)
            c.Ball(Card, new(side * 4.8f, -1.2f, 0.9f), new Vector3(2.4f, 1.3f, 0.4f));
        c.Ring(Glaze(new(70, 92, 170)), new(8.6f, 5, 0.5f), 2.6f, 0.5f);
    });
}
