namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtBoxOfLight()
    {
        var box = ZoomShot(6, test.Area("box of light", 1076, 870, 244, 156), Blank.View("light-view"));
        box.Collectable(Bulb, Blank.Part("bulb", 300));
        box.Collectable(Lens, Blank.Part("lens", 700));
    }
}
