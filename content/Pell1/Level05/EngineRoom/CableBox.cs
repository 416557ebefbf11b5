using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>A cable, torn in two, and a fuse that waits for it.</summary>
internal sealed class CableBox() : CloseUp(ShipLight.EngineRoom)
{
    private static readonly SKRect Box = new(130, 70, 1130, 790);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, ShipLight.Petrol);
            p.Plate(Box, ShipLight.Petrol.Lit(0.16f), 24, 10);
            p.Fill(Box.Shrink(40), new(32, 42, 58), 12);
            p.Hollow(Box.Shrink(40), 50, 12);
            p.Strand("M170 430C260 400 330 470 440 430", new(186, 64, 54), 40);
            p.Strand("M690 460C780 420 880 480 1090 430", new(186, 64, 54), 40);
        });
        s.Apart("cable-torn", p =>
        {
            foreach (var (x, way) in new[] { (440f, 1), (690, -1) })
                for (var i = 0; i < 6; i++)
                    p.Line(x, 434 + i * 5, x + way * (50 + i % 3 * 16), 404 + i * 15, ShipLight.Copper.Color.Lit(0.2f), 6);
        });
        s.Apart("cable-whole", p =>
        {
            p.Strand("M430 432C520 410 600 470 700 456", new(186, 64, 54), 40);
            p.Ball(566, 440, 34, Material.Steel.Lit(0.2f));
        });
        s.Apart("cable-fuse", p =>
        {
            p.Plate(new SKRect(800, 560, 1020, 720), Material.Brass, 18, 7);
            p.Ball(910, 640, 52, new(new(206, 58, 48), Grain.None, Gloss: 0.5f));
        });
        s.Apart("cable-lid", p =>
        {
            p.Plate(Box.Shrink(-6), ShipLight.Petrol.Lit(0.26f), 24, 12);
            p.Engrave("game-icons:power-lightning", Box.MidX, Box.MidY, 300, Material.Brass.Color, 0, 3);
            foreach (var x in new[] { 330f, 930 })
                p.Form(Paths.Rect(x - 50, 44, 100, 60), Material.Steel, 12);
        });
    }
}
