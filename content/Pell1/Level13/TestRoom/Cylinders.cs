namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtCylinders()
    {
        ZoomShot(21, test.Area("box of cylinders", 520, 878, 264, 160), Blank.View("cylinders-view")).Collectable(Cylinder, Blank.Part("cylinder"));
    }
}
