using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>What became of the wish to play a level.</summary>
public enum LevelAnswer
{
    /// <summary>The loading page is up and does the rest.</summary>
    Opens,

    /// <summary>There is no such level yet.</summary>
    ComingSoon,

    /// <summary>It must be unlocked first; the record names it as the one to be paid for.</summary>
    Locked,
}

public sealed partial class DataManager
{
    /// <summary>Where the player was in the chapter before he opened the level.</summary>
    private int? placeBefore;

    /// <summary>
    /// Where the player goes on in the current chapter: in the level that he has begun, or else with the first from there on that isn't
    /// done. None when he has done all that there is.
    /// </summary>
    [Runtime]
    public int? NextLevel
    {
        get
        {
            var (chapter, progress) = (CurrentChapter, levelData.Find(CurrentChapter.Category)!);
            return Enumerable.Range(chapter.First, chapter.Levels).Where(IsOpen).OrderBy(level => level < progress.CurrentLevel)
                .Select(level => (int?)level).FirstOrDefault();

            bool IsOpen(int level) => Exists(level) && (progress.LevelCompleted[chapter.InChapter(level) - 1] != UtilityData.COMPLETED_STATE
                || level == progress.CurrentLevel && progress.LevelState[chapter.InChapter(level) - 1] == UtilityData.CURRENTLY_PLAYING_STATE);
        }
    }

    /// <summary>The next level; when nothing is left to go on with, the one that has won the fewest stars so far.</summary>
    [Runtime]
    public int? LevelToPlay
    {
        get
        {
            var chapter = CurrentChapter;
            return NextLevel ?? Enumerable.Range(chapter.First, chapter.Levels).Where(Exists).Select(level => (int?)level)
                .MinBy(level => levelData.Find(chapter.Category)!.LevelStars[chapter.InChapter(level!.Value) - 1]);
        }
    }

    /// <summary>Not even the first level was begun.</summary>
    public bool IsStoryNew => GetTotalLevelsCompletedOnyEscapeGame() == 0 && LevelToPlay is null or 1
        && levelData.Find(CurrentChapter.Category)!.LevelState[0] == UtilityData.UNLOCK_STATE;

    /// <summary>The player has done all that there is of the current chapter, and more is still to come.</summary>
    [Runtime]
    public bool WaitsForLevel => NextLevel is null && !Exists(CurrentChapter.Last);

    private ChapterInfo CurrentChapter => ChapterTable.Find(gameData.CurrentLevelCategory) ?? ChapterTable.All[0];

    /// <summary>Opens <see cref="LevelToPlay"/>. When that can't be, the player should see what else the chapter has.</summary>
    public bool GoOn() => LevelToPlay is { } level && OpenLevel(level) is LevelAnswer.Opens;

    /// <summary>
    /// The one way into a level, from wherever it is opened: for the first time, to go on, or once more. The caller tells the player
    /// why a level doesn't open.
    /// </summary>
    /// <param name="level">Global number. Its chapter becomes the current one.</param>
    public LevelAnswer OpenLevel(int level)
    {
        if (ChapterTable.OfLevel(level) is not { } chapter || !Exists(level))
            return LevelAnswer.ComingSoon;
        if (levelData.Find(chapter.Category)!.LevelState[chapter.InChapter(level) - 1] == UtilityData.LOCK_STATE)
        {
            gameData.currentLevelForPurchase = level;
            return LevelAnswer.Locked;
        }
        if (UtilityData.isLoading)
            return LevelAnswer.Opens;       // a second click

        gameData.CurrentLevelCategory = chapter.Category;
        (gameData.CurrentLevel, gameData.currentlyPlayingLevel, gameData.isPlayerInLevel) = (level, level, 1);
        UtilityData.bIsStartOrderDone = true;       // who comes home from a story wants to hear of no race
        placeBefore = levelData.Find(chapter.Category)!.CurrentLevel;
        SetCurrentLevelOnOpen(level);
        SaveGameData();
        AchievementManager.Instance!.LevelOpened();
        InvokeUIUpdate();
        LoadingPage.Open(Host, Destination.Level(level));
        return LevelAnswer.Opens;
    }

    /// <summary>The player has only had a look into the level. He goes on where he was before.</summary>
    public void ForgetGlance()
    {
        if (placeBefore is not { } place || levelData.Find(gameData.CurrentLevelCategory) is not { } progress)
            return;
        (progress.CurrentLevel, placeBefore) = (place, null);
        SaveLevelData();
    }

    /// <summary>A level begins. One that was opened by its name, past all pages, becomes the current one, too.</summary>
    public void Begin(EnumLevelCategory chapter, int number)
    {
        if (gameData.isPlayerInLevel == 0 && ChapterTable.Find(chapter) is { } its && number >= 1)
            (gameData.CurrentLevelCategory, gameData.CurrentLevel) = (chapter, its.First + number - 1);
    }

    /// <summary>Whether a level is released, and offered by the content servers.</summary>
    public static bool Exists(int level) => !CheckIsLevelAddedChallenge(level);

    /// <summary>Fetches the current level anew and begins where the player left it.</summary>
    public void ReloadLevel()
    {
        AddressableDownloadManager.Instance!.DeletePellLevel(gameData.CurrentLevel);
        OpenLevel(gameData.CurrentLevel);
    }

    /// <summary>Opens an earn-coin game over the page on which it was chosen. <see cref="LoadingPage.ReleaseloadedScene"/> leads back there.</summary>
    /// <param name="game">Its number, which decides what it pays.</param>
    /// <param name="name">Its name in reports.</param>
    public void OpenMiniGame(int game, string name)
    {
        if (UtilityData.isLoading)
            return;
        (UtilityData.dailyPuzzleState, UtilityData.currentPuzzleName) = (game, name);
        LoadingPage.Open(Host, Destination.MiniGame(game));
        UtilityClass.AnalyticsDailyPuzzle();
        UtilityClass.AnalyticsEarnedCoinPuzzleEntry(name);
    }
}
