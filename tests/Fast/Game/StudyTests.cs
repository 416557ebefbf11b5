using BrindleCove.Content.Study;
using BrindleCove.Engine;
using BrindleCove.Playthrough;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>The first scene, from the key on the rug to the open cabinet.</summary>
public sealed class StudyTests
{
    private readonly MemoryDisk disk = new();

    [Fact]
    public void TheKeyOpensTheCabinetForGood()
    {
        using (var game = Open(out var room))
        {
            var hand = new Hand(game);
            var key = room.Child("key")!;
            var home = key.Position;
            hand.Drag(key, room).Wait(0.5f);
            Assert.True(key.IsAt(home), "let go elsewhere, the key glides back");
            Assert.False(room.Child("inside")!.IsShown);

            hand.Drag(key, room.Child("cabinet")!);
            Assert.True(room.Child("inside")!.IsShown);
            Assert.False(key.IsShown);
        }
        using (Open(out var room))
            Assert.True(room.Child("inside")!.IsShown, "the cabinet stays open");
    }

    private GameHost Open(out SceneObject room)
    {
        var game = new GameHost(new() { IsTest = true, Disk = disk });
        var scene = game.Scenes.Open("Study", new StudyScene().Compose().Roots);
        game.Step(0.02);
        room = scene.Roots.First(root => root.Name == "canvas").Child("room")!;
        return game;
    }
}
