/*
 * Models the bed and the belongings of room 48 as static sculptures, each a lambda that shapes
 * clay around an origin of its own. Negative y is up and larger z is nearer the viewer, so the
 * bed's foot is at z 85 and its head at -85. The sculptures don't depend on each other; what they
 * share are the materials Felt and Leather and the order in which a cut follows the shapes it
 * hollows.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>What somebody had to leave in room 48.</summary>
internal static class Belongings
{
    /// <summary>
    /// Kept above the sculptures, so that both materials are set whenever the lambdas come to run.
    /// </summary>
    private static readonly Material Felt = Cloth(new(76, 110, 128)), Leather = new(new(112, 70, 58), Grain.Leather, 1, 0.8f, 0.14f);

    /// <summary>Seen from its foot. The quilt was brought along: the only blue thing in the room.</summary>
    public static Sculpture Bed { get; } = new(c =>
    {
        var (wood, linen, quilt) = (HotelMaterials.Cherry.Of(new(156, 88, 72)), Cloth(new(232, 222, 208)), Cloth(new(112, 142, 178)));
        // Head and foot board share one outline and differ in height. At 112 the arch rises to y
        // -127 in the middle, while the posts stop at -116 and carry their knobs at -123.
        foreach (var (z, high) in new[] { (-85f, 112f), (85, 50) })
        {
            using (c.At(0, 0, z))
                c.Cut(wood, $"M-64 -12L-64 {-high}C-44 {-high - 4} -34 {-high - 15} 0 {-high - 15}C34 {-high - 15} 44 {-high - 4} 64 {-high}L64 -12Z", 6, 1.6f);
            foreach (var side in new[] { -1, 1 })
            {
                c.Rod(wood.Lit(-0.06f), 4.6f, 4.6f, 0, new(side * 65, -4, z), new(side * 65, -high - 4, z));
                c.Ball(HotelMaterials.Gold, new(side * 65, -high - 11, z), 5.4f);
            }
        }
        c.Block(wood.Lit(0.08f), new(0, -34, 88), new(96, 30, 3), 1.4f);
        c.Block(wood.Lit(-0.1f), new(0, -34, 0), new(126, 16, 168), 2);
        // The frame below ends at -34 - 8 = -42, which is where this mattress begins; its top is
        // at -66. Quilt and pillows are placed by that height.
        c.Block(linen, new(0, -54, -6), new(122, 24, 152), 6);
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 30, -75, -64, side * -5, 14, side * 2))
            {
                c.Block(linen.Lit(0.1f), default, new(54, 9, 30), 4.4f);
                c.Ball(linen.Lit(0.1f), default, new Vector3(24, 9.6f, 13), join: 5);
            }
        for (var i = 0; i < 10; i++)
        {
            // Ten strips run from z -13 to 75.2, and numbers 1, 4 and 7 are lighter. The ends of
            // odd strips hang at -39 on the left and -37 on the right, which makes the hem uneven.
            var (z, cloth) = (i * 9.8f - 13, i % 3 == 1 ? quilt.Lit(0.16f) : quilt);
            c.Bend(cloth, 6, 6, i == 0 ? 0 : 1, new(-66, -38 - i % 2, z), new(-60, -62, z), new(0, -67, z), new(60, -62, z), new(66, -38 + i % 2, z));
        }
        // Turned back, as in a good hotel.
        foreach (var z in new[] { -32f, -22 })
            c.Bend(linen, 7.4f, 7.4f, z < -30 ? 0 : 3, new(-67, -42, z), new(-60, -64, z), new(0, -69, z), new(60, -64, z), new(67, -42, z));
    });

    /// <summary>It lies on its face, so that nobody loses the page.</summary>
    public static Sculpture Book { get; } = new(c =>
    {
        // Two halves tilted 24 degrees in opposite directions make a roof with the spine on top.
        // The pages lie under the cover, which is 2 larger both ways and so juts out around them.
        foreach (var side in new[] { -1, 1 })
            using (c.At(0, -5, 0, roll: side * 24))
            {
                c.Block(Paper, new(side * 8, 1.4f, 0), new(15, 1.8f, 21), 0.4f);
                c.Block(Glaze(new(60, 104, 112)), new(side * 8.4f, 0, 0), new(17, 1, 23), 0.4f);
            }
        c.Ball(HotelMaterials.Gold, new(8, -3.4f, 0), new Vector3(2, 1, 2));
    });

    public static Sculpture Slippers { get; } = new(c =>
    {
        foreach (var (x, z, turn) in new[] { (-7f, 0f, -8f), (8, 5, 22) })
            using (c.At(x, 0, z, turn))
            {
                c.Ball(Leather, new(0, -1, 0), new Vector3(5, 1.4f, 13));
                c.Ball(Felt, new(0, -2.6f, 5), new Vector3(5.4f, 4.2f, 8.4f));
                // The opening is cut after sole and upper; placed earlier, it would have no felt
                // to hollow.
                c.Ball(Cloth(new(222, 206, 178)), new(0, -3, -3.4f), new Vector3(4, 3.6f, 6.4f), cut: true);
            }
    });

    /// <summary>Half packed. A sleeve wants to come along.</summary>
    public static Sculpture Trunk { get; } = new(c =>
    {
        c.Block(Leather, new(0, -17, 0), new(92, 34, 50), 3);
        // The origin moves to the box's upper back edge before tilting, so the lid turns there and
        // gapes at the front. Hence the lid's own centre lies 24 further forward.
        using (c.At(0, -35, -24, 0, -16))
        {
            c.Block(Leather.Lit(0.04f), new(0, -5, 24), new(93, 13, 51), 4);
            c.Block(HotelMaterials.Gold.Lit(-0.2f), new(0, -1, 50), new(9, 9, 2), 0.8f);
        }
        foreach (var x in new[] { -30f, 30 })
        {
            // The straps are 0.8 higher and deeper than the box, so they stand out by 0.4 instead
            // of sharing its surface.
            c.Block(Leather.Lit(-0.4f), new(x, -17, 0), new(6, 34.8f, 50.8f), 1);
            c.Block(HotelMaterials.Gold.Lit(-0.2f), new(x, -22, 25.8f), new(8, 7, 1.4f), 0.6f);
        }
        // The sleeve starts inside the gap at z 23, passes the front at z 25 and hangs down
        // outside to y -14.
        c.Garment(Cloth(new(222, 196, 140)), 0.8f, 0, (new(-12, -35, 23), 8, 3), (new(-12, -27, 27.4f), 5, 2), (new(-11, -14, 27.6f), 5.4f, 2));
        c.Ball(Glaze(new(226, 178, 150)).Lit(-0.1f), new(18, -12, 25), new Vector3(9, 6, 0.6f));        // a label from every harbour
        c.Block(Glaze(new(86, 136, 142)), new(5, -10, 25.2f), new(11, 8, 0.6f), 0.2f);
    });
}
