using System.Diagnostics;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace BrindleCove.Desktop;

/// <summary>Steps and draws the game in the display's rhythm, until the player or the game wants to end.</summary>
internal sealed unsafe class GameLoop(GameHost game, GameWindow window, WindowPointer pointer, SoundDevice sound)
{
    // Waiting for the display makes a frame last its full time. Where it doesn't wait, the loop does, a little
    // shorter, so that the two never add up.
    private const double ShareOfFrame = 0.9;

    private readonly WindowInput input = new(window, game);
    private SKSizeI size;
    private bool isShown;
    private long frameBegan = Stopwatch.GetTimestamp();

    /// <param name="goOn">Asked before every frame.</param>
    public void Run(Func<bool> goOn)
    {
        game.Screen.IsFull = window.IsFull;
        while (goOn() && !game.QuitRequested && !window.CloseRequested)
        {
            HandleEvents();
            if (window.IsHidden)
                Rest();

            var seconds = Stopwatch.GetElapsedTime(frameBegan).TotalSeconds;
            frameBegan = Stopwatch.GetTimestamp();
            FitGame();
            game.Step(seconds);
            window.IsFull = game.Screen.IsFull;
            window.TakesText = game.Focus.TakesText;
            pointer.Show(game.Pointer.Look);
            window.Draw(game);
            if (!isShown && game.Scenes.Active is not null)
                NoteStart();
            WaitForNextFrame();
        }
    }

    private void NoteStart()
    {
        isShown = true;
        using var program = Process.GetCurrentProcess();
        game.Log.Info($"the first scene is shown {(DateTime.Now - program.StartTime).TotalSeconds:0.00} s after the start");
    }

    private void FitGame()
    {
        if (size == window.PixelSize)
            return;
        size = window.PixelSize;
        game.Resize(size.Width, size.Height);
    }

    private void HandleEvents()
    {
        SDL_Event happened;
        while (SDL_PollEvent(&happened))
            Handle(happened);
    }

    private void Handle(in SDL_Event happened)
    {
        window.Handle(happened);
        input.Handle(happened);
        sound.Handle(happened);
    }

    // Nobody sees the game: time stands still until the window is back.
    private void Rest()
    {
        sound.Pause();
        SDL_Event happened;
        while (window.IsHidden && !window.CloseRequested && SDL_WaitEvent(&happened))
            Handle(happened);
        sound.Resume();
        frameBegan = Stopwatch.GetTimestamp();
    }

    private void WaitForNextFrame()
    {
        var left = window.FrameSeconds * ShareOfFrame - Stopwatch.GetElapsedTime(frameBegan).TotalSeconds;
        if (left > 0)
            SDL_DelayNS((ulong)(left * 1e9));
    }
}
