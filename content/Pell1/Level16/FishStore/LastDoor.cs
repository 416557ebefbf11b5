using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Steel, a porthole full of fur, and a brass hand that wants to be shaken at thirty-seven degrees.</summary>
internal static class LastDoor
{
    /// <summary>Where the hand comes out, and the porthole, above the floor.</summary>
    public static readonly Vector3 Hand = new(0, -104, 8), Porthole = new(0, -172, 6);

    private static readonly Material Steel = new(new(126, 146, 172), Grain.None, 1, 0, 0.45f), Fur = FishStoreFurniture.Fur;

    public static Sculpture Frame { get; } = new(Steelwork);

    /// <summary>What has been out there all the time: midnight, a red plane, and somebody who waits for breakfast.</summary>
    public static Sculpture Doorstep { get; } = new(c =>
    {
        Steelwork(c);
        Material sky = new(new(104, 106, 190), Grain.None) { Glow = 0.24f };
        c.Block(sky, new(0, -112, -28), new(140, 226, 2), 0.1f);
        for (var i = -2; i <= 2; i++)                                       // midnight, and it is still light above the snow
            c.Blush(sky, new(255, 172, 128, 220), new(i * 32, -74, -27), 84);
        c.Ball(new(new(255, 236, 190), Grain.None) { Glow = 0.8f }, new(-48, -88, -27), new Vector3(11, 11, 1.4f));
        c.Block(new(new(150, 170, 222), Grain.None) { Glow = 0.12f }, new(0, -38, -27), new(140, 78, 3), 0.4f);
        using (c.At(49, -78, -13, -28, scale: 0.3f))          // on the snow, clear of her ear
            c.Put(Machines.MailPlaneOnSkis);
        using (c.At(-13, -8, -24, scale: 0.85f))
            c.Put(Animals.PolarBearWaits);
        using (c.At(-13, -12, 0, scale: 1.2f))
            c.Put(DoorstepView.EmptyBowl);
    });

    private static void Steelwork(Clay c)
    {
        c.Block(Steel.Lit(-0.24f), new(0, -122, -14), new(172, 244, 40), 6);
        c.Block(Steel.Lit(-0.4f), new(0, -112, 0), new(140, 226, 60), 6, cut: true);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 8; i++)
                c.Ball(Steel.Lit(0.1f), new(side * 78, -18 - i * 29, 6), new Vector3(2.6f, 2.6f, 1.6f));
    }

    /// <summary>It slides up.</summary>
    public static Sculpture Leaf { get; } = new(c => c.Whole(withHand: true));

    public static void Whole(this Clay c, bool withHand)
    {
        c.Block(Steel, new(0, -116, 0), new(139, 220, 10), 4);
        foreach (var y in new[] { -218f, -134, -16 })
        {
            c.Block(Steel.Lit(0.1f), new(0, y, 5), new(134, 11, 3), 1.2f);
            for (var i = 0; i < 8; i++)
                c.Ball(Steel.Lit(0.2f), new(i * 17.6f - 61.6f, y, 7), new Vector3(2, 2, 1.2f));
        }
        using (c.At(Porthole.X, Porthole.Y, Porthole.Z))
        {
            c.Ring(Brass, default, 31, 4.4f);
            c.Ball(Fur, new(0, 0, -2), new Vector3(29, 29, 7));
            for (var i = 0; i < 42; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                var far = MathF.Sqrt(i / 42f) * 25;
                c.Tuft(Fur.Lit(i % 4 * 0.03f - 0.06f), new(sin * far, cos * far, -6), new(0, 0, 1), new(4 + sin * 3, 7, 1), 1.9f);
            }
            for (var i = 0; i < 10; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
                c.Ball(Brass.Lit(0.14f), new(sin * 31, cos * 31, 4), 1.6f);
            }
        }
        c.Drawing();
        using (c.At(Hand.X, Hand.Y, Hand.Z))
        {
            c.Cut(Brass.Lit(-0.14f), HouseFinds.Plate(30, 30, 14), 4, 1.2f);
            c.Ball(Dark, new(0, 0, 1), new Vector3(9, 9, 2.4f));
        }
        if (withHand)
            using (c.At(Hand.X, Hand.Y, Hand.Z))
                c.BrassHand();
    }

    /// <summary>A door, a rope, a winch: the long way.</summary>
    private static void Drawing(this Clay c)
    {
        using var plate = c.At(46, -100, 5);
        c.Cut(Glaze(new(222, 216, 196)), HouseFinds.Plate(36, 42, 4), 2, 0.6f);
        c.Block(Dark, new(-7, -6, 0.8f), new(12, 18, 1.4f), 0.4f);
        c.Rod(Dark, 0.6f, 0.6f, 0, new(-7, -15, 1), new(-7, -18, 1), new(9, -18, 1), new(9, 9, 1));
        c.Ring(Dark, new(9, 11, 1), 4, 0.9f);
        c.Rod(Dark, 0.7f, 0.7f, 0, new(9, 11, 1), new(14, 8, 1), new(14, 13, 1));
        c.Cut(Glaze(new(206, 60, 48)), "M-7 6L-2 12L-5 12L-5 17L-9 17L-9 12L-12 12Z", 1.6f, 0.2f);
    }

    /// <summary>It comes out of the door to be shaken.</summary>
    public static void BrassHand(this Clay c)
    {
        var brass = Brass.Lit(0.06f);
        c.Rod(brass.Lit(-0.14f), 7.4f, 6, 0, new(0, 0, 0), new(0, 2, 12));
        c.Hoop2(brass, new(0, 2, 12), 7);
        c.Ball(brass, new(0, 3, 21), new Vector3(4.6f, 7.4f, 8));
        for (var i = 0; i < 4; i++)
            c.Bend(brass.Lit(i % 2 * 0.06f), 2.2f, 1.7f, 0.8f, new(0, -1.6f + i * 3.4f, 27), new(-1, -1 + i * 3.5f, 33), new(-3.4f, 0 + i * 3.4f, 38));
        c.Bend(brass, 2.4f, 1.9f, 1, new(0, -3, 18), new(0.6f, -8, 23), new(0, -10, 28));
    }

    private static void Hoop2(this Clay c, Material m, Vector3 at, float radius)
    {
        using var there = c.At(at.X, at.Y, at.Z);
        c.Ring(m, default, radius, 1.6f);
    }
}
