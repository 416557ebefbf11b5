/*
 * Gives the scene the things that are found in the store, and models all of them but the oil can,
 * which comes from Finds. StoreItems pairs each item with its sculpture and, for the long ones, a
 * turn. Each sculpture is one static object made from a function that shapes clay, with y growing
 * downwards, so that heights above the foot are negative. TinCity places the same Peas in the
 * room, so a change to that sack shows there too.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    private void StoreItems()
    {
        Item(Peas, StoreFinds.Peas);
        Item(ForkKey, StoreFinds.ForkKey, turn: 34);
        Item(Crank, StoreFinds.Crank);
        Item(OilCan, Finds.OilCan);
        Item(RoundKey, StoreFinds.RoundKey, turn: 34);
        Item(Crowbar, StoreFinds.Crowbar, turn: 20);
    }
}

/// <summary>What is found in a city of soup.</summary>
internal static class StoreFinds
{
    private static readonly Material Sacking = Cloth(new(214, 184, 128)), Pea = Glaze(new(120, 178, 70));

    /// <summary>Fat, and it sits well. 46 wide, 48 high.</summary>
    public static Sculpture Peas { get; } = new(c =>
    {
        // The lower ball reaches 0.6 below the foot (-15 + 15.6), so the sack seems to sink in
        // under its weight.
        c.Ball(Sacking, new(0, -15, 0), new Vector3(23, 15.6f, 17));
        c.Ball(Sacking, new(0, -26, 0), new Vector3(16, 13, 12.4f), join: 7);
        // The mouth flares from 5 at the neck to 9.4 at the top. The red hoop at -37.6 covers the
        // narrow place where it meets the sack.
        c.Turned(Sacking.Lit(0.06f), "M0 -37L5 -37L9.4 -48L0 -46Z", 0.8f);
        c.Hoop(Glaze(Red), -37.6f, 5.6f, 1.4f);
        c.Bow(Glaze(Red), new(0, -37.6f, 6.4f), 5);
        c.Sign(Pea.Lit(-0.24f), "peas", new(0, -17, 17), 19, 1.4f);
        // Loose peas, beyond the sack's radius of 23. Their centres are 1.6 up and their radius is
        // 1.7, so they touch the ground.
        foreach (var (x, z) in new[] { (-27f, 8f), (25, 13), (29, 9) })
            c.Ball(Pea, new(x, -1.6f, z), 1.7f);
    });

    /// <summary>Four prongs, and a ring to hang it up. 22 high.</summary>
    public static Sculpture ForkKey { get; } = new(c =>
    {
        c.Ring(Brass, new(0, -18.4f, 0), 2.9f, 0.9f);
        c.Rod(Brass, 0.9f, 0.9f, 0, new(0, -15.4f, 0), new(0, -7, 0));
        c.Block(Brass, new(0, -6.6f, 0), new(8, 2, 1.6f), 0.7f);
        // The prongs stand at -3.3, -1.1, 1.1 and 3.3. With a radius of 0.7 the outer ones end
        // flush with the block, which is 8 wide.
        for (var i = 0; i < 4; i++)
            c.Rod(Brass.Lit(0.06f), 0.7f, 0.5f, 0, new(i * 2.2f - 3.3f, -6.4f, 0), new(i * 2.2f - 3.3f, -0.5f, 0));
    });

    /// <summary>Iron, with a wooden grip and a square hole. 26 wide.</summary>
    public static Sculpture Crank { get; } = new(c =>
    {
        c.Block(Steel, new(-9, -4, 0), new(7, 7, 5), 1.2f);
        // The square hole is only a dark block that stands 0.4 proud of the steel; nothing is cut
        // out.
        c.Block(Dark, new(-9, -4, 2.4f), new(3.2f, 3.2f, 1), 0.2f);
        c.Bend(Steel, 1.5f, 1.4f, 0, new(-7, -5, 0), new(1, -9, 0), new(8, -14, 0));
        c.Rod(Steel, 1.1f, 1.1f, 0, new(8, -14, 0), new(8, -14, 5));
        c.Rod(new(new(190, 112, 62), Grain.Wood, 0.5f, 0.8f), 2.2f, 2.6f, 0, new(8, -15, 3), new(8, -27, 5));
        c.Ball(Brass, new(8, -29.4f, 5.2f), 1.3f);
    });

    /// <summary>Its bit is a wheel. 22 high.</summary>
    public static Sculpture RoundKey { get; } = new(c =>
    {
        c.Cut(Steel.Lit(0.1f), "M-4.6 -16L-2 -20L2 -20L4.6 -16L2 -13.4L-2 -13.4Z", 1.8f, 0.5f);
        c.Ball(Dark, new(0, -17, 1), new Vector3(1.4f, 1.4f, 0.5f));
        c.Rod(Steel.Lit(0.1f), 0.9f, 0.9f, 0, new(0, -13.4f, 0), new(0, -4, 0));
        c.Ring(Brass, new(0, -3.8f, 0), 3.4f, 0.9f);
        for (var i = 0; i < 3; i++)
        {
            // Three spokes, a third of a turn apart. The first has sin 0 and cos 1 and ends at y =
            // -7.2, straight up, so it continues the shank.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 3);
            c.Rod(Brass, 0.5f, 0.5f, 0, new(0, -3.8f, 0), new(sin * 3.4f, -3.8f - cos * 3.4f, 0));
        }
    });

    /// <summary>Red, and it knows all crates. 44 high.</summary>
    public static Sculpture Crowbar { get; } = new(c =>
    {
        Material red = Glaze(new(216, 52, 46));
        c.Bend(red, 1.5f, 1.5f, 0, new(0, -2, 0), new(0, -20, 0), new(0, -37, 0), new(2.4f, -42, 0), new(7, -42.4f, 0), new(9.6f, -38, 0));
        // Both steel tips start a little inside the red bar and with its radius of 1.5, so no gap
        // shows where the paint ends. They thin to 0.7.
        c.Bend(Steel.Lit(0.1f), 1.5f, 0.7f, 0, new(9.2f, -39, 0), new(10, -36.4f, 0), new(10.2f, -33, 0));
        c.Bend(Steel.Lit(0.1f), 1.5f, 0.7f, 0, new(0, -3, 0), new(-0.4f, -0.6f, 0), new(-2.4f, 2, 0));
    });
}
