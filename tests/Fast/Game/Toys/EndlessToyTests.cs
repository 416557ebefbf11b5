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

/// <summary>Toys that go on until the player loses. A simple hand plays each of them for ten minutes.</summary>
public sealed class EndlessToyTests
{
    /// <summary>Frames after which a simple hand has lost, whatever the toy.</summary>
    private const int Longest = 60 * 60 * 12;

    private const double TenMinutes = 600;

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

    /// <summary>Also when it was left between two bells. No star is lost or had twice.</summary>
    [Theory]
    [InlineData(8, 60, 12)]
    [InlineData(9, 240, 75)]
    public void WhatWasBuiltUpWaitsAsItWasLeft(int state, int frames, int tooFew)
    {
        var disk = new MemoryDisk();
        var name = UtilityClass.GetTheAddressableKeyForMiniGame(state);
        var (before, stars, isInterrupted) = ("", 0, true);
        for (var visit = 0; visit < 12; visit++)
        {
            using var game = new ShellGame(disk, content: PlannedScenes.Open(name));
            UtilityData.dailyPuzzleState = state;
            game.Host.Scenes.Load(name);
            game.Step(60);
            if (!isInterrupted)
                Assert.Equal(before, Board());
            Assert.Equal(game.Data.gameData.TotalStarCount, Stars());
            Assert.True(Stars() >= stars);
            isInterrupted = visit % 3 == 2;
            hands[state](game);
            game.Step(frames);
            hands[state](game);
            game.Step(isInterrupted ? tooFew : frames);
            (before, stars) = (Board(), Stars());
            if (game.Host.Scenes.Find<Pell_Common.ExtraHex.Manager>()?.allPoints.TrueForAll(point => !point.isEmpty) == true)
                return;     // A full drawer is lost, so the next visit begins anew.

            int Stars() => game.Host.Scenes.Find<ToyFrame>()!.Counter!.Value;

            string Board() => game.Host.Scenes.Find<Pell_Common.ExtraHex.Manager>() is { } drawer
                ? string.Join(' ', drawer.allPoints.Select(point => point.card?.value ?? 0))
                : $"{game.Host.Scenes.Find<BallNet>()!.Core}";
        }
    }

    [Theory]
    [MemberData(nameof(Toys))]
    public void EachRunEndsPaysItsStarsAndLeavesNothingBehind(int state)
    {
        var name = UtilityClass.GetTheAddressableKeyForMiniGame(state);
        using var game = new ShellGame(content: PlannedScenes.Open(name));
        UtilityData.dailyPuzzleState = state;
        game.Host.Scenes.Load(name);
        game.Step(3);
        var shell = game.Host.Scenes.Find<EarnCoinManager>()!;
        var (stars, objects) = (0, 0);
        while (game.Host.Clock.Seconds < TenMinutes)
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
            objects = objects == 0 ? Count() : objects;
        }
        Assert.True(stars > 0);
        Assert.Equal(stars, game.Data.gameData.TotalStarCount);
        Assert.InRange(Count(), 1, objects * 3 / 2);        // some spare balls may have been made

        int Count() => game.Host.Scenes.All.Append(game.Host.Scenes.Lasting).SelectMany(scene => scene.Roots).Sum(root => root.Subtree().Count());
    }
}
