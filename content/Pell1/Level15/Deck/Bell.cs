using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private void AtBell()
    {
        var bell = ZoomShot(1, deck.Area("bell", 610, 330, 110, 190), Blank.View("bell-view"));
        var leaf = bell.Collectable(Leaf, Blank.Part("calendar-leaf")).Hidden();
        var sock = bell.Part(Blank.Part("sock")).Says(Line(0));
        StepsIn(0, bell).Click(sock).Hides(sock).Shows(leaf).Completed.Says(Line(1));
        InnerPanel(0, Leaf, Blank.View("leaf-panel"));
    }
}
