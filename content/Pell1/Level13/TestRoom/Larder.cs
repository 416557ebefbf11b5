namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtLarder()
    {
        ZoomShot(18, test.Area("larder", 1292, 644, 84, 116), Blank.View("larder-view")).Collectable(Corn, Blank.Part("corn"));
    }
}
