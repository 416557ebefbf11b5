using System.Globalization;
using System.Numerics;

namespace BrindleCove.Game.Toys.LighthouseQuilt;

/// <summary>A place among hexagons that stand on a flat side. Rows count upwards, odd columns stand half a cell higher.</summary>
public readonly record struct HexCell(int Column, int Row)
{
    /// <summary>Of a hexagon whose side is 1. From corner to corner it measures 2.</summary>
    public const float Height = 1.7320508f;

    private static readonly (int Column, int Slant)[] ways = [(1, 0), (0, 1), (-1, 1), (-1, 0), (0, -1), (1, -1)];

    /// <summary>The row along a line that rises with the columns. Counted by it, a move is the same everywhere.</summary>
    private int Slant => Row - (Column >> 1);

    /// <summary>In sides of a hexagon, y up.</summary>
    public Vector2 Middle => new(1.5f * Column, Height * (Row + (Column & 1) / 2f));

    public IEnumerable<HexCell> Neighbours
    {
        get
        {
            foreach (var (column, slant) in ways)
                yield return At(Column + column, Slant + slant);
        }
    }

    /// <summary>Where this cell comes to lie when its shape is moved.</summary>
    public HexCell Moved(HexCell from, HexCell to) => At(Column + to.Column - from.Column, Slant + to.Slant - from.Slant);

    /// <param name="text">Column and row, parted by a comma. What follows isn't read.</param>
    public static HexCell Read(string text) =>
        text.Split(',') is [var column, var row, ..] ? new(Number(column), Number(row)) : throw new FormatException($"This is no cell: '{text}'.");

    public override string ToString() => FormattableString.Invariant($"{Column},{Row}");

    private static HexCell At(int column, int slant) => new(column, slant + (column >> 1));

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
