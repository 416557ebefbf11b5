using BrindleCove.Engine;
using Orvel_Kestrin;
using Pell_Common;
using UTF;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>What an earn-coin game remembers, and how its levels are judged.</summary>
public sealed class EarnedCoinsTests
{
    private static GameHost Open(string game, IDisk disk, out EarnedCoinsPuzzleManager manager)
    {
        var host = new GameHost(new()
        {
            IsTest = true, Disk = disk, Scenes = new CodeScenes().Add(UtilityData.minigameCongratulationPage, () => [new("result")]),
        });
        host.Scenes.Open("shell").AddRoot("data").Add<DataManager>();
        var item = new SceneObject("bridge");
        manager = item.Add<EarnedCoinsPuzzleManager>();
        manager.CurrentPuzzleName = game;
        host.Scenes.Open(game, item);
        host.Step(0.02);
        return host;
    }

    [Theory]
    [InlineData(299, 10000, 3)]
    [InlineData(300, 5000, 3)]
    [InlineData(599, 5000, 2)]
    [InlineData(600, 4000, 2)]
    [InlineData(601, 4000, 1)]
    public void ALevelIsJudgedByItsTime(int seconds, int points, int stars)
    {
        using var host = Open("Fruit Box", new MemoryDisk(), out var manager);
        manager.onLevelComplete(4, seconds);
        host.Step(0.02);
        var result = DataManager.Instance.gameData.LastCompletedMinigame!;
        Assert.Equal((points, stars), (result.score, result.star));
        Assert.Equal(UtilityData.minigameCongratulationPage, host.Scenes.Active!.Name);
    }

    [Fact]
    public void AFasterResultTakesThePlaceOfASlowerOne()
    {
        using var host = Open("Fruit Box", new MemoryDisk(), out var manager);
        foreach (var (level, seconds) in new[] { (4, 300), (5, 400), (4, 250), (4, 250) })
            manager.onLevelComplete(level, seconds);
        Assert.Equal([(5, 400), (4, 250), (4, 250)], DataManager.Instance.gameData.miniGames.Select(result => (result.LevelNumber, result.Timing)));
    }

    [Fact]
    public void EachGameHasARecordOfItsOwn()
    {
        var disk = new MemoryDisk();
        using (var host = Open("Fruit Box", disk, out var manager))
        {
            manager.SaveCurrentEarnedCoinsPuzzleState(7);
            host.Step(0.02);
        }
        using (Open("Card Box", disk, out var manager))
            Assert.Equal(0, manager.GetCurrentEarnedCoinsPuzzleState());
        using (Open("Fruit Box", disk, out var manager))
            Assert.Equal(7, manager.GetCurrentEarnedCoinsPuzzleState());
    }

    [Fact]
    public void WithoutTheShellALostGameBeginsAnew()
    {
        using var host = Open("Fruit Box", new MemoryDisk(), out var manager);
        var resets = 0;
        manager.OnPuzzleReset.Add(() => resets++);
        manager.ShowCurrentPuzzleOutOfMovesPanel();
        for (var i = 0; i < 21; i++)
            host.Step(0.1);
        Assert.Equal(1, resets);
    }
}
