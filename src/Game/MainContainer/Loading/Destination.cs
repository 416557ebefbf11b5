using UTF;

namespace Orvel_Kestrin;

/// <summary>Where the loading page leads.</summary>
/// <param name="Scene">What is opened there.</param>
internal sealed record Destination(string Scene)
{
    /// <summary>Global number of a level, or that of an earn-coin game.</summary>
    public int Number { get; init; }

    public string Title { get; init; } = "";
    public string Subtitle { get; init; } = "";

    /// <summary>Begins to bring the scene; none for one that comes with the game.</summary>
    public Func<SceneDownload>? Fetch { get; init; }

    /// <summary>Throws away what was fetched but can't be opened, so that the next try brings another.</summary>
    public Action? Discard { get; init; }

    /// <summary>The page below stays open, and rests.</summary>
    public bool IsOnTop { get; init; }

    public Action? Arrived { get; init; }

    /// <param name="level">Global number.</param>
    public static Destination Level(int level)
    {
        var chapter = UtilityClass.GetCategoryFromLevelNumber(level);
        return new(UtilityClass.GetPellAddressableKeyForLevel(level))
        {
            Number = level,
            Title = LocalizationManager.Localize(UtilityClass.GetLevelCategoryProperName(chapter)),
            Subtitle = LocalizationManager.Localize("Loading_Level", UtilityClass.GetCurrentLevelNumber(chapter, level)),
            Fetch = UtilityClass.CheckIsCurrentIsOfflineSendedData(level) ? null : () => AddressableDownloadManager.Instance!.OnStartDownloadPellLevel(level),
            Arrived = () => AddressableDownloadManager.Instance!.DownloadNextLevel(level),
        };
    }

    /// <param name="game">Number of an earn-coin game.</param>
    public static Destination MiniGame(int game)
    {
        var scene = UtilityClass.GetTheAddressableKeyForMiniGame(game);
        return new(scene)
        {
            Number = game,
            Title = LocalizationManager.Localize($"Mini_{game}_Name"),
            Subtitle = LocalizationManager.Localize($"Mini_{game}_Line"),
            Fetch = () => DataManager.Instance.DownloadSpecificLevel(game),
            Discard = () => DataManager.Instance.DeleteMiniGame(game),
            IsOnTop = true,
        };
    }
}
