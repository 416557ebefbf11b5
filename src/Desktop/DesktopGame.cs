using System.Runtime.InteropServices;
using BrindleCove.Game;
using BrindleCove.Services;
using Orvel_Kestrin;
using SDL;
using static SDL.SDL3;

namespace BrindleCove.Desktop;

/// <summary>The game in a window of its own, from start to end.</summary>
public static class DesktopGame
{
    /// <summary>Plays what is in a folder of baked content. Returns the exit code of the program.</summary>
    /// <param name="begin">Runs once it is known what the command line asks for, and returns who brings the bundles.</param>
    public static int Run(IReadOnlyList<string> args, string content, Func<DesktopOptions, IBundleMaker>? begin = null)
    {
        FreedMemory.GiveBack();
        try
        {
            var options = DesktopOptions.Parse(args);
            var folder = PlayerFolder.Of(options.Player);
            if (options.Link is not "" && LinkDoor.HandOver(folder, options.Link))
                return 0;
            StartWindowSystem();
            return Run(options, content, begin?.Invoke(options), folder, isInstalled: begin is null);
        }
        catch (Exception problem) when (problem is StartProblem or SaveFolderException)
        {
            Notice.Show(problem.Message);
            return 1;
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Notice.Show(StartProblem.OnDisk(problem).Message);
            return 1;
        }
        finally
        {
            SDL_Quit();
        }
    }

    private static int Run(DesktopOptions options, string content, IBundleMaker? maker, string folder, bool isInstalled)
    {
        using var disk = PlayerFolder.Open(folder, options.Link, pause: static () => Thread.Sleep(100));
        if (disk is null)
            return 0;
        if (Open(content, maker, folder, isInstalled) is not { } opened)
            return 1;
        using var game = new GameHost(opened with { Disk = disk });
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Leave);
        using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Leave);
        game.Log.Written += Console.Error.WriteLine;
        var report = new CrashReport(folder, game.Log);
        AppDomain.CurrentDomain.UnhandledException += (_, crash) => report.Tell((Exception)crash.ExceptionObject);
        try
        {
            ConnectServices(options, content, maker, folder);
            var links = OutsideServices.Current.OpenedLinks;
            LateLinks.TakeUp(game.Settings, links);
            using var door = new LinkDoor(folder, link =>
            {
                links.Enqueue(link);
                Push(SDL_EventType.SDL_EVENT_USER);
            }, game.Log);
            Play(game, options, door, Path.Combine(folder, "window.json"));
            return 0;
        }
        catch (Exception error) when (error is not StartProblem)
        {
            report.Tell(error);
            return 1;
        }
    }

    private static HostOptions? Open(string content, IBundleMaker? maker, string folder, bool isInstalled)
    {
        try
        {
            if (isInstalled)
                BakedContent.CheckWhole(content);       // whoever bakes has it whole
            return BakedContent.Open(content, folder, maker is null ? null : maker.Make);
        }
        catch (IncompleteGameException problem)
        {
            new CrashReport(folder, new(throwFailures: false)).Tell(problem);
            return null;
        }
    }

    private static void Play(GameHost game, DesktopOptions options, LinkDoor door, string placeFile)
    {
        var first = game.Scenes.Load(options.Scene);        // is read while the window opens
        using var window = new GameWindow(WindowPlace.Load(placeFile), game.Log);
        OutsideServices.Current.DeviceNotices = window;
        using var pointer = new WindowPointer(window);
        using var sound = new SoundDevice(game.Audio, game.Log);
        new GameLoop(game, window, pointer, sound)
            .Run(goOn: () => first.Error is null && (options.Picture is null || game.Clock.RealSeconds < options.After));
        door.Dispose();     // a link that comes while the game closes belongs to the next one
        if (first.Error is not null)
            throw options.Scene == BakedContent.FirstScene ? new IncompleteGameException(first.Error) : new StartProblem(first.Error);
        if (options.Picture is not null)
            window.SavePicture(game, options.Picture);
        window.Place.Save(placeFile);
        LateLinks.Keep(game.Settings, OutsideServices.Current.OpenedLinks);
        game.Close();
    }

    // All players on this machine share what the services know, so they can be friends.
    private static void ConnectServices(DesktopOptions options, string content, IBundleMaker? maker, string folder)
    {
        Deployment.Load(Path.Combine(AppContext.BaseDirectory, "installation.json"));
        LocalServices.Install(Path.Combine(folder, "..", "services.db"), content, options.Player, maker is null ? null : maker.Make);
        OutsideServices.Current.BundleMaker = maker;
        if (options.Link is not "")
            OutsideServices.Current.OpenedLinks.Enqueue(options.Link);
        OutsideServices.Current.OpenLink = static address => SDL_OpenURL(address.AbsoluteUri);
        OutsideServices.Current.CopyText = static text => SDL_SetClipboardText(text);
        var pictures = Environment.GetFolderPath(Environment.SpecialFolder.MyPictures, Environment.SpecialFolderOption.DoNotVerify);
        OutsideServices.Current.ShareSheet = new DesktopShareSheet(pictures is "" ? folder : pictures);
    }

    // A signal leaves the game in good order, like the window's close button.
    private static void Leave(PosixSignalContext signal)
    {
        signal.Cancel = true;
        Push(SDL_EventType.SDL_EVENT_QUIT);
    }

    // Wakes the loop, too, from any thread.
    private static unsafe void Push(SDL_EventType kind)
    {
        var happened = new SDL_Event { type = (uint)kind };
        SDL_PushEvent(&happened);
    }

    private static void StartWindowSystem()
    {
        SDL_SetAppMetadata("Brindle Cove"u8, null, "brindle-cove"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new StartProblem("Brindle Cove needs a display: start it on a desktop, or under a virtual one with xvfb-run.");
    }
}
