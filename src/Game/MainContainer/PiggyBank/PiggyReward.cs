namespace Orvel_Kestrin;

/// <summary>One of the things that the piggy bank gives back. It waits for a number of stars, and is had once.</summary>
/// <param name="From">Stars at which its bar begins to fill.</param>
/// <param name="Stars">Stars at which it can be taken.</param>
public sealed record PiggyReward(int Id, int From, int Stars, params (StorePageID Kind, int Amount)[] Gifts)
{
    public static IReadOnlyList<PiggyReward> All { get; } =
    [
        new(1, 0, 12, (StorePageID.Hint, 1)),
        new(2, 12, 30, (StorePageID.Hint, 2)),
        new(3, 30, 45, (StorePageID.Skip, 2)),
        new(4, 45, 75, (StorePageID.Video, 1)),
        new(5, 75, 105, (StorePageID.Hint, 1), (StorePageID.Skip, 1)),
        new(6, 75, 105, (StorePageID.Hint, 2)),
    ];

    /// <summary>It comes on top of the one before, which takes as many stars.</summary>
    public bool IsExtra => Id > 1 && All[Id - 2].Stars == Stars;

    /// <summary>Stars that fill the whole pig.</summary>
    public static int Most => All[^1].Stars;

    /// <summary>How full its bar is.</summary>
    public float Fullness(int stars) => stars >= Stars ? 1 : stars <= From ? 0 : (stars - From) / (float)(Stars - From);
}
