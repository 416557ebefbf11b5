namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtBakingShelf()
    {
        var baking = ZoomShot(4, store.Area("baking shelf", 980, 230, 230, 130), Blank.View("baking-view"));
        baking.Collectable(Soda, Blank.Part("soda", 300));
        baking.Collectable(Vinegar, Blank.Part("vinegar", 700));
    }
}
