using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Shell;

/// <summary>The harbour, and what moves or changes in it.</summary>
public static class HarbourPaintings
{
    private static readonly HarbourView view = new();

    public static Painting Cove { get; } = view.Background("cove");

    public static Painting Boat { get; } = view.Part("boat");

    public static Painting Clouds { get; } = view.Part("clouds");

    /// <summary>The moon on the waves, twice: they take turns.</summary>
    public static IReadOnlyList<Painting> Glints { get; } = [.. new[] { 1, 2 }.Select(salt => view.Part($"glints-{salt}"))];

    /// <summary>A window of the lighthouse that is dark in <see cref="Cove"/>.</summary>
    public static Painting LastWindow { get; } = view.Part("last-window");

    /// <summary>Both arms of the lighthouse's light, half as large as they are shown.</summary>
    public static Painting Beam { get; } = Light("beam", 1600, 150, p =>
    {
        using var arms = Paths.Parse("M0 20L800 71L1600 20L1600 130L800 79L0 130Z");
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) };
        paint.Shader = SKShader.CreateRadialGradient(new SKPoint(800, 75), 780, [Warm.Fade(0.62f), Warm.Fade(0.24f), Warm.Fade(0)], [0, 0.3f, 1], SKShaderTileMode.Clamp);
        p.Canvas.DrawPath(arms, paint);
    });

    /// <summary>A soft round light. Tinted, it serves every lamp.</summary>
    public static Painting Glow { get; } = Light("glow", 200, 200, p =>
    {
        using var paint = new SKPaint { Shader = SKShader.CreateRadialGradient(new SKPoint(100, 100), 100, [SKColors.White, SKColors.White.Fade(0.3f), SKColors.White.Fade(0)], [0, 0.3f, 1], SKShaderTileMode.Clamp) };
        p.Canvas.DrawPaint(paint);
    });

    private static readonly SKColor Warm = new(255, 232, 184);

    private static Painting Light(string name, int width, int height, Action<Painter> draw) => Cutout.Of(name, width, height, draw, brightness: 1);
}
