using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Pell1.Common.MachineParts;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>The Driver's boat, long and turquoise. Its bow looks to the right.</summary>
internal static class RiverBoat
{
    public const int Knots = 3;

    /// <summary>Under canvas, tied three times.</summary>
    public static Sculpture Covered { get; } = new Sculpture(c =>
    {
        for (var i = 0; i < Knots; i++)
        {
            var knot = i;
            c.Put(new Sculpture(rope => Tied(rope, knot)));
        }
        c.Put(new Sculpture(Canvas));
        Body(c);
    }).Seen(0, 12);

    /// <summary>Without canvas and knots.</summary>
    public static void Body(Clay c)
    {
        Hull(c, Oak, Turquoise, new(58, 21, 18));
        foreach (var x in new[] { -26f, 2, 28 })
            c.Block(Walnut, new(x, -13, 0), new(6, 2, 30), 0.8f);
    }

    /// <summary>Once its knots are cut.</summary>
    public static Sculpture UnderCanvas { get; } = Covered.Without(0, 1, 2);

    public static Sculpture Bare { get; } = UnderCanvas.Without(Knots);

    /// <summary>It hangs at a stern, or on its trestle. The shaft of its propeller points at the viewer, where it is
    /// put.</summary>
    public static Sculpture Motor { get; } = new Sculpture(c =>
    {
        var grey = new Material(new(104, 116, 140), Grain.Metal, 1, 0.4f, 0.3f);
        c.Cut(grey.Lit(-0.1f), "M-8 -30L8 -30L5.4 -2L-5.4 -2Z", 7, 1.2f);
        c.Block(grey, new(0, -1.6f, 1), new(13, 9, 15), 2);
        c.Cut(grey.Lit(0.12f), "M-2.4 2L2.4 2L1.2 11.4L-1.2 11.4Z", 9, 0.5f);                      // the fin that steers
        c.Block(grey.Lit(0.1f), new(0, -10, 1), new(17, 1.6f, 15), 0.7f);
        c.Rod(Steel, 1, 1, 0, new(0, -1.6f, 6), new(0, -1.6f, 13));
        using (c.At(0, -1.6f, 9.6f))
            c.Cut(Brass, "M-3.8 0L-1.9 -3.3L1.9 -3.3L3.8 0L1.9 3.3L-1.9 3.3Z", 2, 0.3f);
        c.Block(Steel, new(0, -27, -5), new(13, 9, 9), 1.2f);                       // what it holds on with
        foreach (var side in Sides)
        {
            c.Rod(Steel, 0.8f, 0.8f, 0, new(side * 4.4f, -24, -2), new(side * 4.4f, -24, 5));
            c.Rod(Brass, 0.7f, 0.7f, 0, new(side * 4.4f - 2.4f, -24, 5), new(side * 4.4f + 2.4f, -24, 5));
        }
        c.Block(grey, new(0, -38, 0), new(29, 20, 20), 3.4f);
        c.Block(grey.Lit(0.14f), new(0, -48.4f, 0), new(24, 3, 16), 1.4f);
        for (var i = 0; i < 6; i++)
            c.Block(grey.Lit(-0.2f), new(0, -45 + i * 2.8f, 0), new(30, 1.1f, 21), 0.5f);
        using (c.At(0, -39, 10, 0, 90))
        {
            c.Turned(Brass, "M0 -3L5 -3L6.6 -1.6L6.6 2L0 2Z", 0.5f);
            c.Turned(Brass.Lit(-0.2f), "M0 -3.4L2.4 -3.4L2.4 0L0 0Z", 0.3f);
        }
        c.Rod(Rubber, 1.4f, 1.9f, 0, new(-13, -36, 2), new(-25, -39, 8));
        c.Ball(Glaze(206, 62, 50), new(11, -30, 9), new Vector3(1.6f, 1.6f, 1.4f));
    }).Seen(0, 6);

    /// <summary>With her motor, and Velmira at the tiller.</summary>
    public static Sculpture UnderWay { get; } = new(c =>
    {
        Body(c);
        c.Block(Oak, new(-53, -17, 0), new(4.4f, 13, 14), 1);                                    // the motor is clamped to it
        using (c.At(-60, 4, 0, -90, scale: 0.8f))
            c.Put(Motor);
        c.Rod(Rubber, 1.1f, 1.1f, 0, new(-53, -27, 3), new(-43, -28, 11));
        c.Rod(Copper, 1.5f, 1.5f, 0, new(-45, -27.8f, 10), new(-38, -28.4f, 12));             // it ends well behind her, in her hand
        Seat(c, Puppets.Velmira.In(Pose.Driving with { LeftHand = new(-25, -74, -40), RightHand = new(11, -67, 24),
            LeftGrip = 1,
            LeftFoot = (new(-9, -16, 30), 0), RightFoot = (new(9, -16, 34), 0), Wind = 12, Look = -20 }), -22, -20, 0, 0.46f);
        c.Rod(Copper, 0.8f, 0.8f, 0, new(50, -10, 0), new(56, -36, 0));
        c.Ball(Gold, new(56, -40, 0), new Vector3(3.6f, 4.4f, 3.6f));
        c.Ball(Copper, new(56, -44.6f, 0), new Vector3(4, 1.8f, 4));
        using (c.At(16, -19, 4, 0, 90))
            for (var i = 0; i < 3; i++)
                c.Ring(Linen, new(0, 0, i * 1.8f), 6 - i * 0.6f, 1.2f);
        Foam(c, 59, 17);
    });

    /// <summary>Places it by its keel, so that all its states keep together.</summary>
    public static void Put(Painter p, Sculpture boat, float x, float y, float centimetre, float turn = 0) =>
        p.Put(new Prop(boat) { Turn = turn }, x + boat.Bounds.MidX * centimetre, y + boat.Bounds.Bottom * centimetre,
            boat.High(centimetre), Footing.Free);

    /// <summary>What she rests on: two rails with dry rollers. Its winch stands at the left end.</summary>
    public static Sculpture Slip { get; } = new Sculpture(c =>
    {
        foreach (var z in new[] { -11f, 11 })
            c.Block(Oak.Of(new(140, 92, 76)), new(22, 7, z), new(184, 5, 4.4f), 0.8f);
        for (var i = 0; i < 7; i++)
            c.Block(Oak.Of(new(104, 66, 66)), new(-58 + i * 26, 11, 0), new(6, 4, 32), 0.8f);
        c.Block(new(new(176, 112, 108), Grain.Stone, 1.2f), new(115, 7, 0), new(9, 13, 34), 1.6f);          // it ends at a stone
        for (var i = 0; i < 8; i++)
        {
            c.Rod(Steel.Of(new(150, 128, 132)), 3, 3, 0, new(-48 + i * 21, 2.6f, -10), new(-48 + i * 21, 2.6f, 12.6f));
            using (c.At(-48 + i * 21, 2.6f, 13.4f, nod: 90))          // a rim, so that the boat stays on it
                c.Turned(Rubber, "M0 -1.2L4.8 -1.2L4.8 1.2L0 1.2Z", 0.4f);
            c.Block(Steel, new(-48 + i * 21, 2.6f, 15), new(2.2f, 2.2f, 1.4f), 0.3f);
        }
    }).Seen(0, 12);

    /// <summary>Its square is where it is put.</summary>
    public static Sculpture Winch { get; } = new Sculpture(c =>
    {
        var iron = Material.Iron.Of(new(126, 94, 108));
        c.Cut(iron, "M-9 22L-7 -6C-6 -11 6 -11 7 -6L9 22Z", 4, 1);
        using (c.At(0, 0, -13))
            c.Cut(iron.Lit(-0.1f), "M-9 22L-7 -6C-6 -11 6 -11 7 -6L9 22Z", 4, 1);
        for (var i = 0; i < 5; i++)
            using (c.At(0, 0, -10 + i * 1.8f))
                c.Ring(Straw.Of(new(206, 156, 92)), default, 6.4f, 1.1f);
        using (c.At(0, 0, 2.4f, 0, 90))
            c.Turned(Steel, "M0 -2L5.4 -2L6.6 -1L6.6 1L0 1Z", 0.3f);
        c.Block(Rubber, new(0, 0, 4.2f), new(4, 4, 1.4f), 0.2f);
        c.Block(Oak.Of(new(104, 66, 66)), new(0, 23, -6), new(28, 4, 26), 0.8f);
    }).Seen(0, 12);

    public static void Canvas(Clay c)
    {
        var canvas = Linen.Of(new(92, 166, 164));
        c.Ball(canvas, new(0, -12, 0), new Vector3(58.6f, 12, 20.4f));
        c.Ball(canvas, new(-61, -7.6f, 7), new Vector3(11, 8.6f, 11), join: 6);             // its end hangs over the last rope
        foreach (var (x, high) in new[] { (-26f, 20.6f), (2, 22.6f), (28, 20.4f) })           // what is below
            c.Bend(canvas, 1.6f, 1.6f, 5, new(x, -10, -17), new(x, -high, -8), new(x, -high, 8), new(x, -10, 17));
        c.Block(canvas, new(0, 41, 0), new(300, 100, 100), 0.4f, cut: true);
    }

    public static void Tied(Clay c, int knot)
    {
        var x = -31.5f + knot * 28.65f;
        var rope = Straw.Of(new(206, 156, 92)) with { Grain = Grain.Cloth };
        var across = MathF.Sqrt(1 - x * x / (58.6f * 58.6f));          // it lies on the canvas
        c.Bend(rope, 1.2f, 1.2f, 0, [new(x - 3, 0, 8), new(x - 2, -6, 18), .. Enumerable.Range(0, 6).Select(i =>
        {
            var (up, front) = MathF.SinCos(0.12f + i * 0.38f);
            return new Vector3(x + i * 0.3f, -12 - (12 * across + 0.9f) * up, (20.4f * across + 0.9f) * front);
        })]);
        using (c.At(x, -13, 21.4f, nod: 90))
            Turns(c, rope);
    }

    /// <summary>A knot as plain as can be: three turns of rope, side by side.</summary>
    public static void Turns(Clay c, Material rope)
    {
        for (var i = -1; i <= 1; i++)
            c.Ring(rope.Lit(0.1f - i * i * 0.06f), new(0, 0, i * 2.4f), 2.4f, 1.4f);
    }

    /// <summary>It carries the motor while that has no boat.</summary>
    public static Sculpture Trestle { get; } = new Sculpture(c =>
    {
        foreach (var side in Sides)
        {
            foreach (var z in new[] { -22f, 4 })
                c.Rod(Oak, 1.9f, 2.1f, 0, new(side * 21, -42, -9), new(side * 26, 0, z));
            c.Rod(Oak.Lit(-0.12f), 1.2f, 1.2f, 0, new(side * 24, -17, -18), new(side * 24, -17, 0));
        }
        c.Block(Oak.Lit(0.08f), new(0, -42, -10), new(58, 7, 6), 1);
        c.Rod(Oak.Lit(-0.2f), 1.3f, 1.3f, 0, new(-23, -20, -17), new(23, -20, -17));
    }).Seen(0, 6);

    /// <summary>Red, with an anchor on a white plate, and slots for the air.</summary>
    public static Sculpture Hood { get; } = new Sculpture(c =>
    {
        c.Block(Glaze(200, 78, 66), new(0, -38, 0), new(38, 32, 27), 9);
        c.Block(Glaze(200, 78, 66), new(0, -26, 0), new(39.6f, 5, 28.4f), 2);
        c.Block(White, new(0, -41, 13), new(25, 11.6f, 2), 0.9f);
        c.Sign(Glaze(44, 92, 140), "anchor", new(0, -41, 14), 9);
        for (var i = 0; i < 3; i++)
            c.Block(Rubber, new(0, -31.6f + i * 2, 13.4f), new(20, 0.9f, 1), 0.3f);
    }).Seen(0, 6);
}
