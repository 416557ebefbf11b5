using BrindleCove.Content.Toys.Kit;
using BrindleCove.Game.Toys.ChemistsShelf;

namespace BrindleCove.Content.Toys.ChemistsShelf;

/// <summary>A level that was found, and the fewest pushes that solve it.</summary>
internal sealed record Shelf(byte[] Cells, Push[] Way)
{
    public ToyLevel Write() =>
        new(string.Join('/', Cells.Chunk(QuickShelf.Side).Select(row => string.Concat(row.Select(cell => Slots.Letters[cell])))), string.Join(' ', Way));
}
