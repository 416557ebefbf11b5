/*
 * Holds the sculptures for the hold as recipes that build their shapes in Clay. Heights count
 * upwards as negative y, and for what stands on the floor 0 is the floor. Frames opened with At
 * move or turn what is built inside them and end with their using. Some pieces are made to be laid
 * over each other and share one origin: Locker with LockerGear and LockerDoor, and Rack with
 * BarBeforeTheRockets and ThirdRocket. Moving one of these means moving its partners.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>What stands and hangs in the hold, in centimetres.</summary>
internal static class HoldFurniture
{
    public static readonly Material Green = new(new(62, 112, 96), Grain.Metal, 1, 0.8f, 0.16f), Iron = new(new(108, 124, 128), Grain.Metal, 1, 0.8f, 0.2f),
        Gold = LibraryThings.Gold;

    /// <summary>Empty, with a name plate without a name.</summary>
    public static Sculpture Cage(bool isOpen) => new(c =>
    {
        c.Block(Iron.Lit(-0.1f), new(0, -2, 0), new(54, 4, 44), 1);
        c.Block(Iron.Lit(-0.1f), new(0, -50, 0), new(54, 4, 44), 1);
        foreach (var x in new[] { -1, 1 })
            foreach (var z in new[] { -1, 1 })
                c.Rod(Iron, 1.5f, 1.5f, 0, new(x * 25.6f, -2, z * 20.6f), new(x * 25.6f, -50, z * 20.6f));
        for (var i = 0; i < 3; i++)
            foreach (var side in new[] { -1, 1 })
                c.Rod(Iron, 0.8f, 0.8f, 0, new(side * 25.6f, -3, i * 10 - 10), new(side * 25.6f, -49, i * 10 - 10));
        c.Block(Iron.Lit(-0.62f), new(0, -26, -20), new(50, 46, 2), 0.6f);
        c.Ball(Cloth(Straw), new(-4, -4.4f, -2), new Vector3(19, 2.6f, 14));
        // Strewn by remainders, so the straw lies the same way each time. For i = 4 it starts at z
        // = 28 % 26 - 13 = -11.
        for (var i = 0; i < 9; i++)
            c.Rod(Cloth(Straw.Lit(0.14f)), 0.5f, 0.4f, 0, new(i * 5 - 24, -5.6f, i * 7 % 26 - 13), new(i * 5 - 15, -6.6f, i * 11 % 26 - 11));
        // The outer frame stands on the hinge at the left front edge, and so the door turns around
        // it. The inner one steps 25 to the right, so that the bars can be measured from the
        // door's middle.
        using (c.At(-25, -26, 21, isOpen ? -76 : 0))
        using (c.At(25, 0, 0))
        {
            for (var i = 0; i < 8; i++)
                c.Rod(Iron.Lit(0.12f), 1.3f, 1.3f, 0, new(i * 6.6f - 23, -22, 0), new(i * 6.6f - 23, 22, 0));
            foreach (var y in new[] { -22f, 22 })
                c.Rod(Iron.Lit(0.12f), 1.8f, 1.8f, 0, new(-24.4f, y, 0), new(24.4f, y, 0));
            c.Block(Gold, new(0, 0, 1.6f), new(15, 7, 1), 0.8f);
            c.Block(Paper, new(0, 0, 2.2f), new(12, 4.6f, 0.6f), 0.2f);
        }
    });

    /// <summary>He snores a little too evenly, and one of his eyes isn't quite shut.</summary>
    public static Sculpture Sleeper { get; } = new(c =>
    {
        // Seven cords from each hook, spread from -24 to 24 in depth. The outer ones end 4.5 lower
        // than the middle one.
        foreach (var side in new[] { -1, 1 })
            for (var i = -3; i <= 3; i++)
                c.Rod(Cloth(new(214, 196, 150)), 0.8f, 0.8f, 0, new(side * 116, -236, 0), new(side * 84, -92 + i * i * 0.5f, i * 8));
        foreach (var side in new[] { -1, 1 })
            c.Ring(Steel, new(side * 116, -238, 0), 5, 1.6f);
        var canvas = Cloth(new(196, 166, 110));
        for (var i = 0; i < 9; i++)
        {
            // From -28 to 28. The further a strip is from the middle, the higher it hangs: at x =
            // 0 the middle strip is at -54 and the outermost at -68, which makes a trough.
            var z = i * 7 - 28f;
            c.Bend(canvas.Lit(i % 2 * 0.07f), 4.4f, 4.4f, i == 0 ? 0 : 1.4f, new(-86, -92, z), new(-46, -64 - MathF.Abs(z) * 0.4f, z), new(0, -54 - MathF.Abs(z) * 0.5f, z), new(46, -64 - MathF.Abs(z) * 0.4f, z), new(86, -92, z));
        }
        c.Ball(Cloth(new(226, 220, 202)), new(-54, -80, 0), new Vector3(20, 8, 22));                          // pillow
        var blanket = Cloth(new(86, 132, 122));
        c.Ball(blanket, new(12, -84, 0), new Vector3(46, 27, 27));
        c.Ball(blanket, new(58, -88, 0), new Vector3(24, 13, 22), join: 9);
        // Skin finds where the blanket's surface is, so the blanket has to be there first. Each
        // patch is then sunk by 0.4, so that it doesn't float.
        foreach (var (x, y, colour) in new (float, float, SKColor)[] { (-8, -96, new(214, 170, 90)), (18, -92, new(196, 84, 70)), (40, -88, new(206, 186, 224)) })
            using (c.At(c.Skin(new(x, -84, 0), new(0, (y + 84) * 0.06f, 1)).X, y + 4, c.Skin(new(x, -84, 0), new(0, -0.24f, 1)).Z - 0.4f, nod: 14, roll: x * 0.3f))
                c.Patch(Cloth(colour), Cloth(Cream), default, 12);
        // Feet that nobody has covered.
        foreach (var z in new[] { -7f, 8 })
        {
            c.Ball(Cloth(new(206, 92, 76)), new(84, -100, z), new Vector3(6, 11, 6));
            c.Ball(Cloth(new(236, 206, 120)), new(84, -109, z), new Vector3(5.6f, 4, 5.6f));
        }
        // Head builds upright around its own origin. This frame lays it on the pillow, and lasts
        // until the recipe ends.
        using var head = c.At(-50, -98, 6, turn: 8, roll: -62);
        Head(c);
    });

    /// <summary>
    /// Builds around the origin with the face towards positive z, so the caller sets place and tilt
    /// first.
    /// </summary>
    private static void Head(Clay c)
    {
        var skin = new Material(new(226, 166, 134), Grain.None, 1, 0, 0.1f);
        c.Ball(skin, default, new Vector3(15, 16, 14.4f));
        c.Ball(skin.Lit(0.04f), new(0, 8, 5), new Vector3(12, 8, 10), join: 3);
        c.Ball(new(new(222, 122, 104), Grain.None, 1, 0, 0.2f), new(0, 2, 15.4f), new Vector3(4.2f, 3.6f, 3.4f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(skin, new(side * 15, 0, 0), new Vector3(3, 4.4f, 3));
            c.Ball(Glaze(new(212, 110, 96)), c.Skin(default, new(side * 0.62f, 0.36f, 0.9f)), new Vector3(3.2f, 2.6f, 1));
            // A point on the face, found from the middle of the head outwards. The eye and its
            // line are both placed from it, and so move together.
            var lid = c.Skin(default, new(side * 0.42f, -0.1f, 1));
            // On the positive side the eye is a little open. There the line arches over it, with
            // its middle at -2 and its ends at -1.4; on the other side it hangs down, from 0 to
            // 1.2.
            if (side > 0)
            {
                c.Ball(Glaze(Cream), lid, new Vector3(2.5f, 1.5f, 1));                                        // only resting his eyes
                c.Ball(Dark, lid + new Vector3(-0.6f, 0.1f, 0.8f), new Vector3(1, 1.1f, 0.5f));
            }
            c.Bend(Dark, 0.6f, 0.5f, 0, lid + new Vector3(-3.4f, side > 0 ? -1.4f : 0, 0.5f), lid + new Vector3(0, side > 0 ? -2 : 1.2f, 1.3f), lid + new Vector3(3.4f, side > 0 ? -1.4f : 0, 0.2f));
            c.Bend(Cloth(new(196, 192, 184)), 2.6f, 1, 0, new(0, 6.6f, 14.6f), new(side * 6, 7, 14), new(side * 11, 4, 11.4f));
        }
        c.Ball(Dark, new(0, 11, 13.6f), new Vector3(3, 2.4f, 1.6f));
        // A nightcap with a bobble.
        var (blue, cream) = (Cloth(new(70, 96, 150)), Cloth(new(226, 214, 186)));
        c.Ball(blue, new(0, -8, -2), new Vector3(16.4f, 12, 15.4f));
        // Gets thinner from 11 to 3 towards its tip at (28, -10), where the bobble hangs.
        c.Bend(blue, 11, 3, 4, new(0, -14, -2), new(10, -22, -2), new(22, -20, 0), new(28, -10, 2));
        using (c.At(0, -4, -1, nod: 94))
            c.Ring(cream, default, 15.8f, 2);
        // The stripes shrink and tilt with the cap's tail. Whoever bends the tail differently has
        // to place them anew.
        foreach (var (x, y, size, roll) in new[] { (4f, -18f, 11.4f, 30f), (13, -22.4f, 8.6f, 62), (21, -20.6f, 6, 110) })
            using (c.At(x, y, -1.4f, roll: roll))
                c.Hoop(cream, 0, size, 1.3f);
        c.Ball(Cloth(new(222, 176, 92)), new(28.6f, -6, 2), 4.8f);
    }

    /// <summary>There is a towel in it, so that the drops don't ping.</summary>
    public static Sculpture QuietBucket { get; } = new(c =>
    {
        c.Ball(new(new(150, 178, 182), Grain.None, 1, 0, 1) { IsMatt = true }, new(4, 0, 4), new Vector3(40, 0.7f, 25));
        // The outline is spun around the upright axis: the radius is 13 at the foot and 17 at the
        // rim.
        c.Turned(Steel, "M0 -1L13 -1L17 -28L0 -28Z", 0.6f);
        // Leaves a wall of about 2 and a bottom 7 thick. It reaches up to -32, past the rim at
        // -28, so that no lid remains. The towel comes later, or it would be cut as well.
        c.Turned(Steel.Lit(-0.5f), "M0 -8L12 -8L16 -32L0 -32Z", 0.3f, cut: true);
        c.Hoop(Steel.Lit(0.1f), -28, 17, 1.1f);
        var towel = Cloth(new(226, 216, 196));
        c.Ball(towel, new(0, -24, 0), new Vector3(14, 6, 14));
        // Turns the hanging end as one piece, so that top, front, stripes and fringe stay
        // together.
        using (c.At(0, 0, 0, 42))                                                                               // one end hangs out, flat and striped
        {
            c.Block(towel, new(0, -29, 13), new(21, 2.4f, 13), 1.1f);
            c.Block(towel, new(0, -19, 18.6f), new(21, 21, 2.4f), 1.1f, join: 1.4f);
            foreach (var y in new[] { -24f, -19, -14 })
                c.Block(Cloth(new(66, 140, 156)), new(0, y, 19), new(21.4f, 2.4f, 2.4f), 0.6f);
            // The fringe starts at -9, just inside the towel's lower edge at -8.5.
            for (var i = 0; i < 8; i++)
                c.Rod(towel, 0.7f, 0.6f, 0, new(i * 2.7f - 9.4f, -9, 18.6f), new(i * 2.7f - 9.4f, -5.6f, 18.8f));
        }
        c.Bend(Steel, 0.9f, 0.9f, 0, new(-17, -27, 0), new(-20, -16, 9), new(-10, -12, 17), new(0, -13, 17));
    });

    /// <summary>It hangs from a hook, and is the softest thing that ever fell on anybody.</summary>
    public static Sculpture NetOfPillows { get; } = new(c =>
    {
        foreach (var (i, (x, y, z, roll)) in new[] { (4f, 12f, -10f, -30f), (-4, -16, -10, 24), (-11, 13, 10, 14), (12, 5, 14, -22), (-12, -9, 12, 8), (10, -19, 8, -12) }.Index())
            using (c.At(x, y, z, roll: roll))
            {
                // Four cloths for six pillows: the remainder gives the fifth the first cloth
                // again.
                var cloth = Cloth(new SKColor[] { new(206, 186, 224), new(236, 206, 120), new(150, 196, 190), new(232, 232, 222) }[i % 4]);
                c.Cut(cloth, "M-18 -12C-8 -9 8 -9 18 -12C15 -5 15 5 18 12C8 9 -8 9 -18 12C-15 5 -15 -5 -18 -12Z", 9, 3.4f);
                c.Ball(cloth.Lit(-0.35f), new(0, 0, 5), new Vector3(2.2f, 2.2f, 1.2f));
            }
        var rope = Cloth(new(214, 192, 140));
        for (var i = 0; i < 8; i++)
        {
            // Eight ropes, an eighth of a turn apart. They meet at 34 below and at -72 above.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8 + 0.2f);
            c.Bend(rope, 1.1f, 1.1f, 0, new(0, 34, 0), new(sin * 27, 22, cos * 24), new(sin * 37, -2, cos * 31), new(sin * 27, -30, cos * 23), new(0, -72, 0));
        }
        // Each hoop is about as wide as the ropes reach sideways at its height, 27, 37 and 28, so
        // that it touches them.
        foreach (var (y, size) in new[] { (22f, 27f), (-2, 37), (-28, 28) })
            c.Hoop(rope, y, size, 1);
        c.Rod(rope, 2, 2, 0, new(0, -70, 0), new(0, -150, 0));
        c.Ring(Steel, new(0, -74, 0), 4, 1.3f);
    });

    /// <summary>The plan on the wall. Its crates are held by magnets.</summary>
    public static Sculpture Plan { get; } = new(c =>
    {
        // The board is built lying down. This stands it up against the wall, and the crates below
        // are placed in the same tilted frame.
        using var upright = c.At(0, 0, 4, nod: 90, scale: 1.08f);
        CargoPlan.Board(c);
        // Three of the four crates, each on its starting cell. The one with the slippers isn't on
        // the plan.
        foreach (var cargo in new[] { Cargo.Feathers, Cargo.Wool, Cargo.Pillows })
        {
            var at = CargoPlan.Start(cargo);
            using (c.At(at.X, -0.4f, at.Z))
                c.Put(HoldThings.Crate(cargo));
        }
    });

    /// <summary>Behind it: three rockets under a bar.</summary>
    public static Sculpture Rack { get; } = new(c =>
    {
        // Six planks, 17.4 apart, together a little over 104 wide, so that they end at the side
        // walls.
        for (var i = 0; i < 6; i++)
            c.Block(new(new SKColor(150, 40, 44).Lit(i % 2 * 0.08f), Grain.Wood), new(i * 17.4f - 43.5f, 0, -3), new(17, 88, 2), 0.6f);
        // The holders for the third rocket, which is a sculpture of its own. They stay when it is
        // taken.
        foreach (var y in new[] { -12f, 14 })
            c.Block(Gold, new(26, y, 1), new(17, 3.4f, 5), 1);
        // Two rockets, 26 apart. ThirdRocket continues the row at x = 26 with the same height,
        // depth and scale.
        foreach (var x in new[] { -26, 0 })
            using (c.At(x, 34, 4, scale: 1.6f))
                c.Put(HoldThings.Rocket);
        foreach (var side in new[] { -1, 1 })
            c.Block(Green, new(side * 53, 0, 2), new(4, 90, 12), 1);
        foreach (var side in new[] { -1, 1 })
            c.Block(Green, new(0, side * 44, 2), new(108, 4, 12), 1);
        // The frame's origin is the hinge. The door's middle is 52 away from it, so the whole door
        // swings around its left edge.
        using var door = c.At(-54, 0, 8, turn: -118);
        c.Block(Iron, new(52, 0, 0), new(106, 89, 5), 2);
    });

    /// <summary>
    /// In the rack's own measures. Its back is at 11.5, in front of the frame, which ends at 8.
    /// </summary>
    public static Sculpture BarBeforeTheRockets { get; } = new(c =>
    {
        c.Block(Iron.Lit(0.1f), new(0, 6, 13), new(112, 9, 3), 1);
        using (c.At(46, 6, 14, nod: 90))
            c.Turned(Gold, "M0 -2L7 -2L7 2L0 2Z", 0.5f);
    });

    /// <summary>The one that is taken.</summary>
    public static Sculpture ThirdRocket { get; } = new(c =>
    {
        // Has to match the height, depth and scale of the two rockets in Rack, or it would stand
        // out of line.
        using (c.At(26, 34, 4, scale: 1.6f))
            c.Put(HoldThings.Rocket);
    });

    /// <summary>Tall, grey, with four little caps over its lock.</summary>
    public static Sculpture Locker { get; } = new(c =>
    {
        c.Block(Iron, new(0, -96, 0), new(76, 188, 44), 2.4f);
        // Reaches to z = 26, past the front at 22, so that the locker is open there, and leaves a
        // back 8 thick. What is inside is added afterwards, so the cut spares it.
        c.Block(Iron.Lit(-0.5f), new(0, -96, 6), new(66, 176, 40), 1, cut: true);
        foreach (var x in new[] { -20f, 0, 20 })
            c.Rod(Gold, 1.4f, 1.4f, 0, new(x, -166, -12), new(x, -166, 2), new(x, -171, 4));
        c.Block(Paper, new(19, -150, -13), new(16, 11, 1), 0.4f);
        using (c.At(12, -8, 8, 30, scale: 0.9f))
            c.Put(Finds.RubberDuck);
        using (c.At(25, -8, 12, -10))
            c.Put(LibraryFurniture.Slippers(new(214, 170, 90), 0.6f));
        foreach (var side in new[] { -1, 1 })
            c.Block(Dark, new(side * 30, -1.4f, 12), new(9, 3, 9), 1);
    });

    /// <summary>
    /// Helmet and air bottles apart from the locker, placed from its origin, so they can be shown
    /// or taken on their own.
    /// </summary>
    public static Sculpture LockerGear { get; } = new(c =>
    {
        using (c.At(0, -128, 0, scale: 1.15f))
            c.Put(DivingThings.Helmet);
        using (c.At(0, -20, 0, scale: 1.4f))
            c.Put(DivingThings.Air);
    });

    public static Sculpture LockerDoor { get; } = new(c =>
    {
        // From 21.5 to 24.5 in depth, so it closes over the locker's front at 22.
        c.Block(Iron.Lit(0.06f), new(0, -96, 23), new(70, 180, 3), 2);
        for (var i = 0; i < 4; i++)
            c.Block(Iron.Lit(-0.4f), new(0, -172 + i * 5, 24.6f), new(34, 1.8f, 1), 0.6f);
        c.Block(Gold, new(0, -104, 25), new(54, 34, 2), 2);
        // Four labels with a cap above each, at x = -18, -6, 6 and 18, so that they stay on the
        // gold plate, which ends at 27.
        for (var i = 0; i < 4; i++)
        {
            c.Block(Paper, new(i * 12 - 18, -98, 26.4f), new(8, 14, 1), 0.8f);
            using (c.At(i * 12 - 18, -110, 26, nod: 10, scale: 0.52f))
                c.Put(HoldThings.Cap);
        }
        c.Block(Steel, new(27, -70, 26), new(4, 16, 4), 1.4f);
    });

    /// <summary>Rungs of iron, wrapped in felt.</summary>
    public static Sculpture Ladder { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
            c.Rod(Iron, 2.2f, 2.2f, 0, new(side * 20, 0, 8), new(side * 20, -360, -4));
        for (var i = 0; i < 14; i++)
        {
            // The ladder leans back by 12 over 360, which is about 0.8 for each step of 25. The
            // last rung, at -339, gets -3 and still meets the rails. Another spacing needs another
            // factor.
            var z = 7.4f - i * 0.8f;
            c.Rod(Iron.Lit(0.1f), 1.6f, 1.6f, 0, new(-20, -14 - i * 25, z), new(20, -14 - i * 25, z));
            c.Rod(Cloth(new(196, 84, 70)), 3, 3, 0, new(-9, -14 - i * 25, z), new(9, -14 - i * 25, z));
        }
    });

    /// <summary>One of two slippers.</summary>
    public static Sculpture Slipper(bool isFull) => new(c =>
    {
        // Each of the two has its own place and turn, so both can be put at the same spot and lie
        // there as a loose pair.
        using var there = isFull ? c.At(10, 0, 5, 100) : c.At(-8, 0, 0, 76);
        LibraryFurniture.Slipper(c, new(88, 130, 140), 1.2f);
    });

    /// <summary>Sacks and bales: whatever falls here falls softly.</summary>
    public static Sculpture Bales { get; } = new(c =>
    {
        // The third bale is 32 higher, just the height of one bale, and lies across the gap
        // between the other two.
        foreach (var (x, y, z, turn, colour) in new (float, float, float, float, SKColor)[] { (0, 0, 0, 6, new(206, 178, 128)), (58, 0, 4, -8, new(190, 196, 196)), (26, -32, -2, 14, new(214, 150, 120)) })
            using (c.At(x, y, z, turn))
            {
                c.Block(Cloth(colour), new(0, -16, 0), new(56, 32, 42), 8);
                // The bands are 0.8 larger than the bale, so that they stand out by 0.4 on each
                // side and aren't swallowed by it.
                foreach (var side in new[] { -15f, 15 })
                    c.Block(Cloth(colour.Lit(-0.4f)), new(side, -16, 0), new(2.4f, 32.8f, 42.8f), 1);
                c.Ball(Cloth(Cream), new(-26, -12, 14), new Vector3(5, 4, 6));
            }
    });
}
