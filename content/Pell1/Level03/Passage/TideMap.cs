/*
 * Opens a close-up of the harbour map and paints it as a smaller copy of the sea chart on a
 * planked wall, with the pencilled way on top.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtTideMap(Place inside)
    {
        ZoomShot(9, inside.Area("tide map", 1015, 280, 145, 170), TideMap.Ground).Greets(Line(18));
    }
}

/// <summary>The harbour in small, with the beginning of a way in pencil.</summary>
internal sealed class TideMap() : CloseUp(QuayLight.Passage)
{
    private static readonly TideMap View = new();
    public static Painting Ground { get; } = View.Background("tide-map");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Planks(Whole, Material.Painted.Of(new(74, 130, 104)) with { Strength = 0.3f }, 210, upright: true, length: 3000);
        var sheet = Paths.Rect(60, 42, 1140, 776);
        p.Shadow(sheet, 16, 0.7f);
        p.Copy(SeaChart.Ground, sheet.Left, sheet.Top, sheet.Width / CloseUp.Width);
        // The pencil lines shrink by the same ratio as the chart, around 630, 430. That is the
        // middle of the sheet (60 + 570, 42 + 388), so the lines keep their place on it.
        using (p.In(SKMatrix.CreateScale(sheet.Width / CloseUp.Width, sheet.Width / CloseUp.Width, 630, 430)))
            HarbourChart.Pencil(p);
    });
}
