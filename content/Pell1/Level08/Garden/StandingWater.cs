using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>What the rain has left on the stones: so thin that they show through, and a mirror all the same.</summary>
internal static class StandingWater
{
    /// <param name="far">The sky that it mirrors where it is farthest away.</param>
    /// <param name="mirrored">What stands behind it, upside down: from where to where, how far down, and its colour.</param>
    public static void Puddle(this Painter p, string outline, SKColor far, SKColor near, params (float Left, float Right, float Bottom, SKColor Colour)[] mirrored)
    {
        using var water = Paths.Parse(outline);
        var (r, dice) = (water.Bounds, p.Dice(water.Bounds));
        p.SoftLine(water, new SKColor(22, 30, 44).Fade(0.4f), 20, 7);          // wet stone around it
        p.Blend(water, new SKPoint(0, r.Top), new SKPoint(0, r.Bottom), far.Fade(0.9f), far.Mix(near, 0.6f).Fade(0.8f), near.Fade(0.66f));
        using (p.Inside(water))
        {
            foreach (var (left, right, bottom, colour) in mirrored)
                for (var y = r.Top; y < bottom; y += 7)
                {
                    var (down, half) = ((y - r.Top) / (bottom - r.Top), (right - left) / 2);
                    var middle = left + half + dice.Between(-7, 7) * down;
                    using var wave = Paths.Oval(Paths.Rect(middle - half * dice.Between(0.84f, 1.06f), y, half * 2, 9));
                    p.SoftFill(wave, colour.Fade(0.62f * (1 - down * 0.7f)), 3);
                }
            p.SoftLine(water, new SKColor(16, 26, 42).Fade(0.5f), 9, 4);
        }
        using (p.At(0, 1.6f))
            p.Line(water, SKColors.White.Fade(0.3f), 1.8f);
        p.Shining(water, 0.3f);
    }
}
