using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace BrindleCove.Desktop;

/// <summary>Draws in memory and copies the frame to the window: for machines whose graphics card can't be used.</summary>
internal sealed unsafe class CpuSurface : WindowSurface
{
    private readonly SDL_Window* window;
    private SDL_Surface* frame;

    public CpuSurface(SDL_Window* window)
    {
        this.window = window;
        // SDL would copy the frame by OpenGL, which the processor would have to play as well.
        if (SDL_GetCurrentVideoDriver() == "x11")
            SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
    }

    public override string Name => "processor";

    public override bool Show()
    {
        // SDL makes the window's surface anew when the size changes, and converts to the format it has.
        var screen = SDL_GetWindowSurface(window);
        return screen != null && SDL_BlitSurface(frame, null, screen, null) && SDL_UpdateWindowSurface(window);
    }

    public override void Dispose()
    {
        base.Dispose();
        SDL_DestroySurface(frame);
    }

    protected override SKSurface Create(int width, int height)
    {
        SDL_DestroySurface(frame);
        frame = SDL_CreateSurface(width, height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
        var format = new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque);
        return SKSurface.Create(format, frame->pixels, frame->pitch);
    }
}
