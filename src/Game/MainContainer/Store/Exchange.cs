namespace Orvel_Kestrin;

/// <summary>What the town changes into what. Each kind goes by the tab of the store that sells it.</summary>
public sealed record Exchange(StorePageID From, int Price, StorePageID To, int Amount)
{
    /// <summary>Silver keys for one key.</summary>
    public const int SilverKeysAKey = 10;

    /// <summary>Silver coins into gold coins: who brings more gets more for each.</summary>
    public static IReadOnlyList<Exchange> Silver { get; } =
    [
        new(StorePageID.SilverCoin, 10, StorePageID.Coin, 1),
        new(StorePageID.SilverCoin, 100, StorePageID.Coin, 10),
        new(StorePageID.SilverCoin, 200, StorePageID.Coin, 23),
        new(StorePageID.SilverCoin, 500, StorePageID.Coin, 54),
        new(StorePageID.SilverCoin, 1000, StorePageID.Coin, 107),
        new(StorePageID.SilverCoin, 2000, StorePageID.Coin, 215),
    ];

    /// <summary>Coins into keys.</summary>
    public static IReadOnlyList<Exchange> ForKeys { get; } =
    [
        new(StorePageID.SilverCoin, 50, StorePageID.Key, 1),
        new(StorePageID.SilverCoin, 100, StorePageID.Key, 2),
        new(StorePageID.Coin, 10, StorePageID.Key, 1),
        new(StorePageID.Coin, 20, StorePageID.Key, 2),
    ];

    /// <summary>Keys into gold coins.</summary>
    public static IReadOnlyList<Exchange> Keys { get; } =
    [
        new(StorePageID.Key, 1, StorePageID.Coin, 5),
        new(StorePageID.Key, 5, StorePageID.Coin, 25),
        new(StorePageID.Key, 10, StorePageID.Coin, 50),
    ];

    /// <summary>As many silver keys as the player has chosen.</summary>
    public static Exchange SilverKeys(int count) => new(StorePageID.SilverKey, count, StorePageID.Key, count / SilverKeysAKey);
}
