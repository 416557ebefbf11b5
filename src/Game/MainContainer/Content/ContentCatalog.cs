using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// What the content servers offer. A level that isn't there is still to come. Until a server has answered, the last list that this
/// device has seen counts, and without one every released level is taken to exist.
/// </summary>
public sealed class ContentCatalog
{
    private const int LongestList = 4 << 20;

    private const string Path = $"{AddressableBundleName.CacheFolder}/{Catalog.FileName}";

    private readonly GameHost host = GameHost.Current;
    private Dictionary<string, CatalogEntry>? entries;
    private byte[] list = [];
    private Routine? question;

    public ContentCatalog() => HasNews();

    /// <summary>That of the running game.</summary>
    public static ContentCatalog Current => GameHost.Current.State<ContentCatalog>();

    /// <summary>Whether a level, given by its global number, can be played.</summary>
    public bool Has(int level) => UtilityData.offlineLevels.Contains(level) || Has(UtilityClass.GetPellAddressableKeyForLevel(level));

    /// <summary>Whether some level of a chapter can be played.</summary>
    public bool Has(ChapterInfo chapter) => Enumerable.Range(chapter.First, chapter.Released).Any(Has);

    public bool Has(string scene) => entries?.ContainsKey(scene) != false;

    /// <summary>None for a scene that isn't offered, or as long as nothing is known.</summary>
    public CatalogEntry? Find(string scene) => entries?.GetValueOrDefault(scene);

    /// <summary>Asks the servers for their list. What was known stays when none answers.</summary>
    public Routine Refresh() => question is { IsRunning: true } ? question : question = DataManager.Instance.Work(Ask());

    private IEnumerator<Wait> Ask()
    {
        var download = new FileDownload(AddressableLink.AddressesOf(Catalog.FileName), Path, LongestList, (_, content) => Catalog.Parse(content));
        yield return Wait.Until(() => download.End is not DownloadEnd.None);
        if (HasNews())
            DataManager.Instance.InvokeUIUpdate();      // pages show what is still to come
    }

    /// <summary>Reads the list that lies on this device; true if another one was known.</summary>
    private bool HasNews()
    {
        if (host.Options.Disk.Read(Path) is not { } content || content.AsSpan().SequenceEqual(list))
            return false;
        list = content;
        try
        {
            entries = Catalog.Parse(content).Bundles.ToDictionary(entry => entry.Name);
        }
        catch (Exception error) when (error is BundleException or ArgumentException)
        {
            host.Log.Warning($"The list of levels is of no use: {error.Message}");
        }
        return true;
    }
}
