using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text.Json;

namespace BrindleCove.Engine;

/// <summary>Collects what a <see cref="Bundle"/> shall hold and writes it. The same entries give the same bytes.</summary>
/// <param name="common">The common bundle, for one that leaves out whatever lies there.</param>
public sealed class BundleWriter(BundleWriter? common = null)
{
    private readonly List<BundleEntry> entries = [];
    private readonly List<byte[]> contents = [];
    private readonly Dictionary<string, string> names = [];

    /// <param name="name">A relative path, see <see cref="BundleName"/>; each only once.</param>
    /// <param name="bytes">The entry as it shall be read back; kept, not copied.</param>
    /// <param name="width">Width of a picture in pixels.</param>
    /// <param name="height">Height of a picture in pixels.</param>
    /// <param name="seconds">Length of a sound.</param>
    public void Add(string name, byte[] bytes, int width = 0, int height = 0, double seconds = 0)
    {
        if (!BundleName.IsSafe(name))
            throw new ArgumentException($"\"{name}\" can't be the name of an entry: it could lead out of a folder.", nameof(name));
        if (entries.Exists(entry => entry.Name == name))
            throw new ArgumentException($"A bundle can't hold two entries called \"{name}\".", nameof(name));

        var hash = HashOf(bytes);
        var there = common?.names.GetValueOrDefault(hash);
        if (there is not null)
            (bytes, hash) = ([], HashOf([]));
        entries.Add(new() { Name = name, Size = bytes.Length, Hash = hash, Width = width, Height = height, Seconds = seconds, Common = there });
        if (names.TryAdd(hash, name))
            contents.Add(bytes);
    }

    public byte[] ToBytes()
    {
        var index = JsonSerializer.SerializeToUtf8Bytes(entries);
        var header = new byte[Bundle.HeaderSize];
        Bundle.Mark.CopyTo(header);
        BinaryPrimitives.WriteInt32LittleEndian(header.AsSpan(8), Bundle.Format);
        BinaryPrimitives.WriteInt32LittleEndian(header.AsSpan(12), index.Length);
        SHA256.HashData(index, header.AsSpan(16));

        using var all = new MemoryStream();
        foreach (var part in (byte[][])[header, index, .. contents])
            all.Write(part);
        return all.ToArray();
    }

    /// <summary>Replaces the file whole or not at all.</summary>
    public void Save(string path) => WholeFile.Write(path, ToBytes());

    private static string HashOf(byte[] bytes) => Convert.ToHexStringLower(SHA256.HashData(bytes));
}
