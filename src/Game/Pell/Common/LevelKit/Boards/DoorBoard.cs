using System.Numerics;

namespace Pell_Common.LevelKit;

/// <summary>
/// Rooms with turning doors where four of them meet. Who goes through a leaf pushes it along, and the whole door makes a quarter turn. It
/// does so only if no leaf strikes another one or somebody else.
/// </summary>
public class DoorBoard : NodeMover
{
    private IEnumerable<TurningDoor> Doors => Pieces.OfType<TurningDoor>();

    protected override bool CanGo(Piece piece, int from, int to) =>
        base.CanGo(piece, from, to) && Pushed(from, to).All(push => CanTurn(push.Door, push.Quarters, piece));

    protected override void Go(Piece piece, int node)
    {
        foreach (var (door, quarters) in Pushed(piece.At, node).ToList())
            Move(door, door.At + quarters, MoveSeconds);
        base.Go(piece, node);
    }

    private IEnumerable<(TurningDoor Door, int Quarters)> Pushed(int from, int to)
    {
        var way = PlaceOf(to) - PlaceOf(from);
        var middle = PlaceOf(from) + way / 2;
        foreach (var door in Doors)
            foreach (var leaf in door.Leaves)
                if (IsAt(door.MiddleOf(leaf), middle))
                    yield return (door, Vector2.Dot(door.Way(leaf + 1), way) > 0 ? 1 : -1);
    }

    private bool CanTurn(TurningDoor door, int quarters, Piece pushing) => door.Leaves.TrueForAll(leaf =>
        !Doors.Any(other => other != door && other.Leaves.Exists(struck => IsAt(other.MiddleOf(struck), door.MiddleOf(leaf + quarters))))
        && !Pieces.Exists(piece => piece is NodePiece && piece != pushing && IsAt(PlaceOf(piece.At), door.Corner(leaf, quarters))));

    private static bool IsAt(Vector2 one, Vector2 other) => Vector2.Distance(one, other) < 1;
}

/// <summary>Turns by quarters where rooms meet.</summary>
public sealed class TurningDoor : TurnPiece
{
    /// <summary>Where its leaves point when it stands at 0, in quarters clockwise from up.</summary>
    public List<int> Leaves = [];

    /// <summary>From the middle of a room to the next.</summary>
    public Vector2 Room;

    public TurningDoor() => StepDegrees = 90;

    internal Vector2 Way(int leaf) => (((leaf + At) % 4 + 4) % 4) switch { 0 => new Vector2(0, Room.Y), 1 => new(Room.X, 0), 2 => new(0, -Room.Y), _ => new(-Room.X, 0) };

    /// <summary>Of a leaf: there it closes the way between two rooms.</summary>
    internal Vector2 MiddleOf(int leaf) => Object.LocalPosition + Way(leaf) / 2;

    /// <summary>The middle of the room through which a leaf swings.</summary>
    internal Vector2 Corner(int leaf, int quarters) => Object.LocalPosition + (Way(leaf) + Way(leaf + quarters)) / 2;
}
