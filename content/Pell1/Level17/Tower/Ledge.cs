using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>A balcony in the wall of the tower, twice as high as Velmira.</summary>
internal static class Ledge
{
    /// <summary>Its floor, above the ground of the tower.</summary>
    public const float Height = 186;

    private static readonly Material Stone = TowerClay.Stone.Lit(0.16f);

    /// <summary>A shelf on two stone shoulders, and behind it a niche with two rings in its corners.</summary>
    public static Sculpture Shelf { get; } = new(c =>
    {
        c.Block(Stone.Lit(-0.5f), new(0, -Height / 2, -46), new(240, Height, 76), 4);
        for (var row = 0; row < 4; row++)
            for (var i = -2; i <= 2; i++)
                c.Block((i * 3 + row * 5 + 20) % 7 == 1 ? TowerClay.Moss.Lit(-0.1f) : Stone.Lit((i * 5 + row * 3 + 20) % 5 * 0.04f - 0.16f), new(i * 54 + row % 2 * 20 - 10, -20 - row * 43, -40 + (i * 7 + row * 3 + 20) % 4 * 3), new(52, 41, 90), 7);
        for (var i = 0; i < 9; i++)          // moss in its joints
            c.Cushion(new(i * 53 % 210 - 105, -41 - i % 3 * 43, 6), new(15 + i % 4 * 5, 5 + i % 2 * 2, 6), i + 3);
        c.Block(Stone.Lit(0.06f), new(0, -Height + 10, -6), new(316, 30, 170), 8);
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Stone, new(side * 118, -Height + 50, 30), new Vector3(22, 40, 34));
            for (var i = 0; i < 4; i++)
                c.Block(Stone.Lit(i % 2 * 0.07f), new(side * 142, -Height - 20 - i * 42, -40), new(44, 41, 60), 3);
            c.Block(Stone.Lit(0.12f), new(side * 142, -Height - 174, -38), new(66, 20, 78), 3);
            c.Block(Stone.Lit(0.04f), new(side * 142, -Height - 191, -38), new(52, 16, 66), 3);
            c.Ring(Material.Brass, new(side * 120, -Height - 122, -4), 12, 2.6f);
        }
        for (var i = 0; i < 9; i++)
            c.Cushion(new(i * 36 - 144, -Height + (i % 3) * 4, 74), new(22, 12 + i % 3 * 4, 14), i);
    });

    /// <summary>Behind the curtain: large leaves, a guest, and the ends that no knife reaches.</summary>
    public static Sculpture Below { get; } = new(c =>
    {
        foreach (var (side, high, seed) in new[] { (-1, 60f, 1), (1, 54, 3) })
            using (c.At(side * 141, 0, 70))
                c.Put(TowerClay.Leaves(4, high, seed));
        using (c.At(66, -Height - 10, 70, -20))
            c.Put(TowerThings.SmallBird(new(236, 140, 120)));
        for (var i = 0; i < 9; i++)
            using (c.At(i < 5 ? -176 + i * 13 : 60 + i * 15, -262 + i % 3 * 4, 84))
                c.Hang(TowerClay.Liana.Lit(i % 4 * 0.1f - 0.14f), 90 + i * 31 % 60, 4, i);
    });

    /// <summary>A curtain from a bough, down to the ground.</summary>
    public static Sculpture Lianas { get; } = new(c =>
    {
        c.Bend(TowerClay.Bark.Lit(-0.2f), 9, 7, 0, new(-190, -Height - 96, 70), new(-90, -Height - 118, 92), new(20, -Height - 108, 96), new(110, -Height - 122, 92), new(196, -Height - 100, 66));
        for (var i = 0; i < 25; i++)
            using (c.At(i * 13 - 156, -Height - 112 + MathF.Sin(i * 0.5f) * 5, 96 + i * 5 % 3 * 9))
                c.Hang(TowerClay.Liana.Lit(i * 7 % 5 * 0.1f - 0.2f), Height + 30 + i * 29 % 76, 4.4f, i);
        for (var i = 0; i < 9; i++)
            c.Blossom(i % 2 == 0 ? TowerClay.White : TowerClay.Pink, TowerClay.Yellow, new(i * 36 - 146, -Height - 80 + i * 53 % 160, 126), 12, 6, i * 13 % 30 - 15);
    });

    /// <summary>A liana from ring to ring.</summary>
    public static Sculpture RopeFromAfar { get; } = new(c => c.Bend(TowerClay.Liana, 3.4f, 3.4f, 0, [.. Enumerable.Range(0, 9).Select(at => at / 4f - 1).Select(along => new Vector3(along * 118, -Height - 122 + 30 * (1 - along * along), 4))]));

    /// <summary>The catcher's net between the rings, as it is seen from the ground.</summary>
    public static Sculpture NetFromAfar { get; } = new(c =>
    {
        Material twine = new(new(150, 214, 140), Grain.Cloth, 0.5f, 0.6f);
        for (var i = -2; i <= 2; i++)
            c.Bend(twine.Lit(i * 0.05f), 3, 3, 0, [.. Enumerable.Range(0, 9).Select(at => at / 4f - 1)
                .Select(along => new Vector3(along * 118, -Height - 122 + 66 * (1 - along * along) - i * i * 3 * (1 - along * along), 4 + i * 10 * (1 - along * along)))]);
    });
}
