/*
 * Shapes a large stone head with a hat, in two moods, and the moss beard that can hang on it.
 * Holding and BreathingOut both run through Face, where the flag changes just the pupils, lids,
 * brows and mouth, so that one can take the place of the other without a jump. Face puts the hat
 * on last. The beard is a sculpture of its own in the same coordinates, and fits when it is placed
 * with the same position, turn and scale as the head. Up is negative y.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>He has held his breath for a long time, and kept his good temper. As large as a wardrobe, on the origin.</summary>
internal static class StoneGentleman
{
    private static readonly Material Stone = new(new(186, 180, 152), Grain.Stone, 1.2f, 0.7f), Dark = Stone.Lit(-0.72f);

    /// <summary>The hole for his ring.</summary>
    public static Vector3 Nose { get; } = new(0, -101, 66);

    /// <summary>
    /// Face reads Nose, and static members are set from top to bottom, so Nose has to stay above
    /// the two faces.
    /// </summary>
    public static Sculpture Holding { get; } = new(c => Face(c, isBreathing: false));

    /// <summary>A round mouth, raised brows, and a weight off his chest.</summary>
    public static Sculpture BreathingOut { get; } = new(c => Face(c, isBreathing: true));

    private static void Face(Clay c, bool isBreathing)
    {
        c.Block(Stone.Lit(-0.1f), new(0, -18, -8), new(170, 60, 60), 18);
        c.Ball(Stone.Lit(-0.04f), new(0, -40, 2), new Vector3(56, 40, 42), join: 12);
        c.Ball(Stone, new(0, -104, 0), new Vector3(56, 62, 48));
        c.Ball(Stone, new(0, -70, 8), new Vector3(46, 36, 44), join: 10);
        var skin = c.Last;
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Stone.Lit(0.05f), new(side * 28, -84, 38), new Vector3(18, 15, 12), join: 5);                     // cheeks
            c.Ball(Stone, new(side * 57, -100, -2), new Vector3(9, 20, 13));
            c.Ring(Stone.Lit(-0.12f), new(side * 61, -74, 2), 8, 3);
            // From here on the numbers count from the middle of one eye, turned outwards by 20
            // degrees. Multiplying by side mirrors what is not even.
            using (c.At(side * 21, -113, 43, side * 20))
            {
                c.Ball(Stone.Lit(-0.5f), new(0, 0, -2), new Vector3(14.4f, 11, 5));
                c.Ball(Stone.Lit(0.24f), new(0, 1, 0), new Vector3(12, 9, 6));
                c.Ball(Dark, new(-side * 1.5f, isBreathing ? 0 : 2, 4.6f), new Vector3(4.6f, 5, 2.4f));
                c.Ball(Stone.Lit(0.5f), new(-side * 1.5f - 1.6f, isBreathing ? -2 : 0, 6.4f), 1.4f);
                c.Ball(Stone.Lit(0.03f), new(0, -1, 0.4f), new Vector3(14, 11.4f, 8.6f));                           // heavy, kind lids
                // Cuts away the lower part of the lid laid just before. The block is 18 high, so
                // its upper edge is at 0 while he holds his breath and at -5 when he lets it go,
                // which opens the eye wider.
                c.Block(Stone, new(0, isBreathing ? 4 : 9, 0), new(60, 18, 40), 1, cut: true);
                // Breathing out lifts the three points of the brow by 7 each, so its curve stays
                // the same.
                c.Bend(Stone.Lit(-0.1f), 4.4f, 3, 0, new(-side * 13, isBreathing ? -26 : -19, 3), new(0, isBreathing ? -27 : -20, 4), new(side * 17, isBreathing ? -17 : -10, -2));
            }
        }
        c.Ball(Stone.Lit(0.08f), new(0, -100, 50), new Vector3(15, 15, 17), join: 5);
        c.Bend(Stone.Lit(0.04f), 8, 9, 6, new(0, -126, 42), new(0, -112, 52), new(0, -102, 56));
        foreach (var side in AnimalParts.Sides)
            c.Ball(Stone.Lit(0.05f), new(side * 13, -96, 48), new Vector3(8, 8, 10), join: 4);
        // A rod of radius 3.4, laid on its side, bores through the nose from left to right. It is
        // placed from Nose, so the hole moves along when that point is changed.
        using (c.At(Nose.X, Nose.Y + 5, Nose.Z - 7, roll: 90))
            c.Turned(Stone, "M0 -30L3.4 -30L3.4 30L0 30Z", 0.4f, cut: true);
        foreach (var side in AnimalParts.Sides)
            c.Ball(Dark, new(side * 7, -88.4f, 56), new Vector3(3.8f, 2.4f, 3.6f));
        if (isBreathing)
        {
            c.Ring(Stone.Lit(0.1f), new(0, -66, 50), 9, 4.4f);
            c.Ball(Dark, new(0, -66, 46), new Vector3(9, 9, 6));
        }
        else
        {
            // The closed mouth is a lip with a dark line over it. The ends lie 3 higher than the
            // middle, which makes the smile.
            c.Bend(Stone.Lit(0.12f), 4.4f, 4.4f, 0, new(-20, -70, 46), new(-8, -66, 53), new(0, -67, 54), new(8, -66, 53), new(20, -70, 46));
            c.Bend(Dark, 1, 1, 0, new(-24, -74, 45), new(-8, -70, 56), new(0, -71, 57.6f), new(8, -70, 56), new(24, -74, 45));
        }
        c.Ball(Stone.Lit(0.06f), new(0, -46, 44), new Vector3(13, 10, 8), join: 4);
        Hat(c);
    }

    /// <summary>A round hat with a feather, as all gentlemen here wear it.</summary>
    private static void Hat(Clay c)
    {
        c.Turned(Stone.Lit(-0.08f), "M0 -146L70 -146L70 -156L44 -162L40 -190L0 -194Z", 3);
        // The band reaches out to 46 where the crown measures about 44, so it shows as a thin
        // ridge.
        c.Turned(Stone.Lit(-0.3f), "M0 -160L46 -160L45 -168L0 -168Z", 1);
        for (var i = 0; i < 5; i++)
            c.Feather(Stone.Lit(0.1f + i % 2 * 0.1f), new(30 + i * 2, -160 - i * 4, 30), new(50 + i * 5, -190 - i * 7, 20 - i * 3), new(0, 0, 1), 7);
    }

    /// <summary>Moss, down to his chest.</summary>
    public static Sculpture Beard { get; } = new(c =>
    {
        // Halving the row as a whole number narrows the beard at each second row: 9, 9, 7, 7 and 5
        // tufts.
        for (var row = 0; row < 5; row++)
            for (var i = -4 + row / 2; i <= 4 - row / 2; i++)
            {
                var (x, y) = (i * 13f + row % 2 * 5, -76 + row * 15f);
                // Tufts farther from the middle lie farther back, 6.4 for each step, and so follow
                // the roundness of the face.
                var z = 48 - MathF.Abs(i) * 6.4f + row * 1.6f;
                // The added 40 keeps the number before % above zero, since a negative one would
                // give a negative remainder and too dark a moss. The first tuft of a row starts a
                // new body with join 0; the others melt into it.
                c.Ball(TowerClay.Moss.Lit((i * 5 + row * 3 + 40) % 4 * 0.07f - 0.08f), new(x, y, z), new Vector3(11, 13, 9), join: i == -4 + row / 2 ? 0 : 3);
            }
        for (var i = -6; i <= 6; i++)
        {
            // The middle strand is 62 long and the outermost ones 23, so the beard ends in a
            // point.
            var length = 62 - MathF.Abs(i) * 6.5f;
            Vector3 from = new(i * 8, -50, 50 - MathF.Abs(i) * 4);
            c.Bend(TowerClay.Moss.Lit((i + 8) % 3 * 0.1f - 0.06f), 7, 1.6f, 0, from, from + new Vector3(i * 0.6f + 2, length * 0.5f, 6), from + new Vector3(-i * 0.8f, length, 2));
        }
        foreach (var side in AnimalParts.Sides)        // and a moustache
            c.Bend(TowerClay.Moss.Lit(0.12f), 8, 2, 0, new(side * 2, -80, 62), new(side * 16, -78, 58), new(side * 34, -70, 46), new(side * 44, -80, 38));
        foreach (var (x, y, z) in new[] { (-22f, -46f, 58f), (14, -30, 62), (30, -56, 50), (-6, -12, 60) })
            c.Blossom(TowerClay.White, TowerClay.Yellow, new(x, y, z + 3), 5, 6, x * 0.6f, -10);
    });
}
