using UTF;

namespace Orvel_Kestrin;

// How levels move from state to state. Levels are given by their global number.
public sealed partial class DataManager
{
    /// <summary>A level was paid for; level selections open it at once.</summary>
    public Action? OnLevelUnlocked;

    /// <summary>True when the level is NOT released yet, asked in the current chapter.</summary>
    public bool CheckIsLevelAdded(int level) => !UtilityClass.CheckIsLevelAvailable(gameData.CurrentLevelCategory, level);

    /// <summary>The same for a level of any chapter.</summary>
    public static bool CheckIsLevelAddedChallenge(int level) =>
        !UtilityClass.CheckIsLevelAvailable(UtilityClass.GetCategoryFromLevelNumber(level), level);

    /// <summary>To be called before a level of the current chapter opens.</summary>
    public void SetCurrentLevelOnOpen(int level)
    {
        if (!TryFindLevel(level, out var chapter, out var index))
            return;
        if (chapter is not null)
        {
            chapter.CurrentLevel = level;
            chapter.LevelState[index] = UtilityData.CURRENTLY_PLAYING_STATE;
        }
        SaveLevelData();
        GooglePlaySaveManager.SaveGame();
    }

    /// <summary>The current level was completed or skipped: marks it and opens the next one of the chapter.</summary>
    public void UpdateLevelStateOnComplete()
    {
        if (!TryFindLevel(gameData.CurrentLevel, out var chapter, out var index))
            return;
        if (chapter is not null)
        {
            chapter.LevelCompleted[index] = UtilityData.COMPLETED_STATE;
            chapter.LevelState[index] = UtilityData.COMPLETED_STATE;
            if (index + 1 < chapter.LevelState.Length)
                chapter.LevelState[index + 1] = UtilityData.UNLOCK_STATE;
            chapter.CurrentLevel++;
        }
        SaveLevelData();
    }

    /// <summary>Unlocks the level that the player has just paid for.</summary>
    public void EnableLevel()
    {
        if (!TryFindLevel(gameData.currentLevelForPurchase, out var chapter, out var index))
            return;
        if (chapter?.LevelState[index] == UtilityData.LOCK_STATE)
            chapter.LevelState[index] = UtilityData.UNLOCK_STATE;
        SaveLevelData();
        InvokeUIUpdate();
        GooglePlaySaveManager.SaveGame();
        OnLevelUnlocked?.Invoke();
    }

    /// <summary>A hint was used in the current level.</summary>
    public void OnHintUsed() => OnCoinUsed(1);

    /// <summary>
    /// Help worth so many coins was used in the current level. Hints and coins make up one sum, from which the refund
    /// follows.
    /// </summary>
    public void OnCoinUsed(int addCoinUsed)
    {
        if (!TryFindLevel(gameData.CurrentLevel, out var chapter, out var index))
            return;
        if (chapter is not null)
            chapter.HintSpent[index] += addCoinUsed;
        SaveLevelData();
    }

    /// <summary>
    /// A level's place in the current chapter. False, with a line in the log, for a level of another one; nothing may be
    /// written then. True without a chapter when the current one is unknown, as after a newer version of the game:
    /// nothing to write, but the rest goes on.
    /// </summary>
    internal bool TryFindLevel(int level, out ChapterProgress? chapter, out int index)
    {
        chapter = levelData.Find(gameData.CurrentLevelCategory);
        index = UtilityClass.GetCurrentLevelNumberFromCategory(gameData.CurrentLevelCategory, level) - 1;
        if (chapter is null || (index >= 0 && index < chapter.LevelState.Length))
            return true;
        Host.Log.Error($"Level {level} is none of chapter {gameData.CurrentLevelCategory}; its state is not changed.");
        return false;
    }
}
