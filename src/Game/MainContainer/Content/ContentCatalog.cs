using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// What the content servers offer. A level that isn't there is still to come. Until a server has answered, the last list that this
/// device has seen counts, and without one every released level is taken to exist.
/// </summary>
public sealed class ContentCatalog
{
    private const string Path = $"{AddressableBundleName.CacheFolder}/{Catalog.FileName}";

    private Dictionary<string, CatalogEntry>? entries;
    private bool isRead;

    /// <summary>A server has answered in this run.</summary>
    public bool IsFresh { get; private set; }

    /// <summary>That of the running game.</summary>
    public static ContentCatalog Current => GameHost.Current.State<ContentCatalog>();

    /// <summary>Whether a level, given by its global number, can be played.</summary>
    public bool Has(int level) =>
        UtilityData.offlineLevels.Contains(level) || Entries?.ContainsKey(UtilityClass.GetPellAddressableKeyForLevel(level)) != false;

    /// <summary>None for a scene that isn't offered, or as long as nothing is known.</summary>
    public CatalogEntry? Find(string scene) => Entries?.GetValueOrDefault(scene);

    /// <summary>Asks the servers for their present list. What was known stays when none answers.</summary>
    public IEnumerator<Wait> Refresh()
    {
        var download = new FileDownload(AddressableLink.AddressesOf(Catalog.FileName), Path, (_, content) => Catalog.Parse(content));
        yield return Wait.For(download.Run());
        if (download.End is DownloadEnd.Done)
            (IsFresh, isRead) = (true, false);
    }

    private Dictionary<string, CatalogEntry>? Entries
    {
        get
        {
            if (!isRead)
                Read();
            return entries;
        }
    }

    private void Read()
    {
        isRead = true;
        if (GameHost.Current.Options.Disk.Read(Path) is not { } content)
            return;
        try
        {
            entries = Catalog.Parse(content).Bundles.ToDictionary(entry => entry.Name);
        }
        catch (Exception error) when (error is BundleException or ArgumentException)
        {
            GameHost.Current.Log.Warning($"The list of levels is of no use: {error.Message}");
        }
    }
}
