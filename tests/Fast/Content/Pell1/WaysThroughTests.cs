using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Playthrough;
using Pell_Common;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Places where a level could once be walked around, or came to a standstill. tests/Levels looks for others.</summary>
public sealed class WaysThroughTests
{
    /// <summary>What opens it isn't there yet, so that neither a touch nor a thing gets past the lock before it.</summary>
    [Theory]
    [InlineData("Pell1/Level20", 36)]       // the big screen, which is woken by the small one
    [InlineData("Pell1/Level22", 57)]       // the sluice behind the water clock
    public void ACloseUpIsShutUntilItsTurnComes(string level, int view)
    {
        using var run = Open(level);
        var trigger = run.Hub.ZoomShotManager!.FindZoomShot(view)!.TriggerButton!.Object;
        Assert.False(trigger.IsShownIn(run.Hub.BGs.Single(trigger.IsInside)));
    }

    /// <summary>All of the fourth floor waits for the answer.</summary>
    [Fact]
    public void WhoTurnsFromTheDirectorTooSoonIsAskedAllTheSame()
    {
        const int tank = 18, water = 22, knock = 1;
        using var run = Open("Pell1/Level04");
        run.Hub.ZoomShotManager!.OpenNewZoomShot(tank);
        run.Hand.Wait(2);
        run.Hub.AnimationManager!.PlayAnimation(water, knock, PlayNow: true);
        run.Hand.Wait(0.5f);
        run.Hub.ZoomShotManager.CloseAllZoomShots();
        run.Hand.Wait(2);
        Assert.True(run.Host.Scenes.Find<DynamicGameplayManager>()!.DynamicGameplayPopUp!.IsShown);
    }

    private static LevelRun Open(string level) => new(level, PlannedScenes.Open(level) with { Disk = new MemoryDisk() });
}
