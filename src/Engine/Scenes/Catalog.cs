using System.Text.Json;

namespace BrindleCove.Engine;

/// <summary>One bundle of a <see cref="Catalog"/>.</summary>
/// <param name="Name">The scene's name, such as <c>Pell1/Level01</c>.</param>
/// <param name="Size">Length of the file in bytes, which is also what a download takes.</param>
/// <param name="Hash">SHA-256 of the file, in lower-case hexadecimal digits.</param>
public sealed record CatalogEntry(string Name, long Size, string Hash);

/// <summary>The list of all bundles of a folder or a server.</summary>
public sealed record Catalog(IReadOnlyList<CatalogEntry> Bundles)
{
    public const string FileName = "catalog.json";

    private const string Ending = ".bundle";

    private static readonly JsonSerializerOptions Options = new()
    {
        WriteIndented = true,
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
    };

    /// <summary>The format of the bundles; those of another one are fetched again.</summary>
    public int Format { get; init; } = Bundle.Format;

    /// <summary>Where the bundle of a scene lies below the folder or address of the catalog.</summary>
    public static string FileOf(string scene) => BundleName.IsSafe(scene)
        ? scene + Ending
        : throw new BundleException($"\"{scene}\" can't be the name of a scene.");

    /// <summary>The scene whose bundle a file is; none for another file.</summary>
    public static string? SceneIn(string file) => file.EndsWith(Ending, StringComparison.Ordinal) ? file[..^Ending.Length] : null;

    public CatalogEntry? Find(string name) => Bundles.FirstOrDefault(bundle => bundle.Name == name);

    /// <exception cref="BundleException">The text is no catalog, or names files outside its folder.</exception>
    public static Catalog Parse(ReadOnlySpan<byte> json)
    {
        try
        {
            var catalog = JsonSerializer.Deserialize<Catalog>(json, Options) ?? throw new BundleException("The catalog is empty.");
            foreach (var bundle in catalog.Bundles)
                if (!BundleName.IsSafe(bundle?.Name))
                    throw new BundleException($"The catalog names a bundle that no catalog may hold, \"{bundle?.Name}\".");
            return catalog;
        }
        catch (JsonException error)
        {
            throw new BundleException("The catalog can't be read. Fetch or bake it again.", error);
        }
    }

    public byte[] ToBytes() => JsonSerializer.SerializeToUtf8Bytes(this, Options);
}
