using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>What stands on the spur, and the man who stands there with it.</summary>
internal static class CliffClay
{
    public static readonly Material Rock = new(new(176, 164, 178), Grain.Stone, 1, 0.7f), Iron = new(new(84, 76, 108), Grain.Metal, 1, 0.5f, 0.3f),
        Plank = new(new(150, 178, 184), Grain.Wood, 1, 0.6f), Rust = new(new(190, 92, 74), Grain.Wood, 1, 0.5f), Stonework = new(new(206, 196, 196), Grain.Stone, 1, 0.6f),
        Willow = new(new(214, 160, 92), Grain.Wood, 0.6f, 0.3f, 0.3f);

    public static readonly Mood Morning = new(new(158, 146, 178), new(140, 122, 150), new(255, 212, 160), new(72, 44, 104), 0.84f);

    /// <summary>How high a gatepost is.</summary>
    public const float Post = 132;

    /// <summary>Grandfather has cut four notches into it, one for each beat. A wooden disc guards the hand; it points up.</summary>
    public static Sculpture Raised { get; } = new(c =>
    {
        c.Rod(Willow, 1.7f, 1.3f, 0, new(0, 4, 0), new(0, -40, 0), new(0, -88, 0));
        c.Ball(Willow, new(0, 6, 0), 4);
        c.Turned(Willow.Lit(0.06f), "M0 -9.4L5.6 -9.4L5.6 -12L0 -12Z", 0.8f);
        c.Rod(Hide, 2.1f, 2.1f, 0, new(0, 3, 0), new(0, -9, 0));
        for (var i = 0; i < 4; i++)
            c.Rod(Glaze(new(236, 78, 84)), 2.1f, 2.1f, 0, new(0, -34 - i * 9, 0), new(0, -37 - i * 9, 0));
        c.Turned(Brass, "M0 -84L1.9 -84L1.5 -92L0 -93Z", 0.4f);
    });

    /// <summary>The same with its point on the ground.</summary>
    public static Sculpture Stick { get; } = new(c =>
    {
        using (c.At(0, -93, 0, roll: 180))
            c.Put(Raised);
    });

    /// <summary>Somebody with a stick in his right hand.</summary>
    /// <param name="roll">Where the stick points to; 0 is up.</param>
    public static Sculpture Fencing(Puppet who, Pose pose, float roll, float nod = 0) => who.In(pose with { RightGrip = 0.9f }, (c, p) =>
    {
        var hand = p.Fist(1);
        using (c.At(hand.X, hand.Y, hand.Z, 0, nod, roll))
            c.Put(Raised);
    });

    /// <summary>One arm behind his back, one stick to the sky: all that he lacks is a lamp.</summary>
    public static Sculpture InTheGate { get; } = Fencing(Puppets.Maltrave, Pose.Standing with
    {
        LeftFoot = (new(-13, -8, 1), 0), RightFoot = (new(13, -8, -1), 0), LeftHand = new(-10, -86, -16), RightHand = new(31, -126, 20), Nod = 4, Face = Feeling.Stern,
    }, 6, 4);

    /// <summary>Just high enough for tired knees.</summary>
    public static Sculpture SeatOfRock { get; } = new(c =>
    {
        using (c.At(0, -18, -10, 12, 4, 3))
            c.Block(Rock.Lit(-0.05f), default, new(78, 52, 58), 9);
        using (c.At(34, -8, 8, -24, 0, -8))
            c.Block(Rock, default, new(46, 34, 46), 8, 4);
    });

    private static readonly Pose Tired = Pose.Sitting with { Hips = new(0, -52, -4), Lean = 10, IsLeaning = false, LeftFoot = (new(-10, -8, 38), 0), RightFoot = (new(12, -8, 34), 0) };

    /// <summary>One fist is shut round something small.</summary>
    public static Sculpture SitsWithFist { get; } = Puppets.Maltrave.In(Tired with
    {
        LeftHand = new(-14, -61.4f, 31), RightHand = new(15, -61.4f, 30), IsLeaning = true, LeftGrip = 0.3f, RightGrip = 1, Look = -8, Nod = 10, Tilt = 6, Face = Feeling.Worried,
    }, (c, _) => Knees(c));

    /// <summary>His coat lies over them, and hangs down in front.</summary>
    private static void Knees(Clay c)
    {
        var coat = Puppets.Maltrave.Sleeves;
        foreach (var side in AnimalParts.Sides)
            c.Rod(coat, 13, 12, 7, new(side * 10, -50, -2), new(side * 11, -50.5f, 38));
        c.Garment(coat, 1.8f, 5, (new(0, -52, 36), 23, 9), (new(0, -40, 43), 25, 9.6f), (new(0, -18, 45), 28, 11));
        c.Garment(Puppets.Maltrave.Legs, 1.8f, 0, (new(0, -26, 44.6f), 27.4f, 10.8f), (new(0, -20, 45), 28.4f, 11.4f));
    }

    /// <summary>Somebody has given him something.</summary>
    private static Expression Softened { get; } = Expression.Of(Feeling.Worried) with { Brows = 2.2f, Frown = -4.8f, Lids = 0.06f, Smile = 2, Gape = 0 };

    public static Sculpture SitsWithCake { get; } = Puppets.Maltrave.In(Tired with { LeftHand = new(-13, -78, 35), RightHand = new(13, -78, 35), Grip = 0.2f, Nod = 12, Face = Softened }, (c, _) =>
    {
        Knees(c);
        using (c.At(0, -81, 46, scale: 1.1f))
            c.Put(CableCabin.Cake);
    });

    /// <summary>He has sat down, at last.</summary>
    public static Sculpture Sits { get; } = new(c =>
    {
        c.Put(SeatOfRock);
        c.Put(SitsWithFist);
    });

    /// <summary>For seven years he has looked at his hands.</summary>
    public static Sculpture Asks(Expression face) => new(c =>
    {
        c.Put(SeatOfRock);
        c.Put(Puppets.Maltrave.In(Tired with { LeftHand = new(-17, -69, 30), RightHand = new(20, -84, 40), LeftGrip = 0.3f, RightGrip = 0, Look = -34, Nod = -10, Tilt = 4, Face = face }, (clay, _) => Knees(clay)));
    });

    /// <summary>He has never held anything so carefully.</summary>
    public static Sculpture WithCake { get; } = Puppets.Maltrave.In(Pose.Standing with
    {
        LeftHand = new(-13, -94, 33), RightHand = new(13, -94, 33), Grip = 0.2f, Nod = 12, Face = Softened,
    }, (c, _) =>
    {
        using (c.At(0, -97, 44, scale: 1.1f))
            c.Put(CableCabin.Cake);
    });

    /// <summary>Stone below, a cap on it, and a hinge for a gate that nobody shuts.</summary>
    public static Sculpture GatePost { get; } = new(c =>
    {
        for (var i = 0; i < 5; i++)
            c.Block(Stonework.Lit(i * 3 % 5 * 0.03f - 0.07f), new(i % 2 * 1.4f, -13 - i * 24, 0), new(42 - i % 2 * 2, 23.4f, 40), 3);
        c.Block(Stonework.Lit(0.08f), new(0, -Post + 5, 0), new(54, 10, 50), 3);
    });

    /// <summary>Two wings, both open, as on a pasture. A board on its beam shows the way down to the boats. The passage is 150 wide.</summary>
    public static Sculpture Gate(bool isLampLit) => new(c =>
    {
        Material red = Glaze(new(214, 78, 70)), white = Cream.Painted();
        foreach (var side in AnimalParts.Sides)
        {
            for (var i = 0; i < 8; i++)
                c.Block(i % 2 == 0 ? red : white, new(side * 74, -16.5f - i * 33, -2), new(9, 33, 9), 0.8f);
            using var wing = c.At(side * 74, 0, 0, side * 58);
            foreach (var (i, y) in new[] { -20f, -50, -80, -110 }.Index())
                c.Block(Plank.Lit(i % 2 * 0.05f), new(side * 38, y, 0), new(70, 12, 4), 1);
            foreach (var x in new[] { 8f, 70 })
                c.Block(Plank.Lit(-0.06f), new(side * x, -65, 3), new(9, 118, 4), 1);
            using (c.At(side * 39, -65, 3, roll: side * 56))
                c.Block(Plank.Lit(-0.1f), default, new(9, 104, 3), 1);
        }
        for (var i = 0; i < 7; i++)
            c.Block(i % 2 == 0 ? red : white, new(i * 24 - 72, -270, -2), new(24, 12, 10), 0.8f);
        using (c.At(0, -266, 5))
        {
            c.Cut(Glaze(new(250, 200, 84)), "M-44 -16L34 -16L52 0L34 16L-44 16Z", 3, 1);
            c.Sign(Glaze(new(52, 62, 110)), "sailboat", new(-4, 0, 1.6f), 26, 0.6f);
        }
        using var lamp = c.At(0, -290, -2);
        c.Rod(Iron, 3, 3, 0, new(0, 16, 0), new(0, 0, 0));
        c.Turned(Iron, "M0 0L9 0L7 -4L0 -4Z", 0.6f);
        c.Turned(isLampLit ? new Material(new(110, 255, 170), Grain.None) { Glow = 0.95f } : Glass(new(74, 100, 100)), "M0 -4L7 -4C11 -10 10 -18 6 -22L0 -22Z", 0.6f);
        c.Turned(Iron, "M0 -22L11 -22L4 -30L0 -34Z", 0.8f);
    });

    /// <summary>As large as one man and one kettle. A semaphore grows out of its roof, and says "no".</summary>
    public static Sculpture Hut { get; } = new(c =>
    {
        for (var i = 0; i < 7; i++)
            c.Block(Plank.Lit(i * 3 % 7 * 0.02f - 0.05f), new(i * 14 - 42, -80, 0), new(13.4f, 160, 70), 1.4f, i == 0 ? 0 : 0.01f);
        c.Block(Dark, new(0, -104, 34), new(58, 52, 30), 2, cut: true);
        c.Block(Cream.Painted(), new(0, -76, 38), new(72, 5, 16), 1.4f);
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(Cream.Painted(), new(side * 31, -104, 36), new(5, 58, 4), 1);
            using (c.At(side * 34, -104, 37, side * -24))
                for (var i = 0; i < 4; i++)
                    c.Block(Rust.Lit(i * 0.03f), new(side * 13, -21 + i * 14, 0), new(26, 13.4f, 3), 1);
            using (c.At(0, -178, 0, roll: side * 27))
                c.Block(Rust.Lit(-0.06f), new(side * 30, 0, 4), new(68, 6, 96), 2);
        }
        c.Block(Cream.Painted(), new(0, -133, 36), new(66, 5, 4), 1);
        c.Rod(Iron, 3, 2.6f, 0, new(26, -176, -10), new(26, -268, -10));
        using (c.At(26, -256, -6, roll: -34))
        {
            c.Block(Glaze(new(226, 70, 66)), new(-26, 0, 0), new(54, 14, 3), 1.4f);
            c.Block(White, new(-40, 0, 1), new(8, 13, 2.6f), 0.6f);
        }
        using var shelf = c.At(0, -78.5f, 38, scale: 0.56f);
        c.Block(Paper, new(14, -42, -26), new(22, 17, 0.6f), 0.2f);
        foreach (var (_, thing, x, z, turn, scale) in HutView.OnTheShelf)
            using (c.At(x, 0, z, turn, scale: scale))
                c.Put(thing);
    });

    public static Material Painted(this SKColor colour) => new(colour, Grain.Wood, 1, 0.4f);

    /// <summary>On three legs and a few stones, because of the view.</summary>
    public static Sculpture Bench { get; } = new(c =>
    {
        for (var i = 0; i < 4; i++)
            c.Block(Willow.Lit(i * 3 % 4 * 0.03f - 0.06f), new(i % 2, -54, -19 + i * 12.6f), new(132 - i % 2 * 3, 6, 12), 1.4f);
        foreach (var (x, z) in new[] { (-52f, -16f), (-52, 16), (52, -16) })
            c.Rod(Willow.Lit(-0.16f), 4, 3.4f, 0, new(x * 0.9f, -52, z), new(x, 0, z));
        foreach (var (i, (x, y, wide, high)) in new[] { (50f, -9f, 20f, 9.4f), (47, -23, 17, 6.6f), (51, -34.6f, 16, 6), (48, -45.4f, 13, 5.6f) }.Index())
            c.Ball(Rock.Lit(i % 2 * 0.12f - 0.1f), new(x, y, 16), new Vector3(wide, high, wide * 0.8f));
    });

    /// <summary>Round, as a drum, and taller than she is: it was built round a clock that has no hands.</summary>
    public static Sculpture Locker(bool isOpen) => new(c =>
    {
        c.Block(Stonework.Lit(-0.05f), new(0, -7, 0), new(124, 14, 64), 3);
        foreach (var side in AnimalParts.Sides)
            c.Block(Brass.Lit(-0.16f), new(side * 38, -22, 0), new(16, 22, 44), 3);
        using var drum = c.At(0, -82, 0, 0, 90);
        c.Turned(Brass.Lit(-0.08f), "M52 26L60 26L62 20L62 -20L60 -26L52 -26Z", 2);
        c.Turned(Red.Painted() with { Grain = Grain.None, Gloss = 0.5f }, "M61 16L63.4 16L63.4 -16L61 -16Z", 1);
        c.Turned(Cloth(new(176, 50, 58)), "M0 24L53 24L53 16L0 16Z", 1);
        if (isOpen)
        {
            c.Block(Oak, new(0, 4, 32), new(76, 24, 3), 1);
            using (c.At(-58, -26, 0, 0, 0, -112))
            using (c.At(57, 0, 0))
                Lid(c);
        }
        else
            using (c.At(0, -27, 0))
                Lid(c);

        static void Lid(Clay c)
        {
            using (c.At(0, -3, 0, 0, -90, scale: 1.46f))
                NoonBoard.Face(c);
        }
    });

    /// <summary>Where the mountain ends.</summary>
    public static Sculpture Railing { get; } = new(c =>
    {
        for (var i = 0; i < 4; i++)
        {
            c.Rod(Iron, 3.2f, 3.2f, 0, new(i * 44 - 66, 0, 0), new(i * 44 - 66, -92, 0));
            c.Ball(Glaze(new(226, 70, 66)), new(i * 44 - 66, -96, 0), 5);
        }
        foreach (var y in new[] { -88f, -48 })
            c.Rod(Iron, 2.2f, 2.2f, 0, new(-72, y, 0), new(72, y + 1, 0));
        c.Block(Brass, new(20, -66, 2), new(30, 18, 2), 1);
        c.Rod(Brass, 1.4f, 1.4f, 0, new(14, -92, 4), new(14, -104, 6), new(22, -106, 8), new(26, -98, 8));
    });

    /// <summary>A steel door in the rock, and the light of a room where forty-eight lamps burn.</summary>
    public static Sculpture Door { get; } = new(c =>
    {
        c.Block(Iron, new(0, -104, 0), new(122, 212, 26), 8);
        c.Block(Iron.Lit(-0.3f), new(0, -98, 10), new(92, 190, 30), 3, cut: true);
        c.Block(new Material(new(214, 128, 74), Grain.Wood, 1, 0.4f) { Glow = 0.24f }, new(0, -98, -4), new(96, 194, 4), 1);
        for (var i = 0; i < 48; i++)
            c.Ball(new Material(new(255, 222, 130), Grain.None) { Glow = 0.9f }, new(i % 6 * 13 - 32, -168 + i / 6 * 14, -1), 3);
        using var leaf = c.At(-48, 0, 16, -74);
        c.Block(Iron.Lit(0.1f), new(45, -98, 0), new(90, 190, 9), 3);
        c.Ring(Brass, new(45, -104, 7), 15, 3);
        c.Rod(Brass, 2, 2, 0, new(31, -104, 7), new(59, -104, 7));
        c.Rod(Brass, 2, 2, 0, new(45, -118, 7), new(45, -90, 7));
    });
}
