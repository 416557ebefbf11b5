using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    /// <summary>Opens by itself once the player has the telephone.</summary>
    private void PlanOfTheGarage()
    {
        var plan = ZoomShot(7, drive.Area("telephone in the hand", 1318, 460, 92, 264).Hidden(), GaragePlan.Ground);
        var steps = StepsIn(4, plan);
        var dots = plan.Part(GaragePlan.Dots).Hidden();
        wayIsKnown = steps.Automatic().Plays(2.6f, clip => clip.Appear(dots, 0.4f, 1.2f)).ThenCloses(0.3f)
            .TellsOf(garage, Line(14));
    }
}

/// <summary>Oriska's telephone in a hand. It shows a plan of the garage, and a dotted line that goes through the tyres.</summary>
internal sealed class GaragePlan() : CloseUp(SurgeryLight.Dawn)
{
    private static readonly SKRect Case = new(330, 40, 930, 840), Screen = new(370, 110, 890, 760);
    private static readonly SKColor Line = new(226, 250, 240), Way = new(255, 216, 120);

    private static readonly GaragePlan View = new();
    public static Painting Ground { get; } = View.Background("garage-plan");
    public static Painting Dots { get; } = View.Part("garage-plan-dots");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, Material.Sandstone.Of(new(206, 186, 178)), 420, 260, 12, 0.5f, 0.1f, 14);
            p.Hollow(Whole, 120);
            using (var ribbon = Paths.Parse("M880 800C1040 860 1130 700 1060 560C1010 450 1120 380 1240 420"))
            {
                p.Line(ribbon, Items.Violet.Lit(-0.6f), 34);
                p.Line(ribbon, Items.Violet, 26);
            }
            p.Plate(Case, new Material(new(58, 52, 78), Grain.None, Gloss: 0.3f), 70, 9);
            p.Blend(Screen, new(84, 158, 156), new(44, 92, 116));
            using (var glass = Paths.Box(Screen))
                p.Shining(glass, 0.8f);
            Plan(p);
            p.Hollow(Screen, 20, strength: 0.5f);
            using (var lamp = Paths.Circle(810, 74, 12))
                p.Fill(lamp, new(126, 255, 150));
            p.Fill(new SKRect(570, 786, 690, 806), new SKColor(150, 146, 172), 10);
            Fingers(p);
        });
        s.Apart("garage-plan-dots", p =>
        {
            foreach (var (x, y) in new[] { (470f, 640f), (500, 600), (536, 566), (576, 540), (618, 520), (660, 500), (702, 478),
                (742, 450), (770, 414), (784, 372), (790, 328) })
                using (var dot = Paths.Circle(x, y, 10))
                {
                    p.Fill(dot, Way);
                    p.Shining(dot);
                    p.Later(q => q.Glow(x, y, 30, Way, 0.6f));
                }
            p.Engrave("game-icons:position-marker", 792, 262, 84, Way, depth: 0);
        });
    }

    /// <summary>Walls, the car, the bench, and the tyres in the corner.</summary>
    private static void Plan(Painter p)
    {
        var room = new SKRect(410, 200, 850, 700);
        using (var walls = Paths.Parse("M410 560L410 200L850 200L850 700L410 700L410 660"))
            p.Line(walls, Line, 9);
        using (var car = Paths.Box(new SKRect(480, 380, 610, 500), 44))
            p.Line(car, Line.Fade(0.8f), 6);
        p.Print("game-icons:city-car", 545, 440, 76, Line.Fade(0.8f));
        using (var bench = Paths.Box(new SKRect(430, 220, 640, 270), 6))
            p.Line(bench, Line.Fade(0.7f), 5);
        for (var i = 0; i < 4; i++)
            using (var tyre = Paths.Circle(716 + i % 2 * 74, 392 + i / 2 * 62, 25))
                p.Line(tyre, Line.Fade(0.9f), 10);
        p.Line(664, 348, room.Right, 348, Line.Fade(0.35f), 5);
    }

    private static void Fingers(Painter p)
    {
        var skin = new Material(new(232, 176, 146), Grain.None);
        for (var i = 0; i < 4; i++)
        {
            // From behind the telephone, round its edge.
            var y = 326 + i * 104;
            p.Form($"M904 {y}C946 {y - 6} 978 {y + 10} 980 {y + 42}C980 {y + 74} 948 {y + 88} 906 {y + 84}C876 {y + 80} 864 {y + 62} 864 {y + 42}C864 {y + 20} 878 {y + 3} 904 {y}Z",
                skin.Lit(-0.04f * i), 5, 8);
            p.Form($"M872 {y + 42}C872 {y + 26} 882 {y + 16} 896 {y + 18}C906 {y + 22} 906 {y + 62} 896 {y + 67}C882 {y + 69} 872 {y + 58} 872 {y + 42}Z", skin.Lit(0.18f), 2);
        }
        p.Form("M-20 880L-20 620C80 560 200 470 330 420C390 396 430 430 410 470C370 560 300 640 250 880Z", skin, 6, 12);
        p.Form("M340 424C372 408 402 424 396 450C386 474 350 470 334 450Z", skin.Lit(0.2f), 3);
        p.Form("M-20 690C70 660 170 690 280 790L270 900L-20 900Z", new Material(new(196, 54, 52), Grain.Cloth), 6, 10);
    }
}
