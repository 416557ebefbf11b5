using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>A place by the water from near: canes behind canes, and light between them.</summary>
internal abstract class WaterfallNear(float centimetre, float above = 12, float far = 220)
    : SmallSet(GardenLight.Waterfall, centimetre, above, far)
{
    protected static readonly SKColor Stone = new(98, 132, 138);

    protected override void Behind(Painter p)
    {
        p.Blend(Whole, new(150, 206, 196), new(92, 158, 156), new(40, 92, 100));
        foreach (var (depth, count, blur) in new[] { (0, 16, 12f), (1, 11, 7), (2, 7, 3.4f) })
            for (var i = 0; i < count; i++)
            {
                var (x, wide) = (1260 * ((i * 0.618f + depth * 0.27f) % 1), 16 + depth * 15 + i % 3 * 6f);
                var cane = new SKColor(84, 148, 128).Lit(-depth * 0.22f + i % 2 * 0.06f);
                p.SoftLine(Paths.Parse($"M{x} -40L{x + i % 5 * 6 - 12} 900"), cane.Fade(0.7f + depth * 0.12f), wide, blur);
                for (var y = 60 + i * 53 % 120; y < 860; y += 170 + depth * 30)
                    p.SoftLine(Paths.Parse($"M{x - wide / 2} {y}L{x + wide / 2} {y}"), cane.Lit(0.3f).Fade(0.7f),
                        4 + depth * 2, blur * 0.5f);
            }
        p.Glow(470, 160, 420, new(214, 255, 232), 0.34f);
    }
}
