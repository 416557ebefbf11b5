using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>
/// A piece that keeps to the ways of its board. It follows the way of the hand node by node, comes to a node that is touched after it, and
/// listens to arrows.
/// </summary>
public class Walker : Token, IPressHandler, IHoldHandler, IClickHandler
{
    /// <summary>How far the pointer must be from the piece, in units of the board.</summary>
    private const float Slack = 50;

    /// <summary>Nodes that the hand has passed and the piece has still before it.</summary>
    private readonly List<int> passed = [];

    private Vector2 hand;
    private bool wasLed;

    /// <summary>Numbers of the nodes that only others may enter.</summary>
    public List<int> ClosedTo = [];

    /// <summary>Screwed down.</summary>
    public bool IsFixed;

    private NodeMover Mover => (NodeMover)Board;

    private bool IsPulled => Vector2.Distance(hand, Object.LocalPosition) > Slack;

    public void Pressed(PointerEvent pointer)
    {
        wasLed = false;
        hand = PlaceOf(pointer);
        passed.Clear();
    }

    public void Held(PointerEvent pointer)
    {
        Follow(pointer);
        if (Mover.FollowsTheHand && IsPulled)
            wasLed |= Mover.TryFollow(this, passed, hand);
    }

    public void Released(PointerEvent pointer)
    {
        Follow(pointer);
        if (IsPulled)
            Mover.LetGoAt(this, passed, hand);
    }

    private void Follow(PointerEvent pointer)
    {
        var before = hand;
        hand = PlaceOf(pointer);
        foreach (var node in Mover.Between(before, hand))
            if (node != (passed.Count > 0 ? passed[^1] : At))
                passed.Add(node);
        passed.RemoveRange(0, passed.LastIndexOf(At) + 1);
    }

    private Vector2 PlaceOf(PointerEvent pointer) => Object.Parent!.WorldToLocal(pointer.World);

    public void Clicked(PointerEvent pointer)
    {
        if (!wasLed)
            Mover.Touch(this);
    }
}

/// <summary>A node that calls a piece when it is touched.</summary>
public sealed class Stop : Node, IClickHandler
{
    /// <summary>Shines while the touched piece can go there.</summary>
    public Drawable? Light;

    internal bool IsOpen
    {
        get;
        set
        {
            if (value != field)
                Light?.Opacity = value ? 1 : 0;
            field = value;
        }
    }

    public void Clicked(PointerEvent pointer) => Object.GetAbove<NodeMover>()!.Touch(this);
}

/// <summary>An arrow beside the board. Held down, it leads on.</summary>
public sealed class SteeringArrow : Component, IPressHandler, IHoldHandler
{
    public Vector2 Way;

    public void Pressed(PointerEvent pointer) => Steer();
    public void Held(PointerEvent pointer) => Steer();

    private void Steer() => Object.GetAbove<NodeMover>()!.Steer(Way);
}
