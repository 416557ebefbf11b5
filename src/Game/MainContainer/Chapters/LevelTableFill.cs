using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// Gives a level table of any older version the present shape: every array has an entry for each level, and no level is locked.
/// What the player reached stays, also when a chapter has grown or shrunk.
/// </summary>
public static class LevelTableFill
{
    // Chapters up to this one once stored their own numbers: there, level 1 is none of theirs.
    private const EnumLevelCategory LastWithOldNumbers = EnumLevelCategory.Pell14;

    public static void Fill(LevelData table)
    {
        Array.Resize(ref table.GoldCoinsSpent, ChapterTable.TotalLevels);
        foreach (var chapter in ChapterTable.All)
            Fill(table.Chapters[(int)chapter.Category], chapter);
    }

    private static void Fill(ChapterProgress progress, ChapterInfo chapter)
    {
        if (progress.CurrentLevel == 1 && chapter.Category <= LastWithOldNumbers)
            progress.CurrentLevel = chapter.First;

        var known = progress.LevelState.Length;
        Array.Resize(ref progress.LevelState, chapter.Levels);
        for (var i = 0; i < chapter.Levels; i++)
        {
            if (i >= known || progress.LevelState[i] == UtilityData.LOCK_STATE || (i == 0 && progress.LevelState[i] == 0))
                progress.LevelState[i] = UtilityData.UNLOCK_STATE;
        }
        Array.Resize(ref progress.LevelCompleted, chapter.Levels);
        Array.Resize(ref progress.LevelStars, chapter.Levels);
        Array.Resize(ref progress.HintSpent, chapter.Levels);
        Array.Resize(ref progress.HintRewardGiven, chapter.Levels);
        Array.Resize(ref progress.LevelSilverCoin, chapter.Levels);
        Array.Resize(ref progress.LevelSilverKey, chapter.Levels);
    }
}
