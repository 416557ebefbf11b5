using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Playthrough;
using Xunit;

namespace BrindleCove.Tests.Game.Pell.Common;

/// <summary>The small hut tells a newcomer what the lantern is for.</summary>
public sealed class GuideNoteTests
{
    private const string Hut = "Fixtures/KeepersHut";

    private static readonly HostOptions pages = PlannedScenes.Open(Hut);

    [Fact]
    public void ANewcomerIsToldOnceAndPlaysOnMeanwhile()
    {
        var disk = new MemoryDisk();
        using (var first = new LevelRun(Hut, pages with { Disk = disk }))
        {
            HearOut(first);
            var zooms = first.Hub.ZoomShotManager!;
            first.Hand.Click(zooms.FindZoomShot(2)!.TriggerButton!.Object).Wait(1);
            Assert.NotNull(zooms.OpenedZoomShot);
            Assert.NotNull(first.Host.Scenes.Find<GuideNote>());        // it can't be read yet
            first.Hand.Wait(5).Tap(Key.Escape).Click(first.Hub.BGs[0]).Wait(0.1f);
            Assert.Null(first.Host.Scenes.Find<GuideNote>());
            first.Hub.MainContainerLevelManager!.OnLevelReset();
            first.Hand.Wait(0.1f);
        }
        using var again = new LevelRun(Hut, pages with { Disk = disk });
        HearOut(again);
        Assert.Null(again.Host.Scenes.Find<GuideNote>());
    }

    private static void HearOut(LevelRun run)
    {
        for (var page = 0; page < 5; page++)
            run.Hand.Wait(1).Tap(Key.Escape);
        run.Hand.Wait(0.5f);
    }
}
