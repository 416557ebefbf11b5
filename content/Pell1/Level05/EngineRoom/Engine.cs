using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>The engine from near. First it is too dirty, then it is chained, and then somebody's scarf is in it.</summary>
internal sealed class Engine() : CloseUp(ShipLight.EngineRoom)
{
    private static readonly SKPoint Wheel = new(430, 330), Cog = new(800, 330);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, ShipLight.Copper.Lit(-0.06f));
            foreach (var y in new[] { 60f, 640 })
                p.Form(new SKRect(-20, y, 1280, y + 50), ShipLight.Copper.Lit(0.12f), 16);
            foreach (var (middle, radius) in new[] { (Wheel, 290f), (Cog, 124) })
                using (var round = Paths.Circle(middle.X, middle.Y, radius))
                    p.Shadow(round, 30, 0.35f);
            p.Cog(960, 210, 80, 11, Material.Brass.Lit(-0.1f));
            p.Plate(new SKRect(80, 690, 360, 840), Material.Iron.Lit(0.1f), 16, 6);
            using (var hole = Paths.Circle(220, 764, 40))
            {
                p.Fill(hole, Tone.Shade);
                p.Hollow(hole, 12);
            }
            p.Strand("M470 760C560 700 660 830 800 752", new(62, 66, 84), 44);
            p.Line(630, 748, 660, 790, new(26, 26, 40), 9);
            p.Plate(new SKRect(900, 560, 1180, 830), Material.Iron.Lit(0.2f), 24, 8);
            p.Ball(1040, 700, 74, new(new(176, 54, 46), Grain.None, Gloss: 0.5f));
            p.Ball(1110, 110, 26, new(new(90, 60, 60), Grain.None, Gloss: 0.4f));
        });
        s.Apart("engine-flywheel", p => ShipFittings.Flywheel(p, Wheel, 290, Material.Iron.Lit(0.16f), Material.Iron.Lit(0.1f)));
        s.Apart("engine-cog", p =>
        {
            using var teeth = Paths.Circle(Cog.X, Cog.Y, 134);
            using (p.Inside(teeth))
                p.Cog(Cog.X, Cog.Y, 130, 16, Material.Brass);
        });
        s.Apart("engine-red", p => Lamp(p, new(255, 84, 66)));
        s.Apart("engine-green", p => Lamp(p, new(110, 240, 130)));
        s.Apart("engine-screw", p => p.Screw(220, 764, 46, Material.Steel.Lit(0.1f)));
        s.Apart("engine-tape", p =>
        {
            for (var i = 0; i < 3; i++)
                using (p.At(626 + i * 22, 766, 12 - i * 8))
                    p.Form(Paths.Rect(-16, -36, 32, 72), new(new(190, 198, 208), Grain.None, Gloss: 0.4f), 6, upright: true);
        });
        s.Apart("engine-scarf", p => p.Drape("M700 190C800 150 900 230 1010 170C1060 260 1040 340 1090 430C1000 500 900 420 800 480C700 520 640 430 690 350C720 290 680 250 700 190Z", new(new(186, 62, 70), Grain.Cloth), 26,
            "M760 190C780 290 740 380 780 470", "M880 200C900 300 860 370 900 440", "M990 190C1010 290 980 370 1030 440"));
        s.Apart("engine-chain", p =>
        {
            for (var i = 0; i < 11; i++)
                using (p.At(170 + i * 54, 200 + i * 27, i % 2 * 50 + 6))
                using (var link = Paths.Oval(new SKRect(-36, -21, 36, 21)))
                {
                    p.Line(link, Tone.Shade.Fade(0.7f), 19);
                    p.Line(link, Material.Steel.Color.Lit(0.05f), 13);
                }
            p.Put(Padlocks.Heavy(Material.Brass), 450, 510, 190, Footing.Hanging);
        });
        s.Apart("engine-soot", p =>
        {
            var dice = p.Dice(Whole);
            for (var i = 0; i < 60; i++)
                using (var patch = Paths.Circle(Wheel.X + dice.Between(-300, 300), Wheel.Y + dice.Between(-290, 290), dice.Between(40, 110)))
                    p.SoftFill(patch, new SKColor(30, 28, 34).Fade(0.5f), 26);
        });
    }

    private static void Lamp(Painter p, SKColor color)
    {
        p.Ball(1110, 110, 26, new(color, Grain.None, Gloss: 0.4f));
        p.Later(q => q.Glow(1110, 110, 110, color, 0.8f));
    }
}
