using System.Numerics;
using BrindleCove.Game.Toys;
using Xunit;

namespace BrindleCove.Tests.Game.Toys;

/// <summary>A board of five columns, and a cannon below its middle.</summary>
public sealed class HexBallCoreTests
{
    private const float Width = 4 * HexBallCore.Cell;

    private static readonly Vector2 muzzle = new(Width / 2, -8 * HexBallCore.Row);

    /// <param name="angle">From straight up, to the left.</param>
    [Theory]
    [InlineData("", 0, 'a', "..a")]                                 // sticks to the ceiling
    [InlineData("..a..", 0, 'a', "..a../.a")]                       // two are too few
    [InlineData(".aab.", 0, 'a', "...b")]
    [InlineData("baa../.b../..c", 0, 'c', "baa../.b../..c../.c")]   // a miss lets nothing fall
    [InlineData(".aa../..b./...c.", 12, 'a', "")]                   // what hung from the burst ones falls
    [InlineData(".aa.b", 60, 'a', "....b")]                         // off the left wall
    public void ShotsEndAsTheyMust(string before, float angle, char colour, string after)
    {
        var core = new HexBallCore(Width, 8).Hang(before);
        core.Play(core.GoalOf(muzzle, angle), colour - 'a');
        Assert.Equal(after, core.ToString());
    }

    [Fact]
    public void BallsKeepTheirNeighboursWhenAllSink()
    {
        var core = new HexBallCore(Width, 8).Hang("aab../.cc.");
        core.Sink();
        Assert.Equal("...../..../aab../.cc", core.ToString());
    }
}
