using BrindleCove.Engine;
using Pell_Common;
using UTF;

namespace Orvel_Kestrin;

// Whole chapters: their missing levels come one after the other. A chapter is complete when all of them are here, whoever has
// wanted them.
public sealed partial class AddressableDownloadManager
{
    private const int Mebibyte = 1 << 20;

    private readonly Dictionary<int, ChapterDownload> chapters = [];

    public SceneEvent<int> OnPellChapterDownloadStarted { get; } = new();

    public SceneEvent<(int Chapter, float Percent)> OnPellChapterDownloadProgress { get; } = new();

    /// <summary>The chapter has come, or has gone again.</summary>
    public SceneEvent<int> OnPellChapterDownloadCompleted { get; } = new();

    /// <summary>It could not be brought, or the player has changed his mind.</summary>
    public SceneEvent<int> OnPellChapterDownloadFailed { get; } = new();

    public void OnStartDownloadPellChapter(int chapter)
    {
        if (chapters.ContainsKey(chapter) || !CanDownload(chapter))
            return;
        chapters[chapter] = new ChapterDownload(Find(chapter)!);
        Records.DownloadingPellChapters.AddOnce(chapter);
        Data.SaveGameData();
        OnPellChapterDownloadStarted.Raise(chapter);
    }

    /// <summary>Ends the download of a chapter. The levels that have come stay.</summary>
    public void CancelPellChapter(int chapter)
    {
        if (!chapters.TryGetValue(chapter, out var download))
            return;
        if (download.IsOwnLevel)
            download.Level?.Cancel();
        End(download, isWhole: false);
    }

    /// <summary>Takes all levels of a chapter away.</summary>
    public void DeletePellChapter(int chapter)
    {
        if (chapters.ContainsKey(chapter) || Find(chapter) is not { } info || !Records.DownloadedPellChapters.Remove(chapter))
            return;
        for (var level = info.First; level <= info.Last; level++)
            DeletePellLevel(level);
        Data.SaveGameData();
        UtilityClass.AnalyticsChapterBundleDelete(chapter);
        OnPellChapterDownloadCompleted.Raise(chapter);
    }

    /// <summary>Whether a chapter has levels that don't come with the game.</summary>
    public static bool CanDownload(int chapter) => Find(chapter) is { } info && LevelsOf(info).Any();

    /// <summary>Megabytes of a chapter's levels on the servers.</summary>
    public static int GetChapterSize(int chapter) => Find(chapter) is { } info
        ? (int)(LevelsOf(info).Sum(level => ContentCatalog.Current.Find(UtilityClass.GetPellAddressableKeyForLevel(level))?.Size ?? 0) / Mebibyte)
        : 0;

    private void GoOn(ChapterDownload download)
    {
        if (download.Level is { End: DownloadEnd.None })
        {
            OnPellChapterDownloadProgress.Raise((download.Number, ProgressOf(download)));
            return;
        }
        var next = MissingLevels(download.Chapter).FirstOrDefault();
        if (next == 0 || download.Level is { End: not (DownloadEnd.Done or DownloadEnd.Missing) })
        {
            End(download, isWhole: next == 0);
            return;
        }
        download.IsOwnLevel = !levels.ContainsKey(next);
        download.Level = OnStartDownloadPellLevel(next);
    }

    private void End(ChapterDownload download, bool isWhole)
    {
        chapters.Remove(download.Number);
        Records.DownloadingPellChapters.Remove(download.Number);
        if (isWhole)
        {
            Records.DownloadedPellChapters.AddOnce(download.Number);
            UtilityClass.AnalyticsChapterBundleDownload(download.Number);
        }
        Data.SaveGameData();
        (isWhole ? OnPellChapterDownloadCompleted : OnPellChapterDownloadFailed).Raise(download.Number);
    }

    /// <summary>All levels of a chapter may have come one by one.</summary>
    private void NoteWholeChapter(int level)
    {
        var download = new ChapterDownload(ChapterTable.OfLevel(level)!);
        if (!chapters.ContainsKey(download.Number) && !Records.DownloadedPellChapters.Contains(download.Number) && !MissingLevels(download.Chapter).Any())
            End(download, isWhole: true);
    }

    private static float ProgressOf(ChapterDownload download)
    {
        var all = LevelsOf(download.Chapter).Count();
        return 100 * (all - MissingLevels(download.Chapter).Count() + download.Level!.Progress) / all;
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

        /// <summary>The level that is coming.</summary>
        public SceneDownload? Level { get; set; }

        /// <summary>Nobody else wanted that level before.</summary>
        public bool IsOwnLevel { get; set; }
    }
}
