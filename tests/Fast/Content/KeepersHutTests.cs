using BrindleCove.Content.Baking;
using BrindleCove.Playthrough;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>A level with one of everything, played to its end.</summary>
public sealed class KeepersHutTests
{
    private const string Scene = "Fixtures/KeepersHut";

    [Fact]
    public void HintsAloneLeadToTheEndThoughTheGameIsKilledAfterEveryStep()
    {
        using var run = new LevelRun(Scene, PlannedScenes.Open(Scene));
        Assert.NotEmpty(new SelfPlayer(run).Play(reloads: true).ToList());
        Assert.True(run.IsFinished);
    }

    [Fact]
    public void WhateverAClumsyPlayerTriesIsAnswered()
    {
        using var run = new LevelRun(Scene, PlannedScenes.Open(Scene));
        var player = new SelfPlayer(run) { Slips = new(1) };
        Assert.NotEmpty(player.Play().ToList());
        Assert.Empty(player.Faults);
    }
}
