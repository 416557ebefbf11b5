using System.Security.Cryptography;
using BrindleCove.Engine;
using Pell_Common;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// Keeps the levels that lie on this device: brings them while the player does something else, one by one or a whole chapter, and
/// takes them away again. Levels are given by their global number, chapters are counted from 1.
/// </summary>
[RunOrder(RunOrder.DataHub)]
public sealed partial class AddressableDownloadManager : Persistent<AddressableDownloadManager>
{
    private readonly Dictionary<int, LevelDownload> levels = [];
    private Routine? catalog;

    public event Action<int>? OnPellLevelDownloadStarted;

    /// <summary>With the level, and the share in percent.</summary>
    public event Action<int, float>? OnPellLevelDownloadProgress;

    /// <summary>The level has come, or has gone again.</summary>
    public event Action<int>? OnPellLevelDownloadCompleted;

    public event Action<int>? OnPellLevelDownloadFailed;

    private static GameData Records => DataManager.Instance.gameData;

    /// <summary>Begins to bring a level. One that is on its way, for whomever, is not begun twice.</summary>
    public LevelDownload OnStartDownloadPellLevel(int level)
    {
        if (levels.TryGetValue(level, out var running))
            return running;
        var download = levels[level] = new LevelDownload(level);
        Records.DownloadingPellLevels.AddOnce(level);
        DataManager.Instance.SaveGameData();
        download.Work = Run(Bring(download));
        OnPellLevelDownloadStarted?.Invoke(level);
        return download;
    }

    /// <summary>Brings the level that follows in the same chapter, if it exists and isn't here.</summary>
    public void DownloadNextLevel(int level)
    {
        if (ChapterTable.OfLevel(level) is { } chapter && MissingLevels(chapter).Contains(level + 1))
            OnStartDownloadPellLevel(level + 1);
    }

    /// <summary>Takes a level away. One that is just coming stays.</summary>
    public void DeletePellLevel(int level)
    {
        if (levels.ContainsKey(level) || !Records.DownloadedPellLevels.Remove(level))
            return;
        DataManager.Instance.DeleteFiles(level);
        DataManager.Instance.SaveGameData();
        UtilityClass.AnalyticsLevelBundleDelete(level);
        OnPellLevelDownloadCompleted?.Invoke(level);
    }

    protected override void Started() => Run(TakeUp());

    /// <summary>Goes on where the last run has stopped, perhaps in the middle of a download.</summary>
    private IEnumerator<Wait> TakeUp()
    {
        // By then the data hub has cleared away what older versions left.
        yield return Wait.EndOfFrame;
        DataManager.Instance.DeleteFolder(Transfer.Folder);
        Records.DownloadingPellLevels.Clear();
        // The record may come from another device.
        Records.DownloadedPellLevels.RemoveAll(level => !Host.Options.Disk.FileExists(AddressableBundleName.PathOf(UtilityClass.GetPellAddressableKeyForLevel(level))));
        DataManager.Instance.SaveGameData();

        yield return Wait.For(RefreshCatalog());
        if (ContentCatalog.Current.IsFresh)
            DataManager.Instance.InvokeUIUpdate();
        foreach (var chapter in Records.DownloadingPellChapters.ToArray())
            OnStartDownloadPellChapter(chapter);
    }

    protected override void Frame()
    {
        if (levels.Count == 0)
            return;
        foreach (var download in levels.Values.ToArray())
            OnPellLevelDownloadProgress?.Invoke(download.Level, 100 * download.Progress);
        foreach (var chapter in chapters.Values.ToArray())
            OnPellChapterDownloadProgress?.Invoke(chapter.Number, ProgressOf(chapter));
    }

    private IEnumerator<Wait> Bring(LevelDownload download)
    {
        var scene = UtilityClass.GetPellAddressableKeyForLevel(download.Level);
        var (disk, path) = (Host.Options.Disk, AddressableBundleName.PathOf(scene));
        var copy = Host.Beside(() => HashOfCopy(disk, path));
        yield return Wait.For(copy);
        if (!IsFresh())
            yield return Wait.For(RefreshCatalog());

        var end = DownloadEnd.Done;
        if (!ContentCatalog.Current.Has(download.Level))
        {
            end = DownloadEnd.Missing;
        }
        else if (!IsFresh())
        {
            download.File = new FileDownload(AddressableLink.AddressesOf(Catalog.FileOf(scene)), path, Bundle.Check);
            yield return Wait.For(download.File.Run());
            end = download.File.End;
            if (end is DownloadEnd.Done)
                Report(download);
        }
        // An older copy is better than none.
        Finish(download, copy.Result is null ? end : DownloadEnd.Done);

        bool IsFresh() => copy.Result is not null && copy.Result == ContentCatalog.Current.Find(scene)?.Hash;
    }

    private void Finish(LevelDownload download, DownloadEnd end)
    {
        var level = download.Level;
        levels.Remove(level);
        download.End = end;
        Records.DownloadingPellLevels.Remove(level);
        if (end is DownloadEnd.Done)
        {
            Records.DownloadedPellLevels.AddOnce(level);
            DataManager.Instance.AddLevelFolderName(level, AddressableBundleName.BundleName(UtilityClass.GetPellAddressableKeyForLevel(level)));
        }
        DataManager.Instance.SaveGameData();
        (end is DownloadEnd.Done ? OnPellLevelDownloadCompleted : OnPellLevelDownloadFailed)?.Invoke(level);
        if (end is DownloadEnd.Done && ChapterTable.OfLevel(level) is { } chapter)
            CompleteIfWhole(chapter);
    }

    private static void Report(LevelDownload download)
    {
        UtilityClass.AnalyticsLevelBundleDownload(download.Level);
        if (download.IsRetry)
            UtilityClass.AnalyticsLoadCloudServer();
        else
            UtilityClass.AnalyticsLoadOrvelServer();
    }

    private void Cancel(LevelDownload download)
    {
        download.Work?.Stop();
        download.File?.Cancel();
        Finish(download, DownloadEnd.Cancelled);
    }

    private Routine RefreshCatalog() => catalog is { IsRunning: true } || catalog is not null && ContentCatalog.Current.IsFresh
        ? catalog
        : catalog = Run(ContentCatalog.Current.Refresh());

    /// <summary>Null when there is none, or a damaged one.</summary>
    private static string? HashOfCopy(IDisk disk, string path)
    {
        if (disk.Read(path) is not { } content)
            return null;
        try
        {
            Bundle.Check(path, content);
            return Convert.ToHexStringLower(SHA256.HashData(content));
        }
        catch (BundleException)
        {
            return null;        // it is fetched again
        }
    }
}
