using BrindleCove.Engine;
using Pell_Common;

namespace BrindleCove.Playthrough;

// Players do what comes to mind: whatever order they find, the level must still lead to its end.
public sealed partial class SelfPlayer
{
    private int whimsLeft = 400;

    /// <summary>Gives it whims: in between it touches or uses anything that it can reach, until it has had enough of that.</summary>
    public Random? Whims { get; init; }

    private bool HasWhim => Whims is { } whims && whimsLeft > 0 && whims.Next(3) > 0;

    private string FollowWhim()
    {
        whimsLeft--;
        last = "";
        run.Hand.Wait(Whims!.NextSingle() * 2);
        if (Whims.Next(3) == 0 && Any(Held) is { } thing && Any(DropPlaces) is { } place)
            return Use(thing, place);
        return Any(Host.InScenes<PushButton>().Where(IsInLevel).Where(Host.CanPress)) is { } button ? Press(button) : "look around";
    }

    private string Use(SceneObject thing, SceneObject place)
    {
        Carry(thing, place).Release();
        return $"try {thing.Name} on {place.Name}";
    }

    private Hand Carry(SceneObject thing, SceneObject place)
    {
        if (thing.Get<InventorySlot>() is { } slot)
            Hub.InventoryManager!.ScrollTo(slot.CurrentSlotIndex);
        return run.Hand.Frame().PointAt(thing).Press().DragOver(place);
    }

    /// <summary>What lies in the bar, or in the bag while that is open.</summary>
    private IEnumerable<SceneObject> Held => Hub.BaseHiddenObjectManager?.HiddenObjectBagManager is { IsOpen: true }
        ? Host.InScenes<HiddenObjectItem>().Select(item => item.Object)
        : Host.InScenes<InventorySlot>().Select(slot => slot.Object);

    /// <summary>Also what is only touched, or leads somewhere: a thing must not get past a lock there.</summary>
    private IEnumerable<SceneObject> DropPlaces => Host.InScenes<IDropTarget>().Select(place => place.Object).Where(place => place.Box is not null)
        .Concat(Host.InScenes<PushButton>().Where(IsInLevel).Where(Host.CanPress).Select(button => button.Object));

    /// <summary>It belongs to the story; pages of help and the menu don't.</summary>
    private bool IsInLevel(PushButton button) =>
        button == Hub.ZoomShotManager!.ZoomShotFramePanel.closeButton || button == Hub.InnerPanelManager!.InnerPanelFrame.closeButton ||
        Hub.BGs.Concat(Hub.ZoomShots).Concat(Hub.InnerPanelManager!.InnerPanels.Select(panel => panel.InnerPanel!)).Any(button.Object.IsInside) &&
        button.Object.GetAbove<SolvingManager>() is null;

    private T? Any<T>(IEnumerable<T> items) where T : class => items.ToList() is { Count: > 0 } all ? all[Whims!.Next(all.Count)] : null;
}
