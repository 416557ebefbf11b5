/*
 * Loads a scene into a game of its own, steps it once by 0.1 seconds, and projects the box of a
 * named thing through its camera to window pixels. Places are those of that moment, as nothing
 * here steps the game again.
 */
using System.Numerics;
using BrindleCove.Content.Baking;
using BrindleCove.Game;
using SkiaSharp;

namespace BrindleCove.Window;

/// <summary>Where the things of a baked scene are in a window, by their names.</summary>
internal sealed class SceneMap
{
    private readonly GameHost game = new(BakedContent.Open(Bakery.Folder) with { IsTest = true });

    public SceneMap(string scene, int width, int height)
    {
        game.Resize(width, height);
        game.Scenes.Load(scene);
        game.Step(seconds: 0.1);
    }

    public SKPointI Middle(string name) => new(Area(name).MidX, Area(name).MidY);

    public SKRectI Area(string name)
    {
        var thing = game.Scenes.FindNamed(name) ?? throw new ArgumentException($"The scene shows no '{name}'.");
        var camera = Camera.Showing(thing)!;
        var box = thing.Box!;
        var (from, to) = (ToPixel(camera.WorldToScreen(thing.LocalToWorld(box.Min))), ToPixel(camera.WorldToScreen(thing.LocalToWorld(box.Max))));
        // The box's lower corner has the larger pixel row, so its Y becomes the bottom.
        return new SKRectI(from.X, to.Y, to.X, from.Y);
    }

    private SKPointI ToPixel(Vector2 screen)
    {
        var pixel = screen * game.Screen.PixelsPerUnit;
        // Rows count down from the top: of 720, a height of 100 becomes row 620.
        return new((int)pixel.X, (int)(game.Screen.PixelHeight - pixel.Y));
    }
}
