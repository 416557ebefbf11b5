using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Gears, egg cups, a toaster, and three jars on three small scales.</summary>
internal sealed class BreakfastClock() : CloseUp(MuseumLight.Hall)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            var brass = Material.Brass;
            p.Shape(Whole, brass);
            foreach (var (x, y, radius, teeth) in new[] { (150f, 150f, 110f, 14), (1100, 140, 130, 16), (320, 90, 64, 9), (960, 60, 50, 8) })
                p.Cog(x, y, radius, teeth, Material.Copper);
            p.ClockFace(630, 120, 100, 3, Material.Copper);
            using (var window = Paths.Arch(new SKRect(170, 260, 1090, 580), 60))
            {
                p.Fill(window, new(66, 44, 60));
                p.Hollow(window, 50);
            }
            for (var i = 0; i < 3; i++)
                p.Form(Paths.Rect(250 + i * 270, 540, 220, 22), Material.Steel, 8);
            p.Form(new SKRect(330, 612, 930, 826), Material.Mahogany.Lit(-0.3f), 10);
            p.Shape(new SKRect(352, 632, 908, 810), Material.Velvet.Of(new(66, 88, 140)), 6);
            p.Hollow(new SKRect(352, 632, 908, 810), 30, 6);
            foreach (var x in new[] { 140f, 1120 })
                p.Put("egg", x, 700, 130, Footing.Free);
        });
        s.Apart("mixed-jars", p => JarRow(p, [1, 2, 0]));
        s.Apart("jars-in-their-order", p => JarRow(p, [0, 1, 2]));
        s.Apart("clock-jar-bottom", p => p.Put(MuseumThings.JarBottom, 630, 800, 150, Footing.Lying));
        s.Apart("clock-drawer", p =>
        {
            p.Form(new SKRect(320, 602, 940, 836), Material.Mahogany, 10);
            p.Panel(new SKRect(350, 630, 910, 808), Material.Mahogany.Lit(0.1f), 10);
            p.Knob(630, 720, 26);
        });
    }

    private static void JarRow(Painter p, int[] order)
    {
        for (var i = 0; i < 3; i++)
            p.Put(Crockery.Jar(WorkshopRoom.JamColours[order[i]], 0.8f, PlanOnItsHook.JarSigns[order[i]]), 360 + i * 270, 544, 236);
    }
}
