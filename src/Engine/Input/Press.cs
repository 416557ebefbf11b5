using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>
/// One press from down to up. Its events go to the objects that were under the pointer when it began, wherever the pointer is by
/// then; the order at its end is release, click or drop, end of drag.
/// </summary>
internal sealed class Press(Pointer pointer, HitTest hits)
{
    private readonly Hearers<IPressHandler> pressed = new();
    private readonly Hearers<IDragHandler> dragging = new();
    private Camera? camera;
    private SceneObject? held;
    private SceneObject? clickTarget;
    private SceneObject? dragTarget;
    private bool mayClick;
    private Vector2 start;
    private Vector2 last;
    private bool isEnding;
    private SceneObject? pickedUp;
    private bool isCarried;
    private Vector2? otherStart;

    public bool IsDragging => dragging.Any;

    /// <summary>Something is dragged though no button is held.</summary>
    public bool IsCarrying => isCarried && IsDragging;

    /// <summary>Lets an object be dragged until the next click, which drops it.</summary>
    public void Carry(SceneObject item)
    {
        pickedUp = item;
        if (!isEnding)
            End();
    }

    public void Begin()
    {
        if (IsCarrying)
        {
            // Whoever drags another thing from here wants that one.
            if (hits.Top(pointer.Position)?.Handler<IDragHandler>() is { } other && other != dragTarget)
                otherStart = pointer.Position;
            if (DropHandler is not null)
                return;
            // Where nothing can be dropped, the click is meant for what lies there.
            End();
        }
        BeginAt(pointer.Position);
    }

    private void BeginAt(Vector2 place)
    {
        start = last = place;
        if (hits.Top(start) is not { } hit)
            return;
        camera = hit.Camera;
        held = hit.Handler<IHoldHandler>();
        clickTarget = hit.Handler<IClickHandler>();
        mayClick = clickTarget is not null;
        dragTarget = hit.Handler<IDragHandler>();
        dragTarget?.TellAll<IDragHandler>(Event(camera), static (handler, pointer) => handler.DragMayBegin(pointer));
        if (hit.Handler<IPressHandler>() is { } item)
            pressed.Begin(item, Event(camera), static (handler, pointer) => handler.Pressed(pointer));
    }

    public void Move()
    {
        if (otherStart is { } place && Vector2.Distance(pointer.Position, place) >= Pointer.DragDistance)
        {
            End();
            BeginAt(place);
        }
        if (dragTarget is null || pointer.Position == last)
            return;
        if (!IsDragging && !TryBeginDrag())
            return;
        dragging.Tell(Event(camera), static (handler, pointer) => handler.Dragged(pointer));
        last = pointer.Position;
    }

    /// <summary>A frame passes with the button down.</summary>
    public void Hold()
    {
        if (held is not { IsShown: true })
            return;
        held.TellAll<IHoldHandler>(Event(camera), static (handler, pointer) => handler.Held(pointer));
        last = pointer.Position;
    }

    public void Release()
    {
        isEnding = true;
        pressed.End(Event(camera), static (handler, pointer) => handler.Released(pointer));
        if (IsDragging)
            Drop();
        else if (mayClick && clickTarget is { IsShown: true } && hits.Top(pointer.Position)?.Handler<IClickHandler>() == clickTarget)
            clickTarget.TellAll<IClickHandler>(Event(camera), static (handler, pointer) => handler.Clicked(pointer));
        End();
    }

    /// <summary>Ends without click or drop.</summary>
    public void Cancel()
    {
        isEnding = true;
        pressed.End(Event(camera), static (handler, pointer) => handler.Released(pointer));
        End();
    }

    /// <summary>A component is hidden or goes off. While the press ends, everybody has their turn in order instead.</summary>
    public void Lose(Component component)
    {
        if (isEnding)
            return;
        pressed.Lose(component, Event(camera), static (handler, pointer) => handler.Released(pointer));
        dragging.Lose(component, Event(camera), static (handler, pointer) => handler.DragEnded(pointer));
    }

    private bool TryBeginDrag()
    {
        if (Vector2.DistanceSquared(pointer.Position, start) < Pointer.DragDistance * Pointer.DragDistance || dragTarget!.Get<IDragHandler>() is { MayBeDragged: false })
            return false;
        mayClick = false;
        if (dragTarget is { IsShown: true })
            dragging.Begin(dragTarget, Event(camera), static (handler, pointer) => handler.DragBegan(pointer));
        return IsDragging;
    }

    private (SceneObject Target, Camera Camera)? DropHandler =>
        hits.Top(pointer.Position) is { } hit && hit.Handler<IDropHandler>() is { } target ? (target, hit.Camera) : null;

    private void Drop()
    {
        if (DropHandler is var (target, seenThrough))
            target.TellAll<IDropHandler>(Event(seenThrough), static (handler, pointer) => handler.Dropped(pointer));
    }

    private void End()
    {
        dragging.End(Event(camera), static (handler, pointer) => handler.DragEnded(pointer));
        camera = null;
        held = clickTarget = dragTarget = null;
        isEnding = isCarried = false;
        otherStart = null;
        if (pickedUp is { } item)
            BeginCarrying(item);
    }

    private void BeginCarrying(SceneObject item)
    {
        pickedUp = null;
        (dragTarget, camera, isCarried) = (item, Camera.Showing(item), true);
        start = last = pointer.Position;
        dragging.Begin(item, Event(camera), static (handler, pointer) => handler.DragBegan(pointer));
        dragging.Tell(Event(camera), static (handler, pointer) => handler.Dragged(pointer));
    }

    private PointerEvent Event(Camera? seenThrough) => new()
    {
        Position = pointer.Position,
        Movement = pointer.Position - last,
        PressPosition = start,
        World = seenThrough.Exists() ? seenThrough.ScreenToWorld(pointer.Position) : default,
        Dragged = IsDragging ? dragTarget : null,
        ClickTarget = clickTarget,
    };
}
