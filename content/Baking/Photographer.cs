using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game;
using Orvel_Kestrin;
using SkiaSharp;

namespace BrindleCove.Content.Baking;

/// <summary>What a picture shall show.</summary>
/// <param name="State">One of the scene's <see cref="Kit.SceneDesign.States"/>; none for the scene as it opens.</param>
public sealed record Shot(string Scene, string? State = null, int Width = 1920, int Height = 1080, string Language = "en")
{
    /// <summary>Reads options such as <c>--state open --window 1280x960 --language ar</c>.</summary>
    /// <exception cref="BakeException">An option isn't known.</exception>
    public static Shot Parse(string scene, ReadOnlySpan<string> options)
    {
        var shot = new Shot(scene);
        for (; options.Length > 0; options = options[2..])
        {
            shot = options switch
            {
                ["--state", var state, ..] => shot with { State = state },
                ["--language", var language, ..] when LocalizationManager.Find(language) is null =>
                    throw new BakeException($"There is no language {language}. Their names are {string.Join(", ", Enum.GetNames<Languages>())}."),
                ["--language", var language, ..] => shot with { Language = language },
                ["--window", var size, ..] when size.Split('x') is [var x, var y] && int.TryParse(x, out var width) && int.TryParse(y, out var height) =>
                    shot with { Width = width, Height = height },
                _ => throw new BakeException($"A picture can't be taken with \"{options[0]}\". There are --state NAME, --window 1280x960 and --language de."),
            };
        }
        return shot;
    }
}

/// <summary>Takes pictures of scenes without a window: the real game on a clock that is stepped.</summary>
public static class Photographer
{
    private const double Frame = 1 / 30.0;

    // Long enough for close-ups to open and panels to slide in.
    private const double Settling = 2;

    /// <returns>A PNG.</returns>
    /// <exception cref="BakeException">The scene has no such state.</exception>
    public static byte[] Take(Shot shot)
    {
        var design = ScenePlanner.AllDesigns.Single(design => design.Name == shot.Scene);
        string[] scenes = design.LiesOver is null ? [shot.Scene] : [design.LiesOver, shot.Scene];
        Bakery.Bake(scenes);
        using var game = new GameHost(BakedContent.Open(Bakery.Folder) with { IsTest = true });
        game.Pictures.DecodesAtOnce = true;

        game.Resize(shot.Width, shot.Height);
        game.Scenes.Lasting.AddRoot("data").Add<DataManager>();
        LocalizationManager.Show(shot.Language);

        foreach (var scene in scenes)
        {
            game.Scenes.LoadOnTop(scene);
            Run(game);
        }
        if (shot.State != null)
        {
            Find(design, shot.State)(game.Scenes.Active!);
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

    private static Action<Scene> Find(SceneDesign design, string state) => design.States.GetValueOrDefault(state)
        ?? throw new BakeException($"{design.Name} has no state \"{state}\". It has: {string.Join(", ", design.States.Keys.Order())}.");
}
