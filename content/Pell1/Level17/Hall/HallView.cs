using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>A place in the hall, seen by the light of four fires.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class HallView(float x, float y, float centimetre, float above, float far) : SmallSet(RuinLight.Hall, centimetre, above, far)
{
    protected override void Behind(Painter p)
    {
        p.BlurredAround(HallRoom.Ground, x, y);
        using var all = Paths.Box(Whole);
        p.Shining(all, 0.75f);
        p.Fill(all, new SKColor(40, 22, 56).Fade(0.5f));
    }
}
