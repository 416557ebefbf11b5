using System.Security.Cryptography;
using System.Text;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game;

namespace BrindleCove.Content.Baking;

/// <summary>
/// Remembers which scenes the present program has baked. As long as it was not built anew and no text or box changed, a start of the
/// game need not even compose them to know that nothing is missing.
/// </summary>
/// <param name="folder">Keeps a small file for each scene.</param>
public sealed class Stamps(string folder, IEnumerable<string> scenes)
{
    private readonly string present = Make(scenes);

    public bool IsPresent(string scene) => File.Exists(PathOf(scene)) && File.ReadAllText(PathOf(scene)) == present;

    public void Put(string scene) => WholeFile.Write(PathOf(scene), Encoding.UTF8.GetBytes(present));

    private string PathOf(string scene) => Path.Combine(folder, scene + ".stamp");

    // The compiler gives equal programs equal ids.
    private static string Make(IEnumerable<string> scenes)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var program in ContentTypes.Programs.Append(typeof(BakedContent).Assembly).Append(typeof(Bundle).Assembly))
            hash.AppendData(program.ManifestModule.ModuleVersionId.ToByteArray());
        foreach (var file in scenes.SelectMany(scene => new[] { TextSource.PathOf(scene), BoxFile.PathOf(scene) }).Append(Materials.LockFile).Where(File.Exists))
            hash.AppendData(File.ReadAllBytes(file));
        return Convert.ToHexStringLower(hash.GetHashAndReset());
    }
}
