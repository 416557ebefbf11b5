using System.Numerics;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_4;

/// <summary>Five pieces of luggage, to be carried one by one. Only a smaller one may lie on a larger one.</summary>
public sealed class LuggageBoard : SlotBoard
{
    private const int WrongClip = 2;

    /// <summary>A notice on the wall that says so.</summary>
    public SceneObject Rule = null!;

    /// <summary>Something large was put on something small.</summary>
    public SceneEvent Refused = new();

    /// <summary>The piece that lies on all others of a place.</summary>
    internal LuggagePiece? Top(int place) => Pieces.OfType<LuggagePiece>().Where(piece => piece.At == place).MaxBy(piece => piece.Number);

    internal float HeightBelow(LuggagePiece piece) => Pieces.OfType<LuggagePiece>().Where(other => other.At == piece.At && other.Number < piece.Number).Sum(other => other.Height);

    /// <summary>It can't carry what is in hand.</summary>
    internal bool IsTooSmall(Piece top) => Picked is LuggagePiece piece && piece != top && !Accepts(Nodes[top.At], piece);

    internal void Refuse(Piece top)
    {
        LetGo();
        Play(WrongClip);
        top.Refuse();
        Rule.Shake(new(9, 0), 0.4f);
        Refused.Raise();
    }

    /// <summary>Piles are high: whoever lets a piece go means the place below it.</summary>
    internal override void Drop(Vector2 there)
    {
        var place = Nodes.MinBy(node => MathF.Abs(node.Object.LocalPosition.X - there.X))!;
        if (Top(Nodes.IndexOf(place)) is { } top && IsTooSmall(top))
            Refuse(top);
        else if (!TryPut(place))
            LetGo();
    }

    /// <summary>How high a piece lies depends on all below it.</summary>
    protected override void Changed()
    {
        foreach (var piece in Pieces.OfType<LuggagePiece>().Where(piece => !piece.IsMoving))
            piece.Settle();
    }

    protected override bool CanTake(Piece piece) => Top(piece.At) == piece;

    protected override bool Accepts(Node place, Piece piece) =>
        Nodes.IndexOf(place) is var there && there != piece.At && (Top(there) is not { } top || top.Number < ((LuggagePiece)piece).Number);
}

public sealed class LuggagePiece : Card
{
    /// <summary>From the trunk, 1, to the hat box, 5.</summary>
    public int Number;

    public float Height;

    private LuggageBoard Luggage => (LuggageBoard)Board;

    protected override Vector2 Goal => base.Goal + new Vector2(0, Luggage.HeightBelow(this) + Height / 2);

    internal void Settle() => Place = Goal;

    /// <summary>Whoever touches a pile means what lies on top.</summary>
    public override void Clicked(PointerEvent pointer)
    {
        var top = Luggage.Top(At)!;
        if (Luggage.IsTooSmall(top))
            Luggage.Refuse(top);
        else
            Slots.Touch(top);
    }
}
