namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtOldLamps()
    {
        ZoomShot(5, store.Area("old lamps", 990, 400, 210, 170), Blank.View("lamps-view")).Collectable(Spirit, Blank.Part("spirit"));
    }
}
