using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtSmallWindow()
    {
        NotTogether(Pole, Hook, "Pell_L12_HookLast");
        var window = ZoomShot(24, treasury.Area("small window", 1590, 90, 120, 200), SmallWindow.Ground);
        var fish = StepsIn(19, window);
        var light = window.Part(SmallWindow.LightInTheGap).Hidden();
        var (pole, hook, lamp) = (window.Part(SmallWindow.PoleInTheGap).Hidden(), window.Part(SmallWindow.HookOnThePole).Hidden(),
            window.Part(SmallWindow.LampAtTheGap).Hidden());
        var key = window.Collectable(DarkroomKey, SmallWindow.DarkroomKeyOnItsNail).Hidden();
        var hookless = window.Group("as long as nothing reaches so far");
        var farAway = hookless.Area("out of reach", SmallWindow.DarkroomKeyOnItsNail.Area).Says("Pell_L12_OutOfReach").Hidden();
        var lit = treasury.Part(TreasuryRoom.WindowLit).Hidden();
        var gap = SKRectI.Create(400, 110, 460, 620);
        fish.Drop(Pole, gap).Says(Line(16)).Sounds(InterfaceSounds.WoodKnock).Plays(0.6f, clip => clip.Appear(pole))
            .Started.Calls(script.AfterStickdraginwindow);
        fish.Drop(Hook, gap).Later().Says(Line(17)).SaysFirst(Line(16)).Refuses("Pell_L12_NoHook", Corkscrew)
            .Sounds(HouseSounds.LockNotch).Plays(0.6f, clip => clip.Appear(hook)).Hides(hookless);
        fish.Drop(ColdLamp, gap).Says(Line(18)).Sounds(HouseSounds.LampOn)
            .Plays(1, clip => clip.Appear(light, 0.2f).Appear(lamp, until: 0.3f).Show(key, 0.6f))
            .Shows(farAway, lit);
    }
}

/// <summary>Frosted glass, a gap as wide as an arm, and blackness. Something hangs in there.</summary>
internal sealed class SmallWindow() : CloseUp(LibraryLight.Treasury)
{
    private static readonly SKRect Gap = new(400, 110, 860, 730);

    private static readonly SmallWindow View = new();
    public static Painting Ground { get; } = View.Background("small-window");
    public static Painting LightInTheGap { get; } = View.Part("light-in-the-gap");
    public static Painting DarkroomKeyOnItsNail { get; } =
        View.Part("darkroom-key-on-its-nail");
    public static Painting PoleInTheGap { get; } = View.Part("pole-in-the-gap");
    public static Painting HookOnThePole { get; } = View.Part("hook-on-the-pole");
    public static Painting LampAtTheGap { get; } = View.Part("lamp-at-the-gap");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            LibraryGrounds.Treasury(p);
            p.Plate(new SKRect(110, 50, 1150, 790), LibraryLight.Silver.Lit(-0.16f), 12, 10);
            p.Blend(Gap, new(18, 4, 16), new(46, 8, 22));
            foreach (var pane in new[] { new SKRect(150, 90, 420, 750), new SKRect(840, 90, 1110, 750) })
            {
                p.Shape(pane, new(new(176, 196, 220), Grain.Plaster, Gloss: 0.2f), 6);
                p.Raise(pane, 8, 6);
                p.Line(pane.Left + 40, pane.Bottom - 80, pane.Right - 50, pane.Top + 90, SKColors.White.Fade(0.4f), 20);
            }
            p.Hollow(Gap, 70);
        });
        s.Apart("light-in-the-gap", p =>
        {
            using var gap = Paths.Box(Gap.Shrink(20, 0));
            p.Blend(gap, new(0, 110), new(0, 730), new(54, 96, 88), new(120, 200, 160), new(50, 70, 74));
            p.Shining(gap, 0.7f);
            p.Ball(490, 214, 12, Material.Steel);
        });
        s.Apart("darkroom-key-on-its-nail",
            p => p.Put(LibraryThings.DarkroomKey with { Turn = 84 }, 490, 430, 150, Footing.Hanging));
        s.Apart("pole-in-the-gap", p => p.Put(LibraryThings.Pole with { Turn = -34 }, 790, 900, 680, Footing.Free));
        s.Apart("hook-on-the-pole", p => p.Put(LibraryThings.Hook with { Turn = 146 }, 566, 304, 150, Footing.Free));
        s.Apart("lamp-at-the-gap", p =>
        {
            p.Put(LibraryThings.ColdLamp, 460, 720, 200, Footing.Free);
            p.Later(q => q.Glow(460, 620, 260, new(120, 240, 180), 0.5f));
        });
    }
}
