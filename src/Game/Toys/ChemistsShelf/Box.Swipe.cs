using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.ReduVezov;

// How the hand pushes a box.
public sealed partial class Box : IPressHandler, IDragHandler, IHoverHandler
{
    /// <summary>In world units.</summary>
    public float minSwipeDistance = 0.5f;

    /// <summary>From where the next push is measured.</summary>
    private Vector2 startTouchPosition;

    private bool isPushedOn;

    /// <summary>The shelf takes a push of it right now.</summary>
    internal bool IsFree => !isBlock && Object.IsShown && Board.movingObjects == 0 && canClick && Board.canPlay;

    /// <summary>Who drags on takes it along, cell by cell.</summary>
    private float NeededWay => isPushedOn ? ScreenGrid.CellSize * Object.Scale.X : Math.Max(minSwipeDistance, Board.thresholdDistance);

    public void PointerEntered(PointerEvent pointer)
    {
        if (isBlock)
            return;
        Board.Chosen = this;
        Host.Pointer.Look = PointerLook.Hand;
    }

    public void PointerLeft(PointerEvent pointer) => Host.Pointer.Look = PointerLook.Arrow;

    public void Pressed(PointerEvent pointer)
    {
        (startTouchPosition, isPushedOn) = (pointer.World, false);
        if (IsFree)
            Look?.Lift();
        else if (Look is null)
            screenGrid!.Pressed(pointer);
        else if (!isMoving)
            Look.Refuse(default);
    }

    public void Released(PointerEvent pointer)
    {
        if (isBlock)
            return;
        Look?.LetGo();
        if (!isPushedOn && IsFree)
            Board.Tapped(this);
    }

    public void Dragged(PointerEvent pointer)
    {
        if (isBlock)
            return;
        var way = pointer.World - startTouchPosition;
        if (way.Length() < NeededWay)
        {
            if (IsFree)
                Look?.Lean(way / NeededWay);
            return;
        }
        (startTouchPosition, isPushedOn) = (pointer.World, true);
        Board.Swipe(this, way);
    }

    /// <summary>Pushes it the way that the hand has gone; nothing goes up.</summary>
    internal void DetectSwipeDirection(Vector2 way)
    {
        Look?.LetGo();
        if (MathF.Abs(way.X) > MathF.Abs(way.Y))
        {
            if (way.X > 0)
                OnSwipeRight();
            else
                OnSwipeLeft();
        }
        else if (way.Y < 0)
        {
            OnSwipeDown();
        }
    }
}
