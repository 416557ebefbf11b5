using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>What he has made up here, and hidden in games.</summary>
internal static class FathersFinds
{
    private static readonly Material Ivory = new(new(244, 234, 210), Grain.Paper, 1, 0.5f), Ink = Glaze(new(62, 44, 62));

    /// <summary>The lighthouse at home, as a light for the night. It stands on its ground.</summary>
    public static Sculpture NightLight { get; } = new(c =>
    {
        Material white = new(new(238, 232, 218), Grain.Wood, 1, 0.5f), red = new(new(200, 62, 54), Grain.Wood, 1, 0.5f);
        c.Turned(TowerClay.Wood, "M0 0L5.4 0L5 -1.6L0 -1.6Z", 0.4f);
        c.Turned(white, "M0 -1.4L3.9 -1.4L2.5 -13L0 -13Z", 0.2f);
        c.Turned(red, "M0 -5.4L3.6 -5.4L3.15 -9.4L0 -9.4Z", 0.2f);
        c.Turned(TowerClay.Wood.Lit(-0.2f), "M0 -13L3.6 -13L3.6 -13.9L0 -13.9Z", 0.2f);
        c.Ball(new(new(255, 212, 120), Grain.None) { Glow = 1 }, new(0, -15.7f, 0), new Vector3(1.9f, 2.1f, 1.9f));
        for (var bar = 0; bar < 6; bar++)
        {
            var (sin, cos) = MathF.SinCos(bar * MathF.Tau / 6 + 0.5f);
            c.Rod(Brass, 0.25f, 0.25f, 0, new(sin * 2.4f, -13.8f, cos * 2.4f), new(sin * 2.4f, -17.6f, cos * 2.4f));
        }
        c.Turned(red, "M0 -17.4L3.2 -17.4L0.6 -20L0 -20.6Z", 0.2f);
        c.Block(new(new(255, 206, 110), Grain.None) { Glow = 0.8f }, new(0, -7.6f, 3.1f), new(1.2f, 1.6f, 0.6f), 0.3f);
    });

    /// <summary>Half a torch, half a cash till. Its slit gives out what it has read.</summary>
    public static Sculpture Scanner { get; } = new(c =>
    {
        Material green = Glaze(new(64, 128, 112));
        c.Bend(TowerClay.Wood, 1.3f, 1.3f, 0, new(-4.4f, -13, 0), new(-4.6f, -4, 0), new(-3, -1.4f, 0), new(3, -1.4f, 0), new(4.6f, -4, 0), new(4.4f, -13, 0));          // held like a basket
        c.Block(green, new(0, -18, 0), new(12, 10, 7), 1.8f);
        c.Block(new(new(150, 255, 190), Grain.None) { Glow = 0.6f }, new(0, -19.4f, 3.5f), new(8, 4.4f, 1), 0.6f);
        c.Block(Dark, new(0, -14.8f, 3.6f), new(8.6f, 0.9f, 1), 0.2f);
        c.Block(Ivory, new(0, -13.6f, 4.2f), new(7, 3, 0.3f), 0.1f);
        c.Bend(Brass, 0.5f, 0.5f, 0, new(4, -23, 0), new(5, -26, 0), new(8, -27, 0));
        c.Ball(Glaze(new(232, 86, 66)), new(8.4f, -27, 0), 1);
    });

    /// <summary>Green, with silver lines. One of them is a swallow.</summary>
    public static Sculpture Board { get; } = new(c =>
    {
        Material silver = Steel.Lit(0.5f);
        c.Block(Glaze(new(58, 138, 84)), new(0, -9, 0), new(24, 18, 1.2f), 0.6f);
        for (var i = 0; i < 6; i++)
        {
            c.Block(Brass.Lit(0.2f), new(-7.5f + i * 3, -0.4f, 0.2f), new(1.7f, 2.6f, 1.3f), 0.2f);
            c.Rod(silver, 0.25f, 0.25f, 0, new(-7.5f + i * 3, -1.6f, 0.8f), new(-7.5f + i * 3, -3.4f - i % 3, 0.8f), new(-9.5f + i * 3.8f, -5.4f - i % 3, 0.8f));
        }
        c.Block(Dark, new(-6.4f, -12.4f, 1.2f), new(6.4f, 5, 1.6f), 0.4f);
        foreach (var (i, colour) in new SKColor[] { new(226, 120, 60), new(70, 110, 200), new(236, 196, 80) }.Index())
            c.Rod(Glaze(colour), 0.8f, 0.8f, 0, new(9, -15.6f + i * 2.6f, 1.4f), new(6, -15.6f + i * 2.6f, 1.4f));
        using var bird = c.At(1.4f, -11.4f, 0.7f, 0, 0, 38, 0.07f);
        c.Cut(silver, Engraving.SwallowOutline, 8, 0.6f);
    });

    /// <summary>On every collar, from its clasp on.</summary>
    public static readonly string[] Signs = ["key", "ringing-bell", "oak-leaf", "moon"];

    /// <summary>A strip of paper as the scanner gives it: folded like a fan, first a clasp, then the signs of the collar.</summary>
    public static Sculpture Strip { get; } = new(c =>
    {
        const float wide = 7, high = 10, fold = 34;
        for (var i = 0; i <= Signs.Length; i++)
        {
            using var page = c.At((i - Signs.Length / 2f) * wide * MathF.Cos(fold * MathF.PI / 180), -high / 2, 0, i % 2 == 0 ? fold : -fold);
            c.Block(Ivory.Lit(i % 2 * -0.08f), default, new(wide + 0.2f, high, 0.4f), 0.1f);
            if (i > 0)
                c.Sign(Ink, Signs[i - 1], new(0, 0, 0.4f), 5.6f, 0.3f);
            else
            {
                c.Block(Ink, new(0, 0, 0.3f), new(2.6f, 6.4f, 0.4f), 0.1f);
                c.Block(Ivory, new(0, 0, 0.5f), new(1.1f, 3.6f, 0.4f), 0.1f);
            }
        }
    });

    public static Sculpture PaperSwallow => TowerClay.PaperSwallow;
}
