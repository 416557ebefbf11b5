using BrindleCove.Tests.Game.Toys;
using Pell_Common.Earned_Coins.P11;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>The tube post, played by its solution and by a quick hand.</summary>
public sealed class TubePostTests
{
    private const int Level = 5;

    /// <summary>A slip of the hand must not cost what was paid for.</summary>
    [Fact]
    public void WhoFollowsTheSolutionIsLedBackToItAfterASlip()
    {
        using var post = new ToyGame(11, Level);
        var (game, board) = (post.Rules<MainManager>(), post.Rules<GameManager>());
        Assert.Null(game.Wanted);
        game.Toy!.Solution!.Show(game.Solutions[Level].Split(' '));
        game.resetLevel();
        Play("c2L");
        Play("b2D");
        for (var moves = 0; game.Wanted is { } move; moves++)
        {
            Assert.True(moves < 10);
            Play(move);
        }
        Assert.True(board.isWin);

        void Play(string move)
        {
            board.Play(move);
            post.Wait(0.3f);
        }
    }

    /// <summary>Its scene comes from a server, and may call it with any number.</summary>
    [Fact]
    public void NoSceneTakesHintsAway()
    {
        using var post = new ToyGame(11, Level);
        var hints = post.Rules<MainManager>().Toy!.HintCount!;
        post.Rules<MainManager>().addHint(5);
        var bought = hints.Value;
        post.Rules<MainManager>().addHint(-3);
        Assert.Equal(bought, hints.Value);

        using var quilt = new ToyGame(10);
        hints = quilt.Rules<BrindleCove.Game.Toys.LighthouseQuilt.MainController>().Toy!.HintCount!;
        quilt.Rules<BrindleCove.Game.Toys.LighthouseQuilt.MainController>().addCoin(5);
        bought = hints.Value;
        quilt.Rules<BrindleCove.Game.Toys.LighthouseQuilt.MainController>().addCoin(-3);
        Assert.Equal(bought, hints.Value);
    }

    [Fact]
    public void ATileFollowsAQuickHandRoundACorner()
    {
        using var post = new ToyGame(11, Level);
        var tile = post.Rules<GameManager>().tiles.First(tile => tile.Object.IsShown && tile.Cell == 3);
        var plate = tile.Object.Parent!;
        tile.Pressed(default);
        tile.Held(new() { World = plate.LocalToWorld(new(0, 260)) });
        tile.Released(default);
        post.Wait(1);
        Assert.Equal(1, tile.Cell);
    }
}
