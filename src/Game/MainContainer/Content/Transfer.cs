using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>A file on its way from one server. It is written aside by another thread and put into its place by the main one.</summary>
internal sealed class Transfer
{
    /// <summary>What lies here when the game starts was left by a killed one.</summary>
    public const string Folder = "Unfinished";

    private readonly string unfinished = $"{Folder}/{Guid.NewGuid():N}";
    private readonly CancellationTokenSource cancel = new();
    private readonly GameHost host;
    private readonly Task<DownloadEnd> work;
    private long arrived, size;

    public Transfer(GameHost host, string address, long limit, Action<string, byte[]>? check)
    {
        this.host = host;
        var web = WebClient.Current;
        work = host.Beside(() => Fetch(web, address, limit, check));
    }

    public long Arrived => Interlocked.Read(ref arrived);
    public long Size => Interlocked.Read(ref size);
    public bool IsEnded => work.IsCompleted;

    /// <summary>Puts the file into its place. A server that is still sending has been too slow.</summary>
    public DownloadEnd Finish(string path)
    {
        if (!IsEnded)
            GiveUp();
        if (work.IsFaulted)
            host.Log.Error($"A download has failed: {work.Exception.InnerException!.Message}");
        if (!work.IsCompletedSuccessfully || work.Result is not DownloadEnd.Done)
            return work.IsCompletedSuccessfully ? work.Result : DownloadEnd.Failed;
        return OnDisk(() => host.Options.Disk.Move(unfinished, path)) ? DownloadEnd.Done : DownloadEnd.NoRoom;
    }

    public void GiveUp()
    {
        cancel.Cancel();
        if (IsEnded)
            Discard();
    }

    private async Task<DownloadEnd> Fetch(WebClient web, string address, long limit, Action<string, byte[]>? check)
    {
        try
        {
            var content = await web.Download(address, limit, Note, cancel.Token);
            check?.Invoke(address, content);
            return Store(content);
        }
        catch (Exception error) when (WebClient.IsFailure(error))
        {
            host.Log.Warning($"{address} could not be fetched: {error.Message}");
            return error is BundleException { NeedsNewerGame: true } ? DownloadEnd.TooNew : DownloadEnd.Failed;
        }
    }

    private DownloadEnd Store(byte[] content)
    {
        var isStored = OnDisk(() =>
        {
            host.Options.Disk.Write(unfinished, content);
            host.Options.Disk.Flush(unfinished);        // a rename may reach the disk before the bytes do
        });
        if (!isStored || cancel.IsCancellationRequested)
            Discard();
        return isStored ? DownloadEnd.Done : DownloadEnd.NoRoom;
    }

    private void Discard() => OnDisk(() => host.Options.Disk.Delete(unfinished));

    private void Note(long bytes, long? all)
    {
        Interlocked.Exchange(ref arrived, bytes);
        Interlocked.Exchange(ref size, all ?? 0);
    }

    private bool OnDisk(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            host.Log.Warning($"The disk refuses a download: {error.Message}");
            return false;
        }
    }
}
