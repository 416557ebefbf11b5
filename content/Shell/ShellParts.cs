using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace BrindleCove.Content.Shell;

/// <summary>What several pages of the shell have.</summary>
internal static class ShellParts
{
    /// <summary>The name of the game in gold, where title and main menu show it.</summary>
    public static SceneObject GameTitle(this SceneObject page)
    {
        var title = page.AddChild("title").At(Side.TopStart, 96, 80, 620, 260);
        title.Write("Brindle", TextStyles.Display.At(124)).At(Side.TopStart, 0, 0, 600, 150);
        title.Write("Cove", TextStyles.Display.At(124)).At(Side.TopStart, 130, 108, 490, 150);
        return title;
    }
}
