namespace Pell_Common.Earned_Coins.P11;

/// <summary>The ways out of a tube.</summary>
[Flags]
public enum Ends { None, Up = 1, Right = 2, Down = 4, Left = 8 }

/// <summary>What lies where on the board. A tile is named by the letter that levels use for it.</summary>
public sealed class TubeGrid
{
    public const char Empty = '.', Block = '#', Start = 's', Goal = 'g';

    /// <summary>Moves are a cell and what happens to it: a way to slide, or a quarter turn.</summary>
    public const char Turn = 'T';

    /// <summary>Clockwise, one quarter turn after the other.</summary>
    private const string Bends = "abcd", Straights = "hv";

    private static readonly (Ends End, char Letter, int Across, int Down)[] ways =
        [(Ends.Up, 'U', 0, -1), (Ends.Right, 'R', 1, 0), (Ends.Down, 'D', 0, 1), (Ends.Left, 'L', -1, 0)];

    public static IReadOnlyList<Ends> Ways { get; } = [.. ways.Select(known => known.End)];

    private readonly string marks;
    private readonly Ends start, goal;
    private readonly char[] tiles;

    /// <param name="text">Rows of tiles; rows of marks, "n" for nailed and "r" for turning; the letters of the ways out of start and goal.</param>
    public TubeGrid(string text)
    {
        var parts = text.Split(';');
        Columns = parts[0].IndexOf('/', StringComparison.Ordinal);
        tiles = parts[0].Replace("/", "", StringComparison.Ordinal).ToCharArray();
        marks = parts[1].Replace("/", "", StringComparison.Ordinal);
        (start, goal) = (EndOf(parts[2][0]), EndOf(parts[2][1]));
    }

    private TubeGrid(TubeGrid other) => (Columns, marks, start, goal, tiles) = (other.Columns, other.marks, other.start, other.goal, [.. other.tiles]);

    public int Columns { get; }

    public int Rows => tiles.Length / Columns;

    /// <summary>In reading order.</summary>
    public int Cells => tiles.Length;

    public char this[int cell] => tiles[cell];

    /// <summary>All that moves, as one text.</summary>
    public string Tiles => new(tiles);

    public static bool HasStamp(char tile) => char.IsUpper(tile);

    /// <summary>It stays in its cell. Tiles that turn do so, too.</summary>
    public bool IsNailed(int cell) => marks[cell] != '-';

    public bool Turns(int cell) => marks[cell] == 'r';

    public TubeGrid Copy() => new(this);

    public void Lay(string laid) => laid.CopyTo(tiles);

    public Ends EndsOf(int cell) => char.ToLowerInvariant(tiles[cell]) switch
    {
        'h' => Ends.Left | Ends.Right,
        'v' => Ends.Up | Ends.Down,
        'a' => Ends.Right | Ends.Up,
        'b' => Ends.Right | Ends.Down,
        'c' => Ends.Left | Ends.Down,
        'd' => Ends.Left | Ends.Up,
        Start => start,
        Goal => goal,
        _ => Ends.None,
    };

    /// <summary>Names what a tile looks like: its ways out, and whether it is start, goal, nailed or turns.</summary>
    public string KindOf(int cell) => KindOf(EndsOf(cell), tiles[cell] is Start or Goal ? tiles[cell] : marks[cell]);

    public static string KindOf(Ends ends, char mark) => $"{(int)ends}{mark}";

    /// <summary>The cell beside another one; -1 beyond the edge.</summary>
    public int Beside(int cell, Ends way)
    {
        var (_, _, across, down) = ways.First(known => known.End == way);
        var (column, row) = (cell % Columns + across, cell / Columns + down);
        return column < 0 || row < 0 || column >= Columns || row >= Rows ? -1 : row * Columns + column;
    }

    public bool CanSlide(int cell, Ends way) => tiles[cell] != Empty && !IsNailed(cell) && Beside(cell, way) is var to and >= 0 && tiles[to] == Empty;

    /// <returns>Where it lies then.</returns>
    public int Slide(int cell, Ends way)
    {
        var to = Beside(cell, way);
        (tiles[to], tiles[cell]) = (tiles[cell], Empty);
        return to;
    }

    /// <summary>A quarter turn, clockwise.</summary>
    public void TurnTile(int cell)
    {
        var tile = tiles[cell];
        var round = Bends.Contains(char.ToLowerInvariant(tile)) ? Bends : Straights;
        var next = round[(round.IndexOf(char.ToLowerInvariant(tile)) + 1) % round.Length];
        tiles[cell] = HasStamp(tile) ? char.ToUpperInvariant(next) : next;
    }

    /// <summary>The cells from start to goal; nothing as long as no way leads there.</summary>
    public List<int> Way()
    {
        var way = new List<int> { Array.IndexOf(tiles, Start) };
        for (var leave = start; ;)
        {
            var next = Beside(way[^1], leave);
            var enter = Opposite(leave);
            if (next < 0 || !EndsOf(next).HasFlag(enter) || way.Contains(next))
                return [];
            way.Add(next);
            if (tiles[next] == Goal)
                return way;
            leave = EndsOf(next) & ~enter;
        }
    }

    /// <summary>Where a tile sets out to reach a free cell, round corners too; none if it can't get there.</summary>
    public Ends WayTo(int goal, int from)
    {
        if (tiles[goal] != Empty || IsNailed(from))
            return Ends.None;
        // From the goal outwards: what is met beside the tile tells its first step.
        var (known, next) = (new HashSet<int> { goal }, new Queue<int>([goal]));
        while (next.TryDequeue(out var cell))
            foreach (var way in Ways)
            {
                var beside = Beside(cell, way);
                if (beside == from)
                    return Opposite(way);
                if (beside >= 0 && tiles[beside] == Empty && known.Add(beside))
                    next.Enqueue(beside);
            }
        return Ends.None;
    }

    public int StampsOn(List<int> way) => way.Count(cell => HasStamp(tiles[cell]));

    public IEnumerable<string> Moves()
    {
        for (var cell = 0; cell < tiles.Length; cell++)
        {
            if (Turns(cell))
                yield return NameOf(cell, Turn);
            foreach (var (end, letter, _, _) in ways)
                if (CanSlide(cell, end))
                    yield return NameOf(cell, letter);
        }
    }

    public void Play(string move)
    {
        var cell = CellOf(move);
        if (move[^1] == Turn)
            TurnTile(cell);
        else
            Slide(cell, EndOf(move[^1]));
    }

    /// <summary>What takes a move back that is about to be played.</summary>
    public IEnumerable<string> Undoing(string move)
    {
        var cell = CellOf(move);
        if (move[^1] == Turn)
            return Enumerable.Repeat(move, Straights.Contains(char.ToLowerInvariant(tiles[cell])) ? Straights.Length - 1 : Bends.Length - 1);
        var way = EndOf(move[^1]);
        return [NameOf(Beside(cell, way), LetterOf(Opposite(way)))];
    }

    /// <summary>"b1R": the second cell of the first row goes to the right.</summary>
    public string NameOf(int cell, char what) => $"{(char)('a' + cell % Columns)}{cell / Columns + 1}{what}";

    public int CellOf(string move) => (move[1] - '1') * Columns + move[0] - 'a';

    public static char LetterOf(Ends way) => ways.First(known => known.End == way).Letter;

    public static Ends EndOf(char letter) => ways.First(known => known.Letter == letter).End;

    public static Ends Opposite(Ends way) => way is Ends.Up or Ends.Right ? (Ends)((int)way * 4) : (Ends)((int)way / 4);
}
