using System.IO.Compression;

namespace BrindleCove.Engine;

/// <summary>A scene file repeats the same words for each of its objects: packed it takes a tenth of the room.</summary>
public static class ScenePack
{
    public static byte[] Pack(byte[] sceneFile)
    {
        using var packed = new MemoryStream();
        using (var brotli = new BrotliStream(packed, CompressionLevel.Optimal))
            brotli.Write(sceneFile);
        return packed.ToArray();
    }

    public static byte[] Unpack(byte[] packed)
    {
        using var brotli = new BrotliStream(new MemoryStream(packed), CompressionMode.Decompress);
        using var sceneFile = new MemoryStream();
        brotli.CopyTo(sceneFile);
        return sceneFile.ToArray();
    }
}
