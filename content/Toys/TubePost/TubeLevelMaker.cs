/*
 * Makes 200 sliding boards with their solutions, working backwards from a finished one. Solved
 * lays a random way with Walk and puts other tiles around it, PushApart moves away from that board
 * layer by layer, and Solve searches for the shortest way back. Make tries again with the same
 * dice until all three succeed. Boards travel as text of tiles, marks and ends, and the searches
 * use the tiles alone to tell boards apart, since moves change nothing else that is kept.
 */
using BrindleCove.Content.Toys.Kit;
using Pell_Common.Earned_Coins.P11;

namespace BrindleCove.Content.Toys.TubePost;

/// <summary>
/// Lays a way with three stamps, fills the board around it, and pushes it all apart until the shortest way back is as long as the level
/// should be.
/// </summary>
internal sealed class TubeLevelMaker : ILevelMaker
{
    /// <summary>
    /// MostStates limits the pushing apart; the search for the solution may reach eight times as
    /// many boards, 480,000.
    /// </summary>
    private const int Levels = 200, Stamps = 3, MostStates = 60_000;

    private static readonly (int Dx, int Dy, Ends End)[] ways = [(0, -1, Ends.Up), (1, 0, Ends.Right), (0, 1, Ends.Down), (-1, 0, Ends.Left)];

    /// <summary>
    /// From is the first level of the band. Free counts empty cells, Nailed includes the way's two
    /// ends, and Least and Most are the range of moves.
    /// </summary>
    private sealed record Band(int From, int Columns, int Rows, int Free, int Nailed, int Turning, int Least, int Most);

    /// <summary>
    /// The last entry is no real band: it starts at 201 so that level 200 also has a next band to
    /// measure against.
    /// </summary>
    private static readonly Band[] bands =
    [
        new(1, 3, 3, 4, 1, 0, 2, 4), new(7, 4, 4, 8, 2, 0, 4, 6), new(21, 4, 4, 7, 2, 0, 4, 8), new(41, 4, 4, 6, 3, 2, 3, 10), new(61, 4, 4, 5, 3, 0, 6, 10),
        new(81, 4, 4, 5, 3, 2, 5, 12), new(101, 5, 4, 6, 5, 1, 6, 12), new(141, 5, 5, 7, 9, 2, 8, 16), new(Levels + 1, 0, 0, 0, 0, 0, 0, 0),
    ];

    /// <summary>
    /// Each level has dice seeded with its own number, so the outcome doesn't depend on which
    /// thread makes it. AsOrdered keeps the levels in sequence.
    /// </summary>
    public IEnumerable<ToyLevel> Make() => Enumerable.Range(1, Levels).AsParallel().AsOrdered().WithDegreeOfParallelism(Math.Max(1, Environment.ProcessorCount / 3)).Select(Make);

    private static ToyLevel Make(int level)
    {
        var at = Array.FindLastIndex(bands, band => band.From <= level);
        // Moves rise evenly within a band. Level 31 lies in the band from 21 to 41, so its share
        // is 10 / 20 = 0.5 and it gets 4 + 0.5 * 4 = 6 moves.
        var (band, share) = (bands[at], (float)(level - bands[at].From) / (bands[at + 1].From - bands[at].From));
        var moves = band.Least + (int)MathF.Round(share * (band.Most - band.Least));
        // The dice aren't reset after a failure, so the next attempt draws another board. Tiles
        // come from the start, but marks and ends from the solved board, because they belong to
        // the cells.
        for (var dice = new Random(level); ;)
            if (Solved(dice, band) is { } solved && PushApart(dice, new(solved), moves) is { } start && Solve(start, moves) is { } solution)
                return new($"{Rows(start)};{solved.Split(';')[1]};{solved.Split(';')[2]}", string.Join(' ', solution));
    }

    /// <summary>The board as it will be won, as text.</summary>
    private static string? Solved(Random dice, Band band)
    {
        var cells = band.Columns * band.Rows;
        if (Walk(dice, band) is not { } way)
            return null;
        var (tiles, marks) = (new string(TubeGrid.Empty, cells).ToCharArray(), new string('-', cells).ToCharArray());
        // ends[i] is the side on which the way leaves its cell i. With four columns, from 5 to 9
        // is one row down.
        var ends = way.Zip(way.Skip(1), (from, to) => ways.First(known => from + known.Dx + known.Dy * band.Columns == to).End).ToArray();
        // A tile between the ends must open towards the cell before and the cell after: going
        // right and then down needs one open on the left and below.
        for (var i = 1; i < way.Count - 1; i++)
            tiles[way[i]] = "hvabcd".First(tile => TilesEnds(tile) == (TubeGrid.Opposite(ends[i - 1]) | ends[i]));
        (tiles[way[0]], tiles[way[^1]], marks[way[0]], marks[way[^1]]) = (TubeGrid.Start, TubeGrid.Goal, 'n', 'n');
        // A capital letter marks a stamp. Both ends are left out, so the way needs at least three
        // cells between them.
        foreach (var cell in Pick(dice, way.Skip(1).SkipLast(1), Stamps))
            tiles[cell] = char.ToUpperInvariant(tiles[cell]);
        var rest = Pick(dice, Enumerable.Range(0, cells).Where(cell => tiles[cell] == TubeGrid.Empty), cells);
        if (rest.Count < band.Free)
            return null;
        // The first cells of the shuffled rest stay empty. Of the others about one in four becomes
        // a block, the rest a random tile.
        foreach (var cell in rest.Skip(band.Free))
            tiles[cell] = dice.Next(4) == 0 ? TubeGrid.Block : "hvabcd"[dice.Next(6)];
        var filled = Pick(dice, Enumerable.Range(0, cells).Where(cell => tiles[cell] != TubeGrid.Empty && marks[cell] == '-'), cells);
        // Turning cells are marked before nailed ones, and the second loop takes only unmarked
        // cells, so none gets both marks. The ends are nailed already, hence the 2 taken off
        // below.
        foreach (var cell in filled.Where(cell => tiles[cell] != TubeGrid.Block).Take(band.Turning))
            marks[cell] = 'r';
        foreach (var cell in filled.Where(cell => marks[cell] == '-').Take(Math.Max(0, band.Nailed - 2)))
            marks[cell] = 'n';
        return $"{string.Join('/', tiles.Chunk(band.Columns).Select(row => new string(row)))};{string.Join('/', marks.Chunk(band.Columns).Select(row => new string(row)))};{TubeGrid.LetterOf(ends[0])}{TubeGrid.LetterOf(TubeGrid.Opposite(ends[^1]))}";
    }

    /// <summary>A random way that never touches itself, long enough for three stamps.</summary>
    private static List<int>? Walk(Random dice, Band band)
    {
        var way = new List<int> { dice.Next(band.Columns * band.Rows) };
        // The upper bound is exclusive: a board of 3 by 3 gets 5 or 6 cells, one of 5 by 5 gets 5
        // to 10.
        var length = dice.Next(Stamps + 2, Math.Max(Stamps + 3, band.Columns + band.Rows + 1));
        while (way.Count < length)
        {
            var (column, row) = (way[^1] % band.Columns, way[^1] / band.Columns);
            var open = ways.Select(known => (X: column + known.Dx, Y: row + known.Dy)).Where(to => to.X >= 0 && to.Y >= 0 && to.X < band.Columns && to.Y < band.Rows)
                .Select(to => to.Y * band.Columns + to.X).Where(to => !way.Contains(to)).ToList();
            // The way has run into a dead end; the caller starts over with a new one.
            if (open.Count == 0)
                return null;
            way.Add(open[dice.Next(open.Count)]);
        }
        return way;
    }

    /// <summary>
    /// Asks TubeGrid itself by placing the tile in the corner of a tiny board, so the openings are
    /// defined in one place.
    /// </summary>
    private static Ends TilesEnds(char tile) => new TubeGrid($"{tile}./..;--/--;UU").EndsOf(0);

    private static List<int> Pick(Random dice, IEnumerable<int> cells, int count)
    {
        // Copies the cells before shuffling, so the caller may change tiles while going through
        // the result. Gives fewer than count if there aren't enough.
        var all = cells.ToArray();
        dice.Shuffle(all);
        return [.. all.Take(count)];
    }

    /// <summary>A board from which it takes so many moves back, with no finished way in between.</summary>
    private static TubeGrid? PushApart(Random dice, TubeGrid solved, int moves)
    {
        // Boards seen before are never taken up again, so each layer holds only boards that were
        // not reached in an earlier one.
        var (known, last) = (new HashSet<string> { solved.Tiles }, new List<string> { solved.Tiles });
        var board = solved.Copy();
        for (var depth = 0; depth < moves; depth++)
        {
            var next = new List<string>();
            foreach (var from in last)
            {
                board.Lay(from);
                // The list is fixed before playing, because playing changes the board that Moves
                // reads.
                foreach (var move in board.Moves().ToList())
                {
                    board.Lay(from);
                    // A quarter turn is undone by three more, all others by their opposite.
                    for (var i = 0; i < (move[^1] == TubeGrid.Turn ? 3 : 1); i++)
                        board.Play(move);
                    // A board with a finished way is dropped, so none of the pushed boards passes
                    // through one.
                    if (board.Way().Count == 0 && known.Add(board.Tiles))
                        next.Add(board.Tiles);
                }
                // Ends this layer early but keeps what it found. From then on, later layers expand
                // only their first board.
                if (known.Count > MostStates)
                    break;
            }
            if (next.Count == 0)
                return null;
            last = next;
        }
        board.Lay(last[dice.Next(last.Count)]);
        return board;
    }

    /// <summary>The fewest moves to a way with all stamps; null if they are too few, or weren't found in time.</summary>
    private static List<string>? Solve(TubeGrid start, int moves)
    {
        // Remembers for each board where it was first reached from and by which move. The start
        // has an empty move, at which Back stops.
        var (reached, next) = (new Dictionary<string, (string From, string Move)> { [start.Tiles] = ("", "") }, new Queue<string>([start.Tiles]));
        var board = start.Copy();
        while (next.TryDequeue(out var from) && reached.Count < 8 * MostStates)
        {
            board.Lay(from);
            foreach (var move in board.Moves().ToList())
            {
                board.Lay(from);
                board.Play(move);
                // Boards are taken in order of distance, so the first move that reaches one
                // belongs to a shortest path and must not be overwritten.
                if (!reached.TryAdd(board.Tiles, (from, move)))
                    continue;
                // Only boards without a finished way are searched further. One with too few stamps
                // is a dead end; the first with all three decides, and is refused if it is more
                // than one move short: for 6 moves, 5 will do and 4 won't.
                if (board.Way() is not { Count: > 0 } way)
                    next.Enqueue(board.Tiles);
                else if (board.StampsOn(way) == Stamps)
                    return Back(reached, board.Tiles) is var found && found.Count >= moves - 1 ? found : null;
            }
        }
        return null;
    }

    private static List<string> Back(Dictionary<string, (string From, string Move)> reached, string last)
    {
        var moves = new List<string>();
        // Follows the path from the end to the start, so each move goes in at the front to come
        // out in playing order.
        for (var (from, move) = reached[last]; move != ""; (from, move) = reached[from])
            moves.Insert(0, move);
        return moves;
    }

    /// <summary>
    /// Tiles is one unbroken string: with three columns, nine cells become three groups with
    /// slashes between them.
    /// </summary>
    private static string Rows(TubeGrid board) => string.Join('/', board.Tiles.Chunk(board.Columns).Select(row => new string(row)));
}
