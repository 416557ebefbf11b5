using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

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
        drive.Area("sea", 1440, 250, 480, 200).AlsoTouchedAt(SKRectI.Create(1400, 672, 490, 96)).Says(Line(55));
        drive.Area("front door", 560, 400, 110, 260).Says(Line(56));
        OnTheWalls();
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
        TapDecoration(drive.Part(DriveRoom.CoatHook).Says("Pell_L2_CoatHook"), ShakeEffect.ShakeRotation, HouseSounds.LockNotch);
    }

    /// <summary>A house like a small ship has a lot to look at.</summary>
    private void OnTheWalls()
    {
        drive.Area("bridge", 330, 90, 420, 140).Says(Line(87));
        drive.Area("porthole", 425, 412, 114, 106).Says(Line(88));
        drive.Area("flower box", 412, 508, 134, 66).Says(Line(89));
        drive.Area("lamp over the gate", 966, 288, 90, 58).Says(Line(90));
        drive.Area("funnel", 806, 84, 110, 134).Says(Line(91));
        drive.Area("lifebelt", 1106, 166, 78, 60).Says(Line(92));
        drive.Area("way to the beach", 1768, 512, 150, 166).Says(Line(93));
        drive.Area("daisies", 1500, 768, 420, 180).Says(Line(94));
    }

    /// <summary>Nothing that the player has helps it; the pump is wanted elsewhere.</summary>
    private void Bicycle()
    {
        var bicycle = drive.Part(DriveRoom.Bicycle);
        var tyre = drive.Area("bicycle", 1062, 548, 230, 142).Says(Line(51));
        bicycle.PartOf(tyre);
        LooseSequence(tyre).Drop(-1).Refuses(Refusal(2), Pump);
    }
}
