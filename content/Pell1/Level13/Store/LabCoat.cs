namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtLabCoat()
    {
        ZoomShot(0, store.Area("lab coat", 250, 370, 150, 330), Blank.View("coat-view")).Collectable(Notebook, Blank.Part("notebook"));
    }
}
