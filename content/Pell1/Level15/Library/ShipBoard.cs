using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>A tin ship between reefs of tin. With this wind she only stops at a rock, at the edge, and in the harbour.</summary>
public sealed class ShipBoard : PuzzleDesign
{
    private const float Cell = 100;

    private static readonly WayMap Sea = Downwind(WayMap.Cells(new(130, 130), Cell, "...........", ".....#.....", ".#...#.#...", "#....#....#", ".....#..G..", "#....#....#", "S.##.###..#"));

    protected override void Arrange()
    {
        Put(Blank.View("sea-chart"));
        var board = Field.Add<NodeMover>();
        (board.Marker, board.AudioManager, board.WinSound, board.MoveSeconds) = ("OnPuzzle1BG2Completed", Audio(InterfaceSounds.WoodKnock), Use(HouseSounds.ShipBell), 0.7f);
        Nodes(Sea, Cell, Blank.Part("next-stop", width: 80, height: 80));
        Put("harbour", Blank.Part("harbour", width: 96, height: 96), Sea.PlaceOf('G'));
        var ship = Put("tin ship", Blank.Part("tin-ship", width: 80, height: 80), Sea.PlaceOf('S'), takesHits: true).Object.Add<Walker>();
        (ship.Home, ship.Answer) = (Sea.Find('S'), Sea.Find('G'));
    }

    /// <summary>From each place straight on, as far as nothing stops her.</summary>
    private static WayMap Downwind(WayMap map)
    {
        var steps = map.Ways.ToLookup(step => step.From);
        var courses = map.Ways.Select(step => (step.From, Stop(step))).ToList();
        map.Ways.Clear();
        map.Ways.AddRange(courses);
        return map;

        int Stop((int From, int To) step) => step.To == map.Find('G') || steps[step.To].Where(next => Way(next) == Way(step)).ToList() is not [var on] ? step.To : Stop(on);
        SKPoint Way((int From, int To) step) => map.Places[step.To] - map.Places[step.From];
    }
}
