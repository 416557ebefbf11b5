using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.ExtraHex;

/// <summary>One of the things in the drawer. It follows the hand until it has its place.</summary>
public sealed class Card : Component, IPressHandler, IHoldHandler
{
    private const float LiftedSize = 1.12f, LiftSeconds = 0.08f, ReturnSeconds = 0.18f, RefuseSeconds = 0.25f;

    private Vector2 offset;

    /// <summary>Its kind, counted from 1. Three of a kind become the next.</summary>
    public int value;

    public Manager? manager;

    [Runtime] public bool isDragging;

    /// <summary>None while it waits on the spoon.</summary>
    [Runtime] public Point? CurrentPoint;

    private bool CanBeDragged => manager!.canPlay && CurrentPoint is null;

    public void Pressed(PointerEvent pointer)
    {
        if (CurrentPoint is not null)
            manager!.Call(CurrentPoint);
        if (!CanBeDragged)
            return;
        isDragging = true;
        Object.KillTweens();
        offset = Object.LocalPosition - Under(pointer);
        Object.ScaleTo(LiftedSize, LiftSeconds);
        manager!.Lifted(this);
    }

    public void Held(PointerEvent pointer)
    {
        if (isDragging)
            Object.LocalPosition = Under(pointer) + offset;
    }

    public void Released(PointerEvent pointer)
    {
        if (!isDragging)
            return;
        isDragging = false;
        Object.ScaleTo(1, LiftSeconds);
        manager!.Dropped(this);
    }

    /// <summary>Nobody wants it there.</summary>
    public void Return() => Object.MoveLocalTo(manager!.spwanPoint!.LocalPosition, ReturnSeconds);

    /// <summary>Here is no room.</summary>
    internal void Refuse()
    {
        manager!.Toy!.Knock();
        Object.ShakeAngle(16, RefuseSeconds);
    }

    /// <summary>Goes back among the spare ones.</summary>
    public void Leave()
    {
        CurrentPoint?.card = null;
        CurrentPoint = null;
        isDragging = false;
        Object.KillTweens();
        Object.Hide();
    }

    private Vector2 Under(PointerEvent pointer) => Object.Parent!.WorldToLocal(pointer.World);
}
