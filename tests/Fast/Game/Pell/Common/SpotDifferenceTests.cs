using BrindleCove.Engine;
using Pell_Common;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>All differences in 21 seconds, or none.</summary>
public sealed class SpotDifferenceTests
{
    private static void Build(LevelStage stage)
    {
        foreach (var id in new[] { -1, 2 })
        {
            var game = stage.Managers.Add<SpotDifferenceManager>();
            game.SpotDifferenceUniqueID = id;
            game.SpotDifferenceCanvas = LevelStage.Hidden(LevelStage.Picture(stage.Background, "game", 0, 0, 1500, 900));
            game.SpotDifferenceLoseCanvas = LevelStage.Hidden(LevelStage.Empty(game.SpotDifferenceCanvas, "lost"));
            game.ResetButton = LevelStage.Button(game.SpotDifferenceLoseCanvas, "again", 0, 300);
            game.BackButton = LevelStage.Button(game.SpotDifferenceCanvas, "back", 600, 300);
            game.SpotButtons = [.. new[] { "hat", "cup" }.Select((name, i) => LevelStage.Button(game.SpotDifferenceCanvas, name, 200 * i, 0))];
            game.SpotMarks = [.. game.SpotButtons.Select(spot => LevelStage.Hidden(LevelStage.Empty(game.SpotDifferenceCanvas, $"ring around the {spot.Object.Name}")))];
            game.SpotDifferenceTimer = stage.Managers.Add<SpotDifferenceTimer>();
            game.SpotDifferenceTimer.SpotDifferenceManager = game;
        }
    }

    private static SpotDifferenceManager Game(LevelStage stage, int number = 0) =>
        stage.Managers.GetAll<SpotDifferenceManager>().ElementAt(number);

    [Fact]
    public void WhoFindsAllInTimeIsDoneWithThisGameForGood()
    {
        var disk = new MemoryDisk();
        using (var stage = new LevelStage(Build, disk))
        {
            Game(stage).SpotDifferenceOpen();
            stage.Click("hat").Hand.Wait(21);
            Assert.True(Game(stage).SpotDifferenceLoseCanvas!.IsShown);
            stage.Click("again").Hand.Wait(1);
            stage.Click("cup");
            Assert.Equal([false, true], Game(stage).SpotMarks.Select(mark => mark.IsShown));        // what was found too late doesn't count
            stage.Click("hat").Hand.Wait(1.1f);
            Assert.False(Game(stage).SpotDifferenceCanvas!.IsShown);
        }
        using var reopened = new LevelStage(Build, disk);
        Game(reopened).SpotDifferenceOpen();
        Game(reopened, 1).SpotDifferenceOpen();
        Assert.Equal([false, true], new[] { 0, 1 }.Select(number => Game(reopened, number).SpotDifferenceCanvas!.IsShown));
    }

    [Fact]
    public void WhoLeavesHasNotLost()
    {
        using var stage = new LevelStage(Build);
        Game(stage).SpotDifferenceOpen();
        stage.Click("back").Hand.Wait(22);
        Assert.False(Game(stage).SpotDifferenceLoseCanvas!.SelfShown);
    }
}
