using Pell_Common;

namespace Orvel_Kestrin;

// How much of the game the player has done: levels of the chapters, and levels of the earn-coin games.
public sealed partial class DataManager
{
    private const int Won = 1;

    public int GetLevelCompletedScrewGame() => WonLevels(gameData.miniLevelData.screwGameCount);
    public int GetLevelCompletedFruitsGame() => WonLevels(gameData.miniLevelData.fruitsGameCount);
    public int GetLevelCompletedHexaGame() => WonLevels(gameData.miniLevelData.hexaCount);
    public int GetLevelCompletedCarGame() => WonLevels(gameData.miniLevelData.carCount);
    public int GetLevelCompletedDoviZizavozGame() => WonLevels(gameData.miniLevelData.eyesCount);
    public int GetLevelCompletedDotGame() => WonLevels(gameData.miniLevelData.dotCount);
    public int GetLevelCompletedBubbleShooterGame() => WonLevels(gameData.miniLevelData.bubbleShooterCount);
    public int GetLevelCompletedTileMatchGame() => WonLevels(gameData.miniLevelData.tileMatchNewData);
    public int GetLevelCompletedTapToBlastGame() => WonLevels(gameData.miniLevelData.tapToBlastCount);
    public int GetLevelCompletedBusTrafficGame() => WonLevels(gameData.miniLevelData.busTrafficCount);

    // Levels of the earn-coin games count from 0. The caller saves.
    public void SetLevelCompletedScrewMiniGame(int level) => Win(ref gameData.miniLevelData.screwGameCount, 10000, level);
    public void SetLevelCompletedFruitMiniGame(int level) => Win(ref gameData.miniLevelData.fruitsGameCount, 30, level);
    public void SetLevelCompletedHexaMiniGame(int level) => Win(ref gameData.miniLevelData.hexaCount, 240, level);
    public void SetLevelCompletedCarMiniGame(int level) => Win(ref gameData.miniLevelData.carCount, 200, level);
    public void SetLevelCompletedEyesMiniGame(int level) => Win(ref gameData.miniLevelData.eyesCount, 50, level);
    public void SetLevelCompletedDotGame(int level) => Win(ref gameData.miniLevelData.dotCount, 1550, level);
    public void SetLevelCompletedBubbleShooterGame(int level) => Win(ref gameData.miniLevelData.bubbleShooterCount, 99, level);
    public void SetLevelCompletedTileMatchMiniGame(int level) => Win(ref gameData.miniLevelData.tileMatchNewData, 5000, level);
    public void SetLevelCompletedTapToBlastGame(int level) => Win(ref gameData.miniLevelData.tapToBlastCount, 600, level);
    public void SetLevelCompletedBusTrafficGame(int level) => Win(ref gameData.miniLevelData.busTrafficCount, 100, level);

    /// <summary>The same for a game without a list.</summary>
    public void NoteToyWin(string win)
    {
        if (gameData.miniLevelData.otherWins.AddOnce(win))
            AchievementManager.Instance?.Check(AchievementKind.ToyLevels);
    }

    /// <summary>Completed levels of chapters and earn-coin games.</summary>
    public int GetTotalLevelsCompleted() => GetTotalLevelsCompleted(levelData);

    /// <summary>The same with the chapters of another level table, such as the cloud's.</summary>
    public int GetTotalLevelsCompleted(LevelData table) => CompletedStoryLevels(table)
        + GetLevelCompletedScrewGame() + GetLevelCompletedFruitsGame() + GetLevelCompletedHexaGame() + GetLevelCompletedCarGame()
        + GetLevelCompletedDoviZizavozGame() + GetLevelCompletedDotGame() + GetLevelCompletedBubbleShooterGame()
        + GetLevelCompletedTileMatchGame() + GetLevelCompletedTapToBlastGame() + GetLevelCompletedBusTrafficGame()
        + gameData.miniLevelData.otherWins.Count;

    /// <summary>Completed levels of the chapters alone.</summary>
    public int GetTotalLevelsCompletedOnyEscapeGame() => CompletedStoryLevels(levelData);

    /// <summary>Notes that a level's downloaded files are no longer needed.</summary>
    public void AddCompletedLevels(int level) => gameData.CompletedLevels.Add(level);

    private static int CompletedStoryLevels(LevelData table) => table.Chapters.Sum(chapter => chapter.CompletedLevels);

    private static int WonLevels(int[] levels) => levels.Count(level => level == Won);

    // Older files can hold a shorter array, or none.
    private void Win(ref int[] levels, int size, int level)
    {
        if (levels.Length < size)
            Array.Resize(ref levels, size);
        if (level >= 0 && level < levels.Length)
        {
            levels[level] = Won;
            AchievementManager.Instance?.Check(AchievementKind.ToyLevels);
        }
        else
            Host.Log.Error($"An earn-coin game has no level {level}.");
    }
}
