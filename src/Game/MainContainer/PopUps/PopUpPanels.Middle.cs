/*
 * Fills the row between a panel's text and its answers. PopUpPage.Ask hands the row to the panel's
 * Middle before it shows the question, and hides it for a panel that has none. The tick and the
 * switch act at once through their deeds, whatever the answer, while the ways to coins first close
 * the page by its safe answer.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

// What stands between the text of a panel and its answers.
internal static partial class PopUpPanels
{
    private static void Progress(SceneObject row)
    {
        // The f keeps the fraction: 70 percent gives 0.7, where whole numbers would give 0.
        row.ProgressBar(LevelProgress / 100f).Sized(456, 24);
        row.Write($"{LevelProgress}%", TextStyles.Figure).Sized(64, 32);
    }

    private static void Earned(SceneObject row, StorePageID kind, int count)
    {
        row.Icon(kind).Sized(56, 56);
        row.Write($"{count}", TextStyles.Figure.At(34)).Sized(40, 56).Fitting();
    }

    /// <summary>With what the player has of it.</summary>
    private static void Price(SceneObject row, StorePageID kind, int count)
    {
        Earned(row, kind, count);
        row.Write(LocalizationManager.Localize("Mini_Owned", Data.Owned(kind)), TextStyles.Body, Palette.Paper300).Sized(60, 56).Fitting(260);
    }

    /// <summary>
    /// Keeps the price for later and returns what fills the row. What the player owns is read only
    /// when a panel opens, so it is up to date.
    /// </summary>
    private static Action<SceneObject> Coins(int price) => row => Price(row, StorePageID.Coin, price);

    private static void DontAskAgain(SceneObject row) =>
        row.TickRow("PopUp_Hint_DontAsk", !Data.gameData.NeedHintConfirmation).Changed.Add(SetDontAskAgain);

    private static void GlitterSwitch(SceneObject row) =>
        row.SwitchRow(Signs.Star, "PopUp_Glitter", Data.gameData.glitterConfirmation).Changed.Add(SetGlitter);

    /// <summary>Other ways than the store. In a level there are no toys.</summary>
    private static void WaysToCoins(SceneObject row)
    {
        var host = GameHost.Current;
        Way("Store_Exchange", () => Page.Open<ConverterPage>(host));
        if (Data.gameData.isPlayerInLevel == 0)
            Way("Mini_Hub", () => EarnedCoinsMainMenu.Open(host));

        void Way(string name, Action open) => row.Button(name, size: 24).Sized(270, 72).Clicked.Add(() =>
        {
            // Closing comes first, so that the other page doesn't open while this pop-up still
            // counts as open and pages below ignore input.
            row.GetAbove<PopUpPage>()!.Close();
            open();
        });
    }

    /// <summary>Who leaves may like another game.</summary>
    private static void OtherGame(SceneObject row) => row.Promotion(isFlat: true, whole: row).Sized(460, 150);

    private static void CommunityLinks(SceneObject row)
    {
        const int columns = 3;
        const float height = 60, spacing = 12;
        var places = WeblinkManager.Community;
        // Rounds up: 7 places in 3 columns make (7 + 2) / 3 = 3 lines. No spacing follows the last
        // line, so the table is 3 * 72 - 12 = 204 high.
        var lines = (places.Count + columns - 1) / columns;
        var table = row.Table(height, columns, spacing: spacing).Sized(712, lines * (height + spacing) - spacing);
        foreach (var place in places)
            table.Button(place.Name, size: 23).Clicked.Add(() => WeblinkManager.OnLinkClick(place));
    }
}
