/*
 * Paints the desk's wood as the background, and keeps the recipe and the roller flap apart as
 * named pieces.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The roll-top desk in the alcove, open.</summary>
internal sealed class WritingDesk() : CloseUp(HouseLight.Kitchen)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, HouseMaterials.KitchenWood, 150, upright: true, length: 2000);
        });
        s.Apart("writing-desk-recipe", p => p.Put(Items.Recipe, 640, 640, 180, Footing.Lying));
        // The flap spans x 180 to 1080 and y 180 to 700, so the recipe's place at 640, 640 is
        // behind it.
        s.Apart("writing-desk-flap", p => p.RollerShutter(new SKRect(180, 180, 1080, 700), HouseMaterials.KitchenWood, 48));
    }
}
