/*
 * Draws the pool's floor as a background picture, with a rim, puddles and a toy boat. Mosaic makes
 * the six animals and their signs upright, facing the viewer, and Build tips it back by 90 degrees
 * to lie flat between the rim blocks.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>The floor of the pool, still wet. Six animals, and each has its sign.</summary>
internal sealed class PoolPicture() : CourtView(820, 800, centimetre: 8.1f, above: 64, far: 230)
{
    private static readonly (string Animal, string Sign, SKColor Colour)[] Pictures =
    [
        ("frog", "curled-leaf", new(70, 140, 84)), ("monkey", "sun", new(172, 104, 62)), ("turtle", "drop", new(52, 128, 132)),
        ("snake", "flowers", new(206, 92, 120)), ("bat", "moon", new(96, 84, 138)), ("tiger", "eye-of-horus", new(214, 142, 52)),
    ];

    /// <summary>
    /// Must stay below Pictures and above Ground: static fields are set in the order they are
    /// written, and Ground uses View at once.
    /// </summary>
    private static readonly PoolPicture View = new();
    public static Painting Ground { get; } = View.Background("pool-floor");

    protected override void Build(Set set)
    {
        set.Put(new(c =>
        {
            using (c.At(0, 0, 0, nod: -90))
                Mosaic(c);
            // The rim meets the mosaic's edge: 67 less half of 14 is 60, half its width, and 57
            // less 7 is 50, half its height.
            foreach (var side in AnimalParts.Sides)
            {
                c.Block(CourtClay.Blue, new(side * 67, -2, 0), new(14, 24, 124), 2);
                c.Block(CourtClay.Blue, new(0, -2, side * 57), new(148, 24, 14), 2);
            }
        }), 0, 3, -2);
        set.Put(Finds.Sailboat, 20, 2, 2, 30, 0, 12, 0.55f);
        set.Shape(c =>
        {
            foreach (var (x, z, wide) in new[] { (-51f, 43f, 9f), (19, -1, 6), (-20, 46, 7), (56, -40, 6) })
                c.Ball(Material.Water with { Clear = 0.5f }, new(x, 1, z), new System.Numerics.Vector3(wide, 1.6f, wide * 0.7f));
        });
    }

    /// <summary>120 centimetres wide and 100 high, about its middle; it faces the viewer.</summary>
    public static void Mosaic(Clay c)
    {
        // 15 tiles of 8 make 120, and 12 of 8.34 make about 100. The remainder gives six shades,
        // from -0.12 to 0.03.
        c.Tiles(15, 12, new(0, 0, -2), new(8, 8.34f, 4), (x, y) => new Material(new(206, 214, 204), Grain.Stone, 1, 0.5f).Lit((x * 7 + y * 5) % 6 * 0.03f - 0.12f), 0.5f, 0.5f);
        foreach (var (i, (animal, sign, colour)) in Pictures.Index())
        {
            // Three to a row, in the order of Pictures: the bat, index 4, has column 1 and row 1,
            // so it lies at 0, 24.
            using var there = c.At(i % 3 * 40 - 40, i / 3 * 49 - 25, 0);
            c.Ring(new(colour.Lit(0.3f), Grain.Stone), default, 18.6f, 0.9f);
            c.Sign(new(colour, Grain.Stone, 1, 0.4f), animal, new(-1, -6, 0), 25, 2.4f);
            c.Ball(new(new(232, 222, 196), Grain.Stone), new(8, 12, 0), new System.Numerics.Vector3(9.4f, 9.4f, 1.4f));
            c.Sign(new(new(48, 52, 74), Grain.None), sign, new(8, 12, 1.2f), 13.6f, 1.4f);
        }
    }
}
