using BrindleCove.Content.Pell1.Level20;
using Pell_Common.Pell_Level_20;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Across the boards of level 20.</summary>
public sealed class MarshWalkTests
{
    /// <summary>Between the first board and the second one.</summary>
    private const float OnTheMud = 280;

    [Fact]
    public void WhoHasSunkOnceStandsOnWoodAgain()
    {
        using var stage = new MiniGameStage(new BoardWalk());
        var walk = (MarshWalk)stage.Rules;
        stage.Level.Hand.Wait(12);        // the first board has tipped once it is near enough, and lies still
        walk.Walks = true;
        while (walk.Velmira.Object.LocalPosition.X - walk.Start.X < OnTheMud)
            stage.Level.Hand.Frame();
        walk.Walks = false;
        var mud = walk.Velmira.Object.LocalPosition.X;
        stage.Level.Hand.Wait(10);
        var (hearts, place) = (stage.Hearts, walk.Velmira.Object.LocalPosition.X);
        Assert.True(place < mud);
        stage.Level.Hand.Wait(60);
        Assert.Equal((hearts, false), (stage.Hearts, stage.IsLost));
        Assert.Equal(place, walk.Velmira.Object.LocalPosition.X);
    }
}
