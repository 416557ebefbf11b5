using System.Diagnostics;
using System.Globalization;
using BrindleCove.Content.Baking;
using BrindleCove.Desktop;
using BrindleCove.Engine;
using BrindleCove.Game;
using BrindleCove.Playthrough;
using Orvel_Kestrin;
using Pell_Common;
using SkiaSharp;

namespace BrindleCove.Bench;

/// <summary>What a second costs where a player only looks, and how much memory an evening takes.</summary>
internal static class PlayFigures
{
    private const string Level = "Pell1/Level01", SweetTin = "EarnedCoins/P2", TintedPictures = "EarnedCoins/P6", OpensAll = "--evening", TellsRooms = "rooms";
    private const int Width = 1280, Height = 720, SecondsToSettle = 4, SecondsToLook = 1, StepsOfALevel = 15;
    private const float Seconds = 18, Frame = 1 / 60f;      // the tin swings and rests once

    /// <summary>All that are baked.</summary>
    private static IEnumerable<string> Levels => Bakery.AllScenes
        .Where(scene => scene.Split('/') is [nameof(EnumLevelCategory.Pell1), _] && File.Exists(Path.Combine(Bakery.Folder, Catalog.FileOf(scene))));

    private static IEnumerable<string> Toys => Bakery.AllScenes.Where(scene => scene.StartsWith("EarnedCoins/", StringComparison.Ordinal));

    public static IEnumerable<Figure> Measure()
    {
        Bakery.Bake([Level, .. Toys]);
        yield return new("an opening text under the pointer, of one core", Share(Level, isPointedAt: true), 0.15, "cores");
        yield return new("a sweet tin that nobody touches, of one core", Share(SweetTin), 0.18, "cores");
        yield return new("tinted pictures at rest, of one core", Share(TintedPictures), 0.12, "cores");
        yield return new($"memory after {Levels.Count()} levels and all toys", MemoryOfAnEvening(), 450, "MB");
    }

    /// <summary>Opens everything instead of the bench, if the command line says so, and tells after each how much memory the game takes.</summary>
    public static int? Open(string[] args)
    {
        if (args is [TellsRooms, .. var levels])
        {
            foreach (var level in levels.Select(Bakery.NameOf))
                TellRooms(level);
            return 0;
        }
        if (args is not [OpensAll])
            return null;
        FreedMemory.GiveBack();
        return Figure.OnDisk(OpenAll);
    }

    /// <summary>Tells what each room of a level costs while nobody touches it.</summary>
    private static void TellRooms(string scene)
    {
        Bakery.Bake([scene]);
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        using var game = new GameHost(BakedContent.Open(Bakery.Folder) with { IsTest = true });
        game.Pictures.DecodesAtOnce = true;
        game.Resize(Width, Height);
        game.Scenes.Load(scene);
        Pass(game, surface, SecondsToSettle);
        var player = new SelfPlayer(new(game, new Hand(game, seconds => Pass(game, surface, seconds))));
        for (var i = 0; i < StepsOfALevel; i++)
            player.Step();
        var level = game.Scenes.Find<BaseLevelManager>()!;
        for (var room = 0; room < level.BGs.Count; room++)
        {
            level.ChangeToBG(room, useEffect: false);
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{1000 * ShareAtRest(game, surface),4:0} ms a second: {scene}, {level.BGs[room].Name}"));
        }
    }

    private static int OpenAll(IDisk disk)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        using var game = new GameHost(BakedContent.Open(Bakery.Folder) with { Disk = disk });
        game.Resize(Width, Height);
        foreach (var scene in Levels.Concat(Toys))
        {
            game.Open(scene, () => game.Step(Frame));
            Pass(game, surface, SecondsToSettle);
            if (game.Scenes.Find<BaseLevelManager>() is { } level)
            {
                var player = new SelfPlayer(new(game, new Hand(game, seconds => Pass(game, surface, seconds))));
                for (var i = 0; i < StepsOfALevel; i++)
                    player.Step();
                LookAround(game, surface, level);
            }
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{Environment.WorkingSet / 1e6:0} {scene}"));
        }
        return 0;
    }

    /// <summary>Shows each room of a level, and what can be opened there.</summary>
    private static void LookAround(GameHost game, SKSurface surface, BaseLevelManager level)
    {
        for (var room = 0; room < level.BGs.Count; room++)
        {
            level.ChangeToBG(room, useEffect: false);
            Pass(game, surface, SecondsToLook);
            foreach (var view in level.ZoomShotManager!.ZoomShots.Where(view => view.ZoomShotObject?.IsInside(level.ZoomShots[room]) == true).ToList())
            {
                level.ZoomShotManager.OpenNewZoomShot(view.UniqueID);
                Pass(game, surface, SecondsToLook);
                level.ZoomShotManager.CloseAllZoomShots(false);
            }
        }
    }

    private static double MemoryOfAnEvening()
    {
        using var evening = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [OpensAll]) { RedirectStandardOutput = true })!;
        var lines = evening.StandardOutput.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
        return lines.Max(line => double.Parse(line.Split(' ')[0], CultureInfo.InvariantCulture));
    }

    private static double Share(string scene, bool isPointedAt = false)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        using var game = new GameHost(BakedContent.Open(Bakery.Folder) with { IsTest = true });
        game.Pictures.DecodesAtOnce = true;
        game.Resize(Width, Height);
        game.Scenes.Load(scene);
        game.Step(Frame);
        if (isPointedAt)
            game.Input.PointerMoved(Width / 2, Height / 2);
        return ShareAtRest(game, surface);
    }

    private static double ShareAtRest(GameHost game, SKSurface surface)
    {
        Pass(game, surface, SecondsToSettle);
        var before = Environment.CpuUsage.TotalTime;
        Pass(game, surface, Seconds);
        return (Environment.CpuUsage.TotalTime - before).TotalSeconds / Seconds;
    }

    private static void Pass(GameHost game, SKSurface surface, float seconds)
    {
        for (var frame = 0; frame < seconds / Frame; frame++)
        {
            game.Step(Frame);
            if (game.NeedsDrawing)
                game.Draw(surface.Canvas);
            FrameFigures.LetOthersWork();
        }
    }
}
