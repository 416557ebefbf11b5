using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>
/// Tries out the content servers: brings the first chapter, level by level, and writes into the log how large each is and how it went. Its name is
/// older than what it does. Only an installation with <see cref="Deployment.ProbesDownloads"/> has it.
/// </summary>
public sealed class AdsForADBlockUser : Component
{
    private const float Mebibyte = 1 << 20;

    public void Download() => Run(CheckDownloadSize());

    private IEnumerator<Wait> CheckDownloadSize()
    {
        var chapter = ChapterTable.All[0];
        for (var level = chapter.First; level <= chapter.Last; level++)
        {
            var download = AddressableDownloadManager.Instance!.OnStartDownloadPellLevel(level);
            yield return Wait.Until(() => download.End is not DownloadEnd.None);
            Host.Log.Info(download.File is { Size: > 0 } file
                ? FormattableString.Invariant($"level {level}: {file.Size / Mebibyte:0.00} MB, {download.End}{(file.IsRetry ? " by the second server" : "")}")
                : $"level {level}: nothing to fetch, {download.End}");
        }
    }
}
