using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Fixtures.KeepersHut;

/// <summary>The chart of signal flags. Each flag has its figure beside it.</summary>
internal sealed class ChartView : CloseUp
{
    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Planks(Whole, Material.Painted.Of(new(92, 112, 116)), 150, upright: true, length: 2000);
        var sheet = p.Frame(Whole.Shrink(70), Material.Walnut, 40);
        p.Shape(sheet, Material.Parchment, depth: 0.6f);
        p.Hollow(sheet, 16, 0.25f);
        for (var i = 0; i < FlagChart.Count; i++)
        {
            var cell = sheet.Shrink(60).Cell(i, 3, 2, 50);
            p.SignalFlag(Paths.Rect(cell.Left, cell.MidY - 70, 190, 130), i);
            p.Text($"{i}", cell.Left + 244, cell.MidY + 32, 104, new(66, 42, 48));
        }
    });
}
