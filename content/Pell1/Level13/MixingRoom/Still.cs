using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtStill()
    {
        var still = ZoomShot(13, mixing.Area("still", 600, 330, 240, 330), Blank.View("still-view"));
        var distil = StepsIn(7, still, inOrder: true);
        var hot = still.Collectable(HotFlask, Blank.Part("hot-flask", 1000, 600)).Hidden();
        distil.Drop(Spirit, Blank.Part("burner", 300, 600)).Says(Line(2));
        distil.Drop(Chilli, Blank.Part("basket", 500, 200)).Says(Line(3));
        distil.Drop(ChilliFlask, Blank.Part("hook", 700, 400)).Says(Line(4));
        distil.Drop(Matches, Blank.Part("wick", 300, 500)).Says(Line(5)).Shows(hot).Started.Says(Line(53));
    }
}
