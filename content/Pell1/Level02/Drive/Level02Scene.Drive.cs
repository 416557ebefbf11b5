using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level02;

// The drive at sunrise: Grandfather's car, and all that it takes to get honey off a key.
public sealed partial class Level02Scene
{
    private Thing toGarage = null!;
    private Thing bookPage = null!;
    private Solving pattern = null!;
    private InnerPanel phoneScreen = null!;
    private Step wayIsKnown = null!;

    private void Drive()
    {
        drive.Area("sea", 1440, 250, 480, 200).Says(Line(55));
        drive.Area("front door", 560, 400, 110, 260).Says(Line(56));
        AtGarageDoor();
        Bicycle();
        AtCarWindow();
        AtCarBoot();
        AtRoseTrellis();
        AtHiveRoof();
        drive.Collectable(Pump, DriveRoom.Pump);
        drive.Collectable(Secateurs, DriveRoom.Secateurs);
        AtNightBell();

        HookOfWireAndCane();
        TeaInTheStick();
        KeyInTheHoney();
        TapDecoration(drive.Part(DriveRoom.CoatHook), ShakeEffect.ShakeRotation, HouseSounds.LockNotch);
    }

    /// <summary>Nothing that the player has helps it; the pump is wanted elsewhere.</summary>
    private void Bicycle()
    {
        drive.Part(DriveRoom.Bicycle);
        var tyre = drive.Area("bicycle", 1062, 548, 230, 142).Says(Line(51));
        LooseSequence(tyre).Drop(-1).Refuses(Refusal(2), Pump);
    }
}
