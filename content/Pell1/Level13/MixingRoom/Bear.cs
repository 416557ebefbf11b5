namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtBear()
    {
        Errand(27, mixing, "bear", 390, 740, 150, 160, Blank.View("bear-view"), line: 32).Collectable(BowTie, Blank.Part("bow-tie"));
    }
}
