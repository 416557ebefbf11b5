using System.IO.Compression;

namespace BrindleCove.Engine;

/// <summary>A scene file repeats the same words for each of its objects, texts for each language: packed they take a fraction of the room.</summary>
public static class Packed
{
    /// <summary>In bytes, unpacked: fifty times what the largest file has. A few packed ones can stand for any number.</summary>
    private const int Longest = 32 << 20;

    public static byte[] Of(byte[] file)
    {
        using var packed = new MemoryStream();
        using (var brotli = new BrotliStream(packed, CompressionLevel.Optimal))
            brotli.Write(file);
        return packed.ToArray();
    }

    /// <exception cref="BundleException">It isn't packed, or longer than anybody could have meant.</exception>
    public static byte[] Open(byte[] packed)
    {
        using var brotli = new BrotliStream(new MemoryStream(packed), CompressionMode.Decompress);
        using var file = new MemoryStream();
        var part = new byte[1 << 16];
        try
        {
            for (int count; (count = brotli.Read(part)) > 0;)
            {
                file.Write(part, 0, count);
                if (file.Length > Longest)
                    throw new BundleException("A packed file is too long to be one of a game.");
            }
        }
        catch (InvalidOperationException error)
        {
            throw new BundleException("A packed file can't be opened. Fetch or bake its bundle again.", error);
        }
        return file.ToArray();
    }
}
