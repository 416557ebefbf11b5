using Orvel_Kestrin;

namespace UTF;

/// <summary>The shell's fixed values: names of scenes and files, states, prices and rewards.</summary>
public static partial class UtilityData
{
    // Scenes
    public const string sceneName = "Pell_";                    // followed by a global level number
    public const string popSceneName = "PopUpScene";
    public const string newMainMenuSceneName = "NewMainMenu";
    public const string congratulationPage = "CongratulationPage";
    public const string minigameCongratulationPage = "MinigameCongratulationPage";
    public const string KestrinAnimationPage = "KestrinAnimation";
    public const string miniGameSceneName = "EarnedCoins_P13_Init";

    // Files
    public const string maincontainerCsv = "Pell_Common";
    public const string fullPromotionAssetBundleName = "FullPromotion";
    public const string onlineSaveFileName = "QuillmarshSavedFile";
    public const string onlineLevelHintSaveFileName = "QuillmarshLevelHintSavedFile";
    public const string onlineLevelDataSaveFileName = "FenwhistleLevelDataSaveFile";
    public const string onlineToySaveFileName = "QuillmarshToySavedFile";

    // Names told to other services
    public const string analytics_type = "TYPE";
    public const string gameName = "brindlecove";

    // Modes of the loading page
    public const int LOADPUZZLEID = 1, LOADLEVELONLINEID = 2, LOADLEVELOFFLINEID = 3, LOADEARNEDCOINSCUSTOMGAME = 4;

    // States of a level
    public const int UNLOCK_STATE = 1, LOCK_STATE = 2, COMPLETED_STATE = 3, CURRENTLY_PLAYING_STATE = 4, RESUME_STATE = 5;

    public const int comingSoon = 50;
    public const int TOTALDAILYPROCESS = 2;
    public const int TwentyFourHour = 86400;                    // seconds of a daily window

    /// <summary>Levels that come with the game.</summary>
    public static IReadOnlyList<int> offlineLevels { get; } = [1];

    /// <summary>Chapters that go on with the numbers of the chapter before them.</summary>
    public static IReadOnlyList<ChapterDataPart> partTwoChapters { get; } =
        [.. ChapterTable.All.Where(chapter => chapter.ShownFrom > 1).Select(chapter => new ChapterDataPart
        {
            levelCategory = chapter.Category,
            startLevel = chapter.ShownFrom,
            endLevel = chapter.ShownFrom + chapter.Levels - 1,
        })];

    /// <summary>Chapters marked as new.</summary>
    public static IReadOnlyList<EnumLevelCategory> newCategory { get; } = [];

    // Earn-coin games by their state id: those that run on lives, on time, and those that pay while they run
    public static IReadOnlyList<int> allLifeLeftSatte => Deployment.Current.LifeToys;
    public static IReadOnlyList<int> allTimerState => Deployment.Current.TimedToys;
    public static IReadOnlyList<int> allGiveCoinsRuntime { get; } = [11, 6, 8, 9];

    // What nothing charges yet; the prices that count stand in Prices.cs
    public const int levelGlitterCost = 25;
    public const int DoubleTheCoinDeductAfterLevels = 4, QuadrupleTheCoinDeductAfterLevels = 9;
    public const int TWO = 2, FOUR = 4;

    // Rewards
    public static IReadOnlyList<int> spinWheelTextValue { get; } = [2, 20, 5, 3, 30, 8, 6, 4];
    public const int LifeleftDefault_5 = 5;
    public const int timeDurationDefault_45min = 2700;          // seconds
    public const int rewardedIntertitialAdsSilverKeys = 5;
    public const int TASK_REWARD_VALUE = 5, NEW_AD_ONLY_TASK_REWARD_VALUE = 10;
    public const int ChallengeVictoryReward = 10, ChallengeDefeatReward = 5;
    public const int ChallengeVictoryStarReward = 3, ChallengeDefeatStarReward = 1;
    public const int SilverCoinRewardAdValue = 25, KeyRewardAdValue = 1, GoldCoinAdValue = 5;

    // Leaderboards
    public const int LEADERBOARD_FETCH_DATA_PEOPLE = 12;
    public const int LEADERBOARD_REPORT_RESTRICT_VALUE = 60000; // milliseconds; nobody is faster

    /// <summary>The platform's boards by global level; empty for levels whose times go to the online leaderboards.</summary>
    public static IReadOnlyList<string> allLeaderBoard { get; } =
        [.. Enumerable.Range(1, 219).Select(level => ChapterTable.OfLevel(level) is { } chapter
            && !UtilityClass.IsOnlineLeaderboardChapter(chapter.Category, chapter.InChapter(level)) ? $"{chapter.Key}_{level}" : "")];

    // Promotion of other games
    public const int lastPromotionIndex = 2, NewlastPromotionIndex = 6;
    public const int newPromotionAppClose_6 = 6, newPromotionAppClose_10 = 10;

    // Adverts
    public const bool CanShowAds = true, CanShowRewardedAds = true;
    public const bool DisableMediationAds = false, DisableEngineNetworkAds = true, DisablePrimaryNetworkAds = true, DisablePhoneMakerAds = true;
}

/// <summary>The numbers that a continued chapter shows.</summary>
public sealed class ChapterDataPart
{
    public EnumLevelCategory levelCategory;
    public int startLevel;
    public int endLevel;
}
