/*
 * Paints paper and an iron plate as the background, and keeps each state of the plug and the cable
 * as a named piece of its own.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The wall box: socket left, cable in the middle, a sign for gloves at the right.</summary>
internal sealed class TornCable() : CloseUp(HouseLight.Workshop)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, HouseMaterials.WorkshopPaper, 230);
            p.Plate(Paths.Rect(100, 100, 1060, 660), Material.Iron);
        });
        s.Apart("torn-cable-plug-in", p => p.Put("electric-plug", 250, 500, 180, Footing.Lying));
        s.Apart("torn-cable-plug-out", p => p.Put("electric-plug", 280, 680, 180, Footing.Lying));
        // The two halves leave a gap from x 590 to 680, and the sparks are put at 636, near its
        // middle.
        s.Apart("torn-cable-torn", p =>
        {
            p.Cable(new(64, 58, 70), 26, new(330, 430), new(590, 440));
            p.Cable(new(64, 58, 70), 26, new(680, 440), new(900, 430));
        });
        s.Apart("torn-cable-sparks", p => p.Put("collision", 636, 500, 130, Footing.Free));
        // The whole cable keeps the outer ends of the torn one, and the steel sleeve from x 570 to
        // 700 spans the old gap.
        s.Apart("torn-cable-mended", p =>
        {
            p.Cable(new(64, 58, 70), 26, new(330, 430), new(900, 430));
            p.Shape(new SKRect(570, 440, 700, 500), Material.Steel);
        });
        s.Apart("torn-cable-gloves", p => p.Put(Items.Gloves, 1010, 560, 220, Footing.Lying));
    }
}
