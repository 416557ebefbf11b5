using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>A place under the firs from near: yellow from one lamp, and blue wherever it doesn't reach.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class CageView(float x, float y, float centimetre, float above, float far = 220) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(138, 150, 206), new(112, 116, 164), new(255, 208, 120), new(18, 26, 84), 1.05f);

    protected override void Behind(Painter p)
    {
        p.BlurredAround(CageRoom.Ground, x, y);
        p.Recede(Whole, new SKColor(18, 28, 88), 0.36f, 0.84f);
    }

    /// <summary>Needles and moss.</summary>
    /// <param name="level">How far below the middle of the picture they lie.</param>
    protected static void Forest(Set set, float level, float wide = 260, float deep = 200, int tufts = 10) => set.Shape(c =>
    {
        c.Block(CageClay.Ground, new(0, level + 10, 0), new(wide, 20, deep), 0.05f);
        for (var i = 0; i < 20; i++)
            c.Ball(CageClay.Ground, new((i * 0.618f % 1 - 0.5f) * wide, level + 1, (i * 0.367f % 1 - 0.5f) * deep), new Vector3(16 + i % 4 * 6, 2 + i % 3, 12), 1);
        for (var i = 0; i < 18; i++)
            c.Blush(CageClay.Ground, i % 2 == 0 ? new(134, 124, 92, 180) : new(64, 80, 104, 190), new((i * 0.7549f % 1 - 0.5f) * wide, level, (i * 0.5698f % 1 - 0.5f) * deep), 16 + i % 3 * 6);
        for (var i = 0; i < tufts; i++)
            CliffClay.Grass(c, new((i * 0.618f % 1 - 0.5f) * wide * 0.9f, level, (i * 0.367f % 1 - 0.6f) * deep * 0.8f), 8 + i % 4 * 2, i);
    });
}
