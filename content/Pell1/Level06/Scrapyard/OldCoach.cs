using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtCoach()
    {
        scrapyard.Area("coach", 1016, 296, 386, 274).Says("Pell_L6_Coach");
        scrapyard.Area("suitcases", 1110, 250, 150, 46).Says("Pell_L6_Coach");
        var hold = scrapyard.Part(ScrapyardRoom.OpenHold).Hidden();
        var coach = ZoomShot(18, scrapyard.Area("old coach", 1016, 290, 386, 280), OldCoach.Ground);
        var open = StepsIn(8, coach);
        search = coach.Part(OldCoach.Lens).Hidden();
        var flap = coach.Part(OldCoach.Flap);
        open.Click(flap).Sounds(HouseSounds.DoorOpen).Plays(0.6f, clip => clip.Vanish(flap).Appear(search));

        SearchCoach(coach, hold);
    }
}

/// <summary>The hold of a coach that was late everywhere.</summary>
internal sealed class OldCoach() : CloseUp(DesertLight.Afternoon)
{
    private static readonly OldCoach View = new();
    public static Painting Ground { get; } = View.Background("old-coach-close-up");
    public static Painting Lens { get; } = View.Part("coach-lens");
    public static Painting Flap { get; } = View.Part("coach-flap");

    protected override void Arrange(Scenery s)
    {
        var cream = DesertThings.Enamel(new(222, 200, 160));
        s.OnBack(p =>
        {
            p.Shape(Whole, cream);
            p.Form(Paths.Rect(-10, 60, 1280, 120), DesertThings.Enamel(new(104, 152, 160)), 4);
            p.Put(new Prop("game-icons:bus") { Tint = new(232, 220, 190) }, 1100, 160, 84, Footing.Lying);
            var hold = Paths.Rect(150, 270, 960, 420);
            p.Fill(hold, new(50, 36, 50), 16);
            foreach (var (thing, x, size, turn) in new[] { (Finds.Backpack, 250f, 210f, -6f), (Finds.Globe, 440, 170, 0),
                (Finds.Trumpet, 620, 190, -20), (Finds.Umbrella, 800, 210, 10), (Finds.Accordion, 980, 200, 5),
                (Finds.RollerSkate, 560, 110, 0), (Finds.TopHat, 380, 110, -8) })
                p.Put(new Prop(thing) { Turn = turn }, x, 680, size);
            p.Hollow(hold, 60, 16);
            p.Form(Paths.Rect(-10, 760, 1280, 110), Material.Iron.Lit(0.1f), 4);
        });
        s.Apart("coach-lens", p =>
        {
            p.Line(700, 560, 790, 650, Material.Oak.Color.Lit(-0.3f), 40);
            p.Line(700, 560, 790, 650, Material.Oak.Color.Lit(0.1f), 28);
            using var glass = Paths.Circle(620, 470, 104);
            p.Fill(glass, new SKColor(206, 236, 244).Fade(0.34f));
            p.MetalRing(620, 470, 116, 96, Material.Brass);
            p.SoftLine(Paths.Parse("M560 430C580 400 610 390 640 394"), SKColors.White.Fade(0.8f), 12, 3);
        });
        s.Apart("coach-flap", p =>
        {
            var flap = Paths.Rect(140, 260, 980, 440);
            p.Shadow(flap, 12, 0.6f, 16);
            p.Form(flap, cream.Lit(0.1f), 16);
            p.Sink(flap.Shrink(30), 4, 10);
            p.Handle(630, 600, 220, Material.Steel);
            p.Worn(flap, 16, new(170, 100, 70));
            foreach (var x in new[] { 260f, 920 })
                p.Hinge(Paths.Rect(x, 246, 90, 34));
        });
    }
}
