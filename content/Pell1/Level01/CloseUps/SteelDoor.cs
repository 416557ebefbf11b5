using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The steel door of the strong room, its keypad at the right.</summary>
internal sealed class SteelDoor() : CloseUp(HouseLight.Workshop)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, HouseMaterials.WorkshopPaper, 230);
            p.SteelDoor(new SKRect(280, 50, 820, 900), Material.Steel);
            p.Plate(Paths.Rect(940, 320, 180, 240), Material.Brass);
        });
        s.Apart("steel-door-open", p => p.Fill(new SKRect(280, 50, 820, 860), new SKColor(255, 214, 150)));
    }
}
