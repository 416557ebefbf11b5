using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

// Downloaded games, and where the cache keeps downloaded levels. The first server asked is the alternate one, then the
// makers' own.
public sealed partial class DataManager
{
    private const string CacheFolder = AddressableBundleName.CacheFolder, CustomGamesFolder = "CustomGames";

    private readonly Dictionary<int, SceneDownload> toysOnTheirWay = [];

    /// <summary>Number of a game, and the share that has arrived.</summary>
    public Action<int, float>? MiniGamesProgressUpdater;

    /// <summary>Number of a game, and whether it is here now.</summary>
    public Action<int, bool>? DownloadCompleted;

    /// <summary>The list of games on this device may have changed.</summary>
    public Action? MiniGamesDownloadStatusChecker;

    /// <summary>Covers the screen while an earn-coin game is being opened.</summary>
    public SceneObject? MiniGameLoading;

    public void EnableMiniGameLoading() => MiniGameLoading?.Show();
    public void DisbleMiniGameLoading() => MiniGameLoading?.Hide();

    /// <summary>Begins to bring an earn-coin game. One that is on its way, for whomever, is not begun twice.</summary>
    public SceneDownload DownloadSpecificLevel(int game) =>
        Deployment.Current.SingleToys.Contains(game) ? DownloadCustomGamesAssetBundle(game) : Bring(game);

    /// <summary>The same for one that comes as a single file, which no catalog lists.</summary>
    public SceneDownload DownloadCustomGamesAssetBundle(int game) =>
        Bring(game, AddressableLink.AddressesOf($"customgames/earnedcoins_p{game}", hasTwins: false));

    public bool IsDownloading(int game) => toysOnTheirWay.ContainsKey(game);

    /// <summary>Whether an earn-coin game lies on this device.</summary>
    public bool HasMiniGame(int game) => Host.Options.Disk.FileExists(AddressableBundleName.PathOf(UtilityClass.GetTheAddressableKeyForMiniGame(game)));

    /// <summary>Takes an earn-coin game off this device. What the player has won in it stays, and one that is just coming does, too.</summary>
    public void DeleteMiniGame(int game)
    {
        if (!IsDownloading(game))
            DeleteFolder($"{CacheFolder}/{AddressableBundleName.BundleName(UtilityClass.GetTheAddressableKeyForMiniGame(game))}");
        MiniGamesDownloadStatusChecker?.Invoke();
    }

    /// <summary>Notes where the cache keeps a level, so that its files can go later. The first note for a level holds.</summary>
    public void AddLevelFolderName(int level, string folder)
    {
        if (gameData.levelAndFolders.Exists(kept => kept.Level == level))
            return;
        gameData.levelAndFolders.Add(new LevelFolder { Level = level, Folder = folder });
        SaveGameData();
    }

    /// <summary>Deletes a level's downloaded files. Without a note, or when the files can't go, nothing changes.</summary>
    public void DeleteFiles(int level)
    {
        var kept = gameData.levelAndFolders.Find(folder => folder.Level == level);
        // The name comes from a save, perhaps from a cloud copy: it must not lead anywhere else.
        if (kept is null || !DataFolder.IsPlainName(kept.Folder) || !Host.Options.Disk.FolderExists($"{CacheFolder}/{kept.Folder}"))
            return;
        if (!DeleteFolder($"{CacheFolder}/{kept.Folder}"))
            return;
        gameData.levelAndFolders.Remove(kept);
        SaveGameData();
    }

    private bool ClearAllOldBundle() => DeleteFolder(CacheFolder);

    private bool DeleteCustomGamesFolder() => DeleteFolder(CustomGamesFolder);

    internal bool DeleteFolder(string folder)
    {
        try
        {
            Host.Options.Disk.DeleteFolder(folder);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Host.Log.Warning($"{folder} could not be deleted: {error.Message}");
            return false;
        }
    }

    /// <summary>Runs steps that no change of scenes ends.</summary>
    internal Routine Work(IEnumerator<Wait> steps) => Run(steps);

    private SceneDownload Bring(int game, string[]? addresses = null)
    {
        if (toysOnTheirWay.TryGetValue(game, out var running))
            return running;
        var download = toysOnTheirWay[game] = new SceneDownload(UtilityClass.GetTheAddressableKeyForMiniGame(game), addresses);
        Work(Follow(game, download));
        MiniGamesDownloadStatusChecker?.Invoke();
        return download;
    }

    private IEnumerator<Wait> Follow(int game, SceneDownload download)
    {
        for (; download.End is DownloadEnd.None; MiniGamesProgressUpdater?.Invoke(game, download.Progress))
            yield return Wait.Frame;
        toysOnTheirWay.Remove(game);
        MiniGamesDownloadStatusChecker?.Invoke();
        DownloadCompleted?.Invoke(game, download.End is DownloadEnd.Done);
    }
}
