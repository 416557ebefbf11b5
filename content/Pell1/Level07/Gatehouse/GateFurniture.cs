/*
 * Models the furnishings of a waiting room, from coat stand to towel, each as a static sculpture
 * with its own building function. Heights are negative, since y grows downwards, and the standing
 * pieces have their floor at 0. Slipper is the one shared shape: the shelf and the loose pair
 * choose place, turn and felt, and it adds sole, upper and opening.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>For people who wait until somebody wakes.</summary>
internal static class GateFurniture
{
    /// <summary>
    /// Kept above the sculptures because static initialisers run in order of the text; a sculpture
    /// built at once would otherwise find no wood.
    /// </summary>
    private static readonly Material Wood = Material.Walnut.Lit(0.16f);

    public static Sculpture CoatStand { get; } = new(c =>
    {
        c.Rod(Wood, 2.6f, 2, 0, new(0, -16, 0), new(0, -184, 0));
        c.Ball(Wood.Lit(0.1f), new(0, -186, 0), 4);
        // Four arms a quarter turn apart, at 12, 102, 192 and 282 degrees. Each round makes a hook
        // with its brass knob and the foot below it.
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
        // Seven ribs centred on 0, from -22.2 to 22.2. With radius 3.8 and a spacing of 7.4
        // neighbours overlap by 0.2 and leave no slit. The two feet below repeat the 22.2 of the
        // outer ribs.
        for (var i = 0; i < 7; i++)
            c.Rod(enamel, 3.8f, 3.8f, i == 0 ? 0 : 0.8f, new(i * 7.4f - 22.2f, -11, 0), new(i * 7.4f - 22.2f, -68, 0));
        foreach (var side in new[] { -1, 1 })
            c.Ball(enamel, new(side * 22.2f, -4, 0), new Vector3(3.4f, 4, 5), join: 2);
        c.Rod(Material.Brass, 1.6f, 1.6f, 0, new(22, -14, 0), new(30, -14, 0), new(30, 0, 0));
        using (c.At(30, -14, 3))          // its hand wheel
        {
            c.Ring(Material.Brass, default, 4.4f, 0.9f);
            // Each rod crosses the whole wheel, so three of them make six spokes.
            foreach (var angle in new[] { 0f, 60, 120 })
                using (c.At(0, 0, 0, 0, 0, angle))
                    c.Rod(Material.Brass, 0.6f, 0.6f, 0, new(-4.4f, 0, 0), new(4.4f, 0, 0));
        }
    });

    public static Sculpture Bench { get; } = new(c =>
    {
        c.Legs(Material.Oak, 60, 22, 46, 2.8f, 2.2f, 3);
        // Two planks 13.6 deep, centred at -7 and 7, leave a gap of 0.4. The small shift and the
        // change of tone keep them from looking like one board.
        foreach (var side in new[] { -1, 1 })
            c.Block(Material.Oak.Lit(side * 0.03f), new(side * 0.4f, -47.6f, side * 7), new(72, 4.8f, 13.6f), 1.4f);
        c.Rod(Material.Oak.Lit(-0.1f), 1.6f, 1.6f, 0, new(-29, -18, 0), new(29, -18, 0));
    });

    /// <summary>Whoever goes in changes his shoes here. It stands nearest to the viewer.</summary>
    public static Sculpture SlipperShelf { get; } = new Sculpture(c =>
    {
        var dark = Wood.Lit(-0.16f);
        foreach (var x in new[] { -38f, 38 })
            c.Block(dark, new(x, -21, 0), new(4, 42, 30), 1);
        // The boards are 76 wide, but the sides stand only 72 apart inside, so each end runs 2
        // into the wood and no joint gapes.
        foreach (var y in new[] { -10f, -32 })
            c.Block(dark, new(0, y, 0), new(76, 3, 28), 0.8f);
        // The order makes the pairs: i / 2 gives entries 0 and 1 the first colour, 2 and 3 the
        // second. Add slippers by twos; from the fourth pair on they share the last colour.
        foreach (var (i, (x, y)) in new[] { (-27f, -34f), (-16, -34), (4, -34), (15, -34), (-10, -12), (1, -12), (21, -12), (31, -12) }.Index())
        {
            Material felt = new((i / 2) switch { 0 => new(168, 120, 150), 1 => new(110, 160, 152), 2 => new(190, 150, 104), _ => new(120, 140, 176) }, Grain.Cloth, 1.4f);
            using (c.At(x, y, 0))
                Slipper(c, felt);
        }
    }).Seen(18, 16);

    /// <summary>The last pair, and whoever wore it was in a hurry to sleep.</summary>
    public static Sculpture Slippers { get; } = new(c =>
    {
        Material felt = new(new(196, 96, 84), Grain.Cloth, 1.4f);
        // The sole reaches 1.4 below a slipper's centre, so y -1.4 sets it on the floor. The
        // unequal turns leave the pair lying askew.
        foreach (var (x, z, turn) in new[] { (-8f, 0f, 128f), (9, 6, 196) })
            using (c.At(x, -1.4f, z, turn))
            {
                Slipper(c, felt);
                for (var i = 0; i < 7; i++)          // a bobble of wool on its toe
                    c.Ball(Material.Linen.Of(new(236, 226, 200)), new(MathF.Sin(i * 0.9f) * 1.4f, -6.6f - i % 2, -8 + MathF.Cos(i * 0.9f) * 1.4f), 1.2f);
            }
    });

    /// <summary>Its toe points away from the viewer.</summary>
    private static void Slipper(Clay c, Material felt)
    {
        c.Ball(felt.Lit(-0.2f), new(0, 0, -1), new Vector3(5, 1.4f, 13));
        c.Ball(felt, new(0, -2, -6), new Vector3(5.2f, 4.4f, 8.4f));
        // Comes last, to hollow both shapes above. It reaches down to y 1 while the sole ends at
        // 1.4, so a thin floor remains.
        c.Ball(felt.Lit(-0.5f), new(0, -3, 2), new Vector3(3.9f, 4, 6), cut: true);
    }

    /// <summary>On its rail.</summary>
    public static Sculpture Towel { get; } = new(c =>
    {
        Material towel = new(new(112, 158, 150), Grain.Cloth, 1.4f), stripe = Material.Linen.Of(new(226, 226, 214));
        c.Rod(Material.Brass, 0.8f, 0.8f, 0, new(-12, -20.6f, -1), new(11, -20.6f, -1));
        c.Block(towel, new(0, -10.6f, 0), new(15, 21, 2.4f), 1);
        // Both stripes are slightly wider than the towel and moved 0.4 forward. They stand out at
        // the front, at 1.7 against 1.2, and stay buried at the back.
        c.Block(stripe, new(0, -4.2f, 0.4f), new(15.2f, 2.4f, 2.6f), 1);
        c.Block(stripe, new(0, -8.2f, 0.4f), new(15.2f, 1, 2.6f), 0.5f);
    });
}
