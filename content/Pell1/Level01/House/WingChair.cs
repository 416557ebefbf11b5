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

    private static readonly int[] Sides = [-1, 1];

    public static Sculpture Empty { get; } = new(Chair);

    /// <summary>With him in it: a blanket over his knees, the small brass lock in his hands.</summary>
    public static Sculpture Taken { get; } = Puppets.Grandfather.In(Pose.Sitting with
    {
        LeftHand = new(-9, -75, 29), RightHand = new(10, -76, 28), IsLeaning = false, Grip = 0.75f, Nod = 7, Look = 5,
        Face = Feeling.Glad,
    }, (c, j) =>
    {
        Chair(c);
        Blanket(c);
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

    private static void Blanket(Clay c)
    {
        c.Block(Wool, new(1, -58, 22), new(48, 12, 48), 6);
        c.Block(Wool, new(1, -38, 47), new(46, 46, 9), 4, join: 5);
        for (var i = 0; i < 4; i++)
        {
            c.Rod(Stripe, 0.9f, 0.9f, 0, new(i * 11 - 16, -64.2f, 6), new(i * 11 - 16, -63.4f, 44), new(i * 11 - 16, -56, 52),
                new(i * 11 - 16, -17, 51.6f));
            c.Rod(Stripe, 0.9f, 0.9f, 0, new(-21, -20 - i * 10, 51.6f), new(23, -20 - i * 10, 51.6f));
        }
        for (var i = 0; i < 15; i++)
            c.Rod(Stripe, 0.8f, 0.5f, 0, new(i * 3 - 20, -16, 48), new(i * 3 - 20.4f, -10, 49));
    }
}
