using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private void AtSlippers()
    {
        var slippers = ZoomShot(25, hold.Area("slippers", 470, 700, 170, 110), Blank.View("slippers-view"));
        var toy = slippers.Collectable(ToyCrate, Blank.Part("toy-crate")).Hidden();
        var slipper = slippers.Part(Blank.Part("slipper"));
        StepsIn(9, slippers).Click(slipper).Hides(slipper).Shows(toy).Started.Says(Line(29));
    }
}
