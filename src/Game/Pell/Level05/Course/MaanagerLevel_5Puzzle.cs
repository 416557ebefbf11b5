using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_5.Puzzle_2;

/// <summary>The course table: three counters on rails, and three harbours with flags. Any counter may take any of them.</summary>
public sealed class MaanagerLevel_5Puzzle : NodeMover
{
    public MaanagerLevel_5Puzzle() => Marker = "HCShooting";

    protected override void Go(Piece piece, int node)
    {
        base.Go(piece, node);
        if (!LeadsToFlag(node))
            Strand();
    }

    private bool LeadsToFlag(int start)
    {
        var reached = new List<int> { start };
        for (var i = 0; i < reached.Count; i++)
            reached.AddRange(Nodes[reached[i]].Ways.Except(reached).ToList());
        return Pieces.Exists(counter => reached.Contains(counter.Answer));
    }

    protected override bool IsSolved() => Pieces.TrueForAll(counter => Pieces.Exists(other => other.Answer == counter.At));
}
