using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

// The first frame's work and the last.
public sealed partial class DataManager
{
    private const int GlitterLevels = 2000, ChapterMarks = 2000;

    protected override void Started() => Run(SetUp());

    // The scene's other components have started by then, all of them on the records that were loaded at creation.
    private IEnumerator<Wait> SetUp()
    {
        yield return Wait.EndOfFrame;

        GrowOldRecords();
        SetNewLevelData();
        CleanUpAfterUpdates();
        RefillEarnCoinGames();
        LoadMusicGroupVolume();
        ScreenBrightness.Show(Host);
        ChooseFirstLanguage();
        gameData.CurrentLevelCategory = UtilityData.CurrentCategory;
        GiveReward();           // the game ended between an advert and its payment
        TakeLevelReward();
        SaveGameData();
        gameData.unsentGifts.ForEach(SendAgain);        // they were on their way when the game ended
        _ = ClaimAgain();

        ReferralManager.Instance!.StartInitialize();
        GetServerDateTime(StartDailyChecks);
        CheckRegion();
        ProbeAdverts();
        Run(WatchDisk());
        if (Deployment.Current is { IsSecondStoreBuild: true, IsThirdStoreBuild: false })
            UtilityClass.InitSecondStore();
    }

    // Files of older versions hold shorter arrays, or none.
    private void GrowOldRecords()
    {
        Grow(ref gameData.LevelGlitterSave, GlitterLevels);
        Grow(ref gameData.FirstTimeTaskShown, TaskMarks);
        Grow(ref gameData.ChaperFirstTimeEntry, ChapterMarks);
        Grow(ref gameData.currentint, ChapterTable.TotalLevels);
        Grow(ref gameData.bestTimeCompletions, ChapterTable.TotalLevels);
        Grow(ref gameData.achievementData.allAchievements, new AchievementData().allAchievements.Length);

        var ratings = gameData.ratingValues;
        ratings.rating_1_50 = ratings.rating_1_50.PadRight(RatingValues.BandSize, '0');
        ratings.rating_51_100 = ratings.rating_51_100.PadRight(RatingValues.BandSize, '0');
        ratings.rating_101_150 = ratings.rating_101_150.PadRight(RatingValues.BandSize, '0');

        static void Grow<T>(ref T[] array, int length)
        {
            if (array.Length < length)
                Array.Resize(ref array, length);
        }
    }

    // Content of certain older versions is of no use. What can't be deleted now is tried again at the next start.
    private void CleanUpAfterUpdates()
    {
        if (!versionData.IsCurrentVersion236)
            versionData.IsCurrentVersion236 = ClearAllOldBundle();
        if (!versionData.IsCurrentVersionEarnedCoins6)
            versionData.IsCurrentVersionEarnedCoins6 = DeleteCustomGamesFolder();
        SaveVersionData();
    }

    private void ChooseFirstLanguage()
    {
        if (gameData.IsOldUsers)
            return;
        gameData.currentLanguage = (int)Languages.ENGLISH + 1;
        gameData.currentLang = nameof(Languages.ENGLISH);
        gameData.IsOldUsers = true;
    }

    protected override void Quitting()
    {
        gameData.isPlayerInLevel = 0;
        gameData.ischeckUpdate = false;
        gameData.linkText = UtilityData.defaultPromotionImgUrl;
        gameData.RewardedAdID = 0;
        gameData.lastLevelCompletedTime = 0;
        SaveGameData();
    }
}
