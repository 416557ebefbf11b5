using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The wall of the kitchen from near.</summary>
internal static class KitchenTiles
{
    private static readonly Material Tile = new(new(208, 196, 166), Grain.None, 1, 0, 0.35f),
        Joint = new(new(146, 128, 104), Grain.Stone);

    /// <summary>Cream tiles, gone yellow here and there; z is their front, y their lowest edge.</summary>
    public static void Tiled(this Set set, float z, float y = 46, float high = 92) => set.Shape(c =>
    {
        const float wide = 18.5f, tall = 11.5f;
        c.Block(Joint, new(0, y - high / 2, z - 2.4f), new(136, high, 3), 0.2f);
        for (var row = 0; (row + 1) * tall <= high + 1; row++)
            for (var column = -3; column <= 3; column++)
                c.Block(Tile.Lit((row * 7 + column * 5 + 40) % 9 * 0.014f - 0.06f),
                    new((column + row % 2 * 0.5f) * wide, y - (row + 0.5f) * tall, z - 1), new(wide - 0.6f, tall - 0.6f, 2), 0.6f);
    });
}
