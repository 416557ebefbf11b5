using BrindleCove.Game.Toys.LighthouseQuilt;

namespace BrindleCove.Content.Toys.LighthouseQuilt;

/// <summary>Lays patches side by side, so that they can be as large as possible and none touches another.</summary>
internal static class SewingBox
{
    private const int Narrowest = 3, Widest = 14, Deepest = 24, Runs = 40;

    /// <returns>The cell of the box under the first one of each piece.</returns>
    public static IReadOnlyList<HexCell> Fill(IReadOnlyList<IReadOnlyList<HexCell>> pieces)
    {
        var dice = new Random(pieces.Count);
        var order = Enumerable.Range(0, pieces.Count).OrderByDescending(i => pieces[i].Count).ToArray();
        var (best, largest) = ((IReadOnlyList<HexCell>?)null, 0f);
        for (var run = 0; run < Runs; run++, dice.Shuffle(order))
            for (var columns = Narrowest; columns <= Widest; columns++)
                if (Fill(pieces, order, columns) is { } places && MathF.Round(SideOf(pieces, places), 2) is var side && side > largest)
                    (best, largest) = (places, side);
        return best!;
    }

    private static float SideOf(IReadOnlyList<IReadOnlyList<HexCell>> pieces, IReadOnlyList<HexCell> places) =>
        TileRegion.SideIn(new HexShape(pieces.SelectMany((piece, i) => piece.Select(cell => cell.Moved(piece[0], places[i])))).Size, TileRegion.BoxSize);

    private static IReadOnlyList<HexCell>? Fill(IReadOnlyList<IReadOnlyList<HexCell>> pieces, int[] order, int columns)
    {
        var taken = new HashSet<HexCell>();
        var places = new HexCell[pieces.Count];
        foreach (var i in order)
        {
            if (Place(pieces[i]) is not { } place)
                return null;
            places[i] = place;
            foreach (var cell in pieces[i].Select(cell => cell.Moved(pieces[i][0], place)))
                taken.UnionWith(cell.Neighbours.Append(cell));
        }
        // No number of a level may be negative: it would look like the sign between two cells.
        var lowest = pieces.SelectMany((piece, i) => piece.Select(cell => cell.Moved(piece[0], places[i]).Row)).Min();
        return [.. places.Select(place => place with { Row = place.Row - lowest })];

        // From the top, where the eye begins.
        HexCell? Place(IReadOnlyList<HexCell> piece)
        {
            for (var row = 0; row > -Deepest; row--)
                for (var column = 0; column < columns; column++)
                    if (piece.Select(cell => cell.Moved(piece[0], new(column, row))).All(cell => cell.Column >= 0 && cell.Column < columns && cell.Row <= 0 && !taken.Contains(cell)))
                        return new HexCell(column, row);
            return null;
        }
    }
}
