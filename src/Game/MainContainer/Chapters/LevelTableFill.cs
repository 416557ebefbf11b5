using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// Gives a level table of any older version the present shape: every array has an entry for each level, and no level is locked.
/// What the player reached stays, also when a chapter has grown, or when a later version knows more levels of it.
/// </summary>
public static class LevelTableFill
{
    // Chapters up to this one once stored their own numbers: there, level 1 is none of theirs.
    private const EnumLevelCategory LastWithOldNumbers = EnumLevelCategory.Pell14;

    public static void Fill(LevelData table)
    {
        Grow(ref table.GoldCoinsSpent, ChapterTable.TotalLevels);
        foreach (var chapter in ChapterTable.All)
            Fill(table.Chapters[(int)chapter.Category], chapter);
    }

    private static void Fill(ChapterProgress progress, ChapterInfo chapter)
    {
        if (progress.CurrentLevel == 1 && chapter.Category <= LastWithOldNumbers)
            progress.CurrentLevel = chapter.First;

        var known = progress.LevelState.Length;
        Grow(ref progress.LevelState, chapter.Levels);
        for (var i = 0; i < chapter.Levels; i++)
        {
            if (i >= known || progress.LevelState[i] == UtilityData.LOCK_STATE || (i == 0 && progress.LevelState[i] == 0))
                progress.LevelState[i] = UtilityData.UNLOCK_STATE;
        }
        Grow(ref progress.LevelCompleted, chapter.Levels);
        Grow(ref progress.LevelStars, chapter.Levels);
        Grow(ref progress.HintSpent, chapter.Levels);
        Grow(ref progress.HintRewardGiven, chapter.Levels);
        Grow(ref progress.LevelSilverCoin, chapter.Levels);
        Grow(ref progress.LevelSilverKey, chapter.Levels);
    }

    private static void Grow<T>(ref T[] array, int length) => Array.Resize(ref array, Math.Max(array.Length, length));
}
