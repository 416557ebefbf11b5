using BrindleCove.Content.Baking;
using BrindleCove.Content.Toys.HexBalls;
using BrindleCove.Content.Toys.OverTheRoofs;
using BrindleCove.Engine;
using BrindleCove.Game.Toys;
using BrindleCove.Tests.Game.MainContainer;
using Orvel_Kestrin;
using Pell_Common.Earn_Coins_P6;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.Toys;

/// <summary>Toys that go on until the player loses. A simple hand plays each of them twice.</summary>
public sealed class EndlessToyTests
{
    /// <summary>Frames after which a simple hand has lost, whatever the toy.</summary>
    private const int Longest = 60 * 60 * 12;

    /// <summary>What the hand does in each frame.</summary>
    private static readonly Dictionary<int, Action<ShellGame>> hands = new()
    {
        [6] = game =>
        {
            if (game.Host.Scenes.Find<PellFlapManager>() is { coinCount: < 20 } roofs)      // then it falls asleep
                Pilot.Steer(roofs);
        },
        [8] = game => game.Host.Scenes.Find<Pell_Common.ExtraHex.Manager>()!.allPoints.Find(point => point.isEmpty)?.Pressed(default),
        [9] = game =>
        {
            var cannon = game.Host.Scenes.Find<BallCannon>()!;
            if (game.Host.Scenes.Find<Pell_Common.Pell_Extra_9.BallShooterManager>() is { damagedBallCount: < 20 })
                BallHand.Shoot(cannon);
            else
                cannon.Shoot();         // without aiming any more
        },
    };

    public static TheoryData<int> Toys => [.. hands.Keys];

    [Theory]
    [MemberData(nameof(Toys))]
    public void EachRunEndsAndAllItsStarsArePaid(int state)
    {
        var name = UtilityClass.GetTheAddressableKeyForMiniGame(state);
        using var game = new ShellGame(content: PlannedScenes.Open(name));
        UtilityData.dailyPuzzleState = state;
        game.Host.Scenes.Load(name);
        game.Step(3);
        var shell = game.Host.Scenes.Find<EarnCoinManager>()!;
        var stars = 0;
        for (var run = 0; run < 2; run++)
        {
            for (var frame = 0; !shell.RestartPanelObj!.Object.IsShown; frame++)
            {
                Assert.True(frame < Longest, $"The toy goes on for ever, with {game.Data.gameData.TotalStarCount} stars.");
                hands[state](game);
                game.Step();
            }
            stars += game.Host.Scenes.Find<ToyFrame>()!.Counter!.Value;
            game.Step(60);
            game.Hand.Click(shell.RestartBtn!.Object).Wait(0.5f);
        }
        Assert.True(stars > 0);
        Assert.Equal(stars, game.Data.gameData.TotalStarCount);
    }
}
