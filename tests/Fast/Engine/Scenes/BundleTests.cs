/*
 * Writes bundles into a temporary folder and checks that sound ones give back their contents,
 * while damaged or forged ones are refused with a BundleException. Sample makes the sound bundle.
 * Forge wraps any index text in a valid header and hash, so that tests get past the hash to the
 * index itself. AssertRefused tries each bad file in two ways, through Bundle.Check and by opening
 * and reading it.
 */
using System.Security.Cryptography;
using System.Text;
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests;

public sealed class BundleTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("bundle-").FullName;

    /// <summary>
    /// Hides System.IO.Path inside this class, hence the full name in the body.
    /// </summary>
    private string Path => System.IO.Path.Combine(folder, "hall.bundle");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void GivesBackWhatWasWritten()
    {
        Sample().Save(Path);

        using var bundle = Bundle.Open(Path);
        Assert.Equal("lantern"u8, bundle.Read("scene.json"));
        Assert.Equal((1920, 1080), (bundle.Find("pictures/hall.webp")!.Width, bundle.Find("pictures/hall.webp")!.Height));
        Assert.Equal(1.5, bundle.Find("sounds/door.opus")!.Seconds);
        Assert.Null(bundle.Find("pictures/cellar.webp"));
        Assert.Equal([1, 2, 3], bundle.Read("pictures/same-hall.webp"));
        // Saving must leave nothing else behind in the folder.
        Assert.Equal([Path], Directory.GetFiles(folder));
    }

    [Fact]
    public void NoSingleWrongByteGoesUnseen()
    {
        var sound = Sample().ToBytes();
        // Flips one bit of each byte in turn, on a fresh copy, and also cuts the file at each
        // length from zero up.
        for (var at = 0; at < sound.Length; at++)
        {
            var damaged = (byte[])sound.Clone();
            damaged[at] ^= 0x10;
            AssertRefused(damaged, $"byte {at}");
            AssertRefused(sound[..at], $"cut at {at}");
        }
        AssertRefused([.. sound, 0], "one byte too many");
    }

    /// <summary>
    /// The names go into the JSON as they stand, so the two backslashes are an escape that JSON
    /// reads as one.
    /// </summary>
    [Theory]
    [InlineData("../../escape.txt")]
    [InlineData("/etc/passwd")]
    [InlineData("C:/windows/escape.txt")]
    [InlineData("""..\\escape.txt""")]
    [InlineData("pictures/.../hall.webp")]
    [InlineData("pictures//hall.webp")]
    [InlineData("")]
    public void NamesThatLeaveTheFolderAreRefused(string name)
    {
        AssertRefused(Forge($$"""[{"Name":"{{name}}","Size":0,"Hash":""}]"""), name);
        var catalog = Encoding.UTF8.GetBytes($$"""{"Bundles":[{"Name":"{{name}}","Size":0,"Hash":""}]}""");
        Assert.Throws<BundleException>(() => Catalog.Parse(catalog));
    }

    /// <summary>
    /// The sizes -1 and 1 add up to 0, which matches a file without contents, so checking only the
    /// sum would let them pass.
    /// </summary>
    [Theory]
    [InlineData("null")]
    [InlineData("{}")]
    [InlineData("[null]")]
    [InlineData("[{}]")]
    [InlineData("""[{"Name":"a","Size":-1,"Hash":""},{"Name":"b","Size":1,"Hash":""}]""")]
    [InlineData("""[{"Name":"a","Size":2000000000,"Hash":""}]""")]
    [InlineData("""[{"Name":"a","Size":0,"Hash":null}]""")]
    [InlineData("""[{"Name":"a","Size":0,"Hash":""},{"Name":"a","Size":0,"Hash":""}]""")]
    public void ForgedIndexesAreRefused(string index) => AssertRefused(Forge(index), index);

    private static BundleWriter Sample()
    {
        var writer = new BundleWriter();
        writer.Add("scene.json", "lantern"u8.ToArray());
        // The next entry has the same bytes under another name, and the last one has none.
        writer.Add("pictures/hall.webp", [1, 2, 3], width: 1920, height: 1080);
        writer.Add("pictures/same-hall.webp", [1, 2, 3], width: 1920, height: 1080);
        writer.Add("sounds/door.opus", [], seconds: 1.5);
        return writer;
    }

    /// <summary>A file whose index has the right hash, as somebody could write it on purpose.</summary>
    private static byte[] Forge(string index)
    {
        var json = Encoding.UTF8.GetBytes(index);
        // An empty bundle lends its first 12 bytes. The index length (4 bytes), the SHA-256 hash
        // (32) and the index follow.
        var header = new BundleWriter().ToBytes().AsSpan(0, 12);
        return [.. header, .. BitConverter.GetBytes(json.Length), .. SHA256.HashData(json), .. json];
    }

    private void AssertRefused(byte[] file, string why)
    {
        File.WriteAllBytes(Path, file);
        AssertRefused(() => Bundle.Check(Path, file), why);
        // Damage may show on opening or only when an entry is read; either counts.
        AssertRefused(() =>
        {
            using var bundle = Bundle.Open(Path);
            foreach (var entry in bundle.Entries)
                bundle.Read(entry.Name);
        }, why);
    }

    private static void AssertRefused(Action reading, string why)
    {
        // Any other exception passes through and fails the test.
        try
        {
            reading();
        }
        catch (BundleException)
        {
            return;
        }
        Assert.Fail($"accepted: {why}");
    }
}
