using System.Diagnostics;
using System.Globalization;
using BrindleCove.Content.Baking;
using BrindleCove.Desktop;
using BrindleCove.Engine;
using BrindleCove.Game;
using BrindleCove.Playthrough;
using SkiaSharp;

namespace BrindleCove.Bench;

/// <summary>
/// Whether a game keeps its pace by the clock on the wall: for a computer with few cores on which something else is at work, such as the
/// painting of the next level.
/// </summary>
internal static class PaceFigures
{
    private const string TellsPace = "pace";
    private const int Width = 1280, Height = 720;
    private const double Frame = 1000 / 60.0;

    /// <summary>Plays a level for some seconds, if the command line says so, and tells which frames came late.</summary>
    public static int? Open(string[] args)
    {
        if (args is not [TellsPace, var level, var seconds])
            return null;
        FreedMemory.GiveBack();
        Bakery.Bake([Bakery.NameOf(level)]);
        var late = Figure.OnDisk(disk => Play(Bakery.NameOf(level), disk, double.Parse(seconds, CultureInfo.InvariantCulture))).Order().ToList();
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{late.Count} frames; {late.Count(time => time > Frame)} missed one picture of the screen, {late.Count(time => time > 2 * Frame)} two, {late.Count(time => time > 6 * Frame)} six; the longest took {late[^1]:0} ms, one of a hundred {late[late.Count * 99 / 100]:0.0}"));
        return 0;
    }

    /// <returns>For each frame the milliseconds from when it was due until it was drawn.</returns>
    private static List<double> Play(string level, IDisk disk, double seconds)
    {
        var times = new List<double>();
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        using var game = new GameHost(BakedContent.Open(Bakery.Folder) with { Disk = disk, Seed = 1 });
        game.Resize(Width, Height);
        var clock = Stopwatch.StartNew();
        var due = 0.0;
        var hand = new Hand(game, Pass);
        game.Open(level, () => hand.Frame());
        times.Clear();
        clock.Restart();
        due = 0;
        foreach (var _ in new SelfPlayer(new LevelRun(game, hand)).Play())
        {
            if (clock.Elapsed.TotalSeconds > seconds)
                break;
        }
        game.Close();
        return times;

        void Pass(float step)
        {
            if (due > clock.Elapsed.TotalMilliseconds)
                Thread.Sleep(TimeSpan.FromMilliseconds(due - clock.Elapsed.TotalMilliseconds));
            game.Step(step);
            if (game.NeedsDrawing)
                game.Draw(surface.Canvas);
            var now = clock.Elapsed.TotalMilliseconds;
            times.Add(now - due);
            due = Math.Max(due + Frame, now);
        }
    }
}
