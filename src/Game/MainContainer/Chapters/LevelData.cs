using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>The shell's level table: the player's progress in each chapter.</summary>
public sealed class LevelData
{
    public bool FirstTimeLogin;
    public int[] GoldCoinsSpent = [];       // by global level

    [SavedFlat("Pell")]
    public ChapterProgress[] Chapters = [.. ChapterTable.All.Select(chapter => new ChapterProgress { CurrentLevel = chapter.First })];

    /// <summary>Null for a value that is no chapter.</summary>
    public ChapterProgress? Find(EnumLevelCategory category) =>
        ChapterTable.Find(category) is null ? null : Chapters[(int)category];
}

/// <summary>
/// Progress in one chapter. The arrays hold an entry for each level of the chapter once <see cref="LevelTableFill"/> has
/// run.
/// </summary>
public sealed class ChapterProgress
{
    public int CurrentLevel;                // global number; one past the chapter once its last level is done
    public int[] LevelState = [];           // the states of UtilityData
    public int[] LevelCompleted = [];       // 3 for a completed level; never taken back, unlike the state
    public int[] LevelStars = [];
    public int[] HintSpent = [];            // hints used and coins spent on help, in one sum
    public bool[] HintRewardGiven = [];
    public int[] LevelSilverCoin = [];
    public int[] LevelSilverKey = [];

    public int CompletedLevels => LevelCompleted.Count(mark => mark == UTF.UtilityData.COMPLETED_STATE);
}
