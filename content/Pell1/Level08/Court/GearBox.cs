using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level08.Things;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.Things.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>Two bolts, two pins with one cogwheel, and a lever that all of them hold.</summary>
internal sealed class GearBox() : CloseUp(GardenLight.Court)
{
    public static readonly SKPoint Pin = new(560, 520), Pivot = new(1030, 620);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Form(Paths.Rect(20, 16, 1220, 828), Material.Iron.Of(new(104, 118, 128)), 30);
            var inside = Paths.Rect(80, 250, 800, 540);
            p.Fill(inside, new(44, 50, 66), 20);
            p.Hollow(inside, 40, 20);
            p.Form(Paths.Rect(80, 90, 1100, 110), Material.Iron.Lit(-0.1f), 20);
            p.Fill(Paths.Rect(100, 112, 1060, 66), Tone.Shade.Fade(0.7f), 16);
            CourtThings.EightTeeth(p, 290, 520, 150, 12);
            p.MetalRing(Pin.X, Pin.Y, 40, 22, Material.Steel);
            p.Ball(Pin.X, Pin.Y, 24, Material.Brass);
            CourtThings.EightTeeth(p, 760, 640, 84, 8);
            p.Fill(Paths.Rect(990, 280, 80, 470), Tone.Shade.Fade(0.8f), 40);
            p.Swallow(1118, 760, 70, new(214, 220, 222), 2);
        });
        s.Apart("gear-cog", p => CourtThings.EightTeeth(p, Pin.X, Pin.Y, 138, 34));
        s.Apart("gear-bolt-shut", p => Bolt(p, 640));
        s.Apart("gear-bolt-open", p => Bolt(p, 140));
        s.Apart("gear-lever", p =>
        {
            p.Line(Pivot.X, Pivot.Y, 1030, 340, Material.Steel.Color.Lit(-0.4f), 44);
            p.Line(Pivot.X, Pivot.Y, 1030, 340, Material.Steel.Color.Lit(0.12f), 32);
            p.Ball(Pivot.X, Pivot.Y, 46, Material.Brass);
            p.Ball(1030, 326, 54, Enamel(new(198, 60, 56)));
        });
    }

    private static void Bolt(Painter p, float x)
    {
        p.Form(Paths.Rect(x, 118, 460, 54), Material.Steel.Lit(0.1f), 20);
        using (var plate = Paths.Circle(x + 70, 145, 44))
            p.Form(plate, Material.Iron.Of(new(64, 78, 104)), 6, 5);
        CourtThings.Moon(p, x + 70, 145, 31, Material.Gilt.Lit(0.3f));
    }
}
