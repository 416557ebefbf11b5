namespace Pell_Common.LevelKit;

/// <summary>A board whose pieces are picked, one at a time, and put into places, which may refuse them.</summary>
public abstract class SlotBoard : Board
{
    public float PutSeconds = 0.25f;

    /// <summary>What the player has in hand.</summary>
    protected Piece? Picked { get; private set; }

    protected internal bool TryPick(Piece piece)
    {
        LetGo();
        if (!IsReady || piece.IsMoving)
            return false;
        Picked = piece;
        return true;
    }

    protected internal bool TryPut(Node place)
    {
        if (Picked is not { } piece || !IsReady || !Accepts(place, piece))
            return false;
        LetGo();
        Play(0);
        Move(piece, Nodes.IndexOf(place), PutSeconds);
        return true;
    }

    protected virtual bool Accepts(Node place, Piece piece) => true;

    protected override void LetGo() => Picked = null;
}
