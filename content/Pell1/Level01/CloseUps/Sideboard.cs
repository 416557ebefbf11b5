using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The sideboard with both doors open: a vase at the left, the sugar bowl at the right.</summary>
internal sealed class Sideboard() : CloseUp(HouseLight.Kitchen)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.ShelfGround(Whole, HouseMaterials.KitchenWood, 1);
        });
        s.Apart("sideboard-hawthorn", p => p.Put(Items.Hawthorn, 340, 640, 210, Footing.Lying));
        s.Apart("sideboard-fuse", p => p.Put(Items.Fuse with { Turn = 70 }, 900, 800, 160, Footing.Lying));
    }
}
