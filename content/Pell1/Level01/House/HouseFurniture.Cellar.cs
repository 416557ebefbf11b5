using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

internal static partial class HouseFurniture
{
    private static readonly Material Staves = Material.Oak.Lit(0.02f) with { Strength = 0.7f };

    private static Material Old => Material.Walnut.Lit(0.16f) with { Strength = 0.6f };

    /// <summary>The drawer above has a lid of its own. On top: paint, beans and oil, with labels.</summary>
    public static Sculpture ToolChest { get; } = new(c =>
    {
        c.Feet(Old.Lit(-0.2f), 78, 32, 5);
        c.Block(Old, new(0, -62, 0), new(78, 108, 32), 2);
        c.Drawer(Old.Lit(0.12f), new(0, -96, 16), 68, 32, 0, 0, 2);
        foreach (var side in new[] { -1, 1 })
            c.Door(Old.Lit(0.08f), new(side * 35, -11, 16), side, 35, 66, 0);
        c.Block(Old.Lit(0.16f), new(0, -118, 1), new(88, 5, 40), 2);
        foreach (var (x, thing, size, turn) in new[] { (-26f, HouseFinds.Jar(new(164, 62, 44), 0.8f), 1.5f, 8f),
            (-4, HouseFinds.Jar(new(206, 164, 72), 0.6f), 1.6f, -12), (22, Finds.OilDrum, 1.2f, 10) })
            using (c.At(x, -120.6f, 2, turn, scale: size))
                c.Put(thing);
    });

    /// <summary>The barrel with the moon.</summary>
    public static Sculpture MoonBarrel { get; } = new(c => Barrel(c, isOpen: false));

    /// <summary>What changes when its lid is off.</summary>
    public static Sculpture OpenMoonBarrel { get; } = new(c =>
    {
        Barrel(c, isOpen: true);
        c.CutBelow(-71);
    });

    private static void Barrel(Clay c, bool isOpen)
    {
        c.Turned(Staves, "M0 0L27 0C36 -24 36 -54 28 -80L0 -80Z", 0.8f);
        if (isOpen)
            c.Turned(Staves.Lit(-0.4f), "M0 -62L27 -62L25 -84L0 -84Z", 0.4f, cut: true);
        for (var i = 0; i < 20; i++)
            using (c.At(0, 0, 0, i * 18))
                c.Bend(Staves.Lit(-0.5f), 0.4f, 0.4f, 0, new(0, -1, 27.6f), new(0, -22, 33), new(0, -42, 34), new(0, -62, 32.4f), new(0, -80, 28));
        foreach (var (y, radius) in new[] { (-6f, 29f), (-24, 33.4f), (-58, 33), (-74, 29.6f) })
            c.Hoop(Iron.Lit(0.1f), y, radius, 1.5f);
        using (c.At(0, -41, 34, scale: 5))
            c.Cut(HouseMaterials.SignPaint.Lit(0.2f), HouseFinds.Moon, 0.3f, 0.05f);
        if (isOpen)
            c.Ball(new(new(214, 172, 96), Grain.Cloth, 1, 1.4f), new(0, -66, 0), new Vector3(25, 13, 25));
    }

    /// <summary>It waits for a horn.</summary>
    public static Sculpture Gramophone { get; } = new(c =>
    {
        for (var i = 0; i < 3; i++)
            c.Block(Material.Oak.Lit(-0.2f + i * 0.05f), new(0, -3.4f - i * 6.4f, 0), new(64, 6, 34), 0.9f);
        c.Block(Red, new(0, -27, 0), new(42, 16, 31), 1.6f);
        c.Block(Red.Lit(0.16f), new(0, -27, 15.4f), new(32, 9, 1.6f), 0.7f);
        c.Block(Red.Lit(0.12f), new(0, -36, 0), new(46, 3, 34), 1.2f);
        using (c.At(5, -37.4f, 1))
        {
            c.Turned(new(new(46, 42, 54), Grain.None, 1, 0, 0.5f), "M0 0L14.6 0L14.6 -1L0 -1Z", 0.3f);
            c.Turned(new(new(186, 62, 50), Grain.Paper), "M0 -0.6L5 -0.6L5 -1.6L0 -1.6Z", 0.2f);
        }
        c.Bend(Brass, 1.7f, 1.4f, 0, new(-16, -37, -6), new(-16, -48, -6), new(-8, -50, -2), new(-1, -40, 3));
        c.Bend(Material.Steel, 0.9f, 0.9f, 0, new(21, -27, 0), new(27, -27, 0), new(27, -21, 0));
        c.Ball(Old, new(27, -19, 0), new Vector3(1.8f, 3, 1.8f));
    });
}
