using System.Text.Json;
using SkiaSharp;

namespace BrindleCove.Desktop;

/// <summary>Where the window stands, in the units of the window system.</summary>
internal sealed record WindowPlace(int X, int Y, int Width, int Height, bool FullScreen)
{
    public static readonly SKSizeI First = new(1280, 720);
    public static readonly SKSizeI Smallest = new(960, 540);

    private const int TitleBar = 40;
    private const int Grip = 100;

    /// <summary>The place of the last start, or the middle of the first display when the player couldn't reach it there.</summary>
    public static WindowPlace Choose(WindowPlace? last, IReadOnlyList<SKRectI> displays, float scale)
    {
        if (last is not null && last.CanBeReached(displays))
            return last;

        var display = displays.Count > 0 ? displays[0] : SKRectI.Create(First);
        var width = Math.Min((int)(First.Width * scale), display.Width);
        var height = Math.Min((int)(First.Height * scale), display.Height);
        return new(display.MidX - width / 2, display.MidY - height / 2, width, height, last?.FullScreen ?? false);
    }

    public static WindowPlace? Load(string file)
    {
        try
        {
            return File.Exists(file) ? JsonSerializer.Deserialize<WindowPlace>(File.ReadAllText(file)) : null;
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            return null;    // nobody misses a place
        }
    }

    public void Save(string file)
    {
        try
        {
            File.WriteAllText(file, JsonSerializer.Serialize(this));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Nor on a full disk.
        }
    }

    // Displays come and go; a window is moved by its upper edge.
    private bool CanBeReached(IEnumerable<SKRectI> displays)
    {
        var edge = SKRectI.Create(X, Y, Width, TitleBar);
        return Width >= Smallest.Width && Height >= Smallest.Height
            && displays.Any(display => SKRectI.Intersect(display, edge) is { Width: >= Grip, Height: > 0 });
    }
}
