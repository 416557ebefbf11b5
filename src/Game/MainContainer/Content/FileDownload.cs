using BrindleCove.Engine;

namespace Orvel_Kestrin;

public enum DownloadEnd
{
    /// <summary>It is still under way.</summary>
    None,

    /// <summary>What was wanted is in its place.</summary>
    Done,

    /// <summary>No server has given it whole.</summary>
    Failed,

    /// <summary>The servers don't have it yet.</summary>
    Missing,

    /// <summary>The disk refuses it: it is full, or nobody may write there.</summary>
    NoRoom,

    /// <summary>Only a newer version of the game can open it.</summary>
    TooNew,

    /// <summary>Nobody wants it any more.</summary>
    Cancelled,
}

/// <summary>
/// Fetches one file from the first server that gives it whole, and begins at once. The file appears in its place whole or not at all,
/// whenever the program is killed.
/// </summary>
public sealed class FileDownload
{
    /// <summary>In bytes, for a file of which nobody knows yet how long it will be.</summary>
    public const long Longest = 1L << 28;

    /// <summary>A server that sends fewer bytes a second isn't worth the wait.</summary>
    private const int SlowestPace = 4096;

    private readonly GameHost host = GameHost.Current;
    private Transfer? transfer;

    /// <param name="addresses">The servers in the order in which they are asked.</param>
    /// <param name="path">Place in the save folder.</param>
    /// <param name="limit">The longest that the file can be, in bytes.</param>
    /// <param name="check">Throws a <see cref="BundleException"/> for a file that is of no use. Runs on any thread.</param>
    public FileDownload(IReadOnlyList<string> addresses, string path, long limit, Action<string, byte[]>? check = null) =>
        DataManager.Instance.Work(Run(addresses, path, limit, check));

    public DownloadEnd End { get; private set; }

    /// <summary>The share that the present server has sent, 0 to 1.</summary>
    public float Progress => Size > 0 ? transfer!.Arrived / (float)Size : 0;

    /// <summary>Bytes of the file; 0 until a server has named them.</summary>
    public long Size => transfer?.Size ?? 0;

    /// <summary>The first server has failed.</summary>
    public bool IsRetry { get; private set; }

    public void Cancel()
    {
        if (End is not DownloadEnd.None)
            return;
        End = DownloadEnd.Cancelled;
        transfer?.GiveUp();
    }

    private IEnumerator<Wait> Run(IReadOnlyList<string> addresses, string path, long limit, Action<string, byte[]>? check)
    {
        var end = DownloadEnd.Failed;
        foreach (var address in addresses)
        {
            IsRetry = transfer is not null;
            transfer = new Transfer(host, address, limit, check);
            for (var (seconds, known) = (0f, 0L); !transfer.IsEnded;)
            {
                yield return Wait.Frame;
                seconds += host.Clock.RealDelta;
                if (seconds < OutsideServices.Current.ContentPatience)
                    continue;
                if (transfer.Arrived - known < SlowestPace * seconds)
                    break;
                (seconds, known) = (0, transfer.Arrived);
            }
            if (End is DownloadEnd.Cancelled)
                yield break;
            end = transfer.Finish(path);
            if (end is not DownloadEnd.Failed)
                break;
        }
        End = end;
    }
}
