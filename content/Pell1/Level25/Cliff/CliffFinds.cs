using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>A cartridge and all that it is made of.</summary>
internal static class CliffFinds
{
    private static readonly Material Card = new(new(190, 138, 88), Grain.Cloth, 1, 0.4f), Ribbed = new(new(166, 116, 72), Grain.Cloth, 1, 0.4f),
        Sticky = new(new(190, 198, 208), Grain.Metal, 1, 0.2f, 0.7f), Gilt = new(new(255, 204, 84), Grain.Stone, 1, 0.4f, 0.6f) { Glow = 0.4f };

    /// <summary>Once there was a calendar in it. It stands upright.</summary>
    public static Sculpture Tube { get; } = new(c =>
    {
        c.Turned(Card, "M0 0L4.4 0L4.4 -19L0 -19Z", 0.3f);
        c.Turned(Cocoa.Painted(), "M0 -10L3.6 -10L3.6 -20L0 -20Z", 0.2f, cut: true);
        c.Turned(Glaze(new(206, 54, 46)), "M4 -2.6L4.6 -2.6L4.6 -16.4L4 -16.4Z", 0.2f);
        foreach (var low in new[] { -1, -17.2f })
            c.Bend(Ribbed, 0.24f, 0.24f, 0, [.. Enumerable.Range(0, 9).Select(at => MathF.SinCos(at * 0.4f - 1.6f)).Select((at, n) => new Vector3(at.Sin * 4.5f, low - n * 0.14f, at.Cos * 4.5f))]);
    });

    /// <summary>Sticky tape. It begins somewhere.</summary>
    public static Sculpture Tape { get; } = new(c =>
    {
        using (c.At(0, -8, 0, 24, 90))
        using (c.At(0, 2.5f, 0))
            Roll(c);
    });

    /// <summary>The same as it lies on a bench.</summary>
    public static Sculpture RollFlat { get; } = new(Roll);

    private static void Roll(Clay c)
    {
        c.Turned(Sticky, "M4.6 0L8 0L8 -5L4.6 -5Z", 0.3f);
        c.Turned(Card, "M4.2 0.2L5 0.2L5 -5.3L4.2 -5.3Z", 0.3f);
        foreach (var radius in new[] { 5.8f, 6.5f, 7.2f })
            c.Hoop(Sticky.Lit(-0.12f), -5, radius, 0.08f);
    }

    /// <summary>As long as a finger, and it sticks to all of them.</summary>
    public static Sculpture Strip { get; } = new(c =>
    {
        for (var i = 0; i < 9; i++)
            using (c.At(i * 2.1f - 8.4f, MathF.Sin(i * 0.8f) * 1.1f - 3, 0, 0, 0, MathF.Cos(i * 0.8f) * 24))
                c.Block(Sticky.Lit(i % 2 * 0.04f), default, new(2.6f, 0.5f, 5), 0.2f, i == 0 ? 0 : 0.4f);
    });

    /// <summary>A button for something that wants to bang.</summary>
    public static Sculpture Cap { get; } = new(c =>
    {
        c.Turned(Brass, "M0 0L5.2 0L5.2 -1.4L4 -2L4 -4.6L0 -4.6Z", 0.4f);
        for (var i = 0; i < 3; i++)                                 // a nut, and a red ring as a warning
            using (c.At(0, -5.2f, 0, i * 60))
                c.Block(Steel, default, new(3.2f, 2.4f + i * 0.12f, 5.5f), 0.3f);
        c.Hoop(Glaze(Red), -3.3f, 4.2f, 0.5f);
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            c.Ball(Brass.Lit(-0.2f), new(sin * 5.2f, -0.7f, cos * 5.2f), 0.42f);
        }
    });

    /// <summary>In a paper cone, as sweets are sold.</summary>
    public static Sculpture Powder { get; } = new(c =>
    {
        c.Turned(Paper.Lit(0.06f), "M0 0L0.8 0L6.6 -17L0 -17Z", 0.3f);
        c.Ball(Gilt, new(0, -17, 0), new Vector3(6, 0.9f, 6));
        for (var i = 0; i < 16; i++)                                                                                        // some of it is always elsewhere
            c.Ball(Gilt.Lit(i % 3 * 0.08f), i < 8 ? new(i * 0.618f % 1 * 10 - 5, -17.9f, i * 0.367f % 1 * 9 - 3) : new(5 + i * 0.618f % 1 * 6, -0.6f - (16 - i) * 1.4f % 9, 3), 0.5f + i % 3 * 0.2f);
        c.Bend(Glaze(Red), 0.3f, 0.3f, 0, new(-3.4f, -9, 1.6f), new(0, -8.6f, 4), new(3.4f, -9, 1.6f));
    });

    /// <summary>Home-made. It holds together like a plan.</summary>
    public static Sculpture Cartridge { get; } = new(c =>
    {
        using (c.At(0, 0, 0, scale: 1.34f))
            c.Put(Cap);
        using (c.At(0, -3, 0))
            c.Put(Tube);
        c.Turned(Gilt, "M0 -20L4.3 -20L4.3 -25L0 -25Z", 0.3f);
        using (c.At(0, -9, 0, 0, 0, 7))
            c.Turned(Sticky, "M0 1.6L4.9 1.6L4.9 -1.6L0 -1.6Z", 0.3f);
        using (c.At(4.6f, -8, 1.8f, 30, 0, 30))
            c.Block(Sticky.Lit(0.08f), new(2, 0, 0), new(4, 3, 0.4f), 0.2f);
    });

    /// <summary>A ball of brass, and a swallow on it that has flown away once.</summary>
    public static Sculpture Swallow { get; } = new(c =>
    {
        c.Ball(Brass.Lit(0.06f), new(0, -6, 0), 6);
        c.Ring(Brass.Lit(-0.24f), new(0, -6, 0), 6, 0.4f);
        using (c.At(-0.1f, -6.2f, 4.6f, 0, 0, 30, 0.13f))
            c.Cut(Navy.Painted(), Engraving.SwallowOutline, 14, 2);
    });

    /// <summary>A pack with straps, for one.</summary>
    public static Sculpture Parachute { get; } = new(c =>
    {
        var (linen, strap) = (Cloth(new(224, 122, 84)), Hide.Lit(-0.1f));
        c.Block(linen, new(0, -23, 0), new(36, 44, 18), 7);
        c.Block(linen.Lit(0.08f), new(0, -17, 9), new(27, 24, 5), 3, 1);
        c.Block(linen.Lit(-0.1f), new(0, -39, 5), new(34, 12, 13), 4, 1);
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(strap, 1.4f, 1.4f, 0, new(side * 10, -44, 2), new(side * 15, -50, 8), new(side * 19, -34, 13), new(side * 16, -8, 8));
            c.Block(Brass, new(side * 18, -27, 13), new(5, 6, 1.6f), 0.6f);
        }
        c.Ring(Glaze(Red), new(20, -12, 12), 4, 1);
        c.Raise(White, "1", new(0, -11, 12), 12, 0.8f);
    });
}
