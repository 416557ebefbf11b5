/*
 * Paints a chart of ten flags with their figures, which AtFlagChart opens from the records room to
 * be looked at only.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtFlagChart()
    {
        ZoomShot(24, records.Area("flag chart", 976, 234, 176, 208), FlagChart.Ground).Refuses("Pell_L3_Flags");
    }
}

/// <summary>Ten signal flags, and the figure that each stands for.</summary>
internal sealed class FlagChart() : CloseUp(QuayLight.Records)
{
    private static readonly FlagChart View = new();
    public static Painting Ground { get; } = View.Background("flag-chart");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        var sheet = p.Frame(Whole.Shrink(-6), Material.Brass.Lit(-0.1f), 50);
        p.Shape(sheet, Material.Parchment.Of(new(230, 218, 190)));
        for (var i = 0; i < 10; i++)
        {
            // Five columns by two rows take exactly the ten flags. One index picks the cell, the
            // flag and the figure, so they cannot drift apart.
            var cell = sheet.Shrink(50, 90).Cell(i, 5, 2, 30);
            // The flag is 0.74 of the cell's width in height, which leaves the figure its room
            // below.
            p.SignalFlag(new SKRect(cell.Left, cell.Top, cell.Right, cell.Top + cell.Width * 0.74f), i);
            p.Text($"{i}", cell.MidX, cell.Bottom - 22, 108, new(70, 50, 66));
        }
        p.Hollow(sheet, 40, 0.4f);
    });
}
