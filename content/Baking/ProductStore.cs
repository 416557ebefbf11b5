using BrindleCove.Engine;

namespace BrindleCove.Content.Baking;

/// <summary>Keeps what was made once, each under its key, for all scenes and all later bakes.</summary>
public sealed class ProductStore(string folder)
{
    private static readonly TimeSpan Forgotten = TimeSpan.FromDays(30);

    public bool Has(Product product) => File.Exists(PathOf(product));

    /// <summary>The finished file; made now if it isn't there. An interrupted make leaves nothing behind.</summary>
    public byte[] Get(Product product)
    {
        var path = PathOf(product);
        if (File.Exists(path))
        {
            if (DateTime.UtcNow - File.GetLastWriteTimeUtc(path) > Forgotten / 2)
                File.SetLastWriteTimeUtc(path, DateTime.UtcNow);
            return File.ReadAllBytes(path);
        }
        var bytes = product.Make();
        WholeFile.Write(path, bytes);
        return bytes;
    }

    /// <summary>Deletes what no bake has wanted for a month.</summary>
    public void Tidy()
    {
        if (!Directory.Exists(folder))
            return;
        foreach (var file in new DirectoryInfo(folder).EnumerateFiles("*", SearchOption.AllDirectories))
            if (DateTime.UtcNow - file.LastWriteTimeUtc > Forgotten)
                file.Delete();
    }

    private string PathOf(Product product) => Path.Combine(folder, product.Key[..2], product.Key);
}
