using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtInspectorsBed()
    {
        var bed = ZoomShot(11, mixing.Area("cradle", 1230, 400, 190, 160), Blank.View("cradle-view"));
        var wake = StepsIn(6, bed);
        var cradle = bed.Collectable(Cradle, Blank.Part("cradle")).Hidden();
        var asleep = bed.Part(Blank.Part("inspector-asleep"));
        wake.Drop(Popcorn, Blank.Part("nose")).Says(Line(9)).Refuses(Line(47)).Hides(asleep).Shows(cradle);
    }
}
