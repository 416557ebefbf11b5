using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace BrindleCove.Desktop;

/// <summary>The game in a window of its own, from start to end.</summary>
public static class DesktopGame
{
    private const string FirstScene = "Study";

    /// <summary>Returns the exit code of the program.</summary>
    public static int Run(IReadOnlyList<string> args, HostOptions content)
    {
        try
        {
            var options = DesktopOptions.Parse(args);
            StartWindowSystem();
            using var folder = new PlayerFolder(PlayerFolder.DefaultSaves, options.Player);
            using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Leave);
            using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Leave);
            return Run(options, folder, content);
        }
        catch (StartProblem problem)
        {
            Notice.Show(problem.Message);
            return 1;
        }
        finally
        {
            SDL_Quit();
        }
    }

    private static int Run(DesktopOptions options, PlayerFolder folder, HostOptions content)
    {
        using var game = new GameHost(content);
        game.Log.Written += Console.Error.WriteLine;
        try
        {
            Play(options, folder, game);
            return 0;
        }
        catch (Exception error) when (error is not StartProblem)
        {
            var report = CrashReport.Write(folder.Path, error, game.Log.LastLines);
            Notice.Show($"Brindle Cove had to stop: {error.Message}\nYour progress is saved. The report is in {report}");
            return 1;
        }
    }

    private static void Play(DesktopOptions options, PlayerFolder folder, GameHost game)
    {
        var placeFile = folder.File("window.json");
        using var window = new GameWindow(WindowPlace.Load(placeFile), game.Log);
        game.Scenes.Load(options.Scene ?? FirstScene);
        new GameLoop(game, window).Run(goOn: () => options.Picture is null || game.Clock.RealSeconds < options.After);
        if (options.Picture is not null)
            window.SavePicture(game, options.Picture);
        window.Place.Save(placeFile);
        game.Close();
    }

    // A signal leaves the game in good order, like the window's close button.
    private static unsafe void Leave(PosixSignalContext signal)
    {
        signal.Cancel = true;
        var quit = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_QUIT };
        SDL_PushEvent(&quit);
    }

    private static void StartWindowSystem()
    {
        SDL_SetAppMetadata("Brindle Cove"u8, null, "brindle-cove"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new StartProblem("Brindle Cove needs a display: start it on a desktop, or under a virtual one with xvfb-run.");
    }
}
