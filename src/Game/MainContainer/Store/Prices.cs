using static Orvel_Kestrin.StorePageID;

namespace Orvel_Kestrin;

/// <summary>All that the player really pays. Help in levels is free: what it counts as stands in <see cref="Pell_Common.BasePellCommonClass"/>.</summary>
public static class Prices
{
    /// <summary>Gold coins for one of the levels that are still locked.</summary>
    public const int Level = 10;

    /// <summary>Gold coins for a key, and what a key brings back.</summary>
    public const int KeyInGold = 10, GoldForKey = 5;

    public static Exchange KeyForGold { get; } = new(Coin, KeyInGold, Key, 1);

    /// <summary>Silver keys for a key.</summary>
    public const int KeyInSilverKeys = 10;

    /// <summary>Help in toys: so much of what is saved up for it, or gold coins.</summary>
    public static readonly ToyHelp
        Hint = new("Mini_Hint", StorePageID.Hint, 1, Coins: 5, HasFilm: true),
        Turns = new("Mini_MoreMoves", StorePageID.Hint, 1, Coins: 5, HasFilm: true),
        Solution = new("Mini_Help_Solution", Video, 1, Coins: 10, Hints: 2),
        Skip = new("Mini_Help_Skip", StorePageID.Skip, 2, Coins: 10);

    /// <summary>Silver coins into gold coins: who brings more gets more for each.</summary>
    public static IReadOnlyList<Exchange> SilverIntoGold { get; } =
    [
        new(SilverCoin, 10, Coin, 1),
        new(SilverCoin, 100, Coin, 10),
        new(SilverCoin, 200, Coin, 23),
        new(SilverCoin, 500, Coin, 54),
        new(SilverCoin, 1000, Coin, 107),
        new(SilverCoin, 2000, Coin, 215),
    ];

    public static IReadOnlyList<Exchange> CoinsIntoKeys { get; } =
    [
        new(SilverCoin, 50, Key, 1),
        new(SilverCoin, 100, Key, 2),
        KeyForGold,
        new(Coin, 2 * KeyInGold, Key, 2),
    ];

    public static IReadOnlyList<Exchange> KeysIntoGold { get; } = [.. new[] { 1, 5, 10 }.Select(keys => new Exchange(Key, keys, Coin, keys * GoldForKey))];

    /// <summary>As many silver keys as the player has chosen.</summary>
    public static Exchange SilverKeys(int count) => new(SilverKey, count, Key, count / KeyInSilverKeys);
}
