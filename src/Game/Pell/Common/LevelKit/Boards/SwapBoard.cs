namespace Pell_Common.LevelKit;

/// <summary>Cards that change places, two at a time: touched one after the other, or one dropped on the other.</summary>
public class SwapBoard : SlotBoard
{
    protected override bool Accepts(Node place, Piece piece) => place != Nodes[piece.At];

    protected override void Put(Piece piece, int place)
    {
        var (from, other) = (piece.At, On(Nodes[place]));
        base.Put(piece, place);
        if (other is not null)
            base.Put(other, from);
    }
}
