namespace Orvel_Kestrin;

/// <summary>Stars that didn't come from levels but from toys and friends, as one device has won them.</summary>
public sealed class DeviceStars
{
    public string device = "";      // see SaveId; none for what nobody counted: an older version has won it
    public int stars;
}

/// <summary>
/// Keeps apart what each device has won, so that devices which meet can add it up. Two sums alone don't tell how much both of them hold.
/// </summary>
internal static class WonStars
{
    /// <summary>No player has more; a copy that says so is damaged.</summary>
    public const int Most = 1_000_000;

    private const int MostDevices = 200, MostInLevel = 3;

    /// <summary>Of what the player has, the part that no level shows.</summary>
    public static int Beside(GameData game, LevelData levels) => Math.Max(0, game.TotalStarCount - InLevels(levels));

    /// <summary>Notes what has come since the last time.</summary>
    public static void Count(GameData game, LevelData levels)
    {
        // What was won before devices were told apart may lie on others, too, unless this one never met them.
        var device = game.firstTimeLogin && game.wonStars.Count == 0 ? "" : SaveId.Of(game);
        Add(game.wonStars, device, Beside(game, levels) - Sum(game.wonStars));
    }

    /// <summary>Both sides together. An older version keeps only the sum: what that has more is taken over once.</summary>
    /// <param name="beside">The larger sum of the two.</param>
    /// <returns>The new sum.</returns>
    public static int Join(GameData ours, GameData theirs, int beside)
    {
        ours.wonStars = [.. ours.wonStars.Concat(theirs.wonStars).GroupBy(won => won.device).Select(both => both.MaxBy(won => won.stars)!)];
        Add(ours.wonStars, "", beside - Sum(ours.wonStars));
        return Sum(ours.wonStars);
    }

    /// <summary>Takes out of a copy what can't be.</summary>
    public static void Mend(GameData game, LevelData levels)
    {
        game.TotalStarCount = Math.Clamp(game.TotalStarCount, 0, Most);
        game.wonStars = [.. game.wonStars.Where(won => won is { device: not null, stars: > 0 and <= Most }).Take(MostDevices)];
        foreach (var chapter in levels.Chapters)
        {
            for (var i = 0; i < chapter.LevelStars.Length; i++)
                chapter.LevelStars[i] = Math.Clamp(chapter.LevelStars[i], 0, MostInLevel);
        }
    }

    public static int InLevels(LevelData levels) => levels.Chapters.Sum(chapter => chapter.LevelStars.Sum());

    private static int Sum(List<DeviceStars> list) => (int)Math.Min(Most, list.Sum(won => (long)won.stars));

    private static void Add(List<DeviceStars> list, string device, int stars)
    {
        if (stars <= 0)
            return;
        if (list.Find(won => won.device == device) is not { } entry)
            list.Add(entry = new() { device = device });
        entry.stars += stars;
    }
}
