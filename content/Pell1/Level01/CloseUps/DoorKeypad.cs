using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The code lock of the steel door. A clock without hands stands above each wheel.</summary>
internal sealed class DoorKeypad() : CloseUp(HouseLight.Workshop)
{
    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Plate(Whole.Shrink(-20), Material.Steel.Lit(-0.2f), 0);
        WheelLock.Paint(p, Material.Steel.Lit(0.04f), []);
        for (var i = 0; i < WheelLock.Count; i++)
            p.EmptyClock(WheelLock.Window(i).MidX, WheelLock.SignHeight, 46);
    });
}
