/*
 * Models a round sofa with a palm in its middle, and the single palm leaf that it is built from.
 * Whole stacks the parts from the plinth up to the crown, where it calls Frond thirteen times; the
 * liftboy's close-up and the sofa's close-up call Frond too, so a change to it shows in those
 * views as well. Heights are negative because y grows downwards.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>A round sofa out of which a palm grows. Who sits on it can't see who sits behind.</summary>
internal static class PalmSofa
{
    private static readonly Material Velvet = HotelMaterials.Plush.Of(new(214, 58, 66)), Trim = new(new(226, 178, 92), Grain.Cloth);

    public static Sculpture Whole { get; } = new(c =>
    {
        c.Turned(HotelMaterials.Mahogany, "M0 -2L72 -2L73 -9L0 -9Z", 1);
        c.Turned(Velvet, "M0 -8L76 -8L78 -16L76 -30L0 -30Z", 3);
        for (var i = 0; i < 12; i++)                                             // a cushion for each guest, and a button in it
            using (c.At(0, 0, 0, i * 30 + 15))
            {
                c.Ball(Velvet.Lit(0.1f), new(0, -33, 54), new Vector3(15.4f, 9, 24), join: i == 0 ? 0 : 1.6f);
                c.Ball(Trim, new(0, -41.6f, 56), new Vector3(1.7f, 0.9f, 1.7f));
            }
        // The float in 360f keeps the 44 tassels evenly spaced, about 8.18 degrees apart;
        // whole-number division would make the steps uneven. Their ends alternate between y -4 and
        // -3.
        for (var i = 0; i < 44; i++)
            using (c.At(0, 0, 0, i * 360f / 44))
                c.Rod(Trim, 1.1f, 1.7f, 0, new(0, -12, 77.4f), new(0, -4 + i % 2, 77.8f));
        c.Hoop(Trim, -13, 77.6f, 1.3f);
        c.Turned(Velvet.Lit(-0.1f), "M0 -30L30 -30L26 -84L0 -84Z", 2);
        // Odd rows are turned by 15 degrees, half a step, so the pads sit in a brick pattern. The
        // radius shrinks from 28 to 25 as the rows climb, following the taper of the back.
        for (var row = 0; row < 4; row++)
            for (var i = 0; i < 12; i++)
                using (c.At(0, 0, 0, i * 30 + row % 2 * 15))
                {
                    c.Ball(Velvet, new(0, -42 - row * 11, 28 - row), new Vector3(8, 7, 5));
                    c.Ball(Trim, new(8, -47 - row * 11, 29.6f - row), 1.5f);
                }
        c.Turned(HotelMaterials.Gold, "M0 -84L31 -84L33 -90L30 -94L0 -94Z", 1.2f);
        c.Turned(new(new(78, 50, 40), Grain.Stone, 1.6f), "M0 -92L27 -92L27 -95L0 -97Z", 0.8f);
        // Five trunk pieces, each thinner than the one below. The last runs from -126 to -133 and
        // so holds the point at -130 where the leaves spring.
        for (var i = 0; i < 5; i++)
            c.Rod(Material.Oak.Lit(-0.12f - i % 2 * 0.1f), 5.4f - i * 0.4f, 4.8f - i * 0.4f, i == 0 ? 0 : 0.8f, new(0, -94 - i * 8, 0), new(0, -101 - i * 8, 0));
        for (var i = 0; i < 13; i++)
            using (c.At(0, -130, 0, i * 360f / 13 + i % 3 * 9))
                Frond(c, i % 3);
    });

    /// <summary>It rises, bows and hangs, and its leaves with it.</summary>
    internal static void Frond(Clay c, int tier)
    {
        // A higher tier is shorter, steeper and lighter: tier 0 reaches 88 and rises 30, tier 2
        // reaches 60 and rises 70.
        var (green, reach, rise) = (Glaze(new(58, 136, 80)).Lit(tier * 0.08f - 0.05f), 88 - tier * 14f, 30 + tier * 20f);
        // The sine peaks near t 0.58 and then falls, while the squared term pulls the tip down. At
        // t 1 tier 0 ends about 7 below its root, tier 2 about 10 above it.
        Vector3 On(float t) => new(0, -rise * MathF.Sin(t * 2.7f) + t * t * 20, t * reach);
        c.Bend(green.Lit(-0.2f), 1.6f, 0.6f, 0, [.. Enumerable.Range(0, 7).Select(i => On(i / 6f))]);
        for (var i = 4; i <= 22; i++)
        {
            // Leaflets start at i 4, which leaves the foot of the stem bare. Their length goes
            // from about 20 to 27 near i 10, then down to under 6 at the tip.
            var (t, size) = (i / 22f, 27 * MathF.Sin(0.4f + i * 0.115f));
            foreach (var side in new[] { -1, 1 })
                c.Rod(green.Lit(i % 2 * 0.07f), 0, (On(t), 0.9f), (On(t) + new Vector3(side * size * 0.4f, size * 0.02f, size * 0.3f), 1.7f),
                    (On(t) + new Vector3(side * size * 0.66f, size * 0.5f, size * 0.66f), 0.3f));
        }
    }
}
