using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>
/// Decoded pictures. They are decoded beside the main thread when first drawn or prepared;
/// above the limit the least recently shown go. One that is damaged isn't seen, and nothing else is lost.
/// </summary>
/// <param name="decoded">Called on another thread when a picture that was wanted is there.</param>
/// <param name="log">Hears of damaged pictures, on any thread.</param>
public sealed class PictureStore(IPictureSource source, Action? decoded = null, Action<string>? log = null) : IDisposable
{
    private const long Limit = 200L * 1024 * 1024;

    /// <summary>A picture may have more pixels than its scene says: so many times as many, for finer screens, and a small one so many more.</summary>
    private const int MostTimes = 4, MostMore = 1 << 16;

    private const long Large = 1 << 18;

    private sealed class Entry
    {
        public Task<SKImage?>? Decoding;

        /// <summary>The picture at a half, a quarter and so on of its size, as far as it was wanted.</summary>
        public readonly List<SKImage> Halves = [];

        /// <summary>
        /// A large picture at an eighth of its size, as a <see cref="Backdrop"/> shows it: made with the picture, since a frame in which
        /// something opens has enough to do.
        /// </summary>
        public SKImage? Eighth;

        public readonly FittedPictures Fitted = new();
        public long LastUse;
        public long Bytes;
    }

    private readonly Dictionary<string, Entry> entries = [];
    private long uses;
    private long bytes;
    private long drawing, lastFitting, mostFittedPixels;
    private bool isSeen;

    /// <summary>Decodes inside the call: for pictures to a file and for tests.</summary>
    public bool DecodesAtOnce { get; set; }

    /// <summary>Grows whenever something is drawn without its picture, which is still being decoded.</summary>
    internal long Misses { get; private set; }

    /// <summary>The decoded picture, or none while it is being decoded.</summary>
    public SKImage? Get(Picture picture)
    {
        isSeen = true;
        var entry = Prepare(picture);
        if (entry.IsCompleted)
            return entry.Result;
        Misses++;
        return null;
    }

    /// <summary>
    /// The picture for drawing it so many pixels wide. One that is much larger is halved first, once: its lines would break up otherwise.
    /// </summary>
    internal SKImage? Get(Picture picture, float width)
    {
        if (Get(picture) is not { } image)
            return null;
        var entry = entries[picture.Name];
        if (entry.Eighth is { } eighth && eighth.Width >= width && eighth.Width < 2 * width)
            return eighth;
        var halves = entry.Halves;
        for (var level = 0; width > 0 && image.Width >= 2 * width && image.Height > 1; level++)
        {
            if (level == halves.Count)
                halves.Add(Half(image));
            image = halves[level];
        }
        return image;
    }

    /// <summary>
    /// The picture in the pixels of the screen, for one that rests there; none until it is made, beside the game. One is begun in each
    /// drawing, or a room that comes to rest would take all cores.
    /// </summary>
    internal SKImage? GetFitted(Picture picture, PictureFit fit)
    {
        if (Get(picture, fit.PixelWidth) is not { } image)
            return null;
        var entry = entries[picture.Name];
        if (!entry.Fitted.Has(fit, drawing) && lastFitting != drawing)
        {
            lastFitting = drawing;
            var more = entry.Fitted.Add(fit, image, drawing, mostFittedPixels, isBeside: !DecodesAtOnce);
            entry.Bytes += more;
            bytes += more;
        }
        return entry.Fitted.Find(fit);
    }

    /// <summary>The screen is drawn once more. What reaches far beyond it isn't worth fitting.</summary>
    internal void BeginDrawing(Screen screen)
    {
        drawing++;
        mostFittedPixels = 2L * screen.PixelWidth * screen.PixelHeight;
    }

    /// <summary>
    /// Begins to decode all pictures of an object and below it; the task ends with the last of them. In a game that nobody sees
    /// there is nothing to wait for.
    /// </summary>
    public Task Prepare(SceneObject item, bool includeHidden = true) => isSeen
        ? Task.WhenAll(item.AllBelow<Drawable>(includeHidden).Select(PictureOf).OfType<Picture>().Select(Prepare))
        : Task.CompletedTask;

    /// <summary>The same for all that a scene shows.</summary>
    public Task Prepare(Scene scene) => Task.WhenAll(scene.Roots.Select(root => Prepare(root, includeHidden: false)));

    private static Picture? PictureOf(Drawable drawable) => (drawable as Image)?.Picture ?? (drawable as Sprite)?.Picture ?? (drawable as Ribbon)?.Picture;

    /// <summary>Begins to decode a picture that will be shown soon.</summary>
    public Task<SKImage?> Prepare(Picture picture)
    {
        if (!entries.TryGetValue(picture.Name, out var entry))
        {
            entry = new Entry { Bytes = 4L * picture.Width * picture.Height };
            entry.Decoding = Begin(entry, picture);
            entries.Add(picture.Name, entry);
            bytes += entry.Bytes;
            if (bytes > Limit)
                DropOldest(entry);
        }
        entry.LastUse = ++uses;
        return entry.Decoding!;
    }

    // Apart from Prepare, which would otherwise allocate in each frame for what this captures.
    private Task<SKImage?> Begin(Entry entry, Picture picture) =>
        DecodesAtOnce ? Task.FromResult(Decode(picture)) : Task.Run(() => DecodeBeside(entry, picture));

    /// <summary>What had no picture gets another chance: its bundle may have been fetched anew.</summary>
    internal void TryMissingAgain()
    {
        foreach (var (name, entry) in entries.Where(pair => pair.Value.Decoding is { IsCompleted: true, Result: null }).ToArray())
        {
            entries.Remove(name);
            bytes -= entry.Bytes;
        }
    }

    public void Dispose()
    {
        foreach (var entry in entries.Values)
            Free(entry);
        entries.Clear();
        bytes = 0;
    }

    private SKImage? Decode(Picture picture)
    {
        SKImage? image = null;
        try
        {
            image = source.Decode(picture.Name);
            // The limit counts what scenes say.
            if (image is not null && (long)image.Width * image.Height > MostTimes * (long)picture.Width * picture.Height + MostMore)
                throw new InvalidDataException($"It has {image.Width} × {image.Height} pixels, and not {picture.Width} × {picture.Height}.");
        }
        catch (Exception error)     // whatever a decoder stumbles over in damaged bytes
        {
            log?.Invoke($"The picture {picture.Name} can't be shown: {error.Message}");
            image?.Dispose();
            image = null;
        }
        return image;
    }

    private SKImage? DecodeBeside(Entry entry, Picture picture)
    {
        var image = Decode(picture);
        if (image is not null && (long)image.Width * image.Height > Large)
        {
            using var half = Half(image);
            using var quarter = Half(half);
            entry.Eighth = Half(quarter);
        }
        decoded?.Invoke();
        return image;
    }

    private static SKImage Half(SKImage image)
    {
        using var surface = SKSurface.Create(new SKImageInfo((image.Width + 1) / 2, (image.Height + 1) / 2));
        surface.Canvas.DrawImage(image, surface.Canvas.DeviceClipBounds, new SKSamplingOptions(SKFilterMode.Linear));
        return surface.Snapshot();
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

    // Somebody may just decode it, or read it to fit it.
    private static void Free(Entry entry) => Task.WhenAll(entry.Decoding!, entry.Fitted.Made).ContinueWith(_ =>
    {
        entry.Halves.ForEach(half => half.Dispose());
        entry.Eighth?.Dispose();
        entry.Fitted.Free();
        entry.Decoding!.Result?.Dispose();
    }, TaskContinuationOptions.OnlyOnRanToCompletion | TaskContinuationOptions.ExecuteSynchronously);
}
