using BrindleCove.Content.Baking;
using BrindleCove.Playthrough;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Level 1 is played to its end by hints alone, wherever the player is thrown out. tests/Levels tries the other ways, in all levels.</summary>
public sealed class HarrowHouseTests
{
    private const string Scene = "Pell1/Level01";
    private const int Steps = 90;

    [Fact]
    public void HintsLeadToTheEnd()
    {
        using var run = new LevelRun(Scene, PlannedScenes.Open(Scene));
        var done = 0;
        foreach (var _ in new SelfPlayer(run).Play(reloads: true))
            done = run.IsFinished ? done : run.Hub.ProgressManager!.currentObjectCount;
        Assert.Equal(Steps, done);
    }
}
