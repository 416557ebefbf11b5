/*
 * Shapes the things the player can pick up in the tower: ladder, liana, feather, kernels and ring,
 * with the small lock that belongs to the ring. Each is a static sculpture around its own origin,
 * with negative y pointing up. The scene shows them as items, and some are used again in larger
 * sets: the ladder leans on the wall in TowerRoom, and Heap lies both in the cloth here and on the
 * stone in NutStone.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>What the player finds in the tower, and takes along for a few steps.</summary>
internal static class TowerFinds
{
    private static readonly Material Coral = new(new(232, 92, 80), Grain.Cloth, 1, 0.5f), Petrol = new(new(24, 112, 130), Grain.Cloth, 1, 0.5f), Quill = new(new(246, 226, 186), Grain.None, 1, 0, 0.4f);

    public static Sculpture Ladder { get; } = TowerThings.HensLadder(TowerThings.Bamboo);

    /// <summary>Wound up as one winds up a rope, and tied with itself. It has two ends, and still leaves. It hangs; 44 high.</summary>
    public static Sculpture Liana { get; } = new(c =>
    {
        Material vine = new(new(158, 124, 72), Grain.Wood, 1, 0.8f), leaf = Makings.Glaze(new(92, 168, 62));
        for (var turn = 0; turn < 6; turn++)
        {
            // Each loop is wider than the last, from 2.2 to 7.7. The remainder mixes the second
            // number into 0, 4, 3.2, 2.4, 1.6, 0.8, so that the ends do not lie in neat steps.
            var (wide, low) = (2.2f + turn * 1.1f, turn * 5 % 6 * 0.8f);
            // The list begins and ends at the same point, which closes the loop. Points below -20
            // are raised by low and the others lowered by 0.4 of it: with low = 4 the bottom moves
            // from 0 to -4 and the top from -43 to -41.4.
            c.Bend(vine.Lit(turn % 3 * 0.1f - 0.1f), 1.15f, 1.15f, 0, [.. new[] { (0f, -43f), (0.8f, -40), (0.5f, -33), (0.8f, -24), (1, -10), (0.6f, -2.4f), (0, 0), (-0.6f, -2.4f), (-1, -10), (-0.8f, -24), (-0.5f, -33), (-0.8f, -40), (0, -43) }
                .Select(at => new Vector3(at.Item1 * wide, at.Item2 - (at.Item2 > -20 ? low : -low * 0.4f), turn % 3 * 1.9f - 2))]);
        }
        // Five turns of the vine tie the loops together, tilted by 4 degrees to one side and the
        // other, as if wound by hand.
        for (var i = 0; i < 5; i++)
            using (c.At(0, -34.6f + i * 2.1f, 0, 0, 90 + i % 2 * 8 - 4, 7))
                c.Ring(vine.Lit(0.24f - i % 2 * 0.1f), default, 5, 1.25f);
        c.Bend(vine.Lit(0.12f), 1.2f, 0.7f, 0, new(4, -27, 4), new(11, -25, 4), new(14, -14, 4), new(12, -4, 4), new(16, 3, 4));
        c.Bend(vine.Lit(0.12f), 1.2f, 0.7f, 0, new(4, -33, 4), new(11, -37, 4), new(17, -33, 4), new(20, -24, 4));
        foreach (var (x, y, dx, dy) in new[] { (13.6f, -13f, 7f, 3f), (12.4f, -5, -5, 7), (16, 3, 5, 6), (20, -24, 3, 8), (15, -35.6f, 6, -6), (-7, -14, -8, 4) })
            c.Cut(leaf, LeafTo(x, y, dx, dy), 1.2f, 0.4f);

        // Writes a leaf as path text, from its stem at x, y to a tip 1.2 times dx, dy away,
        // bulging equally on both sides. From (16, 3) with (5, 6) the tip is at (22, 10.2).
        // Invariant keeps the decimal point; a language with decimal commas would spoil the path.
        static string LeafTo(float x, float y, float dx, float dy) => FormattableString.Invariant(
            $"M{x} {y}C{x + dx * 0.2f - dy * 0.5f} {y + dy * 0.2f + dx * 0.5f} {x + dx * 0.7f - dy * 0.4f} {y + dy * 0.7f + dx * 0.4f} {x + dx * 1.2f} {y + dy * 1.2f}C{x + dx * 0.7f + dy * 0.4f} {y + dy * 0.7f - dx * 0.4f} {x + dx * 0.2f + dy * 0.5f} {y + dy * 0.2f - dx * 0.5f} {x} {y}Z");
    });

    /// <summary>Long and red. Its quill is cut by nature like the bit of a key. It stands on its quill.</summary>
    public static Sculpture Feather { get; } = new(c =>
    {
        Vector3[] shaft = [new(0, 0, 0), new(0.4f, -10, 0), new(2.4f, -22, 0), new(6.4f, -34, 0)];
        for (var i = 0; i < 15; i++)
        {
            var t = i / 14f;
            // The same bow as the shaft: at t = 1 it meets the shaft's tip at (6.4, -34). The last
            // four of the 15 pairs, from i = 11, are beyond 0.72 and take the second colour.
            var at = new Vector3(6.4f * t * t, -11 - t * 23, 0);
            foreach (var side in AnimalParts.Sides)
                c.Feather((t > 0.72f ? Petrol : Coral).Lit(i % 2 * 0.08f + (side > 0 ? 0.06f : 0)), at, at + new Vector3(side * (4.4f - t * 1.6f) + t * 2, -5.4f, 0), Vector3.UnitZ, 1.3f);
        }
        c.Bend(Quill, 0.7f, 0.3f, 0, [.. shaft.Select(at => at + new Vector3(0, 0, 0.5f))]);
        // Three teeth with unequal gaps, 2.2 and 1.4, make the bit of the key. They sit on the
        // bare quill, well below the first barbs at -11.
        foreach (var y in new[] { -1.2f, -3.4f, -4.8f })
            c.Block(Quill, new(1.2f, y, 0.4f), new(1.6f, 0.9f, 0.8f), 0.2f);
    });

    /// <summary>
    /// Kernels puts this heap into its cloth, so it must be set first and stay above it.
    /// </summary>
    public static Sculpture Heap { get; } = new(c =>
    {
        Material nut = new(new(168, 96, 52), Grain.Wood, 0.3f, 1);
        for (var i = 0; i < 15; i++)        // pointed like almonds
        {
            // Steps of 2.4 radians, close to the golden angle, wind the kernels outwards without
            // lining them up. The first lies highest, at -10.5, and the last at -6.9, which makes
            // a mound.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            using var there = c.At(sin * (2 + i * 0.66f), -6.6f - (15 - i) * 0.26f, cos * (2 + i * 0.52f), i * 67 % 150 - 75, -84 + i * 29 % 12, i * 37 % 20 - 10);
            c.Ball(nut.Lit(i % 3 * 0.1f), default, new Vector3(2.1f, 3, 1.4f));
            c.Rod(nut.Lit(i % 3 * 0.1f), 1.9f, 0.2f, 0.8f, new(0, -0.6f, 0), new(0, -5, 0));
        }
    });

    /// <summary>In the cloth in which they were cracked.</summary>
    public static Sculpture Kernels { get; } = new(c =>
    {
        Material cloth = new(new(50, 74, 138), Grain.Cloth);
        c.Ball(cloth, new(0, -3, 0), new Vector3(17, 5, 15));
        foreach (var (i, at) in Makings.Circle(4, 15, -4).Index())
            c.Feather(cloth, at * 0.6f, at * 1.7f + new Vector3(0, i % 2 * 3 - 1, 0), new(0, -1, 0.1f), 9, join: 5);
        // Presses a hollow into the cloth. This comes before the heap is put in, so that the
        // kernels lie in it uncut.
        c.Ball(cloth, new(0, -8, 0), new Vector3(14, 5, 12), join: 2, cut: true);
        foreach (var (x, z) in new[] { (-19f, 3f), (-21, -3), (3, 19), (-3, 21), (19, 4), (21, -3) })
            c.Blossom(StoreClay.Gold, StoreClay.Gold, c.Skin(new(x, -2, z), new(0, -1, 0)), 2, 5, nod: -90);
        c.Put(Heap);
    });

    /// <summary>A brass cuff for a slim foot, with a swallow on it. It stands on the origin, 5 wide.</summary>
    public static Sculpture Ring { get; } = new(c =>
    {
        var brass = Material.Brass.Lit(0.08f);
        c.Turned(brass, "M0 0L2.7 0L2.7 -3L0 -3Z", 0.3f);
        // The cut runs from 1 below to 1 above the cuff, so the opening goes right through and
        // leaves a wall of 0.6.
        c.Turned(brass.Lit(-0.3f), "M0 1L2.1 1L2.1 -4L0 -4Z", 0.1f, cut: true);
        foreach (var y in new[] { -0.2f, -2.8f })
            c.Hoop(brass.Lit(0.14f), y, 2.7f, 0.3f);
        // The scale also shrinks the depth: 12 becomes about 0.29, a shallow relief on the front
        // of the cuff.
        using (c.At(0, -1.5f, 2.7f, scale: 0.024f))
            c.Cut(Makings.Dark, Engraving.SwallowOutline, 12, 1);
    });

    /// <summary>A lock as thin as a quill, at the side of the ring.</summary>
    public static Sculpture RingLock { get; } = new(c =>
    {
        var brass = Material.Brass.Lit(-0.06f);
        // Uses the coordinates of Ring and overlaps its wall at the side, so the two must be
        // placed together with the same position and scale.
        c.Ball(brass, new(3.4f, -1.5f, 0.6f), new Vector3(1.3f, 1.5f, 1.2f));
        c.Ball(Makings.Dark, new(3.7f, -1.5f, 1.7f), new Vector3(0.42f, 0.42f, 0.3f));
        c.Ring(brass.Lit(0.2f), new(3.7f, -1.5f, 1.7f), 0.62f, 0.16f);
    });
}
