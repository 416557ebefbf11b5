/*
 * Shapes the tool chest, the barrel in its two states and the gramophone. Both barrel properties
 * go through Barrel, so the open one matches the closed one in staves, hoops and moon. Boards are
 * set slightly askew or shifted on purpose by small rolls and offsets, and things standing on them
 * use heights worked out from those boards. Up is negative y.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

internal static partial class HouseFurniture
{
    private static readonly Material Staves = Material.Oak.Lit(0.02f) with { Carved = 2.7f };

    /// <summary>
    /// A property, so it is worked out at each use and does not depend on the order in which the
    /// static fields of this partial class are set.
    /// </summary>
    private static Material Old => Material.Walnut.Lit(0.16f) with { Carved = 2.7f };

    /// <summary>The drawer above has a lid of its own. On top: paint, beans and oil, with labels.</summary>
    public static Sculpture ToolChest { get; } = new(c =>
    {
        var body = Old;
        c.Feet(body.Lit(-0.2f), 80, 34, 6);
        using (c.At(0, -62, 0, roll: 0.5f))
            c.Block(body.Lit(-0.1f), default, new(80, 108, 32), 4);
        using (c.At(0, -96, 17, roll: -0.7f))
        {
            c.Block(Old.Lit(0.1f), default, new(68, 31, 5), 2.4f);
            foreach (var side in AnimalParts.Sides)
                c.Ball(Brass, new(side * 18, 0.6f, 4.4f), 2.9f);
        }
        // Side mirrors the doors, but the added 0.3 does not change sign: they roll by -0.2 and
        // 0.8, so they hang unevenly. Knobs use side * -13.4 to face the middle, and hinges side *
        // 17 to stay outside.
        foreach (var side in AnimalParts.Sides)
            using (c.At(side * 17.4f, -44 + side * 0.5f, 17, roll: side * 0.5f + 0.3f))
            {
                c.Block(body.Lit(0.04f), default, new(34, 66, 5), 2.4f);
                c.Block(Old.Lit(0.14f), new(0, 0, 2), new(23, 54, 4.4f), 2);
                c.Ball(Brass, new(side * -13.4f, -2, 4.6f), 2.9f);
                foreach (var y in new[] { -21f, 21 })
                    c.Rod(Brass, 1.8f, 1.8f, 0, new(side * 17, y - 4, 2), new(side * 17, y + 4, 2));
            }
        using (c.At(0, -118.6f, 1, roll: -0.5f))
            c.Block(Old.Lit(0.18f), default, new(91, 7.4f, 42), 3.2f);
        // The upper face of the top is at about -122.3. Feet at -121.8 sink in by half a unit,
        // which hides the tilt under them.
        foreach (var (x, thing, size, turn) in new[] { (-26f, HouseFinds.Jar(new(164, 62, 44), 0.8f), 1.5f, 8f),
            (-4, HouseFinds.Jar(new(206, 164, 72), 0.6f), 1.6f, -12), (22, Finds.OilDrum, 1.2f, 10) })
            using (c.At(x, -121.8f, 2, turn, scale: size))
                c.Put(thing);
    });

    /// <summary>The barrel with the moon.</summary>
    public static Sculpture MoonBarrel { get; } = new(c => Barrel(c, isOpen: false));

    /// <summary>What changes when its lid is off.</summary>
    public static Sculpture OpenMoonBarrel { get; } = new(c =>
    {
        // The whole barrel has to exist before it is cut. Only the part around the rim is kept,
        // since the lid changes nothing further down.
        Barrel(c, isOpen: true);
        c.CutBelow(-71);
    });

    private static void Barrel(Clay c, bool isOpen)
    {
        c.Staves(Staves, new(27, 0), new(36, -24), new(36, -54), new(28, -80), 14);
        // The cut goes up to -84, past the rim at -80, so no skin of wood is left across the
        // opening.
        if (isOpen)
            c.Turned(Staves.Turned().Lit(-0.4f), "M0 -62L27 -62L25 -84L0 -84Z", 0.4f, cut: true);
        else
        {
            var lid = Staves.Lit(0.08f);
            c.Turned(lid, "M0 -78L23 -78L23 -81L0 -81Z", 0.6f);
            foreach (var z in new[] { -13.5f, -4.5f, 4.5f, 13.5f })
                c.Groove(lid.Lit(-0.5f), 0.6f, new(-26, -81.5f, z), new(26, -81.5f, z));
        }
        // The radii follow the bulge of the staves; a hoop that is moved up or down needs a new
        // one.
        foreach (var (y, radius) in new[] { (-6f, 29f), (-24, 33.4f), (-58, 33), (-74, 29.6f) })
            c.Hoop(Iron.Lit(0.1f), y, radius, 1.9f);
        using (c.At(0, -41, 34, scale: 5))
            c.Cut(HouseMaterials.SignPaint.Lit(0.2f), HouseFinds.Moon, 0.3f, 0.05f);
        // Filled in after the hollow is cut. Its crown is at -66 - 13 = -79, one unit under the
        // rim.
        if (isOpen)
            c.Ball(new(new(214, 172, 96), Grain.Cloth, 1, 1.4f), new(0, -66, 0), new Vector3(25, 13, 25));
    }

    /// <summary>It waits for a horn.</summary>
    public static Sculpture Gramophone { get; } = new(c =>
    {
        for (var i = 0; i < 3; i++)
            c.Block((Material.Oak with { Carved = 2.7f }).Lit(-0.2f + i * 0.05f), new(i % 2, -3.4f - i * 6.4f, 0), new(64, 6, 34), 2);
        c.Block(Red, new(0, -27, 0), new(42, 16, 31), 2.6f);
        c.Block(Red.Lit(0.16f), new(0, -27, 15.4f), new(33, 10, 2.4f), 1);
        c.Block(Red.Lit(0.12f), new(0, -36, 0), new(47, 4, 35), 1.8f);
        using (c.At(5, -37.4f, 1))
        {
            c.Turned(new(new(46, 42, 54), Grain.None, 1, 0, 0.5f), "M0 0L14.6 0L14.6 -1L0 -1Z", 0.3f);
            c.Turned(new(new(186, 62, 50), Grain.Paper), "M0 -0.6L5 -0.6L5 -1.6L0 -1.6Z", 0.2f);
        }
        // The arm ends about 6 from the middle of the record, just outside the paper label with
        // its radius of 5.
        c.Bend(Brass, 1.7f, 1.4f, 0, new(-16, -37, -6), new(-16, -48, -6), new(-8, -50, -2), new(-1, -40, 3));
        c.Bend(Material.Steel, 0.9f, 0.9f, 0, new(21, -27, 0), new(27, -27, 0), new(27, -21, 0));
        c.Ball(Old, new(27, -19, 0), new Vector3(1.8f, 3, 1.8f));
    });
}
