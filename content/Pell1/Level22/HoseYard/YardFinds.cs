using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>What hangs, lies and drips in the hose yard.</summary>
internal static class YardFinds
{
    public static readonly Material Hose = new(new(222, 64, 52), Grain.Cloth, 0.6f, 0.7f, 0.2f), Grip = new(new(204, 140, 78), Grain.Wood);

    /// <summary>A crank with a square socket.</summary>
    public static Sculpture WinchHandle { get; } = new(c =>
    {
        c.Block(Steel, new(0, -4, 0), new(9, 9, 8), 1.4f);
        c.Block(Dark, new(0, -4, 3.4f), new(4.4f, 4.4f, 2), 0.3f);
        c.Bend(Steel.Lit(0.14f), 2, 1.8f, 0, new(0, -8, 0), new(1, -20, 0), new(-1, -34, 0), new(0, -42, 0));
        c.Rod(Steel, 1.3f, 1.3f, 0, new(0, -42, 0), new(14, -44, 4));
        using (c.At(3, -42.4f, 1, roll: 82))
            c.Turned(Grip, "M0 0L2.6 -1L3.2 -7L2.6 -13L0 -14Z", 0.6f);
    });

    public static Sculpture Mallet { get; } = new(c =>
    {
        c.Rod(Grip, 1.7f, 1.5f, 0, new(0, 0, 0), new(0, -32, 0));
        c.Rod(Hide, 2.2f, 2.1f, 0, new(0, -1, 0), new(0, -10, 0));
        using (c.At(-12, -34, 0, roll: 90))
            c.Turned(Grip.Lit(0.14f), "M0 0L6.6 0L7.2 -3L7.2 -21L6.6 -24L0 -24Z", 0.8f);
        foreach (var x in new[] { -8f, 8 })
            using (c.At(x, -34, 0, 90))
                c.Ring(Brass, default, 7.2f, 0.9f);
    });

    /// <summary>Longer than anything else in the yard, and polished by thirty pairs of hands.</summary>
    public static Sculpture PumpHandle { get; } = new(c =>
    {
        var iron = Glaze(Red).Lit(0.04f);
        c.Bend(iron, 3.4f, 2.2f, 0, new(-9, 2, 0), new(0, -5, 0), new(4, -18, 0), new(0, -34, 0), new(-3, -48, 0), new(2, -62, 0), new(10, -68, 0));
        c.Ball(iron.Lit(0.1f), new(11, -69, 0), 4);
        foreach (var (x, y) in new[] { (0f, -5f), (-10, 3) })             // on one bolt it swings, on the other hangs the piston
        {
            c.Ball(iron, new(x, y, 0), new Vector3(5.4f, 5.4f, 3.6f), join: 1);
            c.Ball(Steel.Lit(0.2f), new(x, y, 3.4f), new Vector3(2.4f, 2.4f, 1.4f));
        }
    });

    /// <summary>Three turns of red hose. Its end has slipped out.</summary>
    public static Sculpture CoiledHose { get; } = new(c =>
    {
        Coil(c);
        c.Bend(Hose, 2.3f, 2.3f, 0, new(12, -6, 5), new(20, -3, 5), new(27, -4, 6), new(30, -7, 9), new(30, -8, 13));
        using (c.At(30, -8, 13, nod: 90))        // a woven hem, and nothing in it
        {
            c.Turned(Cloth(Cream), "M0 0L3.3 0L3.3 -3L0 -3Z", 0.4f);
            c.Turned(Dark, "M0 -2.8L2.5 -2.8L2.5 -3.7L0 -3.7Z", 0.1f);
        }
        using (c.At(40, 8.4f, 6, scale: 1.7f))
            c.Turned(Brass, "M0 0L2.2 0L3.4 -2L3.4 -6L2.4 -8L0 -8Z", 0.4f);
    });

    /// <summary>The same, held together by a band of steel.</summary>
    public static Sculpture FuelHose { get; } = new(c =>
    {
        Coil(c);
        c.Bend(Hose, 2.2f, 2.2f, 0, new(12, -6, 5), new(21, -3, 6), new(28, -5, 6), new(31, -13, 6));
        using (c.At(31, -12, 6, roll: 8))
        {
            c.Turned(Brass, "M0 0L2.2 0L3.4 -3L3.4 -8L2.4 -10L0 -10Z", 0.4f);
            c.Turned(Steel.Lit(0.3f), "M0 3.4L3 3.4L3 0.4L0 0.4Z", 0.3f);
            c.Block(Steel.Lit(0.3f), new(4, 2, 0), new(3.4f, 2.4f, 2.4f), 0.4f);
        }
    });

    private static void Coil(Clay c)
    {
        for (var i = 0; i < 4; i++)
            c.Ring(i % 2 == 0 ? Hose : Hose.Lit(-0.1f), new(i % 2 * 1.2f, -22 + i % 3 * 0.8f, i * 3.4f - 5), 17 - i % 2 * 1.4f, 2.2f);
        c.Ring(Hide, new(0, -39.4f, 0), 5.4f, 1.1f);
        c.Bend(Hose, 2.2f, 2.2f, 0, new(-16, -24, -5), new(-22, -18, -2), new(-24, -9, 2));
        using (c.At(-24, -9, 2))
            c.Turned(Brass, "M0 8L2.4 8L3.6 5L3.6 0L0 0Z", 0.4f);
    }

    /// <summary>For whoever can't keep numbers in a wet head.</summary>
    public static Sculpture Slate { get; } = new(c =>
    {
        c.Block(Grip.Lit(0.06f), new(0, -18, 0), new(28, 36, 2.4f), 1.2f);
        c.Block(new(new(70, 84, 102), Grain.Stone, 1, 0.5f), new(0, -18, 0.7f), new(23, 31, 2.2f), 0.5f);
        Material chalk = new(new(232, 236, 230), Grain.Stone, 1, 0.6f);
        foreach (var (i, sign) in new[] { "anchor", "double-fish", "spiral-shell" }.Index())
        {
            c.Sign(chalk, sign, new(-5, -28 + i * 9.6f, 1.9f), 7.6f, 0.3f);
            c.Rod(chalk, 0.3f, 0.3f, 0, new(2, -25.4f + i * 9.6f, 2), new(9, -25.4f + i * 9.6f, 2));
        }
        c.Bend(Cloth(Cream), 0.5f, 0.5f, 0, new(-9, -36, 0), new(-5, -43, 0), new(5, -43, 0), new(9, -36, 0));
        c.Bend(Cloth(Cream), 0.4f, 0.4f, 0, new(13, -35, 1), new(18, -27, 2), new(17, -18, 2));
        c.Rod(chalk, 1.1f, 0.9f, 0, new(17, -18, 2), new(17.4f, -11, 2));
    });

    /// <summary>With three spokes, for a crane.</summary>
    public static Sculpture CraneWheel { get; } = new(c =>
    {
        using var middle = c.At(0, -26, 0);
        var paint = Glaze(new(250, 190, 62));
        c.Ring(paint, default, 23, 2.9f);
        for (var i = 0; i < 3; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 3);
            c.Rod(Steel.Lit(0.2f), 2.2f, 1.8f, 0, default, new(sin * 22, cos * 22, 0));
        }
        c.Ball(Steel, default, new Vector3(6, 6, 4));
        c.Ball(Glaze(Red), new(0, 0, 3), new Vector3(3, 3, 2));
    });
}
