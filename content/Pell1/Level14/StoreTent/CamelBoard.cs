using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_14;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>A thirsty camel. It takes one step, and then two to the side.</summary>
public sealed class CamelBoard : PuzzleDesign
{
    private const float Cell = 140;

    /// <summary>From S to the water at 1, 2 and 3. Rocks stand at #.</summary>
    private static readonly WayMap Desert = Strides(WayMap.Cells(new(280, 150), Cell, ".....3", "2....#", "#...1#", "......", "S..##."));

    protected override void Arrange()
    {
        var board = Field.Add<CamelGridSys>();
        (board.Marker, board.AudioManager, board.WinSound, board.MoveSeconds) = ("BG2PuzzleCompleted", Audio(InterfaceSounds.WoodKnock), Use(HouseSounds.LockOpens), 0.6f);
        Put(Blank.View("desert-plate"));
        Nodes(Desert, Cell, Blank.Part("open-field", width: 120, height: 120));
        board.Wells = [.. "123".Select(Desert.Find)];
        board.Water = Put("water skin", Blank.Part("water-skin", width: 90, height: 90), Desert.PlaceOf('1')).Object.Add<Token>();
        board.Camel = Put("camel", Blank.Part("camel", width: 110, height: 110), Desert.PlaceOf('S'), takesHits: true).Object.Add<Walker>();
        (board.Water.Home, board.Camel.Home) = (board.Wells[0], Desert.Find('S'));
        board.Water.Answer = board.Camel.Answer = board.Wells[^1];
    }

    /// <summary>The ways of a camel in place of single steps. Rocks stop it half-way.</summary>
    private static WayMap Strides(WayMap map)
    {
        var steps = map.Ways.ToList();
        SKPoint Way((int From, int To) step) => map.Places[step.To] - map.Places[step.From];
        map.Ways.Clear();
        map.Ways.AddRange(
            from first in steps
            from side in steps.Where(side => side.From == first.To && Way(side).X * Way(first).X + Way(side).Y * Way(first).Y == 0)
            from last in steps.Where(last => last.From == side.To && Way(last) == Way(side))
            select (first.From, last.To));
        return map;
    }
}
