using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private void AtHermitCrab()
    {
        var crab = ZoomShot(28, reef.Area("hermit crab", 700, 790, 170, 130), Blank.View("crab-view"));
        StepsIn(15, crab).Drop(EggCup, Blank.Part("sand")).Says(Line(37)).Shows(crab.Collectable(Knob, Blank.Part("knob", 900)).Hidden()).Completed.Says(Line(38));
    }
}
