using System.Security.Cryptography;
using BrindleCove.Engine;

namespace BrindleCove.Content.Baking;

/// <summary>Makes bundles: whatever is missing is made on all cores, whatever is unchanged stays as it is.</summary>
/// <param name="folder">Gets the bundles, their catalog, and below "products" all that was ever made for them.</param>
public sealed class Baker(string folder)
{
    /// <summary>Names a folder for finished products that several working copies share. Without it each has its own.</summary>
    public const string SharedStore = "BRINDLE_COVE_PRODUCTS";

    private readonly ProductStore store = new(Environment.GetEnvironmentVariable(SharedStore) is { Length: > 0 } shared ? shared : Path.Combine(folder, "products"));

    /// <summary>How many products are made at once.</summary>
    public int Workers { get; init; } = Environment.ProcessorCount;

    /// <summary>Starts to show the progress of a number of products; none keeps silent.</summary>
    public Func<int, Progress>? Progress { get; init; }

    /// <summary>Bakes scenes. A failed or interrupted bake leaves each bundle old or new, never half written.</summary>
    /// <returns>The scenes whose bundles changed.</returns>
    /// <exception cref="BakeException">Something can't be made; the message names it.</exception>
    public IReadOnlyList<string> Bake(IReadOnlyList<BundlePlan> plans)
    {
        MakeMissing(plans);

        var catalog = ReadCatalog();
        var changed = new List<CatalogEntry>();
        foreach (var plan in plans)
        {
            var bytes = Assemble(plan);
            var entry = new CatalogEntry(plan.Scene, bytes.Length, Convert.ToHexStringLower(SHA256.HashData(bytes)));
            var path = PathOf(plan.Scene);
            if (catalog.Find(plan.Scene) == entry && File.Exists(path))
                continue;
            WholeFile.Write(path, bytes);
            changed.Add(entry);
        }
        if (changed.Count > 0)
            Write(catalog.Bundles.ExceptBy(changed.Select(entry => entry.Name), entry => entry.Name).Concat(changed));
        return [.. changed.Select(entry => entry.Name)];
    }

    /// <summary>Lists scenes that aren't baked yet, too, without size and hash: whoever reads the catalog learns that they will be there.</summary>
    public void Announce(IEnumerable<string> scenes)
    {
        var catalog = ReadCatalog();
        var coming = scenes.Except(catalog.Bundles.Select(entry => entry.Name)).Select(scene => new CatalogEntry(scene, 0, "")).ToList();
        if (coming.Count > 0)
            Write(catalog.Bundles.Concat(coming));
    }

    /// <summary>Deletes the bundles of scenes that are no more, and what no bake has wanted for a month.</summary>
    public void Tidy(IEnumerable<string> scenes)
    {
        var gone = ReadCatalog().Bundles.ExceptBy(scenes, entry => entry.Name).ToList();
        foreach (var entry in gone)
            File.Delete(PathOf(entry.Name));
        if (gone.Count > 0)
            Write(ReadCatalog().Bundles.Except(gone));
        store.Tidy();
        foreach (var rest in Directory.EnumerateFiles(folder, $"*{WholeFile.Unfinished}", SearchOption.AllDirectories))
            if (DateTime.UtcNow - File.GetLastWriteTimeUtc(rest) > TimeSpan.FromDays(1))
                File.Delete(rest);      // of a bake that was killed
    }

    private void MakeMissing(IReadOnlyList<BundlePlan> plans)
    {
        plans.SelectMany(plan => plan.Products).AsParallel().ForAll(product => _ = product.Key);
        var missing = plans.SelectMany(plan => plan.Products, (plan, product) => (plan.Scene, Product: product))
            .DistinctBy(item => item.Product.Key)
            .Where(item => !store.Has(item.Product))
            .ToList();
        if (missing.Count == 0)
            return;
        var progress = Progress?.Invoke(missing.Count);
        try
        {
            Parallel.ForEach(missing, new() { MaxDegreeOfParallelism = Workers }, item =>
            {
                Make(item.Scene, item.Product);
                progress?.Step(Path.GetFileNameWithoutExtension(item.Product.Name));
            });
        }
        catch (AggregateException errors)
        {
            throw errors.Flatten().InnerExceptions[0];
        }
    }

    private void Make(string scene, Product product)
    {
        try
        {
            store.Get(product);
        }
        catch (Exception error) when (error is not BakeException)
        {
            throw new BakeException($"{scene}: {product.Name} can't be made: {error.Message}", error);
        }
    }

    private byte[] Assemble(BundlePlan plan)
    {
        var bundle = new BundleWriter();
        bundle.Add(BundleFolder.SceneEntry, ScenePack.Pack(plan.SceneFile));
        foreach (var product in plan.Products)
            bundle.Add(product.Name, store.Get(product), product.Width, product.Height, product.Seconds);
        return bundle.ToBytes();
    }

    private Catalog ReadCatalog()
    {
        var path = Path.Combine(folder, Catalog.FileName);
        try
        {
            return File.Exists(path) && Catalog.Parse(File.ReadAllBytes(path)) is { Format: Bundle.Format } catalog ? catalog : new([]);
        }
        catch (BundleException)
        {
            return new([]);     // it is written anew with every bundle that is baked
        }
    }

    private void Write(IEnumerable<CatalogEntry> bundles)
    {
        var catalog = new Catalog([.. bundles.OrderBy(entry => entry.Name, StringComparer.Ordinal)]);
        WholeFile.Write(Path.Combine(folder, Catalog.FileName), catalog.ToBytes());
    }

    private string PathOf(string scene) => Path.Combine(folder, Catalog.FileOf(scene));
}
