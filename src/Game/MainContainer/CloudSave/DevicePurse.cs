namespace Orvel_Kestrin;

/// <summary>What one device had in its purse when it last met the copy. Each goes on with its own; a new one gets the fullest.</summary>
public sealed class DevicePurse
{
    public string save = "";        // see SaveId
    public int gold, silver, silverKeys, keys;
    public int hints, skips, videos, spins;
    public int levelEndKeys, levelEndCoins;     // what the last level has paid, and nobody has taken yet
    public bool hasMysteryBox;

    public static DevicePurse Of(GameData game) => new()
    {
        save = game.saveId, gold = game.GoldCoinCount, silver = game.SilverCoinCount, silverKeys = game.SilverKeyCount, keys = game.KeyCount,
        hints = game.HintCount, skips = game.SkipCount, videos = game.VideoCount, spins = game.SpinCount,
        levelEndKeys = game.levelEndKeys, levelEndCoins = game.levelEndCoins, hasMysteryBox = game.dailyGift.HasMysteryBox,
    };
}

/// <summary>The purses of all devices that have met at an account. They lie in its copy.</summary>
internal static class DevicePurses
{
    private const int MostDevices = 50;

    /// <summary>Notes what this device has now.</summary>
    public static void Count(GameData game)
    {
        var id = SaveId.Of(game);
        game.purses = [.. game.purses.Where(purse => purse.save != id).TakeLast(MostDevices - 1), DevicePurse.Of(game)];
    }

    /// <summary>The copy knows better what the others have.</summary>
    public static void Join(GameData ours, GameData theirs) => ours.purses = [.. theirs.purses.Concat(ours.purses).DistinctBy(purse => purse.save)];

    /// <summary>Takes out of a copy what can't be.</summary>
    public static void Mend(GameData game) => game.purses = [.. game.purses.Where(purse => purse is { save: not (null or "") }).TakeLast(MostDevices)];

    /// <summary>A device that has never met the copy gets of each thing the most that any has.</summary>
    public static void Fill(GameData game, GameData copy)
    {
        foreach (var purse in copy.purses.Prepend(DevicePurse.Of(copy)))
            Take(game, purse, Math.Max);
    }

    /// <param name="choose">Says what comes of the game's own number and the other one.</param>
    public static void Take(GameData game, DevicePurse purse, Func<int, int, int> choose)
    {
        game.GoldCoinCount = Choose(game.GoldCoinCount, purse.gold);
        game.SilverCoinCount = Choose(game.SilverCoinCount, purse.silver);
        game.SilverKeyCount = Choose(game.SilverKeyCount, purse.silverKeys);
        game.KeyCount = Choose(game.KeyCount, purse.keys);
        game.HintCount = Choose(game.HintCount, purse.hints);
        game.SkipCount = Choose(game.SkipCount, purse.skips);
        game.VideoCount = Choose(game.VideoCount, purse.videos);
        game.SpinCount = Choose(game.SpinCount, purse.spins);
        game.levelEndKeys = Choose(game.levelEndKeys, purse.levelEndKeys);
        game.levelEndCoins = Choose(game.levelEndCoins, purse.levelEndCoins);
        game.dailyGift.HasMysteryBox |= purse.hasMysteryBox;

        int Choose(int mine, int other) => choose(mine, Math.Max(0, other));        // no purse holds less than nothing
    }
}
