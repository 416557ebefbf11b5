using System.Numerics;

namespace Pell_Common.LevelKit;

public enum Compass { North, East, South, West }

/// <summary>A piece with two open ends: of a corridor, of a tube, of a track. One without ends is a wall.</summary>
public interface IDuct
{
    /// <summary>Nobody comes through a wall, or through what is being moved.</summary>
    bool IsOpenTo(Compass side);
}

/// <summary>A board whose ducts lie side by side in rows. Somebody comes from the left, and goes as far as they lead.</summary>
public interface IDuctBoard
{
    /// <summary>Places in a row.</summary>
    int Columns { get; }

    int Places { get; }

    IDuct? DuctAt(int place);

    Vector2 PlaceOf(int place);
}

internal static class Ducts
{
    private static readonly Compass[] sides = Enum.GetValues<Compass>();

    /// <summary>What one passes who comes into a place from the left, and at which side one leaves it.</summary>
    public static List<(int Place, Compass Out)> Way(this IDuctBoard board, int first)
    {
        var way = new List<(int, Compass)>();
        var (place, entry) = (first, Compass.West);
        while (place >= 0 && board.DuctAt(place) is { } duct && duct.IsOpenTo(entry))
        {
            var end = sides.First(side => side != entry && duct.IsOpenTo(side));
            way.Add((place, end));
            (place, entry) = (board.Beside(place, end), end.Opposite());
        }
        return way;
    }

    /// <summary>The next place on that side, or -1 at the edge.</summary>
    public static int Beside(this IDuctBoard board, int place, Compass side)
    {
        var (column, row) = (place % board.Columns, place / board.Columns);
        var (toColumn, toRow) = side switch
        {
            Compass.North => (column, row - 1),
            Compass.East => (column + 1, row),
            Compass.South => (column, row + 1),
            _ => (column - 1, row),
        };
        return toColumn < 0 || toColumn >= board.Columns || toRow < 0 || toRow >= board.Places / board.Columns ? -1 : toRow * board.Columns + toColumn;
    }

    public static Compass Opposite(this Compass side) => (Compass)(((int)side + 2) % 4);
}
