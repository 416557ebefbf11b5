using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>A loose thing in a scene that can be dragged to its one place.</summary>
public sealed class HiddenObjectItemDrag : FlyingPicture, IDragHandler, IDroppedThing
{
    /// <summary>Its picture on a canvas, if it has one there.</summary>
    public Image? HiddenObjectItemImage;

    /// <summary>Where it flies back to.</summary>
    public SceneObject? HiddenObjectItemInitialPosition;

    public bool CanDrag;

    public int UniqueID => -1;

    public void Dragged(PointerEvent pointer)
    {
        if (!CanDrag)
            return;
        StopFlight();
        HiddenObjectItemImage?.TakesHits = false;       // or it would lie between the pointer and its place
        HangAbove(pointer);
    }

    public void DragEnded(PointerEvent pointer)
    {
        HiddenObjectItemImage?.TakesHits = true;
        if (Object.IsShown && HiddenObjectItemInitialPosition is { } home)
            FlyTo(home.Position, ReturnSeconds);
    }

    public void BeginUse() => Object.Hide();

    public void EndUse() { }
}
