using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>A place of the platform, seen from near, and the tunnel behind it, out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the platform lies behind its middle.</param>
internal abstract class PlatformNear(float x, float y, float centimetre, float above = 8, float far = 220, Mood? mood = null) : SmallSet(mood ?? Light, centimetre, above, far)
{
    /// <summary>Ink blue, and the pink of a drinks machine.</summary>
    public static readonly Mood Light = new(new(140, 142, 182), new(126, 116, 164), new(255, 206, 208), new(34, 28, 92), 0.9f);

    /// <summary>The room behind it: without what stands before it, where that would be seen twice.</summary>
    protected virtual Painting Room => PlatformRoom.Ground;

    protected override void Behind(Painter p)
    {
        p.BlurredAround(Room, x, y);
        using var all = Paths.Box(Whole);
        p.Fill(all, new SKColor(34, 34, 84).Fade(0.4f));        // far away it is darker
    }

    /// <summary>Tiles like ink on a wall behind.</summary>
    protected static void Tiles(Set set, float y, float z, float wide = 190, float high = 130) => set.Shape(c =>
    {
        for (var row = 0; row * 14 < high; row++)
            for (var i = 0; i * 25 < wide + 25; i++)
                c.Block(PlatformClay.Tile.Lit((row * 5 + i * 3) % 5 * 0.04f - 0.1f), new(i * 25 - wide / 2 + row % 2 * 12.5f, y - high / 2 + row * 14, z), new(24.2f, 13.2f, 5), 1.6f);
    });
}
