using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>A place of the hose yard from near: gold from the canteen's window, and a night that drips.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class YardView(float x, float y, float centimetre, float above, float far = 220) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(142, 168, 198), new(116, 140, 156), new(255, 208, 136), new(16, 40, 88));

    protected override void Behind(Painter p)
    {
        p.BlurredAround(YardRoom.Ground, x, y);
        p.Recede(Whole, new SKColor(14, 40, 84), 0.34f);
    }

    /// <param name="level">How far below the middle of the picture they lie.</param>
    protected static void Cobbles(Set set, float level, float wide = 300, float deep = 200) => set.Stones(YardClay.Cobble, 0, level, 0, wide, deep, 30);
}
