using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>Swallows that somebody scratched into wood with a fork, one for each night.</summary>
internal static class Scratches
{
    private static readonly (string Weather, int Nights)[] Rows = [("snowing", 4), ("sun", 2), ("raining", 6)];

    /// <summary>Three rows; r is about twice as wide as high.</summary>
    public static void Paint(Painter p, SKRect r, SKColor wood)
    {
        var step = r.Height / 3;
        for (var row = 0; row < Rows.Length; row++)
        {
            var y = r.Top + (row + 0.5f) * step;
            p.Engrave($"game-icons:{Rows[row].Weather}", r.Left + step * 0.5f, y, step * 0.74f, wood, 0, step * 0.02f);
            p.Line(r.Left + step * 1.12f, y - step * 0.3f, r.Left + step * 1.12f, y + step * 0.3f, wood.Fade(0.7f), step * 0.03f);
            for (var i = 0; i < Rows[row].Nights; i++)
                p.Swallow(r.Left + step * (1.62f + i * 0.78f), y + i % 2 * step * 0.05f, step * 0.62f, wood, step * 0.02f);
        }
    }
}
