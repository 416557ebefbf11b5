/*
 * Paints stone with a dark opening, x 300 to 960 and y 180 to 680, as the ground. The magnet and
 * the two places of the steel case are named parts whose points all lie within that opening.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The drain in the floor.</summary>
internal sealed class Drain() : CloseUp(HouseLight.Cellar)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, HouseMaterials.CellarStone, 420, 300, 14);
            p.Fill(new SKRect(300, 180, 960, 680), Tone.Shade, 20);
        });
        s.Apart("drain-case-below", p => p.Put(Items.SteelCase, 630, 560, 170, Footing.Lying));
        s.Apart("drain-magnet", p => p.Put(Items.Magnet, 630, 420, 160, Footing.Lying));
        s.Apart("drain-case", p => p.Put(Items.SteelCase, 640, 640, 220, Footing.Lying));
    }
}
