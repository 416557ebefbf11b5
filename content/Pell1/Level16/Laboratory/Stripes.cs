/*
 * Defines nine knitted stripes, each with a colour and a sign, and models two woollen things from
 * them. The number of a Stripe drives everything: it picks the colour, and in Scarf also the
 * height of the stripe and of its sign, while Wound counts through the same numbers from bottom to
 * top. Wool turns a stripe into material, and Sign draws its picture on whatever clay it is given.
 * A new stripe therefore needs an entry in Colours and a case in Sign, and it lengthens both
 * woollen things.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>What a long winter was knitted of, from the top.</summary>
internal enum Stripe { Snow, Wave, Fir, Cocoa, Berry, Sun, Shell, Plum, Lantern }

/// <summary>Nine signs: knitted into a scarf, and on nine cups.</summary>
internal static class Stripes
{
    /// <summary>How long a stripe is.</summary>
    public const float Long = 14;

    /// <summary>
    /// Rows of wool in one stripe. Nine stripes make 45 rows, each 14 / 5 = 2.8 long.
    /// </summary>
    private const int Rows = 5;

    public static readonly Stripe[] All = Enum.GetValues<Stripe>();

    /// <summary>
    /// Looked up by the number of the stripe, so the order must be that of the enum and there must
    /// be as many entries, or Colour fails with an index out of range.
    /// </summary>
    private static readonly SKColor[] Colours =
        [new(226, 230, 232), new(58, 116, 196), new(46, 132, 78), new(112, 66, 44), new(196, 44, 52), new(240, 190, 52), new(238, 150, 168), new(124, 74, 168), new(236, 122, 40)];

    public static SKColor Colour(this Stripe stripe) => Colours[(int)stripe];

    /// <summary>The scarf, hanging from its upper end.</summary>
    public static Sculpture Scarf { get; } = new(c =>
    {
        for (var row = 0; row < All.Length * Rows; row++)
        {
            // The middle of the row: row 0 lies at 1.4 and row 44 at 124.6, on a scarf 126 long.
            // The sine lets it wave a little to front and back.
            var (y, z) = ((row + 0.5f) * Long / Rows, MathF.Sin(row * 0.3f) * 0.7f);
            // Whole-number division finds the stripe: rows 0 to 4 give Snow, row 7 gives 7 / 5 =
            // 1, which is Wave.
            c.Rod(Wool((Stripe)(row / Rows), row), 1.7f, 1.7f, row == 0 ? 0 : 0.5f, new(-10.4f, y, z - 0.6f), new(0, y + 0.3f, z), new(10.4f, y, z - 0.6f));
        }
        // Thirteen threads of fringe start where the last row ends, in the colour of the last
        // stripe, and spread slightly as they fall.
        for (var i = -6; i <= 6; i++)
            c.Rod(Wool(Stripe.Lantern, i), 0.8f, 0.5f, 0, new(i * 1.6f, All.Length * Long, 0), new(i * 1.7f, All.Length * Long + 8, 0.5f));
        // Each sign sits in the middle of its stripe, Snow at 7 and Lantern at 119, and 2 forward
        // so that the wool does not swallow it.
        foreach (var stripe in All)
            c.Sign(stripe, new(0, ((int)stripe + 0.5f) * Long, 2), 5);
    });

    /// <summary>Round and round something that has to keep warm.</summary>
    public static Sculpture Wound { get; } = new(c =>
    {
        // Two turns for each stripe, eighteen in all, each 1.7 higher than the one before. Shift
        // and tilt come from remainders of i, so the winding looks careless but is the same every
        // time.
        for (var i = 0; i < All.Length * 2; i++)
            using (c.At(i % 3 - 1, -2 - i * 1.7f, 0, i * 40, i % 2 * 4 - 2, i % 3 * 3 - 3))
            {
                // Narrow at both ends and wide in the middle: 8.6 at the first turn, about 12.2 at
                // i = 8 and about 8.3 at the last.
                var wide = 8.6f + MathF.Sin(i * 0.19f) * 3.6f;
                for (var row = 0; row < 2; row++)
                    c.Hoop(Wool((Stripe)(i / 2), row), row * -1.5f, wide, 1.9f);
            }
        using (c.At(9, -14, 8, 20, 0, 8))
            c.Knitted(_ => Wool(Stripe.Lantern, 0), Wool(Stripe.Lantern, 1), new(0, 0, 0), new(0, 6, 1), new(1, 13, 0));
    });

    private static Material Wool(Stripe stripe, int row) => new Material(stripe.Colour(), Grain.Cloth, 1, 1.4f).Lit(row % 2 * 0.08f);

    /// <summary>It faces the viewer and is about twice as wide as its size.</summary>
    public static void Sign(this Clay c, Stripe stripe, Vector3 at, float size)
    {
        // Light signs go on the deep colours and dark ones on Sun, Shell and Lantern. Snow brings
        // its own blue, since the light cloth would hardly show on such a pale stripe.
        Material light = Cloth(new(244, 238, 222)), dark = Cloth(new(44, 50, 84));
        // The signs below are drawn at size 4, where they reach roughly 4 to each side. A size of
        // 5 scales them by 1.25. The place stays open until the method ends and so holds whichever
        // case is drawn.
        using var place = c.At(at.X, at.Y, at.Z, scale: size / 4);
        switch (stripe)
        {
            case Stripe.Snow:
                // Three bars through the centre, turned by 0, 60 and 120 degrees, make six arms.
                for (var i = 0; i < 3; i++)
                    using (c.At(0, 0, 0, roll: i * 60))
                    {
                        c.Rod(Cloth(new(84, 136, 196)), 0.6f, 0.6f, 0, new(0, -4, 0), new(0, 4, 0));
                        foreach (var y in new[] { -2.8f, 2.8f })
                            c.Rod(Cloth(new(84, 136, 196)), 0.45f, 0.45f, 0, new(-1.3f, y * 1.3f, 0), new(0, y * 0.8f, 0), new(1.3f, y * 1.3f, 0));
                    }
                break;
            case Stripe.Wave:
                foreach (var y in new[] { -2f, 2 })
                    c.Bend(light, 0.75f, 0.75f, 0, new(-4.6f, y + 1, 0), new(-2.3f, y - 1, 0), new(0, y + 1, 0), new(2.3f, y - 1, 0), new(4.6f, y + 1, 0));
                break;
            case Stripe.Fir:
                // From the lowest tier to the top. Each tip reaches past the base of the next
                // tier, the first to -0.4 where the second begins at 0.6, so no gap opens between
                // them.
                foreach (var (y, wide) in new[] { (3f, 3.6f), (0.6f, 2.9f), (-1.6f, 2) })
                    c.Cut(light, FormattableString.Invariant($"M{-wide} {y}L0 {y - 3.4f}L{wide} {y}Z"), 1, 0.3f);
                c.Block(light, new(0, 3.8f, 0), new(1.2f, 1.8f, 1), 0.2f);
                break;
            case Stripe.Cocoa:
                c.Cut(light, "M-3 -1.6L2.4 -1.6L1.8 3.4L-2.4 3.4Z", 1, 0.4f);
                c.Ring(light, new(3, 0.6f, 0), 1.3f, 0.45f);
                foreach (var x in new[] { -1.4f, 0.8f })
                    c.Bend(light, 0.4f, 0.3f, 0, new(x, -2.4f, 0), new(x + 0.7f, -3.4f, 0), new(x, -4.4f, 0));
                break;
            case Stripe.Berry:
                foreach (var (x, y) in new[] { (-1.9f, 1.2f), (1.9f, 1.2f), (0, 2.9f), (0, -0.2f) })
                    c.Ball(light, new(x, y, 0), new Vector3(1.7f, 1.7f, 0.8f));
                c.Leaf(light, new(0.2f, -1.8f, 0), 3, roll: 30);
                break;
            case Stripe.Sun:
                c.Ball(dark, default, new Vector3(2, 2, 0.8f));
                for (var i = 0; i < 8; i++)
                    using (c.At(0, 0, 0, roll: i * 45))
                        c.Rod(dark, 0.5f, 0.4f, 0, new(0, -2.9f, 0), new(0, -4.3f, 0));
                break;
            case Stripe.Shell:
                // Five ribs from -48 to 48 degrees, turned about a point at the lower edge, which
                // makes them a fan.
                for (var i = -2; i <= 2; i++)
                    using (c.At(0, 3, 0, roll: i * 24))
                        c.Ball(dark, new(0, -3.4f, 0), new Vector3(0.85f, 3.2f, 0.7f));
                break;
            case Stripe.Plum:
                c.Ball(light, new(-0.3f, 0.8f, 0), new Vector3(2.9f, 3.1f, 0.8f));
                c.Rod(light, 0.4f, 0.3f, 0, new(0, -2, 0), new(0.8f, -4, 0));
                c.Leaf(light, new(1, -2.6f, 0), 2.6f, roll: 70);
                break;
            case Stripe.Lantern:
                c.Block(dark, new(0, 0.8f, 0), new(4, 4.6f, 1), 0.5f);
                c.Ball(light, new(0, 1, 0.5f), new Vector3(1, 1.5f, 0.5f));
                c.Ring(dark, new(0, -2.8f, 0), 1.3f, 0.4f);
                break;
        }
    }
}
