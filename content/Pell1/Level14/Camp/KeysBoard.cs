using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_14;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>Two keys on their way to their keyholes. Small gates stand in the way, and each opens from a plate with its sign.</summary>
public sealed class KeysBoard : PuzzleDesign
{
    private const float Cell = 140;

    /// <summary>A and B go to a and b. The plate w opens gate 1, and so on.</summary>
    private static readonly WayMap Maze = WayMap.Cells(new(280, 150), Cell, "zy#1b.", "B...#.", "#a##.2", "w4#..3", "##x..A");

    protected override void Arrange()
    {
        var board = Field.Add<GridSys>();
        (board.Marker, board.AudioManager, board.WinSound, board.FindsItsWay) = ("BG1PuzzzleCompleted", Audio(InterfaceSounds.BrassLatch), Use(HouseSounds.LockOpens), true);
        Put(Blank.View("keys-plate"));
        Nodes(Maze, Cell, Blank.Part("open-way", width: 60, height: 60));
        foreach (var (plate, gate) in new[] { ('w', '1'), ('x', '2'), ('y', '3'), ('z', '4') })
        {
            Put($"plate {plate}", Blank.Part($"plate-{gate}", width: 90, height: 90), Maze.PlaceOf(plate));
            var bars = Spot($"gate {gate}", Maze.PlaceOf(gate)).Add<Gate>();
            (bars.Plate, bars.Node, bars.Bars) = (Maze.Find(plate), Maze.Find(gate), Put("bars", Blank.Part($"gate-{gate}", width: 120, height: 120), new(50, 50), on: bars.Object));
        }
        foreach (var key in "AB")
        {
            var hole = char.ToLowerInvariant(key);
            Put($"keyhole {hole}", Blank.Part($"keyhole-{hole}", width: 90, height: 90), Maze.PlaceOf(hole));
            var walker = Put($"key {key}", Blank.Part($"key-{key}", width: 80, height: 80), Maze.PlaceOf(key), takesHits: true).Object.Add<Walker>();
            (walker.Home, walker.Answer) = (Maze.Find(key), Maze.Find(hole));
        }
    }
}
