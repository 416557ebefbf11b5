using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Its bonnet is stuck, and proud of it.</summary>
internal sealed class Van() : CloseUp(MuseumLight.Yard)
{
    private static readonly SKRect Hole = new(290, 200, 970, 700);

    protected override void Arrange(Scenery s)
    {
        var cream = new Material(new(230, 216, 184), Grain.Metal, 1, 0.3f, 0.2f);
        s.OnBack(p =>
        {
            p.Shape(Whole, cream);
            foreach (var x in new[] { 110f, 1150 })
            {
                p.Ball(x, 470, 150, Material.Steel.Lit(0.15f));
                p.Ball(x, 470, 118, new(new(196, 214, 240), Grain.None, Gloss: 0.7f));
            }
            p.Fill(Hole, new(40, 38, 54), 30);
            p.Hollow(Hole, 60, 30);
            p.Form(new SKRect(330, 470, 660, 650), Material.Iron.Lit(0.1f), 14);      // an empty tray
            p.Fill(new SKRect(352, 490, 638, 630), new(24, 24, 38), 8);
            p.Strand("M640 500C700 440 720 420 760 430", new(196, 58, 52), 16);
            p.Form("M740 380L800 380L940 300L940 560L800 480L740 480Z", Material.Brass, 10, 14);       // the horn
            p.Form(new SKRect(-20, 740, 1280, 900), Material.Steel.Lit(0.1f), 20);
        });
        s.Apart("battery-in-the-van", p => p.Put(MuseumThings.BigBattery, 495, 640, 240, Footing.Lying));
        s.Apart("open-bonnet", p =>
        {
            using var lid = Paths.Polygon(new(270, 190), new(990, 190), new(1060, 10), new(200, 10));
            p.Form(lid, cream.Lit(-0.1f), 10, 20);
        });
        s.Apart("bonnet", p => YardRoom.Bonnet(p, Hole.Shrink(-34)));
    }
}
