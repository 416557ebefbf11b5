using BrindleCove.Content.Baking;
using BrindleCove.Playthrough;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Level 1 is played to its end by hints alone, on both ways, whatever else the player does and wherever he is thrown out.</summary>
public sealed class HarrowHouseTests
{
    private const string Scene = "Pell1/Level01";
    private const int StepsWithKey = 90, StepsWithSaw = 79;

    [Theory]
    [InlineData(false, null, StepsWithKey)]
    [InlineData(true, 5, StepsWithSaw)]
    public void HintsLeadToTheEnd(bool takesSaw, int? whims, int steps)
    {
        using var run = new LevelRun(Scene, PlannedScenes.Open(Scene));
        var player = new SelfPlayer(run, takesSaw) { Whims = whims is { } seed ? new Random(seed) : null };
        var done = 0;
        foreach (var _ in player.Play(reloads: whims is null))
            done = run.IsFinished ? done : run.Hub.ProgressManager!.currentObjectCount;
        Assert.Equal(steps, done);
    }

    [Fact]
    public void WhateverAClumsyPlayerTriesIsAnswered()
    {
        using var run = new LevelRun(Scene, PlannedScenes.Open(Scene));
        var player = new SelfPlayer(run) { Slips = new(1) };
        Assert.NotEmpty(player.Play().ToList());
        Assert.Empty(player.Unanswered);
    }
}
