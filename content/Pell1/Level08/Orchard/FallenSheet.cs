using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level08.Things;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.Things.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>What has sailed into the grass, and two nails.</summary>
internal sealed class FallenSheet() : CloseUp(GardenLight.Orchard)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(150, 184, 84), new(92, 130, 60));
            p.Grass(new SKRect(-20, 60, 1280, 900), 130, new(132, 168, 74), 560);
            for (var i = 0; i < 13; i++)
                p.Blossom(70 + i * 193 % 1160, 90 + i * 131 % 700, 26, i % 3 == 0 ? Honey : new(250, 248, 236));
        });
        s.Apart("grass-sheet", p => p.Put(new Prop(OrchardThings.Sheet) { Turn = -9 }, 420, 740, 590, Footing.Lying));
        s.Apart("grass-nails", p => p.Put(new Prop(OrchardThings.Nails) { Turn = 16 }, 930, 610, 280, Footing.Lying));
    }
}
