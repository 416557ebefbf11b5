using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtMainSwitches(ZoomShot locker)
    {
        var openInRoom = cellar.ByLight.Part(CellarRoom.LockerOpen).Hidden();
        var upInRoom = cellar.ByLight.Part(CellarRoom.SwitchesUp).Hidden();
        var switches = ZoomShot(23, cellar.ByLight.Area("main switches", 1120, 260, 220, 320).Hidden(), MainSwitches.Ground);
        switches.Opened.Calls(script.TurnOnGlow);
        var steps = StepsIn(12, switches);
        foreach (var up in new[] { MainSwitches.Up1, MainSwitches.Up2, MainSwitches.Up3, MainSwitches.Up4 })
        {
            var lever = switches.Over(up);
            var raised = switches.Part(up).Hidden();
            steps.Click(lever).Says("Pell_L1_Inter_28").Sounds(HouseSounds.LampOn)
                .Plays(0.3f, clip => clip.Appear(raised))
                .Hides(lever)
                .Started.Calls(script.AllSwitchTurnOnAllThingsWillBeWork);
        }
        script.BG3WireSolvingHaCompleted.Hides(locker).Shows(openInRoom, switches);
        script.TurnOnAllLights.Hides(locker, switches).Shows(upInRoom);
    }
}

/// <summary>Four porcelain switches, all down. Each has a picture of its lever up, with its lamp alight.</summary>
internal sealed class MainSwitches() : CloseUp(HouseLight.Cellar)
{
    private const int Count = 4;

    private static readonly MainSwitches View = new();
    public static Painting Ground { get; } = View.Background("main-switches");
    /// <summary>Switch 1, up.</summary>
    public static Painting Up1 { get; } = View.Part("main-switches-up-1");
    /// <summary>Switch 2, up.</summary>
    public static Painting Up2 { get; } = View.Part("main-switches-up-2");
    /// <summary>Switch 3, up.</summary>
    public static Painting Up3 { get; } = View.Part("main-switches-up-3");
    /// <summary>Switch 4, up.</summary>
    public static Painting Up4 { get; } = View.Part("main-switches-up-4");

    private static SKRect PlaceOf(int number) => new SKRect(196, 260, 1064, 680).Cell(number, Count, 1, 66);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, HouseMaterials.CellarBrick, 210, 92, 12);
            for (var i = 0; i < Count; i++)
                p.Pipe(PlaceOf(i).MidX, -20, PlaceOf(i).MidX, 100, 34, Material.Steel.Lit(-0.1f));
            var plate = new SKRect(110, 84, 1150, 764);
            p.Plate(plate, HouseMaterials.CellarIron, 16, 8);
            p.Rivets(plate, 30, 12, Material.Steel);
            p.Sink(plate.Shrink(56), 4, 12);
            for (var i = 0; i < Count; i++)
                Switch(p, PlaceOf(i), isUp: false);
        });
        for (var i = 0; i < Count; i++)
        {
            var place = PlaceOf(i);
            s.Apart($"main-switches-up-{i + 1}", p => Switch(p, place, isUp: true));
        }
    }

    private static void Switch(Painter p, SKRect r, bool isUp)
    {
        p.Lever(r, isUp);
        var (x, y) = (r.MidX, r.Top - 56);
        using (var seat = Paths.Circle(x, y, 32))
            p.Form(seat, Material.Brass, 4, 4);
        p.Ball(x, y, 22, new Material(isUp ? new(255, 206, 110) : new(86, 78, 70), Grain.None, Gloss: 0.6f));
        if (!isUp)
            return;
        using var lamp = Paths.Circle(x, y, 22);
        p.Shining(lamp, 0.9f);
        p.Later(q => q.Glow(x, y, 84, new(255, 190, 90), 0.6f));
    }
}
