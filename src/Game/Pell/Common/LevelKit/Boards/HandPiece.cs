using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>A piece of a <see cref="SlotBoard"/> that follows the hand.</summary>
public abstract class HandPiece : NodePiece, IClickHandler, IDragHandler
{
    private Vector2 start, grip;
    private bool isDragged;

    protected SlotBoard Slots => (SlotBoard)Board;

    /// <summary>Where it is seen on the board.</summary>
    protected abstract Vector2 Place { get; set; }

    public virtual void Clicked(PointerEvent pointer) => Slots.Touch(this);

    public void DragMayBegin(PointerEvent pointer) => start = Under(pointer);

    public void DragBegan(PointerEvent pointer)
    {
        isDragged = Slots.TryPick(this);
        if (isDragged)
            grip = Grip(start);
    }

    /// <summary>A hand that was too early has it as soon as it can be taken.</summary>
    public void Dragged(PointerEvent pointer)
    {
        if (!isDragged)
            DragBegan(pointer);
        if (isDragged)
            Place = Under(pointer) + grip;
    }

    public void DragEnded(PointerEvent pointer)
    {
        if (!isDragged)
        {
            if (Slots.IsReady)
                Refuse();
            return;
        }
        isDragged = false;
        Slots.Drop(Place);
        if (!IsMoving)
            Lead(At, Slots.PutSeconds);
    }

    /// <summary>From the pointer to its place, as the hand takes it.</summary>
    protected virtual Vector2 Grip(Vector2 pointer) => Place - pointer;

    protected override void Stand() => Place = Goal;

    protected override Tween Travel(float seconds)
    {
        var (from, to) = (Place, Goal);
        return this.Change(0, 1, seconds, share => Place = Vector2.Lerp(from, to, share)).With(Ease.InOutSine);
    }

    private Vector2 Under(PointerEvent pointer) => Object.Parent!.WorldToLocal(pointer.World);
}

/// <summary>Lies on a node: a card, a tile, a stone.</summary>
public class Card : HandPiece
{
    protected override Vector2 Place { get => Object.LocalPosition; set => Object.LocalPosition = value; }

    protected override Vector2 Grip(Vector2 pointer)
    {
        Object.MoveToFront();
        return base.Grip(pointer);
    }
}

/// <summary>A node that takes what is in hand. With nothing in hand it gives what ends there.</summary>
public class Slot : Node, IClickHandler, IDragHandler
{
    private HandPiece? dragged;

    private SlotBoard Board => Object.GetAbove<SlotBoard>()!;

    public void Clicked(PointerEvent pointer) => Board.Touch(this);

    public void DragMayBegin(PointerEvent pointer)
    {
        dragged = Board.On(this) as HandPiece;
        dragged?.DragMayBegin(pointer);
    }

    public void DragBegan(PointerEvent pointer) => dragged?.DragBegan(pointer);

    public void Dragged(PointerEvent pointer) => dragged?.Dragged(pointer);

    public void DragEnded(PointerEvent pointer) => dragged?.DragEnded(pointer);
}
