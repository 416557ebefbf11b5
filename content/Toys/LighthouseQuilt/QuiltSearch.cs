using System.Numerics;
using BrindleCove.Game.Toys.LighthouseQuilt;

namespace BrindleCove.Content.Toys.LighthouseQuilt;

/// <summary>Tries to cover a board, cell after cell from its first on. A bit stands for each cell.</summary>
internal sealed class QuiltSearch
{
    private readonly ulong all;

    /// <summary>All ways to lay a piece, by the first cell that they cover.</summary>
    private readonly ulong[][][] ways;

    private int tries;

    public QuiltSearch(IReadOnlyList<HexCell> board, IReadOnlyList<IReadOnlyList<HexCell>> pieces)
    {
        all = (1UL << board.Count) - 1;
        var bits = board.Select((cell, i) => (cell, Bit: 1UL << i)).ToDictionary(place => place.cell, place => place.Bit);
        ways = [.. pieces.Select(piece =>
        {
            var found = board.Select(cell => piece.Aggregate(0UL, (sum, part) => sum == ulong.MaxValue || !bits.TryGetValue(part.Moved(piece[0], cell), out var bit) ? ulong.MaxValue : sum | bit))
                .Where(way => way != ulong.MaxValue).ToLookup(BitOperations.TrailingZeroCount);
            return board.Select((_, first) => found[first].ToArray()).ToArray();
        })];
    }

    /// <summary>Exactly one way covers the board, whether all pieces are needed or not.</summary>
    public bool HasOneSolution()
    {
        var order = Enumerable.Range(0, ways.Length).ToArray();
        return Count(0, order, 0, 2) == 1;
    }

    /// <summary>How many pieces somebody lays who tries them in an order of his own, until the board is covered.</summary>
    public int Tries(Random dice)
    {
        var order = Enumerable.Range(0, ways.Length).ToArray();
        dice.Shuffle(order);
        tries = 0;
        Count(0, order, 0, 1);
        return tries;
    }

    private int Count(ulong covered, int[] order, int used, int enough)
    {
        if (covered == all)
            return 1;
        var (first, count) = (BitOperations.TrailingZeroCount(~covered), 0);
        foreach (var piece in order)
        {
            if ((used & 1 << piece) != 0)
                continue;
            foreach (var way in ways[piece][first])
            {
                if ((way & covered) != 0)
                    continue;
                tries++;
                if ((count += Count(covered | way, order, used | 1 << piece, enough - count)) >= enough)
                    return count;
            }
        }
        return count;
    }
}
