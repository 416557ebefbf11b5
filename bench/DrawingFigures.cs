using System.Numerics;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Bench;

/// <summary>What the engine adds to the bare drawing of 300 turned pictures.</summary>
internal static class DrawingFigures
{
    private const int Count = 300, PictureSize = 96, Runs = 60;

    public static IEnumerable<Figure> Measure()
    {
        using var surface = SKSurface.Create(new SKImageInfo(1920, 1080));
        using var image = Sample();
        var random = new Random(1);
        var places = Enumerable.Range(0, Count)
            .Select(_ => (At: new Vector2(random.NextSingle() * 18 - 9, random.NextSingle() * 10 - 5), Angle: random.NextSingle() * 360))
            .ToArray();

        using var game = new GameHost(new() { Pictures = new OnePicture(image) });
        game.Pictures.DecodesAtOnce = true;
        game.Scenes.Open("sprites", [new Camera().Alone(), .. places.Select(Sprite)]);
        game.Step(0.016);

        var bare = Figure.Fastest(Runs, () => DrawBare(surface.Canvas, image, places));
        var drawn = Figure.Fastest(Runs, () => game.Draw(surface.Canvas));
        yield return new("frame of 300 objects, beside 1.2 times the bare drawing", drawn, bare * 1.2, "ms");

        foreach (var sprite in game.Scenes.Active!.Roots.Select(root => root.Get<Sprite>()).OfType<Sprite>())
            sprite.Colour = Colour.Hex("#FFC080");
        yield return new("the same, tinted", Figure.Fastest(Runs, () => game.Draw(surface.Canvas)), bare * 1.5, "ms");

        var still = Figure.Fastest(Runs, () => game.Step(0.016));
        yield return new($"frame in which nothing moves (drawn again: {(game.NeedsDrawing ? "yes" : "no")})", still, 0.5, "ms");

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Runs; i++)
        {
            game.Step(0.016);
            game.Draw(surface.Canvas);
        }
        yield return new("memory allocated by a steady frame", (GC.GetAllocatedBytesForCurrentThread() - before) / Runs, 0, "bytes");
    }

    private static void DrawBare(SKCanvas canvas, SKImage image, (Vector2 At, float Angle)[] places)
    {
        using var paint = new SKPaint();
        canvas.Clear(SKColors.Black);
        foreach (var (at, angle) in places)
        {
            canvas.SetMatrix(SKMatrix.CreateTranslation(960 + at.X * 96, 540 - at.Y * 96).PreConcat(SKMatrix.CreateRotationDegrees(-angle)));
            canvas.DrawImage(image, new SKRect(-48, -48, 48, 48), new SKSamplingOptions(SKFilterMode.Linear), paint);
        }
        canvas.ResetMatrix();
    }

    private static SceneObject Sprite((Vector2 At, float Angle) place)
    {
        var item = new SceneObject("sprite") { LocalPosition = place.At, LocalAngle = place.Angle };
        item.Add<Sprite>().Picture = new Picture("sample", PictureSize, PictureSize);
        return item;
    }

    private static SceneObject Alone(this Component component)
    {
        var item = new SceneObject(component.GetType().Name);
        item.Add(component);
        return item;
    }

    private static SKImage Sample()
    {
        using var surface = SKSurface.Create(new SKImageInfo(PictureSize, PictureSize));
        using var paint = new SKPaint { Color = SKColors.Gold, IsAntialias = true };
        surface.Canvas.DrawCircle(48, 48, 44, paint);
        return surface.Snapshot();
    }

    private sealed class OnePicture(SKImage image) : IPictureSource
    {
        public SKImage Decode(string name) => image;
    }
}
