using BrindleCove.Engine;

namespace Pell_Common;

// What the player has made in the panel of a thing is his already. It goes into the bar by itself, after a moment to look at it or when the
// panel is closed. What he finds there he takes himself; if he has opened what it lay in, closing the panel takes it along.
public partial class InnerPanelManager
{
    private const float SecondsToLook = 1.4f;

    private float secondsSeen;

    /// <summary>What was made here is in the bar: whoever came from a close-up goes on there.</summary>
    private bool isWorkDone;

    protected override void Frame()
    {
        var ready = Results.Where(IsMade).ToList();
        if (ready.Count == 0 || Hub.InventoryManager!.CurrentInventoryItem is not null)
            secondsSeen = 0;
        else if (ready.Find(piece => Host.Pointer.Reaches(piece.TriggerButton!.Object)) is { } piece && (secondsSeen += Clock.Delta) >= SecondsToLook)
            Take(piece);
    }

    /// <summary>Takes what was made in a panel. If the player holds what it still lacks, it stays before him, now in a panel of its own.</summary>
    private void Take(InventoryObjectCollectable piece)
    {
        var (held, search) = (Hub.InventoryObjectManager!.InventoryObject.SelectMany(static thing => thing.InventorySlot!.Items), new DropSearch(Hub));
        if (held.Any(other => search.InPanelOf(piece.InventoryItem!, other) is not null))
            WorkOn(piece);
        else
        {
            isWorkDone = true;
            piece.TriggerButton!.Press();
        }
    }

    /// <summary>Takes a piece out of the open panel and looks into that at once.</summary>
    internal void WorkOn(InventoryObjectCollectable piece)
    {
        Hub.InventoryObjectManager!.TakeAtOnce(piece);
        OpenNewInnerPanel(piece.InventoryItem!.Slot.InventoryObject.InnerPanelIDToOpen, CanUseAnim: false);
    }

    protected override void Closing(bool isAnimated)
    {
        foreach (var piece in Results.ToList())
            piece.TriggerButton!.Press();
    }

    private IEnumerable<InventoryObjectCollectable> Results => OpenView is not { InventoryObjectUniqueID: not -1 } panel ? [] :
        Pieces(panel.UniqueID).Where(piece => piece is { IsCollected: false, CanClick: true, TriggerButton.Object.IsShown: true } && BroughtBy(piece) is not null);

    private IEnumerable<InventoryObjectCollectable> Pieces(int panel) =>
        Hub.InventoryObjectManager!.InventoryObject.SelectMany(thing => thing.Collectables).Where(piece => piece.InnerPanelIndex == panel);

    private AnimationType? BroughtBy(InventoryObjectCollectable piece) => Hub.AnimationManager!.Animations.SelectMany(steps => steps.AnimationTypes)
        .FirstOrDefault(step => step.InteractionState.objectsToShow.Exists(piece.TriggerButton!.Object.IsInside));

    /// <summary>What a mere touch has laid open was there before, and so were several things that came to light together.</summary>
    private bool IsMade(InventoryObjectCollectable piece) => BroughtBy(piece) is { AnimationTriggerType: not AnimationTriggerType.Clicking } step
        && Pieces(piece.InnerPanelIndex).Count(other => BroughtBy(other) == step) == 1;
}
