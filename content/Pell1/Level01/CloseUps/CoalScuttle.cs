/*
 * Paints cellar brick as the ground and declares the food tin as a named part, so that the tin can
 * be absent without touching the ground.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The coal scuttle.</summary>
internal sealed class CoalScuttle() : CloseUp(HouseLight.Cellar)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, HouseMaterials.CellarBrick, 210, 92, 12);
        });
        s.Apart("coal-scuttle-food-tin", p => p.Put(Items.FoodTin, 660, 600, 190, Footing.Lying));
    }
}
