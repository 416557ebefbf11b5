using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>What stands about in the house and is looked at again from near.</summary>
internal static class Furnishings
{
    /// <summary>An old set with keys instead of a dial.</summary>
    public static Sculpture Telephone { get; } = new Sculpture(c =>
    {
        var shell = Glaze(new(176, 192, 172));
        using (c.At(0, 0, 0, 90))
            c.Cut(shell, "M-9 -0.4L9 -0.4L8 -10L1 -10L-8 -3Z", 19, 1.2f);
        using (c.At(0, -5.4f, 4.6f, nod: -36))
            for (var i = 0; i < 12; i++)
                c.Block(i == 11 ? Green : White, new(i % 3 * 2.8f - 2.8f, i / 3 * 2 - 3.4f, 0.6f), new(2.2f, 1.5f, 1.4f), 0.4f);
        c.Bend(shell.Lit(-0.14f), 1.7f, 1.7f, 0, new(-10, -12, -2.6f), new(-6, -14, -2.6f),
            new(6, -14, -2.6f), new(10, -12, -2.6f));
        foreach (var side in new[] { -1, 1 })
            c.Ball(shell.Lit(-0.14f), new(side * 10, -11.6f, -2.6f), new Vector3(3.2f, 2.8f, 3.2f), join: 1);
    }).Seen(0, 22);

    /// <summary>Pleated like a rose.</summary>
    public static void RoseLamp(Painter p, float x, float foot, float height)
    {
        using var place = p.At(x, foot, 0, height / 200);
        p.Form("M-30 0C-28 -12 28 -12 30 0Z", Material.Brass, 3);
        p.Form(new SKRect(-5, -80, 5, -6), Material.Brass, 3, upright: true);
        using var shade = Paths.Parse("M-36 -190C-20 -200 20 -200 36 -190C60 -160 84 -120 88 -84C80 -72 66 -70 56 -78"
            + "C44 -68 28 -68 18 -77C8 -68 -8 -68 -18 -77C-28 -68 -44 -68 -56 -78C-66 -70 -80 -72 -88 -84"
            + "C-84 -120 -60 -160 -36 -190Z");
        p.Blend(shade, new SKPoint(0, -196), new SKPoint(0, -70), new(236, 104, 116), new(255, 176, 158), new(255, 214, 184));
        foreach (var fold in new[] { "M-22 -194C-40 -150 -50 -110 -56 -80", "M-8 -196C-14 -150 -17 -110 -18 -78",
            "M8 -196C14 -150 17 -110 18 -78", "M22 -194C40 -150 50 -110 56 -80" })
            p.SoftLine(Paths.Parse(fold), new(190, 52, 84, 170), 5, 2);
        p.Shining(shade, 0.95f);
        p.Later(q => q.Glow(0, -110, 260, new(255, 150, 130), 0.55f));
    }

    /// <summary>Velmira's suitcase: many stamps, and a red ribbon that hangs out.</summary>
    public static Sculpture Suitcase { get; } = new(c =>
    {
        Case(c, Hide.Of(new(180, 116, 68)), Hide);
        foreach (var (i, (x, y, turn, color)) in new[] { (-14f, -9f, -8f, Sky), (3, -8, 6, Red),
            (16.4f, -12, -3, Mustard), (-24.6f, -10, 10, Moss),
            (25, -8, -12, Lilac), (-4.6f, -24, 3, Teal), (10, -27, -10, Pink), (-25, -27, 4, Apricot) }.Index())
            using (c.At(x, y, 9.2f, 0, 0, turn))
            {
                c.Block(Paper, default, new(6.2f, 7.2f, 0.5f), 0.2f);
                c.Block(Glaze(color), new(0, 0, 0.2f), new(4.4f, 5.2f, 0.5f), 0.2f);
                c.Ball(White, new(i % 2 - 0.5f, -0.4f, 0.5f), new Vector3(1.1f, 1.4f, 0.2f));
            }
        Ribbon(c, 1);
    });

    /// <summary>The burglar's suitcase: a bowler painted on it, and a red ribbon caught in the lid.</summary>
    public static Sculpture StrangeSuitcase { get; } = new(c =>
    {
        Case(c, Hide.Of(new(136, 74, 52)), Hide.Lit(-0.4f));
        using (c.At(0, -12, 9, nod: 90))
            c.Turned(White, "M0 -0.4L8.6 -0.4L8.6 0.3L0 0.3Z", 0.2f);
        using (c.At(0, -9, 9.4f))
            c.BowlerSign(6.4f);
        Ribbon(c, 15);
    });

    /// <summary>The same, open: slippers, a napkin, and nothing that belongs to anybody else.</summary>
    public static Sculpture StrangeSuitcaseOpen { get; } = new(c =>
    {
        var (leather, lining) = (Hide.Of(new(136, 74, 52)), Cloth(new(126, 50, 70)));
        c.Block(leather, new(0, -9, 0), new(62, 18, 36), 2.4f);
        c.Block(lining, new(0, -15, 0), new(56, 20, 30), 1.6f, 0.3f, cut: true);
        using (c.At(0, -17, -17, nod: -16))
        {
            c.Block(leather, new(0, -18, -3), new(62, 36, 8), 2.4f);
            c.Block(lining.Lit(-0.1f), new(0, -18, 1.2f), new(55, 30, 1.6f), 1);
            foreach (var (x, y) in new[] { (-1, -34), (1, -34) })
                c.Ball(Brass.Lit(-0.1f), new(x * 28.8f, y, -1), new Vector3(3, 3, 2.9f));
        }
        foreach (var (x, z) in new[] { (-1, 1), (1, 1) })
            c.Ball(Brass.Lit(-0.1f), new(x * 28.8f, -3, z * 16), new Vector3(3, 3, 2.9f));
        foreach (var side in new[] { -1, 1 })
            c.Block(Hide.Lit(-0.4f), new(side * 19.6f, -9, 0), new(4, 18.8f, 37), 0.7f);
        foreach (var (x, turn) in new[] { (-15f, 20f), (-3, 34) })
            using (c.At(x, -11, 3, turn, 0, -14))
                c.Put(Shoe(1));
        c.Block(Cloth(new(226, 222, 212)), new(15, -13, 3), new(20, 5, 20), 1.8f);
    });

    private static void Case(Clay c, Material leather, Material straps)
    {
        c.Block(leather, new(0, -16, 0), new(62, 32, 18), 2.4f);
        c.Block(leather.Lit(-0.5f), new(0, -22, 0), new(62.6f, 0.8f, 18.6f), 0.3f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(straps, new(side * 19.6f, -16, 0), new(4, 32.8f, 18.9f), 0.7f);
            c.Block(Brass, new(side * 19.6f, -22, 9.5f), new(5.4f, 4.2f, 0.9f), 0.4f);
            foreach (var y in new[] { -2.4f, -29.6f })
                c.Ball(Brass.Lit(-0.1f), new(side * 28.8f, y, 7), new Vector3(3, 3, 2.9f));
        }
        c.Bend(straps, 1.3f, 1.3f, 0, new(-7, -31, 0), new(-6, -37, 0), new(6, -37, 0), new(7, -31, 0));
    }

    private static void Ribbon(Clay c, float x)
    {
        var silk = new Material(new(206, 44, 48), Grain.Cloth, 1, 0.5f, 0.2f);
        foreach (var (lean, length) in new[] { (7f, 14f), (-8, 11) })
            using (c.At(x, -22, 9.4f, lean, 6, lean))
                c.Cut(silk, $"M-1.8 -0.6L1.8 -0.6L2.6 {length}L0 {length - 2.4f:0.0}L-2.6 {length}Z", 0.7f, 0.3f);
    }

    /// <summary>What waits for the mangle: a wicker cart, fuller than it should be.</summary>
    public static Sculpture LaundryCart { get; } = new(c =>
    {
        var wicker = new Material(new(126, 82, 54), Grain.Wood, 1, 0.7f);
        foreach (var (x, z) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            c.Ball(Dark, new(x * 34, -5, z * 18), new Vector3(5, 5, 2.4f));
        c.Block(wicker.Lit(-0.3f), new(0, -34, 0), new(82, 46, 50), 5);
        for (var row = 0; row < 7; row++)
            for (var i = 0; i < 9; i++)
                c.Block(wicker.Lit((row + i) % 2 * 0.16f - 0.04f), new(i * 9.4f - 37.6f, -15 - row * 6.4f, 25),
                    new(9, 5.6f, 2.6f + (row + i) % 2), 1.4f);
        foreach (var y in new[] { -10f, -58 })
            c.Block(wicker.Lit(0.12f), new(0, y, 0), new(87, 5, 55), 2.4f);
        foreach (var (thing, x, y, z, turn, roll, size) in new[] { (LaundryFinds.NavyTowel, -22f, -58f, 0f, 14f, 0f, 1.2f), (LaundryFinds.GreenTowel, -21, -75, -1, -4, 2, 1.1f),
            (LaundryFinds.RosePillow, 20, -54, -10, -8, 12, 1.2f), (LaundryFinds.YellowPillow, 8, -58, 4, 10, -14, 1),
            (LaundryFinds.GreySock, -16, -44, 27, 0, 188, 1.1f) })
            using (c.At(x, y, z, turn, 0, roll, size))
                c.Put(thing);
    });

    /// <summary>It heats the whole house, and says so.</summary>
    public static Sculpture Boiler { get; } = new(c =>
    {
        var iron = new Material(new(84, 104, 98), Grain.Metal, 1, 0.6f, 0.25f);
        foreach (var at in Circle(4, 26, -5))
            c.Rod(Material.Iron, 4, 3, 0, at with { Y = -14 }, at);
        c.Turned(iron, "M0 -12L34 -12C39 -16 39 -26 38 -30L38 -122C38 -140 24 -152 0 -154Z", 2);
        foreach (var y in new[] { -32f, -76, -120 })
        {
            c.Hoop(iron.Lit(0.14f), y, 38, 2.4f);
            foreach (var at in Circle(18, 39.6f, y))
                c.Ball(Brass, at, 1.5f);
        }
        c.Rod(Material.Copper, 8, 8, 0, new(0, -150, 0), new(0, -196, 0));
        c.Bend(Material.Copper, 8, 8, 4, new(0, -194, 0), new(6, -214, 0), new(30, -220, 0), new(70, -220, 0));
        c.Hoop(Material.Copper.Lit(0.1f), -168, 8.4f, 2);
        foreach (var (x, y, radius, turn) in new[] { (-12f, -100f, 10f, -50f), (-25, -132, 6.4f, 40) })
            using (c.At(0, 0, 0, x * 1.6f))
            {
                c.Rod(Brass, 3, 3, 0, new(0, y, 34), new(0, y, 41));
                c.Gauge(Brass, White, new(0, y, 42), radius);
                using (c.At(0, y, 45, roll: turn))
                    c.Rod(Glaze(Red), 0.8f, 0.5f, 0, new(0, 1.6f, 0), new(0, -radius * 0.7f, 0));
            }
        using (c.At(0, 0, 0, 27))
        {
            c.Rod(Brass, 2, 2, 0, new(0, -98, 34), new(0, -98, 43));
            c.Ring(Glaze(Red), new(0, -98, 43), 7.4f, 1.7f);
            foreach (var roll in new[] { 0, 60, 120 })
                using (c.At(0, -98, 43, roll: roll))
                    c.Rod(Glaze(Red), 1, 1, 0, new(-7, 0, 0), new(7, 0, 0));
        }
        // Behind its little door is what lights the corner.
        c.Block(Material.Iron.Lit(0.16f), new(0, -54, 35), new(32, 26, 10), 3);
        c.Block(new(new(255, 150, 62), Grain.None) { Glow = 0.8f }, new(0, -54, 40), new(24, 18, 1.4f), 1);
        for (var i = -2; i <= 2; i++)
            c.Rod(Material.Iron, 1.1f, 1.1f, 0, new(i * 5, -64, 41.6f), new(i * 5, -44, 41.6f));
        c.Bend(Material.Copper, 4, 4, 0, new(-34, -40, 6), new(-52, -40, 6), new(-56, -20, 6), new(-56, 0, 6));
        using (c.At(-56, 0, 6))                                                  // into the floor
            c.Turned(Brass, "M0 0L9 0L9 -2.4L5 -4L0 -4Z", 0.5f);
    });

    /// <summary>A small black camera from behind. It has its eye on whatever is before it.</summary>
    public static Sculpture Camera { get; } = CameraWith(hasScrews: true);
    public static Sculpture UnscrewedCamera { get; } = CameraWith(hasScrews: false);

    private static Sculpture CameraWith(bool hasScrews) => new Sculpture(c =>
    {
        c.Block(Material.Iron, new(0, -19, 0), new(10, 1.8f, 6), 0.5f);
        c.Rod(Material.Iron.Lit(0.1f), 1.2f, 1.2f, 0, new(0, -18, 0), new(0, -11, 0));
        c.Block(Dark, new(0, -6.4f, 0), new(16, 11, 20), 1.6f);
        c.Ring(Steel, new(0, -6.4f, -10), 5, 1.2f);
        c.Block(Dark.Lit(0.16f), new(-2, -5.6f, 10), new(9, 7, 0.8f), 0.4f);
        foreach (var y in new[] { -7.8f, -3.4f })
            c.Ball(hasScrews ? Steel : Makings.Dark, new(-5, y, 10.5f), new Vector3(0.7f, 0.7f, hasScrews ? 0.3f : 0.05f));
        c.Ball(new(new(255, 70, 60), Grain.None) { Glow = 0.8f }, new(5, -9, 10), 0.9f);
    }).Seen(-24, 4);

    /// <summary>Four chairs of very different heights, as their sitters are: armchair, high chair, rocking chair,
    /// stool.</summary>
    public static IReadOnlyList<Sculpture> Chairs { get; } =
    [
        new(c =>
        {
            var cover = Cloth(new(70, 96, 164));
            foreach (var side in new[] { -1, 1 })
                c.Rod(PensionLight.DarkWood, 2.4f, 1.8f, 0, new(side * 26, -12, 16), new(side * 28, -1, 18));
            c.Block(cover, new(0, -52, -18), new(60, 76, 14), 7);
            c.Block(cover, new(0, -20, 0), new(58, 20, 44), 4, 2);
            c.Block(cover.Lit(0.16f), new(0, -35, 5), new(44, 12, 38), 5);
            foreach (var side in new[] { -1, 1 })
            {
                c.Block(cover.Lit(0.05f), new(side * 31, -33, 2), new(14, 38, 46), 6.6f);
                c.Ball(Brass, new(side * 31, -44, 25), new Vector3(2, 2, 0.8f));
                for (var row = 0; row < 2; row++)
                    c.Ball(Brass, new(side * 12, -58 - row * 16, -10.6f), new Vector3(1.6f, 1.6f, 0.9f));
            }
        }),
        new(c =>
        {
            var wood = PensionLight.Wood.Lit(0.14f);
            foreach (var (x, z) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
                c.Rod(wood, 1.5f, 1.8f, 0, new(x * 12, -58, z * 10), new(x * 18, -1, z * 16));
            c.Block(wood, new(0, -22, 15), new(32, 2.4f, 8), 0.8f);
            c.Block(wood.Lit(0.08f), new(0, -59, 0), new(31, 4, 27), 1.6f);
            foreach (var x in new[] { -12f, -4, 4, 12 })
                c.Rod(wood, 1.3f, 1.3f, 0, new(x, -60, -11), new(x, -98, -13));
            c.Block(PensionLight.Enamel, new(0, -99, -13), new(33, 8, 3), 1.4f);
            c.Heart(White, new(0, -99, -11), 2.4f);
            c.Block(wood.Lit(0.16f), new(0, -76, 14), new(37, 2.6f, 15), 1.2f);
            foreach (var side in new[] { -1, 1 })
                c.Rod(wood, 1.1f, 1.1f, 0, new(side * 15, -60, 4), new(side * 16, -76, 12));
        }),
        new Sculpture(c =>
        {
            var wood = PensionLight.DarkWood.Lit(0.24f);
            foreach (var side in new[] { -1, 1 })
            {
                c.Bend(wood, 1.8f, 1.8f, 0, new(side * 20, -11, -42), new(side * 20, -3.4f, -20), new(side * 20, -1.8f, 0),
                    new(side * 20, -3.4f, 20), new(side * 20, -10, 40));
                c.Rod(wood, 1.6f, 1.6f, 0, new(side * 20, -3, -16), new(side * 20, -84, -27));
                c.Rod(wood, 1.6f, 1.6f, 0, new(side * 20, -3, 17), new(side * 20, -50, 17));
                c.Bend(wood.Lit(0.1f), 1.9f, 1.7f, 0, new(side * 20, -50, -22), new(side * 20, -52, 0), new(side * 21, -50, 22));
            }
            c.Block(wood.Lit(0.06f), new(0, -33, -2), new(42, 3.6f, 40), 1.6f);
            c.Block(Cloth(new(200, 84, 74)), new(0, -36.6f, -1), new(36, 5, 34), 2.4f);
            foreach (var x in new[] { -12f, -4, 4, 12 })
                c.Rod(wood, 1.2f, 1.2f, 0, new(x, -34, -20), new(x, -80, -27));
            c.Block(wood.Lit(0.1f), new(0, -84, -27), new(46, 10, 3.4f), 1.6f);
        }).Seen(-46),
        new(c =>
        {
            foreach (var turn in new[] { 30, 150, 270 })
                using (c.At(0, 0, 0, turn))
                    c.Rod(PensionLight.Wood, 2, 1.7f, 0, new(0, -36, 10), new(0, -1, 17));
            c.Turned(PensionLight.Enamel, "M0 -36L18 -36C20 -37 20 -41 18 -42L0 -42Z", 0.8f);
            c.Hoop(PensionLight.Wood.Lit(0.1f), -16, 13.6f, 1.1f);
        }),
    ];

    /// <summary>An egg in a knitted hat: stripes, dots, checks, stars, waves, plain.</summary>
    public static void EggHat(Painter p, int pattern, float x, float y, float size) =>
        p.Put(EggHats[pattern], x, y + size * 0.46f, size, Footing.Free);

    /// <summary>In its cup, dressed for the night.</summary>
    public static Sculpture EggInHat(int pattern) => new(c =>
    {
        c.Turned(White, "M0 0L3.6 0C3.2 -1 1 -1.6 1 -3C1.4 -4 4 -4.6 4.4 -7.4L0 -7.4Z", 0.3f);
        c.Hoop(Glaze(Navy), -7.3f, 4.2f, 0.35f);
        c.Ball(Glaze(new(232, 196, 160)), new(0, -9.6f, 0), new Vector3(3.9f, 5.2f, 3.9f));
        using (c.At(0, -11, 0, 0, 0, pattern % 2 * 8 - 4, 0.88f))
            c.Put(EggHats[pattern]);
    });

    public static Sculpture EggHatOf(int pattern) => EggHats[pattern];

    private static readonly Sculpture[] EggHats = [.. Enumerable.Range(0, 6).Select(Knit)];

    private static Sculpture Knit(int pattern) => new(c =>
    {
        var (wool, ink) = new[] { (new SKColor(196, 52, 48), new SKColor(240, 226, 204)), (new(58, 104, 180), new(240, 210, 100)),
            (new(90, 148, 90), new(236, 226, 196)), (new(72, 62, 128), new(240, 204, 104)),
            (new(66, 160, 166), new(236, 232, 216)), (new(222, 150, 56), new(222, 150, 56)) }[pattern];
        var (hat, print) = (Cloth(wool), Cloth(ink));
        c.Turned(hat, "M0 -1L4.7 -1C4.9 -5.4 3 -9 0 -9.2Z", 0.5f);
        var body = c.Last;
        Vector3 On(float y, float degrees) =>
            c.Skin(new(0, y, 0), new(MathF.Sin(degrees * MathF.PI / 180), 0, MathF.Cos(degrees * MathF.PI / 180)), body);
        void Patches(float[] rows, float step, Action shape)
        {
            foreach (var (row, y) in rows.Index())
                for (var turn = -80 + row % 2 * step / 2; turn <= 80; turn += step)
                    if (On(y, turn) is var at)
                        using (c.At(at.X, at.Y, at.Z, turn, y * 4 + 8))
                            shape();
        }
        switch (pattern)
        {
            case 0:
                foreach (var y in new[] { -3.2f, -5.2f, -7.2f })
                    c.Hoop(print, y, On(y, 0).Z - 0.25f, 0.62f);
                break;
            case 1:
                Patches([-3, -5, -7], 48, () => c.Ball(print, default, new Vector3(0.95f, 0.95f, 0.45f)));
                break;
            case 2:
                Patches([-2.6f, -4, -5.4f, -6.8f], 36, () => c.Block(print, default, new(1.45f, 1.4f, 0.6f), 0.15f));
                break;
            case 3:
                Patches([-3, -6], 60, () => c.Cut(print, Makings.Cog(5, 0.75f, 1.75f, 0.1f), 0.7f, 0.15f));
                break;
            case 4:
                foreach (var y in new[] { -2.6f, -4.6f, -6.6f })
                    c.Bend(print, 0.42f, 0.42f, 0,
                        [.. Enumerable.Range(-6, 13).Select(i => On(y + i % 2 * (i % 2) * 0.9f, i * 15))]);
                break;
        }
        for (var i = 0; i < 20; i++)
            c.Rod(hat.Lit(0.14f + i % 2 * 0.08f), 0.85f, 0.85f, i == 0 ? 0 : 0.1f,
                new(MathF.Sin(i * MathF.Tau / 20) * 4.7f, -1.9f,
                MathF.Cos(i * MathF.Tau / 20) * 4.7f),
                new(MathF.Sin(i * MathF.Tau / 20) * 4.7f, -0.7f, MathF.Cos(i * MathF.Tau / 20) * 4.7f));
        c.Ball(ink == wool ? hat.Lit(0.3f) : print, new(0, -9.8f, 0), 1.6f);
    });

    /// <summary>The sign on each door of the corridor, and the shoes before it.</summary>
    public static readonly IReadOnlyList<(HouseSign Sign, int Shoes, SKColor Paint)> Doors =
        [(HouseSign.Star, 6, new(106, 152, 110)), (HouseSign.Cloud, 3, new(178, 92, 104)),
        (HouseSign.Sun, 2, new(222, 162, 62)), (HouseSign.Moon, 1, new(74, 98, 158))];

    /// <summary>Chrome, and well cared for.</summary>
    public static Sculpture Toaster { get; } = ToasterWith(isHot: false);

    /// <summary>Its lever is down, and its wires glow.</summary>
    public static Sculpture HotToaster { get; } = ToasterWith(isHot: true);

    private static Sculpture ToasterWith(bool isHot) => new(c =>
    {
        var chrome = new Material(new(176, 186, 198), Grain.None, 1, 0, 1);
        foreach (var (x, z) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            c.Ball(Dark, new(x * 10, -1, z * 6), new Vector3(2, 1.4f, 2));
        c.Block(chrome, new(0, -11.4f, 0), new(28, 19, 17), 5.4f);
        c.Block(Dark, new(0, -2.6f, 0), new(28.4f, 2.2f, 17.4f), 1);
        foreach (var z in new[] { -3, 3 })
            c.Block(isHot ? new(new(255, 120, 40), Grain.None) { Glow = 0.9f } : Dark, new(0, -20.4f, z), new(19, 2.4f, 2.8f), 0.5f);
        c.Block(Dark, new(14.2f, -10, 0), new(1, 10, 1.4f), 0.3f);
        c.Block(Glaze(Red), new(16, isHot ? -6 : -14, 0), new(3.4f, 1.8f, 5), 0.8f);
        using (c.At(8, -6, 8.6f, nod: 90))
            c.Turned(Glaze(Red), "M0 -1L1.8 -1L2 0.6L0 0.6Z", 0.3f);
    });

    /// <summary>A shoe whose toe points to the right: boots, slippers, clogs, ballet shoes, rubber boots, roller boots.</summary>
    public static Sculpture Shoe(int kind) => Shoes[kind];

    private static readonly Sculpture[] Shoes =
    [
        Finds.Boot,
        new(c =>
        {
            var felt = Cloth(new(206, 84, 108));
            c.Ball(felt, new(4, -3.8f, 0), new Vector3(9, 4.2f, 4.9f));
            c.Ball(felt, new(-7, -3, 0), new Vector3(5.4f, 3, 4.4f), join: 3);
            c.Ball(felt.Lit(-0.3f), new(-5.6f, -7.4f, 0), new Vector3(6.6f, 4.6f, 3.7f), 0.4f, cut: true);
            c.Sole(Cloth(new(236, 220, 204)), -0.9f, 1.8f, 1);
            c.Ball(Cloth(Cream), new(6.6f, -8, 0.4f), 2.5f);
        }),
        new(c =>
        {
            var wood = new Material(new(216, 160, 74), Grain.Wood, 1, 0.25f, 0.2f);
            c.Ball(wood, new(4, -5, 0), new Vector3(9.4f, 5.2f, 5));
            c.Ball(wood, new(12, -7, 0), new Vector3(3.2f, 2.8f, 3.4f), join: 3.4f);
            c.Ball(wood, new(-6.4f, -4.4f, 0), new Vector3(5.8f, 4.4f, 4.8f), join: 3);
            c.Ball(wood.Lit(-0.4f), new(-5, -10, 0), new Vector3(6.4f, 5.6f, 3.9f), 0.3f, cut: true);
            c.Block(wood.Lit(-0.2f), new(-7, -0.9f, 0), new(7, 1.8f, 7.6f), 0.5f);
            c.Block(wood.Lit(-0.2f), new(5, -0.7f, 0), new(9, 1.4f, 8), 0.5f);
            c.Blossom(Glaze(Red), Glaze(Mustard), new(4.6f, -5.4f, 4.9f), 2.6f);
        }),
        new(c =>
        {
            var satin = new Material(new(236, 168, 174), Grain.None, 1, 0, 0.35f);
            c.Ball(satin, new(4, -3, 0), new Vector3(9.6f, 3, 3.8f));
            c.Ball(satin, new(-6, -3, 0), new Vector3(5, 3.4f, 3.4f), join: 2.4f);
            c.Ball(satin.Lit(-0.34f), new(-2.4f, -6.8f, 0), new Vector3(9, 4.4f, 2.9f), 0.3f, cut: true);
            foreach (var side in new[] { -1, 1 })
                c.Bend(satin.Lit(0.1f), 0.5f, 0.4f, 0, new(-7, -4.6f, side * 2.6f), new(-2, -9, side * 1.4f), new(-6.4f, -12, 0),
                    new(-1.4f + side, -13.6f, side));
            c.Bow(satin.Lit(0.1f), new(6.4f, -5.6f, 1.6f), 2.4f);
        }),
        new(c =>
        {
            var rubber = Glaze(new(66, 138, 88));
            c.Rod(rubber, 6, 5, 0, new(-5, -25, 0), new(-5, -8, 0));
            c.Ball(rubber, new(1.4f, -5.4f, 0), new Vector3(10, 5.2f, 5), join: 4);
            c.Ball(rubber, new(9, -4.6f, 0), new Vector3(5.4f, 4.4f, 5), join: 3);
            c.Ball(rubber, new(-5, -32, 0), new Vector3(5.2f, 9, 5.2f), join: 0.5f, cut: true);
            c.Hoop(Glaze(Straw), -25.6f, 5.7f, 1, -5);
            c.Ball(Dark, new(-5, -24.4f, 0), new Vector3(5, 1.4f, 5));
            c.Sole(Dark, -1, 2, 1.06f);
        }),
        Finds.RollerSkate,
    ];
}
