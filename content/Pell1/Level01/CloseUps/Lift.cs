/*
 * Paints planks and a brass plate as the ground; the lever and the plate's two lights are named
 * parts. Both lever parts start from the pivot 430, 430, one running down to 640 and one up to
 * 240, so they stand for two states of one lever.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The lift's cage: a rope lever for the attic, above it the plate for the workshop.</summary>
internal sealed class Lift() : CloseUp(HouseLight.Kitchen)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, HouseMaterials.KitchenWood, 150, upright: true, length: 2000);
            p.Plate(Paths.Rect(760, 90, 300, 320), Material.Brass);
        });
        s.Apart("lift-lever-down", p => p.Line(430, 430, 430, 640, Material.Steel.Color, 30));
        s.Apart("lift-lever-up", p => p.Line(430, 430, 430, 240, Material.Steel.Color, 30));
        s.Apart("lift-keypad-lit", p => p.Fill(Paths.Rect(800, 130, 220, 90), new SKColor(255, 214, 130), 8));
        s.Apart("lift-button-lit", p => p.Ball(910, 330, 40, new Material(new(110, 200, 110), Grain.None, Gloss: 0.6f)));
    }
}
