/*
 * Models a sea of mist from overlapping balls of wool, with fir woods standing out of it. Mist
 * adds everything to the clay it is given: first the rows that run into the distance, then the
 * woods, then a bank close by. All heights are measured from foot, and y grows downwards.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>What lies over the cove this morning: cotton wool to the end of the world.</summary>
internal static class SeaOfMist
{
    private static readonly Material Needles = new(new(78, 122, 108), Grain.Cloth, 1, 0.6f) { IsMatt = true };

    private static readonly Material Wool = new(new(222, 220, 232), Grain.Cloth, 1, 0.9f) { IsMatt = true };

    /// <param name="foot">How far below the middle of the picture it lies.</param>
    public static void Mist(this Clay c, float foot)
    {
        // Each row lies further back than the last and the gaps widen: z goes -40, -95.6, and so
        // on to about -4500. Size grows along with it, so a row needs only 17 or 16 balls.
        for (var (row, z) = (0, -40f); row < 15; row++, z = z * 1.24f - 46)
        {
            var size = 40 - z * 0.045f;
            var count = (int)((760 - z * 0.8f) / size / 1.1f);
            for (var i = 0; i < count; i++)
            {
                var dice = new Dice(new SKRect(row, i, 1, 1));
                c.Ball(Wool.Lit(dice.Between(-0.04f, 0.06f)), new((i + row % 2 * 0.5f - count / 2f) * size * 1.1f, foot + size * dice.Between(0.1f, 0.42f), z + dice.Between(-0.4f, 0.4f) * size),
                    new Vector3(size * dice.Between(0.8f, 1.15f), size * dice.Between(0.5f, 0.8f), size * 0.8f), join: i == 0 ? 0 : size * 0.16f);
            }
        }
        foreach (var (wood, (x, z)) in new[] { (-330f, -640f), (-120, -700), (40, -760), (250, -660), (430, -780), (-520, -900), (-250, -1060), (130, -1120), (360, -1180), (640, -1020), (-700, -1400), (-60, -1500), (560, -1560) }.Index())
            for (var i = 0; i < 5; i++)                                  // woods look out of it: there is a valley below
            {
                // The 2 in third place keeps these dice apart from those of the rows, which have 1
                // there.
                var dice = new Dice(new SKRect(wood, i, 2, 1));
                // Disposed at the end of each round, so the next fir is not placed relative to
                // this one.
                using var fir = c.At(x + (i - 2.5f) * 21 + dice.Between(-7, 7), foot + 12, z + dice.Between(-30, 30), i * 40, scale: dice.Between(2.7f, 4.2f) * (1 - z * 0.0002f));
                c.Turned(Needles.Lit(dice.Between(-0.06f, 0.08f)), "M0 0L6.4 0L3.4 -6L5 -6L2.6 -11.4L3.8 -11.4L1.6 -16.4L2.4 -16.4L0 -23Z", 0.4f);
            }
        // Four rows of twelve: i % 12 runs across from -363 to 363, i / 12 counts the rows, and
        // odd rows move 30 sideways to cover the gaps.
        for (var i = 0; i < 48; i++)                                     // it leans against the rock
            c.Ball(Wool.Lit(i * 7 % 5 * 0.02f - 0.04f), new(i % 12 * 66 - 363 + i / 12 % 2 * 30, foot + 40 + i / 12 * 30, -30 + i / 12 * 6), new Vector3(46, 26 + i * 5 % 3 * 5, 26), join: i == 0 ? 0 : 8);
    }
}
