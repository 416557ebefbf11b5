using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>A place of the gate hall, seen from near: chalk in the noon, dusty blue shadows.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class HallView(float x, float y, float centimetre, float above, float far) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(182, 190, 216), new(160, 166, 194), new(255, 232, 196), new(48, 56, 108));

    protected override void Behind(Painter p)
    {
        GateHallRoom.Behind(p, x, y);
        p.Recede(Whole, new SKColor(78, 88, 138), 0.24f);
    }

    /// <summary>Chalk stones that fill the view behind everything.</summary>
    protected static void Wall(Set set, float z, float wide = 150, float high = 100, float size = 17) => set.Shape(c =>
    {
        for (var row = 0; row * size < high; row++)
            for (var column = -1; column * size * 1.9f < wide; column++)
                c.Block(HallClay.Chalk.Lit((row * 5 + column * 3) % 7 * 0.02f - 0.1f), new(-wide / 2 + (column + 0.5f + row % 2 * 0.5f) * size * 1.9f, -high / 2 + (row + 0.5f) * size, z - 3), new(size * 1.9f - 0.6f, size - 0.6f, 6), 1.1f);
    });

    /// <summary>Wet tiles, and bubbles that nobody has wiped away.</summary>
    protected static void WetTiles(Set set, float level, float wide, float deep, float size = 13) => set.Shape(c =>
    {
        for (var row = 0; row * size < deep; row++)
            for (var column = 0; column * size < wide; column++)
                c.Block(HallClay.Tile.Lit((row * 5 + column * 3) % 7 * 0.03f), new(-wide / 2 + (column + 0.5f) * size, level + 2, -deep / 2 + (row + 0.5f) * size), new(size - 0.5f, 4, size - 0.5f), 0.7f);
        for (var i = 0; i < 16; i++)
            c.Ball(HallClay.Clean, new((i * 0.618f % 1 - 0.5f) * wide * 0.8f, level, (i * 0.367f % 1 - 0.5f) * deep * 0.8f), new Vector3(1, 0.8f, 1) * (0.7f + i % 4 * 0.3f));
    });
}
