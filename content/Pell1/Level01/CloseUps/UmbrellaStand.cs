using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The brass stand by the front door from above: two umbrellas, and a mask between them.</summary>
internal sealed class UmbrellaStand() : CloseUp(HouseLight.Moonlight)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, HouseMaterials.KitchenWood, 150, upright: true, length: 2000);
            p.Put("umbrella", 380, 600, 380, Footing.Lying);
            p.Put("closed-umbrella", 900, 600, 380, Footing.Lying);
        });
        s.Apart("umbrella-stand-mask", p => p.Put(Items.Mask, 630, 540, 220, Footing.Lying));
    }
}
