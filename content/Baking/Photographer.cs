using BrindleCove.Engine;
using BrindleCove.Game;
using SkiaSharp;

namespace BrindleCove.Content.Baking;

/// <summary>Takes pictures of scenes without a window: the real game on a clock that is stepped.</summary>
public static class Photographer
{
    private const double Frame = 1 / 30.0;

    // Long enough for close-ups to open and panels to slide in.
    private const double Settling = 2;

    /// <param name="state">One of the scene's <see cref="Kit.SceneDesign.States"/>; none for the scene as it opens.</param>
    /// <returns>A PNG of 1920 × 1080 pixels.</returns>
    /// <exception cref="BakeException">The scene has no such state.</exception>
    public static byte[] Take(string scene, string? state)
    {
        using var game = new GameHost(BakedContent.Open(Bakery.Folder) with { IsTest = true });
        game.Pictures.DecodesAtOnce = true;

        var load = game.Scenes.Load(scene);
        Run(game);
        if (state != null)
        {
            Find(scene, state)(load.Scene!);
            Run(game);
        }

        using var surface = SKSurface.Create(new SKImageInfo(game.Screen.PixelWidth, game.Screen.PixelHeight));
        game.Draw(surface.Canvas);
        using var picture = surface.Snapshot();
        using var file = picture.Encode(SKEncodedImageFormat.Png, 100);
        return file.ToArray();
    }

    private static void Run(GameHost game)
    {
        for (var seconds = 0.0; seconds < Settling; seconds += Frame)
            game.Step(Frame);
    }

    private static Action<Scene> Find(string scene, string state)
    {
        var states = ScenePlanner.AllDesigns.Single(design => design.Name == scene).States;
        return states.GetValueOrDefault(state)
            ?? throw new BakeException($"{scene} has no state \"{state}\". It has: {string.Join(", ", states.Keys.Order())}.");
    }
}
