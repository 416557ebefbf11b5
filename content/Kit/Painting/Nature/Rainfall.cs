using SkiaSharp;

namespace BrindleCove.Content.Kit;

internal static class Rainfall
{
    private const int Width = 960, Height = 1080;

    /// <summary>Drops in flight, transparent around. What leaves the sheet at one edge comes in at the opposite one.</summary>
    public static Painting Sheet { get; } = new("rain", Width, Height, Paint);

    private static SKImage Paint(float scale)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(Width * scale), (int)MathF.Ceiling(Height * scale)));
        surface.Canvas.Scale(scale);
        var dice = new Dice(new SKRect(0, 0, Width, Height));
        for (var i = 0; i < 220; i++)
        {
            var (x, y, length) = (dice.Between(0, Width), dice.Between(0, Height), dice.Between(24, 70));
            using var paint = new SKPaint { IsAntialias = true, StrokeCap = SKStrokeCap.Round, StrokeWidth = dice.Between(0.8f, 2), Color = new SKColor(196, 212, 246).Fade(dice.Between(0.12f, 0.4f)) };
            foreach (var (right, down) in new[] { (0, 0), (Width, 0), (0, -Height), (Width, -Height) })
                surface.Canvas.DrawLine(x + right, y + down, x + right - length * 0.16f, y + down + length, paint);
        }
        return surface.Snapshot();
    }
}
