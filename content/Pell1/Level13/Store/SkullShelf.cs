namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtSkullShelf()
    {
        Errand(28, store, "skull shelf", 1320, 230, 190, 220, Blank.View("skull-shelf-view"), line: 30).Collectable(Syrup, Blank.Part("syrup"));
    }
}
