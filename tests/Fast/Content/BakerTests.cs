using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests;

public sealed class BakerTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("bake-").FullName;
    private readonly List<string> made = [];

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void MakesOnlyWhatChanged()
    {
        Assert.Equal(["Hall", "Pell1/Level01"], Bake(Plan("Hall", "door", "lamp"), Plan("Pell1/Level01", "lamp", "safe")));
        Assert.Equal(["door", "lamp", "safe"], made.Order());

        made.Clear();
        Assert.Empty(Bake(Plan("Hall", "door", "lamp"), Plan("Pell1/Level01", "lamp", "safe")));
        Assert.Empty(made);

        Assert.Equal(["Hall"], Bake(Plan("Hall", "door", "new lamp")));
        Assert.Equal(["new lamp"], made);
        using var hall = Bundle.Open(Path.Combine(folder, "Hall.bundle"));
        Assert.Equal("new lamp"u8, hall.Read("pictures/new lamp"));
        Assert.Equal(["Hall", "Pell1/Level01"], ReadCatalog().Bundles.Select(bundle => bundle.Name));
    }

    [Fact]
    public void AFailedBakeLeavesTheOldBundleAndKeepsWhatIsDone()
    {
        Bake(Plan("Hall", "door"));
        var old = File.ReadAllBytes(Path.Combine(folder, "Hall.bundle"));

        var error = Assert.Throws<BakeException>(() => Bake(Plan("Hall", "broken", "lamp", "broken too")));
        Assert.Equal("Hall: pictures/broken can't be made: no paint left\nHall: pictures/broken too can't be made: no paint left", error.Message);
        Assert.Equal(old, File.ReadAllBytes(Path.Combine(folder, "Hall.bundle")));

        Bake(Plan("Hall", "lamp", "safe"));
        Assert.Equal(["door", "lamp", "safe"], made);
        Assert.DoesNotContain(Directory.GetFiles(folder, "*", SearchOption.AllDirectories), file => file.EndsWith(".part"));
    }

    [Fact]
    public void ScenesThatAreGoneTakeTheirBundlesWithThem()
    {
        Bake(Plan("Hall", "door"), Plan("Cellar", "door"));
        File.WriteAllText(Path.Combine(folder, "Attic.bundle.7.part"), "cut o");
        File.SetLastWriteTimeUtc(Path.Combine(folder, "Attic.bundle.7.part"), DateTime.UtcNow.AddDays(-2));
        new Baker(folder).Announce(["Garden/Shed"]);        // was never baked
        new Baker(folder).Tidy(["Hall"]);

        Assert.Equal(["Hall"], ReadCatalog().Bundles.Select(bundle => bundle.Name));
        Assert.Equal(["Hall.bundle", "catalog.json"], Directory.GetFiles(folder).Select(Path.GetFileName).Order(StringComparer.Ordinal));
    }

    private IReadOnlyList<string> Bake(params BundlePlan[] plans) => new Baker(folder) { Workers = 1 }.Bake(() => plans).Changed;

    private Catalog ReadCatalog() => Catalog.Parse(File.ReadAllBytes(Path.Combine(folder, Catalog.FileName)));

    private BundlePlan Plan(string scene, params string[] pictures) =>
        new(scene, [1], [.. pictures.Select(name => new Product("pictures/" + name, () => "key of " + name, () => Make(name)))], []);

    private byte[] Make(string name)
    {
        if (name.StartsWith("broken"))
            throw new InvalidOperationException("no paint left");
        made.Add(name);
        return System.Text.Encoding.UTF8.GetBytes(name);
    }
}
