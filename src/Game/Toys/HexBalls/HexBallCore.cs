using System.Numerics;
using BrindleCove.Engine;

namespace BrindleCove.Game.Toys;

/// <summary>
/// Balls that hang among hexagons, as plain numbers: where a shot ends, what bursts, what falls. Cells count row by row from the upper
/// left; odd rows stand half a cell to the right. Places are units of the canvas from the middle of the first cell, with y up.
/// </summary>
public sealed class HexBallCore
{
    /// <summary>From one ball to the next, and from one row to the next.</summary>
    public const float Cell = 65, Row = 50;

    public const float Radius = 28;

    /// <summary>A flight goes on by steps of this length, however long a frame is: so the same shot always ends in the same cell.</summary>
    public const float Step = 15;

    /// <summary>Balls of one colour that burst.</summary>
    public const int Enough = 3;

    /// <summary>From straight up to where a wall sends a ball, in degrees.</summary>
    private const float WallAngle = 30;

    /// <summary>The colour of a cell without a ball.</summary>
    private const int Free = -1;

    private readonly int columns;
    private readonly int[] colours;
    private readonly Vector2[] places;
    private readonly int[][] neighbours;

    /// <param name="width">Between the two walls. Only cells with their middle between them exist.</param>
    public HexBallCore(float width, int rows)
    {
        (Width, columns) = (width, (int)(width / Cell) + 1);
        colours = new int[columns * rows];
        places = [.. colours.Select((_, cell) => new Vector2((cell % columns + cell / columns % 2 / 2f) * Cell, -(cell / columns) * Row))];
        neighbours = [.. colours.Select((_, cell) => Cells.Where(other => other != cell && Vector2.Distance(places[cell], places[other]) < 1.1f * Cell).ToArray())];
        Clear();
    }

    private HexBallCore(HexBallCore other)
    {
        (Width, columns, places, neighbours) = (other.Width, other.columns, other.places, other.neighbours);
        colours = [.. other.colours];
    }

    public float Width { get; }

    /// <summary>Rises with each change.</summary>
    public int Version { get; private set; }

    public IEnumerable<int> Cells => Enumerable.Range(0, colours.Length).Where(cell => places[cell].X <= Width);

    public IEnumerable<int> Balls => Cells.Where(IsTaken);

    public bool IsEmpty => !Balls.Any();

    public HexBallCore Copy() => new(this);

    /// <summary>Hangs balls as a text shows them: rows end with a slash, 'a' is the first colour, a dot is no ball.</summary>
    public HexBallCore Hang(string text)
    {
        foreach (var (row, line) in text.Split('/').Index())
            foreach (var (cell, letter) in InRow(row).Zip(line))
                Hang(cell, letter == '.' ? Free : letter - 'a');
        return this;
    }

    /// <summary>The same text, up to the last row with a ball.</summary>
    public override string ToString() => string.Join('/', Enumerable.Range(0, colours.Length / columns)
        .Select(row => string.Concat(InRow(row).Select(cell => IsTaken(cell) ? (char)('a' + colours[cell]) : '.')))).TrimEnd('.', '/');

    public Vector2 PlaceOf(int cell) => places[cell];

    public IReadOnlyList<int> Neighbours(int cell) => neighbours[cell];

    public IEnumerable<int> InRow(int row) => Cells.Where(cell => cell / columns == row);

    public int ColourOf(int cell) => colours[cell];

    public bool IsTaken(int cell) => colours[cell] != Free;

    public void Hang(int cell, int colour)
    {
        colours[cell] = colour;
        Version++;
    }

    public void Take(int cell) => Hang(cell, Free);

    public void Clear()
    {
        colours.AsSpan().Fill(Free);
        Version++;
    }

    /// <summary>All balls sink by two rows, which leaves each between its neighbours. The two uppermost rows are free then.</summary>
    /// <returns>How many cells further down each ball hangs.</returns>
    public int Sink()
    {
        var way = 2 * columns;
        Array.Copy(colours, 0, colours, way, colours.Length - way);
        colours.AsSpan(0, way).Fill(Free);
        Version++;
        return way;
    }

    // ---- a shot

    /// <summary>Moves a ball on by one step.</summary>
    /// <param name="angle">Its heading: degrees from straight up, to the left. A wall changes it.</param>
    /// <returns>False when the ball has met the ceiling or another one.</returns>
    public bool Fly(ref Vector2 place, ref float angle)
    {
        place += Step * Heading(angle);
        if (place.X > Width)
            (place.X, angle) = (Width, WallAngle);
        else if (place.X < 0)
            (place.X, angle) = (0, -WallAngle);
        return place.Y < 0 && !IsTouched(place);
    }

    /// <summary>Where a whole flight ends. The board stays as it is.</summary>
    public int GoalOf(Vector2 muzzle, float angle)
    {
        while (Fly(ref muzzle, ref angle)) { }
        return RestOf(muzzle);
    }

    /// <summary>All that a ball does in the end when it comes to a cell.</summary>
    public void Play(int cell, int colour)
    {
        Hang(cell, colour);
        var group = Group(cell);
        if (group.Count < Enough)
            return;
        group.ForEach(Take);
        Loose().ForEach(Take);
    }

    /// <summary>The cell in which a ball that stops comes to rest: the nearest that is free.</summary>
    public int RestOf(Vector2 place) => Cells.Where(cell => !IsTaken(cell)).MinBy(cell => Vector2.DistanceSquared(places[cell], place));

    public static Vector2 Heading(float angle)
    {
        var (sin, cos) = Angles.SinCos(angle);
        return new(-sin, cos);
    }

    private bool IsTouched(Vector2 place)
    {
        var first = Math.Max((int)(-place.Y / Row) - 1, 0) * columns;
        var last = Math.Min(first + 4 * columns, colours.Length);
        for (var cell = first; cell < last; cell++)
            if (IsTaken(cell) && Vector2.DistanceSquared(places[cell], place) < 4 * Radius * Radius)
                return true;
        return false;
    }

    // ---- what it does

    /// <summary>All balls of one colour that hang together with a ball, the nearest first.</summary>
    public List<int> Group(int cell) => Spread([cell], other => colours[other] == colours[cell]);

    /// <summary>The balls that nothing holds: only the uppermost row hangs by itself.</summary>
    public List<int> Loose() => [.. Balls.Except(Spread([.. InRow(0).Where(IsTaken)], IsTaken))];

    private List<int> Spread(List<int> found, Func<int, bool> isPart)
    {
        var known = found.ToHashSet();
        for (var i = 0; i < found.Count; i++)
            found.AddRange(neighbours[found[i]].Where(other => isPart(other) && known.Add(other)));
        return found;
    }
}
