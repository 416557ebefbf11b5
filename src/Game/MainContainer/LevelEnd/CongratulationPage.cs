using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// The page at the end of a level: how it went, what it has earned, and where to go from here. It only shows what was recorded when the
/// level ended.
/// </summary>
public sealed class CongratulationPage : Component
{
    /// <summary>Seconds until the stars fall.</summary>
    private const float FirstStar = 0.6f;

    public LocalizeText? CongratsText;
    public Label? CurrentLevelText, CurrentLevelScoreText, CurrentLevelTimeText;
    public Counter? StarCountText;
    public StarRow? Stars;

    /// <summary>Light behind the stars.</summary>
    public Image? Rays;

    public PushButton? HomeInternet, ResetInternet, NextInternet;

    /// <summary>What the level has earned, with the buttons that take it.</summary>
    public SceneObject? CommonClaimRewardObject;

    /// <summary>Stands there when there is nothing to take.</summary>
    public LocalizeText? NoRewardText;

    public PushButton? ClaimBtnReward, DoubleClaimBtnReward;
    public Label? KeyRewardText, CommonGoldCoinRewardText;
    public SceneObject? GoldCoinReward;
    public CollectEffect? CommonGoldCoinCollectEffect, CommonGoldKeyCollectEffect;

    private static DataManager Data => DataManager.Instance;
    private static GameData Game => Data.gameData;
    private static LevelScore Score => LevelScore.Of(Data.LastEnd, Game.lastLevelCompletedTime);

    public void NextLevel()
    {
        var finished = Game.CurrentLevel;
        switch (Data.OpenLevel(finished + 1))
        {
            case LevelAnswer.Opens: Leave(finished); break;
            case LevelAnswer.Locked: PopUpPage.ShowPopup(POPUPID.PURCHASENEXTLEVEL); break;
            case LevelAnswer.ComingSoon: PopUpPage.ShowPopup(POPUPID.COMING_SOON_PANEL); break;
        }
    }

    /// <summary>Plays the same level again; a friend's challenge goes on with another try.</summary>
    public void ResetLevel()
    {
        Data.TakeLevelReward();
        CurrentActiveChallenge.IsRetry = CurrentActiveChallenge.IsInChallenge;
        Data.OpenLevel(Game.CurrentLevel);
    }

    public void LoadHomePage()
    {
        Leave(Game.CurrentLevel);
        PageChange.Through(Host, () => Host.Scenes.Load(UtilityData.newMainMenuSceneName));
    }

    public void NormalClaim()
    {
        var (keys, coins) = (Game.levelEndKeys, Game.levelEndCoins);
        Data.TakeLevelReward();
        CommonClaimRewardObject!.Require<Group>().FadeTo(0, Pace.PanelCloses).InRealTime();
        CommonClaimRewardObject!.Require<Group>().TakesHits = false;
        if (coins > 0)
            CommonGoldCoinCollectEffect!.ScaleAndMove();
        if (keys > 0)
            CommonGoldKeyCollectEffect!.ScaleAndMove(Data.InvokeUIUpdate);
    }

    /// <summary>An advert doubles the keys.</summary>
    public void DoubleClaim() => Data.WatchAdvert(DataManager.DoubleKeysAdvert);

    protected override void Created()
    {
        HomeInternet!.Clicked.Add(LoadHomePage);
        ResetInternet!.Clicked.Add(ResetLevel);
        NextInternet!.Clicked.Add(NextLevel);
        ClaimBtnReward!.Clicked.Add(NormalClaim);
        DoubleClaimBtnReward!.Clicked.Add(DoubleClaim);
        Data.OnLevelUnlocked += NextLevel;
        Data.RewardedIntertitialAdsDoubleEvent += DoubleAdCompleted;
        Report();
        ShowResult();
    }

    protected override void Started() => Run(LandStars());

    protected override void Destroyed()
    {
        if (BaseDataManager.Instance is not DataManager data)
            return;
        data.OnLevelUnlocked -= NextLevel;
        data.RewardedIntertitialAdsDoubleEvent -= DoubleAdCompleted;
    }

    private void ShowResult()
    {
        var (end, chapter) = (Data.LastEnd, Game.CurrentLevelCategory);
        CongratsText!.LocalizationKey = end switch { LevelEnd.Completed => "LevelEnd", LevelEnd.Skipped => "LevelEnd_Skipped", _ => "LevelEnd_Late" };
        CurrentLevelText!.Text = LocalizationManager.Localize("Menu_Where",
            LocalizationManager.Localize(UtilityClass.GetLevelCategoryProperName(chapter)), UtilityClass.GetCurrentLevelNumber(chapter, Game.CurrentLevel));
        CurrentLevelTimeText!.Text = UtilityClass.SecondsToHoursFormat(Game.lastLevelCompletedTime);
        CurrentLevelScoreText!.Text = $"{Score.Points:#,0}";
        StarCountText!.Value = Game.TotalStarCount;
        (Stars!.Won, Rays!.Opacity) = (0, 0);

        KeyRewardText!.Text = $"{Game.levelEndKeys}";
        CommonGoldCoinRewardText!.Text = $"{Game.levelEndCoins}";
        GoldCoinReward!.SelfShown = Game.levelEndCoins > 0;
        CommonClaimRewardObject!.SelfShown = Game.levelEndKeys > 0;
        NoRewardText!.LocalizationKey = end switch { LevelEnd.Completed => "", LevelEnd.Skipped => "LevelEnd_Skipped_Text", _ => "LevelEnd_Late_Text" };
        DoubleClaimBtnReward!.Object.SelfShown = Deployment.Current.HasAdverts;
        NextInternet!.Object.SelfShown = end is not LevelEnd.Late && !UtilityClass.CheckItIsLastLevelOfCategory(chapter, Game.CurrentLevel);
    }

    private IEnumerator<Wait> LandStars()
    {
        if (Score.Stars == 0)
            yield break;
        yield return Wait.RealSeconds(FirstStar);
        Rays!.FadeTo(1, Pace.Star * Score.Stars).InRealTime();
        yield return Wait.For(Stars!.Land(Score.Stars));
    }

    private void DoubleAdCompleted()
    {
        Game.levelEndKeys *= 2;
        NormalClaim();
    }

    /// <summary>Nothing that belongs to the finished level is needed any more.</summary>
    private static void Leave(int finished)
    {
        Data.TakeLevelReward();
        if (CurrentActiveChallenge.IsInChallenge)
            CurrentActiveChallenge.End();
        // Whoever has fetched the whole chapter wants to have it here.
        if (!Game.DownloadedPellChapters.Contains((int)UtilityClass.GetCategoryFromLevelNumber(finished) + 1))
            AddressableDownloadManager.Instance!.DeletePellLevel(finished);
    }

    private static void Report()
    {
        (Game.previousCompletedLevel, Game.previousLevelCategory) = (Game.CurrentLevel, Game.CurrentLevelCategory);
        if (Data.LastEnd is LevelEnd.Late)
            return;
        var (chapter, level) = (Game.CurrentLevelCategory, UtilityClass.GetCurrentLevelNumberFromCategory(Game.CurrentLevelCategory, Game.CurrentLevel));
        if (Game.LevelsCompleted.Contains(Game.CurrentLevel))
            UtilityClass.AnalyticsLevelCategoryLevelCompletedEvent(chapter, level);
        else
        {
            Game.LevelsCompleted.Add(Game.CurrentLevel);
            UtilityClass.AnalyticsLevelCategoryFirstTimeLevelCompletedEvent(chapter, level);
        }
        Data.UpdateProgress(DeviceId.Current, level, 100, UtilityData.gameName);
        Data.LogLevelActivity(DeviceId.Current, UtilityData.gameName, level, "completed");
        Data.SaveGameData();
        GooglePlaySaveManager.SaveGame();
    }
}
