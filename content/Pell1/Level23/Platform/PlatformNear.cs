using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>A place at the cable car, seen from near: a warm lamp, a cold night, and the rest of it out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class PlatformNear(float x, float y, float centimetre, float above, float far = 240) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(166, 164, 200), new(134, 128, 172), new(255, 222, 166), new(24, 18, 76));

    protected override void Behind(Painter p)
    {
        PlatformRoom.Behind(p, x, y);
        p.Recede(Whole, new SKColor(24, 24, 84), 0.22f, 0.85f);
    }
}
