using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Two who work for the museum by day, and have opinions.</summary>
internal static class YardMachines
{
    /// <summary>How high the van is, and how wide and high the sweeper.</summary>
    public const float VanHigh = 210, SweeperWide = 95;

    private static readonly int[] Sides = [-1, 1];

    private static readonly Material Steel = Material.Steel.Lit(0.1f), Cream = Makings.Glaze(new(208, 194, 164)),
        Rubber = Makings.Dark, Glass = Makings.Glass(new(96, 124, 184)), Orange = Makings.Glaze(new(212, 112, 48)),
        Cord = Makings.Cloth(new(226, 212, 178)),
        Bristles = new(new(206, 172, 112), Grain.Wood, 1, 0.9f);

    /// <summary>Cream, with round lamps and heavy brows, seen from the front.</summary>
    public static Sculpture Van { get; } = new Sculpture(c =>
    {
        foreach (var side in Sides)
            c.Block(Rubber, new(side * 53, -19, -6), new(26, 38, 40), 6);
        using (c.At(0, 0, -30))
            c.Cut(Cream, "M-77 -21L-77 -184C-77 -204 -66 -210 -50 -210L50 -210C66 -210 77 -204 77 -184L77 -21Z", 60, 6);
        c.Block(Cream, new(0, -152, 0), new(125, 50, 18), 6, cut: true);
        c.Block(Glass, new(0, -152, -8), new(126, 51, 2), 0.5f);
        c.Rod(Cream.Lit(-0.2f), 2.4f, 2.4f, 0, new(0, -180, -1), new(0, -124, -1));
        foreach (var side in Sides)
        {
            c.Rod(Rubber, 1, 0.8f, 0, new(side * 30, -126, 0), new(side * 12, -146, -1));
            c.Rod(Steel, 1.4f, 1.4f, 0, new(side * 76, -146, -6), new(side * 88, -152, 0));
            c.Ball(Steel, new(side * 89, -156, 1), new Vector3(6, 9, 3));
            using (c.At(side * 54.5f, -71, 0, 0, 90))
                c.Turned(Steel, "M0 -5L14 -5L17 -2L17 2L0 2Z", 1);
            c.Ball(Makings.Glass(new(190, 204, 222)), new(side * 54.5f, -71, 3), new Vector3(13, 13, 6));
            c.Rod(Cream.Lit(-0.14f), 4.4f, 3.4f, 0, new(side * 40, -90, 2), new(side * 56, -95, 4), new(side * 71, -90, 2));
        }
        c.Block(Makings.Glaze(new(58, 84, 140)), new(0, -195, 1), new(128, 17, 5), 2);
        c.Dial(new(0, -195, 4), 7.4f, Material.Brass, 0, 0.98f);
        c.Block(Cream.Lit(0.06f), new(0, -78, 2), new(76, 73, 7), 5);
        for (var i = 0; i < 5; i++)
            c.Block(Steel.Lit(-0.3f), new(0, -84 + i * 7.6f, 5.8f), new(52, 3.4f, 2), 1);
        c.Block(Steel, new(0, -107, 6), new(18, 5, 3), 1.4f);
        c.Rod(Steel, 5, 5, 0, new(-84, -27, 5), new(84, -27, 5));
        c.Block(Cord, new(0, -27, 10), new(38, 13, 2), 1);
    }).Seen(0, 3);

    /// <summary>A sweeper with a moustache of brushes. Its exhaust keeps a soup warm.</summary>
    public static Sculpture Sweeper { get; } = new Sculpture(c =>
    {
        foreach (var x in new[] { -28f, 30 })
            c.Ball(Rubber, new(x, -10, -6), new Vector3(10, 10, 20));
        c.Block(Orange, new(-15, -42, 0), new(50, 54, 44), 7);
        c.Block(Orange, new(24, -32, 0), new(40, 34, 42), 6, join: 4);
        for (var i = 0; i < 4; i++)
            c.Block(Orange.Lit(-0.4f), new(-15, -62 + i * 5, 22), new(30, 2, 1.4f), 0.6f);
        c.Rod(Cord, 1, 1, 0, new(-40.6f, -38, 20), new(-38, -38, 22.6f), new(8, -38, 22.6f), new(10.6f, -38, 20));
        c.Bow(Cord, new(-15, -38, 24), 9);
        c.Rod(Steel, 4, 4, 0, new(28, -46, 0), new(28, -70, 0));
        using (c.At(28, -70, 0))
            c.Turned(Steel, "M0 2L4.6 2L9 -2L9 -3L0 -3Z", 0.5f);
        foreach (var side in Sides)
        {
            c.Ball(Makings.Glaze(new(250, 218, 140)), new(side * 19 - 14, -27, 22), new Vector3(4, 4, 2));
            using (c.At(side * 23, 0, 25))
            {
                c.Turned(Bristles, "M0 -13L5 -13L16 -1L15 0L0 0Z", 0.6f);
                for (var i = 0; i < 14; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
                    c.Rod(Bristles.Lit(i % 2 * 0.2f - 0.14f), 0.8f, 1, 0, new(sin * 5, -12, cos * 5),
                        new(sin * 16, -0.6f, cos * 16));
                }
                c.Turned(Steel, "M0 -12L6 -12L5 -16L0 -16Z", 0.5f);
            }
        }
    }).Seen(8, 10);
}
