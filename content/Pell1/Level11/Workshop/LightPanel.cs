using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Enamel: a coat hanger, four windows, a little clock over each.</summary>
internal sealed class LightPanel() : CloseUp(MuseumLight.Workshop)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, MuseumLight.Green, 210, upright: true, length: 2000);
            WorkshopRoom.LightPanel(p, new SKRect(330, 20, 930, 840));
        });
    }
}
