/*
 * Paints planks and the rack with its dry herbs as the ground; the fresh hawthorn is a named part,
 * so it can be gone while the rack stays unchanged.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The rack before the lift: dry herbs, and one fresh sprig.</summary>
internal sealed class DryingRack() : CloseUp(HouseLight.Kitchen)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, HouseMaterials.KitchenWood, 150, upright: true, length: 2000);
            p.DryingRack(new SKRect(120, 80, 1140, 800), HouseMaterials.KitchenWood);
        });
        s.Apart("drying-rack-hawthorn", p => p.Put(Items.Hawthorn, 680, 560, 210, Footing.Lying));
    }
}
