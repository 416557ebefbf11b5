/*
 * Turns moments of the game into named events with parameters and hands them to the analytics
 * service. The reporting methods only put names and values together; they go through ReportLevel,
 * ReportType or the short Report, which differ in what they call the parameter, and end in the
 * Report that takes a parameter list. That one sends only while UtilityData.analyticsInstantiated
 * is 1, and turns an exception from sending into a warning in the log. Callers get no result, so
 * they can't tell whether an event has left.
 */
using System.Diagnostics.CodeAnalysis;
using BrindleCove.Engine;
using Orvel_Kestrin;

namespace UTF;

// Every event that tells how the game is played. Most carry one parameter; where only the name is given, it is also the parameter and its
// value. The spelling is fixed: years of reports know it.
public static partial class UtilityClass
{
    // ---- levels. Where a chapter comes first, the level is its number in that chapter, else that of all levels

    public static void AnalyticsLevelStart(int level) => Report("LEVEL_START", ("Level", "number"), ("LevelNumber", level));
    /// <summary>
    /// Carries two parameters, as the start does: "Level" holds the fixed word "number", and the
    /// level itself goes as an integer in "LevelNumber".
    /// </summary>
    public static void AnalyticsLevelEnd(int level) => Report("LEVEL_END", ("Level", "number"), ("LevelNumber", level));

    /// <summary>
    /// Chapter and level make up the event's name, so what happens in one level shares one event
    /// and is told apart by the parameter. Here LEVEL_START is both the parameter and its value.
    /// </summary>
    public static void AnalyticsLevelCategoryLevelStateEventStart(EnumLevelCategory chapter, int level) => ReportLevel(chapter, level, "LEVEL_START");
    public static void AnalyticsLevelCategoryLevelCompletedEvent(EnumLevelCategory chapter, int level) => ReportLevel(chapter, level, "LEVEL_COMPLETED");
    /// <summary>
    /// Nothing here checks that it is the first time; the caller has to know. The parameter differs
    /// from that of AnalyticsLevelCategoryLevelCompletedEvent, so the two are counted apart.
    /// </summary>
    public static void AnalyticsLevelCategoryFirstTimeLevelCompletedEvent(EnumLevelCategory chapter, int level) =>
        ReportLevel(chapter, level, "LEVEL_COMPLETED_FIRST_TIME");
    public static void AnalyticsLevelCategoryLeaderboardShare(EnumLevelCategory chapter, int level) => ReportLevel(chapter, level, "LEADERBOARD_SHARE");

    /// <param name="progress">Percent of the level.</param>
    public static void AnalyticsLevelExitToLevelsEvent(EnumLevelCategory chapter, int level, int progress) =>
        ReportLevel(chapter, level, $"LEVEL_EXIT_TO_LEVELS_{level}", Progress(progress));
    /// <summary>
    /// The level stands in the parameter's name as well as in the event's. Leaving level 7 at 35
    /// percent gives LEVEL_EXIT_TO_HOME_7 with the value LEVEL_PROGRESS_31_40%.
    /// </summary>
    public static void AnalyticsLevelExitToHomeEvent(EnumLevelCategory chapter, int level, int progress) =>
        ReportLevel(chapter, level, $"LEVEL_EXIT_TO_HOME_{level}", Progress(progress));
    /// <summary>
    /// Spelled without the TO that the other two exits have: level 7 gives LEVEL_EXIT_LEVEL_QUIT_7.
    /// </summary>
    public static void AnalyticsLevelExitToLevelQuitEvent(EnumLevelCategory chapter, int level, int progress) =>
        ReportLevel(chapter, level, $"LEVEL_EXIT_LEVEL_QUIT_{level}", Progress(progress));

    // ---- help in a level

    public static void AnalyticsLevelPuzzleSkipEvent(EnumLevelCategory chapter, int level, int puzzle) =>
        ReportLevel(chapter, level, "PUZZLE_SKIP", $"PUZZLE_NUMBER_{puzzle}");
    public static void AnalyticsLevelPuzzleVideoEvent(EnumLevelCategory chapter, int level, int puzzle) =>
        ReportLevel(chapter, level, "PUZZLE_VIDEO", $"PUZZLE_NUMBER_{puzzle}");
    /// <summary>
    /// The parameter names the kind of help and its value the puzzle, so puzzle 2 gives
    /// PUZZLE_PAID_HINT with PUZZLE_NUMBER_2.
    /// </summary>
    public static void AnalyticsLevelPuzzlePaidHintEvent(EnumLevelCategory chapter, int level, int puzzle) =>
        ReportLevel(chapter, level, "PUZZLE_PAID_HINT", $"PUZZLE_NUMBER_{puzzle}");
    public static void AnalyticsLevelMiniGameSkipEvent(EnumLevelCategory chapter, int level, int game) =>
        ReportLevel(chapter, level, "MINIGAME_SKIP", $"MINIGAME_NUMBER_{game}");
    public static void AnalyticsLevelMiniGamePaidHintEvent(EnumLevelCategory chapter, int level, int game) =>
        ReportLevel(chapter, level, "MINIGAME_PAID_HINT", $"MINIGAME_NUMBER_{game}");
    public static void AnalyticsLevelSolvingSkipEvent(EnumLevelCategory chapter, int level, int solving) =>
        ReportLevel(chapter, level, "SOLVING_SKIP", $"SOLVING_NUMBER_{solving}");
    public static void AnalyticsLevelHiddenGameSkipEvent(EnumLevelCategory chapter, int level, int game) =>
        ReportLevel(chapter, level, "HIDDEN_GAME_SKIP", $"HIDDEN_GAME_NUMBER_{game}");
    public static void AnalyticsLevelHiddenGamePaidHintEvent(EnumLevelCategory chapter, int level, int game) =>
        ReportLevel(chapter, level, "HIDDEN_GAME_PAID_HINT", $"HIDDEN_GAME_NUMBER_{game}");

    // The same once more, under the number of all levels: help that was worth coins
    public static void AnalyticsHintCash() => ReportType("HINT_CASH");
    /// <summary>
    /// Unlike AnalyticsLevelPuzzleSkipEvent, this puts the level into the value and not into the
    /// event's name: level 3 and puzzle 2 give Level_3Puzzle_2.
    /// </summary>
    public static void AnalyticsPuzzleSkip(int level, int puzzle) => ReportType("PUZZLE_SKIPED", $"Level_{level}Puzzle_{puzzle}");
    public static void AnalyticsPuzzleVideo(int level, int puzzle) => ReportType("PUZZLE_VIDEO", $"Level_{level}Puzzle_{puzzle}");

    public static void AnalyticsWalkthrough(int level) => ReportType("WALKTHROUGH_CLICKED", $"Level_{level}");
    /// <summary>
    /// Both numbers end up in one text: 50 coins in level 12 give 50_in_L12.
    /// </summary>
    public static void AnalyticsCoinsSpent(int coins, int level) => ReportType("COINS_SPENT", $"{coins}_in_L{level}");
    /// <summary>
    /// Goes through the short Report, so the parameter bears the event's name and not
    /// UtilityData.analytics_type.
    /// </summary>
    public static void AnalyticsPURCHASE_NO_GLITTER() => Report("PURCHASE_NO_GLITTER");

    // ---- puzzles

    public static void AnalyticsPuzzleOpened(string levelName, int puzzle) => Report("PUZZLE_OPENED", $"{levelName}Puzzle_{puzzle}");
    /// <summary>
    /// The level's name is set directly before "Puzzle_", so a separator has to be part of it:
    /// "L5_" and 2 give L5_Puzzle_2, while "L5" gives L5Puzzle_2.
    /// </summary>
    public static void AnalyticsPuzzleClosed(string levelName, int puzzle) => Report("PUZZLE_CLOSED", $"{levelName}Puzzle_{puzzle}");
    public static void AnalyticsPuzzleCompleted(string levelName, int puzzle) => Report("PUZZLE_COMPLETED", $"{levelName}Puzzle_{puzzle}");
    public static void AnalyticsPuzzleTimerChallengeAccepted(string levelName, int puzzle) =>
        Report("PUZZLE_TIMER_CHALLENGE_ACCEPT", $"{levelName}Puzzle_{puzzle}");
    public static void AnalyticsPuzzleTimerChallengeDecline(string levelName, int puzzle) =>
        Report("PUZZLE_TIMER_CHALLENGE_DECLINE", $"{levelName}Puzzle_{puzzle}");
    /// <summary>
    /// Three methods send PUZZLE_MOVES_BUY. The parameter's name tells how the moves were got: by
    /// an advert here, by coins in the next one, and the event's own name where the number of moves
    /// is given.
    /// </summary>
    public static void AnalyticsPuzzleMovesBuyMovesWatchAD(string levelName, int puzzle) =>
        Report("PUZZLE_MOVES_BUY", ("PUZZLE_MOVES_BUY_WATCH_AD", $"{levelName}Puzzle_{puzzle}"));
    public static void AnalyticsPuzzleMovesBuyMovesUseCoins(string levelName, int puzzle) =>
        Report("PUZZLE_MOVES_BUY", ("PUZZLE_MOVES_BUY_USE_COINS", $"{levelName}Puzzle_{puzzle}"));
    /// <summary>
    /// No separator stands before MOVES: "L5_", puzzle 2 and 3 moves give L5_Puzzle_2MOVES_3.
    /// </summary>
    public static void AnalyticsPuzzleMovesBuyMoves(string levelName, int puzzle, int moves) =>
        Report("PUZZLE_MOVES_BUY", $"{levelName}Puzzle_{puzzle}MOVES_{moves}");

    // ---- offers for watching

    public static void AnalyticsRewardedBtnClicked() => ReportType("REWARDED_AD_CLICKED");
    /// <summary>
    /// The same event as AnalyticsRewardedBtnClicked, with a value of its own, so a count of the
    /// event alone includes the clicks for the wheel.
    /// </summary>
    public static void AnalyticsRewardedBtnFreeSpinWheelClicked() => ReportType("REWARDED_AD_CLICKED", "REWARDED_AD_CLICKED_FREE_SPIN_WHEEL");
    public static void AnalyticsRewardedBtnLevelEndWatchAd() => Report("REWARDED_AD_CLICKED_TASK");
    public static void AnalyticsRewardedKeyBtnClicked() => ReportType("REWARDED_AD_CLICKED_KEY");
    /// <summary>
    /// Sends the same name, parameter and value as AnalyticsDailyCoinFreeWith3XAd, so a report
    /// shows the sum of both.
    /// </summary>
    public static void AnalyticsRewardedBtnWatchAdClicked() => Report("DAILYREWARDWATCHAD");
    public static void AnalyticsRewardedAdOpen() => ReportType("REWARDED_AD_OPEN");
    /// <summary>
    /// The parameter is REWARD_AD_SUCCESS, but the event is REWARDED_AD_SUCCESS; a report has to
    /// look for each in its own spelling.
    /// </summary>
    public static void AnalyticsRewardedAdSuccess() => Report("REWARDED_AD_SUCCESS", ("REWARD_AD_SUCCESS", "REWARDED_AD"));
    /// <summary>
    /// The number is part of a text, so each count is a value of its own: 5 gives
    /// ADS_WATCHED_COUNT_5.
    /// </summary>
    public static void AnalyticsAdsCount(int count) => Report("ADS_WATCHED_COUNT", $"ADS_WATCHED_COUNT_{count}");

    // ---- what a day brings

    /// <param name="how">"FREE", or the adverts that it took.</param>
    public static void AnalyticsDailyGift(GiftKind kind, string how) =>
        Report("DAILYREWARD", $"DAILYREWARD_{(kind is GiftKind.Gold ? "COIN" : kind.ToString().ToUpperInvariant())}_{how}");

    /// <param name="taken">Steps of each gift, by <see cref="GiftKind"/>. None is sold, so the other four are always 0.</param>
    public static void AnalyticsDailyReward(IReadOnlyList<int> taken) => Report("DAILYREWARD",
        $"DAILYREWARD_CoinsFreeStage_{taken[0]}_KeysFreeStage_{taken[1]}_TimerFreeStage_{taken[2]}_LifeFreeStage_{taken[3]}"
        + "_PurcahseCoin_0_PurcahseKeys_0_PurcahseTimer_0_PurcahseLife_0");
    public static void AnalyticsDailyCoinFreeWith3XAd() => Report("DAILYREWARDWATCHAD");
    public static void AnalyticsDailyRewardCount(int coins) => Report("DAILY_REWARD_COUNT", $"DAILY_REWARD_COUNT_{coins}");
    /// <summary>
    /// The coins go as text and not as a number, unlike the level in AnalyticsLevelStart.
    /// </summary>
    public static void FreeSpinWheelSlot(int coins) => Report("SPIN_WHEEL", ("SPIN_WHEEL_REWARD", $"{coins}"));

    // ---- pages and settings

    public static void AnalyticsLanguage(string language) => Report("LANGUAGE", ("LANGUAGE_SELECTED", language));
    /// <summary>
    /// On and off are two events, not two values of one.
    /// </summary>
    public static void AnalyticsVoiceOver(bool isOn) => ReportType(isOn ? "VOICE_OVER_ON" : "VOICE_OVER_OFF");
    public static void AnalyticsHintDeductionPopUp(bool isOn) => ReportType(isOn ? "HINT_DEDUCTION_POPUP_ON" : "HINT_DEDUCTION_POPUP_OFF");
    public static void AnalyticsRateUs() => Report("RATE", ("RATING_EVENT", "RATE"));
    public static void AnalyticsMoreGames() => ReportType("MOREGAMES", "MOREGAMES_CLICKED");
    public static void AnalyticsNewReleaseNEWS() => ReportType("NEW_RELEASE_NEWS");
    /// <summary>
    /// Shares its event with AnalyticsNewReleaseNEWS. That one fills the parameter
    /// UtilityData.analytics_type, this one fills NEW_RELEASE_NEWS with the game.
    /// </summary>
    public static void AnalyticsMoreGamesNews(string game) => Report("NEW_RELEASE_NEWS", game);
    /// <summary>
    /// The game is part of the event's name too, so each promoted game makes an event of its own.
    /// </summary>
    public static void FullPromotionName(string game) => Report($"Promotion_{game}", ("Promotion", $"Promotion_{game}"));
    public static void AnalyticsDailyPuzzle() => ReportType("DAILY_PUZZLE");
    public static void AnalyticsEarnedCoinPuzzleBtn() => ReportType("EARNEDCOINGAMEBTN", "EARNEDCOINGAME_BTN");
    public static void AnalyticsEarnedCoinPuzzleEntry(string game) => Report("EARNEDCOINGAMEENTRY", ("EARNEDCOINGAME_SELECTED", game));
    public static void AnalyticsDifficultyBeginner() => ReportType("DIFFICULTY_BEGINNER");
    public static void AnalyticsDifficultyExpert() => ReportType("DIFFICULTY_EXPERT");
    public static void AnalyticsTitleShare() => ReportType("TITLE_SHARE");
    public static void AnalyticsCLICK_GLITTER() => Report("CLICK_GLITTER");

    // ---- ways to the makers

    public static void AnalyticsForWhatsAppNumber() => ReportType("WhatsApp_Number_Clicked");
    public static void AnalyticsForInstagram() => ReportType("Instagram_Clicked");
    public static void AnalyticsForFaceBook() => ReportType("FaceBook_Clicked");
    public static void AnalyticsForTwitter() => ReportType("Twitter_Clicked");
    public static void AnalyticsForWhatsAppChannel() => ReportType("WhatsApp_Channel_Clicked");
    public static void AnalyticsForMail() => ReportType("Mail_Clicked");

    // ---- friends

    public static void AnalyticsChallengeFriends() => Report("CHALLENGE_FRIENDS");
    public static void AnalyticsChallengeFriendsStarted() => Report("CHALLENGE_FRIENDS_STARTED");
    public static void AnalyticsChallengeFriendsCompleted() => Report("CHALLENGE_FRIENDS_COMPLETED");
    public static void AnalyticsChallengeFriendsRetry() => Report("CHALLENGE_FRIENDS_RETRY");
    public static void AnalyticsDonate() => Report("DONATE");
    public static void AnalyticsBorrow() => Report("BORROW");
    /// <summary>
    /// The REFERRAL methods share one event, and only the value tells a first share, a later one,
    /// one after a level and an installation apart. Which of them applies is the caller's decision.
    /// </summary>
    public static void AnalyticsReferralSharedBtn() => Report("REFERRAL", "REFERRAL_SHARED");
    public static void ReferralShareFirstClick() => Report("REFERRAL", "REFERRAL_FIRST_SHARED");
    public static void AnalyticsReferralSharedBtnLevelComplete() => Report("REFERRAL", "REFERRAL_SHARED_LEVEL_COMPLETE");
    public static void ReferralShareFirstClickLevelComplete() => Report("REFERRAL", "REFERRAL_FIRST_SHARED_LEVEL_COMPLETE");
    public static void InstallThroughReferral() => Report("REFERRAL", "INSTALL_THROUGH_REFERRAL");
    public static void AnalyticsClaimReward() => Report("REFERRAL_REWARD", "REFERRAL_REWARD_CLAIMED");
    public static void AnalyticsReferredCount(int count) => Report("REFERRED_COUNT", $"REFERRED_COUNT_{count}");

    // ---- downloads

    public static void AnalyticsContentServer(bool isSecond) => Report(isSecond ? "LOAD_CLOUD_SERVER" : "LOAD_ORVEL_SERVER");
    /// <summary>
    /// The level stands in the value only, so the downloads of all levels are counted under one
    /// event: level 12 gives LEVEL_DOWNLOAD_12.
    /// </summary>
    public static void AnalyticsLevelBundleDownload(int level) => Report("LEVEL_DOWNLOAD", $"LEVEL_DOWNLOAD_{level}");
    public static void AnalyticsLevelBundleDelete(int level) => Report("LEVEL_DELETE", $"LEVEL_DELETE_{level}");
    public static void AnalyticsChapterBundleDownload(int chapter) => Report("CHAPTER_DOWNLOAD", $"CHAPTER_DOWNLOAD_{chapter}");
    public static void AnalyticsChapterBundleDelete(int chapter) => Report("CHAPTER_DELETE", $"CHAPTER_DELETE_{chapter}");

    /// <summary>The band of ten in which a percentage lies, in the spelling that the reports know.</summary>
    public static string ReturnProgressToString(int percent) => percent switch
    {
        < 0 or > 90 => "91_100%",
        <= 10 => "1_10%",
        > 20 and <= 30 => "21-30%",
        _ => Number($"{(percent - 1) / 10 * 10 + 1}_{(percent + 9) / 10 * 10}%"),
    };

    /// <summary>
    /// For 35 percent the band is (35 - 1) / 10 * 10 + 1 = 31 to (35 + 9) / 10 * 10 = 40, as
    /// integer division drops the rest; 40 still lies in it, and 41 begins the next. 0 counts as
    /// 1_10%, a negative number as 91_100%, and only 21-30% has a hyphen.
    /// </summary>
    private static string Progress(int percent) => $"LEVEL_PROGRESS_{ReturnProgressToString(percent)}";

    /// <summary>
    /// Without a value the parameter's name is its value too. The chapter's name is looked up
    /// before Report begins, so an exception from there isn't caught by it and reaches the caller.
    /// </summary>
    private static void ReportLevel(EnumLevelCategory chapter, int level, string parameter, string? value = null) =>
        Report($"CATEGORY_{GetLevelCategoryName(chapter)}_LEVEL_{level}", (parameter, value ?? parameter));

    /// <summary>
    /// Events of this kind share the parameter UtilityData.analytics_type, so one parameter can be
    /// compared across them; its value is the event's name unless another is given.
    /// </summary>
    private static void ReportType(string name, string? value = null) => Report(name, (UtilityData.analytics_type, value ?? name));
    /// <summary>
    /// A call with nothing but a name lands here and not in the overload below, because C# prefers
    /// a method that fits without expanding params. So such an event still has its one parameter
    /// instead of an empty list.
    /// </summary>
    private static void Report(string name, string? value = null) => Report(name, (name, value ?? name));

    /// <summary>
    /// Values are objects, so numbers can go as numbers. The names within one event must differ:
    /// WebAnalytics makes a dictionary of them, and a duplicate would throw there and leave only a
    /// warning.
    /// </summary>
    [SuppressMessage("Design", "CA1031", Justification = "No failure of a statistic may reach the player.")]
    private static void Report(string name, params (string Name, object Value)[] parameters)
    {
        // Checked before the service is touched, and only exactly 1 lets an event through.
        if (UtilityData.analyticsInstantiated != 1)
            return;         // nothing is kept for later
        // Looking up the service is inside as well, so a failure there costs the event and not the
        // action that the player has just taken.
        try
        {
            OutsideServices.Current.Analytics.Send(name, parameters);
        }
        catch (Exception error)
        {
            // The exception ends here; the log keeps the event's name and the message, but no
            // stack trace.
            GameHost.Current.Log.Warning($"{name} was not reported: {error.Message}");
        }
    }
}
