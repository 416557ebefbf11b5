using Orvel_Kestrin;

namespace UTF;

// Numbers of levels, and what the level table knows of a chapter. A value that is no chapter gets the default that each
// operation names.
public static partial class UtilityClass
{
    /// <summary>Number within the chapter; 0 for no chapter. Outside the chapter's range for a level of another one.</summary>
    public static int GetCurrentLevelNumberFromCategory(EnumLevelCategory category, int globalLevel) =>
        ChapterTable.Find(category)?.InChapter(globalLevel) ?? 0;

    public static int GetFirstLevelNumberFromCategory(EnumLevelCategory category) => ChapterTable.Find(category)?.First ?? 0;

    /// <summary>The first chapter for a number that is no level.</summary>
    public static EnumLevelCategory GetCategoryFromLevelNumber(int globalLevel) =>
        ChapterTable.OfLevel(globalLevel)?.Category ?? default;

    /// <summary>First and last global level of a chapter counted from 1.</summary>
    public static (int First, int Last) GetChapterStartEndIndex(int chapterNumber) =>
        ChapterTable.Find((EnumLevelCategory)(chapterNumber - 1)) is { } chapter ? (chapter.First, chapter.Last) : (0, 0);

    /// <summary>The number that players see. A continued chapter goes on from the one before it, except for Pell30.</summary>
    public static int GetCurrentLevelNumber(EnumLevelCategory category, int globalLevel) =>
        GetCurrentLevelNumberFromCategory(category, globalLevel)
        + (category == EnumLevelCategory.Pell30 ? 0 : (ChapterTable.Find(category)?.ShownFrom ?? 1) - 1);

    /// <summary>The number by which the walkthroughs are listed: Pell18 has a list of its own.</summary>
    public static int GetCurrentLevelNumberForWalkThrough(EnumLevelCategory category, int globalLevel) =>
        category == EnumLevelCategory.Pell18
            ? GetCurrentLevelNumberFromCategory(category, globalLevel)
            : GetCurrentLevelNumber(category, globalLevel);

    /// <summary>Number of levels that the chapter announces.</summary>
    public static int GetTotalNoOfLevels(EnumLevelCategory category) =>
        category == EnumLevelCategory.Pell27 ? 10 : ChapterTable.Find(category)?.Levels ?? 0;

    public static int GetTotalNoOfLevelCompleted(EnumLevelCategory category, LevelData table) =>
        table.Find(category)?.CompletedLevels ?? 0;

    // The arrays themselves: callers change entries in them.
    public static int[]? GetLevelStateArrayLevelState(EnumLevelCategory category, LevelData table) =>
        table.Find(category)?.LevelState;
    public static int[]? GetLevelStateArrayLevelStars(EnumLevelCategory category, LevelData table) =>
        table.Find(category)?.LevelStars;
    public static int[]? GetLevelStateArrayLevelCompleted(EnumLevelCategory category, LevelData table) =>
        table.Find(category)?.LevelCompleted;

    /// <summary>The chapter's current level as a global number.</summary>
    public static int GetCurrentLevelFromCategoryValue(EnumLevelCategory category, LevelData table) =>
        table.Find(category)?.CurrentLevel ?? 1;

    public static bool CheckItIsLastLevelOfCategory(EnumLevelCategory category, int globalLevel) =>
        ChapterTable.Find(category)?.Last == globalLevel;

    /// <summary>False for a chapter that is still to come.</summary>
    public static bool CheckIsChapterAvailable(EnumLevelCategory category) => ChapterTable.Find(category) is { } chapter && ContentCatalog.Current.Has(chapter);

    /// <summary>False for a level that is still to come: not released yet, or not offered by the content servers.</summary>
    public static bool CheckIsLevelAvailable(EnumLevelCategory category, int globalLevel) =>
        ChapterTable.Find(category) is not { } chapter
        || chapter.InChapter(globalLevel) <= chapter.Released && ContentCatalog.Current.Has(globalLevel);

    public static ChapterState GetChapterState(EnumLevelCategory category) =>
        ChapterTable.Find(category)?.Difficulty ?? ChapterState.Intermediate;

    /// <summary>Whether the level's times go to the online leaderboards. Older ones have boards of the platform.</summary>
    public static bool IsOnlineLeaderboardChapter(EnumLevelCategory category, int levelInChapter) => category switch
    {
        EnumLevelCategory.Pell9 => true,
        EnumLevelCategory.Pell10 => levelInChapter >= 20,
        _ => category > EnumLevelCategory.Pell10,
    };

    public static string GetLevelCategoryProperName(EnumLevelCategory category) => ChapterTable.Find(category)?.Title ?? "";

    /// <summary>The name that analytics events carry.</summary>
    public static string GetLevelCategoryName(EnumLevelCategory category) =>
        ChapterTable.Find(category)?.Key.ToUpperInvariant() ?? "";

    public static bool IsNewCategory(EnumLevelCategory category) => UtilityData.newCategory.Contains(category);

    /// <summary>The row of a chapter that goes on with the numbers of the one before it.</summary>
    public static ChapterDataPart? GetChapterData(EnumLevelCategory category) =>
        UtilityData.partTwoChapters.FirstOrDefault(part => part.levelCategory == category);

    public static bool IsCategoryAvailable(EnumLevelCategory category) => GetChapterData(category) is not null;

    /// <summary>Number of the chapter's achievements that the player has.</summary>
    public static int CompletedAchievement(EnumLevelCategory category) => AchievementTable.Of(category).Count(AchievementManager.Has);

    /// <summary>Gold keys that unlock a level of this number within its chapter.</summary>
    public static int GetLevelUnlockKeyCountValue(int levelInChapter) =>
        levelInChapter > 5 || DataManager.Instance.GetTotalLevelsCompleted() >= 10 ? 2 : 1;

    /// <summary>
    /// Adds the completion marks of another level table, such as the cloud's, to the player's own. The caller saves.
    /// </summary>
    public static void ChangePellLevelState(LevelData other)
    {
        LevelTableFill.Fill(other);         // it may come from an older version
        foreach (var (theirs, ours) in other.Chapters.Zip(DataManager.Instance.levelData.Chapters))
            GainLevelComplete(theirs.LevelCompleted, ours.LevelCompleted);
    }

    /// <summary>Adds the completion marks of one array to another of the same length.</summary>
    public static int[] GainLevelComplete(int[] current, int[] target)
    {
        if (current.Length != target.Length)
            return target;
        for (var i = 0; i < target.Length; i++)
        {
            if (current[i] == UtilityData.COMPLETED_STATE)
                target[i] = UtilityData.COMPLETED_STATE;
        }
        return target;
    }
}
