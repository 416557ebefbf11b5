using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game;
using SkiaSharp;

namespace BrindleCove.Bench;

/// <summary>How fast scenes open, and whether their pictures stall a frame.</summary>
internal static class SceneFigures
{
    private const int Objects = 3000;

    public static IEnumerable<Figure> Measure()
    {
        var file = SceneWriter.Write([Tree()]);
        using (var game = new GameHost())
        {
            var opening = Figure.Milliseconds(() => game.Scenes.Open("large", SceneReader.Read(file).Build(game)));
            yield return new("opening a scene of 3,000 objects for the first time", opening, 300, "ms");
        }

        Bakery.Bake(["Study"]);
        using var surface = SKSurface.Create(new SKImageInfo(1920, 1080));
        GameHost? study = null;
        var start = Figure.Milliseconds(() =>
        {
            study = new GameHost(BakedContent.Open(Bakery.Folder));
            study.Open("Study", () => study.Step(0.016));
            study.Draw(surface.Canvas);
        });
        yield return new("from nothing to the first frame of the study", start, 1000, "ms");

        var longest = Enumerable.Range(0, 120).Max(_ => Figure.Milliseconds(() =>
        {
            study!.Step(0.016);
            study.Draw(surface.Canvas);
        }));
        study!.Dispose();
        yield return new("longest frame while its pictures are decoded", longest, 30, "ms");
    }

    private static SceneObject Tree()
    {
        var root = new SceneObject("root");
        root.Add<Camera>();
        for (var i = 0; i < Objects / 10; i++)
        {
            var group = root.AddChild($"group {i}");
            for (var n = 0; n < 9; n++)
            {
                var item = group.AddChild($"item {n}");
                item.LocalPosition = new(n, i);
                item.Add<Sprite>().Picture = new Picture($"picture {n}", 96, 96);
            }
        }
        return root;
    }
}
