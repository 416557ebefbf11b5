using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_5;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    /// <summary>A hood, a dome, and a lock with four empty glasses over its wheels. She only wants to read.</summary>
    private void AtHoodedStand()
    {
        var onStand = cockpit.Part(CockpitRoom.LogOnItsStand);
        var dome = cockpit.Group("glass dome");
        dome.Part(CockpitRoom.GlassOverTheLog);
        var under = dome.Area("log under its dome", 572, 528, 164, 134).Says(Line(85)).Hidden();
        var wheels = ZoomShot(24, dome.Area("lock of the dome", 742, 494, 186, 168).Hidden(), HoodedStand.Ground);
        var keypad = new HoneyKeypad();
        wheels.Refuses(Line(54), TinyKey);
        logLock = Lock(4, wheels, keypad, script.FinalZS).Tips(-1, 3).LacksParts(Line(54));
        script.liquidsolving = keypad.Board;
        script.stuck = wheels.Area("stuck", 106, 78, 1048, 706).Says(Line(54));
        Glasses(wheels);

        var leather = cockpit.Part(CockpitRoom.Hood);
        var hood = ZoomShot(21, cockpit.Area("hooded stand", 590, 480, 340, 270), LogCase.Ground);
        var (pages, pane) = (hood.Part(LogCase.Page).Hidden(), hood.Part(LogCase.Glass).Hidden());
        var cover = hood.Part(LogCase.Hood);
        StepsIn(21, hood).Click(cover).Sounds(HouseSounds.Cloth)
            .Plays(0.9f, clip => clip.Appear(pages, until: 0.5f).Appear(pane, until: 0.5f).Vanish(cover, 0.2f).Vanish(leather))
            .Hides(hood).Shows(under, wheels).ThenCloses(0.8f);
        (script.finalclue, script.FinalsolvingZSBTN) = (dome.Object, wheels.Trigger.Object);
        AtLogCase(onStand, cockpit.Part(CockpitRoom.HoneyLockSolved).Hidden());
    }

    /// <summary>Each honey goes into the glass with its rim, and sounds a note. The fourth frees the wheels.</summary>
    private void Glasses(ZoomShot wheels)
    {
        var fill = StepsIn(22, wheels);
        (int Wheel, Action Filled)[] honeys =
            [(1, script.redlqdrag), (3, script.greenlqdrag), (0, script.yellowdrag), (2, script.pinkdrag)];
        for (var honey = 0; honey < honeys.Length; honey++)
        {
            var (wheel, filled) = honeys[honey];
            var place = HoneyKeypad.PlaceOfGlass(wheel);
            var glass = wheels.Part(HoneyKeypad.FullGlasses[wheel], place.Left, place.Top).Hidden();
            var pour = fill.Drop(RedHoney + honey, place);
            pour.Says(Line(53)).Refuses(Line(86)).Sounds(FourNotes.OnGlass[honey]).Plays(1.1f, clip => clip.Appear(glass))
                .Hides(pour).Shows(cockpit.Part(CockpitRoom.HoneyInTheLock[wheel]).Hidden()).Started.Calls(filled);
        }
    }
}

/// <summary>What is behind the lock of the log.</summary>
internal sealed class HoodedStand() : CloseUp(ShipLight.Cockpit)
{
    private static readonly HoodedStand View = new();
    public static Painting Ground { get; } = View.Background("hooded-stand");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => p.Beyond(CockpitRoom.Ground, -700, -900, 1.9f));
    }
}

/// <summary>The code of the log: the corners of four crystals. Each wheel stands under a glass for honey.</summary>
public sealed class HoneyKeypad() : Keypad(Code, LevelManager_5.HoneyKeypadSolved, hint: 120)
{
    internal const string Code = "4365";

    private const int Width = 110, Height = 164;

    /// <summary>Full glasses, one for each wheel.</summary>
    public static IReadOnlyList<Painting> FullGlasses { get; } =
        [.. Enumerable.Range(0, 4)
            .Select(i => Cutout.Piece($"honey-keypad-full-{i}", Width, Height,
                p => ShipFittings.HoneyGlass(p, new SKRect(10, 9, Width - 10, Height - 9), i, isFull: true)))];

    protected override Painting Plate { get; } =
        PlateOf("honey-keypad-plate", ShipLight.Cockpit, Makings.Glaze(new(70, 122, 186)), wheels: 4, (p, i, x, y) =>
        ShipFittings.HoneyGlass(p, SKRect.Create(PlaceOfGlass(i).Location, PlaceOfGlass(i).Size).Shrink(10, 9),
            i, isFull: false), floor: new(240, 190, 92), relief: "honeypot", body: KeypadBody.Pot);

    public static SKRectI PlaceOfGlass(int wheel) => SKRectI.Create((int)Wheel(wheel, 4).X - Width / 2, 118, Width, Height);
}
