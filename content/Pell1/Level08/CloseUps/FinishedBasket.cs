/*
 * Paints a finished basket on a wooden floor before dim green stalks, with the basket kept as a
 * separate painting so that it is not part of the back.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level08.Things;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.Things.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08.CloseUps;

/// <summary>Done. It even has handles.</summary>
internal sealed class FinishedBasket() : CloseUp(GardenLight.Waterfall)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1260, 560), new(70, 132, 130), new(44, 92, 98));
            // The stalks have their feet at 600 but the planks begin at 560, so the floor must be
            // painted after them to hide their lower ends.
            for (var i = 0; i < 12; i++)
                using (p.At(30 + i * 112, 600, i % 5 - 2))
                    WaterfallThings.Stick(p, 30 + i % 4 * 10, 640, new SKColor(40, 86, 72).Lit(i % 3 * 0.1f));
            p.Planks(new SKRect(0, 560, 1260, 870), Ash.Lit(-0.04f), 104);
            for (var i = 0; i < 9; i++)
                using (p.At(120 + i * 131, 800 - i % 3 * 40, i * 40))
                    WaterfallThings.Stick(p, 13, 90);
        });
        s.Apart("finished-basket", p => p.Put(WaterfallThings.Basket(), 630, 740, 500));
    }
}
