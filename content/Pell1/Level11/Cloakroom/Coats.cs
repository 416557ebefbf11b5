/*
 * Shapes the hanging coats that the room, the close-ups and the puzzle share. Of builds one coat
 * from a colour, with fur as a variation, and LeftOver dresses such a coat with a scarf. Heights
 * are negative upwards: the hem is at 0, the collar near -105 and the hanger's hook at -114, and
 * callers that cut or shift a coat rely on this.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Coats on their hangers, like guests who have fallen asleep standing.</summary>
internal static class Coats
{
    /// <param name="weave">How coarse it is; small for what is seen from near.</param>
    public static Sculpture Of(SKColor cloth, bool isFur = false, float weave = 0.4f) => new Sculpture(c =>
    {
        Material wool = new(cloth, Grain.Cloth, isFur ? 0.8f : weave), trim = isFur ? wool.Lit(0.25f) : wool.Lit(0.14f),
            button = isFur ? Material.Walnut : Material.Brass;
        // The body comes first, because seam and buttons below ask Skin for points on its surface.
        c.Garment(wool, 3, 0, (new(0, -105, 0), 7, 5), (new(0, -100, 0), 18, 8), (new(0, -84, 0), 19, 9.4f),
            (new(0, -50, 0), 20, 10.6f), (new(0, 0, 0), 27, 14));
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(wool.Lit(0.05f), 6, 5.2f, 3, new(side * 15.4f, -95, 0), new(side * 23, -76, 1), new(side * 25, -50, 3));
            c.Rod(trim, 5.8f, 5.8f, 0, new(side * 25, -53, 2.8f), new(side * 25, -49, 3));
            c.Bend(trim, isFur ? 3.6f : 2.2f, 1, 0, new(side * 5, -106, 3), new(side * 7, -96, 8.4f), new(side * 1.4f, -80, 10));
            using (c.At(side * 12.4f, -42, 11.4f, side * 16, 0, side * -6))
                c.Block(trim, default, new(10, 3, 1.6f), 0.7f);
        }
        // Three points on the front of the cloth let the seam follow the body as it widens to the
        // hem.
        c.Rod(wool.Lit(-0.4f), 0.5f, 0.5f, 0, c.Skin(new(0, -80, 0), Vector3.UnitZ), c.Skin(new(0, -44, 0), Vector3.UnitZ),
            c.Skin(new(0, -3, 0), Vector3.UnitZ));
        // Buttons sit at -76, -61, -46 and -31, and the sideways direction puts them a little
        // beside the seam.
        for (var i = 0; i < 4; i++)
            c.Ball(button, c.Skin(new(0, -76 + i * 15, 0), new(-0.28f, 0, 1)), new Vector3(1.7f, 1.7f, 1));
        if (isFur)        // a deep pocket, and long hair at collar, cuffs and hem
        {
            // Shares place and turn with the pocket flap on side 1 but lies 2.8 higher, so the
            // dark opening shows above it.
            using (c.At(12.4f, -44.8f, 11.6f, 16, 0, -6))
                c.Block(Makings.Dark, default, new(11, 2.4f, 2), 0.9f);
            // One row for each ring of hair: the collar, the two cuffs and the hem, with centre,
            // half width, half depth, length and number of hairs.
            foreach (var (x, y, wide, deep, high, count) in new[] { (0f, -101f, 13f, 7f, 8f, 26), (-25, -49, 6, 6, 8, 14), (25, -49, 6, 6, 8, 14), (0, -6, 26, 13, 10, 46) })
                for (var i = 0; i < count; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / count);
                    // The cuffs lie at x = -25 and 25, where the sleeves swing forward to about 3,
                    // so their rings are moved forward by 2.8.
                    var at = new Vector3(x + sin * wide, y, cos * deep + (x == 0 ? 0 : 2.8f));
                    // The shade steps through -0.16, -0.02, 0.12, -0.09 and 0.05 and begins again,
                    // which looks uneven yet comes out the same at each painting.
                    c.Rod(trim.Lit(i * 7 % 5 * 0.07f - 0.16f), 2.2f, 0.9f, i == 0 ? 0 : 0.4f, at - new Vector3(0, high * 0.4f, 0), at + new Vector3(sin * 2.4f, high * 0.7f, cos * 2));
                }
        }
        c.Bend(Material.Steel, 0.7f, 0.7f, 0, new(0, -105, 0), new(0, -111, 0), new(3, -114, 0), new(3.4f, -110.6f, 0));
    }).Seen(0, 4);

    /// <summary>Nobody has fetched it, nor the scarf.</summary>
    public static Sculpture LeftOver { get; } = new Sculpture(c =>
    {
        c.Put(Of(new(112, 124, 164), weave: 0.3f));
        var wool = new Material(new(214, 142, 56), Grain.Cloth, 0.3f);
        c.Bend(wool, 3.4f, 3.4f, 0, new(-8, -104, -2), new(-9, -99, 7), new(0, -93, 12), new(9, -99, 7), new(8, -104, -2));
        foreach (var (x, low) in new[] { (6f, -66f), (11, -72) })        // the ends of the scarf
        {
            c.Bend(wool.Lit(x > 6 ? -0.1f : 0), 3, 3.6f, 0, new(4, -94, 12), new(x, -84, 13), new(x + 1, low, 14.4f));
            // Five threads to each end, spaced 1.3 at the cloth and 1.5 at the tip, so the fringe
            // spreads slightly.
            for (var i = -2; i <= 2; i++)
                c.Rod(wool.Lit(0.2f), 0.5f, 0.4f, 0, new(x + 1 + i * 1.3f, low + 2, 15), new(x + 1 + i * 1.5f, low + 8, 15));
        }
        c.Block(new Material(new(136, 148, 186), Grain.Cloth, 0.3f), new(-11, -70, 10.8f), new(9, 7, 1.6f), 0.7f);
    }).Seen(0, 4);
}
