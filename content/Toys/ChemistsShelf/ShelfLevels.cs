/*
 * Holds the recipes of the levels in playing order and turns each into a finished level. The
 * public Make spreads them over a few threads; the inner one runs a ShelfMaker with new seeds
 * until it returns a Shelf, which is then written in letters.
 */
using BrindleCove.Content.Toys.Kit;

namespace BrindleCove.Content.Toys.ChemistsShelf;

/// <summary>The fifty levels. Each new thing comes in a small level of its own, with a word about it.</summary>
public sealed class ShelfLevels : ILevelMaker
{
    /// <summary>Of the processor, so that the computer can still be used.</summary>
    private const int Cores = 3;

    /// <summary>
    /// new(8, 2, 2, 6, 5, "TTo") asks for 8 pushes, 2 colours of 2 jars each and a room 6 wide and
    /// 5 high, so 7 things in 30 cells. They must fit, as each takes a cell of its own. When a
    /// recipe teaches, its first letter is the one tested. The position in the list is also the
    /// first seed, so inserting a recipe changes the levels after it.
    /// </summary>
    internal static IReadOnlyList<Recipe> Recipes { get; } =
    [
        new(2, 1, 2, 5, 3), new(3, 1, 2, 5, 4), new(5, 2, 2, 6, 4), new(6, 2, 2, 6, 4),

        new(2, 1, 2, 5, 4, "T", Teaches: true), new(6, 2, 2, 6, 4, "To"), new(8, 2, 2, 6, 5, "TTo"), new(9, 2, 3, 7, 5, "TTo"),

        new(5, 1, 2, 5, 4, "~", Teaches: true),

        new(2, 1, 2, 5, 4, "B", Teaches: true), new(8, 2, 2, 6, 5, "B~"),

        new(8, 2, 2, 6, 5, "SB", Teaches: true), new(10, 2, 2, 7, 5, "~TS"),

        new(5, 1, 2, 6, 5, "IO", Teaches: true), new(9, 2, 2, 6, 6, "IOT"), new(8, 2, 2, 6, 6, "IO~"),

        new(6, 1, 3, 6, 4, "1", Teaches: true), new(9, 2, 3, 7, 5, "1T"), new(9, 2, 3, 7, 5, "2~"), new(11, 2, 3, 7, 6, "1IO"),

        new(2, 1, 2, 5, 4, "MWo", Teaches: true), new(9, 2, 2, 7, 5, "MWo"), new(8, 2, 2, 7, 5, "MWT"), new(12, 2, 2, 7, 6, "MWIO"),
        new(11, 3, 2, 7, 6, "MW~"),

        new(9, 2, 2, 6, 5, "J"), new(10, 2, 2, 7, 5, "JTo"), new(11, 2, 3, 7, 6, "J~"), new(11, 3, 2, 7, 6, "JIO"), new(12, 3, 2, 7, 6, "JBS"),
        new(12, 2, 3, 7, 6, "J1o"), new(13, 3, 3, 7, 6, "JT"),

        new(6, 1, 2, 6, 5, ">o", Teaches: true), new(9, 2, 2, 7, 5, "<o"), new(6, 2, 2, 7, 5, ">T"), new(12, 2, 2, 7, 6, "<o~"),
        new(10, 2, 2, 7, 6, ">IO"), new(13, 2, 2, 8, 6, "<oB"), new(11, 2, 2, 7, 7, ">MWo"), new(14, 3, 2, 8, 6, "<oT"),

        new(6, 1, 2, 6, 4, ")", Teaches: true), new(11, 2, 2, 7, 5, "()T"), new(9, 2, 2, 7, 6, "vo"), new(12, 2, 2, 7, 6, "^)~"),
        new(11, 2, 3, 7, 6, "3T"), new(12, 2, 2, 8, 6, "(IOT"), new(11, 2, 3, 7, 7, "3o)"), new(14, 3, 2, 8, 6, "v(oT"),
        new(15, 2, 2, 8, 7, "^)MWT"), new(18, 2, 2, 8, 7, "v(oIOT"),
    ];

    /// <summary>
    /// Levels may be finished out of turn, but AsOrdered hands them out in the order of the
    /// recipes, and NotBuffered does so without waiting for the rest. Each ShelfMaker has its own
    /// dice and search, so the threads share no state.
    /// </summary>
    public IEnumerable<ToyLevel> Make() => Recipes.Index().AsParallel().AsOrdered().WithDegreeOfParallelism(Cores)
        .WithMergeOptions(ParallelMergeOptions.NotBuffered)
        .Select(level => Make(level.Index, level.Item).Write());

    /// <summary>Throws the dice anew until a level comes out.</summary>
    internal static Shelf Make(int number, Recipe recipe)
    {
        // Number 7 tries 7, 1007, 2007 and so on, so levels numbered below 1000 never share a
        // seed. Nothing else ends the loop, so a recipe must be one that can be met.
        for (var seed = number; ; seed += 1000)
        {
            if (new ShelfMaker(recipe, seed).Make() is { } level)
                return level;
        }
    }
}
