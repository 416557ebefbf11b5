/*
 * Paints the brick and the leather belt as one fixed background, and keeps the spanner apart as a
 * named piece of its own.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>A tool belt on a nail.</summary>
internal sealed class ToolBelt() : CloseUp(HouseLight.Cellar)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, HouseMaterials.CellarBrick, 210, 92, 12);
            p.Shape(new SKRect(260, 260, 1000, 380), Material.Leather);
        });
        s.Apart("tool-belt-spanner", p => p.Put(Items.Spanner, 640, 560, 220, Footing.Hanging));
    }
}
