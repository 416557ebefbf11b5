using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common;
using UTF;

namespace Orvel_Kestrin;

/// <summary>The shell inside a level: its pages, what rewards bring, and where the player goes when he leaves.</summary>
public sealed partial class GameManager : BaseGameManager
{
    /// <summary>Seconds of play in which a player has only had a look.</summary>
    private const float Glance = 20;

    private bool hasEnded;

    public LevelSettingsPage? LevelSettingsPage;

    /// <summary>Answers each click, wherever it goes: it must not tell what can be found there.</summary>
    public Particles? ClickEffect;

    private static DataManager Data => DataManager.Instance;

    /// <summary>The level's own door to the shell. A level makes it while it opens.</summary>
    private PellGameManager Level => Find<PellGameManager>()!;

    // ---- pages

    public override void OpenSettingsPage() => LevelSettingsPage!.OpenSettingsPage();

    public void CloseSettingsPage() => Level.CloseSettingsPage();

    /// <summary>The level rests until the player comes back.</summary>
    public override void OpenStorePage() => Page.Open<StorePage>(Host, store => Page.Of(store).Closed.Add(Level.CloseStorePage));

    public override void SetStorePageID(StorePageID storePageID) => UtilityData.StorePageID = storePageID;

    public override void ShowPopUpPage(PopPageID panelID) => PopUpPage.ShowPopup(panelID);
    public override void ShowPopUpPage(PopUpPageID popUpPageID) => PopUpPage.ShowPopup(popUpPageID);
    public override void ShowNeededGoldCoinCount(int neededGoldCoinCount) => UtilityData.WatchAdTimesCount = neededGoldCoinCount;
    public override void ShowNeededSkipCount(int neededSkipCount) => UtilityData.WatchAdTimesCount = neededSkipCount;
    public override void ShowRewardedAds(int id) => RewardedAdRequest.Begin((AdvertReward)id);

    // ---- ways out of the level

    public override void LoadCongratulationsPage(int id, float timer) => End((LevelEnd)id, timer);

    /// <summary>A friend's time has run out. The level's own saves never knew of the challenge.</summary>
    public void LoseChallenge(float seconds) => End(LevelEnd.Late, seconds);

    /// <summary>Keeps the player's place and goes to the main menu.</summary>
    public void GoHome()
    {
        OnHome();
        PageChange.Through(Host, () => Host.Scenes.Load(UtilityData.newMainMenuSceneName));
    }

    /// <summary>The player leaves for now: his place in the level is kept.</summary>
    public void OnHome()
    {
        _ = Data.OnChallengeLeftAsync();
        KeepPlace();
    }

    /// <summary>The level begins from scratch.</summary>
    public void ResetCurrentLevel()
    {
        _ = Data.OnChallengeLeftAsync();
        Level.ResetCurrentLevel();
        Data.ResetFirstTaskShown(Data.gameData.CurrentLevel);
        Data.OpenLevel(Data.gameData.CurrentLevel);
    }

    public void SkipCurrentLevel() => Level.OnClickLevelSkip();

    protected override void Created()
    {
        (UtilityData.analyticsInstantiated, UtilityData.LEVEL_SKIPED) = (1, 0);
        UtilityClass.AnalyticsLevelStart(Data.gameData.CurrentLevel);
        Data.OnHome += KeepPlace;
        Data.ShowLevelSkip += SkipCurrentLevel;
    }

    protected override void Frame()
    {
        if (!Host.Pointer.WentDown || Pace.IsCalm(Host) || Camera.Showing(ClickEffect!.Object) is not { } camera)
            return;
        ClickEffect.Object.Position = camera.ScreenToWorld(Host.Pointer.Position);
        ClickEffect.Restart();
    }

    protected override void Destroyed()
    {
        BaseDataManager.Instance?.OnHome -= KeepPlace;
        BaseDataManager.Instance?.ShowLevelSkip -= SkipCurrentLevel;
        // The level may open again at once, and then for the player himself.
        if (CurrentActiveChallenge.CurrentChallenge is { ChallengeStatus: "Quit" })
            CurrentActiveChallenge.End();
    }

    private void KeepPlace()
    {
        Level.GoHome();
        if (Find<TimerManager>() is { Timer: < Glance })
            Data.ForgetGlance();
    }

    private void End(LevelEnd end, float seconds)
    {
        if (hasEnded)
            return;
        hasEnded = true;
        UtilityData.LEVEL_SKIPED = end is LevelEnd.Skipped ? 1 : 0;
        UtilityClass.AnalyticsLevelEnd(Data.gameData.CurrentLevel);
        Data.EndLevel(end, (int)seconds);
        ClickEffect!.Object.Hide();
        if (end is LevelEnd.Completed)
            Data.LastPicture = Find<BaseLevelManager>()?.TakePicture();
        PageChange.Through(Host, () => Host.Scenes.Load(UtilityData.congratulationPage));
    }
}
