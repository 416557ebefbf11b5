using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The large frame above the cellar door, without its canvas.</summary>
internal sealed class HarbourPicture() : CloseUp(HouseLight.Kitchen)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, HouseMaterials.KitchenWall);
            p.Frame(new SKRect(230, 30, 1030, 830), Material.Gilt, 60);
        });
        s.Apart("harbour-picture-mixed", p => p.Harbour(new SKRect(290, 90, 970, 770)));
        s.Apart("harbour-picture-ordered", p => p.Harbour(new SKRect(290, 90, 970, 770)));
    }
}
