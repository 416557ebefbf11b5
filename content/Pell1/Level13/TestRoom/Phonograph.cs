using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtPhonograph()
    {
        var phonograph = ZoomShot(22, test.Area("phonograph", 404, 600, 180, 264), Blank.View("phonograph-view"));
        var play = StepsIn(25, phonograph, inOrder: true);
        var crow = phonograph.Collectable(CrowTube, Blank.Part("crow-tube", 1000, 400)).Hidden();
        play.Drop(Cylinder, Blank.Part("axle", 300)).Says(Line(16));
        play.Drop(CleanTube, Blank.Part("horn", 700)).Says(Line(17)).Shows(crow);
    }
}
