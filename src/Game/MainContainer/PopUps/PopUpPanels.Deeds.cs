/*
 * Carries out what a yes sets off and works out the figures that panels tell. The table in this
 * class names these members in its entries, so a figure is read when PopUpPage puts a panel
 * together, and a deed runs from its Answer, after the page has switched itself off and closed.
 * Levels hear of an answer through delegates on the data hub, which may have no subscriber.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common;
using UTF;

namespace Orvel_Kestrin;

// What the answers do, and the figures that the panels tell.
internal static partial class PopUpPanels
{
    /// <summary>
    /// Looked up anew at each use, so no entry of the table holds on to an instance.
    /// </summary>
    private static DataManager Data => DataManager.Instance;

    /// <summary>Percent of the open level.</summary>
    public static int LevelProgress => (int)SaveManager.LevelData.currentLevelProgress;

    /// <summary>
    /// Goes by the level that the player wants to open, so currentLevelForPurchase has to be set
    /// before the panel is shown.
    /// </summary>
    private static int ThatLevel =>
        UtilityClass.GetCurrentLevelNumber(Data.gameData.CurrentLevelCategory, Data.gameData.currentLevelForPurchase);

    /// <summary>
    /// In a challenge this is told at any progress, because ShowPopup swaps in the late panel only
    /// outside one.
    /// </summary>
    private static string WhatStays =>
        LocalizationManager.Localize(CurrentActiveChallenge.IsInChallenge ? "PopUp_QuitRace_Text" : "PopUp_QuitLevel_Text");

    /// <summary>
    /// StorePageID has to be set before the panel opens, and a yes reads it again to choose the
    /// store page. Coins and other kinds take the last case.
    /// </summary>
    private static string WhatIsShort => LocalizationManager.Localize(UtilityData.StorePageID switch
    {
        StorePageID.Key => "Pell_C_B167",
        StorePageID.Hint => "Pell_C_PopUp_Hint",
        StorePageID.Skip => "Pell_C_PopUp_Skip",
        StorePageID.Video => "Pell_C_PopUp_Video",
        _ => "Pell_C_B166",
    });

    private static void QuitGame() => GameHost.Current.QuitRequested = true;

    private static void QuitLevel()
    {
        var (host, game) = (GameHost.Current, Data.gameData);
        Data.OnHome?.Invoke();
        PageChange.Through(host, () => host.Scenes.Load(UtilityData.newMainMenuSceneName));
        if (game.newPromotionScenarioCompleted is 5 or 6)
        {
            game.appExit++;
            Data.SaveGameData();
        }
        UtilityClass.AnalyticsLevelExitToLevelQuitEvent(
            game.CurrentLevelCategory, UtilityClass.GetCurrentLevelNumberFromCategory(game.CurrentLevelCategory, game.CurrentLevel), LevelProgress);
        // Not awaited, so going home doesn't wait for it.
        _ = Data.OnChallengeLeftAsync();
    }

    /// <summary>
    /// The table pays in the argument, so isPaid is already the outcome. If DeductKeys gives false,
    /// StorePageID becomes Key before the second panel opens, as that one takes its text and its
    /// store page from there.
    /// </summary>
    private static void Unlock(bool isPaid, StorePageID currency)
    {
        if (isPaid)
        {
            Data.EnableLevel();
            return;
        }
        UtilityData.StorePageID = currency;
        PopUpPage.ShowPopup(PopPageID.NOT_ENOUGH_COINS);
    }

    /// <summary>The level takes the coins and helps; then it is told what the level has cost so far.</summary>
    private static void Spend(Action? help)
    {
        help?.Invoke();
        var level = Data.gameData.CurrentLevel;
        // Levels count from 1 and entries from 0, so level 3 reads entry 2. A level beyond the
        // list reports the default value instead of throwing.
        UtilityClass.AnalyticsCoinsSpent(Data.levelData.GoldCoinsSpent.ElementAtOrDefault(level - 1), level);
    }

    private static void ShowWalkthrough()
    {
        UtilityClass.AnalyticsWalkthrough(Data.gameData.CurrentLevel);
        Data.ShowLevelWalkthrough?.Invoke();
    }

    private static void PayWalkthrough()
    {
        Spend(Data.OnWalkthrough);
        UtilityClass.AnalyticsWalkthrough(Data.gameData.CurrentLevel);
    }

    /// <summary>
    /// The mark is saved before the page opens, so it stands for the yes and not for a rating
    /// given.
    /// </summary>
    private static void Rate()
    {
        Data.gameData.rateUs = 1;
        Data.SaveGameData();
        Links.Show(UtilityData.rateUsUrl);
    }

    private static void Review()
    {
        Data.gameData.CanShowRateUs = true;
        Data.SaveGameData();
        InAppReviewManager.Instance?.RequestReview();
    }

    private static void ShowMoreGames()
    {
        Links.Show(UtilityData.moreGamesUrl);
        UtilityClass.AnalyticsMoreGames();
    }

    /// <summary>
    /// Two fields hold one choice in opposite senses: a tick writes 1 and false, no tick 0 and
    /// true. It is saved with the tick, whichever answer follows.
    /// </summary>
    private static void SetDontAskAgain(bool isSet)
    {
        (Data.gameData.noNeedHintConfirmation, Data.gameData.NeedHintConfirmation) = (isSet ? 1 : 0, !isSet);
        Data.SaveGameData();
        if (isSet)
            UtilityClass.AnalyticsHintDeductionPopUp(isOn: false);
        Data.OnToggleNeedHint?.Invoke(!isSet);
    }

    private static void SetGlitter(bool isOn)
    {
        Data.SetGlitter(isOn);
        Data.InvokeUIUpdate();
    }
}
