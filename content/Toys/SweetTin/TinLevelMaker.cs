using BrindleCove.Content.Toys.Kit;
using Pell.ExtraPuzzle_2;

namespace BrindleCove.Content.Toys.SweetTin;

/// <summary>Drops sweets and nuts into a tin until the shortest way to melt them all is as long as the level should be.</summary>
internal sealed class TinLevelMaker : ILevelMaker
{
    /// <summary>Who turns the same way again and again shouldn't get far.</summary>
    private const int LongestRun = 3;

    private const int OfEachColour = 3, MostRounds = 3;

    /// <summary>Places on each side, colours, nuts, and the turns of the solution.</summary>
    private static readonly (int Size, int Colours, int Nuts, int Moves)[] wanted =
    [
        (4, 1, 1, 1), (4, 1, 1, 2), (4, 2, 2, 2), (4, 2, 2, 3), (5, 2, 3, 3), (5, 2, 3, 3),
        (5, 3, 2, 4), (5, 3, 2, 4), (5, 3, 3, 5), (5, 3, 3, 5),
        (5, 3, 4, 4), (5, 3, 4, 5), (5, 3, 4, 6), (5, 3, 4, 6), (5, 3, 4, 7),
        (5, 4, 3, 5), (5, 4, 3, 6), (5, 4, 3, 7), (5, 4, 3, 8), (5, 4, 3, 8),
        (6, 4, 5, 6), (6, 4, 5, 8), (6, 4, 5, 9), (6, 4, 5, 9), (6, 4, 5, 10),
        (6, 5, 5, 8), (6, 5, 5, 10), (6, 5, 5, 11), (6, 5, 5, 12), (6, 5, 5, 12),
    ];

    public IEnumerable<ToyLevel> Make()
    {
        var dice = new Random(2);
        foreach (var (size, colours, nuts, moves) in wanted)
        {
            string? solution;
            TinGrid tin;
            do
            {
                tin = Drop(dice, size, colours, nuts);
                solution = tin.Copy().Melt().Count > 0 ? null : Solve(tin, Math.Min(colours, MostRounds));
            }
            while (solution?.Length != moves || TinGrid.Turns.Any(turn => solution.Contains(new string(turn, LongestRun + 1))) || moves > 1 && IsWonBlindly(tin, 2 * moves));
            yield return new(tin.ToString(), solution);
        }
    }

    private static TinGrid Drop(Random dice, int size, int colours, int nuts)
    {
        var pieces = Enumerable.Repeat(TinGrid.Nut, nuts).Concat(Enumerable.Range(0, colours * OfEachColour).Select(i => (char)('a' + i / OfEachColour))).ToArray();
        dice.Shuffle(pieces);
        var columns = Enumerable.Range(0, size).Select(_ => new List<char>()).ToArray();
        foreach (var piece in pieces)
        {
            var free = columns.Where(column => column.Count < size).ToArray();
            free[dice.Next(free.Length)].Add(piece);
        }
        return new(string.Join('/', Enumerable.Range(0, size).Select(row => string.Concat(columns.Select(column => column.ElementAtOrDefault(size - 1 - row) is var piece and not '\0' ? piece : TinGrid.Empty)))));
    }

    /// <summary>One button does, pressed again and again.</summary>
    private static bool IsWonBlindly(TinGrid start, int moves) => TinGrid.Turns.Any(turn =>
    {
        var tin = start.Copy();
        for (var i = 0; i < moves && !tin.IsWon; i++)
            tin.Play(turn);
        return tin.IsWon;
    });

    /// <summary>The fewest turns that melt everything, in so many rounds at least; null if there is no way.</summary>
    private static string? Solve(TinGrid start, int rounds)
    {
        var (known, next) = (new HashSet<string> { start.ToString() }, new Queue<(TinGrid Tin, string Moves, int Rounds)>([(start, "", 0)]));
        while (next.TryDequeue(out var from))
            foreach (var move in TinGrid.Turns)
            {
                var tin = from.Tin.Copy();
                var melted = from.Rounds + tin.Play(move);
                if (tin.IsWon)
                    return melted >= rounds ? from.Moves + move : null;
                if (known.Add(tin.ToString()))
                    next.Enqueue((tin, from.Moves + move, melted));
            }
        return null;
    }
}
