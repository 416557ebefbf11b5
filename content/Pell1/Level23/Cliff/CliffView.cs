using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>A place at the foot of the mountain from near, in the last sun.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class CliffView(float x, float y, float centimetre, float above, float far = 220) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(186, 148, 176), new(150, 118, 136), new(255, 192, 124), new(70, 34, 88), 1);

    protected override void Behind(Painter p)
    {
        p.BlurredAround(CliffRoom.Ground, x, y);
        p.Recede(Whole, new SKColor(92, 52, 96), 0.36f, 0.84f);
    }

    /// <summary>Moss and grass, with the path's dust in it.</summary>
    /// <param name="level">How far below the middle of the picture it lies.</param>
    protected static void Moss(Set set, float level, float wide = 260, float deep = 200, int tufts = 16, float high = 9) => set.Shape(c =>
    {
        c.Block(CliffClay.Turf, new(0, level + 10, 0), new(wide, 20, deep), 0.05f);
        for (var i = 0; i < 22; i++)
            c.Ball(CliffClay.Turf, new((i * 0.618f % 1 - 0.5f) * wide, level + 1, (i * 0.367f % 1 - 0.5f) * deep), new Vector3(16 + i % 4 * 6, 2 + i % 3, 12), 1);
        for (var i = 0; i < 20; i++)
            c.Blush(CliffClay.Turf, i % 2 == 0 ? new(156, 148, 78, 160) : new(72, 92, 70, 180), new((i * 0.7549f % 1 - 0.5f) * wide, level, (i * 0.5698f % 1 - 0.5f) * deep), 16 + i % 3 * 6);
        for (var i = 0; i < tufts; i++)
            CliffClay.Grass(c, new((i * 0.618f % 1 - 0.5f) * wide * 0.9f, level, (i * 0.367f % 1 - 0.6f) * deep * 0.8f), high + i % 4 * 2, i);
    });
}
