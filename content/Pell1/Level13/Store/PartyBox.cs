namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtPartyBox()
    {
        Errand(30, store, "party box", 1010, 740, 230, 160, Blank.View("party-box-view"), line: 31).Collectable(Umbrella, Blank.Part("umbrella"));
    }
}
