using System.IO.Compression;

namespace BrindleCove.Engine;

/// <summary>A scene file repeats the same words for each of its objects: packed it takes a tenth of the room.</summary>
public static class ScenePack
{
    /// <summary>In bytes, unpacked: fifty times what the largest scene has. A few packed ones can stand for any number.</summary>
    private const int Longest = 32 << 20;

    public static byte[] Pack(byte[] sceneFile)
    {
        using var packed = new MemoryStream();
        using (var brotli = new BrotliStream(packed, CompressionLevel.Optimal))
            brotli.Write(sceneFile);
        return packed.ToArray();
    }

    /// <exception cref="BundleException">This is no scene, or one that nobody could have meant.</exception>
    public static byte[] Unpack(byte[] packed)
    {
        using var brotli = new BrotliStream(new MemoryStream(packed), CompressionMode.Decompress);
        using var sceneFile = new MemoryStream();
        var part = new byte[1 << 16];
        for (int count; (count = brotli.Read(part)) > 0;)
        {
            sceneFile.Write(part, 0, count);
            if (sceneFile.Length > Longest)
                throw new BundleException("The scene file is too long to be one.");
        }
        return sceneFile.ToArray();
    }
}
