using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>Under a hood with a painted eye: a motor, a bare shaft, a cord.</summary>
internal sealed class OutboardMotor() : CloseUp(DesertLight.Dusk)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(226, 164, 140), new(112, 120, 142), new(34, 84, 98), new(22, 56, 80));
            for (var i = 0; i < 40; i++)
            {
                var dice = p.Dice(Whole, i);
                var (x, y) = (dice.Between(0, 1260), dice.Between(320, 850));
                p.Line(x - 50, y, x + 50, y, new SKColor(255, 214, 150).Fade(0.22f), 5);
            }
            p.Form(Paths.Rect(-10, 470, 1280, 60), Material.Oak.Lit(0.1f), 8);
        });
        s.Apart("motor-stern", p =>
        {
            p.Form("M760 560C900 600 1120 600 1280 560L1280 800C1120 840 900 840 820 790Z", DesertThings.Enamel(DesertCars.Turquoise), 8, 14);
            p.Line(Paths.Parse("M760 560C900 600 1120 600 1290 560"), DesertCars.Cream, 21);
        });
        s.Apart("motor-body", p =>
        {
            var steel = Material.Steel.Of(new(176, 184, 204));
            p.Form(Paths.Rect(420, 420, 120, 350), steel, 20, upright: true);
            p.Form("M350 740L610 740L570 800L390 800Z", steel, 8, 10);
            p.Line(480, 770, 640, 770, Material.Steel.Color.Lit(-0.2f), 27);
            p.Form(Paths.Rect(280, 150, 400, 290), Material.Iron.Of(new(104, 112, 136)), 34);
            for (var y = 190; y < 400; y += 34)
                p.Line(310, y, 650, y, new SKColor(44, 46, 72).Fade(0.8f), 10);
            p.Ball(480, 180, 70, Material.Brass);
            p.MetalRing(480, 180, 58, 34, Material.Brass.Lit(0.1f));
        });
        s.Apart("motor-propeller", p => p.Put(new Prop(DesertThings.Propeller), 650, 870, 210, Footing.Free));
        s.Apart("motor-cord", p =>
        {
            p.Strand("M530 190C620 210 760 190 830 250", new(226, 186, 130), 13);
            p.Form("M810 220L890 250L860 320L780 290Z", DesertThings.Enamel(new(206, 62, 50)), 12, 10);
        });
        s.Apart("motor-hood", p =>
        {
            p.Form("M220 450C190 160 300 50 480 50C680 50 780 170 750 450C740 500 700 520 640 520L320 520C260 520 230 500 220 450Z", DesertThings.Enamel(new(210, 84, 76)), 14, 24);
            p.SoftLine(Paths.Parse("M300 220C340 130 420 100 520 104"), SKColors.White.Fade(0.4f), 40, 16);
            using var eye = Paths.Parse("M350 320C420 220 560 220 630 320C560 400 420 400 350 320Z");
            p.Form(eye, DesertThings.Enamel(new(246, 244, 236)), 5);
            p.Ball(494, 316, 50, DesertThings.Enamel(new(40, 70, 110)));
            p.Ball(512, 300, 13, new(SKColors.White, Grain.None));
        });
    }
}
