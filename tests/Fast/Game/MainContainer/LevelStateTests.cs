/*
 * Checks how a player's progress through the levels is recorded: opening and completing,
 * unreleased levels, older level tables, progress from another device, and levels that are bought
 * open. Tests that need a running game build a ShellGame, set the chapter and level in gameData,
 * and then call the game's data object, which goes by those fields. Each chapter keeps arrays
 * indexed from its own first level, so level 27 of Pell2, which begins at 26, is entry 1. In
 * LevelState, 4 is written on opening, 3 on completion, and 1 when a level is unlocked.
 */
using BrindleCove.Engine;
using Orvel_Kestrin;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

public sealed class LevelStateTests
{
    [Fact]
    public void ALevelOpensCompletesAndUnlocksTheNext()
    {
        using var game = new ShellGame();
        var data = game.Data;
        data.gameData.CurrentLevelCategory = EnumLevelCategory.Pell2;
        var chapter = data.levelData.Find(EnumLevelCategory.Pell2)!;

        data.SetCurrentLevelOnOpen(27);
        Assert.Equal((27, 4), (chapter.CurrentLevel, chapter.LevelState[1]));

        // Completion takes no argument and goes by gameData.CurrentLevel, so this has to be set
        // first.
        data.gameData.CurrentLevel = 27;
        data.UpdateLevelStateOnComplete();
        Assert.Equal((28, 3, 3, 1), (chapter.CurrentLevel, chapter.LevelState[1], chapter.LevelCompleted[1], chapter.LevelState[2]));

        // Level 51 is the last of the chapter: the current level still moves on to 52, though
        // there is no entry behind it to unlock.
        data.SetCurrentLevelOnOpen(51);
        data.gameData.CurrentLevel = 51;
        data.UpdateLevelStateOnComplete();
        Assert.Equal((52, 3), (chapter.CurrentLevel, chapter.LevelState[^1]));
        Assert.Equal(2, data.GetTotalLevelsCompletedOnyEscapeGame());
    }

    /// <summary>
    /// 25 and 52 lie just outside Pell2, which runs from 26 to 51. The whole table is compared as
    /// JSON, so a stray write to another chapter would show as well.
    /// </summary>
    [Theory]
    [InlineData(25)]
    [InlineData(52)]
    public void ALevelOfAnotherChapterChangesNothing(int level)
    {
        using var game = new ShellGame();
        game.Data.gameData.CurrentLevelCategory = EnumLevelCategory.Pell2;
        game.Data.gameData.CurrentLevel = level;
        var before = RecordJson.Write(game.Data.levelData);

        game.Data.SetCurrentLevelOnOpen(level);
        game.Data.UpdateLevelStateOnComplete();
        game.Data.OnCoinUsed(5);

        Assert.Equal(before, RecordJson.Write(game.Data.levelData));
    }

    /// <summary>
    /// Pell33 begins at 626, so 627 is its second level and 628 the first that is still to come.
    /// </summary>
    [Theory]
    [InlineData(EnumLevelCategory.Pell33, 627, false)]      // 2 of 25 levels are released
    [InlineData(EnumLevelCategory.Pell33, 628, true)]
    [InlineData(EnumLevelCategory.Pell34, 651, true)]
    [InlineData(EnumLevelCategory.Pell1, 26, true)]         // past the end of the chapter
    [InlineData((EnumLevelCategory)77, 1, false)]
    public void UnreleasedLevelsAreTold(EnumLevelCategory category, int level, bool isComing)
    {
        using var game = new ShellGame();
        game.Data.gameData.CurrentLevelCategory = category;

        Assert.Equal(isComing, game.Data.CheckIsLevelAdded(level));
    }

    [Fact]
    public void AnOlderLevelTableKeepsWhatThePlayerReached()
    {
        var table = new LevelData { GoldCoinsSpent = [.. Enumerable.Repeat(7, 500)] };
        var chapter = table.Find(EnumLevelCategory.Pell5)!;
        chapter.CurrentLevel = 1;
        chapter.LevelState = [3, 3, 2, 2, 0];
        chapter.LevelCompleted = [3, 3, 0, 0, 0];
        chapter.LevelStars = [3, 2, 0, 0, 0];

        LevelTableFill.Fill(table);
        Assert.Equal((95, 16, 16), (chapter.CurrentLevel, chapter.LevelState.Length, chapter.HintSpent.Length));
        // Each 2 turns into 1, the 0 stays, and the entries that were missing come in as 1.
        Assert.Equal([3, 3, 1, 1, 0, 1, 1], chapter.LevelState[..7]);
        Assert.Equal((2, 3), (chapter.CompletedLevels, chapter.LevelStars[0]));
        // The 500 old entries keep their 7 coins, which makes 3500, so the 515 new ones must add
        // nothing.
        Assert.Equal((1015, 3500), (table.GoldCoinsSpent.Length, table.GoldCoinsSpent.Sum()));

        var once = RecordJson.Write(table);
        LevelTableFill.Fill(table);
        Assert.Equal(once, RecordJson.Write(table));
    }

    [Fact]
    public void AnotherDevicesCompletedLevelsAreAdded()
    {
        using var game = new ShellGame();
        var cloud = new LevelData();
        cloud.Chapters[2].LevelCompleted = [3, 0, 3];       // of a version with fewer levels
        // The cloud has entries 0 and 2, this device has entry 1, and together they make 3. The
        // cloud's 0 must not wipe out the 3 that is here.
        game.Data.levelData.Chapters[2].LevelCompleted[1] = 3;

        UtilityClass.ChangePellLevelState(cloud);
        Assert.Equal(3, game.Data.GetTotalLevelsCompletedOnyEscapeGame());
    }

    [Fact]
    public void KeysAndCoinsUnlockALevel()
    {
        using var game = new ShellGame();
        var data = game.Data;
        var opened = 0;
        data.OnLevelUnlocked += () => opened++;
        data.gameData.currentLevelForPurchase = 6;
        data.levelData.Chapters[0].LevelState[5] = UtilityData.LOCK_STATE;
        (data.gameData.KeyCount, data.gameData.GoldCoinCount) = (1, 9);

        // One key and nine coins are each one short: the price is 2 keys or 10 coins, as the zeros
        // at the end show.
        Assert.Equal((false, false), (data.DeductKeys(), data.DeductCoin()));
        (data.gameData.KeyCount, data.gameData.GoldCoinCount) = (2, 10);
        Assert.Equal((true, true), (data.DeductKeys(), data.DeductCoin()));
        data.EnableLevel();

        Assert.Equal((0, 0, 1, 1), (data.gameData.KeyCount, data.gameData.GoldCoinCount, data.levelData.Chapters[0].LevelState[5], opened));
    }
}
