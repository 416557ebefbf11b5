using BrindleCove.Engine;
using SkiaSharp;
using UTF;

namespace Orvel_Kestrin;

// The end of a level. Everything that follows from it reaches the disk together, before the player sees any of it: whenever the game is
// ended, each star and each coin counts once.
public sealed partial class DataManager
{
    private const int LeastRefund = 10;

    /// <summary>How the last level ended.</summary>
    [Runtime] public LevelEnd LastEnd => (LevelEnd)gameData.congratulationPageId;

    /// <summary>How the last level looked when its story was over. The page at its end takes it.</summary>
    [Runtime] public SKImage? LastPicture { get; set; }

    /// <summary>Records the end of the current level.</summary>
    /// <param name="seconds">Play time.</param>
    public void EndLevel(LevelEnd end, int seconds)
    {
        (gameData.congratulationPageId, gameData.lastLevelCompletedTime, gameData.isPlayerInLevel) = ((int)end, seconds, 0);
        if (end is LevelEnd.Completed)
            KeepTime(gameData.CurrentLevel, seconds);
        if (end is not LevelEnd.Late && !CurrentActiveChallenge.IsInChallenge)
        {
            ResetFirstTaskShown(gameData.CurrentLevel);
            UpdateLevelStateOnComplete();
        }
        if (end is LevelEnd.Completed && TryFindLevel(gameData.CurrentLevel, out var chapter, out var index))
        {
            KeepStars(chapter, index, LevelScore.Of(end, seconds).Stars);
            gameData.levelEndKeys += UtilityData.LEVEL_END_REWARD_VALUE;
            gameData.levelEndCoins += Refund(chapter, index);
        }
        SaveGameData();
        SaveLevelData();
        if (end is LevelEnd.Completed)
            AchievementManager.Instance!.LevelFinished();
    }

    /// <summary>
    /// Notes a time in which a level was finished. How fast the player was is read from <see cref="GameData.bestTimeCompletions"/> alone; in
    /// <see cref="GameData.AllCompletedLevels"/>, the last entry is the latest first or faster time.
    /// </summary>
    /// <param name="level">Global number.</param>
    public void KeepTime(int level, int seconds)
    {
        var index = Math.Max(0, level - 1);
        if (index >= gameData.bestTimeCompletions.Length)
            Array.Resize(ref gameData.bestTimeCompletions, Math.Max(index + 1, ChapterTable.TotalLevels));
        var times = gameData.bestTimeCompletions[index] ??= new();
        if (times.initialCheck && times.bestTimeCompletion <= seconds)
            return;
        if (!times.initialCheck)
            (times.initialCheck, times.lastTimeCompletion) = (true, seconds);
        times.bestTimeCompletion = seconds;
        gameData.AllCompletedLevels.RemoveAll(time => time.LevelNo == level);
        gameData.AllCompletedLevels.Add(new() { LevelNo = level, LevelTime = seconds });
    }

    /// <summary>
    /// Pays what finished levels have earned. The player takes it on the page at their end; whoever leaves that page, or ends the game on it,
    /// gets it all the same. Counters change when somebody refreshes them.
    /// </summary>
    public void TakeLevelReward()
    {
        Pay(StorePageID.Key, gameData.levelEndKeys);
        Pay(StorePageID.Coin, gameData.levelEndCoins);
        (gameData.levelEndKeys, gameData.levelEndCoins) = (0, 0);
    }

    private void KeepStars(ChapterProgress? chapter, int index, int won)
    {
        if (chapter is null || chapter.LevelStars[index] >= won)
            return;
        Pay(StorePageID.EarnedCoins, won - chapter.LevelStars[index]);
        chapter.LevelStars[index] = won;
    }

    /// <summary>Levels of the first chapter give back a part of what help has cost, once.</summary>
    private int Refund(ChapterProgress? chapter, int index)
    {
        if (chapter is null || gameData.CurrentLevelCategory != EnumLevelCategory.Pell1 || chapter.HintRewardGiven[index])
            return 0;
        var coins = (int)MathF.Round(UtilityClass.GetHintRewardValue() * chapter.HintSpent[index]);
        (chapter.HintRewardGiven[index], chapter.HintSpent[index]) = (true, 0);
        return Math.Max(LeastRefund, coins);
    }
}
