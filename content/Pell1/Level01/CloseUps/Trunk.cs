/*
 * Paints the planks and the open trunk as the background, and keeps the doll and the radio apart
 * as named pieces.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The open trunk: blankets.</summary>
internal sealed class Trunk() : CloseUp(HouseLight.Attic)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, HouseMaterials.AtticWood, 170, upright: true, length: 2000);
            p.Shape(new SKRect(120, 160, 1140, 760), Material.Linen.Of(new(120, 70, 66)));
        });
        s.Apart("trunk-doll", p => p.Put(Items.NestingDoll, 700, 640, 200, Footing.Lying));
        // This place is only 60 by 40 from the doll's, less than either size, so the two share one
        // spot.
        s.Apart("trunk-radio", p => p.Put(Items.Radio, 640, 600, 220, Footing.Lying));
    }
}
