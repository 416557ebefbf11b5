using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>A place in the store from near, with the store behind it, out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the store lies behind its middle.</param>
internal abstract class StoreView(float x, float y, float centimetre, float above, float far) : SmallSet(Shade, centimetre, above, far)
{
    /// <summary>Cool, with one shaft of noon somewhere near.</summary>
    public static readonly Mood Shade = new(new(178, 150, 142), new(150, 122, 120), new(255, 222, 166), new(52, 26, 48), 0.85f);

    protected override void Behind(Painter p)
    {
        p.BlurredAround(StoreRoom.Ground, x, y);
        p.Recede(Whole, new SKColor(60, 36, 50), 0.24f, 0.7f);
    }

    /// <param name="soil">How far below the middle of the picture it lies.</param>
    protected static void Floor(Set set, float soil, float wide = 220, float deep = 160) => set.Stones(StoreClay.Floor.Lit(0.04f), 0, soil, 0, wide, deep, 44);
}
