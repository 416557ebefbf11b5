/*
 * Paints the harbour once as a whole and copies from that picture for the single tiles and for any
 * other place where it hangs.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The harbour on tiles of clay.</summary>
internal static class PictureTilesPaintings
{
    /// <summary>
    /// Three cells make 681, one more than Side, so the tiles cover the whole picture.
    /// </summary>
    public const float Cell = 227;

    private const int Side = 680, Shadow = 8;

    public static Painting Whole { get; } = Cutout.Of("picture-tiles-whole", Side, Side, p => p.Sculpt(Side / 2f, Side / 2f, (c, _) => HarbourRelief.Shape(c)), brightness: 0.95f);

    /// <summary>
    /// The copy is shifted left and up by the tile's column and row: tile 5 gives -2 and -1 cells,
    /// so (-454, -227). Shadow leaves 8 spare for what falls beside the tile.
    /// </summary>
    public static Painting Tile(int number) => Cutout.Of($"picture-tiles-{number}", (int)Cell + Shadow, (int)Cell + Shadow, p =>
    {
        var r = Paths.Rect(3, 2, Cell - 4, Cell - 4);
        p.Shadow(r, 4, 0.8f, 5);
        using var edge = Paths.Box(r, 7);
        using (p.Inside(edge))
            p.Copy(Whole, -number % 3 * Cell, -number / 3 * Cell, 1);
        p.Raise(r, 5, 7);
    }, brightness: 1);

    /// <summary>The whole picture, wherever it hangs.</summary>
    public static void PaintHarbour(this Painter p, SKRect place)
    {
        // The scale comes from the width alone, so a place that is not square cuts the picture or
        // leaves a strip empty.
        using (p.Inside(place))
            p.Copy(Whole, place.Left, place.Top, place.Width / Side);
    }
}
