using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The hinged board, nearer. The wires' board lies on it.</summary>
internal sealed class WireBoard() : CloseUp(HouseLight.Cellar)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, HouseMaterials.CellarBrick, 210, 92, 12);
            p.Plate(Paths.Rect(100, 50, 1060, 760), Material.Steel);
        });
    }
}
