using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The leaves of the revolving door, as they pass before the eyes.</summary>
internal static class RevolvingGlass
{
    public static Painting Panes { get; } = Cutout.Of("revolving-glass", 1500, 1080, p =>
    {
        for (var i = 0; i < 3; i++)
        {
            var x = 40 + i * 490f;
            using (var pane = Paths.Box(new SKRect(x, 0, x + 430, 1080)))
                p.Blend(pane, new SKPoint(x, 0), new SKPoint(x + 430, 1080), new(230, 244, 255, 110),
                    new(200, 226, 246, 40), new(255, 250, 226, 120));
            p.Form(new SKRect(x - 26, -10, x + 8, 1090), HotelMaterials.Gold, 8, upright: true);
            p.Form(new SKRect(x, 560, x + 430, 596), HotelMaterials.Gold, 12);
        }
    }, brightness: 1);
}
