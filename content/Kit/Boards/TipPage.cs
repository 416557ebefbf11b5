using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>The picture on a page of help, as Velmira would draw it: ink on old paper.</summary>
public static class TipPage
{
    public const int Width = 820, Height = 460;

    public static readonly SKColor Ink = new(70, 46, 50), Red = new(178, 44, 40);

    public static Painting Of(string name, Action<Painter> draw) => Cutout.Of($"tip-{name}", Width, Height, p =>
    {
        var sheet = Paths.Rect(10, 8, Width - 24, Height - 24);
        p.Shadow(sheet, 7, 0.7f);
        p.Shape(sheet, Material.Parchment, 4, depth: 0.4f);
        p.Hollow(sheet, 50, 4, strength: 0.3f);
        draw(p);
    }, brightness: 0.95f);

    /// <summary>An arrow in red ink.</summary>
    public static void Arrow(this Painter p, float x0, float y0, float x1, float y1, float width = 7)
    {
        var way = new SKPoint(x1 - x0, y1 - y0);
        p.Line(x0, y0, x1, y1, Red, width);
        using var place = p.At(x1, y1, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI, width / 7);
        using var head = Paths.Parse("M8 0L-20 -15L-20 15Z");
        p.Fill(head, Red);
    }
}
