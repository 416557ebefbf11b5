using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>A place of the inn, seen from near: honey light, and the rest of the ball out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class InnNear(float x, float y, float centimetre, float above, float far = 240) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(186, 164, 164), new(156, 130, 144), new(255, 216, 156), new(62, 26, 48));

    protected override void Behind(Painter p)
    {
        InnRoom.Behind(p, x, y);
        p.Recede(Whole, new SKColor(48, 28, 50), 0.44f, 0.85f);
    }
}
