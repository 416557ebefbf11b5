using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The walls of Harrow House behind what hangs on them, as its close-ups show them.</summary>
internal static class HouseWalls
{
    /// <summary>The bricks of the cellar.</summary>
    public static void Bricks(this Set set, float z = -9) => set.Shape(c =>
    {
        const float wide = 21, high = 9.2f;
        c.Block(HouseMaterials.CellarBrick.Lit(-0.6f), new(0, 0, z - 4), new(180, 120, 4), 0.2f);
        for (var row = 0; row < 12; row++)
            for (var column = 0; column < 9; column++)
                c.Block(HouseMaterials.CellarBrick.Lit((row * 7 + column * 5) % 6 * 0.035f - 0.16f) with { IsMatt = true },
                    new((column - 4 + row % 2 * 0.5f) * wide, (row - 5.5f) * high, z - 2), new(wide - 1, high - 1, 4), 0.9f);
    });

    /// <summary>The blue tiles of the kitchen.</summary>
    public static void Tiles(this Set set, float z, float size = 17, float middle = 0) => set.Shape(c =>
    {
        c.Block(HouseMaterials.KitchenTiles.Lit(-0.55f), new(0, middle, z - 3), new(180, 130, 4), 0.2f);
        c.Tiles(10, 7, new(0, middle, z - 1), new(size, size, 2),
            (column, row) => HouseMaterials.KitchenTiles.Lit((column * 7 + row * 11) % 6 * 0.04f - 0.18f) with { Gloss = 0.3f }, 0.7f, 0.6f);
    });

    /// <summary>The paper of the workshop: broad stripes, each with its row of leaves.</summary>
    public static void Paper(this Set set, float z) => set.Shape(c =>
    {
        var (paper, leaf) = (HouseMaterials.WorkshopPaper with { IsMatt = true }, HouseMaterials.WorkshopPaper.Lit(0.16f) with { IsMatt = true });
        for (var i = -5; i <= 5; i++)
        {
            c.Block(paper.Lit(i % 2 == 0 ? -0.04f : -0.16f), new(i * 15, 0, z - 2), new(15.1f, 130, 4), 0.1f);
            for (var y = -4; y <= 4; y++)
                foreach (var side in new[] { -1, 1 })
                    c.Leaf(leaf, new(i * 15 + side * 0.6f, y * 13 + i % 2 * 6, z + 0.2f), 5, 0, 0, side * 38);
        }
    });
}
