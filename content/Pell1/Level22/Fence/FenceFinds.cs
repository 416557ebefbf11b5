using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>What lies about before the fence and can be of use.</summary>
internal static class FenceFinds
{
    private static readonly Material Rubber = new(new(58, 52, 66), Grain.Leather, 1, 0.6f, 0.3f), Blue = Glaze(new(64, 132, 206)), Army = Glaze(new(104, 142, 92)), Ash = new(new(206, 150, 92), Grain.Wood);

    /// <summary>Where its axle is above the ground.</summary>
    public const float Axle = 34;

    public static Sculpture Wheel { get; } = new(c =>
    {
        c.Put(WheelWithout!);
        c.Put(LooseSpoke!);
    });

    /// <summary>All spokes but one.</summary>
    public static Sculpture WheelWithout { get; } = new(c =>
    {
        using var middle = c.At(0, -Axle, 0);
        c.Ring(Rubber, default, 31, 2.6f);
        c.Ring(Steel.Lit(0.2f), default, 28, 1.1f);
        const int spokes = 16;
        for (var i = 1; i < spokes; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / spokes);
            c.Rod(Steel.Lit(0.3f), 0.5f, 0.5f, 0, new(sin * 2, -cos * 2, i % 2 * 1.4f - 0.7f), new(sin * 27.6f, -cos * 27.6f, 0));
        }
        using (c.At(0, 0, 0, nod: 90))
            c.Turned(Steel.Lit(0.1f), "M0 -4L2.6 -4L3.4 -2L2.4 0L3.4 2L2.6 4L0 4Z", 0.5f);
        using (c.At(11.6f, 16, 1.4f, roll: 36))
            c.Block(new(new(255, 148, 48), Grain.None, 1, 0, 1) { Glow = 0.25f }, default, new(8, 3.4f, 1.4f), 1);
    });

    /// <summary>It stands in its wheel, with a hook at its end.</summary>
    public static Sculpture LooseSpoke { get; } = new(c => c.Bend(Steel.Lit(0.4f), 0.7f, 0.7f, 0, new(0, -Axle - 1, 1.6f), new(1.4f, -Axle - 10, 2.4f), new(-1.4f, -Axle - 19, 2.4f), new(0, -Axle - 27.4f, 1)));

    public static Sculpture Spoke { get; } = new(c =>
    {
        c.Bend(Steel.Lit(0.34f), 0.7f, 0.7f, 0, new(0, 0, 0), new(0.6f, -9, 0), new(-0.6f, -18, 0), new(0, -26, 0), new(1.6f, -28.6f, 0), new(3.8f, -28, 0), new(4, -25.6f, 0));
        c.Turned(Brass, "M0 1L1.3 1L1.3 -2.4L0 -2.6Z", 0.3f);
    });

    public static Sculpture Pliers { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(Blue, 1.2f, 1, 0, new(side * 3.2f, 0, 0), new(side * 3.6f, -4, 0), new(side * 2.4f, -8, 0), new(side * 0.9f, -10.4f, 0));
            c.Ball(Blue.Lit(0.1f), new(side * 3.1f, 0.2f, 0), new Vector3(1.5f, 1.5f, 1.3f));
            c.Cut(Steel.Lit(0.1f), side < 0 ? "M0.4 -10L-2.4 -12.4L-1.9 -17.6L-0.2 -19L-0.2 -13Z" : "M-0.4 -10L2.4 -12.4L1.9 -17.6L0.2 -19L0.2 -13Z", 1.7f, 0.4f);
        }
        c.Ball(Steel.Lit(0.3f), new(0, -11.4f, 0.9f), new Vector3(1.7f, 1.7f, 0.8f));
    });

    /// <summary>As long as Velmira.</summary>
    public static Sculpture Oar { get; } = new(c =>
    {
        c.Cut(White, "M-2 -50L-7.6 -44L-8 -10L-5 -1L0 0.6L5 -1L8 -10L7.6 -44L2 -50Z", 2, 0.8f);
        c.Block(Glaze(Red), new(0, -14, 0), new(16.4f, 4, 2.6f), 0.5f);
        c.Rod(Ash, 2, 2, 0, new(0, -34, 0), new(0, -146, 0));
        using (c.At(0, -104, 0))
            c.Turned(Hide, "M0 0L2.9 0L2.9 -14L0 -14Z", 0.5f);
        c.Rod(Ash.Lit(0.1f), 1.6f, 1.9f, 0, new(0, -146, 0), new(0, -160, 0));
    });

    /// <summary>Somebody has sat on it.</summary>
    public static Sculpture Canister { get; } = CanisterOf(isFull: false);
    public static Sculpture FullCanister { get; } = CanisterOf(isFull: true);

    private static Sculpture CanisterOf(bool isFull) => new(c =>
    {
        c.Block(Army, new(0, -20, 0), new(32, 38, 15), 4);
        if (!isFull)
            c.Ball(Army, new(9, -24, 13), new Vector3(10, 12, 8), join: 2.4f, cut: true);
        foreach (var roll in new[] { -40f, 40 })
            using (c.At(-3, -19, 7.4f, roll: roll))
                c.Block(Army.Lit(-0.14f), default, new(2, 25, 1.6f), 0.6f);
        foreach (var z in new[] { -3f, 3 })
            c.Bend(Army.Lit(0.1f), 1.2f, 1.2f, 0, new(-11, -38, z), new(-10, -44, z), new(3, -44, z), new(4, -38, z));
        using (c.At(12, -38, 0, roll: 14))
            c.Turned(isFull ? Brass : Steel, "M0 1L4.4 1L4.4 -4L0 -4.6Z", 0.7f);
        if (!isFull)
            return;
        c.Block(White, new(0, -19, 8.2f), new(15, 17, 1), 1);
        c.Sign(Glaze(new(226, 130, 40)), "drop", new(0, -19, 8.9f), 13);
    });

    /// <summary>For tyres. He has thought of everything.</summary>
    public static Sculpture Pump { get; } = new(c =>
    {
        c.Rod(Glaze(new(232, 82, 74)), 2.2f, 2.2f, 0, new(0, 0, 0), new(0, -30, 0));
        c.Rod(Steel, 0.9f, 0.9f, 0, new(0, -30, 0), new(0, -37, 0));
        c.Rod(Rubber, 1.9f, 1.9f, 0, new(-6, -38, 0), new(6, -38, 0));
    });
}
