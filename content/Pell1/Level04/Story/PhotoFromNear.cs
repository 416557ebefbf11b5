using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The photo, so near that nothing else is left: Grandfather between two apprentices.</summary>
internal sealed class PhotoFromNear : Room
{
    public static Painting Ground { get; } = new PhotoFromNear().Background("photo-from-near");

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(HotelLight.Reception.Shadows, Contrast: 0.22f, Bloom: 0.4f, Corners: 0.5f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (HotelLight.Reception.Above, HotelLight.Reception.Below);
        s.Lamp(700, 60, 700, HotelLight.Reception.Lamp, 0.8f, reach: 1500, size: 90);
        s.OnBack(p =>
        {
            p.Papered(SKRect.Create(1920, 1080), HotelMaterials.Silk, 260);
            DeskThings.Photo(p, p.Frame(new SKRect(360, -60, 1560, 1220), HotelMaterials.Gold, 90));
        });
    }
}
