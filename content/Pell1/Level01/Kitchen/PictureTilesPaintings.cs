using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The harbour painting on wooden tiles.</summary>
internal static class PictureTilesPaintings
{
    public const float Cell = 227;

    private const int Side = 680, Shadow = 8;

    /// <summary>Where the painting hangs in its close-up: the same place gives the same strokes.</summary>
    private static readonly SKRect Canvas = new(290, 90, 970, 770);

    public static Painting Whole { get; } = Cutout.Of("picture-tiles-whole", Side, Side, p =>
    {
        p.Canvas.Translate(-Canvas.Left, -Canvas.Top);
        p.Harbour(Canvas);
    }, brightness: 0.95f);

    public static Painting Tile(int number) => Cutout.Of($"picture-tiles-{number}", (int)Cell + Shadow, (int)Cell + Shadow, p =>
    {
        var r = Paths.Rect(3, 2, Cell - 4, Cell - 4);
        p.Shadow(r, 4, 0.8f, 5);
        using var edge = Paths.Box(r, 5);
        using (p.Inside(edge))
        {
            p.Canvas.Translate(-Canvas.Left - number % 3 * Cell, -Canvas.Top - number / 3 * Cell);
            p.Harbour(Canvas);
        }
        p.Raise(r, 3.5f, 5);
    }, brightness: 0.95f);
}
