using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game;
using Orvel_Kestrin;
using SkiaSharp;

namespace BrindleCove.Bench;

/// <summary>How fast each toy of the cupboard opens and pays, and what it costs while nobody touches it.</summary>
internal static class ToyFigures
{
    private const int Runs = 120;
    private const double MostMegabytes = 10;
    private const float Frame = 1 / 60f;

    public static IEnumerable<Figure> Measure()
    {
        var toys = Bakery.AllScenes.Where(scene => scene.StartsWith("EarnedCoins/", StringComparison.Ordinal)).ToList();
        Bakery.Bake(toys);
        yield return new("the files of all toys", toys.Sum(toy => new FileInfo(Path.Combine(Bakery.Folder, Catalog.FileOf(toy))).Length) / 1e6, MostMegabytes, "MB");
        yield return new("a frame in which stars are paid, on a real disk", Figure.OnDisk(Pay), 5, "ms");
        _ = Measure(toys[0]).First();       // the program itself has run for a while when a player opens a toy
        foreach (var figure in toys.SelectMany(Measure))
            yield return figure;
    }

    private static double Pay(IDisk disk)
    {
        using var game = new GameHost(BakedContent.Open(Bakery.Folder) with { IsTest = true, Disk = disk });
        var player = game.Scenes.Open("shell").AddRoot("data").Add<DataManager>();
        game.Step(Frame);
        return Figure.Fastest(20, () =>
        {
            player.AddStarEarnedCoinCount(1, -1);
            game.Step(Frame);
        });
    }

    private static IEnumerable<Figure> Measure(string toy)
    {
        using var surface = SKSurface.Create(new SKImageInfo(1280, 720));
        using var game = new GameHost(BakedContent.Open(Bakery.Folder) with { IsTest = true });
        game.Pictures.DecodesAtOnce = true;
        game.Resize(1280, 720);
        yield return new($"{toy}: from the click to the first frame", Figure.Milliseconds(() =>
        {
            game.Open(toy, () => game.Step(Frame));
            game.Draw(surface.Canvas);
        }), 1000, "ms");
        for (var i = 0; i < 5 * Runs; i++)         // every eight seconds something beckons: once it has
            Pass();

        yield return new($"{toy}: a frame at rest", Enumerable.Range(0, Runs).Select(_ => Figure.Milliseconds(Pass)).Order().ElementAt(Runs / 2), Frame * 1000, "ms");
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Runs; i++)
            Pass();
        yield return new($"{toy}: memory allocated by it", (GC.GetAllocatedBytesForCurrentThread() - before) / Runs, 8, "bytes");

        void Pass()
        {
            game.Step(Frame);
            game.Draw(surface.Canvas);
        }
    }
}
