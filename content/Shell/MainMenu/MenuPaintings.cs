using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Shell;

/// <summary>Small things of the main menu.</summary>
internal static class MenuPaintings
{
    /// <summary>Three links that hold one plate below another.</summary>
    public static Painting Chain { get; } = Cutout.Of("chain", 24, 48, p =>
    {
        for (var i = 0; i < 3; i++)
        {
            var link = i % 2 == 0 ? new SKRect(5, 2 + i * 14, 19, 20 + i * 14) : new SKRect(10, 2 + i * 14, 14, 20 + i * 14);
            using var ring = Paths.Oval(link);
            p.Line(ring, new(36, 20, 15), 6);
            p.Line(ring, i % 2 == 0 ? new(239, 203, 130) : new(199, 147, 69), 3);
        }
    }, brightness: 1);
}
