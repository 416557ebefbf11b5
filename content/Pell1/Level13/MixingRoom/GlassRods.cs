namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtGlassRods()
    {
        ZoomShot(12, mixing.Area("rods in a vase", 380, 480, 100, 170), Blank.View("rods-view")).Collectable(Rod, Blank.Part("rod"), uses: 4);
    }
}
