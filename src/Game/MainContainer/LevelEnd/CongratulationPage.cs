using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// The page at the end of a level: how it went, what it has earned, and where to go from here. It only shows what was recorded when the
/// level ended.
/// </summary>
public sealed partial class CongratulationPage : Component
{
    /// <summary>What the story has left behind. Page and harbour lie over and under it.</summary>
    public Photograph? Picture;

    /// <summary>What was won, and the ways on. It comes when the picture was seen.</summary>
    public SceneObject? Band;

    /// <summary>Time, score, reward and the best times: for whoever wants to know.</summary>
    public Panel? Details;
    public PushButton? DetailsButton;

    private bool isNewlyDone;
    private Routine? celebration;

    public PushButton? HomeInternet, ResetInternet, NextInternet;

    /// <summary>In the place of <see cref="NextInternet"/> at the end of a chapter.</summary>
    public PushButton? NextChapterButton;

    /// <summary>In the same place when there is nothing to go on with: whoever has done all that there is goes home.</summary>
    public PushButton? DoneButton;

    /// <summary>In the same place after a lost challenge: another try.</summary>
    public PushButton? AgainButton;

    /// <summary>Asks friends to beat the player's time.</summary>
    public PushButton? ChallengeButton;

    /// <summary>Shown when the player must wait for the next level.</summary>
    public SceneObject? SoonText;

    /// <summary>Offers the awards to who has finished the whole chapter.</summary>
    public PushButton? AwardsButton;

    /// <summary>What the level has earned, with the buttons that take it.</summary>
    public SceneObject? CommonClaimRewardObject;

    public PushButton? ClaimBtnReward, DoubleClaimBtnReward;

    /// <summary>Where the reward flies to.</summary>
    public Wallet? Wallet;

    /// <summary>Stars fall; whoever has something else to tell waits.</summary>
    [Runtime] public bool IsCelebrating => celebration is not { IsRunning: false };

    private static DataManager Data => DataManager.Instance;
    private static GameData Game => Data.gameData;
    private static EnumLevelCategory Follower => ChapterTable.Find(Game.CurrentLevelCategory)?.Follower ?? Game.CurrentLevelCategory;
    private static LevelScore Score => LevelScore.Of(Data.LastEnd, Game.lastLevelCompletedTime);

    /// <summary>The number that this page shows and reports.</summary>
    public static int SetCurrentLevelNumber(EnumLevelCategory enumLevelCategory, int levelID) => ChapterTable.Find(enumLevelCategory)?.ShownNumber(levelID) ?? 0;

    public void NextLevel() => Open(Game.CurrentLevel + 1);

    /// <summary>Plays the same level again; a friend's challenge goes on with another try, until it is won.</summary>
    public void ResetLevel()
    {
        if (CurrentActiveChallenge.CurrentChallenge is not { } challenge || challenge.IsBeatenBy(Data.LastEnd, Game.lastLevelCompletedTime))
        {
            Open(Game.CurrentLevel);
            return;
        }
        Data.TakeLevelReward();
        Data.PlayChallenge(challenge, isRetry: true);
    }

    /// <summary>The chapter is done: shows the levels of the one to go on with.</summary>
    public void OpenNextLevelSelection()
    {
        UtilityData.mainMenuId = 1;
        LoadHomePage();
        Game.CurrentLevelCategory = Follower;
        Data.SaveGameData();
    }

    public void LoadHomePage()
    {
        Leave(Game.CurrentLevel);
        PageChange.Through(Host, () => Host.Scenes.Load(UtilityData.newMainMenuSceneName));
    }

    public void NormalClaim()
    {
        var (keys, coins) = (Game.levelEndKeys, Game.levelEndCoins);
        TakeReward();
        // What it was stays to be seen, also if it has doubled.
        KeyRewardText!.Text = $"{keys}";
        GooglePlaySaveManager.SaveGame();
        if (coins > 0)
            Wallet!.Coins!.Collect();
        if (keys > 0)
            Wallet!.Keys!.Collect();
    }

    private void TakeReward()
    {
        Data.TakeLevelReward();
        ClaimRow!.Hide();           // nothing is left that could be taken or doubled
    }

    /// <summary>An advert doubles the keys.</summary>
    public void DoubleClaim() => RewardedAdRequest.Begin(AdvertReward.DoubleLevelEnd, DoubleClaimBtnReward);

    protected override void Created()
    {
        HomeInternet!.Clicked.Add(LoadHomePage);
        ResetInternet!.Clicked.Add(ResetLevel);
        DoneButton!.Clicked.Add(LoadHomePage);
        AgainButton!.Clicked.Add(ResetLevel);
        NextInternet!.Clicked.Add(NextLevel);
        NextChapterButton!.Clicked.Add(OpenNextLevelSelection);
        DetailsButton!.Clicked.Add(Details!.Whole!.Show);
        ClaimBtnReward!.Clicked.Add(NormalClaim);
        DoubleClaimBtnReward!.Clicked.Add(DoubleClaim);
        ChallengeButton!.Clicked.Add(() => SocialRouter.Enter(OpenChallengeFriendsList));
        ChallengeButton.Object.SelfShown = Data.LastEnd is LevelEnd.Completed && !CurrentActiveChallenge.IsInChallenge;
        Data.OnLevelUnlocked += OpenUnlocked;
        Data.RewardedIntertitialAdsDoubleEvent += NormalClaim;
        (Picture!.Image, Data.LastPicture) = (Data.LastPicture, null);
        Report();
        ShowResult();
    }

    protected override void Started()
    {
        celebration = Run(Celebrate());
        if (CurrentActiveChallenge.CurrentChallenge is { } challenge)
            Page.Open<ChallengeResultPage>(Host, page => page.Decide(challenge));
    }

    protected override void Destroyed()
    {
        if (BaseDataManager.Instance is not DataManager data)
            return;
        data.OnLevelUnlocked -= OpenUnlocked;
        data.RewardedIntertitialAdsDoubleEvent -= NormalClaim;
    }

    private void OpenChallengeFriendsList() =>
        Page.Open<ChallengeFriendsPage>(Host, page => page.ShowFriendsListForLevelChallenge(Game.CurrentLevel, Game.lastLevelCompletedTime));

    private void OpenUnlocked() => Open(Game.currentLevelForPurchase);

    // Who has won a race may not have come to its level himself.
    private void Open(int level)
    {
        TakeReward();           // a locked level may need that key
        var finished = Game.CurrentLevel;
        switch (Data.OpenLevel(level))
        {
            case LevelAnswer.Opens when level == finished: LeaveRace(); break;
            case LevelAnswer.Opens: Leave(finished); break;
            case LevelAnswer.Locked: PopUpPage.ShowPopup(POPUPID.PURCHASENEXTLEVEL); break;
            case LevelAnswer.ComingSoon: PopUpPage.ShowPopup(POPUPID.COMING_SOON_PANEL); break;
        }
    }

    private static void LeaveRace()
    {
        if (CurrentActiveChallenge.CurrentChallenge is not { } challenge)
            return;
        _ = Data.PutAway(challenge);
        CurrentActiveChallenge.End();
    }

    /// <summary>Nothing that belongs to the finished level is needed any more.</summary>
    private static void Leave(int finished)
    {
        Data.TakeLevelReward();
        LeaveRace();
        // Whoever has fetched the whole chapter wants to have it here.
        if (!Game.DownloadedPellChapters.Contains((int)UtilityClass.GetCategoryFromLevelNumber(finished) + 1))
            AddressableDownloadManager.Instance!.DeletePellLevel(finished);
    }

    private void Report()
    {
        (Game.previousCompletedLevel, Game.previousLevelCategory) = (Game.CurrentLevel, Game.CurrentLevelCategory);
        if (Data.LastEnd is LevelEnd.Late)
            return;
        var (chapter, level) = (Game.CurrentLevelCategory, UtilityClass.GetCurrentLevelNumberFromCategory(Game.CurrentLevelCategory, Game.CurrentLevel));
        isNewlyDone = !Game.LevelsCompleted.Contains(Game.CurrentLevel);
        if (!isNewlyDone)
            UtilityClass.AnalyticsLevelCategoryLevelCompletedEvent(chapter, level);
        else
        {
            Game.LevelsCompleted.Add(Game.CurrentLevel);
            UtilityClass.AnalyticsLevelCategoryFirstTimeLevelCompletedEvent(chapter, level);
        }
        var shown = SetCurrentLevelNumber(chapter, Game.CurrentLevel);
        Data.UpdateProgress(DeviceId.Current, shown, 100, UtilityData.gameName);
        Data.LogLevelActivity(DeviceId.Current, UtilityData.gameName, shown, "completed");
        Data.SaveGameData();
        GooglePlaySaveManager.SaveGame();
    }
}
