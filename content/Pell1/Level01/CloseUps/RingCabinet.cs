using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The lacquered cabinet, open and empty.</summary>
internal sealed class RingCabinet() : CloseUp(HouseLight.Attic)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, HouseMaterials.AtticWood, 170, upright: true, length: 2000);
            p.Plate(Paths.Rect(230, 60, 800, 740), Material.Mahogany);
        });
        s.Apart("ring-cabinet-hand-wheel", p => p.Put(Items.HandWheel, 630, 560, 220, Footing.Lying));
        s.Apart("ring-cabinet-cloth", p => p.Shape(new SKRect(470, 300, 800, 600), Material.Linen));
        s.Apart("ring-cabinet-door", p => p.Panel(new SKRect(250, 80, 1010, 780), Material.Mahogany, 20));
    }
}
