/*
 * Paints the shop's background: light first, then floor, walls, shelves and wares out of focus,
 * and last the counter before them.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Shell.Store;

/// <summary>The shop behind the wares: shelves to the ceiling, one lamp, and the counter in front.</summary>
internal sealed class ShopRoom : Room
{
    private static readonly Material Wood = Material.Walnut.Lit(0.1f);

    /// <summary>From left to right on each board; what isn't named stands on several.</summary>
    private static readonly string[][] stock =
    [
        ["jar", "teapot", "honey-pot", "books", "jar", "amphora", "red-paper-lantern", "books", "jar", "honey-pot", "basket", "teapot", "jar", "books"],
        ["books", "basket", "jar", "toolbox", "honey-pot", "jar", "books", "teapot", "jar", "amphora", "books", "jar", "honey-pot", "basket"],
        ["package", "jar", "books", "teapot", "basket", "jar", "package", "honey-pot", "books", "jar", "teapot", "package", "jar", "books"],
    ];

    protected override Stage Stage { get; } = new(60, -40, 1860, 900);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(92, 78, 112), new(96, 72, 82));
        foreach (var (x, y) in new[] { (300f, 60f), (1620, 60), (960, 560) })
            s.Lamp(x, y, 300, new(255, 200, 130), 0.75f, reach: 620, size: 70);
        s.OutOfFocus(3.5f, () =>
        {
            s.Floor((p, r) => p.Planks(r, Material.Oak, 90));
            s.Walls((p, r) => p.Planks(r, Wood, 110, upright: true, length: 900));
            // Wares stand from boards[1] on, so three rows of stock need at least four boards.
            // Across, they go from 160 to 160 + 13 * 123 = 1759, within the shelves' 90 to 1830;
            // (i + row) % 3 varies the size through 104, 120 and 136, shifted by one from row to
            // row.
            var boards = s.Shelves(new SKRect(90, 100, 1830, 900), 90, 80, Wood, 4);
            for (var row = 0; row < stock.Length; row++)
                for (var i = 0; i < stock[row].Length; i++)
                    s.Stand(stock[row][i], 160 + i * 123, 60, 104 + (i + row) % 3 * 16, on: boards[row + 1]);
        });
        // Added outside OutOfFocus, so the counter stays sharp and covers what is painted below
        // 860.
        s.Add(new Box(new SKRect(-200, 860, 2120, 1200), 330, 160, Material.Oak));
    }
}
