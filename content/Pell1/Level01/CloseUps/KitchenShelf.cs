/*
 * Paints the empty shelves as the ground and gives the screwdriver, oil can and battery a named
 * part each, so that any of them can be gone while the others stay.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The shelf behind the right shutter: jars, and three things to take.</summary>
internal sealed class KitchenShelf() : CloseUp(HouseLight.Moonlight)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.ShelfGround(Whole, HouseMaterials.KitchenWood, 2);
        });
        s.Apart("kitchen-shelf-screwdriver", p => p.Put(Items.Screwdriver with { Turn = 40 }, 230, 800, 200, Footing.Lying));
        s.Apart("kitchen-shelf-oil-can", p => p.Put(Items.OilCan, 620, 810, 190));
        s.Apart("kitchen-shelf-battery", p => p.Put(Items.Battery, 1030, 810, 180));
    }
}
