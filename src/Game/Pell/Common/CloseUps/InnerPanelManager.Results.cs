using BrindleCove.Engine;

namespace Pell_Common;

// What the player has made in the panel of a thing is his already. It goes into the bar by itself, after a moment to look at it or when the
// panel is closed. What he finds there he takes himself.
public partial class InnerPanelManager
{
    private const float SecondsToLook = 1;

    private float secondsSeen;

    protected override void Frame()
    {
        var ready = Results.ToList();
        if (ready.Count == 0 || Hub.InventoryManager!.CurrentInventoryItem is not null)
            secondsSeen = 0;
        else if (ready.Find(piece => Host.Pointer.Reaches(piece.TriggerButton!.Object)) is { } piece && (secondsSeen += Clock.Delta) >= SecondsToLook)
            piece.TriggerButton!.Press();
    }

    protected override void Closing(bool isAnimated)
    {
        foreach (var piece in Results.ToList())
            piece.TriggerButton!.Press();
    }

    private IEnumerable<InventoryObjectCollectable> Results => OpenView is not { InventoryObjectUniqueID: not -1 } panel ? [] :
        Hub.InventoryObjectManager!.InventoryObject.SelectMany(thing => thing.Collectables)
            .Where(piece => piece is { IsCollected: false, CanClick: true, TriggerButton.Object.IsShown: true } && piece.InnerPanelIndex == panel.UniqueID && IsMade(piece));

    private bool IsMade(InventoryObjectCollectable piece) => Hub.AnimationManager!.Animations.Exists(steps =>
        steps.AnimationTypes.Exists(step => step.InteractionState.objectsToShow.Exists(piece.TriggerButton!.Object.IsInside)));
}
