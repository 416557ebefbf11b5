using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private void AtDesk() =>
        ZoomShot(13, library.Area("desk", 1290, 600, 150, 90), Blank.View("desk-view")).Collectable(Nozzle, Blank.Part("nozzle"));
}
