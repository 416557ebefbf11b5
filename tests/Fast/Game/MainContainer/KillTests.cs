/*
 * Starts a game on the same disk again and again and kills it at a random disk operation,
 * sometimes with a power cut on top. After each start Check compares levels and coins, and
 * FinishLevel then earns more until the next kill. What survives on the disk is the only thing
 * handed from one game to the next, besides the count in finished.
 */
using BrindleCove.Engine;
using Orvel_Kestrin;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

public sealed class KillTests
{
    private const int Kills = 100, CoinsALevel = 5;

    private sealed class Killed : Exception;

    /// <summary>
    /// The player finishes a level in every frame and is paid for it, until the program dies at some disk operation.
    /// Level table and wallet are two files: after each start they must still tell the same story.
    /// </summary>
    [Fact]
    public void AKilledGameKeepsEveryCoinAndPaysNoneTwice()
    {
        // The fixed seed gives the same kills in each run.
        var random = new Random(5);
        var disk = new MemoryDisk();
        var finished = 0;
        for (var kill = 0; kill < Kills; kill++)
        {
            var operations = random.Next(120);
            disk.Before = (_, _) =>
            {
                // The count falls with each operation: 0 dies at the first, 3 lets three through
                // and dies at the fourth.
                if (operations-- == 0)
                    throw new Killed();
            };
            try
            {
                // It isn't disposed, as a killed program gets no chance to tidy up.
                var game = new ShellGame(disk);
                Check(game.Data, finished);
                // The level under way may have been saved or not, so counting goes on from what
                // the disk says.
                finished = game.Data.GetTotalLevelsCompletedOnyEscapeGame();
                game.Step();
                while (true)
                {
                    FinishLevel(game.Data, finished + 1);
                    game.Step();
                    // Counted only when the frame is over. A kill within it leaves the number one
                    // behind, which is why Check allows one level more.
                    finished++;
                }
            }
            catch (Killed)
            {
                disk.Before = null;
                if (random.Next(2) == 0)
                    disk.LosePower();
            }
        }

        using var last = new ShellGame(disk);
        Check(last.Data, finished);
        Assert.True(finished > Kills, "The kills came too early for a busy session.");
    }

    private static void Check(DataManager data, int finished)
    {
        Assert.InRange(data.GetTotalLevelsCompletedOnyEscapeGame(), finished, finished + 1);
        Assert.Equal(data.GetTotalLevelsCompletedOnyEscapeGame() * CoinsALevel, data.gameData.GoldCoinCount);
    }

    private static void FinishLevel(DataManager data, int level)
    {
        data.gameData.CurrentLevelCategory = UtilityClass.GetCategoryFromLevelNumber(level);
        data.gameData.CurrentLevel = level;
        data.AddGoldCoinCount(CoinsALevel, -1);
        data.UpdateLevelStateOnComplete();
    }
}
