/*
 * Sets up the small window, where a pole, a hook and a cold lamp are dropped into the gap to reach
 * the darkroom key. AtSmallWindow scripts the three drops and decides when the key shows and when
 * it is out of reach. SmallWindow draws the window and keeps all that appears later as separate
 * parts. Light and reach are tracked apart, so the lamp may come before or after the hook.
 */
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
        // Two switches for one remark: the lamp shows the area, the hook hides the group round it.
        // Lamp first, and the key is seen but out of reach until the hook is on. Hook first, and
        // the area stays hidden with its group even after the lamp shows it.
        var hookless = window.Group("as long as nothing reaches so far");
        var farAway = hookless.Area("out of reach", SmallWindow.DarkroomKeyOnItsNail.Area).Says("Pell_L12_OutOfReach").Hidden();
        var lit = treasury.Part(TreasuryRoom.WindowLit).Hidden();
        treasury.FromAfar(1560, 129, width: 180, pole, hook, lamp);
        var gap = SKRectI.Create(400, 110, 460, 620);
        // The script is called when this step starts, not when its clip has ended.
        fish.Drop(Pole, gap).Says(Line(16)).Sounds(InterfaceSounds.WoodKnock).Plays(0.6f, clip => clip.Appear(pole))
            .Started.Calls(script.AfterStickdraginwindow);
        fish.Drop(Hook, gap).Later().Says(Line(17)).SaysFirst(Line(16)).Refuses("Pell_L12_NoHook", Corkscrew)
            .Sounds(HouseSounds.LockNotch).Plays(0.6f, clip => clip.Appear(hook)).Hides(hookless);
        // The light begins at 0.2 seconds and the key shows at 0.6, so it is not seen before there
        // is light to see it by. The room's own window lights up with this step as well.
        fish.Drop(ColdLamp, gap).Says(Line(18)).Sounds(HouseSounds.LampOn)
            .Plays(1, clip => clip.Appear(light, 0.2f).Appear(lamp, until: 0.3f).Show(key, 0.6f))
            .Shows(farAway, lit);
    }
}

/// <summary>Frosted glass, a gap as wide as an arm, and blackness. Something hangs in there.</summary>
internal sealed class SmallWindow() : SmallSet(LibraryLight.Treasury, centimetre: 13, above: 2, far: 130)
{
    private static readonly SmallWindow View = new();
    public static Painting Ground { get; } = View.Background("small-window");
    public static Painting LightInTheGap { get; } = View.Part("light-in-the-gap");
    public static Painting DarkroomKeyOnItsNail { get; } = View.Part("darkroom-key-on-its-nail");
    public static Painting PoleInTheGap { get; } = View.Part("pole-in-the-gap");
    public static Painting HookOnThePole { get; } = View.Part("hook-on-the-pole");
    public static Painting LampAtTheGap { get; } = View.Part("lamp-at-the-gap");

    protected override void Behind(Painter p) => LibraryGrounds.Treasury(p);

    protected override void Build(Set set)
    {
        set.Put(LibraryFurniture.WindowAjar, 0, 29, 0);
        // Has to share the window's place, or the light would miss the gap.
        set.Apart("light-in-the-gap", LibraryFurniture.LightBehindWindow, 0, 29, 0);
        set.Apart("darkroom-key-on-its-nail", LibraryFinds.DarkroomKey, -9, 5, -20, turn: 10, scale: 1.05f);
        set.Apart("pole-in-the-gap", LibraryFinds.Pole, 31, 50, 18, nod: -22, roll: -32, scale: 0.95f);
        set.Apart("hook-on-the-pole", LibraryFinds.Hook, -12.6f, -16, -5, nod: -10, roll: 148, scale: 0.9f);
        set.Apart("lamp-at-the-gap", LibraryFinds.ColdLamp, -14, 26, 4, scale: 1.1f);
    }
}
