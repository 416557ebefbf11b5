namespace Pell.ExtraPuzzle_2;

/// <summary>What lies where in the tin, as the player sees it. Pieces are numbered; three sweets of a kind in a line or a corner melt.</summary>
public sealed class TinGrid
{
    public const char Empty = '.', Nut = '#';

    /// <summary>The three turns: anticlockwise, clockwise, over.</summary>
    public const string Turns = "LRF";

    private readonly string kinds;

    /// <summary>Number of the piece in each place, row by row from the top; -1 where there is none.</summary>
    private int[] places;

    /// <param name="text">Rows from the top, parted by "/".</param>
    public TinGrid(string text)
    {
        var cells = text.Replace("/", "", StringComparison.Ordinal);
        Size = (int)Math.Sqrt(cells.Length);
        kinds = cells.Replace(".", "", StringComparison.Ordinal);
        var piece = 0;
        places = [.. cells.Select(cell => cell == Empty ? -1 : piece++)];
    }

    private TinGrid(TinGrid other) => (Size, kinds, places) = (other.Size, other.kinds, [.. other.places]);

    /// <summary>Places on each side.</summary>
    public int Size { get; }

    public int Pieces => kinds.Length;

    /// <summary>No sweet is left.</summary>
    public bool IsWon => !Array.Exists(places, piece => piece >= 0 && kinds[piece] != Nut);

    /// <summary>The colour of a piece, counted from 1; 0 for a nut.</summary>
    public int ColorOf(int piece) => kinds[piece] == Nut ? 0 : kinds[piece] - 'a' + 1;

    /// <summary>Column and row of a piece, from the top left; null once it has melted.</summary>
    public (int Column, int Row)? PlaceOf(int piece) => Array.IndexOf(places, piece) is var at and not -1 ? (at % Size, at / Size) : null;

    public TinGrid Copy() => new(this);

    /// <summary>Turns the whole tin. Nothing falls yet.</summary>
    public void Turn(char move)
    {
        var turned = new int[places.Length];
        for (var row = 0; row < Size; row++)
            for (var column = 0; column < Size; column++)
            {
                var (toColumn, toRow) = move switch
                {
                    'L' => (row, Size - 1 - column),
                    'R' => (Size - 1 - row, column),
                    _ => (column, Size - 1 - row),
                };
                turned[toRow * Size + toColumn] = places[row * Size + column];
            }
        places = turned;
    }

    /// <summary>Everything falls as deep as it can.</summary>
    public void Fall()
    {
        for (var column = 0; column < Size; column++)
        {
            var free = Size - 1;
            for (var row = Size - 1; row >= 0; row--)
                if (places[row * Size + column] is var piece and >= 0)
                {
                    places[row * Size + column] = -1;
                    places[free-- * Size + column] = piece;
                }
        }
    }

    /// <summary>Takes out all sweets that lie with two of their kind in a line or a corner.</summary>
    /// <returns>Their numbers.</returns>
    public List<int> Melt()
    {
        var melting = new HashSet<int>();
        for (var row = 0; row < Size; row++)
            for (var column = 0; column < Size; column++)
            {
                var kind = KindAt(column, row);
                if (kind is Empty or Nut)
                    continue;
                var (left, right, up, down) = (KindAt(column - 1, row) == kind, KindAt(column + 1, row) == kind, KindAt(column, row - 1) == kind, KindAt(column, row + 1) == kind);
                if ((left ? 1 : 0) + (right ? 1 : 0) + (up ? 1 : 0) + (down ? 1 : 0) < 2)
                    continue;
                melting.Add(places[row * Size + column]);
                if (left)
                    melting.Add(places[row * Size + column - 1]);
                if (right)
                    melting.Add(places[row * Size + column + 1]);
                if (up)
                    melting.Add(places[(row - 1) * Size + column]);
                if (down)
                    melting.Add(places[(row + 1) * Size + column]);
            }
        for (var i = 0; i < places.Length; i++)
            if (melting.Contains(places[i]))
                places[i] = -1;
        return [.. melting];
    }

    /// <summary>A whole move, until everything rests.</summary>
    /// <returns>How often something melted.</returns>
    public int Play(char move)
    {
        Turn(move);
        var times = 0;
        do
            Fall();
        while (Melt().Count > 0 && ++times > 0);
        return times;
    }

    public override string ToString() => string.Join('/', places.Select(piece => piece < 0 ? Empty : kinds[piece]).Chunk(Size).Select(row => new string(row)));

    private char KindAt(int column, int row) =>
        column < 0 || row < 0 || column >= Size || row >= Size || places[row * Size + column] is not (>= 0 and var piece) ? Empty : kinds[piece];
}
