/*
 * Builds the small props of the cable car scene from turned outlines, blocks, balls and bent rods.
 * Up is negative y, so an outline starts at its foot near 0 and climbs to minus values, with x as
 * its radius. Fixed props are static properties, while Bottle and RedCup make a new sculpture at
 * each call. EmptyPot and Coffee share Pot, which models straight into the clay it is handed, and
 * Coffee adds Curls. Elderflower is a Bottle with more put on it.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>What is found at the cable car, and what Quorl holds: the same in its place, from near, and in the bar.</summary>
internal static class PlatformFinds
{
    public static readonly Material CoffeeBrown = new(new(66, 38, 30), Grain.None, 1, 0, 0.6f);

    /// <summary>A round tin with a brush in it. 12 high.</summary>
    public static Sculpture Grease { get; } = new(c =>
    {
        var tin = Glaze(new(214, 108, 52));
        c.Turned(tin, "M0 0L6 0L6.2 -0.8L6 -9L6.4 -9.6L5.6 -9.8L0 -9.8Z", 0.3f);
        c.Turned(new(new(66, 68, 78), Grain.None, 1, 0, 0.8f), "M0 -9L5.4 -9C4 -11.4 2 -10.6 0 -11.4Z", 0.4f);
        // The label's radius of 6.3 is a little more than the wall behind it, 6.2 at most, so it
        // shows as a band instead of sinking into the tin.
        c.Turned(White, "M0 -3L6.3 -3L6.3 -7L0 -7Z", 0.2f);
        c.Sign(Dark, "cog", new(0, -5, 6.2f), 4.4f, 0.8f);
        c.Rod(Oak.Lit(0.1f), 0.7f, 0.9f, 0, new(1, -9, 0), new(6, -19, -1));
        c.Ball(Steel, new(1.4f, -10.4f, 0), new Vector3(1.2f, 1, 1.2f));
    });

    /// <summary>The yellow one that the bar lacks. 27 high.</summary>
    public static Sculpture Elderflower { get; } = new(c =>
    {
        c.Put(Bottle(new(250, 220, 110), "flower-emblem"));
        // This green band runs from -3.8 to -12.2 at radius 5.5, and so encloses Bottle's white
        // label, which runs from -4 to -12 at 5.2.
        using (c.At(0, -8, 0, nod: 0))
            c.Turned(Glaze(new(104, 146, 84)), "M0 4.2L5.5 4.2L5.5 -4.2L0 -4.2Z", 0.2f);
        // Blossoms away from the middle sit further back, to follow the round bottle: x = 2.6
        // gives z = 6 - 0.78 = 5.22.
        foreach (var (x, y, size) in new[] { (0f, -8.4f, 2.4f), (-2.6f, -10.6f, 1.5f), (2.6f, -6, 1.5f) })
            c.Blossom(White, Glaze(new(246, 206, 84)), new(x, y, 6 - MathF.Abs(x) * 0.3f), size, 5);
    });

    /// <summary>Syrup, with its label: each guest knows his colour.</summary>
    public static Sculpture Bottle(SkiaSharp.SKColor colour, string sign) => new(c =>
    {
        var glass = Glass(colour) with { Glow = 0.12f };
        c.Turned(glass, "M0 0L4.6 0C5 -1 5 -13 4.8 -14C4.4 -17 1.9 -18 1.8 -20L1.8 -23L2.3 -23.4L2.3 -24.4L0 -24.4Z", 0.4f);
        c.Turned(Cork, "M0 -24L1.5 -24L1.8 -27L0 -27Z", 0.3f);
        c.Turned(White, "M0 -4L5.2 -4L5.2 -12L0 -12Z", 0.2f);
        c.Sign(Glaze(colour.Lit(-0.35f)), sign, new(0, -8, 5.1f), 5.4f, 0.7f);
    });

    /// <summary>A card on a red ribbon. The hat on it is his signature.</summary>
    public static Sculpture Pass { get; } = new(c =>
    {
        c.Block(Glaze(new(44, 92, 110)), new(0, -5, 0), new(15, 10, 0.7f), 1);
        c.Block(White, new(0, -4.4f, 0.2f), new(13.4f, 7, 0.7f), 0.6f);
        using (c.At(-3.4f, -2, 0.6f))
            c.BowlerSign(2.6f);
        // The middle line is 0.8 shorter and its centre lies 0.4 further left, so the lines share
        // one left edge: 3.2 - 2.5 and 2.8 - 2.1 both give 0.7.
        for (var i = 0; i < 3; i++)
            c.Block(Dark, new(3.2f - i % 2 * 0.4f, -6.4f + i * 1.9f, 0.6f), new(5 - i % 2 * 0.8f, 0.6f, 0.3f), 0.1f);
        c.Bend(Cloth(new(196, 52, 48)), 0.5f, 0.5f, 0, new(-1, -9.6f, 0.2f), new(-6, -14, 0), new(-1, -18, 0.6f), new(5, -14, 0.4f), new(1, -9.6f, 0.4f));
    });

    /// <summary>Dented on one side, black at its foot. 24 high.</summary>
    public static Sculpture EmptyPot { get; } = new(c => Pot(c, hasLid: false));

    /// <summary>The same, and it smells.</summary>
    public static Sculpture Coffee { get; } = new(c =>
    {
        Pot(c, hasLid: true);
        Curls(c, new(13, -19, 0), 1);
    });

    /// <summary>Steam, as it is drawn: three curls.</summary>
    public static void Curls(Clay c, Vector3 from, float size)
    {
        Material steam = new(new(236, 234, 240), Grain.None) { Clear = 0.35f };
        // The curls stand 2.4 apart around the start point, the middle one 1.4 higher. At size 1
        // from (13, -19), as Coffee asks, the middle one starts at (13, -20.4) and ends at (14,
        // -29.8).
        for (var i = 0; i < 3; i++)
            c.Bend(steam, 0.5f * size, 0.14f * size, 0, [.. new[] { (0f, 0f), (1.4f, -3), (-1.2f, -6), (1, -9.4f) }.Select(at => from + new Vector3((at.Item1 + i * 2.4f - 2.4f) * size, (at.Item2 - i % 2 * 1.4f) * size, 0))]);
    }

    public static void Pot(Clay c, bool hasLid)
    {
        var enamel = Glaze(new(72, 128, 140));
        c.Turned(enamel, "M0 0L8.6 0L9 -1.4C8.6 -8 6.6 -13 6.2 -18L6.6 -18.8L0 -18.8Z", 0.5f);
        c.Ball(enamel.Lit(-0.14f), new(-6.4f, -7, 8), new Vector3(3.2f, 3.4f, 3), 0.6f, cut: true);
        c.Bend(enamel, 1.9f, 1, 0.9f, new(6, -7, 0), new(10, -9, 0), new(10.6f, -14, 0), new(13, -17.6f, 0));
        c.Bend(Dark, 1, 1, 0, new(-6, -16.6f, 0), new(-12, -17, 0), new(-13, -10, 0), new(-8, -5, 0));
        if (hasLid)
        {
            c.Turned(enamel.Lit(0.12f), "M0 -18.6L6.4 -18.6C6 -21 3 -22 0 -22.2Z", 0.4f);
            c.Ball(Brass, new(0, -23.2f, 0), 1.3f);
        }
        else
        {
            // The dark hollow is cut up to -20, past the rim at -18.8, so that the pot is open at
            // the top. It needs the body to be there first.
            c.Turned(new(new(34, 40, 48), Grain.None), "M0 -10L5.4 -10L5.8 -20L0 -20Z", 0.2f, cut: true);
        }
        c.Hoop(White, -1, 9, 0.4f);
        c.Hoop(White, -18.6f, 6.4f, 0.4f);
    }

    /// <summary>Of red enamel, chipped. It has come far.</summary>
    public static Sculpture RedCup(bool isFull) => new(c =>
    {
        var enamel = Glaze(new(202, 44, 42));
        c.Turned(enamel, "M0 0L4.2 0C5 -0.8 5.3 -7 5.3 -8.6L0 -8.6Z", 0.4f);
        c.Bend(enamel, 0.8f, 0.8f, 0.5f, new(5, -7.6f, 0), new(8.4f, -7.8f, 0), new(8.6f, -3.4f, 0), new(4.8f, -2.2f, 0));
        c.Turned(White.Lit(-0.3f), "M0 -1L3.8 -1L4.6 -10L0 -10Z", 0.3f, cut: true);
        // Filled after the hollow is cut, or the cut would take the coffee too. It is slightly
        // wider than the hollow, so no gap shows, and ends 1.2 below the rim at -8.6.
        if (isFull)
            c.Turned(CoffeeBrown, "M0 -2L4.4 -2L4.5 -7.4L0 -7.4Z", 0.2f);
        c.Ball(White.Lit(-0.2f), new(-2, -1.6f, 4.2f), new Vector3(0.9f, 0.8f, 0.5f));
    });
}
