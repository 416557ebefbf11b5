using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>A place of the workshop, seen from near, and the room behind it, out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class WorkshopView(float x, float y, float centimetre, float above = 12, float far = 180, float nearer = 2.6f) : SmallSet(Light, centimetre, above, far)
{
    /// <summary>A brass lamp over dark lilac.</summary>
    public static readonly Mood Light = new(new(178, 158, 196), new(150, 132, 172), new(255, 212, 146), new(54, 30, 88), 0.95f);

    protected override void Behind(Painter p)
    {
        CollarWorkshop.Behind(p, x, y, nearer);
        p.Fill(Whole, new SKColor(54, 30, 70).Fade(0.4f));          // its orange walls and its open door are brighter than what stands before them
    }
}
