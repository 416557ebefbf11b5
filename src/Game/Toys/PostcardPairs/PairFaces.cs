using BrindleCove.Engine;

namespace BrindleCove.Game.Toys;

/// <summary>What the cards of a level show.</summary>
public enum RandomCatagory { NumberOnly, ColorOnly, NumberColorOnly, SymbolOnly, SymbolColorOnly }

/// <summary>The five sets of pictures, and which of them a level takes.</summary>
public static class PairFaces
{
    private const int LevelsEach = 10, LastInTurn = 90;

    /// <summary>Ten levels have the same set, then comes the next; in the end it stays with the hardest.</summary>
    public static RandomCatagory Of(int level) => level is < 1 or > LastInTurn
        ? RandomCatagory.SymbolColorOnly
        : (RandomCatagory)((level - 1) / LevelsEach % 5);

    /// <summary>So many different pictures, in any order; none when there are too few.</summary>
    public static IReadOnlyList<Picture> Draw(IReadOnlyList<Picture> pictures, int count, Random random)
    {
        if (count > pictures.Count)
            return [];
        var drawn = pictures.ToArray();
        random.Shuffle(drawn);
        return drawn[..count];
    }
}
