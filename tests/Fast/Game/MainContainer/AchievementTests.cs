/*
 * Plays short scripts of deeds against a shell game and checks which achievements are unlocked,
 * and in what order. The test splits a script at ", " and each deed at its spaces, and Do turns
 * the words into calls on the game's data or on AchievementManager. The numbers come in through
 * the AchievementUnlocked event and are compared with the expected text and with what the manager
 * has on record.
 */
using Orvel_Kestrin;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

public sealed class AchievementTests
{
    /// <summary>What a player does, and the numbers of what he gets for it, each of them once.</summary>
    [Theory]
    [InlineData("finish Pell1 5 9999, finish Pell1 5 9999", "26")]
    [InlineData("finish Pell6 5 2701, finish Pell1 4 60", "")]
    [InlineData("finish Pell6 5 2700", "2")]
    [InlineData("finish Pell16 15 9999, open Pell16, open Pell16", "113")]
    [InlineData("whole Pell16 but 3, open Pell16, finish Pell16 3 9999, finish Pell16 3 9999, open Pell16", "114")]
    [InlineData("report 23, report 23", "23")]
    [InlineData("report 25, report 36, report 36", "")]
    [InlineData("report 25, report 25, report 36, report 36, report 36, report 36", "25 36")]
    [InlineData("gifts 6, silver 999, spins 9", "")]
    [InlineData("gifts 7, silver 500, silver 500, spins 11", "43 45 46")]
    [InlineData("toys 24, stars 9999", "")]
    [InlineData("toys 25, stars 5000, stars 5000", "44 52")]
    [InlineData("finish Pell8 2 1, finish Pell8 2 1, finish Pell8 3 1, finish Pell8 4 1, finish Pell8 6 1, finish Pell7 2 1, finish Pell7 3 1", "10")]
    [InlineData("finish Pell8 2 1, finish Pell8 3 1, finish Pell8 4 1, finish Pell8 6 1, sleep, finish Pell7 2 1", "")]
    public void EachDeedIsHonouredOnce(string deeds, string earned)
    {
        using var game = new ShellGame();
        var got = new List<int>();
        // Subscribed before the first deed, so that no unlocking is missed.
        game.Data.AchievementUnlocked += got.Add;
        foreach (var deed in deeds.Split(", "))
            Do(game, deed.Split(' '));
        Assert.Equal(earned, string.Join(' ', got));
        // The record must agree with what was announced. It is read in table order, so a script
        // has to earn its numbers in that order too, as in "43 45 46".
        Assert.Equal(got, AchievementTable.All.Where(AchievementManager.Has).Select(achievement => achievement.Id));
    }

    private static void Do(ShellGame game, string[] deed)
    {
        var (data, player) = (game.Data, game.Data.gameData);
        // A deed that fits no pattern does nothing, so a new word in the scripts needs a case of
        // its own.
        switch (deed)
        {
            case ["finish", var chapter, var level, var seconds]:
                player.CurrentLevelCategory = Enum.Parse<EnumLevelCategory>(chapter);
                // Levels are counted through all chapters, while a script counts from 1 within its
                // chapter: level 1 is the chapter's First.
                player.CurrentLevel = ChapterTable.Find(player.CurrentLevelCategory)!.First + int.Parse(level) - 1;
                data.EndLevel(LevelEnd.Completed, int.Parse(seconds));
                break;
            case ["open", var chapter]:
                var its = ChapterTable.Find(Enum.Parse<EnumLevelCategory>(chapter))!;
                // Unlocks the whole chapter before LevelOpened is called, since the manager is
                // only told that something opened.
                Array.Fill(data.levelData.Find(its.Category)!.LevelState, UtilityData.UNLOCK_STATE);
                player.CurrentLevelCategory = its.Category;
                AchievementManager.Instance!.LevelOpened();
                break;
            case ["whole", var chapter, "but", var level]:
                var done = data.levelData.Find(Enum.Parse<EnumLevelCategory>(chapter))!.LevelCompleted;
                Array.Fill(done, UtilityData.COMPLETED_STATE);
                // Level numbers start at 1 and the array at 0, so "but 3" clears index 2.
                // Finishing level 3 then completes the chapter.
                done[int.Parse(level) - 1] = 0;
                break;
            case ["report", var id]:
                AchievementManager.Instance!.Report(int.Parse(id));
                break;
            case ["gifts", var count]:
                for (var i = 0; i < int.Parse(count); i++)
                {
                    // A new record each round lets the same first gift be opened again.
                    player.dailyGift = new();
                    data.OpenGift(GiftTrack.All[0]);
                }
                break;
            case ["silver", var count]:
                data.Pay(StorePageID.SilverCoin, int.Parse(count));
                // Spends all that was just paid in, for a single coin. 999 earns nothing, while
                // 500 spent twice adds up to enough.
                data.Change(new(StorePageID.SilverCoin, int.Parse(count), StorePageID.Coin, 1));
                break;
            case ["spins", var count]:
                for (var i = 0; i < int.Parse(count); i++)
                    data.UseFreeSpin(1);
                break;
            case ["toys", var count]:
                // Solves toys 0 to count - 1, each of them once.
                for (var i = 0; i < int.Parse(count); i++)
                    data.SetLevelCompletedHexaMiniGame(i);
                break;
            case ["stars", var count]:
                data.AddStarEarnedCoinCount(int.Parse(count), 0);
                break;
            case ["sleep"]:
                // Moves the clock on by a day. In the table, four finishes before it and one after
                // it earn nothing.
                game.DeviceTime = game.DeviceTime.AddDays(1);
                break;
        }
    }
}
