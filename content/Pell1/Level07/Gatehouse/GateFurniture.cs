using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>For people who wait until somebody wakes.</summary>
internal static class GateFurniture
{
    private static readonly Material Wood = Material.Walnut.Lit(0.16f);

    public static Sculpture CoatStand { get; } = new(c =>
    {
        c.Rod(Wood, 2.6f, 2, 0, new(0, -16, 0), new(0, -184, 0));
        c.Ball(Wood.Lit(0.1f), new(0, -186, 0), 4);
        for (var i = 0; i < 4; i++)
            using (c.At(0, 0, 0, i * 90 + 12))
            {
                c.Bend(Wood, 1.6f, 1.2f, 0.6f, new(0, -172, 0), new(8, -170, 0), new(14, -174, 0), new(15, -183, 0));
                c.Ball(Material.Brass, new(15, -184, 0), 2);
                c.Bend(Wood, 2.2f, 1.8f, 0.6f, new(0, -24, 0), new(10, -17, 0), new(17, -2, 0));
            }
        c.Hoop(Material.Brass, -30, 3, 1);
    });

    public static Sculpture Radiator { get; } = new(c =>
    {
        var enamel = ClinicLight.Enamelled(new(178, 188, 178));
        for (var i = 0; i < 7; i++)
            c.Rod(enamel, 3.8f, 3.8f, i == 0 ? 0 : 0.8f, new(i * 7.4f - 22.2f, -11, 0), new(i * 7.4f - 22.2f, -68, 0));
        foreach (var side in new[] { -1, 1 })
            c.Ball(enamel, new(side * 22.2f, -4, 0), new Vector3(3.4f, 4, 5), join: 2);
        c.Rod(Material.Brass, 1.6f, 1.6f, 0, new(22, -14, 0), new(30, -14, 0), new(30, 0, 0));
        c.Ball(Material.Brass, new(30, -17, 0), new Vector3(3.6f, 2.6f, 3.6f));
    });

    public static Sculpture Bench { get; } = new(c =>
    {
        c.Legs(Material.Oak, 60, 22, 46, 2.8f, 2.2f, 3);
        foreach (var side in new[] { -1, 1 })
            c.Block(Material.Oak.Lit(side * 0.03f), new(side * 0.4f, -47.6f, side * 7), new(72, 4.8f, 13.6f), 1.4f);
        c.Rod(Material.Oak.Lit(-0.1f), 1.6f, 1.6f, 0, new(-29, -18, 0), new(29, -18, 0));
    });

    /// <summary>On its rail.</summary>
    public static Sculpture Towel { get; } = new(c =>
    {
        Material towel = new(new(112, 158, 150), Grain.Cloth, 1.4f), stripe = Material.Linen.Of(new(226, 226, 214));
        c.Rod(Material.Brass, 0.8f, 0.8f, 0, new(-12, -20.6f, -1), new(11, -20.6f, -1));
        c.Block(towel, new(0, -10.6f, 0), new(15, 21, 2.4f), 1);
        c.Block(stripe, new(0, -4.2f, 0.4f), new(15.2f, 2.4f, 2.6f), 1);
        c.Block(stripe, new(0, -8.2f, 0.4f), new(15.2f, 1, 2.6f), 0.5f);
    });
}
