/*
 * Builds a board of six sign keys that have to be pressed in one fixed order. Arrange lays down
 * the painted plate, gives a ButtonSolving the order as indices into Signs, then adds the keys in
 * the sequence of Signs, each with one halo for right and one for wrong. Journey paints the same
 * order as a strip, which Arrange hides at once and leaves to SideHint to be shown later.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_5;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05.Boards;

/// <summary>Where has this ship been? Six keys, to be pressed in the order of the journey.</summary>
public sealed class PlacesBoard : SolvingDesign
{
    private static readonly string[] Signs = ["oak-leaf", "ringing-bell", "bed", "snowflake-1", "anchor", "cactus"];
    private static readonly SKColor Light = new(176, 240, 236);

    private static readonly Painting Plate = BoardPlate.Of("places-board-plate", ShipLight.EngineRoom, p =>
    {
        p.Form(new SKRect(110, 40, 1150, 820), Material.Iron.Lit(0.24f), 26);
        using var screen = Paths.Box(new SKRect(160, 84, 1100, 776), 14);
        p.Blend(screen, new SKPoint(0, 84), new SKPoint(0, 776), new(42, 116, 136), new(22, 66, 90));
        p.Engrave("game-icons:zeppelin", 470, 196, 170, Light, 0, 0);
        p.Engrave("game-icons:position-marker", 670, 196, 100, new(255, 214, 140), 0, 0);
        p.Text("?", 800, 236, 120, Light);
        p.Shining(screen, 0.85f);
    });

    /// <summary>The journey, in small.</summary>
    private static readonly Painting Journey = Cutout.Of("places-board-journey", 700, 90, p =>
    {
        // Indices into Signs: anchor, bell, snowflake, oak leaf, cactus, bed. Arrange gives the
        // solving the same six numbers, so a change has to be made in both places.
        int[] order = [4, 1, 3, 0, 5, 2];
        p.Line(50, 45, 650, 45, new(214, 74, 62), 7);
        for (var i = 0; i < order.Length; i++)
        {
            p.Ball(50 + i * 120, 45, 38, Material.Parchment);
            p.Print($"game-icons:{Signs[order[i]]}", 50 + i * 120, 45, 50, new(78, 52, 74));
        }
    }, brightness: 1);

    /// <summary>Shows the order, once the player has asked for it.</summary>
    public SceneObject SideHint { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<ButtonSolving>();
        board.Order = [4, 1, 3, 0, 5, 2];
        // Clip i belongs to key i, and its note is the key's place in the order: the oak leaf,
        // sign 0, stands at index 3 and gets Chimes.Notes[3]. The refusal follows after the six
        // notes.
        board.AudioManager = Audio([.. Signs.Select((_, i) => Chimes.Notes[board.Order.IndexOf(i)]), InterfaceSounds.Refused]);
        SideHint = Put("journey", Journey, new(630, 300)).Object;
        SideHint.Hide();
        for (var i = 0; i < Signs.Length; i++)
        {
            // Three keys to a row: i = 4 gives x = 370 + 1 * 260 = 630 and y = 420 + 1 * 220 =
            // 640.
            var place = new SKPoint(370 + i % 3 * 260, 420 + i / 3 * 220);
            var key = Put($"place {i}", Knobs.Sign($"places-board-{i}", 176, new(30, 74, 96), Signs[i]), place, takesHits: true).Object.Add<OrderKey>();
            key.Right = Unlit($"right {i}", Knobs.Halo("places-board-right", 176, new(150, 255, 170)), place);
            key.Wrong = Unlit($"wrong {i}", Knobs.Halo("places-board-wrong", 176, new(255, 70, 50)), place);
        }
    }
}
