using BrindleCove.Content.Toys.Kit;
using BrindleCove.Game.Toys.ChemistsShelf;

namespace BrindleCove.Content.Toys.ChemistsShelf;

/// <summary>A level that was found, and the fewest pushes that solve it.</summary>
internal sealed record Shelf(byte[] Cells, Push[] Way)
{
    public ToyLevel Write() =>
        new(string.Join('/', Cells.Chunk(QuickShelf.Side).Select(row => string.Concat(row.Select(cell => Slots.Letters[cell])))), string.Join(' ', Way));

    /// <summary>What each push of a level's solution moves, in the letters of levels.</summary>
    public static string PushedIn(ToyLevel level)
    {
        var shelf = new QuickShelf();
        shelf.Begin([.. level.Board.Replace("/", "").Select(letter => (byte)Slots.Letters.IndexOf(letter))]);
        return string.Concat(level.Solution.Split(' ').Select(Take));

        char Take(string push)
        {
            var (row, column, side) = ShelfPush.Read(push);
            var cell = row * QuickShelf.Side + column;
            var thing = shelf[cell];
            shelf.Push(cell, side == 0 ? QuickShelf.Side : side);
            return Slots.Letters[thing];
        }
    }
}
