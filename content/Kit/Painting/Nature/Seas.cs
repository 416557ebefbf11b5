using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>The sea, as it is seen from the coast.</summary>
public static class Seas
{
    /// <summary>The last light over open water: a low sun, long clouds, a path of glints.</summary>
    /// <param name="sun">Place of the sun along the horizon, as a part of the width.</param>
    /// <param name="horizon">Its height, as a part of the rectangle.</param>
    public static void Dusk(this Painter p, SKRect r, float sun, float horizon = 0.62f)
    {
        using var clip = p.Inside(r);
        var dice = p.Dice(r);
        var (sea, x, size) = (r.Top + r.Height * horizon, r.Left + r.Width * sun, MathF.Min(r.Width, r.Height));
        p.Blend(new SKRect(r.Left, r.Top, r.Right, sea), new(40, 48, 104), new(92, 78, 140), new(206, 118, 124), new(255, 190, 112));
        p.Stars(new SKRect(r.Left, r.Top, r.Right, r.Top + r.Height * 0.3f), (int)(r.Width * r.Height / 5200), dice);
        p.Glow(x, sea, size * 0.75f, new(255, 168, 92), 0.8f);
        using (var disc = Paths.Circle(x, sea - size * 0.015f, size * 0.075f))
            p.Fill(disc, new(255, 236, 186));
        p.Clouds(new SKRect(r.Left, r.Top + r.Height * horizon * 0.3f, r.Right, sea - r.Height * 0.1f), 6, new(92, 62, 112, 130), r.Width * 0.4f, dice);
        p.Blend(new SKRect(r.Left, sea, r.Right, r.Bottom), new(214, 132, 118), new(92, 78, 128), new(34, 44, 92));
        for (var i = 0; i < 90; i++)
        {
            var depth = dice.Between(0.02f, 1);
            var (y, spread) = (sea + (r.Bottom - sea) * depth, r.Width * (0.04f + depth * 0.16f));
            var (from, length) = (x + dice.Between(-spread, spread), size * dice.Between(0.02f, 0.07f) * (0.5f + depth));
            p.Line(from - length, y, from + length, y, new SKColor(255, 214, 150).Fade(0.75f - depth * 0.5f), size * 0.006f + depth * 1.4f);
        }
    }

    /// <summary>A small ferry with lit windows, far out; x is its middle, y its waterline.</summary>
    public static void Ferry(this Painter p, float x, float y, float length)
    {
        var scale = length / 100;
        using (var hull = Paths.Parse("M-50 -12L50 -12L40 2L-42 2Z", x, y, scale))
            p.Fill(hull, new(38, 32, 62));
        using (var house = Paths.Parse("M-30 -12L-30 -26L22 -26L28 -12ZM-8 -26L-6 -44L4 -44L6 -26Z", x, y, scale))
            p.Fill(house, new(58, 48, 80));
        for (var i = 0; i < 5; i++)
            p.Fill(Paths.Rect(x + (-26 + i * 10) * scale, y - 22 * scale, 5 * scale, 5 * scale), new SKColor(255, 226, 150));
    }
}
