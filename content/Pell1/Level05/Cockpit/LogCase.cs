using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private void AtLogCase(Thing onStand)
    {
        var log = ZoomShot(23, cockpit.Area("open log case", 606, 500, 316, 170).Hidden(), LogCase.Ground).ThenCloses(0);
        var lift = StepsIn(25, log);
        var book = log.Collectable(Log, LogCase.Page);
        Letter(book, "Pell_L5_Log", x: 205, width: 340, by: TextStyles.YoungHand);
        var lid = log.Part(LogCase.Glass).Touchable();
        lift.Automatic().Sounds(HouseSounds.GlassClink).Plays(0.9f, clip => clip.Vanish(lid));
        book.Hides(onStand).Taken.Says(Line(55)).Calls(script.lastcutscean)
            .Calls(script.showtaskThreehascompleted);
        script.FinalZSBTN = log.Trigger;
    }
}

/// <summary>The log under glass, on a little scale.</summary>
internal sealed class LogCase() : CloseUp(ShipLight.Cockpit)
{
    private static readonly LogCase View = new();
    public static Painting Ground { get; } = View.Background("log-case");
    public static Painting Page { get; } = View.Part("log-case-page");
    public static Painting Glass { get; } = View.Part("log-case-glass");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            HoodedStand.BeforeTheSky(p);
            p.Form(new SKRect(330, 600, 930, 660), Material.Brass, 14);
            p.Gauge(630, 740, 66, 0.4f, Material.Brass);
        });
        s.Apart("log-case-page", p =>
        {
            foreach (var page in new[] { new SKRect(220, 170, 630, 610), new SKRect(630, 170, 1040, 610) })
            {
                p.Shadow(page, 14);
                p.Shape(page, Material.Parchment.Of(new(242, 234, 212)), 8, depth: 0.4f);
                p.Hollow(page, 30, 8, 0.22f);
            }
            p.Engrave("game-icons:ship-wheel", 425, 390, 200, new(62, 92, 146), 0, 0);
        });
        s.Apart("log-case-glass", p =>
        {
            using var dome = Paths.Box(new SKRect(170, 110, 1090, 660), 70);
            p.Fill(dome, new SKColor(206, 230, 244).Fade(0.3f));
            p.Hollow(dome, 30, 0.4f);
            p.Line(dome, SKColors.White.Fade(0.8f), 7);
            p.SoftLine(Paths.Parse("M230 560L520 150"), SKColors.White.Fade(0.4f), 60, 18);
        });
    }
}
