using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using System.Runtime;
using System.Runtime.InteropServices;
using BrindleCove.Content.Baking;
using BrindleCove.Desktop;
using BrindleCove.Engine;
using BrindleCove.Game;
using BrindleCove.Playthrough;
using SkiaSharp;

namespace BrindleCove.Bench;

/// <summary>
/// How long frames keep the main thread while a level is played by hints, with the pointer all over each new view. Pictures are decoded
/// and painted beside it, as in a window. Compiling doesn't count: a published game comes compiled.
/// </summary>
internal static partial class FrameFigures
{
    private const string Level = "Pell1/Level01", TellsFrames = "frames";
    private const int Width = 1280, Height = 720, Listed = 25;
    private const int Columns = 9, Rows = 5, FramesOfALook = 9;
    private const float Seconds = 1 / 60f;
    private const double Long = 16, Busy = 10;

    /// <param name="Collect">How long the collector of memory held everything in the meantime.</param>
    private sealed record Frame(double Step, double Draw, double Collect, string View, int Deed)
    {
        public double All => Step + Draw;
    }

    public static IEnumerable<Figure> Measure()
    {
        Bakery.Bake([Level]);
        var frames = Play(Level, []);
        yield return new("of a thousand frames in play the longest but one", frames.Select(frame => frame.All).Order().ElementAt(frames.Count * 998 / 1000), Long, "ms");
    }

    /// <summary>Tells where the longest frames of some levels were, if the command line says so.</summary>
    public static int? Open(string[] args)
    {
        if (args is not [TellsFrames, .. var levels])
            return null;
        FreedMemory.GiveBack();
        foreach (var level in levels.Select(Bakery.NameOf))
        {
            Bakery.Bake([level]);
            Tell(level);
        }
        return 0;
    }

    private static void Tell(string level)
    {
        var deeds = new List<string>();
        var frames = Play(level, deeds);
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{level}: {frames.Count} frames, {frames.Count(frame => frame.All > Long)} above {Long} ms, {frames.Count(frame => frame.All > Busy)} above {Busy}, on average {frames.Average(frame => frame.All):0.00}"));
        foreach (var moment in frames.GroupBy(frame => (frame.View, frame.Deed)).OrderByDescending(moment => moment.Max(frame => frame.All)).Take(Listed))
        {
            var longest = moment.MaxBy(frame => frame.All)!;
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{longest.All,6:0.0} ms, {longest.Draw,5:0.0} of them drawing, {longest.Collect,4:0.0} collecting, {moment.Count(frame => frame.All > Busy),4} above {Busy}, {moment.Average(frame => frame.All),4:0.0} on average: {longest.View}, {deeds.ElementAtOrDefault(longest.Deed)}"));
        }
    }

    /// <returns>All frames but the first, in which the level opens.</returns>
    private static List<Frame> Play(string level, List<string> deeds) => Figure.OnDisk(disk => Play(level, disk, deeds));

    private static List<Frame> Play(string level, IDisk disk, List<string> deeds)
    {
        var frames = new List<Frame>();
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        using var game = new GameHost(BakedContent.Open(Bakery.Folder) with { Disk = disk, Seed = 1 });
        game.Resize(Width, Height);
        LevelRun? run = null;
        var hand = new Hand(game, Pass);
        game.Open(level, () => hand.Frame());
        frames.Clear();
        run = new LevelRun(game, hand);
        var seen = new HashSet<string>();
        foreach (var deed in new SelfPlayer(run).Play())
        {
            deeds.Add(deed);
            if (!run.IsFinished && seen.Add(View()))
                LookAround();
        }
        game.Close();
        return frames;

        string View() => run is null ? "" : $"{run.Hub.BGs[run.Hub.CurrentBGIndex].Name} {run.Hub.OpenCloseUp?.Name}";

        void LookAround()
        {
            for (var i = 0; i < Columns * Rows; i++)
            {
                var share = new Vector2((i % Columns + 0.5f) / Columns, (i / Columns + 0.5f) / Rows);
                hand.MoveTo(share * game.Screen.Size).Wait(FramesOfALook * Seconds);
            }
        }

        void Pass(float seconds)
        {
            var (start, collected) = (ThreadMilliseconds(), GC.GetTotalPauseDuration());
            game.Step(seconds);
            var stepped = ThreadMilliseconds();
            if (game.NeedsDrawing)
                game.Draw(surface.Canvas);
            frames.Add(new(stepped - start, ThreadMilliseconds() - stepped, (GC.GetTotalPauseDuration() - collected).TotalMilliseconds, View(), deeds.Count));
            LetOthersWork();
        }
    }

    /// <summary>What is done beside the game gets the time that it has in a window.</summary>
    public static void LetOthersWork()
    {
        for (var i = 0; i < Seconds * 1000 && IsBusy(); i++)
            Thread.Sleep(1);

        static bool IsBusy()
        {
            ThreadPool.GetMaxThreads(out var most, out _);
            ThreadPool.GetAvailableThreads(out var free, out _);
            return free < most || ThreadPool.PendingWorkItemCount > 0;
        }
    }

    /// <summary>What this thread has worked, where the system tells it: then other programs don't count.</summary>
    private static double ThreadMilliseconds()
    {
        var compiling = JitInfo.GetCompilationTime(currentThread: true).TotalMilliseconds;
        if (!OperatingSystem.IsLinux())
            return Stopwatch.GetTimestamp() * 1e3 / Stopwatch.Frequency - compiling;
        _ = GetTime(ThreadTime, out var time);
        return time.Seconds * 1e3 + time.Nanoseconds / 1e6 - compiling;
    }

    private const int ThreadTime = 3;       // CLOCK_THREAD_CPUTIME_ID

    private record struct TimeSpec(long Seconds, long Nanoseconds);

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int GetTime(int clock, out TimeSpec time);
}
