namespace BrindleCove.Content.Pell1.Level13;

// Things of the bar, seen from near: five flasks, what other things hold, and the cradle in which all is mixed.
public sealed partial class Level13Scene
{
    private void InHerHands()
    {
        InNotebook();
        InFlasks();
        InLampGlass();
        InJamTube();
        InFile();
        OnRecipe();
        InCradle();
    }
}
