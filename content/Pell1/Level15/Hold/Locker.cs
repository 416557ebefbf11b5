using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private Solving nodLock = null!;

    private void AtLocker()
    {
        var locker = ZoomShot(7, hold.Area("locker", 1110, 300, 220, 540), Blank.View("locker-view"));
        var gear = locker.Group("what hangs in it").Hidden();
        gear.Collectable(Helmet, Blank.Part("helmet", 300));
        gear.Collectable(AirBottles, Blank.Part("air", 800));
        var wheels = new NodLock();
        nodLock = Lock(5, locker, wheels, script.BG_3_Solving_27_solving_Completed, tips: 8).Lacks(Line(32));
        (script.BG3Solving_27, script.lockerLock, script.gear) = (wheels.Board, nodLock, gear);
    }
}

/// <summary>How often does the brass captain nod?</summary>
public sealed class NodLock() : Keypad("1221", "OnBG3SolvingCompleted", hint: 74)
{
    protected override Painting Plate { get; } = PlateOf("nods-plate", Mood.Lamplight, Material.Steel, "captain-hat-profile", "captain-hat-profile", "captain-hat-profile", "captain-hat-profile");
}
