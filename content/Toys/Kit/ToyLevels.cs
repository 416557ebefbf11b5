using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Toys.Kit;

/// <summary>A level as text, and what wins it. The toy says how both are read.</summary>
/// <param name="Board">Has no spaces.</param>
public sealed record ToyLevel(string Board, string Solution);

/// <summary>Searches the levels of the toy in whose folder it stands. It throws fixed dice, so that they always come out the same.</summary>
public interface ILevelMaker
{
    IEnumerable<ToyLevel> Make();
}

/// <summary>The levels that were made once lie beside their toy, a line for each: the board, a space, the solution.</summary>
public static class ToyLevels
{
    /// <param name="toy">Name of its folder.</param>
    public static IReadOnlyList<ToyLevel> Of(string toy) =>
        [.. File.ReadLines(FileOf(toy)).Select(line => line.Split(' ', 2)).Select(parts => new ToyLevel(parts[0], parts[1]))];

    /// <summary>Makes the levels of a toy anew and writes them down.</summary>
    /// <returns>Their number.</returns>
    /// <exception cref="ArgumentException">The toy has no maker.</exception>
    public static int Make(string toy)
    {
        var maker = ContentTypes.All.FirstOrDefault(type =>
                type.IsAssignableTo(typeof(ILevelMaker)) && !type.IsInterface && type.Namespace!.EndsWith($".{toy}", StringComparison.Ordinal))
            ?? throw new ArgumentException($"No toy called '{toy}' makes its levels. Name its folder in content/Toys, and put an {nameof(ILevelMaker)} there.");
        var lines = ((ILevelMaker)Activator.CreateInstance(maker)!).Make().Select(level => $"{level.Board} {level.Solution}").ToList();
        File.WriteAllLines(FileOf(toy), lines);
        return lines.Count;
    }

    private static string FileOf(string toy) => Path.Combine(Packages.ContentFolder, "Toys", toy, "Levels.txt");
}
