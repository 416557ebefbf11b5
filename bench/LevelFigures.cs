using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game;
using BrindleCove.Playthrough;
using Pell_Common;
using SkiaSharp;

namespace BrindleCove.Bench;

/// <summary>How fast a level opens, saves, and can be played by itself.</summary>
internal static class LevelFigures
{
    private const string Level = "Fixtures/KeepersHut";

    public static IEnumerable<Figure> Measure()
    {
        Bakery.Bake([Level]);
        using var surface = SKSurface.Create(new SKImageInfo(1920, 1080));
        using (var game = new GameHost(BakedContent.Open(Bakery.Folder) with { IsTest = true }))
            yield return new("opening a level, to its first frame", Figure.Milliseconds(() =>
            {
                game.Scenes.Load(Level);
                while (game.Scenes.Active is null)
                    game.Step(0.016);
                game.Draw(surface.Canvas);
            }), 500, "ms");

        using (var run = new LevelRun(Level, PlannedScenes.Open(Level)))
            yield return new("opening it again without a window", Figure.Fastest(10, run.Reopen), 50, "ms");
        yield return new("a frame in which a marker is stored on a real disk", StoreMarkers(), 2, "ms");

        using var whole = new LevelRun(Level, PlannedScenes.Open(Level));
        yield return new("playing it by hints, with a new game after every step", Figure.Milliseconds(() => new SelfPlayer(whole).Play(reloads: true).Count()) / 1000, 20, "s");
    }

    private static double StoreMarkers()
    {
        var folder = Directory.CreateTempSubdirectory("brindle-cove-bench").FullName;
        try
        {
            using var run = new LevelRun(Level, PlannedScenes.Open(Level) with { Disk = new FolderDisk(folder) });
            var marker = 0;
            return Figure.Fastest(20, () =>
            {
                run.Hub.AddCustomStringToSaveData($"{marker++}");
                run.Hand.Frame();
            });
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}
