using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>A place of Father's room, seen from near by the light of his candle.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class NearFather(float x, float y, float centimetre, float above = 6, float far = 200) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(128, 122, 176), new(112, 96, 138), new(255, 200, 124), new(28, 24, 84), 1);

    /// <summary>All that is seen of a close-up.</summary>
    public static new readonly SkiaSharp.SKRectI Whole = SkiaSharp.SKRectI.Create(Width, Height);

    protected override void Behind(Painter p) => p.BlurredAround(NoonRoom.Ground, x, y);
}
