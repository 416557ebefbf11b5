using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level08.Rooms;
using BrindleCove.Content.Pell1.Level08.Things;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.Things.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>Four leaves pressed into clay, a little of their colour still in them.</summary>
internal sealed class ClaySlate() : CloseUp(GardenLight.Waterfall)
{
    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Flags(Whole, new(630, -400), new(92, 120, 128));
        p.Form("M90 120L1160 90L1190 740L70 780Z", Slate.Of(new(116, 140, 148)), 14, 24);
        p.Form("M150 180L1100 160L1120 680L140 710Z", new(new(208, 176, 144), Grain.Plaster), 10, 4);
        for (var i = 0; i < 4; i++)
        {
            using var print = WaterfallThings.Outline(i, 278 + i * 236, 420, 240);
            p.Fill(print, WaterfallThings.Leaves[i].Colour.Mix(new(190, 156, 126), i == 2 ? 0.1f : 0.3f));
            p.Sink(print, 8);
            p.Line(278 + i * 236, 340, 278 + i * 236, 510, new SKColor(120, 88, 74).Fade(0.6f), 5);
        }
        // He left his paw marks, very neatly.
        for (var i = 0; i < 5; i++)
            foreach (var toe in new[] { -12f, 0, 12 })
                p.Fill(Paths.Circle(330 + i * 150 + toe, 620 + i % 2 * 24 - MathF.Abs(toe) * 0.4f, 7), new SKColor(150, 116, 92));
    });
}
