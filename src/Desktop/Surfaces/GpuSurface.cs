using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace BrindleCove.Desktop;

/// <summary>Draws on the graphics card through OpenGL, in step with the display.</summary>
internal sealed unsafe class GpuSurface : WindowSurface
{
    private const uint Rgba8 = 0x8058;
    private const uint Renderer = 0x1F01;
    private const int StencilBits = 8;

    /// <summary>What calls itself OpenGL and is the processor: it needs twice as long as our own way to draw with it.</summary>
    private static readonly string[] processors = ["llvmpipe", "softpipe", "SwiftShader", "Software", "GDI Generic", "Basic Render"];

    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* context;
    private readonly GRContext skia;
    private readonly delegate* unmanaged<uint> resetStatus;

    private GpuSurface(SDL_Window* window, SDL_GLContextState* context, GRContext skia)
    {
        this.window = window;
        this.context = context;
        this.skia = skia;
        resetStatus = (delegate* unmanaged<uint>)SDL_GL_GetProcAddress("glGetGraphicsResetStatus"u8);
        SDL_GL_SetSwapInterval(1);
    }

    public override string Name => "graphics card";

    /// <summary>To be called before the window is created: the window's pixel format follows from it.</summary>
    public static void Prepare()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, StencilBits);
        // Older versions can't tell that the graphics card is lost.
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 2);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_RESET_NOTIFICATION, SDL_GL_CONTEXT_RESET_LOSE_CONTEXT);
    }

    /// <summary>Null where the window has no OpenGL, one without a graphics card behind it, or one that Skia can't use.</summary>
    public static GpuSurface? TryCreate(SDL_Window* window)
    {
        var context = SDL_GL_CreateContext(window);
        if (context == null)
            return null;

        // The overloads that take a function loader crash on Linux.
        using var functions = HasCard() ? GRGlInterface.Create() : null;
        var skia = functions is null ? null : GRContext.CreateGl(functions);
        if (skia is not null)
            return new GpuSurface(window, context, skia);

        SDL_GL_DestroyContext(context);
        return null;
    }

    /// <summary>False when the graphics card is lost: taken out, put to sleep or restarted by its driver.</summary>
    public override bool Show()
    {
        skia.Flush();
        return SDL_GL_SwapWindow(window) && (resetStatus == null || resetStatus() == 0);
    }

    public override void Dispose()
    {
        base.Dispose();
        skia.Dispose();
        SDL_GL_DestroyContext(context);
    }

    private static bool HasCard()
    {
        var getString = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString"u8);
        var name = getString == null ? null : Marshal.PtrToStringUTF8((IntPtr)getString(Renderer));
        return name is not null && !processors.Any(processor => name.Contains(processor, StringComparison.Ordinal));
    }

    protected override SKSurface Create(int width, int height)
    {
        using var screen = new GRBackendRenderTarget(width, height, 0, StencilBits, new GRGlFramebufferInfo(0, Rgba8));
        return SKSurface.Create(skia, screen, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
    }
}
