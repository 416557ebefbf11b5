namespace BrindleCove.Game.Toys.LighthouseQuilt;

/// <summary>A patch as a level describes it.</summary>
/// <param name="Cells">Its cells in the finished quilt. By the first one it is held.</param>
/// <param name="Tray">Where its first cell waits in the sewing box, which has cells of its own.</param>
/// <param name="IsExtra">Isn't needed.</param>
public sealed record PieceText(IReadOnlyList<HexCell> Cells, HexCell Tray, bool IsExtra);

/// <summary>What is to be covered, and with what.</summary>
public sealed class GameLevel
{
    /// <param name="positions">Cells, parted by "|". One of more than two numbers is a button, which stays free.</param>
    /// <param name="pieces">Patches, parted by "|": their cells and their place in the box, parted by "-", and "r" behind a spare one.</param>
    public GameLevel(string positions, string pieces)
    {
        foreach (var cell in Parts(positions, '|'))
            (cell.Split(',').Length == 2 ? Slots : Buttons).Add(HexCell.Read(cell));
        Pieces = [.. Parts(pieces, '|').Select(Read)];
    }

    /// <summary>Levels of one world.</summary>
    public const int InWorld = 59;

    public List<HexCell> Slots { get; } = [];

    public List<HexCell> Buttons { get; } = [];

    public IReadOnlyList<PieceText> Pieces { get; }

    private static PieceText Read(string piece)
    {
        var parts = Parts(piece, '-');
        var isExtra = parts[^1] == "r";
        HexCell[] cells = [.. parts[..^(isExtra ? 1 : 0)].Select(HexCell.Read)];
        return new(cells[..^1], cells[^1], isExtra);
    }

    private static string[] Parts(string text, char parting) => text.Split(parting, StringSplitOptions.RemoveEmptyEntries);
}
