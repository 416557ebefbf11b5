/*
 * Brings a cloud copy and the device's progress together, by joining both or by letting the copy
 * take over. Join and Replace are the ways in; both write into the DataManager's data and share
 * JoinResults, JoinMarks and the achievement join. Those keep the better of two values instead of
 * adding them up, so joining the same copy again counts nothing twice. The star total has to be
 * set before JoinMarks, which checks the pig purse against it.
 */
using UTF;

namespace Orvel_Kestrin;

/// <summary>How the copy of a player's progress and what his device holds come together.</summary>
internal static class CloudMerge
{
    /// <summary>The device gets whatever was earned on either side.</summary>
    /// <param name="isFirst">
    /// The two have never met. Then the player also gets the fuller purse, and goes on where he is further. Later the device knows better:
    /// coins that were spent must not come back.
    /// </param>
    public static void Join(DataManager data, CloudCopy copy, bool isFirst)
    {
        var (ours, levels, theirs) = (data.gameData, data.levelData, copy.Game);
        if (isFirst)
            DevicePurses.Fill(ours, theirs);
        // The copy's entry wins where both sides know the same device.
        DevicePurses.Join(ours, theirs);
        WonStars.Count(ours, levels);
        // Has to be read before the loop below raises LevelStars in the device's table; the total
        // is then built from the joined levels.
        var beside = Math.Max(WonStars.Beside(ours, levels), WonStars.Beside(theirs, copy.Levels));
        foreach (var (mine, other) in levels.Chapters.Zip(copy.Levels.Chapters))
            Join(mine, other, isFirst);
        ours.TotalStarCount = WonStars.Join(ours, theirs, beside) + WonStars.InLevels(levels);
        JoinResults(ours, theirs);
        JoinMarks(ours, theirs);
        Join(ours.achievementData, theirs.achievementData);
        // The greater sum for each level, since both sides may have counted the same spending.
        Each(levels.GoldCoinsSpent, copy.Levels.GoldCoinsSpent, Math.Max);
        if (isFirst)        // behind the last level of a toy comes the first: later, a smaller number can be further
        {
            // Here the copy is the side that receives, so the device's toys must be joined in
            // before Use.
            copy.Toys.Join(ToyCopy.OfDevice());
            copy.Toys.Use();
        }
        data.SaveGameData();
        data.SaveLevelData();
    }

    /// <summary>The device goes on with the copy. Best times, achievements and the like were earned all the same.</summary>
    public static void Replace(DataManager data, CloudCopy copy)
    {
        // Overwrites even where the device has more: 500 gold against 120 becomes 120. A negative
        // number counts as 0, and a mystery box on either side stays.
        DevicePurses.Take(data.gameData, DevicePurse.Of(copy.Game), static (_, theirs) => theirs);
        DevicePurses.Join(data.gameData, copy.Game);
        (data.gameData.TotalStarCount, data.gameData.wonStars) = (copy.Game.TotalStarCount, []);
        // Follows the emptying of wonStars above. The result is not needed, as the total comes
        // from the copy.
        WonStars.Join(data.gameData, copy.Game, WonStars.Beside(copy.Game, copy.Levels));
        JoinResults(data.gameData, copy.Game);
        JoinMarks(data.gameData, copy.Game);
        Join(data.gameData.achievementData, copy.Game.achievementData);
        (data.levelData, data.gameData.firstTimeLogin) = (copy.Levels, true);       // the two have met
        copy.Toys.Use();
    }

    private static void JoinResults(GameData ours, GameData theirs)
    {
        // The first argument is the source, the second is changed. Arrays of different length are
        // left alone.
        UtilityClass.GainLevelComplete(theirs.levelCompleted, ours.levelCompleted);
        Each(ours.bestTimeCompletions, theirs.bestTimeCompletions, Faster);
        ours.AllCompletedLevels = Fastest(ours.AllCompletedLevels, theirs.AllCompletedLevels, time => time.LevelNo, time => time.LevelTime);
        ours.miniGames = Fastest(ours.miniGames, theirs.miniGames, game => (game.minigameName, game.LevelNumber), game => game.Timing);
        foreach (var (mine, other) in Wins(ours.miniLevelData).Zip(Wins(theirs.miniLevelData)))
            Each(mine, other, Math.Max);
        AddMissing(ours.miniLevelData.otherWins, theirs.miniLevelData.otherWins);
        ours.earnedCoinsLevelCompleteCheck.earnedCoinsPuzzle11 |= theirs.earnedCoinsLevelCompleteCheck.earnedCoinsPuzzle11;
        ours.EarnCoinsP2OnceCompleted |= theirs.EarnCoinsP2OnceCompleted;
        ours.EarnCoinsP3OnceCompleted |= theirs.EarnCoinsP3OnceCompleted;
        ours.EarnCoinsP4OnceCompleted |= theirs.EarnCoinsP4OnceCompleted;
    }

    /// <summary>What was had once, bought once or said once.</summary>
    private static void JoinMarks(GameData ours, GameData theirs)
    {
        AddMissing(ours.LevelsCompleted, theirs.LevelsCompleted);
        AddMissing(ours.LevelsUnlocked, theirs.LevelsUnlocked);
        AddMissing(ours.savepromocode, theirs.savepromocode);
        AddMissing(ours.usedRedeemCode, theirs.usedRedeemCode);
        AddMissing(ours.CategoryRateUsShown, theirs.CategoryRateUsShown);
        Each(ours.LevelGlitterSave, theirs.LevelGlitterSave, Either);
        // The device's own rating of a chapter stands; only chapters it hasn't rated are added.
        ours.ratingsData.AddRange(theirs.ratingsData.ExceptBy(ours.ratingsData.Select(rating => rating.Chapter), rating => rating.Chapter).ToList());
        // A digit of the device stays unless it is 0: "305" with "142" gives "345". The result is
        // as long as the device's text.
        ours.ratingValues.rating_1_50 = Digits(ours.ratingValues.rating_1_50, theirs.ratingValues.rating_1_50);
        ours.ratingValues.rating_51_100 = Digits(ours.ratingValues.rating_51_100, theirs.ratingValues.rating_51_100);
        ours.ratingValues.rating_101_150 = Digits(ours.ratingValues.rating_101_150, theirs.ratingValues.rating_101_150);
        ours.PiggyBankFreeReward1 = Digits(ours.PiggyBankFreeReward1, theirs.PiggyBankFreeReward1);
        // Taken whole, and only if the joined star total covers it: with a total of 40, 30 stars
        // replace 10, but 45 don't.
        if (theirs.pigPurse.stars > ours.pigPurse.stars && theirs.pigPurse.stars <= ours.TotalStarCount)
            ours.pigPurse = theirs.pigPurse;
        ours.countersMet |= theirs.countersMet;
        ours.StartingWelcomeBonusClaimed |= theirs.StartingWelcomeBonusClaimed;
        ours.dailyrewardCount = Math.Max(ours.dailyrewardCount, theirs.dailyrewardCount);
        ours.adsWatchedCount = Math.Max(ours.adsWatchedCount, theirs.adsWatchedCount);
        ours.adsWatchedState = Math.Max(ours.adsWatchedState, theirs.adsWatchedState);
        ours.referredCount = Math.Max(ours.referredCount, theirs.referredCount);
    }

    private static void Join(AchievementData ours, AchievementData theirs)
    {
        Each(ours.allAchievements, theirs.allAchievements, Either);
        ours.DayCountDailyReward = Math.Max(ours.DayCountDailyReward, theirs.DayCountDailyReward);
        ours.FreeSpinWheelCount = Math.Max(ours.FreeSpinWheelCount, theirs.FreeSpinWheelCount);
        ours.SilverCoinCount = Math.Max(ours.SilverCoinCount, theirs.SilverCoinCount);
        ours.WishCount = Math.Max(ours.WishCount, theirs.WishCount);
        ours.PurseCount = Math.Max(ours.PurseCount, theirs.PurseCount);
        ours.InviteFriendsCount = Math.Max(ours.InviteFriendsCount, theirs.InviteFriendsCount);
        ours.SpecialConditionForAchievement_26 = Math.Max(ours.SpecialConditionForAchievement_26, theirs.SpecialConditionForAchievement_26);
        ours.SpecialConditionForAchievement_37 = Math.Max(ours.SpecialConditionForAchievement_37, theirs.SpecialConditionForAchievement_37);
    }

    private static void Join(ChapterProgress ours, ChapterProgress theirs, bool isFirst)
    {
        if (isFirst)
            ours.CurrentLevel = Math.Max(ours.CurrentLevel, theirs.CurrentLevel);
        // Sets the state along with the mark, which GainLevelComplete would not do. A level
        // already marked here keeps its state. LevelState must be as long as LevelCompleted, as
        // LevelTableFill leaves it.
        for (var i = 0; i < Math.Min(ours.LevelCompleted.Length, theirs.LevelCompleted.Length); i++)
        {
            if (theirs.LevelCompleted[i] == UtilityData.COMPLETED_STATE && ours.LevelCompleted[i] != UtilityData.COMPLETED_STATE)
                (ours.LevelCompleted[i], ours.LevelState[i]) = (UtilityData.COMPLETED_STATE, UtilityData.COMPLETED_STATE);
        }
        Each(ours.LevelStars, theirs.LevelStars, Math.Max);
        Each(ours.HintRewardGiven, theirs.HintRewardGiven, Either);
        Each(ours.LevelSilverCoin, theirs.LevelSilverCoin, Math.Max);
        Each(ours.LevelSilverKey, theirs.LevelSilverKey, Math.Max);
    }

    /// <summary>
    /// Hands out the arrays themselves, so that Each changes them in place. Both sides are paired
    /// by position in this list; a game that is missing here is not joined.
    /// </summary>
    private static int[][] Wins(MiniGameLevelData games) =>
    [
        games.screwGameCount, games.fruitsGameCount, games.hexaCount, games.carCount, games.eyesCount, games.dotCount,
        games.bubbleShooterCount, games.tileMatchNewData, games.tapToBlastCount, games.busTrafficCount,
    ];

    /// <summary>
    /// Their time counts only if it is checked and above 0. It then wins over an unchecked one or a
    /// slower one; a tie keeps ours.
    /// </summary>
    private static BestTimeCompletion? Faster(BestTimeCompletion? ours, BestTimeCompletion? theirs) =>
        theirs is { initialCheck: true, bestTimeCompletion: > 0 } && (ours is not { initialCheck: true } || theirs.bestTimeCompletion < ours.bestTimeCompletion) ? theirs : ours;

    /// <summary>The best result for each key. What only the other side has stands first, so the last entry stays the latest.</summary>
    private static List<T> Fastest<T, TKey>(List<T> ours, List<T> theirs, Func<T, TKey> key, Func<T, int> time) where TKey : notnull
    {
        // On equal times MinBy takes the first, which is theirs.
        var best = theirs.Concat(ours).GroupBy(key).ToDictionary(results => results.Key, results => results.MinBy(time)!);
        // Reversing around Distinct keeps the last place of each key. Theirs 5, 3 and ours 7, 5
        // give 3, 7, 5.
        return [.. theirs.Concat(ours).Reverse().Select(key).Distinct().Reverse().Select(which => best[which])];
    }

    /// <summary>
    /// Appends at the end, so the device's entries keep their order.
    /// </summary>
    private static void AddMissing<T>(List<T> ours, List<T> theirs) => ours.AddRange(theirs.Except(ours).ToList());

    /// <summary>Two texts with a digit for each thing; 0 says nothing.</summary>
    private static string Digits(string ours, string theirs) =>
        string.Concat(ours.Select((digit, i) => digit == '0' && i < theirs.Length ? theirs[i] : digit));

    private static bool Either(bool ours, bool theirs) => ours || theirs;

    /// <summary>
    /// Joins only as far as both arrays reach; further entries of ours stay, and ours never grows.
    /// </summary>
    private static void Each<T>(T[] ours, T[] theirs, Func<T, T, T> join)
    {
        for (var i = 0; i < Math.Min(ours.Length, theirs.Length); i++)
            ours[i] = join(ours[i], theirs[i]);
    }
}
