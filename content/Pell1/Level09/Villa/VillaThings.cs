using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>What can be carried about the villa, of clay and in true size: the same in room, close-up and bar.</summary>
internal static class VillaThings
{
    public static readonly SKColor Red = new(204, 56, 54);
    private static readonly SKColor[] Pans = [new(214, 70, 62), new(240, 156, 70), new(246, 214, 96), new(98, 168, 104),
        new(64, 112, 190), new(142, 98, 176), new(120, 84, 66)];
    private static readonly Material Brass = Material.Brass, Steel = Material.Steel.Lit(0.1f), Iron = Material.Iron.Lit(0.3f),
        Wood = new(new(202, 150, 96), Grain.Wood), Wicker = new(new(198, 146, 84), Grain.Wood, 1, 0.6f),
        Silk = new(Red, Grain.Cloth, 0.6f, 0.6f), Dark = new(new(50, 42, 56), Grain.None, 1, 0, 0.3f),
        Bone = Glazed(new(228, 218, 196)), Sheet = new(new(232, 220, 194), Grain.Paper);

    public static Material Enamel(SKColor colour) => new(colour, Grain.None, Gloss: 0.35f);

    public static Material Glazed(SKColor colour) => new(colour, Grain.None, 1, 0, 0.5f);

    /// <summary>A bow saw.</summary>
    public static Sculpture Saw { get; } = new(c =>
    {
        var teeth = string.Concat(Enumerable.Range(0, 20).Select(i => $"L{19 - i * 2} 0L{18 - i * 2} -1.5"));
        c.Cut(Steel, $"M-20 -4L20 -4L20 -1.5{teeth}Z", 0.6f, 0.1f);
        c.Bend(Glazed(Red), 1.5f, 1.5f, 0, new(-20, -2.6f, 0), new(-20.6f, -9, 0), new(-14, -15, 0), new(0, -16.4f, 0),
            new(13, -15.4f, 0), new(20, -10, 0), new(21, -2.6f, 0));
        c.Bend(Wood, 1.9f, 1.8f, 0, new(14, -15, 0.4f), new(19.4f, -11, 0.4f), new(21, -5, 0.4f));
        foreach (var x in new[] { -20f, 21 })
            c.Ball(Brass, new(x, -2.8f, 0.8f), new Vector3(1.7f, 1.7f, 1.2f));
        c.Chips(Steel, 0.7f, new(0, -16.2f, 0), new(-0.3f, 0.1f, 1), new(0.2f, -0.3f, 1));
    });

    /// <summary>For apple trees: short, and a little crooked.</summary>
    public static Sculpture Ladder { get; } = new(c =>
    {
        for (var i = 0; i < 7; i++)
            c.Rod(Wood.Lit(i % 2 * 0.1f), 1.7f, 1.7f, 0, new(-17 + i, -12 - i * 17, 0), new(17 - i, -11.4f - i * 17, 0));
        foreach (var side in new[] { -1, 1 })
            c.Bend(Wood.Lit(-0.06f), 2.7f, 2.1f, 0, new(side * 18, -2.4f, 0), new(side * 15, -60, 0.4f), new(side * 12, -126, 0));
        c.Rod(Glazed(new(206, 196, 176)), 2, 2, 0, new(-14.6f, -63.4f, 0.4f), new(14.6f, -62.6f, 0.4f));       // mended once
    });

    /// <summary>A flat lever of brass that ends in a scroll, with a square pin.</summary>
    public static Sculpture Handle { get; } = new(c =>
    {
        using var middle = c.At(0, -3.6f, 0);
        using (c.At(0, 0, 0, 0, 90))
        {
            c.Turned(Brass, "M0 0L1.5 0L1.3 -4.4L0 -4.4Z", 0.4f);
        }
        c.Block(Brass.Lit(-0.06f), default, new(6.2f, 6.2f, 1.4f), 0.5f);
        using (c.At(0, 0, 4.2f))
        {
            c.Cut(Brass, "M-2 -1.9L2 -1.9C5 -1.9 7 -0.9 11.4 -1.5L11.4 0.1C7 1 5 1.9 2 1.9L-2 1.9Z", 1.5f, 0.4f);
            c.Bend(Brass, 0.8f, 0.5f, 0.3f, new(10.6f, -0.7f, 0), new(13.4f, -0.6f, 0), new(14.8f, 1.2f, 0), new(13.4f, 3, 0), new(11.6f, 2.2f, 0),
                new(12.2f, 0.9f, 0), new(13.2f, 1.3f, 0));
        }
        c.Block(Steel, new(0, 0, -3), new(1.3f, 1.3f, 5), 0.2f);
    });

    /// <summary>Eight notches, and a knob at its end.</summary>
    public static Sculpture Rod { get; } = new(c =>
    {
        c.Rod(Brass.Lit(-0.3f), 0.9f, 0.9f, 0, new(-13, -1.9f, 0), new(13, -1.9f, 0));
        for (var i = 0; i < 9; i++)
            c.Rod(Brass, 1.35f, 1.35f, 0, new(-9.4f + i * 2.65f, -1.9f, 0), new(-8.4f + i * 2.65f, -1.9f, 0));
        c.Ball(Brass.Lit(0.06f), new(-13, -1.9f, 0), 1.9f);
    });

    /// <summary>Its tail has five bows.</summary>
    public static Sculpture Kite { get; } = new(c =>
    {
        var cloth = new[] { new SKColor(206, 132, 112), new(222, 184, 122), new(132, 152, 172), new(222, 206, 180) };
        using var middle = c.At(0, -66, 0, roll: 5);
        foreach (var (i, quarter) in new[] { "M0 -20L0 0L-17 0Z", "M0 -20L17 0L0 0Z", "M0 0L17 0L0 26Z", "M-17 0L0 0L0 26Z" }.Index())
            c.Cut(new(cloth[i], Grain.Cloth), quarter, 0.8f, 0.25f);
        c.Rod(Wood, 0.6f, 0.6f, 0, new(0, -20.6f, 0.7f), new(0, 26.6f, 0.7f));
        c.Rod(Wood, 0.6f, 0.6f, 0, new(-17.8f, 0, 0.7f), new(17.8f, 0, 0.7f));
        c.Stitches(Sheet, 9, new(-15, -1.6f, 0.8f), new(-1.4f, -18, 0.8f), 0.24f);
        using (c.At(7, 7, 0.5f, roll: 24))
            c.Block(new(new(176, 84, 78), Grain.Cloth), default, new(5.4f, 5, 0.6f), 0.2f);
        Vector3[] tail = [new(0, 26, 0), new(-9, 31, 0.8f), new(-1, 37, 1), new(10, 36, 1), new(13, 46, 1), new(2, 50, 1),
            new(-9, 48, 1), new(-13, 57, 1), new(-4, 62, 1)];
        c.Bend(Sheet, 0.4f, 0.4f, 0, tail);
        foreach (var (i, at) in new[] { tail[1], tail[3], tail[4], tail[6], tail[8] }.Index())
            c.Bow(Silk, at + new Vector3(0, 0, 0.6f), 4.4f, new[] { 20, -16, 60, 12, -50 }[i]);
    });

    /// <summary>A ribbon tied to a bow.</summary>
    public static Sculpture RedBow { get; } = new(c => c.Bow(Silk, new(0, -6, 0), 8));

    public static Sculpture Poker { get; } = new(c =>
    {
        c.Rod(Iron, 0.8f, 0.9f, 0, new(0, -3, 0), new(0, -48, 0));
        c.Bend(Iron, 0.9f, 0.5f, 0.4f, new(0, -9, 0), new(3.4f, -8, 0), new(4.6f, -4, 0));
        c.Rod(Iron, 0.9f, 0.3f, 0.4f, new(0, -6, 0), new(0, -0.4f, 0));
        for (var i = 0; i < 5; i++)
            c.Ball(Brass.Lit(i % 2 * 0.08f), new(0, -48.6f - i * 2, 0), new Vector3(1.6f, 1.3f, 1.6f));
        c.Ball(Brass, new(0, -60, 0), 2.4f);
    });

    /// <summary>Heavy, and new: steel with a round bow.</summary>
    public static Sculpture ArchiveKey { get; } = new(c =>
    {
        using var middle = c.At(0, -3.4f, 0);
        c.Ring(Steel.Lit(0.12f), new(-6, 0, 0), 2.7f, 0.7f);
        c.Rod(Steel.Lit(0.12f), 0.8f, 0.8f, 0.4f, new(-3.2f, 0, 0), new(8, 0, 0));
        foreach (var x in new[] { -2.4f, -1 })
            using (c.At(x, 0, 0, 90))
                c.Ring(Steel, default, 0.9f, 0.45f);
        c.Cut(Steel.Lit(0.12f), "M4.4 0L8 0L8 3L7 3L7 2L6.4 2L6.4 3.4L5.4 3.4L5.4 2.2L4.4 2.2Z", 0.9f, 0.2f);
    });

    public static Sculpture TinyKey { get; } = new(c =>
    {
        using var middle = c.At(0, -1.9f, 0);
        c.Heart(Brass, new(-3.2f, 0, 0), 1.8f);
        c.Ball(Dark, new(-3.2f, -0.2f, 0.7f), new Vector3(0.5f, 0.5f, 0.3f));
        c.Rod(Brass, 0.5f, 0.5f, 0.3f, new(-1.8f, 0, 0), new(4, 0, 0));
        c.Cut(Brass, "M2 0L4 0L4 1.7L3.3 1.7L3.3 1L2.7 1L2.7 1.7L2 1.7Z", 0.7f, 0.15f);
    });

    /// <summary>Its bow is a clover leaf. It is without its card, as in a lock, and its tip points to the right.</summary>
    public static Sculpture CabinetKeyAlone { get; } = new(c =>
    {
        var copper = Material.Copper.Lit(0.06f);
        foreach (var (x, y) in new[] { (-6.6f, 0f), (-4.6f, -1.8f), (-4.6f, 1.8f) })
            c.Ring(copper, new(x, y, 0), 1.3f, 0.6f);
        c.Rod(copper, 0.7f, 0.7f, 0.4f, new(-4, 0, 0), new(7, 0, 0));
        c.Cut(copper, "M4 0L7 0L7 2.8L6 2.8L6 1.6L5 1.6L5 2.8L4 2.8Z", 0.9f, 0.2f);
    });

    /// <summary>A card hangs on it.</summary>
    public static Sculpture CabinetKey { get; } = new(c =>
    {
        using var middle = c.At(0, -5, 0);
        c.Put(CabinetKeyAlone);
        c.Bend(new(new(72, 118, 128), Grain.Cloth), 0.4f, 0.4f, 0, new(-6.6f, 1, 0), new(-5, 5, 0.4f), new(0, 5.4f, 0.6f), new(2, 3.6f, 0.7f));
        using (c.At(4.6f, 4.4f, 0.6f, roll: 10))
            c.Block(Sheet, default, new(6.4f, 3, 0.5f), 0.2f);
    });

    public static Sculpture Spanner { get; } = new(c =>
    {
        c.Block(Steel, new(0, -13, 0), new(3, 17, 1.6f), 0.6f);
        c.Ball(Steel, new(0, -23, 0), new Vector3(4.6f, 4.6f, 1.3f), join: 0.8f);
        c.Ball(Steel, new(0, -3.8f, 0), new Vector3(3.6f, 3.6f, 1.2f), join: 0.8f);
        using (c.At(0, -24.6f, 0, 0, 0, 14))
            c.Block(Steel, new(0, -2, 0), new(3.9f, 7.4f, 5), 0.2f, cut: true);
        using (c.At(0, -3.8f, 0))
            c.Cut(Steel, Makings.Hexagon, 5, 0.1f, cut: true);
        c.Block(Glazed(new(96, 132, 150)), new(0, -13.4f, 0), new(3.4f, 9, 2), 0.7f);
    });

    /// <summary>A hamper for two, with a padlock that means it.</summary>
    public static Sculpture Basket { get; } = new(c =>
    {
        Hamper(c);
        using (c.At(0, -19, -11))
            HamperLid(c);
        c.Block(Material.Leather, new(0, -17, 11.6f), new(4, 9, 1.2f), 0.5f);
        using (c.At(0, -7.4f, 12.6f, scale: 0.9f))
            c.Put(Finds.Padlock);
    });

    /// <summary>The same with its lid thrown back.</summary>
    public static Sculpture BasketOpen { get; } = new(c =>
    {
        Hamper(c);
        using (c.At(0, -19, -11.6f, nod: -104))
        {
            HamperLid(c);
            c.Block(new(new(182, 60, 58), Grain.Cloth), new(0, 0.9f, 11), new(32, 0.8f, 19), 0.3f);
        }
    });

    /// <summary>Woven: 36 wide, 22 deep, 19 high, and hollow.</summary>
    private static void Hamper(Clay c)
    {
        c.Block(Wicker.Lit(-0.42f), new(0, -9, 0), new(35, 18, 21), 1);
        c.Block(new(new(176, 62, 58), Grain.Cloth), new(0, -11, 0), new(31.6f, 18, 17.6f), 0.6f, cut: true);
        for (var row = 0; row < 6; row++)
        {
            for (var i = 0; i < 10; i++)
                c.Ball((i + row) % 2 == 0 ? Wicker : Wicker.Lit(-0.14f), new(-15.8f + i * 3.5f, -1.7f - row * 3, 10.6f),
                    new Vector3(2.2f, 1.6f, (i + row) % 2 == 0 ? 1.3f : 0.8f));
            for (var i = 0; i < 6; i++)
                foreach (var side in new[] { -1, 1 })
                    c.Ball((i + row) % 2 == 0 ? Wicker : Wicker.Lit(-0.14f), new(side * 17.6f, -1.7f - row * 3, -8.7f + i * 3.5f),
                        new Vector3((i + row) % 2 == 0 ? 1.3f : 0.8f, 1.6f, 2.2f));
        }
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(Wicker.Lit(0.1f), 1.3f, 1.3f, 0, new(-17.6f, -18.4f, side * 10.6f), new(17.6f, -18.4f, side * 10.6f));
            c.Rod(Wicker.Lit(0.1f), 1.3f, 1.3f, 0, new(side * 17.6f, -18.4f, -10.6f), new(side * 17.6f, -18.4f, 10.6f));
            c.Bend(Material.Leather, 0.9f, 0.9f, 0, new(side * 18.6f, -12, -4), new(side * 21, -9, -2), new(side * 21, -9, 2), new(side * 18.6f, -12, 4));
        }
    }

    /// <summary>It turns about its far edge.</summary>
    private static void HamperLid(Clay c)
    {
        c.Block(Wicker.Lit(-0.36f), new(0, -0.4f, 11), new(36, 2, 22.4f), 0.8f);
        for (var row = 0; row < 6; row++)
            for (var i = 0; i < 10; i++)
                c.Ball((i + row) % 2 == 0 ? Wicker.Lit(0.06f) : Wicker.Lit(-0.1f), new(-15.8f + i * 3.5f, -1.6f, 2 + row * 3.6f),
                    new Vector3(2.2f, (i + row) % 2 == 0 ? 1.2f : 0.8f, 1.9f));
    }

    /// <summary>Shut, its clasp in front. Children have tried all its colours on the lid.</summary>
    public static Sculpture Paintbox { get; } = new(c =>
    {
        c.Block(Bone, new(0, -9, 0), new(30, 18, 3.6f), 1.4f);
        c.Block(Glazed(new(84, 140, 160)), new(0, -9, 1.1f), new(26, 14, 2), 1);
        // A palette is painted on its lid.
        using (c.At(0, 0, 1.4f))
            c.Cut(new(new(226, 176, 112), Grain.Wood), "M-11 -9C-11 -13.6 -4 -15.4 3 -15.2C9 -15 11.4 -12 11 -9.4C10.6 -7.6 6.8 -8.4 6.4 -6.4C6.2 -4 3 -2.8 -1.4 -2.9C-7 -3 -11 -5 -11 -9Z", 2.2f, 0.4f);
        c.Ball(Glazed(new(84, 140, 160)), new(2.6f, -5.8f, 2.4f), new Vector3(1.5f, 1.1f, 0.5f));
        foreach (var (i, at) in new Vector3[] { new(-8.4f, -7.6f, 2.2f), new(-7.4f, -11.2f, 2.2f), new(-3.6f, -13, 2.2f), new(0.6f, -13.2f, 2.2f),
            new(4.6f, -12.8f, 2.2f), new(8, -11, 2.2f), new(-4.6f, -5.4f, 2.2f) }.Index())
            c.Ball(Glazed(Pans[i]), at, new Vector3(1.7f, 1.4f, 0.7f));
        c.Block(Brass, new(0, -0.4f, 0.6f), new(4.4f, 2.6f, 3.4f), 0.5f);
    });

    /// <summary>Open: seven colours, of which the blue one is used up, and three brushes. It stands upright, its lid above.</summary>
    public static Sculpture PaintboxOpen { get; } = new(c =>
    {
        c.Block(Bone, new(0, -28, -1), new(46, 19, 2.2f), 1.4f);
        c.Block(Glazed(new(216, 212, 200)), new(0, -28, 0.3f), new(42, 15.4f, 1), 0.6f);
        foreach (var (x, y, size, colour) in new[] { (-15f, -30f, 2.6f, Pans[0]), (-9, -26, 2.2f, Pans[4]), (-2, -30, 3, Pans[4].Lit(0.2f)),
            (5, -26.4f, 2.6f, Pans[4].Lit(-0.1f)), (11, -30, 2.1f, Pans[2]), (16, -26, 2.3f, Pans[3]) })
            c.Ball(Glazed(colour), new(x, y, 0.8f), new Vector3(size, size * 0.7f, 0.35f));
        foreach (var x in new[] { -14f, 14 })
            c.Rod(Brass, 0.8f, 0.8f, 0, new(x - 2, -18.4f, 0.8f), new(x + 2, -18.4f, 0.8f));
        c.Block(Bone, new(0, -9, 0), new(46, 18, 4), 1.4f);
        for (var i = 0; i < Pans.Length; i++)
        {
            var x = -18.6f + i * 6.2f;
            c.Block(Bone.Lit(-0.2f), new(x, -13.6f, 2), new(5.5f, 5.6f, 2.4f), 0.5f, cut: true);
            if (i == 4)
                c.Ball(Glazed(Pans[4]), new(x + 1.4f, -11.6f, 0.9f), new Vector3(1, 0.6f, 0.3f));
            else
                c.Block(new(Pans[i], Grain.Stone, 1, 0.3f, 0.2f), new(x, -13.6f, 1.3f), new(4.8f, 4.9f, 1.7f), 0.8f);
        }
        c.Block(Bone.Lit(-0.12f), new(0, -5, 2), new(42.4f, 7.6f, 2.2f), 0.7f, cut: true);
        for (var i = 0; i < 3; i++)
            using (c.At(-18 + i * 0.8f, -7.4f + i * 2.4f, 2, roll: 90))
                BrushOf(c, Pans[new[] { 0, 3, 2 }[i]]);
    });

    public static Sculpture Brush { get; } = new(c => BrushOf(c, new(64, 112, 190)));

    /// <summary>Upright, its hair above: 34 high.</summary>
    private static void BrushOf(Clay c, SKColor handle)
    {
        c.Rod(Glazed(handle), 0.35f, 0.85f, 0, new(0, -0.4f, 0), new(0, -24, 0));
        c.Rod(Steel.Lit(0.1f), 0.95f, 0.85f, 0, new(0, -24, 0), new(0, -28, 0));
        c.Ball(new(new(106, 68, 48), Grain.Cloth), new(0, -31, 0), new Vector3(1.15f, 3.4f, 1));
    }

    public static Sculpture TinPlate { get; } = new(c =>
    {
        using var standing = c.At(0, -12, 0, 0, 90);
        c.Turned(Bone, "M0 0.4L7.6 0.4L8.4 -0.6L12 -1.6L12 -2L8.2 -1.4L7.6 -0.4L0 -0.4Z", 0.25f);
        c.Hoop(Glazed(new(52, 92, 168)), -1.8f, 12, 0.5f);
    });

    /// <summary>The same as it stands on the ground.</summary>
    public static void PlateOnGround(Painter p, float x, float y, float width, bool isFull) =>
        p.PutAt((isFull ? FullPlate : EmptyPlate).Seen(0, 24), x, y, width / 25);

    public static Sculpture EmptyPlate { get; } = new(c =>
    {
        using var lying = c.At(0, -1, 12, nod: -90);
        c.Put(TinPlate);
    });

    public static Sculpture FullPlate { get; } = new(c =>
    {
        c.Put(EmptyPlate);
        for (var i = 0; i < 7; i++)
            using (c.At(-4.6f + i % 4 * 3.2f + i / 4 * 1.6f, -1.8f - i / 4 * 1.4f, i % 2 * 3.4f - 1.4f, i * 40, -70 + i % 3 * 10))
                Biscuit(c, 3);
    });

    /// <summary>With oats in it; it faces the viewer.</summary>
    private static void Biscuit(Clay c, float radius)
    {
        var crust = new Material(new(206, 150, 84), Grain.Stone, 1, 0.6f);
        c.Ball(crust, default, new Vector3(radius, radius, radius * 0.32f));
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            c.Ball(crust.Lit(0.3f), new Vector3(sin, cos, 0) * radius * (0.25f + i * 0.1f) + new Vector3(0, 0, radius * 0.28f),
                new Vector3(radius * 0.16f, radius * 0.1f, radius * 0.08f));
        }
    }

    /// <summary>A paper bag, and what looks out of it.</summary>
    public static Sculpture Biscuits { get; } = new(c =>
    {
        foreach (var (x, y, turn) in new[] { (-4.6f, -13.4f, -10f), (0.4f, -16, 6), (5, -13, 16) })
            using (c.At(x, y, x * 0.2f, turn))
                Biscuit(c, 5);
        var paper = new Material(new(112, 152, 176), Grain.Paper);
        c.Garment(paper, 0.9f, 0, (new(0, -9, 0), 9.4f, 4.8f), (new(0.3f, -5, 0), 8.8f, 4.8f), (new(0, 0, 0), 9, 5));
    });

    /// <summary>An iron crank with a red grip, and a square socket.</summary>
    public static Sculpture Crank { get; } = new(c =>
    {
        c.Ball(Iron, new(-9, -4, 0), new Vector3(3.6f, 3.6f, 2));
        c.Block(Dark, new(-9, -4, 2), new(2.4f, 2.4f, 3), 0.1f, cut: true);
        c.Bend(Iron, 1.6f, 1.4f, 0.6f, new(-7, -4, 0), new(0, -4.4f, 0), new(6, -4, 0), new(8, -7, 0.4f));
        c.Rod(Iron, 1.2f, 1.2f, 0.4f, new(8, -7, 0.4f), new(8, -16, 0.4f));
        c.Rod(Glazed(Red), 2.2f, 2, 0, new(8, -9.6f, 0.4f), new(8, -16, 0.4f));
        c.Ball(Brass, new(8, -18, 0.4f), 1.2f);
    });

    /// <summary>Long, with a hook of brass.</summary>
    public static Sculpture Pole { get; } = new(c =>
    {
        c.Rod(Wood, 1.9f, 1.6f, 0, new(0, -1.6f, 0), new(0, -152, 0));
        c.Rod(Brass, 2.3f, 2, 0, new(0, -142, 0), new(0, -153, 0));
        c.Bend(Brass, 1.2f, 0.9f, 0, new(0, -152, 0), new(0, -161, 0), new(3, -165, 0), new(6.6f, -162, 0), new(6.4f, -156, 0));
        c.Rod(Material.Leather, 2.4f, 2.4f, 0, new(0, -34, 0), new(0, -50, 0));
    });

    /// <summary>Clear glass, and a wire in it. It stands on its socket.</summary>
    public static Sculpture Bulb(bool isLit = false) => isLit ? Lit : Unlit;

    private static readonly Sculpture Lit = BulbOf(isLit: true), Unlit = BulbOf(isLit: false);

    private static Sculpture BulbOf(bool isLit) => new(c =>
    {
        c.Turned(Dark, "M0 0L0.8 0L1.4 -0.8L0 -0.8Z", 0.2f);
        c.Turned(Brass, "M0 -0.8L1.3 -0.8L1.5 -4L0 -4Z", 0.2f);
        for (var i = 0; i < 4; i++)
            c.Hoop(Brass.Lit(0.05f), -1.3f - i * 0.75f, 1.45f, 0.4f);
        c.Bend(isLit ? new(new(255, 236, 160), Grain.None) { Glow = 1 } : Dark, 0.2f, 0.2f, 0, new(-0.8f, -4, 0), new(-1.5f, -9, 0),
            new(-0.6f, -7.8f, 0), new(0, -9.4f, 0), new(0.6f, -7.8f, 0), new(1.5f, -9, 0), new(0.8f, -4, 0));
        const string pear = "M0 -4L1.5 -4C1.7 -5.6 4 -7 4 -9.8C4 -12.6 2 -14 0 -14Z";
        c.Turned(isLit ? new(new(255, 214, 128), Grain.None, 1, 0, 0.6f) { Glow = 0.7f }
            : new(new(214, 220, 216), Grain.None, 1, 0, 1) { Clear = 0.55f }, pear, 0.2f);
    });

    public static Sculpture Bulbs { get; } = new(c =>
    {
        foreach (var (x, turn) in new[] { (-3.4f, -12f), (4.2f, 16) })
            using (c.At(x, -0.4f, turn * 0.02f, roll: turn))
                c.Put(Unlit);
    });

    /// <summary>A roll of film in its tin, its end out.</summary>
    public static Sculpture Film { get; } = new(c =>
    {
        var film = new Material(new(70, 48, 52), Grain.None, 1, 0, 0.7f);
        using (c.At(0, -8, 0, 0, 90))
        {
            c.Turned(Steel, "M0 1.4L8 1.4L8 -1.8L7.2 -1.8L7.2 0L0 0Z", 0.25f);
            for (var r = 6.4f; r > 2.4f; r -= 0.8f)
                c.Hoop(film.Lit(r % 1.6f > 0.8f ? 0.18f : 0), -1, r, 0.5f);
            c.Turned(Steel.Lit(0.1f), "M0 0L2.4 0L2.2 -2L0 -2Z", 0.3f);
        }
        c.Bend(film, 0.5f, 0.5f, 0, new(0, -1.2f, 1.2f), new(6, -0.6f, 1.4f), new(11, -1.6f, 1.4f), new(15, -0.4f, 1.4f));
        c.Block(Sheet, new(0, -13, 2), new(9.4f, 3, 0.5f), 0.2f);
        c.Write(Dark, "41–60", 0, -12, 2.4f, 2.8f, Writing.Typewriter, 0.25f);
    });

    /// <summary>Half a wooden tag. Both together say 48.</summary>
    /// <param name="isSeen">From its front, where the number stands.</param>
    public static Sculpture Half(bool isFirst, bool isSeen = true) => Halves[(isFirst ? 0 : 1) + (isSeen ? 0 : 2)];

    private static readonly Sculpture[] Halves = [.. new[] { (true, true), (false, true), (true, false), (false, false) }
        .Select(half => HalfOf(half.Item1, half.Item2))];

    private static Sculpture HalfOf(bool isFirst, bool isSeen) => new(c =>
    {
        c.Cut(Wood.Lit(0.1f), isFirst ? "M-5 0L4.6 0L3.4 -4L5 -7L3.6 -10L4.8 -14L-3 -14L-5 -11.6Z"
            : "M5 0L-4.4 0L-5.6 -4L-4 -7L-5.4 -10L-4.2 -14L3 -14L5 -11.6Z", 1.4f, 0.4f);
        var hole = new Vector3(isFirst ? -2.6f : 2.6f, -12, 0.6f);
        c.Ring(Brass, hole, 0.9f, 0.35f);
        c.Bend(new(new(214, 200, 168), Grain.Cloth), 0.3f, 0.3f, 0, hole + new Vector3(0, 0, 0.4f), hole + new Vector3(0.6f, -3, 0.5f),
            hole + new Vector3(-0.6f, -5, 0), hole + new Vector3(-0.8f, -2, -0.6f));
        if (isSeen)
            c.Write(new(new(128, 44, 40), Grain.None, 1, 0, 0.3f), isFirst ? "4" : "8", 0, -1.8f, 0.8f, 11, thick: 0.5f);
        else
            for (var i = 0; i < 3; i++)       // only its back is seen: whichever half it is
                c.Rod(Wood.Lit(-0.3f), 0.2f, 0.2f, 0, new(-3 + i, -3 - i * 2.4f, 0.75f), new(1.6f + i * 0.4f, -3.4f - i * 2.4f, 0.75f));
    });

    /// <summary>Upright, its sign on the cover.</summary>
    public static Sculpture Folder(SKColor card, Action<Clay>? onCover = null) => new(c =>
    {
        var worn = new Material(card, Grain.Paper, 1, 1);
        c.Cut(worn.Lit(-0.22f), "M-11 0L12 0L12 -28L2 -28L0 -30.4L-9 -30.4L-11 -28Z", 0.8f, 0.25f);
        for (var i = 0; i < 4; i++)
            using (c.At(0.4f - i * 0.2f, -0.4f, 0.7f + i * 0.5f, roll: i % 2 * 1.4f - 0.6f))
                c.Block(Sheet.Lit(-i % 2 * 0.1f), new(0, -13.4f, 0), new(21.4f, 26.4f, 0.4f), 0.15f);
        using (c.At(0, 0, 3, 0, -1.5f))
        {
            c.Cut(worn, "M-11.6 0L11 0L11 -26L-11.6 -26Z", 0.8f, 0.3f);
            c.Blush(worn, new(96, 68, 46, 80), new(10, -1, 0), 6);
            c.Blush(worn, new(96, 68, 46, 70), new(-10, -25, 0), 5);
            onCover?.Invoke(c);
        }
        c.Bend(Steel, 0.3f, 0.3f, 0, new(-6, -25, 3.8f), new(-6, -29, 3), new(-4.6f, -29, 3), new(-4.6f, -23.6f, 3.8f));
    });

    private static readonly Material Ink = new(new(74, 56, 78), Grain.None, 1, 0, 0.2f);

    /// <summary>What stands for number 48, pressed out of dark enamel: about 10 high.</summary>
    public static void Feather(Clay c, float x, float y, float z, float scale = 1, float turn = 24)
    {
        using var place = c.At(x, y, z, roll: turn, scale: scale);
        c.Cut(Ink, "M0 1C-2.6 -0.6 -3 -3.6 -2.4 -6C-1.6 -8.8 0.4 -11 2.4 -12C3.4 -9 3.2 -5 2 -2.4L0.9 -3L1.3 -1.2C1 -0.2 0.4 0.6 0 1Z", 0.8f, 0.25f);
        c.Bend(Ink.Lit(0.4f), 0.3f, 0.16f, 0, new(-0.9f, 4, 0.3f), new(0, -1, 0.5f), new(1.7f, -9.6f, 0.5f));
    }

    public static Sculpture File48 { get; } = Folder(new(156, 164, 180), c => Feather(c, -1, -8.4f, 0.8f, 1.15f));

    /// <summary>As long as nobody knows its sign.</summary>
    public static Sculpture SomeFile48 { get; } = Folder(new(156, 164, 180), c => c.Write(Ink, "48", 0, -8, 0.6f, 12));

    /// <summary>His name on a card, and a red ribbon round it all.</summary>
    public static Sculpture NoonFile { get; } = Folder(new(196, 170, 130), c =>
    {
        c.Block(Sheet, new(1.6f, -20.4f, 0.5f), new(12.4f, 5, 0.6f), 0.2f);
        c.Block(Silk, new(0, -9.6f, 0.5f), new(23.4f, 2, 0.8f), 0.3f);
        c.Block(Silk, new(-6.4f, -13, 0.6f), new(2, 26.6f, 0.8f), 0.3f);
        c.Bow(Silk, new(-6.4f, -9.6f, 1.4f), 5);
    });

    /// <summary>The four strips that lay in the folder.</summary>
    public static Figure Photo { get; } = new(new SKRect(-200, -330, 210, 4), p =>
    {
        for (var i = 0; i < ClayPhoto.Strips; i++)
            p.Put(new Prop(ClayPhoto.Strip(i)) { Turn = i * 5 - 8, Relief = 0.1f }, -146 + i * 98, -4 - i % 2 * 8, 310, Footing.Lying);
    });

    // ---- the bag

    public static Sculpture Lens => LostFinds.Lens;
    public static Sculpture Coins => LostFinds.Coins;
    public static Sculpture PenFiller => LostFinds.PenFiller;
    public static Sculpture LetterKnife => LostFinds.LetterKnife;
    public static Sculpture Pen => LostFinds.Pen;
}
