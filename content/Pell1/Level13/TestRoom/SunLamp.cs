using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtSunLamp()
    {
        var lamp = ZoomShot(19, test.Area("sun lamp", 560, 250, 180, 290), Blank.View("lamp-view"));
        var shine = StepsIn(9, lamp, inOrder: true);
        var awake = lamp.Collectable(EyeGlass, Blank.Part("eye-glass", 1000, 400)).Hidden();
        shine.Drop(Bulb, Blank.Part("socket", 300)).Says(Line(13));
        shine.Drop(Lens, Blank.Part("lens-ring", 500)).Says(Line(14));
        shine.Drop(DarkGlass, Blank.Part("beam", 700)).Says(Line(15)).Shows(awake);
    }
}
