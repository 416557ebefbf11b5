using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>The sun over the marsh, and once more in pieces on the water.</summary>
internal static class MorningSun
{
    public static void Rises(Painter p, SKPoint at, float horizon, float size, int pieces)
    {
        p.Glow(at.X, at.Y, 290, new(255, 150, 120), 0.3f);
        using (var sun = Paths.Circle(at.X, at.Y, size))
            p.SoftFill(sun, new SKColor(255, 232, 204), 2);
        for (var i = 0; i < pieces; i++)
        {
            var half = size - 3 + i * 1.6f;
            using var piece = Paths.Oval(Paths.Rect(at.X - half + MathF.Sin(i * 2.7f) * 14, horizon + 6 + i * i * 0.7f, half * 2, 3 + i * 0.3f));
            p.SoftFill(piece, new SKColor(255, 222, 204).Fade(0.72f - i * 0.02f), 1.6f);
        }
    }
}
