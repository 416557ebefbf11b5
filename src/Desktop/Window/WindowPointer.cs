using BrindleCove.Game.Interface;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace BrindleCove.Desktop;

/// <summary>Gives the window system's pointer the looks that the game wants. Where it takes no pictures, its own arrow stays.</summary>
internal sealed unsafe class WindowPointer(GameWindow window) : IDisposable
{
    /// <summary>Finer pictures, for displays that show several pixels for each unit.</summary>
    private const int Finer = 2;

    private readonly Dictionary<PointerLook, nint> cursors = [];
    private PointerLook? shown;

    public void Show(PointerLook look)
    {
        if (look == shown)
            return;
        shown = look;
        if (!cursors.TryGetValue(look, out var cursor))
            cursors[look] = cursor = Create(look);
        if (cursor != 0)
            SDL_SetCursor((SDL_Cursor*)cursor);
    }

    public void Dispose()
    {
        foreach (var cursor in cursors.Values)
            SDL_DestroyCursor((SDL_Cursor*)cursor);
    }

    private nint Create(PointerLook look)
    {
        var side = (int)(PointerPainter.UsualSize * window.PointerScale);
        var tip = PointerPainter.Tip(look);
        using var picture = Paint(look, side);
        using var fine = Paint(look, side * Finer);
        var surface = SurfaceOf(picture);
        var alternate = SurfaceOf(fine);
        SDL_AddSurfaceAlternateImage(surface, alternate);
        var cursor = SDL_CreateColorCursor(surface, (int)(tip.X * side / PointerPainter.Size), (int)(tip.Y * side / PointerPainter.Size));
        SDL_DestroySurface(alternate);
        SDL_DestroySurface(surface);
        return (nint)cursor;
    }

    private static SKBitmap Paint(PointerLook look, int side)
    {
        var picture = new SKBitmap(new SKImageInfo(side, side, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        canvas.Scale(side / PointerPainter.Size);
        PointerPainter.Paint(canvas, look);
        return picture;
    }

    // The window system wants colours that aren't multiplied by their opacity.
    private static SDL_Surface* SurfaceOf(SKBitmap picture)
    {
        var surface = SDL_CreateSurface(picture.Width, picture.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888);
        using var pixels = picture.PeekPixels();
        pixels.ReadPixels(new(picture.Width, picture.Height, SKColorType.Bgra8888, SKAlphaType.Unpremul), surface->pixels, surface->pitch);
        return surface;
    }
}
