/*
 * Models a wing chair in clay, once empty and once with Grandfather in it. Both sculptures build
 * the same Chair; the taken one then adds a blanket and a lock, placed by the joints of his pose,
 * so they follow when the pose changes. Heights are negative upwards from the floor at 0, and
 * positive z points to the front.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>Grandfather's wing chair, older than anybody who has sat in it.</summary>
internal static class WingChair
{
    private static readonly Material Velvet = new(new(64, 106, 92), Grain.Cloth), Wood = Material.Walnut.Lit(0.1f),
        Wool = new(new(166, 62, 52), Grain.Cloth, 1.4f),
        Stripe = new(new(222, 176, 96), Grain.Cloth, 1.4f);

    /// <summary>
    /// Mirrors what comes in pairs: x is multiplied by -1 or 1.
    /// </summary>
    private static readonly int[] Sides = [-1, 1];

    public static Sculpture Empty { get; } = new(Chair);

    /// <summary>With him in it: a blanket over his knees, the small brass lock in his hands.</summary>
    public static Sculpture Taken { get; } = Puppets.Grandfather.In(Pose.Sitting with
    {
        LeftHand = new(-9, -75, 29), RightHand = new(10, -76, 28), LeftFoot = (new(-12, -8, 34), -8),
        RightFoot = (new(13, -8, 36), 8), IsLeaning = false, Grip = 0.75f, Nod = 7, Look = 5,
        Face = Feeling.Glad,
    }, (c, j) =>
    {
        Chair(c);
        Blanket(c, j);
        // Midway between both fists, so the lock stays in his hands if they move.
        var held = (j.Fist(-1) + j.Fist(1)) / 2;
        using (c.At(held.X, held.Y, held.Z + 4, 0, -20, 4, 1.5f))
            c.Put(Keepsakes.FathersLock);
    });

    private static void Chair(Clay c)
    {
        c.Block(Velvet.Lit(-0.1f), new(0, -27, 4), new(58, 24, 60), 4);
        c.Block(Velvet.Lit(0.08f), new(0, -42, 8), new(50, 11, 54), 5);
        using (c.At(0, -40, -27, 0, 6))
        {
            c.Block(Velvet, new(0, -50, 0), new(62, 104, 14), 7);
            // The buttons are set inside the leaning place, so they tilt with the back; z 7 is the
            // front face of a block 14 deep.
            foreach (var (x, y) in new[] { (-14f, -72f), (14, -72), (0, -54), (-14, -36), (14, -36) })
                c.Ball(Velvet.Lit(-0.25f), new(x, y, 7), new Vector3(2, 2, 1));
        }
        foreach (var side in Sides)
        {
            c.Block(Velvet.Lit(0.03f), new(side * 31, -101, -17), new(10, 66, 36), 5, join: 2);
            c.Block(Velvet, new(side * 33, -40, 0), new(13, 44, 62), 5);
            c.Rod(Velvet.Lit(0.06f), 8, 8, 3, new(side * 34, -58, -24), new(side * 34, -58, 26));
            c.Ball(Wood, new(side * 34, -58, 33.4f), new Vector3(4, 4, 2));
            foreach (var z in new[] { -22f, 28 })
                using (c.At(side * 27, 0, z))
                    c.Turned(Wood, "M0 0L3 0L5 -8L5 -16L0 -16Z", 0.6f);
        }
    }

    /// <summary>It lies over both knees, hangs down before his shins and sags between them.</summary>
    private static void Blanket(Clay c, Pose j)
    {
        c.Block(Wool, new(0, -55, 16), new(44, 10, 40), 4);
        c.Block(Wool, new(0, -36, j.Knee(1).Z + 4), new(46, 42, 9), 3, join: 4);
        foreach (var side in Sides)
        {
            // One further out than the joint, so that the wool goes round the knee.
            var knee = j.Knee(side) + new Vector3(side, 0, 0);
            c.Rod(Wool, 9, 13, 5, new(side * 11, -58, 4), knee);
            c.Rod(Wool, 13, 8, 5, knee, new(side * 15, -24, knee.Z + 3));
        }
        // Taken before any stripe is added, so that Skin goes on seeking the surface of the wool
        // and not that of a stripe.
        var (cloth, front) = (c.Last, j.Knee(1).Z);
        for (var i = 0; i < 5; i++)
        {
            var x = i * 10 - 20;
            // Follows the cloth in eleven points: five along the top from z 0 to the knees, one
            // over the edge with a slanting direction, and five down the front from -50 to -18.
            c.Bend(Stripe, 0.9f, 0.9f, 0, [.. Enumerable.Range(0, 5).Select(n => c.Skin(new(x, -54, n * front / 4), -Vector3.UnitY, cloth)),
                c.Skin(new(x, -52, front), new(0, -1, 1), cloth), .. Enumerable.Range(0, 5).Select(n => c.Skin(new(x, n * 8 - 50, front + 6), Vector3.UnitZ, cloth))]);
        }
        // Four stripes across, at -50, -40, -30 and -20, each from x -21.6 to 21.6.
        for (var y = -50; y < -18; y += 10)
            c.Bend(Stripe, 0.9f, 0.9f, 0, [.. Enumerable.Range(0, 9).Select(n => c.Skin(new(n * 5.4f - 21.6f, y, front + 6), Vector3.UnitZ, cloth))]);
        // The fringe starts at -16, just inside the cloth, whose lower edge is at -15, so no gap
        // shows.
        for (var i = 0; i < 15; i++)
            c.Rod(Stripe, 0.8f, 0.5f, 0, new(i * 3 - 21, -16, front + 8), new(i * 3 - 21.4f, -10, front + 9));
    }
}
