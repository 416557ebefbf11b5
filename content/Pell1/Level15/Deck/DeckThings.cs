/*
 * Holds the models and materials for the ship's deck, each model a recipe that adds solids to a
 * Clay. In a recipe y is negative upwards and z points at the viewer; a thing that stands has its
 * foot at 0, and a thing that hangs has its own zero point. Order counts within a recipe: a cut
 * comes after the body it hollows, and a frame opened with At holds until it is disposed. DeckRoom
 * puts the models in place, and pairs such as bell and sock, coat and head, launcher and lid share
 * one zero point, so that the same place fits both.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>What stands on the deck of the Silence. Whatever could make a noise wears wool.</summary>
internal static class DeckThings
{
    /// <summary>
    /// Kept above the sculptures, since static initialisers run in textual order and a recipe must
    /// not read a material before it is set. DeckRoom uses them too.
    /// </summary>
    public static readonly Material
        Signal = Glaze(new(208, 44, 38)), Slate = Glaze(new(74, 90, 116)), White = new(new(172, 180, 196), Grain.Plaster, 1, 0.3f, 0.3f), Grey = new(new(150, 160, 184), Grain.Cloth, 1.8f, 1),
        Cream = new(new(226, 218, 204), Grain.Cloth, 1.8f, 1), Ochre = new(new(214, 152, 66), Grain.Cloth, 1.8f, 1), Rubber = new(new(50, 50, 66), Grain.Leather, 1, 0.5f, 0.3f),
        WarmLight = Glaze(new(255, 214, 132)) with { Glow = 0.5f };

    /// <summary>
    /// Used as a factor on x, on angles and on small shifts, to make mirrored pairs from one line
    /// of code.
    /// </summary>
    private static readonly int[] Sides = MachineParts.Sides;

    /// <summary>Hangs from a hook; its rim is the ground.</summary>
    public static Sculpture Bell { get; } = new(c =>
    {
        c.Turned(Brass, "M0 -36L6 -36C12 -34 12 -22 13.4 -14C14.6 -7 18 -4 19.4 0L0 0Z", 0.8f);
        // Hollows the bell, so it has to follow the brass. It goes to 0.8, just past the rim at 0,
        // so that the mouth is open, and leaves a wall of 19.4 - 16.4 = 3 there.
        c.Turned(Brass, "M0 -28L5 -28C9.4 -24 10 -12 16.4 0.8L0 0.8Z", 0.4f, cut: true);
        c.Hoop(Brass.Lit(0.12f), -5, 17, 0.8f);
        c.Hoop(Brass.Lit(0.12f), -29, 11.4f, 0.7f);
        c.Ring(Brass, new(0, -40, 0), 4, 1.6f);
    });

    /// <summary>Somebody's left one, with a darned heel.</summary>
    public static Sculpture Sock { get; } = new(c =>
    {
        // Wider than the bell throughout, 23 against 19.4 near the rim, and higher, 39 against 36.
        // So it hides the bell when both have the same place. A larger bell needs a larger sock.
        c.Turned(Grey, "M0 -39L8 -39C15 -36 15.4 -24 17 -15C18.4 -8 22.4 -4 23 1C23 6 12 12 0 12Z", 2);
        c.Bend(Grey, 12, 9.4f, 7, new(0, 2, 0), new(5, 12, 1), new(15, 18, 2), new(27, 18, 3));
        c.Ball(Cream, new(32, 18, 3.4f), new Vector3(8.4f, 9, 9), join: 2);
        // The heel has been darned.
        c.Ball(Ochre, new(-7, 12.6f, 3), new Vector3(11, 8.4f, 11), join: 1);
        // Brings a point to the surface towards the viewer, so that the stitches lie on the heel
        // and don't sink into it. It is called after the heel has been added for that reason.
        Vector3 On(float x, float y) => c.Skin(new(x, y, 3), Vector3.UnitZ);
        for (var i = 0; i < 4; i++)
        {
            // Four threads down and four across, the latter with a middle point so that they
            // follow the curve of the heel.
            c.Rod(Cream, 0.5f, 0.5f, 0, On(-11.5f + i * 3, 11.6f), On(-11.5f + i * 3, 17));
            c.Rod(Cream, 0.5f, 0.5f, 0, On(-12.5f, 12 + i * 1.5f), On(-7, 12 + i * 1.5f), On(-1.5f, 12 + i * 1.5f));
        }
        foreach (var (y, wide) in new[] { (-35f, 15f), (-31, 17), (-17, 19.6f), (-13, 20.4f), (-9, 21.8f) })
            c.Hoop(y < -30 ? Cream : y == -12 ? Cream : Ochre, y, wide, 1.7f);
        c.Bow(Cream, new(0, -37, 9.4f), 7);
    });

    /// <summary>A day off a calendar: 25 06, in red, with a swallow. It hangs from a thread.</summary>
    public static Sculpture Leaf { get; } = new(c =>
    {
        c.Rod(Cream, 0.3f, 0.3f, 0, new(0, -8, 0), new(0, 1, 0));
        // The sheet reaches from 0.5 to 25.5 below the zero point, which is where the thread meets
        // it. Its front is at z 0.4, and the figures are raised from there.
        c.Block(MachineParts.Paper, new(0, 13, 0), new(20, 25, 0.8f), 0.3f);
        c.Block(Signal, new(0, 2.4f, 0.3f), new(20, 3.8f, 0.8f), 0.3f);
        c.Raise(Signal, "25", new(0, 15.4f, 0.4f), 13, 0.4f);
        c.Raise(Signal, "06", new(-2.4f, 23.4f, 0.4f), 7.4f, 0.4f);
        using (c.At(6.4f, 21, 0.6f, roll: 20, scale: 0.036f))
            c.Cut(Dark, Engraving.SwallowOutline, 10, 1);
    });

    /// <summary>The brass captain, on a spring. His head comes by itself, for he nods.</summary>
    public static Sculpture CaptainsCoat { get; } = new(c =>
    {
        c.Turned(Walnut, "M0 0L15 0L14 -3L0 -3Z", 0.6f);
        c.Garment(Slate with { Gloss = 0.3f }, 0, 0, (new(0, -26, 0), 5, 5), (new(0, -22, 0), 11, 8), (new(0, -12, 0), 10.4f, 8.4f), (new(0, -3, 0), 12, 10));
        foreach (var side in Sides)
        {
            c.Rod(Slate, 3.4f, 3, 1.4f, new(side * 10, -21, 0), new(side * 13, -13, 2), new(side * 9, -7, 6));
            c.Ball(Brass, new(side * 8.4f, -7, 7), 2.6f);
            c.Block(Brass, new(side * 9.6f, -24, 0), new(6, 1.6f, 6), 0.7f);
            // The buttons ask for the surface of the coat and therefore come after the garment.
            // They sit at 20, 15 and 10 above the foot.
            for (var i = 0; i < 3; i++)
                c.Ball(Brass.Lit(0.2f), c.Skin(new(side * 2.6f, -20 + i * 5, 0), Vector3.UnitZ), 0.9f);
        }
        // A spring of 26 points, nearly six to a turn, so a little over four turns. It climbs from
        // -25 to -34, while the head reaches down to -45 + 12.4 = -32.6, so its end is hidden in
        // the head.
        c.Bend(Steel, 0.8f, 0.8f, 0, [.. Enumerable.Range(0, 26).Select(i => new Vector3(MathF.Sin(i * 1.05f) * 3.2f, -25 - i * 0.36f, MathF.Cos(i * 1.05f) * 3.2f))]);
    });

    public static Sculpture CaptainsHead { get; } = new(c =>
    {
        // Lifts the head from the zero point of the coat to the top of the spring, so whoever
        // places it can use the numbers of the coat.
        using var head = c.At(0, -45, 0);
        c.Ball(ClayPlates.Gold, default, new Vector3(12, 12.4f, 11.6f));
        c.Ball(ClayPlates.Gold.Lit(0.1f), new(0, 1.6f, 12), new Vector3(2.8f, 2.4f, 3), join: 1.4f);
        foreach (var side in Sides)
        {
            c.Ball(ClayPlates.Gold, new(side * 12, 0.6f, 0), new Vector3(1.8f, 3.2f, 2.4f), join: 1);
            c.Ball(Dark, new(side * 4.4f, -2.4f, 10.8f), new Vector3(1.5f, 1.9f, 1));
            c.Bend(Cream, 2.4f, 1, 0, new(side * 1, 5.4f, 11.6f), new(side * 5, 6.6f, 11), new(side * 9, 4, 8.6f));
            c.Rod(Cream, 0.9f, 0.7f, 0, new(side * 2.6f, -6, 11.4f), new(side * 6.4f, -6.6f, 10));
        }
        c.Ball(Cream, new(0, 9.4f, 6), new Vector3(8, 5.4f, 6));
        // Tips the whole cap back a little, with its peak and anchor, so these count from the cap
        // and not from the head.
        using (c.At(0, -7.4f, 0, 0, -7))
        {
            c.Turned(Slate, "M0 0L12.6 0L12.4 -4.4L0 -4.4Z", 0.6f);
            c.Turned(White, "M0 -4L12.8 -4C17 -6 16 -9.4 11 -10.4L0 -11Z", 0.8f);
            c.Ball(Rubber, new(0, 0.4f, 9), new Vector3(10, 1, 6));
            using (c.At(0, -5.6f, 13, scale: 0.14f))
                c.Put(Finds.Anchor);
        }
    });

    /// <summary>For looking out to sea. It faces whoever steps up to it, like an owl with cold ears.</summary>
    public static Sculpture Binoculars { get; } = new(c =>
    {
        c.Turned(Slate, "M0 0L17 0L15 -4L7 -7L5.4 -60L6.4 -94L0 -94Z", 1);
        c.Bend(Steel, 2.6f, 2.6f, 0, new(-15, -112, 0), new(-14, -98, 0), new(0, -92, 0), new(14, -98, 0), new(15, -112, 0));
        c.Block(Slate, new(0, -118, -4), new(32, 26, 30), 7);
        foreach (var side in Sides)
        {
            // Lays each barrel down: what is at positive y in the profile comes to the front. The
            // eyepieces, from 14 to 24, therefore point at the viewer.
            using (c.At(side * 10, -119, 0, 0, -90))
            {
                c.Turned(Slate.Lit(0.14f), "M0 -26L11 -26L10 10L9 16L0 16Z", 0.8f);
                c.Turned(Rubber, "M0 14L10 14L9.4 21L0 21Z", 0.8f);
                // A hollow 5 deep in the eyepiece, with a rim of 9.4 - 6.6 = 2.8 left round it.
                c.Turned(Rubber, "M0 19L6.6 19L6.6 24L0 24Z", 0.2f, cut: true);
                // The glass comes after the cut, or the cut would take its front away. It reaches
                // to 20 and so shows at the bottom of the hollow, which starts at 19.
                c.Turned(Glaze(new(120, 160, 200)), "M0 17L6.4 17L5 19.4L0 20Z", 0.2f);
            }
            c.Ball(Ochre, new(side * 20, -120, -2), new Vector3(6.4f, 8.4f, 8.4f));
        }
        c.Bend(Grey, 4, 4, 0, new(-19, -124, -2), new(-13, -134, -2), new(0, -137, -2), new(13, -134, -2), new(19, -124, -2));
        c.Rod(Brass, 1.4f, 1.2f, 0, new(16, -108, 12), new(24, -102, 16));
        c.Ball(Signal, new(25, -101, 16.4f), 2.6f);
    });

    /// <summary>A box on a stand, its front at the viewer: one asks where to, the other counts gulls.</summary>
    private static void Box(Clay c, Material m, Material rim)
    {
        c.Turned(Slate, "M0 0L20 0L19 -4L15 -8L14 -40L16 -74L0 -74Z", 1);
        // The box reaches down to -68 while the post goes up to -74, so no gap opens between them
        // when it leans. This frame ends with the method, so CompassBox and SafetyBox open the
        // same one again; change the angle or height in all three.
        using var leaning = c.At(0, -90, 0, 0, -12);
        c.Block(m, default, new(50, 44, 24), 3);
        // Its front is at 11 + 4 / 2 = 13, the z from which both boxes set their dials and keys.
        c.Block(rim, new(0, 0, 11), new(44, 38, 4), 2);
    }

    public static Sculpture CompassBox { get; } = new(c =>
    {
        Box(c, Brass.Lit(-0.34f), Brass.Lit(-0.16f));
        using var leaning = c.At(0, -90, 0, 0, -12);
        // Tips the disc so that its top faces the viewer. It is 1.4 thick and starts at 13, so the
        // hands lie on it at 14.4.
        using (c.At(0, -4, 13, 0, 90))
            c.Turned(White, "M0 -1.4L13 -1.4L13 0L0 0Z", 0.3f);
        // Eight points at 45 degrees: the even ones are long and slate, at 0, 90, 180 and 270, and
        // the odd ones between them short and brass.
        for (var i = 0; i < 8; i++)
            using (c.At(0, -4, 14.4f, roll: i * 45))
                c.Cut(i % 2 == 0 ? Slate : Brass, i % 2 == 0 ? "M-2.4 0L0 -12L2.4 0Z" : "M-1.6 0L0 -8L1.6 0Z", 0.8f, 0.1f);
        for (var i = 0; i < 4; i++)
            c.Block(Rubber, new(-12 + i * 8, 14, 13), new(6, 5.6f, 1), 0.5f);
    });

    public static Sculpture SafetyBox { get; } = new(c =>
    {
        Box(c, Brass.Lit(-0.34f), Brass.Lit(-0.16f));
        using var leaning = c.At(0, -90, 0, 0, -12);
        // Three columns 13 apart, and the index is also the mark, so from left to right they are
        // cone, ball and cross. At 0.62 the marks are about 10 wide and don't touch.
        for (var i = 0; i < 3; i++)
        {
            using (c.At(-13 + i * 13, -6, 14, scale: 0.62f))
                TopMark(c, i, Slate);
            c.Block(Rubber, new(-13 + i * 13, 9, 13), new(9, 12, 1), 0.8f);
            // Its front is 0.4 before that of the rubber, which stays visible round it as a frame.
            c.Block(White, new(-13 + i * 13, 9, 13.4f), new(6.4f, 8, 1), 0.5f);
        }
    });

    /// <summary>What buoys wear on their heads: 0 a cone, 1 a ball, 2 a cross. About its middle, 16 wide.</summary>
    public static void TopMark(Clay c, int mark, Material m)
    {
        // The cone is 15 high and stands on 0, so it is moved down by 7 to lie about the middle
        // like the others, from -8 to 7. Any number but 0 and 1 gives the cross.
        if (mark == 0)
            using (c.At(0, 7, 0))
                c.Turned(m, "M0 0L8 0L0 -15Z", 0.6f);
        else if (mark == 1)
            c.Ball(m, default, 7.6f);
        else
            foreach (var side in Sides)
                using (c.At(0, 0, 0, roll: side * 45))
                    c.Block(m, default, new(4, 20, 4), 1.2f);
    }

    /// <summary>How far the launcher leans over, in degrees.</summary>
    public const float LauncherLean = 56;

    /// <summary>It throws rockets to people in need, and one lamp belongs to each of the two boxes beside it.</summary>
    public static Sculpture Launcher { get; } = new(c =>
    {
        // A drum with bolts round its foot.
        c.Turned(Slate, "M0 0L36 0L36 -5L26 -8L22 -44L13 -52L13 -70L9 -78L0 -78Z", 1);
        // Each hoop is a little wider than the drum at its height: 25.8 against about 25.6 at -12,
        // and 22.6 against about 22.3 at -41. Change the profile and these have to follow.
        foreach (var y in new[] { -12f, -41 })
            c.Hoop(Brass, y, y < -20 ? 22.6f : 25.8f, 1.4f);
        for (var i = 0; i < 12; i++)
        {
            // The half step sets the first bolt at 15 degrees, so none stands straight in front. A
            // radius of 31 is midway between the drum at 26 and the edge of the foot at 36.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 12);
            c.Ball(Steel, new(sin * 31, -7, cos * 31), new Vector3(2, 1.6f, 2));
        }
        // All that follows leans with the tube, so the upright drum and its bolts come first.
        // LauncherLid and LockLamp open the same frame, and all three must agree. The stripes run
        // from 14 to -51 in steps of 13, red at both ends. Their paths are written in the
        // invariant culture, since some cultures have another minus sign, which a path can't be
        // relied on to accept.
        using var tube = c.At(0, -84, 0, roll: LauncherLean);
        // As striped as a lighthouse, with a mouth like a trumpet. Its foot is a box with a hand wheel.
        for (var i = 0; i < 5; i++)
            c.Turned(i % 2 == 0 ? Signal : Cream, FormattableString.Invariant($"M0 {14 - i * 13}L16 {14 - i * 13}L16 {1 - i * 13}L0 {1 - i * 13}Z"), 0.7f);
        c.Turned(Brass, "M0 -50L16.4 -50C17 -58 21 -64 28 -68L28 -71L0 -71Z", 0.8f);
        // The bore comes after tube and trumpet, for it cuts through both. It runs on to -74, past
        // the mouth at -71, so that the end is open.
        c.Turned(Slate.Lit(-0.5f), "M0 -30L13 -30L13.4 -54C15 -62 19 -67 24 -74L0 -74Z", 0.4f, cut: true);
        c.Block(Slate, new(0, 22, 0), new(46, 20, 40), 2.4f);
        foreach (var x in Sides)
            c.Block(Brass, new(x * 18, 22, 20), new(5, 21, 2), 0.8f);
        c.Ring(Steel, new(0, 22, 23), 8, 1.3f);
        // Three bars through the middle, 60 degrees apart, make six spokes. They are 8 long to
        // each side, like the radius of the wheel.
        for (var i = 0; i < 3; i++)
            using (c.At(0, 22, 23, roll: i * 60))
                c.Rod(Steel, 0.9f, 0.9f, 0, new(0, -8, 0), new(0, 8, 0));
        c.Rod(Steel, 2, 2, 0, new(0, 22, 19), new(0, 22, 24));
        // The plate for the two lamps. Its front is at 16 + 4 = 20, on which LockLamp sets its
        // brass.
        c.Block(Slate, new(0, -12, 16), new(17, 33, 8), 2);
    });

    public static Sculpture LauncherLid { get; } = new(c =>
    {
        // The frame of the launcher's tube, so the lid needs only the launcher's place and scale.
        // The cloth starts at -60 and ends at -75, which takes in the mouth that ends at -71.
        using var tube = c.At(0, -84, 0, roll: LauncherLean);
        // A tea towel, tied down as on a jar of jam.
        c.Turned(Cream, "M0 -60L26 -60L30 -68L30 -73L0 -75Z", 1);
        // Each stripe is as long as the round top allows: a chord in a circle whose radius squared
        // is 820, so about 28.6. In the middle that gives 57, and at 18 to the side 2 * √496,
        // about 44.5. An x beyond 28.6 would put a negative number under the root and give NaN.
        foreach (var x in new[] { -18f, -9, 0, 9, 18 })
            c.Block(Ochre, new(x, -74.4f, 0), new(3, 1.6f, 2 * MathF.Sqrt(820 - x * x)), 0.4f);
        // At -64 the cloth is 28 wide from its middle, so the string at 28.6 lies on the outside.
        c.Hoop(Signal, -64, 28.6f, 1.3f);
        using (c.At(0, -64, 29))
            c.Bow(Signal, default, 9);
    });

    /// <summary>
    /// DeckRoom hands this to LockLamp for both lamps. The launcher's recipe has no lamps in it, so
    /// their look can change without another launcher.
    /// </summary>
    public static readonly Material LampIsRed = Glaze(new(226, 60, 46)) with { Glow = 0.5f };

    /// <param name="light">How the lamp for one of the two locks looks.</param>
    public static void LockLamp(Clay c, int side, Material light)
    {
        // Expects to be called where the launcher itself is placed, for it counts from the
        // launcher's foot. With side -1 the lamp sits at -19.4 along the tube, nearer the mouth,
        // and with 1 at -4.6.
        using var tube = c.At(0, -84, 0, roll: LauncherLean);
        c.Block(Brass, new(0, -12 + side * 7.4f, 20.4f), new(12.4f, 11, 1.6f), 1);
        c.Block(light, new(0, -12 + side * 7.4f, 21.4f), new(9, 7.6f, 2), 1);
    }

    /// <summary>Open, with straw in it, and a number in chalk.</summary>
    public static Sculpture Crate { get; } = new(c =>
    {
        c.Put(CrateFortyOne.Open);
        var hay = new Material(new(230, 192, 106), Grain.Wood, 1, 0.8f);
        for (var i = 0; i < 46; i++)
        {
            // Scatters the straw without chance, so the crate looks the same each time. The
            // remainder by 1 keeps only the fraction: for i = 1, x is 0.618 * 76 - 38, about 9,
            // and z is 0.377 * 52 - 26, about -6.4. The feet stay within 38 and 26 of the middle.
            var (x, z) = (i * 0.618f % 1 * 76 - 38, i * 0.377f % 1 * 52 - 26);
            c.Rod(hay.Lit(i % 4 * 0.06f - 0.1f), 1.3f, 0.9f, 0, new(x, -62 - i % 5 * 3, z), new(x + i * 37 % 34 - 17, -66 - i % 7 * 3, z + i * 23 % 26 - 13));
        }
        // The lid, five boards tipped by 66 degrees to lean at the right of the crate. They are
        // 14.4 wide at steps of 15.
        using (c.At(60, -2, 8, 0, 0, 66))
            for (var i = 0; i < 5; i++)
                c.Block(Oak.Lit(0.24f - i % 2 * 0.05f), new(-42, 0, i * 15 - 30), new(92, 4, 14.4f), 1.2f);
    });

    public static Sculpture Hatch { get; } = new(c =>
    {
        c.Block(Slate, new(0, -9, 0), new(92, 18, 60), 2);
        // Four boards at steps of 13.8, overhanging the frame by 2 at each end. Their tops are at
        // -21.6, the height on which DeckRoom sets the soup.
        for (var i = 0; i < 4; i++)
            c.Block(Oak.Lit(0.02f - i % 2 * 0.06f), new(0, -19.6f, -20.6f + i * 13.8f), new(96, 4, 13.4f), 1);
        foreach (var side in Sides)
            c.Bend(Rubber, 1.4f, 1.4f, 0, new(side * 30, -21, 18), new(side * 30, -26, 20), new(side * 22, -26, 20), new(side * 22, -21, 18));
    });

    /// <summary>A rope as thick as an arm, which somebody pulls on outside the picture.</summary>
    public static Sculpture Hawser { get; } = new(c =>
    {
        var hemp = new Material(new(206, 170, 116), Grain.Cloth, 1.6f, 1);
        // Four flat coils, 7 apart while the rope is 8.4 thick, so they press into each other. The
        // odd ones are tighter and pushed aside by 1.6, which keeps the pile from looking turned
        // on a lathe.
        for (var i = 0; i < 4; i++)
            using (c.At(i % 2 * 1.6f, -4 - i * 7, 0, 0, 90))
                c.Ring(hemp.Lit(i % 2 * 0.1f), default, 29 - i % 2 * 1.6f, 4.2f);
        // Begins at the left edge of the top coil, near -26, -25, and then falls to the deck.
        // There it stays at -4.2, its own thickness from the middle, so that it lies on the
        // planks, and runs off towards the viewer.
        c.Bend(hemp.Lit(0.06f), 4.2f, 4.2f, 0, new(-26, -26, 8), new(-40, -14, 14), new(-58, -4.2f, 12), new(-72, -4.2f, 40), new(-64, -4.2f, 90), new(-80, -4.2f, 200));
    });

    /// <summary>For the anchor chain. It wears a tea cosy.</summary>
    public static Sculpture Capstan { get; } = new(c =>
    {
        c.Turned(Slate, "M0 0L22 0L20 -5L13 -9L13 -26L0 -26Z", 1);
        // Reaches from -14 to -46 and is wider than the drum's 13, so the top of the drum is
        // hidden inside.
        c.Turned(Grey, "M0 -14L17 -14C21 -20 21 -34 15 -42L0 -46Z", 2);
        foreach (var (y, wide) in new[] { (-16f, 18f), (-24, 20), (-32, 19.4f), (-39, 16.6f) })
            c.Hoop(y == -24 ? Ochre : Cream, y, wide, 2);
        c.Ball(Cream, new(0, -50, 0), 6.4f);
    });

    /// <summary>On its davits. Who stands behind it is not there.</summary>
    public static Sculpture Lifeboat { get; } = new(c =>
    {
        using (c.At(0, -96, 0))
            MachineParts.Hull(c, White, Slate, new(92, 30, 26));
        c.Ball(Grey, new(0, -114, 0), new Vector3(80, 12, 22));
        // Six lashings, 24 apart, from the side up to the middle of the cover. They stop at z 0,
        // so the far half has none.
        for (var i = 0; i < 6; i++)
            c.Bend(Cream, 1.1f, 1.1f, 0, new(-60 + i * 24, -100, 25), new(-60 + i * 24, -116, 18), new(-60 + i * 24, -126, 0));
        foreach (var x in new[] { -70f, 70 })
        {
            // The davits rise behind the boat and bend forward over its middle, where the ropes
            // come down into the cover, whose top is at -126.
            c.Bend(Slate.Lit(0.16f), 3.6f, 3.2f, 0, new(x, 0, -30), new(x, -110, -32), new(x, -160, -22), new(x, -168, 0));
            c.Rod(Cream, 1.2f, 1.2f, 0, new(x, -166, 0), new(x, -122, 0));
        }
    });

    /// <summary>Two round caps, and what is below them as far as it dares.</summary>
    public static Sculpture TwoSeals { get; } = new(c =>
    {
        // The same factor sets the heads apart, puts the left one 4 higher, and turns and tips
        // each towards the other.
        foreach (var side in Sides)
            using (c.At(side * 17, side * 2, 0, side * -8, 0, side * 5))
            {
                c.Ball(new(new(255, 214, 184), Grain.None) { Glow = 0.16f }, new(0, -9, 0), new Vector3(12, 12, 11));
                c.Ball(new(new(255, 188, 156), Grain.None) { Glow = 0.16f }, new(0, -5, 11), new Vector3(2.6f, 2.4f, 2.8f), join: 1.4f);
                foreach (var eye in Sides)
                {
                    c.Ball(White, new(eye * 4.4f, -9, 9.6f), new Vector3(2.8f, 3.2f, 2));
                    // The pupils are moved by 0.8 towards the middle of the pair, so the seals
                    // glance at each other as well as facing that way.
                    c.Ball(Dark, new(eye * 4.4f - side * 0.8f, -8.8f, 11.2f), new Vector3(1.5f, 1.8f, 0.8f));
                }
                c.Ball(Rubber, new(0, -18, 0), new Vector3(13.4f, 7.4f, 12.6f));
                c.Hoop(Rubber.Lit(0.3f), -14, 12.6f, 2.2f);
                c.Ball(Cream, new(0, -26, 0), 3.4f);
            }
    });

    /// <summary>A lamp in a cage, as red as a sweet.</summary>
    public static Sculpture MastLamp { get; } = new(c =>
    {
        c.Turned(Slate, "M0 0L9 0L8 -4L0 -4Z", 0.6f);
        c.Ball(Glaze(new(255, 70, 50)) with { Glow = 0.8f }, new(0, -12, 0), new Vector3(7, 8.4f, 7));
        c.Turned(Slate, "M0 -20L8 -20L4 -26L0 -27Z", 0.6f);
        for (var i = 0; i < 6; i++)
        {
            // Six bars, the first at 30 degrees, so none stands straight before the light. At 8
            // from the middle they clear the glass, which is 7, and they run into both caps.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 6);
            c.Rod(Steel, 0.7f, 0.7f, 0, new(sin * 8, -3, cos * 8), new(sin * 8, -21, cos * 8));
        }
    });

    /// <summary>A white block with one warm window. A mat lies before its door.</summary>
    public static Sculpture Wheelhouse { get; } = new(c =>
    {
        // Twelve boards at steps of 21 reach about 252 up, where the roof begins. The front of the
        // wall is at -40 + 48 = 8, and door and window frames are set at 9 to sit on it.
        for (var i = 0; i < 12; i++)
            c.Block(White.Lit(i % 2 * -0.05f), new(0, -11 - i * 21, -40), new(230, 20.6f, 96), 1.4f);
        c.Block(Slate, new(4, -258, -34), new(258, 12, 128), 4);
        c.Block(Slate.Lit(0.14f), new(4, -266, -34), new(244, 8, 116), 3);
        // The door.
        c.Block(Slate.Lit(0.1f), new(-52, -100, 9), new(92, 204, 5), 3);
        c.Block(Glaze(new(70, 118, 142)), new(-52, -98, 11), new(78, 192, 6), 4);
        using (c.At(-52, -142, 15))
        {
            c.Ring(Brass, default, 16, 3);
            c.Ball(WarmLight, new(0, 0, -1), new Vector3(15, 15, 2));
        }
        c.Rod(Steel, 2.4f, 2.4f, 0, new(-24, -92, 18), new(-24, -72, 18));
        // Wool round the door handle: the same x and z as the rod above, and heights from -76 to
        // -88, within its length.
        for (var i = 0; i < 4; i++)
            c.Hoop(i % 2 == 0 ? Ochre : Cream, -76 - i * 4, 3.4f, 2, -24, 18);
        // Nine stripes, the fifth at -52 like the middle of the door. Each is 0.2 wider than the
        // step, so the mat has no slits.
        for (var i = 0; i < 9; i++)
            c.Block(i % 2 == 0 ? Ochre : Cream, new(-88 + i * 9, -2, 32), new(9.2f, 3, 34), 0.8f);
        // The window, and its sill.
        c.Block(Slate, new(58, -138, 9), new(72, 70, 5), 3);
        c.Block(WarmLight, new(58, -138, 11), new(60, 58, 4), 1.4f);
        // The bars lie at 13.4, just before the pane, whose front is at 13, and are as long as the
        // pane is high and wide.
        c.Rod(Slate, 1.8f, 1.8f, 0, new(58, -167, 13.4f), new(58, -109, 13.4f));
        c.Rod(Slate, 1.8f, 1.8f, 0, new(28, -140, 13.4f), new(88, -140, 13.4f));
        c.Block(Oak, new(66, -100, 20), new(104, 6, 34), 1.6f);
        foreach (var x in new[] { 30f, 100 })
            c.Rod(Slate, 2, 2, 0, new(x, -98, 30), new(x, -78, 10));
        // An arm for the bell.
        c.Rod(Slate, 3.4f, 3.4f, 0, new(108, -192, 6), new(150, -192, 34));
        // A brace that meets the arm near its end. The arm stops at 150, -192, 34, and DeckRoom
        // carries it on from there to the bell's hook, so the two have to be changed together.
        c.Rod(Slate, 2.4f, 2.4f, 0, new(112, -164, 8), new(136, -190, 24));
    });

    /// <summary>It wears its mark on its head. Gulls sit on it, and won't go home.</summary>
    public static Sculpture Buoy(int mark, int gulls) => new(c =>
    {
        // Each call makes a new sculpture, since mark and gulls change the recipe.
        c.Turned(Ochre with { Grain = Grain.None, Gloss = 0.4f }, "M0 12L36 12L40 0L30 -12L0 -14Z", 2);
        MachineParts.Foam(c, 48, 30);
        foreach (var x in new[] { -20f, 20 })
            foreach (var z in new[] { -12f, 12 })
                c.Rod(Slate, 1.9f, 1.9f, 0, new(x, -10, z), new(x * 0.7f, -46, z * 0.8f));
        c.Block(Slate.Lit(0.1f), new(0, -47, 0), new(98, 3, 30), 1.2f);
        c.Rod(Slate, 2.4f, 2.4f, 0, new(0, -46, 0), new(0, -110, 0));
        // The spar for the upper perches. Its top is at about -80 and that of the platform at
        // -48.5, which is why gulls are placed at -79 and -48.
        c.Rod(Slate, 1.8f, 1.8f, 0, new(-30, -78, 4), new(30, -78, 4));
        using (c.At(0, -118, 0, scale: 1.9f))
            TopMark(c, mark, Signal);
        (float X, float Y)[] perches = gulls switch
        {
            2 => [(-24, -48), (20, -79)],
            3 => [(-30, -48), (26, -48), (-20, -79)],
            _ => [(-38, -48), (-13, -48), (13, -48), (38, -48), (-20, -79), (20, -79)],
        };
        // The choice above has places for 2 and 3 gulls, and any other number gets six. Those on
        // the left are turned by 204 degrees and those on the right by -24, so the two sides
        // mirror each other.
        foreach (var (i, (x, y)) in perches.Index())
            using (c.At(x, y, 6, x < 0 ? 180 + 24 : -24, 0, 0, 1.1f))
                c.Put(Machines.Gull);
    });

    /// <summary>A mug of tea that is kept warm, for nobody in particular.</summary>
    public static Sculpture Cosy { get; } = new(c =>
    {
        c.Turned(White.Lit(0.2f), "M0 0L8 0L8 -17L0 -17Z", 0.6f);
        c.Bend(White.Lit(0.2f), 1.4f, 1.4f, 0.6f, new(8, -13, 0), new(14, -11, 0), new(13, -5, 0), new(8, -3, 0));
        // Covers the mug's open top at -17 and is 1 wider all round. The handle reaches out to 14
        // and so still shows through the side.
        c.Turned(Ochre, "M0 -4L9 -4L9 -18C8 -23 4 -25 0 -25Z", 1);
        foreach (var y in new[] { -7f, -13 })
            c.Hoop(Cream, y, 9.6f, 1.2f);
        c.Ball(Cream, new(0, -27, 0), 3);
    });
}
