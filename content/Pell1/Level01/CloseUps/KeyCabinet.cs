/*
 * Paints the papered wall and the cabinet as the ground. The key comes before the door panel,
 * whose rectangle, 400 to 860 by 360 to 780, takes in the key's place and so hides it.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The cabinet in the shape of a house, open.</summary>
internal sealed class KeyCabinet() : CloseUp(HouseLight.Workshop)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, HouseMaterials.WorkshopPaper, 230);
            p.KeyCabinet(new SKRect(360, 90, 900, 800), HouseMaterials.WorkshopWood);
        });
        s.Apart("key-cabinet-car-key", p => p.Put(Items.CarKey, 630, 620, 200, Footing.Hanging));
        s.Apart("key-cabinet-door", p => p.Panel(new SKRect(400, 360, 860, 780), HouseMaterials.WorkshopWood, 16));
    }
}
