namespace Orvel_Kestrin;

/// <summary>What a won level pays where the game leaves that to the shell.</summary>
public static class ToyPay
{
    /// <summary>Whether the last level was ever won.</summary>
    public delegate ref bool Mark(GameData game);

    /// <summary>After the last one it begins anew.</summary>
    public static Func<GameData, int, int> InTurn(params int[] stars) => (_, level) => stars[Math.Max(level - 1, 0) % stars.Length];

    /// <param name="later">Holds from the first time on that the last level was won.</param>
    public static Func<GameData, int, int> ByLevel(Mark mark, int[] first, int[]? later = null) => (game, level) =>
    {
        var at = Math.Clamp(level, 0, first.Length - 1);
        ref var isDone = ref mark(game);
        isDone |= at == first.Length - 1;
        return (isDone ? later ?? first : first)[at];
    };

    /// <summary>The same for several levels.</summary>
    public static IEnumerable<int> Each(int stars, int levels) => Enumerable.Repeat(stars, levels);
}
