namespace Pell_Common.LevelKit;

/// <summary>A board whose pieces are picked, one at a time, and put into places, which may refuse them.</summary>
public abstract class SlotBoard : Board
{
    public float PutSeconds = 0.25f;

    /// <summary>What the player has in hand.</summary>
    protected Piece? Picked { get; private set; }

    protected virtual bool Accepts(Place place, Piece piece) => true;

    protected virtual bool TryPick(Piece piece)
    {
        if (!IsReady || piece.IsMoving)
            return false;
        Picked = piece;
        return true;
    }

    protected bool TryPut(Place place)
    {
        if (Picked is null || !IsReady || !Accepts(place, Picked))
            return false;
        Play(0);
        Move(Picked, Places.IndexOf(place), PutSeconds);
        Drop();
        return true;
    }

    /// <summary>Nothing is in hand any more.</summary>
    protected virtual void Drop() => Picked = null;
}
