namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void OnRecipe()
    {
        InnerPanel(10, Recipe, Blank.View("recipe-panel"));
    }
}
