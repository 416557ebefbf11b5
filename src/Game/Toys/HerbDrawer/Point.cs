using BrindleCove.Engine;

namespace Pell_Common.ExtraHex;

/// <summary>A compartment of the drawer. A touch calls the waiting card.</summary>
public sealed class Point : Component, IPressHandler
{
    public Point? upleft, upright, downleft, downright, left, right;

    public Manager? manager;

    /// <summary>Shines while a card is held that has a neighbour of its kind here.</summary>
    public Drawable? Light;

    [Runtime] public Card? card;

    public bool isEmpty => card is null;

    private Point?[] Neighbours => [upleft, upright, downleft, downright, left, right];

    /// <summary>All cards of a kind that hang together with this place. What lies on the place itself doesn't count.</summary>
    public HashSet<Card> Group(int value)
    {
        var (found, next) = (new HashSet<Card>(), new Queue<Point>([this]));
        while (next.TryDequeue(out var point))
            foreach (var neighbour in point.Neighbours)
                if (neighbour?.card is { } other && other.value == value && neighbour != this && found.Add(other))
                    next.Enqueue(neighbour);
        return found;
    }

    public void Pressed(PointerEvent pointer) => manager!.Call(this);
}
