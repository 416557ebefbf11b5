using System.Numerics;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_9.Solving_1;

/// <summary>Four marbles in grooves. A touched one shows how far it can roll: until something stops it.</summary>
public sealed class BallManager : NodeMover
{
    /// <summary>Two ways lie in one line.</summary>
    private const float Straight = 0.99f;

    /// <summary>Units a second.</summary>
    private const float Speed = 1100;

    private List<int>[] besides = [];

    protected override bool RollsOn => true;

    /// <summary>It would turn back to a hand that it has overtaken.</summary>
    protected internal override bool FollowsTheHand => false;

    protected override void Created()
    {
        base.Created();
        besides = [.. Nodes.Select(node => node.Ways)];
        for (var i = 0; i < besides.Length; i++)
            Nodes[i].Ways = [.. besides[i].SelectMany(first => Line(i, first))];
    }

    /// <summary>Only where it would come to rest.</summary>
    protected override bool CanGo(Piece piece, int from, int to) =>
        besides[from].Select(first => Line(from, first).TakeWhile(node => On(Nodes[node]) is null).LastOrDefault(-1)).Contains(to);

    protected override void Go(Piece piece, int node)
    {
        MoveSeconds = 0.1f + Vector2.Distance(PlaceOf(piece.At), PlaceOf(node)) / Speed;
        base.Go(piece, node);
    }

    /// <summary>All nodes in one direction, the nearest first.</summary>
    private IEnumerable<int> Line(int from, int first)
    {
        var way = Way(from, first);
        for (var node = first; node != -1; node = besides[node].Where(next => Vector2.Dot(Way(node, next), way) > Straight).FirstOrDefault(-1))
            yield return node;
    }

    private Vector2 Way(int from, int to) => Vector2.Normalize(PlaceOf(to) - PlaceOf(from));
}
