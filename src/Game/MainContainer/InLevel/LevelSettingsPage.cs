using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common;
using UTF;

namespace Orvel_Kestrin;

/// <summary>The settings inside a level, and the ways out of it.</summary>
public sealed class LevelSettingsPage : Component
{
    private bool leadsToStore;
    private Action? wayOut;

    public GameManager? GameManager;
    public Panel? Panel;
    public PushButton? LevelsButton, HomeButton, StoreButton, SupportButton, ReloadAssetsButton, ResetButton;

    public Toggle? GlitterButton;

    /// <summary>Asked before everything done in the level is lost.</summary>
    public Question? ResetQuestion;

    /// <summary>Asked instead in a race, which is lost by whoever leaves it.</summary>
    public Question? RaceQuestion;

    private static DataManager Data => DataManager.Instance;

    public void OpenSettingsPage()
    {
        SupportButton!.Object.SelfShown = WeblinkManager.Community.Count > 0;
        ReloadAssetsButton!.Object.SelfShown = !UtilityClass.CheckIsCurrentIsOfflineSendedData(Data.gameData.CurrentLevel);
        GlitterButton!.IsSet = Data.gameData.glitterConfirmation;
        Panel!.Whole!.Show();
    }

    public void GoHome()
    {
        var (chapter, level, progress) = Place;
        UtilityClass.AnalyticsLevelExitToHomeEvent(chapter, level, progress);
        GameManager!.GoHome();
    }

    /// <summary>To the main menu, which opens the levels of the chapter at once.</summary>
    public void GoToLevelsPage()
    {
        var (chapter, level, progress) = Place;
        UtilityClass.AnalyticsLevelExitToLevelsEvent(chapter, level, progress);
        UtilityData.mainMenuId = 1;
        GoHome();
    }

    public void OpenStorePage()
    {
        leadsToStore = true;
        Panel!.Close();
    }

    public void Support() => PopUpPage.ShowPopup(POPUPID.COMMUNITYPAGE);

    /// <summary>Fetches the level anew; the player goes on where he is.</summary>
    public void ReloadAssets()
    {
        GameManager!.OnHome();
        Data.ReloadLevel();
    }

    public void ResetLevel() => GameManager!.ResetCurrentLevel();

    protected override void Created()
    {
        Panel!.Closed.Add(GameManager!.CloseSettingsPage);
        Panel.Closed.Add(Data.InvokeUIUpdate);      // the level has a copy of the settings
        Panel.Closed.Add(GoOn);
        GlitterButton!.Changed.Add(isOn =>
        {
            Data.SetGlitter(isOn);
            UtilityClass.AnalyticsCLICK_GLITTER();
        });
        LevelsButton!.Clicked.Add(() => Leave(GoToLevelsPage));
        HomeButton!.Clicked.Add(() => Leave(GoHome));
        StoreButton!.Clicked.Add(OpenStorePage);
        SupportButton!.Clicked.Add(Support);
        ReloadAssetsButton!.Clicked.Add(() => Leave(ReloadAssets));
        ResetButton!.Clicked.Add(() => Leave(ResetLevel, ResetQuestion!.Ask));
        ResetQuestion!.Go!.Clicked.Add(ResetLevel);
        ResetQuestion.Stay!.Clicked.Add(ResetQuestion.Panel!.Close);
        RaceQuestion!.Go!.Clicked.Add(() => wayOut!());
        RaceQuestion.Stay!.Clicked.Add(RaceQuestion.Panel!.Close);
    }

    /// <param name="otherwise">What happens where no race is lost by it; the same without one.</param>
    private void Leave(Action way, Action? otherwise = null)
    {
        wayOut = way;
        if (CurrentActiveChallenge.IsInChallenge)
            RaceQuestion!.Ask();
        else
            (otherwise ?? way)();
    }

    // The level has gone on by then, and rests once more.
    private void GoOn()
    {
        if (leadsToStore)
            Data.GoToStore(StorePageID.Coin);
        leadsToStore = false;
    }

    private static (EnumLevelCategory Chapter, int Level, int Progress) Place =>
        (Data.gameData.CurrentLevelCategory, UtilityClass.GetCurrentLevelNumberFromCategory(Data.gameData.CurrentLevelCategory, Data.gameData.CurrentLevel),
            (int)SaveManager.LevelData.currentLevelProgress);
}
