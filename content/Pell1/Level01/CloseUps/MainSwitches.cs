/*
 * Paints brick and the iron plate as the ground and gives each raised switch its own named part,
 * so that the four are independent. Each is 165 wide and starts 225 after the last, which leaves
 * gaps of 60.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>Four porcelain switches, all down.</summary>
internal sealed class MainSwitches() : CloseUp(HouseLight.Cellar)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, HouseMaterials.CellarBrick, 210, 92, 12);
            p.Plate(Paths.Rect(120, 120, 1020, 620), Material.Iron);
        });
        s.Apart("main-switches-up-1", p => p.Lever(new SKRect(210, 230, 375, 630), isUp: true));
        s.Apart("main-switches-up-2", p => p.Lever(new SKRect(435, 230, 600, 630), isUp: true));
        s.Apart("main-switches-up-3", p => p.Lever(new SKRect(660, 230, 825, 630), isUp: true));
        s.Apart("main-switches-up-4", p => p.Lever(new SKRect(885, 230, 1050, 630), isUp: true));
    }
}
