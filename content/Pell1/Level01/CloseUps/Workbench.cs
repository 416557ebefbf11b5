/*
 * Paints the upright planks as the background, and keeps the barring plank and the clamp apart as
 * named pieces, so that each is a picture without the other.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The workbench: tools, and the plank that bars the cupboard.</summary>
internal sealed class Workbench() : CloseUp(HouseLight.Attic)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, HouseMaterials.AtticWood, 170, upright: true, length: 2000);
        });
        s.Apart("workbench-plank", p => p.Shape(new SKRect(560, 180, 1260, 300), Material.Oak));
        s.Apart("workbench-clamp", p => p.Put(Items.Clamp, 640, 460, 220, Footing.Lying));
    }
}
