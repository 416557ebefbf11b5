using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The crank for the shutter and what it is made of, seen from the side. All parts share one field, so they fit together
/// wherever they are put.</summary>
internal static class WheelAndRod
{
    public static Figure Of(Action<Painter> draw) => new(new SKRect(-124, -96, 76, 96), draw);

    public static void Rod(Painter p)
    {
        var rod = new SKRect(-124, -9, 66, 9);
        p.Shadow(rod, 3, radius: 4);
        p.Shape(rod, Material.Steel with { Gloss = 0.8f }, 4);
        for (var x = 40; x < 64; x += 5)
            p.Line(x, -9, x - 2, 9, Tone.Shade.Fade(0.5f), 1.6f);
    }

    public static void Wheel(Painter p)
    {
        using var place = p.In(SKMatrix.CreateScaleTranslation(0.42f, 1, 34, 0));
        p.Wheel(0, 0, 96, Material.Brass);
        using var hub = Paths.Circle(0, 0, 13);
        p.Fill(hub, Tone.Shade);
    }

    /// <summary>Loose, it sits at the end of the rod.</summary>
    public static void Nut(Painter p, bool isTight) => p.Nut(isTight ? 38 : 60, 0, isTight ? 17 : 15, Material.Steel);
}
