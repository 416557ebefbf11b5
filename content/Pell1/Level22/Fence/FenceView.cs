using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>A place before the fence from near: orange from one lamp, and blue wherever it doesn't reach.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class FenceView(float x, float y, float centimetre, float above, float far = 200) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(148, 152, 206), new(122, 116, 168), new(255, 190, 118), new(26, 32, 96));

    protected override void Behind(Painter p)
    {
        p.BlurredAround(FenceRoom.Ground, x, y);
        p.Recede(Whole, new SKColor(24, 30, 90), 0.44f);
    }

    /// <param name="level">How far below the middle of the picture they lie.</param>
    protected static void Slabs(Set set, float level, float wide = 320, float deep = 200, float middle = 0) => set.Stones(FenceClay.Ground, 0, level, middle, wide, deep, 52);
}
