/*
 * Shapes a diving suit twice over: worn by a posed puppet, and as loose things that stand, hang or
 * dry. Diver poses InCanvas, then sets Dome on the head and winds the scarf. Dome and Boot are
 * also used by Helmet and Boots, so a change to either shows on the diver and on the loose things.
 * In these coordinates y grows downwards and z towards the front, and most shapes are mirrored by
 * multiplying x by side.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>A suit of canvas in Velmira's size, a copper helmet, boots of lead, and air.</summary>
internal static class DivingThings
{
    /// <summary>
    /// These stand first because static fields are filled from top to bottom, and InCanvas copies
    /// Canvas and Rubber into sleeves, legs and shoes as soon as it is made.
    /// </summary>
    private static readonly Material
        Canvas = new(new(214, 176, 116), Grain.Cloth, 1.2f, 0.8f), Copper = new(new(206, 116, 66), Grain.Metal, 1, 0.4f, 0.9f), Rubber = new(new(72, 70, 88), Grain.Leather, 1, 0.5f, 0.2f),
        Pane = new(new(196, 226, 230), Grain.None, 1, 0, 1) { Clear = 0.9f }, Lead = new(new(118, 124, 142), Grain.Metal, 0.6f, 0.6f, 0.4f), Yellow = Glaze(new(232, 182, 52)),
        Wool = new(new(178, 40, 48), Grain.Cloth, 1.6f);

    /// <summary>
    /// A copy of Velmira: what isn't named here stays as Puppets has it, so changes to her carry
    /// over to the diver.
    /// </summary>
    private static readonly Puppet InCanvas = Puppets.Velmira with
    {
        Clothes = (c, j) => c.Garment(Canvas, 1.6f, 0, (j.Back(56), 9, 8), (j.Back(46), 18, 12), (j.Back(30), 19, 15), (j.Back(12), 18.4f, 15), (j.Back(-6), 19, 15)),
        Over = (c, j) =>
        {
            foreach (var side in MachineParts.Sides)
            {
                // Patches on the knees, and soles that hold her down.
                var (knee, foot) = (j.Knee(side), j.Foot(side));
                c.Ball(Canvas.Lit(-0.14f), knee + new Vector3(0, 0, 4), new Vector3(6.4f, 7.4f, 5.4f));
                // Boot is drawn around an ankle at 0, so the frame is moved to the posed foot and
                // takes over its tip. Pointed toes in a pose thereby point the lead boots too.
                using (c.At(foot.Place.X, foot.Place.Y, foot.Place.Z, side * 8, foot.Tip))
                    Boot(c);
                // The bottles ride at z -19, behind the back. With a radius of 6.4 and middles 7.4
                // to each side, 14.8 - 12.8 = 2 stays free between them.
                c.Rod(Yellow, 6.4f, 6.4f, 0, j.Back(40) + new Vector3(side * 7.4f, 0, -19), j.Back(8) + new Vector3(side * 7.4f, 0, -19));
                c.Rod(Steel, 2.4f, 2.4f, 0, j.Back(46) + new Vector3(side * 7.4f, 0, -19), j.Back(52) + new Vector3(side * 7.4f, 0, -19));
                // The strap starts behind the shoulder, then runs through points that Skin finds
                // on the body at 48, 36 and 20. It so follows the canvas when the pose bends the
                // back, which fixed depths wouldn't.
                c.Bend(Hide, 1.6f, 1.6f, 0, j.Back(50) + new Vector3(side * 11, 0, -10), c.Skin(j.Back(48), new(side * 0.7f, -0.7f, 0.3f)), c.Skin(j.Back(36), new(side * 0.6f, 0, 1)), c.Skin(j.Back(20), new(side * 0.9f, 0, 1)));
            }
            // The belt is 21 wide where the canvas beneath has about 18.4, so it lies outside and
            // isn't swallowed.
            c.Garment(Hide, 0, 0, (j.Back(11), 21, 17.4f), (j.Back(5), 21.2f, 17.6f));
            c.Block(Brass, c.Skin(j.Back(8), Vector3.UnitZ), new(7, 7, 2), 1);
            using (c.At(j.Neck.X, j.Neck.Y + 1, j.Neck.Z + 1))
            {
                // An outline turned around x = 0. Suit repeats it together with its eight bolts,
                // so change both or the empty suit gets another collar.
                c.Turned(Copper, "M0 5L16 6C18 4 15 0 13 -3L0 -3Z", 1.2f);
                foreach (var bolt in Circle(8, 14.6f, 2))
                    c.Ball(Brass, bolt, 1.5f);
            }
        },
        Sleeves = Canvas, Legs = Canvas, Shoes = Rubber, Girth = 1.34f,
    };

    /// <summary>Velmira below the sea. She is known by her scarf, which doesn't stay at home.</summary>
    public static Sculpture Diver(Pose pose, Action<Clay, Pose>? with = null) => InCanvas.In(pose, (c, j) =>
    {
        // OnHead puts 0 at the middle of the posed head, where Dome expects it.
        using (c.OnHead(j))
            Dome(c);
        var neck = j.Neck + new Vector3(0, -3, 1);
        // A ring faces the front by itself. Tipped by 80 degrees it lies almost flat around the
        // neck.
        using (c.At(neck.X, neck.Y, neck.Z, 0, 80))
            c.Ring(Wool, default, 13.4f, 3.4f);
        // The loose end runs sideways from x 9 to 43 while its height only sways between -2 and 5:
        // it floats, where in air it would hang.
        c.Bend(Wool, 2.8f, 3.6f, 0, neck + new Vector3(9, 0, 11), neck + new Vector3(15, -2, 15), neck + new Vector3(24, 5, 12), neck + new Vector3(34, -1, 14), neck + new Vector3(43, 5, 10));
        // Comes last, so a caller can add things to the finished diver with the pose at hand. Null
        // adds nothing.
        with?.Invoke(c, j);
    });

    /// <summary>Around a head, whose middle is 0.</summary>
    private static void Dome(Clay c)
    {
        // Holds until the method ends, so the numbers below count from 5 above the middle of the
        // head.
        using var around = c.At(0, -5, -0.6f);
        c.Ball(Copper, default, new Vector3(23, 24.4f, 22));
        // Takes out a ball that is 2 smaller in each direction, which leaves a shell 2 thick. The
        // cuts come before the fittings, or they would bite into rings and bolts as well.
        c.Ball(Copper, default, new Vector3(21, 22.4f, 20), cut: true);
        // A round hole of radius 14.4 for the face. Its depth of 34 passes the front wall but ends
        // before the back one.
        using (c.At(0, 4, 24))
            c.Cut(Copper, "M-14.4 0C-14.4 -8 -8 -14.4 0 -14.4C8 -14.4 14.4 -8 14.4 0C14.4 8 8 14.4 0 14.4C-8 14.4 -14.4 8 -14.4 0Z", 34, 1, cut: true);
        // The block begins at 34 - 12 = 22, while the hollow reaches down to 22.4. The dome so
        // gets a flat underside that is open to the neck.
        using (c.At(0, 34, 0))
            c.Block(Copper, default, new(60, 24, 60), 1, cut: true);
        using (c.At(0, 4, 17.6f))
        {
            c.Ring(Brass, default, 15, 2.3f);
            for (var i = 0; i < 8; i++)
            {
                // The half step puts the bolts at 22.5, 67.5 degrees and so on, so none sits at
                // the very top or side.
                var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 8);
                c.Ball(Brass.Lit(0.1f), new(sin * 15, cos * 15, 2), 1.5f);
            }
        }
        // Turned by 90 degrees to each side, the same flat ring and disc face outwards over the
        // ears.
        foreach (var side in MachineParts.Sides)
            using (c.At(side * 21, 2, 0, side * 90))
            {
                c.Ring(Brass, default, 7, 1.8f);
                c.Ball(Rubber.Lit(0.2f), default, new Vector3(6, 6, 1.4f));
            }
        // Starts at -23, inside the shell, whose top is at -24.4, so no gap shows below the valve.
        c.Rod(Brass, 2.4f, 3, 0, new(0, -23, 0), new(0, -27, 0));
        c.Ring(Brass, new(0, -29, 0), 3.4f, 1.1f);
    }

    /// <summary>About an ankle, over a shoe.</summary>
    private static void Boot(Clay c)
    {
        // The shaft reaches 8 above the ankle. The sole further down ends at 7 + 1.8 = 8.8 below
        // it, a number that Boots relies on.
        c.Rod(Lead, 8, 7.4f, 0, new(0, -8, -0.6f), new(0, 1, 0));
        c.Ball(Lead, new(0, 3, 7), new Vector3(7.4f, 6, 11.4f), join: 3);
        c.Block(Lead.Lit(-0.24f), new(0, 7, 6), new(16, 3.6f, 27), 1.6f);
        c.Block(Brass, new(0, -2, 8.4f), new(13, 2.6f, 5), 1);
        c.Ball(Brass, new(0, 1.6f, 17.4f), 1.7f);
    }

    public static Sculpture Helmet { get; } = new(c =>
    {
        // With Dome's own -5 the middle comes to -27 and the flat underside to -5, which hides
        // inside the copper foot between 0 and -10.
        using (c.At(0, -22, 0))
        {
            Dome(c);
            // The window lies at -5 + 4 = -1 in height and its brass ring at z 17, so the pane
            // sits just behind the ring. Diver has no pane, and her face stays clear.
            using (c.At(0, -1, 16))
                c.Ball(Pane, default, new Vector3(14, 14, 3));
        }
        c.Turned(Copper, "M0 0L22 0C23 -3 17 -7 16 -10L0 -10Z", 1.2f);
        foreach (var bolt in Circle(8, 19.4f, -2.6f))
            c.Ball(Brass, bolt, 1.7f);
    });

    public static Sculpture Boots { get; } = new(c =>
    {
        // Lifted by 8.8, the depth of the sole below the ankle, so that the pair stands on 0.
        foreach (var side in MachineParts.Sides)
            using (c.At(side * 10, -8.8f, side * -2, side * 9))
            {
                Boot(c);
                c.Rod(Lead, 8, 8.6f, 0, new(0, -8, -0.6f), new(0, -17, -1));
                // A dark, flattened ball at the end of the shaft looks like an opening, with
                // nothing cut out.
                c.Ball(Lead.Lit(-0.4f), new(0, -25, -1), new Vector3(6.4f, 4, 6.4f));
                c.Hoop(Hide, -24, 8, 1.5f, 0, -1);
            }
    });

    public static Sculpture Air { get; } = new(c =>
    {
        foreach (var side in MachineParts.Sides)
        {
            // Not shared with the pair on the diver's back, which has a radius of 6.4. The lower
            // end at -8 leaves room for the radius of 7.6 above the ground.
            c.Rod(Yellow, 7.6f, 7.6f, 0, new(side * 8.4f, -8, 0), new(side * 8.4f, -42, 0));
            c.Rod(Steel, 2.6f, 2.6f, 0, new(side * 8.4f, -48, 0), new(side * 8.4f, -54, 0));
        }
        foreach (var y in new[] { -14f, -36 })
            c.Block(Hide, new(0, y, 2), new(33, 4, 13), 1.4f);
        c.Rod(Steel, 1.6f, 1.6f, 0, new(-8.4f, -54, 0), new(8.4f, -54, 0));
        // The hose leaves the middle of the rod that joins both valves and ends just above the
        // mouthpiece at x 20.
        c.Bend(Rubber, 1.9f, 1.9f, 0, new(0, -54, 0), new(4, -64, 4), new(18, -62, 8), new(23, -48, 9), new(20, -36, 10));
        c.Ball(Brass, new(20, -34, 10), new Vector3(4, 4.4f, 3));
        c.Dial(new(0, -45, 6), 4.2f, Brass, 0.1f, 0.1f);
    });

    /// <summary>As it hangs on a hook, a hand below the neck: flat, for nobody is in it.</summary>
    public static Sculpture Suit { get; } = new(c =>
    {
        // The numbers below are heights on a standing body. Moved down by 128, the collar at -122
        // comes to 6, so 0 is a little above it, where the hook is.
        using var hanging = c.At(0, 128, 0);
        // The depths are only 5 or 6, against 8 to 15 when somebody wears it.
        c.Garment(Canvas, 1.6f, 0, (new(0, -122, 0), 12, 5), (new(0, -112, 0), 21, 6), (new(0, -94, 0), 19, 5), (new(0, -72, 0), 19, 5), (new(0, -58, 0), 20, 5));
        foreach (var side in MachineParts.Sides)
        {
            using (c.At(side * 10, -62, -0.6f, roll: side * -3))
            {
                // The join melts the leg into the trunk, so no edge shows at the hip.
                c.Cut(Canvas, "M-9.6 -2L9.6 -2L8.4 16L10.4 31L8.8 46L-8.8 46L-10.4 33L-8.2 17Z", 4.4f, 1.6f, join: 2);
                c.Block(Canvas.Lit(-0.14f), new(0, 24, 2.2f), new(11, 13, 1.4f), 0.6f);
                c.Block(Canvas.Lit(-0.26f), new(0, 46, 0), new(20, 5, 6), 1.2f);
            }
            using (c.At(side * 20, -113, 0, roll: side * -9))
            {
                c.Cut(Canvas, "M-6.4 -1L5 1L7 22L6.4 44L-6.4 44L-7 20Z", 4, 1.5f, join: 2);
                c.Block(Canvas.Lit(-0.26f), new(0, 44, 0), new(15, 4.6f, 5.4f), 1.2f);
            }
        }
        c.Garment(Hide, 0, 0, (new(0, -76, 0), 21, 7), (new(0, -71, 0), 21, 7));
        c.Block(Brass, new(0, -73.6f, 7), new(7, 7, 2), 1);
        using (c.At(0, -122, 0))
        {
            c.Turned(Copper, "M0 5L16 6C18 4 15 0 13 -3L0 -3Z", 1.2f);
            // Dark and flat in the neck, so that the collar looks empty.
            c.Ball(Rubber.Lit(-0.3f), new(0, -3, 0), new Vector3(11.4f, 1.4f, 11.4f));
            foreach (var bolt in Circle(8, 14.6f, 2))
                c.Ball(Brass, bolt, 1.5f);
        }
        // Somebody has thought of everything.
        c.Block(Cloth(new(232, 236, 236)), new(-24.6f, -88, 1), new(16.4f, 28, 7), 2.4f);
        // Each band is 0.6 wider and deeper than the white cloth and so stands out 0.3 on each
        // side.
        foreach (var y in new[] { -79f, -83 })
            c.Block(Cloth(new(190, 52, 52)), new(-24.6f, y, 1), new(17, 1.8f, 7.6f), 0.7f);
    });

    /// <summary>On a clothes hanger, the hook of which is 14 above the collar.</summary>
    public static Sculpture SuitOnHanger { get; } = new(c =>
    {
        // The suit is put in unmoved, so the hanger shares its coordinates: the wood peaks at -7,
        // above the collar at 6.
        c.Put(Suit);
        var wood = Material.Oak.Lit(0.2f);
        foreach (var side in MachineParts.Sides)
            c.Bend(wood, 1.9f, 1.9f, 0, new(0, -7, 12), new(side * 13, -1, 12), new(side * 25, 11, 10));
        c.Bend(Makings.Steel, 1.1f, 1.1f, 0, new(0, -7, 12), new(0, -13, 12), new(5, -17, 11), new(2, -23, 10), new(-4, -22, 9), new(-5, -18, 9));
    });

    /// <summary>Folded over a rail and pegged, like any washing. The middle of the rail is 0. Its copper collar dries beside it.</summary>
    public static Sculpture SuitOnRail { get; } = new(c =>
    {
        c.Cut(Canvas, "M-19 -5L19 -5L19 5L-19 5Z", 15, 4);
        // The upper half hangs behind the rail at z -6, while the legs fall in front of it. The
        // roll of canvas below covers the bend between them.
        using (c.At(0, 0, -6))
            c.Cut(Canvas.Lit(-0.16f), "M-20 -2L20 -2L25 46L-25 48Z", 3, 1.2f, join: 1);
        c.Rod(Canvas, 8.4f, 8.4f, 4, new(-12, 0, 5), new(12, 0, 5));
        foreach (var side in MachineParts.Sides)
            c.Bend(Canvas, 9.6f, 11, 4, new(side * 10, 0, 6), new(side * 11, 26, 9), new(side * 12.4f, 50, 8), new(side * 13, 74, 7));
        foreach (var side in MachineParts.Sides)
        {
            // Lean tilts a crease: at y 20 with lean 3 the left end lies at 23 and the right one
            // at 17. The heights leave out 38 to 54, where the knee patch goes.
            foreach (var (y, lean) in new[] { (20f, 3f), (35, -3), (58, 3), (64, -2) })        // where it has been knelt in
                c.Bend(Canvas.Lit(-0.2f), 0.5f, 0.9f, 0, new(side * 12 - 9, y + lean, 15), new(side * 12, y, 19.4f), new(side * 12 + 8, y - lean, 15.4f));
            c.Ball(Canvas.Lit(-0.16f), new(side * 12, 46, 16), new Vector3(7, 8, 4));
            c.Stitches(Wool, 5, new(side * 12 - 5, 40, 18.6f), new(side * 12 + 5, 40, 18.6f), 0.5f);
            c.Hoop(Canvas.Lit(-0.28f), 78, 10.4f, 3, side * 13, 7);
            c.Block(Oak.Lit(0.3f), new(side * 14, -5, 13), new(3.2f, 13, 3), 0.8f);
        }
        c.Bend(Hide, 2.2f, 2.2f, 0, new(-21, 7, 8), new(-10, 9, 17.6f), new(10, 9, 17.6f), new(21, 7, 8));
        c.Block(Brass, new(0, 9, 19), new(8, 7, 2), 1);
        using var collar = c.At(42, 20, 4, roll: 6);
        c.Cut(Copper, "M-15 0C-15 -8.4 -8.4 -15 0 -15C8.4 -15 15 -8.4 15 0C15 8.4 8.4 15 0 15C-8.4 15 -15 8.4 -15 0Z", 4, 1.4f);
        // The ball is far deeper than the disc, so it cuts right through and makes it a collar.
        // The bolts at 13 then fit between the hole at 8.6 and the rim at 15.
        c.Ball(Copper, default, new Vector3(8.6f, 8.6f, 9), cut: true);
        c.Ring(Copper.Lit(0.1f), new(0, 0, 2), 9.6f, 1.5f);
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 8);
            c.Ball(Brass, new(sin * 13, cos * 13, 2.4f), 1.3f);
        }
        // The loop starts in front and ends behind. Its top at -25 lies about at the rail's
        // height, as the collar's middle is 20 below, so it passes over the rail.
        c.Bend(Wool, 0.9f, 0.9f, 0, new(0, -9, 3), new(-3, -17, 3), new(-2, -25, 0), new(2, -25, -5), new(3, -17, -3), new(0, -9, -2));
    });

    /// <summary>It hangs by its cuff.</summary>
    public static Sculpture Mitten { get; } = new(c =>
    {
        var wool = new Material(new(214, 152, 66), Grain.Cloth, 1.8f, 1);
        c.Ball(wool, new(0, 13, 0), new Vector3(5.6f, 9, 3));
        // The join grows the thumb out of the hand, where it would otherwise be a separate ball.
        c.Ball(wool, new(5.4f, 10, 0), new Vector3(2.6f, 4.6f, 2.2f), join: 2);
        c.Block(new(new(226, 218, 204), Grain.Cloth, 1.8f, 1), new(0, 3, 0), new(9.6f, 6.4f, 6), 2);
        c.Rod(Oak.Lit(0.3f), 1, 1, 0, new(0, -3, 2), new(0, 3, 3.4f));
    });
}
