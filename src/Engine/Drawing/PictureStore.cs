using System.Collections.Concurrent;
using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>
/// Decoded pictures. They are decoded beside the main thread when first drawn or prepared;
/// above the limit the least recently shown go.
/// </summary>
public sealed class PictureStore(IPictureSource source) : IDisposable
{
    private const long Limit = 200L * 1024 * 1024;

    private sealed class Entry
    {
        public Task<SKImage?>? Decoding;
        public long LastUse;
        public long Bytes;
    }

    private readonly Dictionary<string, Entry> entries = [];
    private long uses;
    private long bytes;

    /// <summary>Decodes inside the call: for pictures to a file and for tests.</summary>
    public bool DecodesAtOnce { get; set; }

    /// <summary>The decoded picture, or none while it is being decoded.</summary>
    public SKImage? Get(Picture picture)
    {
        var entry = Prepare(picture);
        if (!entry.IsCompleted)
            return null;
        return entry.Result;
    }

    /// <summary>True when the picture can be drawn now, or never can.</summary>
    public bool IsReady(Picture picture) => Prepare(picture).IsCompleted;

    /// <summary>Begins to decode a picture that will be shown soon.</summary>
    public Task<SKImage?> Prepare(Picture picture)
    {
        if (!entries.TryGetValue(picture.Name, out var entry))
        {
            entry = new Entry { Bytes = 4L * picture.Width * picture.Height };
            entries.Add(picture.Name, entry);
            bytes += entry.Bytes;
            entry.Decoding = DecodesAtOnce
                ? Task.FromResult(source.Decode(picture.Name))
                : Task.Run(() => source.Decode(picture.Name));
            if (bytes > Limit)
                DropOldest(entry);
        }
        entry.LastUse = ++uses;
        return entry.Decoding!;
    }

    public void Dispose()
    {
        foreach (var entry in entries.Values)
            Free(entry);
        entries.Clear();
        bytes = 0;
    }

    private void DropOldest(Entry kept)
    {
        foreach (var (name, entry) in entries.OrderBy(pair => pair.Value.LastUse).ToArray())
        {
            if (bytes <= Limit)
                return;
            if (entry == kept || !entry.Decoding!.IsCompleted)
                continue;
            entries.Remove(name);
            bytes -= entry.Bytes;
            Free(entry);
        }
    }

    private static void Free(Entry entry) =>
        entry.Decoding?.ContinueWith(static done => done.Result?.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
}
