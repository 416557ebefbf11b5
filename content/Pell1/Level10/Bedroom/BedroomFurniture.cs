/*
 * Models the bedroom's furniture, and a saucer, as sculptures that BedroomRoom puts in its place.
 * Heights are negative, since y grows downwards and the floor is y = 0. Several measures here come
 * back in BedroomRoom, multiplied by 2.25, wherever something stands on a table or a chest, so a
 * change of height has to be made in both.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>A room for one night, and everything in it has been polished.</summary>
internal static class BedroomFurniture
{
    private static readonly Material Orange = PensionLight.Wood.Of(new(206, 108, 56)), Dark = PensionLight.DarkWood.Of(new(132, 76, 56)),
        Quilt = Cloth(new(62, 82, 156)), Velvet = Cloth(new(222, 162, 68));

    /// <summary>The head of the bed. Its foot is the floor.</summary>
    public static Sculpture Sun { get; } = new(c =>
    {
        // A turned shape spins around its upright axis; nodded by 90 it becomes a round board that
        // faces the room. Its radius of 79 frames the rays, which reach 68.
        using (c.At(0, -92, -4, nod: 90))
        {
            c.Turned(Orange.Lit(-0.1f), "M0 4L79 4L79 -3L0 -3Z", 2);
            c.Turned(Orange.Lit(-0.24f), "M0 0L71 0L71 -4L0 -4Z", 1);
        }
        using (c.At(0, -92, 0))
        {
            // Seventeen rays, 13 degrees apart, fan from -104 to 104, evenly to both sides. The
            // disc of 31 placed after them hides their inner ends at 30.
            for (var i = 0; i < 17; i++)
                using (c.At(0, 0, 0, roll: i * 13 - 104))
                    c.Cut(PensionLight.Wood.Of(i % 2 == 0 ? new(250, 178, 72) : new(236, 128, 58)), "M-7 -68L7 -68L3.6 -30L-3.6 -30Z", 5, 1.6f);
            c.Ball(PensionLight.Wood.Of(new(252, 200, 96)), default, new Vector3(31, 31, 6));
        }
    });

    /// <summary>Its body is the night.</summary>
    public static Sculpture Bed { get; } = new(c =>
    {
        c.Block(Orange.Lit(-0.1f), new(0, -30, 0), new(132, 20, 138), 2);
        c.Block(Cloth(Cream), new(0, -52, -4), new(128, 26, 130), 6);
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 31, -74, -46, side * -5, 16, side * 2))
            {
                c.Block(Cloth(new(240, 228, 210)), default, new(55, 9, 30), 4.4f);
                c.Ball(Cloth(new(240, 228, 210)), default, new Vector3(24, 9.6f, 13), join: 5);
            }
        // The strips run from z = -20 to 62.8 and leave the pillows at -46 uncovered. Odd ones
        // hang one higher at the left and one lower at the right, so the hem is uneven.
        for (var i = 0; i < 10; i++)
            c.Bend(Quilt, 6, 6, i == 0 ? 0 : 1.4f, new(-68, -36 - i % 2, i * 9.2f - 20), new(-63, -62, i * 9.2f - 20), new(0, -67, i * 9.2f - 20),
                new(63, -62, i * 9.2f - 20), new(68, -36 + i % 2, i * 9.2f - 20));
        // Three rows of five, the middle one shifted by 8: star 7 lies at x = 8, z = 14. Their y
        // of -73 is the top of the quilt, 67 high and 6 thick above its line.
        for (var i = 0; i < 15; i++)                                             // stars are sewn on it
            using (c.At(i % 5 * 24 - 48 + i / 5 % 2 * 8, -73, i / 5 * 26 - 12, 0, -90))
                c.Cut(Cloth(new(240, 192, 96)), "M0 -6L1.5 -1.5L6 0L1.5 1.5L0 6L-1.5 1.5L-6 0L-1.5 -1.5Z", 1.4f, 0.4f);
        using (c.At(0, 0, 73))
        {
            c.Cut(Orange, "M-69 0L-69 -42C-40 -46 -26 -56 0 -56C26 -56 40 -46 69 -42L69 0Z", 6, 2);
            c.Block(Orange.Lit(0.12f), new(0, -24, 3), new(104, 26, 2.6f), 1.4f);
        }
    });

    public static Sculpture Wardrobe { get; } = new(c => c.Cupboard(Dark, 60, 205, 30));
    public static Sculpture Nightstand { get; } = new(c => c.Chest(PensionLight.Wood, 60, 73, 36, drawers: 2));
    public static Sculpture Chest { get; } = new(c => c.Chest(Dark, 78, 86, 34, drawers: 3));
    /// <summary>
    /// Its front is at z = 25, half of the depth of 50. OpenDrawer begins there, so both have to
    /// change together.
    /// </summary>
    public static Sculpture Washstand { get; } =
        new(c => c.Chest(PensionLight.Mint, 46, 98, 50, drawers: 3, top: new(new(232, 226, 216), Grain.Stone, 1, 0.3f, 0.2f)));

    /// <summary>The upper one of the washstand: pulled out, and empty.</summary>
    public static Sculpture OpenDrawer { get; } =
        new(c => c.Drawer(PensionLight.Mint.Lit(0.06f), new(0, -78, 25), 40, 26, 46, open: 0.6f));

    public static Sculpture Armchair { get; } = new(c => c.WingChair(Velvet));

    /// <summary>Just large enough for a cup.</summary>
    public static Sculpture SmallTable { get; } = new(c =>
    {
        c.Turned(Dark, "M0 0L16 0L15 -2L4 -4L2.4 -14L3.6 -20L2.4 -30L0 -30Z", 0.7f);
        // The top ends at 35.6, the number from which BedroomRoom works out where the saucer and
        // the rose stand.
        c.Turned(PensionLight.Wood.Lit(0.16f), "M0 -30L26 -31L28 -33L27 -35.6L0 -35.6Z", 0.8f);
    });

    public static Sculpture Trolley { get; } = new(c => c.ServingTrolley(Brass, Dark, high: 71));

    public static Sculpture Saucer { get; } = new(c =>
    {
        c.Turned(PensionLight.China, "M0 0L9 0L17.4 -1.8L17.4 -2.6L9.4 -1L0 -1Z", 0.3f);
        c.Hoop(Glaze(new(72, 108, 176)), -2.4f, 16.4f, 0.4f);
    });
}
