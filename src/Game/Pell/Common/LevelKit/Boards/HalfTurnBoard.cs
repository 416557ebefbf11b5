using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>
/// Pieces change places two at a time: both swing round their middle, and what stood upright stands on its head then. So whatever is at
/// home is upright, and what stands on its head is an odd number of turns away from it. The first touch lifts one, the second says with
/// which it changes; where a place has only one partner, both are lifted. Clip 0 turns, clip 1 takes or lets go.
/// </summary>
public sealed class HalfTurnBoard : Board
{
    private const float Straight = 0.7f;
    private const int HandClip = 1;

    private bool[]? sides;

    public float TurnSeconds = 0.6f;

    /// <summary>For each node: shines while the piece on it is lifted.</summary>
    public List<Drawable> Lights = [];

    internal bool IsUpright(Piece piece) => Sides[piece.At] == Sides[piece.Answer];

    internal void Touch(HalfTurnPiece piece)
    {
        if (!IsAtRest)
            return;
        var partners = Partners;
        if (partners.Contains(piece))
        {
            Turn(Picked!, piece);
        }
        else if (piece == Picked && partners is [var only])
        {
            Turn(piece, only);
        }
        else
        {
            Play(HandClip);
            Picked = partners.Count > 1 ? null : piece;
        }
    }

    /// <summary>A piece is pulled towards another one: that is both touches at once.</summary>
    internal void Pull(HalfTurnPiece piece, Vector2 way)
    {
        if (!IsAtRest)
            return;
        var place = Nodes[piece.At].Object.LocalPosition;
        var other = Around(piece.At).Where(node => Fit(node) > Straight).OrderByDescending(Fit).Select(node => On(Nodes[node])).FirstOrDefault();
        if (other is not null)
            Turn(piece, other);
        else
            piece.Jolt(way);

        float Fit(int node) => Vector2.Dot(Vector2.Normalize(Nodes[node].Object.LocalPosition - place), Vector2.Normalize(way));
    }

    protected override void Frame()
    {
        var partners = IsAtRest ? Partners : [];
        foreach (var piece in Pieces.OfType<HalfTurnPiece>())
        {
            piece.IsLifted = piece == Picked || partners is [var only] && piece == only;
            piece.Glow?.Opacity = partners.Contains(piece) ? 1 : 0;
        }
        for (var node = 0; node < Lights.Count; node++)
            Lights[node].Opacity = node == Picked?.At ? 1 : 0;
    }

    /// <summary>With which the lifted piece can change.</summary>
    private List<Piece> Partners => Picked is { } picked ? [.. Nodes[picked.At].Ways.Select(node => On(Nodes[node])!)] : [];

    /// <summary>Two kinds of places: each way joins one with the other.</summary>
    private bool[] Sides
    {
        get
        {
            if (sides is not null)
                return sides;
            var found = new bool?[Nodes.Count];
            for (var node = 0; node < found.Length; node++)
                Tell(node, found[node] ?? false);
            return sides = [.. found.Select(side => side!.Value)];

            void Tell(int node, bool side)
            {
                if (found[node] is not null)
                    return;
                found[node] = side;
                foreach (var next in Around(node))
                    Tell(next, !side);
            }
        }
    }

    /// <summary>Its partners, and then those whose partner it is.</summary>
    private IEnumerable<int> Around(int node) => Nodes[node].Ways.Union(Enumerable.Range(0, Nodes.Count).Where(other => Nodes[other].Ways.Contains(node)));

    private void Turn(Piece one, Piece other)
    {
        LetGo();
        Play(0);
        var (from, to) = (one.At, other.At);
        var middle = (Nodes[from].Object.LocalPosition + Nodes[to].Object.LocalPosition) / 2;
        foreach (var piece in new[] { (HalfTurnPiece)one, (HalfTurnPiece)other })
        {
            piece.Object.MoveToFront();
            piece.GoRound(middle, isClockwise: false);
        }
        Move(one, to, TurnSeconds);
        Move(other, from, TurnSeconds);
    }
}

/// <summary>A piece that changes places by half a turn.</summary>
public sealed class HalfTurnPiece : Token, IClickHandler, IDragHandler
{
    private const float LiftedSize = 1.06f, LiftSeconds = 0.12f, PullLength = 45;

    private Vector2 start;
    private bool wasPulled;

    /// <summary>Shines while the lifted piece can change with this one.</summary>
    public Drawable? Glow;

    internal bool IsLifted
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            if (value)
                Object.MoveToFront();
            Object.ScaleTo(value ? LiftedSize : 1, LiftSeconds);
        }
    }

    private float Angle => ((HalfTurnBoard)Board).IsUpright(this) ? 0 : 180;

    public void Clicked(PointerEvent pointer) => ((HalfTurnBoard)Board).Touch(this);

    public void DragMayBegin(PointerEvent pointer) => (start, wasPulled) = (Under(pointer), false);

    public void Dragged(PointerEvent pointer)
    {
        var way = Under(pointer) - start;
        if (wasPulled || way.Length() < PullLength)
            return;
        wasPulled = true;
        ((HalfTurnBoard)Board).Pull(this, way);
    }

    protected override void Stand()
    {
        base.Stand();
        Object.LocalAngle = Angle;
    }

    protected override Tween Travel(float seconds) =>
        Object.Sequence().Along(base.Travel(seconds)).Along(Object.TurnBy(Angles.Between(Object.LocalAngle, Angle), seconds).With(Ease.InOutSine));

    private Vector2 Under(PointerEvent pointer) => Object.Parent!.WorldToLocal(pointer.World);
}
