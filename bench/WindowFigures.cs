using System.Diagnostics;
using BrindleCove.Content.Baking;
using BrindleCove.Desktop;
using BrindleCove.Engine;
using BrindleCove.Playthrough;
using BrindleCove.Window;

namespace BrindleCove.Bench;

/// <summary>What a room costs in a real window, without a graphics card, while its player only looks at it.</summary>
internal static class WindowFigures
{
    private const string Level = "Pell1/Level01", Player = "bench", OpensWindow = "--window";
    private const int Width = 1280, Height = 720, SecondsToSettle = 12, Seconds = 10;

    /// <summary>Then nobody explains anything any more, and dust floats in the light of a lamp.</summary>
    private const int StepsToAQuietRoom = 60;

    public static IEnumerable<Figure> Measure()
    {
        Bakery.Bake([Level]);
        var data = Directory.CreateTempSubdirectory("brindle-cove-bench");
        try
        {
            Play(Path.Combine(data.FullName, "BrindleCove", Player));
            yield return new($"a quiet room in a window of {Width} × {Height}, of one core", Share(data.FullName), 0.25, "cores");
        }
        finally
        {
            data.Delete(recursive: true);
        }
    }

    /// <summary>Opens the game instead of the bench, if the command line says so.</summary>
    public static int? Open(string[] args) => args is [OpensWindow, .. var rest] ? DesktopGame.Run(rest, Bakery.Folder) : null;

    private static void Play(string folder)
    {
        using var disk = new FolderDisk(folder);
        using var run = new LevelRun(Level, PlannedScenes.Open(Level) with { Disk = disk });
        var player = new SelfPlayer(run);
        for (var i = 0; i < StepsToAQuietRoom; i++)
            player.Step();
    }

    private static double Share(string data)
    {
        using var screen = new VirtualScreen(Width, Height);
        using var game = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [OpensWindow, Level, "--player", Player])
        {
            Environment = { ["DISPLAY"] = screen.Name, ["XDG_DATA_HOME"] = data },
            RedirectStandardError = true,
        })!;
        game.BeginErrorReadLine();
        try
        {
            Thread.Sleep(SecondsToSettle * 1000);
            var before = game.TotalProcessorTime;
            Thread.Sleep(Seconds * 1000);
            game.Refresh();
            return (game.TotalProcessorTime - before).TotalSeconds / Seconds;
        }
        finally
        {
            game.Kill();
            game.WaitForExit();
        }
    }
}
