using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The code lock of the lift: four windows for wheels, a sign above each, a place for the lock button.</summary>
internal sealed class LiftKeypad() : CloseUp(HouseLight.Kitchen)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, HouseMaterials.KitchenWood, 150, upright: true, length: 2000);
            p.Plate(Paths.Rect(120, 90, 1020, 680), Material.Brass);
        });
    }
}
