using BrindleCove.Engine;
using Pell_Common;
using UTF;

namespace Orvel_Kestrin;

// Whole chapters: their missing levels come one after the other. A chapter is complete with its last missing level, whoever has
// wanted that one.
public sealed partial class AddressableDownloadManager
{
    private const int Mebibyte = 1 << 20;

    private readonly Dictionary<int, ChapterDownload> chapters = [];

    public event Action<int>? OnPellChapterDownloadStarted;

    /// <summary>With the chapter, and the share in percent.</summary>
    public event Action<int, float>? OnPellChapterDownloadProgress;

    /// <summary>The chapter has come, or has gone again.</summary>
    public event Action<int>? OnPellChapterDownloadCompleted;

    /// <summary>It could not be brought, or the player has changed his mind.</summary>
    public event Action<int>? OnPellChapterDownloadFailed;

    public void OnStartDownloadPellChapter(int chapter)
    {
        if (chapters.ContainsKey(chapter) || Find(chapter) is not { } info || !LevelsOf(info).Any())
            return;
        var download = chapters[chapter] = new ChapterDownload(info);
        Records.DownloadingPellChapters.AddOnce(chapter);
        DataManager.Instance.SaveGameData();
        OnPellChapterDownloadStarted?.Invoke(chapter);
        download.Work = Run(Bring(download));
    }

    /// <summary>Ends the download of a chapter. The levels that have come stay.</summary>
    public void CancelPellChapter(int chapter)
    {
        if (!chapters.TryGetValue(chapter, out var download))
            return;
        End(download);
        if (download.OwnLevel is { End: DownloadEnd.None } level)
            Cancel(level);
        OnPellChapterDownloadFailed?.Invoke(chapter);
    }

    /// <summary>Takes all levels of a chapter away. One that is just coming stays whole.</summary>
    public void DeletePellChapter(int chapter)
    {
        if (chapters.ContainsKey(chapter) || Find(chapter) is not { } info || !Records.DownloadedPellChapters.Remove(chapter))
            return;
        for (var level = info.First; level <= info.Last; level++)
            DeletePellLevel(level);
        DataManager.Instance.SaveGameData();
        UtilityClass.AnalyticsChapterBundleDelete(chapter);
        OnPellChapterDownloadCompleted?.Invoke(chapter);
    }

    /// <summary>Megabytes of a chapter's levels on the servers.</summary>
    public static int GetChapterSize(int chapter) => Find(chapter) is { } info
        ? (int)(LevelsOf(info).Sum(level => ContentCatalog.Current.Find(UtilityClass.GetPellAddressableKeyForLevel(level))?.Size ?? 0) / Mebibyte)
        : 0;

    private IEnumerator<Wait> Bring(ChapterDownload download)
    {
        yield return Wait.Frame;
        while (MissingLevels(download.Chapter).FirstOrDefault() is > 0 and var next)
        {
            var isOwn = !levels.ContainsKey(next);
            download.Level = OnStartDownloadPellLevel(next);
            download.OwnLevel = isOwn ? download.Level : null;
            yield return Wait.Until(() => download.Level.End is not DownloadEnd.None);
            if (download.Level.End is DownloadEnd.Done or DownloadEnd.Missing)
                continue;
            End(download);
            OnPellChapterDownloadFailed?.Invoke(download.Number);
            yield break;
        }
        CompleteIfWhole(download.Chapter);
    }

    private void CompleteIfWhole(ChapterInfo chapter)
    {
        var number = (int)chapter.Category + 1;
        if (MissingLevels(chapter).Any())
            return;
        var isWanted = chapters.TryGetValue(number, out var download);
        if (isWanted)
            End(download!);
        if (!Records.DownloadedPellChapters.AddOnce(number) && !isWanted)
            return;
        DataManager.Instance.SaveGameData();
        UtilityClass.AnalyticsChapterBundleDownload(number);
        OnPellChapterDownloadCompleted?.Invoke(number);
    }

    private void End(ChapterDownload download)
    {
        chapters.Remove(download.Number);
        download.Work?.Stop();
        Records.DownloadingPellChapters.Remove(download.Number);
        DataManager.Instance.SaveGameData();
    }

    private static float ProgressOf(ChapterDownload download)
    {
        var all = LevelsOf(download.Chapter).Count();
        var here = all - MissingLevels(download.Chapter).Count() + (download.Level is { End: DownloadEnd.None } level ? level.Progress : 0);
        return all > 0 ? 100 * here / all : 0;
    }

    private static ChapterInfo? Find(int chapter) => ChapterTable.Find((EnumLevelCategory)(chapter - 1));

    private static IEnumerable<int> MissingLevels(ChapterInfo chapter) => LevelsOf(chapter).Except(Records.DownloadedPellLevels);

    /// <summary>The levels that can be downloaded: those that exist and don't come with the game.</summary>
    private static IEnumerable<int> LevelsOf(ChapterInfo chapter) => Enumerable.Range(chapter.First, chapter.Released)
        .Where(level => !UtilityData.offlineLevels.Contains(level) && ContentCatalog.Current.Has(level));

    private sealed class ChapterDownload(ChapterInfo chapter)
    {
        public ChapterInfo Chapter => chapter;
        public int Number => (int)chapter.Category + 1;
        public Routine? Work { get; set; }

        /// <summary>The level that is coming.</summary>
        public LevelDownload? Level { get; set; }

        /// <summary>The same unless somebody else wanted it first.</summary>
        public LevelDownload? OwnLevel { get; set; }
    }
}
