using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>What stands between the goods lift and the store.</summary>
internal static class GoodsClay
{
    public static readonly Material
        Concrete = new(new(112, 114, 152), Grain.Stone, 1, 0.6f) { IsMatt = true }, Enamel = new(new(104, 128, 172), Grain.Plaster, 1, 0.4f, 0.2f), Plaster = new(new(178, 148, 116), Grain.Plaster, 1, 0.6f),
        Steel = new(new(130, 148, 184), Grain.Metal, 1, 0.4f, 0.5f), Lilac = Glaze(new(164, 136, 206)), Wood = new(new(152, 108, 88), Grain.Wood), Pine = new(new(214, 160, 96), Grain.Wood, 1, 0.8f),
        Straw = new(new(240, 204, 104), Grain.None, 1, 0, 0.1f), Peg = new(new(86, 92, 132), Grain.Wood, 1, 0.5f), Chalk = new(new(226, 226, 232), Grain.None), Green = Glaze(new(74, 152, 104)),
        Felt = Cloth(new(168, 142, 204));

    /// <summary>A lilac tube on two chains, as wide as the bench.</summary>
    public static Sculpture Tube { get; } = new(c =>
    {
        c.Block(Steel, new(0, -7, 0), new(146, 6, 16), 2);
        c.Block(Steel.Lit(0.1f), new(0, -4, 0), new(140, 3, 26), 1.4f);
        c.Rod(new(new(222, 198, 255), Grain.None) { Glow = 0.3f }, 3.4f, 3.4f, 0, new(-64, 1.4f, 2), new(64, 1.4f, 2));
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(Steel.Lit(-0.2f), 4.4f, 4.4f, 0, new(side * 64, 1.4f, 2), new(side * 69, 1.4f, 2));
            c.Chain(Steel, 1.6f, new(side * 54, -9, 0), new(side * 54, -56, 0));
        }
    });

    /// <summary>Whatever hung here has left its outline, and one thing that surely never hung here as well.</summary>
    public static Sculpture ToolWall { get; } = new(c =>
    {
        c.Block(Steel.Lit(-0.16f), new(0, -42, 0), new(150, 90, 5), 2);
        c.Block(Peg, new(0, -42, 1.6f), new(142, 82, 4), 1);
        using (c.At(0, 0, 4))
            Outlines(c);
    });

    private const string
        Hammer = "M-2 13.6C-2.6 6 -1.7 0 -1.7 -5.4L-4 -5.6C-8 -5.4 -10.4 -3.6 -12 -1C-12.6 -6 -10 -10.6 -5 -11.4L4 -11.4L4.6 -12.4L10 -12.4L10 -4.2L4.6 -4.2L4 -5.4L1.7 -5.4C1.7 0 2.6 6 2 13.6C1.8 15 -1.8 15 -2 13.6Z",
        Spanner = "M-2.2 -12.8L-2.2 -8.4L0 -7L2.2 -8.4L2.2 -12.8C6.8 -11.4 7.2 -5 2.1 -3L2.1 6C5.4 8 4.6 13 0 13C-4.6 13 -5.4 8 -2.1 6L-2.1 -3C-7.2 -5 -6.8 -11.4 -2.2 -12.8ZM0 8.1C-2.4 8.1 -2.4 11.3 0 11.3C2.4 11.3 2.4 8.1 0 8.1Z",
        Screwdriver = "M-1.3 14L-1.7 10L-0.9 8L-0.9 -1L-2.2 -2C-3.8 -4 -2.8 -6 -3.2 -8C-3.8 -12 -1.8 -13 0 -13C1.8 -13 3.8 -12 3.2 -8C2.8 -6 3.8 -4 2.2 -2L0.9 -1L0.9 8L1.7 10L1.3 14Z",
        Pincers = "M-0.5 -13C-8.6 -13 -10 -5 -3 -2.4L-8 12C-8.6 14.4 -5.4 15 -4.6 13L0 1L4.6 13C5.4 15 8.6 14.4 8 12L3 -2.4C10 -5 8.6 -13 0.5 -13L0.5 -10.4C4.8 -10 4.6 -5.4 0 -5.2C-4.6 -5.4 -4.8 -10 -0.5 -10.4Z";

    /// <summary>White paint, and a hook for each; the magnet is the last one that comes home.</summary>
    public static void Outlines(Clay c)
    {
        foreach (var (tool, x, y) in new[] { (Hammer, -54f, -62f), (Spanner, -54, -22), (Screwdriver, -28, -22), (Pincers, -3, -22) })
        {
            using (c.At(x, y, 0))
                c.Cut(Chalk, tool, 1, 0.3f);
            Hook(c, x, y - 14);
        }
        using (c.At(-19, -61, 0, roll: 102))
            c.Sign(Chalk, "hand-saw", default, 33, 0.5f);
        Hook(c, -24.6f, -74);
        c.Sign(Chalk, "banana", new(24, -22, 0), 22, 0.5f);
        Hook(c, 30.4f, -34);
        c.Sign(Chalk, "sitting-dog", new(54, -23, 0), 26, 0.5f);
        c.Cut(Chalk, "M33.4 -37.4L33.4 -49C33.4 -55.6 37 -59 42 -59C47 -59 50.6 -55.6 50.6 -49L50.6 -37.4L44.6 -37.4L44.6 -49C44.6 -51.6 43.6 -53 42 -53C40.4 -53 39.4 -51.6 39.4 -49L39.4 -37.4Z", 1, 0.3f);
        c.Bend(Chalk, 0.5f, 0.5f, 0, new(42, -59, 0), new(37, -67, 0), new(42, -74, 0), new(47, -67, 0), new(42, -59, 0));         // it has a lead
        Hook(c, 42, -75);
    }

    private static void Hook(Clay c, float x, float y)
    {
        c.Block(Brass, new(x, y, 0.4f), new(3, 4, 0.8f), 0.5f);
        c.Bend(Brass, 0.6f, 0.6f, 0, new(x, y + 0.6f, 0.4f), new(x, y + 1.4f, 3.8f), new(x, y - 0.6f, 5.8f));
    }

    public static Sculpture OilShelf { get; } = new(c =>
    {
        c.Block(Wood, new(0, -1.6f, 13), new(68, 3.4f, 26), 1);
        foreach (var side in AnimalParts.Sides)
            c.Bend(Steel, 1.2f, 1.2f, 0, new(side * 26, 20, 1.4f), new(side * 26, 14, 14), new(side * 26, 0, 22));
        foreach (var (thing, x, z, size) in new[] { (Finds.Tin, -24f, 11f, 1.2f), (Finds.OilDrum, -3, 8, 1.05f) })
            using (c.At(x, -3.2f, z, x, scale: size))
                c.Put(thing);
    });

    /// <summary>A vice, a radio that waits for the night programme, and under it whatever had no outline.</summary>
    public static Sculpture Workbench { get; } = new(c =>
    {
        const float wide = 236;
        for (var i = 0; i < 4; i++)
            c.Block(Wood.Lit(i % 2 * 0.07f), new(0, -86, -27 + i * 17), new(wide, 7, 16.6f), 1);
        foreach (var side in AnimalParts.Sides)
            foreach (var z in AnimalParts.Sides)
                c.Block(Wood.Lit(-0.16f), new(side * 106, -42, z * 24), new(10, 84, 10), 1.4f);
        c.Block(Wood.Lit(-0.1f), new(0, -24, 0), new(wide - 24, 4, 56), 1);
        c.Block(Steel, new(-58, -70, 31), new(70, 20, 5), 1.6f);
        c.Block(Steel, new(18, -70, 31), new(70, 20, 5), 1.6f);
        foreach (var x in new[] { -58f, 18 })
            c.Bend(Brass, 1.2f, 1.2f, 0, new(x - 9, -72, 33), new(x - 7, -69, 37), new(x + 7, -69, 37), new(x + 9, -72, 33));
        foreach (var (thing, x, y, z, turn, size) in new[]
        {
            (Finds.Vice, -92f, -90f, 10f, 20f, 1.7f), (Finds.Radio, -34, -90, -6, 14, 1.6f), (Finds.Mug, 6, -90, 8, 40, 1.1f), (Finds.Plane, 50, -90, 4, -20, 1.5f), (Finds.NutAndBolt, 84, -90, 12, 0, 0.9f),
            (Finds.Bucket, -76, -26, 8, 0, 1.5f), (Finds.Toolbox, -14, -26, 8, 10, 1.8f), (Finds.Football, 48, -26, 8, 0, 1.2f), (Finds.Boot, 82, -26, 8, 30, 1.3f),
        })
            using (c.At(x, y, z, turn, scale: size))
                c.Put(thing);
    });

    /// <summary>A parcel hatch in the wall. What comes through it has fur, feathers, or wants some.</summary>
    public static Sculpture Hatch { get; } = new(c =>
    {
        c.Block(Steel, new(0, -30, 0), new(84, 74, 7), 3);
        c.Block(Dark, new(0, -31, 2), new(68, 56, 8), 2, cut: true);
        c.Block(new(new(54, 52, 92), Grain.None), new(0, -31, -1.6f), new(70, 58, 1), 0.4f);
        c.Block(Steel.Lit(0.1f), new(0, -1, 10), new(80, 4, 22), 1.4f);
        c.Bolts(Steel.Lit(0.2f), new(0, -30, 3.6f), 76, 66);
        for (var i = 0; i < 26; i++)                  // millet
            c.Ball(Straw, new(-30 + i * 0.618f % 1 * 60, -3.4f, 4 + i * 0.367f % 1 * 13), 0.9f);
        c.Block(Paper, new(0, -73, 4.4f), new(44, 9, 0.8f), 0.4f);
        c.Raise(Dark, "PARCELS", new(0, -70.4f, 4.8f), 8);
    });

    /// <summary>It has a bone on it, and wants one.</summary>
    public static Sculpture HatchDoor { get; } = new(c =>
    {
        c.Block(Lilac.Lit(-0.06f), new(0, -31, 0), new(67, 55, 4), 2.4f);
        c.Block(Lilac.Lit(0.08f), new(0, -31, 1.4f), new(57, 45, 3), 2);
        BigBone(c, White, new(0, -31, 4), 1);
        c.Ball(Brass, new(27, -12, 4), 2.4f);
    });

    public static void BigBone(Clay c, Material m, Vector3 at, float size)
    {
        using var bone = c.At(at.X, at.Y, at.Z, scale: size);
        c.Rod(m, 4.6f, 4.6f, 0, new(-13, 0, 0), new(13, 0, 0));
        foreach (var side in AnimalParts.Sides)
            foreach (var y in AnimalParts.Sides)
                c.Ball(m, new(side * 16.4f, y * 5, 0), new Vector3(6, 6, 4.4f), join: 2);
    }

    /// <summary>Tall, lilac, and with three animals on its door.</summary>
    public static Sculpture FrontInTheLocker { get; } = new(c =>
    {
        using (c.At(0, -77, 17))
            BoxFront(c);
    });

    public static Fitted Locker { get; } = new(c =>
    {
        c.Feet(Steel.Lit(-0.3f), 66, 50, 5);
        c.Case(Lilac.Lit(-0.12f), new(0, -100, 0), new(70, 188, 54), 3);
        c.Block(Lilac.Lit(-0.2f), new(0, -74, 2), new(64, 3, 48), 0.8f);
        using (c.At(0, -75.6f, 4))
        {
            HugeBox(c, isOpen: true);
        }
        using (c.At(6, -10, 4, 20, scale: 1.3f))
            c.Put(Finds.Boot);
        using (c.At(-16, -10, 4, -10, scale: 1.3f))
            c.Put(Finds.Bucket);
    }, (c, open) =>
    {
        using var door = c.At(-34, -8, 27, -118 * open);
        c.Block(Lilac, new(34, -92, 0), new(67, 184, 3.4f), 2);
        for (var i = 0; i < 4; i++)
            c.Rod(Lilac.Lit(-0.3f), 1, 1, 0, new(16, -168 + i * 5, 1.8f), new(52, -168 + i * 5, 1.8f));
        c.Block(Steel, new(34, -104, 2), new(50, 36, 3), 2);
        foreach (var (i, sign) in new[] { "gorilla", "raven", "octopus" }.Index())
        {
            c.Sign(Dark, sign, new(19 + i * 15, -114, 3.6f), 11, 0.5f);
            c.Block(White, new(19 + i * 15, -97, 3.4f), new(9, 13, 2), 1);
            c.Raise(Dark, "A", new(19 + i * 15, -93, 4.4f), 9, 0.4f);
        }
        c.Rod(Brass, 1.7f, 1.7f, 0, new(60, -84, 4), new(60, -66, 4));
    });

    /// <summary>A toolbox for somebody who has a hundred tools, 60 wide. Its front folds down. In it hang clips for all of them.</summary>
    public static void HugeBox(Clay c, bool isOpen)
    {
        c.Case(Green, new(0, -19, 0), new(60, 36, 24), 2, 1.6f);
        c.Block(Felt.Lit(-0.1f), new(0, -19, -8.6f), new(56, 32, 1), 0.4f);
        for (var i = 0; i < 27; i++)
            if (i is not (12 or 13 or 14 or 22))
                c.Ring(Brass, new(i % 9 * 6 - 24, -29 + i / 9 * 10, -7.6f), 1.3f, 0.4f);
        foreach (var side in AnimalParts.Sides)
            c.Block(Brass, new(side * 28.4f, -35, 11.4f), new(5, 5, 2.4f), 0.8f);
        c.Bend(Steel, 1.5f, 1.5f, 0, new(-15, -36, 0), new(-14, -43, 0), new(14, -43, 0), new(15, -36, 0));
        if (isOpen)
            using (c.At(0, -1.4f, 13, nod: -88))
                BoxFront(c);
    }

    /// <summary>The front of that box, on its lower edge.</summary>
    public static void BoxFront(Clay c)
    {
        c.Block(Green.Lit(0.1f), new(0, -17, 0), new(59, 34, 2), 1.2f);
        c.Block(Green.Lit(0.2f), new(0, -17, 0.8f), new(50, 25, 1.4f), 1);
        c.Block(Steel, new(0, -32, 1.2f), new(9, 6, 1.6f), 0.8f);
        c.Raise(White, "MY TOOLS", new(0, -11, 1.6f), 8, 0.9f);
        foreach (var side in AnimalParts.Sides)
            foreach (var y in new[] { -2.4f, -31.6f })
            {
                c.Block(Brass, new(side * 27, y, 1), new(6, 5.4f, 1.2f), 1);        // corners that have met other corners
                c.Ball(Steel, new(side * 27, y, 1.8f), 0.7f);
            }
        c.Bend(Steel, 1.1f, 1.1f, 0, new(-9, -24, 1.6f), new(-8, -23.4f, 4), new(0, -22.6f, 4.6f), new(8, -23.4f, 4), new(9, -24, 1.6f));
        for (var i = 0; i < 7; i++)        // many have carried it
            c.Rod(Green.Lit(-0.16f), 0.22f, 0.1f, 0, new(-22 + i * 6.7f, -27 + i * 11 % 17, 1.5f), new(-19 + i * 6.9f, -28.6f + i * 11 % 17, 1.5f));
        using (c.At(-20, -25.6f, 1.6f, roll: -12))
        {
            c.Block(Makings.White, default, new(7, 6, 0.4f), 0.8f);
            c.Sign(Makings.Glaze(new(206, 74, 84)), "paw-print", new(0, 0, 0.2f), 4.6f, 0.3f);
        }
    }

    /// <summary>A shed on wheels. Inside it is made as a bed, there is a picture for long journeys, and nobody in it.</summary>
    public static Sculpture Crate { get; } = Shed(isOnItsWay: false);

    /// <summary>The same with its front half up, so that one can look out.</summary>
    public static Sculpture CrateOnItsWay { get; } = Shed(isOnItsWay: true);

    private static Sculpture Shed(bool isOnItsWay) => new(c =>
    {
        const float wide = 184, high = 206, deep = 136, foot = 12;
        Material inside = Pine.Lit(-0.12f), edge = Pine.Lit(0.12f);
        c.Block(Pine.Lit(-0.2f), new(0, -foot, 0), new(wide, 6, deep), 1);
        for (var i = 0; i < 12; i++)
        {
            var y = -foot - 11 - i * (high - 14) / 12f;
            c.Block(inside.Lit(i % 3 * 0.05f - 0.1f), new(0, y, -deep / 2 + 2), new(wide - 6, 14.6f, 4), 1);
            foreach (var side in AnimalParts.Sides)
                c.Block(Pine.Lit(i % 3 * 0.05f - 0.05f), new(side * (wide / 2 - 2), y, 0), new(5, 14.2f, deep - 6), 1);
        }
        for (var i = 0; i < 8; i++)
            c.Block(Pine.Lit(i % 2 * 0.06f), new(0, -foot - high + 6, -deep / 2 + 9 + i * 17), new(wide + 2, 5, 16.4f), 1);
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(edge, new(side * (wide / 2 - 3), -foot - high / 2 + 4, deep / 2), new(15, high, 7), 1.6f);
            foreach (var z in AnimalParts.Sides)
                using (c.At(side * (wide / 2 + 5), -11, z * (deep / 2 - 22), 0, 0, 90))
                {
                    c.Turned(Dark, "M0 -4L11 -4L11 4L0 4Z", 1.4f);
                    c.Turned(Brass, "M0 -5L4 -5L4 5L0 5Z", 0.6f);
                }
        }
        c.Block(edge, new(0, -foot - high + 12, deep / 2 + 1), new(wide + 4, 20, 7), 1.6f);
        c.Raise(Dark, "1ST CLASS", new(8, -foot - high + 18, deep / 2 + 5), 15, 0.8f);
        c.Sign(Dark, "gorilla", new(-62, -foot - high + 12, deep / 2 + 5), 15, 0.8f);
        // a curtain, for whoever would rather not see where he goes
        c.Rod(Brass, 1.4f, 1.4f, 0, new(-wide / 2 + 6, -184, deep / 2 - 10), new(wide / 2 - 6, -184, deep / 2 - 10));
        foreach (var (side, full) in new[] { (-1, 34f), (1, 24) })
            for (var fold = 0; fold < 5; fold++)
                c.Bend(Felt.Lit(fold % 2 * 0.12f - 0.04f), 4.6f, 4, 1, new(side * (wide / 2 - 9 - fold * full / 5), -182, deep / 2 - 10), new(side * (wide / 2 - 9 - fold * full / 7), -130, deep / 2 - 9 + fold % 2), new(side * (wide / 2 - 8 - fold * 2.4f), -96, deep / 2 - 10), new(side * (wide / 2 - 9 - fold * 4), -52, deep / 2 - 9));
        using (c.At(14, -122, -deep / 2 + 6, 0, 0, 4, 2.2f))
            c.Put(Finds.Picture);
        // the bed
        c.Ball(Straw.Lit(-0.16f), new(0, -foot - 4, -12), new Vector3(82, 20, 48));
        using (c.At(-38, -foot - 24, -26, 16))
            c.Ball(Cloth(new(228, 226, 240)), default, new Vector3(30, 11, 17));
        Strew(c, 150, new(0, -foot - 8, 0), 84, 62, 17);
        if (isOnItsWay)
        {
            for (var i = 0; i < 4; i++)
                c.Block(Pine.Lit(i % 2 * 0.07f - 0.02f), new(0, -foot - 8 - i * 15, deep / 2 + 2), new(wide - 8, 14.4f, 5), 1);
            return;
        }
        // its front has been laid down, and is a ramp now
        using (c.At(0, -foot, deep / 2 + 4, nod: -9))
            for (var i = 0; i < 4; i++)
                c.Block(Pine.Lit(i % 2 * 0.07f - 0.02f), new(0, 0, 8 + i * 16.4f), new(wide - 30, 4, 16), 1);
        Strew(c, 90, new(0, -6, deep / 2 + 42), 92, 44, 4);
    });

    /// <summary>Stalks of straw, all over a place.</summary>
    /// <param name="high">How much higher they lie in its middle.</param>
    public static void Strew(Clay c, int count, Vector3 middle, float wide, float deep, float high, float size = 1)
    {
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.39996f);
            var share = MathF.Sqrt((i + 0.5f) / count);
            var at = middle + new Vector3(sin * share * wide, -high * (1 - share * share) - i % 3 * 0.6f * size, cos * share * deep);
            var (x, z) = MathF.SinCos(i * 1.7f);
            var half = new Vector3(x, i % 5 * 0.06f - 0.1f, z) * (6 + i % 4 * 1.6f) * size;
            c.Bend(Straw.Lit(i % 5 * 0.06f - 0.14f), 0.95f * size, 0.6f * size, 0, at - half, at - new Vector3(0, 1.4f * size, 0), at + half);
        }
    }

    /// <summary>They came with the night, and wait for the morning.</summary>
    public static Sculpture Parcels { get; } = new(c =>
    {
        Material card = new(new(206, 150, 96), Grain.Paper, 1, 0.8f);
        foreach (var (x, y, z, wide, high, turn) in new[] { (0f, 0f, 0f, 74f, 46f, 0f), (-4, -46, 2, 54, 30, 16), (58, 0, 12, 34, 30, -20) })
            using (c.At(x, y, z, turn))
            {
                c.Block(card, new(0, -high / 2, 0), new(wide, high, wide * 0.7f), 1.4f);
                c.Block(Felt, new(0, -high / 2, 0), new(wide * 0.12f, high + 1, wide * 0.7f + 1), 0.8f);
                c.Block(White, new(wide * 0.27f, -high * 0.6f, wide * 0.35f), new(wide * 0.26f, high * 0.3f, 1), 0.4f);
                c.Sign(Dark, "paw-print", new(-wide * 0.27f, -high * 0.5f, wide * 0.35f), high * 0.44f);
            }
    });

    /// <summary>Four, the largest below.</summary>
    public static Sculpture BananaSkins { get; } = new(c =>
    {
        Material peel = Glaze(new(255, 200, 24)) with { Glow = 0.14f }, inner = Glaze(new(255, 230, 150)) with { Glow = 0.1f };
        for (var i = 0; i < 4; i++)
            using (c.At(i % 2 * 0.8f - 0.4f, -i * 4.2f, 0, i * 34, scale: 1 - i * 0.09f))
            {
                for (var flap = 0; flap < 4; flap++)
                {
                    var (sin, cos) = MathF.SinCos(flap * MathF.PI / 2);
                    c.Bend(peel.Lit(i % 2 * 0.06f - 0.04f), 3.1f, 1.5f, 0.8f, new(sin * 2, -5, cos * 2), new(sin * 9, -4.6f, cos * 9), new(sin * 15, -1.6f, cos * 15));
                    c.Bend(inner, 1.9f, 1, 0, new(sin * 5, -6.4f, cos * 5), new(sin * 10, -5.6f, cos * 10), new(sin * 14, -2.7f, cos * 14));
                }
                if (i == 3)
                    c.Rod(Glaze(new(120, 92, 50)), 1.4f, 1.1f, 0.6f, new(0, -5, 0), new(1, -11, 0));
                else
                    c.Ball(peel, new(0, -4.4f, 0), new Vector3(3.6f, 2, 3.6f), join: 1);
            }
    });

    /// <summary>Still warm. One slipper lives here, the other one fled.</summary>
    public static Sculpture DogBasket { get; } = new(c =>
    {
        c.Put(Dog.EmptyBasket);
        using (c.At(12, -9, 2, 40, scale: 0.8f))
            c.Put(Finds.Bone);
        using (c.At(-12, -9, -2, -60, scale: 0.9f))
            c.Put(Finds.Shoe);
    });

    /// <summary>A grating in the floor, and wet round marks that lead to it in rows of two.</summary>
    public static Sculpture Drain { get; } = new(c =>
    {
        Material wet = new(new(84, 88, 134), Grain.Stone, 1, 0.2f, 0.4f) { IsMatt = true };
        c.Block(Steel.Lit(-0.1f), new(0, -0.4f, 0), new(64, 2, 40), 1);
        c.Block(new(new(24, 24, 48), Grain.None), new(0, -1.1f, 0), new(54, 1.4f, 31), 0.5f);
        for (var i = 0; i < 9; i++)
            if (i is < 3 or > 5)
                c.Block(Steel.Lit(0.1f), new(-24 + i * 6, -2, 0), new(2.6f, 2, 32), 0.6f);
        foreach (var side in AnimalParts.Sides)         // bent aside
            c.Bend(Steel.Lit(0.1f), 1.3f, 1.3f, 0, AnimalParts.Flow(new(side * 3, -2, -16), new(side * 3 - 7, -2, 0), new(side * 3, -2, 16)));
        for (var i = 0; i < 9; i++)
            foreach (var side in AnimalParts.Sides)
                c.Ball(wet, new(38 + i * 9 + side * 3, 0, -18 - i * 7 + side * 5), new Vector3(3.8f - i * 0.2f, 0.5f, 3.4f - i * 0.2f));
    });

    /// <summary>A vet's trunk that has been to many stables. On its lid five animals, and they queue.</summary>
    public static Fitted Trunk { get; } = new(c =>
    {
        c.Block(Hide, new(0, -21, 0), new(94, 42, 52), 3);
        c.Block(Cloth(new(104, 172, 170)), new(0, -40, 0), new(86, 20, 44), 2, cut: true);
        c.Block(Cloth(new(226, 190, 110)), new(-26, -35, -8), new(24, 9, 17), 3);
        foreach (var (thing, x, z, turn) in new[] { (Finds.BabyBottle, 30f, -8f, 10f), (Finds.Medal, 12, -6, -20), (Finds.Lollipop, -2, -10, 20) })
            using (c.At(x, -31, z, turn))
                c.Put(thing);
        foreach (var side in AnimalParts.Sides)
            c.Block(Hide.Lit(0.18f), new(side * 30, -21, 0.6f), new(8, 43, 53), 1.4f);
        c.Block(White, new(0, -20, 26.4f), new(24, 24, 1.4f), 3);
        c.Sign(Glaze(new(220, 66, 74)), "paw-heart", new(0, -20, 27.2f), 19, 1);
    }, (c, open) =>
    {
        using var lid = c.At(0, -42, -26, nod: 100 * open);
        c.Block(Hide.Lit(0.08f), new(0, -4, 26), new(97, 11, 55), 4);
        foreach (var side in AnimalParts.Sides)
            c.Block(Hide.Lit(0.24f), new(side * 30, -4, 26.4f), new(8, 12, 56), 1.6f);
        foreach (var (i, colour) in QueueAnimals.Colours.Index())
            c.Ball(Glaze(colour), new(-26 + i * 13, -3, 53.6f), new Vector3(4.4f, 4.4f, 2));
    });
}
