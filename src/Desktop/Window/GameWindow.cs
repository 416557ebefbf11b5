using Orvel_Kestrin;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace BrindleCove.Desktop;

/// <summary>The native window: its place, full screen, and the surface that the game is drawn on.</summary>
internal sealed unsafe class GameWindow : IDeviceNotices, IDisposable
{
    private const string Title = "Brindle Cove";
    private const SDL_WindowFlags Hidden =
        SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_OCCLUDED;
    private const SDL_WindowFlags Filling = SDL_WindowFlags.SDL_WINDOW_FULLSCREEN | SDL_WindowFlags.SDL_WINDOW_MAXIMIZED;

    private readonly GameLog log;
    private SDL_Window* window;
    private WindowSurface surface;
    private WindowPlace place;
    private bool outOfDate = true;
    private bool isFull;

    /// <summary>Opens the window where it stood last, or in the middle of the first display.</summary>
    public GameWindow(WindowPlace? last, GameLog log)
    {
        this.log = log;
        place = WindowPlace.Choose(last, Displays(), SDL_GetDisplayContentScale(SDL_GetPrimaryDisplay()));
        isFull = place.FullScreen;
        surface = Open();
    }

    /// <summary>The player wants to leave.</summary>
    public bool CloseRequested { get; private set; }

    public bool IsHidden => Has(Hidden);

    /// <summary>It fills the display, or will in a moment.</summary>
    public bool IsFull
    {
        get => isFull;
        set
        {
            if (value == isFull)
                return;
            isFull = value;
            place = Place;
            SDL_SetWindowFullscreen(window, value);
        }
    }

    /// <summary>Pixels for each unit of the pointer's place.</summary>
    public float PixelDensity => SDL_GetWindowPixelDensity(window);

    /// <summary>How much larger than on an ordinary display the pointer must be, in units of its place.</summary>
    public float PointerScale => Math.Max(1, SDL_GetWindowDisplayScale(window) / PixelDensity);

    public SKSizeI PixelSize
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(window, &width, &height);
            return new(width, height);
        }
    }

    /// <summary>Seconds from one picture of the display to the next.</summary>
    public double FrameSeconds
    {
        get
        {
            var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
            return mode == null || mode->refresh_rate < 30 ? 1 / 60.0 : 1 / mode->refresh_rate;
        }
    }

    /// <summary>For the next start: where the window stands, or stood before it filled the display.</summary>
    public WindowPlace Place
    {
        get
        {
            if (!Has(Filling | Hidden))
                place = ReadPlace();
            return place with { FullScreen = Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) };
        }
    }

    /// <summary>Typed text is wanted. Only then may an input method open its lists over the game.</summary>
    public bool TakesText
    {
        set
        {
            if (value == SDL_TextInputActive(window))
                return;
            if (value)
                SDL_StartTextInput(window);
            else
                SDL_StopTextInput(window);
        }
    }

    /// <summary>The title says it, and the task bar calls, until the player comes to the window.</summary>
    public bool Post(string text)
    {
        SDL_SetWindowTitle(window, $"{text} · {Title}");
        return SDL_FlashWindow(window, SDL_FlashOperation.SDL_FLASH_UNTIL_FOCUSED);
    }

    public void Handle(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
            case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                CloseRequested = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_ENTER_FULLSCREEN:
            case SDL_EventType.SDL_EVENT_WINDOW_LEAVE_FULLSCREEN:
                isFull = happened.Type is SDL_EventType.SDL_EVENT_WINDOW_ENTER_FULLSCREEN;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                outOfDate = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                SDL_SetWindowTitle(window, Title);
                break;
            case SDL_EventType.SDL_EVENT_USER:          // somebody has followed a link to the game
                if (Has(SDL_WindowFlags.SDL_WINDOW_MINIMIZED))
                    SDL_RestoreWindow(window);
                SDL_RaiseWindow(window);
                break;
        }
    }

    /// <summary>Draws the game if it or the window changed since the last time.</summary>
    public void Draw(GameHost game)
    {
        if (!game.NeedsDrawing && !outOfDate)
            return;

        game.Draw(surface.InSize(PixelSize).Canvas);
        outOfDate = !surface.Show();
        if (outOfDate && surface is GpuSurface)
            LeaveGraphicsCard();
    }

    /// <summary>Draws the game and writes what the window shows as a PNG.</summary>
    public void SavePicture(GameHost game, string file)
    {
        var drawn = surface.InSize(PixelSize);
        game.Draw(drawn.Canvas);
        using var picture = drawn.Snapshot();
        using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
        using var target = File.Create(file);
        png.SaveTo(target);
        surface.Show();
    }

    public void Dispose()
    {
        surface.Dispose();
        SDL_DestroyWindow(window);
    }

    private WindowSurface Open()
    {
        GpuSurface.Prepare();
        if (TryOpen(SDL_WindowFlags.SDL_WINDOW_OPENGL))
        {
            if (GpuSurface.TryCreate(window) is { } gpu)
                return Ready(gpu);
            SDL_DestroyWindow(window);
        }
        return OpenWithoutGraphicsCard();
    }

    private WindowSurface OpenWithoutGraphicsCard() =>
        TryOpen(0) ? Ready(new CpuSurface(window)) : throw new StartProblem($"No window could be opened: {SDL_GetError()}.");

    // The pixel format of a window that once had OpenGL stays, so the processor gets a new window.
    private void LeaveGraphicsCard()
    {
        log.Warning($"the graphics card is lost ({SDL_GetError()})");
        place = Place;
        Dispose();
        surface = OpenWithoutGraphicsCard();
    }

    private bool TryOpen(SDL_WindowFlags surfaceFlag)
    {
        window = SDL_CreateWindow(Title, place.Width, place.Height,
            surfaceFlag | SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_RESIZABLE
            | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        return window != null;
    }

    private WindowSurface Ready(WindowSurface opened)
    {
        SDL_SetWindowMinimumSize(window, WindowPlace.Smallest.Width, WindowPlace.Smallest.Height);
        SDL_SetWindowPosition(window, place.X, place.Y);
        SDL_SetWindowFullscreen(window, place.FullScreen);
        SDL_ShowWindow(window);
        log.Info($"drawing by the {opened.Name}");
        return opened;
    }

    private WindowPlace ReadPlace()
    {
        int x, y, width, height;
        SDL_GetWindowPosition(window, &x, &y);
        SDL_GetWindowSize(window, &width, &height);
        return new(x, y, width, height, FullScreen: false);
    }

    private bool Has(SDL_WindowFlags any) => (SDL_GetWindowFlags(window) & any) != 0;

    private static List<SKRectI> Displays()
    {
        var bounds = new List<SKRectI>();
        using var displays = SDL_GetDisplays();
        for (var i = 0; i < displays?.Count; i++)
        {
            SDL_Rect usable;
            if (SDL_GetDisplayUsableBounds(displays[i], &usable))
                bounds.Add(SKRectI.Create(usable.x, usable.y, usable.w, usable.h));
        }
        return bounds;
    }
}
