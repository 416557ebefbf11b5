/*
 * Shapes the things of the square from balls, rods, rings and blocks, each as a Sculpture whose
 * lambda is handed the clay to work on. Up is negative y, and what is made around its own middle
 * is first lifted with At, which holds until its using ends. Both blankets come from Folded and
 * differ only in its last steps. TinLocker puts the key, the needle and the torn blanket into its
 * own scene, so a new size or origin here shifts them there too.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>What is found in the square.</summary>
internal static class SquareThings
{
    public static readonly Material Brown = new(new(142, 92, 66), Grain.Cloth, 1, 1.3f), Amber = new(new(246, 198, 110), Grain.Cloth), Cream = new(new(238, 222, 188), Grain.Cloth), Silver = new(new(206, 218, 236), Grain.Metal, 1, 0.2f, 1);

    /// <summary>Enough for a gorilla, in giraffe's colours.</summary>
    public static Sculpture Wool { get; } = new(c =>
    {
        using var up = c.At(0, -9, 0);
        c.Ball(Amber.Lit(-0.1f), default, 8.4f);
        // Fifteen strands, each turned differently. i % 5 sets how far a strand lies from the
        // middle and makes the outer ones smaller, so that they follow the ball; i % 3 sets the
        // shade. Strand 7 lies in the middle with the full 8.1 and a shade of -0.01.
        for (var i = 0; i < 15; i++)
            using (c.At(0, 0, 0, i * 47, i * 71, i * 29))
                c.Ring(Amber.Lit(i % 3 * 0.07f - 0.08f), new(0, 0, i % 5 * 1.2f - 2.4f), 8.1f - MathF.Abs(i % 5 - 2) * 0.42f, 1.1f);
        // The loose end runs out at y 8.2; with its thickness of 0.8 that makes 9, the height of
        // the lift, so it lies on the ground.
        c.Bend(Amber, 0.8f, 0.8f, 0, new(6, 5, 4), new(11, 8.4f, 7), new(15, 8.2f, 3), new(20, 8.2f, 7));
    });

    /// <summary>It belongs before the middle of a dish. As a bracelet it is even better.</summary>
    public static Sculpture MetalRing { get; } = new(c =>
    {
        using var up = c.At(0, -9, 0);
        c.Ring(Makings.Glaze(new(236, 92, 82)), default, 7.4f, 1.3f);
        // The stripes start at 20 degrees and come every 40, which leaves 0, 120 and 240 free for
        // the three silver pieces below.
        for (var i = 0; i < 9; i++)          // red and white, as masts are
            using (c.At(0, 0, 0, roll: i * 40 + 20))
                c.Rod(Makings.Glaze(new(246, 236, 220)), 1.4f, 1.4f, 0, new(-1, -7.35f, 0), new(0, -7.45f, 0), new(1, -7.35f, 0));
        for (var i = 0; i < 3; i++)
            using (c.At(0, 0, 0, roll: i * 120))
            {
                c.Block(Silver, new(0, -9.6f, 0), new(3, 3.4f, 1.2f), 0.5f, 0.4f);
                c.Ball(Makings.Dark, new(0, -10, 0.6f), new Vector3(0.8f, 0.8f, 0.4f));
            }
    });

    /// <summary>A rod with rungs, as for a very small ladder.</summary>
    public static Sculpture Antenna { get; } = new(c =>
    {
        c.Turned(Makings.Glaze(new(236, 92, 82)), "M0 0L2.4 0L2 -5L0 -5Z", 0.4f);
        c.Rod(Silver, 0.9f, 0.6f, 0, new(0, -4, 0), new(0, -42, 0));
        // The rungs get shorter towards the top: the lowest reaches 9 to each side at y -12, the
        // fifth 3.8 at y -37.6, still below the end of the mast.
        for (var i = 0; i < 5; i++)
            c.Rod(Silver, 0.6f, 0.6f, 0, new(i * 1.3f - 9, -12 - i * 6.4f, 0.4f), new(9 - i * 1.3f, -12 - i * 6.4f, 0.4f));
        c.Ball(Makings.Glaze(new(236, 92, 82)), new(0, -43, 0), 1.9f);
    });

    /// <summary>Its bow has two ears and a trunk.</summary>
    public static Sculpture SmallKey { get; } = new(c =>
    {
        Material brass = Material.Brass.Lit(0.14f);
        c.Rod(brass, 0.9f, 0.8f, 0, new(0, -8, 0), new(0, -0.6f, 0));
        c.Block(brass, new(1.7f, -1.4f, 0), new(2.8f, 1.2f, 1), 0.2f);
        c.Block(brass, new(1.4f, -3.4f, 0), new(2.2f, 1.2f, 1), 0.2f);
        c.Ball(brass, new(0, -10.4f, 0), new Vector3(2.6f, 2.6f, 1));
        foreach (var side in AnimalParts.Sides)
        {
            c.Ring(brass, new(side * 3.6f, -10.8f, 0), 2, 0.7f);
            c.Ball(AnimalParts.Black, new(side * 1, -10.8f, 1), 0.4f);
        }
        c.Ring(Silver, new(0, -14, 0), 1.4f, 0.35f);
    });

    /// <summary>For thick things, and thicker wool.</summary>
    public static Sculpture Needle { get; } = new(c =>
    {
        c.Rod(Silver, 0.15f, 0.8f, 0, new(0, 0, 0), new(0, -15, 0));
        // The bend starts and ends at the same point, just inside the shank, so that the eye is a
        // closed loop.
        c.Bend(Silver, 0.7f, 0.7f, 0.3f, new(0, -14.6f, 0), new(-1.5f, -17, 0), new(-1.3f, -20, 0), new(0, -21.6f, 0), new(1.3f, -20, 0), new(1.5f, -17, 0), new(0, -14.6f, 0));
    });

    /// <summary>Folded, and its end hangs out of order.</summary>
    public static Sculpture TornBlanket { get; } = new(c => Folded(c, isTorn: true));

    /// <summary>The same with a thick seam.</summary>
    public static Sculpture Blanket { get; } = new(c => Folded(c, isTorn: false));

    private static void Folded(Clay c, bool isTorn)
    {
        // The folds are 6.6 high but only 6.2 apart, so they press into one another and no gap
        // shows.
        for (var i = 0; i < 3; i++)
        {
            var y = -3.4f - i * 6.2f;
            c.Block(Brown.Lit(i % 2 * 0.1f), new(0, y, 0), new(40 - i % 2, 6.6f, 26), 3.1f);
            foreach (var (x, wool) in new[] { (11.6f, Amber), (15, Cream) })
                c.Bend(wool, 0.8f, 0.8f, 0, new(x, y - 3.2f, -9), new(x, y - 3.2f, 9), new(x, y, 13), new(x, y + 2.6f, 11.6f));
        }
        // The folds are 26 deep and end at z 13, so this origin lies just before them; everything
        // below is measured from it.
        using var front = c.At(-5, 0, 13.2f);                                               // its end hangs over the folds
        for (var i = 0; i < 24; i++)
            c.Bend(Amber.Lit(0.1f), 0.42f, 0.3f, 0, new(i * 1.1f - 12.6f, -6, 0), new(i * 1.1f - 12.8f + i % 3 * 0.3f, -3, 0.6f), new(i * 1.1f - 12.6f - i % 2 * 0.3f, -1, 0.4f));
        // This lies on the top fold, whose upper side is at -19.1, and joins the hanging part to
        // the pile.
        c.Block(Brown.Lit(0.14f), new(0, -19.2f, -12), new(27, 2.4f, 25), 1);
        c.Cut(Brown.Lit(0.14f), "M-13.4 -19.6L13.4 -19.6L13.2 -5.4C10 -4.4 8 -5.6 5.4 -5C-8 -4.4 -10 -5.8 -13.4 -5Z", 2.4f, 1, 1.6f);
        foreach (var (y, wool) in new[] { (-8f, Amber), (-10.6f, Cream) })
            c.Rod(wool, 0.8f, 0.8f, 0, new(-13.2f, y, 1), new(13.2f, y, 1));
        // Hole and seam share this place and slant, so that the mended blanket is sewn just where
        // the torn one gapes.
        using var tear = c.At(1, -15.9f, 0, roll: 70);                                      // above the stripes, slanting
        if (isTorn)
        {
            using (c.At(0, 0, 1.2f))
                c.Cut(new(Brown.Color.Lit(-0.8f), Grain.None) { IsMatt = true }, "M0 -7L1.5 -3.4L0.3 -2.8L2 0.4L0.5 1L1 6.6L-1.6 1.8L-0.3 1.2L-2 -2L-0.7 -2.6Z", 0.8f, 0.1f);
            return;
        }
        // Each pass makes one cross of two rods. The four of them run from -6.2 to 5.8, nearly the
        // whole length of the tear, which goes from -7 to 6.6.
        for (var i = 0; i < 4; i++)                                                         // a thick seam
            foreach (var side in AnimalParts.Sides)
                c.Rod(Amber.Lit(0.2f), 0.7f, 0.7f, 0, new(side * -1.5f, -6.2f + i * 3.2f, 1.6f), new(side * 1.5f, -3.8f + i * 3.2f, 1.6f));
    }
}
