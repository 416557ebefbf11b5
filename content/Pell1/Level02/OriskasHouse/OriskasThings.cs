using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>What Velmira takes along from Oriska's house, of clay: mint, pink and chrome. What is long lies across.</summary>
internal static class OriskasThings
{
    private static readonly Material
        MintPaint = Glaze(new(122, 194, 168)), PinkPaint = Glaze(new(226, 132, 144)), Chrome = Material.Steel.Lit(0.25f),
            Leaves = new(new(230, 222, 202), Grain.Paper, 1, 0.4f), Wood = Walnut.Lit(0.14f) with { Gloss = 0.25f },
        Bamboo = new(new(206, 164, 92), Grain.Wood, 0.6f, 0.5f, 0.2f), Liquid = Glass(new(74, 128, 214)),
        Cracker = new(new(214, 150, 82), Grain.Stone, 0.7f, 0.6f), Wool = new(new(226, 224, 226), Grain.Cloth, 1, 0.8f),
        Ribbon = Cloth(new(226, 180, 72));

    /// <summary>For those who were brave. Oriska sticks them on everything that has held still.</summary>
    public static Sculpture Sticker { get; } = new(c =>
    {
        c.Ball(Makings.Glaze(new(96, 172, 150)), default, new Vector3(8.4f, 8.4f, 0.5f));
        c.Ball(Makings.Glaze(Makings.Cream), new(0, 0, 0.3f), new Vector3(7, 7, 0.5f));
        c.Cut(Makings.Glaze(new(222, 104, 120)), "M0 5C-7 0 -6 -5 -3 -5C-1 -5 0 -3.4 0 -2.6C0 -3.4 1 -5 3 -5C6 -5 7 0 0 5Z", 2.2f, 0.3f);
    });

    /// <summary>Its hose lies around it.</summary>
    public static Sculpture FootPump { get; } = new(c =>
    {
        c.Bend(Dark, 0.8f, 0.8f, 0, new(8, -2, 0), new(12.4f, -3, 3), new(9, -1, 8), new(-2, -1, 9), new(-11, -1, 7),
            new(-12, -1, 2));
        c.Block(Steel, new(0, -0.8f, 0), new(21, 1.6f, 8), 0.6f);
        foreach (var z in new[] { -3.2f, 3.2f })
        {
            c.Rod(Chrome, 0.75f, 0.75f, 0, new(-8.6f, -1.6f, z), new(6.6f, -10, z));
            c.Rod(Chrome, 0.75f, 0.75f, 0, new(8.4f, -1.6f, z), new(-5.4f, -9.4f, z));
        }
        c.Rod(MintPaint, 2.3f, 2.3f, 0, new(-5.4f, -2.8f, 0), new(3, -7.4f, 0));
        c.Rod(Chrome, 0.8f, 0.8f, 0, new(3, -7.4f, 0), new(6, -9.2f, 0));
        c.Block(Dark, new(-5, -10.8f, 0), new(10, 2, 8), 0.7f);
        for (var i = 0; i < 6; i++)
            c.Rod(Dark.Lit(0.2f), 0.35f, 0.35f, 0, new(-8.8f + i * 1.5f, -11.8f, -3.4f), new(-8.8f + i * 1.5f, -11.8f, 3.4f));
        c.Gauge(new(7.4f, -11.6f, 1.4f), 2.7f);
    });

    public static Sculpture Secateurs { get; } = new(c =>
    {
        c.Cut(Steel, "M0.6 -1C-2.4 1.6 -6.4 3.2 -10.4 1.6C-8.4 0.8 -5.6 0.4 -2.6 -1.4Z", 0.8f, 0.15f);
        using (c.At(0, 0, 0.7f))
            c.Cut(Chrome, "M0.8 1C-2.6 -2.8 -7 -4.2 -11.2 -2.6C-9.8 -0.8 -5.8 1.4 -1.8 1.8Z", 0.7f, 0.15f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(PinkPaint, 0.9f, 1.35f, 0, new(-0.6f, -side * 0.8f, side * 0.4f), new(2.4f, side * 1.2f, 0),
                new(6.4f, side * 3.6f, 0), new(11, side * 3.2f, 0));
            c.Ball(PinkPaint.Lit(0.15f), new(11.4f, side * 3.1f, 0), 1.5f);
        }
        c.Bend(Steel, 0.35f, 0.35f, 0, new(3.6f, -1.6f, 0), new(4.6f, -0.6f, 0.8f), new(3.8f, 0.4f, 0), new(4.4f, 1.6f, 0.4f));
        c.Ball(Brass, new(-0.6f, 0, 1.2f), new Vector3(1.1f, 1.1f, 0.5f));
    });

    /// <summary>Grandfather's keys. Nobody knows what all of them open.</summary>
    public static Sculpture CarKeys { get; } = new(c =>
    {
        Material[] metals = [Brass, Steel, Material.Copper, Steel.Lit(-0.2f)];
        for (var i = 0; i < 8; i++)
            using (c.At(0, 0, i % 3 * 0.8f - 0.8f, 0, 0, 62 - i * 14))
            {
                c.Ring(metals[i % 4], new(0, 5.4f, 0), 1.5f, 0.55f);
                c.Rod(metals[i % 4], 0.55f, 0.5f, 0.4f, new(0, 7, 0), new(0, 13.4f, 0));
                for (var tooth = 0; tooth < 3; tooth++)
                    c.Block(metals[i % 4], new(0.9f, 12.8f - tooth * 1.5f, 0),
                        new(1.4f + (i + tooth) % 2 * 0.7f, 0.8f, 0.7f), 0.2f);
            }
        using (c.At(0, 0, 1.6f, 0, 0, -56))
        {
            c.Cut(Hide, "M-1 3.6L1 3.6L2.6 5.4L2.6 11C2.6 12 -2.6 12 -2.6 11L-2.6 5.4Z", 1, 0.35f);
            c.Stitches(Cloth(Straw), 5, new(-1.9f, 6, 0.6f), new(-1.9f, 11, 0.6f));
            c.Heart(Glaze(Red), new(0, 8.4f, 0.6f), 1.3f);
        }
        c.Ring(Chrome, new(0, 0, 0.4f), 4.2f, 0.42f);
    });

    public static Sculpture Wire { get; } = new(c =>
    {
        for (var i = 0; i < 4; i++)
            using (c.At(i * 0.35f, i * 0.3f, i * 0.8f, i * 7, 0, i * 40))
                c.Ring(Steel.Lit(0.12f - i * 0.07f), default, 6.8f, 0.5f);
        c.Bend(Steel.Lit(0.15f), 0.5f, 0.4f, 0, new(7.2f, -1, 2.6f), new(7.6f, 3.4f, 3), new(9.4f, 4, 3), new(9.6f, 0.8f, 3));
    });

    /// <summary>With four notches, for fencing in four beats. There is hot tea in it.</summary>
    public static Sculpture StickShaft { get; } = new Sculpture(c =>
    {
        c.Turned(Wood, "M0 -1L0.95 -1L1.4 -26.4L0 -26.4Z", 0.2f);
        for (var i = 0; i < 4; i++)
            c.Hoop(Wood.Lit(-0.5f), -15 - i * 1.7f, 1.16f + i * 0.03f, 0.3f);
        c.Turned(Brass, "M0 0L1 0L1.15 -2L0 -2Z", 0.2f);
    }).Seen(0, 0);

    public static Sculpture StickHandle { get; } = new Sculpture(c =>
    {
        c.Turned(Brass, "M0 -26L1.7 -26L1.7 -28.4L0 -28.4Z", 0.25f);
        for (var i = 0; i < 9; i++)
            using (c.At(0, 0, 0, i * 40))
                c.Rod(Brass.Lit(-0.15f), 0.16f, 0.16f, 0, new(0, -26.4f, 1.8f), new(0, -28, 1.8f));
        c.Bend(Wood with { Gloss = 0.6f }, 1.3f, 1.3f, 0, new(0, -28, 0), new(0, -33, 0), new(2, -36, 0), new(5.6f, -36, 0), new(7.6f, -33, 0), new(7.6f, -29.6f, 0));
    }).Seen(0, 0);

    /// <summary>Upright, its handle at the top.</summary>
    public static Sculpture Stick { get; } = new(c =>
    {
        c.Put(StickShaft);
        c.Put(StickHandle);
    });

    public static Sculpture Cane { get; } = new Sculpture(Bar).Seen(0, 0);

    public static Sculpture LongHook { get; } = new Sculpture(c =>
    {
        Bar(c);
        c.Bend(Steel.Lit(0.1f), 0.42f, 0.42f, 0, new(11, -0.4f, 0.8f), new(16, 0, 0), new(19, 0.8f, 0), new(19, 3.8f, 0),
            new(16.6f, 4.2f, 0), new(15.8f, 2.6f, 0));
        for (var i = 0; i < 6; i++)
            using (c.At(11.2f + i * 0.6f, 0, 0, 90, 0, 8))
                c.Ring(Steel.Lit(0.1f), default, 0.95f, 0.26f);
    }).Seen(0, 0);

    private static void Bar(Clay c)
    {
        for (var i = 0; i < 5; i++)
        {
            c.Rod(Bamboo.Lit(i % 2 * -0.08f), 0.74f, 0.74f, 0, new(-14.4f + i * 6, 0, 0), new(-9.2f + i * 6, 0, 0));
            if (i > 0)
                c.Ball(Bamboo.Lit(-0.22f), new(-14.9f + i * 6, 0, 0), new Vector3(0.45f, 0.96f, 0.96f));
        }
    }

    /// <summary>A new roll of paper for the ticket machine.</summary>
    public static Sculpture Roll { get; } = new Sculpture(c =>
    {
        var paper = Tickets.Paper.Lit(-0.1f);
        c.Turned(paper, "M2 0L7 0L7 -8L2 -8Z", 0.25f);
        for (var i = 0; i < 4; i++)
            c.Hoop(paper.Lit(-0.3f), -8.1f, 3 + i, 0.12f);
        c.Turned(Cork, "M1.4 0.1L2.2 0.1L2.2 -8.2L1.4 -8.2Z", 0.15f);
        c.Raise(Glaze(new(176, 44, 76)), "7", new(6, -3.8f, 7.7f), 5.6f);
        c.Stitches(paper.Lit(-0.4f), 5, new(10.4f, -7.6f, 7), new(10.4f, -0.4f, 7));
        using var strip = c.At(0, -4, 0, nod: 90);
        c.Cut(paper.Lit(0.06f), "M0 -6.8L0 -7.3C6 -7.6 10 -7.2 13 -5.6C16 -4 18 -5 19.4 -7C20.6 -9 22.4 -9 23 -7.4L22.4 -7.2C22 -8.2 21 -8.2 20 -6.6C18.2 -4 16 -3.2 12.8 -5C9.8 -6.6 6 -7 0 -6.8Z", 8, 0.1f);
    }).Seen(0, 24);

    public static Sculpture Notepad { get; } = new(c =>
    {
        c.Block(Leaves, new(0, -11, 0), new(15.6f, 21.4f, 2.2f), 0.3f);
        for (var i = 0; i < 4; i++)
            c.Block(Leaves.Lit(-0.14f), new(0.1f, -11, i * 0.5f - 0.9f), new(15.9f, 21.7f, 0.12f), 0.05f);
        for (var i = 0; i < 7; i++)
            c.Rod(new(new(150, 180, 196), Grain.None), 0.1f, 0.1f, 0, new(-6.4f, -16 + i * 2.3f, 1.1f),
                new(6.4f, -16 + i * 2.3f, 1.1f));
        c.Block(PinkPaint, new(0, -20.4f, 0), new(16.4f, 3.4f, 3), 0.6f);
        foreach (var (wide, high) in new[] { (2f, 0.7f), (0.7f, 2) })
            c.Block(White, new(-5.6f, -20.4f, 1.5f), new(wide, high, 0.5f), 0.15f);
    });

    /// <summary>In the steel cup that was in the stick.</summary>
    public static Sculpture Tea { get; } = new Sculpture(c =>
    {
        c.Turned(Chrome, "M0 0L3.8 0L5.6 -8.4L0 -8.4Z", 0.3f);
        c.Turned(Chrome.Lit(-0.2f), "M0 -1L3.2 -1L5.1 -9L0 -9Z", 0.1f, cut: true);
        c.Turned(Glass(new(236, 148, 48)), "M0 -1L3.2 -1L4.9 -7L0 -7Z", 0.1f);
        c.Hoop(Chrome.Lit(0.1f), -8.4f, 5.5f, 0.32f);
        c.Bend(Makings.White, 0.16f, 0.16f, 0, new(1.6f, -7, 3), new(2, -8.9f, 5.2f), new(2.2f, -7.4f, 5.7f), new(2, -5.4f, 5.2f));         // the bag is still in it
        using (c.At(2, -3.6f, 5.2f, 18, 0, 6))
        {
            c.Block(Makings.Glaze(new(236, 196, 70)), default, new(3.4f, 3.8f, 0.4f), 0.3f);
            c.Leaf(Makings.Glaze(new(62, 124, 62)), new(0, 1.2f, 0.4f), 2.4f);
        }
        c.Wisps(-8, -2.6f, 0.4f, 3);
    }).Seen(0, 26);

    public static Sculpture PencilCase { get; } = new(c =>
    {
        var hide = new Material(new(214, 116, 130), Grain.Leather, 1, 0.5f, 0.12f);
        c.Block(hide, default, new(24, 10, 6.4f), 3);
        for (var i = 0; i < 26; i++)
            c.Block(Brass.Lit(i % 2 * 0.2f), new(-10 + i * 0.74f, -1, 3.1f), new(0.42f, 1.1f, 0.5f), 0.12f);
        c.Block(Brass, new(9.8f, -1, 3.4f), new(2, 1.6f, 0.9f), 0.3f);
        c.Ring(Brass, new(11.4f, -0.4f, 3.7f), 0.9f, 0.25f);
        c.Stitches(Cloth(Cream), 16, new(-10.6f, 0.6f, 3.15f), new(10.6f, 0.6f, 3.15f), 0.1f);
        c.Heart(Glaze(Red), new(-7.6f, 2.6f, 3), 1.1f);
    });

    /// <summary>Its point at the left.</summary>
    public static Sculpture Pencil { get; } = new Sculpture(c =>
    {
        using var lying = c.At(0, 0, 0, 0, 0, 90);
        c.Turned(Dark, "M0 12.8L0.5 11.4L0 11.4Z", 0.05f);
        c.Turned(Oak.Lit(0.45f), "M0 11.6L0.45 11.6L1.3 9L0 9Z", 0.1f);
        c.Turned(MintPaint, "M0 9L1.3 9L1.3 -8.6L0 -8.6Z", 0.1f);
        c.Rod(MintPaint.Lit(0.25f), 0.1f, 0.1f, 0, new(-0.5f, 8.6f, 1.25f), new(-0.5f, -8.4f, 1.25f));
        c.Turned(Brass, "M0 -8.4L1.4 -8.4L1.4 -10.4L0 -10.4Z", 0.1f);
        c.Turned(PinkPaint, "M0 -10.4L1.25 -10.4L1.1 -12.6L0 -12.8Z", 0.3f);
    }).Seen(0, 0);

    /// <summary>A dark film with somebody's hand on it.</summary>
    public static Sculpture Film { get; } = new(c =>
    {
        var bone = Glaze(new(178, 214, 232)) with { Glow = 0.25f };
        c.Cut(Glaze(new(38, 54, 92)), "M-8.6 -20.8L6.6 -20.8L8.6 -18.8L8.6 0L-8.6 0Z", 0.8f, 0.2f);
        foreach (var (i, tip) in new[] { (-5.6f, -11f), (-3, -17), (0, -18.4f), (2.8f, -17), (5.2f, -13.6f) }.Index())
        {
            var palm = new Vector2(-1.6f + i * 0.9f, -4.4f);
            for (var part = 0; part < 3; part++)
            {
                var (from, to) = (Vector2.Lerp(palm, new(tip.Item1, tip.Item2), part * 0.36f),
                    Vector2.Lerp(palm, new(tip.Item1, tip.Item2), part * 0.36f + 0.26f));
                c.Rod(bone, 0.5f, 0.4f, 0, new(from, 0.5f), new(to, 0.5f));
            }
        }
        foreach (var (x, y) in new[] { (-1.4f, -3f), (0.2f, -3.2f), (1.8f, -3), (-0.6f, -1.8f), (1, -1.8f) })
            c.Ball(bone, new(x, y, 0.4f), 0.7f);
    });

    public static Sculpture Battery { get; } = new(c =>
    {
        c.Turned(Steel, "M0 0L4.4 0L4.4 -14.4L0 -14.4Z", 0.4f);
        c.Turned(Glaze(new(196, 82, 104)), "M0 -1L4.6 -1L4.6 -11.6L0 -11.6Z", 0.3f);
        c.Turned(Material.Copper.Lit(0.1f), "M0 -11.6L4.6 -11.6L4.6 -14L0 -14Z", 0.3f);
        c.Turned(Brass, "M0 -14L1.5 -14L1.5 -16.4L0 -16.4Z", 0.3f);
        using (c.At(0, -6.4f, 0))
            c.Cut(Glaze(Mustard), "M1 -4L-2 0.6L-0.3 0.6L-1 4L2 -0.8L0.3 -0.8Z", 10, 0.15f);
    });

    public static Sculpture EyeChart { get; } = new(c =>
    {
        c.Block(Leaves, new(0, -10, 0), new(14, 18.6f, 0.6f), 0.15f);
        foreach (var y in new[] { -0.8f, -19.2f })
        {
            c.Rod(Oak, 0.9f, 0.9f, 0, new(-7.6f, y, 0), new(7.6f, y, 0));
            foreach (var x in new[] { -8f, 8 })
                c.Ball(Brass, new(x, y, 0), 1.1f);
        }
        foreach (var (row, y, size) in new[] { ("5", -11.4f, 8f), ("29", -6.4f, 5), ("714", -2.6f, 3.2f) })
            c.Raise(Dark, row, new(0, y, 0.4f), size);
    });

    public static Sculpture Tweezers { get; } = new Sculpture(c =>
    {
        foreach (var side in new[] { -1, 1 })
            using (c.At(0, 0, side * 0.2f))
            {
                c.Bend(Chrome.Lit(side * 0.08f), 0.9f, 0.7f, 0, new(11, 0, 0), new(7, side * 0.8f, 0), new(0, side * 1.9f, 0),
                    new(-7, side * 2.9f, 0), new(-11, side * 3.1f, 0));
                using (c.At(-11.4f, side * 2.9f, 0, roll: side * 16))
                    c.Block(Chrome, default, new(3.4f, 0.9f, 2.4f), 0.3f);
            }
    }).Seen(0, 0);

    public static Sculpture Cable { get; } = new(c =>
    {
        for (var i = 0; i < 4; i++)
            using (c.At(i * 0.4f, -10 + i * 0.4f, i * 1.3f, i * 6, 0, i * 30))
                c.Ring(Dark.Lit(0.1f + i * 0.05f), default, 6.8f, 0.75f);
        c.Bend(Dark.Lit(0.2f), 0.75f, 0.75f, 0, new(7, -8, 4), new(8, -4, 5), new(6, -1.6f, 5.4f), new(2, -1.8f, 5.4f));
        using (c.At(0, -1.8f, 5.4f, 0, 0, 6))
        {
            c.Block(MintPaint, new(-2.4f, 0, 0), new(10, 4.4f, 4.4f), 1.3f);
            c.Block(Chrome, new(-8.4f, 0, 0), new(2.6f, 3.2f, 3.2f), 0.5f);
            foreach (var y in new[] { -0.8f, 0.8f })
                c.Rod(Brass, 0.35f, 0.35f, 0, new(-9, y, 0), new(-11, y, 0));
            using (c.At(-2.4f, 0, 2.2f))
                c.Cut(Glaze(Mustard), "M0.7 -1.8L-1.2 0.3L-0.2 0.3L-0.7 1.8L1.2 -0.4L0.2 -0.4Z", 0.6f, 0.1f);
        }
    });

    /// <summary>Its blade at the top.</summary>
    public static Sculpture Screwdriver { get; } = new Sculpture(c =>
    {
        c.Turned(MintPaint, "M0 0L1.4 0C2.3 -1.4 2.2 -5 1.6 -7L1.2 -8.6L0 -8.6Z", 0.4f);
        foreach (var at in Circle(7, 2, 0))
            c.Rod(MintPaint.Lit(0.1f), 0.4f, 0.3f, 0.1f, at + new Vector3(0, -1.6f, 0), at * 0.8f + new Vector3(0, -6, 0));
        c.Turned(Brass, "M0 -8.4L1.2 -8.4L1 -10L0 -10Z", 0.2f);
        c.Rod(Steel, 0.6f, 0.6f, 0, new(0, -10, 0), new(0, -18, 0));
        using (c.At(0, -18, 0))
            c.Cut(Steel, "M-0.6 0.4L0.6 0.4L1 -1.2L0.9 -2.6L-0.9 -2.6L-1 -1.2Z", 0.6f, 0.1f);
    }).Seen(0, 0);

    /// <summary>It shines to the right.</summary>
    public static Sculpture Torch { get; } = new Sculpture(c =>
    {
        using var lying = c.At(0, 0, 0, 0, 0, 90);
        c.Turned(PinkPaint, "M0 11L2.5 11L2.5 -5L0 -5Z", 0.5f);
        for (var i = 0; i < 6; i++)
            c.Hoop(PinkPaint.Lit(-0.2f), 9 - i * 1.3f, 2.5f, 0.22f);
        c.Turned(Chrome, "M0 12L2 12L2.4 10.6L0 10.6Z", 0.25f);
        c.Turned(Chrome, "M0 -4.6L2.5 -4.6L4.2 -8.6L4.2 -11.2L0 -11.2Z", 0.3f);
        c.Ball(Glaze(new(255, 226, 150)) with { Glow = 0.3f }, new(0, -11.2f, 0), new Vector3(3.6f, 0.9f, 3.6f));
        c.Block(Steel, new(0.6f, -1, 2.6f), new(1.6f, 3.4f, 0.9f), 0.35f);
        c.Ball(Glaze(Red), new(0.6f, -1.6f, 3), 0.7f);
    }).Seen(0, 0);

    public static Sculpture Tablet { get; } = new(c =>
    {
        c.Block(MintPaint, new(0, -8.2f, 0), new(22.4f, 16.4f, 2), 0.95f);
        c.Block(Glaze(new(42, 50, 82)), new(0, -8.2f, 0.9f), new(18.8f, 13.2f, 0.6f), 0.25f);
        foreach (var (wide, high) in new[] { (3.8f, 1.3f), (1.3f, 3.8f) })
            c.Block(Glaze(new(122, 190, 182)) with { Glow = 0.3f }, new(0, -8.2f, 1.2f), new(wide, high, 0.3f), 0.14f);
    });

    /// <summary>From above. No patient leaves without one.</summary>
    public static Sculpture Biscuit { get; } = new Sculpture(c =>
    {
        using var lying = c.At(0, 0, 0, 0, 90);
        c.Turned(Cracker, "M0 -1L7 -1L7 1L0 1Z", 0.7f);
        foreach (var at in Circle(18, 7.2f, 0))
            c.Ball(Cracker.Lit(0.05f), at, new Vector3(1.05f, 1.1f, 1.05f));
        c.Hoop(Cracker.Lit(0.12f), -1.4f, 5.4f, 0.45f);
        foreach (var at in Circle(9, 4.2f, -1.75f))
            c.Ball(Cracker.Lit(-0.45f), at, new Vector3(0.32f, 0.2f, 0.32f));
        using (c.At(0, -1.9f, 0, 0, -90))
            c.Heart(Cracker.Lit(-0.25f), default, 2.7f);
    }).Seen(0, 0);

    /// <summary>Its wings are at the left.</summary>
    public static Sculpture WindUpKey { get; } = new Sculpture(c =>
    {
        using var lying = c.At(6, 0, 0, roll: -90, scale: 0.6f);
        c.Put(Finds.WindingKey);
    }).Seen(0, 0);

    public static Sculpture MedicineChest { get; } = new(c =>
    {
        c.Block(MintPaint, new(0, -5.8f, 0), new(20.8f, 11.6f, 9), 1.3f);
        c.Block(MintPaint.Lit(-0.5f), new(0, -8.4f, 0), new(21, 0.3f, 9.2f), 0.1f);
        c.Bend(Chrome, 0.6f, 0.6f, 0, new(-3.4f, -11.2f, 0), new(-3, -13.2f, 0), new(3, -13.2f, 0), new(3.4f, -11.2f, 0));
        c.FirstAidSign(new(0, -4.6f, 4.6f), 6);
        foreach (var x in new[] { -7f, 7 })
            c.Block(Chrome, new(x, -8.2f, 4.6f), new(2.2f, 2.6f, 0.8f), 0.3f);
    });

    /// <summary>Its brass end, at the right, has a tip to push and a hook to pull.</summary>
    public static Sculpture WindowPole { get; } = new Sculpture(c =>
    {
        c.Rod(Oak.Lit(0.12f), 0.55f, 0.55f, 0, new(-20, 0, 0), new(12, 0, 0));
        c.Rod(PinkPaint, 0.85f, 0.85f, 0, new(-20.2f, 0, 0), new(-18, 0, 0));
        c.Rod(Brass, 0.95f, 0.6f, 0, new(12, 0, 0), new(15.6f, 0, 0), new(20.6f, 0, 0));
        c.Bend(Brass, 0.42f, 0.36f, 0, new(14.4f, 0, 0), new(15, 2.6f, 0), new(17.6f, 3.2f, 0), new(19, 1.4f, 0));
    }).Seen(0, 0);

    public static Sculpture Cup { get; } = new Sculpture(c =>
    {
        c.Turned(MintPaint.Lit(0.1f), "M0 0L4 0L9 -1.6L9.2 -2.2L0 -1Z", 0.25f);
        c.Turned(MintPaint, "M0 -1L3 -1C5.4 -2.6 5.8 -6 5.8 -8.6L0 -8.6Z", 0.3f);
        c.Turned(White, "M0 -2L3 -2C5 -4 5.3 -6 5.3 -9L0 -9Z", 0.1f, cut: true);
        c.Turned(Glass(new(182, 106, 50)), "M0 -2L3 -2C4.8 -4 5.1 -6 5.1 -7.6L0 -7.6Z", 0.1f);
        c.Bend(MintPaint, 0.6f, 0.6f, 0, new(5.2f, -7.4f, 0), new(8, -7.4f, 0), new(7.8f, -4, 0), new(4.8f, -3.4f, 0));
        c.Wisps(-8.4f, -1.6f, 1.6f);
    }).Seen(0, 22);

    /// <summary>On the end of a chain. Its bow is a small watch.</summary>
    public static Sculpture WatchKey { get; } = new Sculpture(c =>
    {
        c.Chain(Brass.Lit(0.1f), 0.9f, new(-11, 3.4f, 0), new(-8, 3, 0), new(-5.4f, 1.6f, 0), new(-3.2f, 0.4f, 0));
        using (c.At(-0.4f, 0, 0, roll: -90))
            c.Dial(default, 3.6f, Brass, 10 / 12f, 2 / 12f);
        c.Rod(Brass, 0.9f, 0.9f, 0, new(3.4f, 0, 0), new(11, 0, 0));
        foreach (var x in new[] { 4.2f, 5.6f })
            c.Ball(Brass.Lit(0.1f), new(x, 0, 0), new Vector3(0.5f, 1.5f, 1.5f));
        c.Block(Brass, new(9.6f, 1.9f, 0), new(2.8f, 3, 1.1f), 0.2f);
        c.Block(Brass, new(9.6f, 2.8f, 0), new(0.7f, 2, 3), 0.1f, cut: true);
    }).Seen(0, 0);

    public static Sculpture PenDrive { get; } = new Sculpture(c =>
    {
        c.Block(Chrome, new(6.8f, 0, 0), new(6.4f, 4.4f, 1.6f), 0.25f);
        foreach (var y in new[] { -0.95f, 0.95f })
            c.Block(Dark, new(7.4f, y, 0.7f), new(1.5f, 0.9f, 0.6f), 0.1f);
        c.Block(Glaze(new(206, 96, 116)), new(-2.8f, 0, 0), new(14.4f, 6.4f, 3), 1.3f);
        c.Ball(Dark, new(-8.2f, 0, 0), new Vector3(0.8f, 0.8f, 4), cut: true);
        c.Heart(White, new(-2, 0, 1.5f), 1.7f);
    }).Seen(0, 0);

    public static Sculpture Drops { get; } = new(c =>
    {
        c.Turned(Glass(new(62, 104, 190)), "M0 0L4 0L4.2 -8C4.2 -10 3.6 -11 1.6 -12L1.6 -15L0 -15Z", 0.35f);
        c.Turned(Cork, "M0 -14.8L1.3 -14.8L1.5 -17.2L0 -17.2Z", 0.2f);
        c.Hoop(Glass(new(92, 134, 214)), -14.8f, 1.6f, 0.35f);
        c.Turned(Paper, "M0 -2L4.45 -2L4.5 -7.6L0 -7.6Z", 0.15f);
        c.Heart(Glaze(Red), new(0, -4.8f, 4.5f), 1.6f);
    });

    /// <summary>Hollow, with a cone that fits a syringe. Boiled, it steams.</summary>
    public static Sculpture Needle(bool isBoiled) => new Sculpture(c =>
    {
        Point(c, -11, 5.8f);
        if (isBoiled)
            c.Wisps(-0.6f, -6, -1, 4);
    }).Seen(0, 0);

    /// <summary>As it is put onto a syringe.</summary>
    public static Sculpture NeedleTip { get; } = new Sculpture(c => Point(c, -15, -9.6f)).Seen(0, 0);

    private static void Point(Clay c, float tip, float cone)
    {
        c.Rod(Chrome, 0.12f, 0.3f, 0, new(tip, 0, 0), new(cone, 0, 0));
        c.Rod(PinkPaint, 0.5f, 1.1f, 0, new(cone, 0, 0), new(cone + 2.8f, 0, 0));
        c.Ball(PinkPaint.Lit(0.1f), new(cone + 3, 0, 0), new Vector3(0.45f, 1.8f, 1.8f));
        c.Rod(PinkPaint, 0.9f, 0.9f, 0, new(cone + 3, 0, 0), new(cone + 4.6f, 0, 0));
    }

    /// <summary>Ready to be used, its needle at the left.</summary>
    /// <param name="fill">From 0, which is empty, to 1.</param>
    public static Sculpture Syringe(float fill) => new Sculpture(c =>
    {
        Point(c, -15, -9.6f);
        Barrel(c, fill);
    }).Seen(0, 0);

    /// <summary>The same without its needle.</summary>
    public static Sculpture Barrel(float fill) => new Sculpture(c => Barrel(c, fill)).Seen(0, 0);

    private static void Barrel(Clay c, float fill)
    {
        var end = -6 + 12.4f * fill;
        if (fill > 0.1f)
            c.Rod(Liquid, 1.6f, 1.6f, 0, new(-4.6f, 0, 0), new(end - 1.4f, 0, 0));
        c.Rod(Dark, 1.6f, 1.6f, 0, new(end + 1.6f, 0, 0), new(end + 1.8f, 0, 0));
        c.Rod(Chrome, 0.5f, 0.5f, 0, new(end + 3, 0, 0), new(14, 0, 0));
        c.Ball(Chrome, new(14.2f, 0, 0), new Vector3(0.7f, 2.4f, 2.4f));
        c.Ball(Chrome, new(7.2f, 0, 0), new Vector3(0.7f, 3.2f, 1.8f));
        using (c.At(0, 0, 0, 0, 0, 90))
            c.Turned(Glass(new(206, 226, 234)) with { Clear = 0.72f }, "M0 6.6L1 6.6L2 5.6L2 -7L0 -7Z", 0.15f);
        for (var i = 0; i < 8; i++)
            c.Rod(Dark, 0.09f, 0.09f, 0, new(-4.6f + i * 1.4f, -1.5f, 1.5f), new(-4.6f + i * 1.4f, -0.5f, 2.05f));
    }

    /// <summary>A chrome tray with an empty syringe, from above.</summary>
    public static Sculpture Tray { get; } = new Sculpture(c =>
    {
        c.Block(Chrome, default, new(26, 12.4f, 2), 0.9f);
        c.Block(Steel, new(0, 0, 1.2f), new(23, 9.4f, 1.6f), 0.7f, cut: true);
        using (c.At(-1, 0.4f, 1.6f, 0, 0, -14, 0.72f))
            Barrel(c, 0);
    }).Seen(0, 0);

    /// <summary>The Little Book of Bandages.</summary>
    public static Sculpture Bandages { get; } = new(c =>
    {
        var (cover, fur) = (new Material(new(196, 76, 94), Grain.Leather, 1, 0.4f, 0.1f), Glaze(new(168, 108, 62)));
        c.Block(cover.Lit(-0.2f), new(0.6f, -10.2f, -1.8f), new(15, 20.4f, 0.9f), 0.3f);
        c.Block(Leaves, new(0.6f, -10.2f, 0), new(14, 19.4f, 3), 0.25f);
        c.Block(cover, new(0, -10.4f, 1.8f), new(15.2f, 20.2f, 0.9f), 0.35f);
        c.Rod(cover.Lit(-0.14f), 1.8f, 1.8f, 0, new(-7, -2, 0), new(-7, -18.6f, 0));
        using (c.At(1, -11.4f, 2.2f, 0, 90))
            c.Turned(White, "M0 -0.5L5.4 -0.5L5.4 0.5L0 0.5Z", 0.2f);
        using (c.At(1, -11, 2.6f))            // a teddy bear, and what he wears round his head
        {
            foreach (var side in new[] { -1, 1 })
            {
                c.Ball(fur, new(side * 2.7f, -2.9f, 0), new Vector3(1.4f, 1.4f, 0.8f));
                c.Ball(fur.Lit(0.3f), new(side * 2.7f, -2.8f, 0.6f), new Vector3(0.8f, 0.8f, 0.4f));
            }
            c.Ball(fur, default, new Vector3(3.7f, 3.4f, 1.6f));
            c.Ball(fur.Lit(0.34f), new(0, 1.2f, 1.2f), new Vector3(1.7f, 1.3f, 0.9f));
            c.Ball(Dark, new(0, 0.6f, 2), new Vector3(0.7f, 0.5f, 0.4f));
            foreach (var side in new[] { -1, 1 })
                c.Ball(Dark, new(side * 1.6f, -0.3f, 1.4f), new Vector3(0.45f, 0.5f, 0.4f));
            using (c.At(0, -2, 0.8f, roll: -14))
                for (var i = 0; i < 2; i++)
                    c.Block(White.Lit(i * -0.06f), new(0, i * 1 - 0.6f, 0), new(6.6f - i * 0.2f, 1, 2.4f), 0.3f);
        }
        c.Rod(White, 0.3f, 0.3f, 0, new(-3, -3, 2.3f), new(5, -3, 2.3f));
    });

    public static Sculpture CottonWool { get; } = new(c =>
    {
        var paper = new Material(new(78, 116, 184), Grain.Paper, 1, 0.5f);
        c.Turned(paper, "M0 0L5.6 0L6.4 -8.4L0 -8.4Z", 0.4f);
        c.Turned(paper.Lit(-0.3f), "M0 -5L5.4 -5L6 -10L0 -10Z", 0.2f, cut: true);
        foreach (var (wide, high) in new[] { (4.4f, 1.5f), (1.5f, 4.4f) })
            c.Block(White, new(0, -4.2f, 6), new(wide, high, 1), 0.2f);
        foreach (var (i, puff) in new[] { (-2.8f, -8.6f, 3.4f), (2.6f, -8.8f, 3.5f), (0, -11.6f, 3.6f), (3.4f, -12.4f, 2.4f), (-3.2f, -11.8f, 2.4f) }.Index())
            c.Ball(Wool.Lit(i % 3 * 0.04f), new(puff.Item1, puff.Item2, i % 2 * 1.2f), puff.Item3, join: i == 0 ? 0 : 1.4f);
    });

    /// <summary>For few photographs: a lighthouse is on its cover.</summary>
    public static Sculpture Album { get; } = new(c =>
    {
        var linen = Cloth(new(104, 160, 148));
        c.Block(linen.Lit(-0.15f), new(0.5f, -8, -1.4f), new(20.4f, 15.6f, 0.8f), 0.3f);
        c.Block(Leaves, new(0.5f, -8, 0), new(19.6f, 14.8f, 2.4f), 0.2f);
        c.Block(linen, new(0, -8.2f, 1.4f), new(20.6f, 15.6f, 0.9f), 0.35f);
        using (c.At(-0.4f, -8.2f, 1.9f))
        {
            c.Cut(Brass, "M0 -5.6C6.4 -5.6 6.4 5.6 0 5.6C-6.4 5.6 -6.4 -5.6 0 -5.6Z", 0.5f, 0.15f);
            c.Cut(Glaze(Sky), "M0 -4.8C5.4 -4.8 5.4 4.8 0 4.8C-5.4 4.8 -5.4 -4.8 0 -4.8Z", 0.9f, 0.1f);
            c.Cut(White, "M-1.4 3.6L-0.9 -1.6L0.9 -1.6L1.4 3.6Z", 1.6f, 0.2f);
            foreach (var y in new[] { 0f, 2 })
                c.Block(Glaze(Red), new(0, y, 0.2f), new(2.3f, 0.9f, 1.5f), 0.15f);
            c.Ball(Glaze(Mustard) with { Glow = 0.4f }, new(0, -2.2f, 0.4f), 0.8f);
            c.Cut(Glaze(Red), "M-1.2 -2.8L1.2 -2.8L0 -4Z", 1.5f, 0.15f);
        }
        c.Block(Ribbon, new(7.4f, -8.1f, 0), new(1.3f, 16, 4), 0.3f);
    });

    /// <summary>Steam is cotton wool on wires.</summary>
    private static void Wisps(this Clay c, float from, params float[] places)
    {
        foreach (var x in places)
            c.Bend(Wool with { Clear = 0.6f }, 0.12f, 0.4f, 0, new(x, from, 0), new(x - 0.9f, from - 1.6f, 0), new(x + 0.6f, from - 3.2f, 0),
                new(x - 0.4f, from - 5, 0));
    }

    private static void Gauge(this Clay c, Vector3 at, float radius)
    {
        using (c.At(at.X, at.Y, at.Z, 0, 90, 0, radius))
        {
            c.Turned(Chrome, "M0 -0.4L1 -0.4L1 0.4L0 0.4Z", 0.1f);
            c.Turned(White, "M0 -0.5L0.8 -0.5L0.8 -0.3L0 -0.3Z", 0.02f);
        }
        c.Rod(Glaze(Red), 0.2f, 0.1f, 0, at + new Vector3(0, 0, radius * 0.6f), at + new Vector3(radius * 0.5f, -radius * 0.4f,
            radius * 0.6f));
    }
}
