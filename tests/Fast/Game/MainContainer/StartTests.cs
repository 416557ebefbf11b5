/*
 * Starts the game on an in-memory disk and checks what its saved records hold before the first
 * frames, after them and at a later start. Where a test needs a second start, it hands the same
 * disk to another ShellGame, so that only what was written there can come back. Changes are made
 * straight on the records and then saved, or left for the game to keep.
 */
using BrindleCove.Engine;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

public sealed class StartTests
{
    [Fact]
    public void AFirstStartMakesAPlayer()
    {
        using var game = new ShellGame(prepare: ShellGame.WithServices);
        Assert.True(game.Data.gameData is { AlreadyPlayed: true, IsOldUsers: false, GoldCoinCount: 0, HintCount: 10 });

        // The record is there before any frame has run, still with IsOldUsers false. The frames
        // turn that to true and bring the language, the spins, the lives and the dated gift offer.
        game.Step(5);
        var record = game.Data.gameData;
        Assert.Equal((1, "ENGLISH", true), (record.currentLanguage, record.currentLang, record.IsOldUsers));
        Assert.Equal((5, 5, 2700f), (record.FreeSpinCount, record.lifeLeftBallShooterGame.lifeleft, record.easyMemoryGameTimeData.timeDuration));
        Assert.Equal("Kestrin Isles", game.Data.userData.PlayerCountry);
        Assert.Equal(game.DeviceTime.Date, record.DailyGiftOffer.Time);
        Assert.All(["GameData.json", "PellLevelData.json", "VersionData.json"], file => Assert.True(game.Disk.FileExists(file), file));
    }

    [Fact]
    public void EverythingComesBackAtTheNextStart()
    {
        var disk = new MemoryDisk();
        using (var game = new ShellGame(disk))
        {
            game.Step();
            game.Data.gameData.CurrentLevelCategory = EnumLevelCategory.Pell4;
            game.Data.AddGoldCoinCount(7, 0);
            game.Data.userData.PlayerID = "42";
            game.Data.SaveUserData();
            game.Data.chatData.RecentFriends.Add("43");
            game.Data.SaveChatData();
            game.Step();
        }

        using var next = new ShellGame(disk);
        // Checked before the first Step, so the three records must be read while the game is
        // built. The chapter is checked after one.
        Assert.Equal((7, "42", "43"), (next.Data.gameData.GoldCoinCount, next.Data.userData.PlayerID, next.Data.chatData.RecentFriends.Single()));
        next.Step();
        Assert.Equal(EnumLevelCategory.Pell1, next.Data.gameData.CurrentLevelCategory);     // each start begins with the first chapter
    }

    [Fact]
    public void ASecondHubDoesNothingButLeave()
    {
        using var game = new ShellGame();
        game.Step();
        var first = game.Data;
        first.AddGoldCoinCount(5, 0);

        // A second DataManager starts beside the living one. The first must stay the hub, and the
        // five coins must stay on the disk.
        game.Host.Scenes.Open("first scene again").AddRoot("data").Add<DataManager>();
        game.Step(2);
        Assert.Same(first, game.Data);

        using var next = new ShellGame(game.Disk);
        Assert.Equal(5, next.Data.gameData.GoldCoinCount);
    }

    /// <summary>A version that knew fewer chapters, levels and settings.</summary>
    [Fact]
    public void ARecordOfAnOlderVersionGrows()
    {
        var disk = new MemoryDisk();
        using (var old = new ShellGame(disk))
        {
            var record = old.Data.gameData;
            record.LevelGlitterSave = [.. Enumerable.Repeat(true, 100)];
            record.currentint = [4, 5];
            record.ratingValues.rating_1_50 = "305";
            record.miniLevelData.busTrafficCount = [];
            old.Data.SaveGameData();
            old.Step();
        }

        using var game = new ShellGame(disk);
        game.Step();
        var grown = game.Data.gameData;
        // Growing keeps the old entries in front: 100 levels stay on out of 2000, and index 1
        // still holds 5. In the same way "305" gets a 0 behind it.
        Assert.Equal((2000, 100), (grown.LevelGlitterSave.Length, grown.LevelGlitterSave.Count(on => on)));
        Assert.Equal((1015, 5), (grown.currentint.Length, grown.currentint[1]));
        Assert.StartsWith("3050", grown.ratingValues.rating_1_50);
        game.Data.SetLevelCompletedBusTrafficGame(7);
        Assert.Equal((1, 1), (game.Data.GetLevelCompletedBusTrafficGame(), game.Data.GetTotalLevelsCompleted()));
    }
}
