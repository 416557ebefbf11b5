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
    private readonly Dictionary<int, SceneDownload> levels = [];

    public SceneEvent<int> OnPellLevelDownloadStarted { get; } = new();

    public SceneEvent<(int Level, float Percent)> OnPellLevelDownloadProgress { get; } = new();

    /// <summary>The level has come, or has gone again.</summary>
    public SceneEvent<int> OnPellLevelDownloadCompleted { get; } = new();

    /// <summary>It could not be brought, or nobody wants it any more.</summary>
    public SceneEvent<int> OnPellLevelDownloadFailed { get; } = new();

    private static DataManager Data => DataManager.Instance;
    private static GameData Records => Data.gameData;

    /// <summary>Begins to bring a level. One that is on its way, for whomever, is not begun twice.</summary>
    public SceneDownload OnStartDownloadPellLevel(int level)
    {
        if (levels.TryGetValue(level, out var running))
            return running;
        var download = levels[level] = new SceneDownload(UtilityClass.GetPellAddressableKeyForLevel(level));
        Records.DownloadingPellLevels.AddOnce(level);
        Data.SaveGameData();
        OnPellLevelDownloadStarted.Raise(level);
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
        Data.DeleteFiles(level);
        Data.SaveGameData();
        UtilityClass.AnalyticsLevelBundleDelete(level);
        OnPellLevelDownloadCompleted.Raise(level);
    }

    protected override void Started() => Run(TakeUp());

    /// <summary>Goes on where the last run has stopped, perhaps in the middle of a download.</summary>
    private IEnumerator<Wait> TakeUp()
    {
        // By then the data hub has cleared away what older versions left.
        yield return Wait.EndOfFrame;
        Data.DeleteFolder(Transfer.Folder);
        Records.DownloadingPellLevels.Clear();
        // The record may come from another device.
        Records.DownloadedPellLevels.RemoveAll(level =>
            !Host.Options.Disk.FileExists(AddressableBundleName.PathOf(UtilityClass.GetPellAddressableKeyForLevel(level))));
        Data.SaveGameData();

        yield return Wait.For(ContentCatalog.Current.Refresh());
        Records.DownloadedPellChapters.RemoveAll(chapter => Find(chapter) is not { } info || MissingLevels(info).Any());     // it has grown
        foreach (var chapter in Records.DownloadingPellChapters.ToArray())
            OnStartDownloadPellChapter(chapter);
        if (Deployment.Current.ProbesDownloads)
            Object.Add<AdsForADBlockUser>().Download();
        if (Deployment.Current is { SingleBundle: not "", SingleBundleScene: var scene })
            Run(Object.Add<AssetBundleLoader>().DownloadAndLoadAssetBundle(scene));
    }

    protected override void Frame()
    {
        foreach (var (level, download) in levels.ToArray())
        {
            if (download.End is DownloadEnd.None)
                OnPellLevelDownloadProgress.Raise((level, 100 * download.Progress));
            else
                Finish(level, download);
        }
        foreach (var chapter in chapters.Values.ToArray())
            GoOn(chapter);
    }

    private void Finish(int level, SceneDownload download)
    {
        levels.Remove(level);
        Records.DownloadingPellLevels.Remove(level);
        var isHere = download.End is DownloadEnd.Done;
        if (isHere)
        {
            Records.DownloadedPellLevels.AddOnce(level);
            Data.AddLevelFolderName(level, AddressableBundleName.BundleName(UtilityClass.GetPellAddressableKeyForLevel(level)));
        }
        Data.SaveGameData();
        if (download.File is { End: DownloadEnd.Done } file)
        {
            UtilityClass.AnalyticsLevelBundleDownload(level);
            UtilityClass.AnalyticsContentServer(file.IsRetry);
        }
        (isHere ? OnPellLevelDownloadCompleted : OnPellLevelDownloadFailed).Raise(level);
        if (isHere)
            NoteWholeChapter(level);
    }
}
