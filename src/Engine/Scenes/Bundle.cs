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
/// a JSON list of <see cref="BundleEntry"/>; the entries' bytes in the same order, without gaps. Equal ones lie there once.
/// </remarks>
public sealed class Bundle : IDisposable
{
    /// <summary>Changes when older programs couldn't read a new bundle, or the other way round.</summary>
    public const int Format = 4;

    // The line ends show a file that was sent as text.
    internal static ReadOnlySpan<byte> Mark => "COVE\r\n\x1a\n"u8;

    internal const int HeaderSize = 8 + 4 + 4 + SHA256.HashSizeInBytes;

    private const int LargestIndex = 16 << 20;

    private readonly IBytes bytes;
    private readonly Dictionary<string, (BundleEntry Entry, long Start)> index = [];

    private Bundle(string path, IBytes bytes)
    {
        Path = path;
        this.bytes = bytes;

        var entries = ReadIndex();
        var start = HeaderSize + (long)IndexLength;
        var places = new Dictionary<string, long>();
        foreach (var entry in entries)
        {
            if (entry is not { Size: >= 0, Hash: not null } || !BundleName.IsSafe(entry.Name))
                throw Refuse($"holds an entry that no bundle may hold, \"{entry?.Name}\"");
            var isFirst = places.TryAdd(entry.Hash, start);
            if (!index.TryAdd(entry.Name, (entry, places[entry.Hash])))
                throw Refuse($"holds \"{entry.Name}\" twice");
            if (isFirst)
                start += entry.Size;
        }
        if (start != bytes.Length)
            throw Refuse("is cut off or has grown");
        Entries = entries;
    }

    public string Path { get; }

    public IReadOnlyList<BundleEntry> Entries { get; }

    private int IndexLength { get; set; }

    /// <exception cref="BundleException">The file is no bundle, is damaged, or has another format.</exception>
    public static Bundle Open(string path)
    {
        var file = new FileBytes(path);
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

    /// <summary>Reads a whole file once that is still in memory, as after a download.</summary>
    /// <param name="name">What errors call it.</param>
    /// <param name="lends">Whether a thing is here that it shares with others.</param>
    /// <exception cref="BundleException">It is no bundle, is damaged, has another format, or shows things that this game lacks.</exception>
    public static void Check(string name, byte[] content, Func<string, bool>? lends = null)
    {
        using var bundle = new Bundle(name, new MemoryBytes(content));
        foreach (var entry in bundle.Entries)
        {
            bundle.Read(entry.Name);
            if (entry.Common is { } common && lends?.Invoke(common) == false)
                throw new BundleException($"\"{name}\" shares \"{common}\" with others, and this game doesn't have it.") { NeedsNewerGame = true };
        }
    }

    public BundleEntry? Find(string name) => index.TryGetValue(name, out var found) ? found.Entry : null;

    /// <summary>The bytes of an entry, still encoded. May be called from several threads at once.</summary>
    /// <exception cref="BundleException">There is no such entry, or it is damaged.</exception>
    public byte[] Read(string name)
    {
        if (!index.TryGetValue(name, out var found))
            throw new BundleException($"\"{Path}\" has no entry \"{name}\".");
        var content = ReadAt(found.Start, found.Entry.Size);
        if (Convert.ToHexStringLower(SHA256.HashData(content)) != found.Entry.Hash)
            throw Refuse($"is damaged at \"{name}\"");
        return content;
    }

    public void Dispose() => bytes.Dispose();

    private List<BundleEntry> ReadIndex()
    {
        if (bytes.Length < HeaderSize)
            throw Refuse("is no bundle");
        var header = ReadAt(0, HeaderSize).AsSpan();
        if (!header.StartsWith(Mark))
            throw Refuse("is no bundle");
        var format = BinaryPrimitives.ReadInt32LittleEndian(header[8..]);
        if (format != Format)
            throw new BundleException($"\"{Path}\" has format {format} where this program reads format {Format}. Fetch or bake it again.") { NeedsNewerGame = format > Format };

        IndexLength = BinaryPrimitives.ReadInt32LittleEndian(header[12..]);
        if (IndexLength is < 0 or > LargestIndex || HeaderSize + IndexLength > bytes.Length)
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
        var part = new byte[length];
        for (var done = 0; done < length;)
        {
            var count = bytes.Read(part.AsSpan(done), start + done);
            if (count == 0)
                throw Refuse("is cut off");
            done += count;
        }
        return part;
    }

    private BundleException Refuse(string what, Exception? cause = null) =>
        new($"\"{Path}\" {what}. Fetch or bake it again.", cause);

    private interface IBytes : IDisposable
    {
        long Length { get; }
        int Read(Span<byte> part, long start);
    }

    private sealed class FileBytes(string path) : IBytes
    {
        private readonly SafeFileHandle file =
            File.OpenHandle(path, share: FileShare.Read | FileShare.Delete, options: FileOptions.RandomAccess);

        public long Length => RandomAccess.GetLength(file);

        public int Read(Span<byte> part, long start) => RandomAccess.Read(file, part, start);

        public void Dispose() => file.Dispose();
    }

    private sealed class MemoryBytes(byte[] content) : IBytes
    {
        public long Length => content.Length;

        public int Read(Span<byte> part, long start)
        {
            var rest = content.AsSpan((int)Math.Min(start, content.Length));
            rest = rest[..Math.Min(part.Length, rest.Length)];
            rest.CopyTo(part);
            return rest.Length;
        }

        public void Dispose() { }
    }
}
