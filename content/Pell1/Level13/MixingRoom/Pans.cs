namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtPans()
    {
        ZoomShot(17, mixing.Area("pans", 600, 740, 170, 140), Blank.View("pans-view")).Collectable(Lid, Blank.Part("lid"));
    }
}
