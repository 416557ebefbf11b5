/*
 * Tests the lantern toy from both ends: whole levels are written over the first one, shot at
 * through the cannon and judged by what the shell shows, while the choice of balls is tested on a
 * bare HexBallCore without any scene.
 */
using BrindleCove.Game.Toys;
using Orvel_Kestrin;
using Pell_Common.Pell_Extra_4;
using Xunit;

namespace BrindleCove.Tests.Game.Toys;

/// <summary>Small levels, of which each shot goes straight up the middle.</summary>
public sealed class PaperLanternsTests
{
    /// <summary>
    /// One lantern per row in changing colours. Three of these make twelve rows, and as balls of
    /// colour c match nothing there, each shot makes the chain longer.
    /// </summary>
    private const string Chain = "......a/......b/......a/......b/";

    /// <param name="level">Lanterns, balls, and how many may be shot.</param>
    [Theory]
    [InlineData("......aa.;ab;2", 1, "won")]
    [InlineData("......aa.;ab;1", 1, "won")]            // also with the last ball
    [InlineData(".....baa.;ab;2", 1, "open")]
    [InlineData(".....baa.;ab;1", 1, "lost")]
    [InlineData(Chain + Chain + Chain + ";cc;9", 1, "open")]
    [InlineData(Chain + Chain + Chain + ";cc;9", 2, "lost")]    // it hangs as low as the cord
    public void LevelsEndAsTheyMust(string level, int shots, string end)
    {
        using var toy = new ToyGame(4);
        var (lanterns, cannon) = (toy.Rules<LevelManager>(), toy.Rules<BallCannon>());
        lanterns.Levels[0] = level;
        // The level is laid only now, so its text has to be replaced before.
        lanterns.StageReset();
        for (; shots > 0; shots--)
        {
            cannon.Angle = 0;
            cannon.Shoot();
            // Time for the ball to land and for the end of the level to show before the next shot.
            toy.Wait(3);
        }
        Assert.Equal(end, toy.Prize > 0 ? "won" : toy.Rules<EarnCoinManager>().ResetPanelObj!.Object.IsShown ? "lost" : "open");
    }

    [Theory]
    [InlineData("a/b", "abcacb", "0 1 0")]
    [InlineData("b", "abcacb", "1 1 1")]
    public void NoBallComesThatCanHitNothingWhileAnotherCould(string hanging, string order, string balls)
    {
        var lanterns = new HexBallCore(3 * HexBallCore.Cell, 4).Hang(hanging);
        var left = new LanternBalls(order);
        left.Renew(lanterns);
        // Colours count from a as 0. With a and b hanging, the c that is third in the order is
        // passed over for an a.
        Assert.Equal(balls, $"{left.Loaded} {left.Spare} {left.Next}");
    }
}
