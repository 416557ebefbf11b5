using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>Ducts that slide to a free place beside them, until they lead whoever travels through them to the other end.</summary>
public sealed class SlidingTubes : NodeMover, IDuctBoard
{
    public int Columns { get; set; } = 4;

    int IDuctBoard.Places => Nodes.Count;

    public IDuct? DuctAt(int place) => On(Nodes[place]) as TubePiece;

    Vector2 IDuctBoard.PlaceOf(int place) => PlaceOf(place);

    protected override bool GoesTheOnlyWay => true;

    protected override bool IsSolved() => Travellers.All(traveller => traveller.IsThere);

    protected override void Changed()
    {
        foreach (var tube in Pieces.OfType<TubePiece>())
            foreach (var (i, joint) in tube.Joints.Index())
                joint.Opacity = tube.IsOpenTo(tube.Ends[i]) && Meets(tube.At, tube.Ends[i]) ? 1 : 0;
    }

    private IEnumerable<Traveller> Travellers => Pieces.OfType<Traveller>();

    private bool Meets(int place, Compass end) => this.Beside(place, end) is >= 0 and var next
        ? DuctAt(next)?.IsOpenTo(end.Opposite()) == true
        : Travellers.Any(traveller => (place, end) == (traveller.First, Compass.West) || (place, end) == (traveller.Last, Compass.East));
}

/// <summary>A piece of tube, or of whatever else one can go through.</summary>
public sealed class TubePiece : Walker, IDuct
{
    public List<Compass> Ends = [];

    /// <summary>One for each end: shines where it meets another one.</summary>
    public List<Drawable> Joints = [];

    public bool IsOpenTo(Compass side) => !IsMoving && Ends.Contains(side);
}
