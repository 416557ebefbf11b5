using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The door of the key cabinet, nearer. The board lies on it.</summary>
internal sealed class PathLock() : CloseUp(HouseLight.Workshop)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Panel(Whole, HouseMaterials.WorkshopWood, 30);
        });
    }
}
