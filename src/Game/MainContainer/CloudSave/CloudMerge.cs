using UTF;

namespace Orvel_Kestrin;

/// <summary>How the copy of a player's progress and what his device holds come together.</summary>
internal static class CloudMerge
{
    /// <summary>The device gets the better of both.</summary>
    public static void Join(DataManager data, CloudCopy copy)
    {
        var (ours, theirs) = (data.gameData, copy.Game);
        ours.GoldCoinCount = Math.Max(ours.GoldCoinCount, theirs.GoldCoinCount);
        ours.HintCount = Math.Max(ours.HintCount, theirs.HintCount);
        ours.SkipCount = Math.Max(ours.SkipCount, theirs.SkipCount);
        ours.VideoCount = Math.Max(ours.VideoCount, theirs.VideoCount);
        ours.KeyCount = Math.Max(ours.KeyCount, theirs.KeyCount);
        ours.SilverCoinCount = Math.Max(ours.SilverCoinCount, theirs.SilverCoinCount);
        ours.SilverKeyCount = Math.Max(ours.SilverKeyCount, theirs.SilverKeyCount);
        ours.TotalStarCount = Math.Max(ours.TotalStarCount, theirs.TotalStarCount);
        ours.StartingWelcomeBonusClaimed |= theirs.StartingWelcomeBonusClaimed;
        if (ours.AllCompletedLevels.Count < theirs.AllCompletedLevels.Count)
            TakeResults(ours, theirs);

        foreach (var (mine, other) in data.levelData.Chapters.Zip(copy.Levels.Chapters))
            Join(mine, other);
        // Each may have won stars that the other has not.
        ours.TotalStarCount = Math.Max(ours.TotalStarCount, data.levelData.Chapters.Sum(chapter => chapter.LevelStars.Sum()));
        data.SaveGameData();
        data.SaveLevelData();
    }

    public static void Replace(GameData ours, GameData theirs)
    {
        (ours.GoldCoinCount, ours.HintCount, ours.SkipCount, ours.VideoCount, ours.KeyCount, ours.SilverCoinCount, ours.SilverKeyCount, ours.TotalStarCount) =
            (theirs.GoldCoinCount, theirs.HintCount, theirs.SkipCount, theirs.VideoCount, theirs.KeyCount, theirs.SilverCoinCount, theirs.SilverKeyCount, theirs.TotalStarCount);
        ours.StartingWelcomeBonusClaimed |= theirs.StartingWelcomeBonusClaimed;
        TakeResults(ours, theirs);
    }

    private static void TakeResults(GameData ours, GameData theirs) =>
        (ours.levelCompleted, ours.bestTimeCompletions, ours.AllCompletedLevels, ours.miniLevelData, ours.savepromocode) =
            (theirs.levelCompleted, theirs.bestTimeCompletions, theirs.AllCompletedLevels, theirs.miniLevelData, theirs.savepromocode);

    private static void Join(ChapterProgress ours, ChapterProgress theirs)
    {
        ours.CurrentLevel = Math.Max(ours.CurrentLevel, theirs.CurrentLevel);
        for (var i = 0; i < ours.LevelCompleted.Length; i++)
        {
            if (theirs.LevelCompleted[i] == UtilityData.COMPLETED_STATE && ours.LevelCompleted[i] != UtilityData.COMPLETED_STATE)
                (ours.LevelCompleted[i], ours.LevelState[i]) = (theirs.LevelCompleted[i], theirs.LevelState[i]);
            ours.LevelStars[i] = Math.Max(ours.LevelStars[i], theirs.LevelStars[i]);
            ours.HintRewardGiven[i] |= theirs.HintRewardGiven[i];
        }
    }
}
