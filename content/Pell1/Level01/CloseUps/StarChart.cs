using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The star chart: nine stars in three rows, seven joined by a line that begins at the double star.</summary>
internal sealed class StarChart() : CloseUp(HouseLight.Workshop)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, HouseMaterials.WorkshopPaper, 230);
            p.StarChart(new SKRect(180, 80, 1080, 780), [new(0.2f, 0.2f), new(0.5f, 0.5f), new(0.2f, 0.8f), new(0.5f, 0.8f), new(0.8f, 0.8f), new(0.8f, 0.5f), new(0.5f, 0.2f)]);
        });
    }
}
