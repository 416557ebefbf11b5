using UTF;

namespace Orvel_Kestrin;

// What a won level pays where the game leaves that to the shell.
public sealed partial class EarnCoinManager
{
    private static readonly int[] goldCoins1 = [5, 5, 10, 10, 15, 15, 15, 20, 20, 20];
    private static readonly int[] goldCoins5 = [5, 10, 10, 10, 10, 15, 15, 20, 20, 25];

    // The second row holds from the first time on that the last level was won.
    private static readonly int[][] goldCoins2 =
    [
        [.. Enumerable.Repeat(3, 24), .. Enumerable.Repeat(25, 6)],
        [.. Enumerable.Repeat(2, 6), .. Enumerable.Repeat(10, 4), .. Enumerable.Repeat(15, 8), .. Enumerable.Repeat(20, 6), .. Enumerable.Repeat(25, 6)],
    ];
    private static readonly int[] goldCoins3 = [5, 5, 10, 10, 10, 10, 15, 15, 15, 15, 15, 15, 20, 20, 20, 20, 25, 25, 25, 25];
    private static readonly int[] goldCoins4 = [5, 5, 5, 10, 10, 10, 15, 15, 20, 25];

    /// <param name="level">What the game has saved as its progress.</param>
    private int PayOf(int level)
    {
        var game = Data.gameData;
        return UtilityData.dailyPuzzleState switch
        {
            1 => InTurn(goldCoins1),
            2 => OnceMore(goldCoins2, ref game.EarnCoinsP2OnceCompleted),
            3 => OnceMore([goldCoins3, goldCoins3], ref game.EarnCoinsP3OnceCompleted),
            4 => OnceMore([goldCoins4, goldCoins4], ref game.EarnCoinsP4OnceCompleted),
            5 => InTurn(goldCoins5),
            6 => level,
            _ => collectValue,
        };

        int InTurn(int[] table) => table[Math.Max(level - 1, 0) % table.Length];

        int OnceMore(int[][] table, ref bool onceCompleted)
        {
            var column = Math.Clamp(level, 0, table[0].Length - 1);
            onceCompleted |= column == table[0].Length - 1;
            return table[onceCompleted ? 1 : 0][column];
        }
    }
}
