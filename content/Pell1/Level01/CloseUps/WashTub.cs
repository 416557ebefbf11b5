/*
 * Paints the bricks and the steel tub as the background, with the bolt as a named piece.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The wash tub from above, full of foam.</summary>
internal sealed class WashTub() : CloseUp(HouseLight.Cellar)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, HouseMaterials.CellarBrick, 210, 92, 12);
            p.Ball(630, 430, 380, Material.Steel);
        });
        // The bolt is 230 right of and 210 below the tub's centre, about 311 away.
        s.Apart("wash-tub-bolt", p => p.Put(Items.SunBolt with { Turn = 30 }, 860, 640, 160, Footing.Lying));
    }
}
