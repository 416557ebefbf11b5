using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtPlasterHead()
    {
        var head = ZoomShot(1, store.Area("plaster head", 440, 480, 140, 190), Blank.View("head-view"));
        var key = head.Collectable(CabinetKey, Blank.Part("cabinet-key")).Hidden();
        var jaw = head.Part(Blank.Part("jaw"));
        StepsIn(0, head).Click(jaw).Hides(jaw).Shows(key).Started.Says(Line(52));
    }
}
