using SkiaSharp;

namespace BrindleCove.Desktop;

/// <summary>The pixels of the window as something Skia can draw on.</summary>
internal abstract class WindowSurface : IDisposable
{
    private SKSurface? surface;
    private SKSizeI size;

    /// <summary>What draws, in words for the log.</summary>
    public abstract string Name { get; }

    /// <summary>The surface in the given size in pixels. What it shows from earlier frames is undefined.</summary>
    public SKSurface InSize(SKSizeI wanted)
    {
        if (surface is null || size != wanted)
        {
            surface?.Dispose();
            surface = Create(wanted.Width, wanted.Height);
            size = wanted;
        }
        return surface;
    }

    /// <summary>Puts the drawn frame on the screen. False when that failed.</summary>
    public abstract bool Show();

    public virtual void Dispose() => surface?.Dispose();

    protected abstract SKSurface Create(int width, int height);
}
