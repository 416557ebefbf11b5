using System.Numerics;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Game.Toys.LighthouseQuilt;

namespace BrindleCove.Content.Toys.LighthouseQuilt;

/// <summary>Cuts quilts into patches of which no two are alike, until there is exactly one way to sew them together again.</summary>
internal sealed class QuiltMaker : ILevelMaker
{
    private const int Columns = 9, Rows = 6, Smallest = 2, Largest = 6, Runs = 9;

    /// <summary>Every so many levels of the last world have a patch too many.</summary>
    private const int SpareEvery = 5;

    /// <summary>The first quilts of all only show how patches are laid.</summary>
    private const int Lessons = 2;

    /// <summary>How much easier or harder than wanted a level may be.</summary>
    private const double Easier = 0.5, Harder = 1.8;

    /// <summary>From the first level of a world to its last. Tries are the patches that somebody lays who only tries.</summary>
    private sealed record World((int First, int Last) Cells, (int First, int Last) Pieces, int Buttons, (double First, double Last) Tries);

    private static readonly World lesson = new((7, 7), (2, 2), 0, (2, 2));

    private static readonly World[] worlds =
    [
        new((9, 20), (3, 5), 0, (3, 20)), new((16, 26), (4, 6), 2, (7, 54)), new((22, 32), (6, 8), 2, (19, 205)), new((28, 38), (7, 10), 3, (43, 1058)),
    ];

    private readonly Random dice = new(10);

    public IEnumerable<ToyLevel> Make() => worlds.SelectMany((world, number) => Enumerable.Range(0, GameLevel.InWorld).Select(level =>
        Make(number == 0 && level < Lessons ? lesson : world, level / (GameLevel.InWorld - 1.0), hasSpare: number == worlds.Length - 1 && level % SpareEvery == SpareEvery - 1)));

    /// <param name="share">How far the world has come, from 0 to 1.</param>
    private ToyLevel Make(World world, double share, bool hasSpare)
    {
        var wanted = world.Tries.First * Math.Pow(world.Tries.Last / world.Tries.First, share);
        while (true)
        {
            var buttons = dice.Next(world.Buttons + 1);
            var blob = Grow(Between(world.Cells) + buttons);
            var board = blob.Skip(buttons).Order(Comparer<HexCell>.Create((a, b) => (a.Row, a.Column).CompareTo((b.Row, b.Column)))).ToList();
            if (Cut(board, Between(world.Pieces)) is not { } pieces)
                continue;
            if (hasSpare)
                pieces.Add(Spare());
            if (pieces.Select(Outline).Distinct().Count() < pieces.Count)
                continue;
            var search = new QuiltSearch(board, pieces);
            var tries = Enumerable.Range(0, Runs).Average(_ => search.Tries(dice));
            if (tries >= wanted * Easier && tries <= wanted * Harder && search.HasOneSolution())
                return Write(board, blob.Take(buttons), pieces, hasSpare);
        }

        int Between((int First, int Last) range) => (int)Math.Round(range.First + (range.Last - range.First) * share);
    }

    /// <summary>A spot, round or long, the cells that came first in front: a button there has cloth around it.</summary>
    private List<HexCell> Grow(int count)
    {
        var (middle, width) = (new HexCell(Columns / 2, Rows / 2).Middle, 0.6f + 0.8f * dice.NextSingle());
        var cells = new List<HexCell> { new(Columns / 2, Rows / 2) };
        while (cells.Count < count)
        {
            var free = cells.SelectMany(cell => cell.Neighbours).Distinct()
                .Where(cell => cell is { Column: >= 0 and < Columns, Row: >= 0 and < Rows } && !cells.Contains(cell)).ToList();
            cells.Add(free.MinBy(cell => ((cell.Middle - middle) * new Vector2(1, width)).Length() * (0.4 + dice.NextDouble())));
        }
        return cells;
    }

    /// <summary>Patches grow from single cells, the smallest first.</summary>
    private List<List<HexCell>>? Cut(IReadOnlyCollection<HexCell> board, int count)
    {
        var free = board.ToArray();
        dice.Shuffle(free);
        var pieces = free.Take(count).Select(cell => new List<HexCell> { cell }).ToList();
        var left = free.Skip(count).ToHashSet();
        while (left.Count > 0)
        {
            var ways = pieces.Select(piece => (Piece: piece, Free: piece.SelectMany(cell => cell.Neighbours).Where(left.Contains).Distinct().ToList()))
                .Where(way => way.Free.Count > 0 && way.Piece.Count < Largest).ToList();
            if (ways.Count == 0)
                return null;
            var (smallest, next) = ways.MinBy(way => way.Piece.Count);
            var cell = next[dice.Next(next.Count)];
            smallest.Add(cell);
            left.Remove(cell);
        }
        return pieces.TrueForAll(piece => piece.Count >= Smallest) ? pieces : null;
    }

    private List<HexCell> Spare()
    {
        var piece = new List<HexCell> { new(Largest, Largest) };
        for (var size = dice.Next(3, Largest); piece.Count < size;)
        {
            var next = piece.SelectMany(cell => cell.Neighbours).Where(cell => !piece.Contains(cell)).Distinct().ToList();
            piece.Add(next[dice.Next(next.Count)]);
        }
        return piece;
    }

    /// <summary>The same for all pieces of one shape, wherever they lie.</summary>
    private static string Outline(List<HexCell> piece)
    {
        var first = piece.MinBy(cell => (cell.Column, cell.Row));
        return string.Join('-', piece.Select(cell => cell.Moved(first, default)).OrderBy(cell => (cell.Column, cell.Row)));
    }

    private static ToyLevel Write(IEnumerable<HexCell> board, IEnumerable<HexCell> buttons, List<List<HexCell>> pieces, bool hasSpare)
    {
        var box = SewingBox.Fill(pieces);
        return new(string.Join('|', board.Select(cell => $"{cell}").Concat(buttons.Select(cell => $"{cell},1"))),
            string.Join('|', pieces.Select((piece, i) => $"{string.Join('-', piece)}-{box[i]}{(hasSpare && i == pieces.Count - 1 ? "-r" : "")}")));
    }
}
