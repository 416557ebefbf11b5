using System.Numerics;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_10.Puzzle_1;

/// <summary>The plan of a corridor in loose pieces. Somebody walks along it as far as it leads, and has to reach the other end.</summary>
public sealed class Manager : NodeMover
{
    private const float StepSeconds = 0.22f;

    private Tween? walk;
    private int reached;

    /// <summary>He walks.</summary>
    public SceneObject PlayerObj = null!;

    /// <summary>Where he comes from, and where he goes.</summary>
    public Vector2 PlayerStartPos, EndPoint;

    /// <summary>Pieces in a row of the plan.</summary>
    public int Columns = 4;

    /// <summary>He is seen to arrive.</summary>
    public Manager() => (Delay, SkipDelay) = (2.2f, 2.4f);

    protected override bool IsSolved() => Path() is [.., var last] && last == (Nodes.Count - 1, Side.East);

    protected override void Changed()
    {
        if (Pieces.Exists(piece => piece.IsMoving))
            return;
        var path = Path();
        var way = path.Select(step => PlaceOf(step.Node)).Prepend(PlayerStartPos).ToList();
        if (IsSolved())
            way.Add(EndPoint);
        walk?.Kill();
        // What has changed behind him sends him back to the door.
        var from = Math.Min(reached, way.Count - 1);
        if (way.Count - 1 <= reached)
            PlayerObj.LocalPosition = way[^1];
        else
            Walk(way, from);
        reached = way.Count - 1;
    }

    private void Walk(List<Vector2> way, int from)
    {
        var steps = PlayerObj.Sequence();
        foreach (var place in way.Skip(from + 1))
            steps.Next(PlayerObj.MoveLocalTo(place, StepSeconds));
        walk = steps;
    }

    /// <summary>Where the corridor leads from the first door on, and through which side it leaves each piece.</summary>
    private List<(int Node, Side Out)> Path()
    {
        var path = new List<(int, Side)>();
        var (node, entry) = (0, Side.West);
        while (node >= 0 && On(Nodes[node]) is Box box && box.Through(entry) is { } way && path.Count < Nodes.Count)
        {
            path.Add((node, way));
            (node, entry) = (Beyond(node, way), Opposite(way));
        }
        return path;
    }

    private int Beyond(int node, Side way)
    {
        var (column, row) = (node % Columns + (way == Side.East ? 1 : way == Side.West ? -1 : 0), node / Columns + (way == Side.South ? 1 : way == Side.North ? -1 : 0));
        return column < 0 || column >= Columns || row < 0 || row >= Nodes.Count / Columns ? -1 : row * Columns + column;
    }

    private static Side Opposite(Side side) => (Side)(((int)side + 2) % 4);
}

public enum Side { North, East, South, West }

/// <summary>A piece of corridor, open at two sides.</summary>
public sealed class Box : Walker
{
    public Side One, Other;

    /// <summary>Who comes in at one side leaves at the other. Nobody comes through a wall.</summary>
    internal Side? Through(Side entry) => entry == One ? Other : entry == Other ? One : null;
}
