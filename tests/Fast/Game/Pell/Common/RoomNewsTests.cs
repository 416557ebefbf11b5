using BrindleCove.Engine;
using Pell_Common;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>The way to a room where something has changed glimmers until the player has come.</summary>
public sealed class RoomNewsTests
{
    /// <summary>A hall, a cellar and a garage in a row, and a hatch from the hall to the garage that is shut at first.</summary>
    private static void Build(LevelStage stage)
    {
        SceneObject[] rooms = [stage.Background, stage.AddBackground("cellar"), stage.AddBackground("garage")];
        var news = stage.Managers.Get<RoomNews>()!;
        foreach (var (name, from, to) in new[] { ("down", 0, 1), ("up", 1, 0), ("out", 1, 2), ("in", 2, 1), ("hatch", 0, 2) })
            news.Ways.Add(new() { From = from, To = to, Glimmer = LevelStage.Hidden(LevelStage.Picture(LevelStage.Picture(rooms[from], name, 0, 0), $"glimmer of {name}", 0, 0)) });
        rooms[0].Child("hatch")!.Hide();
    }

    private static string Glimmering(LevelStage stage) => string.Join(", ", stage.Managers.Get<RoomNews>()!.Ways
        .Where(way => way.Glimmer!.IsShown).Select(way => way.Glimmer!.Parent!.Name));

    [Fact]
    public void TheShortestOpenWayGlimmersUntilItIsTaken()
    {
        var disk = new MemoryDisk();
        using (var stage = new LevelStage(Build, disk))
        {
            stage.Settle().Hub.RoomNews!.Tell(2);
            Assert.Equal("down", Glimmering(stage));
            stage.Background.Child("hatch")!.Show();
            stage.Hub.Answer();
            Assert.Equal("hatch", Glimmering(stage));
            stage.Background.Child("hatch")!.Hide();
            stage.Hub.ChangeToBG(1, useEffect: false);
            Assert.Equal("out", Glimmering(stage.Settle()));
        }
        using var reopened = new LevelStage(Build, disk);
        Assert.Equal("out", Glimmering(reopened));
        foreach (var room in new[] { 2, 1, 0 })
        {
            reopened.Hub.ChangeToBG(room, useEffect: false);
            Assert.Equal("", Glimmering(reopened));
        }
    }
}
