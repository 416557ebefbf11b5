namespace Pell_Common.LevelKit;

/// <summary>A board whose pieces go from place to place, one on each.</summary>
public abstract class NodeMover : Board
{
    public float MoveSeconds = 0.3f;

    /// <summary>What stands on a place, if anything does.</summary>
    protected Piece? On(int place) => Pieces.FirstOrDefault(piece => piece.At == place);

    protected void Go(Piece piece, int place)
    {
        Play(0);
        Move(piece, place, MoveSeconds);
    }
}
