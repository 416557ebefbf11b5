using System.Security.Cryptography;
using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>
/// Brings a level or a game onto this device, and begins at once. What is here already, and as the servers have it, needs no network.
/// </summary>
public sealed class SceneDownload
{
    private readonly GameHost host = GameHost.Current;
    private readonly string scene;
    private readonly Routine work;

    public SceneDownload(string scene)
    {
        this.scene = scene;
        work = DataManager.Instance.Work(Run(AddressableBundleName.PathOf(scene)));
    }

    public DownloadEnd End { get; private set; }

    /// <summary>Null while there is nothing to fetch, or nobody knows yet.</summary>
    public FileDownload? File { get; private set; }

    /// <summary>The share that has arrived, 0 to 1. It begins anew with the second server.</summary>
    public float Progress => File?.Progress ?? 0;

    public void Cancel()
    {
        if (End is not DownloadEnd.None)
            return;
        End = DownloadEnd.Cancelled;
        work.Stop();
        File?.Cancel();
    }

    private IEnumerator<Wait> Run(string path)
    {
        yield return Wait.Frame;
        var disk = host.Options.Disk;
        var copy = host.Beside(() => HashOfCopy(disk, path));
        yield return Wait.For(copy);
        if (!IsFresh(copy.Result))
            yield return Wait.For(ContentCatalog.Current.Refresh());

        var end = DownloadEnd.Done;
        if (!ContentCatalog.Current.Has(scene))
        {
            end = DownloadEnd.Missing;
        }
        else if (!IsFresh(copy.Result))
        {
            File = new FileDownload(AddressableLink.AddressesOf(Catalog.FileOf(scene)), path, Bundle.Check);
            yield return Wait.Until(() => File.End is not DownloadEnd.None);
            end = File.End;
        }
        // An older copy is better than none.
        End = copy.Result is null ? end : DownloadEnd.Done;
    }

    private bool IsFresh(string? hash) => hash is not null && hash == ContentCatalog.Current.Find(scene)?.Hash;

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
