using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.ReduVezov;

// How the hand pushes a box.
public sealed partial class Box : IPressHandler, IDragHandler, IHoverHandler
{
    /// <summary>In world units.</summary>
    public float minSwipeDistance = 0.5f;

    /// <summary>Where the hand was when it could begin to push; none while the shelf is busy.</summary>
    private Vector2? startTouchPosition;

    private bool IsFree => !isBlock && Board.movingObjects == 0 && canClick && Board.canPlay;

    /// <summary>Pushes by the arrow keys.</summary>
    internal void TakeKeys()
    {
        if (!IsFree || !Object.IsShown)
            return;
        if (Host.Keyboard.WentDown(Key.Right))
            OnSwipeRight();
        else if (Host.Keyboard.WentDown(Key.Left))
            OnSwipeLeft();
        else if (Host.Keyboard.WentDown(Key.Down))
            OnSwipeDown();
    }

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
        startTouchPosition = IsFree ? pointer.World : null;
        if (IsFree)
            Look?.Lift();
        else if (Look is null)
            screenGrid!.Pressed(pointer);
        else if (!isMoving)
            Look.Refuse(default);
    }

    public void Released(PointerEvent pointer)
    {
        if (!isBlock)
            Look?.LetGo();
    }

    public void Dragged(PointerEvent pointer)
    {
        if (!IsFree)
        {
            startTouchPosition = null;
            return;
        }
        var start = startTouchPosition ??= pointer.World;
        DetectSwipeDirection(start, pointer.World);
    }

    private void DetectSwipeDirection(Vector2 start, Vector2 end)
    {
        var way = end - start;
        var needed = Math.Max(minSwipeDistance, Board.thresholdDistance);
        if (way.Length() < needed)
        {
            Look?.Lean(way / needed);
            return;
        }
        startTouchPosition = end;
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
