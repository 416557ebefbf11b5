using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>A kettle, asleep. Beside it stands a small flame.</summary>
internal sealed class KettleCorner() : CloseUp(MuseumLight.Workshop)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(new SKRect(0, 0, 1260, 600), MuseumLight.Green, 210, upright: true, length: 2000);
            p.Planks(new SKRect(0, 590, 1260, 870), Material.Walnut.Of(new(140, 98, 62)), 90);
            WorkshopRoom.Kettle(p, 390, 720, 520);
        });
        s.Apart("corner-burner", p => p.Put(MuseumThings.Burner, 900, 740, 420));
    }
}
