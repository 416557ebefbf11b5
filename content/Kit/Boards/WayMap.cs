using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// Nodes and the ways between them, drawn as text. In every second line stand nodes, each fourth character one: a space is none, any
/// other sign marks what is there. Between them - and | lead both ways, &lt; &gt; ^ v one way.
/// </summary>
/// <example><code>
/// o - o > x
/// |   v
/// o - o   o
/// </code></example>
public sealed class WayMap
{
    private const int Pitch = 4;

    private readonly List<char> marks = [];
    private readonly Dictionary<(int Column, int Row), int> numbers = [];

    /// <param name="corner">Where the first node of the first line stands.</param>
    /// <param name="across">From one node to the next.</param>
    /// <param name="down">From one line of nodes to the next.</param>
    public WayMap(SKPoint corner, float across, float down, string drawing)
    {
        var lines = drawing.Split('\n');
        for (var row = 0; row * 2 < lines.Length; row++)
            for (var column = 0; column * Pitch < lines[row * 2].Length; column++)
                if (lines[row * 2][column * Pitch] is var mark and not ' ')
                {
                    numbers[(column, row)] = Places.Count;
                    Places.Add(new(corner.X + column * across, corner.Y + row * down));
                    marks.Add(mark);
                }
        foreach (var (column, row) in numbers.Keys)
        {
            Join((column, row), (column + 1, row), SignAt(lines, row * 2, column * Pitch + Pitch / 2), "->", "-<");
            Join((column, row), (column, row + 1), SignAt(lines, row * 2 + 1, column * Pitch), "|v", "|^");
        }
    }

    /// <summary>Of each node, in pixels of the close-up.</summary>
    public List<SKPoint> Places { get; } = [];

    /// <summary>From node to node; a way that leads back, too, stands here twice.</summary>
    public List<(int From, int To)> Ways { get; } = [];

    /// <summary>The node with a mark.</summary>
    public int Find(char mark) => marks.IndexOf(mark);

    public SKPoint PlaceOf(char mark) => Places[Find(mark)];

    /// <summary>Cells in which one can go to all sides; # is a wall.</summary>
    public static WayMap Cells(SKPoint corner, float size, params string[] rows)
    {
        var lines = new List<string>();
        for (var row = 0; row < rows.Length; row++)
        {
            lines.Add(string.Join(" - ", rows[row].Select(cell => cell == '#' ? ' ' : cell)));
            lines.Add(string.Join("   ", rows[row].Select(_ => '|')));
        }
        return new(corner, size, size, string.Join('\n', lines));
    }

    private static char SignAt(string[] lines, int line, int column) => line < lines.Length && column < lines[line].Length ? lines[line][column] : ' ';

    private void Join((int, int) one, (int, int) other, char sign, string there, string back)
    {
        if (!numbers.TryGetValue(other, out var to))
            return;
        if (there.Contains(sign))
            Ways.Add((numbers[one], to));
        if (back.Contains(sign))
            Ways.Add((to, numbers[one]));
    }
}
