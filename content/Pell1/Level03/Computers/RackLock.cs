/*
 * Blends blue-grey tones over the whole back, then lays three parallel slanting streaks of faint
 * white over it, each 520 further right than the last.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The glass of the rack, behind its lock.</summary>
internal sealed class RackLock() : CloseUp(QuayLight.Computers)
{
    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Blend(Whole, new(96, 124, 150), new(52, 72, 100), new(84, 108, 136));
        for (var i = 0; i < 3; i++)
            p.SoftLine(Paths.Parse($"M{-100 + i * 520} 900L{420 + i * 520} -40"), SKColors.White.Fade(0.13f), 90, 20);
    });
}
