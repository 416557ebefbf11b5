using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The walls of Harrow House behind what hangs on them, as its close-ups show them.</summary>
internal static class HouseWalls
{
    /// <summary>The bricks of the cellar.</summary>
    public static void Bricks(this Set set, float z = -9) => set.Shape(c => c.Courses(CellarClay.Brick, new(-95, -66, 95, 66), new(29, 13), z));

    /// <summary>The blue tiles of the kitchen.</summary>
    public static void Tiles(this Set set, float z, float size = 17, float middle = 0) => set.Shape(c => c.Tiled(z, size, middle));

    /// <inheritdoc cref="Tiles"/>
    public static void Tiled(this Clay c, float z, float size, float middle)
    {
        c.Block(HouseMaterials.KitchenTiles.Lit(-0.5f) with { IsMatt = true }, new(0, middle, z - 3), new(180, 130, 4), 0.2f);
        for (var row = -4; row <= 4; row++)
            for (var column = -5; column <= 5; column++)
            {
                var (x, y) = (column * size, middle + row * size);
                var dice = new Dice(new SKRect(x, y, x + size, y + size));
                var front = z + dice.Between(-0.3f, 0.3f);
                using (c.At(x, y, front - 1, roll: dice.Between(-0.7f, 0.7f)))
                    c.Block(HouseMaterials.KitchenTiles.Lit(dice.Between(-0.17f, 0.05f)) with { Gloss = 0.3f }, default, new(size - 0.9f, size - 0.9f, 3), 1.4f);
                if ((row * 5 + column * 3 + 60) % 11 == 4)
                    c.TileFlower(x, y, front + 0.5f, size / 52);
            }
    }

    /// <summary>One in a while has a flower, as large as a tile of the room with <paramref name="size"/> 1.</summary>
    public static void TileFlower(this Clay c, float x, float y, float z, float size)
    {
        var (petals, pollen) = (Makings.Glaze(new(206, 208, 200)) with { Gloss = 0.2f }, Makings.Glaze(new(214, 160, 74)) with { Gloss = 0.2f });
        var dice = new Dice(new SKRect(x, y, x + size, y + size));
        using var there = c.At(x, y, z, scale: size);
        for (var i = 0; i < 5; i++)
            using (c.At(0, 0, 0, roll: i * 72 + dice.Between(-8, 8)))
                c.Ball(petals, new(0, -8, 0), new Vector3(4.6f, 7, 1.6f));
        c.Ball(pollen, new(0, 0, 1), new Vector3(4, 4, 2));
    }

    /// <summary>The paper of the workshop, with the lilies that are all over its walls.</summary>
    public static void Paper(this Set set, float z) => set.Shape(c =>
    {
        const float step = 22;
        var (paper, lily) = (HouseMaterials.WorkshopPaper.Lit(-0.08f) with { IsMatt = true }, HouseMaterials.WorkshopPaper.Lit(0.1f) with { IsMatt = true });
        c.Block(paper, new(0, 0, z - 2), new(180, 130, 4), 0.1f);
        for (var row = -3; row <= 3; row++)
            for (var column = -4; column <= 4; column++)
                using (c.At((column + (row & 1) * 0.5f) * step, row * step * 0.9f, z, scale: step / 92))
                {
                    c.Cut(lily, "M0 -34C20 -20 24 2 0 34C-24 2 -20 -20 0 -34Z", 1.6f, 0.6f);
                    c.Cut(paper, "M0 -20C8 -10 10 0 0 14C-10 0 -8 -10 0 -20Z", 2.4f, 0.6f);
                    c.Cut(lily, "M-6 22C-22 26 -34 14 -32 -4C-24 0 -14 8 -6 22Z", 1.6f, 0.6f);
                    c.Cut(lily, "M6 22C22 26 34 14 32 -4C24 0 14 8 6 22Z", 1.6f, 0.6f);
                }
    });

    /// <summary>The front that a drawer comes out of: its gap, the wood around it, the top above, and the next drawer below.</summary>
    /// <param name="z">The place of the front.</param>
    /// <param name="wide">Of the gap, also <paramref name="high"/>.</param>
    public static void Chest(this Set set, Material wood, float x, float foot, float z, float wide, float high) => set.Shape(c =>
    {
        var top = foot - high - 4;
        c.Block(Makings.Dark, new(x, foot - high / 2, z - 10), new(wide, high, 2), 0.2f);
        foreach (var side in new[] { -1, 1 })
            c.NearBlock(wood, new(x + side * (wide / 2 + 12), foot + 10, z - 8), new(24, high + 44, 16), 0.8f);
        c.NearBlock(wood.Lit(0.06f), new(x, top - 0.6f, z - 18), new(wide + 56, 4.4f, 40), 1.2f);
        c.NearBlock(wood.Lit(-0.1f), new(x, foot + 4.4f, z - 8), new(wide, 4, 16), 0.6f);
        c.NearBlock(wood.Lit(0.02f), new(x, foot + 18, z - 7.4f), new(wide - 2, 22, 16), 0.9f);
    });
}
