namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtSilverCups()
    {
        ZoomShot(16, mixing.Area("silver cups", 1230, 250, 190, 110), Blank.View("cups-view")).Collectable(Cup, Blank.Part("cup"));
    }
}
