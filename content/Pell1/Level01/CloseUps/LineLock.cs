using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The plate of the line lock, nearer. The board lies on it.</summary>
internal sealed class LineLock() : CloseUp(HouseLight.Kitchen)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, HouseMaterials.KitchenWood, 150, upright: true, length: 2000);
            p.Plate(Paths.Rect(140, 60, 980, 740), Material.Iron);
        });
    }
}
