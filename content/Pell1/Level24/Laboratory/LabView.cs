using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>A place of the laboratory, seen from near, and the room behind it, out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class LabView(float x, float y, float centimetre, float above, float far) : SmallSet(LabClay.Night, centimetre, above, far)
{
    protected override void Behind(Painter p)
    {
        p.BlurredAround(LabRoom.Ground, x, y);
        p.Fill(Whole, new SKColor(26, 26, 74).Fade(0.42f));
    }

    /// <summary>The top of the bench, with its brass edge.</summary>
    protected static void BenchTop(Set set, float y, float deep = 60, float front = 24) => set.Shape(c =>
    {
        c.Block(LabClay.Enamel.Lit(-0.08f), new(0, y + 2.4f, front - deep / 2), new(190, 4.8f, deep), 1.2f);
        c.Block(Makings.Brass.Lit(-0.1f), new(0, y + 2.4f, front + 0.2f), new(190, 1.8f, 1.4f), 0.4f);
        for (var i = -2; i <= 2; i++)
            c.Block(LabClay.Turquoise.Lit(i % 2 * 0.05f - 0.04f), new(i * 38, y + 22, front - 5), new(36.6f, 32, 6), 1.4f);
    });
}
