using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>Below a marsh it drips everywhere.</summary>
internal static class Puddles
{
    /// <summary>Water on the floor, painted as light: it shows what shines behind it, upside down.</summary>
    public static void Puddle(this Painter p, SKRect r, SKColor water, params (float X, SKColor Colour)[] lights)
    {
        using var pool = Paths.Make(b =>
        {
            b.AddOval(r with { Right = r.Left + r.Width * 0.72f });
            b.AddOval(new SKRect(r.Left + r.Width * 0.3f, r.Top + r.Height * 0.22f, r.Right, r.Bottom));
            b.AddOval(new SKRect(r.Left + r.Width * 0.22f, r.Top + r.Height * 0.5f, r.Left + r.Width * 0.58f, r.Bottom + r.Height * 0.2f));
        });
        p.SoftFill(pool, water.Fade(0.24f), 2);
        using (p.Inside(pool))
            foreach (var (x, colour) in lights)
                for (var i = 0; i < 4; i++)
                    using (var light = Paths.Oval(Paths.Rect(x - 34 + i * 5 + i % 2 * 14, r.Top + r.Height * (0.1f + i * 0.22f), 68 - i * 10, r.Height * 0.1f)))
                        p.SoftFill(light, colour.Fade(0.5f - i * 0.08f), 2);
    }
}
