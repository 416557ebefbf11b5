/*
 * Models the things that only the old coach holds, each as a sculpture drawn once and kept in a
 * static property. LostProperty picks them by name from its list and scatters them among the
 * common finds. Height is negative y, and the things rest at about y 0, so a new one should be
 * built upward from there to stand properly on a rack.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>What was left behind in the old coach, in true size.</summary>
internal static class LostThings
{
    /// <summary>
    /// Kept above the sculptures, so that these materials are there even if a sculpture draws as
    /// soon as it is made.
    /// </summary>
    private static readonly Material Wool = Cloth(new(194, 66, 72)), Leaf = Glaze(new(92, 152, 104)), Pale = Glaze(Mint);

    public static Sculpture WateringCan { get; } = new(c =>
    {
        c.Turned(Leaf, "M0 0L8 0L7 -14L0 -14Z", 0.5f);
        // Hollows the top: a radius of 6.2 inside a rim of 7 leaves a wall of 0.8. The cut runs
        // from -12 to -16, past the rim at -14, so that it opens.
        c.Turned(Leaf.Lit(-0.2f), "M0 -12L6.2 -12L6.2 -16L0 -16Z", 0.2f, cut: true);
        c.Hoop(Brass, -1, 8, 0.4f);
        c.Hoop(Brass, -14, 7.1f, 0.5f);
        c.Bend(Leaf, 1.5f, 1, 0.8f, new(-6, -3, 0), new(-12, -7, 0), new(-17, -15, 0));
        // Tilts the frame to set the brass rose on the end of the spout; leaving the using puts
        // the frame back for the handles.
        using (c.At(-17.6f, -16, 0, 0, 0, -40))
            c.Turned(Brass, "M0 1L1.2 1L3.4 -1.6L3.4 -2.2L0 -2.6Z", 0.2f);
        c.Bend(Leaf, 0.9f, 0.9f, 0, new(7, -3, 0), new(14, -7, 0), new(12, -14, 0), new(6.8f, -13, 0));
        c.Bend(Leaf, 0.9f, 0.9f, 0, new(-6, -14, 0), new(-3, -21, 0), new(4, -21, 0), new(6, -14, 0));
        c.Blossom(White, Glaze(Mustard), new(0, -7, 7.2f), 2.6f);
    });

    /// <summary>A wheel on a handle, for the edges of pies.</summary>
    public static Sculpture PastryCutter { get; } = new(c =>
    {
        c.Rod(Oak.Lit(0.1f), 1.4f, 1.1f, 0, new(11, -4.4f, 0), new(3, -4, 0));
        c.Ball(Glaze(Red), new(11.6f, -4.4f, 0), 1.7f);
        // The fork widens from 0.44 at the handle to 1.1 at the axle, to let the wheel in between.
        foreach (var z in new[] { -1.1f, 1.1f })
            c.Rod(Steel, 0.4f, 0.4f, 0, new(3, -4, z * 0.4f), new(-5, -4, z));
        using (c.At(-5, -4, 0))
            c.Cut(Brass, Cog(16, 3.4f, 4.1f), 0.8f, 0.2f);
        c.Ball(Steel, new(-5, -4, 1.2f), 0.7f);
    });

    /// <summary>Somebody's grandmother feared the night in the desert.</summary>
    public static Sculpture Mittens { get; } = new(c =>
    {
        foreach (var (x, roll) in new[] { (-5.4f, -12f), (5.6f, 10) })
            using (c.At(x, 0, x * 0.2f, 0, 0, roll))
            {
                c.Ball(Wool, new(0, -12, 0), new Vector3(4.4f, 7, 2.2f));
                c.Ball(Wool, new(5, -9.4f, 0), new Vector3(1.9f, 3.6f, 1.8f), join: 1.6f);
                // Four cuff rings at y -1.2, -2.5, -3.8 and -5.1, cream on the even ones.
                for (var i = 0; i < 4; i++)
                    using (c.At(0, -1.2f - i * 1.3f, 0, 0, 90))
                        c.Ring(i % 2 == 0 ? Cloth(Cream) : Wool, default, 3, 1);
                // Each rod runs through the centre, so three of them at 0, 60 and 120 degrees make
                // a star with six points.
                for (var i = 0; i < 3; i++)
                    using (c.At(0, -13, 2.3f, 0, 0, i * 60))
                        c.Rod(Cloth(Cream), 0.35f, 0.35f, 0, new(0, -2.6f, 0), new(0, 2.6f, 0));
            }
        // Drawn outside the tilted frames, since the cord joins both mittens.
        c.Bend(Wool, 0.4f, 0.4f, 0, new(-5, -1, 1), new(-1, 0, 4), new(3, -1, 3), new(5.4f, -1, 1));
    });

    public static Sculpture Corkscrew { get; } = new(c =>
    {
        c.Rod(Oak.Lit(0.1f), 1.5f, 1.5f, 0, new(-5, -15, 0), new(5, -15, 0));
        foreach (var x in new[] { -5.4f, 5.4f })
            c.Ball(Brass, new(x, -15, 0), 1.5f);
        c.Rod(Steel, 0.6f, 0.6f, 0, new(0, -14, 0), new(0, -9.6f, 0));
        // A helix of 22 points, 1.2 radians apart: 21 steps make 25.2 radians, about four turns.
        // It begins at -9.8, just under the shank, and ends near 0, thinning on the way.
        c.Bend(Steel.Lit(0.15f), 0.55f, 0.25f, 0, [.. Enumerable.Range(0, 22)
            .Select(i => new Vector3(MathF.Sin(i * 1.2f) * 1.4f, -9.8f + i * 0.46f, MathF.Cos(i * 1.2f) * 1.4f))]);
    });

    public static Sculpture HairDryer { get; } = new(c =>
    {
        c.Rod(Pale.Lit(-0.1f), 2, 1.7f, 0, new(3, -12, 0), new(4, -1.8f, 0));
        c.Ball(Pale, new(3, -14, 0), new Vector3(6, 5.4f, 4.6f));
        c.Rod(Pale, 3.6f, 3, 1.6f, new(1, -14, 0), new(-8, -14, 0));
        // Turned shapes stand upright, so the frame is rolled by -90 degrees to lay the nozzle
        // along the barrel.
        using (c.At(-9, -14, 0, 0, 0, -90))
            c.Turned(Steel, "M0 1L3.4 1L3.6 -1.4L2.8 -1.4L2.6 -0.4L0 -0.4Z", 0.2f);
        for (var i = 0; i < 3; i++)
            c.Rod(Dark, 0.4f, 0.4f, 0, new(2, -16 + i * 1.8f, 4.4f), new(5, -16 + i * 1.8f, 4));
        c.Block(Glaze(Red), new(3.4f, -8.4f, 1.9f), new(1.4f, 2.6f, 0.8f), 0.3f);
        c.Bend(Dark, 0.5f, 0.5f, 0, new(4, -1, 0), new(6, -0.6f, 3), new(10, -0.6f, 2), new(12, -0.6f, -2));
    });

    /// <summary>With a crank, and two loops that never agree.</summary>
    public static Sculpture Whisk { get; } = new(c =>
    {
        c.Rod(Glaze(Red), 1.7f, 1.5f, 0, new(0, -28, 0), new(0, -24, 0));
        c.Rod(Steel, 0.7f, 0.7f, 0, new(0, -24, 0), new(0, -13, 0));
        using (c.At(0, -18, 0.9f))
            c.Cut(Brass, Cog(14, 3, 3.8f), 0.7f, 0.15f);
        c.Rod(Steel, 0.5f, 0.5f, 0, new(0, -18, 1.6f), new(5, -20, 2));
        c.Rod(Glaze(Red), 0.9f, 0.9f, 0, new(5, -20, 2), new(5, -20, 5));
        // Two loops a quarter turn apart, 10 and 100 degrees, make one beater. The beaters stand
        // 4.8 apart and the loops are 5 wide, so they reach into each other.
        foreach (var x in new[] { -2.4f, 2.4f })
            foreach (var turn in new[] { 10, 100 })
                using (c.At(x, -6.6f, 0, turn))
                    c.Bend(Steel.Lit(0.2f), 0.32f, 0.32f, 0, new(0, -6.6f, 0), new(-2.5f, -2, 0), new(-2.1f, 3.6f, 0),
                        new(0, 6, 0),
                        new(2.1f, 3.6f, 0), new(2.5f, -2, 0), new(0, -6.6f, 0));
    });

    /// <summary>The one that the Driver's engine lacks.</summary>
    public static Sculpture EngineFan { get; } = DesertThings.Fan();
}
