/*
 * Models the breakfast table, the honey jar in its states and the key that lies inside it. The
 * public properties are static and built once; their builders call the private helpers Key, Jar
 * and Lid, which add shapes to the clay they are given at its current placement. Shut and Spilt
 * thus share one jar and lid, and the two keys share one shape. Up is negative y: the jar stands
 * on 0 and its mouth is at -12.6. Static initialisers run from top to bottom, so the materials
 * have to stay above the sculptures that use them.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The breakfast table with the honey that nobody is to spoon.</summary>
internal static class HoneySet
{
    private static readonly Material
        Honey = new(new(248, 168, 50), Grain.None, 1, 0, 1), Glass = new(new(238, 206, 140), Grain.None, 1, 0, 0.9f),
            Pink = new(new(226, 128, 140), Grain.None, 1, 0, 0.5f),
        Paper = Material.Parchment.Lit(0.2f), Ink = new(new(92, 62, 62), Grain.None), Red = new(new(204, 50, 48), Grain.None),
        Steel = Material.Steel.Lit(0.1f), Gold = new(new(222, 166, 70), Grain.None, 1, 0, 0.5f);

    /// <summary>Seen from so far above.</summary>
    private const float Above = 36;

    /// <summary>A napkin, toast, and a spoon that has tried.</summary>
    public static Sculpture Breakfast { get; } = new Sculpture(c =>
    {
        using (c.At(-14, -0.3f, -15, 20))
        {
            c.Block(Material.Linen.Of(new(240, 228, 206)), default, new(17, 0.6f, 13), 0.3f);
            // Four stripes run each way, at x -6, -2, 2, 6 and z -4.8, -1.6, 1.6, 4.8. They are
            // 0.1 longer than the cloth so that their ends show at its edges, and the two
            // directions lie at different heights, -0.16 and -0.2, so that crossing stripes don't
            // share a surface.
            for (var i = 0; i < 4; i++)
            {
                c.Block(Material.Linen.Of(new(196, 84, 92)), new(i * 4 - 6, -0.16f, 0), new(1.3f, 0.6f, 13.1f), 0.2f);
                c.Block(Material.Linen.Of(new(196, 84, 92)), new(0, -0.2f, i * 3.2f - 4.8f), new(17.1f, 0.6f, 1.1f), 0.2f);
            }
            c.Bend(Steel, 0.7f, 0.45f, 0, new(-8, -1, 3), new(-2, -1, 1), new(1.4f, -1.5f, 0.4f), new(2.4f, -4.6f, -0.4f));
            c.Ball(Steel, new(3, -6.2f, -0.8f), new Vector3(1.4f, 2.1f, 0.6f));
        }
        using (c.At(14, -1, -11, -14, 90, 180))
        {
            c.Cut(new(new(168, 98, 52), Grain.Leather), "M-5 5L-5 -2C-7 -6 -3 -7 0 -7C3 -7 7 -6 5 -2L5 5Z", 1.8f, 0.6f);
            // The bites are cut twice at the same four places. This pass takes them out of the
            // crust; the crumb is laid in afterwards and would fill them again, so the second pass
            // repeats them with radius 1.9 instead of 1.7.
            foreach (var (x, y) in new[] { (4.6f, 3.6f), (2.4f, 5.4f), (6, 1.4f), (5.4f, 5.4f) })
                c.Ball(Paper, new(x, y, 0), 1.7f, join: 0.2f, cut: true);
            c.Cut(new(new(214, 164, 98), Grain.Leather), "M-4.2 4.2L-4.2 -2C-5.8 -5 -3 -6 0 -6C3 -6 5.8 -5 4.2 -2L4.2 4.2Z",
                2.1f, 0.4f);
            foreach (var (x, y) in new[] { (4.6f, 3.6f), (2.4f, 5.4f), (6, 1.4f), (5.4f, 5.4f) })
                c.Ball(Paper, new(x, y, 0), 1.9f, join: 0.2f, cut: true);
        }
        // Crumbs scattered without dice: 5 and 7 share no factor with 9, so nine crumbs get nine
        // different x and nine different z. For i = 2, 10 % 9 = 1 gives x 8 and 14 % 9 = 5 gives z
        // -1.
        for (var i = 0; i < 9; i++)
            c.Ball(new(new(206, 146, 84), Grain.Leather), new(7 + i * 5 % 9, -0.3f, i * 7 % 9 - 6), 0.3f + i % 3 * 0.12f);
    }).Seen(0, Above);

    /// <summary>Set hard as stone; something in it has teeth.</summary>
    public static Sculpture Shut { get; } = new Sculpture(c =>
    {
        c.Jar();
        // A key's shadow, made of round stains: the wide one at y -9 is the bow, those at x 3 the
        // shaft, and the two at x 3.8 the teeth. Skin finds the jar's surface along z for each
        // stain, so the jar has to be there first.
        foreach (var (x, y, radius) in new[] { (3, -9, 1.6f), (3, -7.6f, 0.9f), (3, -6.6f, 0.9f), (3, -5.6f, 0.9f),
            (3, -4.6f, 0.9f), (3, -3.6f, 0.9f), (3.8f, -4.9f, 0.9f), (3.8f, -3.4f, 0.9f) })
            c.Blush(Honey, new(92, 46, 14, 240), c.Skin(new(x, y, 2), Vector3.UnitZ), radius);
        using (c.At(0, -12.6f, 0))
            c.Lid();
    }).Seen(0, Above);

    /// <summary>The tea has won: 0 is jar, lid and honey, 1 the key.</summary>
    public static Sculpture Spilt { get; } = new Sculpture(c =>
    {
        // The two Put calls give the pieces their numbers, so their order must stay: jar, lid and
        // honey first, then the key.
        c.Put(new Sculpture(d =>
        {
            // The last angle, 90, lays the jar on its side. Its widest radius is a little over 5,
            // so an axis 5.4 above the table lets it rest there without sinking in.
            using (d.At(-13, -5.4f, -3, -18, 0, 90))
            {
                d.Jar();
                // Hollows the jar from 8 up to 16, past the rim at 12.6. The radius of 3.4 is the
                // inner radius of the glass ring, which therefore stays whole. It must follow Jar,
                // as there is nothing to cut before.
                d.Turned(Honey, "M0 -8L3.4 -8L3.4 -16L0 -16Z", 0.2f, cut: true);
            }
            // It comes out of the mouth, over the rim, and makes a lake.
            using (d.At(0, -0.4f, 0, 0, -90))
                d.Cut(Honey,
                    "M-4 2C-4 -1 0 -2 4 -1C8 0 11 -3 15 -2C19 -1 18 4 15 5C11 6 12 9 7 10C2 11 -1 9 -3 8C-6 7 -6 4 -4 2Z",
                    1, 0.48f);
            d.Bend(Honey, 2.9f, 1.4f, 2.4f, new(-6, -4.4f, -0.6f), new(-2.4f, -4.2f, 0.6f),
                new(0, -2.4f, 1.4f), new(2.4f, -0.2f, 2.4f));
            using (d.At(-2, -4.7f, -10, 24, 62))
                d.Lid();
        }));
        c.Put(new Sculpture(d =>
        {
            using (d.At(6.4f, -1.7f, 5.6f, 16, -90))
                d.Key(false);
        }));
    }).Seen(0, Above);

    /// <summary>As it comes out of the honey, and rinsed.</summary>
    public static Sculpture StickyKey { get; } = new Sculpture(c => c.Key(true)).Seen(0, 0);

    /// <inheritdoc cref="StickyKey"/>
    public static Sculpture GarageKey { get; } = new Sculpture(c => c.Key(false)).Seen(0, 0);

    /// <summary>The swallow of Harrow House on its bow.</summary>
    private static void Key(this Clay c, bool isSticky)
    {
        c.Cut(Gold, "M0 -3C1.7 -3 3 -1.7 3 0C3 1.7 1.7 3 0 3C-1.7 3 -3 1.7 -3 0C-3 -1.7 -1.7 -3 0 -3Z", 1.1f, 0.4f);
        // Thicker than the bow, 1.3 against 1.1, so that the swallow stands out from the gold.
        c.Cut(Ink,
            "M0 -1.5C0.5 -1.4 0.6 -1 0.6 -0.7C1.6 -1 2.4 -0.3 2.8 0.8C2 0.1 1.2 0 0.5 0.4L0.8 2.1L0 1.2L-0.8 2.1"
                + "L-0.5 0.4C-1.2 0 -2 0.1 -2.8 0.8C-2.4 -0.3 -1.6 -1 -0.6 -0.7C-0.6 -1 -0.5 -1.4 0 -1.5Z",
            1.3f, 0);
        c.Rod(Gold, 0.65f, 0.6f, 0, new(2.6f, 0, 0), new(10.6f, 0, 0));
        // The bits hang from the shaft's axis: with its centre at half its height, a bit of 2.4
        // reaches from y 0 to 2.4.
        foreach (var (x, high) in new[] { (7.4f, 2.4f), (9.6f, 1.8f) })
            c.Block(Gold, new(x, high / 2, 0), new(1.2f, high, 0.9f), 0.25f);
        c.Ball(Gold, new(3.2f, 0, 0), new Vector3(0.6f, 1.1f, 1.1f));
        if (!isSticky)
            return;
        // It hangs from the bow: what makes it a key stays bare.
        c.Bend(Honey, 0.5f, 0.8f, 0, new(-2.7f, 0.4f, 0.5f), new(-1.4f, 2.5f, 0.6f), new(1.2f, 2.5f, 0.6f), new(2.6f, 1, 0.5f));
        foreach (var (x, drop) in new[] { (-1, 4.2f), (1, 6) })
            c.Rod(Honey, 0.6f, 0.5f, 0.8f, new(x, 2.4f, 0.5f), new(x, drop, 0.4f));
    }

    /// <summary>Without its lid. The label forbids the spoon.</summary>
    private static void Jar(this Clay c)
    {
        // The outline keeps off the axis, from 3.4 to 4.2, so turning it gives an open ring and
        // not a plug.
        c.Turned(Glass, "M3.4 -10L4.2 -10L4.2 -12.6L3.4 -12.6Z", 0.3f);
        c.Turned(Paper, "M0 -1L4.8 -1C5.2 -2 5.2 -8 4.7 -9L0 -9Z", 0.5f);
        // The paper begins as a full sleeve. This cut leaves a disc of radius 3.4 round (0, -5),
        // but goes right through and would leave one at the back too; the block after it removes
        // what lies behind z 0. The honey is turned later, so neither cut touches it.
        using (c.At(-1.2f, 0, 0))
            c.Cut(Paper,
                "M-8 -11L8 -11L8 1L-8 1ZM0 -8.4C1.9 -8.4 3.4 -6.9 3.4 -5C3.4 -3.1 1.9 -1.6 0 -1.6"
                    + "C-1.9 -1.6 -3.4 -3.1 -3.4 -5C-3.4 -6.9 -1.9 -8.4 0 -8.4Z",
                40, 0, cut: true);
        c.Block(Paper, new(0, -5, -10), new(20, 20, 20), 0, cut: true);
        c.Turned(Honey, "M0 0L4.6 0C5.2 -0.4 5.2 -8.6 4.4 -9.8L3.8 -10.6L0 -10.6Z", 0.4f);
        // The spoon climbs from lower left to upper right, and its bowl continues the same line at
        // (1.2, -6.2). The red stroke crosses it at (0, -5), the middle of the label.
        c.Bend(Ink, 0.26f, 0.26f, 0, OnLabel(c, -1.6f, -3.4f), OnLabel(c, -0.4f, -4.6f), OnLabel(c, 0.8f, -5.8f));
        c.Ball(Ink, OnLabel(c, 1.2f, -6.2f), new Vector3(0.8f, 0.9f, 0.3f));
        c.Bend(Red, 0.34f, 0.34f, 0, OnLabel(c, -2, -7), OnLabel(c, 0, -5), OnLabel(c, 2, -3));
    }

    /// <summary>
    /// Takes label coordinates, shifts x by the same -1.2 as the label's cut, and drops the point
    /// onto the surface.
    /// </summary>
    private static Vector3 OnLabel(Clay c, float x, float y) => c.Skin(new(x - 1.2f, y, 1), Vector3.UnitZ);

    private static void Lid(this Clay c)
    {
        c.Turned(Pink, "M0 0.6L4.7 0.6L4.7 -1.8L0 -1.8Z", 0.4f);
        // 0.2244 is a full turn divided by 28, so the ribs close the circle evenly; a new count
        // needs a new angle.
        for (var i = 0; i < 28; i++)
            c.Rod(Pink.Lit(0.1f), 0.24f, 0.24f, 0.2f, new(MathF.Sin(i * 0.2244f) * 5, 0.4f, MathF.Cos(i * 0.2244f) * 5),
                new(MathF.Sin(i * 0.2244f) * 5, -1.5f, MathF.Cos(i * 0.2244f) * 5));
    }
}
