using BrindleCove.Game.Toys.ChemistsShelf;

namespace Pell_Common.ReduVezov;

/// <summary>One level as the scene holds it.</summary>
public sealed class BoxMatrixData
{
    /// <summary>How many jars have to go.</summary>
    public int DestroyableObjects;

    /// <summary>Row by row from the top left, 12 by 12; see <see cref="BrindleCove.Game.Toys.ChemistsShelf.Slots"/>.</summary>
    public int[] integers = [];

    /// <summary>Pushes that win: column, row, and where to.</summary>
    public string Solution = "";

    /// <summary>What each of them pushes, as levels write it.</summary>
    public string Pushed = "";

    public int getMatrixAt(int row, int col) => integers[row * GameData.cols + col];

    /// <param name="board">Rows with a slash between them; see <see cref="Slots.Letters"/>.</param>
    public static BoxMatrixData Read(string board, string solution)
    {
        int[] codes = [.. board.Replace("/", "").Select(letter => CodeOf(Slots.Letters.IndexOf(letter)))];
        return new() { integers = codes, DestroyableObjects = codes.Count(code => code is >= Slots.Jar and <= Slots.LastJar), Solution = solution };
    }

    private static int CodeOf(int slot) => slot switch
    {
        Slots.Funnel => Slots.FirstTube, Slots.Bend => -Slots.FirstTube, Slots.Magnet => Slots.FirstMagnet, Slots.Scales => -Slots.FirstMagnet, _ => slot,
    };
}

/// <summary>The measures of every shelf.</summary>
public static class GameData
{
    public const int rows = 12, cols = 12;

    /// <summary>Cells a second.</summary>
    public const float movingSpeed = 10;
}
