using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>What Aurora needs to keep a house.</summary>
internal static class OfficeThings
{
    private static readonly Material Shell = new(new(214, 206, 186), Grain.None, Gloss: 0.25f);

    /// <summary>More keys than rooms, each with its tag. They hang as swallows sit on a wire.</summary>
    public static Sculpture Keys { get; } = new(c =>
    {
        SKColor[] tags = [new(206, 82, 66), new(226, 170, 62), new(92, 150, 110), new(92, 132, 196), new(226, 214, 186)];
        var wood = PensionLight.DarkWood.Lit(0.14f);
        c.Block(wood, new(0, -24, 0), new(57, 48, 3), 1.2f);
        c.Block(Cloth(new(44, 68, 118)), new(0, -24, 1.4f), new(52, 43, 1.6f), 0.5f);
        for (var row = 0; row < 3; row++)
        {
            c.Block(wood.Lit(0.16f), new(0, -42.6f + row * 14, 2.6f), new(52, 1.5f, 1.6f), 0.5f);
            for (var i = 0; i < 7; i++)
            {
                if ((i * 3 + row * 5) % 11 == 4)
                    continue;       // out, or in bed
                using var key = c.At(i * 7.2f - 21.6f, -42 + row * 14, 3.6f, 0, 0, (i * 5 + row * 7) % 9 * 2.4f - 9);
                var brass = Brass.Lit((i + row) % 3 * 0.1f - 0.1f);
                c.Ball(Steel, default, 0.8f);
                c.Ring(brass, new(0, 1.8f, 0.3f), 1.5f, 0.42f);
                c.Rod(brass, 0.45f, 0.4f, 0.2f, new(0, 3.2f, 0.3f), new(0, 8.4f, 0.3f));
                foreach (var y in new[] { 6.8f, 8.2f })
                    c.Block(brass, new(0.9f, y, 0.3f), new(1.6f, 0.7f, 0.6f), 0.1f);
                using (c.At(-1.7f, 4.4f, 0.8f, nod: 90))
                    c.Turned(Glaze(tags[(i * 2 + row) % 5]), "M0 -0.3L1.5 -0.3L1.5 0.3L0 0.3Z", 0.15f);
            }
        }
    });

    /// <summary>A lamp for whoever does the books at night.</summary>
    public static Sculpture DeskLamp { get; } = new(c =>
    {
        c.Turned(Brass, "M0 0L9 0C8 -2 3 -2.4 1.4 -4L1.4 -4L0 -4Z", 0.6f);
        c.Rod(Brass, 1, 1, 0, new(0, -3, 0), new(0, -27, 0));
        c.Rod(new(new(96, 200, 120), Grain.None, 1, 0, 0.8f) { Glow = 0.4f }, 5.4f, 5.4f, 0, new(-9, -30, 3), new(9, -30, 3));
        c.Block(Brass, new(0, -23.6f, 3), new(30, 7, 14), 0.3f, cut: true);
        c.Rod(new(new(255, 250, 206), Grain.None) { Glow = 0.9f }, 1.8f, 1.8f, 0, new(-7, -27, 3), new(7, -27, 3));
        foreach (var side in new[] { -1, 1 })
            c.Ball(Brass, new(side * 14.4f, -30, 3), 1.4f);
    });

    /// <summary>Six drawers, a keyboard, and a back wall for the socket.</summary>
    public static Sculpture Desk { get; } = new(c =>
    {
        var wood = PensionLight.Wood.Of(new(206, 146, 72));
        c.Block(wood, new(0, -84, 0), new(206, 5, 64), 2);
        c.Block(wood.Lit(-0.3f), new(0, -42, 6), new(80, 78, 42), 1);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(wood.Lit(-0.1f), new(side * 70, -41, 0), new(56, 82, 56), 2);
            c.Block(wood, new(side * 70, -4, 0), new(60, 8, 60), 2);
            for (var i = 0; i < 3; i++)
                c.Drawer(wood.Lit(0.08f), new(side * 70, -69 + i * 24.4f, 27), 50, 22, 40);
        }
        c.Block(Steel, new(-70, -69, 31), new(9, 11, 1.6f), 1.4f);                               // one is locked
        c.Ball(Dark, new(-70, -70, 32), new Vector3(1.6f, 1.6f, 0.6f));
        c.Block(Dark, new(-70, -67.4f, 32), new(1.2f, 4, 0.8f), 0.2f);
        using (c.At(39, -87, 18, nod: 6))
        {
            c.Block(Shell, default, new(74, 3, 19), 1.2f);
            for (var i = 0; i < 48; i++)
                c.Block(White, new(i % 16 * 4.3f - 32.2f, -2, i / 16 * 5 - 5), new(3.6f, 2, 4), 0.6f);
        }
    });

    /// <summary>It keeps the sugar.</summary>
    public static Sculpture SmallCupboard { get; } = new(c => c.Cupboard(PensionLight.Navy.Lit(0.3f), 52, 72, 36, doors: 1, panels: 1));

    public static Sculpture Monitor { get; } = MonitorWith(new(new(44, 58, 80), Grain.None, Gloss: 0.7f));

    /// <summary>Its light comes from somewhere, but its picture needs current.</summary>
    public static Sculpture LitMonitor { get; } = MonitorWith(new(new(92, 184, 216), Grain.None) { Glow = 0.7f });

    private static Sculpture MonitorWith(Material screen) => new(c =>
    {
        c.Turned(Shell.Lit(-0.1f), "M0 0L24 0L22 -3L9 -6L8 -14L0 -14Z", 1);
        c.Block(Shell.Lit(-0.14f), new(0, -46, -14), new(66, 52, 30), 8);
        c.Block(Shell, new(0, -46, 3), new(92, 70, 14), 5);
        c.Block(Shell.Lit(-0.2f), new(0, -48, 9), new(78, 56, 6), 5, cut: true);
        c.Block(screen, new(0, -48, 5), new(77, 55, 5), 5);
        c.Ball(new(new(126, 220, 140), Grain.None) { Glow = 0.6f }, new(38, -15.4f, 10), 1.2f);
        c.Block(Glaze(new(236, 208, 96)), new(-37, -15, 10.2f), new(8, 6, 0.5f), 0.1f);            // the password, probably
    });
}
