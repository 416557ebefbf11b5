using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>A loose thing in a scene that can be dragged to its one place.</summary>
public sealed class HiddenObjectItemDrag : CarriedThing, IDragHandler, ICarrier
{
    /// <summary>Its picture on a canvas, if it has one there.</summary>
    public Image? HiddenObjectItemImage;

    /// <summary>Where it flies back to.</summary>
    public SceneObject? HiddenObjectItemInitialPosition;

    public bool CanDrag;

    public override int UniqueID => -1;

    CarriedThing? ICarrier.Carried => CanDrag ? this : null;

    public void Dragged(PointerEvent pointer)
    {
        if (!CanDrag)
            return;
        StopFlight();
        HiddenObjectItemImage?.TakesHits = false;       // or it would lie between the pointer and its place
        Object.Position = pointer.World;
    }

    public void DragEnded(PointerEvent pointer)
    {
        HiddenObjectItemImage?.TakesHits = true;
        if (Object.IsShown && !IsWaiting)
            Return();
    }

    public override void Return()
    {
        if (HiddenObjectItemInitialPosition is { } home)
            FlyTo(home.Position, ReturnSeconds);
    }

    public override void BeginUse() => Object.Hide();
}
