using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using UTF;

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

    /// <summary>For states of pages: the player has done all that there is of a chapter, and more is still to come.</summary>
    /// <returns>The last level that he could play.</returns>
    public static int CatchUp()
    {
        var data = DataManager.Instance;
        var chapter = ChapterTable.All.First(chapter => chapter.Released > 0 && chapter.Released < chapter.Levels);
        data.gameData.CurrentLevelCategory = chapter.Category;
        Array.Fill(data.levelData.Find(chapter.Category)!.LevelCompleted, UtilityData.COMPLETED_STATE, 0, chapter.Released);
        data.InvokeUIUpdate();
        return chapter.First + chapter.Released - 1;
    }

    /// <summary>The upper edge of a page that covers the screen: the way back, its title, the wallet and the settings.</summary>
    /// <param name="opensInLevels">There the settings are others, so it has none.</param>
    /// <param name="isClear">The menu shimmers through: the wallet lies over that of the menu.</param>
    /// <param name="hasHelp">The wallet counts the help for toys, too.</param>
    public static Label Head(this SceneObject page, string title, string back = Signs.Back, bool opensInLevels = false, bool isClear = false, bool hasHelp = false)
    {
        page.RoundButton(back).At(Side.TopStart, 48, 36, 80, 80).GoingBack().Clicked.Calls(page.Require<Page>().Close);
        page.Wallet(fromEnd: opensInLevels && !isClear ? 48 : 152, hasHelp);
        if (!opensInLevels)
            page.RoundButton(Signs.Cog).At(Side.TopEnd, 48, 36, 80, 80).Opens<SettingsManager>();
        return page.Write(title, TextStyles.PageTitle.Shrinking(0.5f)).At(Side.TopStart, 152, 36, 760, 80);
    }

    /// <summary>As if the lists had named another game; its picture is what is seen now.</summary>
    public static void ShowOtherGame(GameHost host) => host.Scenes.Find<PromotionPlace>(includeHidden: true)!
        .Show(new("Hollowmere", "https://brindle-cove.example"), FullPromotionType.NewReleaseGame, host.TakePicture());

    /// <summary>The longest piece of news in the same place.</summary>
    public static void ShowNews(GameHost host) => host.Scenes.Find<PromotionPlace>(includeHidden: true)!.Show(new("News_Film", ""));
}
