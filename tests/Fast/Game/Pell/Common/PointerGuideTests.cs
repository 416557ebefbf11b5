using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Playthrough;
using Xunit;

namespace BrindleCove.Tests.Game.Pell.Common;

/// <summary>The pointer tells what a click would do, by what the scene has bound to the thing below it.</summary>
public sealed class PointerGuideTests : IDisposable
{
    private const string Hut = "Fixtures/KeepersHut";
    private const int Shelf = 0, OilCan = 0, OpenAtFirst = 5;

    private static readonly HostOptions pages = PlannedScenes.Open(Hut);

    private readonly LevelRun run = new(Hut, pages with { Disk = new MemoryDisk() });

    public void Dispose() => run.Dispose();

    [Fact]
    public void ItsLookFollowsFromWhatLiesBelow()
    {
        var (hub, hand) = (run.Hub, run.Hand.Wait(1));
        var shelf = hub.ZoomShotManager!.FindZoomShot(Shelf)!.TriggerButton!.Object;
        Assert.Equal(PointerLook.Arrow, Over(shelf));       // the story lies over it

        for (var i = 0; i < OpenAtFirst; i++)
            hand.Tap(Key.Escape).Wait(1);
        Assert.Equal(PointerLook.Lens, Over(shelf));
        Assert.Equal(1, shelf.Require<Sheen>().Opacity);

        hand.Click(shelf).Wait(1);
        Assert.Equal(0, shelf.Require<Sheen>().Opacity);
        Assert.Equal(PointerLook.Hand, Over(hub.InventoryObjectManager!.InventoryObject[OilCan].Collectables[0].TriggerButton!.Object));

        PointerLook Over(SceneObject thing)
        {
            hand.PointAt(thing).Wait(1);
            return run.Host.Pointer.Look;
        }
    }
}
