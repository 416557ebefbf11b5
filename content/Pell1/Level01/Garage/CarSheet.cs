using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>An old bed sheet over the car. It is too short: bumper and wheels look out, and one guesses the lamps, the roof and the trunk on it.</summary>
internal static class CarSheet
{
    private static readonly Sculpture Below = new(c =>
    {
        c.Cut(BedSheet.Linen, "M-46 -14C-50 -30 -46 -36 -36 -36L38 -35.4C47 -34 48 -27 48 -14Z", 47, 6);
        c.Cut(BedSheet.Linen, "M-38 -33C-38 -55 -34 -65.4 -22 -65.4L5 -65.4C13 -64 17 -49 21 -33Z", 41, 5, join: 2);
        c.Block(BedSheet.Linen, new(-13, -73, -2), new(26, 17, 21), 3);
        c.Ball(BedSheet.Linen, new(38, -31, 0), new Vector3(11, 8, 15), join: 4);
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(BedSheet.Linen, new(52, -31, side * 16), 7.4f);
            foreach (var x in new[] { -30f, 31 })
                c.Ball(BedSheet.Linen, new(x, -14, side * 20), new Vector3(14, 14, 6));
        }
    });

    public static Sculpture Sheet { get; } = new(c =>
    {
        c.Cover(Below, BedSheet.Linen, BedSheet.Seam, -14, 2.4f);
        c.Patch(Makings.Cloth(new(86, 118, 168)), Makings.Paper, new(-28, -36, 26.4f), 8, 0, 0, 8);
    });
}
