using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>What a family of three left here seven years ago, and what arrived today by mail.</summary>
internal static class CampFinds
{
    private static readonly Material Iron = Material.Iron.Lit(0.16f), Enamel = Glaze(new(52, 104, 150)), Resin = new(new(176, 104, 44), Grain.Stone, 1, 0.4f, 0.7f);

    public static Sculpture Lens { get; } = new(c =>
    {
        c.Ring(Brass, new(0, -6, 0), 5.4f, 0.5f);
        c.Ball(Makings.Glass(new(206, 240, 248)) with { Clear = 0.3f }, new(0, -6, 0), new Vector3(5.2f, 5.2f, 3.6f));
        c.Bend(Makings.White with { Gloss = 1 }, 0.4f, 0.2f, 0, new(-3, -6.6f, 2.4f), new(-2.4f, -8.4f, 2.2f), new(-0.8f, -9.6f, 2));
    });

    /// <summary>A brass tube on three legs. One lens hangs half out of its rim.</summary>
    public static Sculpture Spyglass { get; } = new(c =>
    {
        foreach (var (x, z) in new[] { (-22f, 14f), (22, 14), (0, -24) })
        {
            c.Rod(Oak, 2.4f, 1.8f, 0, new(x * 0.1f, -72, z * 0.1f), new(x, 0, z));
            c.Ball(Brass, new(x, -0.6f, z), 2.2f);
        }
        c.Turned(Brass, "M0 -70L6 -70L5 -76L2 -78L2 -84L0 -84Z", 0.5f);
        using var tube = c.At(0, -88, 0, -50, 0, 0);
        using (c.At(0, 0, 0, 0, 82))
        {
            c.Turned(Brass, "M0 26L7.6 26L7.6 8L0 8Z", 0.7f);
            c.Turned(Dark, "M0 12L6 12L6 28L0 28Z", 0.2f, cut: true);
            c.Turned(Material.Leather.Lit(0.06f), "M0 8L6.4 8L6.4 -14L0 -14Z", 0.5f);
            c.Turned(Brass, "M0 -14L5.2 -14L5.2 -28L0 -28Z", 0.6f);
            c.Turned(Brass.Lit(-0.2f), "M0 -28L3.6 -28L4.6 -33L0 -33Z", 0.4f);
        }
    });

    /// <summary>Dry grass in a bundle on a stick. Nobody has lit it for seven years.</summary>
    public static Sculpture ColdTorch { get; } = new(Stick);

    public static Sculpture Torch { get; } = new(c =>
    {
        Stick(c);
        c.Flame(new(0, -43, 0), 6);
    });

    private static void Stick(Clay c)
    {
        c.Rod(Walnut.Lit(0.1f), 1.9f, 2.4f, 0, new(0, 0, 0), new(0.6f, -18, 0), new(0, -36, 0));
        c.Turned(Resin, "M0 -28L2.6 -28L4 -36L6 -41L0 -41Z", 0.4f);
        for (var i = 0; i < 26; i++)        // it opens like a broom
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var far = 3.4f + i % 5 * 1.3f;
            c.Rod(Cloth(Straw).Lit(i % 4 * 0.08f - 0.16f), 0.8f, 0.5f, 0, new(sin * 2.6f, -28, cos * 2.6f), new(sin * 4, -36, cos * 4), new(sin * far, -42 - i % 3 * 1.6f, cos * far));
        }
        foreach (var y in new[] { -30.6f, -32.4f })
            c.Hoop(Cloth(Red), y, 3.4f, 0.9f);
    }

    /// <summary>White dots on blue, chipped at the rim, and empty for seven years.</summary>
    public static Sculpture EnamelMug { get; } = new(c =>
    {
        c.Turned(Enamel, "M0 0L4.8 0L5.2 -10L0 -10Z", 0.6f);
        c.Turned(White, "M0 -1L4.4 -1L4.6 -12L0 -12Z", 0.3f, cut: true);
        c.Hoop(White, -10, 5, 0.5f);
        c.Bend(Enamel, 0.9f, 0.9f, 0, new(5, -8.4f, 0), new(8.6f, -7.6f, 0), new(8.2f, -3.4f, 0), new(5, -2.4f, 0));
        for (var i = 0; i < 7; i++)
            c.Ball(White, new(MathF.Sin(i * 0.9f) * 5, -3 - i % 2 * 3.6f, MathF.Cos(i * 0.9f) * 5), 0.7f);
    });

    /// <summary>Blue, with a lighthouse on its lid. Solder runs all round.</summary>
    public static Sculpture BiscuitTin { get; } = new(c =>
    {
        Tin(c, isOpen: false);
        using (c.At(0, -13, 0))
            Lid(c, isOpen: false);
    });

    public static Sculpture OpenTin { get; } = new(c =>
    {
        Tin(c, isOpen: true);
        using (c.At(0, -13, -11, nod: -68))
        using (c.At(0, 0, 11))
            Lid(c, isOpen: true);
        for (var i = 0; i < 15; i++)
            using (c.At(i % 5 * 5.4f - 10.8f, -4.6f - i % 2, i / 5 * 6 - 6, i * 50, i * 7 % 30 - 15, i * 11 % 36 - 18))
                c.Turned(Crust.Lit(i % 3 * 0.06f), "M0 0L3.8 0L3.8 -1.6L0 -1.6Z", 0.5f);
    });

    private static void Tin(Clay c, bool isOpen)
    {
        c.Block(Enamel, new(0, -6.5f, 0), new(32, 13, 24), 3);
        if (isOpen)
            c.Block(Steel, new(0, -10, 0), new(29, 14, 21), 2.4f, cut: true);
        c.Ball(Glaze(Cream), new(0, -5.6f, 12), new Vector3(11.6f, 4.7f, 0.5f));
        foreach (var (i, x) in new[] { -4.6f, 4.6f, 0 }.Index())     // what is in it
        {
            c.Ball(Crust.Lit(0.16f), new(x, -5.6f, 12.3f + i * 0.2f), new Vector3(3.5f, 3.5f, 0.6f));
            for (var hole = 0; hole < 5; hole++)
                c.Ball(Crust.Lit(-0.5f), new(x + MathF.Sin(hole * 1.3f) * 1.9f, -5.6f + MathF.Cos(hole * 1.3f) * 1.9f, 12.9f + i * 0.2f), 0.4f);
        }
    }

    private static void Lid(Clay c, bool isOpen)
    {
        c.Block(Enamel.Lit(0.1f), new(0, -1.4f, 0), new(33.4f, 3.6f, 25.4f), 1.4f);
        using (c.Lying(0, -3.4f, 0))
        {
            c.Ball(Glaze(new(136, 190, 214)), default, new Vector3(13.6f, 9.6f, 0.5f));
            for (var i = 0; i < 5; i++)
                c.Block(Glaze(i % 2 == 0 ? new(238, 232, 218) : new(206, 50, 46)), new(0, 6 - i * 2.5f, 0.4f), new(4.4f - i * 0.4f, 2.5f, 1), 0.3f);
            c.Ball(Glaze(new(255, 214, 96)), new(0, -6.4f, 0.5f), new Vector3(1.5f, 1.4f, 0.9f));
        }
        if (isOpen)
            return;
        for (var i = 0; i < 26; i++)        // solder
            c.Ball(Steel.Lit(0.2f), new(i < 18 ? i * 1.9f - 16 : i < 22 ? -16.5f : 16.5f, 0.6f, i < 18 ? 12.4f : (i - 18) % 4 * 6 - 9), new Vector3(1.5f, 0.9f, 1.2f), i == 0 ? 0 : 0.6f);
    }

    /// <summary>It has lain among biscuits.</summary>
    public static Sculpture ChestKey { get; } = new(c =>
    {
        c.Ring(Iron.Lit(0.1f), new(0, -15, 0), 3.4f, 1.1f);
        c.Rod(Iron.Lit(0.1f), 1.1f, 1, 0, new(0, -11, 0), new(0, 0, 0));
        c.Block(Iron.Lit(0.1f), new(2.6f, -1.8f, 0), new(4.4f, 3.4f, 1.2f), 0.3f);
        c.Block(Iron.Lit(0.1f), new(2, -5.4f, 0), new(3, 1.4f, 1.2f), 0.3f);
        foreach (var (x, y) in new[] { (-2.6f, -13f), (0.6f, -8), (3.4f, -3) })
            c.Ball(Crust, new(x, y, 1.2f), 0.8f);
    });

    /// <summary>The same key from in front: its bow looks out of the lock.</summary>
    public static Sculpture KeyInLock { get; } = new(c =>
    {
        var iron = Iron.Lit(0.1f);
        c.Rod(iron, 1.1f, 1.1f, 0, new(0, 0, -2), new(0, 0, 6));
        using var bow = c.At(0, 0, 7, 38);
        c.Ring(iron, new(0, -4.6f, 0), 3.8f, 1.2f);
        c.Ball(iron, default, 1.7f);
        c.Ball(Crust, new(-2.4f, -7, 1.2f), 0.8f);
    });

    public static Sculpture Eye { get; } = new(c =>
    {
        c.Ball(RuinLight.Jade, new(0, -6, 0), new Vector3(6, 6, 4.4f));
        c.Ball(Dark, new(0, -6, 4), new Vector3(1, 4, 0.9f));
        c.Ball(Makings.White with { Gloss = 1 }, new(-2.4f, -8.4f, 3.4f), 0.9f);
    });

    /// <summary>A block of stone on a hook, with a sun on it.</summary>
    public static Sculpture Weight { get; } = new(c =>
    {
        var stone = RuinLight.Stone.Lit(0.1f);
        c.Turned(stone, "M0 0L11 0L9 -20L6 -22L0 -22Z", 1.6f);
        c.Ring(RuinLight.Stone.Lit(-0.34f), new(0, -10, 9.6f), 3.4f, 1);
        for (var i = 0; i < 8; i++)
            using (c.At(0, -10, 9.4f, roll: i * 45))
                c.Rod(RuinLight.Stone.Lit(-0.34f), 0.9f, 0.5f, 0, new(0, -4.8f, 0), new(0, -7, -0.6f));
        c.Rod(Brass, 1.6f, 1.6f, 0, new(0, -21, 0), new(0, -26, 0));
        c.Bend(Brass, 1.6f, 1.2f, 0, new(0, -25, 0), new(4.4f, -28, 0), new(3, -33, 0), new(-2, -33, 0), new(-4, -30, 0));
    });

    public static Sculpture Arrow { get; } = new(c => Shaft(c, isLit: false));

    public static Sculpture BurningArrow { get; } = new(c => Shaft(c, isLit: true));

    private static void Shaft(Clay c, bool isLit)
    {
        c.Rod(Oak.Lit(0.1f), 0.9f, 0.9f, 0, new(0, 0, 0), new(0, -58, 0));
        foreach (var turn in new[] { 0, 120, 240 })
            using (c.At(0, -1, 0, turn))
                c.Cut(Glaze(new(214, 74, 58)), "M0.6 0L5 2L5 -9L0.6 -13Z", 0.5f, 0.2f);
        c.Turned(Cloth(Cream), "M0 -54L3 -54L4.2 -56L4.2 -62L3 -64L0 -64Z", 0.5f);        // a rag, tied with a ribbon
        foreach (var y in new[] { -56.6f, -61.4f })
            c.Hoop(Cloth(new(64, 142, 168)), y, 4.3f, 0.6f);
        c.Bow(Cloth(Red), new(0, -59, 4.6f), 3.6f);
        if (!isLit)
            return;
        c.Flame(new(0, -62, 0), 4.4f);
    }

    /// <summary>Iron bands, and a keyhole in a plate.</summary>
    public static void ToolChest(Clay c, bool hasLid = true)
    {
        var wood = Oak.Of(new(150, 92, 56));
        c.Block(wood, new(0, -17, 0), new(84, 34, 46), 1.4f);
        if (!hasLid)
            c.Block(Cloth(new(40, 78, 128)), new(0, -26, 0), new(78, 24, 40), 1, cut: true);
        foreach (var x in new[] { -30, 30 })
            c.Block(Iron, new(x, -17, 23), new(7, 34.6f, 2), 0.8f);
        for (var i = 0; i < 2; i++)
            c.Block(Walnut.Lit(-0.3f), new(0, -11.4f - i * 11, 23), new(83, 0.7f, 0.8f), 0.2f);
        c.Block(Brass, new(0, -25, 23.6f), new(13, 15, 2.4f), 1);
        c.Ball(Dark, new(0, -25, 24.6f), new Vector3(1.7f, 1.7f, 0.8f));
        if (hasLid)
            ChestLid(c);
    }

    /// <summary>The lid leans back. Blue felt, and what nobody needs in a jungle.</summary>
    public static void OpenChest(Clay c)
    {
        using (c.At(0, -35, -24, nod: -100))
        using (c.At(0, 35, 24))
            ChestLid(c);
        c.Block(Cloth(new(40, 78, 128)), new(0, -30, 0), new(80, 6, 42), 2);
        foreach (var (i, thing) in new[] { Finds.Sock, Finds.Kite, Finds.Teapot }.Index())
            using (c.At(i * 24 - 24, -33, i % 2 * 8 - 4, i * 40, scale: 0.8f))
                c.Put(i == 2 ? thing : Set.Lying(thing, i * 50));
    }

    /// <summary>A seal over a keyhole, stamped with a bird. One drop has run down.</summary>
    public static Sculpture Wax { get; } = new(c =>
    {
        c.Ball(RuinLight.Wax, default, new Vector3(6, 5.8f, 1.2f));
        c.Bend(RuinLight.Wax, 1.3f, 1.1f, 1, new(2.6f, 3, 0.4f), new(2.8f, 6.6f, 0.2f));
        c.Ring(RuinLight.Wax.Lit(0.08f), new(0, 0, 0.9f), 4.6f, 0.6f);
        c.Sign(RuinLight.Wax.Lit(-0.34f), "egyptian-bird", new(0, 0, 1.1f), 6.4f, 0.6f);
    });

    public static void ChestLid(Clay c)
    {
        using (c.At(0, -35, 0, 90))
            c.Cut(Oak.Of(new(162, 100, 62)), "M-24 0L-24 -6C-20 -17 20 -17 24 -6L24 0Z", 86, 1.4f);
        foreach (var x in new[] { -30, 30 })
            using (c.At(x, -35, 0, 90))
                c.Cut(Iron, "M-25 0L-25 -6.4C-21 -18.4 21 -18.4 25 -6.4L25 0Z", 7, 1);
    }

    /// <summary>She travelled in it. A red scarf still sticks out.</summary>
    public static Sculpture Mailbag { get; } = new(c =>
    {
        c.Ball(RuinLight.Canvas, new(0, -15, 0), new Vector3(27, 16, 19));
        c.Ball(RuinLight.Canvas, new(-9, -25, 0), new Vector3(15, 12, 13), 6);
        c.Bend(RuinLight.Canvas, 8, 5, 6, new(-12, -32, 0), new(-20, -42, 2), new(-30, -42, 4));
        c.Ring(Cloth(new(110, 76, 50)), new(-18, -38, 2), 6.4f, 1.1f);
        foreach (var i in new[] { 0, 1, 2 })
            c.Bend(Cloth(new SKColor(206, 44, 48).Lit(i * 0.05f)), 2.4f, 3, i == 0 ? 0 : 1, new(-27, -42, 2 + i * 3), new(-36 - i, -38, 4 + i * 4), new(-36 - i * 3, -24, 8 + i * 4), new(-33 - i * 4, -12 + i * 2, 12 + i * 4));
        using (c.At(6, -17, 18.4f, 12, -8, -7))
        {
            c.Block(Paper, default, new(23, 15, 1.4f), 0.4f);
            c.Raise(Glaze(new(196, 52, 46)), "VELMIRA", new(-1, 2, 0.8f), 3.4f, 0.4f);
            c.Ring(Glaze(new(64, 66, 120)), new(7, -3.4f, 0.7f), 3, 0.4f);
        }
    });
}
