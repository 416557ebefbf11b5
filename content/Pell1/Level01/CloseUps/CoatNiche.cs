/*
 * Paints planks and the hanging coat as the ground, with three named parts over it. The shut coat
 * spans x 380 to 620 and is declared after the lantern at 480, which it hides; the open one starts
 * at 600 and leaves the lantern free.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The niche with Grandfather's heavy coat.</summary>
internal sealed class CoatNiche() : CloseUp(HouseLight.Moonlight)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, HouseMaterials.KitchenWood, 150, upright: true, length: 2000);
            p.Put("coat", 780, 760, 560, Footing.Hanging);
        });
        s.Apart("coat-niche-lantern", p => p.Put(Items.DeadLantern, 480, 620, 220, Footing.Hanging));
        s.Apart("coat-niche-coat-shut", p => p.Shape(Paths.Rect(380, 160, 240, 600), Material.Linen.Of(new(70, 76, 96))));
        s.Apart("coat-niche-coat-open", p => p.Shape(Paths.Rect(600, 160, 70, 600), Material.Linen.Of(new(90, 96, 116))));
    }
}
