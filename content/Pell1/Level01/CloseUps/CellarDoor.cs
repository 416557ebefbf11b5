using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The oak door to the cellar, with the line lock in its middle and the winder at its right.</summary>
internal sealed class CellarDoor() : CloseUp(HouseLight.Kitchen)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, HouseMaterials.KitchenWood, 150, upright: true, length: 2000);
            p.Door(new SKRect(320, 40, 860, 900), Material.Oak, panels: 2);
            p.Plate(Paths.Rect(480, 330, 220, 220), Material.Iron);
            p.Plate(Paths.Rect(980, 360, 140, 200), Material.Iron);
        });
        s.Apart("cellar-door-shutter", p => p.RollerShutter(new SKRect(300, 40, 880, 860), Material.Iron.Lit(0.16f), 60));
        s.Apart("cellar-door-crank", p => p.Put(Items.Crank, 1050, 540, 200, Footing.Lying));
        s.Apart("cellar-door-open", p => p.Shape(new SKRect(320, 40, 860, 860), Material.Granite.Lit(-0.5f)));
    }
}
