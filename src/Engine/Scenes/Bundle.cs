using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text.Json;
using Microsoft.Win32.SafeHandles;

namespace BrindleCove.Engine;

/// <summary>
/// One level's data in one file: scene, pictures, sounds and texts, never code. Opening reads only the index; each entry is
/// read when it is wanted, from any thread, and checked against its hash.
/// </summary>
/// <remarks>
/// The file is: <see cref="Mark"/>; the format and the length of the index, four bytes each; the index's SHA-256; the index,
/// a JSON list of <see cref="BundleEntry"/>; the entries' bytes in the same order, without gaps.
/// </remarks>
public sealed class Bundle : IDisposable
{
    /// <summary>Changes when older programs couldn't read a new bundle, or the other way round.</summary>
    public const int Format = 1;

    // The line ends show a file that was sent as text.
    internal static ReadOnlySpan<byte> Mark => "COVE\r\n\x1a\n"u8;

    internal const int HeaderSize = 8 + 4 + 4 + SHA256.HashSizeInBytes;

    private const int LargestIndex = 16 << 20;

    private readonly SafeFileHandle file;
    private readonly Dictionary<string, (BundleEntry Entry, long Start)> index = [];

    private Bundle(string path, SafeFileHandle file)
    {
        Path = path;
        this.file = file;

        var entries = ReadIndex();
        var start = HeaderSize + (long)IndexLength;
        foreach (var entry in entries)
        {
            if (entry is not { Size: >= 0, Hash: not null } || !BundleName.IsSafe(entry.Name))
                throw Refuse($"holds an entry that no bundle may hold, \"{entry?.Name}\"");
            if (!index.TryAdd(entry.Name, (entry, start)))
                throw Refuse($"holds \"{entry.Name}\" twice");
            start += entry.Size;
        }
        if (start != RandomAccess.GetLength(file))
            throw Refuse("is cut off or has grown");
        Entries = entries;
    }

    public string Path { get; }

    public IReadOnlyList<BundleEntry> Entries { get; }

    private int IndexLength { get; set; }

    /// <exception cref="BundleException">The file is no bundle, is damaged, or has another format.</exception>
    public static Bundle Open(string path)
    {
        var file = File.OpenHandle(path, share: FileShare.Read | FileShare.Delete, options: FileOptions.RandomAccess);
        try
        {
            return new Bundle(path, file);
        }
        catch
        {
            file.Dispose();
            throw;
        }
    }

    public BundleEntry? Find(string name) => index.TryGetValue(name, out var found) ? found.Entry : null;

    /// <summary>The bytes of an entry, still encoded. May be called from several threads at once.</summary>
    /// <exception cref="BundleException">There is no such entry, or it is damaged.</exception>
    public byte[] Read(string name)
    {
        if (!index.TryGetValue(name, out var found))
            throw new BundleException($"\"{Path}\" has no entry \"{name}\".");
        var bytes = ReadAt(found.Start, found.Entry.Size);
        if (Convert.ToHexStringLower(SHA256.HashData(bytes)) != found.Entry.Hash)
            throw Refuse($"is damaged at \"{name}\"");
        return bytes;
    }

    /// <summary>Reads everything once, as after a download.</summary>
    /// <exception cref="BundleException">An entry is damaged.</exception>
    public void Check()
    {
        foreach (var entry in Entries)
            Read(entry.Name);
    }

    public void Dispose() => file.Dispose();

    private List<BundleEntry> ReadIndex()
    {
        if (RandomAccess.GetLength(file) < HeaderSize)
            throw Refuse("is no bundle");
        var header = ReadAt(0, HeaderSize).AsSpan();
        if (!header.StartsWith(Mark))
            throw Refuse("is no bundle");
        var format = BinaryPrimitives.ReadInt32LittleEndian(header[8..]);
        if (format != Format)
            throw Refuse($"has format {format} where this program reads format {Format}");

        IndexLength = BinaryPrimitives.ReadInt32LittleEndian(header[12..]);
        if (IndexLength is < 0 or > LargestIndex || HeaderSize + IndexLength > RandomAccess.GetLength(file))
            throw Refuse("is damaged in its index");
        var json = ReadAt(HeaderSize, IndexLength);
        if (!SHA256.HashData(json).AsSpan().SequenceEqual(header[16..]))
            throw Refuse("is damaged in its index");
        try
        {
            return JsonSerializer.Deserialize<List<BundleEntry>>(json) ?? throw Refuse("has no index");
        }
        catch (JsonException error)
        {
            throw Refuse("has an index that can't be read", error);
        }
    }

    private byte[] ReadAt(long start, int length)
    {
        var bytes = new byte[length];
        for (var done = 0; done < length;)
        {
            var count = RandomAccess.Read(file, bytes.AsSpan(done), start + done);
            if (count == 0)
                throw Refuse("is cut off");
            done += count;
        }
        return bytes;
    }

    private BundleException Refuse(string what, Exception? cause = null) =>
        new($"\"{Path}\" {what}. Fetch or bake it again.", cause);
}
