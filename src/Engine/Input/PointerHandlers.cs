namespace BrindleCove.Engine;

/// <summary>Takes presses: they go to the nearest handler at or above the canvas element under the pointer.</summary>
public interface IPointerHandler;

/// <summary>Hears a press and, once for each press, its release wherever the pointer is by then.</summary>
public interface IPressHandler : IPointerHandler
{
    void Pressed(PointerEvent pointer);
    void Released(PointerEvent pointer) { }
}

/// <summary>Is called in every frame while its object is held, also without movement: pieces take their next step by it.</summary>
public interface IHoldHandler : IPointerHandler
{
    void Held(PointerEvent pointer);
}

/// <summary>Pressed and released on the same element, and no drag in between.</summary>
public interface IClickHandler : IPointerHandler
{
    void Clicked(PointerEvent pointer);
}

/// <summary>A drag begins after some movement, cancels the click and has exactly one end.</summary>
public interface IDragHandler : IPointerHandler
{
    /// <summary>If not, a press that wanders stays a click.</summary>
    bool MayBeDragged => true;

    /// <summary>A press that may turn into a drag.</summary>
    void DragMayBegin(PointerEvent pointer) { }

    void DragBegan(PointerEvent pointer) { }
    void Dragged(PointerEvent pointer);
    void DragEnded(PointerEvent pointer) { }
}

/// <summary>Takes what is dropped on its object. This comes before the end of the drag.</summary>
public interface IDropHandler
{
    void Dropped(PointerEvent pointer);
}

/// <summary>Hears the pointer come over its object, or over something below it in the tree, and go.</summary>
public interface IHoverHandler
{
    void PointerEntered(PointerEvent pointer);
    void PointerLeft(PointerEvent pointer);
}

/// <summary>Hears the wheel while the pointer is over its object.</summary>
public interface IWheelHandler
{
    void WheelTurned(PointerEvent pointer);
}
