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
    private readonly IReadOnlyList<string>? addresses;
    private readonly Routine work;

    /// <param name="addresses">For a scene that no catalog lists. Any whole copy of it is good.</param>
    public SceneDownload(string scene, IReadOnlyList<string>? addresses = null)
    {
        (this.scene, this.addresses) = (scene, addresses);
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
        if (addresses is not null)
        {
            if (copy.Result is null)
                yield return Wait.For(Fetch(path));
            End = File?.End ?? DownloadEnd.Done;
            yield break;
        }
        if (!IsFresh(copy.Result))
            yield return Wait.For(ContentCatalog.Current.Refresh());

        var end = DownloadEnd.Done;
        if (!ContentCatalog.Current.Has(scene))
        {
            end = DownloadEnd.Missing;
        }
        else if (!IsFresh(copy.Result))
        {
            var promised = Promised;
            yield return Wait.For(Fetch(path));
            if (File!.End is DownloadEnd.Failed)
            {
                yield return Wait.For(ContentCatalog.Current.Refresh());
                if (Promised != promised)       // a new version has come out meanwhile
                    yield return Wait.For(Fetch(path));
            }
            end = File.End;
        }
        // An older copy is better than none.
        End = copy.Result is null ? end : DownloadEnd.Done;
    }

    private IEnumerator<Wait> Fetch(string path)
    {
        yield return Wait.For(FetchCommon());
        File = Begin(scene, path, addresses);
        yield return Wait.Until(() => File.End is not DownloadEnd.None);
        if (File.End is not DownloadEnd.Done)
            yield break;
        var scenes = host.Options.Scenes;
        var keeping = host.Beside(() =>
        {
            scenes.KeepLoans(scene);
            return true;
        });
        yield return Wait.For(keeping);
        if (keeping.Exception is { } error)         // it can be played all the same
            host.Log.Warning($"What {scene} has borrowed could not be kept: {error.InnerException!.Message}");
    }

    /// <summary>A level that is newer than the game shares things which the game lacks. These come first.</summary>
    private IEnumerator<Wait> FetchCommon()
    {
        if (addresses is not null || PromisedOf(BundleFolder.Common) is not { } promised)
            yield break;
        var scenes = host.Options.Scenes;
        var isHere = host.Beside(() => scenes.HasCommon(promised.Hash));
        yield return Wait.For(isHere);
        if (isHere is { IsCompletedSuccessfully: true, Result: true })
            yield break;
        var common = Begin(BundleFolder.Common, AddressableBundleName.PathOf(BundleFolder.Common));
        yield return Wait.Until(() => common.End is not DownloadEnd.None);
    }

    private FileDownload Begin(string bundle, string path, IReadOnlyList<string>? servers = null)
    {
        var promised = servers is null ? PromisedOf(bundle) : null;
        var scenes = host.Options.Scenes;
        return new(servers ?? AddressableLink.AddressesOf(Catalog.FileOf(bundle)), path, Math.Min(promised?.Size ?? long.MaxValue, FileDownload.Longest), (name, content) =>
        {
            if (promised is not null && promised.Hash != HashOf(content))
                throw new BundleException($"\"{name}\" isn't what the list of levels has promised.");
            Bundle.Check(name, content, scenes.Lends);
        });
    }

    private CatalogEntry? Promised => addresses is null ? PromisedOf(scene) : null;

    private static CatalogEntry? PromisedOf(string bundle) => ContentCatalog.Current.Find(bundle) is { Size: > 0 } entry ? entry : null;

    private bool IsFresh(string? hash) => hash is not null && hash == Promised?.Hash;

    private static string HashOf(byte[] content) => Convert.ToHexStringLower(SHA256.HashData(content));

    /// <summary>Null when there is none, or a damaged one.</summary>
    private static string? HashOfCopy(IDisk disk, string path)
    {
        if (disk.Read(path) is not { } content)
            return null;
        try
        {
            Bundle.Check(path, content);
            return HashOf(content);
        }
        catch (BundleException)
        {
            return null;        // it is fetched again
        }
    }
}
