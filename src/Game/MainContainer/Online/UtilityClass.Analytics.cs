using Orvel_Kestrin;

namespace UTF;

// The events that tell how the game is played. Each carries one parameter; before the service is ready they are dropped.
public static partial class UtilityClass
{
    public static void AnalyticsLevelCategoryLevelStateEventStart(EnumLevelCategory category, int levelInChapter) =>
        Report(LevelEvent(category, levelInChapter), "LEVEL_START", "LEVEL_START");

    public static void AnalyticsLevelStart(int level) => Report("LEVEL_START", "LevelNumber", Number($"{level}"));
    public static void AnalyticsLevelEnd(int level) => Report("LEVEL_END", "LevelNumber", Number($"{level}"));

    public static void AnalyticsLevelCategoryLevelCompletedEvent(EnumLevelCategory category, int levelInChapter) =>
        Report(LevelEvent(category, levelInChapter), "LEVEL_COMPLETED", "LEVEL_COMPLETED");

    public static void AnalyticsLevelCategoryFirstTimeLevelCompletedEvent(EnumLevelCategory category, int levelInChapter) =>
        Report(LevelEvent(category, levelInChapter), "LEVEL_COMPLETED_FIRST_TIME", "LEVEL_COMPLETED_FIRST_TIME");

    /// <param name="progress">Percent of the level.</param>
    public static void AnalyticsLevelExitToHomeEvent(EnumLevelCategory category, int levelInChapter, int progress) =>
        Report(LevelEvent(category, levelInChapter), $"LEVEL_EXIT_TO_HOME_{levelInChapter}", $"LEVEL_PROGRESS_{ReturnProgressToString(progress)}");

    /// <param name="progress">Percent of the level.</param>
    public static void AnalyticsLevelExitToLevelsEvent(EnumLevelCategory category, int levelInChapter, int progress) =>
        Report(LevelEvent(category, levelInChapter), $"LEVEL_EXIT_TO_LEVELS_{levelInChapter}", $"LEVEL_PROGRESS_{ReturnProgressToString(progress)}");

    /// <param name="progress">Percent of the level.</param>
    public static void AnalyticsLevelExitToLevelQuitEvent(EnumLevelCategory category, int levelInChapter, int progress) =>
        Report(LevelEvent(category, levelInChapter), $"LEVEL_EXIT_LEVEL_QUIT_{levelInChapter}", $"LEVEL_PROGRESS_{ReturnProgressToString(progress)}");

    public static void AnalyticsLevelHiddenGamePaidHintEvent(EnumLevelCategory category, int levelInChapter, int hiddenGame) =>
        Report(LevelEvent(category, levelInChapter), "HIDDEN_GAME_PAID_HINT", $"HIDDEN_GAME_NUMBER_{hiddenGame}");

    public static void AnalyticsPuzzleOpened(string levelName, int puzzle) => ReportPuzzle("PUZZLE_OPENED", levelName, puzzle);
    public static void AnalyticsPuzzleClosed(string levelName, int puzzle) => ReportPuzzle("PUZZLE_CLOSED", levelName, puzzle);
    public static void AnalyticsPuzzleCompleted(string levelName, int puzzle) =>
        ReportPuzzle("PUZZLE_COMPLETED", levelName, puzzle);

    public static void AnalyticsPuzzleTimerChallengeAccepted(string levelName, int puzzle) =>
        ReportPuzzle("PUZZLE_TIMER_CHALLENGE_ACCEPT", levelName, puzzle);

    public static void AnalyticsPuzzleTimerChallengeDecline(string levelName, int puzzle) =>
        ReportPuzzle("PUZZLE_TIMER_CHALLENGE_DECLINE", levelName, puzzle);

    public static void AnalyticsPuzzleMovesBuyMovesUseCoins(string levelName, int puzzle) =>
        Report("PUZZLE_MOVES_BUY", "PUZZLE_MOVES_BUY_USE_COINS", $"{levelName}Puzzle_{puzzle}");

    public static void AnalyticsPuzzleMovesBuyMovesWatchAD(string levelName, int puzzle) =>
        Report("PUZZLE_MOVES_BUY", "PUZZLE_MOVES_BUY_WATCH_AD", $"{levelName}Puzzle_{puzzle}");

    public static void AnalyticsPuzzleMovesBuyMoves(string levelName, int puzzle, int moves) =>
        Report("PUZZLE_MOVES_BUY", "PUZZLE_MOVES_BUY", $"{levelName}Puzzle_{puzzle}MOVES_{moves}");

    public static void AnalyticsDailyPuzzle() => ReportType("DAILY_PUZZLE");

    public static void AnalyticsEarnedCoinPuzzleEntry(string game) => Report("EARNEDCOINGAMEENTRY", "EARNEDCOINGAME_SELECTED", game);

    public static void AnalyticsLanguage(string language) => Report("LANGUAGE", "LANGUAGE_SELECTED", language);

    public static void AnalyticsVoiceOver(bool isOn) => ReportType(isOn ? "VOICE_OVER_ON" : "VOICE_OVER_OFF");
    public static void AnalyticsHintDeductionPopUp(bool isOn) => ReportType(isOn ? "HINT_DEDUCTION_POPUP_ON" : "HINT_DEDUCTION_POPUP_OFF");

    public static void AnalyticsRewardedBtnClicked() => ReportType("REWARDED_AD_CLICKED");
    public static void AnalyticsRewardedAdSuccess() => Report("REWARDED_AD_SUCCESS", "REWARD_AD_SUCCESS", "REWARDED_AD");
    public static void AnalyticsEarnedCoinPuzzleBtn() => ReportType("EARNEDCOINGAMEBTN");

    /// <param name="how">"FREE", or the adverts that it took.</param>
    public static void AnalyticsDailyGift(GiftKind kind, string how) =>
        Report("DAILYREWARD", "DAILYREWARD", $"DAILYREWARD_{(kind == GiftKind.Gold ? "COIN" : kind.ToString().ToUpperInvariant())}_{how}");
    public static void AnalyticsDailyCoinFreeWith3XAd() => ReportType("DAILYREWARDWATCHAD");
    public static void AnalyticsDailyRewardCount(int value) => ReportNumber("DAILY_REWARD_COUNT", value);
    public static void FreeSpinWheelSlot(int value) => Report("SPIN_WHEEL", "SPIN_WHEEL_REWARD", Number($"{value}"));
    public static void AnalyticsAdsCount(int value) => ReportNumber("ADS_WATCHED_COUNT", value);

    /// <summary>Tells which of the two content servers has given a level.</summary>
    public static void AnalyticsContentServer(bool isSecond)
    {
        var name = isSecond ? "LOAD_CLOUD_SERVER" : "LOAD_ORVEL_SERVER";
        Report(name, name, name);
    }

    public static void AnalyticsLevelBundleDownload(int level) => ReportNumber("LEVEL_DOWNLOAD", level);
    public static void AnalyticsLevelBundleDelete(int level) => ReportNumber("LEVEL_DELETE", level);
    public static void AnalyticsChapterBundleDownload(int chapter) => ReportNumber("CHAPTER_DOWNLOAD", chapter);
    public static void AnalyticsChapterBundleDelete(int chapter) => ReportNumber("CHAPTER_DELETE", chapter);

    public static void AnalyticsWalkthrough(int level) => ReportType("WALKTHROUGH_CLICKED", $"Level_{level}");
    public static void AnalyticsCoinsSpent(int coins, int level) => ReportType("COINS_SPENT", $"{coins}_in_L{level}");
    public static void AnalyticsPURCHASE_NO_GLITTER() => Report("PURCHASE_NO_GLITTER", "PURCHASE_NO_GLITTER", "PURCHASE_NO_GLITTER");
    public static void AnalyticsRateUs() => Report("RATE", "RATING_EVENT", "RATE");
    public static void AnalyticsForMail() => ReportType("MAIL", "MAIL_CLICKED");
    public static void AnalyticsMoreGames() => ReportType("MOREGAMES", "MOREGAMES_CLICKED");

    /// <summary>The band of ten in which a percentage lies, in the spelling that the reports know.</summary>
    public static string ReturnProgressToString(int percent) => percent switch
    {
        < 0 or > 90 => "91_100%",
        <= 10 => "1_10%",
        > 20 and <= 30 => "21-30%",
        _ => Number($"{(percent - 1) / 10 * 10 + 1}_{(percent + 9) / 10 * 10}%"),
    };

    private static string LevelEvent(EnumLevelCategory category, int levelInChapter) =>
        $"CATEGORY_{GetLevelCategoryName(category)}_LEVEL_{levelInChapter}";

    private static void ReportNumber(string name, int number) => Report(name, name, $"{name}_{number}");
    private static void ReportType(string name, string? value = null) => Report(name, UtilityData.analytics_type, value ?? name);

    private static void ReportPuzzle(string name, string levelName, int puzzle) =>
        Report(name, name, $"{levelName}Puzzle_{puzzle}");

    private static void Report(string name, string parameter, string value)
    {
        if (UtilityData.analyticsInstantiated == 1)
            OutsideServices.Current.Analytics.Send(name, parameter, value);
    }
}
