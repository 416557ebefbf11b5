using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Fixtures.KeepersHut;

/// <summary>The chart in the lamp room, seen from afar without its figures.</summary>
internal static class FlagChart
{
    /// <summary>Flags on the chart, from 0 on.</summary>
    public const int Count = 6;

    public static void Flags(this Painter p, SKRect board, int columns)
    {
        var sheet = p.Frame(board, Material.Walnut, board.Width * 0.06f);
        p.Shape(sheet, Material.Parchment);
        for (var i = 0; i < Count; i++)
        {
            var cell = sheet.Shrink(sheet.Width * 0.08f).Cell(i, columns, Count / columns, sheet.Width * 0.1f);
            p.SignalFlag(Paths.Rect(cell.Left, cell.Top, cell.Width, cell.Width * 0.66f), i);
        }
    }
}
