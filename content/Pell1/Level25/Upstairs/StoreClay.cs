/*
 * Models the furnishings of the expedition store in clay: trunks, cups, nets, a canoe, the winch
 * and the goods lift. A piece mostly stands with its foot at 0 and grows towards negative y, with
 * positive z towards the viewer. What changes during play, such as eyes, lid, lamp, belt, brake
 * and gate, is a sculpture of its own. It uses the same constants or the same helper as the piece
 * it belongs to, so both fit when the room puts them in place. Change a shared number and its
 * partners follow; change a literal and they have to be adjusted by hand.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>What three friends and a stowaway have brought up here after their last expedition.</summary>
internal static class StoreClay
{
    /// <summary>
    /// Keep these above the other static members. Initialisers run in the order of the text, and
    /// SmallRose further down reads Rose at once.
    /// </summary>
    public static readonly Material
        Wood = new(new(176, 122, 92), Grain.Wood, 1, 0.8f), Camel = new(new(206, 156, 96), Grain.Leather, 1, 0.5f, 0.15f), Rose = new(new(196, 104, 106), Grain.Leather, 1, 0.5f, 0.15f),
        Faded = new(new(122, 156, 118), Grain.Leather, 1, 0.4f, 0.15f), Hide = new(new(140, 84, 62), Grain.Leather, 1, 0.5f, 0.15f), Plum = new(new(132, 84, 116), Grain.Leather, 1, 0.4f, 0.15f), Petrol = new(new(64, 112, 130), Grain.Leather, 1, 0.4f, 0.15f),
        Iron = new(new(92, 116, 112), Grain.Metal, 1, 0.4f, 0.25f), Machine = Glaze(new(96, 146, 122)), Ribbon = Glaze(new(248, 194, 60));

    /// <summary>Where the largest trunk has been: on its front, a label for each mountain.</summary>
    public static void Stickers(Clay c)
    {
        // Places are measured on the largest trunk, which is 66 deep: its front is at 33, and 33.2
        // puts the labels just before it. The roll looks random but is fixed by the index: 0 gives
        // -11, 1 gives 3, 2 gives 74 % 23 - 11 = -6.
        foreach (var (i, (x, y, colour, sign, ink)) in new (float, float, Material, string, Material)[]
        {
            (-40, -22, Rose, "peaks", Glaze(Makings.Cream)), (-19, -38, Petrol, "sailboat", Glaze(Makings.Cream)), (33, -20, Faded, "camel", Glaze(new(250, 224, 150))),
            (43, -36, Plum, "polar-bear", Glaze(Makings.Cream)), (-44, -44, Faded.Lit(0.2f), "palm-tree", Hide), (20, -37, Rose.Lit(0.3f), "snowflake-1", Petrol),
            (-16, -17, Plum.Lit(0.24f), "penguin", Glaze(Makings.Cream)),
        }.Index())
            using (c.At(x, y, 33.2f, roll: i * 37 % 23 - 11))
            {
                // Even labels are round and odd ones oblong. The colour comes from a leather, so
                // the grain is exchanged for paper.
                if (i % 2 == 0)
                    c.Ball(colour with { Grain = Grain.Paper }, default, new Vector3(9.4f, 9.4f, 0.7f));
                else
                    c.Block(colour with { Grain = Grain.Paper }, default, new(19, 13, 1.2f), 0.5f);
                c.Sign(ink, sign, new(0, 0, 0.6f), 11, 0.5f);
            }
    }

    /// <summary>A trunk on its ground, with corners of brass.</summary>
    /// <param name="owner">His initials.</param>
    public static void Trunk(Clay c, Material m, float wide, float high, float deep, string? owner = null, bool hasStraps = true)
    {
        var front = deep / 2;
        // The origin is the middle of the foot. The body takes the lower 72 hundredths of the
        // height and the lid the other 28: with a height of 66 they meet at -47.5 and the lid ends
        // at -66. The lid is 1 wider and deeper, and the wooden seam juts out a little more to
        // hide the joint.
        c.Block(m, new(0, -high * 0.36f, 0), new(wide, high * 0.72f, deep), 3);
        c.Block(m.Lit(0.05f), new(0, -high * 0.86f, 0), new(wide + 1, high * 0.28f, deep + 1), 3.4f);
        c.Block(Wood.Lit(-0.2f), new(0, -high * 0.725f, 0), new(wide + 1.6f, 1.6f, deep + 1.6f), 0.6f);
        foreach (var side in AnimalParts.Sides)
        {
            // One corner 3 above the foot and one 3 below the top, whatever the height.
            foreach (var y in new[] { 3f, high - 3 })
                c.Block(Brass, new(side * (wide / 2 - 2.6f), -y, front - 2), new(7.4f, 7.4f, 7), 2.4f);
            // A strap is 2.6 deeper than the trunk, so it stands out 1.3 in front and behind; its
            // buckle sits on that, at front + 1.4.
            if (hasStraps)
            {
                c.Block(UpstairsFinds.Leather.Lit(-0.2f), new(side * wide * 0.28f, -high / 2, 0), new(5, high + 1.6f, deep + 2.6f), 1);
                c.Block(Brass, new(side * wide * 0.28f, -high * 0.6f, front + 1.4f), new(6.6f, 6, 1.6f), 0.7f);
            }
        }
        c.Block(Brass, new(0, -high * 0.7f, front + 0.6f), new(8, 8, 2), 0.8f);
        if (owner is not null)
            c.Raise(Cream(), owner, new(0, -high * 0.2f, front), high * 0.34f, 1);
    }

    private static Material Cream() => Glaze(Makings.Cream);

    /// <summary>Eight trunks that lean like a tired giraffe. The topmost has his eyes shut.</summary>
    public static Sculpture Tower { get; } = new(c =>
    {
        // Running place of the next trunk: x gathers the shifts to the right, y the heights with a
        // gap of 0.6. After the seven rows x is 39 and y is 312.2, and Head has to lie on that.
        var (x, y) = (0f, 0f);
        foreach (var (m, wide, high, deep, right, turn, roll, owner) in new (Material, float, float, float, float, float, float, string?)[]
        {
            (Camel, 122, 66, 66, 0, 4, 0, null), (Petrol, 100, 50, 58, -5, -5, 0, "T. H."), (Rose, 88, 46, 54, 3, 6, 0.6f, "O."), (Faded, 78, 42, 50, 8, -4, 1.6f, "M."),
            (Hide, 64, 38, 44, 10, 7, 2.6f, null), (Plum, 54, 34, 40, 11, -6, 4, null), (Camel, 46, 32, 36, 12, 5, 5.4f, null),
        })
        {
            x += right;
            using (c.At(x, -y, 0, turn, roll: roll))
            {
                // A trunk of the tower has either initials or straps.
                Trunk(c, m, wide, high, deep, owner, hasStraps: owner is null);
                // y is 0 for the first row and grows after it, so the labels land on the lowest
                // trunk, for whose front they are measured.
                if (y == 0)
                    Stickers(c);
            }
            y += high + 0.6f;
        }
        // Held until the end of the lambda, so that the eighth trunk and the whole face below are
        // placed relative to the head and tilt with it.
        using var head = Head(c);
        Trunk(c, Camel.Lit(0.12f), 78, 33, 36, hasStraps: false);
        foreach (var side in AnimalParts.Sides)
        {
            // The horns start at -32, 1 below the top of a trunk that is 33 high, so that they
            // grow out of it without a gap.
            c.Rod(Wood, 2.2f, 1.8f, 0, new(side * 13 - 14, -32, 0), new(side * 14 - 14, -46, 0));
            c.Ball(Hide.Lit(-0.1f), new(side * 14 - 14, -48, 0), 4);
            c.Ball(Cream(), new(side * 15 + 6, -17, 18), new Vector3(6, 6, 3));
            c.Ball(Camel.Lit(-0.16f), new(side * 15 + 6, -18.6f, 18.8f), new Vector3(6.8f, 5, 3.4f));            // its lids
            c.Ball(Dark, new(side * 4 + 32, -8, 18.4f), 1.4f);
        }
        c.Bend(Rose.Lit(0.1f), 2.2f, 3, 0, new(34, -4, 18), new(37, 2, 20), new(38, 9, 20));
    });

    /// <summary>Whoever touches him is looked at, once.</summary>
    public static Sculpture TowersEyes { get; } = new(c =>
    {
        // The same frame as in Tower, which puts the open eyes exactly over the shut ones as long
        // as the room gives both sculptures the same place and turn.
        using var head = Head(c);
        foreach (var side in AnimalParts.Sides)
        {
            // Larger than the shut eye and further forward: this reaches z 23.2, the lid 22.2.
            // With less, the lid painted into the tower would show through.
            c.Ball(Cream(), new(side * 15 + 6, -18, 19.6f), new Vector3(7.2f, 7.6f, 3.6f));
            c.Ball(Dark, new(side * 15 + 6.6f, -17.4f, 22.6f), new Vector3(3.3f, 3.6f, 1.4f));
            c.Ball(Cream(), new(side * 15 + 7.8f, -19, 23.8f), 0.9f);
        }
    });

    /// <summary>
    /// The top of the tower: -313 is just above the 312.2 to which the seven trunks add up. It
    /// isn't computed, so a changed height or shift in Tower's table needs a new place here, which
    /// then moves the face and the open eyes together.
    /// </summary>
    private static Clay.Restore Head(Clay c) => c.At(61, -313, 6, 10, roll: 13);

    private static readonly Material SmallRose = Rose.Lit(0.12f);

    /// <summary>Inside the small trunk, here and from near.</summary>
    public static readonly Material SmallLining = new(new(238, 206, 150), Grain.Cloth, 1.2f);

    /// <summary>Where the owner of the small boots has packed herself. It has nine air holes.</summary>
    public static Fitted SmallTrunk { get; } = new(c =>
    {
        c.Block(SmallRose, new(0, -18, 0), new(78, 36, 48), 3);
        // The cut reaches from -4 to -40. It leaves a bottom of 4 and walls of 3.5, and goes 4
        // past the rim at -36 so that the top is truly open.
        c.Block(SmallLining, new(0, -22, 0), new(71, 36, 41), 1, cut: true);
        foreach (var side in AnimalParts.Sides)
            c.Block(Brass, new(side * 36.4f, -3, 22), new(7.4f, 7.4f, 7), 2.4f);
        for (var i = 0; i < 9; i++)
        {
            // Three columns and three rows: the remainder picks x from -9, 0 and 9, the
            // whole-number division picks y from -9, -17 and -25. Number 5 lies at 9, -17. 24 is
            // the front of the trunk.
            var at = new Vector3(i % 3 * 9 - 9, -9 - i / 3 * 8, 24);
            c.Ring(Brass, at, 2.9f, 0.8f);
            c.Ball(Dark, at, new Vector3(2.4f, 2.4f, 0.7f));
        }
    }, (c, open) =>
    {
        // The origin moves to the upper back edge, the hinge, before the lid is shaped; hence the
        // lid turns about that edge. 0 leaves it shut, 1 tips it 104 degrees, a little past
        // upright.
        using var lid = c.At(0, -36, -24, 0, -104 * open);
        c.Block(Rose.Of(new(255, 160, 138)), new(0, -7, 24), new(79, 14, 49), 3.4f);        // what stands apart gets less of the dawn
        // A shut lid hides its underside, so it is hollowed out for the open one alone.
        if (open > 0)
            c.Block(SmallLining, new(0, 0, 24), new(71, 9, 41), 1, cut: true);
        foreach (var side in AnimalParts.Sides)
            c.Block(Brass, new(side * 36.4f, -11, 46), new(7.4f, 7.4f, 7), 2.4f);
        c.Block(Brass, new(0, 1, 48.6f), new(8, 8, 2), 0.8f);
        c.Bend(UpstairsFinds.Leather, 1.4f, 1.4f, 0, new(-9, -14, 26), new(-8, -20, 26), new(8, -20, 26), new(9, -14, 26));
        c.Bow(UpstairsFinds.Yellow, new(10, -16, 29), 6);
    });

    /// <summary>Tin, with a letter on it. On its hook it hangs by its handle, which is at 0.</summary>
    public static Sculpture Cup(Material m, string? owner) => new(c =>
    {
        // The cup's foot is 14 below the hook, and everything after this line is measured from the
        // foot.
        using var body = c.At(0, 14, 4);
        c.Turned(m, "M0 0L6.6 0L7.2 -13L0 -13Z", 0.8f);
        // The hollow starts 1 above the foot, which leaves a floor, and ends 1 above the rim, so
        // that no skin closes the cup.
        c.Turned(White, "M0 -1L6.4 -1L6.6 -14L0 -14Z", 0.4f, cut: true);
        c.Hoop(Steel.Lit(-0.2f), -13, 7.2f, 0.6f);
        c.Bend(m, 1, 1, 0, new(2, -11, 6), new(0, -14.6f, 0), new(0, -15, -4));
        // Takes the first character, so "T." becomes "T"; an owner needs at least one. Null leaves
        // the cup blank.
        if (owner is not null)
            c.Raise(Cream(), owner[..1], new(0, -3, 7.4f), 10, 1.6f);
    });

    public static Sculpture CupBoard { get; } = new(c =>
    {
        c.Block(Wood.Lit(0.14f), new(0, -4, 0), new(132, 13, 4), 1.4f);
        // Cups hang 34 apart, from x -50 to 52. The last has no owner: it gets a smaller scale and
        // a glaze of its own further down.
        foreach (var (i, (m, owner)) in new (Material, string?)[] { (Glaze(new(226, 152, 60)), "T."), (Glaze(new(84, 158, 122)), "M."), (Glaze(new(136, 94, 168)), "O."), (UpstairsFinds.Yellow, null) }.Index())
            using (c.At(i * 34 - 50, 0, 3))
            {
                c.Bend(Brass, 1, 0.9f, 0, new(0, -3, 0), new(0, -1, 5), new(0, -4, 7));
                using (c.At(0, 0, 1, roll: i * 5 - 7, scale: i == 3 ? 0.95f : 1.7f))
                    c.Put(Cup(i == 3 ? Glaze(new(250, 200, 70)) : m, owner));
            }
    });

    public static Sculpture Snowshoe { get; } = new(c =>
    {
        // The last point repeats the first to close the frame, with the tail at 0 and the tip at
        // -106.
        c.Bend(Wood.Lit(0.2f), 2, 2, 0, new(0, 0, 0), new(-8, -26, 0), new(-19, -60, 0), new(-17, -92, 0), new(0, -106, 0), new(17, -92, 0), new(19, -60, 0), new(8, -26, 0), new(0, 0, 0));
        for (var i = 0; i < 7; i++)
        {
            // Two mirrored laces cross per step. The left end climbs by 8 and the right by 7, so
            // the slant flattens from 12 for the first pair to 6 for the last.
            c.Rod(Camel, 0.6f, 0.6f, 0, new(-17, -44 - i * 8, 0), new(17, -56 - i * 7, 0));
            c.Rod(Camel, 0.6f, 0.6f, 0, new(17, -44 - i * 8, 0), new(-17, -56 - i * 7, 0));
        }
        c.Block(UpstairsFinds.Leather, new(0, -64, 1.4f), new(22, 8, 2), 1);
    });

    public static Sculpture ButterflyNet(SKColor colour) => new(c =>
    {
        c.Rod(Wood.Lit(0.16f), 1.7f, 1.4f, 0, new(0, 0, 0), new(0, -128, 0));
        // A radius of 18 around -146 brings the hoop down to -128, where the handle ends.
        c.Ring(Brass, new(0, -146, 0), 18, 1.2f);
        Material net = new(colour, Grain.Cloth, 1.4f);
        c.Bend(net, 15, 1.4f, 0, new(0, -146, -16), new(3, -138, -17), new(7, -122, -13), new(10, -104, -10));
        for (var i = -2; i <= 2; i++)
        {
            // Half the length of a chord, so that the mesh ends inside the hoop: 42 is about 6.5
            // squared, the square of the spacing. The middle string gets 17, its neighbours 15.7,
            // the outer ones 11. A third string on a side would make the root's operand negative
            // and give NaN.
            var half = MathF.Sqrt(17 * 17 - i * i * 42);
            using (c.At(0, -146, 1.4f, 0, 0, 45))
            {
                c.Rod(net.Lit(-0.4f), 0.6f, 0.6f, 0, new(i * 6.5f, -half, 0), new(i * 6.5f, half, 0));
                c.Rod(net.Lit(-0.4f), 0.6f, 0.6f, 0, new(-half, i * 6.5f, 0), new(half, i * 6.5f, 0));
            }
        }
        c.Ball(net.Lit(-0.3f), new(0, -146, 1), new Vector3(16, 16, 3), cut: true);
    });

    /// <summary>What a tent is when nobody sleeps in it, and maps of all seas in a churn.</summary>
    public static Sculpture Rolls { get; } = new(c =>
    {
        // Two rolls lie side by side and the third in the hollow above them. With a radius of 15.4
        // their middles have to stay at least 30.8 apart; here it is 32 below and about 31.4 up to
        // the third. The nod turns their ends to the viewer.
        foreach (var (x, y, m) in new[] { (-24f, 15f, Faded), (8, 15, Camel), (-8, 42, Rose) })
            using (c.At(x, -y, 0, nod: 90))
            {
                c.Turned(m with { Grain = Grain.Cloth }, "M0 34L15.4 34L15.4 -34L0 -34Z", 1.6f);
                foreach (var ring in new[] { 10.6f, 6, 2 })
                    c.Hoop(m.Lit(-0.35f) with { Grain = Grain.Cloth }, -34, ring, 0.8f);
            }
        c.Turned(Steel, "M0 0L15 0L15 -34L11 -42L11 -46L0 -46Z", 1);
    });

    /// <summary>Its ropes go up into the roof.</summary>
    public static Sculpture Canoe { get; } = new(c =>
    {
        Material red = Glaze(new(204, 84, 62));
        c.Ball(red, default, new Vector3(132, 25, 30));
        c.Ball(Wood.Lit(0.2f), new(0, -24, 0), new Vector3(124, 26, 26), cut: true);
        // Takes off what is above -16, which gives the hull its level rim. It comes before the
        // ropes, which pass through the same space.
        c.Block(red, new(0, -36, 0), new(300, 40, 90), 1, cut: true);
        c.Ball(Glaze(Makings.Cream), new(0, 3, 0), new Vector3(126, 4, 30.6f));
        foreach (var x in new[] { -74f, 74 })
        {
            c.Ring(Camel, new(x, -6, 0), 31, 1.8f);
            c.Rod(Camel, 1.6f, 1.6f, 0, new(x, -36, 0), new(x, -170, 0));
        }
        c.Rod(Wood.Lit(0.3f), 2, 2, 0, new(-70, -18, 20), new(60, -26, 14));
        c.Ball(Wood.Lit(0.3f), new(72, -27, 13), new Vector3(18, 6, 2));
    });

    public static Sculpture Rug { get; } = new(c =>
    {
        Material Wool(byte red, byte green, byte blue) => new(new(red, green, blue), Grain.Cloth, 1.4f) { IsMatt = true };
        // Four discs on one middle, each smaller than the last and 0.5 higher, so that a ring of
        // each colour stays visible and no two tops share a plane. Invariant matters for heights
        // such as 1.5, as the path needs a decimal point.
        foreach (var (radius, high, m) in new[] { (124f, 1f, Wool(226, 186, 132)), (108, 1.5f, Wool(96, 134, 128)), (84, 2, Wool(232, 198, 146)), (72, 2.5f, Wool(178, 88, 92)) })
            c.Turned(m, FormattableString.Invariant($"M0 0L{radius} 0L{radius} {-high}L0 {-high}Z"), 0.4f);
    });

    // ---- the winch: its housing asks, its wheels wait. Room and close-up show this one.

    /// <summary>The middle of the upper medallion, the way from one to the next, and how large they are.</summary>
    public const float RibbonX = -46, RibbonTop = -101, Between = 20.4f, Medallion = 9;

    /// <summary>
    /// Measured from the foot of the winch. Housing, wheels, belt and brake read these, and the
    /// room places the big wheel by WheelX and WheelY. The axles are about 56.9 apart, more than
    /// the 45 of both radii, so the wheels don't touch.
    /// </summary>
    public const float WheelX = 44, WheelY = -70, Wheel = 34, MotorX = 8, MotorY = -26, Motor = 11, StartX = 62, StartY = -18, PullY = -17;

    public static Sculpture Winch { get; } = new(c =>
    {
        c.Block(Wood.Lit(-0.1f), new(0, -4, 0), new(166, 8, 56), 2);
        c.Block(Machine, new(RibbonX, -62, 0), new(46, 112, 40), 5);
        c.Block(Machine.Lit(0.12f), new(RibbonX, -62, 18.6f), new(37, 102, 4), 3);
        c.Bolts(Brass, new(RibbonX, -62, 21), 33, 98, 1.3f);
        // 44 deep around z 0 brings the ribbon's front to 22, before the panel that ends at 20.6.
        // The medallions' places lie on it at z 22.
        c.Cut(Ribbon, $"M{RibbonX - 8} -114L{RibbonX + 8} -114L{RibbonX + 8} -18L{RibbonX} -26L{RibbonX - 8} -18Z", 44, 0.8f);
        for (var i = 0; i < 4; i++)
            using (c.At(RibbonX, RibbonTop + i * Between, 22, nod: 90))
                c.Turned(Brass.Lit(-0.3f), $"M0 0L{Medallion * 0.9f} 0L{Medallion * 0.9f} -0.5L0 -0.5Z", 0.2f);
        PullRing(c);
        // The legs lean together: their tops keep 15 hundredths of the distance from the axle, so
        // feet at -14 and 76 meet it at 35.3 and 48.8.
        foreach (var x in new[] { -14f, 76 })
            c.Rod(Iron, 4, 3.4f, 0, new(x, -6, -8), new(WheelX + (x - WheelX) * 0.15f, WheelY, -8));
        c.Rod(Iron.Lit(-0.2f), 4, 4, 0, new(RibbonX, WheelY, -8), new(80, WheelY, -8));
        c.Block(Machine.Lit(-0.1f), new(MotorX, MotorY + 4, -6), new(30, 32, 30), 5);
        c.Block(Machine, new(StartX, StartY + 3, 6), new(30, 22, 16), 3);
        using (c.At(StartX, StartY, 14, nod: 90))
            c.Turned(Brass, "M0 0L8.4 0L7.6 -2L0 -2Z", 0.5f);
        c.Ball(Rose.Lit(-0.24f), new(StartX, StartY, 16), new Vector3(6, 6, 3));
        c.Rod(Camel, 2, 2, 0, new(70, WheelY, -14), new(78, -130, -16), new(84, -240, -18));             // the rope to its lift
        for (var i = 0; i < 7; i++)
            using (c.At(66 + i * 4.2f, WheelY, -10, 90))
                c.Ring(Camel.Lit(i % 2 * 0.08f), default, 11, 2.3f);
        using (c.At(RibbonX, -118, 0))
            c.Turned(Brass, "M0 0L9 0L8 -4L0 -4Z", 0.6f);
        // The small wheel belongs to the winch, the big one is a sculpture of its own, BigWheel.
        using (c.At(MotorX, MotorY, 12))
            Spokes(c, Motor, 3);
        Lamp(c, isLit: false);
    });

    /// <summary>As the guards left it: with four boats on its ribbon.</summary>
    public static Sculpture WinchAsFound { get; } = new(c =>
    {
        c.Put(Winch);
        // The same steps as the brass beds in Winch, at -101, -80.6, -60.2 and -39.8, and 0.4
        // further forward so that the medallions lie on them.
        for (var i = 0; i < 4; i++)
            using (c.At(RibbonX, RibbonTop + i * Between, 22.4f))
                Chapters.Medallion(c, 0, Medallion, Brass);
    });

    /// <summary>Her ribbon ends in it. Who pulls asks whether all lies right.</summary>
    public static void PullRing(Clay c)
    {
        c.Ball(Brass.Lit(0.1f), new(RibbonX, PullY - 5.4f, 23), 2.2f);
        c.Ring(Brass.Lit(0.1f), new(RibbonX, PullY, 24), 5.2f, 1.5f);
    }

    /// <summary>The large wheel, around its axle.</summary>
    public static Sculpture BigWheel { get; } = new(c => Spokes(c, Wheel, 6));

    private static void Spokes(Clay c, float radius, int count)
    {
        Material red = Glaze(new(190, 78, 62));
        // Two rims with a lower iron ring between them form a groove. The belt runs in it, 1.4
        // outside the radius.
        c.Ring(red, new(0, 0, -2.4f), radius, 2.6f);
        c.Ring(red, new(0, 0, 2.4f), radius, 2.6f);
        c.Ring(Iron.Lit(-0.2f), default, radius - 0.8f, 2.4f);
        // Spreads the spokes evenly, starting at 12 degrees: three of them stand at 12, 132 and
        // 252.
        for (var i = 0; i < count; i++)
            using (c.At(0, 0, 0, roll: i * 360f / count + 12))
                c.Rod(red.Lit(0.06f), 2.3f, 1.7f, 0, new(0, 0, 0), new(0, -radius, 0));
        // The format rounds to whole numbers, which keeps a decimal separator out of the path:
        // radius 34 gives 8 and 7, radius 11 gives 3 and 2.
        using (c.At(0, 0, 0, nod: 90))
            c.Turned(Brass, $"M0 3L{(radius * 0.2f + 1):0} 3L{(radius * 0.2f):0} -5L0 -6Z", 0.6f);
    }

    /// <summary>A strap of a trunk runs round both wheels.</summary>
    public static Sculpture Belt { get; } = new(c =>
    {
        var (big, small) = (new Vector2(WheelX, WheelY), new Vector2(MotorX, MotorY));
        var way = Vector2.Normalize(small - big);
        var angle = MathF.Atan2(way.Y, way.X);
        // A belt leaves both wheels at the same angle to the line between their axles, the one
        // whose cosine is the difference of the radii over the distance: 23 / 56.9, about 66
        // degrees. If one wheel lay within the other, this would be NaN.
        var off = MathF.Acos((Wheel - Motor) / (small - big).Length());
        List<Vector3> points = [];
        void Round(Vector2 middle, float radius, float from, float until, int count)
        {
            // Adds count + 1 points, both ends included. The extra 1.4 is the same for both
            // wheels, so the straight stretches still touch them as tangents.
            for (var i = 0; i <= count; i++)
                points.Add(new(middle + (radius + 1.4f) * new Vector2(MathF.Cos(from + (until - from) * i / count), MathF.Sin(from + (until - from) * i / count)), 0));
        }
        // The belt hugs the far side of the big wheel and the near side of the small one, in this
        // order and direction, so that the end of one arc faces the start of the next. The first
        // point again closes the loop.
        Round(big, Wheel, angle + off, angle + MathF.Tau - off, 22);
        Round(small, Motor, angle - off, angle + off, 8);
        points.Add(points[0]);
        // One block of leather per pair of neighbours, at their midpoint and along their line. It
        // is 1 longer than the gap, so that the bends don't open.
        for (var i = 1; i < points.Count; i++)
            using (c.Along((points[i - 1] + points[i]) / 2, points[i] - points[i - 1], Vector3.UnitZ))
                c.Block(UpstairsFinds.Leather, default, new(1.8f, (points[i] - points[i - 1]).Length() + 1, 5.6f), 0.5f);
        // Points 0 to 22 lie on the big wheel and 23 is the first on the small one, so the buckle
        // sits on the free stretch between them. Another count for the big arc needs other indices
        // here.
        using var buckle = c.Along((points[22] + points[23]) / 2, points[23] - points[22], Vector3.UnitZ);
        c.Block(Brass, default, new(3.4f, 7, 8), 1);
    });

    /// <summary>A claw of brass that lets no wheel turn before the ribbon lies right.</summary>
    public static Sculpture Brake { get; } = new(c =>
    {
        c.Bend(Brass, 2.6f, 2.2f, 0, new(RibbonX + 20, -104, 14), new(-6, -116, 12), new(26, -112, 10), new(WheelX - 6, WheelY - Wheel - 2, 9));
        // Presses on the highest point of the big wheel's radius, WheelY - Wheel = -104.
        c.Ball(Brass.Lit(0.1f), new(WheelX - 6, WheelY - Wheel, 9), new Vector3(5, 4, 5));
        c.Ball(Brass, new(RibbonX + 21, -103, 14), 4.4f);
    });

    public static Sculpture LampLit { get; } = new(c => Lamp(c, isLit: true));

    /// <summary>
    /// Slightly larger and further forward than the button in Winch, so it covers that one when
    /// shown.
    /// </summary>
    public static Sculpture StartLit { get; } = new(c => c.Ball(new(new(122, 232, 130), Grain.None) { Glow = 0.75f }, new(StartX, StartY, 16.6f), new Vector3(6.3f, 6.3f, 3.4f)));

    /// <summary>
    /// Both states share one place. The unlit lamp is part of Winch, and the lit one is a tenth
    /// larger to hide it.
    /// </summary>
    private static void Lamp(Clay c, bool isLit) => c.Ball(isLit ? new(new(255, 206, 110), Grain.None) { Glow = 0.9f } : Glaze(new(150, 112, 84)), new(RibbonX, -126, 0), new Vector3(6.4f, 7.4f, 6.4f) * (isLit ? 1.1f : 1));

    // ---- the goods lift

    public const float LiftWide = 128, LiftHigh = 214;

    public static Sculpture Lift { get; } = new(c =>
    {
        c.Block(Wood.Lit(-0.12f), new(0, -LiftHigh / 2 - 8, -4), new(LiftWide + 32, LiftHigh + 16, 14), 2);
        // Opens the frame, leaving a border of 16 at the sides and the top. The cabin's walls come
        // after the cut.
        c.Block(Wood, new(0, -LiftHigh / 2, 0), new(LiftWide, LiftHigh, 60), 2, cut: true);
        c.Block(Wood.Lit(-0.3f), new(0, -LiftHigh / 2, -66), new(LiftWide + 20, LiftHigh + 10, 6), 1);
        for (var i = 0; i < 5; i++)
            c.Block(Wood.Lit(-0.16f + i % 2 * 0.05f), new(i * 25 - 50, -LiftHigh / 2, -60), new(24.4f, LiftHigh, 4), 1);
        c.Block(Wood.Lit(-0.05f), new(0, -2, -34), new(LiftWide, 4, 60), 1);
        foreach (var side in AnimalParts.Sides)
            c.Block(Wood.Lit(-0.22f), new(side * (LiftWide / 2 + 3), -LiftHigh / 2, -36), new(6, LiftHigh + 10, 64), 1);
        c.Block(Brass, new(0, -LiftHigh - 8, 5), new(64, 16, 3), 2);
        // One lamp per floor, at x -21, -7, 7 and 21; the last glows.
        for (var floor = 0; floor < 4; floor++)
            c.Ball(floor == 3 ? new(new(255, 206, 110), Grain.None) { Glow = 0.3f } : Dark, new(floor * 14 - 21, -LiftHigh - 8, 7), new Vector3(3.6f, 3.6f, 1.4f));
        c.Bend(Iron, 2.4f, 2.4f, 0, new(-LiftWide / 2 - 6, -LiftHigh - 16, 0), new(-LiftWide / 2 - 6, -LiftHigh - 60, -10));
    });

    /// <summary>It folds to the left.</summary>
    public static Sculpture Gate(bool isOpen) => new(c =>
    {
        // Ten bars share the width from -61 on: about 13.6 apart when shut, so that the last
        // stands at 61, and about 2.7 when folded.
        var (from, wide, bars) = (-LiftWide / 2 + 3, isOpen ? 24f : LiftWide - 6, 9);
        for (var i = 0; i <= bars; i++)
            c.Rod(Iron.Lit(0.12f), 1.4f, 1.4f, 0, new(from + wide * i / bars, -3, 4), new(from + wide * i / bars, -LiftHigh + 6, 4));
        // One pair of crossing struts per gap and row, hence one step fewer than there are bars.
        for (var i = 0; i < bars; i++)
            for (var row = 0; row < 4; row++)
                foreach (var side in AnimalParts.Sides)
                    c.Rod(Brass.Lit(-0.1f), 0.8f, 0.8f, 0, new(from + wide * i / bars, -30 - row * 48 - side * 13, 5), new(from + wide * (i + 1) / bars, -30 - row * 48 + side * 13, 5));
        c.Ball(Brass, new(from + wide, -96, 7), 3.4f);
        // The cabin's lamp belongs to the open gate alone; the shut one ends here.
        if (!isOpen)
            return;
        c.Rod(Dark, 0.7f, 0.7f, 0, new(14, -LiftHigh + 2, -30), new(14, -LiftHigh + 30, -30));
        c.Ball(new(new(255, 212, 130), Grain.None) { Glow = 1 }, new(14, -LiftHigh + 36, -30), new Vector3(6.6f, 8, 6.6f));
    });
}
