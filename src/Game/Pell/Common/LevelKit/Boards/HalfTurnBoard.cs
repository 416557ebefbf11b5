using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>
/// Pieces change places two at a time: both swing round their middle, and what stood upright stands on its head then. So whatever is at
/// home is upright, and what stands on its head is an odd number of turns away from it. The first touch lifts one, the second says with
/// which it changes; where a place has only one partner, both are lifted. A piece can be dragged onto the other one, too, and a screw
/// turns its two at once. Ways lead both ways. Clip 0 turns, clip 1 takes or lets go.
/// </summary>
public sealed class HalfTurnBoard : Board
{
    private const int HandClip = 1;

    private bool[]? sides;

    public float TurnSeconds = 0.6f;

    public List<HalfTurnScrew> Screws = [];

    internal bool IsUpright(Piece piece) => Sides[piece.At] == Sides[piece.Answer];

    internal void Touch(HalfTurnPiece piece)
    {
        if (!TakesTouch())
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
            Picked = piece == Picked ? null : piece;
        }
    }

    internal void Touch(HalfTurnScrew screw)
    {
        if (TakesTouch())
            Turn(On(Nodes[screw.From])!, On(Nodes[screw.To])!);
    }

    /// <summary>A drag begins like a touch: it shows where the piece can go.</summary>
    internal void Take(HalfTurnPiece piece)
    {
        if (IsAtRest)
            Picked = piece;
    }

    /// <summary>It changes with the piece on which it is let go, whatever it has passed on the way.</summary>
    internal void LetGoAt(HalfTurnPiece piece, Vector2 place)
    {
        if (!IsAtRest || Picked != piece)
            return;
        var other = Pieces.MinBy(other => Vector2.Distance(other.Object.LocalPosition, place))!;
        if (Partners.Contains(other))
            Turn(piece, other);
        else if (other != piece)
            piece.Jolt(place - piece.Object.LocalPosition);
    }

    protected override void Frame()
    {
        var partners = IsAtRest ? Partners : [];
        foreach (var piece in Pieces.OfType<HalfTurnPiece>())
        {
            piece.IsLifted = piece == Picked || partners is [var only] && piece == only;
            piece.Glow?.Opacity = partners.Contains(piece) ? 1 : 0;
        }
        foreach (var screw in Screws)
            screw.Light.Opacity = Picked is { } picked && (picked.At == screw.From || picked.At == screw.To) ? 1 : 0;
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
                foreach (var next in Nodes[node].Ways)
                    Tell(next, !side);
            }
        }
    }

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

/// <summary>Joins two places. A touch on it turns what is there.</summary>
public sealed class HalfTurnScrew : Component, IClickHandler
{
    /// <summary>Numbers of their nodes.</summary>
    public int From, To;

    /// <summary>Shines while the piece at one of its ends is lifted.</summary>
    public Drawable Light = null!;

    public void Clicked(PointerEvent pointer) => Object.GetAbove<HalfTurnBoard>()!.Touch(this);
}

/// <summary>A piece that changes places by half a turn.</summary>
public sealed class HalfTurnPiece : Token, IClickHandler, IDragHandler
{
    private const float LiftedSize = 1.06f, LiftSeconds = 0.12f;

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

    public void DragBegan(PointerEvent pointer) => ((HalfTurnBoard)Board).Take(this);

    public void Dragged(PointerEvent pointer) { }

    public void DragEnded(PointerEvent pointer) => ((HalfTurnBoard)Board).LetGoAt(this, Object.Parent!.WorldToLocal(pointer.World));

    protected override void Stand()
    {
        base.Stand();
        Object.LocalAngle = Angle;
    }

    protected override Tween Travel(float seconds) =>
        Object.Sequence().Along(base.Travel(seconds)).Along(Object.TurnBy(Angles.Between(Object.LocalAngle, Angle), seconds).With(Ease.InOutSine));
}
