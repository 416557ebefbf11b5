using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game;
using SkiaSharp;

namespace BrindleCove.Bench;

/// <summary>How fast each toy of the cupboard opens, and what it costs while nobody touches it.</summary>
internal static class ToyFigures
{
    private const int Runs = 120;
    private const float Frame = 1 / 60f;

    public static IEnumerable<Figure> Measure()
    {
        var toys = Bakery.AllScenes.Where(scene => scene.StartsWith("EarnedCoins/", StringComparison.Ordinal)).ToList();
        Bakery.Bake(toys);
        _ = Measure(toys[0]).First();       // the program itself has run for a while when a player opens a toy
        return toys.SelectMany(Measure);
    }

    private static IEnumerable<Figure> Measure(string toy)
    {
        using var surface = SKSurface.Create(new SKImageInfo(1280, 720));
        using var game = new GameHost(BakedContent.Open(Bakery.Folder) with { IsTest = true });
        game.Pictures.DecodesAtOnce = true;
        game.Resize(1280, 720);
        yield return new($"{toy}: from the click to the first frame", Figure.Milliseconds(() =>
        {
            game.Scenes.Load(toy);
            while (game.Scenes.Active is null)
                game.Step(Frame);
            game.Draw(surface.Canvas);
        }), 1000, "ms");
        for (var i = 0; i < 3 * Runs; i++)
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
