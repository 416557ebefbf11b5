/*
 * Paints the bricks and the steel box as the background, and keeps the four coloured lines and the
 * copper board apart as named pieces.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The box in the locker: four clamps in colours, and the hinged board.</summary>
internal sealed class WireBox() : CloseUp(HouseLight.Cellar)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, HouseMaterials.CellarBrick, 210, 92, 12);
            p.Plate(Paths.Rect(120, 60, 1020, 740), Material.Steel);
        });
        s.Apart("wire-box-blue", p => p.Line(230, 300, 230, 560, new(60, 100, 200), 22));
        s.Apart("wire-box-red", p => p.Line(350, 300, 350, 560, new(200, 60, 50), 22));
        // The lines stand 120 apart, but not in the order of the code: from the left they are blue
        // 230, red 350, green 470, cyan 590.
        s.Apart("wire-box-cyan", p => p.Line(590, 300, 590, 560, new(70, 190, 200), 22));
        s.Apart("wire-box-green", p => p.Line(470, 300, 470, 560, new(80, 160, 70), 22));
        s.Apart("wire-box-board-ready", p => p.Plate(Paths.Rect(700, 240, 380, 380), Material.Copper));
    }
}
