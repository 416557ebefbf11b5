using BrindleCove.Game.Interface;

namespace BrindleCove.Game.Toys.ChemistsShelf;

/// <summary>How a push is written: its cell, counted from A1 at the top left, and where to, such as "E8&lt;".</summary>
public static class ShelfPush
{
    public static string Write(int row, int column, int rowStep, int columnStep) =>
        $"{(char)('A' + column)}{row + 1}{(rowStep > 0 ? 'v' : columnStep > 0 ? '>' : '<')}";

    public static (int Row, int Column, int Side) Read(string push) =>
        (int.Parse(push.AsSpan(1, push.Length - 2)) - 1, push[0] - 'A', push[^1] == '>' ? 1 : push[^1] == '<' ? -1 : 0);

    public static string SignOf(string push) => Read(push).Side switch { 1 => Signs.Next, -1 => Signs.Back, _ => Signs.Down };
}
