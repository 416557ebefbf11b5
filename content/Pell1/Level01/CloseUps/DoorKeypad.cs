using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The code lock of the steel door: four windows for wheels, a small clock above each, a place for the lock button.</summary>
internal sealed class DoorKeypad() : CloseUp(HouseLight.Workshop)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, HouseMaterials.WorkshopPaper, 230);
            p.Plate(Paths.Rect(120, 90, 1020, 680), Material.Steel);
        });
    }
}
