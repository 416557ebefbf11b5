using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>
/// Rooms with turning doors where four of them meet. Who goes through a leaf pushes it along, and the whole door makes a quarter
/// turn; who steps on a door's mat turns it from afar. Nobody can do so if a leaf would strike another one or somebody else.
/// </summary>
public class DoorBoard : NodeMover
{
    private IEnumerable<TurningDoor> Doors => Pieces.OfType<TurningDoor>();

    protected override bool CanGo(Piece piece, int from, int to) =>
        base.CanGo(piece, from, to) && Stuck(piece, from, to) is null;

    protected override void Go(Piece piece, int node)
    {
        var pushed = Pushed(piece.At, node);
        base.Go(piece, node);
        if (pushed is (var door, var quarters))
            Move(door, door.At + quarters, MoveSeconds);
        if (Called(node) is { } called)
        {
            Move(called, called.At + 1, MoveSeconds).After(MoveSeconds);      // it is seen to follow from the step
            called.MatLight?.FadeTo(1, MoveSeconds).After(MoveSeconds).BackAndForth(2);
        }
    }

    /// <summary>The door that holds a piece up rattles.</summary>
    protected override void Refuse(Walker piece, int to)
    {
        base.Refuse(piece, to);
        if (Nodes[piece.At].Ways.Contains(to) && base.CanGo(piece, piece.At, to))
            Stuck(piece, piece.At, to)?.Jolt(1);
    }

    /// <summary>Of the doors that such a step would turn, the one that has no room.</summary>
    private TurningDoor? Stuck(Piece piece, int from, int to)
    {
        var pushed = Pushed(from, to);
        var others = Pieces.Where(other => other is NodePiece && other != piece).Select(other => other.At).ToList();
        if (pushed is { } push && !HasRoom(push, others))
            return push.Door;
        return Called(to) is { } called && !HasRoom((called, 1), [.. others, to], pushed) ? called : null;
    }

    private (TurningDoor Door, int Quarters)? Pushed(int from, int to)
    {
        var way = PlaceOf(to) - PlaceOf(from);
        var middle = PlaceOf(from) + way / 2;
        foreach (var door in Doors)
            foreach (var leaf in door.Leaves)
                if (IsAt(door.MiddleOf(leaf), middle))
                    return (door, Vector2.Dot(door.Way(leaf + 1), way) > 0 ? 1 : -1);
        return null;
    }

    private TurningDoor? Called(int node) => Doors.FirstOrDefault(door => door.Mat == node);

    /// <param name="taken">Rooms in which somebody stands.</param>
    /// <param name="before">Has turned by then.</param>
    private bool HasRoom((TurningDoor Door, int Quarters) turn, List<int> taken, (TurningDoor Door, int Quarters)? before = null)
    {
        var (door, quarters) = turn;
        return door.Leaves.TrueForAll(leaf => !taken.Exists(room => IsAt(PlaceOf(room), door.Corner(leaf, quarters)))
            && !Doors.Any(other => other != door && other.Leaves.Exists(struck =>
                IsAt(other.MiddleOf(struck + Turned(other)), door.MiddleOf(leaf + quarters)))));

        int Turned(TurningDoor other) => before is var (first, turned) && first == other ? turned : 0;
    }

    private static bool IsAt(Vector2 one, Vector2 other) => Vector2.Distance(one, other) < 1;
}

/// <summary>Turns by quarters where rooms meet.</summary>
public sealed class TurningDoor : TurnPiece
{
    /// <summary>Where its leaves point when it stands at 0, in quarters clockwise from up.</summary>
    public List<int> Leaves = [];

    /// <summary>From the middle of a room to the next.</summary>
    public Vector2 Room;

    /// <summary>
    /// Number of the node where each step turns it by a quarter clockwise; -1 is none. That room lies away from the door.
    /// </summary>
    public int Mat = -1;

    /// <summary>Shines round the mat meanwhile.</summary>
    public Drawable? MatLight;

    public TurningDoor() => StepDegrees = 90;

    internal Vector2 Way(int leaf) => (((leaf + At) % 4 + 4) % 4) switch { 0 => new Vector2(0, Room.Y), 1 => new(Room.X, 0), 2 => new(0, -Room.Y), _ => new(-Room.X, 0) };

    /// <summary>Of a leaf: there it closes the way between two rooms.</summary>
    internal Vector2 MiddleOf(int leaf) => Object.LocalPosition + Way(leaf) / 2;

    /// <summary>The middle of the room through which a leaf swings.</summary>
    internal Vector2 Corner(int leaf, int quarters) => Object.LocalPosition + (Way(leaf) + Way(leaf + quarters)) / 2;
}
