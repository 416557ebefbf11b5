using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtBreakfastClock()
    {
        var sorted = hall.Part(ClockHallRoom.JarsInOrder).Hidden();
        var clock = ZoomShot(30, hall.Area("breakfast clock", 566, 460, 226, 350), BreakfastClock.Ground);
        var serve = StepsIn(22, clock);
        var (mixed, inOrder) = (clock.Part(BreakfastClock.MixedJars), clock.Part(BreakfastClock.JarsInTheirOrder).Hidden());
        var bottom = clock.Collectable(JarBottom, BreakfastClock.JarBottom).Hidden();
        bottom.Taken.Says("Pell_L11_JarLikeTheLens");
        var drawer = clock.Part(BreakfastClock.Drawer).Says("Pell_L11_Breakfast");
        var scales = ZoomShot(20, clock.Area("three jars", 170, 250, 920, 330), BreakfastClock.Ground);
        serve.Automatic().Sounds(HouseSounds.ShipBell)
            .Plays(0.9f, clip => clip.Vanish(mixed, until: 0.1f).Appear(inOrder, until: 0.1f).Vanish(drawer, 0.3f))
            .Hides(scales).Shows(bottom, sorted);
        jars = Riddle(6, scales, new JarsBoard()).Tips(5, 5);
        jars.Solved.Calls(script.BG4PotSolvingHasCompleted);
        script.UnknownOrder = jars.CoveredBy(scales.Area("unknown order", 60, 60, 1140, 760).Says(Remark(1)));
        jars.Opened.Says("Pell_L11_Rule_Jars");
        script.BG4solvingmanager = jars.Manager;
    }
}

/// <summary>Gears, egg cups, a toaster, and three jars on three small scales.</summary>
internal sealed class BreakfastClock() : CloseUp(MuseumLight.Hall)
{
    private static readonly BreakfastClock View = new();
    public static Painting Ground { get; } = View.Background("breakfast-clock");
    public static Painting MixedJars { get; } = View.Part("mixed-jars");
    public static Painting JarsInTheirOrder { get; } = View.Part("jars-in-their-order");
    public static Painting JarBottom { get; } = View.Part("clock-jar-bottom");
    public static Painting Drawer { get; } = View.Part("clock-drawer");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            var brass = Material.Brass;
            p.Shape(Whole, brass);
            foreach (var (x, y, radius, teeth) in new[] { (150f, 150f, 110f, 14), (1100, 140, 130, 16),
                (320, 90, 64, 9), (960, 60, 50, 8) })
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
                p.Put(Finds.Egg, x, 700, 130, Footing.Free);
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
            p.Put(Crockery.Jar(WorkshopRoom.JamColours[order[i]], 0.8f, PlanOnItsHook.JarSigns[order[i]]), 360 + i * 270,
                544, 236);
    }
}
